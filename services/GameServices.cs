/*
 * Runs the information, notice and game servers as one web host on three ports, over one store of
 * accounts. Start opens the store, builds the host, maps the routes and only then listens, since
 * the real ports are known no sooner. KeepAddresses then publishes them and saves the game port
 * for the next start. Requests come in through a port or through Answer, and both take the same
 * pipeline. DisposeAsync ends it all.
 */
using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace LateInnings.Services;

/// <summary>All servers of the game in one process, reachable from this machine only unless told otherwise.</summary>
public sealed class GameServices : IAsyncDisposable
{
    private readonly WebApplication _app;
    private readonly string _folder;
    /// <summary>
    /// Set when the host builds its pipeline, which happens while it starts; Answer can't be used
    /// before.
    /// </summary>
    private RequestDelegate _answer = null!;

    private GameServices(WebApplication app, string folder) => (_app, _folder) = (app, folder);

    public Addresses Addresses => _app.Services.GetRequiredService<Addresses>();

    public Desk Desk => _app.Services.GetRequiredService<Desk>();

    /// <exception cref="AccountsInUseException">Another program has the accounts open.</exception>
    /// <exception cref="IOException">They can't open; the message says what is in the way.</exception>
    public static async Task<GameServices> Start(ServicesOptions options)
    {
        var store = OpenStore(options.Folder);
        try
        {
            // Somebody who was killed has left it.
            OpenServers.Forget(options.Folder);
            // Awaited here, not just returned, so that a failure while opening still reaches the
            // catch and the store is closed.
            return await Open(store, options);
        }
        catch (Exception error)
        {
            store.Dispose();
            throw error is SqliteException
                ? new IOException($"the accounts in {options.Folder} can't be used: {error.Message}", error)
                : error;
        }
    }

    private static Store OpenStore(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"the accounts can't be kept ({error.Message}); {DataFolder.AdviceFor(folder)}", error);
        }

        return new Store(folder);
    }

    private static async Task<GameServices> Open(Store store, ServicesOptions options)
    {
        var state = ServerState.Read(store, DateTime.UtcNow);
        var trials = new TrialFile(Path.Combine(options.Folder, "trials.json"));
        // A port named in the options wins; otherwise the one saved by the last run is tried
        // first, so that the game's address tends to stay the same.
        var app = Build(store, trials, options, options.Port > 0 ? options.Port : state.Port);
        var services = new GameServices(app, options.Folder);
        // Takes hold of the rest of the pipeline and adds nothing to it. UseRouting has to be
        // called behind it: the framework would otherwise put routing in front, and a request
        // given to Answer would find no endpoint.
        app.Use(rest => services._answer = rest).UseRouting();
        Map(app);
        try
        {
            await app.StartAsync();
            services.KeepAddresses(store, state);
            return services;
        }
        catch
        {
            await services.DisposeAsync();
            throw;
        }
    }

    /// <summary>Answers a request that a tool of this process has made up, as if it had come through a port.</summary>
    public Task Answer(HttpContext context)
    {
        // A made-up request has no scope of its own, so its services come straight from the host's
        // container.
        context.RequestServices = _app.Services;
        return _answer(context);
    }

    public async ValueTask DisposeAsync()
    {
        OpenServers.Forget(_folder);
        // Requests still running get two seconds to finish before the host stops waiting for them.
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(2));
        await _app.StopAsync(patience.Token);
        await _app.DisposeAsync();
    }

    /// <param name="gamePort">The game server's; unless the options name it, another will do.</param>
    private static WebApplication Build(Store store, TrialFile trials, ServicesOptions options, int gamePort)
    {
        var listen = options.Listen;
        // KeepAddresses reads the bound addresses by position, so this order must match the one
        // there.
        int[] ports = [options.InformationPort, options.NoticePort, gamePort];
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore()
            .ConfigureKestrel(kestrel =>
            {
                Array.ForEach(ports, port => kestrel.Listen(listen, port));
                // One particular outside address leaves loopback uncovered, so the first two ports
                // are opened there as well, which makes 3 + 2 = 5 addresses. Loopback and the
                // any-addresses stay at 3; a second listener would clash with them.
                if (!listen.Equals(IPAddress.Loopback) && !listen.Equals(IPAddress.Any) && !listen.Equals(IPAddress.IPv6Any))
                {
                    // The host's own game asks here.
                    Array.ForEach(ports[..2], port => kestrel.Listen(IPAddress.Loopback, port));
                }
            });

        // That the host can't start is told by its exception.
        builder.Logging.AddProvider(new HostLog()).AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        builder.Services.Configure<SocketTransportOptions>(sockets => sockets.CreateBoundListenSocket = OpenPort)
            .AddRoutingCore()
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

        Socket OpenPort(EndPoint place)
        {
            var wanted = (IPEndPoint)place;
            // With Port 0 in the options, a taken game port gives way to another, while the other
            // two ports do so only under TakesOtherPorts. A game port named in the options is held
            // to in the same way.
            return Ports.Open(wanted, orAnother: options.TakesOtherPorts || (wanted.Port == gamePort && options.Port == 0));
        }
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

        // Those of this machine alone come last, where there are any.
        var own = open.Length > 3 ? open[3..] : open;
        // With five addresses, own is the last two, information and notice on loopback; with
        // three, its first two are the same pair. Only their ports are noted.
        new OpenServers(new Uri(own[0]).Port, new Uri(own[1]).Port).Note(_folder);
        state.Port = new Uri(Addresses.Game).Port;
        state.Save(store);
    }
}
