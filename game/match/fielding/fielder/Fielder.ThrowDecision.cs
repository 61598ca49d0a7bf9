/*
 * Answers questions about throwing with fixed values: no delay, no relay, tic 0. setCatchDir
 * ignores its arguments and returns the current catchDir. The other methods are empty, so
 * setThrow, as pickOffMainFrame calls it, changes nothing.
 */
namespace LateInnings;

// Whether and where he throws.
public partial class Fielder
{
    public float getThrowingDelay(int baseIndex, bool bOutFielderDelayOffset, float runnerSpeed) => 0;
    public void setThrow(int coverIndex, bool bRecheck) { }
    public void setCarry(int baseIndex) { }
    public void setRecheckThrow(int nextPos) { }

    public void motionSetFrame() { }
    public void throwingMotionMainFrame() { }
    public void throwTargetExceptioin() { }
    public void throwExceptionCheck(int target) { }
    public bool checkConvertRelay(int target) => false;
    public void waitThrowingInfoDelay() { }
    public void throwReadyFrame() { }
    public void setThrowExceptionCase() { }
    public int getThrowTic() => 0;
    public int setCatchDir(float dX, float dY) => catchDir;
}
