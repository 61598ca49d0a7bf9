namespace LateInnings;

// Outs and safes at a base.
public partial class Runner
{
    public void setForceOut() { }
    public void setRunnerCrushFail(bool bBlockCase) { }
    public void setDoublePlayStopOn() { }
    public void runnerGroundOut() { }
    public void setRunnerBench(bool forceOut, bool slidingOut, bool bMotionAble, bool skillOut) { }
    public void setBench(RunState nextState, RunnerOutMotion motion, float time) { }

    public bool checkForcedOut() => true;
    public bool checkForceBackOut() => true;
    public bool checkRunnerOut() => true;
    public bool checkBaseRange(float x, float baseX, bool slide) => true;
    public bool runnerTagWait() => true;
    public void forceoutState() { }
    public IEnumerator<Wait> runnerForceOutWait(int destPos, bool bLocalOutCon) { yield break; }
    public IEnumerator<Wait> checkHitProcess() { yield break; }
    public void setArriveBase(bool afterSliding) { }
    public void checkBaseHit() { }
    public void addHitState() { }
    public void checkBaseHitButOut() { }
    public void setAddScore() { }
    public void slidingFrame(bool doublePlay) { }
    public void rushFrame() { }
    public void blockFrame() { }
    public void benchFrame() { }
    public void addScoreFrame() { }
}
