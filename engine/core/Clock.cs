using System.Diagnostics;

namespace LateInnings.Engine;

/// <summary>
/// The clocks of the game. All of them stand still within a step. The play's own speed is a matter of the play:
/// game time times that factor, for its actors only.
/// </summary>
public static class Clock
{
    /// <summary>Length of a fixed step. Many rules count steps, so it never changes.</summary>
    public const float StepLength = 1f / 60f;

    private static Func<double>? s_realSource;
    private static Func<DateTime>? s_utcSource;
    private static TimeSpan s_localOffset;
    private static double s_slept;

    /// <summary>Number of the present step, from 1.</summary>
    public static long StepNumber { get; private set; }

    /// <summary>Game seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Game seconds that this step lasts: 0 while the game's time stands.</summary>
    public static float Step => StepLength * Scale;

    /// <summary>Speed of game time: 1, 0 for a standstill.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Seconds that other people feel: never scaled, never turned back.</summary>
    public static double Real { get; private set; }

    /// <summary>The calendar in world time.</summary>
    public static DateTime Utc { get; private set; } = DateTime.UtcNow;

    /// <summary>The calendar on the player's wall.</summary>
    public static DateTime Local => DateTime.SpecifyKind(Utc.ToLocalTime() + s_localOffset, DateTimeKind.Local);

    /// <summary>
    /// Lets real time follow the machine. Without it real time advances by a step each step, so that a game without a
    /// window ends alike however fast it runs.
    /// </summary>
    public static void FollowMachine()
    {
        var watch = Stopwatch.StartNew();
        var before = Real;
        s_realSource = () => before + watch.Elapsed.TotalSeconds;
    }

    /// <summary>Sets the calendar for tests; null returns to the machine's.</summary>
    public static void SetCalendar(Func<DateTime>? utc, TimeSpan localOffset = default)
    {
        s_utcSource = utc;
        s_localOffset = localOffset;
        ReadCalendar();
    }

    internal static void Reset()
    {
        StepNumber = 0;
        Now = 0;
        Real = 0;
        Scale = 1;
        s_realSource = null;
        s_slept = 0;
        SetCalendar(null);
    }

    internal static void Advance()
    {
        StepNumber++;
        Now += (double)Scale / 60;
        Real += s_realSource is null ? 1.0 / 60 : 0;
        ReadMachine();
    }

    /// <summary>Brings real time and calendar up to date, also between steps: in a break nobody takes any.</summary>
    internal static void ReadMachine()
    {
        ReadCalendar();
        if (s_realSource is { } source)
        {
            Real = Math.Max(Real, source() + s_slept);
        }
    }

    /// <summary>Counts a time in which the machine, and its clock with it, stood still.</summary>
    public static void Sleep(double seconds)
    {
        s_slept += seconds;
        if (s_realSource is null)
        {
            Real += seconds;
        }
    }

    private static void ReadCalendar() => Utc = s_utcSource?.Invoke() ?? DateTime.UtcNow;
}
