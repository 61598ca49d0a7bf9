using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>
/// Where the game is heard. Sounds start and end by steps whether anybody hears them or not; as long as nobody opens the
/// speakers, as in tests, they are silent.
/// </summary>
public static unsafe class Speakers
{
    private static readonly List<SpeakerStream> s_streams = [];
    private static SDL_AudioDeviceID s_device;
    private static float s_volume = 1;
    private static bool s_isPaused;

    /// <summary>Volume of everything, 0 to 1.</summary>
    public static float Volume
    {
        get => s_volume;
        set
        {
            s_volume = Math.Clamp(value, 0, 1);
            if (IsOpen)
            {
                SDL_SetAudioDeviceGain(s_device, s_volume);
            }
        }
    }

    /// <summary>All sounds stand still and go on from there later.</summary>
    public static bool IsPaused
    {
        get => s_isPaused;
        set
        {
            if (s_isPaused != value)
            {
                s_isPaused = value;
                if (IsOpen)
                {
                    _ = value ? SDL_PauseAudioDevice(s_device) : SDL_ResumeAudioDevice(s_device);
                }
            }
        }
    }

    private static bool IsOpen => s_device != 0;

    /// <summary>Begins to be heard. On a machine without a sound card the game goes on in silence.</summary>
    public static void Open()
    {
        if (!TryOpen())
        {
            Log.Info("there is no sound card: the game goes on in silence");
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            TryOpen();
        }

        Volume = s_volume;
    }

    public static void Close()
    {
        if (IsOpen)
        {
            s_streams.ForEach(static stream => stream.Dispose());
            s_streams.Clear();
            SDL_CloseAudioDevice(s_device);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            s_device = 0;
        }
    }

    /// <summary>A way to the speakers; null when there are none.</summary>
    internal static SpeakerStream? Connect(Playback playback)
    {
        if (!IsOpen)
        {
            return null;
        }

        s_streams.RemoveAll(static stream => stream.TryEnd());
        var stream = new SpeakerStream(s_device, playback);
        s_streams.Add(stream);
        return stream;
    }

    private static bool TryOpen()
    {
        s_device = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && !LacksCard()
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;
        return IsOpen;
    }

    /// <summary>Linux fills the terminal with complaints when it is asked to open a sound card that isn't there.</summary>
    private static bool LacksCard()
    {
        var cards = new DirectoryInfo("/proc/asound");
        return SDL_GetCurrentAudioDriver() == "alsa" && !(cards.Exists && cards.EnumerateDirectories("card*").Any());
    }
}
