namespace LateInnings;

/// <summary>The duel of a fielder and a runner.</summary>
public static class SkillParm
{
    public static float Steal_Runner_Weight = 1.1f, Steal_Catcher_Weight = 1, Infield_Range = 0.03f, Outfield_Range = 0.03f;
    public static int PickOff_Pitcher_Value = 1000;
    /// <summary>Whether the last duel was decided by the roll (0), by the fielder's lead (1) or by the runner's (2).</summary>
    public static int VsResultType;
    public const float RunnerHunterPoint = 4, StealMasterPoint = -6, QuickMotionPoint = 2, ThirdStealPoint = 20,
        FatStealPoint = 10, ThinStealPoint = -2, SmallStealPoint = -4, NormalStealPoint = 0, AssistThrow_AddSpeed = 1.25f,
        PowerThrow_AddSpeed = 1.1f, PowerThrow_AddSpeed_BaseTag = 250, AssistOut_AddSpeed_BaseTag = 100, RunnerLeadPoint = -3,
        LaserPickOffPoint = 8, Blocking_Basic_Value = 888, CatcherBlockingPoint = 12, SKILL_TEMP_UP = 200;

    private const int ClearLead = 200, Lead = 100;

    /// <summary>Whether the fielder wins. His roll was drawn before the play: both players of a match know it.</summary>
    public static bool VsResult(float runner, float rWeight, float fielder, float fWeight, int vsFielderRange, int offset)
    {
        var (run, catching) = ((int)(runner * rWeight), (int)(fielder * fWeight));
        var lead = catching - run;
        VsResultType = lead >= ClearLead ? 1 : lead <= -ClearLead ? 2 : 0;
        if (VsResultType != 0)
            return VsResultType == 1;
        if (Math.Abs(lead) >= Lead)
            offset += lead / 10;
        return offset + (100 * catching / Math.Max(catching + run, 1)) > vsFielderRange;
    }

    public static bool CatcherBlocking(int fielder, int offset) => MyMath.GetRand(0, 1500) < fielder + offset;

    /// <summary>How the effect of a skill looks.</summary>
    public static int CheckSkillType(int index) => (SkillIndex)index switch
    {
        SkillIndex.DivingCatch or SkillIndex.JumpCatch or SkillIndex.HomerunSteal or SkillIndex.FieldCommander or
            SkillIndex.PitcherReaction => 1,
        SkillIndex.AcrobaticThrow or SkillIndex.ReverseJumpThrow or SkillIndex.Compatibility2 or
            SkillIndex.CatcherBallBlocking or SkillIndex.CatcherDefender or SkillIndex.PitcherBuntFielding => 2,
        SkillIndex.QuickThrow or SkillIndex.DashThrow or SkillIndex.PowerThrow or SkillIndex.Compatibility or
            SkillIndex.CatcherRunnerHunter or SkillIndex.LaserPickOff => 3,
        (>= SkillIndex.RunnerTheSteal and <= SkillIndex.RunnerStart) or SkillIndex.RunnerRush => 4,
        _ => 0,
    };

    public static int skillResult(int skill) => 0; // each fielder rolls his own

    public static float getSpinThrowRate(int level) => 0.97f + (0.03f * level);

    public static float getJumpingThrowRate(int level) => 0.82f + (0.03f * level);

    public static float getQuickThrowRate(int level) => 1 + (0.04f * level);

    public static float getLaserThrow() => 2500; // the same speed at every level

    public static bool onlyPitcherSkill(int skill) => skill is >= 2100 and < 2200;

    public static bool onlyCatcherSkill(int skill) => skill is >= 2000 and < 2100;

    public static bool onlyFielderSkill(int skill) => skill is >= 1000 and < 2000;
}
