namespace LateInnings;

/// <summary>What a throw to a base came to.</summary>
public enum PickOffState { None, Safe, Out }

/// <summary>Why a throw to a base succeeds or fails.</summary>
public enum PickOffResultState { NONE, Success, Fail, LaserPickOff, LeadDefense, VsSkill }

/// <summary>What a steal came to.</summary>
public enum StealResultState
{
    NONE, Success, Success_Skill, Fail, Fail_Skill, DoubleSteal, VsSkill, VsSkill_RunnerWin, VsSkill_CatcherWin,
    Error = 10, PickOffOut, PickOffLaserOut, PickOffVsOut, PickOffVsSafe
}
