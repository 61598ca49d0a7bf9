namespace LateInnings.Engine;

/// <summary>One run of a clip. How far it is follows the game's steps, so that no rule ever depends on a sound card.</summary>
public sealed class Playback
{
    // Ends in the right step although a hundred sixtieths don't quite make their sum.
    private const double Tolerance = 1e-6;

    private readonly SpeakerStream? _stream;
    private double _place;
    private float _share = 1; // of the volume, while it fades
    private float _shareWanted = 1;
    private float _shareAStep;
    private bool _endsSilent;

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
            SendVolume();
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

    /// <summary>Gets louder or softer, up to 1, the volume it was given. 0 is silence, which can be its end.</summary>
    internal void Fade(float share, float seconds, bool isEnd = false)
    {
        (_shareWanted, _endsSilent) = (share, isEnd);
        _shareAStep = Math.Abs(share - _share) * Clock.StepLength / Math.Max(seconds, Clock.StepLength);
    }

    /// <summary>Comes up from silence.</summary>
    internal void FadeIn(float seconds)
    {
        _share = 0;
        SendVolume();
        Fade(1, seconds);
    }

    /// <summary>Goes on by a step.</summary>
    /// <returns>False when that was its last.</returns>
    internal bool Step()
    {
        if (IsPaused)
        {
            return true;
        }

        if (_share != _shareWanted)
        {
            _share += Math.Clamp(_shareWanted - _share, -_shareAStep, _shareAStep);
            SendVolume();
        }

        if (_endsSilent && _share <= 0)
        {
            Stop();
            return false;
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

    private void SendVolume() => _stream?.Volume = Volume * _share;
}
