using System.Runtime.InteropServices;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The small picture of one figure. It stays as it is until the figure looks different.</summary>
internal sealed class Film : IDisposable
{
    /// <summary>Films grow in steps, so that a moving figure keeps its own.</summary>
    private const int Step = 32;

    /// <summary>Large films are painted in pieces of about so many pixels, by several threads.</summary>
    private const int PieceSize = 1 << 15;

    private uint[] _pixels = [];
    private SKSurface? _surface;
    private SKRect _used;

    public int Width { get; private set; }

    public int Height { get; private set; }

    public int PieceCount => Math.Max(1, Width * Height / PieceSize);

    private Pixels Pixels =>
        new(_pixels, Marshal.UnsafeAddrOfPinnedArrayElement(_pixels, 0), Width, Height, Width, IsRedFirst: true);

    /// <summary>An empty piece. Together they are the whole film, from top to bottom.</summary>
    public FilmPiece Begin(int piece)
    {
        var (top, bottom) = (Height * piece / PieceCount, Height * (piece + 1) / PieceCount);
        _pixels.AsSpan(top * Width, (bottom - top) * Width).Clear();
        return new FilmPiece(_pixels, top, Width, bottom - top);
    }

    /// <summary>Makes room for a picture of this size. Nothing of the last one is left when all pieces were begun.</summary>
    public void Fit(int width, int height)
    {
        _used = new SKRect(0, 0, width, height);
        var (wide, high) = ((width + Step - 1) / Step * Step, (height + Step - 1) / Step * Step);
        if (wide * high * 4 < Width * Height)
        {
            Resize(wide, high);
        }
        else if (wide > Width || high > Height)
        {
            Resize(Math.Max(wide, Width), Math.Max(high, Height));
        }
    }

    /// <summary>Lays the picture on the canvas, tinted. The film can be used again when the painter has ended.</summary>
    public void Show(Painter painter, float x, float y, SKSamplingOptions sampling)
    {
        var area = SKRect.Create(x, y, _used.Width, _used.Height);
        if (painter.TryStamp(PlacedPicture.Over(Pixels, _used, area), area, painter.Blend, smoothsEdges: false))
        {
            return;
        }

        var canvas = painter.Canvas;
        canvas.Save();
        canvas.ClipRect(area);
        canvas.DrawSurface(_surface!, x, y, sampling, painter.PicturePaint());
        canvas.Restore();
    }

    public void Dispose() => _surface?.Dispose();

    private void Resize(int width, int height)
    {
        _surface?.Dispose();
        (Width, Height) = (width, height);
        _pixels = GC.AllocateArray<uint>(width * height, pinned: true);

        // The order of colours that graphics cards keep: any other would be turned round with each picture.
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        _surface = SKSurface.Create(info, Pixels.First, width * sizeof(uint));
    }
}

/// <summary>Some rows of a film, with the first as row 0.</summary>
internal readonly record struct FilmPiece(uint[] Pixels, int Top, int Width, int Height)
{
    public Span<uint> Row(int y) => Pixels.AsSpan((Top + y) * Width, Width);

    /// <summary>A colour as it lies on a film.</summary>
    public static uint Pixel(SKColor colour) =>
        ((uint)colour & 0xFF00FF00) | ((uint)colour.Blue << 16) | colour.Red;
}
