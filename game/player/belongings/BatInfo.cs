/*
 * Joins a bat's table row and abilities with the player's count. The getters give 0 or an empty
 * text when the row is unknown.
 */
namespace LateInnings;

/// <summary>A kind of bats and how many of them the player has.</summary>
public class BatInfo : DeckItemInfo<BatAbilityBaseData>
{
    public BatBaseData? batBaseData;
    public int BatHaveCount;

    public BatInfo(int batIndex)
    {
        // Must come before LoadAbilities, which finds the ability types through Row and so through
        // this field.
        batBaseData = MainManager.Database.LoadBatBaseData(batIndex);
        LoadAbilities(MainManager.Database.LoadBatAbilityBaseData);
    }

    protected override DeckItemData? Row => batBaseData;

    public void SetHaveBatCount(int count) => BatHaveCount = count;

    /// <summary>
    /// Changes the count relatively, with no lower limit; SetHaveBatCount replaces it.
    /// </summary>
    public void AddHaveBatCount(int count) => BatHaveCount += count;

    public void SetIsEquipBat(bool equip) => isEquip = equip;

    public int GetHaveBatCount() => BatHaveCount;

    public int GetBatIndex() => batBaseData?.Idx ?? 0;

    public string GetBatNameID() => batBaseData?.NameId ?? "";

    public string GetBatDescID() => batBaseData?.DescId ?? "";

    public string GetBatIconTag() => batBaseData?.IconTag ?? "";

    public Sprite? GetBatSprite() => MainManager.UI.GetAtlas("Bat", GetBatIconTag());
}
