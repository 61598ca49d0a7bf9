using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A sprite that fills its object's rectangle. Borders that the sprite keeps aren't stretched.</summary>
public class Image : Visual, IHasSize
{
    private readonly Tiling _tiling = new();
    private readonly FillShape _fillShape = new();

    /// <summary>
    /// What it shows. A layout that names none gets a plain area of the image's colour; set to null it shows nothing.
    /// </summary>
    public Sprite? Sprite
    {
        get;
        set
        {
            if (!ReferenceEquals(field, value))
            {
                Set(ref field, value);
                SizeChanged();
            }
        }
    } = Sprite.Plain;

    /// <summary>Repeats the sprite at its own size, from the lower left corner, instead of stretching it.</summary>
    public bool IsTiled
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Shows the whole sprite undistorted in the middle of the rectangle.</summary>
    public bool KeepsShape
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How much of it is shown, from 0 to 1, as in bars and clocks.</summary>
    public float Fill
    {
        get;
        set => Set(ref field, Math.Clamp(value, 0, 1));
    } = 1;

    /// <summary>Where the filling begins and which way it grows.</summary>
    public FillDirection FillDirection
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Touches pass where the picture's alpha is below this.</summary>
    public float TouchThreshold { get; set; }

    /// <summary>What is to be seen: the sprite, or what stands in for it.</summary>
    public Sprite? ShownSprite => StandIn ?? Sprite;

    /// <summary>Shown in place of the sprite while set: a control's pressed or disabled look.</summary>
    internal Sprite? StandIn
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Gives the object the sprite's own size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { } sprite)
        {
            Node.Box.Size = sprite.Size;
        }
    }

    /// <summary>A whole picture wants its own size, a stretched one room for its borders.</summary>
    public WantedSize GetWantedSize(Direction direction)
    {
        if (Sprite is not { } sprite || ReferenceEquals(sprite, Sprite.Plain))
        {
            return default;
        }

        var borders = direction == Direction.Across ? sprite.Slice.Across : sprite.Slice.Down;
        return new WantedSize(borders, sprite.Slice == default ? sprite.Size.Along(direction) : borders);
    }

    protected internal override bool IsSolidAt(Vector2 point) => TouchThreshold <= 0 || AlphaAt(point) >= TouchThreshold;

    protected internal override void Draw(Painter painter)
    {
        if (ShownSprite is not { } sprite)
        {
            return;
        }

        var area = Area(sprite);
        if (IsTiled)
        {
            var scale = painter.PixelsPerUnit;
            if (sprite.At(ref scale) is { } picture)
            {
                _tiling.Draw(painter, picture, 1 / scale, 1 / scale, area, Vector2.Zero);
            }
        }
        else if (Fill < 1)
        {
            painter.Placing.Save();
            _fillShape.Clip(painter.Placing, area, FillDirection, Fill, painter.IsUpright);
            DrawWhole(painter, sprite, area);
            painter.Placing.Restore();
        }
        else
        {
            DrawWhole(painter, sprite, area);
        }
    }

    /// <summary>Asks for the picture that it will be drawn with at this size.</summary>
    internal void OrderPicture(float pixelsPerUnit)
    {
        if (ShownSprite is { } sprite)
        {
            var scale = IsTiled || sprite.Slice != default ? pixelsPerUnit : pixelsPerUnit * sprite.ScaleIn(Area(sprite));
            sprite.At(ref scale);
        }
    }

    /// <summary>How much of the picture covers a point of the object's own coordinates. Without a sprite it is whole.</summary>
    internal float AlphaAt(Vector2 point)
    {
        if (ShownSprite is not { } sprite)
        {
            return 1;
        }

        var area = Area(sprite);
        var (x, y) = ((point.X - area.Left) / area.Width, (-point.Y - area.Top) / area.Height);
        return x is >= 0 and < 1 && y is >= 0 and < 1 ? sprite.AlphaAt(x, y) : 0;
    }

    private void DrawWhole(Painter painter, Sprite sprite, SKRect area)
    {
        if (sprite.Slice != default)
        {
            painter.DrawSliced(sprite, area);
        }
        else
        {
            painter.DrawSprite(sprite, area);
        }
    }

    private SKRect Area(Sprite sprite)
    {
        var area = Bounds;
        return KeepsShape ? area.AspectFit(new SKSize(sprite.Size.X, sprite.Size.Y)) : area;
    }
}

/// <summary>Where a filled image begins and which way it grows.</summary>
public enum FillDirection
{
    Right,
    Left,
    Up,
    Down,

    /// <summary>Around the middle, from the top, like a clock's hand.</summary>
    Clockwise,

    /// <summary>Around the middle, from the top, against a clock's hand.</summary>
    CounterClockwise,
}
