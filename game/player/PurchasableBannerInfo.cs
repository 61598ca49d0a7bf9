/*
 * Gives a shop banner a single surface over two sources. Sale periods and sold counts are asked of
 * the PurchasableItemInfo, while product ids, icons and cash amounts come from the two row fields
 * of the banner itself. The constructor sets only the item; the rows start as null and are public,
 * to be assigned from outside. While a source is missing, its answers fall back to zero, false or
 * empty text instead of throwing.
 */
namespace LateInnings;

/// <summary>A banner of the shop and the package that it sells.</summary>
public class PurchasableBannerInfo
{
    public ShopPurchasableItemBaseData? purchasableItemBaseData;
    public ShopCashPurchasableItemData? purchasableItemData;

    public PurchasableBannerInfo(ShopPackageBannerDto? banner, PurchasableItemInfo? item) => PurchasableItemInfo = item;

    /// <summary>
    /// Can be replaced at any time: the forwarding methods read it anew on each call and keep no
    /// copy, so they follow the new item at once.
    /// </summary>
    public PurchasableItemInfo? PurchasableItemInfo { get; set; }

    /// <summary>
    /// A banner without an item counts as not expired, so this alone doesn't tell whether there is
    /// anything to sell.
    /// </summary>
    public bool IsSalePeriodExpired() => PurchasableItemInfo?.IsSalePeriodExpired() ?? false;

    public bool IsSalePeriodSeason() => PurchasableItemInfo?.IsSalePeriodSeason() ?? false;

    /// <summary>
    /// The name before the dot means the type here, not the property, because the overload that
    /// takes a text is static. That is why no ?. is needed: the call works without an item and
    /// tests the product id from the banner's own row.
    /// </summary>
    public bool IsTicket() => PurchasableItemInfo.IsTicket(GetStoreProductID());

    public long GetBeginTimeByLongType() => PurchasableItemInfo?.GetBeginTimeByLongType() ?? 0;

    public double GetEndTimebyLongType() => PurchasableItemInfo?.GetEndTimebyLongType() ?? 0;

    public string GetEndTImebyStringType() => PurchasableItemInfo?.GetEndTImebyStringType() ?? "";

    public string GetBeginTimebyStringType() => PurchasableItemInfo?.GetBeginTimebyStringType() ?? "";

    public int GetUserTotalSoldCount() => PurchasableItemInfo?.UserTotalSoldCount ?? 0;

    public int GetTotalSoldCount() => PurchasableItemInfo?.TotalSoldCount ?? 0;

    public int GetUserDailySoldCount() => PurchasableItemInfo?.UserDailySoldCount ?? 0;

    public int GetDailySoldCount() => PurchasableItemInfo?.DailySoldCount ?? 0;

    public string GetAppId() => purchasableItemData?.AppId ?? "";

    public string GetStoreProductID() => purchasableItemData?.StoreProductId ?? "";

    public string GetItemIconTag() => purchasableItemData?.IconTag ?? "";

    public string GetItemNameiD() => purchasableItemBaseData?.NameId ?? "";

    public string GetIconTag() => purchasableItemBaseData?.IconTag ?? "";

    public string GetProductTag() => purchasableItemBaseData?.ProductTag ?? "";

    public string GetProductPrice() => "";

    public string GetValueText() => "";

    public string GetExtendText(Label? text) => "";

    public int GetItemDataIndex() => purchasableItemData?.Idx ?? 0;

    public int GetBaseDataIndex() => purchasableItemData?.BaseDataIdx ?? 0;

    public int GetChargeCashAmount() => purchasableItemData?.ChargeCashAmount ?? 0;

    public int GetBonusCashAmount() => purchasableItemData?.BonusCashAmount ?? 0;

    /// <summary>
    /// Adds two amounts of the same row, each 0 without it: a charge of 1000 with a bonus of 200
    /// gives 1200.
    /// </summary>
    public int GetTotalCashAmount() => GetChargeCashAmount() + GetBonusCashAmount();

    public int GetMarketType() => purchasableItemData?.MarketType ?? 0;

    public int GetProductSlot() => purchasableItemData?.ProductSlot ?? 0;

    /// <summary>
    /// Comes from the base row, whereas GetBonusCashAmount reads the cash row; only the latter
    /// enters GetTotalCashAmount.
    /// </summary>
    public int GetBaseBonusCashAmount() => purchasableItemBaseData?.BonusCashAmount ?? 0;

    public GameDefine.ChargeCashType GetChargeCashType() => GameDefine.ChargeCashType.MAX;

    public Color GetTitleColor1() => Color.White;

    public Color GetTitleColor2() => Color.White;

    public Color GetBackgroundColor1() => Color.White;

    public Color GetBackgroundColor2() => Color.White;
}
