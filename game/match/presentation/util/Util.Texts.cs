using System.Globalization;

namespace LateInnings;

// Texts and labels.
public static partial class Util
{
    private static readonly string[] positions = ["P", "C", "1B", "2B", "3B", "SS", "LF", "CF", "RF", "DH"];

    public static string GetPositionStringEng(int position) => positions[position];

    public static string GetPitchSpeed(int speed) => Mode.bYardPound
        ? string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(speed * 0.621371f)}MPH")
        : string.Create(CultureInfo.InvariantCulture, $"{speed}KM");

    public static string getBatterResult(int fielder, bool bGrounder, int hitCount, string result) => result;

    public static string GetStringKey_Ingame(string key, Label? text, bool bUpper) =>
        Cased(MainManager.Localization.GetUILocalizedValue_Ingame(key, text), bUpper);

    public static string GetStringKey_Ingame_EN(string key, bool bUpper) =>
        Cased(MainManager.Localization.GetUILocalizedValue_Ingame_En(key, null), bUpper);

    public static void SetLoadFont_Ingame(Label text) =>
        MainManager.Localization.SetLoadFont_Ingame(GameConfig.GetRegistLanguage(), text);

    public static void SetLoadFont_Ingame2(Label text, string value) { }

    private static string Cased(string text, bool upper) => upper ? text.ToUpperInvariant() : text;
}
