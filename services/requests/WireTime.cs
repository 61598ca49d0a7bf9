using System.Globalization;

namespace LateInnings.Services;

/// <summary>Times as the game reads them: where it expects a text, world time without a zone.</summary>
internal static class WireTime
{
    public static string Text(DateTime time) => time.ToString("yyyy-MM-ddTHH:mm:ss", CultureInfo.InvariantCulture);

    public static string Text(DateTime? time) => time is { } some ? Text(some) : "";

    public static long Milliseconds(DateTime time) => (long)(time - DateTime.UnixEpoch).TotalMilliseconds;

    /// <summary>Seconds until a time, and 1 while the game would ask again for 0.</summary>
    public static int SecondsUntil(DateTime time, DateTime now) =>
        (int)Math.Clamp(Math.Ceiling((time - now).TotalSeconds), 1, int.MaxValue);

    public static DateTime Midnight(DateTime now) => now.Date.AddDays(1);
}
