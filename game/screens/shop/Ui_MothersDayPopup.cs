namespace LateInnings;

/// <summary>Tells of the holiday's event.</summary>
public class Ui_MothersDayPopup : UIPopup
{
}
