/*
 * Turns the results of a season into text on the console: notes of what went wrong, a table of
 * rates, wins by strength of cards, and how often intentions came true. All figures come from
 * adding up the tallies of the sides and only then dividing, so a long match weighs more than a
 * short one. Row holds the recipe for each line of the table, and PrintTable applies it to a
 * column's sum, so a new line needs only a new entry in Row.All.
 */
namespace LateInnings.Season;

/// <summary>What a fan would ask about a season, and first what went wrong in it.</summary>
internal static class Report
{
    private const int Examples = 3, LinesOfError = 3;

    public static void Print(MatchResult[] results, TimeSpan time)
    {
        var all = Both(results);
        // A second has 60 steps. The scorer gives each step to one side only, so the sum over both
        // sides counts it once: 18000 steps are 300 s, and if they took 3 s the season ran 100
        // times faster than watched.
        var watched = TimeSpan.FromSeconds((double)all[Count.Steps] / 60);
        Console.WriteLine($"{results.Length} matches, {all[Count.Halves]} half innings, in {time.TotalSeconds:0} s: " +
            $"{watched / time:0} times faster than watched");
        PrintNotes(results);
        PrintTable(results);
        PrintWins(results);
        PrintIntentions(all);
    }

    private static void PrintIntentions(Tally all)
    {
        // The first value of Intention is skipped, so it gets no line of its own.
        foreach (var meant in Enum.GetValues<Intention>().Skip(1))
        {
            // The counters for intentions lie in two blocks of Count, found by adding the
            // intention's number to Meant or CameTrue. An intention nobody had is passed over,
            // which also avoids a division by zero. The percentage is rounded down: 2 of 3 gives
            // 66.
            if (all[Count.Meant + (int)meant] is > 0 and var balls)
                Console.WriteLine(
                    $"Of {balls} balls meant as {meant}, {100 * all[Count.CameTrue + (int)meant] / balls} % came true");
        }
    }

    private static void PrintNotes(MatchResult[] results)
    {
        // Notes are grouped by their exact text, so a text that holds a number or name of its own
        // match would stand alone. The most frequent come first.
        var notes = results.SelectMany(static result => result.Notes).GroupBy(static note => note.Text)
            .OrderByDescending(static group => group.Count());
        Console.WriteLine(notes.Any() ? "What went wrong:" : "Nothing went wrong.");
        foreach (var group in notes)
        {
            // Only the first lines of a long error are kept, and joined into one, so that each
            // group takes a single row.
            var text = string.Join("", group.Key.Split('\n').Take(LinesOfError));
            var places = group.Take(Examples).Select(static note => note.Place);
            Console.WriteLine($"{group.Count(),7} × {text} ({string.Join(", ", places)})");
        }
    }

    private static void PrintTable(MatchResult[] results)
    {
        // Sides[0] is the player and Sides[1] the bot. The columns for all and for the stadiums
        // add both sides up.
        var columns = new List<(string Title, Tally Sum)>
        {
            ("all", Both(results)),
            ("player", Tally.Sum(results.Select(static result => result.Sides[0]))),
            ("bot", Tally.Sum(results.Select(static result => result.Sides[1]))),
        };
        foreach (var group in By(results, static plan => plan.Stadium))
            columns.Add(($"st. {group.Key}", Both(group)));
        Console.WriteLine();
        Console.WriteLine($"{"",-36}{string.Concat(columns.Select(static column => $"{column.Title,8}"))}");
        foreach (var row in Row.All)
            Console.WriteLine($"{row.Title,-36}{string.Concat(columns.Select(column => $"{row.Value(column.Sum),8:0.00}"))}");
    }

    /// <summary>
    /// Reads the player's side only, because the scorer writes the outcome of a match there and
    /// leaves the bot's counters for it at zero.
    /// </summary>
    private static void PrintWins(MatchResult[] results)
    {
        Console.WriteLine();
        foreach (var group in By(results, static plan => plan.Lead))
        {
            var sum = Tally.Sum(group.Select(static result => result.Sides[0]));
            // Only the sign of Lead chooses the words, while the groups are made by its value:
            // leads of 1 and 2 would give two lines with the same words.
            var cards = group.Key switch { < 0 => "the stadium before", 0 => "the same stadium", _ => "the next stadium" };
            var (won, lost, drawn) = (sum[Count.Wins], sum[Count.Losses], sum[Count.Draws]);
            Console.WriteLine($"With cards of {cards} the player won {won}, lost {lost}, drew {drawn}");
        }
    }

    private static Tally Both(IEnumerable<MatchResult> results) => Tally.Sum(results.SelectMany(static result => result.Sides));

    private static IEnumerable<IGrouping<int, MatchResult>> By(MatchResult[] results, Func<MatchPlan, int> key) =>
        results.GroupBy(result => key(result.Plan)).OrderBy(static group => group.Key);

    /// <summary>A line of the table: one count over others, times a factor.</summary>
    private sealed record Row(string Title, double Factor, Count[] Part, Count[] Whole)
    {
        /// <summary>
        /// Must stay above All: static fields are set in the order of the text, and below it the
        /// row for hits would be built with null.
        /// </summary>
        private static readonly Count[] hits = [Count.Singles, Count.Doubles, Count.Triples];

        public static Row[] All { get; } =
        [
            Share("of 100 at the plate: strike-outs", Count.StrikeOuts, Count.Appearances),
            Share("  walks", Count.Walks, Count.Appearances),
            Share("  singles", Count.Singles, Count.Appearances),
            Share("  doubles", Count.Doubles, Count.Appearances),
            Share("  triples", Count.Triples, Count.Appearances),
            Share("  home runs", Count.HomeRuns, Count.Appearances),
            new("hits per ball in play", 1, hits, [Count.InPlay]),
            Share("of 100 balls in play: errors", Count.Errors, Count.InPlay),
            Share("  infield grounders", Count.Grounders, Count.InPlay),
            Share("  flies within reach", Count.Flies, Count.InPlay),
            Share("  pop-ups above 50°", Count.PopUps, Count.InPlay),
            Share("  off the fence", Count.FenceBalls, Count.InPlay),
            Share("of 100 flies at 25° to 50°: hits", Count.MiddleFlyHits, Count.MiddleFlies),
            new("metres of a home run", 1, [Count.HomeRunMetres], [Count.HomeRuns]),
            Share("of 100 home runs: beyond 160 m", Count.LongHomeRuns, Count.HomeRuns),
            Share("of 100 infield grounders: outs", Count.GrounderOuts, Count.Grounders),
            Share("of 100 flies within reach: outs", Count.FlyOuts, Count.Flies),
            Share("of 100 other balls: outs", Count.OutOfReachOuts, Count.OutOfReach),
            Share("of 100 double play chances: taken", Count.DoublePlays, Count.DoublePlayChances),
            new("steals tried in 100 half innings", 100, [Count.Steals, Count.StealsOut], [Count.Halves]),
            new("of 100 steals: safe", 100, [Count.Steals], [Count.Steals, Count.StealsOut]),
            new("pick-offs in 100 half innings", 100, [Count.PickOffs, Count.PickOffsOut], [Count.Halves]),
            new("of 100 pick-offs: outs", 100, [Count.PickOffsOut], [Count.PickOffs, Count.PickOffsOut]),
            Share("wild pitches in 100 half innings", Count.WildPitches, Count.Halves),
            new("runs a half inning", 1, [Count.Runs], [Count.Halves]),
            new("pitches a half inning", 1, [Count.Pitches], [Count.Halves]),
            new("seconds a half inning", 1.0 / 60, [Count.Steps], [Count.Halves]),
        ];

        /// <summary>
        /// Adds up the counts on each side of the fraction before dividing. With 30 steals and 10
        /// runners caught, the row of safe steals gives 100 * 30 / (30 + 10) = 75. Where nothing
        /// was counted in the whole, the answer is 0 and not NaN, so a 0 in the table can also mean
        /// that there was no chance.
        /// </summary>
        public double Value(Tally sum)
        {
            var whole = Whole.Sum(count => sum[count]);
            return whole == 0 ? 0 : Factor * Part.Sum(count => sum[count]) / whole;
        }

        /// <summary>
        /// The common case, one count in a hundred of another: 45 singles in 200 appearances give
        /// 22.50.
        /// </summary>
        private static Row Share(string title, Count part, Count whole) => new(title, 100, [part], [whole]);
    }
}
