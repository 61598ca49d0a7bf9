namespace LateInnings;

/// <summary>What a piece of gear gives at one level, and what the next level costs.</summary>
public class GearLevelBalanceData
{
    public int Idx { get; set; }
    public short Level { get; set; }
    /// <summary>0 at the top level.</summary>
    public short LvupLevel { get; set; }
    public int LvupExp { get; set; }
    public int LvupGamemoney { get; set; }
    public int Effect1Type { get; set; }
    public int Effect1Value { get; set; }
    public int Effect2Type { get; set; }
    public int Effect2Value { get; set; }
    public int Effect3SkillId { get; set; }
    public int Effect3SkillLv { get; set; }
    public int Effect3SkillLvup { get; set; }
    public int Effect4SkillId { get; set; }
    public int Effect4SkillLv { get; set; }
    public int Effect4SkillLvup { get; set; }
    public int Effect5SkillId { get; set; }
    public int Effect5SkillLv { get; set; }
    public int Effect5SkillLvup { get; set; }
}

public class GearLevelBalanceDataRecord : BaseDataRecord
{
    public GearLevelBalanceData[] GearLevelBalanceData { get; set; } = [];
}

/// <summary>Gems paid back for each copy of a piece of gear.</summary>
public class GearQuantityRefundData
{
    public int Idx { get; set; }
    public int Rarity { get; set; }
    public int RefundGemCost { get; set; }
}

public class GearQuantityRefundDataRecord : BaseDataRecord
{
    public GearQuantityRefundData[] GearQuantityRefundData { get; set; } = [];
}

/// <summary>Gems paid back for the level that a piece of gear has reached.</summary>
public class GearUpgradeRefundData
{
    public int Idx { get; set; }
    public int Rarity { get; set; }
    public int Level { get; set; }
    public int RefundGemCost { get; set; }
}

public class GearUpgradeRefundDataRecord : BaseDataRecord
{
    public GearUpgradeRefundData[] GearUpgradeRefundData { get; set; } = [];
}
