namespace LateInnings.Engine;

/// <summary>One run of a clip. How far it is follows the game's steps, so that no rule ever depends on a sound card.</summary>
public sealed class Playback
{
    // Ends in the right step although a hundred sixtieths don't quite make their sum.
    private const double Tolerance = 1e-6;

    private readonly SpeakerStream? _stream;
    private double _place;

    internal Playback(SoundClip clip, bool loops, float volume, float speed)
    {
        (Clip, Loops, Volume, Speed) = (clip, loops, volume, speed);
        _stream = Speakers.Connect(this);
    }

    public SoundClip Clip { get; }

    public bool IsPaused
    {
        get;
        internal set
        {
            if (field != value)
            {
                field = value;
                _stream?.IsPaused = value;
            }
        }
    }

    public bool Loops
    {
        get;
        internal set
        {
            field = value;
            _stream?.Loops = value;
        }
    }

    public float Volume
    {
        get;
        internal set
        {
            field = value;
            _stream?.Volume = value;
        }
    }

    public float Speed
    {
        get;
        internal set
        {
            field = value;
            _stream?.Speed = value;
        }
    }

    /// <summary>Goes on by a step.</summary>
    /// <returns>False when that was its last.</returns>
    internal bool Step()
    {
        if (IsPaused)
        {
            return true;
        }

        _stream?.Feed();
        _place += Speed * Clock.StepLength;
        if (_place < Clip.Length - Tolerance)
        {
            return true;
        }

        _place %= Clip.Length;
        if (!Loops)
        {
            _stream?.Leave();
        }

        return Loops;
    }

    internal void Stop() => _stream?.Stop();
}
