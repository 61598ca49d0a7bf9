using System.Numerics;

namespace LateInnings;

/// <summary>The five tabs under the lobby: the way to its pages, for the player and for other screens.</summary>
public partial class Ui_BottomMainMenu : UIWindow
{
    private static readonly ConditionPopupManager.ConditionPopupCheckTime[] entrances =
    [
        ConditionPopupManager.ConditionPopupCheckTime.Social_InBox_Entrance,
        ConditionPopupManager.ConditionPopupCheckTime.Deck_Entrance,
        ConditionPopupManager.ConditionPopupCheckTime.Home_Entrance,
        ConditionPopupManager.ConditionPopupCheckTime.Shop_Entrance,
        ConditionPopupManager.ConditionPopupCheckTime.Clan_Entrance,
    ];

    // One for each tab, in their order
    public Node[] ButtonPos = [];
    public Node[] ButtonMiddleObject = [];
    public Node[] ButtonHighlightImage = [];
    public Node[] ButtonGlowImage = [];
    /// <summary>Lines between tabs, hidden where the focus is.</summary>
    public Node[] Divider = [];

    public Node SocialNotiAlarm = null!;
    public Node DeckNotiAlarm = null!;
    public Node ShopNotiAlarm = null!;
    public Node RectTrs = null!;
    /// <summary>Slides under the chosen tab.</summary>
    public Node focusedTransform = null!;
    /// <summary>How all three movements go, by seconds.</summary>
    public Curve curve = Curve.Linear;
    /// <summary>Where the bar stands when it is up or down; unknown while 0.</summary>
    public Vector2 MenuUpPos;
    public Vector2 MenuDownPos;

    public eBottomMenu currentActiveMenu = eBottomMenu.Home;

    public enum eBottomMenu { Social, Deck, Home, Shop, Clan }

    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    /// <summary>The home page is before the player, and no other.</summary>
    public static bool IsAtHome => MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is not { currentActiveMenu: not eBottomMenu.Home };

    public override bool FramesLobby => true;

    public override void OpenWindow()
    {
        base.OpenWindow();
        MarkNewCards();
        SocialNotiAlarm.IsOn = ShopNotiAlarm.IsOn = false;
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent == GameDefine.eUIEvnet.IsDeckNewCardAlram)
            MarkNewCards();
    }

    public override void Update()
    {
        base.Update();
        MoveBar();
        SizeTabs();
        SlideFocus();
    }

    public Node? GetMenuTransform(eBottomMenu menu) => ButtonPos.ElementAtOrDefault((int)menu);

    public void OnClickSocialButton(Node? Trs) => Tap(eBottomMenu.Social, Trs);

    public void OnClickDeckButton(Node? Trs)
    {
        if (Tap(eBottomMenu.Deck, Trs))
            ForgetNewCards();
    }

    public void OnClickHomeButton(Node? Trs) => Tap(eBottomMenu.Home, Trs);

    public void OnClickShopButton(Node? Trs) => Tap(eBottomMenu.Shop, Trs);

    public void OnClickClanButton(Node? Trs) => Tap(eBottomMenu.Clan, Trs);

    /// <summary>Leads to the shop unless it is open: entering it again would bring up its offers again.</summary>
    public void EnterShop()
    {
        if (currentActiveMenu != eBottomMenu.Shop)
            OnClickShopButton(GetMenuTransform(eBottomMenu.Shop));
    }

    /// <summary>Chooses a tab and opens its page.</summary>
    public void SetBottomMenuFocus(eBottomMenu menu)
    {
        if (Lobby is not { } lobby)
            return;
        ViewShopNoticeMark(MainManager.Network.IsFreeDailyCard);
        ViewSocialNoticeMark(MainManager.UI.isNewNotice || MainManager.UI.isNewInbox);
        SetBottomMenuSprite(menu);
        if (menu == eBottomMenu.Shop && GameConfig.isJapanese)
            JapanPurchaseCheck();
        lobby.Pages[(int)menu]?.OpenWindow();
        if (menu == eBottomMenu.Social)
            ViewSocialNoticeMark(false);
        else if (menu == eBottomMenu.Shop)
            ViewShopNoticeMark(false);
        SendConditionEvent(entrances[(int)menu]);
    }

    public void ViewShopNoticeMark(bool view) => ShopNotiAlarm.IsOn = view && MainManager.Network.IsFreeDailyCard;

    public void ViewSocialNoticeMark(bool view) =>
        SocialNotiAlarm.IsOn = view && (MainManager.UI.isNewNotice || MainManager.MyInfo.GetInBoxList().Count > 0);

    /// <summary>The player looks at his cards: none of them is news any more.</summary>
    internal static void ForgetNewCards()
    {
        ClientCheckValues.Instance.isNewCard = false;
        ClientCheckValues.Instance.NewCardCount = 0;
        ClientCheckValues.Write();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.IsDeckNewCardAlram);
    }

    private static void SendConditionEvent(ConditionPopupManager.ConditionPopupCheckTime time)
    {
        MainManager.SendEvent(
            GameDefine.eEvent.CheckConditionPopup, new GameDefine.EventParam { strValue = [time.ToString()] });
        MainManager.Sound.PlayOneShotSound("Page Transition Sound");
    }

    /// <summary>Asks once a month for the player's age, on which the law's limit for purchases depends.</summary>
    private static void JapanPurchaseCheck()
    {
        const int WithoutLimit = 3;
        var marks = ClientCheckValues.Instance;
        if (marks.JapanPurchaseType != WithoutLimit && marks.HasMonthTurned())
            marks.ForgetPurchaseLimit();
        if (marks.JapanAlreadyEnterShop || MainManager.Popup.OpenPopup<UI_JapanPurchaseAgreePopup>() is not { } popup)
            return;
        popup.SetSelectTypeObject(null);
        marks.JapanAlreadyEnterShop = true;
        ClientCheckValues.Write();
    }

    private void MarkNewCards() =>
        DeckNotiAlarm.IsOn = ClientCheckValues.Instance is { isNewCard: true, NewCardCount: >= 1 };

    /// <summary>A touch on a tab, by the layout.</summary>
    private void TouchTab(eBottomMenu menu)
    {
        if (menu == eBottomMenu.Deck)
            OnClickDeckButton(GetMenuTransform(menu));
        else
            Tap(menu, GetMenuTransform(menu));
    }

    /// <summary>Turns to a tab; false when the lobby has something else to show first.</summary>
    private bool Tap(eBottomMenu menu, Node? button)
    {
        // Other screens lead to these two while the bar is still on its way back.
        var canWait = menu is eBottomMenu.Social or eBottomMenu.Shop;
        if (button == null || (updown && !canWait) || !GameConfig.isNotForcedPopupProcess
            || Lobby is not { HoldsPage: false } lobby)
            return false;
        MainManager.UI.CloseLastOpenWindow();
        SetBottomMenuFocus(menu);
        if (menu == eBottomMenu.Deck && !MainManager.MyInfo.IsAlreadyHaveCardData())
            MainManager.Network.REQ_GetMyDeck();
        lobby.MoveSwiper(currentActiveMenu, menu);
        currentActiveMenu = menu;
        return true;
    }
}
