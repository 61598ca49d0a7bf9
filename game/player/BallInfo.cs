/*
 * Joins one ball's table row with the rows of its up to three abilities, and keeps the player's
 * count and equipped flag beside them. The constructor does the lookups through
 * MainManager.Database, which must be ready by then; afterwards the getters only read the fields,
 * apart from the sprite, which is asked from the UI atlas at each call. An index without a row
 * leaves ballBaseData null, and the getters then answer 0, an empty text, false or null.
 */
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

    public BallInfo(int ballIndex)
    {
        // The row must be loaded first, because the three level getters called below read it;
        // without it they would answer 0.
        ballBaseData = MainManager.Database.LoadBallBaseData(ballIndex);
        (AType_Ability, AType_AbilityEffect) = Load(ballBaseData?.AbilityTypeA, GetATypeAbilityLevel());
        (BType_Ability, BType_AbilityEffect) = Load(ballBaseData?.AbilityTypeB, GetBTypeAbilityLevel());
        (CType_Ability, CType_AbilityEffect) = Load(ballBaseData?.AbilityTypeC, GetCTypeAbilityLevel());
    }

    /// <summary>
    /// False for a row whose Display is 0 and also when there is no row.
    /// </summary>
    public bool isDisplay => ballBaseData is { Display: not 0 };

    public void SetHaveBallCount(int count) => BallHaveCount = count;

    /// <summary>
    /// Adds to what is there, where SetHaveBallCount replaces it: 3 and then 2 makes 5.
    /// </summary>
    public void AddHaveBallCount(int count) => BallHaveCount += count;

    public void SetIsEquipBall(bool equip) => isEquip = equip;

    public int GetHaveBallCount() => BallHaveCount;

    public int GetBallIndex() => ballBaseData?.Idx ?? 0;

    public bool GetIsEquip() => isEquip;

    public string GetBallNameID() => ballBaseData?.NameId ?? "";

    public string GetBallDescID() => ballBaseData?.DescId ?? "";

    public string GetBallIconTag() => ballBaseData?.IconTag ?? "";

    public string GetBallTextureTag() => ballBaseData?.TextureTag ?? "";

    public Sprite? GetBallSprite() => MainManager.UI.GetAtlas("Ball", GetBallIconTag());

    public BallAbilityBaseData? GetATypeAbilityData() => AType_Ability;

    public BallAbilityBaseData? GetBTypeAbilityData() => BType_Ability;

    public BallAbilityBaseData? GetCTypeAbilityData() => CType_Ability;

    /// <summary>
    /// The level counts only beside a type above 0, so a row with type 0 and level 3 gives 0.
    /// </summary>
    public short GetATypeAbilityLevel() =>
        ballBaseData is { AbilityTypeA: > 0 } row ? row.AbilityTypeALevel : (short)0;

    public short GetBTypeAbilityLevel() =>
        ballBaseData is { AbilityTypeB: > 0 } row ? row.AbilityTypeBLevel : (short)0;

    public short GetCTypeAbilityLevel() =>
        ballBaseData is { AbilityTypeC: > 0 } row ? row.AbilityTypeCLevel : (short)0;

    public BallAbilityLevelData? GetATypeAbilityEffectData() => AType_AbilityEffect;

    public BallAbilityLevelData? GetBTypeAbilityEffectData() => BType_AbilityEffect;

    public BallAbilityLevelData? GetCTypeAbilityEffectData() => CType_AbilityEffect;

    /// <summary>
    /// Finds an ability and its effect at the given level. A type that is null, 0 or below gives a
    /// pair of nulls without a lookup; type 4 at level 2 loads the base row of 4 and the level row
    /// of 4 and 2.
    /// </summary>
    private static (BallAbilityBaseData? Ability, BallAbilityLevelData? Effect) Load(short? type, short level)
    {
        var tables = MainManager.Database;
        return type is > 0 and var known
            ? (tables.LoadBallAbilityBaseData(known), tables.LoadBallAbilityLevelData(known, level))
            : default;
    }
}
