using System.Globalization;
using LateInnings.Engine;

namespace LateInnings.Desktop;

/// <summary>Writes the log into the data folder, and its warnings and errors in short to the terminal.</summary>
internal static class LogFile
{
    private static readonly Lock s_lock = new();

    public static string Path => DataFolder.File("log.txt");

    public static void Begin()
    {
        var stream = new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
        var file = new StreamWriter(stream) { AutoFlush = true };
        Log.Writer = line =>
        {
            lock (s_lock)
            {
                file.WriteLine($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {line}");
                if (line.StartsWith("warning", StringComparison.Ordinal) || line.StartsWith("error", StringComparison.Ordinal))
                {
                    Console.Error.WriteLine(line.Split('\n')[0]);
                }
            }
        };
    }
}
