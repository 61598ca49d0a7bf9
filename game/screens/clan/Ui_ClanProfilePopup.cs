/*
 * Shows one clan in a popup with two entrances. Show takes a profile and lets the caller decide on
 * the join button, while ShowMyClanProfile reads the player's clan from MainManager.MyInfo and
 * offers leaving. Both set the buttons first and then pass a ClanInfo to Fill, which writes
 * header, place, state, league and members. Joining and leaving send their request and close the
 * popup at once, without waiting for the answer.
 */
namespace LateInnings;

/// <summary>A clan and its members: any one, perhaps to join, or the player's own.</summary>
public class Ui_ClanProfilePopup : UIPopup
{
    public Button joinButton = null!;
    public Button leaveButton = null!;
    public Button settingButton = null!;
    public ClanHead head = null!;
    public Image location = null!;
    public Label clanState = null!;
    public Image leagueIcon = null!;
    public Label leagueText = null!;
    public Ui_ClanLobbyMembers memberList = null!;

    /// <summary>
    /// Set by Show and read by the join button. ShowMyClanProfile leaves it alone, as it hides that
    /// button.
    /// </summary>
    private int clanid;

    public bool ShowsOwnClan { get; private set; }

    public void Show(int clanid, ClanProfileDto profile, bool join, bool member)
    {
        (this.clanid, ShowsOwnClan) = (clanid, false);
        SetButton(join, leave: false);
        settingButton.Node.IsOn = false;
        Fill(new ClanInfo(clanid, profile), profile.MemberCount);
    }

    public void ShowMyClanProfile()
    {
        ShowsOwnClan = true;
        SetButton(join: false, leave: true);
        if (MainManager.MyInfo.ClanInfo is not { } clan)
            return;
        // The settings are for the president only; Show turns the button off for any clan.
        settingButton.Node.IsOn = clan.Status == ClanInfo.Statuses.President;
        Fill(clan, clan.MemberCount);
    }

    public void SetButton(bool join, bool leave) => (joinButton.Node.IsOn, leaveButton.Node.IsOn) = (join, leave);

    public void OnClickJoinButton()
    {
        MainManager.Network.REQ_ClanJoin(clanid);
        CloseUI();
    }

    public void OnClickLeaveButton() => Ui_MessagePopup.QuestionByKey("PopupTitle.LeaveClan", "PopupBody.LeaveClan", Leave, null);

    public void OnClickSettingButton() => MainManager.Popup.OpenPopup<Ui_ClanSettingPopup>()?.Show();

    /// <summary>The last member takes the clan with him.</summary>
    private void Leave()
    {
        // A count of 1 destroys the clan. Any other count, and a missing ClanInfo, whose null
        // doesn't equal 1, sends a plain leave request.
        if (MainManager.MyInfo.ClanInfo?.MemberCount == 1)
            MainManager.Network.REQ_ClanDestroy();
        else
            MainManager.Network.REQ_ClanLeave();
        Ui_MessagePopup.CloseMessage();
        CloseUI();
    }

    private void Fill(ClanInfo clan, int members)
    {
        head.ShowLook(clan.EmblemIcon, clan.EmblemColor, clan.Description);
        head.ShowFacts(clan.ClanName, members, clan.MemberMaxCount, clan.GetClanTokenText());
        MainManager.UI.SetNationalFlagTexture(location, clan.Location?.Code2);
        clanState.Text = ClanInfo.GetStateText(clan.State);
        Ui_ClanLeagueBox.ShowLeague(clan.LeagueData, leagueText, leagueIcon);
        memberList.Initialize(clan.GetMembers());
        memberList.JumpTo(null);
    }
}
