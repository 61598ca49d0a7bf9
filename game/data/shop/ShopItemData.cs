namespace LateInnings;

/// <summary>A chest on sale.</summary>
public class ShopChestItemData
{
    public int Idx { get; set; }
    /// <summary>The kind of chest.</summary>
    public int DataIdx { get; set; }
    public short PriceType { get; set; }
    public int Price { get; set; }
}

public class ShopChestItemDataRecord : BaseDataRecord
{
    public ShopChestItemData[] ShopChestItemData { get; set; } = [];
}

/// <summary>A bat or ball on sale, in three sizes of bundle.</summary>
public class ShopConsumableItemData
{
    public int Idx { get; set; }
    public short ConsumableItemType { get; set; }
    public int DataIdx { get; set; }
    public short P1BundleQuantity { get; set; }
    public short P1PriceType { get; set; }
    public int P1Price { get; set; }
    public short P2BundleQuantity { get; set; }
    public short P2PriceType { get; set; }
    public int P2Price { get; set; }
    public short P3BundleQuantity { get; set; }
    public short P3PriceType { get; set; }
    public int P3Price { get; set; }
    public byte InStock { get; set; }
    /// <summary>1 lists it in the shop; the deck offers every one that is in stock.</summary>
    public byte ShopStock { get; set; }

    public bool IsBat() => ConsumableItemType == (int)GameDefine.GachaRewardEntryItemType.Bat;

    public bool IsBall() => ConsumableItemType == (int)GameDefine.GachaRewardEntryItemType.Ball;
}

public class ShopConsumableItemDataRecord : BaseDataRecord
{
    public ShopConsumableItemData[] ShopConsumableItemData { get; set; } = [];
}

/// <summary>Coins for gems.</summary>
public class ShopExchangeItemData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public short ChargeSecondaryCashType { get; set; }
    public int ChargeSecondaryCashAmount { get; set; }
    public int BonusSecondaryCashAmount { get; set; }
    public int ConsumePrimaryCashAmount { get; set; }
    /// <summary>Ten-thousandths of a per cent.</summary>
    public int BonusPercent { get; set; }
    public string IconTag { get; set; } = "";
}

public class ShopExchangeItemDataRecord : BaseDataRecord
{
    public ShopExchangeItemData[] ShopExchangeItemData { get; set; } = [];
}

/// <summary>The lucky draw for a bat.</summary>
public class ShopLuckyDrawBaseDataData
{
    public int Idx;
    public int BatGroup;
    public int BatCount;
    public int SlotCount;
    public int PriceType;
    public int Price;
    public int InStock;
}

public class ShopLuckyDrawBaseDataRecord : BaseDataRecord
{
    public ShopLuckyDrawBaseDataData[] ShopLuckyDrawBaseData { get; set; } = [];
}
