using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Lays small pictures side by side into a large one, in rows.</summary>
internal sealed class PictureSheet
{
    private const int Side = 2048;
    private const int Gap = 2;

    private readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Side, Side));
    private readonly List<(StoredPicture Picture, SKRect Part)> _added = [];
    private int _x = Gap;
    private int _y = Gap;
    private int _rowHeight;

    /// <summary>Copies a picture onto the sheet if it has room.</summary>
    public void Add(StoredPicture picture)
    {
        var image = picture.Image;
        if (_x + image.Width + Gap > Side)
        {
            (_x, _y, _rowHeight) = (Gap, _y + _rowHeight + Gap, 0);
        }

        if (_y + image.Height + Gap <= Side)
        {
            var part = SKRect.Create(_x, _y, image.Width, image.Height);
            Draw(image, part);
            _added.Add((picture, part));
            _x += image.Width + Gap;
            _rowHeight = Math.Max(_rowHeight, image.Height);
        }
    }

    /// <summary>From now on, the pictures are drawn from here.</summary>
    public void Finish()
    {
        using (_surface)
        {
            var sheet = _surface.Snapshot(new SKRectI(0, 0, Side, _y + _rowHeight + Gap));
            _added.ForEach(added => added.Picture.MoveTo(sheet, added.Part));
        }
    }

    /// <summary>Its outermost pixels go on for one more: drawn smoothly, it mixes with what lies beside it.</summary>
    private void Draw(SKImage image, SKRect part)
    {
        var canvas = _surface.Canvas;
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, 0), (1, 0), (0, -1), (0, 1)])
        {
            canvas.DrawImage(image, part.Left + x, part.Top + y, SKSamplingOptions.Default);
        }

        canvas.Save();
        canvas.ClipRect(part);
        canvas.Clear();
        canvas.DrawImage(image, part.Left, part.Top, SKSamplingOptions.Default);
        canvas.Restore();
    }
}
