using System.Numerics;

namespace LateInnings;

/// <summary>Windows and their items: what is open, in which order, and who hears of what.</summary>
public partial class UIManager : Component, ManagerEventHandler
{
    /// <summary>They play above everything but the system's own messages.</summary>
    private static readonly HashSet<Type> directions =
    [
        typeof(Ui_BagOpenDirection), typeof(Ui_CardUpgradeDirection), typeof(Ui_StartGuide), typeof(Ui_PackageOpenDirection),
        typeof(Ui_CardAcquisitionDirect),
    ];

    /// <summary>They reach under whatever covers the edges of a screen.</summary>
    private static readonly HashSet<Type> fullScreen =
    [
        typeof(UITitle), typeof(Ui_FrameView), typeof(Ui_SurvivalWindow), typeof(Ui_RewardAcquisitionDirection),
        typeof(Ui_BackgroundTexture),
    ];

    private readonly Dictionary<Type, Node> dic_RegistUIWindow = [];
    private readonly Dictionary<Type, Node> dic_RegistUIItem = [];

    private Node UIRoot = null!;
    private Node UIDirectionRoot = null!;
    private Node UIDirectionSafeArea = null!;
    private Node MiddleArea = null!;
    private Node TopArea = null!;

    public Stack<UIBase> StackUI = new();
    public Node? SafeArea;
    public bool isNewNotice;
    public bool isNewInbox;
    /// <summary>Where the lobby goes on from a match.</summary>
    public int GoToEvnetGameID;
    public bool GotoSurvival;

    public Node? RootSafeArea => SafeArea;

    /// <summary>Each match names its own way back. That from the one before may be left: who was quick has gone another.</summary>
    public void GoOnAfterMatch(int eventGame = 0, bool arena = false) => (GoToEvnetGameID, GotoSurvival) = (eventGame, arena);

    public T? OpenWindow<T>()
        where T : UIWindow
    {
        if (GetUIWindow<T>() == null && FindTemplate<T>() == null)
            return null;
        CloseLastOpenWindow();
        return OpenWIndowNotLastClose<T>();
    }

    /// <summary>Opens a window over the one that is open.</summary>
    public T? OpenWIndowNotLastClose<T>()
        where T : UIWindow
    {
        if (CreateUI<T>() is not { } window)
            return null;
        window.Node.LocalAngles = Vector3.Zero;
        window.Node.LocalScale = Vector3.One;
        PushStackUI(window);
        window.OpenWindow();
        return window;
    }

    public void CloseWindow<T>()
        where T : UIWindow
    {
        if (GetUIWindow<T>() is not { } window)
            return;
        window.CloseWindow();
        if (!window.KeepsPlace)
            DeleteStackElement(window);
    }

    /// <summary>A window that was made, perhaps hidden by now.</summary>
    public T? GetUIWindow<T>()
        where T : UIWindow => Alive(dic_RegistUIWindow, typeof(T))?.Get<T>();

    /// <summary>A window while it is on screen.</summary>
    public T? GetOpenWindow<T>()
        where T : UIWindow => GetUIWindow<T>() is { Node.IsActive: true } window ? window : null;

    /// <summary>A level-up, a chest, a package or a new card is shown, above all popups.</summary>
    public bool IsDirectionShown => directions.Any(type =>
        IsDirection(type) && Alive(dic_RegistUIWindow, type) is { IsActive: true });

    public bool CheckLoadedUI<T>()
        where T : UIWindow => GetUIWindow<T>() != null;

    /// <summary>The window of a class, made when there is none yet. It isn't opened.</summary>
    public T? CreateUI<T>()
        where T : UIWindow =>
        GetUIWindow<T>() ?? (FindTemplate<T>()?.Create(ParentOf(typeof(T))) is { } made ? RegistUIWindow<T>(made) : null);

    public T? RegistUIWindow<T>(Node obj)
        where T : UIWindow
    {
        if (GetUIWindow<T>() == null)
            dic_RegistUIWindow[typeof(T)] = obj;
        return GetUIWindow<T>();
    }

    public bool RemoveUIWindow<T>()
        where T : UIWindow => Remove(dic_RegistUIWindow, typeof(T));

    /// <summary>Shows or hides a window and leaves everything else as it is.</summary>
    public void ViewUIWindow<T>(bool view)
        where T : UIWindow
    {
        if (GetUIWindow<T>() is { } window)
            window.Node.IsOn = view;
    }

    /// <summary>An item of a class. From the second one on they are copies of the first, as that looks now.</summary>
    public T? CreateUIItem<T>(Node parent)
        where T : UIItem
    {
        if (Alive(dic_RegistUIItem, typeof(T)) is { } first)
            return PutInto(parent, first.Copy(parent).Get<T>());
        var item = NewUIItem<T>(parent);
        if (item != null)
            dic_RegistUIItem[typeof(T)] = item.Node;
        return item;
    }

    /// <summary>An item of a class as its layout says, whatever became of others.</summary>
    public T? NewUIItem<T>(Node parent)
        where T : Component => PutInto(parent, Found<T>(MainManager.AssetBundle.LoadUIItem<T>())?.Create<T>(parent));

    public void RemoveUIItem<T>()
        where T : UIItem => Remove(dic_RegistUIItem, typeof(T));

    public void ClearUIWindow() => Clear(dic_RegistUIWindow);

    public void ClearUIItem() => Clear(dic_RegistUIItem);

    public Node? GetUIRoot() => UIRoot;

    public Node? GetdirectionRoot() => UIDirectionRoot;

    /// <summary>Puts the canvases in their order above the scene that is shown.</summary>
    public void SetUICanvasCamera()
    {
        UIRoot.Get<Canvas>()!.Order = 0;
        UIDirectionRoot.Get<Canvas>()!.Order = 2;
        MainManager.Popup.SetPopupCanvasRenderMode();
    }

    protected override void Created()
    {
        UIRoot = ScreenCanvas.Make("UIRoot", "UI");
        SafeArea = ScreenCanvas.AddArea(UIRoot, "SafeArea");
        _ = ScreenCanvas.AddArea(SafeArea, "BottemSection");
        MiddleArea = ScreenCanvas.AddArea(SafeArea, "MiddleSection");
        TopArea = ScreenCanvas.AddArea(SafeArea, "TopSection");
        UIDirectionRoot = ScreenCanvas.Make("DirectionRoot", "DIRECTION");
        UIDirectionSafeArea = ScreenCanvas.AddArea(UIDirectionRoot, "SafeArea");
        UIRoot.Add<CanvasHelper>();
        UIDirectionRoot.Add<CanvasHelper>();
        SetUICanvasCamera();
    }

    protected override void Destroyed() => Log.Info("UIManager Destroy");

    private static bool IsDirection(Type window) => directions.Contains(window) && window != typeof(Ui_StartGuide);

    private static Node? Alive(Dictionary<Type, Node> registry, Type type) =>
        registry.GetValueOrDefault(type) is { IsDestroyed: false } node ? node : null;

    private static Layout? FindTemplate<T>()
        where T : UIWindow => Found<T>(typeof(T) == typeof(UITitle) || typeof(T) == typeof(Ui_FrameView)
            ? MainManager.AssetBundle.ResourcesLoad<Layout>("UI/Window", typeof(T).Name)
            : MainManager.AssetBundle.LoadUIWindow<T>());

    /// <summary>Says in the log when a class has no layout.</summary>
    private static Layout? Found<T>(Layout? template)
    {
        if (template is null)
            Log.Info($"there is no layout of {typeof(T).Name}");
        return template;
    }

    private static T? PutInto<T>(Node parent, T? item)
        where T : Component
    {
        (item as UIItem)?.SetParentWidnow(parent);
        return item;
    }

    private Node ParentOf(Type window) =>
        directions.Contains(window) ? UIDirectionSafeArea
        : fullScreen.Contains(window) ? UIRoot
        : window == typeof(Ui_TopMyWealthInfo) || window == typeof(Ui_BottomMainMenu) ? TopArea
        : MiddleArea;

    private bool Remove(Dictionary<Type, Node> registry, Type type)
    {
        if (!registry.Remove(type, out var node))
            return false;
        PopStackUI(node);
        node.Destroy();
        return true;
    }

    private void Clear(Dictionary<Type, Node> registry)
    {
        foreach (var type in registry.Keys.ToArray())
            Remove(registry, type);
        ClearStackUI();
    }
}
