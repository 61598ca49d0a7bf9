/*
 * Ties a WebSocket connection to an account and can hold up its bytes for a trial. The middleware
 * from Map runs before the hub: it identifies the token, then puts a RelayLine in place of the
 * request's upgrade feature, so the WebSocket is opened through UpgradeAsync and may get a
 * HeldStream. The same object lies in the request's Items, where Of finds it for RelayHub, which
 * reads Account and sets Seat. AwaitVoice uses both to decide when bytes may pass.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.SignalR;
using Microsoft.Extensions.DependencyInjection;

namespace LateInnings.Services;

/// <summary>A player's connection to the relay: whose it is, and how a trial makes it fall silent, pings and all.</summary>
public sealed class RelayLine(long account, IHttpUpgradeFeature upgrade, TrialFile trials) : IHttpUpgradeFeature
{
    private const string Path = "/relay";

    /// <summary>0 for somebody whom the game server doesn't know.</summary>
    public long Account => account;

    /// <summary>His number in his room, once he has one.</summary>
    public int Seat { get; set; }

    public bool IsUpgradableRequest => upgrade.IsUpgradableRequest;

    /// <summary>
    /// The rooms are a singleton because hub objects come and go with each call. SignalR pings
    /// after PingTime and drops a client it hasn't heard from for LongestSilence.
    /// </summary>
    public static void Add(IServiceCollection services) => services.AddSingleton<RelayRooms>().AddSignalR()
        .AddJsonProtocol(static options => HubLink.Configure(options.PayloadSerializerOptions))
        .AddHubOptions<RelayHub>(static options =>
            (options.KeepAliveInterval, options.ClientTimeoutInterval) = (Relay.PingTime, Relay.LongestSilence));

    public static void Map(WebApplication app)
    {
        var (door, trials) = (app.Services.GetRequiredService<IRelayDoor>(), app.Services.GetRequiredService<TrialFile>());
        app.Use(async (context, next) =>
        {
            // Only the path itself matches, not those below it, such as the one for SignalR's
            // negotiation.
            if (context.Request.Path == Path && context.Features.Get<IHttpUpgradeFeature>() is { } upgrade)
            {
                // An unknown token gives account 0 and isn't turned away here; RelayHub refuses it
                // in Enter.
                var line = new RelayLine(door.Identify(context.Request.Query["access_token"].ToString()), upgrade, trials);
                // During a silence new connections are turned away too, or the player could end it
                // by connecting again.
                if (trials.Now.Relay?.Silences(line.Account) == true)
                {
                    context.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
                    return;
                }

                context.Features.Set<IHttpUpgradeFeature>(line);
                context.Items[typeof(RelayLine)] = line;
            }

            await next(context);
        });
        app.MapHub<RelayHub>(Path);
    }

    public static RelayLine? Of(HubCallerContext caller) => caller.GetHttpContext()?.Items[typeof(RelayLine)] as RelayLine;

    /// <summary>
    /// Decided once for each connection: if IsThere is false now, its bytes run straight through to
    /// the end.
    /// </summary>
    public async Task<Stream> UpgradeAsync() =>
        trials.IsThere ? new HeldStream(await upgrade.UpgradeAsync(), AwaitVoice) : await upgrade.UpgradeAsync();

    /// <summary>
    /// Runs after each read and before each write. A trial that cuts has its silence begun by
    /// RelayHub.Send; others begin it here, once this line has the trial's seat. Then it looks
    /// every 50 milliseconds whether the silence is over, until the token is cancelled.
    /// </summary>
    private async Task AwaitVoice(CancellationToken end)
    {
        if (trials.Now.Relay is { IsCut: false } trial && trial.Seat == Seat)
        {
            trial.BeginSilence(account);
        }

        while (trials.Now.Relay?.Silences(account) == true)
        {
            await Task.Delay(50, end);
        }
    }

    /// <summary>Lets bytes through in both directions only when it may. None is lost, as on a line that is jammed.</summary>
    private sealed class HeldStream(Stream inner, Func<CancellationToken, Task> mayPass) : Stream
    {
        public override bool CanRead => true;

        public override bool CanWrite => true;

        public override bool CanSeek => false;

        public override long Length => throw new NotSupportedException();

        public override long Position { get => throw new NotSupportedException(); set => throw new NotSupportedException(); }

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            // The check comes after the read, since a read may have been waiting from before the
            // silence; its bytes stay in the buffer and are handed on late.
            var length = await inner.ReadAsync(buffer, cancellationToken);
            await mayPass(cancellationToken);
            return length;
        }

        public override async ValueTask WriteAsync(ReadOnlyMemory<byte> buffer, CancellationToken cancellationToken = default)
        {
            await mayPass(cancellationToken);
            await inner.WriteAsync(buffer, cancellationToken);
        }

        public override Task FlushAsync(CancellationToken cancellationToken) => inner.FlushAsync(cancellationToken);

        public override void Flush() => inner.Flush();

        // A socket is only ever used asynchronously, and has no place to go to.
        public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();

        public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();

        public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

        public override void SetLength(long value) => throw new NotSupportedException();

        protected override void Dispose(bool disposing)
        {
            inner.Dispose();
            base.Dispose(disposing);
        }
    }
}
