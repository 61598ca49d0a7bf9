namespace LateInnings;

// Waiting for a ball in the air, and starting after a catch.
public partial class Runner
{
    public void setFlyBallWait() { }
    public void setBaseTag() { }
    public void setMoveWhenGrounder() { }
    public void setMoveOnBaseAfterCheckState() { }

    public float getFlyballLeadRatio() => 0;
    public bool checkBaseTagPossible() => false;
    public void waitFrame() { }
    public void checkThirdRunnerMakeSure() { }
    public void checkForeRunner(int curPos) { }
}
