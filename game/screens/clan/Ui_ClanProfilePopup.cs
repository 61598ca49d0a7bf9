namespace LateInnings;

/// <summary>A clan and its members.</summary>
public class Ui_ClanProfilePopup : UIPopup
{
    public void ShowMyClanProfile() { }
}
