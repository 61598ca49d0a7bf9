using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// The shape in hand as the change of coverage from pixel to pixel: the sum along a row gives how much of each pixel
/// lies inside. Any polygon will do, and seams between polygons vanish.
/// </summary>
internal sealed class Outline
{
    private static readonly SKRectI s_nothing = new(int.MaxValue, int.MaxValue, 0, 0);

    private float[] _changes = [];
    private int _width;
    private int _height;
    private int _stride;

    /// <summary>The pixels that the shape may touch.</summary>
    public SKRectI Area { get; private set; } = s_nothing;

    public void Begin(int width, int height)
    {
        // What goes beyond the right edge is written into two more columns, which nobody reads.
        (_width, _height, _stride) = (width, height, width + 2);
        if (_changes.Length < _stride * height)
        {
            _changes = new float[_stride * height];
        }
    }

    public Span<float> Row(int y) => _changes.AsSpan(y * _stride, _stride);

    public void Reset()
    {
        // The columns beyond the right edge become part of the picture when the next one is wider.
        for (var y = Area.Top; Area.Right == _width && y < Area.Bottom; y++)
        {
            Row(y)[_width..].Clear();
        }

        Area = s_nothing;
    }

    public void Add(ReadOnlySpan<Vector2> polygon)
    {
        var (least, most) = (polygon[0], polygon[0]);
        foreach (var point in polygon)
        {
            (least, most) = (Vector2.Min(least, point), Vector2.Max(most, point));
        }

        Area = new SKRectI(
            Math.Min(Area.Left, Math.Clamp((int)least.X, 0, _width)),
            Math.Min(Area.Top, Math.Clamp((int)least.Y, 0, _height)),
            Math.Max(Area.Right, Math.Clamp((int)most.X + 2, 0, _width)),
            Math.Max(Area.Bottom, Math.Clamp((int)most.Y + 1, 0, _height)));

        var from = polygon[^1];
        foreach (var to in polygon)
        {
            if (from.Y < to.Y)
            {
                AddEdge(from, to, 1);
            }
            else if (from.Y > to.Y)
            {
                AddEdge(to, from, -1);
            }

            from = to;
        }
    }

    private void AddEdge(Vector2 upper, Vector2 lower, float way)
    {
        var slope = (lower.X - upper.X) / (lower.Y - upper.Y);
        var end = MathF.Min(lower.Y, _height);
        var y = MathF.Max(upper.Y, 0);
        var x = upper.X + ((y - upper.Y) * slope);
        while (y < end)
        {
            var next = MathF.Min(MathF.Floor(y) + 1, end);
            var nextX = x + ((next - y) * slope);
            AddPiece(
                (int)y, Math.Clamp(MathF.Min(x, nextX), 0, _width), Math.Clamp(MathF.Max(x, nextX), 0, _width), (next - y) * way);
            (x, y) = (nextX, next);
        }
    }

    /// <summary>A piece of an edge within one row: what lies to the right of it becomes more covered by its height.</summary>
    private void AddPiece(int y, float left, float right, float height)
    {
        var row = Row(y);
        var first = (int)left;
        var last = (int)right;
        if (first == last)
        {
            // The pixel it stands in is covered from the middle of the piece to its right edge.
            var covered = height * (first + 1 - ((left + right) / 2));
            row[first] += covered;
            row[first + 1] += height - covered;
            return;
        }

        var rise = height / (right - left);
        var before = 0f;
        for (var x = first; x <= last; x++)
        {
            // How much of this pixel lies to the right of the piece: a triangle where it ends, else a trapeze.
            var (from, to) = (MathF.Max(left, x), MathF.Min(right, x + 1));
            var covered = (rise * (from - left + (to - left)) / 2 * (to - from)) + (rise * (to - left) * (x + 1 - to));
            row[x] += covered - before;
            before = covered;
        }

        row[last + 1] += height - before;
    }
}
