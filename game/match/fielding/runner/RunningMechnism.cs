/*
 * Keeps the numbers that tune a runner and answers questions about him with fixed neutral results.
 * Speed, delay, acceleration, distance and angle all come back as 0, the out motion as the enum's
 * zero value, and both bot checks as false. No method reads an argument or a tuning field, so
 * calls have no side effects and may come in any order.
 */
namespace LateInnings;

/// <summary>What ratings make of a runner. The weights come with each match.</summary>
public static class RunningMechnism
{
    /// <summary>
    /// These fields are static and writable, not constants: a new value holds for all runners at
    /// once and stays until something sets it again.
    /// </summary>
    public static float BASIC_DELAY = 0.25f, DELAY_DECREASE_RATE = 0.002857f, BASIC_SPEED_MINIMUM = 230,
        SPEED_INCREASE_RATE = 0.09f, BASIC_ACCEL_RATE_MINIMUM = 50, STEAL_DELAY = 0.2f, STEAL_ACCEL = 40,
        PICKOFF_SAFE_DELAY = 0.5f, PICKOFF_SAFE_SPEED = 250, PICKOFF_OUT_DELAY = 0.7f, PICKOFF_OUT_SPEED = 150,
        OVERRUN_SAFE_LIMIT = -0.35f, OVERRUN_DANGER_LIMIT = -0.7f, OVERRUN_HOMERUSH_LIMIT = -0.9f, RUNNER_BACK_DELAY = 1,
        HITTERRUNNER_DELAY_RATE = 0.25f, DP_Sprint_Weight = 2;
    public static float Runner_SKill_Active_Weight = 1, Runner_SKill_Success_Weight = 1, Runner_Speed_Weight = 1,
        Runner_Delay_Weight = 1, Base_Safe_Range = 1, OneMoreBase_Weight = 1;
    public static int SLIDING_RANGE = 150, RUSH_RANGE = 300, CLOSE_PLAY_RANGE = 80, BASE_ARRIVE_RANGE = 5,
        HEADFIRST_ARRIVE_RANGE = 10, ONEMORE_PRECHECK_RANGE = 300, FORERUNNER_CHECK_RANGE = 500, STEAL_SPEED = 700,
        BUNT_SPEED = 600, DANGEROUS_RUNNING_PER = 30;
    /// <summary>
    /// The arrays are shared too, so writing to one element changes it for whoever reads the array
    /// next.
    /// </summary>
    public static float[,] LEAD_GAB = { { -1, 1 }, { -1.5f, -1.5f }, { 0.8f, -0.8f }, { 0, 0 } };
    public static int[] RunnerDir = [7, 5, 3, 1], RunnerLeadDir = [5, 4, 1, 1], offsetY = [-30, 0, 0, -15];
    public const int TURBO_SUCCESS = 1200, DELAYSTEAL_HAPPEN = 10000, SLIDINGSKILL_HAPPEN = 10000, HOMERUSH_HAPPEN = 2000,
        DPBREAK_HAPPEN = 1000;
    public const string _HOLD = "0000_HOLD_", _RUN = "0100_RUN_", _WALK = "0001_WALK_", _SLIDING = "2000_SLIDING_LEG_",
        _HEADSLIDING = "2010_SLIDING_HEAD_", _FIRSTOUT_TYPE1 = "3000_FIRSTBASE_OUT_TYPE2",
        _FIRSTOUT_TYPE2 = "3010_FIRSTBASE_SAFE_TYPE2", _FIRSTSAFT_TYPE1 = "3010_FIRSTBASE_SAFE_TYPE1",
        _FIRSTSAFT_TYPE2 = "3010_FIRSTBASE_SAFE_TYPE2", _SECOND_ARRIVE = "1100_BASEARRIVE_2", _THIRD_ARRIVE = "1100_BASEARRIVE_3";

    public static float getRunnerSpeed(float speed) => 0;
    public static float getRunnerDelay(float senseLevel) => 0;
    public static float getAccelRate(float accelLevel) => 0;
    public static float getDistance(float disX, float disY) => 0;
    public static float getAngle(float disX, float disY) => 0;
    /// <summary>
    /// The default is whichever member of RunnerOutMotion has the value 0, so renumbering that enum
    /// changes this answer.
    /// </summary>
    public static RunnerOutMotion getOutMotion(bool forceout, bool sliding, int basePos, bool bSkillOut) => default;
    /// <summary>
    /// False, here and in CheckBotInfieldRush, means that the bot leaves his runner where he is.
    /// </summary>
    public static bool CheckBotOneMoreBase(BotOneMoreBase type, int curPos) => false;
    public static bool CheckBotInfieldRush(Fielder fielder, Runner runner, int curBase, bool bOnBase) => false;
}
