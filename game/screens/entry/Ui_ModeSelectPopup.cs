namespace LateInnings;

/// <summary>The ways to play.</summary>
public class Ui_ModeSelectPopup : UIPopup
{
}
