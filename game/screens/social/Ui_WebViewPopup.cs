namespace LateInnings;

/// <summary>A page of the maker inside the game.</summary>
public class Ui_WebViewPopup : UIPopup
{
    public static void OpenNews() { }

    public static void OpenPrivacyPolicy(Action? callback = null) { }

    public static void OpenTermsOfService(Action<bool>? callback = null) { }

    public static void OpenPushDesc(Action? callback = null) { }

    public static void OpenProbabilityNotice() { }

    public static void OpenWithdrawalofSubscription() { }
}
