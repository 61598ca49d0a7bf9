/*
 * Joins one bat's table row with the rows of its up to three abilities, and keeps the player's
 * count and equipped flag beside them. The constructor looks the rows up through
 * MainManager.Database, and the getters read them from the fields. Levels are read from the bat's
 * row on demand and pick no further row. An index without a row leaves batBaseData null, and the
 * getters fall back to 0, an empty text, false or null.
 */
namespace LateInnings;

/// <summary>A kind of bats and how many of them the player has.</summary>
public class BatInfo
{
    public BatBaseData? batBaseData;
    public BatAbilityBaseData? AType_Ability;
    public BatAbilityBaseData? BType_Ability;
    public BatAbilityBaseData? CType_Ability;

    public int BatHaveCount;
    public bool isEquip;

    public BatInfo(int batIndex)
    {
        // Comes before the abilities, whose types are taken from this row; a missing row passes
        // null on to Load.
        batBaseData = MainManager.Database.LoadBatBaseData(batIndex);
        AType_Ability = Load(batBaseData?.AbilityTypeA);
        BType_Ability = Load(batBaseData?.AbilityTypeB);
        CType_Ability = Load(batBaseData?.AbilityTypeC);
    }

    public bool isDisplay => batBaseData is { Display: not 0 };

    public void SetHaveBatCount(int count) => BatHaveCount = count;

    public void AddHaveBatCount(int count) => BatHaveCount += count;

    public void SetIsEquipBat(bool equip) => isEquip = equip;

    public int GetHaveBatCount() => BatHaveCount;

    public int GetBatIndex() => batBaseData?.Idx ?? 0;

    public bool GetIsEquip() => isEquip;

    public string GetBatNameID() => batBaseData?.NameId ?? "";

    public string GetBatDescID() => batBaseData?.DescId ?? "";

    public string GetBatIconTag() => batBaseData?.IconTag ?? "";

    public Sprite? GetBatSprite() => MainManager.UI.GetAtlas("Bat", GetBatIconTag());

    public BatAbilityBaseData? GetATypeAbilityData() => AType_Ability;

    public BatAbilityBaseData? GetBTypeAbilityData() => BType_Ability;

    public BatAbilityBaseData? GetCTypeAbilityData() => CType_Ability;

    /// <summary>
    /// A level without a type above 0 is ignored: type 0 with level 2 gives 0.
    /// </summary>
    public short GetATypeAbilityLevel() =>
        batBaseData is { AbilityTypeA: > 0 } row ? row.AbilityTypeALevel : (short)0;

    public short GetBTypeAbilityLevel() =>
        batBaseData is { AbilityTypeB: > 0 } row ? row.AbilityTypeBLevel : (short)0;

    public short GetCTypeAbilityLevel() =>
        batBaseData is { AbilityTypeC: > 0 } row ? row.AbilityTypeCLevel : (short)0;

    /// <summary>
    /// Comparing a null type with 0 is false, so both a missing row and a type of 0 end in null,
    /// and type.Value is read only when it exists.
    /// </summary>
    private static BatAbilityBaseData? Load(short? type) =>
        type > 0 ? MainManager.Database.LoadBatAbilityBaseData(type.Value) : null;
}
