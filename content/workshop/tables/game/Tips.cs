namespace LateInnings.Workshop;

/// <summary>Tips, and the loading screens on which they appear.</summary>
internal static class Tips
{
    // Their texts and pictures go by these numbers.
    private const int Timing = 1, Aim = 2, Power = 3, Bunt = 4, Gauge = 5, Mix = 6, Corners = 7, Steal = 8, PickOff = 9;
    private const int LineUp = 10, Levels = 11, Rarity = 12, Skills = 13, Counters = 14, Bats = 15, Balls = 16;
    private const int Chests = 17, Missions = 18, Pass = 19, Road = 20, Wind = 21, Park = 22, Events = 23, Friends = 24;
    private const int Winning = 25, Strikes = 26, Bases = 27, LastHalf = 28, Arrows = 29;

    // The pages of the tip book, in reading order: first the game itself, for who has never seen it.
    private static readonly int[] pages =
    [
        Winning, Strikes, Bases, LastHalf, Timing, Aim, Power, Bunt, Gauge, Mix, Corners, Arrows, Steal, PickOff, LineUp, Levels, Rarity,
        Skills, Counters, Bats, Balls, Wind, Park, Chests, Missions, Pass, Road, Events, Friends,
    ];

    private static readonly int[] allStadiums = [1, 2, 3, 4, 5, 6, 7, 8, 101];

    // What helps in a situation. Each place shows two to four of them.
    private static readonly (string Situation, int[] Places, int[] Tips)[] situations =
    [
        ("ScenarioCastrelUse", [0], [Timing, Gauge]),
        ("ScenarioHittingLearn1", [0], [Timing, Aim]),
        ("ScenarioHittingLearn2", [0], [Aim, Power]),
        ("ScenarioHittingLearnLose", [0], [Timing, Levels]),
        ("ScenarioSmallHurdle", [0], [Power, Mix]),
        ("ScenarioSmallHurdleLose", [0], [Levels, Gauge]),
        ("ScenarioFirstLoseHurdle", [0], [Levels, LineUp]),
        ("ScenarioHurdleLoseCalmDown", [0], [Corners, Bunt]),
        ("ScenarioHurdleLoseUpgrade", [0], [Skills, Bats]),
        ("ScenarioHurdleLoseNoUpgrade", [0], [Levels, Chests]),
        ("ScenarioHurdleWinUpgrade", [0], [Road, Missions]),
        ("ScenarioHurdleWinNoUpgrade", [0], [Levels, Chests]),
        ("WhenStadiumTrophyZero", [1], [Winning, Strikes]),
        ("WhenStadiumEntry", allStadiums, [Wind, Park, Mix, Power, Steal, Corners, Counters, Bats, Balls, PickOff]),
        ("WhenStadiumWin", allStadiums, [Chests, Road, Missions, Pass, Friends, Rarity, Events]),
        ("WhenStadiumLose", allStadiums, [Levels, LineUp, Timing, Skills, Gauge, Counters, Bats]),
        ("WhenStadiumEnd", allStadiums, [Steal, Bunt, Corners, PickOff, Mix]),
        ("WhenFriendEntry", [1, 2, 3, 4, 5, 6, 7, 8], [Friends, Wind, Steal, Bunt, PickOff]),
        ("WhenEventEntry", [1, 2, 3], [Events, Power, Corners, Wind]),
        ("WhenEventEnd", [1, 2, 3], [Events, Missions, Pass]),
    ];

    public static IEnumerable<TooltipBaseData> Base() => pages.Order().Select(idx => new TooltipBaseData
    {
        Idx = idx,
        TitleTextKey = Rows.Name("TooltipBaseData", idx),
        // The guide of the minimap says the same.
        ContentsTextKey = idx == Arrows ? "Tutorial_Running" : Rows.Desc("TooltipBaseData", idx),
        Imagetag = $"Tip_{idx}",
        ViewOrder = Array.IndexOf(pages, idx) + 1,
    });

    /// <summary>Two tips for each place, in turn, so that neighbouring stadiums differ.</summary>
    public static IEnumerable<TooltipData> Appearances() => situations
        .SelectMany(situation => situation.Places.SelectMany((place, i) => Enumerable.Range(2 * i, 2)
            .Select(turn => (situation.Situation, Place: place, Tip: situation.Tips[turn % situation.Tips.Length]))))
        .Select((tip, i) => new TooltipData
        {
            Idx = i + 1,
            TooltipCondition = tip.Situation,
            ConditionValue = tip.Place,
            BaseRefid = tip.Tip,
            AppearancePer = 5000,
        });
}
