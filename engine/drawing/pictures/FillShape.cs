/*
 * Narrows a canvas to the shown part of an area, by a straight cut or by a wedge around the middle
 * that is built again only when area, direction or fill changes.
 */
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>The part of a filled image that is shown.</summary>
internal sealed class FillShape
{
    private SKPath? _wedge;
    private (SKRect Area, FillDirection Direction, float Fill) _made;

    public void Clip(SKCanvas canvas, SKRect area, FillDirection direction, float fill, bool isUpright)
    {
        if (direction is FillDirection.Clockwise or FillDirection.CounterClockwise)
        {
            canvas.ClipPath(Wedge(area, direction, fill), antialias: true);
            return;
        }

        var shown = direction switch
        {
            FillDirection.Right => area with { Right = area.Left + (area.Width * fill) },
            FillDirection.Left => area with { Left = area.Right - (area.Width * fill) },
            FillDirection.Up => area with { Top = area.Bottom - (area.Height * fill) },
            _ => area with { Bottom = area.Top + (area.Height * fill) },
        };
        canvas.ClipRect(shown, antialias: !isUpright);
    }

    /// <summary>
    /// The path stays this object's and is disposed at the next change, so a caller must not keep
    /// it.
    /// </summary>
    private SKPath Wedge(SKRect area, FillDirection direction, float fill)
    {
        if (_wedge is null || _made != (area, direction, fill))
        {
            _made = (area, direction, fill);
            _wedge?.Dispose();
            // The whole diagonal as radius puts the arc outside the corners, so only the wedge's
            // straight sides cut.
            var radius = MathF.Sqrt((area.Width * area.Width) + (area.Height * area.Height));
            var circle = SKRect.Create(area.MidX - radius, area.MidY - radius, radius * 2, radius * 2);
            using var builder = new SKPathBuilder();
            builder.MoveTo(area.MidX, area.MidY);
            // Angles grow clockwise from the right, so -90 is the top; a fill of 0.25 clockwise
            // sweeps 90 degrees and leaves the upper right quarter.
            builder.ArcTo(circle, -90, 360 * fill * (direction == FillDirection.Clockwise ? 1 : -1), forceMoveTo: false);
            builder.Close();
            _wedge = builder.Detach();
        }

        return _wedge;
    }
}
