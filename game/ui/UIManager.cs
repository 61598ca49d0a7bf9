namespace LateInnings;

/// <summary>Windows and their items: what is open, in which order, and who hears of what.</summary>
public partial class UIManager : Component, ManagerEventHandler
{
    public Stack<UIBase> StackUI = new();
    public Node? SafeArea;
    public bool isNewNotice;
    public bool isNewInbox;
    /// <summary>Where the lobby goes on from a match.</summary>
    public int GoToEvnetGameID;
    public bool GotoSurvival;

    public Node? RootSafeArea => SafeArea;

    public T? OpenWindow<T>()
        where T : UIWindow => null;

    /// <summary>Opens a window over the one that is open.</summary>
    public T? OpenWIndowNotLastClose<T>()
        where T : UIWindow => null;

    public void CloseWindow<T>()
        where T : UIWindow
    { }

    /// <summary>A window that was made, perhaps hidden by now.</summary>
    public T? GetUIWindow<T>()
        where T : UIWindow => null;

    public bool RemoveUIWindow<T>()
        where T : UIWindow => false;

    public T? CreateUIItem<T>(Node parent)
        where T : UIItem => null;

    public T? NewUIItem<T>(Node parent)
        where T : UIItem => null;

    public void CloseLastOpenWindow() { }

    public void ClearUIWindow() { }

    public void ClearUIItem() { }

    public Node? GetUIRoot() => null;

    public Node? GetdirectionRoot() => null;

    public void SetUICanvasCamera() { }
}
