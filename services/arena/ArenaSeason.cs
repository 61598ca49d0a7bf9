namespace LateInnings.Services;

/// <summary>One week of the arena. Play ends shortly before the week does, so that it can be settled.</summary>
public readonly record struct ArenaSeason(Week Week)
{
    private static readonly TimeSpan s_settling = TimeSpan.FromMinutes(10);

    public int Number => Week.Number;

    public DateTime PlayEnds => Week.End - (2 * s_settling);

    public static ArenaSeason At(DateTime now) => new(Week.At(now, DayOfWeek.Monday));

    public UltimateArenaSeason Describe(DateTime now) => new()
    {
        seasonId = Number,
        startTime = Week.Start,
        calculateTime = Week.End - s_settling,
        endTime = Week.End,
        isCalculate = now >= PlayEnds,
    };
}
