namespace LateInnings.Play;

/// <summary>The days of a career. The game runs much faster than the clock, so all calendars are moved on.</summary>
internal sealed class Calendar(Walker walker)
{
    /// <summary>The hours at which he sits down, and how long he stays: longer the first time, with its lessons.</summary>
    private static readonly int[] s_hours = [8, 19];
    private static readonly TimeSpan s_sitting = TimeSpan.FromMinutes(30), s_firstSitting = TimeSpan.FromMinutes(45);

    private readonly DateTime _firstDay = NextMonday();
    private long _firstStep;

    /// <summary>Counted from 1, as the days are.</summary>
    public int Sitting { get; private set; }

    public int Day => ((Sitting - 1) / s_hours.Length) + 1;

    public bool IsMorning => (Sitting - 1) % s_hours.Length == 0;

    public bool IsSittingOver => Seated >= (Sitting == 1 ? s_firstSitting : s_sitting);

    public TimeSpan Seated => TimeSpan.FromSeconds((walker.Game.Steps - _firstStep) * (double)Clock.StepLength);

    public void BeginSitting()
    {
        (Sitting, _firstStep) = (Sitting + 1, walker.Game.Steps);
        KeepUp();
    }

    /// <summary>Lets as much time have passed as the steps would have taken in a window.</summary>
    public void KeepUp()
    {
        var now = _firstDay.AddDays(Day - 1).AddHours(s_hours[(Sitting - 1) % s_hours.Length]) + Seated;
        if (now - (DateTime.UtcNow + walker.Game.Shift) is { Ticks: > 0 } lag)
        {
            walker.Do($"later {lag}");
        }
    }

    /// <summary>Events and the arena go by weeks: all careers meet them alike.</summary>
    private static DateTime NextMonday() =>
        Enumerable.Range(1, 7).Select(static days => DateTime.UtcNow.Date.AddDays(days))
            .Single(static day => day.DayOfWeek == DayOfWeek.Monday);
}
