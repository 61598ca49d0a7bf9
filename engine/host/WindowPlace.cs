using Newtonsoft.Json;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>Where the window stood when the game was left, in the units of the desktop.</summary>
internal sealed record WindowPlace(int X, int Y, int Width, int Height)
{
    private static string File => DataFolder.File("window.json");

    /// <summary>The last place if it still lies on a display, otherwise the middle of the first one.</summary>
    public static unsafe WindowPlace Choose(SKSizeI? size)
    {
        var screen = default(SDL_Rect);
        SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen);
        if (size is null && Read() is { } last && IsVisible(last))
        {
            return last.FitInto(DisplayOf(last));
        }

        var height = Math.Min(screen.h * 0.9f, screen.w * 0.9f * Phone.Height / Phone.Width);
        var (w, h) = ((int)(height * Phone.Width / Phone.Height), (int)height);
        if (size is { } wanted)
        {
            (w, h) = (wanted.Width, wanted.Height);
        }

        return new WindowPlace(screen.x + ((screen.w - w) / 2), screen.y + ((screen.h - h) / 2), w, h);
    }

    public void Save()
    {
        try
        {
            DataFolder.Write(File, JsonConvert.SerializeObject(this));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("the window's place can't be kept", error);
        }
    }

    /// <summary>No larger than the display, in the same shape, and nowhere beyond its edges.</summary>
    public WindowPlace FitInto(SDL_Rect screen)
    {
        var share = Math.Min(1, Math.Min(screen.w / (float)Width, screen.h / (float)Height));
        share *= share < 1 ? 0.9f : 1;
        var (w, h) = ((int)(Width * share), (int)(Height * share));
        return new WindowPlace(
            Math.Clamp(X, screen.x, screen.x + screen.w - w), Math.Clamp(Y, screen.y, screen.y + screen.h - h), w, h);
    }

    private static unsafe SDL_Rect DisplayOf(WindowPlace place)
    {
        var (title, screen) = (TitleOf(place), default(SDL_Rect));
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&title), &screen);
        return screen;
    }

    private static SDL_Rect TitleOf(WindowPlace place) =>
        new() { x = place.X + (place.Width / 2), y = place.Y + 10, w = 1, h = 1 };

    private static WindowPlace? Read()
    {
        try
        {
            return DataFolder.Read(File) is { } text ? JsonConvert.DeserializeObject<WindowPlace>(text) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Displays come and go: enough of the title bar must lie on one to be grabbed.</summary>
    private static bool IsVisible(WindowPlace place)
    {
        var (title, screen) = (TitleOf(place), DisplayOf(place));
        return place.Width >= 100 && place.Height >= 100 &&
            title.x > screen.x && title.x < screen.x + screen.w && title.y > screen.y && title.y < screen.y + screen.h;
    }
}
