/*
 * Advances one fielder by a single step: nextFrame adds deltaTime to curTime, hands over to the
 * frame method for actState, then draws him. _MOVE and _FIELDING are split again by aStep in
 * MoveOn and GoForBall. Movement is held as a velocity: Head and RunTo set dX and dY, Move turns
 * them into a change of posX and posY, and Slow and Halt cut them down. nFielderDir is derived
 * from angleDir through getDir and doesn't follow it by itself, so code that changes the heading
 * must refresh it too.
 */
namespace LateInnings;

// What he does each step, and how he gets about.
public partial class Fielder
{
    public void nextFrame()
    {
        curTime += deltaTime;
        switch (actState)
        {
            case FielderAction._STANDBY:
                standbyFrame();
                break;
            case FielderAction._MOVE:
                MoveOn();
                break;
            case FielderAction._FIELDING:
                GoForBall();
                break;
            case FielderAction._MOTION:
                throwingMotionMainFrame();
                break;
            case FielderAction._CATCHING:
                catchingFrame();
                break;
            case FielderAction._THROWING:
                throwingMainFrame();
                break;
            // The guarded case has to come before the plain one, which would otherwise take the
            // _TAGGING step as well.
            case FielderAction._THROWING_CATCH when aStep == ActionStep._TAGGING:
                taggingFrame();
                break;
            case FielderAction._THROWING_CATCH:
                AwaitThrow();
                break;
            case FielderAction._CATCHER_LONG_TAG:
                longTagFrame();
                break;
            case FielderAction._PICKOFF:
                pickOffMainFrame();
                break;
            case FielderAction._COLLISION:
                collisionFrame();
                break;
            case FielderAction._ERROR_PANIC:
                errorPanicFrame();
                break;
        }

        drawFielder();
    }

    /// <summary>Stands and looks: for a further out, for a throw to him, for the ball.</summary>
    public void standbyFrame()
    {
        // setRecheckThrow2 stands last because it may start a throw; the cheaper tests must all
        // hold before it runs.
        if (posIndex == field.nCatchIndex && Ball.step == BallStep.BALL_THROW_CATCH && aStep != ActionStep._TAGGING &&
            setRecheckThrow2())
            return;
        if (bRelayPositioning && Ball.checkThrowingToThisBase(FieldParm.RELAY_INDEX))
            relayStandby();
        else if (bBaseCovering)
            baseCoverStandby();
        else if (bPositionCovering && bBaseLeave && nCoveringIndex >= 0 && !Runners.bOnBase[nCoveringIndex])
            ReturnToBase();
        // The covering calls above may have put him into another state. Going on would then turn
        // him and pose him as if he still stood.
        if (actState != FielderAction._STANDBY)
            return;

        if (bFenceReady && Ball.bBound && (Ball.bFenceCol || Ball.bBallStop))
            LeaveFence();
        else if (field.bFieldViewActive && Ball.eventStep != BallEvent.EVENT_HOMERUN && field.nCarrierIndex != posIndex &&
            !bRelayPositioning)
        {
            if (HasGivenUp)
                nFielderDir = FieldParm._SOUTH;
            else
                FaceBall();
            TakeStance();
        }
    }

    public void setState(FielderAction action, ActionStep step)
    {
        // Clears the sub-step and the remembered action along with the change. setStop writes
        // actState directly instead, so there aStep and lastActState keep their old values.
        stateStpe = 0;
        (actState, aStep) = (action, step);
        lastActState = FielderAction._NOTHING_STATE;
    }

    public void setStop(bool nohold)
    {
        // With nohold set he keeps the pose he is in, but he is still halted and put on standby.
        if (!nohold)
            Pose(getHoldIndexStr(), loops: true);
        Halt();
        actState = FielderAction._STANDBY;
        bFenceReady = false;
    }

    public void setFieldingReady()
    {
        setState(FielderAction._FIELDING, ActionStep._FIELDING_READY);
        Pose(getHoldIndexStr(), loops: true);
        nFielderDir = FieldParm.getDir(angleDir);
    }

    /// <summary>Throws at the lead runner if that is still worth it. Answers whether he does.</summary>
    public bool setRecheckThrow2()
    {
        // Leaves the throw alone for outfielders, during or after a toss, and once an overrun has
        // happened.
        if (!IsInfielder || bTossTaking || bTossTaked || field.bOverRunHappen)
            return false;
        // Goes from home downwards and stops before first base, so first is never a target. The
        // first running flag found decides: with runners bound for home and second, only home is
        // tried, even if no throw comes of it.
        for (var target = FieldParm.HOMEBASE_INDEX; target > FieldParm.FIRSTBASE_INDEX; target--)
        {
            if (!Runners.bOnRunning[target])
                continue;
            setRecheckThrow(target);
            // setRecheckThrow returns nothing that is used here, so success is read from its
            // effects: he has left standby and the field reports a throw.
            return actState != FielderAction._STANDBY && field.bThrowing;
        }

        return false;
    }

    /// <summary>Runs on with a toss in the glove. How late he is doesn't make him faster.</summary>
    public void setNewSpeedByFrame(float time, float x, float y)
    {
        // Head, unlike RunTo, leaves dstX, dstY and nFielderDir as they were.
        Head(x, y, FIELDER_SPEED);
        if (posIndex == CPlayer._PITCHER)
            setPitcherTossTakeCollider();
        else
            setThrowingCatchCollider(true, false);
    }

    private void MoveOn()
    {
        switch (aStep)
        {
            case ActionStep._MOVE_READY:
                moveReadyFrame();
                break;
            case ActionStep._MOVING:
                movingFrame();
                break;
            case ActionStep._CHANGEINNING:
                changeInningFrame();
                break;
        }
    }

    private void GoForBall()
    {
        switch (aStep)
        {
            case ActionStep._FIELDING_READY:
                fieldReadyFrame();
                break;
            case ActionStep._FIELDING_MOVE:
                fieldingMoveFrame();
                break;
            case ActionStep._GROUNDER_SPECIAL:
                grounderSpecialFrame();
                break;
            case ActionStep._FLYBALL_SPECIAL:
                flyballSpecialFrame();
                break;
            case ActionStep._CHASE:
                chasingMoveFrame();
                break;
            case ActionStep._JUMPING_READY:
                jumpingReadyFrame();
                break;
        }
    }

    /// <summary>The runner has left: he stands on the base again.</summary>
    private void ReturnToBase()
    {
        setBaseCover(nCoveringIndex);
        bBaseLeave = false;
    }

    private void LeaveFence()
    {
        setBallChase(false);
        // Whoever reacts first clears the flag for the whole team, so that the others don't set
        // off from the fence in their own standbyFrame.
        foreach (var player in field.fielder)
            player.bFenceReady = false;
    }

    private void FaceBall()
    {
        angleDir = MathF.Atan2(Ball.nBallY - posY, Ball.nBallX - posX);
        nFielderDir = FieldParm.getDir(angleDir);
    }

    /// <summary>Heads for a place at a pace; on the spot he stands.</summary>
    private void Head(float x, float y, float pace)
    {
        var (wayX, wayY) = (x - posX, y - posY);
        var way = MathF.Sqrt((wayX * wayX) + (wayY * wayY));
        // Scales the way to the pace: a goal 3 across and 4 up at pace 10 gives dX 6 and dY 8.
        // Within 0.01 of the goal both are 0, which avoids dividing by zero, and angleDir keeps
        // its last value while speed still holds the pace.
        speed = pace;
        (dX, dY) = way < 0.01f ? (0, 0) : (pace * wayX / way, pace * wayY / way);
        if (way >= 0.01f)
            angleDir = MathF.Atan2(wayY, wayX);
    }

    private void RunTo(float x, float y, float pace)
    {
        (dstX, dstY) = (x, y);
        Head(x, y, pace);
        nFielderDir = FieldParm.getDir(angleDir);
    }

    /// <summary>
    /// Share scales this one step only and leaves dX and dY intact for the next.
    /// </summary>
    private void Move(float share = 1)
    {
        posX += dX * deltaTime * share;
        posY += dY * deltaTime * share;
    }

    /// <summary>
    /// Changes the velocity itself, so repeated calls compound: a rate of 0.9 applied twice leaves
    /// 0.81. The speed field is not touched.
    /// </summary>
    private void Slow(float rate) => (dX, dY) = (dX * rate, dY * rate);

    private void Halt() => speed = dX = dY = 0;

    /// <summary>
    /// getDistance takes both x values first and then both y values.
    /// </summary>
    private float DistanceTo(float x, float y) => MyMath.getDistance(posX, x, posY, y);

    private float DistanceToBase(int baseIndex) => DistanceTo(Park.getBasePosX(baseIndex), Park.getBaseOriginY(baseIndex));

    /// <summary>
    /// The casts drop fractions, so a difference of less than one unit counts as 0.
    /// </summary>
    private void TurnTo(float x, float y, int offset) => nFielderDir = FieldParm.getDir((int)(x - posX), (int)(y - posY), offset);
}
