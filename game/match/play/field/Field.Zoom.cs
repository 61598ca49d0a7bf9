/*
 * Steers the zoom during a play and hands its speed to the actors. hitBallCamera, setThrowingZoom
 * and homerunDelay pick a target size and a time, setZoomTo turns them into a step, and nextZoom
 * takes one step a call until the target is reached. setZoom alone passes the size to the camera.
 * bZoomInState and bZoomOutState share the direction, and with both false nextZoom does nothing.
 */
namespace LateInnings;

// Zoom and speed of a play.
public partial class Field
{
    /// <summary>
    /// Bounds for the targets of setZoomTo; a larger size is nearer. setZoom itself does not apply
    /// them.
    /// </summary>
    private const float Nearest = 5, Farthest = 0.55f;

    public void setZoom(float zoomSize)
    {
        _ZOOM_SIZE = zoomSize;
        CameraManager.SetFieldZoomFactor(zoomSize);
    }

    public void setZoomTo(float destSize, float remainTime)
    {
        if (_ZOOM_SIZE == destSize)
            return;
        curZoom = _ZOOM_SIZE;
        destZoom = Math.Clamp(destSize, Farthest, Nearest);
        // The step for one call, fixed here. From 1 to 0.75 in one second with a delta of 0.02 it
        // is -0.005, so about 50 calls get there. remainTime must be above 0.
        zoomSpeed = (destZoom - curZoom) / remainTime * getDeltaTime();
        bZoomOutState = destSize < curZoom;
        bZoomInState = !bZoomOutState;
    }

    public void setZoomCurrentRate(float rate, float remainTime) => setZoomTo(_ZOOM_SIZE * rate, remainTime);

    public void setZoomStop() => bZoomInState = bZoomOutState = false;

    public void nextZoom()
    {
        if (!bZoomInState && !bZoomOutState)
            return;
        curZoom += zoomSpeed;
        // The last step may overshoot, so the test depends on the direction and the size is put
        // exactly on the target.
        if (bZoomOutState ? curZoom < destZoom : curZoom > destZoom)
        {
            curZoom = destZoom;
            setZoomStop();
        }

        setZoom(curZoom);
        ball.checkScroll();
    }

    public void setThrowingZoom(int posIndex)
    {
        if (run.bPickOff || run.bStealBase || run.bWildPitchRunning)
            return;
        // Slightly shorter than the throw, so that the zoom is done before the ball arrives: 2
        // seconds give 1.9.
        var time = Math.Clamp(ball.throwingTime * 0.95f, 0.8f, 5);
        if (bAssistCase)
        {
            // The flag is good for one throw and is used up here.
            bAssistCase = false;
            setZoomTo(0.85f, time);
            return;
        }

        // From the outfield the relay, second and third count as short; from the infield only
        // places 3 and 5 throwing to second.
        var isShort = posIndex > LastInfielder
            ? nTargetIndex is FieldParm.RELAY_INDEX or FieldParm.SECONDBASE_INDEX or FieldParm.THIRDBASE_INDEX
            : posIndex is 3 or 5 && nTargetIndex == FieldParm.SECONDBASE_INDEX;
        setZoomTo(isShort ? 1.2f : 1, time);
    }

    public void hitBallCamera()
    {
        // For these balls LetGoFoul or AssignFly has already dealt with the zoom; only the tilt
        // may change here.
        if (IsFoulHit || flyCatchFielder == Catcher)
        {
            if (flyCatchFielder >= 0)
                CameraManager.SetActiveCameraInitAngle(SteepFoulTilt, false);
            return;
        }

        var time = ball.firstBoundTime;
        if (flyCatchFielder >= 0)
        {
            // Done 0.3 seconds before the ball comes down: 1.5 becomes 1.2. The lower limit keeps
            // the time above zero for setZoomTo.
            time = Math.Clamp(time - 0.3f, 0.3f, 2);
            if (bInfieldFlyCameraAngle)
            {
                CameraManager.SetActiveCameraInitAngle(SteepFoulTilt, false);
                setZoomTo(0.9f, time);
                bInfieldFlyCameraAngle = false;
                return;
            }
        }
        else if (groundCatchFielder is >= 0 and <= LastInfielder)
        {
            setZoomTo(1, 0.5f);
            return;
        }
        else if (time < 0.5f)
        {
            setZoomTo(1, 0.8f);
            return;
        }
        else
        {
            // At least half a second is left in this branch, so the time stays at 0.3 or more.
            time -= 0.2f;
        }

        setZoomTo(bDeepFly ? 0.9f : 1, time);
    }

    public IEnumerator<Wait> homerunDelay()
    {
        var aside = MathF.Abs(ball.firstAngle);
        // At 30 degrees to either side an iPad gets 1.1 and other screens 0.9.
        var zoom = Resolution.iPad ? (aside > 25 ? 1.1f : 1) : aside > 40 ? 1 : 0.9f;
        setZoomTo(zoom, Math.Clamp(ball.firstBoundTime * 0.6f, 0.5f, 1.2f));
        if (Mode.gameMode == Mode.GameMode.NormalGame && Mode.tutoMode != Mode.Tutorial.ControlGuide)
            voiceManager.Instance.HomerunGuess(ball.firstBoundTime * 0.7f);
        yield return Wait.Seconds(1);
        if (!bHomerunStealTry) // whoever may still catch it has the umpires wait
            judge.setCall(0, CallType._HOMERUN);
    }

    /// <param name="scale">How fast the actors move; 0 stops them.</param>
    /// <param name="once">Only ends another speed.</param>
    public void setTimeScale(float scale, bool once)
    {
        // Lets a caller restore normal speed without troubling the actors when it is already
        // normal.
        if (once && timeScale == 1)
            return;
        timeScale = scale;
        setFielderTimeScale();
    }

    public void setFielderTimeScale()
    {
        foreach (var player in fielder)
            player.setTimeScale(timeScale);
        // Reaches the runners active at this moment; run it again when the set of runners changes.
        foreach (var runner in run.Active)
            runner.setTimeScale(timeScale);
        foreach (var umpire in judge.judge)
            umpire.setTimeScale(timeScale);
    }
}
