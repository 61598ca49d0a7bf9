using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <content>Flat details on the solids: lines, folds and what is printed or sewn on. Widths are in outlines.</content>
internal sealed partial class Pen
{
    private const int MaxCurve = 192;

    private readonly Vector2[] _curve = new Vector2[MaxCurve];
    private readonly Vector2[] _edge = new Vector2[(2 * MaxCurve) + 8];

    /// <summary>A flat shape through the points, with rounded or sharp corners.</summary>
    public void Shape(ReadOnlySpan<Vector2> points, SKColor colour, bool smooth = true, float ink = 0)
    {
        var outline = smooth ? Smooth(points, closed: true) : points;
        if (ink > 0)
        {
            Collect(outline, IsClockwise(outline) ? OutlineWidth(ink) : -OutlineWidth(ink));
            Flush(Tone.Ink);
        }

        if (Outlining)
        {
            return;
        }

        Collect(outline);
        Flush(colour);
    }

    /// <summary>A line with round ends, curved where it has more than two points.</summary>
    public void Line(ReadOnlySpan<Vector2> points, SKColor colour, float width = 1)
    {
        if (Outlining)
        {
            return;
        }

        var radius = Ink * width / 2;
        if (points.Length == 2)
        {
            var r = radius * radius;
            Add(new Disc(points[0].X, points[0].Y, r, 0, r), new Disc(points[1].X, points[1].Y, r, 0, r));
            Paint(Tone.Flat(colour), 0, 0);
            return;
        }

        var line = Smooth(points, closed: false);
        var count = 0;
        for (var i = 0; i < line.Length; i++)
        {
            _edge[count++] = line[i] + (Aside(line, i, closed: false) * radius);
        }

        count = Cap(line[^1], line[^1] - line[^2], radius, count);
        for (var i = line.Length - 1; i >= 0; i--)
        {
            _edge[count++] = line[i] - (Aside(line, i, closed: false) * radius);
        }

        count = Cap(line[0], line[0] - line[1], radius, count);
        _filler.Collect(_edge.AsSpan(0, count));
        Flush(colour);
    }

    /// <summary>A stroke that swells in the middle, as of a brush.</summary>
    public void Fold(Vector2 from, Vector2 over, Vector2 to, SKColor colour, float width = 1)
    {
        const int Steps = 6;
        if (Outlining)
        {
            return;
        }

        var side = new Vector2(from.Y - to.Y, to.X - from.X);
        var swell = side * (Ink * width / MathF.Max(1, side.Length()));
        for (var i = 0; i < Steps; i++)
        {
            var t = i / (float)Steps;
            _edge[i] = Bow(from, over + swell, to, t);
            _edge[Steps + i] = Bow(to, over - swell, from, t);
        }

        _filler.Collect(_edge.AsSpan(0, 2 * Steps));
        Flush(colour);
    }

    public void Dot(Vector2 at, float radius, SKColor colour) =>
        Oval(new Disc(at.X, at.Y, radius * radius, 0, radius * radius), colour);

    /// <summary>The visible half of a ring around a limb.</summary>
    public void Hoop(in Frame ring, float left, float forward, SKColor colour, float width = 1)
    {
        Span<Vector2> points = stackalloc Vector2[9];
        var toward = ring.Measure(View.Toward);
        var middle = MathF.Atan2(toward.X / left, toward.Z / forward);
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(middle + (((i / 8f) - 0.5f) * MathF.PI));
            points[i] = View.Place(ring, sin * left, 0, cos * forward);
        }

        Line(points, colour, width);
    }

    /// <summary>A crescent of light inside the edge of something round, around the side that faces the light.</summary>
    public void Sheen(in Disc disc, SKColor colour, float from = -46, float to = 34, float width = 0.17f, float inset = 0.16f)
    {
        const int Steps = 13;
        if (Outlining)
        {
            return;
        }

        var middle = new Vector2(disc.X, disc.Y);
        for (var i = 0; i < Steps; i++)
        {
            var share = i / (Steps - 1f);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(from + ((to - from) * share) - 128.5f));
            var edge = disc.Edge(new Vector2(cos, sin)) - middle;
            var thick = width * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((2 * share) - 1, 2)));
            _edge[i] = middle + (edge * (1 - inset));
            _edge[(2 * Steps) - 1 - i] = middle + (edge * (1 - inset - thick));
        }

        _filler.Collect(_edge.AsSpan(0, 2 * Steps));
        Flush(colour);
    }

    /// <summary>A shape on an orb; its points are bearings and heights.</summary>
    public void Sticker(in Orb orb, ReadOnlySpan<Vector2> shape, SKColor colour, bool smooth = true)
    {
        Span<Vector2> points = stackalloc Vector2[shape.Length];
        for (var i = 0; i < shape.Length; i++)
        {
            points[i] = orb.At(shape[i].X, shape[i].Y);
        }

        Shape(points, colour, smooth);
    }

    /// <summary>A line on an orb, as far as it can be seen.</summary>
    public void Seam(in Orb orb, ReadOnlySpan<Vector2> line, SKColor colour, float width = 1)
    {
        Span<Vector2> points = stackalloc Vector2[line.Length];
        var count = 0;
        foreach (var place in line)
        {
            if (orb.Faces(place.X, place.Y) > 0.02f)
            {
                points[count++] = orb.At(place.X, place.Y);
            }
        }

        if (count > 1)
        {
            Line(points[..count], colour, width);
        }
    }

    /// <summary>
    /// A belt around an orb that may run behind it: its edges are given from bearing to bearing (x) by their
    /// lower (y) and upper (z) height. The solid in hand becomes one piece with it.
    /// </summary>
    public void Band(in Orb orb, ReadOnlySpan<Vector3> edges, Tone tone, float ink = 0)
    {
        WrapHulls(_discs);
        if (ink > 0)
        {
            InkHulls(OutlineWidth(ink));
            CollectBand(orb, edges, OutlineWidth(ink));
            Flush(Tone.Ink);
        }

        if (!Outlining)
        {
            var light = orb.Whole.Lit(0.5f);
            for (var i = 0; i < _hullCount; i++)
            {
                _filler.Collect(WrapOf(i));
                _filler.FillCollected(tone, light);
            }

            CollectBand(orb, edges, 0);
            _filler.FillCollected(tone, light);
        }

        _discCount = _hullCount = 0;
    }

    /// <summary>Adds an outline to the shape in hand, moved to the left of its way by so many pixels.</summary>
    public void Collect(ReadOnlySpan<Vector2> outline, float aside = 0)
    {
        for (var i = 0; i < outline.Length; i++)
        {
            _edge[i] = aside == 0 ? outline[i] : outline[i] + (Aside(outline, i, closed: true) * aside);
        }

        _filler.Collect(_edge.AsSpan(0, outline.Length));
    }

    /// <summary>Fills the shape in hand.</summary>
    public void Flush(SKColor colour) => _filler.FillCollected(colour);

    /// <summary>Collects what can be seen of a band, grown by so many pixels.</summary>
    private void CollectBand(in Orb orb, ReadOnlySpan<Vector3> edges, float grow)
    {
        var steps = View.Size >= FineFrom ? 3 : 1;
        var last = edges.Length - 1;
        Span<Vector2> ring = stackalloc Vector2[2 * ((last * steps) + 2)];
        var count = 0;
        for (var i = 0; i < last * steps; i++)
        {
            var (from, to) = (Along(edges, i, steps), Along(edges, i + 1, steps));
            var middle = (from + to) / 2;
            var visible = MathF.Max(orb.Faces(middle.X, middle.Y), orb.Faces(middle.X, middle.Z)) > 0;
            if (visible && count == 0)
            {
                ring[count++] = orb.At(from.X, from.Z);
            }

            if (visible)
            {
                ring[count++] = orb.At(to.X, to.Z);
            }

            if (count == 0 || (visible && i + 1 < last * steps))
            {
                continue;
            }

            // Back along the lower edge. Both ends are as round as the orb.
            var end = visible ? i + 1 : i;
            var start = end + 1 - count;
            ring[count++] = Halfway(orb, Along(edges, end, steps));
            for (; end >= start; end--)
            {
                var edge = Along(edges, end, steps);
                ring[count++] = orb.At(edge.X, edge.Y);
            }

            ring[count++] = Halfway(orb, Along(edges, start, steps));

            Collect(ring[..count], View.Mirrored ? -grow : grow);
            count = 0;
        }
    }

    private static Vector2 Halfway(in Orb orb, Vector3 edge) => orb.At(edge.X, (edge.Y + edge.Z) / 2);

    /// <summary>A place on the smooth curve through the edges, each part of which is cut into some steps.</summary>
    private static Vector3 Along(ReadOnlySpan<Vector3> edges, int place, int steps)
    {
        var last = edges.Length - 1;
        var key = Math.Min(place / steps, last - 1);
        return Spline.At(
            edges[Math.Max(0, key - 1)], edges[key], edges[key + 1], edges[Math.Min(last, key + 2)],
            (place / (float)steps) - key);
    }

    /// <summary>The smooth curve through the points, as a line of short pieces.</summary>
    private ReadOnlySpan<Vector2> Smooth(ReadOnlySpan<Vector2> points, bool closed)
    {
        var n = points.Length;
        var count = 0;
        for (var i = 0; i < (closed ? n : n - 1); i++)
        {
            var a = points[closed ? (i + n - 1) % n : Math.Max(0, i - 1)];
            var b = points[i];
            var c = points[(i + 1) % n];
            var d = points[closed ? (i + 2) % n : Math.Min(n - 1, i + 2)];
            var steps = Math.Clamp((int)MathF.Sqrt((c - b).Length()), 1, 6);
            for (var step = 0; step < steps; step++)
            {
                _curve[count++] = Spline.At(a, b, c, d, step / (float)steps);
            }
        }

        if (!closed)
        {
            _curve[count++] = points[^1];
        }

        return _curve.AsSpan(0, count);
    }

    /// <summary>
    /// The way from a point of an outline to its left side, longer in a corner so that both edges keep their distance.
    /// </summary>
    private static Vector2 Aside(ReadOnlySpan<Vector2> line, int i, bool closed)
    {
        var (last, here) = (line.Length - 1, line[i]);
        var into = Way(line[i > 0 ? i - 1 : closed ? last : 0], here);
        var onward = Way(here, line[i < last ? i + 1 : closed ? 0 : last]);
        (into, onward) = (into == Vector2.Zero ? onward : into, onward == Vector2.Zero ? into : onward);
        var sum = into + onward;
        return new Vector2(sum.Y, -sum.X) * (2 / MathF.Max(1, sum.LengthSquared()));

        static Vector2 Way(Vector2 from, Vector2 to) => from == to ? Vector2.Zero : Vector2.Normalize(to - from);
    }

    private int Cap(Vector2 end, Vector2 way, float radius, int count)
    {
        var ahead = Vector2.Normalize(way) * radius;
        var aside = new Vector2(ahead.Y, -ahead.X);
        _edge[count++] = end + ((aside + ahead) * 0.707f);
        _edge[count++] = end + ahead;
        _edge[count++] = end + ((ahead - aside) * 0.707f);
        return count;
    }

    private static Vector2 Bow(Vector2 from, Vector2 over, Vector2 to, float t) =>
        Vector2.Lerp(Vector2.Lerp(from, over, t), Vector2.Lerp(over, to, t), t);

    public static bool IsClockwise(ReadOnlySpan<Vector2> outline)
    {
        var area = 0f;
        var from = outline[^1];
        foreach (var to in outline)
        {
            area += (from.X * to.Y) - (from.Y * to.X);
            from = to;
        }

        return area > 0;
    }

    /// <summary>How far an outline stands out around a part.</summary>
    private float OutlineWidth(float ink) => Ink * ink * (Outlining ? 1 : InnerLine);
}
