/*
 * Holds the pursuit hooks that nextFrame and the fence code call, which leave his state, speed and
 * goal untouched. getHoldIndexStr supplies the fixed pose name that setStop, setFieldingReady and
 * TakePlace play.
 */
namespace LateInnings;

// Running for the ball.
public partial class Fielder
{
    public void setBallChase(bool bDash) { }
    public IEnumerator<Wait> setSerchBall(bool bWildPitch, float delay, bool bCatcherBlockSuccess) { yield break; }
    public string getHoldIndexStr() => "0000_HOLD_";

    public void fieldReadyFrame() { }
    public void setFlyBallFielding() { }
    public void setGrounderFielding(bool bTry) { }
    public void setDeepFlyFielding(bool bFlyCover) { }
    public void setFiedingTime() { }
    public void fieldingMoveFrame() { }
    public void chasingMoveFrame() { }
    public void jumpingReadyFrame() { }
    public void checkFence() { }
    public bool checkInfieldDash(float dis) => false;
    public IEnumerator<Wait> idleAction2(bool bReturnCheck) { yield break; }
}
