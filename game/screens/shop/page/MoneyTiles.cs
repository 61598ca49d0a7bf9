/*
 * Three kinds of shop tiles, each filled by its stall and clicked by the player. The gem and coin
 * tiles remember their product or row when they are filled, and a click before that does nothing.
 * A gem tile starts the purchase itself, while a coin tile opens a popup with its row. The ad tile
 * reads its state from the player's data instead: ShowOffer sets count, buttons and countdown, and
 * ShowReward runs it again after an ad.
 */
namespace LateInnings;

/// <summary>Gems for money.</summary>
public class Ui_ShopPurchaseProductItem : UIItem
{
    public Label ProductName = null!;
    public Label ReturnGemValue = null!;
    public Image GemProductImage = null!;
    public Label CostText = null!;
    public Label SaleText = null!;

    private PurchasableItemInfo? purchaseableItemProduct;

    /// <summary>
    /// Empty until the tile is filled, so callers needn't check for null.
    /// </summary>
    public string GetStoreProductID() => purchaseableItemProduct?.GetStoreProductID() ?? "";

    public void SetPurchaseableItemProduct(PurchasableItemInfo product)
    {
        purchaseableItemProduct = product;
        var (gems, bonus) = (DeckTexts.Number(product.GetChargeCashAmount()), product.GetBonusCashAmount());
        DeckTexts.Show(ProductName, product.GetItemNameiD());
        // A bonus below 1 is left out; 500 with a bonus of 50 shows both numbers joined by a plus
        // sign.
        ReturnGemValue.Text = bonus < 1 ? gems : $"{gems} + {DeckTexts.Number(bonus)}";
        GemProductImage.Sprite = MainManager.UI.GetAtlas("Shop", product.GetItemIconTag());
        CostText.Text = product.GetProductPrice();
        SaleText.Text = product.GetValueText();
        // The parent is switched, not the label, so that whatever surrounds the text disappears
        // with it.
        SaleText.Node.Parent!.IsOn = !product.IsValueEmpty();
    }

    public void OnClickShopProduct()
    {
        if (purchaseableItemProduct is not { } product)
            return;
        ShopLog.Tell($"IAP_Gem_{product.GetItemDataIndex()}_Click");
        MainManager.Network.InAppProcess(null, product.GetStoreProductID(), product.GetItemDataIndex());
    }
}

/// <summary>Coins for gems.</summary>
public class Ui_ShopExchangeProductItem : UIItem
{
    public Image CoinImage = null!;
    public Label ProductName = null!;
    public Label ProductDesc = null!;
    public PriceView PriceText = null!;
    public Label SaleText = null!;

    private ShopExchangeItemData? ExchangeProductData;

    public static string GetCoinsText(ShopExchangeItemData row) =>
        DeckTexts.Number(row.ChargeSecondaryCashAmount) + DeckTexts.Gain(row.BonusSecondaryCashAmount);

    public void SetExchangeProduct(ShopExchangeItemData row)
    {
        ExchangeProductData = row;
        CoinImage.Sprite = MainManager.UI.GetAtlas("Shop", row.IconTag);
        DeckTexts.Show(ProductName, row.NameId);
        ProductDesc.Text = GetCoinsText(row);
        PriceText.Show(ShopMainProduct.Gems, row.ConsumePrimaryCashAmount);
        SaleText.Text = PurchasableItemInfo.WritePercent(row.BonusPercent);
        // Only a bonus of exactly 0 hides the badge.
        SaleText.Node.Parent!.IsOn = row.BonusPercent != 0;
    }

    public void OnClickProductItem()
    {
        if (ExchangeProductData is { } row)
            MainManager.Popup.OpenPopup<Ui_ShopExchangeProductPopup>()?.SetExchangeProduct(row);
    }
}

/// <summary>Coins for watching an ad, a few times a day.</summary>
public class Ui_ShopAdsCoinProductItem : UIItem
{
    public Label ProductDesc = null!;
    public Image ProductImage = null!;
    public Node AdRemainCountObject = null!;
    public Label AdRemainCountText = null!;
    public Countdown RemainTime = null!;
    public Node NextTimeButton = null!;
    public Node AdViewButton = null!;

    /// <summary>
    /// Set by ShowOffer and used by ShowReward, which may run much later.
    /// </summary>
    private int amount;

    private static AdsInfo? Ads => MainManager.MyInfo.GetAdsInfo(GameDefine.eAdsTag.Shop_FreeCoins);

    public void ShowOffer()
    {
        // Only the first reward is shown. With none, or with the ad unknown, amount, text and
        // picture stay as they were.
        if (Ads?.GetAdsRewards() is [var reward, ..])
        {
            amount = reward.Amount;
            ProductDesc.Text = DeckTexts.Number(amount);
            ProductImage.Sprite = MainManager.UI.GetAtlas("Shop", reward.IconTag) ?? ProductImage.Sprite;
        }
        // An unknown ad counts as none left: the view button goes off and the countdown runs to
        // midnight.
        var left = Ads?.RemainCount ?? 0;
        AdRemainCountText.Text = DeckTexts.Number(left);
        AdRemainCountObject.IsOn = left > 0;
        SetViewButton(left > 0);
        // When the time is up only the buttons change; the count is read again at the next
        // ShowOffer.
        RemainTime.Until(Ads?.refreshTime ?? GameConfig.GetMidnightTime(), () => SetViewButton(true));
    }

    /// <summary>The ad was watched: its coins fly to the top bar.</summary>
    public void ShowReward()
    {
        // The coins must fly first, because ShowOffer may replace the amount with that of the next
        // reward.
        Ui_RewardAcquisitionDirection.FlyCoins(amount, source: ProductImage.Node);
        ShowOffer();
    }

    /// <summary>
    /// One of the two buttons is always on and the other off, and OnClickProductItem takes
    /// AdViewButton as its state.
    /// </summary>
    public void SetViewButton(bool view) => (AdViewButton.IsOn, NextTimeButton.IsOn) = (view, !view);

    public void OnClickProductItem()
    {
        if (!AdViewButton.IsOn)
            return;
        // The countdown can bring the button back while the ad is still unknown; a click then
        // looks it up again.
        if (Ads != null)
            AdRewards.Watch(GameDefine.eAdsTag.Shop_FreeCoins);
        else
            ShowOffer();
    }
}
