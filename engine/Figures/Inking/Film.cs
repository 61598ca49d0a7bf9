using System.Runtime.InteropServices;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The small picture of one figure. It stays as it is until the figure looks different.</summary>
internal sealed class Film : IDisposable
{
    /// <summary>Films grow in steps, so that a moving figure keeps its own.</summary>
    private const int Step = 32;

    private uint[] _pixels = [];
    private SKSurface? _surface;
    private SKRect _used;

    public int Width { get; private set; }

    public int Height { get; private set; }

    public Span<uint> Row(int y) => _pixels.AsSpan(y * Width, Width);

    /// <summary>Starts an empty picture of at least this size.</summary>
    public void Clear(int width, int height)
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
        else
        {
            _pixels.AsSpan().Clear();
        }
    }

    /// <summary>Lays the picture on a canvas, which copies it: the film can be used again at once.</summary>
    public void Show(SKCanvas canvas, float x, float y, SKSamplingOptions sampling, SKPaint? paint)
    {
        canvas.Save();
        canvas.ClipRect(SKRect.Create(x, y, _used.Width, _used.Height));
        canvas.DrawSurface(_surface!, x, y, sampling, paint);
        canvas.Restore();
    }

    public void Dispose() => _surface?.Dispose();

    private void Resize(int width, int height)
    {
        _surface?.Dispose();
        (Width, Height) = (width, height);
        _pixels = GC.AllocateArray<uint>(width * height, pinned: true);
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        _surface = SKSurface.Create(info, Marshal.UnsafeAddrOfPinnedArrayElement(_pixels, 0), width * sizeof(uint));
    }
}
