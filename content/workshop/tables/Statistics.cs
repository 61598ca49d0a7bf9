/*
 * Builds the rows for skill effects, for the names of a player's recorded figures, and for the
 * slots that say which figure each screen shows. Names and Slots share one numbering, batting 1 to
 * 19 and pitching 20 to 34, so the two counts and the constants for single figures have to change
 * together.
 */
namespace LateInnings.Workshop;

/// <summary>Statistics that skills change, and those that a player's record counts.</summary>
internal static class Statistics
{
    private const int Hitter = 1, Pitcher = 2, Summary = 1, Record = 2;

    // In the order of the record's texts: batting from 1, pitching from 20.
    private const int Hits = 3, BattingAverage = 4, OnBaseAndSlugging = 7, HomeRuns = 10, RunsBattedIn = 13, StolenBases = 16;
    private const int Wins = 20, Losses = 21, EarnedRunAverage = 22, Games = 23, InningsPitched = 26, StrikeOuts = 27;
    private const int BattingCount = 19, PitchingCount = 15;

    // One for the points of an ability and its rate; the last three are rates only.
    private static readonly string[] icons =
    [
        "Fielding", "Throwing", "Running", "Vision", "Contact", "Power", "Control", "Control", "Fastball", "Slider", "Curve",
        "Changeup", "Sinker", "Curve",
    ];

    /// <summary>
    /// Numbers up to 28 come in pairs with one icon, odd for points and even for the rate: 17 and
    /// 18 both give index 8, Fastball. 29 to 31 lie past the end of the icons and need cases of
    /// their own.
    /// </summary>
    public static IEnumerable<StatBaseData> Effects() => Enumerable.Range(1, 31).Select(idx => new StatBaseData
    {
        Idx = idx,
        NameId = Rows.Name("StatBaseData", idx),
        DescId = Rows.Desc("StatBaseData", idx),
        StatType = (short)(idx % 2 == 1 && idx <= 27 ? 1 : 2),
        IconTag = "Ui_Stat_" + idx switch { 29 => "Fielding", 30 => "Power", 31 => "Throwing", _ => icons[(idx - 1) / 2] },
    });

    public static IEnumerable<CardStatsBaseData> Names() =>
        Enumerable.Range(1, BattingCount + PitchingCount).Select(idx => new CardStatsBaseData
        {
            Idx = idx,
            NameId = Rows.Name("CardStatsBaseData", idx),
            DescId = Rows.Desc("CardStatsBaseData", idx),
            StatsType = (short)(idx <= BattingCount ? Hitter : Pitcher),
        });

    public static IEnumerable<CardStatsData> Slots()
    {
        (int Card, int Place, int[] Shown)[] screens =
        [
            (Hitter, Summary, [Hits, BattingAverage, OnBaseAndSlugging, HomeRuns, RunsBattedIn, StolenBases]),
            (Pitcher, Summary, [Wins, Losses, EarnedRunAverage, Games, InningsPitched, StrikeOuts]),
            (Hitter, Record, [.. Enumerable.Range(1, BattingCount)]),
            (Pitcher, Record, [.. Enumerable.Range(1 + BattingCount, PitchingCount)]),
        ];
        // Idx runs on through all four screens: summaries take 1 to 6 and 7 to 12, records 13 to
        // 31 and 32 to 46. A figure added to a summary renumbers the rows after it.
        return screens
            .SelectMany(screen => screen.Shown, (screen, statistic) => (screen.Card, screen.Place, Statistic: statistic))
            .Select((slot, i) => new CardStatsData
            {
                Idx = i + 1,
                CardType = (short)slot.Card,
                StatsIdx = slot.Statistic,
                UiType = (short)slot.Place,
            });
    }
}
