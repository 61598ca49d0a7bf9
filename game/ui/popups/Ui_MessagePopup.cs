namespace LateInnings;

/// <summary>A message with up to three buttons. A button runs its action only: who asks also closes.</summary>
public partial class Ui_MessagePopup : UIPopup
{
    public Action? closeCallback;
    public bool BackgroundClose = true;
    public bool BackButtonNotUse;

    public enum ButtonSelection { Blue, Green, Red, PayGreen, Yellow }

    public enum ePopupOption { Toggle, MAX }

    public void SetMessagePopup(string title, string desc, ButtonInfo[]? buttons) { }

    public void SetMeesagePopupNoExitButton(string title, string desc, ButtonInfo[]? buttons) { }

    public void SetMessagePopupNonBundle(string title, string desc, ButtonInfo[]? buttons) { }

    public void SetMessagePopupNonBuddleNoExitButton(string title, string desc, ButtonInfo[]? buttons) { }

    public void SetMessagePopupNonBuddleNoExitNoCloseButton(string title, string desc, ButtonInfo[]? buttons) { }

    public void SetMessagePopupNonBundleNoFont(string title, string desc, ButtonInfo[]? buttons) { }

    public void SetCloseEvent(Action? callback) { }

    public void SetPopupOption(ePopupOption option, object[] values) { }

    /// <summary>A button: its text, its colour and what it does.</summary>
    public struct ButtonInfo
    {
        public string buttonName;
        public ButtonSelection SelectButton;
        public Action? ButtonAction;
    }
}
