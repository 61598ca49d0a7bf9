namespace LateInnings;

/// <summary>A colour that a uniform can have. Its number is the uniform's times 100, plus 10 in the second set.</summary>
public class TeamColorData
{
    /// <summary>How many uniforms there are, and how many colours in each of a uniform's two sets.</summary>
    public const int Uniforms = 3, Colors = 6;

    public int Idx { get; set; }
    public int Default { get; set; }
    public int UniformCode { get; set; }
    public int ColorSet { get; set; }
    public string NameId { get; set; } = "";
    public string TeamcolorCode { get; set; } = "";
}

public class TeamColorDataRecord : BaseDataRecord
{
    public TeamColorData[] TeamColorData { get; set; } = [];
}

/// <summary>How a value between two bounds is shown: two colours, or the name of a picture.</summary>
public class StatsColorData
{
    public int Idx { get; set; }
    /// <summary>A kind of <see cref="StatsColors.Types"/>.</summary>
    public int UiType { get; set; }
    public int StatsMin { get; set; }
    public int StatsMax { get; set; }
    public string ColorCode01 { get; set; } = "";
    public string ColorCode02 { get; set; } = "";
}

public class StatsColorDataRecord : BaseDataRecord
{
    public StatsColorData[] StatsColorData { get; set; } = [];
}
