namespace LateInnings;

/// <summary>Accounts that keep a club beyond this machine, and the way back to a club that already has one.</summary>
public partial class PlatformManager
{
    /// <summary>Logs in to the player's network of friends, and links it when that is new.</summary>
    public void FacebookLogin()
    {
        MainManager.Network.PushFirstUnsetSwitch([Switches.FriendsAsked]);
        socialNetwork.LogIn((account, trouble) =>
        {
            if (trouble != null)
            {
                if (GetUserFacebookAuthData() == null)
                    MainManager.Network.PushFirstUnsetSwitch([Switches.FriendsFailed]);
                MainManager.Login.ServiceLoginError(trouble);
            }
            else if (account != null && GetUserFacebookAuthData() != null)
            {
                Run(MainManager.MyInfo.LoadUserPortrait());
                MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FacebookSocialLoginComplete);
                MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FacebookDataUpdate);
            }
            else if (account != null)
            {
                Use(account);
            }
        });
    }

    /// <summary>Logs in to the games service of the phone, and links it.</summary>
    public void LoginGooglePlayGameServices() => gameServices.LogIn((account, trouble) =>
    {
        if (trouble != null)
            MainManager.Login.ServiceLoginError("");
        else if (account != null)
            Use(account);
    });

    /// <summary>Asks the games service for the player anew, after he has changed the language.</summary>
    public void GooglePlayAuthReset()
    {
        if (gameServices.IsLoggedIn)
            gameServices.LogIn(static (_, _) => { });
    }

    public void LinkFirebaseAuth(Credential credential)
    {
        MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        _ = Link(credential);
    }

    public void SignFirebasAuth(Credential credential) => _ = SignInWith(credential);

    /// <summary>An account that belongs to nobody else is the player's from now on.</summary>
    private void Use(Credential account)
    {
        if (auth.CurrentUser == null)
            SignFirebasAuth(account);
        else
            LinkFirebaseAuth(account);
    }

    private async Task Link(Credential credential)
    {
        try
        {
            await TakeLinked(await auth.Link(credential).ConfigureAwait(false)).ConfigureAwait(false);
        }
        catch (AccountInUseException)
        {
            lock (gate)
                newCredential = credential;
        }
        catch (Exception error)
        {
            Leave(error);
        }
    }

    private async Task SignInWith(Credential credential)
    {
        try
        {
            await TakeLinked(await auth.SignIn(credential).ConfigureAwait(false)).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            Leave(error);
        }
    }

    private async Task TakeLinked(IdentityUser linked)
    {
        var token = await auth.GetToken(linked).ConfigureAwait(false);
        lock (gate)
        {
            (user, FirebaseToken) = (linked, token);
            isLoginComplete = isFacebookLinked = true;
        }
    }

    private void AnnounceLink()
    {
        MainManager.Network.REQ_LinkAuthToGameServer();
        Run(MainManager.MyInfo.LoadUserPortrait());
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FacebookDataUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.AccountLinkUpdate);
    }

    /// <summary>The account leads to another club: does the player want that one back?</summary>
    private void AskToRecover(Credential account)
    {
        Ui_NetworkLoadingPopup.EndWait();
        if (MainManager.Popup.OpenPopup<Ui_MessagePopup>() is not { } popup)
            return;
        var title = MainManager.Localization.GetUILocalizedValue("Option.ChangeAccount");
        var text = MainManager.Localization.GetUILocalizedValue("Option.ExistingAccountFound");
        var recover = new Ui_MessagePopup.ButtonInfo(
            "Button.Recover", Ui_MessagePopup.ButtonSelection.Blue, () => _ = SwitchTo(account));
        if (account.ProviderId == Credential.GameServices)
        {
            popup.SetMeesagePopupNoExitButton(
                title, text, [new("ButtonTxt.Cancel", Ui_MessagePopup.ButtonSelection.Red, Keep), recover]);
        }
        else
        {
            popup.SetMessagePopup(title, text, [recover]);
        }
        popup.SetCloseEvent(socialNetwork.LogOut);
    }

    private void Keep()
    {
        gameServices.LogOut();
        Ui_MessagePopup.CloseMessage();
    }

    /// <summary>Turns to the user whom the account belongs to. It stays linked to him.</summary>
    private async Task SwitchTo(Credential account)
    {
        try
        {
            await auth.SignIn(account).ConfigureAwait(false);
            lock (gate)
                recoveredBy = account;
        }
        catch (Exception error)
        {
            Leave(error, isOfGameServer: account.ProviderId == Credential.GameServices);
        }
    }

    private void BeginAgainBy(Credential account)
    {
        if (account.ProviderId == Credential.SocialNetwork)
            gameServices.LogOut();
        socialNetwork.LogOut();
        Ui_AccountConnectionPopup.WriteInAppPurchaseInformation();
        Preferences.Set("WeeklyRanking", 0);
        MainManager.RestartGame();
    }
}
