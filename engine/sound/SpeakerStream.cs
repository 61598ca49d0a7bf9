using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>
/// Carries one run of a clip to the speakers. It stays two seconds ahead of the ear, so that a long step, such as one that
/// loads a scene, leaves no gap in the music.
/// </summary>
internal sealed unsafe class SpeakerStream : IDisposable
{
    private const float Ahead = 2;
    private const float FadeTime = 0.01f;

    // Sounds are made on the game's thread alone, one frame after the other.
    private static readonly short[] s_samples = new short[SoundClip.LongestFrame];

    private readonly SoundClip _clip;
    private SDL_AudioDeviceID _device;
    private SDL_AudioStream* _stream; // none once disposed of: then all calls do nothing
    private bool _loops;
    private bool _isComplete;
    private bool _isLeaving;
    private int _next; // sample of the clip that is sent next
    private long _sent; // bytes, without those that were taken back
    private long? _heard; // up to the last look; none since it began or went on

    public SpeakerStream(SDL_AudioDeviceID device, Playback playback)
    {
        (_clip, _loops, Volume, Speed) = (playback.Clip, playback.Loops, playback.Volume, playback.Speed);
        Connect(device);
    }

    public float Volume
    {
        get;
        set
        {
            field = value;
            SDL_SetAudioStreamGain(_stream, value);
        }
    }

    public float Speed
    {
        get;
        set
        {
            field = value;
            SDL_SetAudioStreamFrequencyRatio(_stream, value);
        }
    }

    public bool IsPaused
    {
        get;
        set
        {
            (field, _heard) = (value, null);
            if (value)
            {
                SDL_UnbindAudioStream(_stream);
            }
            else
            {
                SDL_BindAudioStream(_device, _stream);
            }
        }
    }

    public bool Loops
    {
        set
        {
            if (_loops && !value)
            {
                TakeBack();
            }
            else if (!_loops && value && _isComplete)
            {
                (_next, _isComplete) = (0, false);
            }

            _loops = value;
            Feed();
        }
    }

    private int SampleSize => _clip.Sides * sizeof(short);

    /// <summary>Is heard there from now on.</summary>
    public void Connect(SDL_AudioDeviceID device)
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_S16, channels = _clip.Sides, freq = _clip.Rate };
        _device = device;
        _stream = SDL_CreateAudioStream(&format, &format);
        SDL_SetAudioStreamGain(_stream, Volume);
        SDL_SetAudioStreamFrequencyRatio(_stream, Speed);
        Feed();
        if (!IsPaused)
        {
            SDL_BindAudioStream(device, _stream);
        }
    }

    /// <summary>Goes on there from where it is, or stands still on 0.</summary>
    public void Bind(SDL_AudioDeviceID device)
    {
        (_device, _heard) = (device, null);
        SDL_UnbindAudioStream(_stream);
        if (!IsPaused)
        {
            SDL_BindAudioStream(device, _stream);
        }
    }

    /// <summary>Lets go of speakers that are gone, to go on through others from what nobody has heard yet.</summary>
    /// <returns>False when nothing of it is left to be heard.</returns>
    public bool TryDisconnect()
    {
        if (SDL_GetAudioStreamQueued(_stream) > 0)
        {
            TakeBack();
        }

        Dispose();
        return !_isLeaving;
    }

    /// <summary>Sends a little more, if that is needed: few frames at a time, so that no step takes long.</summary>
    public void Feed()
    {
        for (var i = 0; i < 3 && !_isComplete && SDL_GetAudioStreamQueued(_stream) < Ahead * _clip.Rate * SampleSize; i++)
        {
            Send(DecodeNext());
        }
    }

    /// <summary>It plays, and nothing of it was heard since this was asked last.</summary>
    public bool IsStuck()
    {
        var (queued, before) = (SDL_GetAudioStreamQueued(_stream), _heard);
        _heard = _sent - queued;
        return queued > 0 && !IsPaused && _heard == before;
    }

    /// <summary>Falls silent, softly enough not to click, and ends.</summary>
    public void Stop()
    {
        if (SDL_GetAudioStreamDevice(_stream) == 0)
        {
            SDL_ClearAudioStream(_stream); // paused, thus silent already
        }
        else if (SDL_GetAudioStreamQueued(_stream) > 0)
        {
            TakeBack();
            var rest = DecodeNext();
            var fade = rest[..Math.Min(rest.Length, (int)(FadeTime * _clip.Rate) * _clip.Sides)];
            for (var i = 0; i < fade.Length; i++)
            {
                fade[i] = (short)(fade[i] * (fade.Length - i) / fade.Length);
            }

            Send(fade);
            SDL_FlushAudioStream(_stream);
        }

        _isComplete = true;
        Leave();
    }

    /// <summary>Nobody needs it any more; what it holds may still be heard.</summary>
    public void Leave() => _isLeaving = true;

    /// <summary>Disposes of a stream that nobody needs: where it is heard, only once all of it was.</summary>
    public bool TryEnd(bool isHeard)
    {
        if (!_isLeaving || (isHeard && SDL_GetAudioStreamQueued(_stream) > 0))
        {
            return false;
        }

        Dispose();
        return true;
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    private Span<short> DecodeNext()
    {
        var skipped = _next % Qoa.FrameLength;
        var samples = s_samples.AsSpan(0, _clip.Decode(_next / Qoa.FrameLength, s_samples))[(skipped * _clip.Sides)..];
        _next += samples.Length / _clip.Sides;
        if (_next == _clip.SampleCount)
        {
            (_next, _isComplete) = (0, !_loops);
        }

        return samples;
    }

    private void Send(ReadOnlySpan<short> samples)
    {
        fixed (short* first = samples)
        {
            SDL_PutAudioStreamData(_stream, (nint)first, samples.Length * sizeof(short));
        }

        _sent += samples.Length * sizeof(short);

        if (_isComplete)
        {
            SDL_FlushAudioStream(_stream);
        }
    }

    /// <summary>Takes back what was sent but not heard yet.</summary>
    private void TakeBack()
    {
        SDL_LockAudioStream(_stream);
        var unheard = SDL_GetAudioStreamQueued(_stream) / SampleSize;
        SDL_ClearAudioStream(_stream);
        SDL_UnlockAudioStream(_stream);
        _sent -= unheard * SampleSize;
        _next = (((_next - unheard) % _clip.SampleCount) + _clip.SampleCount) % _clip.SampleCount;
        _isComplete = false;
    }
}
