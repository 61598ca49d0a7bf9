namespace LateInnings;

public partial class NetworkManager
{
    public void REQ_GetUserSwitches() { }

    public void RES_GetUserSwitches(object[] parameter) { }

    public void REQ_PushSwitch(int switchID, bool bChecker) { }

    public void RES_PushSwitch(object[] parameter) { }

    public void REQ_LinkAuthToGameServer() { }

    public void RES_LinkAuthToGameServer(object[] parameter) { }

    public void REQ_UpdatePushToken() { }

    public void RES_UpdatePushToken(object[] parameter) { }

    public void REQ_TutorialComplete() { }

    public void RES_TutorialComplete(object[] parameter) { }

    public void REQ_AccountLeave() { }

    public void RES_AccountLeave(object[] parameter) { }

    public void REQ_AccountLeaveCancel() { }

    public void RES_AccountLeaveCancel(object[] parameter) { }
}
