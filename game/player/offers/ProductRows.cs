namespace LateInnings;

/// <summary>
/// The two rows of a store product and what they tell. The rows are the tables' own: what is written into them holds for
/// everybody.
/// </summary>
public abstract class ProductRows
{
    public ShopPurchasableItemBaseData? purchasableItemBaseData;
    public ShopCashPurchasableItemData? purchasableItemData;

    public bool IsTicket() => IsTicket(GetStoreProductID());

    public static bool IsTicket(string? productId) => productId is UserTicketDto.NormalTicket or UserTicketDto.PremiumTicket;

    public string GetAppId() => purchasableItemData?.AppId ?? "";

    public string GetStoreProductID() => purchasableItemData?.StoreProductId ?? "";

    public string GetItemIconTag() => purchasableItemData?.IconTag ?? "";

    public string GetItemNameiD() => purchasableItemBaseData?.NameId ?? "";

    public string GetIconTag() => purchasableItemBaseData?.IconTag ?? "";

    public string GetProductTag() => purchasableItemBaseData?.ProductTag ?? "";

    /// <summary>The price in the player's own money, as the store writes it.</summary>
    public string GetProductPrice() => purchasableItemData is { } item
        ? MainManager.IAP.GetProductData(item.StoreProductId)?.priceText ?? item.ProductPrice
        : "";

    public int GetItemDataIndex() => purchasableItemData?.Idx ?? 0;

    public int GetBaseDataIndex() => purchasableItemData?.BaseDataIdx ?? 0;

    public int GetChargeCashAmount() => purchasableItemData?.ChargeCashAmount ?? 0;

    public int GetBonusCashAmount() => purchasableItemData?.BonusCashAmount ?? 0;

    public int GetTotalCashAmount() => GetChargeCashAmount() + GetBonusCashAmount();

    public int GetMarketType() => purchasableItemData?.MarketType ?? 0;

    public int GetProductSlot() => purchasableItemData?.ProductSlot ?? 0;

    public int GetBaseBonusCashAmount() => purchasableItemBaseData?.BonusCashAmount ?? 0;

    public GameDefine.ChargeCashType GetChargeCashType() => purchasableItemData is { ChargeCashType: >= 1 and <= 4 } item
        ? (GameDefine.ChargeCashType)item.ChargeCashType
        : GameDefine.ChargeCashType.MAX;

    /// <summary>Keeps the store's price for those who only read the row.</summary>
    protected void TakeStorePrice()
    {
        if (purchasableItemData is { } item)
            item.ProductPrice = GetProductPrice();
    }
}
