namespace LateInnings;

/// <summary>A flag for a player's profile, and the country that may not show it.</summary>
public class FlagBaseData
{
    public int Idx { get; set; }
    public string Code2 { get; set; } = "";
    public string IconTag { get; set; } = "";
    public int Condition { get; set; }
    public string ConditionValue { get; set; } = "";
}

public class FlagBaseDataRecord : BaseDataRecord
{
    public FlagBaseData[] FlagBaseData { get; set; } = [];
}

/// <summary>A portrait for a player's profile.</summary>
public class ProfilePortraitData
{
    /// <summary>Portraits have the numbers from 1 to this.</summary>
    public const int Count = 14;

    public int Idx { get; set; }
    public string NameId { get; set; } = "";
}

public class ProfilePortraitDataRecord : BaseDataRecord
{
    public ProfilePortraitData[] ProfilePortraitData { get; set; } = [];
}

/// <summary>A line of the statistics on a profile.</summary>
public class ProfileStatsData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public short StatsType { get; set; }
}

public class ProfileStatsDataRecord : BaseDataRecord
{
    public ProfileStatsData[] ProfileStatsData { get; set; } = [];
}
