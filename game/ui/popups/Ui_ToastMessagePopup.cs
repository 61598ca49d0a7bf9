namespace LateInnings;

/// <summary>A line that goes away by itself.</summary>
public class Ui_ToastMessagePopup : UIPopup
{
    public Label? MessageText;

    public void SetTextMessage(string key) { }

    public void SetTextMessageNoTable(string text) { }
}
