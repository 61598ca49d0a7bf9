using System.Numerics;

namespace LateInnings;

/// <summary>Popups over the windows, and those of the system over everything. There is one of each class.</summary>
public class PopupManager : Component, ManagerEventHandler
{
    private const string BlockName = "Block", CoverName = "Cover";

    /// <summary>They keep off the edges that a screen covers.</summary>
    private static readonly HashSet<Type> safeArea =
        [typeof(Ui_TopAlarmPopup), typeof(Ui_AdStrikeOutPopup), typeof(Ui_TooltipPopup), typeof(Ui_HitterLineupPopup)];

    /// <summary>They may be needed before any bundle is open.</summary>
    private static readonly HashSet<Type> builtIn =
        [typeof(Ui_MessagePopup), typeof(Ui_WebViewPopup), typeof(Ui_MaintenancePopup)];

    private readonly Dictionary<Type, Node> dic_popup = [];

    private Node PopupRoot = null!;
    private Node SystemRoot = null!;
    private Node SafeArea = null!;
    private Node? systemMessagePopup;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        switch (manager_event)
        {
            case GameDefine.eEvent.DestroyManager:
                PopupRoot.Destroy();
                SystemRoot.Destroy();
                Node.Destroy();
                break;
            case GameDefine.eEvent.OpenTopAlarm
                when parameter is { strValue: [var title, ..], intValue: [var count, var goal, ..] }:
                OpenPopup<Ui_TopAlarmPopup>()?.SetAlarm(title, count, goal);
                break;
            case GameDefine.eEvent.StartTopAlarm:
                OpenPopup<Ui_TopAlarmPopup>()?.StartTopAlarm();
                break;
        }
    }

    /// <summary>Opens a popup in front of all others. The system has one of its own, so that two messages can be seen.</summary>
    public T? OpenPopup<T>(bool system = false)
        where T : UIPopup
    {
        if ((Find<T>(system) ?? CreatePopup<T>(system)) is not { } popup)
            return null;
        if (safeArea.Contains(typeof(T)))
            SafeArea.MoveToFront();
        if (popup is Ui_MessagePopup && !system)
            PlaceMessage(popup.Node);
        popup.Node.IsOn = true;
        popup.Node.MoveToFront();
        popup.Node.LocalAngles = Vector3.Zero;
        popup.Node.LocalScale = Vector3.One;

        // One that lay below another is in front now, and so the back key means it first.
        MainManager.UI.DeleteStackElement(popup);
        MainManager.UI.PushStackUI(popup);
        popup.Open();
        return popup;
    }

    /// <summary>A popup that was made, perhaps hidden by now.</summary>
    public T? GetPopup<T>(bool system = false)
        where T : UIPopup => Find<T>(system);

    /// <summary>A popup while it is on screen.</summary>
    public T? GetOpenPopup<T>()
        where T : UIPopup => Find<T>(system: false) is { Node.IsActive: true } popup ? popup : null;

    /// <summary>Closes a popup, unless it is one that stays for now: the back key goes on to mean that one.</summary>
    public void ClosePopup<T>(bool system = false)
        where T : UIPopup => Find<T>(system)?.CloseUI();

    /// <summary>Leaves alone what is hidden already.</summary>
    public void CloseIfOpen<T>()
        where T : UIPopup
    {
        if (GetOpenPopup<T>() != null)
            ClosePopup<T>();
    }

    /// <summary>Forgets a popup that is about to destroy itself.</summary>
    public bool RemovePopup(Node obj)
    {
        foreach (var (type, node) in dic_popup)
        {
            if (ReferenceEquals(node, obj))
                return dic_popup.Remove(type);
        }
        return false;
    }

    public void ClearPopup()
    {
        foreach (var popup in dic_popup.Values)
            popup.Destroy();
        dic_popup.Clear();
        systemMessagePopup?.Destroy();
        systemMessagePopup = null;
        Block(false);
        MainManager.AssetBundle.ResourcesUnloadUnusedAssets(false);
    }

    /// <summary>
    /// Keeps the player from touching anything, until the same is called with false. Every answer of the server does that.
    /// </summary>
    public void Block(bool show)
    {
        if (show)
        {
            AddCover(BlockName);
            return;
        }
        foreach (var child in PopupRoot.Children)
        {
            if (child.Name == BlockName)
                child.Destroy();
        }
    }

    /// <summary>The same, whatever is answered meanwhile: until the cover is destroyed.</summary>
    public Node Cover() => AddCover(CoverName);

    public bool IsBlocked => PopupRoot.Children.Any(static child => child.Name is BlockName or CoverName);

    /// <summary>Arranges everything on the popups' canvas afresh.</summary>
    public void CanvasUpdate()
    {
        var canvas = PopupRoot.Get<Canvas>()!;
        canvas.Enabled = false;
        canvas.Enabled = true;
    }

    public void SetPopupCanvasRenderMode()
    {
        PopupRoot.Get<Canvas>()!.Order = 1;
        SystemRoot.Get<Canvas>()!.Order = 3;
    }

    /// <summary>Takes over how far the missions are, and tells it of those that still go on.</summary>
    public void SendMissionUpdatePopup(MissionItemDto[]? missions)
    {
        foreach (var record in missions ?? [])
        {
            MainManager.MyInfo.ChangeMyMission(record.MissionItemId, record);
            var mission = MainManager.MyInfo.GetMyMissionItemInfo().Find(item => item.MissionItemID == record.MissionItemId);
            if (mission?.missionBaseData is not { } row)
                continue;
            var goal = mission.Goal;
            if (mission.MissionCount == goal)
            {
                GetPopup<Ui_TopAlarmPopup>()?.DropAlarm(row.NameId);
                continue;
            }
            OnReceiveEvent(
                GameDefine.eEvent.OpenTopAlarm,
                new GameDefine.EventParam { strValue = [row.NameId], intValue = [mission.MissionCount, goal] });
            OnReceiveEvent(GameDefine.eEvent.StartTopAlarm, null);
        }
    }

    protected override void Created()
    {
        PopupRoot = ScreenCanvas.Make("PopupRoot", "POPUP");
        SafeArea = ScreenCanvas.AddArea(PopupRoot, "SafeArea");
        PopupRoot.Add<CanvasHelper>();
        SystemRoot = ScreenCanvas.Make("SystemRoot", default);
        SystemRoot.Add<CanvasHelper>();
    }

    protected override void Destroyed() => Log.Info("Destory PopupManager");

    /// <summary>The loading picture covers all popups, and may wait for the very thing that a message asks about.</summary>
    private void PlaceMessage(Node message)
    {
        var root = LoadingStadiumControll.Shown != null ? SystemRoot : PopupRoot;
        if (message.Parent != root)
            message.SetParent(root, KeepPlace.Local);
    }

    private Node AddCover(string name)
    {
        var area = ScreenCanvas.AddArea(PopupRoot, name);
        area.Add<Image>().Color = Color.Clear;
        return area;
    }

    private T? Find<T>(bool system)
        where T : UIPopup =>
        (system ? systemMessagePopup : dic_popup.GetValueOrDefault(typeof(T))) is { IsDestroyed: false } node
            ? node.Get<T>()
            : null;

    private T? CreatePopup<T>(bool system)
        where T : UIPopup
    {
        var template = builtIn.Contains(typeof(T))
            ? MainManager.AssetBundle.ResourcesLoad<Layout>("UI/Popup", typeof(T).Name)
            : MainManager.AssetBundle.LoadPopupWindow<T>();
        if (template is null)
        {
            Log.Info($"there is no layout of {typeof(T).Name}");
            return null;
        }
        var node = template.Create(system ? SystemRoot : safeArea.Contains(typeof(T)) ? SafeArea : PopupRoot);
        if (system)
            systemMessagePopup = node;
        else
            dic_popup[typeof(T)] = node;
        return node.Get<T>();
    }
}
