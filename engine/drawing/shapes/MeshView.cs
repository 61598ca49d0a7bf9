/*
 * Keeps a native copy of the triangles and their bounds, and makes both anew only when the looks
 * have changed. Bounds and Draw each call Settle first, which compares LooksVersion with the
 * version it last built from, so either may be asked first. A shape that can't be drawn has null
 * vertices and empty bounds.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A free shape of triangles, seen from both sides.</summary>
public sealed class MeshView : Visual
{
    private readonly ImageShader _shader = new();
    /// <summary>
    /// Owned by this object: Settle disposes of it before making another, and Destroyed disposes of
    /// the last. Null means that there is nothing to draw.
    /// </summary>
    private SKVertices? _vertices;
    private SKRect _bounds;
    private int _version = -1;

    public MeshView() => TakesTouches = false;

    /// <summary>The corners in the object's own coordinates.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get;
        set => Set(ref field, value);
    } = [];

    /// <summary>Three indices into <see cref="Points"/> for each triangle.</summary>
    public IReadOnlyList<int> Triangles
    {
        get;
        set => Set(ref field, value);
    } = [];

    /// <summary>A colour for each corner; none is the visual's own everywhere.</summary>
    public IReadOnlyList<Color> Colors
    {
        get;
        set => Set(ref field, value);
    } = [];

    /// <summary>A picture on the shape; needs <see cref="TexturePoints"/>.</summary>
    public Texture? Texture
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>For each corner its place on the texture, as shares from the lower left.</summary>
    public IReadOnlyList<Vector2> TexturePoints
    {
        get;
        set => Set(ref field, value);
    } = [];

    protected internal override SKRect Bounds
    {
        get
        {
            Settle();
            return _bounds;
        }
    }

    protected internal override void Draw(Painter painter)
    {
        Settle();
        if (_vertices is null)
        {
            return;
        }

        var paint = painter.PicturePaint();
        var scale = painter.PixelsPerUnit;
        // The texture is used only if there is exactly one texture point for each corner;
        // otherwise the shape is drawn in plain colours.
        if (TexturePoints.Count == Points.Count && Texture?.At(ref scale)?.Image is { } image)
        {
            // The picture is scaled to a width and height of 1, to match texture points that are
            // shares.
            paint.Shader = _shader.For(image, 1f / image.Width, 1f / image.Height);
        }

        painter.Canvas.DrawVertices(_vertices, SKBlendMode.Modulate, paint);
    }

    protected internal override void Destroyed() => _vertices?.Dispose();

    private void Settle()
    {
        if (_version == LooksVersion)
        {
            return;
        }

        // Noted before the checks, so that an unusable shape isn't checked again until something
        // changes.
        _version = LooksVersion;
        _vertices?.Dispose();
        _vertices = null;
        _bounds = SKRect.Empty;
        // One index out of range empties the whole shape, not just its triangle.
        if (Points.Count < 3 || Triangles.Any(corner => corner < 0 || corner >= Points.Count))
        {
            return;
        }

        // The canvas counts y downwards, so y is negated; the bounds below are taken from these
        // turned points.
        var points = Points.Select(static point => new SKPoint(point.X, -point.Y)).ToArray();
        // Texture shares count from the bottom but pictures from the top, so 0.25 becomes 0.75.
        // Without matching texture points the corners merely fill the argument, as Draw then sets
        // no picture.
        var places = TexturePoints.Count == points.Length
            ? TexturePoints.Select(static point => new SKPoint(point.X, 1 - point.Y)).ToArray()
            : points;
        // Corners without a colour get white, which changes nothing when Draw multiplies; surplus
        // colours are ignored.
        var colors = points.Select((_, i) => i < Colors.Count ? (SKColor)Colors[i] : SKColors.White).ToArray();
        _vertices = SKVertices.CreateCopy(
            SKVertexMode.Triangles, points, places, colors, [.. Triangles.Select(static corner => (ushort)corner)]);
        _bounds = new SKRect(
            points.Min(static point => point.X),
            points.Min(static point => point.Y),
            points.Max(static point => point.X),
            points.Max(static point => point.Y));
    }
}
