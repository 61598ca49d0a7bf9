namespace LateInnings.Play;

/// <summary>What a career's player sees: what he owns, and which screens there are. Only his finger changes it.</summary>
internal static class Sight
{
    public static MyInfoManager Own => MainManager.MyInfo;

    public static DatabaseManager Tables => MainManager.Database;

    public static int Stadium => Own.GetMyFinalOpenStadium();

    public static long Coins => Own.GetUserGameMoney();

    /// <summary>What a match in his highest stadium costs.</summary>
    public static int Fee => Tables.LoadStadiumBaseData(Stadium)!.EntryFee;

    public static UI_LobbyWindow Pages => MainManager.UI.GetUIWindow<UI_LobbyWindow>()!;

    public static Ui_Lobby Home => Pages.lobbyUI;

    public static Ui_BottomMainMenu Menu => MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()!;

    public static bool IsInLobby => World.Current.Scene.Name == SceneNames.Lobby && !GameConfig.isLoading
        && MainManager.UI.GetUIWindow<UI_LobbyWindow>() != null;

    /// <summary>The waiting picture may stay open below a question to the player.</summary>
    public static bool IsAsking => World.Current.HasErrands
        || (Popup<Ui_NetworkLoadingPopup>() != null && Popup<Ui_MessagePopup>() == null);

    /// <summary>The window or popup on top; none while the lobby's pages lie open.</summary>
    public static UIBase? Cover => MainManager.UI.GetCurrentActiveUI() is { } top
        and not (UI_LobbyWindow or Ui_TopMyWealthInfo or Ui_BottomMainMenu or Ui_BackgroundTexture) ? top : null;

    public static T? Window<T>()
        where T : UIWindow => MainManager.UI.GetUIWindow<T>() is { Node.IsActive: true } window ? window : null;

    public static T? Popup<T>()
        where T : UIPopup => MainManager.Popup.GetOpenPopup<T>();

    public static List<T> All<T>(Component screen)
        where T : Component => [.. screen.Node.FindAll<T>(activeOnly: true)];

    /// <summary>An element that has no field of its own.</summary>
    public static Node Named(Component screen, string name) =>
        All<Component>(screen).Find(part => part.Node.Name.Equals(name, StringComparison.OrdinalIgnoreCase))?.Node
        ?? throw new RoadFailure($"{screen.Node.Name} shows no {name}");
}
