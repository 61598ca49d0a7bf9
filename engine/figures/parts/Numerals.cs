using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Names and numbers on the backs of jerseys.</summary>
internal static class Numerals
{
    /// <summary>A digit is 5 by 7 units; the next one begins so many after it.</summary>
    private const float Step = 5.9f;

    /// <summary>Between two letters, and between two words.</summary>
    private const float Gap = 1.1f;
    private const float Space = 2.6f;

    /// <summary>How much of the back a name may take, in degrees.</summary>
    private const float LongestName = 54;
    private const float LeastContrast = 0.36f;
    private const float NameHeight = 21;
    private const float NameBow = 0.17f;

    /// <summary>
    /// How much of its way out of sight a number is spared. Any more would push it below the sleeve; the name above it has
    /// less room between the shoulders.
    /// </summary>
    private const float Slide = 0.5f;
    private const float NameSlide = 0.35f;

    private static readonly Vector2 s_middle = new(2.5f, 3.5f);
    private static readonly Vector2 s_scale = new(5.8f, 6);
    private static readonly Vector2 s_letterScale = new(2.3f, 1.85f);

    /// <summary>Lays the number around the back of a chest, with a border in a second colour, and the name above it.</summary>
    public static void Lay(Pen pen, in Orb chest, Look look)
    {
        if (chest.Faces(180, 6) <= 0.05f)
        {
            return;
        }

        // Of a back that is turned aside the print comes along some of the way, so that it can be read.
        var middle = 180 + (Slide * chest.Aside);
        var height = look.Name.Count > 0 && pen.Fine ? -3.5f : 4;
        if (look.NumberBorder != look.Jersey.Lit)
        {
            Collect(pen, chest, look.Number, middle, height, pen.Ink * 0.95f);
            pen.Flush(look.NumberBorder);
        }

        Collect(pen, chest, look.Number, middle, height, 0);
        pen.Flush(look.NumberColor);
        if (pen.Fine)
        {
            Spell(pen, chest, look, 180 + (NameSlide * chest.Aside));
        }
    }

    private static void Collect(Pen pen, in Orb chest, IReadOnlyList<Sign> digits, float middle, float height, float border)
    {
        var way = pen.View.Mirrored ? -1 : 1;
        for (var i = 0; i < digits.Count; i++)
        {
            var across = (i - ((digits.Count - 1) / 2f)) * Step;
            if (chest.Faces(middle + (across * s_scale.X * way), height) > 0.22f)
            {
                var corner = new Vector2(across, 0) - s_middle;
                digits[i].Collect(
                    pen, chest, new Vector2(middle, height) + (corner * s_scale * new Vector2(way, 1)), s_scale, border);
            }
        }
    }

    /// <summary>The name in an arc; a long one is set narrower.</summary>
    private static void Spell(Pen pen, in Orb chest, Look look, float middle)
    {
        var length = -Gap;
        for (var i = 0; i < look.Name.Count; i++)
        {
            length += (look.Name[i]?.Width ?? Space) + Gap;
        }

        var way = pen.View.Mirrored ? -1 : 1;
        var scale = s_letterScale with { X = MathF.Min(s_letterScale.X, LongestName / MathF.Max(1, length)) };
        var across = length / -2;
        for (var i = 0; i < look.Name.Count; i++)
        {
            var letter = look.Name[i];
            var width = letter?.Width ?? Space;
            if (letter is not null && chest.Faces(middle + ((across + (width / 2)) * scale.X * way), NameHeight) > 0.16f)
            {
                letter.Collect(
                    pen, chest, new Vector2(middle + (across * scale.X * way), NameHeight), scale, 0, NameBow, middle);
            }

            across += width + Gap;
        }

        pen.Flush(Standing(look));
    }

    /// <summary>Letters are too thin for a border: they take whichever colour stands out from the cloth.</summary>
    private static SKColor Standing(Look look)
    {
        var cloth = Tone.Brightness(look.Jersey.Lit);
        var best = look.NumberColor;
        foreach (var colour in (ReadOnlySpan<SKColor>)[look.NumberBorder, look.Cap.Lit, Tone.Ink])
        {
            if (MathF.Abs(Tone.Brightness(best) - cloth) < LeastContrast)
            {
                best = colour;
            }
        }

        return best;
    }
}
