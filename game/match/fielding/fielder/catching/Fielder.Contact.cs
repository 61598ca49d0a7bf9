/*
 * Decides what a touch between fielder and ball leads to. collideWithBall sorts by the ball's step
 * and the fielder's state, and passes a hit ball to catchingCatchCheck if he stands ready and to
 * fieldingCatchCheck if he is still going for it, which picks a method by aStep. Bounce, height
 * and bCatchErrorFlag then decide between a catch through setCatch, an error coroutine, or nothing
 * yet, so that a later touch asks again.
 */
namespace LateInnings;

// What becomes of a ball within his reach. This is asked in every step in which he touches it.
public partial class Fielder
{
    /// <summary>Below this an erring fielder has touched a fly.</summary>
    private const float MissHeight = 50;

    public void collideWithBall()
    {
        // Order matters: the first two cases swallow the contact before those below can turn it
        // into a catch. The catcher gets his chance once the ball has bounced or nBallDZ is no
        // longer above 0.
        switch (Ball.step)
        {
            case BallStep.BALL_HIT when Ball.bHomeRunCall:
                break; // It lies behind the fence, however near.
            case BallStep.BALL_HIT when IsCatcher && !Ball.bBound && Ball.nBallDZ > 0:
                break; // A pop-up starts within his reach.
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
                // Without bCenterReadyCatch HoldCatch is skipped, so the catching step that Await
                // has just set stays.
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
            // MissFly is asked only about a ball below jumping height, because asking can itself
            // start the error.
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
            // This case stands before the error flag, so an infielder marked to err still takes a
            // bounced ball above jumping height.
            setCatch(false, true, false);
            JumpUp();
        }
        else if (bCatchErrorFlag)
        {
            if (Ball.nBallZ <= Standing && checkJuggle())
                Run(setJuggleCatch(false, 0));
            else
                Miss(Facing(FieldingMechanism._GROUNDBALL_MISS), isDash: false);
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
            // MissFly stands last in the condition for its side effect: the error can start only
            // if bounce and height have passed.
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
        // Set after setCatch, whose camera focus test therefore still sees the earlier type.
        grounderCatchType = GrounderCatch.GROUNDERCATCH_MOVING;
        BeginGrounderCatch();
        moveStep = 1;
        if (isMiss)
            Pose(FieldingMechanism._GROUNDBALL_FORE_BACK_NOCATCH);
        else if (!bGrounderTry)
            PoseToSide();
    }

    private void CatchAndThrow()
    {
        grounderCatchType = GrounderCatch.GROUNDERCATCH_CATCH_AND_THROW;
        BeginGrounderCatch();
        dX = 0.8f * FIELDER_SPEED * (nFielderDir == FieldParm._EAST ? 1 : -1);
    }

    private void MeetOnTheWay()
    {
        // With neither catch available he can still take a ball at his side, but only a bounced
        // one that he has tried for.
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
            // The error flag is off here, as MissFly has just returned false, so setCatchReady
            // can't turn into flyCatchMiss.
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
            // Comes after the catch, because it replaces the delay and the throw type that
            // HoldCatch has set.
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
        // True even while the ball is too high to be dropped, so that the callers don't catch it.
        // At a height of 80 nothing has started yet; at 49 the error has.
        return true;
    }

    private void Miss(string motion, bool isDash)
    {
        PlayOnce(motion, hasShadow: false);
        Run(setErrorEvent(false, false, isDash, false));
    }

    private void MeetInChase()
    {
        if (bCatchErrorFlag)
        {
            nFielderDir = FieldingMechanism.getDashDirException(nFielderDir);
            Miss(Facing(FieldingMechanism._GROUNDBALL_MISS), isDash: IsInfielder && bDashCatchTry);
        }
        else if (IsOutfielder)
        {
            if (Ball.bFenceCol)
                setStop(false);
            setCatchReady(false, true, true);
            // setCatchReady has just chosen the pose, so a running one can only be replaced after
            // it, and before he takes the ball.
            setCatchMotionException();
            setCatch(false, true, false);
        }
        else
        {
            var isSkilled = Shows(SkillIndex.DashThrow) || Shows(SkillIndex.PitcherBuntFielding);
            // The skill stands in for bChase. With it a ball below jumping height leads a normal
            // infielder through PoseForDash to HoldDash and its dash throw; without it Await stops
            // him and he takes the ball standing.
            setCatchReady(false, isSkilled, true);
            setCatch(false, true, isSkilled);
        }
    }
}
