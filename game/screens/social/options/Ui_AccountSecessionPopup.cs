namespace LateInnings;

/// <summary>Ends the account, or takes that back.</summary>
public class Ui_AccountSecessionPopup : UIPopup
{
    /// <summary>Seconds until the game starts anew: after the end was asked for, and after it was taken back.</summary>
    private const float CloseTime = 5;
    private const float ResetTime = 3;

    public Node SecessionPopup = null!;
    public Node SecessionProgressPopup = null!;
    public Node SecessionCompletePopup = null!;
    public Node RestorePopup = null!;
    public Node RestoreProgressPopup = null!;
    public Node RestoreCompletePopup = null!;
    public Label SecessionCountText = null!;
    public Label RestoreDateTimeText = null!;

    private double time;
    private Types type;

    public enum Types { Secession, SecessionProgress, SecessionComplete, Restore, RestoreProgress, RestoreComplete }

    /// <summary>The account has ended. A date that can't be read ends none.</summary>
    public static bool IsExpired() =>
        GameConfig.ChangeCountryCalendar(App.Memory.ReadString(App.Memory.Keys.SecessionDate, "")) is { Ticks: > 0 } date
        && date < Clock.Utc;

    /// <summary>Remembers when the account ends, in world time.</summary>
    public static void SecessionComplete(DateTime time) => Remember(GameConfig.WriteDate(time));

    public static void SecessionCancel() => Remember("");

    /// <summary>A login is the truth: it names the end that is coming, or none.</summary>
    public static void TakeLogin(DateTime end) => Remember(end > Clock.Utc ? GameConfig.WriteDate(end) : "");

    public void Show(Types type)
    {
        (this.type, time, Enabled) = (type, Clock.Real, true);
        Node[] views =
        [
            SecessionPopup, SecessionProgressPopup, SecessionCompletePopup, RestorePopup, RestoreProgressPopup,
            RestoreCompletePopup,
        ];
        for (var i = 0; i < views.Length; i++)
            views[i].IsOn = i == (int)type;
        Update();
    }

    public override void Update()
    {
        base.Update();
        var passed = Clock.Real - time;
        if (type == Types.Restore)
            ShowTimeLeft();
        else if (type == Types.SecessionComplete && passed < CloseTime)
            SecessionCountText.Text = $"{CloseTime - (int)passed}";
        else if (type == Types.SecessionComplete || (type == Types.RestoreComplete && passed >= ResetTime))
            OnClickRestartButton();
    }

    /// <summary>From the end on there is no game behind this popup to go back to.</summary>
    public override void CloseUI()
    {
        base.CloseUI();
        if (type >= Types.SecessionComplete)
            OnClickRestartButton();
    }

    public void OnClickSecessionButton()
    {
        Show(Types.SecessionProgress);
        MainManager.Network.REQ_AccountLeave();
    }

    /// <summary>The answer may get lost: from now on only the next login knows whether the account ends.</summary>
    public void OnClickRestoreButton()
    {
        SecessionCancel();
        Show(Types.RestoreProgress);
        MainManager.Network.REQ_AccountLeaveCancel();
    }

    public void OnClickRestartButton()
    {
        Enabled = false;
        MainManager.RestartGame();
    }

    private void ShowTimeLeft()
    {
        var left = MainManager.MyInfo.UnregistTime - Clock.Utc;
        if (left <= TimeSpan.Zero)
        {
            MainManager.Platform.EndAccount();
            OnClickRestartButton();
            return;
        }
        var seconds = (long)left.TotalSeconds;
        RestoreDateTimeText.Text = GameConfig.StringFormat(
            MainManager.Localization.GetUILocalizedValue("PopUp_DeleteAccount_Restore_Explain_2", RestoreDateTimeText),
            GameConfig.GetChangeTimeToString(seconds, ignoreSecond: seconds > 59));
    }

    private static void Remember(string date)
    {
        App.Memory.WriteString(App.Memory.Keys.SecessionDate, date);
        App.Memory.Flush();
    }
}
