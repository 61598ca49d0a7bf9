using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The light of the hour, which falls on every figure that is dressed after it was set.</summary>
/// <param name="Lamp">What falls on the lit side.</param>
/// <param name="Dusk">What the side in shade leans toward, and by which share.</param>
/// <param name="Dim">How bright the shade stays.</param>
/// <param name="Rim">Along the edges that face the light; none by day.</param>
public sealed record Daylight(Color Lamp, Color Dusk, float Share, float Dim, Color? Rim)
{
    public static readonly Daylight Noon = new(Color.White, Color.White, 0, 1, null);

    public static readonly Daylight Sunset = new(
        Rgb(0xFFE3C2), Rgb(0x8A5A8C), 0.34f, 0.96f, Rgb(0xFFD28A));

    public static readonly Daylight Night = new(
        Rgb(0xDCE6FF), Rgb(0x1B2F6B), 0.1f, 0.85f, Rgb(0xEAF3FF));

    public static Daylight Now { get; set; } = Noon;

    internal Tone On(Tone tone) =>
        this == Noon ? tone : new(On(tone.Lit), Tone.Mix(Scale(tone.Shade, Color.White, Dim), (SKColor)Dusk, Share));

    internal SKColor On(SKColor color) => this == Noon ? color : Scale(color, Lamp, 1);

    private static SKColor Scale(SKColor c, Color by, float dim) =>
        new((byte)(c.Red * by.R * dim), (byte)(c.Green * by.G * dim), (byte)(c.Blue * by.B * dim), c.Alpha);

    private static Color Rgb(uint rgb) =>
        new(((rgb >> 16) & 0xFF) / 255f, ((rgb >> 8) & 0xFF) / 255f, (rgb & 0xFF) / 255f);
}
