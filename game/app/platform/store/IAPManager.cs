namespace LateInnings;

/// <summary>The store: what it sells, and the purchases that are under way.</summary>
public partial class IAPManager : Component, ManagerEventHandler, IStoreListener
{
    /// <summary>The number of this store among those that the game is sold in.</summary>
    internal const int Market = 12;
    private const int SecondsToAnswer = 10;

    private Store? controller;

    /// <summary>The store is open.</summary>
    public bool isIAPInitComplete;

    /// <summary>The store was asked to open and has neither done so nor failed.</summary>
    public bool IsOpening { get; private set; }

    private static bool IsLoggedIn => !string.IsNullOrEmpty(MainManager.MyInfo.MyToken);

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event == GameDefine.eEvent.BuyIAPProduct && parameter is { strValue: [var product, var purchase, ..] })
            BuyIAPProduct(product, purchase);
    }

    /// <summary>Opens the store with all its products. A start waits for it, so that it must answer in time.</summary>
    public void IAPManagerInit()
    {
        (isIAPInitComplete, IsOpening) = (false, true);
        CancelCalls(GiveUp);
        if (!IsLoggedIn)
            After(SecondsToAnswer, GiveUp);
        Store.Open(this, InitConsumableProduct());
    }

    /// <summary>A product as the store has it; none before the store is open.</summary>
    public StoreProduct? GetProductData(string storeProductId) => controller?.Find(storeProductId);

    public bool HasPurchase(string storeProductId) => GetProductData(storeProductId) is { hasReceipt: true };

    void IStoreListener.OnInitialized(Store store)
    {
        CancelCalls(GiveUp);
        (controller, IsOpening) = (store, false);
        if (!isIAPInitComplete && !IsLoggedIn)
            GoOnWithStart(store.Products.FirstOrDefault()?.currency ?? "");
        isIAPInitComplete = true;
    }

    void IStoreListener.OnInitializeFailed(string reason)
    {
        Log.Warn($"the store doesn't open: {reason}");
        CancelCalls(GiveUp);
        IsOpening = isIAPInitComplete = GameConfig.IapEnable = false;
        MainManager.Popup.Block(false);
        MainManager.Login.InAppFailed();
    }

    /// <summary>The currency tells whose rules hold. In Korea the player has to agree to the terms before he signs in.</summary>
    private static void GoOnWithStart(string currency)
    {
        GameConfig.isKorean = currency == "KRW";
        GameConfig.isJapanese = currency == "JPY";
        if (GameConfig.isKorean && !Ui_AgreementPopup.Agreemented())
        {
            MainManager.Login.Run(AskForAgreement());
        }
        else
        {
            MainManager.Platform.FirebaseAuthInit();
            MainManager.Popup.Block(false);
        }
        GameConfig.InitMarketData = true;
    }

    private static IEnumerator<Wait> AskForAgreement()
    {
        yield return MainManager.Login.UntilTitle;
        Ui_AgreementPopup.Show();
    }

    private static List<(string Id, string Title, int Won)> InitConsumableProduct() =>
    [
        .. (MainManager.Database.LoadShopCashPurchasableItemDatas() ?? [])
            .Where(static row => row.MarketType == Market).Select(static row => (row.StoreProductId, TitleOf(row), row.PriceKrw)),
    ];

    /// <summary>Names come from the game server, after the first login.</summary>
    private static string TitleOf(ShopCashPurchasableItemData row) =>
        MainManager.Database.LoadShopCashPurchaseableItemBaseData(row.BaseDataIdx) is { NameId: { Length: > 0 } name }
            ? MainManager.Localization.GetUILocalizedValue(name)
            : "";

    private void GiveUp() => ((IStoreListener)this).OnInitializeFailed("it doesn't answer");
}
