/*
 * Gives a test an HTTP server on a free local port and hands each request to the callback it was
 * made with. The constructor starts listening before it returns, so Address can be used at once,
 * and Dispose ends the serving loop.
 */
using System.Net;

namespace LateInnings.Tests;

/// <summary>An address of this machine at which a test answers.</summary>
public sealed class LocalServer : IDisposable
{
    private readonly HttpListener listener;

    public LocalServer(Action<HttpListenerContext> answer)
    {
        listener = Listen();
        // A listener prefix must end in a slash; it is cut off so that callers can append paths
        // that begin with one.
        Address = listener.Prefixes.Single().TrimEnd('/');
        _ = Serve(answer);
    }

    public string Address { get; }

    public void Dispose() => listener.Close();

    /// <summary>Takes the first port that nobody else has.</summary>
    private static HttpListener Listen()
    {
        while (true)
        {
            // Each try takes a new listener, and one that failed to start is closed before the
            // next draw.
            var listener = new HttpListener { Prefixes = { $"http://127.0.0.1:{Random.Shared.Next(20000, 60000)}/" } };
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException)
            {
                listener.Close();
            }
        }
    }

    private async Task Serve(Action<HttpListenerContext> answer)
    {
        try
        {
            while (true)
                answer(await listener.GetContextAsync());
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
