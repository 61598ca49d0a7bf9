namespace LateInnings;

/// <summary>A window that takes the lobby's place: the bars slide away and the pages are hidden until it is closed.</summary>
public abstract class WindowOverLobby : UIWindow
{
    /// <summary>One of them covers the lobby, perhaps below other things.</summary>
    public static bool IsShown =>
        MainManager.UI.StackUI.Any(static ui => ui is WindowOverLobby { IsDestroyed: false, Node.IsActive: true });

    public override bool StaysOpen => true;

    protected static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    public override void OpenWindow()
    {
        base.OpenWindow();
        MainManager.UI.ShowLobbyBars(false);
        Lobby?.CloseLobbyUI();
    }

    /// <summary>It was never gone while something lay over it.</summary>
    public override void OpenUI()
    {
        if (!Node.IsOn)
            base.OpenUI();
    }

    /// <summary>Nothing: it stays under whatever opens next.</summary>
    public override void CloseWindow() { }

    public override void CloseUI()
    {
        MainManager.UI.ShowLobbyBars(true);
        Hide();
        MainManager.UI.DeleteStackElement(this);
        if (Lobby != null)
            MainManager.UI.OpenWIndowNotLastClose<UI_LobbyWindow>()?.OpenLobbyUI();
    }
}
