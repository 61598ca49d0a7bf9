namespace LateInnings;

/// <summary>Everything about a piece of gear.</summary>
public class Ui_GearInfoPopup : UIPopup
{
    public void SetGearInfoPopup(GearInfo gear) { }

    public void OpenByProfilePopup(GearInfo gear) { }
}
