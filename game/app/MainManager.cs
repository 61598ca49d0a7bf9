namespace LateInnings;

/// <summary>
/// The way to everything that lives as long as the program: each manager is made when somebody first asks for it, and from
/// then on hears the messages that are sent to all.
/// </summary>
public class MainManager : Component
{
    private static MainManager? instance;

    private readonly Dictionary<Type, Component> managers = [];
    private readonly List<ManagerEventHandler> listeners = [];

    /// <summary>The root of all managers. There is one in each world.</summary>
    public static MainManager Instance
    {
        get
        {
            if (Existing is { } existing)
                return existing;
            instance = new Node(nameof(MainManager), World.Current.Persistent).Add<MainManager>();
            return instance;
        }
    }

    public static MyInfoManager MyInfo => Get<MyInfoManager>();

    public static UIManager UI => Get<UIManager>();

    public static PopupManager Popup => Get<PopupManager>();

    public static DownloadManager Download => Get<DownloadManager>();

    public static AssetBundleManager AssetBundle => Get<AssetBundleManager>();

    public static DatabaseManager Database => Get<DatabaseManager>();

    public static SoundManager Sound => Get<SoundManager>();

    public static LocalizationManager Localization => Get<LocalizationManager>("LocaliztionManager");

    public static PlatformManager Platform => Get<PlatformManager>();

    public static NetworkManager Network => Get<NetworkManager>();

    public static LoginManager Login => Get<LoginManager>();

    public static AdsManager AD => Get<AdsManager>();

    public static PhotonMatchManager Photon => Get<PhotonMatchManager>();

    public static PushNotificationManager PushNotification => Get<PushNotificationManager>();

    public static PluginManager Plugin => Get<PluginManager>();

    public static IAPManager IAP => Get<IAPManager>();

    public static ConditionPopupManager ConditionPopup => Get<ConditionPopupManager>();

    private static MainManager? Existing => instance is { IsDestroyed: false } ? instance : null;

    /// <summary>
    /// Tells every manager at once, in the order in which they were made. One that is made meanwhile hears it too.
    /// </summary>
    public static void SendEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter = null) =>
        Existing?.Send(manager_event, parameter);

    /// <summary>Begins anew from the logo, for everybody who can't go on. Player and store stay as they are.</summary>
    public static void RestartGame()
    {
        MyInfo.MyToken = "";
        LoadingStadiumControll.Abandon();
        World.Current.Find<baseballplay.UILoading>()?.Node.Destroy();
        Popup.ClearPopup();
        UI.ClearStackUI();
        UI.ClearUIWindow();
        UI.ClearUIItem();
        UI.ClearAtlas();
        Database.ClearGameData();
        Instance.End<PlatformManager>();
        Instance.End<NetworkManager>();
        Instance.End<LoginManager>();
        Instance.End<SoundManager>();
        Instance.End<LocalizationManager>();
        World.Current.Scenes.LoadForCertain(SceneNames.Unload);
    }

    /// <summary>Ends all managers, and the root with them.</summary>
    public static void AllDestroyManager()
    {
        if (Existing is not { } root)
            return;
        root.Send(GameDefine.eEvent.DestroyManager, new GameDefine.EventParam());
        root.listeners.Clear();
        root.managers.Clear();
        instance = null;
        root.Node.Destroy();
    }

    private static T Get<T>(string? name = null)
        where T : Component, ManagerEventHandler, new()
    {
        var root = Instance;
        if (root.managers.TryGetValue(typeof(T), out var known) && !known.IsDestroyed)
            return (T)known;
        var manager = new Node(name ?? typeof(T).Name, root.Node).Add<T>();
        root.managers[typeof(T)] = manager;
        root.listeners.Add(manager);
        return manager;
    }

    private void Send(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        for (var i = 0; i < listeners.Count; i++)
            listeners[i].OnReceiveEvent(manager_event, parameter);
    }

    private void End<T>()
        where T : Component, ManagerEventHandler
    {
        if (managers.Remove(typeof(T), out var manager))
        {
            listeners.Remove((T)manager);
            manager.Node.Destroy();
        }
    }
}
