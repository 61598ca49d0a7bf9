using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

// Between text fields and the system's input method, with which East Asian languages are written.
public sealed unsafe partial class GameWindow
{
    /// <summary>Milliseconds in which an input method gives back what it was still composing.</summary>
    private const ulong TimeToLetGo = 200;

    private bool _typing;

    /// <summary>What the input method is composing.</summary>
    private string _composed = "";

    /// <summary>What a field took before it was finished. The input method hands it over once more.</summary>
    private string _taken = "";
    private ulong _takenAt;

    private void HearText(TouchInput input, string text)
    {
        if (text != _taken)
        {
            input.Type(text);
        }

        _taken = "";
    }

    private void HearComposition(TouchInput input, SDL_TextEditingEvent e)
    {
        _composed = Marshal.PtrToStringUTF8((nint)e.text) ?? "";
        _taken = _composed.Length > 0 ? "" : _taken;
        input.Compose(_composed, e.start + Math.Max(0, e.length));
    }

    /// <summary>Opens and closes the system's input method as the game begins and ends to read text.</summary>
    private void FollowTyping(TouchInput input)
    {
        if (input.TextArea is { } area)
        {
            var fit = new ScreenFit(Size);
            var corner = fit.ToWindow(area.Corner + new Vector2(0, area.Size.Y)) / Density;
            var end = fit.ToWindow(area.Corner + new Vector2(area.Size.X, 0)) / Density;
            var size = end - corner;
            var place = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
            SDL_SetTextInputArea(_window, &place, (int)(size.X * area.Caret / area.Size.X));
        }

        var isRead = input.TextArea is not null;
        if (_composed.Length > 0 && (!isRead || input.Composition.Length == 0))
        {
            // It lets go only when it is closed, and has to be heard after that: otherwise the next key would pass it by.
            SDL_StopTextInput(_window);
            SDL_StartTextInput(_window);
            (_taken, _takenAt, _composed) = (_composed, SDL_GetTicks(), "");
            input.Compose("", 0);
        }

        if (_typing != isRead && (isRead || SDL_GetTicks() > _takenAt + TimeToLetGo))
        {
            _typing = isRead;
            _ = _typing ? SDL_StartTextInput(_window) : SDL_StopTextInput(_window);
        }
    }
}
