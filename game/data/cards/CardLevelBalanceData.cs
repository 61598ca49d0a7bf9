namespace LateInnings;

/// <summary>What a card can do at one level, and what the next level costs.</summary>
public class CardLevelBalanceData
{
    public int Idx { get; set; }
    public short Level { get; set; }
    /// <summary>0 at the top level.</summary>
    public short LvupLevel { get; set; }
    /// <summary>Copies of the card that the next level takes.</summary>
    public int LvupExp { get; set; }
    public int LvupGamemoney { get; set; }

    public short AbilContact { get; set; }
    public short AbilPower { get; set; }
    public short AbilVision { get; set; }
    public short AbilFielding { get; set; }
    public short AbilThrowing { get; set; }
    public short AbilSpeed { get; set; }
    public short AbilControl { get; set; }
    public short AbilFastball { get; set; }
    public short AbilCurve { get; set; }
    public short AbilSlider { get; set; }
    public short AbilSinker { get; set; }
    public short AbilChangeup { get; set; }
    public short AbilPickoff { get; set; }

    public int Skill1Id { get; set; }
    public int Skill2Id { get; set; }
    public int Skill3Id { get; set; }
    public short Skill1Lv { get; set; }
    public short Skill1Lvup { get; set; }
    public short Skill2Lv { get; set; }
    public short Skill2Lvup { get; set; }
    public short Skill3Lv { get; set; }
    public short Skill3Lvup { get; set; }
}

public class CardLevelBalanceDataRecord : BaseDataRecord
{
    public CardLevelBalanceData[] cardLevelBalanceData { get; set; } = [];
}
