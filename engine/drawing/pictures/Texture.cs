using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// A picture as an asset. Drawings are turned into pixels for the size at which they are shown, photographs are shrunk
/// for it, and both are kept.
/// </summary>
public sealed class Texture : IAsset<Texture>
{
    private const int LargestSide = 4096;

    private readonly Func<float, SKImage>? _render;
    private readonly float _largestScale;
    private readonly ImageShader _shader = new();
    private StoredPicture? _fixed;
    private SKSurface? _surface;

    private Texture(string name, float width, float height, float largestScale, Func<float, SKImage>? render)
    {
        (Name, Width, Height) = (name, width, height);
        (_largestScale, _render) = (largestScale, render);
    }

    /// <summary>An empty texture for a camera to fill, see <see cref="Camera.Target"/>.</summary>
    public Texture(string name, int width, int height)
        : this(name, width, height, 1, null)
    {
    }

    public string Name { get; }

    /// <summary>Its own width in pixels.</summary>
    public float Width { get; }

    public float Height { get; }

    /// <summary>Changes whenever a camera fills it anew.</summary>
    internal int Version { get; private set; }

    public static IReadOnlyList<string> Extensions { get; } = [PictureFile.Extension];

    /// <summary>Borders that its sprite keeps.</summary>
    internal Edges Slice { get; private init; }

    /// <summary>Where its sprite is held.</summary>
    internal Vector2 Pivot { get; private init; } = new(0.5f);

    private SKPicture? Drawing { get; init; }

    private SKImage? Photograph { get; init; }

    public static Texture Read(AssetFile file)
    {
        var picture = PictureFile.Read(file.Open());
        var name = System.IO.Path.GetFileName(file.Name);
        var drawing = picture.IsDrawing
            ? SKPicture.Deserialize(picture.Content) ?? throw new InvalidDataException("it is no drawing")
            : null;
        var photograph = drawing is null ? Decode(name, picture.Content) : null;
        var (largestScale, render) = photograph is null ? ForDrawing(drawing!, picture.Size) : ForPixels(photograph);
        return new Texture(name, picture.Size.X, picture.Size.Y, largestScale, render)
        {
            Drawing = drawing,
            Photograph = photograph,
            Slice = picture.Slice,
            Pivot = picture.Pivot,
        };
    }

    /// <summary>Reads a photograph or any other file of pixels (PNG, JPEG, WebP).</summary>
    public static Texture FromPixels(string name, ReadOnlySpan<byte> file) => FromImage(name, Decode(name, file));

    public static Texture FromImage(string name, SKImage image)
    {
        var (largestScale, render) = ForPixels(image);
        return new Texture(name, image.Width, image.Height, largestScale, render) { Photograph = image };
    }

    /// <summary>The picture in pixels at exactly this scale, for use outside the game's own drawing.</summary>
    public SKImage? Render(float scale)
    {
        var image = _render?.Invoke(Math.Min(scale, _largestScale));
        Easel.Finish();
        return image;
    }

    /// <summary>Frees the picture that it was filled with, and the room for the next.</summary>
    public void Clear()
    {
        Fill(null);
        _surface?.Dispose();
        _surface = null;
    }

    /// <summary>The picture in pixels, for a size of so many pixels for each of its own; its real scale is given back.</summary>
    internal StoredPicture? At(ref float scale)
    {
        if (_render is null)
        {
            scale = _fixed is null ? 1 : _fixed.Image.Width / Width;
            return _fixed;
        }

        scale = Math.Min(PictureStore.Step(scale), _largestScale);
        return PictureStore.Get(this, scale, _render);
    }

    /// <summary>For shaders on the processor: it covers one unit, and repeats.</summary>
    internal PlacedPicture AsPattern()
    {
        var scale = 1f;
        return At(ref scale)?.Image is { } image
            ? PlacedPicture.Pattern(Pixels.Of(image), SKRect.Create(1, 1), SKShaderTileMode.Repeat, SKShaderTileMode.Repeat)
            : default;
    }

    /// <summary>For shaders that ask by shares of the picture; it repeats.</summary>
    internal SKShader? AsShader()
    {
        var scale = 1f;
        return At(ref scale)?.Image is { } image ? _shader.For(image, 1f / image.Width, 1f / image.Height) : null;
    }

    /// <summary>Draws it at its own size without keeping anything, on any thread.</summary>
    internal void DrawOn(SKCanvas canvas)
    {
        if (Drawing is not null)
        {
            canvas.DrawPicture(Drawing);
        }
        else if (Photograph is not null)
        {
            canvas.DrawImage(Photograph, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        }
    }

    /// <summary>
    /// Empty room to draw its next picture in. It is kept from one to the next: a screen of fresh memory takes longer than what
    /// is drawn there.
    /// </summary>
    internal SKSurface BeginPicture(SKSizeI size, GRRecordingContext? card)
    {
        Fill(null);
        if (_surface?.Canvas.DeviceClipBounds.Size != size || !ReferenceEquals(_surface.Context, card))
        {
            _surface?.Dispose();
            var info = new SKImageInfo(size.Width, size.Height);
            _surface = (card is null ? null : SKSurface.Create(card, budgeted: true, info)) ?? SKSurface.Create(info);
        }

        _surface.Canvas.Clear();
        return _surface;
    }

    internal void Fill(SKImage? image)
    {
        _fixed?.Image.Dispose();
        _fixed = image is null ? null : new StoredPicture(image);
        Version++;
    }

    private static SKImage Decode(string name, ReadOnlySpan<byte> file) =>
        SKImage.FromEncodedData(file) ?? throw new InvalidDataException($"{name} is no picture");

    private static (float LargestScale, Func<float, SKImage> Render) ForPixels(SKImage image) =>
        (1, scale => scale == 1 && !image.IsLazyGenerated ? image : Shrink(image, scale));

    private static (float LargestScale, Func<float, SKImage> Render) ForDrawing(SKPicture drawing, Vector2 size) =>
        (LargestSide / Math.Max(size.X, size.Y), scale => Order(drawing, size, scale));

    private static SKImage Order(SKPicture drawing, Vector2 size, float scale, bool inOnePiece = false)
    {
        return Easel.Order(drawing, new SKSizeI(Whole(size.X), Whole(size.Y)), scale, inOnePiece);

        int Whole(float side) => Math.Max(1, (int)MathF.Ceiling((side * scale) - 0.01f));
    }

    private static SKImage Shrink(SKImage image, float scale)
    {
        using var recorder = new SKPictureRecorder();
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        recorder.BeginRecording(SKRect.Create(image.Width, image.Height)).DrawImage(image, 0, 0, smooth);
        return Order(recorder.EndRecording(), new Vector2(image.Width, image.Height), scale, image.IsLazyGenerated);
    }
}
