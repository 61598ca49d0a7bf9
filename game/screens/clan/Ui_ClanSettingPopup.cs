namespace LateInnings;

/// <summary>What a clan says of itself, and who can join.</summary>
public class Ui_ClanSettingPopup : UIPopup
{
}
