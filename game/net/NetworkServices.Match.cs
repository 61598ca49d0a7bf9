/*
 * Covers more than matches: tickets, rooms, battles, rematches, event games and friend matches
 * come first, then decks, cards, clans and rankings. What is to be sent comes first and the
 * callbacks last, success with text and error with a number and text; BattleRecord alone has no
 * error callback. A call returns at once and runs neither callback. The class does not check the
 * order of calls, such as a start before an end, so that is up to the caller.
 */
namespace LateInnings;

public partial class NetworkServices
{
    public void CreateTicket(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void BattleGetStateRematch(Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// A request object stands ahead of the callbacks, whereas CreateTicket takes none: only the
    /// latter can be passed as a delegate without a lambda.
    /// </summary>
    public void MatchingRequest(
        BattleMatchmakingRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The flag is a bare bool, so a named argument keeps the call readable: isAlternative: true.
    /// </summary>
    public void GenerateRoomName(bool isAlternative, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Registering and unregistering share the request type and the parameters. One request object
    /// fits both, and the compiler does not notice when the two methods are swapped.
    /// </summary>
    public void RegisterRoom(
        BattleRegisterRoomRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void UnregisterRoom(
        BattleRegisterRoomRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void BattleStart(BattleStartRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Its request type differs from that of BattleStart, so the two steps cannot be confused by
    /// accident.
    /// </summary>
    public void BattleStartInGame(
        BattleStartInGameRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Without an error callback the caller has no way to hear of a failure here. It also does not
    /// fit the two-callback delegate that other calls are queued with, unless a lambda drops the
    /// second callback.
    /// </summary>
    public void BattleRecord(BattleRecordRequest request, Action<string> successCallback) { }

    public void BattleEnd(BattleEndRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Takes the same BattleEndRequest as BattleEnd. A field added for one of them is therefore
    /// seen by the other, too.
    /// </summary>
    public void BattleRecover(BattleEndRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Bats and balls share BattleConsumeItemRequest, so the choice of the method is what tells
    /// which kind is used up.
    /// </summary>
    public void BattleBatConsume(
        BattleConsumeItemRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void BattleBallConsume(
        BattleConsumeItemRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Tickets are named by text here and in GetTicketInifo, while users and clans go by number.
    /// </summary>
    public void DeleteTicket(string ticketID, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetTicketInifo(string ticketID, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void BattleRegisterRematch(
        RematchRegisterRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void BattleReplyRematch(
        RematchReplayRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Names the opponent by user id; BattleGetStateRematch, which has no argument, is the
    /// counterpart without one.
    /// </summary>
    public void BattleGetOpponentStateRematch(
        long OpponentUserId, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void EventGameStart(
        StartEventGameRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void EventGameLog(EventGameLogRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void EventGameEnd(EndEventGameRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void FriendMatchingCreateRoomRequest(
        FriendMatchingCreateRoomRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// From here to FriendMatchingBattleReadyRequest the seven calls take an invite code and
    /// nothing else. Accept, decline and revoke are therefore interchangeable for the compiler, and
    /// a wrong button handler shows only when it runs.
    /// </summary>
    public void FriendMatchingWaitingRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void FriendMatchingWaitingJoinRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void FriendMatchingAcceptRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void FriendMatchingDeclineRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void FriendMatchingRevokeRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void FriendMatchingTryJoinRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void FriendMatchingBattleReadyRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The twelve calls from here to RevokePassTicekt take only the callbacks and can be passed as
    /// delegates directly.
    /// </summary>
    public void GetUserDeck(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetHaveCardList(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GearRefundAll(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ClanEnterLobby(Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// No argument names a clan, here or in ClanDestroy. A caller that wants the player to confirm
    /// has to do so before the call, as nothing in the parameters asks for it.
    /// </summary>
    public void ClanLeave(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ClanDestroy(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ClanThisSeason(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void DevAddPVPChest(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void RedeemFreeCash(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void RedeemPassTicket(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ResetFieldBounusThisSeason(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void RevokePassTicekt(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ChangePreset(
        DeckChangePresetRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The deck changes have a request type each, so a batting order cannot be sent as a pitcher
    /// rotation or a defense position.
    /// </summary>
    public void SwapBattingOrder(
        DeckSwapBattingOrderRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void SwapPitcherRotation(
        DeckSwapPitcherRotationRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void SwapDefensePosition(
        DeckSwapDefensePositionRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void AutoDeckSetting(
        AutoDeckSettingRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void EquipCard(DeckEquipCardRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void CardLevelUp(CardLevelUpRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Clan ids are int, member ids long. Since int converts to long unasked, a clan id given to
    /// ClanExpulsion by mistake would compile.
    /// </summary>
    public void ClanProfile(int clanid, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ClanJoin(int clanid, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void ClanChattingList(int clanid, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// Two strings and then two ints stand side by side, so a swapped name and location, or league
    /// and member, compiles without a word. Named arguments guard against it.
    /// </summary>
    public void ClanList(
        string name, string location, int league, int member, Action<string> successCallback,
        Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Three strings and four ints are told apart by position only: icon before color, location
    /// before description, openType before league. A changed order has to be carried to each caller
    /// by hand where the types still match.
    /// </summary>
    public void ClanCreate(
        string clanName, int icon, int color, string location, string description, int openType, int league,
        Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The same values in the same order as ClanCreate, but without the name: this call offers no
    /// way to change it.
    /// </summary>
    public void ClanUpdate(
        int icon, int color, string location, string description, int openType, int league, Action<string> successCallback,
        Action<long, string> errorCallback)
    { }

    public void ClanExpulsion(long memberUserId, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// The role is a short, so an int variable needs a cast; a constant that fits converts by
    /// itself.
    /// </summary>
    public void ClanChangeRole(
        long memberUserId, short roleType, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// The four arena calls have a request type each, and so has GetGlobalTrophyRank: the two
    /// rankings do not accept each other's request.
    /// </summary>
    public void GetUltimateArenaInformation(
        UltimateArenaInformationRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void GetUltimateArenaPlayReward(
        UltimateArenaPlayRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ChargeUltimateArenaPlayCount(
        UltimateArenaPlayCountRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void GetUltimateArenaRanking(
        UltimateArenaRankingRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void GetGlobalTrophyRank(
        GetGlobalRankingRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }
}
