using System.Numerics;

namespace LateInnings.Engine;

/// <summary>The lines of a text at a size.</summary>
internal sealed class TextLayout
{
    /// <summary>A paragraph's last line below this share of the line before it looks left over.</summary>
    private const float StubShare = 0.35f;

    /// <summary>A line may end with a phrase from this share of the room on.</summary>
    private const float PhraseShare = 0.35f;

    private static readonly LineManners[] s_manners =
        [LineManners.KeepWords | LineManners.EndPhrases, LineManners.KeepWords, LineManners.EndPhrases];

    private readonly ShapedText _text;
    private readonly TextStyle _style;
    private readonly bool _endsWell;
    private readonly List<TextLine> _lines = [];
    private bool _cutsWord;

    public TextLayout(ShapedText text, TextStyle style, float size, float widest, bool endsWell = false)
    {
        (_text, _style, Size, _endsWell) = (text, style, size, endsWell);
        BreakLines(widest);
        LineHeight = text.LineHeight * size * style.LineSpacing;
        Extent = new Vector2(
            _lines.Max(static line => line.Width),
            ((_lines.Count - 1) * LineHeight) + ((text.Ascent + text.Descent) * size));
    }

    public ShapedText Text => _text;

    public float Size { get; }

    public IReadOnlyList<TextLine> Lines => _lines;

    /// <summary>From one baseline to the next.</summary>
    public float LineHeight { get; }

    public Vector2 Extent { get; }

    /// <summary>
    /// The lines at the wanted size, or at the largest one down to the smallest allowed that fits and cuts no word in two.
    /// </summary>
    public static TextLayout Fit(ShapedText text, TextStyle style, Vector2 room)
    {
        var widest = style.Wraps ? room.X : float.PositiveInfinity;
        var layout = new TextLayout(text, style, style.Size, widest);
        if (style.SmallestSize <= 0 || style.SmallestSize >= style.Size)
        {
            return layout.Phrased(widest);
        }

        return (layout.Fits(room) ? layout : layout.Shrunk(room, widest)).Whole(room, widest).Phrased(widest);
    }

    /// <summary>As many lines, broken earlier so that none is left over; these lines if that can't be done.</summary>
    public TextLayout Evened()
    {
        var attempt = this;
        for (var tries = 0; tries < 8 && attempt._lines.Count == _lines.Count; tries++)
        {
            if (!attempt.HasStub())
            {
                return attempt;
            }

            attempt = new TextLayout(_text, _style, Size, attempt.Extent.X - Size, _endsWell);
        }

        return this;
    }

    /// <summary>Where a glyph begins, counted from the start of the whole text on one line.</summary>
    public float Start(int glyph) =>
        ((glyph < _text.Glyphs.Count ? _text.Glyphs[glyph].X : _text.End) * Size) + (glyph * _style.LetterSpacing);

    /// <summary>The largest lines that fit, or the smallest that are allowed.</summary>
    private TextLayout Shrunk(Vector2 room, float widest)
    {
        var (low, high) = (_style.SmallestSize, _style.Size);
        var layout = new TextLayout(_text, _style, low, widest);
        while (high - low > 0.25f)
        {
            var middle = (low + high) / 2;
            var attempt = new TextLayout(_text, _style, middle, widest);
            if (attempt.Fits(room))
            {
                (low, layout) = (middle, attempt);
            }
            else
            {
                high = middle;
            }
        }

        return layout;
    }

    /// <summary>Somewhat smaller lines that cut no word in two; these if there are none.</summary>
    private TextLayout Whole(Vector2 room, float widest)
    {
        const float Step = 0.96f;
        var attempt = this;
        while (attempt._cutsWord && attempt.Size * Step >= _style.SmallestSize)
        {
            attempt = new TextLayout(_text, _style, attempt.Size * Step, widest);
        }

        return attempt._cutsWord || !attempt.Fits(room) ? this : attempt;
    }

    private bool Fits(Vector2 room) => Extent.X <= room.X + 0.01f && Extent.Y <= room.Y + 0.01f;

    /// <summary>As many lines, which end where a phrase or at least a word does if the text is written without blanks.</summary>
    private TextLayout Phrased(float widest) => _lines.Count == 1 || !LineBreaker.HasPhrases(_text.Text)
        ? this
        : new TextLayout(_text, _style, Size, widest, endsWell: true);

    private bool HasStub()
    {
        for (var i = 1; i < _lines.Count; i++)
        {
            if (!EndsParagraph(i - 1) && EndsParagraph(i) && _lines[i].Width < _lines[i - 1].Width * StubShare)
            {
                return true;
            }
        }

        return false;
    }

    private bool EndsParagraph(int line) =>
        line == _lines.Count - 1 || _text.Text[_text.Glyphs[_lines[line + 1].First - 1].Character] == '\n';

    private void BreakLines(float widest)
    {
        var paragraph = 0;
        for (var i = 0; i <= _text.Glyphs.Count; i++)
        {
            if (i == _text.Glyphs.Count || _text.Text[_text.Glyphs[i].Character] == '\n')
            {
                BreakParagraph(paragraph, i, widest);
                paragraph = i + 1;
            }
        }
    }

    /// <summary>Its lines end well where that takes no more of them.</summary>
    private void BreakParagraph(int first, int end, float widest)
    {
        var above = _lines.Count;
        AddParagraph(first, end, widest, LineManners.None);
        var plain = _lines[above..];
        if (!_endsWell || plain.Count == 1)
        {
            return;
        }

        foreach (var manners in s_manners)
        {
            _lines.RemoveRange(above, _lines.Count - above);
            AddParagraph(first, end, widest, manners);
            if (_lines.Count - above == plain.Count)
            {
                return;
            }
        }

        _lines.RemoveRange(above, _lines.Count - above);
        _lines.AddRange(plain);
    }

    private void AddParagraph(int paragraph, int end, float widest, LineManners manners)
    {
        var (text, glyphs) = (_text.Text, _text.Glyphs);
        var (keepsWords, endsPhrases) = (manners.HasFlag(LineManners.KeepWords), manners.HasFlag(LineManners.EndPhrases));
        var (first, good, poor, phrase) = (paragraph, 0, 0, 0);
        for (var i = paragraph; i < end; i++)
        {
            var character = glyphs[i].Character;

            // Glyphs of one character stay together, and so do words that are written from right to left.
            if (i > first && glyphs[i - 1].Character < character)
            {
                var rate = LineBreaker.Rate(text, character, keepsWords);
                (good, poor) = (rate == 2 ? i : good, rate == 1 ? i : poor);
                var isPhrase = endsPhrases && rate == 2 && LineBreaker.EndsPhrase(text[character - 1]);
                phrase = isPhrase && Start(i) - Start(first) > widest * PhraseShare ? i : phrase;
            }

            if (i > first && text[character] > ' ' && Start(i + 1) - _style.LetterSpacing - Start(first) > widest)
            {
                var at = phrase > first ? phrase : good > first ? good : poor > first ? poor : i;
                _cutsWord |= LineBreaker.CutsWord(text, Math.Max(1, glyphs[at].Character));
                AddLine(first, at);
                (first, good, poor, phrase) = (at, 0, 0, 0);
                i = at - 1;
            }
        }

        AddLastLine(paragraph, first, end);
    }

    /// <summary>A lone character at the end of a paragraph gets company from the line above.</summary>
    private void AddLastLine(int paragraph, int first, int end)
    {
        if (first > paragraph && IsLone(first, end) && FindCompany(_lines[^1].First, first) is var company && company < first)
        {
            var above = _lines[^1].First;
            _lines.RemoveAt(_lines.Count - 1);
            AddLine(above, company);
            first = company;
        }

        AddLine(first, end);
    }

    private bool IsLone(int first, int end)
    {
        var letters = 0;
        for (var i = first; i < end; i++)
        {
            letters += char.IsLetterOrDigit(_text.Text[_text.Glyphs[i].Character]) ? 1 : 0;
        }

        return letters == 1;
    }

    /// <summary>Where the characters begin that go with a lone one: with a word, or else two before it.</summary>
    private int FindCompany(int above, int first)
    {
        var (found, taken) = (first, 0);
        for (var at = first - 1; at >= first - 4 && at - above >= first - at; at--)
        {
            var character = _text.Glyphs[at].Character;
            taken += _text.Text[character] > ' ' ? 1 : 0;
            if (_text.Glyphs[at - 1].Character >= character || !LineBreaker.IsIdeograph(_text.Text[character])
                || LineBreaker.Rate(_text.Text, character) < 2)
            {
                continue;
            }

            if (taken > 1 && LineBreaker.BeginsWord(_text.Text, character))
            {
                return at;
            }

            found = taken <= 2 || found == first ? at : found;
        }

        return found;
    }

    private void AddLine(int first, int end)
    {
        var last = end;
        while (last > first && _text.Text[_text.Glyphs[last - 1].Character] <= ' ')
        {
            last--;
        }

        _lines.Add(new TextLine(first, last, last > first ? Start(last) - _style.LetterSpacing - Start(first) : 0));
    }
}

/// <summary>What lines of a text without blanks do where there is room for it.</summary>
[Flags]
internal enum LineManners
{
    None,
    KeepWords,
    EndPhrases,
}

/// <summary>What decides the lines of a text beside its letters.</summary>
internal readonly record struct TextStyle(float Size, float SmallestSize, bool Wraps, float LineSpacing, float LetterSpacing);

/// <summary>A line from its first glyph to before its end, without the blanks that follow.</summary>
internal readonly record struct TextLine(int First, int End, float Width);
