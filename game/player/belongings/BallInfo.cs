/*
 * Joins a ball's table row with its abilities and the effects they have at the ball's ability
 * levels, and keeps the player's count. The constructor loads the row first, since the abilities,
 * levels and effects are found through it. The two Helps properties look through the loaded
 * effects to tell whether the ball is still of use when the gauge doesn't matter or is already
 * slowest.
 */
namespace LateInnings;

/// <summary>A kind of balls and how many of them the player has.</summary>
public class BallInfo : DeckItemInfo<BallAbilityBaseData>
{
    public BallBaseData? ballBaseData;
    public BallAbilityLevelData? AType_AbilityEffect;
    public BallAbilityLevelData? BType_AbilityEffect;
    public BallAbilityLevelData? CType_AbilityEffect;
    public int BallHaveCount;

    public BallInfo(int ballIndex)
    {
        ballBaseData = MainManager.Database.LoadBallBaseData(ballIndex);
        // LoadAbilities reads Row, which is ballBaseData, so the row must be assigned before this
        // call; otherwise the three abilities would stay null.
        LoadAbilities(MainManager.Database.LoadBallAbilityBaseData);
        AType_AbilityEffect = LoadEffect(ballBaseData?.AbilityTypeA, GetATypeAbilityLevel());
        BType_AbilityEffect = LoadEffect(ballBaseData?.AbilityTypeB, GetBTypeAbilityLevel());
        CType_AbilityEffect = LoadEffect(ballBaseData?.AbilityTypeC, GetCTypeAbilityLevel());
    }

    /// <summary>Slowing the gauge, widening its best band and forgiving a miss are all lost on auto pitching.</summary>
    public bool HelpsWithoutGauge => HasEffectBeside(BallEffect.SlowGauge, BallEffect.WidePerfect, BallEffect.NoMiss);

    /// <summary>It does more than slow the gauge.</summary>
    public bool HelpsWithSlowestGauge => HasEffectBeside(BallEffect.SlowGauge);

    protected override DeckItemData? Row => ballBaseData;

    public void SetHaveBallCount(int count) => BallHaveCount = count;

    /// <summary>
    /// Adds to the count without a lower limit, so a negative number takes balls away.
    /// </summary>
    public void AddHaveBallCount(int count) => BallHaveCount += count;

    public void SetIsEquipBall(bool equip) => isEquip = equip;

    public int GetHaveBallCount() => BallHaveCount;

    public int GetBallIndex() => ballBaseData?.Idx ?? 0;

    public string GetBallNameID() => ballBaseData?.NameId ?? "";

    public string GetBallDescID() => ballBaseData?.DescId ?? "";

    public string GetBallIconTag() => ballBaseData?.IconTag ?? "";

    public string GetBallTextureTag() => ballBaseData?.TextureTag ?? "";

    public Sprite? GetBallSprite() => MainManager.UI.GetAtlas("Ball", GetBallIconTag());

    public BallAbilityLevelData? GetATypeAbilityEffectData() => AType_AbilityEffect;

    public BallAbilityLevelData? GetBTypeAbilityEffectData() => BType_AbilityEffect;

    public BallAbilityLevelData? GetCTypeAbilityEffectData() => CType_AbilityEffect;

    /// <summary>
    /// True if at least one effect is outside the given list; empty places are skipped and only
    /// Effect1Id is looked at. A ball with SlowGauge and WidePerfect helps with the slowest gauge,
    /// because WidePerfect isn't in that list, but not without a gauge.
    /// </summary>
    private bool HasEffectBeside(params BallEffect[] effects) => Array.Exists(
        [AType_AbilityEffect, BType_AbilityEffect, CType_AbilityEffect],
        effect => effect is not null && !effects.Contains((BallEffect)effect.Effect1Id));

    /// <summary>
    /// A null or 0 type fails the comparison, so an empty ability place gives null without a table
    /// lookup.
    /// </summary>
    private static BallAbilityLevelData? LoadEffect(short? type, short level) =>
        type > 0 ? MainManager.Database.LoadBallAbilityLevelData(type.Value, level) : null;
}
