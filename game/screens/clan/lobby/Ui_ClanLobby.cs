/*
 * Open fills the head and the tabs from the clan's profile and then queues up to two popups, the
 * season's end before the tokens. Chat messages pass through ChattingList and ChattingRecv to the
 * chat tab, which returns how many lines are unread, and ShowUnread puts that number on the badge.
 * The tabs keep their own rows; this class only hands them data and switches them on and off.
 */
namespace LateInnings;

/// <summary>A member's view of his clan: its head, and league, members and chat on three tabs.</summary>
public class Ui_ClanLobby : Component
{
    public ClanHead head = null!;
    public Node chatNotify = null!;
    public Label chatCount = null!;
    public TabBar tabs = null!;
    public Ui_ClanLobbyLeague leagueTab = null!;
    public Ui_ClanLobbyMembers membersTab = null!;
    public Ui_ClanLobbyChatting chattingTab = null!;

    /// <summary>
    /// The values are the tab bar's indexes, 0 to 2, so their order must match the bar's.
    /// </summary>
    private enum Tab { League, Members, Chat }

    /// <summary>Always: others change the clan while the player is away from its page.</summary>
    public bool IsRefresh() => true;

    /// <summary>Fills the view. Then the end of a season is shown, and after it the tokens that the player brings.</summary>
    public void Open(
        bool rebuild, ClanLeagueSeasonResult? season, ClanProfileDto? profile, ClanLeagueDto? league, long token,
        int beforeRank, int currentRank)
    {
        // Without a profile the view stays as it is, but the popups below are still considered.
        if (profile != null)
            Fill(rebuild, profile, league);
        // ShowTokens goes along as a callback, so that the two popups don't open together.
        if (season is { IsClanSeasonUpdated: true })
            MainManager.Popup.OpenPopup<Ui_ClanLeaguePopup>()?.Show(season, MainManager.MyInfo.ClanInfo?.LeagueData, ShowTokens);
        else
            ShowTokens();

        void ShowTokens()
        {
            if (token > 0)
                MainManager.Popup.OpenPopup<Ui_ClanRankingPopup>()?.Show(token, league, beforeRank, currentRank, null);
        }
    }

    public void Close() => Node.IsOn = false;

    public void Clear()
    {
        // This empties the stored mark, and with no mark the next history counts as read.
        chattingTab.ClearLatestTime();
        chattingTab.ClearChattingList();
        ShowUnread(0);
    }

    /// <summary>
    /// Covers only emblem, colour and description; Fill uses it too and adds name, member counts
    /// and tokens through ShowFacts.
    /// </summary>
    public void Editing(ClanProfileDto profile) => head.ShowLook(
        MainManager.Database.LoadClanEmblemBaseData(profile.EmblemIconId),
        MainManager.Database.LoadClanEmblemColorData(profile.EmblemColorId),
        profile.Description);

    /// <summary>
    /// The player's name stands both in the member list and on his own chat lines. Each line checks
    /// for itself whether it is his.
    /// </summary>
    public void UpdateMyProfile()
    {
        membersTab.UpdateMyProfile();
        foreach (var line in chattingTab.Lines)
            line.UpdateMyProfile();
    }

    public void UpdateSeason(ClanThisSeasonResult season) => leagueTab.UpdateSeason(season);

    public void ChattingList(ClanChattingMessage[]? messages) => ShowUnread(chattingTab.ChattingList(messages));

    public void ChattingRecv(ClanChattingMessage message) => ShowUnread(chattingTab.ChattingRecv(message));

    public void OnClickProfileButton() => MainManager.Popup.OpenPopup<Ui_ClanProfilePopup>()?.ShowMyClanProfile();

    private void Fill(bool rebuild, ClanProfileDto profile, ClanLeagueDto? league)
    {
        Node.IsOn = true;
        Editing(profile);
        var tokens = GameConfig.ChangeNumbertoKNumber(profile.ClanTokenAmount);
        var wallet = GameConfig.ChangeNumbertoKNumber(profile.ClanTokenWallet);
        head.ShowFacts(profile.ClanName, profile.MemberCount, profile.MemberMaxCount, $"{tokens} / {wallet}");
        // A negative index means that no tab is chosen yet. Otherwise a refresh without rebuild
        // leaves the player on the tab he was reading.
        if (rebuild || tabs.Current < 0)
            tabs.Choose((int)Tab.Members);
        // Only sends a request, and none while one is pending; the lines come later through
        // ChattingList.
        chattingTab.LoadHistory();
        leagueTab.Initialize(league);
        membersTab.Initialize(profile.Members);
    }

    private void ShowTab(int index)
    {
        leagueTab.SetActive((Tab)index == Tab.League);
        membersTab.SetActive((Tab)index == Tab.Members);
        chattingTab.SetActive((Tab)index == Tab.Chat);
        // The chat tab marks its lines as read when it is switched on but doesn't report the new
        // count, so the badge is cleared here.
        if ((Tab)index == Tab.Chat)
            ShowUnread(0);
    }

    private void ShowUnread(int count)
    {
        chatCount.Text = $"{count}";
        chatNotify.IsOn = count > 0;
    }
}
