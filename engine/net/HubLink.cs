using System.Net;
using Microsoft.AspNetCore.SignalR;
using Microsoft.AspNetCore.SignalR.Client;
using Microsoft.Extensions.DependencyInjection;

namespace LateInnings.Engine;

/// <summary>
/// A lasting connection over a web socket on which both sides call each other by name. Everything it tells arrives on the
/// game's own thread, in order.
/// </summary>
public sealed class HubLink
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(15);

    private readonly HubConnection _connection;
    private readonly World _world = World.Current;
    private Task _sending = Task.CompletedTask;
    private bool _isClosing;

    /// <param name="address">http or https address of the hub; a token may stand in its query.</param>
    /// <param name="reconnects">Tries again by itself when the connection is cut.</param>
    /// <param name="pulse">How often it pings, and after how long a silence it gives up; else as the protocol has it.</param>
    public HubLink(string address, bool reconnects = true, (TimeSpan Ping, TimeSpan Silence)? pulse = null)
    {
        // An address that makes no sense is a failed connection like any other.
        var builder = new HubConnectionBuilder().WithUrl(new Uri(address, UriKind.RelativeOrAbsolute), options =>
        {
            options.SkipNegotiation = true;
            options.Proxy = new WebProxy();
            options.Transports = Microsoft.AspNetCore.Http.Connections.HttpTransportType.WebSockets;
        });
        builder.Services.Configure<JsonHubProtocolOptions>(static options => Configure(options.PayloadSerializerOptions));
        if (reconnects)
        {
            builder.WithAutomaticReconnect();
        }

        if (pulse is var (ping, silence))
        {
            builder.WithKeepAliveInterval(ping).WithServerTimeout(silence);
        }

        _connection = builder.Build();
        _connection.Closed += error => Tell(() => Closed.Send(error?.Message ?? ""));
        _connection.Reconnecting += error => Tell(() => Reconnecting.Send(error?.Message ?? ""));
        _connection.Reconnected += _ => Tell(Reconnected.Send);
    }

    public Signal Connected { get; } = new();

    /// <summary>Tells why the connection could not be made. <see cref="Closed"/> follows.</summary>
    public Signal<string> Failed { get; } = new();

    /// <summary>Tells why it ended, empty when it was asked to.</summary>
    public Signal<string> Closed { get; } = new();

    public Signal<string> Reconnecting { get; } = new();

    public Signal Reconnected { get; } = new();

    /// <summary>Tells the name of every call that somebody listens to, before that one hears of it.</summary>
    public Signal<string> Received { get; } = new();

    public bool IsConnected => _connection.State == HubConnectionState.Connected;

    /// <summary>The rules for what travels: public fields, exact names, numbers also as texts.</summary>
    public static void Configure(System.Text.Json.JsonSerializerOptions options)
    {
        options.PropertyNamingPolicy = null;
        options.PropertyNameCaseInsensitive = true;
        options.IncludeFields = true;
        options.NumberHandling = System.Text.Json.Serialization.JsonNumberHandling.AllowReadingFromString;
    }

    public void Connect() => _ = _world.Meanwhile(async () =>
    {
        try
        {
            using var limit = new CancellationTokenSource(s_patience);
            await _connection.StartAsync(limit.Token).ConfigureAwait(false);
            await Tell(Connected.Send).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            await Tell(() => Failed.Send(error.Message)).ConfigureAwait(false);
            await Tell(() => Closed.Send(error.Message)).ConfigureAwait(false);
        }

        return IsConnected;
    });

    /// <summary>Ends the connection for good.</summary>
    public void Close()
    {
        if (!Interlocked.Exchange(ref _isClosing, true))
        {
            // Last words go out first, unless the line takes none.
            _ = Task.Run(async () =>
            {
                await Task.WhenAny(_sending, Task.Delay(TimeSpan.FromSeconds(1))).ConfigureAwait(false);
                await _connection.DisposeAsync().ConfigureAwait(false);
            });
        }
    }

    /// <summary>Listens to a call of the server with one argument.</summary>
    public void On<T>(string method, Action<T> handler) =>
        _connection.On<T>(method, value => Receive(method, () => handler(value)));

    public void On<T1, T2>(string method, Action<T1, T2> handler) =>
        _connection.On<T1, T2>(method, (first, second) => Receive(method, () => handler(first, second)));

    public void On<T1, T2, T3>(string method, Action<T1, T2, T3> handler) =>
        _connection.On<T1, T2, T3>(method, (first, second, third) => Receive(method, () => handler(first, second, third)));

    /// <summary>Calls the server without waiting, one call after the other; a failure is logged.</summary>
    public void Send(string method, params object?[] arguments) => _sending = SendAfter(_sending, method, arguments);

    /// <summary>Calls the server; a routine can wait for its answer.</summary>
    public HubCall<T> Ask<T>(string method, params object?[] arguments)
    {
        var call = new HubCall<T>();
        var asking = AskAfter(_sending, call, method, arguments);
        _ = _world.Meanwhile(() => asking.ContinueWith(_ => call));
        return call;
    }

    private async Task AskAfter<T>(Task before, HubCall<T> call, string method, object?[] arguments)
    {
        await before.ConfigureAwait(false);
        try
        {
            var answer = await _connection.InvokeCoreAsync<T>(method, arguments).ConfigureAwait(false);
            await Tell(() => call.Finish(answer, "")).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            await Tell(() => call.Finish(default, error.Message)).ConfigureAwait(false);
        }
    }

    private async Task SendAfter(Task before, string method, object?[] arguments)
    {
        await before.ConfigureAwait(false);
        try
        {
            await _connection.SendCoreAsync(method, arguments).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            Log.Warn($"{method} did not reach the hub: {error.Message}");
        }
    }

    private Task Receive(string method, Action handler) => Tell(() =>
    {
        Received.Send(method);
        handler();
    });

    private Task Tell(Action notice)
    {
        _world.Post(notice);
        return Task.CompletedTask;
    }
}

/// <summary>A call whose answer is awaited.</summary>
/// <typeparam name="T">What the server answers.</typeparam>
public sealed class HubCall<T> : IWaitFor
{
    public bool IsOver { get; private set; }

    public T? Answer { get; private set; }

    /// <summary>Why there is no answer, empty when there is one.</summary>
    public string Error { get; private set; } = "";

    public bool HasFailed => Error.Length > 0;

    internal void Finish(T? answer, string error) => (Answer, Error, IsOver) = (answer, error, true);
}
