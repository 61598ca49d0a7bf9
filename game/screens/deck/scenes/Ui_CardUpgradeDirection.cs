namespace LateInnings;

/// <summary>A card or a piece of gear goes up a level.</summary>
public class Ui_CardUpgradeDirection : UIWindow
{
    public void SetUpgradeCard(CardInfo card) { }

    public void SetUpgradeGearCard(GearInfo gear) { }
}
