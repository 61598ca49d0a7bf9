using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;
using SDL;
using static SDL.SDL3;

namespace LateInnings.Engine;

/// <summary>
/// Knows whether the window is on any screen under Wayland, where no window is told that it is minimised or on another
/// workspace. Desktops that draw the title bars tell SDL when nobody sees the window. Those that leave them to the window, like
/// GNOME, say the same of one that is merely covered, and SDL doesn't hear it. There a clear line behind the picture's upper edge
/// is watched: it comes onto the screens and leaves them with the window.
/// </summary>
internal static unsafe partial class WaylandScreens
{
    private const string Client = "libwayland-client.so.0";

    // Each kind of thing counts its requests from 0.
    private const uint GetRegistry = 1, BindOffer = 0, CreateSurface = 0, GetSubsurface = 1, PlaceBelow = 3;
    private const uint CreateRegion = 1, CreatePool = 0, CreateBuffer = 0, Attach = 1, SetInputRegion = 5, Commit = 6;

    /// <summary>As wide as any window: one whose left part is beyond the screen's edge is still shown.</summary>
    private const int Length = 4096;

    private static readonly Dictionary<string, uint> s_offers = [];
    private static readonly HashSet<nint> s_screens = [];
    private static nint s_client;
    private static bool s_isTold; // to SDL, by the desktop
    private static bool s_wasShown;

    /// <summary>Begins to watch a window, before its first picture. On a desktop that doesn't let it, the game never rests.</summary>
    public static void Watch(SDL_Window* window)
    {
        try
        {
            AskDesktop(window);
        }
        catch (Exception error)
        {
            Log.Info($"the game can't tell when its window is minimised, and goes on then: {error.Message}");
        }
    }

    /// <summary>The window was shown and isn't any more. One that hears the keys is, even if only its lower part.</summary>
    public static bool HaveLost(SDL_Window* window) => s_isTold
        ? (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_OCCLUDED) != 0
        : s_wasShown && s_screens.Count == 0 && (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) == 0;

    private static void AskDesktop(SDL_Window* window)
    {
        s_client = NativeLibrary.Load(Client);
        var properties = SDL_GetWindowProperties(window);
        var display = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0);
        var picture = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_WAYLAND_SURFACE_POINTER, 0);
        var registry = Make("wl_registry", display, GetRegistry, 0);
        Listen(registry, (nint)(delegate* unmanaged<nint, nint, uint, nint, uint, void>)&Offered,
            (nint)(delegate* unmanaged<nint, nint, uint, void>)&Withdrawn);
        _ = Exchange(display);
        s_isTold = s_offers.ContainsKey("zxdg_decoration_manager_v1");
        if (!s_isTold)
        {
            PutLineBehind(picture, registry);
        }

        Forget(registry);
    }

    private static void PutLineBehind(nint picture, nint registry)
    {
        const int Size = Length * 4;
        var compositor = Bind("wl_compositor", registry);
        var line = Make("wl_surface", compositor, CreateSurface, 0);
        Listen(line, (nint)(delegate* unmanaged<nint, nint, nint, void>)&Entered,
            (nint)(delegate* unmanaged<nint, nint, nint, void>)&Left);
        Ask(line, SetInputRegion, Make("wl_region", compositor, CreateRegion, 0)); // an empty one: clicks go through
        var place = Make("wl_subsurface", Bind("wl_subcompositor", registry), GetSubsurface, 0, line, picture);
        Ask(place, PlaceBelow, picture);

        using var memory = new SafeFileHandle(CreateMemory("line", 0), ownsHandle: true);
        RandomAccess.SetLength(memory, Size);
        var pool = Make("wl_shm_pool", Bind("wl_shm", registry), CreatePool, 0, memory.DangerousGetHandle(), Size);
        Ask(line, Attach, Make("wl_buffer", pool, CreateBuffer, 0, 0, Length, 1, Size, 0), 0, 0);
        Ask(line, Commit); // it appears together with the next picture
    }

    [UnmanagedCallersOnly]
    private static void Offered(nint data, nint registry, uint number, nint name, uint version) =>
        s_offers[Marshal.PtrToStringUTF8(name)!] = number;

    [UnmanagedCallersOnly]
    private static void Withdrawn(nint data, nint registry, uint number)
    {
    }

    [UnmanagedCallersOnly]
    private static void Entered(nint data, nint line, nint screen)
    {
        s_wasShown = true;
        s_screens.Add(screen);
    }

    [UnmanagedCallersOnly]
    private static void Left(nint data, nint line, nint screen) => s_screens.Remove(screen);

    /// <summary>Takes one of the things that the desktop offers.</summary>
    private static nint Bind(string kind, nint registry) =>
        Make(kind, registry, BindOffer, (nint)s_offers[kind], *(nint*)FindKind(kind), 1, 0);

    /// <summary>Sends a request that makes something new. A 0 among the values stands for that.</summary>
    private static nint Make(string kind, nint owner, uint request, params ReadOnlySpan<nint> values)
    {
        fixed (nint* first = values)
        {
            return Send(owner, request, first, FindKind(kind), 1);
        }
    }

    private static void Ask(nint owner, uint request, params ReadOnlySpan<nint> values)
    {
        fixed (nint* first = values)
        {
            Send(owner, request, first);
        }
    }

    /// <summary>What the library knows of a kind of things; its name comes first.</summary>
    private static nint FindKind(string kind) => NativeLibrary.GetExport(s_client, kind + "_interface");

    /// <summary>All that is listened to here has two events.</summary>
    private static void Listen(nint source, nint first, nint second)
    {
        var listener = (nint*)NativeMemory.Alloc(2, (nuint)sizeof(nint));
        (listener[0], listener[1]) = (first, second);
        _ = AddListener(source, listener, 0);
    }

    [LibraryImport(Client, EntryPoint = "wl_proxy_marshal_array_constructor_versioned")]
    private static partial nint Send(nint owner, uint request, nint* values, nint made, uint version);

    [LibraryImport(Client, EntryPoint = "wl_proxy_marshal_array")]
    private static partial void Send(nint owner, uint request, nint* values);

    [LibraryImport(Client, EntryPoint = "wl_proxy_add_listener")]
    private static partial int AddListener(nint source, nint* listener, nint data);

    [LibraryImport(Client, EntryPoint = "wl_proxy_destroy")]
    private static partial void Forget(nint thing);

    [LibraryImport(Client, EntryPoint = "wl_display_roundtrip")]
    private static partial int Exchange(nint display);

    [LibraryImport("libc", EntryPoint = "memfd_create", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int CreateMemory(string name, uint flags);
}
