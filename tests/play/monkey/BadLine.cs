namespace LateInnings.Play;

/// <summary>The line to the servers: good for a while, then unsteady, then dead.</summary>
internal sealed class BadLine(Random luck)
{
    /// <summary>Seconds after a trouble in which a wait may still run out because of it.</summary>
    private const double Aftermath = 60;

    private static readonly int[] s_statuses = [500, 500, 500, 502, 400, 404, 429];

    /// <summary>They lead to a new start, which takes long and is much the same each time.</summary>
    private static readonly int[] s_endings = [401, 503];

    /// <summary>The share of requests that go wrong.</summary>
    private double _badness;
    private double _deadUntil, _troubleUntil, _heldUntil;

    /// <summary>A request has reached the server, and its outcome not yet the game.</summary>
    public bool HoldsAnswer => Clock.Real < _heldUntil;

    public void Mend() => (_badness, _deadUntil) = (0, 0);

    public void Change() => _badness = luck.Pick([0, 0, 0.02, 0.1, 0.3]);

    public void Cut(double seconds) => _deadUntil = Clock.Real + seconds;

    /// <summary>The game's clock begins at 0 again.</summary>
    public void BeginAnew() => _deadUntil = _troubleUntil = _heldUntil = 0;

    /// <summary>The game was away, and its waits have run on.</summary>
    public void NoteBreak() => _troubleUntil = Clock.Real + Aftermath;

    /// <summary>A wait that has run out is no fault while the line holds its answer back.</summary>
    public bool Explains(string complaint) => complaint.Contains("waited in vain") && Clock.Real < _troubleUntil;

    /// <summary>What becomes of a request; nothing for one that goes well.</summary>
    public WebMishap? Draw(WebCall call)
    {
        var mishap = Clock.Real < _deadUntil ? new WebMishap(0.1, Status: 0, IsHeard: false)
            : luck.NextDouble() < _badness ? DrawMishap(call.TimeLimit > 0 ? call.TimeLimit : 30)
            : null;
        if (mishap is not null)
        {
            _troubleUntil = Math.Max(_troubleUntil, Clock.Real + mishap.Delay + Aftermath);
        }

        if (mishap is { IsHeard: true })
        {
            _heldUntil = Math.Max(_heldUntil, Clock.Real + mishap.Delay);
        }

        return mishap;
    }

    private WebMishap DrawMishap(double timeLimit) => luck.Next(10) switch
    {
        < 5 => new WebMishap(luck.Spread(0.2, timeLimit)),
        5 => new WebMishap(luck.Spread(0.1, timeLimit), Status: 0),
        6 => new WebMishap(luck.Spread(0.1, timeLimit), Status: 0, IsHeard: false),
        _ => new WebMishap(luck.Spread(0.05, 2), luck.Pick(luck.OneIn(20) ? s_endings : s_statuses), IsHeard: false),
    };
}
