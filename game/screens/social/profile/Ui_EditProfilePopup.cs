namespace LateInnings;

/// <summary>Name, uniform, colours and logo.</summary>
public class Ui_EditProfilePopup : UIPopup
{
}
