/*
 * Switches the clan page between the entry view, the lobby view and the cover for disabled clans,
 * and passes the server's answers on to the view concerned. Initialize starts with the entry view;
 * OpenWindow then either blocks the page or, if the lobby wants a refresh, asks the server for it.
 * EntryOpen and EntryLobby take the cover away again, and BlockClan puts it up. The static methods
 * check and cover banned words, each against its own list from the database.
 */
namespace LateInnings;

/// <summary>The lobby's clan page: how to join one, or the own one. The server's answers reach both views through it.</summary>
public class Ui_Clan : UIWindow
{
    /// <summary>Stands in place of both views while clans are switched off.</summary>
    public Node limit = null!;
    public Ui_ClanEntry entry = null!;
    public Ui_ClanLobby lobby = null!;

    /// <summary>The player has the page before him.</summary>
    public bool IsShown => Node.IsActive
        && MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.currentActiveMenu == Ui_BottomMainMenu.eBottomMenu.Clan;

    /// <summary>Whether a clan may be called so. The player is told when it may not.</summary>
    public static bool CheckNameText(string text) => CheckText(text, MainManager.Database.LoadProhibitedClanData());

    public static bool CheckDescText(string text) => CheckText(text, MainManager.Database.LoadProhibitedClanDescData());

    /// <summary>Covers the banned words of a line with stars.</summary>
    public static string ChatFiltering(string chatting) => string.IsNullOrEmpty(chatting)
        ? chatting
        : (MainManager.Database.LoadProhibitedChatData() ?? []).Aggregate(chatting, ChangeText);

    /// <summary>
    /// The mark is as long as the word it covers, so with "bad" banned, "Bad luck" becomes "***
    /// luck". A negative length gives an empty text, where the string constructor alone would
    /// throw.
    /// </summary>
    public static string GetMark(int length) => new('*', Math.Max(0, length));

    public override void Initialize()
    {
        base.Initialize();
        EntryOpen();
    }

    public override void Uninitialize()
    {
        lobby.chattingTab.Disconnect();
        base.Uninitialize();
    }

    /// <summary>
    /// With clans disabled no request is sent, even if the lobby wants a refresh.
    /// </summary>
    public override void OpenWindow()
    {
        base.OpenWindow();
        if (!GameConfig.Clan_ContentsEnable)
            BlockClan();
        else if (lobby.IsRefresh())
            MainManager.Network.REQ_ClanEnterLobby(true);
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent is GameDefine.eUIEvnet.ProfileUpdate or GameDefine.eUIEvnet.FacebookDataUpdate)
            lobby.UpdateMyProfile();
    }

    public void EntryOpen()
    {
        limit.IsOn = false;
        ClosingPicture.Leave(lobby.Node);
        lobby.Close();
        entry.Open();
    }

    public void EntryLobby(
        bool rebuild, ClanLeagueSeasonResult? season, ClanProfileDto? profile, ClanLeagueDto? league, long token,
        int beforeRank, int currentRank)
    {
        limit.IsOn = false;
        ClosingPicture.Leave(entry.Node);
        lobby.Open(rebuild, season, profile, league, token, beforeRank, currentRank);
        entry.Close();
        // Only a popup that is already open on the own clan is shown anew; none is opened for
        // this.
        if (OwnProfile is { } popup)
            popup.ShowMyClanProfile();
    }

    public void LeaveClan()
    {
        // A popup that shows another clan stays open, as OwnProfile is null for it.
        OwnProfile?.CloseUI();
        EntryOpen();
    }

    public void BlockClan()
    {
        limit.IsOn = true;
        lobby.Close();
        entry.Close();
    }

    /// <summary>
    /// Empties both views without choosing between them: limit is left alone, and EntryOpen is not
    /// called.
    /// </summary>
    public void ClearClan()
    {
        entry.Clear();
        lobby.Clear();
    }

    public void ShowClanList(ClanListResult? Result, bool network) => entry.ShowJoin(Result, network);

    public void ShowClanProfile(int clandid, ClanProfileDto profile, bool join, bool member) =>
        MainManager.Popup.OpenPopup<Ui_ClanProfilePopup>()?.Show(clandid, profile, join, member);

    /// <summary>
    /// Unlike EntryLobby, this neither takes the cover away nor shows an open clan popup anew.
    /// </summary>
    public void EditClan(ClanProfileDto profile)
    {
        lobby.Editing(profile);
        entry.Close();
    }

    /// <summary>
    /// Closes a player's profile popup only; a clan's profile is left to LeaveClan.
    /// </summary>
    public void ClosePopupWindows() => MainManager.Popup.GetOpenPopup<Ui_ProfilePopup>()?.CloseUI();

    public void UpdateSeason(ClanThisSeasonResult season) => lobby.UpdateSeason(season);

    public void SearchRefresh() => entry.SearchRefresh();

    public void ChattingList(ClanChattingMessage[]? messages) => lobby.ChattingList(messages);

    public void ChattingRecv(ClanChattingMessage message) => lobby.ChattingRecv(message);

    /// <summary>
    /// Looked up afresh at each use, and null both when no clan popup is open and when the open one
    /// shows another clan.
    /// </summary>
    private static Ui_ClanProfilePopup? OwnProfile =>
        MainManager.Popup.GetOpenPopup<Ui_ClanProfilePopup>() is { ShowsOwnClan: true } popup ? popup : null;

    /// <summary>
    /// True means that the text may be used. On false the notice has already been shown, so callers
    /// need no message of their own.
    /// </summary>
    private static bool CheckText(string text, string[]? banned)
    {
        if (!ProhibitedWord.IsIn(text, banned))
            return true;
        Ui_MessagePopup.NotifyByKey("Notice.WarnningTitle", "Info.BadWordWarning");
        return false;
    }

    /// <summary>A word with a star in it would find itself in what was covered before.</summary>
    private static string ChangeText(string text, string? word) => string.IsNullOrEmpty(word) || word.Contains('*')
        ? text
        : text.Replace(word, GetMark(word.Length), StringComparison.OrdinalIgnoreCase);
}
