namespace LateInnings;

/// <summary>Who the player is to the identity service, and what the analytics are told.</summary>
public partial class PlatformManager : Component, ManagerEventHandler
{
    public bool isFirstLogin;
    public string FirebaseToken = "";

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }
}
