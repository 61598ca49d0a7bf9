using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A picture as it lies in an object's plane.</summary>
internal readonly unsafe record struct PlacedPicture(Pixels Pixels, PictureAxis Across, PictureAxis Down)
{
    /// <summary>It can be looked up: every pixel has a neighbour on both axes.</summary>
    public bool IsUsable => Pixels.Exist && Across.First >= 0 && Across.Last > Across.First && Across.Last < Pixels.Width &&
        Down.First >= 0 && Down.Last > Down.First && Down.Last < Pixels.Height;

    /// <summary>A part of the pixels covers a rectangle.</summary>
    public static PlacedPicture Over(Pixels pixels, SKRect part, SKRect to) => new(
        pixels,
        PictureAxis.Even(to.Left, to.Right, part.Left, part.Right),
        PictureAxis.Even(to.Top, to.Bottom, part.Top, part.Bottom));

    /// <summary>All pixels cover a rectangle, and go on beyond it.</summary>
    public static PlacedPicture Pattern(Pixels pixels, SKRect to, SKShaderTileMode across, SKShaderTileMode down) => new(
        pixels,
        PictureAxis.Even(to.Left, to.Right, 0, pixels.Width, across),
        PictureAxis.Even(to.Top, to.Bottom, 0, pixels.Height, down));

    /// <summary>The colours at places of the plane.</summary>
    [SkipLocalsInit, MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Sample(float* xs, float* ys, uint* colors, int count)
    {
        var offsets = stackalloc int[3 * Rows.Length];
        var across = offsets + Rows.Length;
        var down = across + Rows.Length;
        var (columns, rows, stride) = (Across, Down, Pixels.Stride);
        for (var i = 0; i < count; i += Rows.Lanes)
        {
            var offset = columns.Find(Vector.Load(xs + i), out var right)
                + (rows.Find(Vector.Load(ys + i), out var below) * stride);
            offset.Store(offsets + i);
            right.Store(across + i);
            below.Store(down + i);
        }

        Rows.Sample(Pixels.Row(0), stride, offsets, across, down, colors, count);
    }
}
