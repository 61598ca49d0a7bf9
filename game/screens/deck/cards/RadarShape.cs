/*
 * Draws a filled polygon with a border and lets it grow from its present corners to new ones.
 * GrowTo moves the corners step by step and drops the cached path each time; Draw builds the path
 * again when it is missing.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings;

/// <summary>The area between the corners of a radar chart, with a line around it.</summary>
public class RadarShape : Visual
{
    public Color fillColor;
    public Color lineColor;
    public float lineWidth = 4;

    private Vector2[] corners = [];
    private SKPath? outline;

    /// <summary>From the middle, x to the right and y up.</summary>
    public IReadOnlyList<Vector2> Corners => corners;

    public void GrowTo(Vector2[] target)
    {
        // With another number of corners the shape grows out of the middle, from zeros.
        var start = corners.Length == target.Length ? corners : new Vector2[target.Length];
        // A copy, since the steps write into corners while start has to keep the beginning values.
        corners = [.. start];
        this.Change("grow", 0.4f, share =>
        {
            for (var i = 0; i < corners.Length; i++)
                corners[i] = Vector2.Lerp(start[i], target[i], share);
            Forget();
        }).With(Ease.Out);
    }

    protected override void Draw(Painter painter)
    {
        if (Array.TrueForAll(corners, static corner => corner == Vector2.Zero))
            return;
        outline ??= MakeOutline();
        painter.Canvas.DrawPath(outline, painter.Paint(fillColor));
        var line = painter.Paint(lineColor);
        (line.Style, line.StrokeWidth, line.StrokeJoin) = (SKPaintStyle.Stroke, lineWidth, SKStrokeJoin.Round);
        painter.Canvas.DrawPath(outline, line);
        line.Style = SKPaintStyle.Fill;
    }

    protected override void Destroyed() => Forget();

    private SKPath MakeOutline()
    {
        using var path = new SKPathBuilder();
        // Skia counts y downwards: a corner at (0, 50) becomes (0, -50), above the middle.
        path.AddPoly(Array.ConvertAll(corners, static corner => new SKPoint(corner.X, -corner.Y)), true);
        return path.Detach();
    }

    private void Forget()
    {
        outline?.Dispose();
        outline = null;
        LooksChanged();
    }
}
