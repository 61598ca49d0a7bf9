using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Takes pictures of the phone's screen.</summary>
internal static class Photo
{
    public static SKImage Take(World world, float scale, SKColor background)
    {
        var size = new SKSizeI((int)(Phone.Width * scale), (int)(Phone.Height * scale));
        using var surface = SKSurface.Create(
            new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        surface.Canvas.Clear(background);
        new Renderer().Draw(world, surface.Canvas, SKRect.Create(size));
        return surface.Snapshot();
    }
}
