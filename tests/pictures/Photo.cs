using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Takes pictures of the phone's screen.</summary>
internal static class Photo
{
    /// <param name="world">Whose screen it is.</param>
    /// <param name="scale">Its pixels for each of the phone.</param>
    /// <param name="background">Is seen where nothing is drawn.</param>
    /// <param name="card">What draws it; null for the processor.</param>
    public static SKImage Take(World world, float scale, SKColor background, GRRecordingContext? card = null)
    {
        var size = new SKSizeI((int)(Phone.Width * scale), (int)(Phone.Height * scale));
        var info = new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque);
        using var surface = card is null ? SKSurface.Create(info) : SKSurface.Create(card, budgeted: true, info);
        surface.Canvas.Clear(background);
        new Renderer().Draw(world, surface.Canvas, SKRect.Create(size));
        var image = surface.Snapshot();
        return card is null ? image : image.ToRasterImage(ensurePixelData: true);
    }

    /// <summary>So many pictures side by side, six in a row.</summary>
    public static SKImage Strip(int count, Func<int, SKImage> take)
    {
        var first = take(0);
        if (count == 1)
        {
            return first;
        }

        var columns = Math.Min(count, 6);
        using var surface = SKSurface.Create(
            new SKImageInfo(first.Width * columns, first.Height * ((count + columns - 1) / columns)));
        for (var frame = 0; frame < count; frame++)
        {
            using var picture = frame == 0 ? first : take(frame);
            surface.Canvas.DrawImage(
                picture, frame % columns * picture.Width, frame / columns * picture.Height, SKSamplingOptions.Default);
        }

        return surface.Snapshot();
    }
}
