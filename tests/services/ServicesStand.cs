using System.Net;
using LateInnings.Services;

namespace LateInnings.Tests;

/// <summary>The services on free ports, with a folder of their own that outlives a kill.</summary>
public sealed class ServicesStand : IAsyncLifetime, IAsyncDisposable
{
    internal static readonly HttpClient Client = new(new SocketsHttpHandler { UseProxy = false });

    private readonly string _folder = Directory.CreateTempSubdirectory("services").FullName;

    /// <summary>A proxy that the environment names doesn't stand between the game and its servers.</summary>
    static ServicesStand() => HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:1");

    public GameServices Services { get; private set; } = null!;

    public Desk Desk => Services.Desk;

    public Task InitializeAsync() => Open();

    async ValueTask IAsyncDisposable.DisposeAsync() => await DisposeAsync();

    /// <summary>Opens other services on what these would leave behind if they were killed now.</summary>
    public async Task<ServicesStand> Kill()
    {
        var next = new ServicesStand();
        foreach (var file in Directory.GetFiles(_folder).Where(static file => !file.EndsWith("in-use", StringComparison.Ordinal)))
        {
            File.Copy(file, Path.Combine(next._folder, Path.GetFileName(file)));
        }

        await next.Open();
        return next;
    }

    public async Task DisposeAsync()
    {
        await Services.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Sets the trials; null ends them.</summary>
    public void Try(string? trials)
    {
        var file = Path.Combine(_folder, "trials.json");
        File.Delete(file);
        if (trials is not null)
        {
            File.WriteAllText(file, trials);
        }
    }

    public Task<HttpResponseMessage> Get(string address) => Client.GetAsync(address);

    public async Task<T> Read<T>(string address) =>
        JsonHelper.DeserializeObject<T>(await (await Get(address)).EnsureSuccessStatusCode().Content.ReadAsStringAsync())!;

    private async Task Open() =>
        Services = await GameServices.Start(new ServicesOptions { Folder = _folder, InformationPort = 0, NoticePort = 0 });
}
