using System.Collections.Concurrent;
using baseballplay;

// Worlds and clocks are one for each process, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace LateInnings.Earlier;

/// <summary>Fails a test during which an error was logged, or a picture, motion or layout was asked for in vain.</summary>
public abstract class DriverStand : IDisposable
{
    private readonly ConcurrentQueue<string> complaints = new();

    protected DriverStand() => Log.Writer = line =>
    {
        if (line.StartsWith("error", StringComparison.Ordinal) || line.Contains("there is no") || line.Contains("has no"))
            complaints.Enqueue(line);
    };

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Assert.True(complaints.IsEmpty, string.Join('\n', complaints.Distinct().Take(5)));
    }

    protected static string? Motion(Figure figure) => figure.State.Playing(0)?.Motion.Name;

    /// <summary>What would go to the other player if one were there meanwhile, as "code:value".</summary>
    protected static List<string> SentWhile(Action touches)
    {
        var sent = new List<string>();
        MainManager.Photon.Relay.Sending.Add(message => sent.Add($"{message.Code}:{message.Value}"));
        Mode.bPvpModeOrvane = true;
        touches();
        Mode.bPvpModeOrvane = false;
        MainManager.Photon.Relay.Sending.Clear();
        return sent;
    }
}
