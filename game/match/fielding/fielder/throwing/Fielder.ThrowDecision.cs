/*
 * Decides whether the fielder with the ball throws, and to which base, and holds the decision
 * until it is settled. throwingMotionMainFrame runs one step per call according to aStep;
 * motionSetFrame goes through stateStpe: work out a local decision, wait for the peer's if there
 * is one, then settle. The result lies in bThrowAvailable and field.nTargetIndex, which the
 * following _THROW_READY step reads. bThrowableChecked closes the decision until something clears
 * it.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// He has the ball: whether he throws, and where.
public partial class Fielder
{
    /// <summary>
    /// Both are in seconds: how long a special animation may hold back the decision, and how long
    /// each stage of waiting for the peer lasts.
    /// </summary>
    private const float LongestOneOff = 2, PeerPatience = 5;

    public void throwingMotionMainFrame()
    {
        if (throwAgainState == FieldParm.ThrowAgain.BackToPosition)
        {
            setBackupPosition(0, 0, true);
        }
        else if (throwAgainState == FieldParm.ThrowAgain.Available)
        {
            if (aStep == ActionStep._MOTION_SET)
                motionSetFrame();
            else if (aStep == ActionStep._THROW_READY)
                throwReadyFrame();
            else if (aStep == ActionStep._DOUBLEPLAY)
                doublePlayFrame();
        }
    }

    /// <summary>Decides, once for each time he holds the ball.</summary>
    public void motionSetFrame()
    {
        // A special animation that hasn't ended by itself is overruled once curTime reaches two
        // seconds.
        if (bThrowableChecked || (bSpecialAnim && curTime < LongestOneOff))
            return;
        bSpecialAnim = false;
        switch (stateStpe)
        {
            // stateStpe stays at 0, so the decision starts afresh once the ball is no longer
            // loose.
            case 0 when IsBallLoose:
                setBallChase(false);
                break;
            case 0:
                Manager.RandomSeedSync();
                throwDelayTime = THROW_DELAY * throwDelayRate;
                // The local answer is worked out even when a peer decides, because it is what
                // remains if the peer's never comes.
                bThrowAvailable = field.checkThrowAvailable(posIndex);
                if (bThrowAvailable)
                    throwTargetExceptioin();
                // The wait for the peer in the next step counts from here.
                throwingWaitDelay = throwingWaitStep = 0;
                stateStpe = 1;
                break;
            case 1:
                // While TakePeerDecision answers false this step repeats, frame by frame.
                if (!IsToldByPeer || TakePeerDecision())
                    stateStpe = 2;
                break;
            default:
                SettleDecision();
                break;
        }
    }

    public void throwTargetExceptioin()
    {
        // Off the fence, only an arm of 1000 or more may go past the relay man.
        if (Ball.bFenceCol && throwingAblil < 1000)
            field.nTargetIndex = FieldParm.RELAY_INDEX;
        else if (field.nTargetIndex >= 0)
        {
            // A throw on a steal or a pickoff keeps its base, whatever the runner's lead.
            if (!field.bStealThrow && !field.bFieldStealFlag && !field.bFieldPickOffFlag)
                throwExceptionCheck(field.nTargetIndex);
        }
        else if (field.bOnceWildThrow || IsInFrontOfRelay())
            field.nTargetIndex = FieldParm.SECONDBASE_INDEX;
    }

    public void throwExceptionCheck(int target)
    {
        var runner = Runners.getDestRunner(target);
        if (IsOutfielder)
        {
            // checkConvertRelay compares arm with distance to third or home: 700 over 2100 is
            // 0.33, under the limit of 0.35, so it goes to the relay; over 1900 it is 0.37 and
            // goes straight. A runner headed for first sends the ball to the relay as well.
            if (checkConvertRelay(target) || (runner is not null && target == FieldParm.FIRSTBASE_INDEX))
                field.nTargetIndex = FieldParm.RELAY_INDEX;
            return;
        }

        var isRelay = posIndex == field.nRelayFielderIndex;
        // The runner has covered over nine tenths of the way. Without a runner the comparison is
        // false. Release sets bFirstThrow, so this concerns throws that follow another.
        var isTooLate = target is FieldParm.SECONDBASE_INDEX or FieldParm.THIRDBASE_INDEX && field.bFirstThrow &&
            runner?.basePositionRate() > 0.9f;
        if (runner is null || (!isTooLate && !(isRelay && target == FieldParm.FIRSTBASE_INDEX)))
            return;
        // Instead of a lost throw, the relay man throws to second if he is more than 450 away from
        // it; at 400 he keeps the ball, as does anybody who isn't the relay.
        bThrowAvailable = isRelay && DistanceToBase(FieldParm.SECONDBASE_INDEX) > 450;
        if (bThrowAvailable)
            field.nTargetIndex = FieldParm.SECONDBASE_INDEX;
    }

    /// <summary>His arm isn't strong enough for the whole way.</summary>
    public bool checkConvertRelay(int target) => throwingAblil <= 849 && target switch
    {
        FieldParm.THIRDBASE_INDEX => throwingAblil / DistanceTo(field.thirdX, field.thirdY) < 0.35f,
        FieldParm.HOMEBASE_INDEX => throwingAblil / DistanceTo(field.homeX, field.homeY) < 0.35f,
        _ => false,
    };

    /// <summary>
    /// The runners stand still until the side at bat has told what happens, but not for ever. An out that is told already goes
    /// first: it may have spared him the decision.
    /// </summary>
    public void waitThrowingInfoDelay()
    {
        // The count isn't reset between steps 0 and 1, so the first error shows after about five
        // seconds in all. It restarts for step 2, and after five more he gives up: the runners are
        // released, and clearing bThrowableChecked leaves the decision open.
        throwingWaitDelay += Clock.StepLength;
        switch (throwingWaitStep)
        {
            case 0:
                field.setOnlyRunnerMove_Stop(Manager.IsOutToCome);
                if (throwingWaitDelay > 1)
                    throwingWaitStep = 1;
                break;
            case 1 when throwingWaitDelay > PeerPatience:
                Hud.Event.ShowNetworkError();
                throwingWaitDelay = 0;
                throwingWaitStep = 2;
                break;
            case 2 when throwingWaitDelay > PeerPatience:
                Hud.Event.ShowNetworkError();
                field.setOnlyRunnerMove_Stop(true);
                Hud.NetwokrPopup.PopupDeActive();
                bThrowableChecked = false;
                setStop(false);
                break;
        }
    }

    public float getThrowingDelay(int baseIndex, bool bOutFielderDelayOffset, float runnerSpeed)
    {
        // A throw to an unforced base takes longer, since a tag is needed. For an outfielder with
        // the offset it comes to THROW_DELAY + 0.1 + 0.4 - 0.75, which is THROW_DELAY - 0.25. For
        // an infielder a runner at 800 adds (800 - 500) / 3000 = 0.1.
        var delay = THROW_DELAY + 0.1f;
        if (baseIndex < 0 || !Runners.bForceOutFlag[baseIndex])
            delay += 0.4f;
        if (bOutFielderDelayOffset && IsOutfielder)
            delay -= 0.75f;
        if (IsInfielder && runnerSpeed > 500)
            delay += (runnerSpeed - 500) / 3000;
        return delay;
    }

    private bool IsInFrontOfRelay() => posIndex switch
    {
        _LEFTFIELDER => posY < field.fielder[_SHORTSTOP].posY,
        _RIGHTFIELDER => posY < field.fielder[_SECONDBASEMAN].posY,
        _ => false,
    };

    /// <summary>Answers whether it is decided.</summary>
    private bool TakePeerDecision()
    {
        // Comes before the arrays are read, so that they are looked at for this throw number.
        Manager.SeekToldThrow(posIndex, field.nThrowingTime);
        var (told, target) = (Manager.Pvp_throwAvail[posIndex], Manager.Pvp_throwTarget[posIndex]);
        // No answer is to be expected any more: the local decision from step 0 stands.
        if (Mode.bPvpFieldDisconnect || (Manager.Pvp_FiendResultSync && told == FieldParm.NoLink))
        {
            field.setOnlyRunnerMove_Stop(true);
        }
        else if (told != FieldParm.NoLink || Manager.Pvp_throwOrder[posIndex] == field.nThrowingTime)
        {
            Manager.TakeToldThrow(posIndex, field.nThrowingTime);
            field.setOnlyRunnerMove_Stop(true);
            // Anything other than 1, or a target outside relay to home, counts as no throw; the
            // target then stays unchanged.
            bThrowAvailable = told == 1 && target is >= FieldParm.RELAY_INDEX and <= FieldParm.HOMEBASE_INDEX;
            if (bThrowAvailable)
                field.nTargetIndex = target;
        }
        else if (field.nThrowingTime <= 2)
        {
            // Only throws numbered 0 to 2 are waited for. From the third on the local decision is
            // taken at once.
            waitThrowingInfoDelay();
            return false;
        }

        return true;
    }

    private void SettleDecision()
    {
        if (!bThrowAvailable)
        {
            // The catcher goes into his tag pose when a runner is coming home; the checks below
            // still run afterwards.
            if (IsCatcher && bBaseCovering && nCoveringIndex == FieldParm.HOMEBASE_INDEX &&
                Runners.bOnRunning[FieldParm.HOMEBASE_INDEX])
                Run(nextSpecialAnim(0.2f, Facing(FieldingMechanism._CATCHER_TAG), false, 1, true));
            if (IsAgile || (IsOutfielder && (Manager.nOutCount > 2 || Manager.bThreeOutChange)))
            {
                KeepBall();
                return;
            }

            // An outfielder doesn't hold on to the ball while the inning goes on; without a base
            // to throw to, he returns it to the relay.
            if (IsOutfielder)
            {
                bThrowAvailable = true;
                field.nTargetIndex = FieldParm.RELAY_INDEX;
                field.returnCheck_Steal_Pickoff(-3);
            }
        }

        if (field.nThrowingTime <= 3)
            TellDecision();
        // Others without a throw get this far too; throwReadyFrame handles them in its branch for
        // bThrowAvailable being false.
        bThrowableChecked = true;
        setState(FielderAction._MOTION, ActionStep._THROW_READY);
        // throwReadyFrame measures its waits for a cover and for the relay from zero.
        curTime = 0;
    }

    private void KeepBall()
    {
        TellDecision();
        // He doesn't go on to _THROW_READY from here, so the ball stays with him.
        if (!field.bOverRunHappen)
            Run(idleAction2(true));
        bThrowableChecked = true;
    }

    private void TellDecision()
    {
        // Only the side whose turn it is sends; the other reads it in TakePeerDecision.
        if (Mode.bPvpModeOrvane && Manager.bMyTurn)
            pvpmanager.Instance.SendThrowingSyncInfo(posIndex, field.nTargetIndex, field.nThrowingTime, bThrowAvailable ? 1 : 0);
    }
}
