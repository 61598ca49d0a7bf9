namespace LateInnings;

/// <summary>Signing in and out, and what the game server learns of the player's identity.</summary>
public partial class PlatformManager
{
    private const int Android = 2;

    /// <summary>Takes up the user of the last time, or makes a guest.</summary>
    public void FirebaseAuthInit()
    {
        try
        {
            user = auth.CurrentUser;
            GuestLogin();
            if (auth.CurrentUser == null)
            {
                var seconds = (int)(Clock.Utc - MainManager.Login.StartTime).TotalSeconds;
                LoginManager.LogStep("Login_01_02", ("Time", seconds.ToString()));
            }
        }
        catch (Exception error)
        {
            Leave(error);
        }
    }

    public void GuestLogin()
    {
        if (Ui_AccountSecessionPopup.IsExpired())
        {
            EndAccount();
            user = auth.CurrentUser;
        }
        MainManager.SendEvent(GameDefine.eEvent.AssetDownloadUpdate, new GameDefine.EventParam
        {
            floatValue = [0.7f],
            strValue = [MainManager.Localization.GetLocalizationIncludeBuild("Load.Login")],
        });
        _ = SignIn(user);
    }

    /// <summary>
    /// The player's account has ended, and his identity with it: what was linked to it is free for his next club. An identity
    /// that has a club on other servers stays, and begins a new one on these.
    /// </summary>
    public void EndAccount()
    {
        if (auth.EndClub(App.Memory.LastClub))
            LogOut();
        else
            Ui_AccountSecessionPopup.SecessionCancel();
    }

    /// <summary>The game server has told which club the player has there.</summary>
    public void NoteClub() => auth.AddClub(App.Memory.LastClub);

    /// <summary>Ends the player's identity on this machine. The next start begins as a guest.</summary>
    public void LogOut()
    {
        Ui_AccountSecessionPopup.SecessionCancel();
        FirebaseAuthSignOut();
        socialNetwork.LogOut();
        gameServices.LogOut();
        FirebaseLogEvent("Logout");
    }

    public void FirebaseAuthSignOut() => auth.SignOut();

    /// <summary>What the game server is told at the login.</summary>
    public AuthLogInRequest GetGameServerAuth() => new()
    {
        authToken = FirebaseToken,
        authUserRecord = new DvrnAuthUserRecord
        {
            uid = user?.Uid ?? "",
            providerData = [.. GetUserProviderData() ?? []],
            disabled = !SignedInFirebase(),
        },
        Country = GameConfig.UserCountryCode,
        Language = LanguageEntry.Of(GameConfig.GetRegistLanguage()).System.ToString(),
        MarketType = IAPManager.Market,
        OsType = Android,
        PushToken = Ui_AgreementPopup.IsDayPush() ? MainManager.PushNotification.GetUserFirebaseMessageToken() : "",
    };

    /// <summary>The login of a development build, which no server checks.</summary>
    public AuthLogInRequest GetGameServerAuthForEditor() => new()
    {
        authUserRecord = new DvrnAuthUserRecord { providerData = [] },
        ignoreTokenVerify = true,
        Country = GameConfig.GetCountryCode(),
        Language = LanguageEntry.Of(GameConfig.GetRegistLanguage()).System.ToString(),
    };

    public List<DvrnAuthProviderUserInfo>? GetUserProviderData() => user?.Providers.ConvertAll(static account =>
        new DvrnAuthProviderUserInfo
        {
            uid = account.UserId,
            providerId = account.ProviderId,
            displayName = account.Name,
            photoUrl = account.Photo,
        });

    public DvrnAuthProviderUserInfo? GetUserFacebookAuthData() => FindProvider(Credential.SocialNetwork);

    public DvrnAuthProviderUserInfo? GetUserGoogleAuthData() => FindProvider(Credential.GameServices);

    public DvrnAuthProviderUserInfo? GetUserAppleAuthData() => FindProvider(Credential.Apple);

    /// <summary>Nothing is linked to the player: his club would be lost with this machine.</summary>
    public bool isGuestLogin() => !isConnectedAuth();

    public bool isConnectedAuth() => user is { Providers.Count: > 0 };

    /// <summary>A guest on whose machine a club waits for whoever signed out.</summary>
    public bool CanReturnToClub() => isGuestLogin() && auth.KnowsOthers;

    public bool GetIsFacebookLogin() => socialNetwork.IsLoggedIn;

    public bool GetIsGooglePlayLogin() => gameServices.IsLoggedIn;

    public bool GetIsAppleLogin() => Preferences.GetInt("isAppleLoginSuccess") != 0;

    /// <summary>The service has a user that the game doesn't know yet.</summary>
    public bool SignedInFirebase() => auth.CurrentUser is { } current && current != user;

    public bool GetisFirstLogin() => isFirstLogin;

    public string GetUserPortraitURL() => GameConfig.GetPhotoAddress(GetUserFacebookAuthData()?.photoUrl ?? "");

    public string GetGoogleUserToken() => gameServices.Account?.UserId ?? "";

    /// <summary>Signs a user in, a new guest when there is none. Goes on on other threads.</summary>
    private async Task SignIn(IdentityUser? known)
    {
        try
        {
            var entered = known ?? await auth.SignInAnonymously().ConfigureAwait(false);
            var token = await auth.GetToken(entered).ConfigureAwait(false);
            lock (gate)
            {
                (user, FirebaseToken, isFirstLogin) = (entered, token, known == null);
                isLoginComplete = true;
            }
        }
        catch (Exception error)
        {
            Leave(error);
        }
    }

    private void AnnounceLogin()
    {
        MainManager.SendEvent(
            GameDefine.eEvent.PlatformLoginComplete, new GameDefine.EventParam { strValue = [FirebaseToken] });
        Ui_NetworkLoadingPopup.EndWait();
    }

    /// <summary>The service has another user now. Without any, a start that waits for one has to begin anew.</summary>
    private void TakeOtherUser()
    {
        lock (gate)
        {
            if (auth.CurrentUser == user)
                return;
            if (SignedInFirebase() || user == null)
                user = auth.CurrentUser;
            else
                pendingSignOut = true;
        }
    }

    private DvrnAuthProviderUserInfo? FindProvider(string id) => GetUserProviderData()?.Find(account => account.providerId == id);
}
