namespace LateInnings;

/// <summary>A new season begins.</summary>
public class Ui_SeasonOpenPopup : UIPopup
{
}
