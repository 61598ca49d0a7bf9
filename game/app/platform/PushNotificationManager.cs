namespace LateInnings;

/// <summary>Reminders that reach the player while the game is closed.</summary>
public class PushNotificationManager : Component, ManagerEventHandler
{
    public string FirebaseMessageToken = "";

    /// <summary>What the player is reminded of. There is one reminder of each kind.</summary>
    public enum LocalPushNotification { BagOpen, EventGamePlayNotYet, UltimateArenaResetLeague, UltimateArenaResetEntryCount }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void InitPushNotification() { }

    public void SetPushNotification(LocalPushNotification kind, string title, string body, long seconds) { }

    public void SetPushNotification(LocalPushNotification kind, string title, string body, DateTime time) { }

    public void RemoveRegistAndroidLocalPushNotification(int kind) { }

    public string GetUserFirebaseMessageToken() => FirebaseMessageToken;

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
