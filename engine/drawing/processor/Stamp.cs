using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// A rectangle of an object's plane, filled with a picture, a shading or its tint alone, on its way to a canvas.
/// </summary>
internal unsafe struct Stamp
{
    /// <summary>Pixels by which a picture may be off and still be copied.</summary>
    private const float Exact = 0.03f;

    public Pixels Target;

    /// <summary>The pixels of the target that it may change.</summary>
    public SKRectI Reach;

    /// <summary>From the target's pixels to the plane.</summary>
    public SKMatrix ToPlane;

    public SKRect Area;

    /// <summary>Pixels for each unit along both axes, when the rectangle's edges are to be smoothed; otherwise 0.</summary>
    public Vector2 Smoothing;

    public PlacedPicture Picture;
    public Shading? Shading;
    public uint Tint;
    public SKBlendMode Blend;

    /// <summary>It covers its reach exactly, and rows of the target are rows of the plane.</summary>
    public bool IsUpright;

    /// <summary>
    /// A picture whose rows are rows of the target too, though each has its own scale: so lies the ground below a camera that
    /// looks down on it.
    /// </summary>
    private readonly bool IsLevel =>
        ToPlane is { SkewY: 0, Persp0: 0 } && Smoothing == Vector2.Zero && Shading is null && Picture.Pixels.Exist;

    private readonly bool Swaps => Picture.Pixels.Exist && Picture.Pixels.IsRedFirst != Target.IsRedFirst;

    /// <summary>Paints what lies between two rows of the target.</summary>
    public readonly void Paint(int top, int bottom)
    {
        (top, bottom) = (Math.Max(top, Reach.Top), Math.Min(bottom, Reach.Bottom));
        if (!IsUpright && IsLevel)
        {
            PaintLevel(top, bottom);
        }
        else if (!IsUpright || Shading is not null)
        {
            PaintAnyWay(top, bottom);
        }
        else if (!Picture.Pixels.Exist)
        {
            PaintPlain(top, bottom);
        }
        else if (FindShift(Picture.Across, ToPlane.ScaleX, ToPlane.TransX, Reach.Left, Reach.Right) is { } x &&
            FindShift(Picture.Down, ToPlane.ScaleY, ToPlane.TransY, Reach.Top, Reach.Bottom) is { } y)
        {
            for (var row = top; row < bottom; row++)
            {
                Lay(Picture.Pixels.Row(row + y) + Reach.Left + x, Reach.Left, row, Reach.Width);
            }
        }
        else
        {
            PaintStretched(top, bottom);
        }
    }

    /// <summary>How far the picture's pixels lie from the target's, if each of them is one of those.</summary>
    private static int? FindShift(in PictureAxis axis, float scale, float offset, int from, int end)
    {
        var (step, start) = (scale * axis.Scale, (offset * axis.Scale) + axis.Offset);
        var (first, last) = (start + ((from + 0.5f) * step) - 0.5f, start + ((end - 0.5f) * step) - 0.5f);
        var shift = (int)MathF.Round(first) - from;
        return axis.IsEven && Math.Abs(first - from - shift) < Exact && Math.Abs(last - (end - 1) - shift) < Exact &&
            from + shift >= axis.First && end - 1 + shift <= axis.Last
            ? shift
            : null;
    }

    /// <summary>Narrows a run of the target to where slope × x + start isn't below 0.</summary>
    private static void Narrow(ref float from, ref float to, float slope, float start)
    {
        if (slope > 0)
        {
            from = Math.Max(from, -start / slope);
        }
        else if (slope < 0)
        {
            to = Math.Min(to, -start / slope);
        }
        else if (start < 0)
        {
            to = from;
        }
    }

    /// <summary>How much of the pixels around these places lies between two edges.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector<float> Covered(Vector<float> places, float from, float to, float pixelsPerUnit)
    {
        var half = new Vector<float>(0.5f);
        var covered = Vector.MinNative((new Vector<float>(to) - places) * pixelsPerUnit, half) +
            Vector.MinNative((places - new Vector<float>(from)) * pixelsPerUnit, half);
        return Vector.MaxNative(covered, Vector<float>.Zero);
    }

    private readonly void Lay(uint* colors, int x, int y, int count) =>
        Rows.Lay(colors, Target.Row(y) + x, count, Blend, Tint, Swaps);

    [SkipLocalsInit]
    private readonly void PaintPlain(int top, int bottom)
    {
        var colors = stackalloc uint[Rows.Length];
        new Span<uint>(colors, Rows.Length).Fill(Tint);
        for (var y = top; y < bottom; y++)
        {
            if (Blend == SKBlendMode.Src || (Blend == SKBlendMode.SrcOver && Tint >= 0xFF000000))
            {
                new Span<uint>(Target.Row(y) + Reach.Left, Reach.Width).Fill(Tint);
                continue;
            }

            for (var x = Reach.Left; x < Reach.Right; x += Rows.Length)
            {
                Rows.Lay(colors, Target.Row(y) + x, Math.Min(Rows.Length, Reach.Right - x), Blend, uint.MaxValue, swaps: false);
            }
        }
    }

    /// <summary>All rows share their columns, and each row of the picture is stretched once for all that it is part of.</summary>
    [SkipLocalsInit, MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private readonly void PaintStretched(int top, int bottom)
    {
        var (width, room) = (Reach.Width, Reach.Width + Rows.Lanes);
        var columns = stackalloc int[5 * room];
        var across = columns + room;
        var mixed = (uint*)across + room;
        for (var i = 0; i < width; i += Rows.Lanes)
        {
            var xs = Vector.CreateSequence(Reach.Left + i + 0.5f, 1);
            Picture.Across.Find((xs * ToPlane.ScaleX) + new Vector<float>(ToPlane.TransX), out var shares).Store(columns + i);
            shares.Store(across + i);
        }

        // The last even and the last odd row that were stretched.
        var pixels = Picture.Pixels;
        var kept = stackalloc int[2] { -1, -1 };
        for (var y = top; y < bottom; y++)
        {
            var row = Picture.Down.Find(new Vector<float>(((y + 0.5f) * ToPlane.ScaleY) + ToPlane.TransY), out var shares)[0];
            if (shares[0] is 0 or 256)
            {
                Lay(Stretched(row + (shares[0] / 256)), Reach.Left, y, width);
                continue;
            }

            Rows.Mix(Stretched(row), Stretched(row + 1), shares[0], mixed, width);
            Lay(mixed, Reach.Left, y, width);
        }

        uint* Stretched(int row)
        {
            var colors = mixed + ((1 + (row & 1)) * room);
            if (kept[row & 1] != row)
            {
                kept[row & 1] = row;
                Rows.Stretch(pixels.Row(row), pixels.Width, columns, across, colors, width);
            }

            return colors;
        }
    }

    /// <summary>Each row lies between two of the picture, which are stretched alike.</summary>
    [SkipLocalsInit, MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private readonly void PaintLevel(int top, int bottom)
    {
        var columns = stackalloc int[4 * Rows.Length];
        var across = columns + Rows.Length;
        var upper = (uint*)across + Rows.Length;
        var lower = upper + Rows.Length;
        var (m, pixels, axis) = (ToPlane, Picture.Pixels, Picture.Across);
        for (var y = top; y < bottom; y++)
        {
            var nearness = 1 / ((m.Persp1 * (y + 0.5f)) + m.Persp2);
            var (step, start) = (m.ScaleX * nearness, ((m.SkewX * (y + 0.5f)) + m.TransX) * nearness);
            var down = new Vector<float>(((m.ScaleY * (y + 0.5f)) + m.TransY) * nearness);
            var row = Picture.Down.Find(down, out var below)[0];
            for (var (x, end) = RunOf(y + 0.5f); x < end; x += Rows.Length)
            {
                var count = Math.Min(Rows.Length, end - x);
                for (var i = 0; i < count; i += Rows.Lanes)
                {
                    var places = (Vector.CreateSequence(x + i + 0.5f, 1) * step) + new Vector<float>(start);
                    axis.Find(places, out var shares).Store(columns + i);
                    shares.Store(across + i);
                }

                Rows.Stretch(pixels.Row(row), pixels.Width, columns, across, upper, count);
                Rows.Stretch(pixels.Row(row + 1), pixels.Width, columns, across, lower, count);
                Rows.Mix(upper, lower, below[0], upper, count);
                Lay(upper, x, y, count);
            }
        }
    }

    [SkipLocalsInit, MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private readonly void PaintAnyWay(int top, int bottom)
    {
        var xs = stackalloc float[3 * Rows.Length];
        var ys = xs + Rows.Length;
        var colors = (uint*)ys + Rows.Length;
        Shading?.Begin();
        for (var y = top; y < bottom; y++)
        {
            for (var (x, end) = RunOf(y + 0.5f); x < end; x += Rows.Length)
            {
                var count = Math.Min(Rows.Length, end - x);
                FindPlaces(x + 0.5f, y + 0.5f, xs, ys, count);
                if (Shading is not null)
                {
                    Shading.Run(xs, ys, colors, count, Target.IsRedFirst);
                }
                else if (Picture.Pixels.Exist)
                {
                    Picture.Sample(xs, ys, colors, count);
                }
                else
                {
                    new Span<uint>(colors, count).Fill(uint.MaxValue);
                }

                if (Smoothing != Vector2.Zero)
                {
                    SmoothEdges(xs, ys, colors, count);
                }

                Lay(colors, x, y, count);
            }
        }
    }

    /// <summary>The pixels of a row whose middles lie in the area, or touch it when its edges are smoothed.</summary>
    private readonly (int From, int End) RunOf(float y)
    {
        var area = Smoothing == Vector2.Zero ? Area : SKRect.Inflate(Area, 0.5f / Smoothing.X, 0.5f / Smoothing.Y);
        var (m, from, to) = (ToPlane, (float)Reach.Left, (float)Reach.Right);
        var (across, down, depth) = ((m.SkewX * y) + m.TransX, (m.ScaleY * y) + m.TransY, (m.Persp1 * y) + m.Persp2);
        Narrow(ref from, ref to, m.ScaleX - (area.Left * m.Persp0), across - (area.Left * depth));
        Narrow(ref from, ref to, (area.Right * m.Persp0) - m.ScaleX, (area.Right * depth) - across);
        Narrow(ref from, ref to, m.SkewY - (area.Top * m.Persp0), down - (area.Top * depth));
        Narrow(ref from, ref to, (area.Bottom * m.Persp0) - m.SkewY, (area.Bottom * depth) - down);
        return from < to ? ((int)MathF.Ceiling(from - 0.5f), (int)MathF.Ceiling(to - 0.5f)) : default;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private readonly void FindPlaces(float x, float y, float* xs, float* ys, int count)
    {
        var m = ToPlane;
        var across = new Vector<float>((m.SkewX * y) + m.TransX);
        var down = new Vector<float>((m.ScaleY * y) + m.TransY);
        var depth = new Vector<float>((m.Persp1 * y) + m.Persp2);
        for (var i = 0; i < count; i += Rows.Lanes)
        {
            var at = Vector.CreateSequence(x + i, 1);
            var nearness = Vector<float>.One / ((at * m.Persp0) + depth);
            (((at * m.ScaleX) + across) * nearness).Store(xs + i);
            (((at * m.SkewY) + down) * nearness).Store(ys + i);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private readonly void SmoothEdges(float* xs, float* ys, uint* colors, int count)
    {
        for (var i = 0; i < count; i += Rows.Lanes)
        {
            var covered = Covered(Vector.Load(xs + i), Area.Left, Area.Right, Smoothing.X) *
                Covered(Vector.Load(ys + i), Area.Top, Area.Bottom, Smoothing.Y);
            Vector.ConvertToInt32Native((covered * 255) + new Vector<float>(0.5f)).Store((int*)xs + i);
        }

        Rows.Fade(colors, (int*)xs, count);
    }
}
