/*
 * Builds three tables: the effects that skills can have, the names of the statistics in a player's
 * record, and the slots in which cards show them. Names and Slots share one numbering, batting
 * first and pitching after it, and Slots refers to the rows of Names by it. Effects has a
 * numbering of its own, taken from the order of its two arrays.
 */
namespace LateInnings.Workshop;

/// <summary>Statistics that skills change, and those that a player's record counts.</summary>
internal static class Statistics
{
    /// <summary>
    /// Two pairs that share the values 1 and 2: the first says whose card it is, the second which
    /// screen.
    /// </summary>
    private const int Hitter = 1, Pitcher = 2, Summary = 1, Record = 2;

    // In the order of the record's texts: batting from 1, pitching from 20.
    private const int Hits = 3, BattingAverage = 4, OnBaseAndSlugging = 7, HomeRuns = 10, RunsBattedIn = 13, StolenBases = 16;
    /// <summary>
    /// These start right after the batting numbers, so they must move if BattingCount changes.
    /// </summary>
    private const int Wins = 20, Losses = 21, EarnedRunAverage = 22, Games = 23, InningsPitched = 26, StrikeOuts = 27;
    /// <summary>
    /// Together 34 rows: 1 to 19 are batting, 20 to 34 pitching.
    /// </summary>
    private const int BattingCount = 19, PitchingCount = 15;

    // Each has a row for its points and one for its rate. The cards have names, texts and pictures for all but two.
    private static readonly string[] abilities =
    [
        "Fielding", "Throwing", "Running", "Vision", "Contact", "Power", "Control", "PickOff", "Fastball", "Slider", "Curve",
        "Changeup", "Sinker", "Break",
    ];

    // Rates only: the other side's errors, the speed of batted balls and of throws.
    private static readonly string[] rates = ["Fielding", "Power", "Throwing"];

    /// <summary>
    /// Each ability takes two numbers, an odd one for points and an even one for its rate: Fielding
    /// has 1 and 2, Break 27 and 28, and the three extra rates follow as 29 to 31. PickOff and
    /// Break have no text on the cards, so both their rows share the one under the odd number, 15
    /// for PickOff.
    /// </summary>
    public static IEnumerable<StatBaseData> Effects() =>
    [
        .. abilities.SelectMany((ability, i) => new[] { 1, 2 }.Select(type => new StatBaseData
        {
            Idx = 2 * i + type,
            NameId = ability == "PickOff" ? "Ingame.PickOff" : "StatName." + ability,
            DescId = ability is "PickOff" or "Break" ? Rows.Desc("StatBaseData", 2 * i + 1) : "PlayerCardStatDesc." + ability,
            StatType = (short)type,
            IconTag = "Ui_Stat_" + ability switch { "PickOff" => "Control", "Break" => "Curve", _ => ability },
        })),
        .. rates.Select((icon, i) => new StatBaseData
        {
            Idx = 2 * abilities.Length + i + 1,
            NameId = Rows.Name("StatBaseData", 2 * abilities.Length + i + 1),
            DescId = Rows.Desc("StatBaseData", 2 * abilities.Length + i + 1),
            StatType = 2,
            IconTag = "Ui_Stat_" + icon,
        }),
    ];

    public static IEnumerable<CardStatsBaseData> Names() =>
        Enumerable.Range(1, BattingCount + PitchingCount).Select(idx => new CardStatsBaseData
        {
            Idx = idx,
            NameId = Rows.Name("CardStatsBaseData", idx),
            DescId = Rows.Desc("CardStatsBaseData", idx),
            StatsType = (short)(idx <= BattingCount ? Hitter : Pitcher),
        });

    /// <summary>
    /// Idx runs on across the screens: the summaries take 1 to 12, the batting record 13 to 31 and
    /// the pitching record 32 to 46. The order within a list is therefore the order of the rows.
    /// </summary>
    public static IEnumerable<CardStatsData> Slots()
    {
        (int Card, int Place, int[] Shown)[] screens =
        [
            (Hitter, Summary, [Hits, BattingAverage, OnBaseAndSlugging, HomeRuns, RunsBattedIn, StolenBases]),
            (Pitcher, Summary, [Wins, Losses, EarnedRunAverage, Games, InningsPitched, StrikeOuts]),
            (Hitter, Record, [.. Enumerable.Range(1, BattingCount)]),
            (Pitcher, Record, [.. Enumerable.Range(1 + BattingCount, PitchingCount)]),
        ];
        // Flattened first and numbered afterwards; numbering inside each screen would begin at 1
        // again and give duplicates.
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
