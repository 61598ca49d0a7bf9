using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>
/// Sees to it that the services are open while a game runs. Only one program of a machine can have them; when that one
/// leaves, the next takes over.
/// </summary>
public sealed class ServicesKeeper : IDisposable
{
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(10);

    private readonly CancellationTokenSource _end = new();
    private readonly TaskCompletionSource _firstTry = new();
    private readonly Task _work;

    public ServicesKeeper(ServicesOptions options) => _work = Task.Run(() => Keep(options));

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
        var complaint = "";
        while (!_end.IsCancellationRequested)
        {
            try
            {
                await using var services = await GameServices.Start(options);
                Log.Info("playing on this game's own servers");
                complaint = "";
                _firstTry.TrySetResult();
                await Pause(Timeout.InfiniteTimeSpan);
            }
            catch (Exception error)
            {
                if (complaint != error.Message)
                {
                    complaint = error.Message;
                    if (await AreOpenElsewhere(options.InformationPort))
                    {
                        Log.Info("playing on the servers that another program has open");
                    }
                    else
                    {
                        Log.Warn($"the game's servers can't open: {complaint}");
                    }
                }

                _firstTry.TrySetResult();
                await Pause(TimeSpan.FromSeconds(1));
            }
        }
    }

    private static async Task<bool> AreOpenElsewhere(int port)
    {
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(3) };
        try
        {
            var answer = await client.GetStringAsync($"http://127.0.0.1:{port}/API/getserviceinfo.aspx");
            return JsonHelper.DeserializeObject<GameConfig.QSVData>(answer) is { Url.Length: > 0 };
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException or JsonException)
        {
            return false;
        }
    }

    private async Task Pause(TimeSpan time) =>
        await Task.Delay(time, _end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
}
