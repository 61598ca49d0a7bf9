/*
 * Plays out fielding errors, from the draw to the point where he can go on. setFieldingError sets
 * at most one of the two flags, and the catching code reads bCatchErrorFlag to start
 * setErrorEvent, setJuggleCatch or flyCatchMiss. These are coroutines: other code runs during
 * their waits, and actState keeps him out of normal fielding meanwhile. setErrorEvent splits into
 * LoseThrow and LoseHit, and errorPanicFrame lets him coast before he goes after the ball.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Errors. Whether he errs was drawn before the batter came up; here it happens.
public partial class Fielder
{
    private const int SlideSteps = 60;

    /// <param name="fieldingPower">Average of all fielders of the match.</param>
    /// <param name="limit">The best rating on his side with which one can err.</param>
    public void setFieldingError(int fieldingPower, int limit)
    {
        // Cleared first, so the early return leaves him without an error. The random draw stands
        // last in the condition and is made only if he is below the average, not above the limit
        // and without PerfectFielding.
        errorForceInit();
        if (fieldingAbil >= fieldingPower || fieldingAbil > limit || pFielder.skillAvailable(SkillIndex.PerfectFielding) ||
            MyMath.Percent10000() >= Error_Rate)
            return;
        // A roll above 59 makes it a throwing error, any other a catching error, so just one flag
        // is set.
        bThrowErrorFlag = MyMath.Percent() > 59;
        bCatchErrorFlag = !bThrowErrorFlag;
    }

    public void errorForceInit() => bCatchErrorFlag = bThrowErrorFlag = false;

    /// <summary>A ball that stuns lets whoever touches it err.</summary>
    public void setStunCheck()
    {
        if (Ball.bStunBall)
            bStun = bCatchErrorFlag = true;
    }

    /// <summary>The ball gets away from him.</summary>
    /// <param name="bThrowState">It was thrown to him; otherwise it was hit.</param>
    public IEnumerator<Wait> setErrorEvent(bool bThrowState, bool bFlyState, bool bDashCase, bool bNoZoom)
    {
        if (posIndex == _SHORTSTOP && !field.bBaseCoverd[FieldParm.SECONDBASE_INDEX])
            field.fielder[_SECONDBASEMAN].setBaseCover(FieldParm.SECONDBASE_INDEX);
        // Stays -1 for throws and flies; LoseHit puts his index here for a grounder.
        field.errorValue = -1;
        Runners.bHitAndRun = false;
        Ball.bCameraBallMove = true;
        CameraManager.FieldCameraShake(0.1f, 5);
        field.nErrorFielder = posIndex;
        setNoCatchCollider(true);
        yield return Wait.EndOfStep;

        soundmanager.Instance.PlaySound(SoundType.Error, 0);
        field.bErrorFlag = true;
        Run(setErrorMark());
        // In this state collideWithBall does nothing for him with a hit ball, and errorPanicFrame
        // counts its second from the curTime set next.
        actState = FielderAction._ERROR_PANIC;
        curTime = moveStep = 0;
        field.setCatchErrorInit();
        if (bThrowState)
            LoseThrow(!bNoZoom);
        else
            LoseHit(bFlyState, bDashCase, !bNoZoom);
        yield return Wait.Seconds(FieldingMechanism.DELAY_CATCH_ERROR);

        bSpecialAnim = false;
        setErrorRecoverCollider();
    }

    public void setFlyErrorType()
    {
        setFumble(true);
        field.errorType = FieldParm.ErrorType.Fumble;
    }

    public void setGrounderErrorType(bool bDashCase)
    {
        setFumble(false);
        field.errorType = FieldParm.ErrorType.Fumble;
        bErrorFieldingFirstCheck = true;
        Run(setErrorCaseFormation(0.3f));
        if (!IsInfielder)
            return;
        // The centre fielder backs up an error of any infielder. The left fielder joins him for
        // third base and shortstop, the right fielder for first and second base.
        field.fielder[_CENTERFIELDER].setBallChase(false);
        if (posIndex is _THIRDBASEMAN or _SHORTSTOP)
            field.fielder[_LEFTFIELDER].setBallChase(false);
        else if (posIndex is _FIRSTBASEMAN or _SECONDBASEMAN)
            field.fielder[_RIGHTFIELDER].setBallChase(false);
    }

    /// <summary>The ball springs off somewhere, or only loses its pace.</summary>
    public void setFumble(bool bFly)
    {
        if (!bFly && field.bNoRecoverError)
        {
            Ball.speed *= MyMath.GetRand(0.6f, 0.8f);
            return;
        }

        // The power is held between 8 and 26 first. A ballPower of 40 counts as 26 and gives 5.2
        // times the coefficient, or 2.08 times for an outfielder; a ballPower of 5 counts as 8 and
        // gives 1.6 times.
        Ball.speed = Math.Clamp(field.ballPower, 8, 26) * FBall._BALLSPEED_COEF * 0.2f * (IsOutfielder ? 0.4f : 1);
        Ball.angle += fumbleGroundAngleX;
        Ball.nBallDZ = bFly ? fumbleFlyAngleZ : fumbleGroundAngleZ;
        Ball.setVelocity();
    }

    public IEnumerator<Wait> setThrowErrorType()
    {
        field.setCatchErrorInit();
        field.bReturnBattingView = false;
        field.bOnceWildThrow = true;
        // In this step collideWithBall lets a fielder in the _FIELDING state pick the ball up on
        // touch.
        Ball.step = BallStep.BALL_ERROR_STATE;
        yield return Wait.Seconds(0.5f);
        bErrorFieldingFirstCheck = true;
        Run(setErrorCaseFormation2(1));
    }

    /// <summary>A throw pulled him off his base: he goes back there.</summary>
    public IEnumerator<Wait> setWrongPlaceThrow()
    {
        // The direction is kept over setBaseCover and the wait, then put back, so he ends up
        // facing as he did before.
        var dir = nFielderDir;
        setBaseCover(field.nTargetIndex);
        bThrowErrorCoverd = true;
        yield return Wait.Seconds(0.3f);
        nFielderDir = dir;
    }

    /// <summary>
    /// Each call for an infielder rolls anew, so ask once per contact and use that answer.
    /// </summary>
    public bool checkJuggle() => IsInfielder && MyMath.Percent() < FieldingMechanism.JUGGLE_PER;

    /// <summary>The ball hops in his glove. After a while he has it, or it falls.</summary>
    public IEnumerator<Wait> setJuggleCatch(bool bMove, float accel)
    {
        field.setZoomTo(1.5f, 0.35f);
        field.errorType = FieldParm.ErrorType.Juggle;
        for (var index = _LEFTFIELDER; index <= _RIGHTFIELDER; index++)
            field.fielder[index].setStop(false);
        setNoCatchCollider(true);
        field.setCatchErrorInit();
        var time = MyMath.GetRand(0.7f, 3f);
        Run(setErrorMark());
        if (!bMove)
            Halt();
        nFielderDir = FieldingMechanism.getDashDirException(nFielderDir);
        PlayOnce(Facing("JUGGLE_STYLE1_"), hasShadow: false);
        actState = FielderAction._NOTHING_STATE;
        Runners.bOnlyOneBaseFlag = true;
        // The time decides the outcome as well as the length. If the draw is even, about three in
        // ten are dropped, as 0.7 of a range of 2.3 lies above this limit.
        var isDropped = time > 2.3f;
        if (isDropped)
        {
            // A ball that will fall is stopped and hidden until PickUpDropped shows it again. One
            // that he keeps counts as caught at once, even while it hops.
            Ball.setBallStop();
            Ball.setDraw(false);
        }
        else
        {
            field.nCatchIndex = posIndex;
            Ball.setBallCatched(posIndex, posX, posY);
        }

        // On the move he slides for 60 steps and slows in each. With an accel of 0.975 about 22
        // percent of dX is left at the end.
        for (var step = 0; bMove && step < SlideSteps; step++)
        {
            posX += dX * deltaTime;
            dX *= accel;
            yield return Wait.Step;
        }

        // After a slide the wait is one second shorter than on the spot. A kept ball with a time
        // of 0.8 would give a negative wait on the move, so it is held at 0.
        yield return Wait.Seconds(isDropped ? (bMove ? 2.2f : 3.2f) : bMove ? MathF.Max(time - 1, 0) : time);
        setCollider(GrounderCatch.GROUNDERCATCH_NORMAL);
        bSpecialAnim = false;
        bBlending = true;
        if (isDropped)
            PickUpDropped();
        else
            KeepAfterJuggle(time);
    }

    /// <summary>He stands under a fly that he will drop.</summary>
    public IEnumerator<Wait> flyCatchMiss()
    {
        noDelayAnim = true;
        var time = Ball.firstBoundTime - Ball.curTime;
        nFielderDir = FieldParm._SOUTH;
        actState = FielderAction._NOTHING_STATE;
        // He stands in the catching pose until two seconds are left: with 3.5 to the first bounce
        // he waits 1.5. With 2 or less this part is skipped.
        if (time > 2)
        {
            PlayOnce(Facing(IsCatcher ? FieldingMechanism._CATCHER_FLYBALL : FieldingMechanism._FLYBALL_CENTER), 0);
            yield return Wait.Seconds(time - 2);
        }

        field.setZoomTo(IsInfielder ? 1.5f : 1.8f, MathF.Max(time, 1));
        if (pFielder.body != PlayerBody.Thin)
            PlayOnce(IsCatcher ? "FLYBALL_MISS_CATCH3" : "FLYBALL_MISS_CATCH1");
        yield return Wait.Until(() => Ball.nBallZ <= MissHeight, 10);
        // The last argument turns off the zoom of the error event, as this coroutine has already
        // set its own.
        Run(setErrorEvent(false, true, false, true));
        yield return Wait.Seconds(1);
        bSpecialAnim = noDelayAnim = false;
    }

    /// <summary>For a second he doesn't know where the ball is.</summary>
    public void errorPanicFrame()
    {
        Move();
        Slow(0.98f);
        if (curTime <= 1)
            return;
        dX = dY = 0;
        field.bDelayedCall = bSpecialAnim = false;
        setBallChase(false);
    }

    public IEnumerator<Wait> setErrorMark(float time = 0.5f) => Util.PopMark(errorMark, time);

    private void LoseThrow(bool zooms)
    {
        if (zooms)
            field.setZoomTo(1.2f, 0.1f);
        if (field.bFieldPickOffFlag || field.bFieldStealFlag)
        {
            Runners.stealCount = -1;
            field.setThrowErrorInit(-1);
        }

        if (field.bFieldPickOffFlag)
        {
            for (var onBase = FieldParm.FIRSTBASE_INDEX; onBase < FieldParm.HOMEBASE_INDEX; onBase++)
            {
                if (Runners.getRunner(onBase) is not { } runner)
                    continue;
                runner.setThrowErrorSetting(onBase);
                runner.setMoveOnBaseAfterCheckState();
            }
        }

        Run(setThrowErrorType());
    }

    private void LoseHit(bool isFly, bool isDash, bool zooms)
    {
        if (zooms)
            field.setZoomTo(IsInfielder ? 1.25f : 1.6f, 0.1f);
        field.setThrowErrorInit(IsInfielder ? posIndex : -1);
        if (isFly)
        {
            setFlyErrorType();
            return;
        }

        field.errorValue = posIndex;
        setGrounderErrorType(isDash);
    }

    private void PickUpDropped()
    {
        // setJuggleCatch left the ball stopped and hidden, so he is moved a little, the ball is
        // put where he now stands and shown, and the chase lets him pick it up.
        posX += nFielderDir == FieldParm._SOUTHWEST ? -30 : 30;
        posY -= 30;
        (Ball.nBallX, Ball.nBallY) = (posX, posY);
        Ball.checkScroll();
        Ball.setDraw(true);
        setBallChase(false);
    }

    private void KeepAfterJuggle(float time)
    {
        bThrowBlending = true;
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
        throwType = ThrowType._NORMAL;
        // Only a juggle shorter than 1.5 still leaves him the dash throw; after a longer one the
        // throw stays plain.
        if (!Shows(SkillIndex.DashThrow) || time >= 1.5f)
            return;
        throwType = ThrowType._INFIELD_SIDE_DASH;
        bHustlePlayException = true;
        setSkillEffect(SkillIndex.DashThrow);
    }
}
