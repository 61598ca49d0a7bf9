/*
 * Sorts pitches into families, turns a pitcher's ratings into speed and break, and picks a pitch
 * from his slots. Speed and break share one curve, a sine that rises steeply at first and flattens
 * towards a rating of 200. The pickers treat slot 0 as the fastball and skip empty slots. They end
 * at Fastball when nothing else fits, so a caller gets a pitch even from a pitcher without any.
 */
using static LateInnings.PitchingArsenal;

namespace LateInnings;

// Families, speeds and movements of pitches, and which one to throw.
public static partial class PitchingMechanism
{
    /// <summary>
    /// Past 200 the sine falls again, so a higher rating would then mean less.
    /// </summary>
    private const float RatingToRadians = 0.45f * MathF.PI / 180; // a rating of 200 is a right angle

    /// <summary>
    /// The ranges lean on the numeric order of PitchingArsenal, so a new member must go in the
    /// right place. NONE ends up as FASTBALL, which is why callers test for it first.
    /// </summary>
    public static PitchType getBallType(int arsenal) => (PitchingArsenal)arsenal switch
    {
        TWOSEAM or (>= FORK and <= HARD_SINKER) => PitchType.SINKER,
        >= CURVE and <= KNUCKLE_CURVE => PitchType.CURVE,
        >= CHANGEUP and <= KNUCKLE => PitchType.CHANGEUP,
        >= SLIDER and <= FRISBEE => PitchType.SLIDER,
        _ => PitchType.FASTBALL,
    };

    /// <summary>Speed of a pitch in km/h.</summary>
    public static int GetBallSpeed(Pitcher pitcher, int selectBall, int addSpeed)
    {
        var pitch = (PitchingArsenal)selectBall;
        var (share, growth) = pitch switch
        {
            TWOSEAM or CUT_FAST or HARD_SINKER => (0.98f, 80),
            SFF => (0.96f, 80),
            H_SLIDER => (0.94f, 80),
            CHANGEUP or CIRCLE => (0.93f, 70),
            FORK => (0.91f, 80),
            CURVE or _12_6_CURVE or VULCAN => (0.9f, 70),
            POWER_CURVE => (0.9f, 75),
            KNUCKLE_CURVE => (0.9f, 65),
            PALM => (0.9f, 55),
            SLIDER or FRISBEE or SINKER => (0.9f, 80),
            SLURVE => (0.88f, 80),
            SLOW_CURVE => (0.85f, 60),
            UPSHOOT => (0.85f, 60),
            KNUCKLE => (0.75f, 50),
            _ => (1, 80),
        };
        var rating = pitcher.pPitcher.getBallSpeedValue(pitch);
        // addSpeed helps these fast pitches alone, one rating point for each full 10.
        if (pitch is FASTBALL or TWOSEAM or RISING or H_SLIDER or CUT_FAST or SFF or HARD_SINKER)
            rating += addSpeed / 10;
        // With BALLSPEED_VALUE 1, a plain fastball rated 0 gives 97 and one rated 200 gives (100 +
        // 80) * 0.97 = 174.6, cut to 174.
        return (int)(share * (100 + (growth * MathF.Pow(MathF.Sin(rating * RatingToRadians), 1.1f))) * 0.97f * BALLSPEED_VALUE);
    }

    public static float GetBallMovemnet(Pitcher pitcher, int selectBall)
    {
        // The stored value is ten times the scale of the curve: 2000 becomes 200, which gives the
        // full 90.
        var rating = pitcher.pPitcher.getBallRealValue((PitchingArsenal)selectBall) / 10;
        return MathF.Pow(MathF.Sin(rating * RatingToRadians), 1.2f) * 90 * BALLMOVEMENT_VALUE;
    }

    /// <summary>Any pitch that he has.</summary>
    public static PitchingArsenal getSelecteBallByRandom(CPlayer pitcher) => Pick(pitcher, 0);

    /// <summary>Any pitch but the fastball, or that one so many times of 100.</summary>
    public static PitchingArsenal getSelecteBallByBreakingBall(CPlayer pitcher, int fastballPercent) =>
        MyMath.Percent() < fastballPercent ? Fastball(pitcher) : Pick(pitcher, 1);

    /// <param name="pitcher">Whose best pitch is wanted.</param>
    /// <param name="bBreakOnly">1 leaves out the fastball.</param>
    public static PitchingArsenal getSelecteBallMostPowerful(CPlayer pitcher, int bBreakOnly)
    {
        var (best, value) = (Fastball(pitcher), 0);
        // bBreakOnly serves as the first slot to look at. On equal values the earlier slot wins,
        // and a pitch worth 0 is never taken.
        for (var slot = bBreakOnly; slot < pitcher.ballType.Length; slot++)
        {
            if (pitcher.ballType[slot] != NONE && pitcher.getBallValue2(slot) > value)
                (best, value) = (pitcher.ballType[slot], pitcher.getBallValue2(slot));
        }

        return best;
    }

    private static PitchingArsenal Pick(CPlayer pitcher, int firstSlot)
    {
        var pitches = pitcher.ballType.AsSpan(firstSlot);
        var count = pitches.Length - pitches.Count(NONE);
        if (count == 0)
            return Fastball(pitcher);
        var pick = MyMath.GetRand(0, count);
        foreach (var pitch in pitches)
        {
            // pick counts down on filled slots alone. From FASTBALL, NONE, CURVE the count is 2,
            // and a pick of 1 passes the empty slot and returns CURVE.
            if (pitch != NONE && pick-- == 0)
                return pitch;
        }

        return Fastball(pitcher);
    }

    private static PitchingArsenal Fastball(CPlayer pitcher) => pitcher.ballType[0] is not NONE and var pitch ? pitch : FASTBALL;
}
