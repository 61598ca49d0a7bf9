using LateInnings.Services;
using Microsoft.AspNetCore.Http;
using Newtonsoft.Json.Linq;

namespace LateInnings.Play;

/// <summary>The services of one road, on free ports that stay the same when they are stopped and opened again.</summary>
internal sealed class Servers : IDisposable
{
    private ServicesOptions _options;
    private GameServices? _services;
    private JObject _trials = [];

    public Servers(string folder)
    {
        _options = new ServicesOptions { Folder = folder, InformationPort = 0, NoticePort = 0 };
        Open();
        var addresses = _services!.Addresses;
        Address = addresses.Information;
        _options = _options with { InformationPort = new Uri(Address).Port, NoticePort = new Uri(addresses.Notices).Port };
    }

    public string Address { get; }

    public Desk Desk => Running.Desk;

    private GameServices Running => _services ?? throw new RoadFailure("the services are off");

    public Task Answer(HttpContext context) => Running.Answer(context);

    public void Open() => _services ??= GameServices.Start(_options).GetAwaiter().GetResult();

    public void Dispose()
    {
        _services?.DisposeAsync().AsTask().Wait();
        _services = null;
    }

    /// <summary>Sets the trials that are named and keeps the others; null takes one back.</summary>
    public void Try(JObject changes)
    {
        foreach (var (name, value) in changes)
        {
            _trials[name] = value;
        }

        _trials = new JObject(_trials.Properties().Where(static trial => trial.Value.Type != JTokenType.Null));
        DataFolder.Write(Path.Combine(_options.Folder, "trials.json"), _trials.ToString());
    }
}
