using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Where the phone's screen lies in a window of any shape: as large as it fits, in the middle.</summary>
public readonly record struct ScreenFit(SKSizeI Window)
{
    /// <summary>The screen in the window's pixels, from the upper left.</summary>
    public SKRect Screen
    {
        get
        {
            var scale = Math.Min((float)Window.Width / Phone.Width, (float)Window.Height / Phone.Height);
            var (width, height) = (Fill(Phone.Width * scale, Window.Width), Fill(Phone.Height * scale, Window.Height));
            var (left, top) = (MathF.Floor((Window.Width - width) / 2), MathF.Floor((Window.Height - height) / 2));
            return SKRect.Create(left, top, width, height);
        }
    }

    /// <summary>A place in the window as a pixel of the phone, from its lower left corner. Bars lie outside of it.</summary>
    public Vector2 ToPhone(Vector2 place)
    {
        var screen = Screen;
        return new Vector2(
            (place.X - screen.Left) * Phone.Width / screen.Width,
            (screen.Bottom - place.Y) * Phone.Height / screen.Height);
    }

    /// <summary>A pixel of the phone as a place in the window.</summary>
    public Vector2 ToWindow(Vector2 pixel)
    {
        var screen = Screen;
        return new Vector2(
            screen.Left + (pixel.X * screen.Width / Phone.Width),
            screen.Bottom - (pixel.Y * screen.Height / Phone.Height));
    }

    /// <summary>Windows have whole pixels: bars of one or two would be a flaw, not a frame.</summary>
    private static float Fill(float side, int window) => window - side < 3 ? window : MathF.Round(side);
}
