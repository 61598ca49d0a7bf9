namespace LateInnings;

/// <summary>The face of a piece of gear.</summary>
public class Ui_GearCard : UIItem
{
    public void SetGearCard(GearInfo gear) { }

    public GearInfo? GetGearInfo() => null;
}
