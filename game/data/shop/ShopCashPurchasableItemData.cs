namespace LateInnings;

/// <summary>A product of the store. The server's rows replace those of the table.</summary>
public class ShopCashPurchasableItemData
{
    public int Idx { get; set; }
    public int BaseDataIdx { get; set; }
    public string AppId { get; set; } = "";
    /// <summary>The store that sells it. Only products of store 12 are offered.</summary>
    public byte MarketType { get; set; }
    public string StoreProductId { get; set; } = "";
    public short ChargeCashType { get; set; }
    /// <summary>Gems or coins granted; for a package its contents group, for a pick-up the chest on sale.</summary>
    public int ChargeCashAmount { get; set; }
    public int BonusCashAmount { get; set; }
    public string ProductPrice { get; set; } = "";
    public int PriceKrw { get; set; }
    public string IconTag { get; set; } = "";
    public int ProductSlot { get; set; }
    public byte InStock { get; set; }
}

public class ShopCashPurchasableItemDataRecord : BaseDataRecord
{
    public ShopCashPurchasableItemData[] ShopCashPurchasableItemData { get; set; } = [];
}
