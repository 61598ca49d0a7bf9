/*
 * Advances a runner by one step and then draws him. nextFrame adds deltaTime to curTime, hands
 * control to the handler for the current state, and calls drawRunner last, so the picture shows
 * the state and place that the handler left. Handlers switch states themselves, mostly through
 * setMoveAnim or setBench, which restart curTime. A motion is first named by Pose and started
 * later by playAnim. The runner's small camera is handled here too, and at most one runner has it.
 */
using System.Numerics;

namespace LateInnings;

// What he does each step, and how he is drawn.
public partial class Runner
{
    private const float LongestWait = 5;

    public void nextFrame()
    {
        bMoving = false;
        // Runs before the handlers, so their comparisons with curTime already include this step.
        curTime += deltaTime;
        if (bCameraOn && checkRunnerOnScreen())
            closeCamera();
        switch (state)
        {
            case RunState.ADD_SCORE:
                addScoreFrame();
                break;
            case RunState.GO_BENCH:
                benchFrame();
                break;
            case RunState.MOVE:
                bMoving = true;
                moveFrame();
                break;
            case RunState.WAIT:
                // A lead counts as movement only while curTime is below 5. After that waitFrame
                // still runs, but bMoving stays false.
                bMoving = curTime < LongestWait;
                waitFrame();
                break;
            case RunState.SLIDING or RunState.DOUBLEPLAY:
                bMoving = true;
                slidingFrame(state == RunState.DOUBLEPLAY);
                break;
            case RunState.CHECK:
                bMoving = curTime < LongestWait;
                checkFrame();
                break;
            case RunState.RUSH:
                bMoving = true;
                rushFrame();
                break;
            case RunState.BLOCKED:
                blockFrame();
                break;
            case RunState.STEAL:
                stealFrame();
                break;
            case RunState.PICKOFF:
                pickoffFrame();
                break;
            case RunState.FIRSTBASE_SAFE:
                firstBaseSafeFrame();
                break;
            case RunState.SECOND_THIRD_SAFE:
                secondBaseFrame();
                break;
            case RunState.REVERSE_DELAY:
                bMoving = true;
                reverseDelayFrame();
                break;
        }

        drawRunner();
    }

    /// <summary>Runs. As long as he does, the play can't end.</summary>
    public void moveFrame()
    {
        field.bReturnBattingView = false;
        // A turn replaces the whole step: force, slide and arrival aren't tested until TurnAtBase
        // clears bBaseTurning.
        if (bBaseTurning)
        {
            TurnAtBase();
            return;
        }

        Accelerate();
        Move();
        // IsForcedOut stands last because it has effects: it may send the verdict to the other
        // player or use up his. It must run only when the ball really is on the base.
        if ((checkForcedOut() || checkForceBackOut()) && IsForcedOut())
        {
            forceoutState();
            return;
        }

        PreCheckOneMoreBase();
        if (!checkSlidingRange(posX, dstX))
            return;
        // Within sliding range a slide goes first. Without one he keeps running until
        // checkBaseRange accepts his place, and only then is the arrival judged, or dropped for a
        // foul.
        if (!bTagWaitState && checkSlidingNeeded())
            StartSlide();
        else if (!checkBaseRange(posX, dstX, false))
            return;
        else if (bMoveForward && Ball.bFoulCheck && !Ball.bHomeRunCall && !field.bOutByFlyball)
            setDoNothing(false);
        else
            JudgeArrival(false);
    }

    /// <summary>He starts after his delay.</summary>
    public void checkFrame()
    {
        // curTime may start away from zero: StartLate sets it after the state is chosen. With a
        // curDelay of 0.5 and a clock of -0.2 he starts after 0.7 s.
        if (curTime >= curDelay && nextState is RunState.WAIT or RunState.MOVE)
            setMoveAnim(nextState);
    }

    public void setMoveAnim(RunState state)
    {
        if (state == RunState.MOVE && bMoveForward && destPos == Home && !Ball.bFoulCheck)
            Hud.Field.SetRunnerGOGOGO_Comic(true);
        this.state = state;
        Pose(RunningMechnism._RUN, loops: true);
        // The clock starts anew when the delay is over. Lead worked out maxTime beforehand, and
        // waitFrame moves him for that long counted from here.
        curTime = 0;
    }

    public void setStopAnim() => Pose(RunningMechnism._HOLD, loops: false);

    public void drawRunner()
    {
        // If state and direction change together, nLastDir is only caught up in the next step.
        // That second call does no harm, as playAnim won't restart a motion with the same name.
        if (state != lastState)
        {
            lastState = state;
            PlayFacing();
        }
        else if (nDir != nLastDir)
        {
            nLastDir = nDir;
            PlayFacing();
        }

        setPosition();
        setRatio();
    }

    public void playAnim()
    {
        // lastStrID keeps a running motion from starting again. A name that the figure has no
        // motion for is passed over, and the old motion goes on.
        if (strID != lastStrID && anim.State.Data.Motions.ContainsKey(strID))
        {
            anim.State.Clear();
            anim.State.Reset();
            setRunnerColor();
            anim.State.Play(0, strID, loop);
            lastStrID = strID;
        }

        anim.State.Speed = timeScaleRate;
    }

    /// <summary>Plays a motion as it is named, until he does something else.</summary>
    public void setSpecialAnim(string name, bool loop)
    {
        // Leaves strID and lastStrID alone. So a later playAnim with an unchanged name doesn't cut
        // this motion off, even if the state has changed; a new name or direction does.
        if (!anim.State.Data.Motions.ContainsKey(name))
            return;
        anim.State.Clear();
        anim.State.ResetSlots();
        setRunnerColor();
        anim.State.Play(0, name, loop);
        anim.State.Speed = 1;
    }

    public void setPosition()
    {
        (screenX, screenY) = (posX, FieldParm.ScreenY(posY));
        // Only the picture is moved. Distances and ranges are still reckoned from posX and posY.
        Node.LocalPosition = new Vector3(screenX, screenY, 0);
    }

    /// <summary>Leans his flat figure towards the field camera.</summary>
    public void setRatio()
    {
        var tilt = Angle.Positive(CameraManager.GetInstance!.FieldActiveAngleX);
        if (Node.LocalAngles.X != tilt)
            Node.LocalAngles = new Vector3(tilt, 0, 0);
    }

    /// <summary>His own small camera shows him while the main one follows the ball elsewhere.</summary>
    public void initCamera()
    {
        _camera.Node.LocalPosition = new Vector3(0, 0, -700);
        _camera.Zoom = 1;
        (_camera.ViewCorner, _camera.ViewSize) = (CloseUp.ViewCorner, CloseUp.ViewSize);
    }

    public void setCamera(bool bActive)
    {
        // Refused during a home run or when one is expected. Switching off is carried out in
        // either case.
        if (bActive && (Ball.bHomeRunCall || Ball.bHomeRunGuess))
            return;
        if (bActive)
        {
            foreach (var other in run.Active)
            {
                if (other != this)
                    other._camera.Node.IsOn = other.bCameraOn = false; // all share one window
            }

            Hud.Field.SetRunnerCameraFrame(arrayIndex);
            _camera.Node.Get<CloseUp>()!.Stay();
        }
        else
        {
            Hud.Field.SetRunnerCameraFrameOff(arrayIndex);
        }

        _camera.Node.IsOn = bCameraOn = bActive;
    }

    /// <summary>For the midst of a play: the small picture is seen to leave.</summary>
    public void closeCamera()
    {
        // Cleared before the picture has gone, so nextFrame doesn't ask for the closing again in
        // the next step.
        bCameraOn = false;
        if (!_camera.Node.IsOn)
            return;
        Hud.Field.SetRunnerGOGOGO_Comic(false);
        _camera.Node.Get<CloseUp>()!.Close();
    }

    /// <summary>
    /// Never true while the ball is in the BALL_HIT step. Afterwards a called home run is enough,
    /// or a ball nearer to him than m_lcdWC across and m_lcdHC along the field.
    /// </summary>
    public bool checkRunnerOnScreen() => Ball.step != BallStep.BALL_HIT && (Ball.bHomeRunCall ||
        (MathF.Abs(posX - Ball.nBallX) < BallPlayManager.m_lcdWC && MathF.Abs(posY - Ball.nBallY) < BallPlayManager.m_lcdHC));

    /// <summary>
    /// Only notes the motion. It starts when drawRunner sees a new state or direction, or when the
    /// caller runs playAnim itself, as waitFrame does.
    /// </summary>
    private void Pose(string name, bool loops)
    {
        _strID = name;
        strID = Facing(name);
        loop = loops;
    }

    private string Facing(string name) => name + FieldParm._dir[nDir];

    private void PlayFacing()
    {
        strID = Facing(_strID);
        playAnim();
    }

    /// <summary>
    /// Sets the present speed and the speed aimed at to the same values, so Accelerate has nothing
    /// left to make up and the change is immediate.
    /// </summary>
    private void SetVelocity(float x, float y) => (dX, dY, curDX, curDY) = (x, y, x, y);

    private void Move(float share = 1)
    {
        posX += curDX * deltaTime * share;
        posY += curDY * deltaTime * share;
    }

    /// <summary>
    /// The factor works once per step, not per second, and also lowers the speed aimed at.
    /// </summary>
    private void Slow(float rate) => SetVelocity(curDX * rate, curDY * rate);
}
