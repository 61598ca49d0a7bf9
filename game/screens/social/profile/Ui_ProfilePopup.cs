namespace LateInnings;

/// <summary>A player: deck, record and clan.</summary>
public class Ui_ProfilePopup : UIPopup
{
    public void SetOtherProfileContent(
        UserProfileBaseDto? profile, DeckProfileDto[]? deck, UserStatusDto? status, long userId, ClanBadgeDto? clan, int roleType,
        int stadium, int trophy)
    { }

    public void SetMyProfileContent() { }

    public void Refresh() { }
}
