/*
 * Shows the current language and lets the player pick another, beside links to help, tutorial and
 * rules. A language is known by its position in the offered list: the tab and the label at that
 * position belong to it, so a new entry needs both in the same place. Picking a tab changes
 * nothing yet; only after the confirming question does ChangeLanguage store the choice and restart
 * the game.
 */
using System.Net;
using static LateInnings.GameDefine.eLanguage;

namespace LateInnings;

/// <summary>The options' second tab, but for the account: language, the first lessons, help and the rules.</summary>
public class Ui_SocialPopup : Component
{
    /// <summary>The languages on offer, each called as it calls itself.</summary>
    private static readonly OrderedDictionary<GameDefine.eLanguage, string> offered = new()
    {
        [English] = "English",
        [China_Simplified] = "简体中文",
        [China_Traditional] = "繁體中文",
        [Japan] = "日本語",
        [Korea] = "한국어",
        [Spain] = "Español",
    };

    public Node LanguagePopup = null!;
    public Label currentLanguage = null!;
    /// <summary>A tab for each language on offer.</summary>
    public TabBar LanguageItems = null!;
    public List<Label> LanguageItemTexts = [];
    public Button LanguageChangeConfirmButton = null!;

    /// <summary>The help desk's page for this player, on the board of his language.</summary>
    public static string HelpDeskPage
    {
        get
        {
            // Both Chinese scripts share a board, and languages without one of their own, such as
            // Spanish, use the default.
            var board = GameConfig.GetRegistLanguage() switch
            {
                China_Simplified or China_Traditional => "pennantortc",
                Japan => "pennantorjp",
                Korea => "pennantorkr",
                _ => "pennantor",
            };
            var (tag, name) = (MainManager.MyInfo.GetUserTag(), MainManager.MyInfo.GetUserNickName());
            // Free text is encoded, since a name like "A&B" would otherwise end its parameter
            // early; it is sent as "A%26B".
            return $"{GameConfig.HelpDeskURL}?n={board}&user_app_id={WebUtility.UrlEncode(tag)}"
                + $"&user_nickname={WebUtility.UrlEncode(name)}&device_info={WebUtility.UrlEncode(Device.Model)}"
                + $"&game_ver={WebUtility.UrlEncode(Device.Version)}&os_ver={WebUtility.UrlEncode(Device.System)}&platform=12";
        }
    }

    private static GameDefine.eLanguage Current => MainManager.Localization.SelectLanguage;

    /// <summary>
    /// The language of the marked tab. GetAt throws for a position outside the list, so a tab has
    /// to be marked.
    /// </summary>
    private GameDefine.eLanguage SelectLanguage => offered.GetAt(LanguageItems.Current).Key;

    public void Show()
    {
        // A language that isn't on offer leaves the label empty.
        currentLanguage.Text = offered.GetValueOrDefault(Current, "");
        Node.IsOn = true;
    }

    /// <summary>False when only the list of languages had to go.</summary>
    public bool Hide()
    {
        if (LanguagePopup.IsOn)
        {
            // The tab itself stays visible in this case, so a caller who wants it gone has to
            // close the list beforehand or call again.
            OnClickExitButton();
            return false;
        }
        Node.IsOn = false;
        return true;
    }

    public void OnClickLanguage()
    {
        LanguagePopup.IsOn = true;
        SetLanguagePopup();
    }

    public void SetLanguagePopup()
    {
        // Each name is set in the font of its own language, not of the current one. Zip stops at
        // the shorter side, so surplus labels keep their text.
        foreach (var (label, (language, name)) in LanguageItemTexts.Zip(offered))
            (label.Font, label.Text) = (MainManager.Localization.LoadFont(language), name);
        LanguageItems.Mark(offered.IndexOf(Current));
        // The tab just marked is the current language, so there is nothing to confirm yet.
        LanguageChangeConfirmButton.Interactable = false;
    }

    /// <summary>
    /// Going back to the current language turns the button off again, which spares a restart for
    /// nothing.
    /// </summary>
    public void OnClickLanguageItem() => LanguageChangeConfirmButton.Interactable = SelectLanguage != Current;

    public void OnClickLanguageChangeConfirm() =>
        Ui_MessagePopup.QuestionByKey("OptionPopup.LanguageSetting", "Info.LocalizedChangeConfirm", ChangeLanguage, null);

    public void OnClickExitButton() => LanguagePopup.IsOn = false;

    public void OnClickTutorial() => Ui_MessagePopup.QuestionByKey(
        "OptionPopup.RetryTutorial", "Info.RetryTutorialConfirm1",
        static () => LoadingSceneManager.LoadScene(SceneNames.Tutorial), null);

    public void OnClickFAQ() => Ui_WebViewPopup.OpenOutside(HelpDeskPage, "Options.HelpDesk");

    public void OnClickPrivacyPolicyButton() => Ui_WebViewPopup.OpenPrivacyPolicy();

    public void OnClickTermsOfServiceButtton() => Ui_WebViewPopup.OpenTermsOfService();

    private void ChangeLanguage()
    {
        Ui_MessagePopup.CloseMessage();
        MainManager.Localization.SetSelectLanguage(SelectLanguage);
        // Stored by the enum's name, such as "Korea", so renaming a member would orphan the stored
        // values.
        Preferences.Set("RegistLanguae", SelectLanguage.ToString());
        Preferences.Save();
        MainManager.Platform.GooglePlayAuthReset();
        // The restart waits until the choice is saved.
        MainManager.RestartGame();
    }
}
