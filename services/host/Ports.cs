using System.Net;
using System.Net.Sockets;

namespace LateInnings.Services;

internal static class Ports
{
    // A port of this machine answers at once. One that nobody has is refused only after two seconds on Windows.
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(0.3);

    public static bool IsFree(int port) => !IsAnswered(port) && CanBeOpened(port);

    /// <summary>Windows and macOS open a port here also while another program has it on all addresses.</summary>
    private static bool IsAnswered(int port)
    {
        using var client = new TcpClient();
        try
        {
            return client.ConnectAsync(IPAddress.Loopback, port).Wait(s_patience);
        }
        catch (AggregateException)
        {
            return false;
        }
    }

    private static bool CanBeOpened(int port)
    {
        try
        {
            using var listener = new TcpListener(IPAddress.Loopback, port);
            listener.Start();
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
