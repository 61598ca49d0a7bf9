using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>
/// What the hands feel: the gamepad's rumble, or nothing where there is no gamepad. Of its two motors the heavy one
/// thuds, the light one buzzes.
/// </summary>
public static unsafe class Haptics
{
    private static SDL_Gamepad* s_gamepad;

    /// <summary>One push of both motors, each between 0 and 1.</summary>
    public readonly record struct Pulse(float Heavy, float Light, int Milliseconds);

    /// <summary>What shakes. Without one nothing does; tests put their own here.</summary>
    public static Action<Pulse>? Motor { get; set; }

    /// <summary>Lets gamepads shake from now on.</summary>
    public static void Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
        {
            Motor = Shake;
        }
    }

    /// <summary>A plain vibration.</summary>
    public static void Vibrate(int milliseconds) => Motor?.Invoke(new(0.7f, 0.7f, milliseconds));

    public static void Success() => Motor?.Invoke(new(0, 0.9f, 120));

    public static void Failure() => Motor?.Invoke(new(1, 0, 250));

    public static void Light() => Motor?.Invoke(new(0, 0.5f, 30));

    private static void Shake(Pulse pulse)
    {
        if (!SDL_GamepadConnected(s_gamepad))
        {
            SDL_CloseGamepad(s_gamepad);
            using var gamepads = SDL_GetGamepads();
            s_gamepad = gamepads is { Count: > 0 } ? SDL_OpenGamepad(gamepads[0]) : null;
        }

        SDL_RumbleGamepad(s_gamepad, Strength(pulse.Heavy), Strength(pulse.Light), (uint)pulse.Milliseconds);

        static ushort Strength(float part) => (ushort)(Math.Clamp(part, 0, 1) * ushort.MaxValue);
    }
}
