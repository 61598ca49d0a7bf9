/*
 * Combines a canvas, painted at once, with a world of figures that is drawn over it at the end.
 * The constructor sets the phone's size and the camera; then Grass paints directly, figures join
 * the world, and Write only stores titles. Finish steps the world, draws it and writes the titles
 * on top, so it comes last before Dispose.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>
/// A world of its own to lay figures out in, seen one unit for each pixel from the upper left, with the grass of a ball
/// park below them and titles above.
/// </summary>
internal sealed class Sheet : IDisposable
{
    private static readonly SKColor s_ink = new(0x0E, 0x17, 0x40);
    private static readonly SKTypeface s_face = SKTypeface.FromFile(Path.Combine(
        AppContext.BaseDirectory, "fonts", "Roboto-BlackItalic.ttf"));

    private readonly World _world = new();
    private readonly SKBitmap _picture;
    private readonly SKCanvas _canvas;
    private readonly SKPaint _paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    private readonly List<Action> _titles = [];

    public Sheet(float width, float height)
    {
        Phone.Set((int)width, (int)height);
        _picture = new SKBitmap(new SKImageInfo(Phone.Width, Phone.Height, SKImageInfo.PlatformColorType, SKAlphaType.Opaque));
        _canvas = new SKCanvas(_picture);
        _canvas.Clear(new SKColor(0x1B, 0x2F, 0x6B));
        // World y points up, so the sheet's middle lies at negative y, and Player.Place negates
        // its y alike.
        new Node("camera") { LocalPosition = new Vector3(width / 2, -height / 2, 0) }.Add<Camera>();
    }

    public void Grass(SKRect area, float stripe)
    {
        using var corners = new SKRoundRect(area, 24);
        _canvas.Save();
        _canvas.ClipRoundRect(corners, SKClipOperation.Intersect, true);
        // The last stripe may reach past the area; the clip cuts it off.
        for (var i = 0; area.Left + (i * stripe) < area.Right; i++)
        {
            var green = i % 2 == 0 ? new SKColor(0x5A, 0xA6, 0x3E) : new SKColor(0x62, 0xAF, 0x44);
            _canvas.DrawRect(area.Left + (i * stripe), area.Top, stripe, area.Height, Fill(green));
        }

        _canvas.Restore();
    }

    /// <summary>Writes above all figures.</summary>
    public void Write(string text, float x, float y, float size, SKTextAlign align = SKTextAlign.Left) => _titles.Add(() =>
    {
        using var font = new SKFont(s_face, size);
        (_paint.Style, _paint.Color, _paint.StrokeWidth) = (SKPaintStyle.Stroke, s_ink, size * 0.19f);
        // The outline goes first and the white covers its inner half: size 20 has a stroke of 3.8,
        // of which about 1.9 shows outside.
        _canvas.DrawText(text, x, y, align, font, _paint);
        _canvas.DrawText(text, x, y, align, font, Fill(SKColors.White));
    });

    /// <summary>Draws all that was laid out.</summary>
    public SKBitmap Finish()
    {
        _world.Step();
        new Renderer().Draw(_world, _canvas, SKRect.Create(_picture.Width, _picture.Height));
        _titles.ForEach(static write => write());
        return _picture;
    }

    /// <summary>
    /// The bitmap is left alone, for it belongs to the caller of Finish.
    /// </summary>
    public void Dispose()
    {
        _paint.Dispose();
        _canvas.Dispose();
        Phone.Set();
    }

    /// <summary>
    /// There is one paint for everything, so the result must be used before the next call changes
    /// its colour.
    /// </summary>
    private SKPaint Fill(SKColor colour)
    {
        (_paint.Style, _paint.Color) = (SKPaintStyle.Fill, colour);
        return _paint;
    }
}
