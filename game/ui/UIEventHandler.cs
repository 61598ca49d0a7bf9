namespace LateInnings;

/// <summary>A screen that hears what happens to the others.</summary>
public interface UIEventHandler
{
    void OnRecieveEvent(GameDefine.eUIEvnet uiEvent);
}
