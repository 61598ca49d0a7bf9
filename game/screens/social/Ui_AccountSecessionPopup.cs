namespace LateInnings;

/// <summary>Ends the account, or takes that back.</summary>
public class Ui_AccountSecessionPopup : UIPopup
{
    public enum Types { Secession, SecessionProgress, SecessionComplete, Restore, RestoreProgress, RestoreComplete }

    /// <summary>The account has ended. A date that can't be read ends none.</summary>
    public static bool IsExpired() =>
        GameConfig.ChangeCountryCalendar(App.Memory.ReadString(App.Memory.Keys.SecessionDate, "")) is { Ticks: > 0 } date
        && date < Clock.Utc;

    /// <summary>Remembers when the account ends, in world time.</summary>
    public static void SecessionComplete(DateTime time) => Remember(GameConfig.WriteDate(time));

    public static void SecessionCancel() => Remember("");

    public void Show(Types type) { }

    private static void Remember(string date)
    {
        App.Memory.WriteString(App.Memory.Keys.SecessionDate, date);
        App.Memory.Flush();
    }
}
