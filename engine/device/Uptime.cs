using System.Diagnostics;
using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>
/// A clock that also runs while the machine sleeps. The calendar would tell of sleep too, but whoever corrects it hasn't been
/// away.
/// </summary>
internal static partial class Uptime
{
    // As the systems number the clock that counts sleep.
    private const int OfLinux = 7, OfApple = 6;

    /// <summary>The clock that all programs use counts sleep as well, so there is no other one.</summary>
    public static bool IsCommonClock => OperatingSystem.IsWindows();

    /// <summary>Seconds since some moment.</summary>
    public static double Seconds =>
        !IsCommonClock && GetTime(OperatingSystem.IsLinux() ? OfLinux : OfApple, out var time) == 0
            ? time.Seconds + (time.Nanoseconds / 1e9)
            : Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Time time);

    private struct Time
    {
        public nint Seconds;
        public nint Nanoseconds;
    }
}
