namespace LateInnings.Engine;

/// <summary>Knows where a line may end.</summary>
internal static class LineBreaker
{
    private const string NeverFirst = "、。，．！？：；」』）】》〉・·ーぁぃぅぇぉっゃゅょァィゥェォッャュョ々％,.!?:;)]}%";
    private const string PhraseEnds = "、。，．！？：；・·";
    private const string NeverLast = "「『（【《〈([{$￥#";

    /// <summary>Shows nothing: a line may end after it.</summary>
    private const char Joint = '\u200B';

    /// <summary>The text is written without blanks: it has marks or letters that only such writing uses.</summary>
    public static bool HasPhrases(string text) =>
        text.AsSpan().ContainsAny(PhraseEnds) || text.AsSpan().ContainsAnyInRange('ぁ', 'ヿ');

    public static bool EndsPhrase(char c) => PhraseEnds.Contains(c);

    /// <summary>
    /// How good it is to begin a new line with this character: 0 not at all, 1 if need be, 2 well. Words can be kept: those of
    /// Japanese with their endings and particles, and what is counted with its number.
    /// </summary>
    public static int Rate(string text, int at, bool keepsWords = false)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (after is <= ' ' or Joint)
        {
            return 0;
        }

        if (before is <= ' ' or Joint || (before is '-' or '–' or '/' && char.IsLetter(after)))
        {
            return 2;
        }

        if (NeverFirst.Contains(after) || NeverLast.Contains(before))
        {
            return 0;
        }

        if (IsIdeograph(before) || IsIdeograph(after))
        {
            return CutsWord(text, at) || (keepsWords && Belongs(text, before, after)) ? 1 : 2;
        }

        // Thai is written without blanks. Its vowels stay with their consonants.
        var belongsBefore = after is >= 'ะ' and <= 'ฺ' or >= 'ๅ' and <= '๎';
        var belongsAfter = before is >= 'เ' and <= 'ไ';
        return IsThai(before) && IsThai(after) && !belongsBefore && !belongsAfter ? 1 : 0;
    }

    /// <summary>Both characters belong to one word of letters, or of katakana, which writes foreign words and names.</summary>
    public static bool CutsWord(string text, int at) => (IsKatakana(text[at - 1]) && IsKatakana(text[at]))
        || (IsSpelled(text[at - 1]) && IsSpelled(text[at]));

    /// <summary>A word of Japanese most likely begins here: the endings and particles before it are written in hiragana.</summary>
    public static bool BeginsWord(string text, int at) => IsHiragana(text[at - 1]) && !IsHiragana(text[at]);

    /// <summary>It stands in words that have blanks around them.</summary>
    private static bool IsSpelled(char c) =>
        (char.IsLetterOrDigit(c) || c is '\'' or '’') && !IsIdeograph(c) && !IsThai(c);

    private static bool Belongs(string text, char before, char after) => char.IsDigit(before)
        || (char.IsLetter(before) && (IsHiragana(after) || (IsKanji(before) && IsKanji(after) && text.Any(IsHiragana))));

    private static bool IsKanji(char c) => c is >= '\u4E00' and <= '\u9FFF';

    private static bool IsHiragana(char c) => c is >= '\u3041' and <= '\u309F';

    private static bool IsKatakana(char c) => c is (>= '\u30A1' and <= '\u30FA') or 'ー';

    private static bool IsThai(char c) => c is >= '\u0E00' and <= '\u0E7F';

    public static bool IsIdeograph(char c) =>
        c is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
}
