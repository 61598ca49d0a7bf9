using System.Numerics;
using System.Runtime;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>The game's window on the desktop.</summary>
public sealed unsafe partial class GameWindow : IGameWindow, IDisposable
{
    private readonly SDL_Window* _window;
    private readonly IWindowPicture _picture;
    private readonly bool _isOnWayland;
    private readonly bool _hasFreeSize;
    private SKSurface? _surface;

    /// <summary>Opens the window, where it stood last unless a size is given.</summary>
    /// <exception cref="InvalidOperationException">There is no display; the message is for the player.</exception>
    public GameWindow(WindowOptions options)
    {
        if (options.IsOffscreen)
        {
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        }

        // The click that brings the window to the front is meant for what it hits, too.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);

        // The display may go dark and the machine may sleep, unless the game asks them not to.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);

        // Text fields show themselves what is being composed; the choice of characters stays the system's.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);

        // Desktops group windows and sounds by these.
        SDL_SetAppMetadata(options.Title, null, options.Title.Replace(' ', '-').ToLowerInvariant());
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            throw new InvalidOperationException($"{options.Title} needs a display, and there is none: {SDL_GetError()}");
        }

        var place = WindowPlace.Choose(options.Size);
        _hasFreeSize = options.Size is null;
        _window = Open(options, place, out _picture);
        SDL_SetWindowPosition(_window, place.X, place.Y);
        SDL_SetWindowMinimumSize(_window, 180, 390);
        SetIcon(options.Icon);
        SDL_ShowWindow(_window);
        _isOnWayland = SDL_GetCurrentVideoDriver() == "wayland";
        if (_isOnWayland)
        {
            WaylandScreens.Watch(_window);
        }

        ReadRefreshRate();
        Clipboard.System = (static () => SDL_GetClipboardText() ?? "", static text => SDL_SetClipboardText(text));
        Device.Host = this;

        // While somebody watches, old garbage is collected beside the game, never with the game halted.
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        Log.Info(_picture.Description);
    }

    public bool IsShown =>
        !Is(SDL_WindowFlags.SDL_WINDOW_MINIMIZED) && !Is(SDL_WindowFlags.SDL_WINDOW_HIDDEN) &&
        !(_isOnWayland && WaylandScreens.HaveLost(_window));

    public SKSizeI Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new SKSizeI(Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    /// <summary>Pixels for each unit in which the desktop counts the mouse.</summary>
    private Vector2 Density
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(_window, &width, &height);
            return new Vector2(Size.Width, Size.Height) / new Vector2(Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    public SKCanvas BeginPicture()
    {
        _surface = _picture.Begin(Size);
        return _surface.Canvas;
    }

    public void EndPicture() => _picture.Show();

    /// <summary>The last picture that was drawn, as a PNG file.</summary>
    public void Save(string path)
    {
        using var image = new SKBitmap(Size.Width, Size.Height, isOpaque: true);
        _surface!.ReadPixels(image.Info, image.GetPixels(), image.RowBytes, 0, 0);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, file.ToArray());
    }

    public void Dispose()
    {
        // The drawing library has to let go before its window does.
        RememberPlace();
        _picture.Dispose();
        SDL_DestroyWindow(_window);
        if (Speakers.Close())
        {
            SDL_Quit();
        }
    }

    private static SDL_Window* Open(WindowOptions options, WindowPlace place, out IWindowPicture picture)
    {
        const SDL_WindowFlags Flags =
            SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY |
            SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        if (options.UsesOpenGl != false)
        {
            GraphicsCardPicture.Prepare();
            var window = SDL_CreateWindow(options.Title, place.Width, place.Height, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window is not null && GraphicsCardPicture.TryCreate(window, options) is { } card)
            {
                picture = card;
                return window;
            }

            Log.Info(window is null ? $"no OpenGL: {SDL_GetError()}" : "no graphics card that serves");
            if (window is not null)
            {
                SDL_DestroyWindow(window);
            }
        }

        ProcessorPicture.Prepare();
        var plain = SDL_CreateWindow(options.Title, place.Width, place.Height, Flags);
        picture = new ProcessorPicture(plain);
        return plain is not null
            ? plain
            : throw new InvalidOperationException($"{options.Title} can't open a window: {SDL_GetError()}");
    }

    private bool Is(SDL_WindowFlags state) => (SDL_GetWindowFlags(_window) & state) != 0;

    private void RememberPlace()
    {
        const SDL_WindowFlags Borrowed =
            SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        if (!Is(Borrowed))
        {
            int x, y, width, height;
            SDL_GetWindowPosition(_window, &x, &y);
            SDL_GetWindowSize(_window, &width, &height);
            new WindowPlace(x, y, width, height).Save();
        }
    }

    /// <summary>
    /// Some desktops choose the display themselves, and not the one that the window was made for: all of the game is to be seen
    /// there, too.
    /// </summary>
    private void FitDisplay()
    {
        var screen = default(SDL_Rect);
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        if (_hasFreeSize && !Is(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) &&
            SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(_window), &screen))
        {
            var fitting = new WindowPlace(screen.x, screen.y, width, height).FitInto(screen);
            if (fitting.Height < height)
            {
                SDL_SetWindowSize(_window, fitting.Width, fitting.Height);
            }
        }
    }

    private void ReadRefreshRate()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
        if (mode is not null && mode->refresh_rate > 0)
        {
            Display.RefreshRate = mode->refresh_rate;
        }
    }

    private void SetIcon(Texture? texture)
    {
        if (texture?.Render(1) is { } image)
        {
            var info = new SKImageInfo(image.Width, image.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
            using var bitmap = new SKBitmap(info);
            image.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
            var icon = SDL_CreateSurfaceFrom(
                image.Width, image.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
            SDL_SetWindowIcon(_window, icon);
            SDL_DestroySurface(icon);
        }
    }
}
