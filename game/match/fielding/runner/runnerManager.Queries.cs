/*
 * Answers each question about the runners as if nobody were on: null for a runner, -1 for a slot
 * or base, 0 for a count, false for a check. The arguments play no part, and no state is read or
 * changed.
 */
namespace LateInnings;

// Who runs where.
public partial class runnerManager
{
    public Runner? getRunner(int baseIndex) => null;
    public Runner? getDestRunner(int dest) => null;
    public Runner? getDestForwardRunner(int dest) => null;
    public Runner? getDestMovingRunner(int dest) => null;
    public Runner? getDestRunnerNearBase(int dest) => null;
    /// <summary>
    /// Here -1 means that nobody was found. It is no valid array index, so a caller has to test for
    /// it before he uses the result.
    /// </summary>
    public int getRunnerIndex(int basePos) => -1;
    public int getRunnerDestIndex(int destPos) => -1;
    public int getHitterRunnerArrayIndex() => -1;
    public int getCurBallBase() => -1;
    public int getFirstRunnerDest(int posIndex, int notThisBase, bool bInfieldCase) => -1;
    public int getForeRunnerStandbyStateIndex(int cur, int curIndex) => -1;
    public int getBackRunnerRunningStateIndex(int cur, int curIndex) => -1;
    public int checkClosePlayBase(int throwBase) => -1;
    public int getHowManyRunners() => 0;
    public int getHowManyRunners2() => 0;
    public int getRunnerOnGround() => 0;
    public bool checkBaseOnRunner(int baseIndex) => false;
    public bool check2ndBaseForceOut() => false;
    public bool check3rdBaseForceOut() => false;
    public bool checkRunnerOnBase() => false;
    public bool checkOutWeightWithPositionAndOutcount(int posIndex, int throwbaseIndex, int outCount) => false;
    public bool checkPvpBaseCheckNeed(bool bMoveForward, int destPos, bool bBackCheck) => false;
}
