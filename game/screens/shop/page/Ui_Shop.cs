/*
 * Runs the shop page of the lobby: it hands catalogue data, events and button presses on to the
 * stalls, and keeps what the whole page shares, such as the lists of items for sale and the cost
 * of a reset. Opening the page redraws the stalls from the player's data and, once the menu has
 * settled, asks the network for a catalogue if none has come. Later changes arrive as events or
 * through the Update methods, which pass them to the stall concerned. Other screens reach the page
 * through Page and must expect null while there is no lobby window.
 */
namespace LateInnings;

/// <summary>The lobby's shop page: a row of stalls, one below the other, which each catalogue fills anew.</summary>
public partial class Ui_Shop : UIWindow
{
    public ScrollView ShopScroll = null!;
    public Node ScrollContent = null!;
    public Ui_ShopPassProductObjectItem PassAndSpecilProduct = null!;
    public Ui_ShopSpecialProductObjectItem SpecialProduct = null!;
    public Ui_ShopCardProductObjectItem DailyCardProduct = null!;
    public Ui_ShopBagProductObjectItem ChestProduct = null!;
    public Ui_ShopBatProductObjectItem BatProduct = null!;
    public Ui_ShopBallProductObjectItem BallProduct = null!;
    public Ui_ShopGemProductObjectItem GemProduct = null!;
    public Ui_ShopCoinProductObjectItem CoinProduct = null!;
    public Node DailyCardResetAdsButton = null!;
    public Label DailyCardResetGemText = null!;

    /// <summary>Holds the two links that Korean law asks for.</summary>
    public Node LegalLinks = null!;

    /// <summary>Stands there until the first catalogue has come.</summary>
    public Node ClosedObject = null!;

    private List<PurchasableItemInfo> GemProductList = [];
    private List<PurchasableItemInfo> EventTicketList = [];
    private List<PurchasableItemInfo> SpecialPackageList = [];
    private List<PurchasableBannerInfo> BannerPackageList = [];
    /// <summary>
    /// Taken from the latest daily offer and read when the player pays for a reset, so the gems
    /// checked there match the number on the label.
    /// </summary>
    private int resetGemCost;
    /// <summary>
    /// While this is false, events are dropped and coming to the page asks for a catalogue.
    /// </summary>
    private bool isFilled;

    // Jumps
    private ShopProductPosition CurrentProductPosition = ShopProductPosition.MAX;
    private ShopProductPosition FocusedProductPosition = ShopProductPosition.MAX;
    private bool AutoMoveStart;
    private float AutoMoveStartPosition;
    private float AutoMoveDestinationPos;
    private float AutoMoveTime;

    public enum ShopProductPosition
    {
        FreeDailyCardProduct, PassAndSpecialProduct, BannerProduct, DailyCardProduct, ChestProduct, BatProduct, BallProduct,
        /// <summary>
        /// MAX comes last and stands for no stall: both position fields start with it, and opening
        /// the page sets the current one back to it.
        /// </summary>
        GemProduct, CoinProduct, MAX
    }

    /// <summary>The page of the lobby, while there is one.</summary>
    public static Ui_Shop? Page => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI();

    public PurchasableItemInfo? SeasonPass { get; private set; }

    /// <summary>
    /// Without a bottom menu the comparison is between null and Shop, so the page counts as not
    /// shown.
    /// </summary>
    private static bool IsShown =>
        MainManager.UI.GetUIWindow<Ui_BottomMainMenu>()?.currentActiveMenu == Ui_BottomMainMenu.eBottomMenu.Shop;

    public override void Initialize()
    {
        base.Initialize();
        LegalLinks.IsOn = GameConfig.isKorean;
    }

    /// <summary>
    /// Does nothing when the shop is already the active page, so a second press on its menu button
    /// neither redraws the stalls nor picks another random package.
    /// </summary>
    public override void OpenWindow()
    {
        if (IsShown)
            return;
        // Whether the player is coming here shows only after this call, when the menu has noted its new page.
        After(0, AskIfEmpty);
        base.OpenWindow();
        CurrentProductPosition = ShopProductPosition.MAX;
        ShowOwnedCounts();
        DailyCardProduct.UpdateDailyCardInfos();
        SpecialProduct.SelectRandomProduct();
        SetPassProductPosition();
    }

    public override void Update()
    {
        base.Update();
        if (AutoMoveStart)
            GoOnJumping();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        // Before the first catalogue the stalls have no goods to redraw, so an early event is
        // simply dropped; the data it speaks of is read again when the page opens.
        if (!isFilled)
            return;
        switch (uiEvent)
        {
            case GameDefine.eUIEvnet.FieldBonusUpdate:
                ShowPass();
                SetPassProductPosition();
                break;
            case GameDefine.eUIEvnet.GameOptionConfigUpdate:
                ShowGems();
                break;
            // Both events can change what the player owns, which shows on the card tiles as well
            // as in the counts of bats and balls.
            case GameDefine.eUIEvnet.DailyCardUpdate or GameDefine.eUIEvnet.DeckUpdate:
                DailyCardProduct.UpdateDailyCardInfos();
                ShowOwnedCounts();
                break;
            case GameDefine.eUIEvnet.AdsInfoUpdate:
                UpdateDailyCardAdsResetButton();
                CoinProduct.AdsCoinProductItem.ShowOffer();
                break;
        }
    }

    public PurchasableItemInfo? GetSeasonPassItem() => SeasonPass;

    /// <summary>
    /// Tries event tickets, then packages, then gems, and the season pass last; the first hit wins.
    /// Within packages and gems the latest entry with the id is taken, within tickets the earliest.
    /// The result is null for an unknown id, and also for a season pass id while no pass is on
    /// sale.
    /// </summary>
    public PurchasableItemInfo? GetPurchasableItemInfo(string storeProductId) =>
        GetEventTicketPurchasableItemInfo(storeProductId)
        ?? SpecialPackageList.FindLast(package => package.GetStoreProductID() == storeProductId)
        ?? GemProductList.FindLast(gems => gems.GetStoreProductID() == storeProductId)
        ?? (PurchasableItemInfo.isSeasonPass(storeProductId) ? SeasonPass : null);

    public PurchasableItemInfo? GetEventTicketPurchasableItemInfo(string storeProductId) =>
        EventTicketList.Find(ticket => ticket.GetStoreProductID() == storeProductId);

    public void BannerScrollStop() => SpecialProduct.ScrollStop();

    public void BannerScrollResume() => SpecialProduct.ScrollResume();

    public void SetBannerProduct(string storeProductId) => SpecialProduct.SetBannerProduct(storeProductId);

    /// <summary>A package's popup was shown: from now on its banner is on show too.</summary>
    public void AddBannerProduct(ShopPackageBannerDto banner)
    {
        // Three things stop a banner here: a popup condition other than 0, a description that
        // comes back null, and a store id already in the list. The last makes it harmless to show
        // the same popup twice: the banner is neither added nor reported again.
        if (banner.CheckPopupCondition != 0 || Describe(banner) is not { } added
            || BannerPackageList.Exists(shown => shown.GetStoreProductID() == added.GetStoreProductID()))
            return;
        BannerPackageList.Add(added);
        SpecialProduct.Node.IsOn = GameConfig.Shop_Category_Package != 0;
        SpecialProduct.AddProduct(added);
        // Sent only after the banner has joined the list, so a repeated call ends at the check
        // above and sends nothing.
        MainManager.Network.REQ_ShopSetConditionBanners(banner.PackageBaseRefid);
    }

    /// <summary>
    /// Takes over a new set of daily offers; null leaves the page as it was. The tiles come first,
    /// then the reset buttons, and last the open popups, which close if their slot now holds
    /// something else.
    /// </summary>
    public void UpdateShopDailyCard(DailyCardItemDto? dailyCard)
    {
        if (dailyCard == null)
            return;
        DailyCardProduct.SetDailyCardProductItem(dailyCard);
        UpdateDailyCardAdsResetButton();
        resetGemCost = dailyCard.ResetCost;
        DailyCardResetGemText.Text = DeckTexts.Number(resetGemCost);
        MainManager.Popup.GetPopup<Ui_ShopCardProductPopup>()?.CloseUnlessOffered(dailyCard);
        MainManager.Popup.GetPopup<Ui_ShopGearProductPopup>()?.CloseUnlessOffered(dailyCard);
    }

    public void UpdateFreeDailyCard() => DailyCardProduct.UpdateFreeDailyCard();

    public void UpdateDailyCardAdsResetButton() =>
        DailyCardResetAdsButton.IsOn = AdRewards.ViewsLeft(GameDefine.eAdsTag.DailyCardReset) > 0;

    public void UpdateConsumableProduct(ConsumableItemDto bat) => BatProduct.SetConsumableHaveCount(bat.baseDataId, bat.quantity);

    public void UpdateConsumableProduct(BallItemDto ball) => BallProduct.SetConsumableHaveCount(ball.baseDataId, ball.quantity);

    public void BuyFreeCoin() => CoinProduct.UpdateAdsCoinProductItem();

    public void OnClickResetDailyCardByAds() => AdRewards.Watch(GameDefine.eAdsTag.DailyCardReset);

    public void OnClickResetDailyCardByGem()
    {
        // The check uses the cost from the last offer, and the request goes out only if it
        // succeeds. The new cards come back through UpdateShopDailyCard.
        if (Shortage.CanPayGems(resetGemCost, button: "ButtonTxt.Ok"))
            MainManager.Network.REQ_ResetDailyCardByGem();
    }

    public void OnClickWiderrufsrecht() => Ui_WebViewPopup.OpenWithdrawalofSubscription();

    public void OnClickProbabilitynotice() => Ui_WebViewPopup.OpenProbabilityNotice();

    /// <summary>
    /// Runs after the menu has changed pages, so IsShown is up to date by now. The check for an
    /// update under way keeps a quick return to the page from asking twice.
    /// </summary>
    private void AskIfEmpty()
    {
        if (!isFilled && IsShown && !MainManager.Network.IsShopUpdating)
            MainManager.Network.ShopUpdate();
    }

    private void ShowOwnedCounts()
    {
        BatProduct.ShowOwnedCounts();
        BallProduct.ShowOwnedCounts();
    }
}
