/*
 * Holds the divisions of the weekly league as plain values, and the record that wraps their array
 * for reading. Nothing is worked out here; texts start empty and the array without rows, so none
 * of them begins as null.
 */
namespace LateInnings;

/// <summary>A division of the weekly league and what it adds to chests.</summary>
public class WeeklyLeagueBaseData
{
    public int Idx { get; set; }
    public string NameId { get; set; } = "";
    public string DescId { get; set; } = "";
    public short PromoteCutoff { get; set; }
    public short DemoteCutoff { get; set; }
    public int FirstRankPrize { get; set; }
    public int SecondRankPrize { get; set; }
    public int ThirdRankPrize { get; set; }
    public int Top10RankPrize { get; set; }
    public int PromotePrize { get; set; }
    public short LeagueBonus { get; set; }
    public string PortraitTag { get; set; } = "";
}

public class WeeklyLeagueBaseDataRecord : BaseDataRecord
{
    public WeeklyLeagueBaseData[] WeeklyLeagueBaseData { get; set; } = [];
}
