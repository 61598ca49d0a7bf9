/*
 * Turns a compact table of parks into stadium rows and derives from them the situations in which
 * matches begin; modes and event games stand beside them. Row unpacks one park and asks OpensAt
 * for the threshold of the next one. Base yields a row for each park and then the survival arena,
 * a changed copy of the fifth, and Innings goes through Base again, so a change to a park reaches
 * both tables. The event games have one table of their own, from which both their goals and their
 * prizes are taken.
 */
namespace LateInnings.Workshop;

/// <summary>Stadiums, the innings a match can begin in, game modes and event games.</summary>
internal static class Stadiums
{
    /// <summary>
    /// Lies far outside the numbers of the parks, so it can never be passed to Row, which would
    /// look for a hundred and first park. Names and pictures of the arena go by it too.
    /// </summary>
    private const int Survival = 101;

    /// <summary>
    /// The strings are packed values that Row splits by position: Innings is first and last,
    /// Runners the occupied bases, Feet left, centre and right, Wind lowest speed, highest speed,
    /// main and side word. A missing part throws when the rows are built, not when this table is.
    /// </summary>
    private sealed record Park(
        int Opens, short Wins, short Loses, string Innings, byte Outs, string Runners, int LeadOff, string Feet, short Fence,
        string Wind, short Air, short Foul, short Friendly);

    // Trophies grow so that each stadium takes a little longer than the one before; a career in tests/play tells how long.
    // In the order of play. Runners are bases; the wind has its speeds, its main and its side word.
    private static readonly Park[] parks =
    [
        new(0, 30, 0, "9-12", 1, "1 3", 3, "305 380 305", 8, "0 2 south south", 0, 25, 0),
        new(120, 50, 8, "9-12", 1, "1 2", 5, "315 390 315", 8, "0 4 south west", 25, 35, 0),
        new(400, 60, 12, "9-12", 0, "1 2", 7, "325 396 330", 9, "2 6 west northwest", 50, 45, 4),
        new(880, 70, 15, "8-12", 1, "2 3", 1, "330 400 330", 10, "0 0 north north", 50, 55, 0),
        new(1600, 75, 18, "8-12", 1, "1 3", 3, "310 405 340", 12, "3 8 east southeast", 25, 65, 2),
        new(2480, 80, 20, "8-12", 0, "1 2", 5, "335 402 335", 10, "0 0 north north", 100, 50, 0),
        new(3600, 85, 22, "8-12", 0, "1 2", 7, "320 410 345", 14, "4 10 north northeast", 50, 82, 0),
        new(4960, 90, 24, "8-12", 0, "1 2", 1, "340 415 340", 12, "4 10 north east", 100, 85, 0),
    ];

    /// <summary>
    /// Stands in for the opening of a ninth stadium, so it becomes the trophy limit of the eighth.
    /// It must stay within a short, because Row casts it.
    /// </summary>
    private const int RoadEnds = 6560;

    /// <summary>
    /// Clockwise from north in steps of 45 degrees; Row turns the place in this array into an
    /// angle, so the order matters.
    /// </summary>
    private static readonly string[] compass =
        ["north", "northeast", "east", "southeast", "south", "southwest", "west", "northwest"];

    /// <summary>
    /// Stadium numbers, not places in parks. Innings gives three rows to a stadium listed here, and
    /// Row sets its flag for choosing.
    /// </summary>
    private static readonly int[] withChoiceOfInning = [Survival];

    /// <summary>Trophies that open a stadium; the end of the road for the one after the last.</summary>
    public static int OpensAt(int stadium) => stadium <= parks.Length ? parks[stadium - 1].Opens : RoadEnds;

    /// <summary>The survival arena comes last: whoever counts the player's own stadiums leaves the last row out.</summary>
    public static IEnumerable<StadiumBaseData> Base()
    {
        // Stadiums count from 1, as Row and OpensAt expect.
        for (var stadium = 1; stadium <= parks.Length; stadium++)
            yield return Row(stadium);
        // Row makes a new object each time, so the changes below leave the fifth stadium's own row
        // alone. What is not overwritten stays as it is there: the field, the wind, the innings
        // from 8 to 12 and the runners on first and third.
        var arena = Row(5);
        arena.Idx = Survival;
        arena.NameId = Rows.Name("StadiumBaseData", Survival);
        arena.PortraitTag = Rows.Picture("Stadium", Survival);
        // Nothing is paid or won in coins here. The zero outs also reach Innings, which uses them
        // for the seventh and eighth inning.
        arena.EntryFee = arena.WinGainCoin = arena.OutCount = 0;
        arena.UnlockTrophy = arena.MaxTrophy = arena.WinGainTrophy = arena.LoseLostTrophy = 0;
        // Row was called with 5, which is not in withChoiceOfInning, and so left this at 0; it has
        // to be set by hand.
        arena.IsActiveSelectInning = 1;
        yield return arena;
    }

    /// <summary>One situation for the first inning of each stadium, and three where the player may choose.</summary>
    public static IEnumerable<InningSelectData> Innings() =>
        from stadium in Base()
        from inning in withChoiceOfInning.Contains(stadium.Idx) ? [7, 8, 9] : new[] { (int)stadium.StartInning }
        select new InningSelectData
        {
            // The eight parks give one row each and the arena three, eleven in all. In the arena
            // the ninth inning begins with one out, the seventh and eighth with none; the runners
            // are the same in all three.
            StadiumIdx = stadium.Idx,
            InningIdx = (byte)inning,
            OutCount = withChoiceOfInning.Contains(stadium.Idx) && inning == 9 ? (byte)1 : stadium.OutCount,
            FirstBase = stadium.FirstBase,
            SecondBase = stadium.SecondBase,
            ThirdBase = stadium.ThirdBase,
        };

    /// <summary>Friend match and the three event games.</summary>
    public static IEnumerable<ModeSettingData> Modes() =>
    [
        new() { Idx = 1, ColorCode1 = "#4F97E8", ColorCode2 = "#184C9A", ViewOrder = 1 },
        new() { Idx = 2, ColorCode1 = "#FFB03A", ColorCode2 = "#C2410C", ViewOrder = 2 },
        new() { Idx = 3, ColorCode1 = "#5FD07A", ColorCode2 = "#14663F", ViewOrder = 3 },
        new() { Idx = 4, ColorCode1 = "#C47BF5", ColorCode2 = "#5B2BA6", ViewOrder = 4 },
    ];

    /// <summary>
    /// A game's number is its place here, from 1. Goals must be five and rise, since both methods
    /// below read them by position.
    /// </summary>
    private static readonly (int Stadium, int[] Goals)[] eventGames =
        [(1, [20, 40, 50, 60, 80]), (2, [40, 80, 120, 160, 200]), (4, [20, 40, 50, 70, 90])];

    /// <summary>
    /// Here Idx is the stadium and EventgameIdIdx the game, while in EventGamePrizes Idx is the
    /// game: the third game has 3 and 4 here, but Idx 3 and Stadium 4 there.
    /// </summary>
    public static IEnumerable<EventGameStandardData> EventGames() => eventGames.Select((game, i) => new EventGameStandardData
    {
        EventgameIdIdx = i + 1,
        Idx = game.Stadium,
        EventgameNameid = Rows.Name("EventGameStandardData", i + 1),
        Prizegoal1 = game.Goals[0],
        Prizegoal2 = game.Goals[1],
        Prizegoal3 = game.Goals[2],
        Prizegoal4 = game.Goals[3],
        Prizegoal5 = game.Goals[4],
    });

    /// <summary>
    /// Goals come from the same array as in EventGames, so the two tables cannot disagree.
    /// GoalPrizeCount has to match the number of goal and prize pairs filled in below.
    /// </summary>
    public static IEnumerable<EventGameBaseData> EventGamePrizes() => eventGames.Select((game, i) => new EventGameBaseData
    {
        Idx = i + 1,
        Stadium = game.Stadium,
        GoalPrizeCount = 5,
        Goal1Score = game.Goals[0],
        Goal1PrizeBagIdx = Chests.Mini,
        Goal2Score = game.Goals[1],
        Goal2PrizeBagIdx = Chests.Mini,
        Goal3Score = game.Goals[2],
        Goal3PrizeBagIdx = Chests.Big,
        Goal4Score = game.Goals[3],
        Goal4PrizeBagIdx = Chests.Giant,
        Goal5Score = game.Goals[4],
        Goal5PrizeBagIdx = Chests.Ultimate,
    });

    /// <summary>The best prize of an event game, as its chest holds it.</summary>
    public static IEnumerable<ClientEventGameRewardData> EventGamePreviews() => Chests.Rewards()
        .Where(reward => reward.ChestDataIdx == Chests.Ultimate && reward.Stadium > 0)
        .Select(reward => new ClientEventGameRewardData
        {
            RewardDataIdx = reward.ChestDataIdx,
            Stadium = reward.Stadium,
            CardQuantity = reward.CardQuantity,
            RareCardQuantity = reward.RareCharacterQuantity,
            EpicCharacterQuantity = reward.EpicCharacterQuantity,
            BatQuantity = reward.BatMin,
            BallQuantity = reward.BallMin,
        });

    /// <summary>
    /// Takes a stadium from 1 to the number of parks; anything else throws at the array.
    /// UnlockTrophy and MaxTrophy both hold the threshold of the next stadium: 120 for the first,
    /// 6560 for the last. Fee and winnings grow with the number, so the third costs 150 and pays
    /// 450.
    /// </summary>
    private static StadiumBaseData Row(int stadium)
    {
        var park = parks[stadium - 1];
        var innings = Numbers(park.Innings, '-');
        // The bases are looked up by number, so their order in the text does not matter: "1 3"
        // fills first and third.
        var runners = Numbers(park.Runners, ' ');
        var feet = Numbers(park.Feet, ' ');
        // The main word must be one of the compass, since its place gives the angle: "west" is at
        // 6, which makes 270. A misspelt word would be found at -1 and give -45 without an error.
        var wind = park.Wind.Split(' ');
        return new StadiumBaseData
        {
            Idx = stadium,
            NameId = Rows.Name("StadiumBaseData", stadium),
            UnlockTrophy = (short)OpensAt(stadium + 1),
            EntryFee = 50 * stadium,
            MaxTrophy = (short)OpensAt(stadium + 1),
            WinGainTrophy = park.Wins,
            LoseLostTrophy = park.Loses,
            WinGainCoin = 150 * stadium,
            WinGainClanToken = (short)stadium,
            StartInning = (byte)innings[0],
            EndInning = innings[1],
            OutCount = park.Outs,
            FirstBase = (byte)(runners.Contains(1) ? 1 : 0),
            SecondBase = (byte)(runners.Contains(2) ? 1 : 0),
            ThirdBase = (byte)(runners.Contains(3) ? 1 : 0),
            StartBattingIdx = park.LeadOff,
            FieldLeftsize = (short)feet[0],
            FieldCentersize = (short)feet[1],
            FieldRightsize = (short)feet[2],
            FieldFenceheight = park.Fence,
            WindConditionmin = short.Parse(wind[0]),
            WindConditionmax = short.Parse(wind[1]),
            WindMaindirection = wind[2],
            WindSidedirection = wind[3],
            WindIcondirection = (short)(45 * Array.IndexOf(compass, wind[2])),
            AirDensity = park.Air,
            FoulTerritory = park.Foul,
            FriendlyType = park.Friendly,
            PortraitTag = Rows.Picture("Stadium", stadium),
            IsActiveSelectInning = (short)(withChoiceOfInning.Contains(stadium) ? 1 : 0),
        };
    }

    /// <summary>
    /// Strict on purpose of its input: a doubled separator leaves an empty part, on which int.Parse
    /// throws.
    /// </summary>
    private static int[] Numbers(string text, char separator) => [.. text.Split(separator).Select(int.Parse)];
}
