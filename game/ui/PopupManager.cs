namespace LateInnings;

/// <summary>Popups over the windows, and those of the system over everything.</summary>
public class PopupManager : Component, ManagerEventHandler
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public T? OpenPopup<T>(bool system = false)
        where T : UIPopup => null;

    /// <summary>A popup that was made, perhaps hidden by now.</summary>
    public T? GetPopup<T>()
        where T : UIPopup => null;

    public void ClosePopup<T>(bool system = false)
        where T : UIPopup
    { }

    public bool RemovePopup(Node obj) => false;

    public void ClearPopup() { }

    /// <summary>Keeps the player from touching anything until the same is called with false.</summary>

    public void Block(bool show) { }

    public void CanvasUpdate() { }

    public void SetPopupCanvasRenderMode() { }

    public void SendMissionUpdatePopup(MissionItemDto[]? missions) { }
}
