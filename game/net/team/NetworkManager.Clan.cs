/*
 * Runs the player's clan dealings over the request queue. A REQ_ method hands AskClan a question
 * and the RES_ method for its reply; a value the handler needs later travels along as context and
 * comes back as parameter[1]. A RES_ method stops when the reply isn't a success, and otherwise
 * updates MyInfo, the clan page or open popups. Joining and founding meet in EnterClan, leaving
 * and disbanding in LeaveClan, and the clean-up after a membership in ForgetClan.
 */
namespace LateInnings;

/// <summary>Finding, founding, joining, leading and leaving a clan.</summary>
public partial class NetworkManager
{
    /// <summary>
    /// Looked up anew on each use and null while there is no lobby window or clan page, so callers
    /// have to allow for null even right after a successful reply.
    /// </summary>
    private static Ui_Clan? ClanPage => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetClanUI();

    /// <summary>
    /// The answer may tell how a season has ended, and tells it once. So a page that the player hasn't before him isn't brought
    /// up to date: it asks when he comes to it.
    /// </summary>
    /// <param name="rebuild">The player comes to the clan's page; otherwise it is only brought up to date.</param>
    public void REQ_ClanEnterLobby(bool rebuild)
    {
        // With rebuild false and the page hidden or missing, nothing is queued, and the season's
        // result stays untold until the player comes.
        if (rebuild || ClanPage is { IsShown: true })
            AskClan(RES_ClanEnterLobby, DVRNNetworkServices.ClanEnterLobby, rebuild);
    }

    public void RES_ClanEnterLobby(object[] parameter)
    {
        if (Read<ClanEnterLobbyResponse>(parameter) is not { Success: true, Result: { } lobby })
            return;
        var player = MainManager.MyInfo;
        // No profile means the server sees the player in no clan, whatever the local record says.
        if (lobby.Profile == null)
        {
            EnterWithoutClan(lobby.isExpelled);
            return;
        }
        // The known clan ID is kept and only profile and league are renewed. That is why EnterClan
        // stores the ID before it asks for the lobby.
        if (player.ClanInfo is { } known)
        {
            player.SetClanInfo(known.ClanID, lobby.Profile);
            player.SetClanLeague(lobby.ClanLeague);
        }
        // parameter[1] is the rebuild flag that REQ_ClanEnterLobby gave as context.
        ClanPage?.EntryLobby(
            (bool)parameter[1], lobby.ClanLeagueSeasonResult, lobby.Profile, lobby.ClanLeague, lobby.UserTransferClanToken,
            lobby.BeforeRank, lobby.AfterRank);
    }

    /// <summary>
    /// Searches without name or place, in the player's own league as the database gives it, or in
    /// league 1 when it gives none.
    /// </summary>
    public void REQ_ClanList() => REQ_ClanList(null, null, MainManager.Database.LoadClanLeagueBaseData()?.Idx ?? 1, 1);

    /// <summary>
    /// The lambda captures its arguments, so a repeated sending asks with the same values. Null
    /// becomes an empty text, because ClanList can't escape null.
    /// </summary>
    public void REQ_ClanList(string? clanName, string? location, int league, int member) => AskClan(
        RES_ClanList, (answered, failed) =>
            DVRNNetworkServices.ClanList(clanName ?? "", location ?? "", league, member, answered, failed));

    public void RES_ClanList(object[] parameter)
    {
        if (Read<ClanListResponse>(parameter) is { Success: true } reply)
            ClanPage?.ShowClanList(reply.Result, true);
    }

    public void REQ_ClanProfile(int clanId) =>
        AskClan(RES_ClanProfile, (answered, failed) => DVRNNetworkServices.ClanProfile(clanId, answered, failed), clanId);

    public void RES_ClanProfile(object[] parameter)
    {
        if (Read<ClanProfileResponse>(parameter) is not { Success: true, Result: { Profile: { } profile } clan })
            return;
        // Comparing with true also covers a missing record: without ClanInfo the result is null,
        // which counts as not being a member. Joining is offered only if the server allows it too.
        var mayJoin = clan.IsValidToJoin && MainManager.MyInfo.ClanInfo?.IsClanMember() != true;
        ClanPage?.ShowClanProfile((int)parameter[1], profile, mayJoin, clan.IsMember);
    }

    public void REQ_ClanCreate(
        string clanName, int icon, int color, string location, string description, int openType, int league) => AskClan(
        RES_ClanCreate,
        (answered, failed) =>
            DVRNNetworkServices.ClanCreate(clanName, icon, color, location, description, openType, league, answered, failed));

    public void RES_ClanCreate(object[] parameter)
    {
        if (Read<ClanCreateResponse>(parameter) is not { Success: true, Result: { } founded })
            return;
        // The wallet is taken over first, before EnterClan announces the change and queues the
        // next question.
        TakeWallet(founded.user);
        EnterClan(founded.ClanId, founded.CreatedClanProfile, "CLAN_CREATE");
    }

    public void REQ_ClanUpdate(int icon, int color, string location, string description, int openType, int league) => AskClan(
        RES_ClanUpdate,
        (answered, failed) => DVRNNetworkServices.ClanUpdate(icon, color, location, description, openType, league, answered,
            failed));

    public void RES_ClanUpdate(object[] parameter)
    {
        // The nested pattern also fails when Result itself is null, so nothing below runs without
        // a profile.
        if (Read<ClanUpdateResponse>(parameter) is not { Success: true, Result.UpdatedProfile: { } profile })
            return;
        // As in RES_ClanEnterLobby, the ID comes from the known record; without one, only the page
        // and popups are refreshed.
        if (MainManager.MyInfo.ClanInfo is { } known)
            MainManager.MyInfo.SetClanInfo(known.ClanID, profile);
        ClanPage?.EditClan(profile);
        MainManager.Popup.GetOpenPopup<Ui_ClanProfilePopup>()?.ShowMyClanProfile();
        MainManager.Popup.GetOpenPopup<Ui_ClanSettingPopup>()?.CloseUI();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ProfileUpdate);
    }

    public void REQ_ClanJoin(int clanid) =>
        AskClan(RES_ClanJoin, (answered, failed) => DVRNNetworkServices.ClanJoin(clanid, answered, failed));

    public void RES_ClanJoin(object[] parameter)
    {
        if (Read<ClanJoinResponse>(parameter) is { Success: true, Result: { } joined })
            EnterClan(joined.ClanId, joined.JoinedClanProfile, "CLAN_JOIN");
    }

    public void REQ_ClanExpulsion(long memberUserId) => AskClan(
        RES_ClanExpulsion, (answered, failed) => DVRNNetworkServices.ClanExpulsion(memberUserId, answered, failed), memberUserId);

    public void RES_ClanExpulsion(object[] parameter)
    {
        if (Read<ClanExpulsionRespone>(parameter) is not { Success: true })
            return;
        // The ID comes from the context. It was boxed as a long, and unboxing demands exactly that
        // type: if memberUserId became an int in the request, this cast would throw.
        MainManager.MyInfo.ClanInfo?.RemoveMember((long)parameter[1]);
        TellClanChange("CLAN_EXPEL");
        ClanPage?.ClosePopupWindows();
    }

    public void REQ_ClanChangeRole(long memberUserId, short roleType) => AskClan(
        RES_ClanChangeRole, (answered, failed) => DVRNNetworkServices.ClanChangeRole(memberUserId, roleType, answered, failed));

    public void RES_ClanChangeRole(object[] parameter)
    {
        if (Read<ClanChangeRoleRespone>(parameter) is not { Success: true, Result: { } roles })
            return;
        // The reply carries a role for the user and one for the member, so both entries are
        // updated before an open profile popup is redrawn.
        MainManager.MyInfo.ClanInfo?.ChangeStatus(roles.UserId, ClanInfo.GetStatus(roles.UserRoleType));
        MainManager.MyInfo.ClanInfo?.ChangeStatus(roles.MemberId, ClanInfo.GetStatus(roles.MemberRoleType));
        MainManager.Popup.GetOpenPopup<Ui_ProfilePopup>()?.Refresh();
    }

    public void REQ_ClanLeave() => AskClan(RES_ClanLeave, DVRNNetworkServices.ClanLeave);

    public void REQ_ClanDestroy() => AskClan(RES_ClanDestroy, DVRNNetworkServices.ClanDestroy);

    public void RES_ClanLeave(object[] parameter)
    {
        // Only Success counts here and in RES_ClanDestroy; the rest of the reply isn't read.
        if (Read<ClanLeaveResponse>(parameter) is { Success: true })
            LeaveClan("CLAN_LEAVE");
    }

    public void RES_ClanDestroy(object[] parameter)
    {
        if (Read<ClanDestroyResponse>(parameter) is { Success: true })
            LeaveClan("CLAN_DESTROY");
    }

    public void REQ_ClanChattingList(int clanid) =>
        AskClan(RES_ClanChattingList, (answered, failed) => DVRNNetworkServices.ClanChattingList(clanid, answered, failed));

    public void RES_ClanChattingList(object[] parameter)
    {
        if (Read<ClanChattingResponse>(parameter) is { Success: true, Result: { } history })
            ClanPage?.ChattingList(history.ChatMessages);
    }

    public void REQ_ClanThisSeason() => AskClan(RES_ClanThisSeason, DVRNNetworkServices.ClanThisSeason);

    public void RES_ClanThisSeason(object[] parameter)
    {
        if (Read<ClanThisSeasonResponse>(parameter) is { Success: true, Result: { } season })
            ClanPage?.UpdateSeason(season);
    }

    /// <summary>
    /// Call it after MyInfo has been changed, so that whoever reacts to ProfileUpdate finds the new
    /// state.
    /// </summary>
    private static void TellClanChange(string analyticsEvent)
    {
        MainManager.Platform.FirebaseLogEvent(analyticsEvent);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ProfileUpdate);
    }

    /// <summary>
    /// Gives the clan questions one common error handler. The order of context matters, since
    /// handlers read it by index, starting at parameter[1].
    /// </summary>
    private void AskClan(DVRNPacket.ResponseDVRNPacket response, Question ask, params object[] context) =>
        Queue(response, ask, OpenNetworkErrorPopupByClan, context);

    /// <summary>
    /// The order counts: the record is stored before the change is announced, and the old page
    /// content is cleared before the lobby is asked for. Passing true makes the question go out
    /// even if the page isn't shown.
    /// </summary>
    private void EnterClan(int clanId, ClanProfileDto? profile, string analyticsEvent)
    {
        MainManager.MyInfo.SetClanInfo(clanId, profile);
        TellClanChange(analyticsEvent);
        ClanPage?.ClearClan();
        REQ_ClanEnterLobby(true);
    }

    /// <summary>It is the home update that tells a player of his expulsion.</summary>
    private void EnterWithoutClan(bool isExpelled)
    {
        // Cleans up only if something of a clan may be left: an expulsion, a record that still
        // says member, or the lobby part still switched on. A player who had no clan before skips
        // this and isn't disconnected or announced again.
        if (isExpelled || MainManager.MyInfo.ClanInfo?.IsClanMember() == true || ClanPage?.lobby.Node.IsOn == true)
            ForgetClan();
        if (ClanPage is not { } page)
            return;
        page.EntryOpen();
        // This can only switch the flag on; a reply without an expulsion leaves news that is
        // already due untouched.
        isNewsDue |= isExpelled;
        REQ_ClanList();
    }

    /// <summary>
    /// Forgets the clan first, so the list that is then asked for fills a page already emptied.
    /// Without a page no list is needed.
    /// </summary>
    private void LeaveClan(string analyticsEvent)
    {
        ForgetClan();
        MainManager.Platform.FirebaseLogEvent(analyticsEvent);
        if (ClanPage != null)
            REQ_ClanList();
    }

    /// <summary>However a membership ends, nothing of it stays: no talk, no record, no page.</summary>
    private void ForgetClan()
    {
        // The chat connection goes first, and the record is closed before ProfileUpdate is sent,
        // so that listeners no longer find a member. The page calls are skipped when there is no
        // page.
        ChattingServerDIsconnect();
        MainManager.MyInfo.ClanInfo?.Leave();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ProfileUpdate);
        ClanPage?.ClearClan();
        ClanPage?.LeaveClan();
    }
}
