/*
 * Shows a visual through up to two kept pictures: _drawn holds the visual with its gradient and
 * blur, _finished what the material's shader makes of that. Draw compares _drawnFrom and
 * _finishedFrom with the present state and repaints only what no longer fits. While things change,
 * the material is shaded straight onto the caller's painter; the first later call that finds all
 * at rest makes the finished picture. MakeSurface and ImageArea measure by _drawnFrom, so it has
 * to be set before a capture.
 */
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// A visual with a gradient or a material: it is drawn by itself first, and kept as long as nothing about it changes.
/// </summary>
internal sealed class EffectPicture
{
    /// <summary>An empty shader would do without a graphics card. On one, whatever uses it isn't drawn at all.</summary>
    private static readonly SKShader s_nothing = SKShader.CreateColor(SKColors.Transparent);

    /// <summary>
    /// Shared by all instances, so one picture has to End before the next one Begins. It is upright
    /// because MakeSurface only scales and shifts.
    /// </summary>
    private static readonly Painter s_painter = new() { IsUpright = true };

    private SKImage? _drawn;
    private (int Looks, SKRect Area, float Scale, Gradient? Gradient, int GradientVersion, float Blur) _drawnFrom;
    private Shading? _shading;
    private SKImage? _finished;
    private (Material? Material, int Version) _finishedFrom;

    public void Draw(Painter painter, Visual visual, Gradient? gradient)
    {
        var material = visual.Material;
        var blur = material?.GetNumber("_Blur") ?? 0;
        // Leaves room for the blur to run out: a blur of 3 adds 6 units on each side, so a box of
        // 10 by 10 becomes 22 by 22.
        var area = SKRect.Inflate(visual.Bounds, blur * 2, blur * 2);
        if (area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        if (material is { Shader.ReadsVisual: false })
        {
            Shade(painter, visual, null, area);
            return;
        }

        var scale = PictureStore.Step(painter.PixelsPerUnit);
        // Color isn't part of this, as LooksVersion doesn't count it: fading a visual through it
        // keeps the picture, and Renderer passes it on as the painter's tint.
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
            // What changes again in the next frame isn't worth keeping.
            _finishedFrom = (material, material.Version);
            _finished?.Dispose();
            // Without this the next call at rest would show the disposed image.
            _finished = null;
            Shade(painter, visual, _drawn, area);
            return;
        }

        _finished ??= Finish(visual);
        painter.DrawImage(_finished, ImageArea(_finished));
    }

    /// <summary>Fills the area with what the visual's material makes of a picture of it.</summary>
    private void Shade(Painter painter, Visual visual, SKImage? drawn, SKRect area)
    {
        var material = visual.Material!;
        if (painter.IsStamping)
        {
            var picture = drawn is null ? default : PlacedPicture.Pattern(
                Pixels.Of(drawn), SKRect.Create(ImageArea(drawn).Size), SKShaderTileMode.Clamp, SKShaderTileMode.Clamp);
            // The last shading goes back in with each call. If none comes out, or the painter
            // doesn't take it, the area is filled through a Skia shader below.
            _shading = material.Shader.Apply(material, visual, picture, area, _shading);
            if (_shading is not null && painter.TryStamp(_shading, area))
            {
                return;
            }
        }

        // Brings pixels back to units: at scale 2, 20 pixels cover 10 units. Without a picture the
        // arguments aren't evaluated, so a scale not yet set does no harm.
        using var source = drawn?.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(1 / _drawnFrom.Scale, 1 / _drawnFrom.Scale));
        using var shader = material.Shader.Apply(material, visual, source ?? s_nothing, area);
        var paint = painter.PicturePaint();
        paint.Shader = shader;
        painter.Canvas.DrawRect(area, paint);
    }

    /// <summary>
    /// Measured from the image, whose sides were rounded up to whole pixels: 10.2 units at scale 2
    /// take 21 pixels, which are 10.5 units. Drawn into the plain area it would be squeezed.
    /// </summary>
    private SKRect ImageArea(SKImage image) =>
        SKRect.Create(_drawnFrom.Area.Left, _drawnFrom.Area.Top, image.Width / _drawnFrom.Scale, image.Height / _drawnFrom.Scale);

    private SKSurface MakeSurface()
    {
        var (_, area, scale, _, _, _) = _drawnFrom;
        var (width, height) = (MathF.Ceiling(area.Width * scale), MathF.Ceiling(area.Height * scale));
        var surface = SKSurface.Create(new SKImageInfo((int)width, (int)height));
        // Points are shifted first, then scaled, so the area's corner lands on pixel 0: with left
        // -6 and scale 2, x 4 falls on pixel 20.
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

        s_painter.Begin(canvas, mayStamp: _drawnFrom.Blur <= 0);
        s_painter.PixelsPerUnit = _drawnFrom.Scale;
        visual.Draw(s_painter);
        gradient?.Tint(s_painter, visual.Bounds);
        s_painter.End();
        if (_drawnFrom.Blur > 0)
        {
            // Only now is the layer laid down through the blur, so the snapshot has to wait for
            // it.
            canvas.Restore();
        }

        return surface.Snapshot();
    }

    /// <summary>
    /// Shades the kept picture once at its own scale, so that later calls at rest only draw an
    /// image. The material can't be null here, as Draw has returned by then.
    /// </summary>
    private SKImage Finish(Visual visual)
    {
        using var surface = MakeSurface();
        s_painter.Begin(surface.Canvas);
        Shade(s_painter, visual, _drawn, _drawnFrom.Area);
        s_painter.End();
        return surface.Snapshot();
    }
}
