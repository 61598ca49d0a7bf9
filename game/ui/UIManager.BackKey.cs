namespace LateInnings;

/// <summary>What the back key does outside a match.</summary>
public partial class UIManager
{
    /// <summary>Screens that can't be left at times: while they search, count or unlock something.</summary>
    private static readonly Func<bool>[] escapeRules =
    [
        Ui_StartGuide.IsEscapable, Ui_SearchMatching.IsEscapable, Ui_SurvivalMatching.IsEscapable, Ui_AgreementPopup.IsEscapable,
        UI_EventGameResultPopup.IsEscapable, Ui_Lobby.IsEscapable, Ui_SurvivalWindow.IsEscapable, Ui_RankingPopup.IsEscapable,
        Ui_SurvivalRankingPopup.IsEscapable,
    ];

    /// <summary>
    /// What the player sees on top: a popup covers also a window that came after it, a chest or a level-up covers both, and the
    /// system's message covers all.
    /// </summary>
    private UIBase? FrontScreen => OpenScreens().MaxBy(static screen =>
        screen is Ui_StartGuide || !screen.Node.IsActive ? 0 : screen.Node.FindAbove<Canvas>()?.Order ?? 0);

    protected override void Step()
    {
        if (TouchInput.Current.IsBackWaiting && !Mode.bIngamePlaying
            && MainManager.Popup.GetOpenPopup<Ui_NetworkLoadingPopup>() == null
            && FrontScreen is { } top && TouchInput.Current.TakeBack())
            GoBack(top);
    }

    private static void AskToQuit()
    {
        var text = MainManager.Localization;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            text.GetUILocalizedValue("GameEndPU.PopupTitle"),
            text.GetUILocalizedValue("GameEndPU.PopupContents"),
            [
                new("ButtonTxt.Cancel", Ui_MessagePopup.ButtonSelection.Red, Ui_MessagePopup.CloseMessage),
                new("ButtonTxt.Ok", Ui_MessagePopup.ButtonSelection.Blue, Device.Host.Quit),
            ]);
    }

    private void GoBack(UIBase top)
    {
        if (top is UIWindow { FramesLobby: true })
        {
            LeaveLobbyPage();
            return;
        }
        if (!Array.TrueForAll(escapeRules, static rule => rule()))
            return;
        top.CloseUI();
        FrontScreen?.OpenUI();
    }

    private void LeaveLobbyPage()
    {
        var menu = GetUIWindow<Ui_BottomMainMenu>();
        var page = menu?.currentActiveMenu;
        var deck = GetUIWindow<UI_LobbyWindow>()?.GetDeckUI();
        if (page == Ui_BottomMainMenu.eBottomMenu.Home)
        {
            AskToQuit();
        }
        else if (page == Ui_BottomMainMenu.eBottomMenu.Deck && deck is { IsEditing: true })
        {
            deck.OnClickUseCancel();
        }
        else
        {
            MainManager.SendEvent(GameDefine.eEvent.BottomMenuUpdownMove, new GameDefine.EventParam { boolValue = [true] });
            menu?.OnClickHomeButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Home));
        }
    }
}
