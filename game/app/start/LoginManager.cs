namespace LateInnings;

/// <summary>The way from the first question to the game server: service information, content, store, identity, login.</summary>
public partial class LoginManager : Component, ManagerEventHandler
{
    public GameDefine.eQSVCode QSVCode;
    /// <summary>When this start began, in world time.</summary>
    public DateTime StartTime;
    public bool CheckServerComp;
    public string url = "";
    public string title = "";
    public string message = "";
    public bool loginCompleted;
    public bool storeFailed;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void ConnectServer() { }

    public void ResourceReady() { }

    public void LoginComplete() { }

    public void InAppFailed() { }

    public void ServiceLoginError(string error) { }

    public void FirebaseLoginError(string error, bool restart) { }

    public void GameServerLoginError(string error, bool restart) { }

    private void StoreError() { }

    private void SendServerCheckingEvent(float value) { }

    private void FireBaseErrorLog(string eventName, string error) { }
}
