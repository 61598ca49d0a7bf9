using SkiaSharp;

namespace LateInnings.Engine;

// A text is drawn once and shown as a picture: letters are slow to draw, and each graphics card would draw them in its own way.
public partial class Label
{
    /// <summary>Pixels beyond which a text is too long to be kept.</summary>
    private const int LargestPicture = 1 << 22;

    private static readonly Painter s_recording = new();
    private static readonly SKPictureRecorder s_recorder = new();

    private SKImage? _picture;
    private PlacedPicture _placed;
    private SKRect _placedArea;
    private float _pictureScale;
    private (TextLayout? Layout, int Looks, Gradient? Gradient, int GradientVersion) _pictured;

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

    private bool TryShowPicture(Painter painter, Gradient? gradient)
    {
        // At rest it is exact; in motion a size near enough serves.
        var off = _pictureScale / painter.PixelsPerUnit;
        var fits = painter.IsSnapped ? Math.Abs(off - 1) < 0.0001f : off is > 0.9f and < 1.5f;
        var wanted = (_layout, LooksVersion, gradient, gradient?.Version ?? 0);
        if (!fits || wanted != _pictured)
        {
            _pictured = wanted;
            OrderPicture(painter.IsSnapped ? painter.PixelsPerUnit : PictureStore.Step(painter.PixelsPerUnit), gradient);
        }

        if (_picture is not null && !painter.TryStamp(_placed, _placedArea, painter.Blend, smoothsEdges: false))
        {
            Easel.Finish();
            painter.DrawImage(_picture, _placedArea);
        }

        return _picture is not null;
    }

    private void OrderPicture(float scale, Gradient? gradient)
    {
        _picture?.Dispose();
        (_picture, _pictureScale) = (null, scale);

        // Its pixels are counted from the corner that is laid on a whole pixel of the canvas.
        var (corner, inked) = (Bounds.Location, Inked);
        var (left, top) = (MathF.Floor((inked.Left - corner.X) * scale) - 1, MathF.Floor((inked.Top - corner.Y) * scale) - 1);
        var size = new SKSizeI((int)(inked.Width * scale) + 4, (int)(inked.Height * scale) + 4);
        if ((long)size.Width * size.Height > LargestPicture)
        {
            return;
        }

        _placedArea = SKRect.Create(corner.X + (left / scale), corner.Y + (top / scale), size.Width / scale, size.Height / scale);
        var canvas = s_recorder.BeginRecording(SKRect.Create(_placedArea.Size));
        canvas.Translate(-_placedArea.Left, -_placedArea.Top);
        s_recording.Begin(canvas, mayStamp: false);
        DrawText(s_recording, gradient);
        _picture = Easel.Order(s_recorder.EndRecording(), size, scale);
        _placed = PlacedPicture.Over(Pixels.Of(_picture), SKRect.Create(size), _placedArea);
    }
}
