namespace LateInnings;

/// <summary>The usual messages in one line each. All answer false when no message can be shown.</summary>
public partial class Ui_MessagePopup
{
    private const string Ok = "ButtonTxt.Ok";

    /// <summary>Stays until its button leads elsewhere.</summary>
    public static bool Block(string title, string message, string button, Action? yes) =>
        Show(popup => popup.SetMessagePopupNonBuddleNoExitNoCloseButton(title, message, [OfProgram(button, yes)]));

    /// <summary>Has to be confirmed.</summary>
    public static bool Cauction(string title, string message, Action? yes = null) =>
        Show(popup => popup.SetMessagePopupNonBuddleNoExitButton(title, message, [OfProgram(Ok, popup.ThenClose(yes))]));

    public static bool Notify(string title, string message, Action? yes = null) =>
        Show(popup => popup.SetMessagePopupNonBundle(title, message, [OfProgram(Ok, popup.ThenClose(yes))]));

    /// <summary>For before any bundle is open: the program's own texts, and no way past the button.</summary>
    public static bool NotifyIncludeByKey(string title, string message, Action? yes = null)
    {
        var texts = MainManager.Localization;
        return NotifyIncludeByString(texts.GetLocalizationIncludeBuild(title), texts.GetLocalizationIncludeBuild(message), yes);
    }

    public static bool NotifyIncludeByString(string title, string message, Action? yes = null) =>
        Show(popup => popup.SetMessagePopupNonBundleNoFont(title, message, [OfProgram(Ok, popup.ThenClose(yes))]));

    /// <summary>Stays on screen whatever is touched.</summary>
    public static bool NotifyNoCloseByKey(string title, string message, Action? yes = null) =>
        NotifyNoCloseByString(TextOf(title), TextOf(message), yes);

    public static bool NotifyNoCloseByString(string title, string message, Action? yes = null) =>
        Show(popup => popup.SetMessagePopupNonBuddleNoExitNoCloseButton(title, message, [OfProgram(Ok, popup.ThenClose(yes))]));

    public static bool NotifyByKey(string title, string message, Action? yes = null) =>
        NotifyByString(TextOf(title), TextOf(message), yes);

    public static bool NotifyByString(string title, string message, Action? yes = null) => Cauction(title, message, yes);

    public static bool QuestionByKey(string title, string message, Action? yes, Action? no) =>
        QuestionByString(TextOf(title), TextOf(message), yes, no);

    public static bool QuestionByString(string title, string message, Action? yes, Action? no) =>
        Show(popup => popup.SetMessagePopup(title, message,
        [
            new("ButtonTxt.Cancel", ButtonSelection.Red, popup.ThenClose(no)),
            new(Ok, ButtonSelection.Blue, popup.ThenClose(yes)),
        ]));

    /// <summary>Closes the message that is shown.</summary>
    public static void CloseMessage() => MainManager.Popup.ClosePopup<Ui_MessagePopup>();

    private static bool Show(Action<Ui_MessagePopup> fill)
    {
        if (MainManager.Popup.OpenPopup<Ui_MessagePopup>() is not { } popup)
            return false;
        fill(popup);
        return true;
    }

    private static string TextOf(string key) => MainManager.Localization.GetUILocalizedValue(key);

    private static ButtonInfo OfProgram(string key, Action? action) =>
        new(MainManager.Localization.GetLocalizationIncludeBuild(key), ButtonSelection.Blue, action);

    /// <summary>The action, and then the end of this message; one that the action brings up stays.</summary>
    private Action ThenClose(Action? action)
    {
        var number = messageNumber;
        return () =>
        {
            action?.Invoke();
            if (number == messageNumber)
                CloseMessage();
        };
    }
}
