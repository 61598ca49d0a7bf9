using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>A flat shape to sew on: the emblem of a team, a digit.</summary>
internal sealed class Sign
{
    private const int MostCorners = 64;

    private readonly List<Vector2[]> _outlines = [];

    /// <summary>
    /// "circle 0 3 8", "star 5 15 7", or an outline: "sharp 0 16  11 3  -11 3". A "hole" is cut out of the others. Numbers
    /// alone go on with the outline of the line before.
    /// </summary>
    public void Read(ScriptLine line)
    {
        if (line.HasNumber && _outlines.Count > 0)
        {
            _outlines[^1] = Turn([.. _outlines[^1], .. Corners(line)], IsClockwise(_outlines[^1]));
            return;
        }

        var kind = line.Word("a shape");
        _outlines.Add(kind switch
        {
            "circle" => Round(12, new Vector2(line.Number("its middle"), line.Number("its middle")), line.Number("its radius"), 1),
            "star" => Star((int)line.Number("its points"), line.Number("its radius"), line.Number("its inner radius")),
            "smooth" => Turn(Smooth(Corners(line)), clockwise: true),
            "sharp" => Turn(Corners(line), clockwise: true),
            "hole" => Turn(Corners(line), clockwise: false),
            _ => throw line.Error($"a shape is a circle, a star, smooth, sharp or a hole, not \"{kind}\""),
        });
    }

    /// <summary>Adds the sign to the shape in the pen's hand.</summary>
    /// <param name="pen">The pen.</param>
    /// <param name="cloth">What it is sewn on.</param>
    /// <param name="middle">The bearing and height of its origin.</param>
    /// <param name="scale">Degrees that its units take.</param>
    /// <param name="border">Pixels that it grows.</param>
    public void Collect(Pen pen, in Orb cloth, Vector2 middle, Vector2 scale, float border = 0)
    {
        Span<Vector2> placed = stackalloc Vector2[MostCorners];
        scale.X = pen.View.Mirrored ? -scale.X : scale.X;
        foreach (var outline in _outlines)
        {
            for (var i = 0; i < outline.Length; i++)
            {
                var place = middle + (outline[i] * scale);
                placed[i] = cloth.At(place.X, place.Y);
            }

            pen.Collect(placed[..outline.Length], border);
        }
    }

    private static List<Vector2> Corners(ScriptLine line)
    {
        var corners = new List<Vector2>();
        while (!line.IsOver)
        {
            corners.Add(new Vector2(line.Number("a place to the right"), line.Number("a place upward")));
        }

        return corners;
    }

    private static List<Vector2> Smooth(List<Vector2> corners)
    {
        const int Steps = 4;
        var n = corners.Count;
        return
        [
            .. Enumerable.Range(0, n * Steps).Select(i => Spline.At(
                corners[((i / Steps) + n - 1) % n], corners[i / Steps], corners[((i / Steps) + 1) % n], corners[((i / Steps) + 2) % n],
                i % Steps / (float)Steps)),
        ];
    }

    private static Vector2[] Star(int points, float radius, float inner) => Round(2 * points, Vector2.Zero, radius, inner / radius);

    /// <summary>Corners around a middle, clockwise from the top, every other one nearer to it.</summary>
    private static Vector2[] Round(int corners, Vector2 middle, float radius, float inner) =>
    [
        .. Enumerable.Range(0, corners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            return middle + (new Vector2(sin, cos) * (i % 2 == 0 ? radius : radius * inner));
        }),
    ];

    private static Vector2[] Turn(List<Vector2> outline, bool clockwise)
    {
        if (IsClockwise([.. outline]) != clockwise)
        {
            outline.Reverse();
        }

        return [.. outline.Take(MostCorners)];
    }

    /// <summary>As seen with y upward.</summary>
    private static bool IsClockwise(ReadOnlySpan<Vector2> outline) => !Pen.IsClockwise(outline);
}
