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

    public BatInfo(int batIndex) => batBaseData = MainManager.Database.LoadBatBaseData(batIndex);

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

    public Sprite? GetBatSprite() => null;

    public BatAbilityBaseData? GetATypeAbilityData() => null;

    public BatAbilityBaseData? GetBTypeAbilityData() => null;

    public BatAbilityBaseData? GetCTypeAbilityData() => null;

    public short GetATypeAbilityLevel() => 0;

    public short GetBTypeAbilityLevel() => 0;

    public short GetCTypeAbilityLevel() => 0;
}
