using SkiaSharp;
using Svg.Skia;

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
    private SKImage? _fixed;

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

    public static IReadOnlyList<string> Extensions { get; } = [".svg", ".png", ".jpg", ".webp"];

    public static Texture Read(AssetFile file) =>
        file.Extension.Equals(".svg", StringComparison.OrdinalIgnoreCase) ? FromDrawing(file.Name, file.Open()) : FromPixels(file.Name, file.Bytes);

    /// <summary>Reads a drawing (SVG).</summary>
    public static Texture FromDrawing(string name, Stream svg)
    {
        using var reader = new SKSvg();
        var picture = reader.Load(svg) ?? throw new InvalidDataException($"{name} is no drawing");
        var size = picture.CullRect;

        // The reader's picture dies with the reader.
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(size).DrawPicture(picture);
        var kept = recorder.EndRecording();
        return new Texture(name, size.Width, size.Height, LargestSide / Math.Max(size.Width, size.Height), scale => Draw(kept, size, scale));
    }

    /// <summary>Reads a photograph or any other file of pixels (PNG, JPEG, WebP).</summary>
    public static Texture FromPixels(string name, ReadOnlySpan<byte> file) =>
        FromImage(name, SKImage.FromEncodedData(file) ?? throw new InvalidDataException($"{name} is no picture"));

    public static Texture FromImage(string name, SKImage image) =>
        new(name, image.Width, image.Height, 1, scale => scale == 1 ? image : Shrink(image, scale));

    /// <summary>The picture in pixels, for a size of so many pixels for each of its own; its real scale is given back.</summary>
    internal SKImage? At(ref float scale)
    {
        if (_render is null)
        {
            scale = _fixed is null ? 1 : _fixed.Width / Width;
            return _fixed;
        }

        scale = Math.Min(PictureStore.Step(scale), _largestScale);
        return PictureStore.Get(this, scale, _render);
    }

    /// <summary>For shaders that ask by shares of the picture; it repeats.</summary>
    internal SKShader? AsShader()
    {
        var scale = 1f;
        return At(ref scale) is { } image ? _shader.For(image, 1f / image.Width, 1f / image.Height) : null;
    }

    internal void Fill(SKImage? image)
    {
        _fixed?.Dispose();
        _fixed = image;
        Version++;
    }

    private static SKImage Draw(SKPicture picture, SKRect size, float scale)
    {
        var info = new SKImageInfo(
            Math.Max(1, (int)MathF.Ceiling((size.Width * scale) - 0.01f)), Math.Max(1, (int)MathF.Ceiling((size.Height * scale) - 0.01f)));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-size.Left, -size.Top);
        surface.Canvas.DrawPicture(picture);
        return surface.Snapshot();
    }

    private static SKImage Shrink(SKImage image, float scale)
    {
        var info = new SKImageInfo(
            Math.Max(1, (int)MathF.Ceiling(image.Width * scale)), Math.Max(1, (int)MathF.Ceiling(image.Height * scale)));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(scale);
        surface.Canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return surface.Snapshot();
    }
}
