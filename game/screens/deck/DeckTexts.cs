using System.Globalization;

namespace LateInnings;

/// <summary>Texts and numbers as the cards' screens write them.</summary>
public static class DeckTexts
{
    public static string Of(string key, params object[] values) =>
        Fill(MainManager.Localization.GetUILocalizedValue(key), values);

    /// <summary>The label also takes the font of the player's language.</summary>
    public static void Show(Label label, string key, params object[] values) =>
        label.Text = Fill(MainManager.Localization.GetUILocalizedValue(key, label), values);

    public static string Number(long value) => GameConfig.ChangeNumbertoKNumber(value);

    /// <summary>"+4", and nothing where nothing is gained.</summary>
    public static string Gain(int gain) => gain < 1 ? "" : "+" + Number(gain);

    public static string DefenseTypeKey(GameDefine.DefenseTypeDefault type) =>
        type is < GameDefine.DefenseTypeDefault.C or > GameDefine.DefenseTypeDefault.P ? "" : $"CardPosition.Type.{(int)type:D2}";

    private static string Fill(string text, object[] values) =>
        values.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, text, values);
}
