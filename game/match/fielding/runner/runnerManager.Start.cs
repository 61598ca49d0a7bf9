/*
 * Takes the calls that send runners off after a hit, a walk, a wild pitch or a fly. Each returns
 * at once with nothing changed, so no runner starts to move through them.
 */
namespace LateInnings;

// Sending the runners off.
public partial class runnerManager
{
    public void checkRunning() { }
    public void setRunnerMoveAfterBound() { }
    public void setRunnerAfterFlyCatch() { }
    public void setRunnerWalkMove() { }
    public void baseOnBall_StealCancel() { }
    public void runnerWildPitch(FieldParm.WildPitchCase wildCase, bool bBlock) { }
    public void setHitterRunnerWildPitchSetting(FieldParm.WildPitchCase wildCase, bool bBlock) { }
    public void setHitterRunnerStealPickOffSetting(float gab) { }

    public void setRunnerMoveWhenFlyBall(bool bFlyOut) { }
    public void setRunnerMoveWhenGrounder() { }
    public void setRunnerMoveOnBase() { }
}
