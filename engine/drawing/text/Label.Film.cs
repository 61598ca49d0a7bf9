using SkiaSharp;

namespace LateInnings.Engine;

// Where pictures are quick and letters slow, a text is drawn once and shown as a picture.
public partial class Label
{
    /// <summary>Pixels beyond which a text is too long to be kept.</summary>
    private const int LargestFilm = 1 << 22;

    private static readonly Painter s_filmPainter = new();

    private Film? _film;
    private (TextLayout? Layout, int Looks, Gradient? Gradient, int GradientVersion) _filmed;
    private SKPoint _filmCorner;
    private float _filmScale;

    /// <summary>What the letters with their outline and shadow may touch.</summary>
    private SKRect Inked
    {
        get
        {
            var letters = _parts[0].Letters.Bounds;
            foreach (var part in _parts)
            {
                letters.Union(part.Letters.Bounds);
            }

            letters.Inflate(OutlineWidth / 2, OutlineWidth / 2);
            var shadow = letters;
            shadow.Offset(ShadowOffset.X, -ShadowOffset.Y);
            return SKRect.Union(letters, shadow);
        }
    }

    private bool TryShowFilm(Painter painter, Gradient? gradient)
    {
        // At rest it is exact; in motion a size near enough serves.
        var off = _filmScale / painter.PixelsPerUnit;
        var fits = painter.IsSnapped ? Math.Abs(off - 1) < 0.0001f : off is > 0.9f and < 1.5f;
        var wanted = (_layout, LooksVersion, gradient, gradient?.Version ?? 0);
        if (!fits || wanted != _filmed)
        {
            if (!TryFilm(painter.IsSnapped ? painter.PixelsPerUnit : PictureStore.Step(painter.PixelsPerUnit), gradient))
            {
                return false;
            }

            _filmed = wanted;
        }

        var used = _film!.Used;
        var area = SKRect.Create(_filmCorner.X, _filmCorner.Y, used.Width / _filmScale, used.Height / _filmScale);
        return painter.TryStamp(PlacedPicture.Over(_film.Pixels, used, area), area, painter.Blend, smoothsEdges: false);
    }

    private bool TryFilm(float scale, Gradient? gradient)
    {
        // Its pixels are counted from the corner that is laid on a whole pixel of the canvas.
        var (corner, inked) = (Bounds.Location, Inked);
        var (left, top) = (MathF.Floor((inked.Left - corner.X) * scale) - 1, MathF.Floor((inked.Top - corner.Y) * scale) - 1);
        var (width, height) = ((inked.Width * scale) + 4, (inked.Height * scale) + 4);
        if (width * height > LargestFilm)
        {
            return false;
        }

        (_filmCorner, _filmScale) = (new SKPoint(corner.X + (left / scale), corner.Y + (top / scale)), scale);
        _film ??= new Film(SKImageInfo.PlatformColorType);
        _film.Fit((int)width, (int)height);
        var canvas = _film.BeginCanvas();
        canvas.Scale(scale);
        canvas.Translate(-_filmCorner.X, -_filmCorner.Y);
        s_filmPainter.Begin(canvas, mayStamp: false);
        DrawText(s_filmPainter, gradient);
        return true;
    }
}
