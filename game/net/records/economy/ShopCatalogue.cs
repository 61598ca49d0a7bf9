/*
 * Defines the shop as it comes back from one update call for a MarketType. UpdateShopResult
 * gathers the lists, and ids link them: offers point to catalogue rows, and package contents are
 * grouped by PackageGroupId. StoreOffer holds what single items and packages share, namely the
 * product, sale window and purchase limits, and its subclasses add either cash amounts or a base
 * data id.
 */
namespace LateInnings;

public class ShopUpdateRequest
{
    public int MarketType;
}

public class UpdateShopResult
{
    /// <summary>
    /// Uses the same unit as the sale window in StoreOffer, so the two compare without the device's
    /// clock: 2,000 here and a BeginSaleUtcMs of 5,000 leave three seconds to the start.
    /// </summary>
    public long ServerNowUtcMs;
    public PurchasableItemDto[]? PurchasableItems;
    public PurchasablePackageDto[]? PackageItems;
    public PackageContainItemDto[]? PackageContainItems;
    public ConsumableItemDto[]? consumableItems;
    public BallItemDto[]? ballItems;
    public DailyCardItemDto? shopDailyCard;
    public ShopPackageBannerDto[]? shopPackageBanner;
    public ShopLuckyDrawBaseDto[]? shopLuckyDrawBaseDatas;
    public ShopPurchasableItemBaseDataDto[]? shopPurchasableItemBaseDatas;
    public ShopCashPurchasableItemDataDto[]? shopCashPurchasableItemDatas;
    public UserFreeDailyCardItem? userFreeDailyCardItem;
    public ShopPackageTimeOutData[]? shopPackageTimeOutDatas;
    public UserTimeoutPackageDto[]? userTimeoutPackageDtos;
}

/// <summary>What a store product is sold under: its slot, its time, and how often.</summary>
public abstract class StoreOffer
{
    /// <summary>
    /// Matches the id of a ShopCashPurchasableItemDataDto, where the price is found.
    /// </summary>
    public int ShopCashPurchasableItemDataId;
    public string ProductId = "";
    public int ProductSlot;
    public long BeginSaleUtcMs;
    /// <summary>
    /// Has to be a long, because an int counting milliseconds overflows after about 25 days.
    /// </summary>
    public long EndSaleUtcMs;
    public int UserTotalSoldCount;
    public int TotalSoldLimit;
    public int UserDailySoldCount;
    /// <summary>
    /// Limits UserDailySoldCount as TotalSoldLimit does UserTotalSoldCount. An offer can be used up
    /// for today at 1 of 1 while standing at 3 of 10 overall.
    /// </summary>
    public int DailySoldLimit;
}

public class PurchasableItemDto : StoreOffer
{
    public short ChargeCashType;
    public int ChargeCashAmount;
    public int BonusCashAmount;
}

public class PurchasablePackageDto : StoreOffer
{
    /// <summary>
    /// Leads to the ShopPurchasableItemBaseDataDto with the name, icon and cash amounts, which a
    /// package does not repeat as PurchasableItemDto does.
    /// </summary>
    public int shopPurchasableItemBaseDataId;
}

public class PackageContainItemDto
{
    /// <summary>
    /// Rows with the same value belong to one package, and ViewOrder gives their place within it.
    /// </summary>
    public int PackageGroupId;
    public short GroupContentsId;
    public short ItemType;
    public int ItemParam1;
    public int ItemParam2;
    public string SpriteTag = "";
    public short ViewOrder;
}

public class ShopPurchasableItemBaseDataDto
{
    public int ShopPurchasableItemBaseDataId;
    public string NameId = "";
    public string ProductTag = "";
    public short ChargeCashType;
    public int ChargeCashAmount;
    public int BonusCashAmount;
    public int PriceKrw;
    public string IconTag = "";
    public string TitleTextColor1 = "";
    public string TitleTextColor2 = "";
    public string BgColor1 = "";
    public string BgColor2 = "";
    public int EfficiencyValue10000;
    public short TotalSoldCount;
    public short DailySoldCount;
}

public class ShopCashPurchasableItemDataDto
{
    public int ShopCashPurchasableItemDataId;
    public int ShopPurchasableItemBaseDataId;
    public short MarketType;
    public string ProductId = "";
    public short ChargeCashType;
    public int ChargeCashAmount;
    public int BonusCashAmount;
    public int PriceKRW;
    public string IconTag = "";
    public int ProductSlot;
    public byte InStock;
}

public class ShopPackageBannerDto
{
    public int Idx;
    public string PrefabTag = "";
    public int PackageBaseRefid;
    public int CheckForPurchase;
    public int CheckPopupCondition;
}

public class DailyCardItemDto
{
    public DailyCardSlotDto[]? SlotList;
    /// <summary>
    /// One cost for the whole list, since it sits beside the slots and not inside them.
    /// </summary>
    public int ResetCost;
}

public class DailyCardSlotDto
{
    public int slotIdx;
    public int cardIdx;
    public int priceType;
    public int price;
    public int amount;
}

public class ShopLuckyDrawBaseDto
{
    public int Idx;
    public int BatGroup;
    public int BatCount;
    public int SlotCount;
    public int PriceType;
    public int Price;
    public int InStock;
}

public class UserTimeoutPackageDto
{
    public int ShopPackageTimeOutDataIdx;
    /// <summary>
    /// Text, unlike the sale times in StoreOffer, so it has to be parsed before it can be compared
    /// with ServerNowUtcMs.
    /// </summary>
    public string TimeoutAt = "";
}
