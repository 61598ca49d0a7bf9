namespace LateInnings;

/// <summary>
/// A page of a server inside the game: rules, odds, news. Whoever needs an answer learns whether the reader agrees.
/// </summary>
public class Ui_WebViewPopup : UIPopup
{
    /// <summary>Stands before the player's tag in what his mark for the news board is made of.</summary>
    private const string MarkPrefix = "1904115";

    public Label titleText = null!;
    public Node confirmButton = null!;
    public PageView webviewObject = null!;

    private Action<bool>? callback;

    private static string Language => GameConfig.GetLanguageCode(GameConfig.GetRegistLanguage());

    private static string OwnVersion => GameConfig.GetRegistLanguage() == GameDefine.eLanguage.Korea ? "_kr" : "_en";

    /// <summary>Opens a page. Closing it without a word counts as a no.</summary>
    public static Ui_WebViewPopup? Open(string address, string titleKey, Action<bool>? callback = null)
    {
        var popup = MainManager.Popup.OpenPopup<Ui_WebViewPopup>();
        popup?.Show(address, titleKey, callback);
        return popup;
    }

    /// <summary>Opens a page in the player's browser; here when he has none.</summary>
    public static void OpenOutside(string address, string titleKey)
    {
        if (!Device.OpenPage(address))
            Open(address, titleKey);
    }

    public static string GetPage(string name) => string.Format(GameConfig.PageURL, name);

    public static void OpenPrivacyPolicy(Action<bool>? callback = null) =>
        Open(GetPage("PrivacyPolicy" + OwnVersion), "ButtonTxt.PrivacyPolicy", callback);

    public static void OpenTermsOfService(Action<bool>? callback = null) =>
        Open(GetPage("TermsOfService" + OwnVersion), "ButtonTxt.TermsOfService", callback);

    public static void OpenPushDesc(Action<bool>? callback = null) => Open(GetPage("Push"), "Setting_AgreePush", callback);

    public static void OpenWithdrawalofSubscription() =>
        Open(GetPage("WithdrawalofSubscription"), "PopupTitle_Withdrawal_subscription");

    public static void OpenProbabilityNotice() => Open(GetPage("ProbabilityNotice"), "PopupTitle_Gcha_Rate_Info");

    public static void OpenNews()
    {
        MainManager.SendEvent(GameDefine.eEvent.CheckConditionPopup, new GameDefine.EventParam
        {
            strValue = [nameof(ConditionPopupManager.ConditionPopupCheckTime.Social_News_Entrance)],
        });
        var player = MainManager.MyInfo.GetUserTag();
        Open(
            string.Format(
                GameConfig.NoticeURL, Language, GameConfig.GetCountryCode(), player, GameConfig.Md5Sum(MarkPrefix + player)),
            "Social.News");
    }

    public void Show(string address, string titleKey, Action<bool>? callback)
    {
        Answer(false);
        this.callback = callback;
        confirmButton.IsOn = callback != null;
        titleText.Text = MainManager.Localization.GetUILocalizedValue(titleKey, titleText);
        (webviewObject.Title, webviewObject.Language) = (titleText.Text, Language);
        webviewObject.Load(address);
    }

    public override void CloseUI()
    {
        base.CloseUI();
        Answer(false);
    }

    public void OnClickConfirmButton()
    {
        // The answer may open the next page.
        var asker = callback;
        callback = null;
        CloseUI();
        asker?.Invoke(true);
    }

    public void OnClickExitButton() => CloseUI();

    /// <summary>Everybody is answered once.</summary>
    private void Answer(bool agrees)
    {
        var asker = callback;
        callback = null;
        asker?.Invoke(agrees);
    }
}
