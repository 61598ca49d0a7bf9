namespace LateInnings;

/// <summary>A manager that hears the messages of the whole program.</summary>
public interface ManagerEventHandler
{
    void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter);
}
