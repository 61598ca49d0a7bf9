namespace LateInnings;

/// <summary>
/// Reminders that reach the player while the game is closed. All are kept here, and the phone knows only the next one: it is
/// set anew whenever something has changed.
/// </summary>
public class PushNotificationManager : Component, ManagerEventHandler
{
    /// <summary>The phone's number for whichever reminder is next.</summary>
    private const int BagoriginalId = 123;
    private const string Channel = "PNR.Local";

    private static readonly TimeSpan nightfall = TimeSpan.FromHours(21);
    private static readonly TimeSpan morning = TimeSpan.FromHours(8);

    private NotificationCenter phone = null!;

    public string FirebaseMessageToken = "";

    /// <summary>What the player is reminded of. There is one reminder of each kind.</summary>
    public enum LocalPushNotification { BagOpen, EventGamePlayNotYet, UltimateArenaResetLeague, UltimateArenaResetEntryCount }

    /// <summary>Outside Korea nobody is asked.</summary>
    private static bool IsWanted => !GameConfig.isKorean || Ui_AgreementPopup.IsDayPush();

    private static List<AndroidLocalPushStruct> Stored => ClientCheckValues.Instance.AndroidLocalPush ??= [];

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event != GameDefine.eEvent.NightPushOnOff || Ui_AgreementPopup.IsNightPush())
            return;
        Stored.RemoveAll(static entry => !GetPushTime(ref entry.endTime));
        SetNext();
    }

    /// <summary>From now on the player is reminded of what was stored before.</summary>
    public void InitPushNotification() => WelcomeBack();

    public void SetPushNotification(LocalPushNotification kind, string title, string body, long seconds) =>
        SetPushNotification(kind, title, body, Clock.Local.AddSeconds(seconds));

    /// <summary>Reminds the player at a time of his own clock, if he wants that, and never at night unless he agreed.</summary>
    public void SetPushNotification(LocalPushNotification kind, string title, string body, DateTime time)
    {
        if (IsWanted && GetPushTime(ref time))
        {
            RegistAndroidLocalPushNotification(
                new AndroidLocalPushStruct { index = (int)kind, title = title, body = body, endTime = time });
        }
    }

    /// <summary>Forgets a reminder whose reason is gone.</summary>
    public void RemoveRegistAndroidLocalPushNotification(int kind)
    {
        if (Stored.RemoveAll(entry => entry.index == kind) > 0)
            SetNext();
    }

    /// <summary>Another player has come: he waits for nothing yet.</summary>
    public void ForgetAll()
    {
        Stored.Clear();
        SetNext();
    }

    public string GetUserFirebaseMessageToken() => FirebaseMessageToken;

    protected override void Created()
    {
        phone = Node.Add<NotificationCenter>();
        phone.Received.Add(_ => SetNext(), owner: this);
    }

    /// <summary>Takes everything back as soon as the player withdraws his consent.</summary>
    protected override void Step()
    {
        if (GameConfig.isKorean && Stored.Count > 0 && !IsWanted)
            ForgetAll();
    }

    /// <summary>Whoever leaves with free games left is reminded of them, unless he comes back before.</summary>
    protected override void FocusChanged(bool focused)
    {
        if (focused)
        {
            WelcomeBack();
            return;
        }
        var texts = MainManager.Localization;
        foreach (var game in MainManager.MyInfo.GetCurrentEventGames().Where(static game => game.RemainFreeplayCount > 0))
        {
            SetPushNotification(
                LocalPushNotification.EventGamePlayNotYet,
                texts.GetUILocalizedValue($"PushTitle.EventGame{game.EventGameBaseDataId}"),
                texts.GetUILocalizedValue($"PushBody.EventGame{game.EventGameBaseDataId}"),
                seconds: 3600);
        }
    }

    private void WelcomeBack()
    {
        Stored.RemoveAll(static entry => entry.index == (int)LocalPushNotification.EventGamePlayNotYet);
        SetNext();
    }

    /// <summary>
    /// Nights last from nine in the evening to eight in the morning. Their reminders come in the morning, but in Korea only to
    /// those who agreed, and then at once; false when they don't come at all.
    /// </summary>
    private static bool GetPushTime(ref DateTime time)
    {
        if (time.TimeOfDay > morning && time.TimeOfDay < nightfall)
            return true;
        if (GameConfig.isKorean)
            return Ui_AgreementPopup.IsNightPush();
        time = time.Date.AddDays(time.TimeOfDay < nightfall ? 0 : 1) + morning;
        return true;
    }

    private void RegistAndroidLocalPushNotification(AndroidLocalPushStruct entry)
    {
        Stored.RemoveAll(other => other.index == entry.index);
        Stored.Add(entry);
        SetNext();
    }

    /// <summary>Drops what has come already, and lets the phone know what comes next.</summary>
    private void SetNext()
    {
        Stored.RemoveAll(static entry => entry.endTime <= Clock.Local);
        if (Stored.Count > 0)
        {
            var next = Stored.MinBy(static entry => entry.endTime);
            phone.Schedule(BagoriginalId, new Notification(Channel, next.title, next.body, next.endTime));
        }
        else
        {
            phone.Cancel(BagoriginalId);
        }
        ClientCheckValues.Write();
    }

    /// <summary>One reminder as it is stored.</summary>
    public struct AndroidLocalPushStruct
    {
        public int index;
        public string title;
        public string body;
        /// <summary>When it comes, by the player's own clock.</summary>
        public DateTime endTime;
    }
}
