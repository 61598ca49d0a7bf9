/*
 * Joins a shop banner to the package it sells. The constructor finds the two rows through the
 * banner's package id, while sale times, sold counts, value text and colours are asked of the item
 * at each call. Without an item those answers fall back to 0, false, an empty text or white.
 */
namespace LateInnings;

/// <summary>A banner of the shop and the package that it sells.</summary>
public class PurchasableBannerInfo : ProductRows
{
    public PurchasableBannerInfo(ShopPackageBannerDto? banner, PurchasableItemInfo? item)
    {
        PurchasableItemInfo = item;
        // The item is already kept at this point, so the sale answers work without a banner; only
        // the rows stay null.
        if (banner == null)
            return;
        purchasableItemBaseData = MainManager.Database.LoadShopCashPurchaseableItemBaseData(banner.PackageBaseRefid);
        purchasableItemData = MainManager.Database.LoadShopCashPurchasableItemDataByBaseIdx(
            banner.PackageBaseRefid, item?.GetItemDataIndex() ?? 0);
        // Has to follow the lookup, as it does nothing while purchasableItemData is null.
        TakeStorePrice();
    }

    /// <summary>
    /// Setting another item changes the sale answers at once, but the rows stay those found in the
    /// constructor.
    /// </summary>
    public PurchasableItemInfo? PurchasableItemInfo { get; set; }

    public bool IsSalePeriodExpired() => PurchasableItemInfo?.IsSalePeriodExpired() ?? false;

    public bool IsSalePeriodSeason() => PurchasableItemInfo?.IsSalePeriodSeason() ?? false;

    public long GetBeginTimeByLongType() => PurchasableItemInfo?.BeginSaleUtcMs ?? 0;

    /// <summary>
    /// Seconds left, not a moment in time, unlike the begin time, which is in milliseconds since
    /// 1970.
    /// </summary>
    public double GetEndTimebyLongType() => PurchasableItemInfo?.GetEndTimebyLongType() ?? 0;

    public string GetEndTImebyStringType() => PurchasableItemInfo?.GetEndTImebyStringType() ?? "";

    public string GetBeginTimebyStringType() => PurchasableItemInfo?.GetBeginTimebyStringType() ?? "";

    public int GetUserTotalSoldCount() => PurchasableItemInfo?.UserTotalSoldCount ?? 0;

    /// <summary>
    /// The limit for a player, not a number sold; the 0 of a missing item reads as no limit.
    /// </summary>
    public int GetTotalSoldCount() => PurchasableItemInfo?.TotalSoldCount ?? 0;

    public int GetUserDailySoldCount() => PurchasableItemInfo?.UserDailySoldCount ?? 0;

    public int GetDailySoldCount() => PurchasableItemInfo?.DailySoldCount ?? 0;

    public string GetValueText() => PurchasableItemInfo?.GetValueText() ?? "";

    public string GetExtendText(Label? text) => PurchasableItemInfo?.GetExtendText(text) ?? "";

    public Color GetTitleColor1() => PurchasableItemInfo?.GetTitleColor1() ?? Color.White;

    public Color GetTitleColor2() => PurchasableItemInfo?.GetTitleColor2() ?? Color.White;

    public Color GetBackgroundColor1() => PurchasableItemInfo?.GetBackgroundColor1() ?? Color.White;

    public Color GetBackgroundColor2() => PurchasableItemInfo?.GetBackgroundColor2() ?? Color.White;
}
