namespace LateInnings;

/// <summary>Ends the account, or takes that back.</summary>
public class Ui_AccountSecessionPopup : UIPopup
{
    public enum Types { Secession, SecessionProgress, SecessionComplete, Restore, RestoreProgress, RestoreComplete }

    public static bool IsExpired() => false;

    public static void SecessionComplete(DateTime time) { }

    public static void SecessionCancel() { }

    public void Show(Types type) { }
}
