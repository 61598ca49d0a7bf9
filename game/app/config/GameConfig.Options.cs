using System.Globalization;

namespace LateInnings;

/// <summary>The player's choices on this machine, and what is remembered for each player.</summary>
public static partial class GameConfig
{
    private const string LanguageKey = "RegistLanguae";

    /// <summary>Languages that the player can choose beside English.</summary>
    private static readonly GameDefine.eLanguage[] offeredLanguages =
    [
        GameDefine.eLanguage.Japan, GameDefine.eLanguage.Korea, GameDefine.eLanguage.Spain,
        GameDefine.eLanguage.China_Simplified, GameDefine.eLanguage.China_Traditional,
    ];

    /// <summary>Writes the default of every option that has no value yet.</summary>
    public static void InitOption()
    {
        PlayerOptions.SetFirst();
        if (!Preferences.Has("isAppleLoginSuccess"))
            Preferences.Set("isAppleLoginSuccess", 0);
    }

    /// <summary>Chooses the machine's language at the first start; afterwards the player's choice holds.</summary>
    public static void ChangeLanguage()
    {
        if (Preferences.Has(LanguageKey))
            return;
        Preferences.Set(LanguageKey, GetOfferedLanguage(LanguageEntry.OfMachine.Game).ToString());
    }

    /// <summary>The language, or English in the place of one that isn't offered.</summary>
    public static GameDefine.eLanguage GetOfferedLanguage(GameDefine.eLanguage language) =>
        offeredLanguages.Contains(language) && CanBeDrawn(language) ? language : GameDefine.eLanguage.English;

    public static GameDefine.eLanguage GetRegistLanguage() =>
        Enum.TryParse<GameDefine.eLanguage>(Preferences.GetText(LanguageKey), out var language)
            && language is >= GameDefine.eLanguage.English and < GameDefine.eLanguage.MAX && CanBeDrawn(language)
            ? language
            : GameDefine.eLanguage.English;

    public static string GetCountryCode() => UserCountryCode != "" ? UserCountryCode : LanguageEntry.OfMachine.Country;

    public static void SetUserCountry(string code) => UserCountryCode = code;

    public static string GetLanguageCode(SystemLanguage language) => LanguageEntry.Of(language).Code;

    public static string GetLanguageCode(GameDefine.eLanguage language) => LanguageEntry.Of(language).Code;

    /// <summary>The language of a code; English when nobody knows it.</summary>
    public static GameDefine.eLanguage GetLanguage(string code) => LanguageEntry.Of(code).Game;

    /// <summary>The last rank and tier that the player saw, -1 when he saw none.</summary>
    public static int GetLatestRanking() => App.Memory.ReadInt(App.Memory.Keys.ArenaRanking, -1);

    public static void SetLatestRanking(int rank) => App.Memory.WriteInt(App.Memory.Keys.ArenaRanking, rank);

    public static int GetLatestTier() => App.Memory.ReadInt(App.Memory.Keys.ArenaTier, -1);

    public static void SetLatestTier(int tier) => App.Memory.WriteInt(App.Memory.Keys.ArenaTier, tier);

    /// <summary>How often a popup of the server was shown today.</summary>
    public static int LoadConditionPopupDailyCount(int index)
    {
        var date = App.Memory.ReadString($"ConditionPopup_DateTime_{index}", "");
        if (date == "")
            return 0;
        if (ChangeCountryCalendar(date).Date == Clock.Local.Date)
            return App.Memory.ReadInt($"ConditionPopup_Count_{index}", 0);
        SaveConditionPopupDailyCount(index, 0);
        return 0;
    }

    public static void SaveConditionPopupDailyCount(int index, int count)
    {
        App.Memory.WriteString($"ConditionPopup_DateTime_{index}", WriteDate(Clock.Local));
        App.Memory.WriteInt($"ConditionPopup_Count_{index}", count);
    }

    /// <summary>The day on which the player asked not to see something again; yesterday when he never did.</summary>
    public static DateTime LoadDontShowTodayToggle(object key)
    {
        var date = Preferences.GetText($"DontShowTodayToggle{key}");
        return date == "" ? Clock.Local.Date.AddDays(-1) : ChangeCountryCalendar(date);
    }

    public static void SaveDontShowTodayToggle(object key, DateTime date) =>
        Preferences.Set($"DontShowTodayToggle{key}", WriteDate(date));

    /// <summary>Signs the player out once after the installation.</summary>
    public static void SetAppleAuthReset()
    {
        if (Preferences.Has("AppleInit"))
            return;
        MainManager.Platform.FirebaseAuthSignOut();
        Preferences.Set("AppleInit", 1);
    }

    /// <summary>Whether some font has its letters; a player who sees only boxes couldn't even choose another language.</summary>
    private static bool CanBeDrawn(GameDefine.eLanguage language) => language switch
    {
        GameDefine.eLanguage.Korea => SystemFonts.CanDraw('야'),
        GameDefine.eLanguage.Japan => SystemFonts.CanDraw('の'),
        GameDefine.eLanguage.China_Simplified or GameDefine.eLanguage.China_Traditional => SystemFonts.CanDraw('棒'),
        _ => true,
    };

    /// <summary>A date for files, as <see cref="ChangeCountryCalendar"/> reads it.</summary>
    internal static string WriteDate(DateTime date) => date.ToString("s", CultureInfo.InvariantCulture);
}
