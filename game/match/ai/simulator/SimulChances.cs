/*
 * Answers the chance questions of a simulated game: whether a runner takes an extra base, and what
 * becomes of steals, pick-offs and bunts. Only the extra base is drawn at random, in up to three
 * steps: whether he tries, whether it is a safe try, and whether he makes it. The bunt cases are
 * worked out from outs, score gap and bases, while the other answers are constants. Nothing is
 * stored between calls.
 */
namespace LateInnings;

/// <summary>Extra bases in a simulated game.</summary>
public static class SimulBaseRunning
{
    /// <summary>
    /// Chances in percent, compared directly with MyMath.Percent().
    /// </summary>
    public const int SAFE_OVERRUN = 40, DANGER_OVERRUN = 7;
    public const float SAFE_OVERRUN_OUT = 0.1f, DANGER_OVERRUN_OUT = 0.4f;

    /// <summary>The answer for a runner who takes one; otherwise it is 0.</summary>
    public const int OneMoreBase = 2;

    /// <summary>
    /// The odds depend on safe alone: about 40 in 100 when it is true and 7 when it is false.
    /// </summary>
    public static int checkGetOneMoreBase(CPlayer runner, CPlayer fielder, bool safe) =>
        MyMath.Percent() < (safe ? SAFE_OVERRUN : DANGER_OVERRUN) ? OneMoreBase : 0;

    public static int checkGetOneMoreBaseSimul(CPlayer runner, CPlayer fielder, FlyCatchType type)
    {
        // An error gives the base at once, without any draw.
        if (type is FlyCatchType.CATCH_ERROR or FlyCatchType.BOUND_ERROR)
            return OneMoreBase;
        // The chance in percent that he tries at all; types not listed get 30.
        var tries = type switch
        {
            FlyCatchType.SideBound => 45,
            FlyCatchType.NormalBound => 25,
            FlyCatchType.FenceBound => 70,
            FlyCatchType.DashBound => 15,
            _ => 30,
        };
        // About 35 tries in 100 are safe ones, so a try succeeds in roughly 0.35 × 40 + 0.65 × 7 =
        // 18.6 percent of cases. A ball off the fence, tried 70 times in 100, thus yields the base
        // about 13 times.
        return MyMath.Percent() < tries ? checkGetOneMoreBase(runner, fielder, MyMath.Percent() < 35) : 0;
    }
}

/// <summary>Steals and pick-offs in a simulated game. There are none, so the answers are fixed.</summary>
public static class SimulSteal
{
    public const float PICKOFF_INVOKE_CONST = 10, PICKOFF_BASIC_INVOKE = 0.3f, PICKOFF_INVOKE_MIN = 0.05f,
        PICKOFF_INVOKE_MAX = 0.5f, PICKOFF_SUCCESS_CONST = 15, PICKOFF_BASIC_SUCCESS = 0.15f, PICKOFF_SUCCESS_MIN = 0.01f,
        PICKOFF_SUCCESS_MAX = 0.3f;

    public static StealResultState getStealResult(CPlayer runner, CPlayer catcher, CPlayer pitcher, CPlayer thirdBase) =>
        StealResultState.Fail;
    public static StealResultState getHomeStealResult() => StealResultState.NONE;
    public static StealResultState getPickOffResult() => StealResultState.NONE;
    public static StealResultState getPickOffResultMyControl() => StealResultState.NONE;
    /// <summary>
    /// Reports success whatever happened, so it can't tell whether a pick-off took place;
    /// getPickOffResult answers that with NONE.
    /// </summary>
    public static StealResultState pickOffSuccess() => StealResultState.Success_Skill;
}

/// <summary>Bunts in a simulated game: it knows when one would fit, but nobody ever lays one down.</summary>
public static class SimulBunt
{
    public const float BUNT_INVOKE_CONSTANT_PITCHERWIN = 30, BUNT_INVOKE_CONSTANT_BATTERWIN = 15, BUNT_SUCCESS_CONSTANT = 30,
        SQUEEZE_BASIC_INVOKE = 0.15f, SACRIFY_BASIC_INVOKE = 0.3f, DRAG_BASIC_INVOKE = 0.1f, SQUEEZE_BASIC_SUCCESS = 0.5f,
        SACRIFY_BASIC_SUCCESS = 0.8f, DRAG_BASIC_SUCCESS = 0.3f, SQUEEZE_MIN = 0.05f, SQUEEZE_MAX = 0.8f, SACRIFY_MIN = 0.3f,
        SACRIFY_MAX = 0.95f, DRAG_MIN = 0.05f, DRAG_MAX = 0.5f;

    /// <summary>
    /// With one out, a gap of -2 and runners on first and third this is true; with the bases full
    /// it is false. The array needs three entries, first base at index 0.
    /// </summary>
    public static bool checkSqueezeBuntCase(int outs, int gap, bool[] bases) =>
        outs <= 1 && Math.Abs(gap) <= 2 && bases[2] && !(bases[0] && bases[1]);

    /// <summary>
    /// A runner on third rules it out, so this and the squeeze never fit the same situation.
    /// </summary>
    public static bool checkSacBuntCase(int outs, int gap, bool[] bases) =>
        outs == 0 && Math.Abs(gap) <= 5 && !bases[2] && (bases[0] || bases[1]);

    /// <summary>
    /// The pattern needs at least three entries, all false; a shorter array or null gives false
    /// instead of an exception.
    /// </summary>
    public static bool checkDragBunt(int gap, bool[] bases) => Math.Abs(gap) <= 5 && bases is [false, false, false, ..];

    // Nobody bunts in a simulated game, whatever the situation would allow.
    public static bool checkBuntInvoke() => false;
    public static bool checkBuntSuccess() => false;
    public static SpecificBuntType getSqueezeResult(int outs, int gap, bool[] bases) => SpecificBuntType.NONE;
    public static SpecificBuntType getSacResult(int outs, int gap, bool[] bases) => SpecificBuntType.NONE;
    public static SpecificBuntType getDragBuntResult(int gap, bool[] bases) => SpecificBuntType.NONE;
    /// <summary>
    /// The three success questions answer with the failure of their own kind, not with NONE.
    /// </summary>
    public static SpecificBuntType getSqueezeSuccessResult() => SpecificBuntType.SQUEEZ_FAIL;
    public static SpecificBuntType getSacSuccessResult() => SpecificBuntType.SAC_FAIL;
    public static SpecificBuntType getDragBuntSuccessResult() => SpecificBuntType.DRAG_FAIL;
}
