namespace LateInnings.Services;

/// <summary>A week that begins on some day at midnight, world time. Its number never comes again.</summary>
public readonly record struct Week(DateTime Start)
{
    public static readonly TimeSpan Length = TimeSpan.FromDays(7);

    public DateTime End => Start + Length;

    /// <summary>Weeks with the same first day follow each other by 1.</summary>
    public int Number => (int)((Start - DateTime.UnixEpoch) / Length);

    public Week Last => new(Start - Length);

    public static Week At(DateTime now, DayOfWeek firstDay) =>
        new(now.Date.AddDays(-(((int)now.DayOfWeek - (int)firstDay + 7) % 7)));
}
