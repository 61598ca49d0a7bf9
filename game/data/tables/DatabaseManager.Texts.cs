/*
 * Looks up tips, flags, profile tables, forbidden words, clan tables and colours. Tables asked by
 * key go through a RowIndex; tips, profiles, words and the clan settings come straight from
 * GameDataLoad, which caches the table but not what is filtered or projected from it. Missing data
 * is answered in different ways: most lookups give null, flags fall back to the first row, and
 * tips and stats colours give an empty collection. Team colours carry two facts in one Idx, the
 * uniform in the hundreds and the colour number in the last two digits.
 */
namespace LateInnings;

// Tips, flags, profiles, forbidden words, clans and colours.
public sealed partial class DatabaseManager
{
    private readonly RowIndex<TooltipBaseDataRecord, TooltipBaseData, int> tips =
        new("TooltipBaseData", table => table.TooltipBaseData, row => row.Idx);
    private readonly RowIndex<FlagBaseDataRecord, FlagBaseData, int> flags =
        new("FlagBaseData", table => table.FlagBaseData, row => row.Idx);
    /// <summary>
    /// Groups the same cached flag rows by country code. The match is exact, including upper and
    /// lower case, and the grouping needs a Code2 that isn't null in the rows.
    /// </summary>
    private readonly RowIndex<FlagBaseDataRecord, FlagBaseData, string> flagsByCountry =
        new("FlagBaseData", table => table.FlagBaseData, row => row.Code2);
    private readonly RowIndex<ClanEmblemBaseDataRecord, ClanEmblemBaseData, int> emblems =
        new("ClanEmblemBaseData", table => table.ClanEmblemBaseData, row => row.Idx);
    private readonly RowIndex<ClanEmblemColorDataRecord, ClanEmblemColorData, int> emblemColors =
        new("ClanEmblemColorData", table => table.ClanEmblemColorData, row => row.Idx);
    private readonly RowIndex<ClanLeagueBaseDataRecord, ClanLeagueBaseData, int> clanLeagues =
        new("ClanLeagueBaseData", table => table.ClanLeagueBaseData, row => row.Idx);
    private readonly RowIndex<TeamColorDataRecord, TeamColorData, int> teamColors =
        new("TeamColorData", table => table.TeamColorData, row => row.Idx);
    private readonly RowIndex<StatsColorDataRecord, StatsColorData, int> statsColors =
        new("StatsColorData", table => table.StatsColorData, row => row.UiType);

    public TooltipBaseData[]? LoadToolTIpBaseData() => tips.Rows(this);

    public TooltipBaseData? LoadToolTIpBaseData(int index) => tips.First(this, index);

    public TooltipData[]? LoadTooltipData() => GameDataLoad<TooltipDataRecord>("TooltipData")?.ToolTipData;

    /// <summary>
    /// Wants exactly this value, so tips with value 0 come only when 0 is asked for. The overload
    /// without a value adds those general tips by itself.
    /// </summary>
    public List<TooltipData> LoadTooltipData(int value, string condition) =>
        TipsOf(condition, row => row.ConditionValue == value);

    /// <summary>The tips of a situation that fit everywhere or belong to the stadium or event game in hand.</summary>
    public List<TooltipData> LoadTooltipData(string condition) =>
        TipsOf(condition, row => row.ConditionValue == 0 || row.ConditionValue == GameConfig.TooltipConditionValue);

    public FlagBaseData[]? LoadFlagBaseDatas() => flags.Rows(this);

    /// <summary>The game's own flag.</summary>
    public FlagBaseData? LoadFlagBaseData() => FirstOf(flags.Rows(this));

    /// <summary>
    /// An unknown index shows the first flag instead of nothing; null is left only when the table
    /// has no first row to give.
    /// </summary>
    public FlagBaseData? LoadFlagBaseData(int index) => flags.First(this, index) ?? LoadFlagBaseData();

    public FlagBaseData? LoadFlagBaseData(string location) => flagsByCountry.First(this, location) ?? LoadFlagBaseData();

    public ProfilePortraitData[]? LoadProfilePortraitData() =>
        GameDataLoad<ProfilePortraitDataRecord>("ProfilePortraitData")?.ProfilePortraitData;

    public ProfileStatsData[]? LoadProfileStatDat() => GameDataLoad<ProfileStatsDataRecord>("ProfileStatsData")?.ProfileStatsData;

    /// <summary>
    /// Builds a new array at each call, though the table itself is cached. Null says that the table
    /// is missing, which differs from an empty list of words.
    /// </summary>
    public string[]? LoadProhibitedBaseData() =>
        WordsOf(GameDataLoad<ProhibitedBaseDataRecord>("ProhibitedBaseData")?.ProhibitedBaseData);

    public string[]? LoadProhibitedClanData() =>
        WordsOf(GameDataLoad<ProhibitedClanDataRecord>("ProhibitedClanData")?.ProhibitedClanData);

    public string[]? LoadProhibitedClanDescData() =>
        WordsOf(GameDataLoad<ProhibitedClanDescDataRecord>("ProhibitedClanDescData")?.ProhibitedClanDescData);

    public string[]? LoadProhibitedChatData() =>
        WordsOf(GameDataLoad<ProhibitedChatDataRecord>("ProhibitedChatData")?.ProhibitedChatData);

    public ClanConfigData? LoadClanConfigData() => FirstOf(GameDataLoad<ClanConfigDataRecord>("ClanConfigData")?.ClanConfigData);

    public ClanEmblemBaseData[]? LoadClanEmblemBaseDatas() => emblems.Rows(this);

    public ClanEmblemBaseData? LoadClanEmblemBaseData() => FirstOf(emblems.Rows(this));

    public ClanEmblemBaseData? LoadClanEmblemBaseData(int index) => emblems.First(this, index);

    public ClanEmblemColorData[]? LoadClanEmblemColorDatas() => emblemColors.Rows(this);

    public ClanEmblemColorData? LoadClanEmblemColorData() => FirstOf(emblemColors.Rows(this));

    public ClanEmblemColorData? LoadClanEmblemColorData(int index) => emblemColors.First(this, index);

    public ClanLeagueBaseData[]? LoadClanLeagueBaseDatas() => clanLeagues.Rows(this);

    public ClanLeagueBaseData? LoadClanLeagueBaseData() => FirstOf(clanLeagues.Rows(this));

    public ClanLeagueBaseData? LoadClanLeagueBaseData(int index) => clanLeagues.First(this, index);

    /// <summary>
    /// Takes the last row where several share an Idx, while the other index lookups here take the
    /// first. LoadTeamColor2Data asks the same question of the same index; the Idx passed in
    /// decides which colour comes back.
    /// </summary>
    public TeamColorData? LoadTeamColor1Data(int index) => teamColors.Last(this, index);

    public TeamColorData? LoadTeamColor2Data(int index) => teamColors.Last(this, index);

    /// <summary>The number of a uniform's usual first colour within its set; 0 when it has none.</summary>
    public int LoadTeamColor1DefalutIndex(int uniform) => UsualColor(uniform, number => number <= 9);

    /// <summary>The number of a uniform's usual second colour within its set; -10 when it has none.</summary>
    public int LoadTeamColor2DefalutIndex(int uniform) =>
        teamColors.Rows(this) == null ? 0 : UsualColor(uniform, number => number > 9) - 10;

    /// <summary>
    /// Gives an empty array both without the table and without rows for the type, so callers can
    /// loop without a null check. ToArray keeps the index's own group out of their hands.
    /// </summary>
    public StatsColorData[] LoadStatsColorDatas(StatsColors.Types type) => statsColors.All(this, (int)type)?.ToArray() ?? [];

    /// <summary>
    /// Splits Idx into uniform and number: 1214 is number 14 of uniform 12. Among the rows with
    /// Default 1 in the wanted set the last one wins. Numbers up to 9 are first colours; 14 is a
    /// second colour, which LoadTeamColor2DefalutIndex turns into 4 by taking off 10. Without a
    /// match the 0 from here becomes its -10.
    /// </summary>
    private int UsualColor(int uniform, Predicate<int> isInSet) =>
        Array.FindLast(teamColors.Rows(this) ?? [], row => row.Idx / 100 == uniform && row.Default == 1 && isInSet(row.Idx % 100))
            ?.Idx % 100 ?? 0;

    /// <summary>
    /// Walks through the whole table at each call and collects the matches in a new list, which is
    /// empty when the table is missing. The null check comes first because the later tests read the
    /// row.
    /// </summary>
    private List<TooltipData> TipsOf(string condition, Func<TooltipData, bool> fits) =>
        [.. (LoadTooltipData() ?? []).Where(row => row != null && row.TooltipCondition == condition && fits(row))];

    private static string[]? WordsOf(ProhibitedWord[]? rows) => rows?.Select(row => row.ProhibitedText).ToArray();
}
