namespace LateInnings.Engine;

/// <summary>
/// Plays sounds: one clip that it holds, and any number of others once over it. All of them share its volume and speed,
/// also while they play. Switched off, it falls silent.
/// </summary>
public sealed class SoundSource : Component
{
    private readonly List<Playback> _playing = [];
    private SoundClip? _clip;
    private Playback? _own;
    private bool _loop;
    private float _volume = 1;
    private float _speed = 1;

    /// <summary>The sound that <see cref="Play"/> plays. A new one ends the old; what plays over it goes on.</summary>
    public SoundClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip != value)
            {
                _clip = value;
                EndOwn();
            }
        }
    }

    /// <summary>Seconds that the clip takes; 0 without one.</summary>
    public float Length => _clip?.Length ?? 0;

    /// <summary>The clip begins anew at its end.</summary>
    public bool Loop
    {
        get => _loop;
        set
        {
            if (_loop != value)
            {
                _loop = value;
                _own?.Loops = value;
            }
        }
    }

    /// <summary>0 is silence, 1 the level at which the sounds were made.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            _playing.ForEach(playback => playback.Volume = _volume * Gain);
        }
    }

    /// <summary>
    /// Multiplies the volume of the sounds to come: the listener's share in it, where the volume is the game's.
    /// </summary>
    public float Gain { get; set; } = 1;

    /// <summary>2 is twice as fast and an octave higher.</summary>
    public float Speed
    {
        get => _speed;
        set
        {
            _speed = Math.Clamp(value, 0.05f, 20);
            _playing.ForEach(playback => playback.Speed = _speed);
        }
    }

    /// <summary>All its sounds under way.</summary>
    public IReadOnlyList<Playback> Playing => _playing;

    /// <summary>Anything of this source can be heard.</summary>
    public bool IsPlaying => _playing.Exists(static playback => !playback.IsPaused);

    /// <summary>The clip can be heard, not only sounds over it.</summary>
    public bool IsClipPlaying => _own is { IsPaused: false };

    /// <summary>Plays the clip from its beginning, or goes on where <see cref="Pause"/> came.</summary>
    public void Play()
    {
        if (_playing.Exists(static playback => playback.IsPaused))
        {
            _playing.ForEach(static playback => playback.IsPaused = false);
            return;
        }

        EndOwn();
        _own = Begin(_clip, _loop);
    }

    /// <summary>Plays a sound once, over all that plays already. None is silence.</summary>
    /// <param name="speed">Its own speed, on top of that of the source.</param>
    public void PlayOnce(SoundClip? clip, float speed = 1) => Begin(clip, loops: false)?.Speed = _speed * speed;

    /// <summary>Plays the clip from its beginning, softly at first.</summary>
    public void FadeIn(float seconds)
    {
        Play();
        _own?.FadeIn(seconds);
    }

    /// <summary>Lets the clip alone get softer, or louder again; 1 is the volume of the sounds over it.</summary>
    public void FadeClip(float share, float seconds) => _own?.Fade(share, seconds);

    /// <summary>Lets all that plays now die away, while new sounds may begin.</summary>
    public void FadeOut(float seconds)
    {
        if (!IsPlaying)
        {
            Stop();
        }

        _playing.ForEach(playback => playback.Fade(0, seconds, isEnd: true));
        _own = null;
    }

    public void Pause() => _playing.ForEach(static playback => playback.IsPaused = true);

    /// <summary>Ends all sounds of this source.</summary>
    public void Stop()
    {
        _playing.ForEach(static playback => playback.Stop());
        _playing.Clear();
        _own = null;
    }

    protected internal override void Animate()
    {
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            if (!_playing[i].Step())
            {
                _own = _own == _playing[i] ? null : _own;
                _playing.RemoveAt(i);
            }
        }
    }

    protected internal override void SwitchedOff() => Stop();

    protected internal override void Destroyed() => Stop();

    private void EndOwn()
    {
        if (_own is not null)
        {
            _own.Stop();
            _playing.Remove(_own);
            _own = null;
        }
    }

    private Playback? Begin(SoundClip? clip, bool loops)
    {
        if (clip is null || IsDestroyed || !Enabled || !Node.IsActive)
        {
            return null;
        }

        var playback = new Playback(clip, loops, _volume * Gain, _speed);
        _playing.Add(playback);
        return playback;
    }
}
