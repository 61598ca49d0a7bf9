using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// A visual with a gradient or a material: it is drawn by itself first, and kept as long as nothing about it changes.
/// </summary>
internal sealed class EffectPicture
{
    private static readonly SKShader s_nothing = SKShader.CreateEmpty();
    private static readonly Painter s_painter = new() { IsUpright = true };

    private SKImage? _drawn;
    private (int Looks, SKRect Area, float Scale, Gradient? Gradient, int GradientVersion, float Blur) _drawnFrom;
    private SKShader? _shader;
    private SKImage? _finished;
    private (Material? Material, int Version) _finishedFrom;

    public void Draw(Painter painter, Visual visual, Gradient? gradient)
    {
        var material = visual.Material;
        var blur = material?.GetNumber("_Blur") ?? 0;
        var area = SKRect.Inflate(visual.Bounds, blur * 2, blur * 2);
        if (area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        if (material is { Shader.ReadsVisual: false })
        {
            using var shader = material.Shader.Apply(material, visual, s_nothing, area);
            Fill(painter, area, shader);
            return;
        }

        var scale = PictureStore.Step(painter.PixelsPerUnit);
        var from = (visual.LooksVersion, area, scale, gradient, gradient?.Version ?? 0, blur);
        var changed = _drawn is null || from != _drawnFrom;
        if (changed)
        {
            _drawnFrom = from;
            _drawn?.Dispose();
            _drawn = Capture(visual, gradient);
        }

        if (material is null)
        {
            painter.DrawImage(_drawn!, ImageArea(_drawn!));
            return;
        }

        if (changed || material.Shader.IsMoving || _finishedFrom != (material, material.Version))
        {
            // What changes again in the next frame is better left to the graphics card.
            _finishedFrom = (material, material.Version);
            _finished?.Dispose();
            _finished = null;
            _shader?.Dispose();
            using var drawn = _drawn!.ToShader(
                SKShaderTileMode.Clamp,
                SKShaderTileMode.Clamp,
                new SKSamplingOptions(SKFilterMode.Linear),
                SKMatrix.CreateScale(1 / scale, 1 / scale));
            _shader = material.Shader.Apply(material, visual, drawn, area);
            Fill(painter, area, _shader);
            return;
        }

        _finished ??= Finish(_shader!);
        painter.DrawImage(_finished, ImageArea(_finished));
    }

    private static void Fill(Painter painter, SKRect area, SKShader shader)
    {
        var paint = painter.PicturePaint();
        paint.Shader = shader;
        painter.Canvas.DrawRect(area, paint);
    }

    private SKRect ImageArea(SKImage image) =>
        SKRect.Create(_drawnFrom.Area.Left, _drawnFrom.Area.Top, image.Width / _drawnFrom.Scale, image.Height / _drawnFrom.Scale);

    private SKSurface MakeSurface()
    {
        var (_, area, scale, _, _, _) = _drawnFrom;
        var (width, height) = (MathF.Ceiling(area.Width * scale), MathF.Ceiling(area.Height * scale));
        var surface = SKSurface.Create(new SKImageInfo((int)width, (int)height));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-area.Left, -area.Top);
        return surface;
    }

    private SKImage Capture(Visual visual, Gradient? gradient)
    {
        using var surface = MakeSurface();
        var canvas = surface.Canvas;
        using var soft = new SKPaint();
        if (_drawnFrom.Blur > 0)
        {
            using var filter = SKImageFilter.CreateBlur(_drawnFrom.Blur, _drawnFrom.Blur);
            soft.ImageFilter = filter;
            canvas.SaveLayer(soft);
        }

        (s_painter.Canvas, s_painter.PixelsPerUnit) = (canvas, _drawnFrom.Scale);
        visual.Draw(s_painter);
        if (gradient is not null)
        {
            using var paint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = gradient.MakeShader(visual.Bounds) };
            canvas.DrawRect(_drawnFrom.Area, paint);
            paint.Shader?.Dispose();
        }

        if (_drawnFrom.Blur > 0)
        {
            canvas.Restore();
        }

        return surface.Snapshot();
    }

    private SKImage Finish(SKShader shader)
    {
        using var surface = MakeSurface();
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawRect(_drawnFrom.Area, paint);
        return surface.Snapshot();
    }
}
