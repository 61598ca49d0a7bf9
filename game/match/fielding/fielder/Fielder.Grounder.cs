/*
 * Offers no meeting point for a grounder: the bool methods answer false, the simulator answers 0
 * whatever the ball's speed or path, and the routines end on their first step without waiting.
 */
namespace LateInnings;

// Where to meet a grounder.
public partial class Fielder
{
    public bool getGrounderDstPos() => false;
    public void setAfterBoundChase() { }
    public int checkGrounderSimulator(
        float speed, float nBallDX, float nBallDY, float firstBoundTime, float fx, float fy, float range, float divingRange) => 0;

    public bool getGrounderDstPosOutFielder(float px, float py, float hx, float hy) => false;
    public bool outfielderGroundWindException(float gab) => false;
    public void getGrounderReverseSlope() { }
    public IEnumerator<Wait> setCornerGrounder(float delay, float dstX) { yield break; }
    public IEnumerator<Wait> setGrounderTry(float delay) { yield break; }
}
