namespace LateInnings.Engine;

/// <summary>
/// Turns the machine's time into steps: sixty a second, however often it is asked. What a hitch took is left out, so that
/// nobody sees the game race to catch up; pictures that are slow all the time don't slow the game.
/// </summary>
public sealed class StepPacer
{
    /// <summary>A display of 60 Hz is never exactly that: asked a little early, a step is due all the same.</summary>
    private const double Slack = 0.1;

    private const double Hitch = 4;

    /// <summary>Steps between two pictures on a machine that is still worth keeping up with: ten pictures a second.</summary>
    private const double MostWaiting = 7;

    private double _last = double.NaN;
    private double _waiting;
    private double _lastGap;

    /// <summary>How many steps are due at this time, in seconds.</summary>
    public int Take(double now)
    {
        var gap = double.IsNaN(_last) ? 1 : (now - _last) * 60;
        var isHitch = gap > Hitch && gap > 2 * _lastGap;
        _waiting = isHitch ? 1 : Math.Min(_waiting + gap, MostWaiting);
        (_last, _lastGap) = (now, gap);

        var due = (int)(_waiting + Slack);
        _waiting -= due;
        return due;
    }

    /// <summary>Seconds until the next step is due.</summary>
    public double Rest(double now) => Math.Max(0, ((1 - _waiting) / 60) - (now - _last));

    /// <summary>Forgets the time that has passed, as after a break.</summary>
    public void Restart() => (_last, _waiting) = (double.NaN, 0);
}
