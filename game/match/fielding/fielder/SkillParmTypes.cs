/*
 * Names outcomes of skills and duels; an offensive win is 1 in VsResult but 0 in VsSkillResult.
 */
namespace LateInnings;

public enum SkillCheck { Active, Success, Parm3, Parm4 }

public enum VsResult { None, OffenseWin, DefenseWin }

public enum VsSkillResult { OffensWin, DefenseWin }

public enum FieldSkillUse { Init, Active, Success, Fail }
