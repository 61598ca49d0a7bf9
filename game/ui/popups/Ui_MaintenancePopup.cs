namespace LateInnings;

/// <summary>The servers are closed, and until when. Comes with the program: nothing else may be here yet.</summary>
public class Ui_MaintenancePopup : UIPopup
{
    public Label TitleText = null!;
    public Label Message = null!;
    public Label DiscordButtonText = null!;
    public Label OkButtonText = null!;

    /// <summary>False when the notice can't be shown.</summary>
    public static bool Notify(string title, string message)
    {
        if (MainManager.Popup.OpenPopup<Ui_MaintenancePopup>() is not { } popup)
            return false;
        popup.TitleText.Text = title.ToUpperInvariant();
        popup.Message.Text = message;
        popup.DiscordButtonText.Text = MainManager.Localization.GetLocalizationIncludeBuild("ButtonTxt.Discord");
        popup.OkButtonText.Text = MainManager.Localization.GetLocalizationIncludeBuild("ButtonTxt.Ok");
        return true;
    }

    /// <summary>It stays: behind it nothing goes on.</summary>
    public override void CloseUI() { }

    public void OnClickDiscordButton() => Ui_WebViewPopup.OpenOutside(GameConfig.CommunityURL, "ButtonTxt.Discord");

    public void OnClickOkButton() => MainManager.RestartGame();
}
