using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace LateInnings.Services;

/// <summary>All servers of the game in one process, reachable from this machine only unless told otherwise.</summary>
public sealed class GameServices : IAsyncDisposable
{
    private readonly WebApplication _app;
    private RequestDelegate _answer = null!;

    private GameServices(WebApplication app) => _app = app;

    public Addresses Addresses => _app.Services.GetRequiredService<Addresses>();

    public Desk Desk => _app.Services.GetRequiredService<Desk>();

    /// <exception cref="IOException">A port is taken, most often because the services run already.</exception>
    public static async Task<GameServices> Start(ServicesOptions options)
    {
        if (!Ports.IsFree(options.InformationPort))
        {
            throw new IOException($"port {options.InformationPort} is taken; most often the services are open already");
        }

        Directory.CreateDirectory(options.Folder);
        var store = new Store(Path.Combine(options.Folder, "accounts.db"));
        var state = ServerState.Read(store, DateTime.UtcNow);
        var port = options.Port > 0 ? options.Port : Ports.IsFree(state.Port) ? state.Port : 0;
        var trials = new TrialFile(Path.Combine(options.Folder, "trials.json"));
        var app = Build(store, trials, options.Listen, [options.InformationPort, options.NoticePort, port]);
        var services = new GameServices(app);
        app.Use(rest => services._answer = rest).UseRouting();
        Map(app);
        try
        {
            await app.StartAsync();
        }
        catch (Exception error)
        {
            await services.DisposeAsync();
            throw error is SocketException ? new IOException($"can't listen on {options.Listen}: {error.Message}", error) : error;
        }

        services.KeepAddresses(store, state);
        return services;
    }

    /// <summary>Answers a request that a tool of this process has made up, as if it had come through a port.</summary>
    public Task Answer(HttpContext context)
    {
        context.RequestServices = _app.Services;
        return _answer(context);
    }

    public async ValueTask DisposeAsync()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(2));
        await _app.StopAsync(patience.Token);
        await _app.DisposeAsync();
    }

    private static WebApplication Build(Store store, TrialFile trials, IPAddress listen, int[] ports)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore()
            .ConfigureKestrel(kestrel => Array.ForEach(ports, port => kestrel.Listen(listen, port)));

        // That the host can't start is told by its exception.
        builder.Logging.AddProvider(new HostLog()).AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        builder.Services.AddRoutingCore()
            .AddSingleton<IHostLifetime, OwnedByProgram>()
            .AddSingleton(_ => store)
            .AddSingleton(trials)
            .AddSingleton<ServiceClock>()
            .AddSingleton<Addresses>()
            .AddSingleton<GameTables>()
            .AddSingleton<ChestOdds>()
            .AddSingleton<ServiceInformation>()
            .AddSingleton<NoticeBoard>()
            .AddSingleton<Pages>()
            .AddSingleton<Desk>()
            .AddSingleton<IRelayDoor, RelayDoor>();
        RelayLine.Add(builder.Services);
        return builder.Build();
    }

    private static void Map(WebApplication app)
    {
        app.UseTrials();
        app.UseContent();
        app.Services.GetRequiredService<ServiceInformation>().Map(app);
        app.Services.GetRequiredService<NoticeBoard>().Map(app);
        app.Services.GetRequiredService<Pages>().Map(app);
        Partners.Map(app);
        RelayLine.Map(app);
        app.MapHub<ClanChatHub>("/clan/chat");
        GameServer.Map(new Routes(app, app.Services.GetRequiredService<Desk>()));
    }

    private void KeepAddresses(Store store, ServerState state)
    {
        var open = _app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.ToArray();
        Addresses.Set(open[0], open[1], open[2]);
        state.Port = new Uri(Addresses.Game).Port;
        state.Save(store);
    }
}
