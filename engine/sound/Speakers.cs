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

    /// <summary>Milliseconds in which the speakers have to let go of the program when it ends.</summary>
    private const int LongestGoodbye = 1000;

    private static readonly List<SpeakerStream> s_streams = [];

    /// <summary>The one that is open, 0 for none. Opening and closing wait for the card, which another program may hold for hours.</summary>
    private static Task<SDL_AudioDeviceID> s_device = Task.FromResult<SDL_AudioDeviceID>(0);
    private static string? s_system; // the one that was heard last
    private static bool s_isSilent;
    private static long s_wait = ShortestWait;
    private static long s_nextLook = Environment.TickCount64 + ShortestWait;
    private static float s_volume = 1;
    private static bool s_isPaused;
    private static bool s_isOpen;
    private static bool s_isWaking;

    /// <summary>Volume of everything, 0 to 1.</summary>
    public static float Volume
    {
        get => s_volume;
        set
        {
            s_volume = Math.Clamp(value, 0, 1);
            SDL_SetAudioDeviceGain(Device, s_volume);
        }
    }

    /// <summary>All sounds stand still and go on from there later. The card may sleep meanwhile, as it can't while it plays silence.</summary>
    public static bool IsPaused
    {
        get => s_isPaused;
        set
        {
            if (s_isPaused != value)
            {
                s_isPaused = value;
                s_nextLook = s_isSilent ? 0 : Environment.TickCount64 + ShortestWait;
                if (s_isOpen)
                {
                    s_isWaking = !value;
                    s_device = value ? CloseDevice() : s_device.ContinueWith(static _ => OpenDevice(), TaskScheduler.Default);
                }
            }
        }
    }

    /// <summary>What is heard now; 0 while nothing is.</summary>
    private static SDL_AudioDeviceID Device => s_device.IsCompleted ? s_device.Result : 0;

    /// <summary>
    /// Nobody hears the game. Cards come and go by themselves, but a sound server that has ended takes them all along. PipeWire
    /// leaves them there and listens no more; with PulseAudio that only tells that another program has the card.
    /// </summary>
    private static bool IsLost(bool isStuck)
    {
        if (s_isSilent || Device == 0 || s_system is not ("pulseaudio" or "pipewire"))
        {
            return s_isSilent || Device == 0;
        }

        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count == 0 || (isStuck && s_system == "pipewire");
    }

    /// <summary>Begins to be heard. On a machine without a sound card the game goes on in silence.</summary>
    public static void Open()
    {
        s_isOpen = true;

        // PipeWire's library tells the player's terminal when it isn't set up, though nothing is amiss with another system.
        _ = SDL_setenv_unsafe("PIPEWIRE_DEBUG"u8, "0"u8, 0);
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
        if (s_isWaking && s_device.IsCompleted)
        {
            s_isWaking = false;
            Volume = s_volume;
            s_streams.ForEach(static stream => stream.Bind(Device));
            s_nextLook = Device == 0 ? 0 : s_nextLook;
        }

        var now = Environment.TickCount64;
        if (!s_isOpen || now < s_nextLook)
        {
            return;
        }

        var stuck = s_streams.FindAll(static stream => stream.IsStuck());
        if (s_device.IsCompleted && IsLost(stuck.Count > 0))
        {
            if (!s_isSilent)
            {
                Log.Info("the system's sound has ended: looking for it again");
            }

            s_streams.RemoveAll(static stream => !stream.TryDisconnect());
            SDL_CloseAudioDevice(Device);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

            // The same system or none: another one could keep the card from it when it comes back.
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, s_system);
            Open();
            s_streams.ForEach(static stream => stream.Connect(Device));
            s_wait = Math.Min(s_wait * 2, LongestWait);
        }
        else
        {
            // Else all that nobody could hear would come at once when the card is back.
            s_streams.RemoveAll(stream => stuck.Contains(stream) && stream.TryEnd(isHeard: false));
            s_wait = ShortestWait;
        }

        s_nextLook = s_isSilent && s_wait == LongestWait ? long.MaxValue : now + s_wait;
    }

    /// <returns>False when the card doesn't answer: then the program can only end without it.</returns>
    public static bool Close()
    {
        if (!s_isOpen)
        {
            return true;
        }

        s_isOpen = false;
        s_device = CloseDevice();
        if (!s_device.Wait(LongestGoodbye))
        {
            return false;
        }

        s_streams.ForEach(static stream => stream.Dispose());
        s_streams.Clear();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return true;
    }

    /// <summary>A way to the speakers; null when there are none.</summary>
    internal static SpeakerStream? Connect(Playback playback)
    {
        if (!s_isOpen)
        {
            return null;
        }

        s_streams.RemoveAll(static stream => stream.TryEnd(isHeard: true));
        var stream = new SpeakerStream(Device, playback);
        s_streams.Add(stream);
        return stream;
    }

    private static bool TryOpen()
    {
        s_device = Task.FromResult<SDL_AudioDeviceID>(0);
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

            s_device = Task.FromResult(OpenDevice());
        }

        return Device != 0;
    }

    private static SDL_AudioDeviceID OpenDevice() => SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);

    private static Task<SDL_AudioDeviceID> CloseDevice()
    {
        s_streams.ForEach(static stream => stream.Bind(0));
        return s_device.ContinueWith(
            static device =>
            {
                SDL_CloseAudioDevice(device.Result);
                return default(SDL_AudioDeviceID);
            },
            TaskScheduler.Default);
    }

    /// <summary>Linux fills the terminal with complaints when it is asked to open a sound card that isn't there.</summary>
    private static bool LacksCard()
    {
        var cards = new DirectoryInfo("/proc/asound");
        return SDL_GetCurrentAudioDriver() == "alsa" && !(cards.Exists && cards.EnumerateDirectories("card*").Any());
    }
}
