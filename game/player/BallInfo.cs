namespace LateInnings;

/// <summary>A kind of balls and how many of them the player has.</summary>
public class BallInfo
{
    public BallBaseData? ballBaseData;
    public BallAbilityBaseData? AType_Ability;
    public BallAbilityBaseData? BType_Ability;
    public BallAbilityBaseData? CType_Ability;
    public BallAbilityLevelData? AType_AbilityEffect;
    public BallAbilityLevelData? BType_AbilityEffect;
    public BallAbilityLevelData? CType_AbilityEffect;
    public int BallHaveCount;
    public bool isEquip;

    public BallInfo(int ballIndex) => ballBaseData = MainManager.Database.LoadBallBaseData(ballIndex);

    public bool isDisplay => ballBaseData is { Display: not 0 };

    public void SetHaveBallCount(int count) => BallHaveCount = count;

    public void AddHaveBallCount(int count) => BallHaveCount += count;

    public void SetIsEquipBall(bool equip) => isEquip = equip;

    public int GetHaveBallCount() => BallHaveCount;

    public int GetBallIndex() => ballBaseData?.Idx ?? 0;

    public bool GetIsEquip() => isEquip;

    public string GetBallNameID() => ballBaseData?.NameId ?? "";

    public string GetBallDescID() => ballBaseData?.DescId ?? "";

    public string GetBallIconTag() => ballBaseData?.IconTag ?? "";

    public string GetBallTextureTag() => ballBaseData?.TextureTag ?? "";

    public Sprite? GetBallSprite() => null;

    public BallAbilityBaseData? GetATypeAbilityData() => null;

    public BallAbilityBaseData? GetBTypeAbilityData() => null;

    public BallAbilityBaseData? GetCTypeAbilityData() => null;

    public short GetATypeAbilityLevel() => 0;

    public short GetBTypeAbilityLevel() => 0;

    public short GetCTypeAbilityLevel() => 0;

    public BallAbilityLevelData? GetATypeAbilityEffectData() => null;

    public BallAbilityLevelData? GetBTypeAbilityEffectData() => null;

    public BallAbilityLevelData? GetCTypeAbilityEffectData() => null;
}
