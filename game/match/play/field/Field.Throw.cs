/*
 * Gives constant answers about throws: times, rates and indexes are 0 and checks are false,
 * whatever the arguments. It touches no shared state, so the calls need no order.
 */
namespace LateInnings;

// How long a throw takes, and its launch.
public partial class Field
{
    public float getThrowingTotalTime(int nextBase) => 0;
    public float getThrowingTotalTime_afterTime(int nextBase, float afterTime) => 0;
    public float checkRunnerRemainTime(int baseIndex) => 0;
    public float getTimeLeftforThrow(int target, float posX, float posY, float delay, float speed) => 0;
    public int getCloseFielderIndex() => 0;
    public bool checkRecheckOutPossible(int posIndex, int baseIndex) => false;
    public void setRecheckThrow(int nextBase) { }
    public void checkOverrunResponse() { }

    public void setThrowingVector(
        float startX, float startY, float startZ, float endX, float endY, float throwSpeed, float wrist, int dir, bool
        bThrowError)
    {
    }

    public int getCloseFielderIndexAfterTime(float afterTime) => 0;
    public float checkRecheckOutPossibleTimeGab(int posIndex, int baseIndex) => 0;
    /// <summary>
    /// Being an iterator, it hands the caller a routine that ends when first advanced, instead of
    /// null.
    /// </summary>
    public IEnumerator<Wait> overrunResponseProcess() { yield break; }
    public float getPositionRate(int nextPos, int posIndex) => 0;
}
