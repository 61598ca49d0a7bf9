using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>What lies beside the phone's screen in a window of another shape. It is painted once for each size.</summary>
internal sealed class Surround(Texture picture)
{
    /// <summary>The screen's shadow, as a share of its height.</summary>
    private const float Shadow = 0.02f;

    private SKImage? _painted;

    public void Draw(SKCanvas canvas, SKSizeI window, SKRect screen)
    {
        if (_painted?.Width != window.Width || _painted.Height != window.Height)
        {
            _painted?.Dispose();
            _painted = Paint(window, screen);
        }

        canvas.Save();
        canvas.ClipRect(screen, SKClipOperation.Difference);
        canvas.DrawImage(_painted, 0, 0, SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>The picture's middle, as large as the window needs it.</summary>
    private SKImage Paint(SKSizeI window, SKRect screen)
    {
        using var surface = SKSurface.Create(
            new SKImageInfo(window.Width, window.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        var scale = Math.Max((float)window.Width / picture.Width, (float)window.Height / picture.Height);
        var canvas = surface.Canvas;
        canvas.Save();
        canvas.Translate((window.Width - (picture.Width * scale)) / 2, (window.Height - (picture.Height * scale)) / 2);
        canvas.Scale(scale);
        picture.DrawOn(canvas);
        canvas.Restore();
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, screen.Height * Shadow);
        using var paint = new SKPaint { MaskFilter = blur };
        canvas.DrawRect(screen, paint);
        return surface.Snapshot();
    }
}
