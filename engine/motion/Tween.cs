namespace LateInnings.Engine;

/// <summary>
/// A change that takes its time, run by the engine after the rules of each step. It ends with its owner, and a new one
/// of the same kind on the same owner replaces it.
/// </summary>
public sealed class Tween : IWaitFor
{
    private readonly Action<float> _apply;
    private Func<float, float> _ease = Ease.Linear;
    private Action? _ended;
    private float _delay;
    private double _time;
    private bool _backward;

    internal Tween(EngineObject owner, string kind, float seconds, Action<float> apply)
    {
        Owner = owner;
        Kind = kind;
        Seconds = seconds;
        _apply = apply;
    }

    public float Seconds { get; }

    /// <summary>Rounds to run, 0 for endless.</summary>
    public int Rounds { get; private set; } = 1;

    public bool IsPingPong { get; private set; }

    /// <summary>Runs on real time, so that it also moves while the game's time stands.</summary>
    public bool IsRealTime { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Arrived, stopped or replaced.</summary>
    public bool IsOver { get; private set; }

    /// <summary>How far it is, from 0 to 1 in each round.</summary>
    public float Progress => Share();

    internal EngineObject Owner { get; }

    internal string Kind { get; }

    public Tween With(Func<float, float> ease)
    {
        _ease = ease;
        return this;
    }

    public Tween With(Curve? curve) => curve is null ? this : With(curve.At);

    /// <summary>Begins so many seconds later; until then nothing changes.</summary>
    public Tween Delay(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Runs so many rounds, without a number endlessly, there and back if asked so.</summary>
    public Tween Repeat(int rounds = 0, bool pingPong = false)
    {
        (Rounds, IsPingPong) = (rounds, pingPong);
        return this;
    }

    public Tween InRealTime()
    {
        IsRealTime = true;
        return this;
    }

    /// <summary>Called once on arrival, not when stopped or replaced.</summary>
    public Tween Then(Action ended)
    {
        _ended += ended;
        return this;
    }

    public void Pause() => IsPaused = true;

    public void PlayForward() => Play(backward: false);

    public void PlayBackward() => Play(backward: true);

    /// <summary>Back to the start, where it rests.</summary>
    public void Rewind()
    {
        _time = 0;
        _apply(_ease(0));
        IsPaused = true;
    }

    public void Restart()
    {
        Rewind();
        PlayForward();
    }

    /// <summary>Ends it where it is, or at its target if asked so.</summary>
    public void Stop(bool atTarget = false)
    {
        if (!IsOver)
        {
            IsOver = true;
            if (atTarget)
            {
                _apply(_ease(IsPingPong && Rounds % 2 == 0 ? 0 : 1));
            }
        }
    }

    internal void Advance(float gameStep, float realStep)
    {
        var step = IsRealTime ? realStep : gameStep;
        if (IsPaused || IsOver)
        {
            return;
        }

        if (_delay > 0)
        {
            _delay -= step;
            if (_delay > 1e-5f)
            {
                return;
            }

            step = _delay < -1e-5f ? -_delay : 0;
            _delay = 0;
        }

        _time += _backward ? -step : step;
        var end = Rounds * Seconds;
        var arrived = _backward ? _time <= 1e-5f : Rounds > 0 && _time >= end - 1e-5f;
        if (arrived)
        {
            _time = _backward ? 0 : end;
        }

        // The last change still belongs to the movement: whoever hears of it finds it running.
        _apply(_ease(Share()));
        if (arrived && !IsOver)
        {
            IsOver = true;
            _ended?.Invoke();
        }
    }

    /// <summary>Share within the present round, turned round on the way back.</summary>
    private float Share()
    {
        if (Seconds <= 0)
        {
            return _backward ? 0 : 1;
        }

        var rounds = _time / Seconds;
        var round = (int)rounds;
        if (Rounds > 0 && round >= Rounds)
        {
            round = Rounds - 1;
        }

        var share = (float)(rounds - round);
        return IsPingPong && round % 2 == 1 ? 1 - share : share;
    }

    private void Play(bool backward)
    {
        _backward = backward;
        IsPaused = false;
        if (IsOver)
        {
            World.Current.Tweens.Add(this);
            IsOver = false;
        }
    }
}
