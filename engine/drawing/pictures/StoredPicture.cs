using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A texture in pixels, for one size.</summary>
internal sealed class StoredPicture
{
    /// <summary>Pixels from which on it pays to know whether anything shows through.</summary>
    private const int Large = 1 << 17;

    private readonly SKImage _image;
    private SKImage? _sheet;

    // Found out when first drawn as a sprite: what a camera fills anew in every frame never is.
    private bool? _hasSolidEdge;
    private bool? _hidesAll;

    public StoredPicture(SKImage image)
    {
        (_image, Pixels) = (image, Pixels.Of(image));
        Part = SKRect.Create(image.Width, image.Height);
    }

    /// <summary>The picture by itself, as patterns and stretched borders need it.</summary>
    public SKImage Image
    {
        get
        {
            Easel.Finish();
            return _image;
        }
    }

    /// <summary>Its memory, for stamps: by the time they are painted it is filled.</summary>
    public Pixels Pixels { get; }

    public SKSizeI Size => new((int)Part.Width, (int)Part.Height);

    /// <summary>The picture to draw from: itself, or a larger one that it shares with others.</summary>
    public SKImage Sheet => _sheet ?? Image;

    /// <summary>Where it lies on its sheet.</summary>
    public SKRect Part { get; private set; }

    /// <summary>Something reaches its rim: drawn at a slant, that needs to be smoothed.</summary>
    public bool HasSolidEdge => _hasSolidEdge ??= FindSolidEdge(Image);

    /// <summary>The same without hurrying its painters.</summary>
    public bool MayHaveSolidEdge => _hasSolidEdge ?? (Easel.HasWork || HasSolidEdge);

    /// <summary>It is large and nothing shows through it.</summary>
    public bool HidesAll => _hidesAll ??= HasSolidEdge && Image.Width * Image.Height >= Large && IsSolid(Image);

    public long Bytes => 4L * Size.Width * Size.Height;

    public long LastFrame { get; set; }

    /// <summary>Is drawn by itself, though others like it could share a sheet.</summary>
    public bool IsLoose { get; set; }

    public void MoveTo(SKImage sheet, SKRect part) => (_sheet, Part) = (sheet, part);

    private static bool IsSolid(SKImage image)
    {
        using var pixels = image.PeekPixels();
        return pixels is not null && pixels.GetPixelSpan<uint>().IndexOfAnyExceptInRange(0xFF000000, uint.MaxValue) < 0;
    }

    private static bool FindSolidEdge(SKImage image)
    {
        using var pixels = image.PeekPixels();
        if (pixels is null)
        {
            return true;
        }

        var (right, bottom) = (image.Width - 1, image.Height - 1);
        for (var x = 0; x <= right; x++)
        {
            if (pixels.GetPixelColor(x, 0).Alpha > 0 || pixels.GetPixelColor(x, bottom).Alpha > 0)
            {
                return true;
            }
        }

        for (var y = 0; y <= bottom; y++)
        {
            if (pixels.GetPixelColor(0, y).Alpha > 0 || pixels.GetPixelColor(right, y).Alpha > 0)
            {
                return true;
            }
        }

        return false;
    }
}
