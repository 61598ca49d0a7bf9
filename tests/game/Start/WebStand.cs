/*
 * Runs a small HTTP server on the loopback address and points the game's service and bundle
 * addresses at it, leaving the game server's address empty. A test lays down bytes through the
 * indexer, the loop in Serve answers from that same dictionary, and TakeFetched empties the queue
 * of paths that the loop has noted. Wait steps the world while the loop answers in the background,
 * so what both sides touch lives in concurrent collections.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;

namespace LateInnings.Tests.Start;

/// <summary>A server that answers what a test lays down for each path. Of all servers only the game server is missing.</summary>
public sealed class WebStand : IDisposable
{
    private readonly HttpListener listener = new();
    private readonly ConcurrentDictionary<string, byte[]> files = [];
    private readonly ConcurrentQueue<string> asked = [];

    public WebStand()
    {
        Address = $"http://127.0.0.1:{Random.Shared.Next(20000, 60000)}";
        listener.Prefixes.Add(Address + "/");
        listener.Start();
        // The listener has to be started by now, since asking it for a request earlier throws.
        _ = Serve();
        GameConfig.ServiceAddress = Address;
        GameConfig.GameServerURL = "";
        GameConfig.AssetBundleUrl = Address + "/";
        // Empty entries make the partners' paths answer 200 without a body instead of 404.
        foreach (var partner in (string[])[Partner.Identity, Partner.Accounts, Partner.Store, Partner.Ads])
            this[$"partners/{partner}"] = [];
    }

    public string Address { get; }

    public byte[] this[string path]
    {
        set => files[path] = value;
    }

    public void Remove(string path) => files.TryRemove(path, out _);

    /// <summary>The paths of the files that were fetched since the last question.</summary>
    public string[] TakeFetched()
    {
        var fetched = asked.Order().ToArray();
        asked.Clear();
        return fetched;
    }

    public void Dispose() => listener.Close();

    /// <summary>Lets the game go on until something is true.</summary>
    public static void Wait(Func<bool> condition)
    {
        for (var tries = 0; !condition(); tries++)
        {
            Assert.True(tries < 1000, "it never came");
            Thread.Sleep(5);
            World.Current.Step();
        }
    }

    private async Task Serve()
    {
        try
        {
            while (true)
            {
                var request = await listener.GetContextAsync();
                // Keys have no leading slash: "/partners/x" is looked up as "partners/x".
                var path = request.Request.Url!.AbsolutePath[1..];
                var isThere = files.TryGetValue(path, out var file);
                request.Response.StatusCode = isThere ? 200 : 404;
                request.Response.ContentLength64 = file?.Length ?? 0;
                // Other methods, such as HEAD, get status and length only and don't count as
                // fetched; a GET for a missing path does count.
                if (request.Request.HttpMethod == "GET")
                {
                    asked.Enqueue(path);
                    await request.Response.OutputStream.WriteAsync(file ?? []);
                }
                request.Response.Close();
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
