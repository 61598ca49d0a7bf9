/*
 * Looks up chests, missions, field bonuses, the season's pass, the trophy road and ads. Tables
 * searched by a key go through a RowIndex field, while those wanted whole are taken straight from
 * GameDataLoad. Most lookups hand back what the index finds, null included; the pass first limits
 * the season to the last one in its table, and the trophy road turns a missing stadium into group
 * 0.
 */
namespace LateInnings;

// Chests, missions, the season's pass, the trophy road and ads.
public sealed partial class DatabaseManager
{
    private readonly RowIndex<GachaBagBaseDataRecord, GachaBagBaseData, int> chests =
        new("GachaBagBaseData", table => table.GachaBagBaseData, row => row.Idx);
    private readonly RowIndex<GachaBagRewardDataRecord, GachaBagRewardData, int> chestRewards =
        new("GachaBagRewardData", table => table.GachaBagRewardData, row => row.Idx);
    /// <summary>
    /// A second key for the table of chest rewards: a chest's contents depend on the stadium too,
    /// so the chest's number alone wouldn't settle the row.
    /// </summary>
    private readonly RowIndex<GachaBagRewardDataRecord, GachaBagRewardData, (int, int)> chestRewardsByStadium =
        new("GachaBagRewardData", table => table.GachaBagRewardData, row => (row.ChestDataIdx, row.Stadium));
    private readonly RowIndex<GachaBagPvpDropRateRecord, GachaBagPvpDropRate, int> chestDrops =
        new("GachaBagPvpDropRate", table => table.GachaBagPvpDropRate, row => row.Stadium);
    private readonly RowIndex<MissionBaseDataRecord, MissionBaseData, int> missions =
        new("MissionBaseData", table => table.MissionBaseData, row => row.Idx);
    /// <summary>
    /// Levels of missions and their rewards are found by Level, not by a row number.
    /// </summary>
    private readonly RowIndex<MissionLevelDataRecord, MissionLevelData, int> missionLevels =
        new("MissionLevelData", table => table.MissionLevelData, row => row.Level);
    private readonly RowIndex<MissionRewardLevelDataRecord, MissionRewardLevelData, int> missionRewards =
        new("MissionRewardLevelData", table => table.MissionRewardLevelData, row => row.Level);
    private readonly RowIndex<FieldBonusBaseDataRecord, FieldBonusBaseData, int> fieldBonuses =
        new("FieldBonusBaseData", table => table.FieldBonusBaseData, row => row.Idx);
    private readonly RowIndex<FieldBonusTierDataRecord, FieldBonusTierData, int> fieldBonusTiers =
        new("FieldBonusTierData", table => table.FieldBonusTierData, row => row.Tier);
    private readonly RowIndex<PassPerksDataRecord, PassPerksData, int> passPerks =
        new("PassPerksData", table => table.PassPerksData, row => row.Season);
    private readonly RowIndex<PassPerksDescDataRecord, PassPerksDescData, int> passPerkTexts =
        new("PassPerksDescData", table => table.PassPerksDescData, row => row.Season);
    private readonly RowIndex<TrophyRoadStadiumDataRecord, TrophyRoadStadiumData, int> trophyRoadCards =
        new("TrophyRoadStadiumData", table => table.TrophyRoadStadiumData, row => row.GroupIdx);
    /// <summary>
    /// The way back from a stadium to its group, over the same rows that trophyRoadCards finds by
    /// group.
    /// </summary>
    private readonly RowIndex<TrophyRoadStadiumDataRecord, TrophyRoadStadiumData, int> trophyRoadCardsByStadium =
        new("TrophyRoadStadiumData", table => table.TrophyRoadStadiumData, row => row.StadiumIdx);
    private readonly RowIndex<AdsRewardBaseDataRecord, AdsRewardBaseData, int> ads =
        new("AdsRewardBaseData", table => table.AdsRewardBaseData, row => row.Idx);

    public GachaBagBaseData? LoadGachaBagBaseData(int index) => chests.First(this, index);

    public GachaBagRewardData? LoadGachaBagRewardDataByIndex(int index) => chestRewards.First(this, index);

    /// <summary>
    /// The order of the pair must match the index's key, chest first and stadium second. Both are
    /// ints, so a swap would still compile and look for the wrong row.
    /// </summary>
    public GachaBagRewardData? LoadGachaBagDataByChestIndex(int chestIndex, int stadium) =>
        chestRewardsByStadium.First(this, (chestIndex, stadium));

    /// <summary>
    /// A stadium can have several drop rates, so they come as a new list, or as null when the index
    /// gives null.
    /// </summary>
    public List<GachaBagPvpDropRate>? LoadGachaBagPvpDropRate(int stadium) => chestDrops.All(this, stadium)?.ToList();

    public MissionBaseData? LoadMissionBaseDataByMissionIndex(int index) => missions.First(this, index);

    public MissionLevelData? LoadMissionLevelDataByLevel(int level) => missionLevels.First(this, level);

    public MissionRewardLevelData? LoadMissionRewardLevelDataByLevel(int level) => missionRewards.First(this, level);

    public FieldBonusBaseData? LoadFieldBonusBaseData(int index) => fieldBonuses.First(this, index);

    public FieldBonusTierData? LoadFieldBonusTierData(int tier) => fieldBonusTiers.First(this, tier);

    /// <summary>The seasons go on for ever: those behind the last in the table are like it.</summary>
    public List<PassPerksData>? LoadPassPerksData(int season) =>
        passPerks.All(this, Math.Min(season, passPerks.Rows(this)?.Max(static row => row?.Season) ?? season))?.ToList();

    /// <summary>
    /// Limits the season by the last one in this table, which may differ from that of the perks. If
    /// the table ends at 12, season 15 reads the texts of 12 and season 9 its own. Without rows Max
    /// gives null, and the season is looked up as asked. A gap before the last season isn't filled
    /// from another one.
    /// </summary>
    public List<PassPerksDescData>? LoadPassPerksDescData(int season) =>
        passPerkTexts.All(this, Math.Min(season, passPerkTexts.Rows(this)?.Max(static row => row?.Season) ?? season))?.ToList();

    /// <summary>
    /// Gives the whole array in the table's order. If the record can't be had the result is null,
    /// so callers must tell that from an empty array.
    /// </summary>
    public TrophyRoadRewardData[]? LoadTrophyRoadRewardData() =>
        GameDataLoad<TrophyRoadRewardDataRecord>("TrophyRoadRewardData")?.TrophyRoadRewardData;

    /// <summary>The cards that a group of the trophy road shows; null also when the table is empty.</summary>
    public List<TrophyRoadStadiumData>? LoadTrophyRoadStadiumData(int groupIndex) =>
        trophyRoadCards.Rows(this) is { Length: > 0 } ? trophyRoadCards.All(this, groupIndex)?.ToList() : null;

    /// <summary>
    /// Takes the first row of the stadium, as several cards can belong to it. 0 means that no row
    /// was found, so a group numbered 0 couldn't be told from none.
    /// </summary>
    public int GetTrophyRoadGroupIdxByStadiumIdx(int stadium) => trophyRoadCardsByStadium.First(this, stadium)?.GroupIdx ?? 0;

    /// <summary>
    /// Asks for Last, unlike the other lookups here, which matters if two rows of the table share a
    /// number.
    /// </summary>
    public AdsRewardBaseData? LoadAdsBaseData(int index) => ads.Last(this, index);

    /// <summary>
    /// This and the next method need no index, since their callers get the full pool and the full
    /// list of draws.
    /// </summary>
    public AdsStrikeOutPoolData[]? LoadAdsStrikeOutPoolData() =>
        GameDataLoad<AdsStrikeOutPoolDataRecord>("AdsStrikeOutPoolData")?.AdsStrikeOutPoolData;

    public AdsStrikeOutGachaData[]? LoadAdsStrikeOutGachaData() =>
        GameDataLoad<AdsStrikeOutGachaDataRecord>("AdsStrikeOutGachaData")?.AdsStrikeOutGachaData;
}
