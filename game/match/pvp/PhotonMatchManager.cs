namespace LateInnings;

/// <summary>Rooms in which two players meet.</summary>
public partial class PhotonMatchManager : Component, ManagerEventHandler
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }
}
