namespace LateInnings;

/// <summary>Messages from outside, and what else the partners of the phone can do.</summary>
public partial class PlatformManager
{
    private const string PushTokenKey = "PushToken";

    public void OnTokenReceived(string token) => MainManager.PushNotification.FirebaseMessageToken = token;

    public void OnMessageReceived(string sender, Dictionary<string, string> data) =>
        Log.Info($"{sender} sends {string.Join(", ", data.Values)}");

    public void UnlockAchievement(string id, double score) =>
        EventLog.Add(Credential.GameServices, "Achievement", ("Id", id), ("Score", FormattableString.Invariant($"{score}")));

    public void ReportLeaderboard(long score) =>
        EventLog.Add(Credential.GameServices, "Score", ("Value", FormattableString.Invariant($"{score}")));

    /// <summary>Takes a friends list, which no screen shows.</summary>
    public void CallbackFacebookFriendsList(string reply) =>
        Log.Info($"the network of friends tells {FriendListParsing.Parsing(reply).Count} things about them");

    /// <summary>Begins to hear of messages. The service knows this machine by a token that stays the same.</summary>
    private void StartPushService(string? trouble)
    {
        if (trouble != null)
        {
            Log.Info($"no push messages: {trouble}");
            return;
        }
        if (!Preferences.Has(PushTokenKey))
            Preferences.Set(PushTokenKey, Guid.NewGuid().ToString("N"));
        OnTokenReceived(Preferences.GetText(PushTokenKey));
    }
}
