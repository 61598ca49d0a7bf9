/*
 * Sends a fielder to a base, behind one or to the relay, and readies him there for the throw. Each
 * of these orders ends in SendTo, which sets the moving state, the target and the expected time.
 * baseCoverStandby and relayStandby turn a coming throw into setThrowingCatchReady, which fixes
 * his direction before his reach and his collider. setSecondMove finds a new task when his part in
 * the chase is over. A cover is recorded twice, with the fielder and in field.bBaseCovering, and
 * setBaseCover sets both.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Running to bases, behind bases and to the relay, and what he waits for there.
public partial class Fielder
{
    private const int RelayTries = 10000;

    /// <summary>Runs to cover a base. Whoever was there for it goes home, unless he comes there with the ball.</summary>
    public void setBaseCover(int baseIndex)
    {
        // A teammate is carrying the ball to this base himself, so a second man there would be in
        // the way. No cover is recorded.
        if (Ball.step == BallStep.BALL_CARRY && !HasBall && field.nTargetIndex == baseIndex)
        {
            setStop(false);
            return;
        }

        for (var index = _PITCHER; index <= _THIRDBASEMAN; index++)
        {
            var player = field.fielder[index];
            if (player == this || !player.bBaseCovering || player.nCoveringIndex != baseIndex)
                continue;
            // The cover has to be cancelled explicitly, because the run home doesn't clear it and
            // he would still count as covering this base.
            player.CancelCover();
            player.setBackupPosition(0, 0, true);
        }

        field.bBaseCovering[baseIndex] = true;
        setThrowingCatchCollider(false, false);
        bBaseCovering = true;
        nCoveringIndex = baseIndex;
        // SendTo divides by the pace, so a speed that was never set has to be replaced before it
        // gets there.
        if (FIELDER_SPEED <= 0)
            FIELDER_SPEED = FieldingMechanism.BASIC_FIELDER_SPEED;
        var (x, y) = BasePoint(baseIndex);
        // The pitcher and the first baseman hurry more: a speed of 100 becomes 150 for them and
        // 120 for the others.
        SendTo(x, y, FIELDER_SPEED * (posIndex is _PITCHER or _FIRSTBASEMAN ? 1.5f : 1.2f));
        throwingCollderCenter_forceOut(nFielderDir);
    }

    /// <param name="bInitPos">Back to his own place instead.</param>
    public void setBackupPosition(float x, float y, bool bInitPos)
    {
        bPositionCovering = true;
        // On the way home x and y are ignored, so callers may pass anything.
        SendTo(bInitPos ? originX : x, bInitPos ? originY : y, FIELDER_SPEED);
    }

    /// <summary>Gets behind a base, for a throw that goes past it.</summary>
    public void setBackupPosition(int baseIndex)
    {
        // The rise stays in FIELDER_SPEED and counts for his later runs too: 100 becomes 150, and
        // another call would make it 225.
        FIELDER_SPEED *= 1.5f;
        var (x, y) = (Park.getBasePosX(baseIndex), Park.getBaseOriginY(baseIndex));
        switch (baseIndex)
        {
            case FieldParm.FIRSTBASE_INDEX:
                setBackupPosition(x + 130, y - 280, false);
                break;
            case FieldParm.THIRDBASE_INDEX:
                setBackupPosition(x - 130, y - 280, false);
                break;
            case FieldParm.HOMEBASE_INDEX:
                // A ball hit to the left comes back from there and runs on to the right past the
                // plate, so he stands on the side away from the hit.
                setBackupPosition(x + (Ball.firstAngle > 0 ? 150 : -150), y - 355, false);
                break;
            default:
                setBackupPosition(x, y, false);
                break;
        }
    }

    /// <summary>Gets between the ball and the base to which it will be thrown, unless he has the ball to field.</summary>
    public void setRelayPosition(int dstBase, float _xPos, float _yPos)
    {
        if (field.bGrounderAvailble || bFlyCatchAvail || bGrounderAvail ||
            flyballCatchType is FlyCatch.FLYCATCH_FULLSPEED or FlyCatch.FLYCATCH_DIVING or FlyCatch.FLYCATCH_FULLSPEED_JUMPING ||
            grounderCatchType is GrounderCatch.GROUNDERCATCH_MOVING or GrounderCatch.GROUNDERCATCH_DIVING)
            return;
        // Unless the ball went well to the right, a throw meant for third base is lined up with
        // home. The clamp also catches a base number beyond home.
        var target = dstBase == FieldParm.THIRDBASE_INDEX && Ball.firstAngle > -20
            ? FieldParm.HOMEBASE_INDEX
            : Math.Clamp(dstBase, FieldParm.SECONDBASE_INDEX, FieldParm.HOMEBASE_INDEX);
        var shallowest = Park.getFielderOriginY(_LEFTFIELDER);
        // A point nearer than the left fielder's usual depth is moved out to that depth. The right
        // side is worked out before either variable changes, so CrossingX still gets the old
        // point.
        if (_yPos < shallowest)
            (_xPos, _yPos) = (CrossingX(shallowest, _xPos - field.homeX, _yPos - field.homeY), shallowest);

        // The share is measured from the base towards the ball: with the base at 0 and the ball at
        // 1000 he stops at 400 for second base and at 600 for the others.
        var share = target == FieldParm.SECONDBASE_INDEX ? 0.4f : 0.6f;
        SendTo(
            float.Lerp(Park.getBasePosX(target), _xPos, share), float.Lerp(Park.getBaseOriginY(target), _yPos, share),
            FIELDER_SPEED * (Ball.firstAngleZ > 32 ? 0.9f : 1.2f));
        bRelayStart = true;
    }

    /// <summary>His part in the chase is over: he covers where he is needed. Further calls only stop him.</summary>
    public void setSecondMove()
    {
        if (!bSecondMove)
        {
            // With a new task bSecondMove stays false, so the next call looks for one again. It is
            // set only once nothing was found.
            if (TakeSecondMove())
                return;
            bSecondMove = true;
        }

        // Infielders stop, and so does the corner outfielder on the side away from the ball. The
        // other outfielders keep after it.
        if (IsInfielder || posIndex == (Ball.firstAngle > 0 ? _RIGHTFIELDER : _LEFTFIELDER))
            setStop(false);
        else
            bAfterBoundChaseFlag = true;
    }

    public void baseCoverStandby()
    {
        // Once a throw is coming, nCoveringIndex selects the force flag, so it has to be a real
        // base by then.
        if (Ball.checkThrowingToThisBase(nCoveringIndex))
            setThrowingCatchReady(Runners.bForceOutFlag[nCoveringIndex] ? ActionStep._FORCE_OUT : ActionStep._TAG_OUT);
        else
            nFielderDir = nCoveringIndex switch
            {
                FieldParm.FIRSTBASE_INDEX => FieldParm._WEST,
                FieldParm.SECONDBASE_INDEX => FieldParm._SOUTH,
                FieldParm.THIRDBASE_INDEX => FieldParm._EAST,
                _ => FieldParm._NORTH,
            };
    }

    public void relayStandby() => setThrowingCatchReady(ActionStep._CATCH_NORMAL);

    /// <summary>A throw comes to him: he reaches out for it.</summary>
    public void setThrowingCatchReady(ActionStep step)
    {
        setThrowingCatchCollider(false, false);
        var isForce = step == ActionStep._FORCE_OUT;
        // Pace 0 holds the motion at its start, so he stands with his glove out until something
        // else moves him on.
        Pose(IsCatcher ? FieldingMechanism._CATCHER_BALL_CATCH :
            isForce ? FieldingMechanism._BALLCATCH_FORCEOUT : FieldingMechanism._BALLCATCH_NORMAL, 0);
        setState(FielderAction._THROWING_CATCH, step);
        Halt();
        // The catcher turns by who throws, the others by a direction set beforehand, and only
        // without one towards the ball.
        if (IsCatcher)
            nFielderDir = FieldingMechanism.getCatcherCatchException(field.curThrowIndex, Ball.firstAngle);
        else if (catchDir != AnyDirection)
            nFielderDir = catchDir;
        else
            FaceBall();
        throwCatchDir = nFielderDir;
        // Reach needs the final direction for its offsets, and the collider is placed only after
        // he has moved.
        Reach(step);
        if (isForce)
            throwingCollderCenter_forceOut(nFielderDir);
        else
            throwingCollderCenter_tagOut(nFielderDir);
        curTime = 0;
    }

    private static (float X, float Y) BasePoint(int baseIndex) => (
        Park.getBasePosX(baseIndex) + FieldingMechanism.baseOffset[baseIndex, 0],
        Park.getBaseOriginY(baseIndex) + FieldingMechanism.baseOffset[baseIndex, 1]);

    /// <summary>Lets him set off after a moment.</summary>
    private void SendTo(float x, float y, float pace)
    {
        // Sets him ready, not running yet; the time for the way is distance over pace, so 300 at
        // 150 gives 2 seconds.
        setState(FielderAction._MOVE, ActionStep._MOVE_READY);
        RunTo(x, y, pace);
        fieldingTime = DistanceTo(x, y) / pace;
        curTime = 0;
        // If he is already in the running motion but has to wait before he starts, he goes back to
        // his stance so that he doesn't run on the spot.
        if (!bSpecialAnim && _strID == getRunIndexStr() && StartDelay() > 0)
            Pose(getHoldIndexStr(), loops: true);
    }

    /// <summary>
    /// Leaves field.bBaseCovering alone, since setBaseCover sets it for the same base right
    /// afterwards.
    /// </summary>
    private void CancelCover()
    {
        bBaseCovering = false;
        nCoveringIndex = -1;
    }

    private void Reach(ActionStep step)
    {
        if (step == ActionStep._CATCH_NORMAL)
            return;
        // For a tag he steps off the base by a fixed amount instead of stretching. At first base
        // even a tag uses the stretch of a force out.
        if (step == ActionStep._TAG_OUT && nCoveringIndex != FieldParm.FIRSTBASE_INDEX)
        {
            posY -= nCoveringIndex switch { FieldParm.SECONDBASE_INDEX => 23, FieldParm.THIRDBASE_INDEX => 45, _ => 20 };
            if (nCoveringIndex == FieldParm.SECONDBASE_INDEX)
                posX += field.bFieldPickOffFlag ? 20 : -30;
            return;
        }

        posX += FieldParm.forceoutOffset[nFielderDir, 0];
        posY += FieldParm.forceoutOffset[nFielderDir, 1];
    }

    /// <summary>Answers whether he has a new task.</summary>
    private bool TakeSecondMove() => posIndex switch
    {
        _PITCHER => BackUpAsPitcher(),
        _CATCHER => field.firstBallSpeed >= FieldingMechanism.CATCHER_FIELDING_BALLSPEED &&
            CoverIfNeeded(FieldParm.HOMEBASE_INDEX),
        _FIRSTBASEMAN => CoverIfNeeded(FieldParm.FIRSTBASE_INDEX),
        _THIRDBASEMAN => CoverIfNeeded(FieldParm.THIRDBASE_INDEX),
        _SECONDBASEMAN or _SHORTSTOP => CoverSecondOrRelay(),
        _ => false,
    };

    private bool CoverIfNeeded(int baseIndex)
    {
        if (!field.checkCoverNeeded(baseIndex, posIndex))
            return false;
        setBaseCover(baseIndex);
        return true;
    }

    private bool BackUpAsPitcher()
    {
        if (Ball.firstAngle < FieldingMechanism.FIRSTBASE_COVER_LIMIT_ANGLE && CoverIfNeeded(FieldParm.FIRSTBASE_INDEX))
            return true;
        if (field.checkCoverNeeded(FieldParm.HOMEBASE_INDEX, posIndex))
        {
            // On a foul fly he doesn't go to the plate but still reports a task, so setSecondMove
            // neither stops him nor marks the search as finished.
            if (!field.bFoulFlyOut)
                setBaseCover(FieldParm.HOMEBASE_INDEX);
            return true;
        }

        var target = NextThrow();
        if (field.bGrounderAvailble || target < FieldParm.THIRDBASE_INDEX)
            return false;
        // NextThrow can lie one past home when the ball drops, hence the limit.
        setBackupPosition(Math.Min(target, FieldParm.HOMEBASE_INDEX));
        return true;
    }

    private bool CoverSecondOrRelay()
    {
        // While second base needs a man, only the one with the late cover noted goes. For the
        // other the answer is false, and he stops.
        if (field.checkCoverNeeded(FieldParm.SECONDBASE_INDEX, posIndex))
            return bSecondDelayCover && CoverIfNeeded(FieldParm.SECONDBASE_INDEX);
        if (field.checkRelayNeeded())
            GoToRelay();
        // setRelayPosition can refuse, so the flag tells whether he really set off, now or
        // earlier.
        return bRelayStart;
    }

    /// <summary>Where the lead runner will be when the ball comes back: a base further on if it drops.</summary>
    private int NextThrow() =>
        Runners.getFirstRunnerDest(0, RelayTries, false) + (field.flyCatchAvaiableCount < 1 ? 1 : 0);

    private void GoToRelay() => setRelayPosition(NextThrow(), Ball.nFirstBoundX, Ball.nFirstBoundY);
}
