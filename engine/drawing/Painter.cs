using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>What a <see cref="Visual"/> draws with.</summary>
public sealed partial class Painter
{
    private const int MostTints = 4096;

    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);
    private readonly SKPaint _paint = new();
    private readonly Dictionary<uint, SKColorFilter> _tints = [];

    /// <summary>The object's colour times that of all groups above it: everything drawn is multiplied by it.</summary>
    public Color Tint { get; internal set; } = Color.White;

    /// <summary>How many pixels of the window one unit of the object takes: pictures are prepared for that size.</summary>
    public float PixelsPerUnit { get; internal set; } = 1;

    /// <summary>How pictures meet what is drawn already.</summary>
    internal SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;

    /// <summary>The object isn't turned: edges of pictures run along those of the pixels.</summary>
    internal bool IsUpright { get; set; }

    /// <summary>The object is upright and rests, and its pixels are those of the canvas.</summary>
    internal bool IsSnapped { get; set; }

    /// <summary>From the world to the pixels of the canvas, to be divided by w.</summary>
    public Matrix4x4 WorldToPixel { get; internal set; }

    /// <summary>
    /// Whether an area of the object can be seen at all. A tilted camera has everything drawn that is in its world, so who
    /// draws much asks first.
    /// </summary>
    public bool Sees(SKRect area) => !Placing.QuickReject(area);

    /// <summary>A smooth filling paint of this colour times the tint. It is the painter's own: use it at once.</summary>
    public SKPaint Paint(Color color)
    {
        _paint.Reset();
        _paint.IsAntialias = true;
        _paint.ColorF = color * Tint;
        return _paint;
    }

    /// <summary>
    /// Moves an upright object to the nearest quarter of a pixel. The drawing library prepares letters anew for each
    /// fraction of a pixel that it is asked for, and searches them all the next time.
    /// </summary>
    internal void RoundPlace()
    {
        if (IsUpright && !IsSnapped)
        {
            var matrix = Placing.TotalMatrix;
            (matrix.TransX, matrix.TransY) = (Round(matrix.TransX), Round(matrix.TransY));
            Placing.SetMatrix(matrix);
        }

        static float Round(float place) => MathF.Round(place * 4) / 4;
    }

    /// <summary>Draws a picture into a rectangle, tinted.</summary>
    public void DrawImage(SKImage image, SKRect to) => DrawImage(image, SKRect.Create(image.Width, image.Height), to);

    /// <summary>Draws a part of a picture into a rectangle, tinted.</summary>
    public void DrawImage(SKImage image, SKRect part, SKRect to)
    {
        if (!TryStamp(PlacedPicture.Over(PixelsOf(image), part, to), to, Blend, !IsUpright))
        {
            Canvas.DrawImage(image, part, to, s_smooth, PicturePaint());
        }
    }

    /// <summary>Fills a rectangle with the tint.</summary>
    public void DrawPlain(SKRect area)
    {
        if (!_stamper.TryAdd(Placing, new Stamp { Area = area, Blend = SKBlendMode.SrcOver }, Tint, smoothsEdges: true))
        {
            Canvas.DrawRect(area, Paint(Color.White));
        }
    }

    /// <summary>Draws a sprite into a rectangle, tinted.</summary>
    public void DrawSprite(Sprite sprite, SKRect to)
    {
        if (ReferenceEquals(sprite, Sprite.Plain))
        {
            DrawPlain(to);
            return;
        }

        var scale = PixelsPerUnit * sprite.ScaleIn(to);
        if (sprite.At(ref scale) is { } picture)
        {
            // The last pixels of a picture may be filled in part only.
            var part = SKRect.Create(sprite.Part.Width * scale, sprite.Part.Height * scale);
            if (!TryStamp(PlacedPicture.Over(picture.Pixels, part, to), to, Blend, !IsUpright && picture.MayHaveSolidEdge))
            {
                DrawFromSheet(picture, SKRect.Create(picture.Part.Location, part.Size), to);
            }
        }
    }

    /// <summary>
    /// Draws a small sprite upright on the screen, however the object's plane leans: all its rows share their columns then,
    /// which is quicker.
    /// </summary>
    public void DrawStanding(Sprite sprite, SKRect to)
    {
        var leaning = Placing.TotalMatrix;
        Placing.SetMatrix(Plane.StandUp(leaning, new SKPoint(to.MidX, to.Bottom)));
        DrawSprite(sprite, to);
        Placing.SetMatrix(leaning);
    }

    /// <summary>Draws a sprite into a rectangle, tinted, with its borders in their own width.</summary>
    public void DrawSliced(Sprite sprite, SKRect to)
    {
        var scale = PixelsPerUnit;
        if (sprite.At(ref scale) is not { Size: var size } stored)
        {
            return;
        }

        var slice = sprite.Slice;
        var across = MiddleOf(size.Width, slice.Left * scale, slice.Right * scale);
        var down = MiddleOf(size.Height, slice.Top * scale, slice.Bottom * scale);
        var isExact = IsSnapped && Math.Abs(scale - PixelsPerUnit) < 0.001f;
        var area = isExact ? SKRect.Create(to.Left, to.Top, Whole(to.Width), Whole(to.Height)) : to;
        var picture = new PlacedPicture(
            stored.Pixels,
            PictureAxis.Sliced(area.Left, area.Right, size.Width, across, scale),
            PictureAxis.Sliced(area.Top, area.Bottom, size.Height, down, scale));
        if (area.Width <= 0 || area.Height <= 0 || TryStamp(picture, area, Blend, !IsUpright))
        {
            return;
        }

        Canvas.Save();
        Canvas.Scale(1 / scale);
        Canvas.DrawImageNinePatch(
            stored.Image,
            new SKRectI(across.From, down.From, across.To, down.To),
            new SKRect(to.Left * scale, to.Top * scale, to.Right * scale, to.Bottom * scale),
            isExact ? SKFilterMode.Nearest : SKFilterMode.Linear,
            PicturePaint());
        Canvas.Restore();

        float Whole(float length) => MathF.Round(length * scale) / scale;
    }

    /// <summary>A paint for pictures: their colours are multiplied by the tint.</summary>
    public SKPaint PicturePaint()
    {
        _paint.Reset();
        _paint.IsAntialias = !IsUpright;
        _paint.BlendMode = Blend;
        var tint = (SKColor)Tint;
        _paint.Color = SKColors.White.WithAlpha(tint.Alpha);
        var rgb = (uint)tint.WithAlpha(255);
        if (rgb != uint.MaxValue)
        {
            _paint.ColorFilter = FilterFor(rgb);
        }

        return _paint;
    }

    /// <summary>The pixels between two borders: at least one, or the whole picture would be stretched.</summary>
    private static (int From, int To) MiddleOf(int length, float before, float behind)
    {
        var (from, to) = ((int)MathF.Round(before), length - (int)MathF.Round(behind));
        if (from < to)
        {
            return (from, to);
        }

        from = Math.Clamp((int)((before + length - behind) / 2), 0, length - 1);
        return (from, from + 1);
    }

    private void DrawFromSheet(StoredPicture picture, SKRect part, SKRect to)
    {
        var (paint, sampling) = (PicturePaint(), s_smooth);
        paint.IsAntialias = !IsUpright && picture.HasSolidEdge;
        if (picture.HidesAll && Tint.A >= 1 && Blend == SKBlendMode.SrcOver && IsOnPixels(part, to))
        {
            // Most of the time that a large picture takes goes into mixing it with what it hides.
            (sampling, paint.BlendMode) = (SKSamplingOptions.Default, SKBlendMode.Src);
        }

        Canvas.DrawImage(picture.Sheet, part, to, sampling, paint);
        if (!IsStamping)
        {
            PictureStore.Gather(picture);
        }
    }

    /// <summary>Whether each pixel of the picture's part is one of the canvas.</summary>
    private bool IsOnPixels(SKRect part, SKRect to) => IsSnapped &&
        Math.Abs((to.Width * PixelsPerUnit) - part.Width) < 0.01f && Math.Abs((to.Height * PixelsPerUnit) - part.Height) < 0.01f;

    private SKColorFilter FilterFor(uint rgb)
    {
        if (!_tints.TryGetValue(rgb, out var filter))
        {
            if (_tints.Count == MostTints)
            {
                _tints.Clear();
            }

            _tints.Add(rgb, filter = SKColorFilter.CreateBlendMode(rgb, SKBlendMode.Modulate));
        }

        return filter;
    }
}
