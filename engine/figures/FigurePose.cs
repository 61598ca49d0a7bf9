namespace LateInnings.Engine.Figures;

/// <summary>
/// The pose of one figure: what its motions ask for, and what is shown while it is on its way there from another motion.
/// </summary>
internal sealed class FigurePose
{
    private readonly float[] _setUp;
    private readonly float[] _asked;
    private readonly float[] _shown;
    private readonly Way[] _fades;
    private float _fading;
    private readonly float[] _seen;
    private bool _wasShown;

    /// <param name="setUp">How a figure stands without any motion.</param>
    /// <param name="choices">Where the values begin that have no way from one to another.</param>
    public FigurePose(float[] setUp, int choices)
    {
        _setUp = setUp;
        _asked = [.. setUp];
        _shown = [.. setUp];
        _fades = new Way[choices];
        _seen = new float[setUp.Length];
    }

    /// <summary>Written by the motions. What none of them moves stays as it is.</summary>
    public Span<float> Asked => _asked;

    public Span<float> Shown => _shown;

    public void Reset() => _setUp.CopyTo(_asked, 0);

    /// <summary>The next pose is shown at once, whatever was shown before.</summary>
    public void Jump()
    {
        (_wasShown, _fading) = (false, 0);
        Array.Clear(_fades);
    }

    /// <summary>Lets the channels that a motion moves go on from what is shown now.</summary>
    public void Fade(FigureMotion motion, float seconds)
    {
        if (!_wasShown || seconds <= 0)
        {
            return;
        }

        for (var i = 0; i < _fades.Length; i++)
        {
            if (motion.Moves(i))
            {
                _fades[i] = new Way(_shown[i], seconds, seconds);
            }
        }

        _fading = MathF.Max(_fading, seconds);
    }

    /// <summary>Works out what is shown now.</summary>
    public void Mix(float seconds)
    {
        _asked.CopyTo(_shown, 0);
        if (_fading > 0)
        {
            _fading -= seconds;
            for (var i = 0; i < _fades.Length; i++)
            {
                ref var fade = ref _fades[i];
                fade = fade with { Left = fade.Left - seconds };
                if (fade.Left > 0)
                {
                    var share = fade.Left / fade.Length;
                    _shown[i] = float.Lerp(_shown[i], fade.From, share * share * (3 - (2 * share)));
                }
            }
        }

        _wasShown = true;
    }

    /// <summary>Whether the pose is another one than at the last question.</summary>
    public bool HasChanged()
    {
        if (_seen.AsSpan().SequenceEqual(_shown))
        {
            return false;
        }

        _shown.CopyTo(_seen, 0);
        return true;
    }

    private readonly record struct Way(float From, float Left, float Length);
}
