/*
 * Answers questions of team play with constants, -1 or 0 for an index and false for a condition,
 * while its commands leave the play as it is. No state is read or written, so the order of calls
 * does not matter.
 */
namespace LateInnings;

// How the fielders work together.
public partial class Field
{
    public void setBaseCover(int baseIndex) { }
    public int getBaseCoverIndex(int baseIndex) => -1;
    public bool checkCoverNeeded(int baseIndex, int posIndex) => false;
    public bool checkRelayNeeded() => false;
    public int getRelayIndex() => 0;
    public void setRelayOffsetMove(float x, float y) { }
    public void setCatched(int myIndex) { }
    public void checkCatcherFielding(float ballSpeed) { }
    public void checkNearFielderActive() { }
    public int getCloseFielderIndexError(int curFielder, bool bOnlyInfield, float px, float py) => 0;
    public void checkFlyCatchCount() { }
    public void noMoreJumpingCatch() { }
    public void setAfterBoundChase() { }
    public void setRunnerStop(bool bInitPos) { }
    public void setThrowAvailabe() { }
    public void setFielderSkill() { }
    public StatusValueFielding GetFielderValue(int value) => null!;
    public StatusValueThrowing GetThrowingValue(int value) => null!;
    public StatusValueRunning GetRunningValue(int value) => null!;

    public int getRelayPositionIndex() => -1;
    /// <summary>
    /// checkDistance combines this answer with whether a catch is possible, so false here keeps
    /// deepFlyOut false.
    /// </summary>
    public bool checkDeepFly() => false;
}
