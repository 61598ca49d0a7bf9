namespace LateInnings;

/// <summary>One bat with up to three abilities.</summary>
public class BatBaseData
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
    /// <summary>0 shows the bat only to those who own it.</summary>
    public int Display { get; set; }
}

public class BatBaseDataRecord : BaseDataRecord
{
    public BatBaseData[] BatBaseData { get; set; } = [];
}

/// <summary>The name and picture of a bat's ability.</summary>
public class BatAbilityBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public string IconTag { get; set; } = "";
}

public class BatAbilityBaseDataRecord : BaseDataRecord
{
    public BatAbilityBaseData[] BatAbilityBaseData { get; set; } = [];
}
