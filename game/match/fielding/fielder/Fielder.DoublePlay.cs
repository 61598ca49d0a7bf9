/*
 * Answers the double-play hooks neutrally: the checks say no, the routine ends on its first step,
 * and the two methods that return a throw speed hand back the one they were given, whatever the
 * target.
 */
namespace LateInnings;

// Double plays and outs from the outfield.
public partial class Fielder
{
    public IEnumerator<Wait> doublePlayDelay() { yield break; }
    public void doublePlayFrame() { }
    public bool doublePlaySpecialThrow() => false;
    public bool checkDoublePlayStop() => false;
    public void setDoublePlayStop() { }
    public void checkDpBreak() { }
    public void infieldSprintCheckWhenThrowing(float throwSpeed) { }
    public void checkRunnerSprint1B(float throwSpeed) { }
    public void checkHitterRunnerDoublePlaySprint(float throwSpeed) { }
    public void checkRunnerDPBreakSprint(float throwSpeed) { }
    public float checkRunnerAssitOut(float throwSpeed, int target) => throwSpeed;
    public float checkUnderbaseCase(float throwSpeed, int target) => throwSpeed;
}
