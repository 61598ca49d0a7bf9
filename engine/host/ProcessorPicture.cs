using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>Draws without a graphics card, right into the window's memory.</summary>
internal sealed unsafe class ProcessorPicture(SDL_Window* window) : IWindowPicture
{
    private readonly SDL_Window* _window = window;
    private SKSurface? _surface;
    private (nint Pixels, int Width, int Height, int Pitch) _memory;

    public string Description => "drawing without a graphics card";

    /// <summary>Where a window can take pixels as they are, they aren't sent through OpenGL; before the window is made.</summary>
    public static void Prepare()
    {
        if (SDL_GetCurrentVideoDriver() is "x11" or "windows" or "offscreen")
        {
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        }
    }

    public SKSurface Begin(SKSizeI size)
    {
        var memory = SDL_GetWindowSurface(_window);
        if (memory is null)
        {
            throw new InvalidOperationException($"the window can't be drawn on: {SDL_GetError()}");
        }

        // A window of another size often gets its memory at the same address.
        var now = (memory->pixels, memory->w, memory->h, memory->pitch);
        if (_surface is null || now != _memory)
        {
            _surface?.Dispose();
            _memory = now;
            _surface = SKSurface.Create(
                new SKImageInfo(memory->w, memory->h, SKColorType.Bgra8888, SKAlphaType.Opaque), memory->pixels, memory->pitch);
        }

        return _surface;
    }

    public void Show() => SDL_UpdateWindowSurface(_window);

    public void Dispose() => _surface?.Dispose();
}
