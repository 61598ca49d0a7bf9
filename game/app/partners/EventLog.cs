using System.Text;

namespace LateInnings;

/// <summary>
/// Stands in for the services that count what players do: each event becomes a line in the player's folder. Nobody's game
/// ends for it.
/// </summary>
public static class EventLog
{
    private const int MostBytes = 1_000_000;

    public static string File => DataFolder.File("events.log");

    public static void Add(string service, string name, params (string Name, string Value)[] values)
    {
        var line = JsonHelper.SerializeObject(new
        {
            Time = Clock.Utc,
            Service = service,
            Event = name,
            Values = values.ToDictionary(static value => value.Name, static value => value.Value),
        });
        try
        {
            using var file = new FileStream(File, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite);
            if (file.Length > MostBytes)
                file.SetLength(0);
            file.Seek(0, SeekOrigin.End);
            file.Write(Encoding.UTF8.GetBytes(line + "\n"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{name} isn't counted: {error.Message}");
        }
    }
}
