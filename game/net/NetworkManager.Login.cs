namespace LateInnings;

public partial class NetworkManager
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void REQ_GameServerLogin() { }

    public void RES_GameServerLogin(object[] parameter) { }

    public void REQ_GameServerLoginForEditor() { }

    public void REQ_GetMyinfo() { }

    public void RES_GetMyInfo(object[] parameter) { }

    public void REQ_GameServerLogout() { }

    public void RES_GameServerLogout(object[] parameter) { }
}
