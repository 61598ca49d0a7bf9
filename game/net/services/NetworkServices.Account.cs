/*
 * Maps account, profile, settings and stored record calls to paths on the game server. Each method
 * hands its path, its body if it has one, and both callbacks to Get, Post or PostText, and returns
 * nothing, so the caller learns the result through successCallback or errorCallback. Report uses
 * PostText because its body is already text, while the other posts pass an object or null. Nothing
 * is checked or remembered here, so the order of calls, such as login first, is for the caller to
 * keep.
 */
namespace LateInnings;

public partial class NetworkServices
{
    /// <summary>
    /// Passes null as the body and asks for no token, unlike the other posts without data, which
    /// send an empty object and keep the default for the token.
    /// </summary>
    public void GameServerLogout(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/auth/logout", null, successCallback, errorCallback, withToken: false);

    public void GetMyInfo(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/myinfo", successCallback, errorCallback);

    public void HomeUpdate(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/home/update", successCallback, errorCallback);

    /// <summary>
    /// A bare object has no members to write, so the post has a body but no data; what is being
    /// completed is told by the path.
    /// </summary>
    public void CompleteTutorial(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/completeTutorial", new object(), successCallback, errorCallback);

    public void GetUserSwitches(Action<string> successCallback, Action<long, string> errorCallback) =>
        Get("/user/switches", successCallback, errorCallback);

    public void TakeStadiumUnlockReward(Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/takeStadiumUnlockReward", new object(), successCallback, errorCallback);

    /// <summary>
    /// A login comes before there is a session to speak of, hence withToken: false.
    /// </summary>
    public void GameServerLogin(AuthLogInRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/auth/login", request, successCallback, errorCallback, withToken: false);

    /// <summary>Sends a report whose record was written when it was made.</summary>
    public void Report(KeptReport report, Action<string> successCallback, Action<long, string> errorCallback) =>
        PostText(report.Path, report.Body, successCallback, errorCallback);

    /// <summary>
    /// Has a counterpart in AccountLeaveCancel, which takes a different request type and path, so
    /// the two bodies are not interchangeable.
    /// </summary>
    public void AccountLeave(LeaveAccountRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/auth/leaveAccount", request, successCallback, errorCallback);

    public void AccountLeaveCancel(
        CancelLeaveAccountRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/auth/cancelLeaveAccount", request, successCallback, errorCallback);

    public void UpdatePushToken(
        UpdatePushTokenRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/auth/updatePushToken", request, successCallback, errorCallback);

    /// <summary>
    /// Writes under /switch, while GetUserSwitches reads the switches under /user.
    /// </summary>
    public void UserSwitchPush(PushSwitchRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/switch/push", request, successCallback, errorCallback);

    /// <summary>
    /// The id is a number placed straight into the path, so it needs no escaping; a text value put
    /// there would. GetMyInfo takes no id.
    /// </summary>
    public void GetUserProfile(long userID, Action<string> successCallback, Action<long, string> errorCallback) =>
        Get($"/user/{userID}/profile", successCallback, errorCallback);

    public void UpdateProfile(ProfileUpdateRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/profile/update", request, successCallback, errorCallback);

    public void UpdateNationalFlag(
        ProfileUpdateNationalFlagRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/profile/updateNationalFlag", request, successCallback, errorCallback);

    public void ProfileUpdatePortrait(
        ProfileUpdatePortraitRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/profile/updatePortrait", request, successCallback, errorCallback);

    /// <summary>
    /// A lookup sent as a post, so the nickname travels in the body and needs no escaping in the
    /// path. Reaching successCallback means the question was answered, not that the name is free;
    /// the answer is in the string.
    /// </summary>
    public void ExistNickName(
        ProfileExistNicknameRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/profile/existNickname", request, successCallback, errorCallback);

    /// <summary>
    /// The method shares its name with its parameter's type. C# looks for a type in that position,
    /// so it compiles, but elsewhere in this class the bare name used as an expression means the
    /// method.
    /// </summary>
    public void TakeUserTrophyRoadRewardRequest(
        TakeUserTrophyRoadRewardRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/takeUserTrophyRoadReward", request, successCallback, errorCallback);

    /// <summary>
    /// Reads by post because the key goes in the body. The capital G in the path differs from the
    /// style of saveKeyValue, and must stay if the server compares paths by case.
    /// </summary>
    public void UserRecordGet(RecordKey request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/GetKeyValue", request, successCallback, errorCallback);

    public void UserRecordSave(RecordPacket request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/user/saveKeyValue", request, successCallback, errorCallback);

    /// <summary>
    /// Takes the patterns gathered by the collect methods of UserPatternDto's parts, so call it
    /// once counting for the match is over. The dto inside the request is null unless the caller
    /// sets it.
    /// </summary>
    public void UserHabbitSave(
        UserHabbitSaveRequest request, Action<string> successCallback, Action<long, string> errorCallback) =>
        Post("/userHabit/save", request, successCallback, errorCallback);
}
