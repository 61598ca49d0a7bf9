/*
 * Describes what the shop sells as plain rows linked by ids. A ShopCashPurchasableItemDataDto ties
 * one market's ProductId to a ShopPurchasableItemBaseDataDto through
 * ShopPurchasableItemBaseDataId, and PackageContainItemDto rows that share a PackageGroupId list
 * what a package holds.
 */
namespace LateInnings;

public class PackageContainItemDto
{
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
    /// <summary>
    /// Spelled PriceKRW here and PriceKrw in ShopPurchasableItemBaseDataDto, which matters wherever
    /// keys are compared by case.
    /// </summary>
    public int PriceKRW;
    public string IconTag = "";
    public int ProductSlot;
    public byte InStock;
}
