using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace LateInnings.Engine;

/// <summary>One file of a font: one weight, upright or italic.</summary>
internal sealed class Face(SKTypeface typeface)
{
    /// <summary>Texts are measured at this size, whatever size they are shown at.</summary>
    public const float MeasuringSize = 100;

    private readonly Lazy<SKShaper> _shaper = new(() => new SKShaper(typeface));
    private readonly SKFont _font = new(typeface, MeasuringSize);

    public SKTypeface Typeface { get; } = typeface;

    public int Weight { get; } = typeface.FontWeight;

    public bool IsItalic { get; } = typeface.IsItalic;

    public SKFontMetrics Metrics => _font.Metrics;

    /// <summary>Opens a file; null when it is no font.</summary>
    public static Face? Open(string file) => SKTypeface.FromFile(file) is { } typeface ? new Face(typeface) : null;

    public bool Has(int character) => _font.ContainsGlyph(character);

    /// <summary>Turns a part of a text into glyphs; their clusters count its characters.</summary>
    public SKShaper.Result Shape(ReadOnlySpan<char> text)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        return _shaper.Value.Shape(buffer, _font);
    }
}
