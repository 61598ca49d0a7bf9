using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Repeats a picture over an area. What it needs is made once, however the picture moves.</summary>
internal sealed class Tiling
{
    private readonly ImageShader _shader = new();

    /// <summary>
    /// The origin is the place of the picture, in widths and heights of it, at the area's lower left corner. It may be
    /// any number: only its share of one repetition matters.
    /// </summary>
    public void Draw(Painter painter, StoredPicture picture, float across, float down, SKRect area, Vector2 origin)
    {
        var x = area.Left - (Share(origin.X) * picture.Size.Width * across);
        var y = area.Bottom + (Share(origin.Y) * picture.Size.Height * down);
        var tile = SKRect.Create(x, y, picture.Size.Width * across, picture.Size.Height * down);
        var pattern = PlacedPicture.Pattern(picture.Pixels, tile, SKShaderTileMode.Repeat, SKShaderTileMode.Repeat);
        if (painter.TryStamp(pattern, area, painter.Blend, !painter.IsUpright))
        {
            return;
        }

        var paint = painter.PicturePaint();
        paint.Shader = _shader.For(picture.Image, across, down);
        painter.Canvas.Save();
        painter.Canvas.Translate(x, y);
        painter.Canvas.DrawRect(SKRect.Create(area.Left - x, area.Top - y, area.Width, area.Height), paint);
        painter.Canvas.Restore();
    }

    private static float Share(float value) => value - MathF.Floor(value);
}
