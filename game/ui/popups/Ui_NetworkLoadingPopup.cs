namespace LateInnings;

/// <summary>Keeps the player from touching anything while a request is under way, and shows it when that takes long.</summary>
public class Ui_NetworkLoadingPopup : UIPopup
{
    public void ClosePopup() { }
}
