using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A sprite that lies in a match world at its own size.</summary>
public class SpriteView : Visual
{
    /// <summary>What it shows; nothing when null.</summary>
    public Sprite? Sprite
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Its size in units; null is the sprite's own.</summary>
    public Vector2? Size
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Pixels for each unit, whatever its size on the screen: a large one isn't drawn anew as it grows.</summary>
    public float? Sharpness { get; set; }

    protected internal override SKRect Bounds
    {
        get
        {
            if (Sprite is not { } sprite)
            {
                return SKRect.Empty;
            }

            var size = Size ?? sprite.Size / sprite.PixelsPerUnit;
            var (left, top) = (-size.X * sprite.Pivot.X, -size.Y * (1 - sprite.Pivot.Y));
            return new SKRect(left, top, left + size.X, top + size.Y);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is { } sprite)
        {
            if (Sharpness is { } sharpness)
            {
                (painter.PixelsPerUnit, painter.IsSnapped) = (sharpness * PictureStore.Density, false);
            }

            painter.DrawSprite(sprite, Bounds);
        }
    }
}
