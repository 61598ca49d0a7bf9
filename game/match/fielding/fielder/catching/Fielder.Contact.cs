using static baseballplay.CPlayer;

namespace LateInnings;

// What becomes of a ball within his reach. This is asked in every step in which he touches it.
public partial class Fielder
{
    /// <summary>Below this an erring fielder has touched a fly.</summary>
    private const float MissHeight = 50;

    public void collideWithBall()
    {
        switch (Ball.step)
        {
            case BallStep.BALL_HIT when actState == FielderAction._FIELDING:
                if (grounderCatchType == GrounderCatch.GROUNDERCATCH_MOVING_NORMAL && Ball.bBound)
                    CatchAndThrow();
                fieldingCatchCheck();
                break;
            case BallStep.BALL_HIT when actState == FielderAction._CATCHING:
                catchingCatchCheck();
                break;
            case BallStep.BALL_THROW when posIndex != field.nThrowIndex:
                MeetThrow();
                break;
            case BallStep.BALL_ERROR_STATE when actState == FielderAction._FIELDING:
                setCatchReady(false, true, true);
                setCatch(false, false, false);
                break;
            case BallStep.BALL_WILD_PITCH when actState == FielderAction._FIELDING:
                fieldingCatchCheck();
                break;
        }
    }

    /// <summary>He stood ready for it.</summary>
    public void catchingCatchCheck()
    {
        if (aStep != ActionStep._CATCHING_READY || (!bGrounderAvail && !bFlyCatchAvail))
            return;
        if (!Ball.bBound)
        {
            if (Ball.nBallZ >= Jumping || MissFly())
                return;
            PoseForFly(1);
            setCatch(true, true, false);
        }
        else if (IsCatcher)
        {
            Pose(FieldingMechanism._CATCHER_GROUNDBALL);
        }
        else if (Ball.nBallZ > Jumping && IsInfielder)
        {
            setCatch(false, true, false);
            JumpUp();
        }
        else if (bCatchErrorFlag)
        {
            if (Ball.nBallZ <= Standing && checkJuggle())
                Run(setJuggleCatch(false, 0));
            else
                Miss(Facing("GROUNDBALL_MISS_CATCH_"), isDash: false);
        }
        else
        {
            Pose(Ball.nBallZ > Standing ? FieldingMechanism._GROUNDBALL_CENTER_HIGH : getCenterCatchStr());
            setCatch(false, true, false);
        }
    }

    /// <summary>He was going for it.</summary>
    public void fieldingCatchCheck()
    {
        switch (aStep)
        {
            case ActionStep._FIELDING_MOVE:
                MeetOnTheWay();
                break;
            case ActionStep._GROUNDER_SPECIAL when Ball.bBound:
                MeetSpecialGrounder();
                break;
            case ActionStep._FLYBALL_SPECIAL when !Ball.bBound && Ball.nBallZ < Jumping && !MissFly():
                MeetSpecialFly();
                break;
            case ActionStep._CHASE when Ball.bBound:
                MeetInChase();
                break;
            case ActionStep._JUMPING_READY when !Ball.bBound:
                MeetLiner();
                break;
        }
    }

    /// <summary>Takes a toss, or a throw that was faster than he, on the run to the base.</summary>
    public void movingCatchCheck()
    {
        var isLate = bBaseCovering && nCoveringIndex == field.nTargetIndex;
        if (bTossTaking ? Ball.nBallZ >= 25 : !isLate || Ball.nBallZ >= Jumping)
            return;
        field.doublePlayType = field.checkDoublePlayType(posIndex);
        field.nCatchIndex = posIndex;
        Ball.setThrowBallCatched(posIndex, false);
        (bTossTaking, bTossTaked) = (false, true);
        setNewSpeedByFrame(fieldingTime - curTime, dstX, dstY);
    }

    /// <summary>Takes a grounder beside him.</summary>
    public void grounderSideCatch()
    {
        var isMiss = bCatchErrorFlag;
        if (isMiss && checkJuggle())
        {
            Run(setJuggleCatch(true, 0.975f));
            return;
        }

        if (isMiss)
            Run(setErrorEvent(false, false, false, false));
        else
            setCatch(false, true, false);
        grounderCatchType = GrounderCatch.GROUNDERCATCH_MOVING;
        BeginGrounderCatch();
        moveStep = 1;
        if (isMiss)
            Pose(FieldingMechanism._GROUNDBALL_FORE_BACK_NOCATCH);
        else if (!bGrounderTry)
            PoseToSide();
    }

    private void MeetThrow()
    {
        if (actState == FielderAction._MOVE && aStep == ActionStep._MOVING)
        {
            SetNameActive(true);
            movingCatchCheck();
        }
        else if (actState == FielderAction._FIELDING && aStep == ActionStep._CHASE)
        {
            PickUpThrow();
        }
        else if (actState == FielderAction._THROWING_CATCH)
        {
            SetNameActive(true);
            throwCatchCheck();
        }
    }

    /// <summary>He has run down a throw that reached nobody, and thinks about the next one.</summary>
    private void PickUpThrow()
    {
        field.nCatchIndex = posIndex;
        field.bThrowErrorFlag = false;
        Ball.setThrowBallCatched(posIndex, false);
        setStop(false);
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
    }

    private void CatchAndThrow()
    {
        grounderCatchType = GrounderCatch.GROUNDERCATCH_CATCH_AND_THROW;
        BeginGrounderCatch();
        dX = 0.8f * FIELDER_SPEED * (nFielderDir == FieldParm._EAST ? 1 : -1);
    }

    private void MeetOnTheWay()
    {
        if (!bGrounderAvail && !bFlyCatchAvail)
        {
            if (!bGrounderTry || !Ball.bBound)
                return;
            grounderSideCatch();
            field.bOutofInfield = false;
        }
        else if (!Ball.bBound)
        {
            if (flyballCatchType != FlyCatch.FLYCATCH_NORMAL || Ball.nBallZ >= Jumping || MissFly())
                return;
            setCatchReady(true, false, true);
            setCatch(true, true, false);
        }
        else if (grounderCatchType == GrounderCatch.GROUNDERCATCH_NORMAL)
        {
            MeetGrounderOnTheWay();
        }
    }

    private void MeetGrounderOnTheWay()
    {
        if (nFielderDir is FieldParm._EAST or FieldParm._WEST && Ball.nBallX < 45)
        {
            grounderSideCatch();
            if (IsAgile)
                setSpecialThrowType(SideCatch(ThrowState.FORE_HAND_CATCH, ThrowState.BACK_HAND_CATCH));
        }
        else if (bCatchErrorFlag)
        {
            Run(setErrorEvent(false, false, false, false));
        }
        else
        {
            setCatchReady(false, false, true);
            setCatch(false, true, false);
        }
    }

    private ThrowState SideCatch(ThrowState fore, ThrowState back) => nFielderDir == FieldParm._WEST ? back : fore;

    /// <summary>Whether he errs on a fly. He does so when it is down at his glove; until then nothing happens.</summary>
    private bool MissFly()
    {
        if (!bCatchErrorFlag)
            return false;
        field.nMustFlyCatchStep = -1;
        if (Ball.nBallZ < MissHeight)
            Run(setErrorEvent(false, true, false, false));
        return true;
    }

    private void Miss(string motion, bool isDash)
    {
        PlayOnce(motion, hasShadow: false);
        Run(setErrorEvent(false, false, isDash, false));
    }

    private void MeetSpecialGrounder()
    {
        if (!bCatchErrorFlag && bFieldSkillSuccess)
        {
            setCatch(false, false, true);
            return;
        }

        var isOnTheMove = grounderCatchType is GrounderCatch.GROUNDERCATCH_MOVING or GrounderCatch.GROUNDERCATCH_TRY;
        var isInFront = grounderCatchType is GrounderCatch.GROUNDERCATCH_MOVING_NORMAL or
            GrounderCatch.GROUNDERCATCH_CATCH_AND_THROW;
        if (bCatchErrorFlag && checkJuggle() && (isOnTheMove || isInFront))
        {
            if (isInFront)
                nFielderDir = FieldParm._SOUTH;
            Run(setJuggleCatch(true, isInFront ? 0.96f : 0.975f));
        }
        else if (bCatchErrorFlag && grounderCatchType == GrounderCatch.GROUNDERCATCH_MOVING)
        {
            Miss("GROUNDBALL_MISS_CATCH_S", isDash: true);
        }
        else
        {
            Run(setErrorEvent(false, false, true, false));
        }
    }

    private void MeetSpecialFly()
    {
        var (delay, isSpecial) = flyballCatchType switch
        {
            FlyCatch.FLYCATCH_SLOWMOVE or FlyCatch.FLYCATCH_FULLSPEED => (0.5f, false),
            FlyCatch.FLYCATCH_FULLSPEED_JUMPING => (0.5f, true),
            FlyCatch.FLYCATCH_DIVING => (0.7f, true),
            FlyCatch.FLYCATCH_JUMPING => (1, true),
            _ => (0, false),
        };
        if (delay == 0)
            return;
        field.bDelayedCall = true;
        field.delayedCallTime = delay;
        if (flyballCatchType == FlyCatch.FLYCATCH_SLOWMOVE)
            Pose(getRunIndexStr(), RunPace, loops: true);
        setCatch(true, false, isSpecial);
    }

    private void MeetInChase()
    {
        if (bCatchErrorFlag)
        {
            nFielderDir = FieldingMechanism.getDashDirException(nFielderDir);
            Miss(Facing("GROUNDBALL_MISS_CATCH_"), isDash: IsInfielder && bDashCatchTry);
        }
        else if (IsOutfielder)
        {
            if (Ball.bFenceCol)
                setStop(false);
            setCatchReady(false, true, true);
            setCatchMotionException();
            setCatch(false, true, false);
        }
        else
        {
            var isSkilled = Shows(SkillIndex.DashThrow) || Shows(SkillIndex.PitcherBuntFielding);
            setCatchReady(false, isSkilled, true);
            setCatch(false, true, isSkilled);
        }
    }

    private void MeetLiner()
    {
        var result = skillResult((int)SkillIndex.JumpCatch);
        if (result <= 0 || Ball.nBallZ >= 120)
        {
            setNoCatchCollider(true);
            (actState, aStep) = (FielderAction._STANDBY, ActionStep._NONE);
            PoseJump();
        }
        else if (result == 1)
        {
            CatchInLeap(isFly: true);
            bJumpingCatchAvail = false;
        }
        else
        {
            Ball.setBound();
            Run(setErrorEvent(false, false, false, true));
            PoseJump();
        }
    }

    private void CatchInLeap(bool isFly)
    {
        field.skillEffect(this, (int)SkillIndex.JumpCatch, true, true);
        Manager.poIndex = posIndex;
        Manager.setOutFlag(BallPlayManager._PO_FLAG);
        setCatch(isFly, true, true);
        JumpUp();
    }

    private void JumpUp()
    {
        catchDelayRate = 1.5f;
        field.bFieldingSkillActive = true;
        PoseJump();
    }

    private void PoseJump()
    {
        nFielderDir = FieldingMechanism.getJumpCatchException(nFielderDir, posIndex);
        Pose(FieldingMechanism._FLYBALL_CENTER_JUMP);
    }
}
