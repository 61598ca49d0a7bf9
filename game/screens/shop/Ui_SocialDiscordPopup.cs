namespace LateInnings;

/// <summary>Invites to the players' community.</summary>
public class Ui_SocialDiscordPopup : UIPopup
{
}
