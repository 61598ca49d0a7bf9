using System.Globalization;
using LateInnings.Engine;

namespace LateInnings.Desktop;

/// <summary>Writes the log into the data folder, and its warnings and errors in short to the terminal.</summary>
internal static class LogFile
{
    private static readonly Lock s_lock = new();
    private static FileStream? s_claim;

    public static string Path => DataFolder.File("log.txt");

    /// <exception cref="InvalidOperationException">The data folder can't be written; the message is for the player.</exception>
    public static void Begin(string? dataFolder)
    {
        var file = Open(dataFolder);
        var repeats = new RepeatedErrors();
        Log.Writer = said =>
        {
            lock (s_lock)
            {
                if (repeats.Filter(said) is not { } line)
                {
                    return;
                }

                Write(file, $"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {line}");
                if (line.StartsWith("warning", StringComparison.Ordinal) || line.StartsWith("error", StringComparison.Ordinal))
                {
                    Log.WriteToTerminal(line.Split('\n')[0]);
                }
            }
        };
    }

    private static StreamWriter Open(string? dataFolder)
    {
        try
        {
            DataFolder.Path = dataFolder ?? DataFolder.Path;

            // Two games on the same files would undo each other's work.
            s_claim ??= DataFolder.Claim(DataFolder.Path) ?? throw new InvalidOperationException(
                $"Late Innings is running already with {DataFolder.Path}; --data names another folder for a second player");
            CheckFiles();
            return new StreamWriter(new FileStream(Path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite))
            {
                AutoFlush = true,
            };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new InvalidOperationException(
                $"Late Innings can't keep its files ({error.Message}); {DataFolder.AdviceFor(dataFolder)}", error);
        }
    }

    /// <summary>Without one of his files the player would begin as somebody else, or with other settings.</summary>
    private static void CheckFiles()
    {
        try
        {
            Array.ForEach(Directory.GetFiles(DataFolder.Path, "*.json"), static file => DataFolder.ReadPatiently(file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new InvalidOperationException(
                $"Late Innings can't open a file of yours ({error.Message}). Nothing is lost: start the game again when it is free",
                error);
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
