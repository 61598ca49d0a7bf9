namespace LateInnings;

/// <summary>
/// Writes the time that is left into its label, and tells once when there is none. It asks a clock, so it may sleep.
/// </summary>
public class Countdown : Component
{
    private const long Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    private Func<long>? left;
    private Action? over;
    private long shown;

    /// <summary>Another number of seconds is shown.</summary>
    public Signal<long> Ticked { get; } = new();

    public long SecondsLeft => Math.Max(0, left?.Invoke() ?? 0);

    public void Until(DateTime endUtc, Action? over = null) =>
        Follow(() => (long)Math.Ceiling((endUtc - Clock.Utc).TotalSeconds), over);

    public void Start(long seconds, Action? over = null) => Until(Clock.Utc.AddSeconds(seconds), over);

    /// <summary>For a time that somebody else counts.</summary>
    public void Follow(Func<long> secondsLeft, Action? over = null)
    {
        (left, this.over) = (secondsLeft, over);
        Write(SecondsLeft, isNew: true);
    }

    /// <summary>The text stays, and nobody is told.</summary>
    public void Stop() => (left, over) = (null, null);

    protected override void Step()
    {
        if (left == null)
            return;
        var seconds = SecondsLeft;
        if (seconds != shown)
            Write(seconds);
        if (seconds > 0 || over is not { } tell)
            return;
        over = null;
        tell();
    }

    /// <summary>The text ends after two units, so a long time keeps it for a minute or an hour.</summary>
    private static long Shortened(long seconds) =>
        seconds - (seconds >= Day ? seconds % Hour : seconds >= Hour ? seconds % Minute : 0);

    private void Write(long seconds, bool isNew = false)
    {
        if (isNew || Shortened(seconds) != Shortened(shown))
            Get<Label>()?.Text = GameConfig.GetChangeTimeToString(seconds, ignoreSecond: false);
        shown = seconds;
        Ticked.Send(seconds);
    }
}
