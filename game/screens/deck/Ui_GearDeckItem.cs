/*
 * Offers the members of a gear list item: the setters do nothing, SetGear neither fills Gear nor
 * keeps the callback, and the queries answer 0 or false.
 */
namespace LateInnings;

/// <summary>A piece of gear in a list.</summary>
public class Ui_GearDeckItem : UIItem
{
    public GearInfo? Gear;
    public float expDirectionSpeed = 1;

    public void SetGear(GearInfo gear, Action<Ui_GearDeckItem>? callback = null) { }

    public void SetNotFoundGear(GearInfo gear) { }

    public long GetGearDeckItemID(int preset) => 0;

    public void SetExpDirection(int start, int end) { }

    public void StartEXPDirection() { }

    public void DisableAnimator() { }

    public void DisableAnimatorInit() { }

    public bool isUpgradeAble() => false;
}
