/*
 * Keeps the page's scroll view and season pass, both of which may be null, beside update methods
 * with empty bodies. The two lookups return null for every store product id, so callers have to
 * handle a missing item.
 */
namespace LateInnings;

/// <summary>The lobby's shop page.</summary>
public class Ui_Shop : UIWindow
{
    public ScrollView? ShopScroll;
    public PurchasableItemInfo? SeasonPass;

    /// <summary>
    /// CoinProduct takes 8, the number after GemProduct, and would shift if a member came between
    /// them.
    /// </summary>
    public enum ShopProductPosition { GemProduct = 7, CoinProduct }

    public void SetAutoMoveForTargetProduct(ShopProductPosition position) { }

    public void SetShopProduct(UpdateShopResult reply) { }

    public void AddBannerProduct(ShopPackageBannerDto banner) { }

    public void BannerScrollResume() { }

    public void BannerScrollStop() { }

    public PurchasableItemInfo? GetPurchasableItemInfo(string storeProductId) => null;

    public PurchasableItemInfo? GetEventTicketPurchasableItemInfo(string storeProductId) => null;

    public void UpdateShopDailyCard(DailyCardItemDto? dailyCard) { }

    public void UpdateFreeDailyCard() { }

    public void UpdateDailyCardAdsResetButton() { }

    public void UpdateConsumableProduct() { }

    public void BuyFreeCoin() { }
}
