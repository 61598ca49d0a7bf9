using LateInnings.Services;

namespace LateInnings.Tests;

/// <summary>The services on free ports, with a folder of their own that outlives a kill.</summary>
public sealed class ServicesStand : IAsyncLifetime
{
    private static readonly HttpClient s_client = new();
    private readonly string _folder = Directory.CreateTempSubdirectory("services").FullName;

    public GameServices Services { get; private set; } = null!;

    public Task InitializeAsync() => Open();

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

    public Task<HttpResponseMessage> Get(string address) => s_client.GetAsync(address);

    public async Task<T> Read<T>(string address) =>
        JsonHelper.DeserializeObject<T>(await (await Get(address)).EnsureSuccessStatusCode().Content.ReadAsStringAsync())!;

    private async Task Open() =>
        Services = await GameServices.Start(new ServicesOptions { Folder = _folder, InformationPort = 0, NoticePort = 0 });
}
