namespace LateInnings;

/// <summary>Asks for the player's consent: to the terms, and to be reminded by day and by night.</summary>
public partial class Ui_AgreementPopup : UIPopup
{
    public const string AgreemntKey = "Agreement";
    public const string DayPushTypeKey = "DayPush";
    public const string NightPushTypeKey = "NightPush";

    public static bool IsEscapable() => true;

    public static void Show() { }

    public static void Agreement() { }

    public static void Reset() { }

    public static void SetDayPush(bool on) { }

    public static void SetNightPush(bool on) { }

    public static bool Agreemented() => false;

    public static bool IsDayPush() => false;

    public static bool IsNightPush() => false;
}
