namespace LateInnings;

/// <summary>
/// The one message of the game: a title, a text, buttons, and sometimes a box to tick. A button runs its action only: who
/// asks also closes. The next message takes the place of the one that is shown.
/// </summary>
public partial class Ui_MessagePopup : UIPopup
{
    public Label PopupTitle = null!;
    public Label PopupDesc = null!;
    public Button BlueButton = null!;
    public Button GreenButton = null!;
    public Button RedButton = null!;
    public Button PayGreenButton = null!;
    public Button YellowButton = null!;
    /// <summary>Holds the buttons of the present message.</summary>
    public Node ButtonLayout = null!;
    /// <summary>Holds the others, unseen.</summary>
    public Node ButtonObjects = null!;
    public Node PopupOptionObject = null!;
    public Toggle PopupOptionToggle = null!;
    public Label PopupOptionToggleText = null!;
    public Node ExitButton = null!;

    /// <summary>A touch beside the message closes it.</summary>
    public bool BackgroundClose = true;
    /// <summary>Nothing closes it: only the next message, or the way its button leads.</summary>
    public bool BackButtonNotUse;
    /// <summary>Runs once, when this message is closed.</summary>
    public Action? closeCallback;

    private int messageNumber;

    public enum ButtonSelection { Blue, Green, Red, PayGreen, Yellow }

    public enum ePopupOption { Toggle, MAX }

    /// <summary>Where the words on the buttons come from.</summary>
    private enum Words { Keys, Given, GivenBeforeFonts }

    private Button[] Buttons => [BlueButton, GreenButton, RedButton, PayGreenButton, YellowButton];

    public void SetMessagePopup(string title, string desc, ButtonInfo[]? buttons) =>
        Fill(title, desc, buttons, Words.Keys, canLeave: true);

    public void SetMeesagePopupNoExitButton(string title, string desc, ButtonInfo[]? buttons) =>
        Fill(title, desc, buttons, Words.Keys, canLeave: false);

    public void SetMessagePopupNonBundle(string title, string desc, ButtonInfo[]? buttons) =>
        Fill(title, desc, buttons, Words.Given, canLeave: true);

    public void SetMessagePopupNonBuddleNoExitButton(string title, string desc, ButtonInfo[]? buttons) =>
        Fill(title, desc, buttons, Words.Given, canLeave: false);

    public void SetMessagePopupNonBuddleNoExitNoCloseButton(string title, string desc, ButtonInfo[]? buttons)
    {
        Fill(title, desc, buttons, Words.Given, canLeave: false);
        BackButtonNotUse = true;
    }

    public void SetMessagePopupNonBundleNoFont(string title, string desc, ButtonInfo[]? buttons)
    {
        Fill(title, desc, buttons, Words.GivenBeforeFonts, canLeave: false);
        BackButtonNotUse = true;
    }

    public void SetCloseEvent(Action? callback) => closeCallback = callback;

    /// <summary>Adds a box to tick: the key of its text, and whether it is ticked.</summary>
    public void SetPopupOption(ePopupOption option, object[] values)
    {
        PopupOptionObject.IsOn = true;
        PopupOptionToggle.Node.IsOn = option == ePopupOption.Toggle;
        if (option != ePopupOption.Toggle)
            return;
        PopupOptionToggleText.Text =
            MainManager.Localization.GetUILocalizedValue(Convert.ToString(values[0]) ?? "", PopupOptionToggleText);
        PopupOptionToggle.IsOn = Convert.ToBoolean(values[1]);
    }

    public override void Open()
    {
        base.Open();
        messageNumber++;
        closeCallback = null;
        BackButtonNotUse = false;
        foreach (var button in Buttons)
            button.Node.SetParent(ButtonObjects, KeepPlace.Reset);
        ButtonObjects.IsOn = false;
    }

    public override void CloseUI()
    {
        if (BackButtonNotUse)
            return;
        var callback = closeCallback;
        closeCallback = null;
        callback?.Invoke();
        base.CloseUI();
    }

    /// <summary>The player touched beside the message.</summary>
    public void CloseMeesagePopup()
    {
        if (BackgroundClose)
            CloseUI();
    }

    private void Fill(string title, string desc, ButtonInfo[]? buttons, Words words, bool canLeave)
    {
        // One line alone is the headline.
        (PopupTitle.Text, PopupDesc.Text) = title == "" ? (desc, "") : (title, desc);
        if (words != Words.GivenBeforeFonts)
        {
            MainManager.Localization.SetFont(PopupTitle);
            MainManager.Localization.SetFont(PopupDesc);
        }
        PopupDesc.Node.IsOn = PopupDesc.Text != "";
        PopupOptionObject.IsOn = false;
        ExitButton.IsOn = BackgroundClose = canLeave;
        ButtonLayout.IsOn = buttons is { Length: > 0 };
        foreach (var button in buttons ?? [])
            Place(button, words);
    }

    private void Place(ButtonInfo info, Words words)
    {
        if (info.SelectButton is < ButtonSelection.Blue or > ButtonSelection.Yellow)
            return;
        var button = Buttons[(int)info.SelectButton];
        button.Node.SetParent(ButtonLayout, KeepPlace.Reset);
        button.Node.MoveToFront();
        var label = button.Node.Find<Label>()!;

        // A price is a finished text always.
        label.Text = words == Words.Keys && info.SelectButton != ButtonSelection.PayGreen
            ? MainManager.Localization.GetUILocalizedValue(info.buttonName, label)
            : info.buttonName;
        if (words == Words.Given)
            MainManager.Localization.SetFont(label);
        button.Clicked.Clear();
        if (info.ButtonAction is { } action)
            button.Clicked.Add(action, owner: this);
    }

    /// <summary>A button: its text or the key of it, its colour and what it does.</summary>
    public record struct ButtonInfo(string buttonName, ButtonSelection SelectButton, Action? ButtonAction);
}
