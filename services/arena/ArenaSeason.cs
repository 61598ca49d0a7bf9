namespace LateInnings.Services;

/// <summary>One week of the arena. Play ends shortly before the week does, so that it can be settled.</summary>
public readonly record struct ArenaSeason(Week Week)
{
    private static readonly TimeSpan s_settling = TimeSpan.FromMinutes(10);

    public int Number => Week.Number;

    /// <summary>No new match begins any more.</summary>
    public DateTime PlayEnds => SettledAt - s_settling;

    /// <summary>No match counts any more.</summary>
    public DateTime SettledAt => Week.End - s_settling;

    public static ArenaSeason At(DateTime now) => new(Week.At(now, DayOfWeek.Monday));

    public UltimateArenaSeason Describe(DateTime now) => new()
    {
        seasonId = Number,
        startTime = Week.Start,
        calculateTime = SettledAt,
        endTime = Week.End,
        isCalculate = now >= PlayEnds,
    };
}
