namespace LateInnings.Services;

/// <summary>
/// Sees to it that the services are open while a game runs. Only one program of a machine can have them; when that one
/// leaves, the next takes over.
/// </summary>
public sealed class ServicesKeeper : IDisposable
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    private readonly CancellationTokenSource _end = new();
    private readonly TaskCompletionSource<bool> _firstTry = new();
    private readonly Task _work;

    public ServicesKeeper(ServicesOptions options) => _work = Task.Run(() => Keep(options));

    /// <summary>Waits until the services are open. True when they are this program's own.</summary>
    public bool WaitForServices() => _firstTry.Task.Wait(s_patience) && _firstTry.Task.Result;

    public void Dispose()
    {
        _end.Cancel();
        _work.Wait(s_patience);
        _end.Dispose();
    }

    private async Task Keep(ServicesOptions options)
    {
        var complaint = "";
        while (!_end.IsCancellationRequested)
        {
            try
            {
                await using var services = await GameServices.Start(options);
                _firstTry.TrySetResult(true);
                await Pause(Timeout.InfiniteTimeSpan);
            }
            catch (Exception error)
            {
                if (complaint != error.Message)
                {
                    complaint = error.Message;
                    Log.Info($"the services don't open here: {complaint}");
                }

                _firstTry.TrySetResult(false);
                await Pause(TimeSpan.FromSeconds(1));
            }
        }
    }

    private async Task Pause(TimeSpan time) =>
        await Task.Delay(time, _end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
}
