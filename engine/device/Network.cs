using System.Net.Sockets;

namespace LateInnings.Engine;

/// <summary>
/// Whether there is a network: whether one of the game's own servers answers. Asked from time to time while somebody
/// wants to know.
/// </summary>
public static class Network
{
    private const int MillisecondsBetweenProbes = 2000;

    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(3);
    private static volatile bool s_isReachable = true;
    private static long s_nextProbe;
    private static int s_isProbing;

    /// <summary>Addresses of the configured servers. Without any the network counts as there.</summary>
    public static IReadOnlyList<string> Servers { get; set; } = [];

    public static bool IsReachable
    {
        get
        {
            if (Servers.Count == 0)
            {
                return true;
            }

            if (Environment.TickCount64 >= s_nextProbe && Interlocked.Exchange(ref s_isProbing, 1) == 0)
            {
                s_nextProbe = Environment.TickCount64 + MillisecondsBetweenProbes;
                _ = Probe([.. Servers]);
            }

            return s_isReachable;
        }
    }

    /// <summary>A server was just heard: no need to ask.</summary>
    internal static void Heard() => s_isReachable = true;

    private static async Task Probe(string[] servers)
    {
        var reachable = false;
        foreach (var server in servers)
        {
            reachable = reachable || await Answers(server).ConfigureAwait(false);
        }

        s_isReachable = reachable;
        Interlocked.Exchange(ref s_isProbing, 0);
    }

    private static async Task<bool> Answers(string server)
    {
        try
        {
            var address = new Uri(server);
            using var client = new TcpClient();
            using var limit = new CancellationTokenSource(s_patience);
            await client.ConnectAsync(address.Host, address.Port, limit.Token).ConfigureAwait(false);
            return true;
        }
        catch (Exception error) when (error is SocketException or OperationCanceledException or UriFormatException
            or ArgumentException)
        {
            return false;
        }
    }
}
