using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A whole texture in its object's rectangle, repeated and moved as its numbers say.</summary>
public class TexturePicture : Visual
{
    private readonly Tiling _tiling = new();

    /// <summary>What it shows. Without a texture it is a plain area of its colour.</summary>
    public Texture? Texture
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>
    /// The place of the texture, in widths and heights of it, that lies at the rectangle's lower left corner. It may
    /// grow without bound.
    /// </summary>
    public Vector2 Origin
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How often the texture fits into the rectangle.</summary>
    public Vector2 Tiles
    {
        get;
        set => Set(ref field, value);
    } = Vector2.One;

    internal override Vector4 Tiling => new(Tiles, Origin.X, Origin.Y);

    protected internal override void Draw(Painter painter)
    {
        var area = Bounds;
        if (Texture is not { } texture)
        {
            painter.DrawPlain(area);
            return;
        }

        var (across, down) = (area.Width / Tiles.X / texture.Width, area.Height / Tiles.Y / texture.Height);
        var scale = painter.PixelsPerUnit * MathF.Sqrt(Math.Abs(across * down));
        if (texture.At(ref scale) is not { } picture)
        {
            return;
        }

        if (Tiles == Vector2.One && Origin == Vector2.Zero)
        {
            painter.DrawImage(picture.Image, area);
        }
        else
        {
            _tiling.Draw(painter, picture, across / scale, down / scale, area, Origin);
        }
    }
}
