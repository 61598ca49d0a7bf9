using System.Runtime.CompilerServices;

namespace LateInnings.Engine;

/// <summary>Something that a routine can wait for: another routine, a request, a scene, a bundle.</summary>
public interface IWaitFor
{
    bool IsOver { get; }
}

/// <summary>What a routine yields: how long it rests. The default value is one step.</summary>
public readonly struct Wait
{
    private Wait(WaitKind kind, double seconds = 0, object? subject = null)
    {
        Kind = kind;
        Amount = seconds;
        Subject = subject;
    }

    internal enum WaitKind : byte
    {
        Step,
        Seconds,
        RealSeconds,
        Condition,
        EndOfStep,
        Other,
    }

    /// <summary>Until the next step.</summary>
    public static Wait Step => default;

    /// <summary>Until layout and drawing order of this step are settled, once.</summary>
    public static Wait EndOfStep => new(WaitKind.EndOfStep);

    internal WaitKind Kind { get; }

    internal double Amount { get; }

    internal object? Subject { get; }

    public static implicit operator Wait(Routine routine) => For(routine);

    /// <summary>So many seconds of game time; ends on the first step at or past its time, never in this one.</summary>
    public static Wait Seconds(float seconds) => new(WaitKind.Seconds, seconds);

    /// <summary>So many seconds as other people feel them.</summary>
    public static Wait RealSeconds(float seconds) => new(WaitKind.RealSeconds, seconds);

    /// <summary>Until the condition, asked once a step, is true.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Condition, 0, condition);

    /// <summary>Until the condition is true or so many real seconds have passed, which the log tells.</summary>
    public static Wait Until(
        Func<bool> condition, float realSecondsAtMost, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var end = Clock.Real + realSecondsAtMost;
        return Until(() => condition() || IsLate(end, what));
    }

    /// <summary>Until a routine, a request or a load is over. A routine that is over already costs nothing.</summary>
    public static Wait For(IWaitFor other) => new(WaitKind.Other, 0, other);

    private static bool IsLate(double end, string what)
    {
        if (Clock.Real < end)
        {
            return false;
        }

        Log.Warn("waited in vain: " + what);
        return true;
    }
}
