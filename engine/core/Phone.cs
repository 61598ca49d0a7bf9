using System.Numerics;

namespace LateInnings.Engine;

/// <summary>The screen that all game code sees, whatever the window's size. Tests may set it.</summary>
public static class Phone
{
    /// <summary>Height of the screen in units of the interface's world, whose origin lies in the screen's middle.</summary>
    public const float WorldHeight = 10;

    public static int Width { get; private set; } = 750;

    public static int Height { get; private set; } = 1625;

    public static float Dpi { get; private set; } = 320;

    /// <summary>Lower left corner and size of the part that nothing covers.</summary>
    public static (Vector2 Corner, Vector2 Size) SafeArea { get; private set; } = (Vector2.Zero, new Vector2(750, 1625));

    public static float PixelsPerUnit => Height / WorldHeight;

    /// <summary>Tells that a test set another screen.</summary>
    public static Signal Changed { get; } = new();

    public static void Set(int width = 750, int height = 1625, float dpi = 320, (Vector2 Corner, Vector2 Size)? safeArea = null)
    {
        (Width, Height, Dpi) = (width, height, dpi);
        SafeArea = safeArea ?? (Vector2.Zero, new Vector2(width, height));
        Changed.Send();
    }

    /// <summary>A place of the interface's world as a pixel, counted from the lower left corner.</summary>
    public static Vector2 ToPixel(Vector3 world) =>
        (new Vector2(world.X, world.Y) * PixelsPerUnit) + (new Vector2(Width, Height) / 2);

    public static Vector3 ToWorld(Vector2 pixel) => new((pixel - (new Vector2(Width, Height) / 2)) / PixelsPerUnit, 0);
}
