namespace LateInnings.Season;

/// <summary>What is counted in a match.</summary>
internal enum Count
{
    Halves, Steps, Pitches, Runs,
    Appearances, StrikeOuts, Walks, Singles, Doubles, Triples, HomeRuns, InPlay, Errors,
    Grounders, GrounderOuts, Flies, FlyOuts, OutOfReach, OutOfReachOuts,
    DoublePlayChances, DoublePlays, Steals, StealsOut, PickOffs, PickOffsOut, WildPitches,
    Wins, Losses, Draws,
    PopUps, MiddleFlies, MiddleFlyHits, FenceBalls, HomeRunMetres, LongHomeRuns,

    // For each intention: how often it was had, and how often it came true.
    Meant, CameTrue = Meant + Intention.Feat + 1, End = CameTrue + Intention.Feat + 1,
}

/// <summary>Sums of one side in a match, or of a whole season.</summary>
internal sealed class Tally
{
    public long[] Values { get; init; } = new long[(int)Count.End];

    public long this[Count count]
    {
        get => Values[(int)count];
        set => Values[(int)count] = value;
    }

    public static Tally Sum(IEnumerable<Tally> parts)
    {
        var sum = new Tally();
        foreach (var part in parts)
        {
            for (var index = 0; index < sum.Values.Length; index++)
                sum.Values[index] += part.Values[index];
        }

        return sum;
    }
}
