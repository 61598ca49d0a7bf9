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
            return last;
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
    private static unsafe bool IsVisible(WindowPlace place)
    {
        var title = new SDL_Rect { x = place.X + (place.Width / 2), y = place.Y + 10, w = 1, h = 1 };
        var screen = default(SDL_Rect);
        var display = SDL_GetDisplayForRect(&title);
        return place.Width >= 100 && place.Height >= 100 && SDL_GetDisplayUsableBounds(display, &screen) &&
            title.x > screen.x && title.x < screen.x + screen.w && title.y > screen.y && title.y < screen.y + screen.h;
    }
}
