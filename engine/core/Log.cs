namespace LateInnings.Engine;

/// <summary>Short lines for whoever looks after the program. Never shown to a player.</summary>
public static class Log
{
    /// <summary>Where lines go. Replaced by tests and by the program's own log file.</summary>
    public static Action<string> Writer { get; set; } = line => Console.Error.WriteLine(line);

    public static void Info(string text) => Writer(text);

    public static void Warn(string text) => Writer("warning: " + text);

    public static void Error(string what, Exception error) => Writer($"error: {what}: {error}");
}
