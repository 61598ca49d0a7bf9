/*
 * Sends the server calls around a player's deck, cards, clan and arena, together with some
 * development and ranking calls. Methods turn their arguments or a ready request into a path and a
 * body and leave the rest to Get or Post, whose reply text reaches successCallback unparsed. The
 * clan calls are used by NetworkManager through its queue, so a failure may be handled or the call
 * repeated before errorCallback hears of it. The calls need a login token: while it is empty,
 * nothing goes out and neither callback runs.
 */
namespace LateInnings;

public partial class NetworkServices
{
    /// <summary>
    /// Exchange itself lifts the popup block only after a failed POST, so whoever queues a GET like
    /// this one can't count on that step to lift a block.
    /// </summary>
    public void GetUserDeck(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/deck", successCallback, errorCallback);

    public void GetHaveCardList(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/cards", successCallback, errorCallback);

    /// <summary>
    /// The empty object gives Post something to serialize, whereas ClanEnterLobby, ClanLeave and
    /// ClanDestroy pass null and go out with an empty body.
    /// </summary>
    public void GearRefundAll(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/card/gearRefundAll", new object(), successCallback, errorCallback);

    /// <summary>
    /// Asking has an effect: the reply may carry a season's result, which is told only once. When
    /// the queue repeats the call, the packet keeps its X-Request-Id; a call made outside the queue
    /// gets a new one each time.
    /// </summary>
    public void ClanEnterLobby(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/clan/enterLobby", null, successCallback, errorCallback);

    /// <summary>
    /// Neither path nor body names the clan or the player, so the server has only the headers to go
    /// by. ClanDestroy works the same way.
    /// </summary>
    public void ClanLeave(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/clan/leave", null, successCallback, errorCallback);

    public void ClanDestroy(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/clan/destroy", null, successCallback, errorCallback);

    public void ClanThisSeason(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/clan/ranking/thisSeason", successCallback, errorCallback);

    public void DevAddPVPChest(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/dev/addPvpChest", new object(), successCallback, errorCallback);

    /// <summary>
    /// The method's name doesn't show it, but this goes to a /dev path, as do the pass ticket and
    /// field bonus calls below.
    /// </summary>
    public void RedeemFreeCash(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/dev/redeemFreeCash", new object(), successCallback, errorCallback);

    public void RedeemPassTicket(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/dev/redeemPassTicket", new object(), successCallback, errorCallback);

    public void ResetFieldBounusThisSeason(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/dev/resetFieldBonusThisSeason", new object(), successCallback, errorCallback);

    public void RevokePassTicekt(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/dev/revokePassTicket", new object(), successCallback, errorCallback);

    public void ChangePreset(
        DeckChangePresetRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/deck/changePreset", request, successCallback, errorCallback);

    public void SwapBattingOrder(
        DeckSwapBattingOrderRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/deck/swapBattingOrder", request, successCallback, errorCallback);

    public void SwapPitcherRotation(
        DeckSwapPitcherRotationRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/deck/swapPitcherRotation", request, successCallback, errorCallback);

    public void SwapDefensePosition(
        DeckSwapDefensePositionRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/deck/swapDefensePosition", request, successCallback, errorCallback);

    /// <summary>
    /// The path itself ends in Request, unlike those of the neighbouring deck calls.
    /// </summary>
    public void AutoDeckSetting(
        AutoDeckSettingRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/deck/autoDeckSettingRequest", request, successCallback, errorCallback);

    public void EquipCard(DeckEquipCardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/deck/equipCard", request, successCallback, errorCallback);

    public void CardLevelUp(CardLevelUpRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/card/levelUp", request, successCallback, errorCallback);

    /// <summary>
    /// The ID is part of the path: clan 7 gives /clan/7/profile. ClanJoin and ClanChattingList
    /// build theirs the same way.
    /// </summary>
    public void ClanProfile(int clanid, Action<string> successCallback, Action<long, string> errorCallback) =>
        Get($"/clan/{clanid}/profile", successCallback, errorCallback);

    public void ClanJoin(int clanid, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post($"/clan/{clanid}/join", null, successCallback, errorCallback);

    public void ClanChattingList(int clanid, Action<string> successCallback, Action<long, string> errorCallback) =>
        Get($"/clan/{clanid}/chatMessages", successCallback, errorCallback);

    /// <summary>Clans by name and place, of which either may be empty.</summary>
    public void ClanList(
        string name, string location, int league, int member, Action<string> successCallback,
        Action<long, string> errorCallback)
    {
        // An empty name with the place New York, league 3 and member 1 gives
        // /clans?n=%2A&l=New%20York&dv=3&mb=1.
        Get($"/clans?n={Wanted(name)}&l={Wanted(location)}&dv={league}&mb={member}", successCallback, errorCallback);

        // An empty text is sent as an escaped asterisk, so neither parameter goes out blank.
        // Escaping keeps an ampersand in a clan's name from starting a new parameter. Null isn't
        // treated as empty and throws, which is why REQ_ClanList turns null into an empty text
        // first.
        static string Wanted(string text) => Uri.EscapeDataString(text == "" ? "*" : text);
    }

    public void ClanCreate(
        string clanName, int icon, int color, string location, string description, int openType, int league,
        Action<string> successCallback, Action<long, string> errorCallback)
    {
        // Describe accepts ClanCreateRequest because that type meets its ClanUpdateRequest
        // constraint, so both calls fill their common fields in one place.
        var request = Describe<ClanCreateRequest>(icon, color, location, description, openType, league);
        // ClanUpdate takes no name. A field set here goes out with founding alone, while one added
        // to Describe goes out with both calls.
        request.ClanName = clanName;
        Post("/clan/create", request, successCallback, errorCallback);
    }

    /// <summary>
    /// The request carries all six values with no mark for which of them changed, so the caller
    /// passes the current value for whatever should stay.
    /// </summary>
    public void ClanUpdate(
        int icon, int color, string location, string description, int openType, int league, Action<string> successCallback,
        Action<long, string> errorCallback) =>
        Post(
            "/clan/updateProfile", Describe<ClanUpdateRequest>(icon, color, location, description, openType, league),
            successCallback, errorCallback);

    /// <summary>
    /// Names the member but not the clan. REQ_ClanExpulsion keeps the same ID as context, because
    /// RES_ClanExpulsion doesn't take it from the reply.
    /// </summary>
    public void ClanExpulsion(long memberUserId, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/clan/expulsion", new ClanExpulsionRequest { MemberUserId = memberUserId }, successCallback, errorCallback);

    /// <summary>
    /// One member is named here, yet RES_ClanChangeRole reads two roles from the reply, the user's
    /// and the member's.
    /// </summary>
    public void ClanChangeRole(
        long memberUserId, short roleType, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(
            "/clan/changerole", new ClanChangeRoleRequest { MemberUserId = memberUserId, RoleType = roleType }, successCallback,
            errorCallback);

    /// <summary>
    /// The arguments travel in the body, so this is a POST even though it asks for information.
    /// </summary>
    public void GetUltimateArenaInformation(
        UltimateArenaInformationRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/ultimateArenaInfo", request, successCallback, errorCallback);

    public void GetUltimateArenaPlayReward(
        UltimateArenaPlayRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/takeUltimateArenaPlayReward", request, successCallback, errorCallback);

    public void ChargeUltimateArenaPlayCount(
        UltimateArenaPlayCountRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/chargeUltimateArenaPlayCount", request, successCallback, errorCallback);

    public void GetUltimateArenaRanking(
        UltimateArenaRankingRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/ranking/ultimateArena", request, successCallback, errorCallback);

    public void GetGlobalTrophyRank(
        GetGlobalRankingRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/ranking/trophy", request, successCallback, errorCallback);

    /// <summary>
    /// Builds either clan request from the values both share. The constraint lets the initializer
    /// set the members of ClanUpdateRequest, and new() lets it create the object, so T is that type
    /// or one derived from it.
    /// </summary>
    private static T Describe<T>(int icon, int color, string location, string description, int openType, int league)
        where T : ClanUpdateRequest, new() => new()
        {
            // Names change on the way: openType lands in JoinOpenType and league in
            // JoinMinUserDivision. As icon, color, openType and league are all ints, the compiler
            // won't notice arguments passed in the wrong order.
            EmblemIconType = icon,
            EmblemColorType = color,
            Location = location,
            Description = description,
            JoinOpenType = openType,
            JoinMinUserDivision = league,
        };
}
