/*
 * Turns the choice made for a fielder into movement, from his first reaction to the chase and the
 * pose he ends in. fieldReadyFrame waits out FIELD_DELAY, starts the run that his flags call for
 * and has setFiedingTime reckon when the catching motion begins. setBallChase opens a chase and
 * chasingMoveFrame steers it frame by frame, with nextDashTime as the lead on the ball;
 * setBallChase clears that lead, so callers who want one set it afterwards. The pace helpers rely
 * on distanceToBall and remainTime from the earlier choice.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Setting off for the ball, and chasing it.
public partial class Fielder
{
    private const float RunPace = 0.72f, DashOffset = -18, LeadLost = 0.04f;

    private bool IsQuickOnDash => CanDive || Shows(SkillIndex.DashThrow) || Shows(SkillIndex.PitcherBuntFielding);

    /// <summary>Reacts after a while, to whatever he was chosen for.</summary>
    public void fieldReadyFrame()
    {
        nFielderDir = FieldingMechanism._InitFielderDir[posIndex];
        if (curTime < FIELD_DELAY)
        {
            TakeStance();
            return;
        }

        // The order is the priority: a sure fly beats a sure grounder, and both beat the runs
        // without a sure catch. With no flag set, the first baseman and those numbered after him
        // still run to the crossing, while lower positions make their second move.
        if (bFlyCatchAvail)
            setFlyBallFielding();
        else if (bGrounderAvail)
            setGrounderFielding(false);
        else if (bDeepFlyChase)
            setDeepFlyFielding(false);
        else if (bGrounderTry)
            Try();
        else if (bFlyCatchTry)
            setDeepFlyFielding(false);
        else if (posIndex >= _FIRSTBASEMAN)
            setGrounderFielding(true);
        else
            setSecondMove();
        curTime = 0;
        // Comes last, because it divides by the speed of the run just started.
        setFiedingTime();
    }

    public void setFlyBallFielding()
    {
        setState(FielderAction._FIELDING, ActionStep._FIELDING_MOVE);
        RunTo(Ball.nFirstBoundX, Ball.nFirstBoundY, FlyPace());
        if (!bFlyFastMove || bFlySlowMove)
        {
            Pose(getRunIndexStr(), RunPace, loops: true);
            return;
        }

        Pose(FieldingMechanism._FLYBALL_FASTMOVE, 0.6f, loops: true);
        if (flyballCatchType == FlyCatch.FLYCATCH_DIVING)
            setFlyDivingOffsetX(nFielderDir);
    }

    public void setGrounderFielding(bool bTry)
    {
        setState(FielderAction._FIELDING, ActionStep._FIELDING_MOVE);
        if (bTry)
        {
            RunTo(tryDstX, tryDstY, 0.8f * FIELDER_SPEED);
            if (dX == 0 && dY == 0)
            {
                WatchBall();
                return;
            }
        }
        else
        {
            if (field.flyCatchAvaiableCount == 0 && field.groundCatchFielder == posIndex)
                SetNameActive(true);
            if (grounderCatchType == GrounderCatch.GROUNDERCATCH_DASH_FIRST)
            {
                setBallChase(false);
                // With 2 s left the lead is 1.4; 1 s would give 0.7 and is raised to 1, 4 s would
                // give 2.8 and is cut to 2.2.
                nextDashTime = Math.Clamp(field.fastRemainTime * 0.7f, 1, 2.2f);
                return;
            }

            RunTo(dstX, dstY, GrounderPace());
        }

        Pose(getRunIndexStr(), RunPace, loops: true);
    }

    public void setDeepFlyFielding(bool bFlyCover)
    {
        setState(FielderAction._FIELDING, ActionStep._FIELDING_MOVE);
        RunTo(Ball.nFirstBoundX, Ball.nFirstBoundY, FIELDER_SPEED * (bFlyCover ? 0.8f : 1));
        Pose(getRunIndexStr(), RunPace, loops: true);
    }

    /// <summary>How long he runs until the motion of his catch begins.</summary>
    public void setFiedingTime()
    {
        // Without speed there is no run to time, and no division by 0. The lead of the motion
        // comes off below: a run of 1.5 s with a motion of 0.4 s leaves 1.1 s.
        fieldingTime = speed <= 0 ? 0 : DistanceTo(dstX, dstY) / speed;
        if (bGrounderAvail)
        {
            fieldingTime -= grounderCatchType switch
            {
                GrounderCatch.GROUNDERCATCH_MOVING_NORMAL => FieldingMechanism.TIME_GROUNDER_MOVING_CATCH,
                GrounderCatch.GROUNDERCATCH_DIVING when IsMiddleInfielder => FieldingMechanism.TIME_SLIDING_CATCH2,
                GrounderCatch.GROUNDERCATCH_DIVING => FieldingMechanism.TIME_SLIDING_CATCH,
                GrounderCatch.GROUNDERCATCH_MOVING => FieldingMechanism.TIME_FORE_BACK_CATCH,
                _ => 0,
            };
        }

        if (bFlyCatchAvail)
        {
            // A jumping catch takes off the whole time, so its motion needs no run before it.
            fieldingTime -= flyballCatchType switch
            {
                FlyCatch.FLYCATCH_SLOWMOVE => FieldingMechanism.TIME_SLOWMOVE_START,
                FlyCatch.FLYCATCH_FULLSPEED or FlyCatch.FLYCATCH_FULLSPEED_JUMPING => FieldingMechanism.TIME_RUNNING_CATCH,
                FlyCatch.FLYCATCH_DIVING => FieldingMechanism.TIME_SLIDING_CATCH,
                FlyCatch.FLYCATCH_JUMPING => fieldingTime,
                _ => 0,
            };
        }
    }

    public void jumpingReadyFrame() => nFielderDir = FieldingMechanism._InitFielderDir[posIndex];

    /// <summary>Goes after the ball until he has it.</summary>
    /// <param name="bDash">Bent low, to take it on the run.</param>
    public void setBallChase(bool bDash)
    {
        nextDashTime = 0;
        setState(FielderAction._FIELDING, ActionStep._CHASE);
        bForcedThrow = true;
        if (bNoCatchFlag)
            setCollider(GrounderCatch.GROUNDERCATCH_NORMAL);
        if (!bDash)
        {
            // A running motion already under way is left alone, so that it does not start over.
            if (_strID != getRunIndexStr())
                Pose(getRunIndexStr(), loops: true);
            nFielderDir = FieldParm.getDir(angleDir);
        }
        else if (IsCatcher)
        {
            Pose(FieldingMechanism._CATCHER_GROUNDBALL);
        }
        else
        {
            nFielderDir = FieldingMechanism.getDashDir(posIndex);
            PoseStill(FieldingMechanism._GROUNDBALL_DASH, loops: true);
            Shift(DashOffset, slides: false);
        }
    }

    public void chasingMoveFrame()
    {
        if (!IsBallLoose)
        {
            setSecondMove();
            return;
        }

        if (!bChaseColliderCheck && (Ball.nBoundNum >= 3 || Ball.bFenceCol))
        {
            bChaseColliderCheck = true;
            if (IsOutfielder)
                setCollider(GrounderCatch.GROUNDERCATCH_NORMAL);
        }

        if (Ball.bBound)
        {
            // Aims where the ball will be after the lead; at 0 he runs straight at it. Before the
            // bounce he heads for where it comes down, or 50 deeper when backing up.
            RunTo(Ball.nBallX + (Ball.nBallDX * nextDashTime), Ball.nBallY + (Ball.nBallDY * nextDashTime), FIELDER_SPEED);
            nextDashTime = MathF.Max(nextDashTime - LeadLost, 0);
        }
        else
        {
            RunTo(Ball.nFirstBoundX, Ball.nFirstBoundY + (bFlyCoverChase2 ? 50 : 0), FIELDER_SPEED);
        }

        Move();
        if (bFlyCoverChase2 && IsNearDestination(20))
        {
            setStop(false);
            bFlyCoverChase2 = false;
            return;
        }

        // Has to follow Move, whose sideways step it replaces: while the lead lasts, he is kept in
        // line with the ball.
        if (posIndex <= _CATCHER && nextDashTime != 0)
            posX = Ball.nBallX;
        checkFence();
    }

    /// <summary>Stops at the fence, or goes up it.</summary>
    public void checkFence()
    {
        if (Ball.step != BallStep.BALL_HIT || !IsAtFence())
            return;
        if (CanStealHomerun())
        {
            StartHomerunSteal();
            return;
        }

        setStop(false);
        bFenceReady = true;
    }

    /// <summary>The catcher looks around for a pitch that got away.</summary>
    public IEnumerator<Wait> setSerchBall(bool bWildPitch, float delay, bool bCatcherBlockSuccess)
    {
        bCatchErrorFlag = false;
        Run(setErrorMark());
        actState = FielderAction._COLLISION;
        aStep = ActionStep._NONE;
        nFielderDir = FieldParm._NORTH;
        setForcedAnim(getHoldIndexStr());
        yield return Wait.Seconds(delay);
        // Waits after each look: with a delay of 0.5 s the chase begins after 2 s, or after 0.5 s
        // when the ball was blocked.
        for (var look = 0; look < 3 && !bCatcherBlockSuccess; look++)
        {
            nFielderDir = look switch { 0 => FieldParm._EAST, 1 => FieldParm._WEST, _ => FieldParm._SOUTH };
            yield return Wait.Seconds(delay);
        }

        errorMark.Node.IsOn = false;
        setBallChase(false);
    }

    /// <summary>Nobody to throw at: he settles and looks at the pitcher.</summary>
    public IEnumerator<Wait> idleAction2(bool bReturnCheck)
    {
        if (bBaseLeave)
            yield break;
        if (bReturnCheck && !field.bReturnBattingView)
            field.returnCheckNC(0.1f, false);
        yield return Wait.Seconds(0.4f);
        // Play may have gone on during the wait, so this is asked again after each one. He settles
        // 0.7 s after the call at the earliest.
        if (field.bOverRunHappen || Manager.eventProcess == EventProcessType.ChangeInning)
            yield break;
        actState = FielderAction._NONE;
        yield return Wait.Seconds(0.3f);
        if (field.bOverRunHappen)
            yield break;
        field.bThrowing = false;
        Settle();
    }

    private void Settle()
    {
        if (posIndex == field.nRelayFielderIndex)
        {
            nFielderDir = FieldParm._SOUTH;
            setStop(false);
            if (!IsCatcher)
                holdSpecialAnim();
            Ball.setFielderFocus(posIndex);
            return;
        }

        var pitcher = field.fielder[_PITCHER];
        nFielderDir = FieldParm.getDir(MathF.Atan2(pitcher.posY - posY, pitcher.posX - posX));
        if (IsCatcher || nFielderDir % 2 == 1)
            Pose(getHoldIndexStr(), loops: true);
        else
            holdSpecialAnim();
    }

    /// <summary>The first baseman leaves a ball between them to the second baseman.</summary>
    private void Try()
    {
        if (posIndex == _FIRSTBASEMAN && field.fielder[_SECONDBASEMAN].bGrounderAvail)
        {
            // The pitcher is stopped and freed from covering before the first baseman takes the
            // base, so that they don't both go for it.
            field.fielder[_PITCHER].setStop(false);
            field.fielder[_PITCHER].bBaseCovering = false;
            setBaseCover(FieldParm.FIRSTBASE_INDEX);
        }
        else if (IsCatcher)
        {
            setBallChase(false);
        }
        else
        {
            setGrounderFielding(true);
        }
    }

    /// <summary>To a special catch he comes together with the ball; otherwise he is there before it.</summary>
    private float FlyPace()
    {
        if (flyballCatchType is FlyCatch.FLYCATCH_SLOWMOVE or FlyCatch.FLYCATCH_FULLSPEED or FlyCatch.FLYCATCH_DIVING or
            FlyCatch.FLYCATCH_HOMERUNSTEAL or FlyCatch.FLYCATCH_FULLSPEED_JUMPING)
        {
            // At least 0.1 s, so that a ball about to land gives no endless pace. A bounce due at
            // 3 s, seen at 1 s, leaves 1.95 s.
            flyRemainingTime = MathF.Max(Ball.firstBoundTime - Ball.curTime - 0.05f, 0.1f);
            return distanceToBall / flyRemainingTime;
        }

        // 300 to run in 2 s asks for 180; at a speed of 200 that lies between 100 and 200 and
        // stands. With no time left he gets the slowest pace.
        return PaceWithin(0.5f, 1);
    }

    /// <summary>
    /// A special catch takes the exact pace, since its motion is timed to the ball. In the outfield
    /// corner he may run at up to 1.3 times his own speed.
    /// </summary>
    private float GrounderPace() => grounderCatchType != GrounderCatch.GROUNDERCATCH_NORMAL
        ? distanceToBall / MathF.Max(remainTime, 0.1f)
        : bOutfieldConerCase ? PaceWithin(0.9f, 1.3f) : PaceWithin(0.7f, 1);

    /// <summary>A fifth faster than needed, in shares of his speed.</summary>
    private float PaceWithin(float slowest, float fastest) => remainTime <= 0
        ? slowest * FIELDER_SPEED
        : Math.Clamp(1.2f * distanceToBall / remainTime, slowest * FIELDER_SPEED, fastest * FIELDER_SPEED);

    /// <summary>
    /// Each axis counts by itself: 19 off in both is near with a range of 20, though he is some 27
    /// away.
    /// </summary>
    private bool IsNearDestination(float range) => MathF.Abs(posX - dstX) < range && MathF.Abs(posY - dstY) < range;
}
