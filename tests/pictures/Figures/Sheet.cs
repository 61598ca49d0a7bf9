/*
 * Wraps a bitmap and its canvas with the few shapes and texts that the figure pictures are built
 * from. Later calls cover earlier ones, so the ground comes first and titles last. Dispose lets go
 * of the canvas and the paint but leaves Picture alone, so the bitmap lives on with whoever took
 * it.
 */
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>A picture to lay figures out on, with the ground of a ball park and titles in the style of the game.</summary>
internal sealed class Sheet : IDisposable
{
    private static readonly SKColor s_ink = new(0x0E, 0x17, 0x40);
    private static readonly SKColor s_clay = new(0xC9, 0x8B, 0x54);
    /// <summary>
    /// Read from beside the program; where the file can't be opened, the default face stands in.
    /// </summary>
    private static readonly SKTypeface s_face =
        SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Roboto-BlackItalic.ttf")) ?? SKTypeface.Default;

    /// <summary>
    /// The one paint that Fill and Stroke both reset and return: use it in a single drawing call,
    /// before asking for the next.
    /// </summary>
    private readonly SKPaint _paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public Sheet(int width, int height)
    {
        Picture = new SKBitmap(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        Canvas = new SKCanvas(Picture);
        Canvas.Clear(new SKColor(0x1B, 0x2F, 0x6B));
    }

    public SKBitmap Picture { get; }

    public SKCanvas Canvas { get; }

    public void Grass(SKRect area, float stripe)
    {
        using var corners = new SKRoundRect(area, 24);
        Canvas.Save();
        Canvas.ClipRoundRect(corners, SKClipOperation.Intersect, true);
        // The last stripe may reach past the area and is cut off by the clip: 960 wide with
        // stripes of 118 gives eight whole ones and one of 16. The stripe must be above 0, or the
        // loop gets no nearer to the right edge.
        for (var i = 0; area.Left + (i * stripe) < area.Right; i++)
        {
            var green = i % 2 == 0 ? new SKColor(0x5A, 0xA6, 0x3E) : new SKColor(0x62, 0xAF, 0x44);
            Canvas.DrawRect(area.Left + (i * stripe), area.Top, stripe, area.Height, Fill(green));
        }

        Canvas.Restore();
    }

    /// <summary>
    /// wide and deep are radii, so the oval measures twice that across.
    /// </summary>
    public void ClayOval(float x, float y, float wide, float deep) => Canvas.DrawOval(x, y, wide, deep, Fill(s_clay));

    public void ClayPath(ReadOnlySpan<SKPoint> corners, float width) => Lines(corners, true, s_clay, width);

    public void Chalk(ReadOnlySpan<SKPoint> points, bool closed, float width) => Lines(points, closed, SKColors.White, width);

    public void Title(string text, float x, float y, float size = 44)
    {
        using var font = new SKFont(s_face, size);
        text = text.ToUpperInvariant();
        // The outline comes first so that the white covers its inner half: at size 28 it is 5.3
        // wide, of which 2.7 stay visible.
        Canvas.DrawText(text, x, y, SKTextAlign.Left, font, Stroke(s_ink, size * 0.19f));
        Canvas.DrawText(text, x, y, SKTextAlign.Left, font, Fill(SKColors.White));
    }

    public void Label(string text, float x, float y, float size = 24, SKTextAlign align = SKTextAlign.Center)
    {
        using var font = new SKFont(s_face, size);
        Canvas.DrawText(text, x, y, align, font, Fill(SKColors.White));
    }

    public void Dispose()
    {
        _paint.Dispose();
        Canvas.Dispose();
    }

    private void Lines(ReadOnlySpan<SKPoint> points, bool closed, SKColor colour, float width)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, closed);
        using var path = builder.Detach();
        Canvas.DrawPath(path, Stroke(colour, width));
    }

    private SKPaint Fill(SKColor colour)
    {
        (_paint.Style, _paint.Color) = (SKPaintStyle.Fill, colour);
        return _paint;
    }

    private SKPaint Stroke(SKColor colour, float width)
    {
        (_paint.Style, _paint.Color, _paint.StrokeWidth) = (SKPaintStyle.Stroke, colour, width);
        return _paint;
    }
}
