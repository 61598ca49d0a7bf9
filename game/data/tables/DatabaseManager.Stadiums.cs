/*
 * Looks up rows of the stadium, mode, event game, arena and league tables. The fields hold a table
 * name, a way to its rows and a key; RowIndex fetches the table through GameDataLoad at a
 * question, so creating the fields reads nothing. First gives null both for a missing table and
 * for an unknown key, while Rows hands out the cached array itself, which callers must leave
 * unchanged. Where a key occurs twice, the row that stands first in the table is taken.
 */
namespace LateInnings;

// Stadiums, game modes, event games, the survival arena and the weekly league.
public sealed partial class DatabaseManager
{
    private readonly RowIndex<StadiumBaseDataRecord, StadiumBaseData, int> stadiums =
        new("StadiumBaseData", table => table.StadiumBaseData, row => row.Idx);
    /// <summary>
    /// Shares its table with inningsByStart. GameDataLoad keeps one record for the name, so the
    /// table is read once and both indexes group the same row objects, here by stadium alone.
    /// </summary>
    private readonly RowIndex<InningSelectDataRecord, InningSelectData, int> innings =
        new("InningSelectData", table => table.InningSelectData, row => row.StadiumIdx);
    private readonly RowIndex<InningSelectDataRecord, InningSelectData, (int, int)> inningsByStart =
        new("InningSelectData", table => table.InningSelectData, row => (row.StadiumIdx, row.InningIdx));
    private readonly RowIndex<ModeSettingDataRecord, ModeSettingData, int> modes =
        new("ModeSettingData", table => table.modeSettingData, row => row.Idx);
    private readonly RowIndex<EventGameStandardDataRecord, EventGameStandardData, int> eventGames =
        new("EventGameStandardData", table => table.EventGameStandardData, row => row.EventgameIdIdx);
    private readonly RowIndex<EventGameBaseDataRecord, EventGameBaseData, int> eventGamePrizes =
        new("EventGameBaseData", table => table.EventGameBaseData, row => row.Idx);
    /// <summary>
    /// The key is the pair of reward and stadium, because neither half needs to be unique by
    /// itself; both must match.
    /// </summary>
    private readonly RowIndex<ClientEventGameRewardDataRecord, ClientEventGameRewardData, (int, int)> eventGamePreviews =
        new("ClientEventGameRewardData", table => table.ClientEventGameRewardData, row => (row.RewardDataIdx, row.Stadium));
    private readonly RowIndex<UltimateArenaChargeDataRecord, UltimateArenaChargeData, int> arenaCharges =
        new("UltimateArenaChargeData", table => table.UltimateArenaChargeData, row => row.BuyCount);
    private readonly RowIndex<UltimateArenaPlayRewardDataRecord, UltimateArenaPlayRewardData, int> arenaPlayRewards =
        new("UltimateArenaPlayRewardData", table => table.UltimateArenaPlayRewardData, row => row.PlayCount);
    private readonly RowIndex<UltimateArenaRankingDataRecord, UltimateArenaRankingData, int> arenaRankings =
        new("UltimateArenaRankingData", table => table.UltimateArenaRankingData, row => row.Idx);
    private readonly RowIndex<UltimateArenaTierDataRecord, UltimateArenaTierData, int> arenaTiers =
        new("UltimateArenaTierData", table => table.UltimateArenaTierData, row => row.Idx);
    private readonly RowIndex<WeeklyLeagueBaseDataRecord, WeeklyLeagueBaseData, int> leagues =
        new("WeeklyLeagueBaseData", table => table.WeeklyLeagueBaseData, row => row.Idx);

    public StadiumBaseData[]? LoadStadiumBaseData() => stadiums.Rows(this);

    public StadiumBaseData? LoadStadiumBaseData(int stadium) => stadiums.First(this, stadium);

    /// <summary>
    /// Null means that the table is missing, an empty list that the stadium has no rows. ToList
    /// makes a new list, so the caller can sort or cut it without disturbing the index's own group,
    /// but the rows in it are still shared.
    /// </summary>
    public List<InningSelectData>? LoadInningSelectData(int stadium) => innings.All(this, stadium)?.ToList();

    public InningSelectData? LoadInningSelectData(int stadium, int startInning) =>
        inningsByStart.First(this, (stadium, startInning));

    public ModeSettingData[]? LoadModeSettingData() => modes.Rows(this);

    public ModeSettingData? LoadModeSettingDataByIndex(int index) => modes.First(this, index);

    public EventGameStandardData? LoadEventGameStandardData(int eventGameId) => eventGames.First(this, eventGameId);

    public EventGameBaseData? LoadEventGameBaseData(int index) => eventGamePrizes.First(this, index);

    public ClientEventGameRewardData? LoadEventGameRewardData(int rewardDataIndex, int stadium) =>
        eventGamePreviews.First(this, (rewardDataIndex, stadium));

    /// <summary>
    /// Takes the first row and needs no key; a missing or empty table gives null.
    /// </summary>
    public UltimateArenaBaseData? LoadUltimateArenaBaseData() =>
        FirstOf(GameDataLoad<UltimateArenaBaseDataRecord>("UltimateArenaBaseData")?.UltimateArenaBaseData);

    /// <summary>The price of the next plays; once the table ends, its last row.</summary>
    public UltimateArenaChargeData? LoadUltimateArenaChargeData(int buyCount) =>
        arenaCharges.First(this, buyCount) ?? arenaCharges.Rows(this)?.LastOrDefault();

    public UltimateArenaPlayRewardData[]? LoadUltimateArenaPlayRewardData() => arenaPlayRewards.Rows(this);

    /// <summary>
    /// Only an exact play count finds a row, and the counts between two rewards give null. The
    /// arena charge lookup differs: it falls back to the last row.
    /// </summary>
    public UltimateArenaPlayRewardData? LoadUltimateArenaPlayRewardDataByCount(int playCount) =>
        arenaPlayRewards.First(this, playCount);

    public UltimateArenaRankingData[]? LoadUltimateArenaRankingData() => arenaRankings.Rows(this);

    public UltimateArenaRankingData? LoadUltimateArenaRankingData(int index) => arenaRankings.First(this, index);

    public UltimateArenaTierData? LoadUltimateArenaTierDataByIdx(int index) => arenaTiers.First(this, index);

    public WeeklyLeagueBaseData[]? LoadWeeklyLeagueBaseDatas() => leagues.Rows(this);

    /// <summary>
    /// Counts by place from 0, not by Idx. A negative place or one past the end gives null.
    /// </summary>
    public WeeklyLeagueBaseData? LoadWeeklyLeagueBaseDatas(int position) => leagues.Rows(this)?.ElementAtOrDefault(position);

    public WeeklyLeagueBaseData? LoadWeeklyLeagueBaseData() => FirstOf(leagues.Rows(this));

    /// <summary>
    /// Searches by Idx, unlike the similarly named method that takes a position. With rows of Idx
    /// 10, 20 and 30, index 20 finds here what position 1 finds there.
    /// </summary>
    public WeeklyLeagueBaseData? LoadWeeklyLeagueBaseData(int index) => leagues.First(this, index);

    /// <summary>The place of a division in the table; 1 when it has none.</summary>
    public int GetWeeklyLeagueBaseDataIndex(int index)
    {
        // A missing table is searched as an empty array and so ends in the same default as an
        // unknown division.
        var position = Array.FindIndex(leagues.Rows(this) ?? [], row => row.Idx == index);
        // The place counts from 0 and fits LoadWeeklyLeagueBaseDatas(int): with Idx 10, 20 and 30,
        // index 30 gives 2 and index 10 gives 0, which is why the test is >= 0.
        return position >= 0 ? position : 1;
    }
}
