/*
 * Accepts the calls that make, place, update and remove runners, and changes nothing in any of
 * them. The bodies are empty, so no slot, flag or camera differs after a call, and their order has
 * no effect.
 */
namespace LateInnings;

// Making, moving and removing runners.
public partial class runnerManager
{
    public void initInstance(Field field) { }
    public void initRunner_StartInning() { }
    public void initRunner_ChangeInning() { }
    public void checkDestroyRunner() { }
    public void initRunnerEveryPitch() { }
    public void makeHitterRunner(CPlayer player, int order) { }
    /// <summary>
    /// Null tells the caller that no runner was made, so he must check before he uses the result.
    /// </summary>
    public Runner? makeChanceRunner(CPlayer player, int basePosIndex, int order) => null;
    public void destroyRunner(int index) { }
    public void DestroyRunnerExceptHitterRunner() { }
    public void DestroyRunnerHitterRunner() { }
    public void DestroyAllRunner() { }
    public void updateRunner() { }
    public void checkForcedOut() { }
    public void chekcOnRunning() { }
    public void setForceOutRunner(int curBase) { }
    public void setRunnerTransform() { }
    public void setRunnerInitPos() { }
    public void setRunnerStandBy() { }
    public void setRunnerLead() { }
    public void setRunnerCamera(bool battingView) { }
    public void RunnerCameraOff() { }
    public void runnerFullAccell(int dstBase) { }
    public void addRunnerRunStat() { }
}
