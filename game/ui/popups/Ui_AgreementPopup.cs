/*
 * Collects three ticks and a master tick, and records the consent in two steps. The start button
 * needs the first two ticks; it then shows a dated summary but stores nothing. The agree button
 * there writes the choices to the preferences, calls FirebaseAuthInit and closes. Ticks that
 * follow from other ticks are set through SetQuietly, which also refreshes the two button
 * pictures.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>Asks for consent to the terms, to what is kept about the player, and to reminders. Start-up waits for it.</summary>
public partial class Ui_AgreementPopup : UIPopup
{
    public Toggle toggleAll = null!;
    /// <summary>The terms of service.</summary>
    public Toggle toggleMenu1 = null!;
    /// <summary>The privacy policy.</summary>
    public Toggle toggleMenu2 = null!;
    /// <summary>Reminders.</summary>
    public Toggle toggleMenu3 = null!;
    public Image allButtonImage = null!;
    public Image startButtonImage = null!;
    public Node startButton = null!;
    /// <summary>Tells what was agreed to, and when.</summary>
    public Node agreementMessageBox = null!;
    public Node pushMessage = null!;
    public Node nightPushMessage = null!;
    public Label agreementDate = null!;

    /// <summary>
    /// While false, the toggle handlers do nothing, so a tick set by code can't set off the next.
    /// </summary>
    private bool updateToggle = true;

    /// <summary>
    /// Reminders are optional and don't count here.
    /// </summary>
    private bool CanStart => toggleMenu1.IsOn && toggleMenu2.IsOn;

    public override void Open()
    {
        base.Open();
        startButton.IsOn = true;
        agreementMessageBox.IsOn = false;
    }

    /// <summary>It is asked for once and not needed again.</summary>
    public override void Close()
    {
        base.Close();
        MainManager.Popup.RemovePopup(Node);
        Node.Destroy();
    }

    /// <summary>
    /// A page can only add the tick: with |=, an answer of false leaves one that was already set.
    /// </summary>
    public void OnClickTermsOfServiceButtton() => Ui_WebViewPopup.OpenTermsOfService(agreed => toggleMenu1.IsOn |= agreed);

    public void OnClickPrivacyPolicyButton() => Ui_WebViewPopup.OpenPrivacyPolicy(agreed => toggleMenu2.IsOn |= agreed);

    public void OnClickPushDescButton() => Ui_WebViewPopup.OpenPushDesc(agreed => toggleMenu3.IsOn |= agreed);

    public void OnClickTermButton() => toggleMenu1.IsOn = !toggleMenu1.IsOn;

    public void OnClickPolicyButton() => toggleMenu2.IsOn = !toggleMenu2.IsOn;

    public void OnClickPushButton() => toggleMenu3.IsOn = !toggleMenu3.IsOn;

    /// <summary>Messages at night have no row here: they are chosen in the options.</summary>
    public void OnClickNightPushButton() { }

    public void OnClickAllButton() => toggleAll.IsOn = !toggleAll.IsOn;

    public void OnToggleAllButton()
    {
        if (updateToggle)
            SetQuietly(() => toggleMenu1.IsOn = toggleMenu2.IsOn = toggleMenu3.IsOn = toggleAll.IsOn);
    }

    /// <summary>
    /// Unticking reminders when all are ticked clears toggleAll only; without the guard, its own
    /// handler would then clear the terms and the policy too.
    /// </summary>
    public void OnToggleButton()
    {
        if (updateToggle)
            SetQuietly(() => toggleAll.IsOn = toggleMenu1.IsOn && toggleMenu2.IsOn && toggleMenu3.IsOn);
    }

    public void OnTogglePushButton() => OnToggleButton();

    public void OnToggleNightPushButton()
    {
        if (toggleMenu3.IsOn)
            OnToggleButton();
    }

    public void OnClickStartButton()
    {
        if (!CanStart)
        {
            Ui_MessagePopup.NotifyByKey("PopUp_AgreementAlert_Title", "PopUp_AgreementAlert_Explain");
            return;
        }
        pushMessage.IsOn = toggleMenu3.IsOn;
        // The invariant culture keeps the Gregorian calendar, whatever the machine's language.
        agreementDate.Text = Clock.Local.ToString("[yyyy.MM.dd]", CultureInfo.InvariantCulture);
        agreementMessageBox.IsOn = true;
    }

    public void OnClickAgreeButton()
    {
        Agreement();
        // Stores 0 for a missing tick as well, so an earlier yes is overwritten; the night setting
        // is left as it is.
        SetDayPush(toggleMenu3.IsOn);
        MainManager.Platform.FirebaseAuthInit();
        CloseUI();
    }

    /// <summary>Changes toggles without hearing of it.</summary>
    private void SetQuietly(Action change)
    {
        updateToggle = false;
        change();
        updateToggle = true;
        // Read after the change, so the pictures match the final ticks.
        startButtonImage.Sprite =
            MainManager.UI.GetIncludeSprite(CanStart ? "Ui_Btn_Popup_Pass_include" : "Ui_Btn_Popup_Black_include");
        allButtonImage.Sprite =
            MainManager.UI.GetAtlas("Popup", toggleAll.IsOn ? "Ui_Btn_Ranking_Me_Ef" : "Ui_Btn_Ranking_Normal");
    }
}
