using System.Runtime.InteropServices;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Draws triangles that are others in every frame. The drawing library's own call makes objects each time and wants arrays
/// of the exact length; what it calls in turn does without.
/// </summary>
internal static unsafe partial class ColoredTriangles
{
    private const string Library = "libSkiaSharp";

    private static readonly SKPaint s_white = new() { Color = SKColors.White };

    /// <param name="canvas">Where they are drawn.</param>
    /// <param name="points">Their places.</param>
    /// <param name="colors">The colour at each point.</param>
    /// <param name="corners">Numbers of points, three for each triangle.</param>
    public static void Draw(
        SKCanvas canvas, ReadOnlySpan<SKPoint> points, ReadOnlySpan<SKColor> colors, ReadOnlySpan<ushort> corners)
    {
        fixed (SKPoint* firstPoint = points)
        fixed (SKColor* firstColor = colors)
        fixed (ushort* firstCorner = corners)
        {
            var triangles = MakeCopy(
                SKVertexMode.Triangles, points.Length, firstPoint, null, firstColor, corners.Length, firstCorner);
            Draw(canvas.Handle, triangles, SKBlendMode.Modulate, s_white.Handle);
            Release(triangles);
        }
    }

    [LibraryImport(Library, EntryPoint = "sk_vertices_make_copy")]
    private static partial nint MakeCopy(
        SKVertexMode mode, int pointCount, SKPoint* points, SKPoint* texturePoints, SKColor* colors, int cornerCount,
        ushort* corners);

    [LibraryImport(Library, EntryPoint = "sk_canvas_draw_vertices")]
    private static partial void Draw(nint canvas, nint vertices, SKBlendMode mode, nint paint);

    [LibraryImport(Library, EntryPoint = "sk_vertices_unref")]
    private static partial void Release(nint vertices);
}
