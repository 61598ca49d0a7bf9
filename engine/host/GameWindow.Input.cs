/*
 * Drains SDL's event queue once per call of Listen and turns each event into a call on the game's
 * TouchInput. Mouse and finger places are first converted to the phone's pixels, keys become
 * editing commands, and text goes on to HearText and HearComposition. When the queue is empty,
 * FollowTyping and FollowSleep bring the input method and the screen saver in line with the state
 * the events left. Fingers keep their numbers between calls through _fingers, and _taken is shared
 * with the handling of text.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

public sealed unsafe partial class GameWindow
{
    /// <summary>
    /// A finger's index here is its slot for as long as it touches. A default entry is a free slot;
    /// entries are emptied but not removed, since removal would renumber the fingers behind them.
    /// </summary>
    private readonly List<SDL_FingerID> _fingers = [];

    public bool Listen(TouchInput input)
    {
        var open = true;
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    // The loop runs on, so events queued behind this one are still handed over
                    // before false is returned.
                    open = false;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                    ReadRefreshRate();
                    FitDisplay();
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when IsLeft(e.button):
                    input.Press(TouchInput.Mouse, ToPhone(e.button.x, e.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when IsLeft(e.button):
                    input.Release(TouchInput.Mouse, ToPhone(e.button.x, e.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION when e.motion.which != SDL_TOUCH_MOUSEID:
                    input.Move(TouchInput.Mouse, ToPhone(e.motion.x, e.motion.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    input.Wheel(ToPhone(e.wheel.mouse_x, e.wheel.mouse_y), new Vector2(e.wheel.x, e.wheel.y));
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION
                    or SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                    HearFinger(input, e.tfinger);
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN:
                    // A fresh key press ends the wait for text handed over twice. Otherwise
                    // HearText would swallow a newly typed text that equals _taken.
                    _taken = "";
                    HearKey(input, e.key);
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                    HearText(input, Marshal.PtrToStringUTF8((nint)e.text.text) ?? "");
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                    HearComposition(input, e.edit);
                    break;
            }
        }

        FollowTyping(input);
        FollowSleep();
        return open;
    }

    /// <summary>
    /// SDL also makes mouse events out of touches, marked with SDL_TOUCH_MOUSEID. They are left out
    /// because HearFinger already reports the same touch.
    /// </summary>
    private static bool IsLeft(SDL_MouseButtonEvent e) => e.Button == SDLButton.SDL_BUTTON_LEFT && e.which != SDL_TOUCH_MOUSEID;

    private static void HearKey(TouchInput input, SDL_KeyboardEvent e)
    {
        // Shortcuts hang on the Command key of a Mac and on Control anywhere else.
        var commands = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;
        var command = (e.mod & commands) != 0;

        // There the way over words is with Option, and Command leads to a line's ends.
        var wholeWords = OperatingSystem.IsMacOS() ? (e.mod & SDL_Keymod.SDL_KMOD_ALT) != 0 : command;
        // The first two arms can match only on a Mac: elsewhere wholeWords equals command, so
        // Control and Left falls through to Key.Left with wholeWords set. On a Mac, Command and
        // Left gives Key.Home, but with Option held as well it gives Key.Left.
        Key? key = e.key switch
        {
            SDL_Keycode.SDLK_LEFT when command && !wholeWords => Key.Home,
            SDL_Keycode.SDLK_RIGHT when command && !wholeWords => Key.End,
            SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Back,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Return,
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_DELETE => Key.Delete,
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_HOME => Key.Home,
            SDL_Keycode.SDLK_END => Key.End,
            SDL_Keycode.SDLK_A when command => Key.SelectAll,
            SDL_Keycode.SDLK_C when command => Key.Copy,
            SDL_Keycode.SDLK_X when command => Key.Cut,
            SDL_Keycode.SDLK_V when command => Key.Paste,
            _ => null,
        };
        if (key is { } known)
        {
            input.Press(known, (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, wholeWords, e.repeat);
        }
    }

    private void HearFinger(TouchInput input, SDL_TouchFingerEvent e)
    {
        var index = _fingers.IndexOf(e.fingerID);
        if (index < 0)
        {
            // The lowest free slot is taken first. With fingers in slots 0 and 1, lifting the
            // first frees 0 for the next one, while the other stays at 1.
            index = _fingers.IndexOf(default);
            if (index < 0)
            {
                index = _fingers.Count;
                _fingers.Add(default);
            }

            _fingers[index] = e.fingerID;
        }

        var finger = TouchInput.Mouse + 1 + index;
        // SDL gives a finger's place as a share of the window, so it is multiplied by the size in
        // pixels and needs no Density.
        var place = new ScreenFit(Size).ToPhone(new Vector2(e.x * Size.Width, e.y * Size.Height));
        switch (e.type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                // Whoever holds a tablet rests a thumb beside the screen, where a phone has no glass.
                if (place is { X: >= 0, Y: >= 0 } && place.X <= Phone.Width && place.Y <= Phone.Height)
                {
                    input.Press(finger, place);
                }

                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                input.Move(finger, place);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                input.Cancel(finger, place);
                _fingers[index] = default;
                break;
            default:
                input.Release(finger, place);
                _fingers[index] = default;
                break;
        }
    }

    /// <summary>
    /// The mouse is counted in window units: at a Density of 2, (100, 50) is pixel (200, 100).
    /// </summary>
    private Vector2 ToPhone(float x, float y) => new ScreenFit(Size).ToPhone(new Vector2(x, y) * Density);
}
