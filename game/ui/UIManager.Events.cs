namespace LateInnings;

public partial class UIManager
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void SendUIEvent(GameDefine.eUIEvnet uiEvent) { }
}
