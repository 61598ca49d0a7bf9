namespace LateInnings;

public partial class PlatformManager
{
    public void FirebaseAuthInit() { }

    public void GuestLogin() { }

    public void FacebookLogin() { }

    public void LoginGooglePlayGameServices() { }

    public void GooglePlayAuthReset() { }

    public void LogOut() { }

    public AuthLogInRequest GetGameServerAuth() => new();

    public AuthLogInRequest GetGameServerAuthForEditor() => new();

    public List<DvrnAuthProviderUserInfo>? GetUserProviderData() => null;

    public DvrnAuthProviderUserInfo? GetUserFacebookAuthData() => null;

    public DvrnAuthProviderUserInfo? GetUserGoogleAuthData() => null;

    public DvrnAuthProviderUserInfo? GetUserAppleAuthData() => null;

    public bool isGuestLogin() => true;

    public bool isConnectedAuth() => false;

    public bool GetIsFacebookLogin() => false;

    public bool GetIsGooglePlayLogin() => false;

    public bool GetIsAppleLogin() => false;

    public bool SignedInFirebase() => false;

    public bool GetisFirstLogin() => false;

    public void FirebaseAuthSignOut() { }

    public string GetUserPortraitURL() => "";

    public string GetGoogleUserToken() => "";

    public void UnlockAchievement(string id, double score) { }

    public void ShowAchievementWindow() { }

    public void ShowLeaderboardWindow() { }

    public void ReportLeaderboard(long score) { }

    public void GetFacebookMyInfo() { }

    public void CallbackFacebookFriendsList(string reply) { }

    public void CallbackFacebookInviteFriends(string reply) { }

    public void CallbackFacebookInitSuccess() { }
}
