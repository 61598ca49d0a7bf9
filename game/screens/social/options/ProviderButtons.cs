/*
 * Draws a button for each account that can be linked, and starts the login when it is pressed.
 * Whether an account is linked is read from the platform at each use and not stored here. Nothing
 * here redraws by itself: Show has to be called after a change, and IsChangedBy tells which
 * messages mean one.
 */
namespace LateInnings;

/// <summary>The accounts that a player can link, and which of them he has.</summary>
public class ProviderButtons : Component
{
    public Button SigninWithFacebook = null!;
    public Label SigninWithFaceboookText = null!;
    public Node FacebookLinkedMark = null!;
    public Button SignInWithGooglePlayServices = null!;
    public Label SighinWithGooglePlayServicesText = null!;
    public Node GooglePlayServicesLinkedMark = null!;

    private static bool HasFriends => MainManager.Platform.GetUserFacebookAuthData() != null;

    private static bool HasGameServices => MainManager.Platform.GetUserGoogleAuthData() != null;

    /// <summary>Whether a message tells that an account has been linked or signed in to.</summary>
    public static bool IsChangedBy(GameDefine.eUIEvnet uiEvent) => uiEvent is GameDefine.eUIEvnet.FacebookDataUpdate
        or GameDefine.eUIEvnet.AccountLinkUpdate or GameDefine.eUIEvnet.FacebookSocialLoginComplete;

    public void Show()
    {
        // Only Facebook can be switched off by the configuration; the rest of its state is set
        // even while its button is hidden.
        SigninWithFacebook.Node.IsOn = GameConfig.FacebookLoginEnable;
        Show(SigninWithFacebook, SigninWithFaceboookText, FacebookLinkedMark, HasFriends,
            HasFriends ? "ButtonTxt.SignedFacebook" : "ButtonTxt.SignFacebook");
        Show(SignInWithGooglePlayServices, SighinWithGooglePlayServicesText, GooglePlayServicesLinkedMark, HasGameServices,
            HasGameServices ? "ButtonTxt.SignedGoogle" : "ButtonTxt.SignGoogle");
    }

    public void OnClickFacebookLogin()
    {
        // Asked again here, because the button may have been drawn before the account was linked.
        if (!HasFriends)
            MainManager.Platform.FacebookLogin();
    }

    public void OnClickGooglePlayLogin()
    {
        if (!HasGameServices)
            MainManager.Platform.LoginGooglePlayGameServices();
    }

    /// <summary>
    /// A linked account has a dead button without its face, and the mark instead. With Facebook
    /// linked, for example, the text comes from "ButtonTxt.SignedFacebook".
    /// </summary>
    private static void Show(Button button, Label text, Node mark, bool isLinked, string key)
    {
        button.Interactable = !isLinked;
        button.Face!.IsOn = !isLinked;
        mark.IsOn = isLinked;
        text.Text = MainManager.Localization.GetUILocalizedValue(key, text);
    }
}
