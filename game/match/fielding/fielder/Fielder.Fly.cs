/*
 * Reports no fly within reach: both checks answer false, the simulator, the remaining time and the
 * catching delay are 0, and the routines finish without a single wait.
 */
namespace LateInnings;

// Fly balls within reach.
public partial class Fielder
{
    public bool checkFlyCatchAvailable() => false;
    public bool getLinerDstPos() => false;
    public int checkFlyCatchSimulator(float firstBoundTime, float fx, float fy, float range, float divingRange) => 0;
    public float getRemainTime(float dstX, float dstY) => 0;
    public float getCatchingDelay(bool bFly) => 0;

    public void checkOverHead() { }
    public IEnumerator<Wait> setHomerunStealDelay(float delayT) { yield break; }
    public IEnumerator<Wait> setFenceColAfterCatch() { yield break; }
}
