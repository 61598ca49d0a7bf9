/*
 * Receives a throw and settles what follows from it. MeetThrow sends the ball to the catch that
 * suits the fielder's state: on the run, after a chase, or waiting at his place. throwCatchCheck
 * then splits into a missed throw, a tag or a plain catch, and the plain catch goes on to the call
 * at the base and perhaps a double play. In a real-time match the call may depend on the other
 * player's answer, which AwaitPeerCall waits for while the play continues.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Waiting for a throw, catching it, and what is called at the base.
public partial class Fielder
{
    private const float HighestCatch = 300, LostAfter = 0.3f, PeerCallPatience = 3;

    /// <summary>He reaches for a throw that comes to him.</summary>
    public void throwCatchCheck()
    {
        // A ball at 300 or higher is out of reach; nothing has changed yet, so a later check can
        // still catch it.
        if (Ball.nBallZ >= HighestCatch)
            return;
        if (field.bThrowErrorFlag)
        {
            field.bThrowErrorFlag = bThrowErrorFlag = false;
            MissThrow();
            return;
        }

        Ball.bLaserThrowFlag = Ball.skillBallEffect_Hit_OnOff = false;
        Ball.skillBallEffect_Throw_Normal_OnOff = Ball.skillBallEffect_Throw_Legend_OnOff = false;
        Ball.skillBallEffect_Hitting_Normal_OnOff = Ball.skillBallEffect_Hitting_Legend_OnOff = false;
        field.bBallTail = true;
        field.nCatchIndex = posIndex;
        if (field.nTargetIndex >= 0 && IsTagNeeded(field.nTargetIndex))
            PrepareTag(field.nTargetIndex);
        else
            HoldThrow();
    }

    /// <summary>Takes a toss, or a throw that was faster than he, on the run to the base.</summary>
    public void movingCatchCheck()
    {
        // Two cases may catch here: a toss below 25, or a throw to the very base he is still
        // running to, below Jumping. ArriveAtBase finishes the catch through bTossTaked.
        var isLate = bBaseCovering && nCoveringIndex == field.nTargetIndex;
        if (bTossTaking ? Ball.nBallZ >= 25 : !isLate || Ball.nBallZ >= Jumping)
            return;
        field.doublePlayType = field.checkDoublePlayType(posIndex);
        field.nCatchIndex = posIndex;
        Ball.setThrowBallCatched(posIndex, false);
        (bTossTaking, bTossTaked) = (false, true);
        // Spreads the remaining way over the remaining time: with a fieldingTime of 2 and a
        // curTime of 1.4 he has 0.6 left.
        setNewSpeedByFrame(fieldingTime - curTime, dstX, dstY);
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

    /// <summary>Stretches out for it. One that went past him he runs down; with one for a tag he waits.</summary>
    private void AwaitThrow()
    {
        nFielderDir = throwCatchDir;
        // While the tag is being delayed he must hold his pose, or the checks below would stop
        // him, as the ball is no longer in flight.
        if (isTagPending && field.bTagDelayOn)
            return;
        if (Ball.step != BallStep.BALL_THROW)
            setStop(false);
        else if (Ball.curTime > Ball.throwingTime + LostAfter)
            setBallChase(false);
    }

    private void MissThrow()
    {
        // A throw to the wrong place is still caught, so it takes the ball and returns before the
        // error event below.
        if (field.errorType == FieldParm.ErrorType.WildWrongPlace)
        {
            field.errorType = FieldParm.ErrorType.None;
            field.bBallTail = true;
            field.nCatchIndex = posIndex;
            Ball.setThrowBallCatched(posIndex, false);
            Run(setWrongPlaceThrow());
            nFielderDir = throwCatchDir;
            return;
        }

        // Only a first throw by a position from pitcher to shortstop sets this, and a flag already
        // set stays. StartDelay reads it to let covering fielders go at once.
        field.bInfieldThrowErrorFlag |= field.nThrowIndex is >= _PITCHER and <= _SHORTSTOP && field.bFirstThrow;
        if (field.errorType == FieldParm.ErrorType.WildThrowUp)
            PoseJump();
        Run(setErrorEvent(true, false, false, false));
    }

    /// <summary>Nobody is forced there, or a forced runner has turned back.</summary>
    private bool IsTagNeeded(int target)
    {
        if (!Runners.bForceOutFlag[target])
            return Runners.bOnRunning[target] || Runners.bOnBackRunning[target];
        if (!field.bRunnerBackCase)
            return false;
        // The question uses up the flag, so ask it once for each catch; a second call would answer
        // false for a forced runner who turned back.
        field.bRunnerBackCase = false;
        return Runners.getDestMovingRunner(target) is { bMoveForward: false };
    }

    private void PrepareTag(int target)
    {
        Ball.setThrowBallCatchedTagReady(posIndex);
        moveStep = 0;
        nFielderDir = throwCatchDir;
        field.bTagDelayOn = isTagPending = true;
        // Drops a tag still scheduled from before, so that tagDelay doesn't run twice.
        CancelCalls(tagDelay);
        var isAtOnce = field.bFieldPickOffFlag || (IsCatcher && target == FieldParm.HOMEBASE_INDEX &&
            Runners.homeShobu is HomeShobu._RUSH or HomeShobu._NONE);
        if (field.bFieldPickOffFlag)
            taggingDelay = 0; // the runner dives into the glove
        // The tag is timed for half a second before the runner arrives: 1.2 seconds left gives a
        // wait of 0.7, while 0.3 left is raised to 0.01. Pick-offs don't wait, nor does the
        // catcher at home for a rush or when no duel is set.
        if (isAtOnce)
            tagDelay();
        else
            After(Math.Clamp(field.checkRunnerRemainTime(target) - 0.5f, 0.01f, 5), tagDelay);
        curTime = 0;
    }

    private void HoldThrow()
    {
        if (IsCatcher)
        {
            Pose(FieldingMechanism._CATCHER_BALL_CATCH);
        }
        else if (aStep != ActionStep._FORCE_OUT)
        {
            Pose(FieldingMechanism._BALLCATCH_NORMAL);
        }
        else if (posIndex == _FIRSTBASEMAN && nFielderDir == FieldParm._WEST)
        {
            PlayOnce("TEST_5_BASECATCH");
            bSpecialAnim = false;
        }
        else
        {
            Pose(FieldingMechanism._BALLCATCH_FORCEOUT);
        }

        field.doublePlayType = field.checkDoublePlayType(posIndex);
        // This may only start the wait for the other player's call, so the steps below can run
        // before the base is decided.
        CallAtBase(field.nTargetIndex);
        Ball.setThrowBallCatched(posIndex, true);
        if (field.nTargetIndex >= 0)
            Runners.setForceOutRunner(field.nTargetIndex);
        nFielderDir = throwCatchDir;
        // doublePlayDelay sets the motion state itself after its wait; setting it here too would
        // skip the turn.
        if (field.doublePlayType >= 0)
            Run(doublePlayDelay());
        else
            setState(FielderAction._MOTION, ActionStep._MOTION_SET);
        curTime = 0;
    }

    /// <summary>A runner who was there before the ball is safe. In a real-time match the side at bat says so.</summary>
    private void CallAtBase(int target)
    {
        // A call that isn't left to the other player is made at once, and in a real-time match it
        // is sent to him first.
        if (!IsToldByPeer || target < 0)
        {
            if (Mode.bPvpModeOrvane && target >= 0)
                pvpmanager.Instance.SendBaseForceOutInfo(target, false);
            field.checkSafeCall(target, BaseState.None);
        }
        else if (PeerCall(target) is { } call)
        {
            field.checkSafeCall(target, call);
        }
        else
        {
            Run(AwaitPeerCall(target));
        }
    }

    /// <summary>
    /// Null means that no answer has come yet, while None can be a real answer once WasDecided says
    /// so. An out in the second tag table is written back into the force-out table through the
    /// reference, so later reads find it there.
    /// </summary>
    private BaseState? PeerCall(int target)
    {
        ref var call = ref Manager.Pvp_BaseForceOut[target];
        var (first, second) = (Manager.Pvp_BaseTagOut1[target], Manager.Pvp_BaseTagOut2[target]);
        if (call == BaseState.None && second == BaseState.Out)
            call = BaseState.Out;
        var isOpen = call == BaseState.None && first == BaseState.None && second == BaseState.None;
        return isOpen && !Manager.WasDecided(target) ? null : call;
    }

    /// <summary>The call may come a little later than the throw. If it never does, what this player saw counts.</summary>
    private IEnumerator<Wait> AwaitPeerCall(int target)
    {
        // Two waits of up to 3 seconds each, with a network message after each one that brings no
        // call. A disconnection ends the waiting early.
        for (var tries = 0; tries < 2 && PeerCall(target) is null && !Mode.bPvpFieldDisconnect; tries++)
        {
            yield return Wait.Until(() => PeerCall(target) is not null || Mode.bPvpFieldDisconnect, PeerCallPatience);
            if (PeerCall(target) is null)
                Hud.Event.ShowNetworkError();
        }

        // With no answer at all, None is passed, the same value as for a call made locally.
        field.checkSafeCall(target, PeerCall(target) ?? BaseState.None);
    }
}
