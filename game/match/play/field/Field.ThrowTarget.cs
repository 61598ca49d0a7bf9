/*
 * Answers the questions about a throw's target without looking at its arguments: the checks say
 * false and the double-play type is -1. It leaves nTargetIndex and the other shared throw fields
 * alone.
 */
namespace LateInnings;

// Where to throw.
public partial class Field
{
    public bool checkThrowAvailable(int posIndex) => false;
    /// <summary>
    /// The field doublePlayType starts at -2, so this answer can be told from the starting value.
    /// </summary>
    public int checkDoublePlayType(int posIndex) => -1;
    public bool checkTagWaitEnd() => false;

    public bool checkThrowErrorCoverTarget(int posIndex) => false;
    public bool checkLinerOutAndRunnerBack(int posIndex) => false;
    public bool checkBuntFieldTarget(int posIndex) => false;
    public bool wildPitchTarget(int posIndex) => false;
    public bool checkRelayTarget(int posIndex) => false;
    public bool checkInfielderTarget(int posIndex) => false;
    public bool checkOutfielderTarget(int posIndex) => false;
    public bool checkGoodbyeRunner(int posIndex, bool bInfielder) => false;
    public bool checkGrounderOutPossible(int posIndex, int thisBase) => false;
    public bool checkThrowFrameOffset(int posIndex, int baseIndex, bool bOutFielder) => false;
    public bool checkDirectThrowPossible(int target, Fielder fielder, Runner runner) => false;
}
