namespace LateInnings;

/// <summary>The card that stands for the player's account, with his portrait and his name.</summary>
public class ClubPass : Component
{
    public Ui_ProfilePortrait portrait = null!;
    public Label holder = null!;

    protected override void SwitchedOn()
    {
        var player = OwnProfile.Describe();
        Ui_UserInformation.ShowName(holder, player.Nickname);
        Ui_UserInformation.ShowPortrait(portrait, player);
        portrait.SetNoFlag();
    }
}
