/*
 * Sends the server calls around a match: tickets and rooms, the battle itself, rematches, event
 * games and invite codes. A method picks a path and a body and hands both callbacks to Get or
 * Post, which add the login token and start the exchange. While that token is empty nothing is
 * sent and neither callback runs. A success brings the raw reply text. When the call belongs to a
 * queued packet, its failure passes through NetworkErrorProcess first, which may deal with it
 * without calling errorCallback.
 */
namespace LateInnings;

public partial class NetworkServices
{
    /// <summary>
    /// There is nothing to tell the server, but new object() still gives Post something to
    /// serialize; a null request would go out with an empty body.
    /// </summary>
    public void CreateTicket(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/mm/createTicket", new object(), successCallback, errorCallback);

    public void BattleGetStateRematch(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/rematch/getState", successCallback, errorCallback);

    public void MatchingRequest(
        BattleMatchmakingRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/matchmaking/request", request, successCallback, errorCallback);

    public void GenerateRoomName(bool isAlternative, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(
            "/battle/generateRoomName", new BattleGenerateRoomNameRequest { isAlternative = isAlternative }, successCallback,
            errorCallback);

    public void RegisterRoom(
        BattleRegisterRoomRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/registerRoom", request, successCallback, errorCallback);

    /// <summary>
    /// Takes the same request type as RegisterRoom, so the path alone decides whether the room is
    /// added or removed.
    /// </summary>
    public void UnregisterRoom(
        BattleRegisterRoomRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/unregisterRoom", request, successCallback, errorCallback);

    public void BattleStart(BattleStartRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/start", request, successCallback, errorCallback);

    public void BattleStartInGame(
        BattleStartInGameRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/startInGame", request, successCallback, errorCallback);

    /// <summary>A line for the server's log. Nobody is told when it gets lost.</summary>
    public void BattleRecord(BattleRecordRequest request, Action<string> successCallback) =>
        Post("/battle/record", request, successCallback, null);

    /// <summary>The report carries itself once more, protected, so that the server notices when a part was changed.</summary>
    public void BattleEnd(BattleEndRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    {
        // Data must be empty while the report is serialized, or a report sent a second time would
        // carry its earlier ciphertext inside the new one.
        request.Data = "";
        // Serializes the report with its empty Data, encrypts that text with the user ID as key
        // and stores the result in Data. The other fields must be final by now, since a later
        // change would no longer match the copy.
        request.Data = CipherHelper.AESEncrypt128(
            JsonHelper.SerializeObject(request), MainManager.MyInfo.GetUserID().ToString());
        // Post serializes the same object again, now with Data filled, so the body holds the plain
        // fields and their encrypted copy side by side. The caller's request object stays changed
        // afterwards.
        Post("/battle/end", request, successCallback, errorCallback);
    }

    /// <summary>
    /// Takes the same request type as BattleEnd but sends it as the caller left it; Data isn't
    /// filled here.
    /// </summary>
    public void BattleRecover(BattleEndRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/recover", request, successCallback, errorCallback);

    /// <summary>
    /// Shares its request type with BattleBallConsume, so only the path tells the two apart:
    /// /battle/consumeItem here, /battle/ballItem there.
    /// </summary>
    public void BattleBatConsume(
        BattleConsumeItemRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/consumeItem", request, successCallback, errorCallback);

    public void BattleBallConsume(
        BattleConsumeItemRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/battle/ballItem", request, successCallback, errorCallback);

    public void DeleteTicket(string ticketID, Action<string> successCallback, Action<long, string> errorCallback)
    {
        // With an empty ID nothing is sent and neither callback runs, so a caller mustn't wait for
        // one.
        if (ticketID != "")
            Post("/mm/deleteTicket", new MatchMakingDeleteTicketRequest { ticketId = ticketID }, successCallback, errorCallback);
    }

    public void GetTicketInifo(string ticketID, Action<string> successCallback, Action<long, string> errorCallback)
    {
        // The same rule as in DeleteTicket: with an empty ID the path would end in /mm/ticket/ and
        // name no ticket.
        if (ticketID != "")
            Get($"/mm/ticket/{ticketID}", successCallback, errorCallback);
    }

    public void BattleRegisterRematch(
        RematchRegisterRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/rematch/register", request, successCallback, errorCallback);

    public void BattleReplyRematch(
        RematchReplayRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/rematch/reply", request, successCallback, errorCallback);

    /// <summary>
    /// The opponent's ID goes into the path: 42 gives /rematch/42/getOpponentState.
    /// </summary>
    public void BattleGetOpponentStateRematch(
        long OpponentUserId, Action<string> successCallback, Action<long, string> errorCallback) =>
        Get($"/rematch/{OpponentUserId}/getOpponentState", successCallback, errorCallback);

    public void EventGameStart(
        StartEventGameRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/eventgame/start", request, successCallback, errorCallback);

    public void EventGameLog(EventGameLogRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/eventgame/log", request, successCallback, errorCallback);

    public void EventGameEnd(EndEventGameRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/eventgame/end", request, successCallback, errorCallback);

    public void FriendMatchingCreateRoomRequest(
        FriendMatchingCreateRoomRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/pwf/inviteCode/issue", request, successCallback, errorCallback);

    /// <summary>
    /// Sends the very same GET as FriendMatchingWaitingJoinRequest; only the callbacks passed in
    /// can make a difference between the two.
    /// </summary>
    public void FriendMatchingWaitingRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Get(PathOf(inviteCode), successCallback, errorCallback);

    public void FriendMatchingWaitingJoinRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Get(PathOf(inviteCode), successCallback, errorCallback);

    /// <summary>
    /// The path says everything, so the request is null and the body empty. Decline, revoke, join
    /// and play work the same way and differ in the last path segment.
    /// </summary>
    public void FriendMatchingAcceptRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(PathOf(inviteCode) + "/accept", null, successCallback, errorCallback);

    public void FriendMatchingDeclineRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(PathOf(inviteCode) + "/decline", null, successCallback, errorCallback);

    public void FriendMatchingRevokeRoomRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(PathOf(inviteCode) + "/revoke", null, successCallback, errorCallback);

    public void FriendMatchingTryJoinRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(PathOf(inviteCode) + "/join", null, successCallback, errorCallback);

    public void FriendMatchingBattleReadyRequest(
        string inviteCode, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post(PathOf(inviteCode) + "/play", null, successCallback, errorCallback);

    /// <summary>
    /// Escapes the code so that a slash or question mark in it can't split the path: a/b becomes
    /// /pwf/inviteCode/a%2Fb, and an /accept added afterwards remains a segment of its own. A null
    /// code throws here, before anything is sent.
    /// </summary>
    private static string PathOf(string inviteCode) => "/pwf/inviteCode/" + Uri.EscapeDataString(inviteCode);
}
