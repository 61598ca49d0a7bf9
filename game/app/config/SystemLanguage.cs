/*
 * Translates between the names that the machine, the game and its servers have for a language.
 * Each lookup goes through Find, which searches one fixed table and falls back to its first row.
 * Callers therefore get an entry in every case, but can't tell an unknown language from English.
 */
namespace LateInnings;

/// <summary>The languages of machines that the game's servers tell apart. Their names travel with the login.</summary>
public enum SystemLanguage
{
    /// <summary>
    /// Each member has a row in the table of LanguageEntry; a new one without a row would be
    /// treated as English.
    /// </summary>
    English, French, German, Indonesian, Italian, Japanese, Korean, Portuguese, Russian, Spanish, Thai, Turkish, Vietnamese,
    ChineseSimplified, ChineseTraditional
}

/// <summary>A language: how the machine, the game and its servers call it.</summary>
internal sealed record LanguageEntry(
    SystemLanguage System, GameDefine.eLanguage Game, string Machine, string Country, string Code)
{
    /// <summary>
    /// English must stay first, because Find returns the first row when nothing matches.
    /// </summary>
    private static readonly LanguageEntry[] all =
    [
        new(SystemLanguage.English, GameDefine.eLanguage.English, "en", "us", "en"),
        new(SystemLanguage.French, GameDefine.eLanguage.France, "fr", "fr", "fr"),
        new(SystemLanguage.German, GameDefine.eLanguage.Germany, "de", "de", "de"),
        new(SystemLanguage.Indonesian, GameDefine.eLanguage.Indonesia, "id", "id", "id"),
        new(SystemLanguage.Italian, GameDefine.eLanguage.Italy, "it", "it", "it"),
        new(SystemLanguage.Japanese, GameDefine.eLanguage.Japan, "ja", "jp", "ja"),
        new(SystemLanguage.Korean, GameDefine.eLanguage.Korea, "ko", "kr", "ko"),
        new(SystemLanguage.Portuguese, GameDefine.eLanguage.Portugal, "pt", "pt", "pt"),
        new(SystemLanguage.Russian, GameDefine.eLanguage.Russia, "ru", "ru", "ru"),
        new(SystemLanguage.Spanish, GameDefine.eLanguage.Spain, "es", "es", "es"),
        new(SystemLanguage.Thai, GameDefine.eLanguage.Thailand, "th", "th", "th"),
        new(SystemLanguage.Turkish, GameDefine.eLanguage.Turkey, "tr", "tr", "tr"),
        new(SystemLanguage.Vietnamese, GameDefine.eLanguage.Vietnam, "vi", "vn", "vn"),
        new(SystemLanguage.ChineseSimplified, GameDefine.eLanguage.China_Simplified, "zh-Hans", "ch", "zh-cn"),
        new(SystemLanguage.ChineseTraditional, GameDefine.eLanguage.China_Traditional, "zh-Hant", "tw", "zh-tw"),
    ];

    /// <summary>The machine's own; English when it speaks another.</summary>
    public static LanguageEntry OfMachine => Find(static entry => entry.Machine == Device.Language);

    public static LanguageEntry Of(SystemLanguage language) => Find(entry => entry.System == language);

    public static LanguageEntry Of(GameDefine.eLanguage language) => Find(entry => entry.Game == language);

    /// <summary>
    /// Compares only Code, with its case. "zh-cn" gives simplified Chinese, but "zh-Hans" is a
    /// Machine name and gives English; so does "vi", since the code of Vietnamese is "vn".
    /// </summary>
    public static LanguageEntry Of(string code) => Find(entry => entry.Code == code);

    /// <summary>
    /// Array.Find stops at the first match, so of two rows with the same value the later one would
    /// never be found.
    /// </summary>
    private static LanguageEntry Find(Predicate<LanguageEntry> wanted) => Array.Find(all, wanted) ?? all[0];
}
