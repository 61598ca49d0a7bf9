using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Draws pictures on a canvas in the processor's memory. The drawing library does so one pixel at a time on one core, some
/// thirty times too slowly for a game; here they wait in line, and all cores paint them together, each a band of rows.
/// </summary>
internal sealed class Stamper
{
    private const int BandHeight = 16;

    /// <summary>Pixels from which on it pays to call other threads.</summary>
    private const int Much = 40_000;

    private readonly List<Stamp> _waiting = [];
    private readonly Crew _crew = new();
    private readonly Action<int> _paintBand;
    private int _top = int.MaxValue;
    private int _bottom;
    private long _work;

    public Stamper() => _paintBand = PaintBand;

    /// <summary>The memory of the canvas; there is none when a graphics card draws.</summary>
    public Pixels Target { get; set; }

    /// <summary>
    /// Lines up a stamp with its area, filling and blend, placed and cut as the canvas stands. False when that is the
    /// drawing library's work.
    /// </summary>
    public bool TryAdd(SKCanvas canvas, Stamp stamp, Color tint, bool smoothsEdges)
    {
        if (!Target.Exist || !Rows.CanLay(stamp.Blend))
        {
            return false;
        }

        if (!canvas.IsClipRect)
        {
            // Where everything is cut off there is no work for anybody.
            return canvas.IsClipEmpty;
        }

        var matrix = canvas.TotalMatrix;
        if (matrix.TryInvert(out stamp.ToPlane))
        {
            (stamp.Target, stamp.Tint, stamp.Area) = (Target, Pixels.Pack(tint, Target.IsRedFirst), stamp.Area.Standardized);
            Place(ref stamp, matrix, canvas.DeviceClipBounds, smoothsEdges);
            Add(stamp);
        }

        return true;
    }

    /// <summary>Paints all that waits.</summary>
    public void Flush()
    {
        if (_waiting.Count == 0)
        {
            return;
        }

        Easel.Finish();
        _crew.Start(_paintBand, (_bottom - _top + BandHeight - 1) / BandHeight, isAlone: _work < Much);
        _crew.Finish();
        _waiting.Clear();
        (_top, _bottom, _work) = (int.MaxValue, 0, 0);
    }

    private static void Place(ref Stamp stamp, in SKMatrix matrix, SKRectI clip, bool smoothsEdges)
    {
        var covered = matrix.MapRect(stamp.Area);
        var seen = SKRect.Intersect(covered, SKRect.Inflate(clip, 1, 1));
        var whole = new SKRectI(Round(seen.Left), Round(seen.Top), Round(seen.Right), Round(seen.Bottom));
        var isOnPixels = Math.Abs(whole.Left - seen.Left) + Math.Abs(whole.Top - seen.Top) +
            Math.Abs(whole.Right - seen.Right) + Math.Abs(whole.Bottom - seen.Bottom) < 0.05f;
        stamp.IsUpright = matrix is { SkewX: 0, SkewY: 0, Persp0: 0, Persp1: 0, Persp2: 1 } && (isOnPixels || !smoothsEdges);
        stamp.Reach = SKRectI.Intersect(stamp.IsUpright ? whole : SKRectI.Inflate(whole, 1, 1), clip);
        if (smoothsEdges && !stamp.IsUpright)
        {
            // What counts is the way across an edge, which in a slanted plane is shorter than that along the other axis.
            var (across, down) = Plane.AxesOf(matrix);
            var cell = Math.Abs((across.X * down.Y) - (across.Y * down.X));
            stamp.Smoothing = new Vector2(cell / down.Length(), cell / across.Length());
        }

        static int Round(float edge) => (int)MathF.Ceiling(edge - 0.5f);
    }

    private void Add(in Stamp stamp)
    {
        if (stamp.Reach is { Width: > 0, Height: > 0 } reach)
        {
            _waiting.Add(stamp);
            (_top, _bottom) = (Math.Min(_top, reach.Top), Math.Max(_bottom, reach.Bottom));
            _work += reach.Width * reach.Height * (stamp.Shading is null ? 1 : 8);
        }
    }

    private void PaintBand(int band)
    {
        var top = _top + (band * BandHeight);
        foreach (ref readonly var stamp in CollectionsMarshal.AsSpan(_waiting))
        {
            if (stamp.Reach.Bottom > top && stamp.Reach.Top < top + BandHeight)
            {
                stamp.Paint(top, top + BandHeight);
            }
        }
    }
}
