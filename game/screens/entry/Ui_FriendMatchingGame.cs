/*
 * Takes the answers to the steps of an invited match: creating, waiting, accepting, declining,
 * revoking, joining and getting ready. Each step has one method for success and one for failure,
 * the latter with a status and a text. The bodies are empty, so a call changes nothing in the
 * window.
 */
namespace LateInnings;

/// <summary>A match by invitation: a code to give or to enter.</summary>
public class Ui_FriendMatchingGame : UIWindow
{
    public void PhotonOnContact() { }

    public void CreateRoomSucceed(int stadiumIndex, string inviteCode, int expireSeconds, string roomName) { }

    public void CreateRoomFailed(long status, string text) { }

    /// <summary>
    /// The guest may be null, so an answer can succeed without one.
    /// </summary>
    public void WaitingRoomSucceed(FriendMatchingUserInformation? guest) { }

    public void WaitingRoomFailed(long status, string text) { }

    public void AcceptRoomSucceed() { }

    public void AcceptRoomFailed(long status, string text) { }

    public void DeclineRoomSucceed() { }

    public void DeclineRoomFailed(long status, string text) { }

    public void RevokeRoomSucceed() { }

    public void RevokeRoomFailed(long status, string text) { }

    public void TryJoinSucceed() { }

    public void TryJoinFailed(long status, string text) { }

    public void WaitingJoinSucceed(FriendMatchingInviteCodeInfo? info) { }

    public void WaitingJoinFailed(long status, string text) { }

    public void BattleReadySucceed(StartFriendMatchingBattleResult result) { }

    public void BattleReadyFailed(long status, string text) { }
}
