/*
 * Carries a colour as four floats between hex texts, arithmetic and the drawing library. Products
 * and blends are computed without clamping; only the conversion to bytes limits each part to 0 to
 * 1. Alpha is never multiplied into the other parts.
 */
using System.Globalization;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A colour with its alpha apart, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);

    public static Color Black => new(0, 0, 0);

    /// <summary>
    /// White underneath, so that blending from here to White changes the alpha only: halfway gives
    /// (1, 1, 1, 0.5).
    /// </summary>
    public static Color Clear => new(1, 1, 1, 0);

    public static implicit operator SKColorF(Color color) => new(color.R, color.G, color.B, color.A);

    public static explicit operator SKColor(Color color) =>
        new(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA", with or without the mark.</summary>
    public static bool TryParse(string? text, out Color color)
    {
        color = White;
        var digits = text.AsSpan().Trim().TrimStart('#');
        if (digits.Length is not (6 or 8) ||
            !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
        {
            return false;
        }

        // Six digits get an opaque alpha at the end, FFC72E becoming FFC72EFF, so that both
        // lengths are split alike.
        value = digits.Length == 6 ? (value << 8) | 0xFF : value;
        color = new Color((value >> 24) / 255f, ((value >> 16) & 255) / 255f, ((value >> 8) & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    /// <summary>The colour of a text like "#FFC72E"; white when it can't be read.</summary>
    public static Color Parse(string? text) => TryParse(text, out var color) ? color : White;

    public static Color Lerp(Color from, Color to, float share) => new(
        from.R + ((to.R - from.R) * share),
        from.G + ((to.G - from.G) * share),
        from.B + ((to.B - from.B) * share),
        from.A + ((to.A - from.A) * share));

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// Clamps before the cast, because a part of 1.5 would otherwise give 382, which no byte holds.
    /// </summary>
    private static byte ToByte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * 255);
}
