namespace LateInnings;

/// <summary>A match by invite code: the host gets one and answers who knocks, the guest knocks and waits.</summary>
public partial class NetworkManager
{
    private delegate void QuestionByCode(string code, Action<string> answered, Action<long, string> failed);

    public void REQ_FriendMatchingCreateRoom(int stadium_index) => AskForFriend(
        RES_FriendMatingCreateRoom,
        (_, answered, failed) =>
            DVRNNetworkServices.FriendMatchingCreateRoomRequest(new() { StadiumDataId = stadium_index }, answered, failed),
        "",
        static window => window.CreateRoomFailed(),
        stadium_index);

    public void RES_FriendMatingCreateRoom(object[] parameter) =>
        TellFriend<FriendMatchingCreateRoomResult>(parameter, static result => result.inviteCodeInfo != null, (window, result) =>
            window.CreateRoomSucceed((int)parameter[3], result.inviteCode, result.expireTtlSeconds,
                result.inviteCodeInfo!.gameRoomId));

    public void REQ_FriendMatchingWaitingRoom(string inviteCode) => AskForFriend(
        RES_FriendMatingWaitingRoom, DVRNNetworkServices.FriendMatchingWaitingRoomRequest, inviteCode,
        static window => window.WaitingRoomFailed()).isLoading = false;

    public void RES_FriendMatingWaitingRoom(object[] parameter) =>
        TellFriend<FriendMatchingWaitingRoomResult>(parameter, static result => result.inviteCodeInfo != null,
            static (window, result) =>
            window.WaitingRoomSucceed(ReadFriend(result.inviteCodeInfo!.roomJoinedUserDataJson)));

    public void REQ_FriendMatchingAcceptRoom(string inviteCode) => AskForFriend(
        RES_FriendMatingAcceptRoom, DVRNNetworkServices.FriendMatchingAcceptRoomRequest, inviteCode,
        static window => window.AcceptRoomFailed());

    public void RES_FriendMatingAcceptRoom(object[] parameter) =>
        TellFriend<FriendMatchingAcceptRoomResult>(parameter, null, static (window, _) => window.AcceptRoomSucceed());

    public void REQ_FriendMatchingDeclineRoom(string inviteCode) => AskForFriend(
        RES_FriendMatingDeclineRoom, DVRNNetworkServices.FriendMatchingDeclineRoomRequest, inviteCode,
        static window => window.DeclineRoomFailed());

    public void RES_FriendMatingDeclineRoom(object[] parameter) =>
        TellFriend<FriendMatchingDeclineRoomResult>(parameter, null, static (window, _) => window.DeclineRoomSucceed());

    public void REQ_FriendMatchingRevokeRoom(string inviteCode) => AskForFriend(
        RES_FriendMatingRevokeRoom, DVRNNetworkServices.FriendMatchingRevokeRoomRequest, inviteCode,
        static window => window.RevokeRoomFailed(), isForPresentCode: false);

    public void RES_FriendMatingRevokeRoom(object[] parameter) =>
        TellFriend<FriendMatchingRevokeRoomResult>(parameter, null, static (window, _) => window.RevokeRoomSucceed());

    public void REQ_FriendMatchingTryJoin(string inviteCode) => AskForFriend(
        RES_FriendMatingTryJoin, DVRNNetworkServices.FriendMatchingTryJoinRequest, inviteCode,
        static window => window.TryJoinFailed());

    public void RES_FriendMatingTryJoin(object[] parameter) =>
        TellFriend<FriendMatchingTryJoinResult>(parameter, null, static (window, _) => window.TryJoinSucceed());

    public void REQ_FriendMatchingWaitingJoin(string inviteCode) => AskForFriend(
        RES_FriendMatingWaitingJoin, DVRNNetworkServices.FriendMatchingWaitingJoinRequest, inviteCode,
        static window => window.WaitingJoinFailed()).isLoading = false;

    public void RES_FriendMatingWaitingJoin(object[] parameter) =>
        TellFriend<FriendMatchingWaitingJoinResult>(parameter, static result => result.inviteCodeInfo != null,
            static (window, result) =>
            window.WaitingJoinSucceed(result.inviteCodeInfo!));

    public void REQ_FriendMatchingBattleReady(string inviteCode) => AskForFriend(
        RES_FriendMatchingBattleReady, DVRNNetworkServices.FriendMatchingBattleReadyRequest, inviteCode,
        static window => window.BattleReadyFailed());

    public void RES_FriendMatchingBattleReady(object[] parameter)
    {
        var window = FriendWindowFor((string?)parameter[1]);
        if (Read<StartFriendMatchingBattleResult>(parameter) is not
            { inviteCodeInfo: not null, battlePlayer: not null, battleOpponent: not null, statusValueData: not null } result)
        {
            window?.BattleReadyFailed();
            return;
        }

        pvpmanager.Instance.SetInGameBalance(result.statusValueData);
        window?.BattleReadySucceed(result);
    }

    /// <summary>The window while it is open and, when a code is named, still about that one.</summary>
    private static Ui_FriendMatchingGame? FriendWindowFor(string? code) =>
        MainManager.UI.GetOpenWindow<Ui_FriendMatchingGame>() is { } window
            && (code ?? window.Code) == window.Code
            ? window
            : null;

    private static FriendMatchingUserInformation? ReadFriend(string text) =>
        string.IsNullOrEmpty(text) ? null : JsonHelper.ReadObject<FriendMatchingUserInformation>(text, "The guest");

    /// <summary>A reply that reports no success, or lacks what is needed, is a failure like any other.</summary>
    private static void TellFriend<T>(object[] parameter, Predicate<T>? isWhole, Action<Ui_FriendMatchingGame, T> succeeded)
    {
        if (FriendWindowFor((string?)parameter[1]) is not { } window)
            return;
        if (Read<FriendReply<T>>(parameter) is { success: true, result: { } result } && isWhole?.Invoke(result) != false)
            succeeded(window, result);
        else
            ((Action<Ui_FriendMatchingGame>)parameter[2])(window);
    }

    private DVRNPacket AskForFriend(
        DVRNPacket.ResponseDVRNPacket response, QuestionByCode ask, string code, Action<Ui_FriendMatchingGame> failed,
        int stadium = 0, bool isForPresentCode = true)
    {
        var concerns = isForPresentCode ? code : null;
        return Queue(response, (answered, refused) => ask(code, answered, refused), Refuse, concerns!, failed, stadium);

        void Refuse(long status, string text)
        {
            Release();
            Log.Info($"a request of the friend match failed with {status}: {ReadFailure(text)?.errorCode}");
            if (FriendWindowFor(concerns) is { } window)
                failed(window);
        }
    }

    private sealed class FriendReply<T> : CamelReply<T>;
}
