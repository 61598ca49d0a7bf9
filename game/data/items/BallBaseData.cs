/*
 * Describes balls in three kinds of rows: the ball itself, the name and picture of an ability, and
 * that ability's effects by level. The first two take their fields from the bases shared with
 * bats, and only the ball adds a texture. Each record class wraps one kind in an array that starts
 * empty, not null.
 */
namespace LateInnings;

public class BallBaseData : DeckItemData
{
    public string TextureTag { get; set; } = "";
}

public class BallBaseDataRecord : BaseDataRecord
{
    public BallBaseData[] BallBaseData { get; set; } = [];
}

public class BallAbilityBaseData : DeckItemAbilityData;

public class BallAbilityBaseDataRecord : BaseDataRecord
{
    public BallAbilityBaseData[] BallAbilityBaseData { get; set; } = [];
}

/// <summary>What a ball's ability does at one level. A match reads the first effect.</summary>
public class BallAbilityLevelData
{
    public int Idx { get; set; }
    public short Level { get; set; }
    public short Effect1Id { get; set; }
    public int Effect1Value { get; set; }
    public short Effect2Id { get; set; }
    public int Effect2Value { get; set; }
    public short Effect3Id { get; set; }
    public int Effect3Value { get; set; }
}

public class BallAbilityLevelDataRecord : BaseDataRecord
{
    public BallAbilityLevelData[] BallAbilityLevelData { get; set; } = [];
}
