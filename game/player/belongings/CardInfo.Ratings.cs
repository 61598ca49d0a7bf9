/*
 * Derives the card's ratings from the table row for its index and level, and orders cards by them.
 * Every rating looks the row up anew, so a changed level counts at once, but sorting many cards
 * repeats those lookups. The comparers build on the ratings and fall through to further keys on a
 * tie, to keep the order steady.
 */
namespace LateInnings;

/// <summary>What the card is worth at its level. A card or a level that no table knows is worth nothing.</summary>
public partial class CardInfo
{
    /// <summary>
    /// Null when the card has no player data or the table has no row for this level; the ratings
    /// turn that into 0.
    /// </summary>
    private CardLevelBalanceData? Abilities =>
        playerData is { } card ? MainManager.Database.LoadCardLevelBalance(card.Idx, Level) : null;

    public short GetPayerContactRating() => Abilities?.AbilContact ?? 0;

    public short GetPlayerPowerRating() => Abilities?.AbilPower ?? 0;

    public short GetPlayerVisionRating() => Abilities?.AbilVision ?? 0;

    public short GetPlayerFieldingRating() => Abilities?.AbilFielding ?? 0;

    public short GetPlayerThrowingRating() => Abilities?.AbilThrowing ?? 0;

    public int GetPlayerRunningRating() => Abilities?.AbilSpeed ?? 0;

    /// <summary>
    /// Weights of 30, 30 and 40 percent: contact 60, vision 50 and power 70 give (3300 + 2800) *
    /// 0.01 = 61.
    /// </summary>
    public float GetPlayerOffenseRating() =>
        Abilities is { } row ? ((30 * (row.AbilContact + row.AbilVision)) + (40 * row.AbilPower)) * 0.01f : 0;

    /// <summary>
    /// Fielding counts 50, throwing 40 and speed 10 percent: 80, 60 and 50 give 69.
    /// </summary>
    public float GetPlayerDefenseRating() =>
        Abilities is { } row ? ((50 * row.AbilFielding) + (40 * row.AbilThrowing) + (10 * row.AbilSpeed)) * 0.01f : 0;

    /// <summary>
    /// The six weights add up to 100, so a card with 70 in each ability has an overall of 70.
    /// Changed weights must keep that sum, or the scale shifts.
    /// </summary>
    public float GetHitterOverall() => Abilities is { } row
        ? ((15 * row.AbilVision) + (23 * row.AbilPower) + (14 * row.AbilSpeed) + (18 * row.AbilContact)
            + (18 * row.AbilFielding) + (12 * row.AbilThrowing)) * 0.01f
        : 0;

    /// <summary>
    /// Doesn't use Abilities: GameConfig works it out from the index and the level.
    /// </summary>
    public float GetPitcherOverall() => playerData is { } card ? GameConfig.GetPitcherOverall(card.Idx, Level) : 0;

    /// <summary>Mean of the two best pitches that break.</summary>
    public float GetPitcherBreakingBallRating() => Abilities is { } row
        ? ((short[])[row.AbilCurve, row.AbilSlider, row.AbilSinker, row.AbilChangeup])
            .OrderDescending().Take(2).Sum(static pitch => (float)pitch) * 0.5f
        : 0;

    public float GetPitcherControlRating() => Abilities?.AbilControl ?? 0;

    public float GetPitcherFastBallRating() => Abilities?.AbilFastball ?? 0;

    public float GetPitcherCurveRating() => Abilities?.AbilCurve ?? 0;

    public float GetPitcherSliderRating() => Abilities?.AbilSlider ?? 0;

    public float GetPitcherSinkerRating() => Abilities?.AbilSinker ?? 0;

    public float GetPitcherChangeupRating() => Abilities?.AbilChangeup ?? 0;

    /// <summary>Weakest first.</summary>
    public int CompareByOverall(CardInfo right) => CompareByOverall(this, right);

    /// <summary>Best batter first.</summary>
    public int CompareByHitting(CardInfo right) =>
        CompareByRating(this, right, static card => card.GetPlayerOffenseRating());

    /// <summary>Best fielder first.</summary>
    public int CompareByFielding(CardInfo right) => CompareByFielding(this, right);

    /// <summary>One ability after another, the weaker card first; cards without abilities are all alike.</summary>
    public static int CompareByStat(CardInfo left, CardInfo right)
    {
        if (left.Abilities is not { } mine || right.Abilities is not { } other)
            return 0;
        return Key(mine).CompareTo(Key(other));

        // Tuples compare from left to right, so power decides first and fielding matters only when
        // power is equal. The row's Idx comes last, as a tie-breaker.
        static (short, short, short, short, short, short, int) Key(CardLevelBalanceData row) =>
            (row.AbilPower, row.AbilFielding, row.AbilContact, row.AbilVision, row.AbilSpeed, row.AbilThrowing, row.Idx);
    }

    public static int CompareByOverall(CardInfo left, CardInfo right)
    {
        var order = left.GetHitterOverall().CompareTo(right.GetHitterOverall());
        // Cards with the same overall are ordered by their single abilities.
        return order != 0 ? order : CompareByStat(left, right);
    }

    public static int CompareByFielding(CardInfo left, CardInfo right) =>
        CompareByRating(left, right, static card => card.GetPlayerDefenseRating());

    private static int CompareByRating(CardInfo left, CardInfo right, Func<CardInfo, float> rating)
    {
        // Right stands before left to put the highest first: with ratings of 61 on the left and 55
        // on the right the result is negative, and the left card leads. Ties go to the hitter
        // overall, then to the higher index.
        return Key(right).CompareTo(Key(left));

        (float, float, int) Key(CardInfo card) => (rating(card), card.GetHitterOverall(), card.playerData?.Idx ?? 0);
    }
}
