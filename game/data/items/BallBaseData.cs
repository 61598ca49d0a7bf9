namespace LateInnings;

/// <summary>One ball with up to three abilities.</summary>
public class BallBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public short AbilityTypeA { get; set; }
    public short AbilityTypeALevel { get; set; }
    public short AbilityTypeB { get; set; }
    public short AbilityTypeBLevel { get; set; }
    public short AbilityTypeC { get; set; }
    public short AbilityTypeCLevel { get; set; }
    public string IconTag { get; set; } = "";
    public string TextureTag { get; set; } = "";
    /// <summary>0 shows the ball only to those who own it.</summary>
    public int Display { get; set; }
}

public class BallBaseDataRecord : BaseDataRecord
{
    public BallBaseData[] BallBaseData { get; set; } = [];
}

/// <summary>The name and picture of a ball's ability.</summary>
public class BallAbilityBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public string IconTag { get; set; } = "";
}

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
