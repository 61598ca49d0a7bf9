/*
 * Holds the batting numbers in public static fields, so the whole process shares one set. A value
 * assigned for one match stays until something assigns it again, and the initialisers hold before
 * that.
 */
namespace LateInnings;

/// <summary>What ratings make of a swing. The weights come with each match.</summary>
public static partial class BattingMechanism
{
    public static float PERFECT_TIMING = 0.925f, TIMING_GAB = 0.025f, BALL_HIT_NERF = 0.7f, YOFFSET_BALL_HIT = 3,
        PowerBattingSize = 0.6f, PERFECT_CONTACT_COEF = 0.05f, GOOD_CONTACT_COEF = 0.15f, NORMAL_CONTACT_COEF = 0.4f,
        BAT_SIZEX = 75, BAT_SIZEY = 30, Bat_Init_Rate = 1, TUTO_BAT_SIZEX = 300, TUTO_BAT_SIZEY = 100, CONTACT_AUTO_RATE = 1,
        CONTACT_USERBOT_RATE = 2, TIMING_AUTO_RATE = 1, TIMING_USERBOT_RATE = 2, POWER_RATE = 1.5f, MIN_POWER = 20,
        RARITY_1_GRADE = 0.96f, RARITY_2_GRADE = 0.93f, RARITY_3_GRADE = 0.9f;
    /// <summary>
    /// A const is copied into the code that uses it, so unlike its neighbours it cannot be set per
    /// match.
    /// </summary>
    public const float _ONTIMING_HIT_DELAY = 0.033f;
    public static float EYE_VALUE = 1, CONTACT_VALUE = 1, POWER_VALUE = 1, EXIT_VEOCITY_VALUE = 1, SWEET_SPOT_VALUE = 1,
        BatExitVelocityWeight = 1, BatOppositeHitWeight = 1, BatPullHitWeight = 1, BatLaunchAngleWeight = 1, BatTimingWeight = 1,
        BatSweetSpotWeight = 1, Batter_SKill_Active_Weight = 1, Batter_SKill_Success_Weight = 1;
    /// <summary>
    /// TANDO_RANGE has no initialiser and is 0 until something assigns it.
    /// </summary>
    public static int PowerBattingIncrease = 20, BABIB_SIN = 30, WRIST_USE = 25, SAC_BUNT_SUCCESS = 90, DRAG_BUNT_SUCCESS = 55,
        SQUEEZ_BUNT_SUCCESS = 100, SAC_BUNT_FOUL = 20, DRAG_BUNT_FOUL = 35, TANDO_RANGE;
}
