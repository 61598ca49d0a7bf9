using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// How an object's own plane lies on the canvas. All that is drawn is flat, so two of the object's axes say everything,
/// and one without depth (scale z 0) is like any other.
/// </summary>
internal readonly struct Plane
{
    /// <summary>Pixels from picture to picture from which on the eye doesn't follow parts of one.</summary>
    private const float Hurry = 2;

    private Plane(SKMatrix matrix, float pixelsPerUnit) => (Matrix, PixelsPerUnit) = (matrix, pixelsPerUnit);

    public SKMatrix Matrix { get; }

    /// <summary>Pixels that a unit takes at the object's place.</summary>
    public float PixelsPerUnit { get; }

    /// <summary>It lies behind the eye, is seen from its edge or has no size.</summary>
    public bool IsHidden => !(PixelsPerUnit > 0.0001f);

    /// <summary>Its axes run along those of the canvas.</summary>
    public bool IsUpright => Matrix is { SkewX: 0, SkewY: 0, Persp0: 0, Persp1: 0 };

    public static Plane Of(Node node, in Matrix4x4 worldToPixel) => Of(node.ToWorld, worldToPixel);

    public static Plane Of(in Matrix4x4 toWorld, in Matrix4x4 worldToPixel)
    {
        var m = toWorld * worldToPixel;
        var w = m.M44;
        if (w <= 0)
        {
            return default;
        }

        // The painter's y runs down, the world's up.
        var matrix = new SKMatrix(
            m.M11 / w, -m.M21 / w, m.M41 / w, m.M12 / w, -m.M22 / w, m.M42 / w, m.M14 / w, -m.M24 / w, 1);
        var (across, down) = AxesOf(matrix);
        return new Plane(matrix, MathF.Sqrt(Math.Abs((across.X * down.Y) - (across.Y * down.X))));
    }

    /// <summary>Where a unit to the right and a unit down lead on the canvas, from the object's place.</summary>
    public static (Vector2 Across, Vector2 Down) AxesOf(in SKMatrix matrix) => (
        new Vector2(matrix.ScaleX - (matrix.TransX * matrix.Persp0), matrix.SkewY - (matrix.TransY * matrix.Persp0)),
        new Vector2(matrix.SkewX - (matrix.TransX * matrix.Persp1), matrix.ScaleY - (matrix.TransY * matrix.Persp1)));

    /// <summary>An upright plane that has the place and size of a leaning one at its foot.</summary>
    public static SKMatrix StandUp(in SKMatrix leaning, SKPoint foot)
    {
        var at = leaning.MapPoint(foot);
        var depth = (leaning.Persp0 * foot.X) + (leaning.Persp1 * foot.Y) + leaning.Persp2;
        var across = (leaning.ScaleX - (at.X * leaning.Persp0)) / depth;
        var down = (leaning.ScaleY - (at.Y * leaning.Persp1)) / depth;
        return SKMatrix.CreateScaleTranslation(across, down, at.X - (foot.X * across), at.Y - (foot.Y * down));
    }

    /// <summary>
    /// Moves an upright plane so that the area's corner falls on a whole pixel: a picture at rest is sharp then, and no
    /// work is lost on mixing its pixels.
    /// </summary>
    public bool TrySnap(SKRect area, out SKMatrix snapped)
    {
        snapped = Matrix;
        if (!IsUpright)
        {
            return false;
        }

        var x = (Matrix.ScaleX * area.Left) + Matrix.TransX;
        var y = (Matrix.ScaleY * area.Top) + Matrix.TransY;
        snapped.TransX += MathF.Round(x) - x;
        snapped.TransY += MathF.Round(y) - y;
        return true;
    }

    /// <summary>
    /// Whether nobody can tell that it lies on whole pixels: since the last picture it kept its place, or moved so far that
    /// a part of a pixel doesn't show.
    /// </summary>
    public bool RestsOrHurries(in SKMatrix last)
    {
        var (x, y) = (Matrix.TransX - last.TransX, Matrix.TransY - last.TransY);
        var moved = last;
        (moved.TransX, moved.TransY) = (Matrix.TransX, Matrix.TransY);
        return moved == Matrix && ((x == 0 && y == 0) || Math.Max(Math.Abs(x), Math.Abs(y)) >= Hurry);
    }

    /// <summary>Whether any of this area lies in a part of the canvas. An empty one is of unknown size and always does.</summary>
    public bool Shows(SKRect area, SKRectI clip)
    {
        if (area.IsEmpty || Matrix.Persp0 != 0 || Matrix.Persp1 != 0)
        {
            return true;
        }

        var x = (Matrix.ScaleX * area.MidX) + (Matrix.SkewX * area.MidY) + Matrix.TransX;
        var y = (Matrix.SkewY * area.MidX) + (Matrix.ScaleY * area.MidY) + Matrix.TransY;
        var halfWidth = ((Math.Abs(Matrix.ScaleX) * area.Width) + (Math.Abs(Matrix.SkewX) * area.Height)) / 2;
        var halfHeight = ((Math.Abs(Matrix.SkewY) * area.Width) + (Math.Abs(Matrix.ScaleY) * area.Height)) / 2;
        return x + halfWidth >= clip.Left && x - halfWidth <= clip.Right &&
            y + halfHeight >= clip.Top && y - halfHeight <= clip.Bottom;
    }
}
