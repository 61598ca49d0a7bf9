namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_FriendMatchingCreateRoom(int stadium_index) { }

    public void RES_FriendMatingCreateRoom(object[] parameter) { }

    public void REQ_FriendMatchingWaitingRoom(string inviteCode) { }

    public void RES_FriendMatingWaitingRoom(object[] parameter) { }

    public void REQ_FriendMatchingAcceptRoom(string inviteCode) { }

    public void RES_FriendMatingAcceptRoom(object[] parameter) { }

    public void REQ_FriendMatchingDeclineRoom(string inviteCode) { }

    public void RES_FriendMatingDeclineRoom(object[] parameter) { }

    public void REQ_FriendMatchingRevokeRoom(string inviteCode) { }

    public void RES_FriendMatingRevokeRoom(object[] parameter) { }

    public void REQ_FriendMatchingTryJoin(string inviteCode) { }

    public void RES_FriendMatingTryJoin(object[] parameter) { }

    public void REQ_FriendMatchingWaitingJoin(string inviteCode) { }

    public void RES_FriendMatingWaitingJoin(object[] parameter) { }

    public void REQ_FriendMatchingBattleReady(string inviteCode) { }

    public void RES_FriendMatchingBattleReady(object[] parameter) { }
}
