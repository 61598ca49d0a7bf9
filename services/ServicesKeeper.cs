namespace LateInnings.Services;

/// <summary>
/// Sees to it that the services are open while a game runs, and that the game knows where. Only one program of a user can have
/// his accounts; when that one leaves, the next takes over.
/// </summary>
public sealed class ServicesKeeper : IDisposable
{
    // Nobody answers there. The usual ports may be those of another user's game.
    private const string Nowhere = "http://127.0.0.1:0";

    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    private readonly CancellationTokenSource _end = new();
    private readonly TaskCompletionSource _firstTry = new();
    private readonly Task _work;
    private string _told = "";

    public ServicesKeeper(ServicesOptions options)
    {
        Use(Nowhere, Nowhere);
        _work = Task.Run(() => Keep(options with { TakesOtherPorts = true }));
    }

    /// <summary>Waits until the services are open, here or in another program, or can't be opened. The log tells which.</summary>
    public void WaitForServices() => _firstTry.Task.Wait(s_patience);

    public void Dispose()
    {
        _end.Cancel();
        _work.Wait(s_patience);
        _end.Dispose();
    }

    private async Task Keep(ServicesOptions options)
    {
        while (!_end.IsCancellationRequested)
        {
            try
            {
                await using var services = await GameServices.Start(options);
                Use(services.Addresses.Information, services.Addresses.Notices);
                Tell(Log.Info, $"playing on this game's own servers at {GameConfig.ServiceAddress}");
                await Pause(Timeout.InfiniteTimeSpan);
            }
            catch (AccountsInUseException)
            {
                if (OpenServers.Find(options.Folder) is { } open)
                {
                    // Whoever takes over opens the same ports: the other games go on there.
                    options = options with { InformationPort = open.InformationPort, NoticePort = open.NoticePort };
                    Use($"http://127.0.0.1:{open.InformationPort}", $"http://127.0.0.1:{open.NoticePort}");
                    Tell(Log.Info, $"playing on the servers that another program has open at {GameConfig.ServiceAddress}");
                }

                await Pause(TimeSpan.FromSeconds(1));
            }
            catch (Exception error)
            {
                Use(Nowhere, Nowhere);
                Tell(Log.Warn, $"the game's servers can't open: {error.Message}");
                await Pause(TimeSpan.FromSeconds(1));
            }
        }
    }

    private static void Use(string information, string notices) =>
        (GameConfig.ServiceAddress, GameConfig.NoticeAddress) = (information, notices);

    /// <summary>Tells once how things stand, and lets the game begin.</summary>
    private void Tell(Action<string> log, string state)
    {
        if (_told != state)
        {
            _told = state;
            log(state);
        }

        _firstTry.TrySetResult();
    }

    private async Task Pause(TimeSpan time) =>
        await Task.Delay(time, _end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
}
