/*
 * Carries a fielder through a grounder that he takes moving or diving, one frame at a time.
 * grounderSpecialFrame picks the handler by grounderCatchType; within it moveStep is the stage and
 * curTime the time spent there. Stage 0 waits for Ball.bBallCatched, and in the first three kinds
 * gives up after LongestWait. Once he has the ball, a Hold method chooses pose and throw and sets
 * the limits that the next stage waits for. setSpecialMoveEnd then hands him over to the throwing
 * motion.
 */
namespace LateInnings;

// Grounders that he takes on the move or with a dive.
public partial class Fielder
{
    public void grounderSpecialFrame()
    {
        switch (grounderCatchType)
        {
            case GrounderCatch.GROUNDERCATCH_MOVING:
                CatchBeside();
                break;
            case GrounderCatch.GROUNDERCATCH_DIVING:
                CatchInDive();
                break;
            case GrounderCatch.GROUNDERCATCH_MOVING_NORMAL:
                CatchInPassing();
                break;
            case GrounderCatch.GROUNDERCATCH_CATCH_AND_THROW:
                ThrowInPassing();
                break;
            // ReachInVain raises moveStep when it is done, so this case ends by itself.
            case GrounderCatch.GROUNDERCATCH_TRY when moveStep == 0:
                ReachInVain();
                break;
        }
    }

    public void setSlidingSkillOn()
    {
        BeginGrounderCatch();
        Pose(FieldingMechanism._GROUNDBALL_SLIDING, hasShadow: false);
    }

    /// <summary>Gets up. With the ball he looks for a throw.</summary>
    /// <param name="setTime">Time that counts as spent on that already.</param>
    public void setSpecialMoveEnd(float setTime)
    {
        setStop(false);
        // setStop goes first because it applies to him with or without the ball; only the man in
        // nCatchIndex then moves on to _MOTION_SET.
        if (field.nCatchIndex != posIndex)
            return;
        setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = setTime;
    }

    private void CatchBeside()
    {
        Move();
        switch (moveStep)
        {
            case 0:
                if (Ball.bBallCatched)
                    HoldBeside();
                else if (curTime > LongestWait)
                    setStop(false);
                break;
            case 1:
                Slow(0.965f);
                // He holds still until either limit has passed, so the shorter one decides.
                if (curTime < FieldingMechanism.TIME_FORE_BACK_END * catchDelayRate && curTime <= specialThrowCatchDelayRate)
                    break;
                if (!bGrounderTry)
                {
                    setSpecialMoveEnd(0);
                    break;
                }

                // With bGrounderTry set he goes through one more pose, and the default stage keeps
                // him in it for 0.8 seconds.
                Pose(FieldingMechanism._GROUNDBALL_FORE_BACK_HIGH);
                curTime = 0;
                moveStep = JumpStep;
                break;
            default:
                if (curTime > 0.8f)
                    setSpecialMoveEnd(0);
                break;
        }
    }

    private void HoldBeside()
    {
        if (LandWithBall())
            return;
        // Turned before the pose and the throw are chosen, so that both go by the side on which he
        // took the ball.
        nFielderDir = FieldingMechanism.getGrounderDir(nFielderDir);
        PoseToSide();
        curTime = 0;
        moveStep = 1;
        if (!IsAgile)
            return;
        setSpecialThrowType(SideCatch(ThrowState.FORE_HAND_CATCH, ThrowState.BACK_HAND_CATCH));
        // The quick side throw isn't used from here. He throws normally instead, and the hold in
        // CatchBeside ends at 0.85 of TIME_FORE_BACK_END.
        if (throwType == ThrowType._INFIELD_SIDE_QUICK)
            (throwType, catchDelayRate) = (ThrowType._NORMAL, 0.85f);
    }

    /// <summary>He took it high and comes down first.</summary>
    private bool LandWithBall()
    {
        if (!Ball.bHighDivingCatched)
            return false;
        nFielderDir = FieldParm._SOUTH;
        moveStep = 1;
        Pose(FieldingMechanism._FLYBALL_CENTER_JUMP);
        throwType = ThrowType._NORMAL;
        // Starting below zero adds 0.3 seconds for the landing: a limit of 0.5 is reached after
        // 0.8.
        curTime = -0.3f;
        // Assigns and returns true. The stage is already set to 1 here, so the callers have
        // nothing left to do.
        return field.bFieldingSkillActive = true;
    }

    private void CatchInDive()
    {
        if (moveStep != 0)
        {
            // The ball slides along with him by the same dX and dY. Slow comes after both, so that
            // they don't drift apart.
            Move();
            (Ball.nBallX, Ball.nBallY) = (Ball.nBallX + (dX * deltaTime), Ball.nBallY + (dY * deltaTime));
            Slow(0.965f);
            if (curTime >= FieldingMechanism.TIME_GRONDER_SLIDING_END || curTime > specialThrowCatchDelayRate)
                setSpecialMoveEnd(0);
            return;
        }

        Move(0.6f);
        if (Ball.bBallCatched)
        {
            HoldInDive();
            return;
        }

        // Once true it stays true, even if he gets past the ball later.
        Ball.bCameraBallMove |= posY < Ball.nBallY;
        if (bNoCatchFlag)
            Slow(0.992f);
        if (curTime >= LongestWait)
            setStop(false);
    }

    private void HoldInDive()
    {
        var skill = DiveSkill;
        setSkillEffect(skill);
        // A ball taken high ends here, so the second skill effect and the diving throw are left to
        // real dives.
        if (LandWithBall())
            return;
        field.skillEffect(this, skill, false, bFieldSkillSuccess);
        nFielderDir = FieldingMechanism.getGrounderDir(nFielderDir);
        Pose(FieldingMechanism._GROUNDBALL_SLIDING2, hasShadow: false);
        curTime = 0;
        moveStep = 1;
        if (IsAgile)
            setSpecialThrowType(SideCatch(ThrowState.FORE_DIVING_CATCH, ThrowState.BACK_DIVING_CATCH));
    }

    /// <summary>
    /// FieldCommander goes before DivingCatch when he shows both. CatchDiving uses the same choice
    /// for flies.
    /// </summary>
    private SkillIndex DiveSkill => Shows(SkillIndex.FieldCommander) ? SkillIndex.FieldCommander : SkillIndex.DivingCatch;

    private void CatchInPassing()
    {
        // Moves X by hand instead of calling Move, because until the catch he may only go
        // sideways; dY is zeroed on each of those frames.
        posX += dX * deltaTime;
        if (moveStep == 0)
        {
            dY = 0;
            if (Ball.bBallCatched)
                HoldInPassing();
            else if (curTime >= LongestWait)
                setStop(false);
            else if (bNoCatchFlag)
                Slow(0.9f);
            return;
        }

        posY += dY * deltaTime;
        Slow(0.9f);
        // With the 0.55 that HoldInPassing sets, this comes at 0.7 * 0.55 = 0.385 seconds.
        if (moveStep == 1 && throwType == ThrowType._INFIELD_SIDE_QUICK && curTime >= 0.7f * catchDelayRate)
            moveStep = 2;
        if (curTime >= FieldingMechanism.TIME_GROUNDER_MOVING_END || curTime > specialThrowCatchDelayRate)
            setSpecialMoveEnd(NoLimit);
    }

    private void HoldInPassing()
    {
        moveStep = 1;
        if (Ball.nBallZ > Jumping)
        {
            throwType = ThrowType._NORMAL;
            // A ball above Jumping costs him 0.8 seconds more, and he leaves with a normal throw
            // before the agile choice below.
            curTime = -0.8f;
            return;
        }

        curTime = 0;
        catchDelayRate = 1;
        if (!IsAgile)
            return;
        setSpecialThrowType(ThrowState.CENTER_MOVING);
        if (throwType == ThrowType._INFIELD_SIDE_QUICK)
            catchDelayRate = 0.55f;
    }

    private void ThrowInPassing()
    {
        posX += dX * deltaTime;
        // Shrinks by a tenth on each call: 100, 90, 81.
        dX *= 0.9f;
        if (moveStep == 0)
        {
            if (bCatchErrorFlag)
            {
                PlayOnce("GROUNDBALL_MISS_CATCH_S", hasShadow: false);
                // Neither branch below matches this stage, so after a miss he just drifts to a
                // halt here.
                moveStep = JumpStep;
                return;
            }

            PlayOnce(Facing(FieldingMechanism._GROUNDBALL_CENTER2_CATCH));
            bSpecialAnim = false;
            // The clock restarts only with the ball in hand. Without it the 0.1 seconds already
            // count towards TIME_GROUNDER_MOVING_END.
            if (Ball.bBallCatched)
                curTime = 0;
            if (Ball.bBallCatched || curTime > 0.1f)
                moveStep = 1;
        }
        else if (moveStep == 1 && curTime >= FieldingMechanism.TIME_GROUNDER_MOVING_END)
        {
            setSpecialMoveEnd(0);
        }
    }

    private void ReachInVain()
    {
        Move();
        Slow(0.98f);
        if (curTime < LongestWait)
            return;
        moveStep = 1;
        setStop(false);
        setSecondMove();
    }
}
