/*
 * Keeps a product's sale limits, the player's counts and its two data rows in public fields, and
 * works out its answers from them on each call. The constructors have empty bodies, so a new
 * object starts with zeros and null rows, and whoever creates it assigns the fields. In that state
 * it has no limits, isn't sold out and gives empty texts. PurchasableBannerInfo passes its
 * questions about periods and counts on to an object of this class.
 */
namespace LateInnings;

/// <summary>A store product as it is on sale now: the server's limits and times beside the rows and the store's price.</summary>
public class PurchasableItemInfo
{
    public long BeginSaleUtcMs;
    public long EndSaleUtcMs;
    /// <summary>
    /// Set against the limit TotalSoldCount. Nothing in this class raises it, so the code that
    /// records a purchase has to, or the product stays available.
    /// </summary>
    public int UserTotalSoldCount;
    /// <summary>How many a player can buy; below 1 there is no limit.</summary>
    public int TotalSoldCount;
    public int UserDailySoldCount;
    /// <summary>The same for one day.</summary>
    public int DailySoldCount;
    public ShopPurchasableItemBaseData? purchasableItemBaseData;
    public ShopCashPurchasableItemData? purchasableItemData;

    public PurchasableItemInfo(PurchasableItemDto? item) { }

    public PurchasableItemInfo(PurchasablePackageDto? package) { }

    public bool IsSalePeriodExpired() => false;

    public bool IsSalePeriodSeason() => false;

    /// <summary>
    /// The limit is tested first because 0 means none: without that test, 0 bought of 0 would read
    /// as sold out. With a limit of 3, two bought gives false and three gives true.
    /// </summary>
    public bool IsDailySoldOut() => DailySoldCount >= 1 && UserDailySoldCount >= DailySoldCount;

    /// <summary>
    /// Independent of the daily limit, so a product can be bought only if both this and
    /// IsDailySoldOut are false.
    /// </summary>
    public bool IsTotalSoldOut() => TotalSoldCount >= 1 && UserTotalSoldCount >= TotalSoldCount;

    public bool IsTicket() => IsTicket(GetStoreProductID());

    /// <summary>
    /// The pattern matches only an existing row with a value other than 0, so a missing row and a
    /// value of 0 both count as empty, and null needs no test of its own.
    /// </summary>
    public bool IsValueEmpty() => purchasableItemBaseData is not { EfficiencyValue10000: not 0 };

    /// <summary>
    /// Static, so that a product id can be tested without an item, as the banner does. The match is
    /// exact, including case, and null matches neither ticket.
    /// </summary>
    public static bool IsTicket(string? productId) => productId is UserTicketDto.NormalTicket or UserTicketDto.PremiumTicket;

    /// <summary>
    /// Compares the whole id, case included; null gives false.
    /// </summary>
    public static bool isSeasonPass(string? productId) => productId == "pnr_aos_season_pass_01";

    public long GetBeginTimeByLongType() => 0;

    public double GetEndTimebyLongType() => 0;

    public string GetEndTImebyStringType() => "";

    public string GetBeginTimebyStringType() => "";

    public int GetUserTotalSoldCount() => UserTotalSoldCount;

    public int GetTotalSoldCount() => TotalSoldCount;

    public int GetUserDailySoldCount() => UserDailySoldCount;

    public int GetDailySoldCount() => DailySoldCount;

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

    public int GetTotalCashAmount() => GetChargeCashAmount() + GetBonusCashAmount();

    public int GetMarketType() => purchasableItemData?.MarketType ?? 0;

    public int GetProductSlot() => purchasableItemData?.ProductSlot ?? 0;

    public int GetBaseBonusCashAmount() => purchasableItemBaseData?.BonusCashAmount ?? 0;

    public GameDefine.ChargeCashType GetChargeCashType() => GameDefine.ChargeCashType.MAX;

    public Color GetTitleColor1() => Color.White;

    public Color GetTitleColor2() => Color.White;

    public Color GetBackgroundColor1() => Color.White;

    public Color GetBackgroundColor2() => Color.White;
}
