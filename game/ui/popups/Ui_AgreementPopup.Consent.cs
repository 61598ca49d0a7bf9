namespace LateInnings;

/// <summary>What the player agreed to on this machine.</summary>
public partial class Ui_AgreementPopup
{
    public const string AgreemntKey = "Agreement";
    public const string DayPushTypeKey = "DayPush";
    public const string NightPushTypeKey = "NightPush";

    public static void Show() => MainManager.Popup.OpenPopup<Ui_AgreementPopup>();

    /// <summary>The back key can't pass by the question.</summary>
    public static bool IsEscapable() => MainManager.Popup.GetOpenPopup<Ui_AgreementPopup>() == null;

    public static bool Agreemented() => Preferences.GetInt(AgreemntKey) != 0;

    public static bool IsDayPush() => Preferences.GetInt(DayPushTypeKey) != 0;

    public static bool IsNightPush() => Preferences.GetInt(NightPushTypeKey) != 0;

    public static void Agreement() => Preferences.Set(AgreemntKey, 1);

    /// <summary>Asks again at the next start.</summary>
    public static void Reset() => Preferences.Set(AgreemntKey, 0);

    public static void SetDayPush(bool on) => Preferences.Set(DayPushTypeKey, on ? 1 : 0);

    public static void SetNightPush(bool on) => Preferences.Set(NightPushTypeKey, on ? 1 : 0);
}
