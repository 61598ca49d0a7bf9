namespace LateInnings.Engine;

/// <summary>
/// A text turned into glyphs, measured for a letter size of 1: any size and any width of lines can be worked out from it.
/// </summary>
internal sealed class ShapedText
{
    private readonly List<Glyph> _glyphs = [];

    public ShapedText(string text, Font font, int weight, bool italic)
    {
        Text = text;
        var main = font.Nearest(weight, italic);
        var metrics = main.Metrics;
        (Ascent, Descent) = (-metrics.Ascent / Face.MeasuringSize, metrics.Descent / Face.MeasuringSize);
        LineHeight = Ascent + Descent + (metrics.Leading / Face.MeasuringSize);

        var from = 0;
        while (from < text.Length)
        {
            var face = FaceFor(text, from, main, out var length);
            var to = from + length;
            while (to < text.Length && ReferenceEquals(FaceFor(text, to, face, out length, main), face))
            {
                to += length;
            }

            Shape(text.AsSpan(from, to - from), from, face, main);
            from = to;
        }
    }

    public string Text { get; }

    /// <summary>From the baseline up to the top of a line.</summary>
    public float Ascent { get; }

    public float Descent { get; }

    public float LineHeight { get; }

    public IReadOnlyList<Glyph> Glyphs => _glyphs;

    /// <summary>Where the last glyph ends.</summary>
    public float End { get; private set; }

    /// <summary>The character that a glyph begins with; the text's end behind the last one.</summary>
    public int CharacterAt(int glyph) => glyph < _glyphs.Count ? _glyphs[glyph].Character : Text.Length;

    private static Face FaceFor(string text, int at, Face wanted, out int length, Face? main = null)
    {
        var character = char.IsSurrogatePair(text, at) ? char.ConvertToUtf32(text, at) : text[at];
        length = character > 0xFFFF ? 2 : 1;

        // Blanks and marks stay with the letters before them.
        if (character <= ' ' || char.GetUnicodeCategory(text, at) is System.Globalization.UnicodeCategory.NonSpacingMark)
        {
            return wanted;
        }

        return (main ?? wanted) is var first && first.Has(character) ? first : SystemFonts.Find(character) ?? first;
    }

    private void Shape(ReadOnlySpan<char> part, int offset, Face face, Face main)
    {
        var result = face.Shape(part);
        for (var i = 0; i < result.Codepoints.Length; i++)
        {
            _glyphs.Add(new Glyph(
                (ushort)result.Codepoints[i],
                offset + (int)result.Clusters[i],
                End + (result.Points[i].X / Face.MeasuringSize),
                result.Points[i].Y / Face.MeasuringSize,
                face,
                !ReferenceEquals(face, main)));
        }

        End += result.Width / Face.MeasuringSize;
    }

    /// <summary>One shape of a text: its place in the face, the character it begins with, and where it stands.</summary>
    internal readonly record struct Glyph(ushort Id, int Character, float X, float Y, Face Face, bool IsForeign);
}
