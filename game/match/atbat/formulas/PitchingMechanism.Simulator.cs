/*
 * Chooses and weighs pitches by arithmetic, without aiming or flight. getSelectedBall first weighs
 * the fastball against the average breaking ball, then one Pair of families against the other,
 * then the two families within the Pair. The lookups by family find his first pitch of that
 * family, so a second one of the same kind has no influence.
 */
namespace LateInnings;

// For matches that are only reckoned.
public static partial class PitchingMechanism
{
    /// <summary>Rating of his first pitch of a family, -1 without one.</summary>
    public static int getTypeValue(CPlayer pPitcher, PitchType type) =>
        SlotOf(pPitcher, type) is >= 0 and var slot ? pPitcher.getBallValue2(slot) : -1;

    public static PitchingArsenal getPitchType(CPlayer pPitcher, PitchType type) =>
        SlotOf(pPitcher, type) is >= 0 and var slot ? pPitcher.ballType[slot] : PitchingArsenal.FASTBALL;

    /// <summary>
    /// Fixed factors without luck: guwee 500 gives 1500, 1000, 750 or 250 from PinPoint down to
    /// Miss.
    /// </summary>
    public static int GetPitcherPower(ControlValue value, int guwee) => value switch
    {
        ControlValue.PinPoint => guwee * 3,
        ControlValue.BoarderLine => guwee * 2,
        ControlValue.Normal => (int)(guwee * 1.5f),
        ControlValue.Miss => (int)(guwee * 0.5f),
        _ => guwee,
    };

    /// <summary>
    /// The switch binds tighter than the product, so it picks the factor first. 1000 at
    /// STAMINA_VERY_FATIGUE becomes 700.
    /// </summary>
    public static int reductionByFatigue(int value, FatigueStep fatigue) => (int)(value * fatigue switch
    {
        FatigueStep.STAMINA_FATIGUE => 0.85f,
        FatigueStep.STAMINA_VERY_FATIGUE => 0.7f,
        FatigueStep.STAMINA_EXUSTED => 0.6f,
        _ => 1f,
    });

    /// <summary>The next pitch, by what he is good at, the count and his last one.</summary>
    public static PitchingArsenal getSelectedBall(CPlayer pitcher, int ball, int strike, bool lastFastball)
    {
        var fastball = getTypeValue(pitcher, PitchType.FASTBALL);
        var first = new Pair(pitcher, PitchType.SLIDER, PitchType.CHANGEUP);
        var second = new Pair(pitcher, PitchType.CURVE, PitchType.SINKER);
        // Without a breaking ball the average below would divide by zero.
        if (first.Count + second.Count == 0)
            return getPitchType(pitcher, PitchType.FASTBALL);

        var breaking = (first.Sum + second.Sum) / (first.Count + second.Count);
        var wish = (lastFastball ? 0 : 200) + (ball, strike) switch
        {
            (0 or 1 or 2, 2) => -300,
            (0, 1) or (1, 0) or (1, 1) or (2, 1) or (3, 2) => -100,
            (2, 0) or (3, _) => 100,
            _ => 0,
        };
        // With fastball 600, slider 500 and curve 300, breaking is 400. At 0-0 the chance is 800 /
        // 1000 after a breaking ball and 600 / 1000 after a fastball, and at 0-2 after a fastball
        // it is 300 / 1000.
        if (MyMath.PercentF() < (float)(fastball + wish) / (fastball + breaking))
            return getPitchType(pitcher, PitchType.FASTBALL);
        // Averages keep a pair with two families from counting double. An empty pair has average 0
        // and loses.
        var pair = MyMath.PercentF() < first.Average / (first.Average + second.Average) ? first : second;
        return getPitchType(pitcher, pair.Choose());
    }

    /// <summary>
    /// NONE is tested first because getBallType would call it a fastball.
    /// </summary>
    private static int SlotOf(CPlayer pitcher, PitchType type) => Array.FindIndex(
        pitcher.ballType, pitch => pitch != PitchingArsenal.NONE && getBallType((int)pitch) == type);

    /// <summary>Two families of breaking balls, of which a pitcher may have either, both or none.</summary>
    private readonly struct Pair(CPlayer pitcher, PitchType a, PitchType b)
    {
        /// <summary>
        /// The -1 of a missing family becomes 0, so Sign can count families and Sum stays right.
        /// </summary>
        private readonly int valueA = Math.Max(0, getTypeValue(pitcher, a));
        private readonly int valueB = Math.Max(0, getTypeValue(pitcher, b));

        public int Count => Math.Sign(valueA) + Math.Sign(valueB);

        public int Sum => valueA + valueB;

        public float Average => Count == 0 ? 0 : (float)Sum / Count;

        /// <summary>
        /// Values 300 and 100 choose a in 75% of cases. A missing family has no share.
        /// </summary>
        public PitchType Choose() => MyMath.GetRand(0, Sum) < valueA ? a : b;
    }
}
