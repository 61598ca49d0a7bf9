/*
 * Sums up a finished career from the diary, the two weighings of memory and the paths requested.
 * Describe gives one row of a table whose head is Heading. Tell prints how often each deed was
 * done, works out all the aims, prints them and returns whether all hold. An aim is a pair of a
 * result and a sentence with its numbers, so a miss explains itself. Several aims need matches to
 * look at, so they rely on a career that has got through its stadiums.
 */
namespace LateInnings.Play;

/// <summary>Tells what came of a career, and holds it against what the tables are tuned for.</summary>
internal sealed class Verdict(Diary diary, MemoryGauge memory, List<string> requests)
{
    /// <summary>
    /// The columns follow the widths in Describe, so the two must be changed together.
    /// </summary>
    public const string Heading = "stadium  matches  won  drawn  lost  days  from day  team power  opponents   coins  gems";

    private const int FirstMatches = 10, Steepest = 3, LongestDrought = 4;
    private const double MostGrowth = 1.2;

    /// <summary>The line of a stadium that he has just left behind.</summary>
    public string Describe(int stadium)
    {
        var matches = diary.MatchesIn(stadium);
        // Matches are added as they are played, so the ends of the list are the first and the
        // last. A stadium without matches would throw here.
        var (first, last) = (matches[0], matches[^1]);
        // Both end days count: from day 3 to day 5 makes 3.
        return $"{stadium,7}  {matches.Count,7}  {Count(Outcome.Won),3}  {Count(Outcome.Drawn),5}  {Count(Outcome.Lost),4}  "
            + $"{last.Day - first.Day + 1,4}  {first.Day,8}  {first.Power,4:0} - {last.Power,-4:0} "
            + $"{matches.Average(static match => match.Against),10:0}  {Sight.Coins,6}  {Sight.Own.GetUserCash(),4}";

        int Count(Outcome outcome) => matches.Count(match => match.Outcome == outcome);
    }

    public bool Tell()
    {
        Console.WriteLine($"\n{string.Join(", ", Enum.GetValues<Deed>().Select(deed => $"{deed} {diary.CountOf(deed)}"))}");
        (bool Holds, string Text)[] aims =
            [Beginning(), FirstSitting(), Treats(), Fees(), Slope(), Memory(), Variety(), Fairness()];
        Console.WriteLine();
        foreach (var (holds, text) in aims)
        {
            Console.WriteLine($"{(holds ? "holds " : "MISSED")}  {text}");
        }

        // The aims have all been worked out and printed by now, so one miss doesn't hide another.
        return Array.TrueForAll(aims, static aim => aim.Holds);
    }

    private (bool, string) Beginning()
    {
        var wins = diary.Matches.Take(FirstMatches).Count(static match => match.Outcome == Outcome.Won);
        // Six wins are needed, and the bar stays there if he has played fewer than ten matches.
        return (wins > FirstMatches / 2, $"he wins most of his first {FirstMatches} matches: {wins}");
    }

    private (bool, string) FirstSitting()
    {
        // His last match in stadium 1 stands for the moment when the next one opens.
        var win = diary.MatchesIn(1)[^1];
        return (win.Sitting == 1,
            $"stadium 2 opens in his first sitting: {win.Seated.TotalMinutes:0} minutes into sitting {win.Sitting}");
    }

    private (bool, string) Treats()
    {
        var empty = diary.CountOf(Deed.EmptySitting);
        // An entry holds the running total of treats, which never falls, so matches with equal
        // totals lie between the same two treats. Totals of 5, 5, 5, 7, 7 give a longest wait of
        // 3.
        var drought = diary.Matches.CountBy(static match => match.Treats).Max(static run => run.Value);
        return (empty == 0 && drought <= LongestDrought,
            $"he has something to open, claim or level up at each sitting, and after {LongestDrought} matches at the latest: "
            + $"{empty} sittings began with nothing, the longest wait was {drought} matches");
    }

    /// <summary>
    /// Being short is only reported; the aim is missed when he stayed short.
    /// </summary>
    private (bool, string) Fees() => (diary.CountOf(Deed.FeeMissed) == 0,
        $"he can always come by the entry fee: he was short {diary.CountOf(Deed.FeeRaised)} times, "
        + $"and stayed so {diary.CountOf(Deed.FeeMissed)} times");

    private (bool, string) Slope()
    {
        // The last stadium is left out. The counts are doubles so that the ratios keep their
        // fractions.
        var counts = Enumerable.Range(1, Career.LastStadium - 1)
            .Select(stadium => (double)diary.MatchesIn(stadium).Count).ToList();
        // Pairs each stadium with the one before: counts of 10, 25 and 50 give 2.5 and 2, so the
        // steepest is 2.5.
        var steepest = counts.Skip(1).Zip(counts, static (next, before) => next / before).Max();
        return (steepest <= Steepest,
            $"no stadium takes over {Steepest} times the matches of the one before: {steepest:0.0} at most");
    }

    /// <summary>
    /// Needs exactly two weighings. From 500 to 590 megabytes is +18% and holds; with fewer
    /// weighings the aim is missed.
    /// </summary>
    private (bool, string) Memory() => memory.Holdings is [var early, var late]
        ? (late.Total <= early.Total * MostGrowth, $"memory grows by a fifth at most: {(late.Total / early.Total) - 1:+0%;-0%}")
        : (false, "memory grows by a fifth at most: the career was too short to tell");

    private (bool, string) Variety()
    {
        // The comparison follows the order in which Deed is declared, so moving a member there
        // changes what is asked of him.
        var missed = Enum.GetValues<Deed>().Where(deed => deed <= Deed.ArenaMatch && diary.CountOf(deed) == 0).ToList();
        return (missed.Count == 0,
            $"he gets to all that there is to do{(missed.Count > 0 ? ", but for " : "")}{string.Join(", ", missed)}");
    }

    private (bool, string) Fairness()
    {
        // One request under either path is enough to miss the aim.
        var unfair = requests.Where(static path => path.StartsWith("/dev/") || path.StartsWith("/purchase/")).ToList();
        return (unfair.Count == 0, $"he neither pays nor is given anything: {unfair.Count} such of {requests.Count} requests");
    }
}
