/*
 * Joins the face of a piece of gear and its level bar into one list entry. SetGear stores the
 * gear, fills both parts and clears the lock; SetNotFoundGear then grays that same gear and may
 * lock it, and a locked item ignores taps.
 */
namespace LateInnings;

/// <summary>A piece of gear in a list. Gear is on its way out, so it never shows an arrow.</summary>
public class Ui_GearDeckItem : CardItem
{
    public Ui_GearCard GearCard = null!;

    public GearInfo? Gear;
    public Action<Ui_GearDeckItem>? ClickEvent;

    public void SetGear(GearInfo? gear, Action<Ui_GearDeckItem>? clickEvent = null)
    {
        if (gear is null)
            return;
        (Gear, ClickEvent) = (gear, clickEvent);
        GearCard.SetGearCard(gear);
        LevelObject.Show(gear);
        StadiumOpenObject.IsOn = false;
    }

    public void SetGearEXP(int current, int needed) => LevelObject.ShowExp(current, needed);

    /// <summary>Turns the gear that is shown into one that the player doesn't own.</summary>
    public void SetNotFoundGear()
    {
        // The whole bar goes, level number included; the next SetGear switches it on again.
        LevelObject.Node.IsOn = false;
        GearCard.SetNotFoundGearCard();
        // Without gear the stadium is 0.
        ShowLock(Gear?.GetGearOpenStadium() ?? 0, "Deck.Openatstadium");
    }

    public void ShowRarityBorderEmpty(bool view) => GearCard.ShowBorderEmpty(view);

    /// <summary>
    /// ShowBar switches the bar's node on, so after SetNotFoundGear this would bring the level
    /// number back.
    /// </summary>
    public void HIdeLevelSlider() => LevelObject.ShowBar(false);

    /// <summary>
    /// Hides the bar whichever value is passed.
    /// </summary>
    public void ShowLevelUpAbleObject(bool view) => HIdeLevelSlider();

    public void SetUpgradeArrow(bool view) => LevelObject.ShowArrow(false);

    public override bool isUpgradeAble() =>
        Gear is { } gear && CardLevelBar.CanRise(gear.GearLevel, gear.GearEXP, gear.GetGearLevelupNeedExp());

    public GearInfo? GetGearInfo() => Gear;

    public long GetGearDeckItemID(int preset) => Gear?.GetDeckItemId(preset) ?? 0;

    /// <summary>
    /// Max stands for no gear or no table row.
    /// </summary>
    public GameDefine.eGearPosition GetGearPosition() => Gear?.GearData?.GetGearPosition() ?? GameDefine.eGearPosition.Max;

    public void ShakeGearDeckItem() => Shake(true);

    public void StopGearShakeDeckItem() => Shake(false);

    public void OnClickGearDeckItem()
    {
        if (!StadiumOpenObject.IsOn)
            ClickEvent?.Invoke(this);
    }

    public void OnClickRefundButton() =>
        MainManager.Popup.OpenPopup<Ui_GearRefundPopup>()?.SetGearReFundPopup(Ui_GearRefundPopup.PopupView.List);
}
