/*
 * Ties the game server's keys to static fields by reflection, so that a new setting needs only a
 * marked public field of a type that Read knows. The static constructor builds a Setting for each
 * marked field and files it under its key. ApplySetting looks that object up and lets it parse the
 * text and write the field. The fallback is taken once at start-up, so an unreadable value puts a
 * field back to that and not to its last good value.
 */
using System.Globalization;
using System.Reflection;

namespace LateInnings;

/// <summary>What the game server sets with every home update. A setting that it leaves out stays as it was.</summary>
public static partial class GameConfig
{
    /// <summary>
    /// Keys are compared with their case. Two fields with the same key would make ToDictionary
    /// throw in the static constructor, and then no use of GameConfig would work. GetFields finds
    /// public fields only, so a mark on a private one has no effect.
    /// </summary>
    private static readonly Dictionary<string, Setting> settings;

    /// <summary>
    /// The name in the mark replaces the field's: "IapEnabled" reaches this field, "IapEnable" does
    /// not. Where the mark is bare, renaming the field also changes the key that it answers to.
    /// </summary>
    [Setting("IapEnabled")] public static bool IapEnable;
    [Setting] public static bool PassEnabled;
    [Setting("LobbyLeftShortcutEnabled")] public static bool LobbyLeftShortCutEnabled;
    [Setting("LobbyRightShortcutEnabled")] public static bool LobbyRightShortCutEnabled;
    [Setting] public static bool InReviewMode;
    [Setting] public static bool FacebookLoginEnable;
    [Setting] public static bool PlayWithFriendEnable;
    [Setting("StrikeOutEnabled")] public static bool StrikeOutEnable;
    [Setting("TodayFirstVictoryEnable")] public static bool ToDayFirstVictoryEnable;
    [Setting] public static bool Clan_ContentsEnable;
    [Setting] public static bool Clan_LeagueEnable;
    [Setting] public static bool Rematch_ContentEnable;
    [Setting] public static bool LobbyLeftShortcut_LowCoin_Enabled;
    [Setting] public static bool Enable_AdsShopPopUp;
    [Setting] public static bool Enable_Ads_Stadium_Bat;
    [Setting] public static bool Enable_Ads_Stadium_Coin_Lose;
    [Setting] public static bool Enable_Joystic_Guide;
    [Setting] public static bool Enable_Pitch_Guide;
    [Setting] public static bool AdsShopCoinEnable;
    [Setting] public static bool AdsFreeReward1Enable;
    [Setting] public static bool AdsFreeReward2Enable;
    [Setting] public static bool AdsFreeReward3Enable;
    [Setting] public static bool ShopBatLuckyDrawEnable;
    [Setting] public static bool Enable_Ads_EventGame_Free_Entrance;

    /// <summary>
    /// Starts as true, so a text that bool.TryParse refuses, such as "0", gives true again. Only
    /// "false", in any case, turns it off.
    /// </summary>
    [Setting] public static bool InGame_ControlCorrection_Enable = true;
    [Setting] public static bool InGame_BreakingBallCorrection_Enable = true;
    [Setting] public static bool InGame_BattingPowerCorrection_Enable = true;
    [Setting] public static bool InGame_PitchingGuageCorrection_Enable = true;
    [Setting] public static bool InGame_BattingMaxPowerLimit_Enable = true;
    [Setting] public static bool InGame_BatterFX_Enable = true;
    [Setting] public static bool InGame_BatterUIFX_Enable = true;
    [Setting] public static bool InGame_ComicsFX_Enable = true;
    [Setting] public static bool Enable_Button_Social_All = true;
    [Setting] public static bool Enable_Button_Social_1 = true;
    [Setting] public static bool Enable_Button_Social_2 = true;
    [Setting] public static bool Enable_Button_Social_3 = true;
    [Setting] public static bool Enable_Button_Social_4 = true;
    [Setting] public static bool AdvancedMatchingEnable = true;

    /// <summary>
    /// A byte takes 0 to 255; "300" overflows, can't be read and gives 8.
    /// </summary>
    [Setting] public static byte PunRegion = 8;

    [Setting] public static short Rematch_WaitingTimeForAcceptance = 30;
    /// <summary>
    /// Is 0 until the server sends it, but 1 after a value that can't be read.
    /// </summary>
    [Setting(Otherwise = "1")] public static short Open_Max_Stadium;
    [Setting] public static short Ingame_Overtime = 12;
    [Setting(Otherwise = "1")] public static short Joystic_Guide_Max_Stadium;
    [Setting(Otherwise = "1")] public static short Pitch_Guide_Max_Stadium;
    [Setting] public static short Tutorial_PowerBetting_PlayNum = 6;

    [Setting] public static int ClanChatMsgExpiresDay = 7;
    [Setting] public static int Code307RetryMs;
    [Setting] public static int Tooltip_Max_Stadium;
    [Setting] public static int RankingOpenStadium = 4;
    [Setting] public static int UltimateArenaOpenStadium = 4;
    [Setting] public static int UltimateArena_Calculate_Timer;
    [Setting] public static int Shop_Category_StarPass = 1;
    /// <summary>
    /// Listens to "Shop_Category_Banner"; a key with the field's own name would find nothing.
    /// </summary>
    [Setting("Shop_Category_Banner")] public static int Shop_Category_Package = 2;
    [Setting] public static int Shop_Category_DailyCard = 3;
    [Setting] public static int Shop_Category_Bag = 4;
    [Setting] public static int Shop_Category_Item = 5;
    [Setting] public static int Shop_Category_Gem = 6;
    [Setting] public static int Shop_Category_Coin = 7;
    /// <summary>
    /// Starts with the same number as Shop_Category_Package, but is a separate setting: a change of
    /// one does not move the other.
    /// </summary>
    [Setting] public static int Shop_Category_Focus = 2;

    [Setting] public static string UltimateArenaLeaguePushTimer = "";
    [Setting] public static string Discord_Link = "";

    [Setting("ClanChatEndpoint")] public static string ChatServerURL = "";

    /// <summary>Until when gear can be given back.</summary>
    [Setting(Otherwise = "0001-01-01")] public static DateTime Equip_Return_Time = Clock.Local.AddDays(1);

    /// <summary>Gems for a round of strike-out, and for going on with it.</summary>
    public static int StrikeOutStartGem = 100;
    /// <summary>
    /// Carries no mark, so ApplySetting can't reach it.
    /// </summary>
    public static int StrikeOutContinueGem = 50;

    // Runs after all fields have their first values, which the settings fall back to.
    static GameConfig() => settings = typeof(GameConfig).GetFields()
        .Where(static field => field.IsDefined(typeof(SettingAttribute)))
        .Select(static field => new Setting(field))
        .ToDictionary(static setting => setting.Key);

    /// <summary>Takes over one setting. A value that can't be read gives the setting's own fallback.</summary>
    public static void ApplySetting(string key, string value)
    {
        // A key that no field answers to is passed over in silence, so the server may send more
        // than this client knows.
        if (settings.TryGetValue(key, out var setting))
            setting.Apply(value);
    }

    /// <summary>Marks a field that the game server sets.</summary>
    /// <param name="key">The server's name for it, where it differs from the field's.</param>
    [AttributeUsage(AttributeTargets.Field)]
    private sealed class SettingAttribute(string? key = null) : Attribute
    {
        /// <summary>
        /// Null means that the field's own name is the key.
        /// </summary>
        public string? Key { get; } = key;

        /// <summary>What holds when the value can't be read, where that isn't the first value.</summary>
        public string? Otherwise { get; init; }
    }

    /// <summary>
    /// Binds one marked field to its key and fallback, and turns the server's text into the field's
    /// type.
    /// </summary>
    private sealed class Setting
    {
        private readonly FieldInfo field;
        /// <summary>
        /// Boxed in the field's own type, as SetValue needs it: either Otherwise read by the same
        /// rules as a server value, or the field's first value.
        /// </summary>
        private readonly object? fallback;

        public Setting(FieldInfo field)
        {
            var mark = field.GetCustomAttribute<SettingAttribute>()!;
            // Has to come before the fallback, because Read asks this field for its type.
            this.field = field;
            Key = mark.Key ?? field.Name;
            fallback = mark.Otherwise is { } text ? Read(text) : field.GetValue(null);
        }

        public string Key { get; }

        /// <summary>
        /// The first null stands for the missing object, as the fields are static. If
        /// RankingOpenStadium was set to 6 and "x" follows, Read gives null and the field returns
        /// to 4.
        /// </summary>
        public void Apply(string text) => field.SetValue(null, Read(text) ?? fallback);

        /// <summary>
        /// Gives null for text that does not fit the type, which Apply takes as the sign to use the
        /// fallback. For a short, "30" gives 30, while "40000" is beyond 32767 and gives null.
        /// </summary>
        private object? Read(string text)
        {
            // Keeps the machine's language from changing how numbers are read.
            var culture = CultureInfo.InvariantCulture;
            // Types without a case get the raw text. That suits strings, but for a float field
            // SetValue would throw, so a setting of a new type needs its own case here.
            return Type.GetTypeCode(field.FieldType) switch
            {
                TypeCode.Boolean => bool.TryParse(text, out var value) ? value : null,
                TypeCode.Byte => byte.TryParse(text, culture, out var value) ? value : null,
                TypeCode.Int16 => short.TryParse(text, culture, out var value) ? value : null,
                TypeCode.Int32 => int.TryParse(text, culture, out var value) ? value : null,
                TypeCode.DateTime => TryChangeCountryCalendar(text, out var value) ? value : null,
                _ => text,
            };
        }
    }
}
