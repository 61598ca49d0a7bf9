namespace LateInnings.Engine;

/// <summary>Short lines for whoever looks after the program. Never shown to a player.</summary>
public static class Log
{
    private const string DetailMark = "detail: ";

    /// <summary>Where lines go. Replaced by tests and by the program's own log file.</summary>
    public static Action<string> Writer { get; set; } = WriteToTerminal;

    public static void Info(string text) => Writer(text);

    public static void Warn(string text) => Writer("warning: " + text);

    public static void Error(string what, Exception error) => Writer($"error: {what}: {error}");

    /// <summary>What one may want to look up later. A file keeps it, a terminal would hide the rest behind it.</summary>
    public static void Detail(string text) => Writer(DetailMark + text);

    /// <summary>Nobody's work fails for a line that can't be written: the program may have outlived its terminal.</summary>
    public static void WriteToTerminal(string line)
    {
        if (line.StartsWith(DetailMark, StringComparison.Ordinal))
        {
            return;
        }

        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal is gone, or the disk behind it is full.
        }
    }
}
