/*
 * Turns ratings into speed, starting delay and acceleration by straight-line formulas, picks the
 * motion for an out, and draws lots for collisions and for a bot's risks. The formulas read the
 * static tuning fields at each call, so a changed weight takes effect with the next one. Delay
 * can't fall below 0.05 and acceleration not below 1, while speed has no limit at either end.
 * Nothing is remembered between calls, but the drawn results differ from call to call.
 */
namespace LateInnings;

/// <summary>What ratings make of a runner. The weights come with each match.</summary>
public static class RunningMechnism
{
    /// <summary>
    /// With these values the delay starts at 0.25 for a rating of 0 and meets its floor of 0.05 at
    /// about 70. Acceleration meets its floor of 1 at about 148.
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
    public static float[,] LEAD_GAB = { { -1, 1 }, { -1.5f, -1.5f }, { 0.8f, -0.8f }, { 0, 0 } };
    public static int[] RunnerDir = [7, 5, 3, 1], RunnerLeadDir = [5, 4, 1, 1], offsetY = [-30, 0, 0, -15];
    public const int TURBO_SUCCESS = 1200, DELAYSTEAL_HAPPEN = 10000, SLIDINGSKILL_HAPPEN = 10000, HOMERUSH_HAPPEN = 2000,
        DPBREAK_HAPPEN = 1000;
    /// <summary>
    /// RunState counts up from 97 by position, so a member put in the middle there shifts all that
    /// follow, and these numbers must shift with it. REVERSE_DELAY, 114 there, has no constant
    /// here.
    /// </summary>
    public const int ADD_SCORE = 97, NOT_EXIST = 98, GO_BENCH = 99, STANDBY = 100, MOVE = 101, WAIT = 102, SLIDING = 103,
        CHECK = 104, RUSH = 105, BLOCKED = 106, DOUBLEPLAY = 107, STEAL = 108, PICKOFF = 109, GOODBYEHIT = 110,
        DO_NOTHING = 111, FIRSTBASE_SAFE = 112, SECOND_THIRD_SAFE = 113; // as in RunState
    public const string _HOLD = "0000_HOLD_", _RUN = "0100_RUN_", _WALK = "0001_WALK_", _SLIDING = "2000_SLIDING_LEG_",
        _HEADSLIDING = "2010_SLIDING_HEAD_", _FIRSTOUT_TYPE1 = "3000_FIRSTBASE_OUT_TYPE2",
        _FIRSTOUT_TYPE2 = "3010_FIRSTBASE_SAFE_TYPE2", _FIRSTSAFT_TYPE1 = "3010_FIRSTBASE_SAFE_TYPE1",
        _FIRSTSAFT_TYPE2 = "3010_FIRSTBASE_SAFE_TYPE2", _SECOND_ARRIVE = "1100_BASEARRIVE_2", _THIRD_ARRIVE = "1100_BASEARRIVE_3";

    /// <summary>
    /// A rating of 100 gives 230 + 0.09 * 100 = 239, so ratings move the speed only a little.
    /// </summary>
    public static float getRunnerSpeed(float speed) => BASIC_SPEED_MINIMUM + (SPEED_INCREASE_RATE * speed);

    public static float getSlidingTagDelay(int slidingLevel) => 0.5f; // no skill shortens it

    /// <summary>Whether a runner who charges the catcher knocks him over.</summary>
    public static bool checkRushSkillSuccess(int rushLevel, int blockLevel)
    {
        // Both men draw from a range that starts 10 below their level and ends 70 above it. Levels
        // 50 and 100 give about 40 to 120 against 90 to 170, so the weaker one can still win where
        // the ranges overlap.
        var block = MyMath.GetRand(blockLevel - 10, blockLevel + 70);
        var rush = MyMath.GetRand(rushLevel - 10, rushLevel + 70);
        Log.Info($"rush {rushLevel} drew {rush}, block {blockLevel} drew {block}");
        // A tie goes to the catcher.
        return block < rush;
    }

    /// <summary>Seconds until he starts.</summary>
    public static float getRunnerDelay(float senseLevel) =>
        MathF.Max(BASIC_DELAY - (DELAY_DECREASE_RATE * senseLevel), 0.05f);

    /// <summary>Steps until he has reached his speed, at a pace of 1.35.</summary>
    public static float getAccelRate(float accelLevel) => MathF.Max(BASIC_ACCEL_RATE_MINIMUM - (0.333f * accelLevel), 1);

    public static float getDistance(float disX, float disY) => MathF.Sqrt((disX * disX) + (disY * disY));

    /// <summary>
    /// Radians from -π to π, measured from the x axis towards y. Atan2 takes y first, and gives 0
    /// when both distances are 0.
    /// </summary>
    public static float getAngle(float disX, float disY) => MathF.Atan2(disY, disX);

    /// <summary>
    /// The first arm that fits wins, so the order counts: first base comes before the general arm
    /// in both pairs, and the skill out before the plain slide at second. The last arm takes home
    /// and any other index. A skill out matters only for a slide into second.
    /// </summary>
    public static RunnerOutMotion getOutMotion(bool forceout, bool sliding, int basePos, bool bSkillOut) =>
        (basePos, sliding) switch
        {
            (FieldParm.FIRSTBASE_INDEX, false) => RunnerOutMotion._FIRSTBASE_RUN_OUT,
            (_, false) => RunnerOutMotion._NORMAL,
            (FieldParm.FIRSTBASE_INDEX, _) => RunnerOutMotion._FIRSTBASE_SLIDING_OUT,
            (FieldParm.SECONDBASE_INDEX, _) when bSkillOut => RunnerOutMotion._SECONDBASE_SKILL_OUT,
            (FieldParm.SECONDBASE_INDEX, _) => RunnerOutMotion._SECONDBASE_SLIDING_OUT,
            (FieldParm.THIRDBASE_INDEX, _) => RunnerOutMotion._THIRDBASE_SLIDING_OUT,
            _ => RunnerOutMotion._HOMEBASE_SLIDING_OUT,
        };

    /// <summary>Whether a bot sends a runner further who stands on this base. From first hardly ever.</summary>
    public static bool CheckBotOneMoreBase(BotOneMoreBase type, int curPos)
    {
        // From first base the type doesn't matter. Elsewhere a type within the range gives 20
        // times its enum value plus 5, so a value of 2 means 45, and a type outside it gives 12.
        // Renumbering BotOneMoreBase would change these odds.
        var chance = curPos == FieldParm.FIRSTBASE_INDEX
            ? 1
            : type is >= BotOneMoreBase.OneMoreBase_20 and <= BotOneMoreBase.OneMoreBase_80 ? (20 * (int)type) + 5 : 12;
        return MyMath.Percent() < chance;
    }

    /// <summary>Whether a bot's runner dashes while this fielder throws elsewhere.</summary>
    /// <param name="bOnBase">Somebody stands on third base.</param>
    public static bool CheckBotInfieldRush(Fielder? fielder, Runner? runner, int curBase, bool bOnBase)
    {
        // Without a thrower or a runner there is nothing to compare, and the bot stays put.
        if (fielder is null || runner is null)
            return false;
        // The speed loses its fraction first, then eight points of lead over the arm make one
        // point of chance: 240 against 80 gives 20. A stronger arm makes the chance negative.
        var chance = ((int)runner.getRunnerSpeed() - fielder.throwingAblil) / 8;
        // The lot is drawn before the base is looked at, so a random number is used up even where
        // no dash is possible. From third he may go whenever the draw allows it, from second only
        // while third is empty.
        return MyMath.Percent() < chance &&
            (curBase == FieldParm.THIRDBASE_INDEX || (curBase == FieldParm.SECONDBASE_INDEX && !bOnBase));
    }
}
