using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>A material in its two tones: lit and in shade.</summary>
internal readonly record struct Tone(SKColor Lit, SKColor Shade)
{
    public static readonly SKColor Ink = new(0x14, 0x1A, 0x2E);

    public static readonly Tone White = new(new SKColor(0xFB, 0xFB, 0xF8), new SKColor(0xC3, 0xCF, 0xE8));

    private static readonly SKColor s_night = new(0x1B, 0x2F, 0x6B);
    private static readonly SKColor s_sky = new(0x6F, 0x86, 0xC4);

    /// <summary>Cloth darker than this is lifted toward the sky, so that its folds and edges stand out from the ink.</summary>
    private const float Dark = 0.3f;

    public bool IsFlat => Lit == Shade;

    public static Tone Flat(SKColor colour) => new(colour, colour);

    /// <summary>Shade is darker and leans toward the blue of the night; white cloth has a lighter one.</summary>
    public static Tone Of(SKColor colour)
    {
        var lift = MathF.Max(0, Dark - Brightness(colour));
        var dark = new Tone(Mix(colour, s_sky, lift * 0.95f), Mix(Scale(colour, 0.74f + (lift * 0.5f)), s_night, 0.16f));
        var white = (MathF.Min(colour.Red, MathF.Min(colour.Green, colour.Blue)) - 200) / 55f;
        return white <= 0 ? dark : new Tone(Mix(colour, White.Lit, white), Mix(dark.Shade, White.Shade, white));
    }

    public static Tone Of(uint rgb) => Of(Rgb(rgb));

    public static SKColor Rgb(uint rgb) => new(0xFF000000 | rgb);

    public static SKColor Mix(SKColor a, SKColor b, float share) => new(
        (byte)(a.Red + ((b.Red - a.Red) * share)),
        (byte)(a.Green + ((b.Green - a.Green) * share)),
        (byte)(a.Blue + ((b.Blue - a.Blue) * share)),
        (byte)(a.Alpha + ((b.Alpha - a.Alpha) * share)));

    public static float Brightness(SKColor c) => ((0.3f * c.Red) + (0.59f * c.Green) + (0.11f * c.Blue)) / 255;

    private static SKColor Scale(SKColor c, float by) => new((byte)(c.Red * by), (byte)(c.Green * by), (byte)(c.Blue * by));
}
