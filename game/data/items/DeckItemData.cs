namespace LateInnings;

/// <summary>What bats and balls have in common: up to three abilities.</summary>
public abstract class DeckItemData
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
    /// <summary>0 shows it only to those who own it.</summary>
    public int Display { get; set; }
}

/// <summary>The name and picture of such an ability.</summary>
public abstract class DeckItemAbilityData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public string IconTag { get; set; } = "";
}
