/*
 * Leaves the play as it stands at the error hooks: the routines end on their first step without a
 * wait, the setters change nothing, and checkJuggle answers no. nextFrame calls errorPanicFrame
 * while actState is _ERROR_PANIC, and that call touches neither his state nor his position.
 */
namespace LateInnings;

// Errors.
public partial class Fielder
{
    public void setFieldingError(int fieldingPower, int limit) { }
    public void setErrorException(float x, float y) { }

    public void errorPanicFrame() { }
    public IEnumerator<Wait> setErrorEvent(bool bThrowState, bool bFlyState, bool bDashCase, bool bNoZoom) { yield break; }
    public IEnumerator<Wait> setThrowErrorType() { yield break; }
    public IEnumerator<Wait> setWrongPlaceThrow() { yield break; }
    public IEnumerator<Wait> setJuggleCatch(bool bMove, float accel) { yield break; }
    public IEnumerator<Wait> flyCatchMiss() { yield break; }
    public IEnumerator<Wait> setErrorCaseFormation(float nextTime) { yield break; }
    public IEnumerator<Wait> setErrorCaseFormation2(float nextTime) { yield break; }
    public IEnumerator<Wait> setErrorMark(float time = 0.5f) { yield break; }
    public void setFlyErrorType() { }
    public void setGrounderErrorType(bool bDashCase) { }
    public void setFumble(bool bFly) { }
    public bool checkJuggle() => false;
}
