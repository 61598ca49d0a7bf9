namespace LateInnings;

/// <summary>How the shop presents a product. Sent by the game server.</summary>
public class ShopPurchasableItemBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string ProductTag { get; set; } = "";
    public short ChargeCashType { get; set; }
    public int ChargeCashAmount { get; set; }
    public int BonusCashAmount { get; set; }
    public int PriceKrw { get; set; }
    public string IconTag { get; set; } = "";
    /// <summary>A colour, and the key of the line below the title.</summary>
    public string TitleTextColor1 { get; set; } = "";
    public string TitleTextColor2 { get; set; } = "";
    public string BgColor1 { get; set; } = "";
    public string BgColor2 { get; set; } = "";
    public int EfficiencyValue10000 { get; set; }
    public short TotalSoldCount { get; set; }
    public short DailySoldCount { get; set; }
}

/// <summary>One thing inside a package. Sent by the game server.</summary>
public class ShopCashPurchasablePackageData
{
    public int PackageGroupIdx { get; set; }
    public short GroupContentsIdx { get; set; }
    public short ItemType { get; set; }
    public int ItemParam1 { get; set; }
    public int ItemParam2 { get; set; }
    public string SpriteTag { get; set; } = "";
    public short ViewOrder { get; set; }
}

/// <summary>A package that is on sale for a short time. Sent by the game server.</summary>
public class ShopPackageTimeOutData
{
    public int Idx;
    public string PrefabTag = "";
    public int PackageBaseRefid;
    public long TimeOutSec;
    public bool IsActive;
    public string StartDate = "";
    public string EndDate = "";
    public int CheckType;
    public int CheckTypeValue;
}

/// <summary>The packages whose banner the player has already opened, as the server keeps them.</summary>
public class ShopConditionBanners
{
    public List<int> banners = [];
}
