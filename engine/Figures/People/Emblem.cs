/*
 * Holds a team's sign as a list of outlines and sews them on the front of a cap. Read adds one
 * shape for each line of script, turning circles and stars into corners by way of Round. Paint
 * then places every outline on the cap's orb in the order of reading, all in one colour.
 */
using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>The sign of a team on its caps, from −16 to 16 to the right and up.</summary>
internal sealed class Emblem
{
    private const int CircleCorners = 10;
    /// <summary>
    /// Paint's buffer has room for this many corners, so free outlines are cut to it when read.
    /// </summary>
    private const int MostCorners = 32;

    private readonly List<(Vector2[] Outline, bool IsSmooth)> _shapes = [];

    /// <summary>"circle 0 3 8", "star 5 15 7", or an outline: "sharp 0 16  11 3  -11 3".</summary>
    public void Read(ScriptLine line)
    {
        var kind = line.Word("a shape");
        switch (kind)
        {
            case "circle":
                var middle = new Vector2(line.Number("its middle"), line.Number("its middle"));
                // An inner share of 1 keeps all ten corners equally far out, and smoothing makes
                // them round.
                _shapes.Add((Round(CircleCorners, middle, line.Number("its radius"), 1), true));
                break;
            case "star":
                var points = (int)line.Number("its points");
                var radius = line.Number("its radius");
                // "star 5 15 7" gives ten corners, by turns 15 and 7 from the middle. The radius
                // is read before the inner one, which is turned into a share of it.
                _shapes.Add((Round(2 * points, Vector2.Zero, radius, line.Number("its inner radius") / radius), false));
                break;
            case "smooth" or "sharp":
                var outline = new List<Vector2>();
                while (!line.IsOver)
                {
                    outline.Add(new Vector2(line.Number("a place"), line.Number("a place")));
                }

                _shapes.Add(([.. outline.Take(MostCorners)], kind == "smooth"));
                break;
            default:
                throw line.Error($"a shape is a circle, a star, smooth or sharp, not \"{kind}\"");
        }
    }

    /// <summary>Sews the emblem on a cap, at a height in degrees.</summary>
    public void Paint(Pen pen, in Orb cap, float height, SkiaSharp.SKColor colour)
    {
        // Widens the sign by 15 percent, so 16 becomes 18.4, and turns it round in a mirrored view
        // so that it still reads the right way.
        var way = pen.View.Mirrored ? -1.15f : 1.15f;
        Span<Vector2> placed = stackalloc Vector2[MostCorners];
        foreach (var (outline, isSmooth) in _shapes)
        {
            for (var i = 0; i < outline.Length; i++)
            {
                placed[i] = new Vector2(outline[i].X * way, outline[i].Y + height);
            }

            pen.Sticker(cap, placed[..outline.Length], colour, isSmooth);
        }
    }

    /// <summary>Corners around a middle, every other one nearer to it.</summary>
    private static Vector2[] Round(int corners, Vector2 middle, float radius, float inner) =>
    [
        .. Enumerable.Range(0, corners).Select(i =>
        {
            // Sine for x and cosine for y put the first corner straight up, so a star stands on
            // two points.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            return middle + (new Vector2(sin, cos) * (i % 2 == 0 ? radius : radius * inner));
        }),
    ];
}
