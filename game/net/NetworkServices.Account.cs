/*
 * Gives the account, profile, push and record calls one common shape: what is to be sent comes
 * first, then a success callback that takes text and an error callback that takes a number and
 * text. A call returns at once and runs neither callback, so nothing a caller does may rest on an
 * answer having come by the time the call is over. No state is kept between calls.
 */
namespace LateInnings;

public partial class NetworkServices
{
    /// <summary>
    /// Like the calls after it down to TakeStadiumUnlockReward, this takes the two callbacks alone,
    /// so a caller can pass the method itself as a delegate, as RefreshOffers does with GetAdsInfo.
    /// </summary>
    public void GameServerLogout(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetMyInfo(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void HomeUpdate(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void CompleteTutorial(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetUserSwitches(Action<string> successCallback, Action<long, string> errorCallback) { }

    public void TakeStadiumUnlockReward(Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// With a value ahead of the callbacks, the method no longer fits a two-callback delegate:
    /// whoever queues it needs a lambda that holds the request.
    /// </summary>
    public void GameServerLogin(AuthLogInRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void AuthLinkToGameServer(
        AuthLinkRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void AccountLeave(LeaveAccountRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    /// <summary>
    /// The cancellation has a request type of its own; a LeaveAccountRequest does not compile here.
    /// </summary>
    public void AccountLeaveCancel(
        CancelLeaveAccountRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void UpdatePushToken(
        UpdatePushTokenRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void UserSwitchPush(PushSwitchRequest request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void GetUserProfile(long userID, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void UpdateProfile(
        ProfileUpdateRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void UpdateNationalFlag(
        ProfileUpdateNationalFlagRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ProfileUpdatePortrait(
        ProfileUpdatePortraitRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void ExistNickName(
        ProfileExistNicknameRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    public void TakeUserTrophyRoadRewardRequest(
        TakeUserTrophyRoadRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }

    /// <summary>
    /// Reading takes only a RecordKey, while UserRecordSave takes a whole RecordPacket.
    /// </summary>
    public void UserRecordGet(RecordKey request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void UserRecordSave(RecordPacket request, Action<string> successCallback, Action<long, string> errorCallback) { }

    public void UserHabbitSave(
        UserHabbitSaveRequest request, Action<string> successCallback, Action<long, string> errorCallback)
    { }
}
