/*
 * Rates a team in five figures, each summed over the cards that count for it. The public methods
 * supply a formula for one card, and Sum filters by card type, weights by rarity through PointOf
 * and rounds the total. Hitter figures go through SumHitters; Pitching has its own filter and also
 * uses BestPitches.
 */
using Cards = System.Collections.Generic.IEnumerable<(LateInnings.CardBaseData Card, LateInnings.CardLevelBalanceData Level)>;

namespace LateInnings;

/// <summary>What a team is worth: sums over its cards at their levels, in which rare ones count more.</summary>
public static class TeamPower
{
    /// <summary>
    /// Vision 40 and contact 60 on a Rare card give (18 + 33) * 1.2 * 1.5 = 91.8 before rounding.
    /// </summary>
    public static float Accuracy(Cards cards) => SumHitters(
        cards, static (row, rarity) => ((row.AbilVision * 0.45f) + (row.AbilContact * 0.55f)) * rarity * 1.5f);

    public static float Hitting(Cards cards) => SumHitters(cards, static (row, rarity) => rarity * row.AbilPower * 2);

    public static float Defence(Cards cards) => SumHitters(cards, static (row, rarity) =>
        ((row.AbilThrowing * 0.4f) + (row.AbilFielding * 0.5f) + (row.AbilSpeed * 0.1f)) * rarity * 1.5f);

    public static float Running(Cards cards) => SumHitters(cards, static (row, rarity) => rarity * row.AbilSpeed);

    /// <summary>
    /// Control 60 and best pitches 80 on a Common card give 75 * 4 = 300, doubled to 600. The
    /// doubling comes after Sum has rounded, so the result is always even.
    /// </summary>
    public static float Pitching(Cards cards) => 2 * Sum(
        cards,
        static type => type != GameDefine.eCardType.HItter,
        static (row, rarity) => ((row.AbilControl * 25) + (BestPitches(row) * 75)) / 100 * rarity * 4);

    public static float PointOf(GameDefine.eCardRarity rarity) => rarity switch
    {
        GameDefine.eCardRarity.Common => 1,
        GameDefine.eCardRarity.Rare => 1.2f,
        GameDefine.eCardRarity.Epic => 1.4f,
        GameDefine.eCardRarity.Legendary => 1.6f,
        _ => 0,
    };

    /// <summary>Mean of a pitcher's three best pitches.</summary>
    public static float BestPitches(CardLevelBalanceData row) =>
        ((short[])[row.AbilFastball, row.AbilCurve, row.AbilSlider, row.AbilSinker, row.AbilChangeup])
        .OrderDescending().Take(3).Sum(static pitch => (float)pitch) / 3;

    /// <summary>
    /// Excludes pitchers instead of asking for hitters, so a card of type MAX counts here and in
    /// Pitching.
    /// </summary>
    private static float SumHitters(Cards cards, Func<CardLevelBalanceData, float, float> value) =>
        Sum(cards, static type => type != GameDefine.eCardType.Pitcher, value);

    /// <summary>
    /// Rounds once, after adding all cards, so fractions of single cards still add up. No cards
    /// give 0, and an exact half goes to the even number.
    /// </summary>
    private static float Sum(
        Cards cards, Predicate<GameDefine.eCardType> counts, Func<CardLevelBalanceData, float, float> value) => MathF.Round(cards
        .Where(card => counts(card.Card.GetPlayerType()))
        .Aggregate(0f, (sum, card) => sum + value(card.Level, PointOf(card.Card.GetPlayerRarity()))));
}
