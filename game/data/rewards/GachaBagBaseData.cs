namespace LateInnings;

/// <summary>One kind of chest.</summary>
public class GachaBagBaseData
{
    public int Idx { get; set; }
    /// <summary>The way it opens, a name of <see cref="GameDefine.ePvpBagTag"/>.</summary>
    public string Tag { get; set; } = "";
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public int RewardTtlSecs { get; set; }
    public short SkipCostGem { get; set; }
    public string PortraitTag { get; set; } = "";
    public string SpineTag { get; set; } = "";
    public string ShopNameId { get; set; } = "";
}

public class GachaBagBaseDataRecord : BaseDataRecord
{
    public GachaBagBaseData[] GachaBagBaseData { get; set; } = [];
}

/// <summary>A chest that a win at a stadium can bring.</summary>
public class GachaBagPvpDropRate
{
    public int Idx { get; set; }
    public short Stadium { get; set; }
    public int BagIdx { get; set; }
    public int DropRate { get; set; }
    public int RewardTtlSecs { get; set; }
    public short SkipCostGem { get; set; }
}

public class GachaBagPvpDropRateRecord : BaseDataRecord
{
    public GachaBagPvpDropRate[] GachaBagPvpDropRate { get; set; } = [];
}
