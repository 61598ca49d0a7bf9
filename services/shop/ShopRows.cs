/*
 * Copies rows of the two shop tables field by field into the objects that Catalogue puts in its
 * answer, with no filter and no calculation. A field added to a row reaches the game once it is
 * copied here as well.
 */
namespace LateInnings.Services;

/// <summary>Rows of the shop in the form in which they travel.</summary>
internal static class ShopRows
{
    public static ShopPurchasableItemBaseDataDto Describe(ShopPurchasableItemBaseData row) => new()
    {
        ShopPurchasableItemBaseDataId = row.Idx,
        NameId = row.NameId,
        ProductTag = row.ProductTag,
        ChargeCashType = row.ChargeCashType,
        ChargeCashAmount = row.ChargeCashAmount,
        BonusCashAmount = row.BonusCashAmount,
        PriceKrw = row.PriceKrw,
        IconTag = row.IconTag,
        TitleTextColor1 = row.TitleTextColor1,
        TitleTextColor2 = row.TitleTextColor2,
        BgColor1 = row.BgColor1,
        BgColor2 = row.BgColor2,
        EfficiencyValue10000 = row.EfficiencyValue10000,
        TotalSoldCount = row.TotalSoldCount,
        DailySoldCount = row.DailySoldCount,
    };

    /// <summary>
    /// BaseDataIdx links this product to the base row with that Idx. Both methods send the number
    /// as ShopPurchasableItemBaseDataId, so the game can join the two lists.
    /// </summary>
    public static ShopCashPurchasableItemDataDto Describe(ShopCashPurchasableItemData row) => new()
    {
        ShopCashPurchasableItemDataId = row.Idx,
        ShopPurchasableItemBaseDataId = row.BaseDataIdx,
        MarketType = row.MarketType,
        ProductId = row.StoreProductId,
        ChargeCashType = row.ChargeCashType,
        ChargeCashAmount = row.ChargeCashAmount,
        BonusCashAmount = row.BonusCashAmount,
        PriceKRW = row.PriceKrw,
        IconTag = row.IconTag,
        ProductSlot = row.ProductSlot,
        InStock = row.InStock,
    };
}
