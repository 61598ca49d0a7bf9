using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// A band through places of the world, as wide as its distance from the eye wants, with soft edges. Its arrays are kept
/// from frame to frame.
/// </summary>
internal sealed class Ribbon
{
    /// <summary>Half the width, in pixels, over which an edge fades.</summary>
    private const float Soft = 0.6f;

    private readonly List<(Vector2 Place, float Half, SKColor Color)> _knots = [];
    private SKPoint[] _points = [];
    private SKColor[] _colors = [];
    private ushort[] _corners = [];

    public void Begin() => _knots.Clear();

    /// <summary>Adds a place; one behind the camera ends the band there.</summary>
    public void Add(Painter painter, Vector3 world, float width, Color color)
    {
        var pixel = Vector4.Transform(world, painter.WorldToPixel);
        if (pixel.W > 0)
        {
            // A step to the side in the world shows how large a unit is here.
            var beside = Vector4.Transform(world + Vector3.UnitX, painter.WorldToPixel);
            var place = new Vector2(pixel.X, pixel.Y) / pixel.W;
            var unit = Vector2.Distance(place, new Vector2(beside.X, beside.Y) / beside.W);
            _knots.Add((place, width * unit / 2, (SKColor)(color * painter.Tint)));
        }
    }

    public void Draw(Painter painter)
    {
        if (_knots.Count < 2)
        {
            return;
        }

        Reserve(_knots.Count);
        for (var i = 0; i < _knots.Count; i++)
        {
            var (place, half, color) = _knots[i];
            var along = _knots[Math.Min(i + 1, _knots.Count - 1)].Place - _knots[Math.Max(i - 1, 0)].Place;
            var side = along == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(new Vector2(-along.Y, along.X));
            var clear = color.WithAlpha(0);
            Set((i * 4) + 0, place - (side * (half + Soft)), clear);
            Set((i * 4) + 1, place - (side * Math.Max(half - Soft, 0)), color);
            Set((i * 4) + 2, place + (side * Math.Max(half - Soft, 0)), color);
            Set((i * 4) + 3, place + (side * (half + Soft)), clear);
        }

        painter.Canvas.Save();
        painter.Canvas.ResetMatrix();
        ColoredTriangles.Draw(
            painter.Canvas,
            _points.AsSpan(0, _knots.Count * 4),
            _colors.AsSpan(0, _knots.Count * 4),
            _corners.AsSpan(0, (_knots.Count - 1) * 18));
        painter.Canvas.Restore();
    }

    private void Set(int index, Vector2 place, SKColor color) =>
        (_points[index], _colors[index]) = (new SKPoint(place.X, place.Y), color);

    private void Reserve(int knots)
    {
        if (_points.Length >= knots * 4)
        {
            return;
        }

        // A trail that bends or slows down has more knots in one frame than in the next.
        knots *= 2;
        _points = new SKPoint[knots * 4];
        _colors = new SKColor[knots * 4];
        _corners = new ushort[(knots - 1) * 18];
        var next = 0;
        for (var knot = 0; knot < knots - 1; knot++)
        {
            for (var lane = 0; lane < 3; lane++)
            {
                var first = (knot * 4) + lane;
                foreach (var corner in (ReadOnlySpan<int>)[first, first + 1, first + 4, first + 1, first + 5, first + 4])
                {
                    _corners[next++] = (ushort)corner;
                }
            }
        }
    }
}
