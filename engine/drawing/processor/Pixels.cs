using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A picture's memory: four bytes for each pixel, alpha last, the colours already multiplied by it.</summary>
/// <param name="Owner">Keeps the memory alive.</param>
/// <param name="First">The upper left pixel.</param>
/// <param name="Width">Pixels in a row.</param>
/// <param name="Height">Rows.</param>
/// <param name="Stride">Pixels from one row to the next.</param>
/// <param name="IsRedFirst">Otherwise blue is.</param>
internal readonly unsafe record struct Pixels(object? Owner, nint First, int Width, int Height, int Stride, bool IsRedFirst)
{
    private static readonly SKPixmap s_peek = new();

    /// <summary>False when the picture isn't in the processor's memory, or is there in another form.</summary>
    public bool Exist => First != 0;

    public static Pixels Of(SKImage image) => image.PeekPixels(s_peek) ? Peeked(image) : default;

    public static Pixels Of(SKSurface? surface) => surface?.PeekPixels(s_peek) == true ? Peeked(surface) : default;

    public uint* Row(int y) => (uint*)First + ((nint)y * Stride);

    /// <summary>A colour as it lies in such memory.</summary>
    public static uint Pack(Color color, bool isRedFirst)
    {
        var alpha = Math.Clamp(color.A, 0, 1);
        var (first, third) = isRedFirst ? (color.R, color.B) : (color.B, color.R);
        return Part(first) | (Part(color.G) << 8) | (Part(third) << 16) | (Part(1) << 24);

        uint Part(float share) => (uint)((Math.Clamp(share, 0, 1) * alpha * 255) + 0.5f);
    }

    private static Pixels Peeked(object owner)
    {
        var type = s_peek.ColorType;
        return type is SKColorType.Rgba8888 or SKColorType.Bgra8888 && s_peek.AlphaType != SKAlphaType.Unpremul
            ? new Pixels(owner, s_peek.GetPixels(), s_peek.Width, s_peek.Height, s_peek.RowBytes / 4,
                type == SKColorType.Rgba8888)
            : default;
    }
}
