namespace LateInnings;

/// <summary>What a skill does at one level: up to six statistics and by how much they change.</summary>
public class SkillLevelData
{
    public int Idx { get; set; }
    public short Level { get; set; }
    public int ActivateChance { get; set; }
    public int SuccessChance { get; set; }
    public short Effect1Id { get; set; }
    public int Effect1Value { get; set; }
    public short Effect2Id { get; set; }
    public int Effect2Value { get; set; }
    public short Effect3Id { get; set; }
    public int Effect3Value { get; set; }
    public short Effect4Id { get; set; }
    public int Effect4Value { get; set; }
    public short Effect5Id { get; set; }
    public int Effect5Value { get; set; }
    public short Effect6Id { get; set; }
    public int Effect6Value { get; set; }
}

public class SkillLevelDataRecord : BaseDataRecord
{
    public SkillLevelData[] SkillLevelData { get; set; } = [];
}
