using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>
/// Where the game is heard. Sounds start and end by steps whether anybody hears them or not; as long as nobody opens the
/// speakers, as in tests, they are silent.
/// </summary>
public static unsafe class Speakers
{
    /// <summary>
    /// Milliseconds between two looks at the speakers. Looking for lost ones halts the game for a moment: then they double, and in
    /// the end only the window's return is a reason to look.
    /// </summary>
    private const long ShortestWait = 2000, LongestWait = 32_000;

    private static readonly List<SpeakerStream> s_streams = [];
    private static SDL_AudioDeviceID s_device;
    private static string? s_system; // the one that was heard last
    private static bool s_isSilent;
    private static long s_wait = ShortestWait;
    private static long s_nextLook = Environment.TickCount64 + ShortestWait;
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
                s_nextLook = s_isSilent ? 0 : Environment.TickCount64 + ShortestWait;
                if (IsOpen)
                {
                    _ = value ? SDL_PauseAudioDevice(s_device) : SDL_ResumeAudioDevice(s_device);
                }
            }
        }
    }

    private static bool IsOpen => s_device != 0;

    /// <summary>
    /// Nobody hears the game. Cards come and go by themselves, but a sound server that has ended takes them all along, or leaves
    /// them there and listens no more.
    /// </summary>
    private static bool IsLost
    {
        get
        {
            if (s_isSilent || s_system is not ("pulseaudio" or "pipewire"))
            {
                return s_isSilent;
            }

            int count;
            SDL_free(SDL_GetAudioPlaybackDevices(&count));
            return count == 0 || s_streams.Count(static stream => stream.IsStuck()) > 0;
        }
    }

    /// <summary>Begins to be heard. On a machine without a sound card the game goes on in silence.</summary>
    public static void Open()
    {
        if (TryOpen())
        {
            (s_system, s_isSilent) = (SDL_GetCurrentAudioDriver(), false);
        }
        else
        {
            if (!s_isSilent)
            {
                Log.Info("there is no sound card: the game goes on in silence");
            }

            s_isSilent = true;
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            TryOpen();
        }

        Volume = s_volume;
    }

    /// <summary>Finds the speakers again after the system's sound was restarted. What plays goes on there.</summary>
    public static void Look()
    {
        var now = Environment.TickCount64;
        if (!IsOpen || now < s_nextLook)
        {
            return;
        }

        if (IsLost)
        {
            if (!s_isSilent)
            {
                Log.Info("the system's sound has ended: looking for it again");
            }

            s_streams.RemoveAll(static stream => !stream.TryDisconnect());
            SDL_CloseAudioDevice(s_device);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

            // The same system or none: another one could keep the card from it when it comes back.
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, s_system);
            Open();
            s_streams.ForEach(static stream => stream.Connect(s_device));
            s_wait = Math.Min(s_wait * 2, LongestWait);
        }
        else
        {
            s_wait = ShortestWait;
        }

        s_nextLook = s_isSilent && s_wait == LongestWait ? long.MaxValue : now + s_wait;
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
        s_device = 0;
        SDL_ResetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && !LacksCard())
        {
            // With the usual fiftieth of a second the sound breaks up as soon as all processors are busy.
            SDL_AudioSpec format;
            int length;
            if (SDL_GetAudioDeviceFormat(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &length))
            {
                SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, (length * 2).ToString(CultureInfo.InvariantCulture));
            }

            s_device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        }

        return IsOpen;
    }

    /// <summary>Linux fills the terminal with complaints when it is asked to open a sound card that isn't there.</summary>
    private static bool LacksCard()
    {
        var cards = new DirectoryInfo("/proc/asound");
        return SDL_GetCurrentAudioDriver() == "alsa" && !(cards.Exists && cards.EnumerateDirectories("card*").Any());
    }
}
