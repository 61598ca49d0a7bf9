using System.Collections.Concurrent;
using System.Net;

namespace LateInnings.Tests.Start;

/// <summary>A server that answers what a test lays down for each path. Of all servers only the game server is missing.</summary>
public sealed class WebStand : IDisposable
{
    private readonly LocalServer server;
    private readonly ConcurrentDictionary<string, byte[]> files = [];
    private readonly ConcurrentQueue<string> fetched = [];

    public WebStand()
    {
        server = new LocalServer(Answer);
        GameConfig.ServiceAddress = Address;
        GameConfig.GameServerURL = "";
        GameConfig.AssetBundleUrl = Address + "/";
        foreach (var partner in (string[])[Partner.Identity, Partner.Accounts, Partner.Store, Partner.Ads])
            this[$"partners/{partner}"] = [];
    }

    public string Address => server.Address;

    public byte[] this[string path]
    {
        set => files[path] = value;
    }

    public void Remove(string path) => files.TryRemove(path, out _);

    /// <summary>The paths of the files that were fetched since the last question.</summary>
    public string[] TakeFetched()
    {
        var paths = fetched.Order().ToArray();
        fetched.Clear();
        return paths;
    }

    public void Dispose() => server.Dispose();

    private void Answer(HttpListenerContext request)
    {
        var path = request.Request.Url!.AbsolutePath[1..];
        var isThere = files.TryGetValue(path, out var file);
        request.Response.StatusCode = isThere ? 200 : 404;
        if (request.Request.HttpMethod == "GET")
        {
            fetched.Enqueue(path);
            request.Response.Close(file ?? [], willBlock: true);
            return;
        }
        request.Response.ContentLength64 = file?.Length ?? 0;
        request.Response.Close();
    }
}
