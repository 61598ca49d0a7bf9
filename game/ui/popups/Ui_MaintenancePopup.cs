namespace LateInnings;

/// <summary>The servers are closed, and until when.</summary>
public class Ui_MaintenancePopup : UIPopup
{
    public Label? TitleText;
    public Label? Message;
    public Label? DiscordButtonText;
    public Label? OkButtonText;

    public static bool Notify(string title, string message) => false;

    public void OnClickDiscordButton() { }

    public void OnClickOkButton() { }
}
