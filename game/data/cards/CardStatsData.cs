namespace LateInnings;

/// <summary>The name of a statistic that a player's record can show.</summary>
public class CardStatsBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public short StatsType { get; set; }
}

public class CardStatsBaseDataRecord : BaseDataRecord
{
    public CardStatsBaseData[] CardStatsBaseData { get; set; } = [];
}

/// <summary>A place for a statistic on one of the card screens.</summary>
public class CardStatsData
{
    public int Idx { get; set; }
    public short CardType { get; set; }
    public int StatsIdx { get; set; }
    public short UiType { get; set; }
}

public class CardStatsDataRecord : BaseDataRecord
{
    public CardStatsData[] CardStatsData { get; set; } = [];
}
