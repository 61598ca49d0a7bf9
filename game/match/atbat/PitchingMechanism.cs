/*
 * Gathers the tuning numbers for pitching in writable static fields and sorts pitches into their
 * five families. getBallType does that sorting from the pitch's number alone and reads none of the
 * fields. The other methods answer with a constant that doesn't depend on their arguments or on
 * the weights, so changing a weight here doesn't change their results.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>What ratings make of a pitch. The weights come with each match.</summary>
public static class PitchingMechanism
{
    /// <summary>
    /// Static and writable: a new value holds for every later reader in the process, not for one
    /// pitcher or match.
    /// </summary>
    public static float BALLSPEED_VALUE = 1, BALLMOVEMENT_VALUE = 1, MIN_NORMAL_CONTROL_VALUE = 26, MIN_GOOD_CONTROL_VALUE = 60,
        MIN_PERFECT_CONTROL_VALUE = 70, PERFECT_GUWEE_RATE = 8, GOOD_GUWEE_RATE = 4, NORMAL_GUWEE_RATE = 2,
        USER_CONTROL_SPEED = 2, RARITY_TIMING_GAB = 0.1f, LEVEL_TIMING_GAB = 0.05f, PRE_BREAK_TIMING_DEFAULT = 0.2f;
    public static float CONTROL_VALUE = 1, GUWEE_VALUE = 1, PERFECT_GUWEE_WEIGHT = 1, GOOD_GUWEE_WEIGHT = 1,
        NORMAL_GUWEE_WEIGHT = 1, FASTBALL_WEIGHT = 1, SLIDER_WEIGHT = 1, CURVE_WEIGHT = 1, CHANGEUP_WEIGHT = 1, SINKER_WEIGHT = 1,
        CURVE_RANGE = 1, SLIDER_RANGE = 1, CHANGEUP_RANGE = 1, FASTBREAK_RANGE = 1, PIN_POINT_RANGE = 1, GOOD_POINT_RANGE = 1,
        NORMAL_POINT_RANGE = 1, GUAGE_VEL_WEIGHT = 1, GUAGE_ACC_WEIGHT = 1, Pitcher_SKill_Active_Weight = 1,
        Pitcher_SKill_Success_Weight = 1, Pitcher_Ball_Type_Weight = 1;
    /// <summary>
    /// Rates fall with rarity, from 0.5 for COMMON to 0 for LEGEND. Within a rarity they never fall
    /// on the way to 3DOWN: EPIC goes 0.15, 0.3, 0.4, 0.5.
    /// </summary>
    public static float PRE_BREAK_RATE_Orvane = 0.6f, PRE_BREAK_RATE_COMMON = 0.5f, PRE_BREAK_RATE_RARE = 0.3f,
        PRE_BREAK_RATE_EPIC = 0.15f, PRE_BREAK_RATE_LEGEND = 0, PRE_BREAK_RATE_DEFAULT = 0, PRE_BREAK_RATE_COMMON_1DOWN = 0.55f,
        PRE_BREAK_RATE_COMMON_2DOWN = 0.6f, PRE_BREAK_RATE_COMMON_3DOWN = 0.6f, PRE_BREAK_RATE_RARE_1DOWN = 0.35f,
        PRE_BREAK_RATE_RARE_2DOWN = 0.45f, PRE_BREAK_RATE_RARE_3DOWN = 0.5f, PRE_BREAK_RATE_EPIC_1DOWN = 0.3f,
        PRE_BREAK_RATE_EPIC_2DOWN = 0.4f, PRE_BREAK_RATE_EPIC_3DOWN = 0.5f, PRE_BREAK_RATE_LEGEND_1DOWN = 0.15f,
        PRE_BREAK_RATE_LEGEND_2DOWN = 0.2f, PRE_BREAK_RATE_LEGEND_3DOWN = 0.4f;
    /// <summary>
    /// Runs the other way from the base rates, rising from 0.1 for COMMON to 0.75 for LEGEND.
    /// </summary>
    public static float PRE_BREAK_TIMING_Orvane = 0, PRE_BREAK_TIMING_COMMON = 0.1f, PRE_BREAK_TIMING_RARE = 0.2f,
        PRE_BREAK_TIMING_EPIC = 0.4f, PRE_BREAK_TIMING_LEGEND = 0.75f;
    public static int USER_MISS_PER, USER_HITBYPITCH_PER, GUAGE_LEVEL;
    /// <summary>
    /// Five entries each, all zero until they are filled; an index above 4 throws.
    /// </summary>
    public static int[] saveValue = new int[5], setupValueOver8 = new int[5], setupValue7 = new int[5], setupValue6 = new int[5],
        chaseValueUnder4Point = new int[5], chaseValueOver4Point = new int[5], longReliefValue = new int[5];

    /// <summary>
    /// The ranges follow the declaration order of PitchingArsenal, so a pitch inserted between two
    /// bounds joins that family. KNUCKLE_CURVE is 8 and closes the CURVE range, 4 to 8, while
    /// KNUCKLE is 13 and closes CHANGEUP, 9 to 13. Numbers that fit no arm, NONE and undefined ones
    /// among them, count as FASTBALL.
    /// </summary>
    public static PitchType getBallType(int arsenal) => (PitchingArsenal)arsenal switch
    {
        PitchingArsenal.TWOSEAM or (>= PitchingArsenal.FORK and <= PitchingArsenal.HARD_SINKER) => PitchType.SINKER,
        >= PitchingArsenal.CURVE and <= PitchingArsenal.KNUCKLE_CURVE => PitchType.CURVE,
        >= PitchingArsenal.CHANGEUP and <= PitchingArsenal.KNUCKLE => PitchType.CHANGEUP,
        >= PitchingArsenal.SLIDER and <= PitchingArsenal.FRISBEE => PitchType.SLIDER,
        _ => PitchType.FASTBALL,
    };

    public static PitchingArsenal getSelecteBallByRandom(CPlayer pitcher) => default;
    public static PitchingArsenal getSelecteBallByBreakingBall(CPlayer pitcher, int fastballPercent) => default;
    public static PitchingArsenal getSelecteBallMostPowerful(CPlayer pitcher, int bBreakOnly) => default;
    public static bool pitchStrike(
        int ball, int strike, bool bFastball, int battingValue, int pitchingValue, bool bSimul) => false;
    public static Vector2 getCourse(
        UserControlValue conValue, float henkaX, float henkaY, bool bStrike, bool bMustLowControl, bool bNormalHard) => default;
    public static bool getMiss(int guwee, FatigueStep fatigue) => false;
    /// <summary>
    /// The zero value of UserControlValue is Perfect, so default reads as the best release and not
    /// as "unset".
    /// </summary>
    public static UserControlValue getControlValue(float value) => default;
    public static int GetFinalGuwee(int guwee, ControlValue controlValue) => 0;
    public static int GetBallSpeed(Pitcher pitcher, int selectBall, int addSpeed) => 0;
    public static float GetBallMovemnet(Pitcher pitcher, int selectBall) => 0;
    /// <summary>
    /// Here default is PinPoint, again the best value of its enum.
    /// </summary>
    public static ControlValue getTargetValue(float x, float y) => default;
    public static StatusValueAutoPitching GetAutoPitchingValue(
        StatusValueAutoPitching[] value, int index, int remainder) => null!;
    public static StatusValueControl GetPitchingControlValue(StatusValueControl[] value, int index, int remainder) => null!;

    public static PitchingArsenal getSelectedBall(CPlayer pitcher, int ball, int strike, bool lastFastball) => default;
    public static int getTypeValue(CPlayer pPitcher, PitchType type) => -1;
    public static PitchingArsenal getPitchType(CPlayer pPitcher, PitchType type) => default;
    public static int GetPitcherPower(ControlValue value, int guwee) => 0;
    public static int reductionByFatigue(int value, FatigueStep fatigue) => 0;
}
