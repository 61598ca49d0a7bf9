/*
 * Supplies the words a match shows: position names, pitch speeds, localized texts, and the font a
 * text needs. Localized texts come from MainManager.Localization and pass through Cased. For typed
 * text, CheckLanguage guesses a language from the letters, and the two typed-text font setters
 * hand that guess on.
 */
using System.Globalization;
using static LateInnings.GameDefine;

namespace LateInnings;

// Texts and labels.
public static partial class Util
{
    /// <summary>
    /// The three lists share one order, and the getters index them directly, so a position must lie
    /// between 0 and 9 or they throw.
    /// </summary>
    private static readonly string[] positions = ["P", "C", "1B", "2B", "3B", "SS", "LF", "CF", "RF", "DH"],
        koreanPositions = ["투수", "포수", "1루수", "2루수", "3루수", "유격수", "좌익수", "중견수", "우익수", "지명타자"],
        shortKoreanPositions = ["투수", "포수", "1루", "2루", "3루", "유격", "좌익", "중견", "우익", "지명"];

    public static string GetPositionStringEng(int position) => positions[position];

    public static string GetPositionString(int position) => koreanPositions[position];

    public static string GetPositionString2(int position) => shortKoreanPositions[position];

    // Every pitcher counts as a starter.
    public static string getPitcherposSprite(CPlayer player) => "position_starter";

    public static string getPitcherposString(CPlayer player) => "선발";

    /// <summary>
    /// The speed comes in as kilometres per hour: 150 gives 93.2 and prints "93MPH", or "150KM"
    /// when yards and pounds are off.
    /// </summary>
    public static string GetPitchSpeed(int speed) => Mode.bYardPound
        ? string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(speed * 0.621371f)}MPH")
        : string.Create(CultureInfo.InvariantCulture, $"{speed}KM");

    public static string getBatterResult(int fielder, bool bGrounder, int hitCount, string result) => result;

    public static string GetStringKey_Ingame(string key, Label? text, bool bUpper) =>
        Cased(MainManager.Localization.GetUILocalizedValue_Ingame(key, text), bUpper);

    /// <summary>
    /// No label is handed over here, unlike in GetStringKey_Ingame.
    /// </summary>
    public static string GetStringKey_Ingame_EN(string key, bool bUpper) =>
        Cased(MainManager.Localization.GetUILocalizedValue_Ingame_En(key, null), bUpper);

    public static void SetLoadFont_Ingame(Label text) =>
        MainManager.Localization.SetLoadFont_Ingame(GameConfig.GetRegistLanguage(), text);

    /// <summary>For what players typed: the font that its letters need, if they need one of their own.</summary>
    public static void SetLoadFont_Ingame2(Label text, string value) =>
        MainManager.Localization.SetLoadFont_Ingame(CheckLanguage(value), text);

    /// <summary>The same, but other letters bring the usual font back.</summary>
    public static void SetLoadFont_Ingame3(Label text, string value) =>
        MainManager.Localization.SetFont_Ingame(text, CheckLanguage(value));

    public static bool CheckAlphabetStyle() => MainManager.Localization.isNonBundleFont(GameConfig.GetRegistLanguage());

    /// <summary>The first letter that belongs to an eastern script decides. Ideographs are Chinese only to the Chinese.</summary>
    public static eLanguage CheckLanguage(string? value)
    {
        foreach (var letter in value ?? "")
        {
            // Latin letters, digits, signs and halves of surrogate pairs aren't OtherLetter; they
            // become 0, match no case and are skipped. "Kim김" therefore passes over three letters
            // and gives Korea.
            switch (char.GetUnicodeCategory(letter) == UnicodeCategory.OtherLetter ? (int)letter : 0)
            {
                case >= 0xAC00 and < 0xD800:
                    return eLanguage.Korea;
                case (>= 0x3040 and < 0x3100) or (>= 0x31F0 and <= 0x31FF):
                    return eLanguage.Japan;
                // Ideographs are shared between languages, so the registered language settles
                // them. Because the first match returns, an ideograph that stands before kana is
                // judged without looking at the kana.
                case (>= 0x2E80 and <= 0x2EFF) or (>= 0x3400 and <= 0x4DBF) or (>= 0x4E00 and <= 0x9FBF)
                    or (>= 0xF900 and <= 0xFAFF):
                    var own = GameConfig.GetRegistLanguage();
                    return own is eLanguage.China_Simplified or eLanguage.China_Traditional ? own : eLanguage.Japan;
            }
        }

        // Also the answer for null, empty text and text without a letter from these ranges.
        return eLanguage.English;
    }

    /// <summary>
    /// Four digits for each UTF-16 unit, so "A가" gives "0041AC00" and a character outside the basic
    /// plane gives eight digits.
    /// </summary>
    public static string GetSingleUnicodeHex(string value) =>
        string.Concat(value.Select(static unit => ((int)unit).ToString("X4", CultureInfo.InvariantCulture)));

    public static void TextTrim(Label text) { } // labels fit themselves

    public static void TextOutLineSetting(Label text, float size, Color color)
    {
        // A label without an outline stays without one; this only restyles an outline that is
        // there.
        if (text.OutlineWidth > 0)
            (text.OutlineWidth, text.OutlineColor) = (size, color);
    }

    /// <summary>
    /// Invariant casing keeps the result the same under every system culture, such as Turkish with
    /// its dotted i.
    /// </summary>
    private static string Cased(string text, bool upper) => upper ? text.ToUpperInvariant() : text;
}
