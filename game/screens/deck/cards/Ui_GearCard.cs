/*
 * Draws a piece of gear: background, frame and picture, with sprites chosen by its rarity.
 * SetGearCard stores the gear and undoes gray, dark and empty frame, so the methods that set these
 * looks must run after it.
 */
namespace LateInnings;

/// <summary>The face of a piece of gear.</summary>
public class Ui_GearCard : UIItem
{
    public Image RarityBG = null!;
    public Image RarityBorder = null!;
    public Image RarityBorder_Empty = null!;
    public Image GearImage = null!;
    public Material? GrayScaleMaterial;

    private GearInfo? gearInfo;

    /// <summary>
    /// The enum's default when there is no gear or it has no table row.
    /// </summary>
    private GameDefine.eCardRarity Rarity => gearInfo?.GearData?.GetGearRarity() ?? default;

    public void SetGearCard(GearInfo? gear)
    {
        if (gear is null)
            return;
        gearInfo = gear;
        RarityBG.Sprite = GameConfig.GetSpriteCardRarityBG(Rarity);
        RarityBorder.Sprite = GameConfig.GetSpriteCardRarityBorder(Rarity);
        GearImage.Sprite = gear.GetGearSprite();
        SetMaterial(null);
        Tint(Color.White);
        ShowBorderEmpty(false);
    }

    public void SetGear_TrophyRoadReward(GearInfo? gear)
    {
        if (gear is null)
            return;
        SetGearCard(gear);
        // Must come last, as SetGearCard puts the normal frame back.
        ShowBorderEmpty(true);
    }

    public void ShowBorderEmpty(bool view)
    {
        RarityBorder_Empty.Sprite = GameConfig.GetSpriteCardRarityBorderEmpty(Rarity);
        RarityBorder_Empty.Node.IsOn = view;
        RarityBorder.Node.IsOn = !view;
    }

    public void SetNotFoundGearCard() => SetMaterial(GrayScaleMaterial);

    public void SetDarkCard() => Tint(Ui_PlayerCard.Dark);

    public GearInfo? GetGearInfo() => gearInfo;

    /// <summary>
    /// 0 without gear, which CardLevelBar.CanRise takes as unable to rise.
    /// </summary>
    public int GetLevelUpNeedCard() => gearInfo?.GetGearLevelupNeedExp() ?? 0;

    private void SetMaterial(Material? material) => RarityBG.Material = RarityBorder.Material = GearImage.Material = material;

    /// <summary>
    /// RarityBorder keeps its colour; only the empty frame is tinted.
    /// </summary>
    private void Tint(Color color) => RarityBG.Color = RarityBorder_Empty.Color = GearImage.Color = color;
}
