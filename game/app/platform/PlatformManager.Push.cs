namespace LateInnings;

/// <summary>Messages from outside, and what else the partners of the phone can do.</summary>
public partial class PlatformManager
{
    private const string PushTokenKey = "PushToken";

    public void OnTokenReceived(string token) => MainManager.PushNotification.FirebaseMessageToken = token;

    public void OnMessageReceived(string sender, Dictionary<string, string> data) =>
        Log.Info($"{sender} sends {string.Join(", ", data.Values)}");

    public void UnlockAchievement(string id, double score) => AskGameServices("Achievement", ("Id", id), ("Score", Write(score)));

    public void ReportLeaderboard(long score) => AskGameServices("Score", ("Value", Write(score)));

    public void ShowAchievementWindow() => AskGameServices("ShowAchievements");

    public void ShowLeaderboardWindow() => AskGameServices("ShowLeaderboard");

    /// <summary>Looks for the player's picture, which nothing shows.</summary>
    public void GetFacebookMyInfo()
    {
        if (socialNetwork.Account is { } account)
            Log.Info($"the picture of {account.Name} is at '{account.Photo}'");
    }

    /// <summary>Takes a friends list, which no screen shows.</summary>
    public void CallbackFacebookFriendsList(string reply) =>
        Log.Info($"the network of friends tells {FriendListParsing.Parsing(reply).Count} things about them");

    public void CallbackFacebookInviteFriends(string reply) => Log.Info($"friends were invited: {reply}");

    public void CallbackFacebookInitSuccess() => Log.Info("the network of friends is ready");

    /// <summary>Gives the service a token for this machine, which stays the same.</summary>
    public void UpdatePushMessageToken()
    {
        if (!Preferences.Has(PushTokenKey))
            Preferences.Set(PushTokenKey, Guid.NewGuid().ToString("N"));
        OnTokenReceived(Preferences.GetText(PushTokenKey));
    }

    /// <summary>Only those who are logged in to the games service have scores and pages there.</summary>
    private void AskGameServices(string request, params (string, string)[] values)
    {
        if (gameServices.IsLoggedIn)
            EventLog.Add(Credential.GameServices, request, values);
    }

    private void StartPushService(string? trouble)
    {
        if (trouble != null)
            Log.Info($"no push messages: {trouble}");
        else if (MainManager.PushNotification.GetUserFirebaseMessageToken() == "")
            UpdatePushMessageToken();
    }
}
