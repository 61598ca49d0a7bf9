using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;

namespace LateInnings.Services;

internal static class Ports
{
    // A port of this machine answers at once. One that nobody has is refused only after two seconds on Windows.
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(0.3);

    /// <summary>Takes a port, and any free one for 0. It is never let go in between: another game may start at this moment.</summary>
    /// <param name="place">An address of this machine, and the port.</param>
    /// <param name="orAnother">Whether another port will do when this one can't be had.</param>
    public static Socket Open(IPEndPoint place, bool orAnother)
    {
        try
        {
            return Take(place);
        }
        catch (SocketException) when (orAnother)
        {
            return Open(new IPEndPoint(place.Address, 0), orAnother: false);
        }
        catch (SocketException error)
        {
            throw new IOException(
                error.SocketErrorCode == SocketError.AddressAlreadyInUse
                    ? $"port {place.Port} is taken: close the program that has it, most often an open game"
                    : $"can't listen on {place}: {error.Message}",
                error);
        }
    }

    private static Socket Take(IPEndPoint place)
    {
        if (place.Port > 0 && IsAnswered(place.Port))
        {
            throw new SocketException((int)SocketError.AddressAlreadyInUse);
        }

        var socket = SocketTransportOptions.CreateDefaultBoundListenSocket(place);
        try
        {
            // On Linux two can bind a port, and it belongs to the first who listens.
            socket.Listen();
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    /// <summary>Windows and macOS open a port here also while another program has it on all addresses.</summary>
    private static bool IsAnswered(int port)
    {
        using var client = new TcpClient();
        using var patience = new CancellationTokenSource(s_patience);
        try
        {
            client.ConnectAsync(IPAddress.Loopback, port, patience.Token).AsTask().Wait();
            return true;
        }
        catch (AggregateException)
        {
            return false;
        }
    }
}
