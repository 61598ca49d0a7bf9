/*
 * Joins the two option tabs with the account, the reminder switches and the log-out. Show fills in
 * the player's data and picks a tab, and ShowTab swaps OptionPopup for SocialPopup.
 * Ui_AgreementPopup holds the state of the reminders: a click changes it there, ShowPush draws the
 * toggles from it and sends the push token, and Confirm shows a dated note and saves the
 * preferences.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>Options: the settings on one tab; account, reminders, language and help on the other.</summary>
public class Ui_GameOptionPopup : UIPopup
{
    public TabBar tabs = null!;
    public Ui_SocialPopup SocialPopup = null!;
    public Ui_OptionPopup OptionPopup = null!;
    public ProviderButtons providers = null!;
    public Button LogOutButton = null!;
    public Label VersionText = null!;
    public Label UserTagTetxt = null!;

    // Reminders, and the note that confirms a change of them
    public Node Notification = null!;
    public Toggle Notify = null!;
    public Toggle NightNotify = null!;
    public Node MessagePopup = null!;
    public Label pushMessage = null!;
    public Label nightPushMessage = null!;
    public Label agreementDate = null!;

    public enum MenuTypes { Setting, Social }

    public void Show(MenuTypes menu)
    {
        Notification.IsOn = GameConfig.isKorean;
        MessagePopup.IsOn = false;
        // Without a country code the text would end in a dot, which the trimming takes off.
        VersionText.Text = $"VERSION.{Device.Version}.{GameConfig.UserCountryCode}".TrimEnd('.');
        UserTagTetxt.Text = MainManager.MyInfo.GetUserTag();
        ShowAccount();
        // A value outside the enum, such as 2, leaves the tab as it is.
        if (Enum.IsDefined(menu))
            tabs.Choose((int)menu);
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (ProviderButtons.IsChangedBy(uiEvent))
            ShowAccount();
    }

    /// <summary>What lies over the options goes first.</summary>
    public override void CloseUI()
    {
        // Each call takes away one layer: the note, then the list of languages, then the popup
        // itself.
        if (MessagePopup.IsOn)
            MessagePopup.IsOn = false;
        else if (SocialPopup.LanguagePopup.IsOn)
            SocialPopup.OnClickExitButton();
        else
            base.CloseUI();
    }

    public void OnClickPushButton()
    {
        // The new state is the opposite of the stored one, not of what the toggle shows.
        var isOn = !Ui_AgreementPopup.IsDayPush();
        // Read before anything is written. Night reminders don't outlast the daytime ones: with
        // both on, a click makes isOn false and endsNight true, so both go off and the note has
        // two lines.
        var endsNight = !isOn && Ui_AgreementPopup.IsNightPush();
        Ui_AgreementPopup.SetDayPush(isOn);
        if (endsNight)
            SetNightPush(false);
        ShowPush();
        Confirm(
            isOn ? "PopUp_AgreementInfo_Explain_3" : "PopUp_AgreementInfo_Explain_3_Disagree",
            endsNight ? "PopUp_AgreementInfo_Explain_4_Disagree" : null);
    }

    public void OnClickNightPushButton()
    {
        // Night reminders can't be changed while the daytime ones are off.
        if (!Ui_AgreementPopup.IsDayPush())
            return;
        var isOn = !Ui_AgreementPopup.IsNightPush();
        SetNightPush(isOn);
        ShowPush();
        Confirm(null, isOn ? "PopUp_AgreementInfo_Explain_4" : "PopUp_AgreementInfo_Explain_4_Disagree");
    }

    public void OnClickLogOutButton()
    {
        var texts = MainManager.Localization;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            texts.GetUILocalizedValue("Logout.Title"),
            texts.GetUILocalizedValue("Logout.Info"),
            [
                new("ButtonTxt.No", Ui_MessagePopup.ButtonSelection.Red, Ui_MessagePopup.CloseMessage),
                new("ButtonTxt.Ok", Ui_MessagePopup.ButtonSelection.Blue, LogOut),
            ]);
    }

    public void OnClickSecessionButton() =>
        MainManager.Popup.OpenPopup<Ui_AccountSecessionPopup>()?.Show(Ui_AccountSecessionPopup.Types.Secession);

    /// <summary>
    /// The event goes out for a click on the night switch and also when the daytime switch takes
    /// the night down with it.
    /// </summary>
    private static void SetNightPush(bool on)
    {
        Ui_AgreementPopup.SetNightPush(on);
        MainManager.SendEvent(GameDefine.eEvent.NightPushOnOff);
    }

    private static void LogOut()
    {
        MainManager.Platform.LogOut();
        Ui_AgreementPopup.Reset();
        Preferences.Set("WeeklyRanking", 0);
        // Comes last, so that the game starts anew with the values above already reset.
        MainManager.RestartGame();
    }

    private void ShowTab(int index)
    {
        // The list of languages has to close first: with it open, SocialPopup.Hide would close
        // only the list and leave the tab standing beside the settings.
        SocialPopup.OnClickExitButton();
        if ((MenuTypes)index == MenuTypes.Setting)
        {
            SocialPopup.Hide();
            OptionPopup.Show();
            return;
        }
        OptionPopup.Hide();
        SocialPopup.Show();
        // The toggles are drawn, and the token sent, each time this tab comes up.
        ShowPush();
    }

    private void ShowAccount()
    {
        providers.Show();
        LogOutButton.Interactable = MainManager.Platform.isConnectedAuth();
    }

    /// <summary>The server learns the daytime switch alone, by the token.</summary>
    private void ShowPush()
    {
        Notify.SetSilently(Ui_AgreementPopup.IsDayPush());
        NightNotify.SetSilently(Ui_AgreementPopup.IsNightPush());
        NightNotify.Interactable = Ui_AgreementPopup.IsDayPush();
        MainManager.Network.REQ_UpdatePushToken();
    }

    /// <summary>
    /// A null key hides its line of the note, so a click on one switch doesn't speak of the other.
    /// </summary>
    private void Confirm(string? dayKey, string? nightKey)
    {
        foreach (var (label, key) in ((Label, string?)[])[(pushMessage, dayKey), (nightPushMessage, nightKey)])
        {
            label.Node.IsOn = key != null;
            if (key != null)
                label.Text = MainManager.Localization.GetUILocalizedValue(key, label);
        }
        // The invariant culture keeps the Gregorian year; a Thai device would otherwise write one
        // 543 higher.
        agreementDate.Text = $"[{Clock.Local.ToString("yyyy.MM.dd", CultureInfo.InvariantCulture)}]";
        MessagePopup.IsOn = true;
        // The click handlers leave the saving of their changes to this step.
        Preferences.Save();
    }
}
