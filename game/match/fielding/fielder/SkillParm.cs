namespace LateInnings;

/// <summary>The duel of a fielder and a runner.</summary>
public static class SkillParm
{
    public static float Steal_Runner_Weight = 1.1f, Steal_Catcher_Weight = 1, Infield_Range = 0.03f, Outfield_Range = 0.03f;
    public static int PickOff_Pitcher_Value = 1000, VsResultType;
    public const float RunnerHunterPoint = 4, StealMasterPoint = -6, QuickMotionPoint = 2, ThirdStealPoint = 20,
        FatStealPoint = 10, ThinStealPoint = -2, SmallStealPoint = -4, NormalStealPoint = 0, AssistThrow_AddSpeed = 1.25f,
        PowerThrow_AddSpeed = 1.1f, PowerThrow_AddSpeed_BaseTag = 250, AssistOut_AddSpeed_BaseTag = 100, RunnerLeadPoint = -3,
        LaserPickOffPoint = 8, Blocking_Basic_Value = 888, CatcherBlockingPoint = 12, SKILL_TEMP_UP = 200;

    public static bool VsResult(
        float runner, float rWeight, float fielder, float fWeight, int vsFielderRange, int offset) => false;
    public static bool CatcherBlocking(int fielder, int offset) => false;
    public static int CheckSkillType(int index) => 0;
}
