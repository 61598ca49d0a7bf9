namespace LateInnings;

/// <summary>A statistic that skills, gear and balls can change.</summary>
public class StatBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    /// <summary>1 counts in points, anything else in hundredths of a per cent.</summary>
    public short StatType { get; set; }
    public string IconTag { get; set; } = "";
}

public class StatBaseDataRecord : BaseDataRecord
{
    public StatBaseData[] StatBaseData { get; set; } = [];
}
