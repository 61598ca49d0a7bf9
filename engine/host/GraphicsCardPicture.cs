using System.Runtime.InteropServices;
using System.Text;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>Draws with the graphics card, by OpenGL.</summary>
internal sealed unsafe class GraphicsCardPicture : IWindowPicture
{
    private const uint Rgba8 = 0x8058;
    private const uint RendererName = 0x1F01;
    private const int StencilBits = 8;
    private const long MostMemory = 512L << 20;

    /// <summary>Milliseconds for which the card keeps what isn't drawn: about as long as somebody looks elsewhere.</summary>
    private const long Keeping = 60_000;

    /// <summary>The same once the window has another size, in which nothing is drawn as before.</summary>
    private const long KeepingOtherSizes = 2_000;

    private static readonly string[] s_pretenders = ["llvmpipe", "softpipe", "software", "basic render"];

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _gl;
    private readonly GRContext _context;
    private readonly bool _waitsForDisplay;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;
    private long _nextTidying;
    private bool _hasOtherSizes;

    private GraphicsCardPicture(SDL_Window* window, SDL_GLContextState* gl, GRContext context, bool waitsForDisplay)
    {
        _window = window;
        _gl = gl;
        _context = context;
        _waitsForDisplay = waitsForDisplay;
        _context.SetResourceCacheLimit(MostMemory);
    }

    public string Description => "drawing with OpenGL";

    /// <summary>Asks for what the drawing library needs; before the window is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
    }

    /// <summary>Null when the machine has no OpenGL that serves.</summary>
    public static GraphicsCardPicture? TryCreate(SDL_Window* window, WindowOptions options)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl is null)
        {
            return null;
        }

        SDL_GL_SetSwapInterval(options.WaitsForDisplay ? 1 : 0);
        using var functions = options.UsesOpenGl ?? !IsPretended() ? GRGlInterface.Create(FindFunction) : null;
        if (functions is not null && GRContext.CreateGl(functions) is { } context)
        {
            return new GraphicsCardPicture(window, gl, context, options.WaitsForDisplay);
        }

        SDL_GL_DestroyContext(gl);
        return null;
    }

    /// <summary>Some drivers do a card's work on the processor, several times more slowly than the game does by itself.</summary>
    private static bool IsPretended()
    {
        var getString = (delegate* unmanaged<uint, nint>)FindFunction("glGetString");
        var name = Marshal.PtrToStringUTF8(getString(RendererName)) ?? "";
        return s_pretenders.Any(pretender => name.Contains(pretender, StringComparison.OrdinalIgnoreCase));
    }

    private static nint FindFunction(string name)
    {
        // X11 answers questions about EGL, which isn't there, with functions that crash.
        if (name.StartsWith("egl", StringComparison.Ordinal))
        {
            return 0;
        }

        fixed (byte* bytes = Encoding.UTF8.GetBytes(name + '\0'))
        {
            return SDL_GL_GetProcAddress(bytes);
        }
    }

    public SKSurface Begin(SKSizeI size)
    {
        if (_surface is null || _target!.Size != size)
        {
            _surface?.Dispose();
            _target?.Dispose();
            _target = new GRBackendRenderTarget(size.Width, size.Height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
            _surface = SKSurface.Create(_context, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException("the graphics card refuses the window's picture");

            // Whoever pulls at the window's edge goes on doing so: it is tidied when that is over.
            (_hasOtherSizes, _nextTidying) = (true, Environment.TickCount64 + (2 * KeepingOtherSizes));
        }

        return _surface;
    }

    public void Show()
    {
        _context.Flush(submit: true, synchronous: !_waitsForDisplay);
        SDL_GL_SwapWindow(_window);
        if (Environment.TickCount64 >= _nextTidying)
        {
            Tidy();
        }
    }

    public void Dispose()
    {
        _surface?.Dispose();
        _target?.Dispose();
        _context.Dispose();
        SDL_GL_DestroyContext(_gl);
    }

    private void Tidy()
    {
        _context.PurgeUnusedResources(_hasOtherSizes ? KeepingOtherSizes : Keeping);
        if (_hasOtherSizes)
        {
            // Many cards live in the machine's own memory.
            _ = NativeHeap.GiveBack();
        }

        (_hasOtherSizes, _nextTidying) = (false, Environment.TickCount64 + (Keeping / 4));
    }
}
