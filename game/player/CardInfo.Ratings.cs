/*
 * Answers questions about a card's strength with constants: the ratings and overalls are 0 for any
 * card, whatever its level or table row. The comparisons likewise return 0, which tells a sort
 * that two cards rank equal.
 */
namespace LateInnings;

public partial class CardInfo
{
    public short GetPayerContactRating() => 0;

    public short GetPlayerPowerRating() => 0;

    public short GetPlayerVisionRating() => 0;

    public short GetPlayerFieldingRating() => 0;

    public short GetPlayerThrowingRating() => 0;

    public int GetPlayerRunningRating() => 0;

    public float GetPlayerOffenseRating() => 0;

    public float GetPlayerDefenseRating() => 0;

    public float GetHitterOverall() => 0;

    public float GetPitcherOverall() => 0;

    public float GetPitcherBreakingBallRating() => 0;

    public float GetPitcherControlRating() => 0;

    public float GetPitcherFastBallRating() => 0;

    public float GetPitcherCurveRating() => 0;

    public float GetPitcherSliderRating() => 0;

    public float GetPitcherSinkerRating() => 0;

    public float GetPitcherChangeupRating() => 0;

    public int CompareByOverall(CardInfo right) => 0;

    public int CompareByHitting(CardInfo right) => 0;

    public int CompareByFielding(CardInfo right) => 0;

    /// <summary>
    /// The static comparisons fit List.Sort as they are. That sort isn't stable, so cards that
    /// compare as 0 may still change places; LINQ's OrderBy keeps their order.
    /// </summary>
    public static int CompareByStat(CardInfo left, CardInfo right) => 0;

    public static int CompareByOverall(CardInfo left, CardInfo right) => 0;

    public static int CompareByFielding(CardInfo left, CardInfo right) => 0;
}
