/*
 * Holds the pitching numbers in public static fields shared by the whole process, so what one
 * match assigns stays for the next unless it is assigned again. The formulas read them at each
 * call, so a change takes effect on the next pitch. The initial weights of 1 leave the products
 * they enter unchanged.
 */
namespace LateInnings;

/// <summary>What ratings make of a pitch. The weights come with each match.</summary>
public static partial class PitchingMechanism
{
    /// <summary>
    /// The three control thresholds have to rise, because getControlValue tests them in turn and a
    /// lower later one would swallow its band.
    /// </summary>
    public static float BALLSPEED_VALUE = 1, BALLMOVEMENT_VALUE = 1, MIN_NORMAL_CONTROL_VALUE = 26, MIN_GOOD_CONTROL_VALUE = 60,
        MIN_PERFECT_CONTROL_VALUE = 70, PERFECT_GUWEE_RATE = 8, GOOD_GUWEE_RATE = 4, NORMAL_GUWEE_RATE = 2,
        USER_CONTROL_SPEED = 2, RARITY_TIMING_GAB = 0.1f, LEVEL_TIMING_GAB = 0.05f, PRE_BREAK_TIMING_DEFAULT = 0.2f;
    public static float CONTROL_VALUE = 1, GUWEE_VALUE = 1, PERFECT_GUWEE_WEIGHT = 1, GOOD_GUWEE_WEIGHT = 1,
        NORMAL_GUWEE_WEIGHT = 1, FASTBALL_WEIGHT = 1, SLIDER_WEIGHT = 1, CURVE_WEIGHT = 1, CHANGEUP_WEIGHT = 1, SINKER_WEIGHT = 1,
        CURVE_RANGE = 1, SLIDER_RANGE = 1, CHANGEUP_RANGE = 1, FASTBREAK_RANGE = 1, PIN_POINT_RANGE = 1, GOOD_POINT_RANGE = 1,
        NORMAL_POINT_RANGE = 1, GUAGE_VEL_WEIGHT = 1, GUAGE_ACC_WEIGHT = 1, Pitcher_SKill_Active_Weight = 1,
        Pitcher_SKill_Success_Weight = 1, Pitcher_Ball_Type_Weight = 1;
    public static float PRE_BREAK_RATE_Orvane = 0.6f, PRE_BREAK_RATE_COMMON = 0.5f, PRE_BREAK_RATE_RARE = 0.3f,
        PRE_BREAK_RATE_EPIC = 0.15f, PRE_BREAK_RATE_LEGEND = 0, PRE_BREAK_RATE_DEFAULT = 0, PRE_BREAK_RATE_COMMON_1DOWN = 0.55f,
        PRE_BREAK_RATE_COMMON_2DOWN = 0.6f, PRE_BREAK_RATE_COMMON_3DOWN = 0.6f, PRE_BREAK_RATE_RARE_1DOWN = 0.35f,
        PRE_BREAK_RATE_RARE_2DOWN = 0.45f, PRE_BREAK_RATE_RARE_3DOWN = 0.5f, PRE_BREAK_RATE_EPIC_1DOWN = 0.3f,
        PRE_BREAK_RATE_EPIC_2DOWN = 0.4f, PRE_BREAK_RATE_EPIC_3DOWN = 0.5f, PRE_BREAK_RATE_LEGEND_1DOWN = 0.15f,
        PRE_BREAK_RATE_LEGEND_2DOWN = 0.2f, PRE_BREAK_RATE_LEGEND_3DOWN = 0.4f;
    public static float PRE_BREAK_TIMING_Orvane = 0, PRE_BREAK_TIMING_COMMON = 0.1f, PRE_BREAK_TIMING_RARE = 0.2f,
        PRE_BREAK_TIMING_EPIC = 0.4f, PRE_BREAK_TIMING_LEGEND = 0.75f;
    /// <summary>
    /// These start at 0. With both percentages at 0, setMissControl draws no MissBall and no Near,
    /// and shares misses among Down, Up and Far.
    /// </summary>
    public static int USER_MISS_PER, USER_HITBYPITCH_PER, GUAGE_LEVEL;
    /// <summary>
    /// Each array starts with five zeros.
    /// </summary>
    public static int[] saveValue = new int[5], setupValueOver8 = new int[5], setupValue7 = new int[5], setupValue6 = new int[5],
        chaseValueUnder4Point = new int[5], chaseValueOver4Point = new int[5], longReliefValue = new int[5];
}
