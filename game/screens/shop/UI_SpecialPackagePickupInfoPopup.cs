namespace LateInnings;

/// <summary>What can be in a pick-up package.</summary>
public class UI_SpecialPackagePickupInfoPopup : UIPopup
{
    public void CloseUIEx() { }
}
