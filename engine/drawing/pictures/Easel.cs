using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Turns drawings into pixels. A screen that opens asks for dozens: each gets its memory at once, and all are painted
/// together, on every core, when the first of them is needed.
/// </summary>
internal static class Easel
{
    /// <summary>Large pictures are painted in strips of about so many pixels.</summary>
    private const int StripSize = 1 << 15;

    private const int MostStrips = 16;

    private static readonly List<Strip> s_waiting = [];
    private static readonly Crew s_crew = new();

    public static bool HasWork => s_waiting.Count > 0;

    /// <summary>Its pixels are there after the next <see cref="Finish"/>.</summary>
    /// <param name="drawing">What is painted.</param>
    /// <param name="size">In pixels.</param>
    /// <param name="scale">Pixels for each unit of the drawing.</param>
    /// <param name="inOnePiece">For a photograph that isn't decoded yet: each strip would decode all of it.</param>
    public static SKImage Order(SKPicture drawing, SKSizeI size, float scale, bool inOnePiece = false) =>
        Divide(drawing, size, scale, inOnePiece ? 1 : MostStrips, s_waiting);

    /// <summary>Paints a drawing at its own size at once, on every core. Any thread may ask.</summary>
    public static SKImage Paint(SKPicture drawing, SKSizeI size)
    {
        var strips = new List<Strip>();
        var image = Divide(drawing, size, 1, MostStrips, strips);
        Parallel.ForEach(strips, static strip => strip.Paint());
        strips[0].Memory.Dispose();
        return image;
    }

    public static void Finish()
    {
        if (HasWork)
        {
            s_crew.Start(static strip => s_waiting[strip].Paint(), s_waiting.Count, isAlone: s_waiting.Count == 1);
            s_crew.Finish();
            s_waiting.ForEach(static strip => strip.Memory.Dispose());
            s_waiting.Clear();
        }
    }

    private static SKImage Divide(SKPicture drawing, SKSizeI size, float scale, int most, List<Strip> strips)
    {
        var info = new SKImageInfo(size.Width, size.Height);
        var memory = SKData.Create(info.BytesSize);
        var count = Math.Clamp(size.Width * size.Height / StripSize, 1, Math.Min(most, size.Height));
        for (var i = 0; i < count; i++)
        {
            var (top, bottom) = (size.Height * i / count, size.Height * (i + 1) / count);
            strips.Add(new Strip(drawing, scale, top, info.WithSize(size.Width, bottom - top), memory));
        }

        return SKImage.FromPixels(info, memory);
    }

    /// <summary>Holds on to the memory: the picture may be thrown away before it is painted.</summary>
    private sealed record Strip(SKPicture Drawing, float Scale, int Top, SKImageInfo Info, SKData Memory)
    {
        public void Paint()
        {
            using var surface = SKSurface.Create(Info, Memory.Data + (Top * Info.RowBytes), Info.RowBytes);
            surface.Canvas.Clear();
            surface.Canvas.Translate(0, -Top);
            surface.Canvas.Scale(Scale);
            surface.Canvas.DrawPicture(Drawing);
        }
    }
}
