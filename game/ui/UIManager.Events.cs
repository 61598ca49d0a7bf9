/*
 * Turns messages of the program into calls on windows. OnReceiveEvent handles by itself those that
 * concern one window, a download, the login or the end of the program. What is left goes through
 * its default branch: a message listed in forScreens is sent to the open screens under its second
 * name, and another that carries a bool goes to TellMenus. Several messages count only in certain
 * scenes, so the current scene's name helps to choose the branch.
 */
namespace LateInnings;

/// <summary>Messages: those that windows hear of themselves, and those for every open screen.</summary>
public partial class UIManager
{
    /// <summary>Messages of the program that open screens hear under a name of their own.</summary>
    private static readonly Dictionary<GameDefine.eEvent, GameDefine.eUIEvnet> forScreens = new()
    {
        [GameDefine.eEvent.FacebookDataUpdate] = GameDefine.eUIEvnet.FacebookDataUpdate,
        [GameDefine.eEvent.OpenSearchMatching] = GameDefine.eUIEvnet.OpenSearchMatching,
        [GameDefine.eEvent.OpenSearchMatchingTutorial] = GameDefine.eUIEvnet.OpenSearchMatchingTutorial,
        [GameDefine.eEvent.GameOptionConfigUpdate] = GameDefine.eUIEvnet.GameOptionConfigUpdate,
    };

    /// <summary>
    /// Read anew at each use, so the same message can act differently once the scene has changed:
    /// download progress goes to the title in one scene and to the lobby's pages in another.
    /// </summary>
    private static string SceneName => World.Current.Scene.Name;

    /// <summary>Sends the lobby's two bars away, or calls them back.</summary>
    public void ShowLobbyBars(bool view)
    {
        // Neither message has a case of its own in OnReceiveEvent. They reach TellMenus through
        // its default branch, and only because they carry a bool.
        MainManager.SendEvent(GameDefine.eEvent.BottomMenuUpdownMove, new GameDefine.EventParam { boolValue = [view] });
        MainManager.SendEvent(GameDefine.eEvent.TopMenuUpdownMove, new GameDefine.EventParam { boolValue = [view] });
    }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        // A case whose condition fails falls through to default, not to nothing. LoginComplete
        // outside the title scene, for example, ends up there and is dropped, since neither
        // forScreens nor TellMenus knows it.
        switch (manager_event)
        {
            case GameDefine.eEvent.CurrencyUpdate:
                GetUIWindow<Ui_TopMyWealthInfo>()?.UpdateWealth();
                break;
            case GameDefine.eEvent.GemWealthUpdate:
                GetUIWindow<Ui_TopMyWealthInfo>()?.UpdateGem();
                break;
            case GameDefine.eEvent.CoinWealthUpdate:
                GetUIWindow<Ui_TopMyWealthInfo>()?.UpdateCoin();
                break;
            case GameDefine.eEvent.TrophyWealthUpdate:
                GetUIWindow<Ui_TopMyWealthInfo>()?.UpdateTrophy();
                break;
            case GameDefine.eEvent.AssetDownloadUpdate when parameter is { floatValue: [var progress, ..] }:
                // The text is optional, the number isn't: without a text the progress is still
                // shown, with an empty state.
                ShowDownload(parameter.Value.strValue is [var state, ..] ? state : "", progress);
                break;
            case GameDefine.eEvent.AssetDownComplete
                when SceneName == SceneNames.Lobby && parameter is { strValue: [var caller, ..] }:
                EndDownload(caller);
                break;
            case GameDefine.eEvent.DestroyManager:
                DestroyAll();
                break;
            case GameDefine.eEvent.LoginComplete when SceneName == SceneNames.Title:
                LeaveTitle();
                break;
            case GameDefine.eEvent.SceneChangeComplete
                when SceneName is SceneNames.Lobby or SceneNames.Tutorial or SceneNames.StartPage:
                if (GetUIWindow<UITitle>() is { } title)
                    title.isStartFadeOut = true;
                break;
            case GameDefine.eEvent.CheckCardChangeTutorial:
                GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetStartGuide();
                break;
            case GameDefine.eEvent.DeckTutorialStart:
                GetUIWindow<Ui_StartGuide>()?.CheckDeckTutorial();
                break;
            default:
                // The table is asked first, so a message listed in it never gets to TellMenus,
                // even if it carries a bool.
                if (forScreens.TryGetValue(manager_event, out var uiEvent))
                    SendUIEvent(uiEvent);
                else if (parameter is { boolValue: [var on, ..] })
                    TellMenus(manager_event, on);
                break;
        }
    }

    /// <summary>Tells all open screens, the topmost first, also when some of them open or close screens meanwhile.</summary>
    public void SendUIEvent(GameDefine.eUIEvnet uiEvent)
    {
        // The copy is needed because a screen that opens or closes another changes the stack,
        // which would break a loop over the stack itself. Screens opened meanwhile aren't in the
        // copy and don't hear this message.
        foreach (var screen in OpenScreens().ToArray())
        {
            // OpenScreens left out what was destroyed before the loop; this catches a screen that
            // an earlier one destroyed during it.
            if (!screen.IsDestroyed)
                screen.OnRecieveEvent(uiEvent);
        }
    }

    private void TellMenus(GameDefine.eEvent manager_event, bool on)
    {
        var menu = GetUIWindow<Ui_BottomMainMenu>();
        switch (manager_event)
        {
            case GameDefine.eEvent.BottomMenuUpdownMove:
                menu?.MoveUpDownAnimation(on);
                break;
            case GameDefine.eEvent.TopMenuUpdownMove:
                GetUIWindow<Ui_TopMyWealthInfo>()?.MoveUpDownAnimation(on);
                break;
            // A page that is shown needs no mark that points to it.
            case GameDefine.eEvent.BottomSocialAlramUpdate:
                // With on true the mark appears on any page but Social; while Social is the
                // current page the result is false, which also takes away a mark that was there.
                // With on false it goes in either case.
                menu?.ViewSocialNoticeMark(on && menu.currentActiveMenu != Ui_BottomMainMenu.eBottomMenu.Social);
                break;
            case GameDefine.eEvent.BottomShopAlarmUpdate:
                menu?.ViewShopNoticeMark(on && menu.currentActiveMenu != Ui_BottomMainMenu.eBottomMenu.Shop);
                break;
        }
    }

    private void ShowDownload(string state, float progress)
    {
        if (SceneName == SceneNames.Title)
        {
            OpenWindow<UITitle>()?.SetDownloadProgressValue(state, progress);
        }
        else if (SceneName == SceneNames.Lobby)
        {
            if (GetOpenWindow<Ui_EventGame>() is { } eventGame)
                eventGame.SetDownloadProgress(progress);
            // Asked independently of the event window above, so both can show the same progress at
            // once.
            if (GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI() is { Node.IsActive: true } home)
                home.SendStadiumDownloadProgressValue(progress);
        }
    }

    /// <summary>Only the screen that asked for a download hides its buttons meanwhile, and it may lie below another by now.</summary>
    private void EndDownload(string caller)
    {
        // Any caller other than Ui_EventGame counts as the lobby. The 1 stands for a finished
        // download, on the same scale as the progress before it.
        if (caller == nameof(Ui_EventGame))
            GetUIWindow<Ui_EventGame>()?.SetDownloadProgress(1);
        else
            GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SendStadiumDownloadProgressValue(1);
    }

    private void LeaveTitle()
    {
        if (OpenWindow<UITitle>() is not { } title)
            return;

        // A wanted start page wins over the tutorial's state; only without one does a finished
        // tutorial lead to the lobby and an unfinished one to the tutorial.
        if (tempSelectPage.IsWanted)
        {
            title.ChangeSceneToStartPage();
        }
        else if (MainManager.MyInfo.GetMyTutorialComplete())
        {
            title.NoticeCheck();
            title.ChangeSceneToLobby();
        }
        else
        {
            title.ChangeSceneToTutorial();
        }
        if (MainManager.Platform.isFirstLogin)
        {
            // The cast drops the fraction, so 12.9 seconds are logged as 12.
            var seconds = (int)(Clock.Utc - MainManager.Login.StartTime).TotalSeconds;
            LoginManager.LogStep("Login_03", ("Time", seconds.ToString()));
        }
    }

    private void DestroyAll()
    {
        // Windows, items and the table of atlases let go of what they hold before unused assets
        // are unloaded, because what is still referred to would count as used. The manager's own
        // node goes last, after both roots.
        ClearUIWindow();
        ClearUIItem();
        ClearAtlas();
        MainManager.AssetBundle.ResourcesUnloadUnusedAssets(true);
        UIRoot.Destroy();
        UIDirectionRoot.Destroy();
        Node.Destroy();
    }
}
