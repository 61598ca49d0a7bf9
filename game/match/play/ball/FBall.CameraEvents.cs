/*
 * Decides where the field camera looks when it is not on the ball. The set methods only record a
 * subject in eventStep, with an index; FindEvent later turns that record into the point nEventX,
 * nEventY. Focus also clears bCameraBallMove, which FollowThrow sets again once the camera has
 * gone along with a throw. A pan moves its point with each call of FindEvent and, when its time is
 * up, hands over to the step that setFocusMove stored.
 */
namespace LateInnings;

// Moments in which the field camera looks at somebody else.
public partial class FBall
{
    public void setFielderFocus(int index) => Focus(BallEvent.EVENT_FIELDER_FOCUS, fielder: index);

    public void setRunnerFocus(int index)
    {
        focusRunnerIndex = index;
        // Fielders and judges share focusFielderIndex, so it is passed back unchanged and only the
        // runner's own index is replaced.
        Focus(BallEvent.EVENT_RUNNER_FOCUS, focusFielderIndex);
        setParticleDraw(false, 0.1f);
    }

    public void setJudgeFocus(int index) => Focus(BallEvent.EVENT_JUDGE_FOCUS, fielder: index);

    /// <summary>Pans from one place to another, in field units, and then shows somebody.</summary>
    public void setFocusMove(float sx, float sy, float dx, float dy, int nStep, int nIndex, float remainTime)
    {
        Focus(BallEvent.EVENT_FOCUS_MOVE, focusFielderIndex);
        eventMoveTime = 0;
        // The move is kept as units per second: from 0 to 300 in 2 seconds gives 150. A time of 0
        // gives no speed instead of a division by zero, and Pan then hands over as soon as the
        // clock has moved.
        eventRemainTime = remainTime;
        (eventCurX, eventCurY) = (sx, sy);
        (eventDX, eventDY) = remainTime > 0 ? ((dx - sx) / remainTime, (dy - sy) / remainTime) : (0, 0);
        (nextStep, nextIndex) = (nStep, nIndex);
    }

    public void setHomerunEvent()
    {
        bCameraBallMove = field.bFieldPerspectiveZoom = false;
        eventStep = BallEvent.EVENT_HOMERUN;
        for (var index = 0; index <= LastInfielder; index++)
            field.fielder[index].setInitPosition();
        nEventY = 0;
    }

    /// <summary>Takes a camera that stood at the border along with a throw.</summary>
    public void checkBallDeadThrow(int target)
    {
        if (bBallDeadState)
            Run(FollowThrow(target));
    }

    private void Focus(BallEvent on, int fielder)
    {
        eventStep = on;
        focusFielderIndex = fielder;
        bCameraBallMove = false;
    }

    private IEnumerator<Wait> FollowThrow(int target)
    {
        // The goal is fixed before the first wait: the target base or, for a negative target, the
        // relay fielder, or else the ball's own place. The fielder's y is in field units and needs
        // ScreenY; the other two are used as they are.
        var relay = field.nRelayFielderIndex;
        var (x, y) = target >= 0 ? (Park.getBasePosX(target), Park.getBasePosY(target)) :
            relay >= 0 ? (field.fielder[relay].posX, FieldParm.ScreenY(field.fielder[relay].posY)) : (screenX, screenY);
        yield return Wait.Seconds(0.1f);
        CameraManager.SetPositionTo(x + BallPlayManager.FIELDVIEW_CAMERA_INITX, y, CameraDepth, throwingTime);
        // Waits as long as the camera travels, so that it follows the ball again only on arrival.
        yield return Wait.Seconds(throwingTime);
        bCameraBallMove = true;
        cameraWork = CameraWork.Default;
        bBallDeadState = false;
    }

    /// <summary>Finds what to look at; false when the plate is shown instead of the field.</summary>
    private bool FindEvent()
    {
        switch (eventStep)
        {
            case BallEvent.EVENT_HOMERUN:
                CameraManager.BattingCameraPos(0, HomerunViewY);
                CameraManager.SetZoomFactor(0.85f);
                return false;
            // A runner who is not active matches no case, so nEventX and nEventY keep their last
            // values.
            case BallEvent.EVENT_RUNNER_FOCUS when field.run.runnerActive[focusRunnerIndex]:
                LookAt(field.run.runner[focusRunnerIndex].posX, field.run.runner[focusRunnerIndex].posY);
                break;
            case BallEvent.EVENT_FIELDER_FOCUS:
                LookAt(field.fielder[focusFielderIndex].posX, field.fielder[focusFielderIndex].posY);
                break;
            case BallEvent.EVENT_JUDGE_FOCUS:
                LookAt(field.judge.judge[focusFielderIndex].posX, field.judge.judge[focusFielderIndex].posY);
                break;
            // Here −1 means the mound, and must not reach the base lookups of the next case.
            case BallEvent.EVENT_BASE_FOCUS when focusBase == -1:
                LookAt(Park.moundX, Park.getMoundOriginY());
                break;
            case BallEvent.EVENT_BASE_FOCUS:
                LookAt(Park.getBasePosX(focusBase), Park.getBaseOriginY(focusBase));
                break;
            case BallEvent.EVENT_FOCUS_MOVE:
                Pan();
                break;
        }

        return true;
    }

    private void LookAt(float x, float y) => (nEventX, nEventY) = (x, FieldParm.ScreenY(y));

    private void Pan()
    {
        eventMoveTime += Clock.Step;
        eventCurX += eventDX * Clock.Step;
        eventCurY += eventDY * Clock.Step;
        LookAt(eventCurX, eventCurY);
        if (eventMoveTime <= eventRemainTime)
            return;
        switch ((BallEvent)nextStep)
        {
            case BallEvent.EVENT_RUNNER_FOCUS:
                setRunnerFocus(nextIndex);
                break;
            case BallEvent.EVENT_FIELDER_FOCUS:
                setFielderFocus(nextIndex);
                break;
            case BallEvent.EVENT_BASE_FOCUS:
                focusBase = nextIndex;
                eventStep = BallEvent.EVENT_BASE_FOCUS;
                setParticleDraw(false, 0.1f);
                break;
            case BallEvent.EVENT_JUDGE_FOCUS:
                setJudgeFocus(nextIndex);
                break;
            // With no known step to follow, the pan stays in force and holds its point, as later
            // calls add nothing.
            default:
                (eventDX, eventDY) = (0, 0);
                break;
        }
    }
}
