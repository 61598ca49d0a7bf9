using System.Globalization;
using LateInnings.Engine;

namespace LateInnings.Desktop;

/// <summary>Writes the log into the data folder, and its warnings and errors in short to the terminal.</summary>
internal static class LogFile
{
    private static readonly Lock s_lock = new();

    public static string Path => DataFolder.File("log.txt");

    /// <exception cref="InvalidOperationException">The data folder can't be written; the message is for the player.</exception>
    public static void Begin(string? dataFolder)
    {
        var file = Open(dataFolder);
        Log.Writer = line =>
        {
            lock (s_lock)
            {
                Write(file, $"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {line}");
                if (line.StartsWith("warning", StringComparison.Ordinal) || line.StartsWith("error", StringComparison.Ordinal))
                {
                    Console.Error.WriteLine(line.Split('\n')[0]);
                }
            }
        };
    }

    private static StreamWriter Open(string? dataFolder)
    {
        try
        {
            DataFolder.Path = dataFolder ?? DataFolder.Path;
            return new StreamWriter(new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite))
            {
                AutoFlush = true,
            };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new InvalidOperationException(
                $"Late Innings can't keep its files ({error.Message}); --data names another folder for them", error);
        }
    }

    private static void Write(StreamWriter file, string line)
    {
        try
        {
            file.WriteLine(line);
        }
        catch (IOException)
        {
            // The disk is full. The game has more to lose than its log.
        }
    }
}
