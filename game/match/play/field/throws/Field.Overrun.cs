/*
 * Lets the fielder holding the ball react to a runner caught between bases. checkOverrunResponse
 * starts a coroutine that waits for the ball to be held, picks a target base and hands over to
 * RunDown, which may carry the ball towards the base before throwing. bOverRunHappen spans the
 * whole response, while overrunResponseChecking spans the rundown itself and keeps a second one
 * from starting. In a real-time match the target is either chosen here and sent, or read from what
 * was received.
 */
namespace LateInnings;

// A runner went too far, or turned back late: the fielder with the ball goes for somebody.
public partial class Field
{
    /// <summary>
    /// Lies between the 98 and 100 of getPositionRate: a base rated 100 can never be chosen, one
    /// rated 98 can if nothing better turns up.
    /// </summary>
    private const float NoRunnerThere = 99;

    public void checkOverrunResponse()
    {
        // Before the rundown begins, a new call is let through and replaces the coroutine that is
        // still waiting.
        if (overrunResponseChecking)
            return;
        bOverRunHappen = true;
        overrunResponse?.Stop();
        overrunResponse = Run(overrunResponseProcess());
    }

    public IEnumerator<Wait> overrunResponseProcess()
    {
        yield return Wait.Step;
        var end = Clock.Now + 5;
        // The wait ends after five seconds even if nobody gets the ball; the check below then
        // gives up and clears both flags.
        yield return Wait.Until(() => IsBallHeld() || Clock.Now > end);
        if (!IsBallHeld())
        {
            overrunResponseChecking = bOverRunHappen = false;
            yield break;
        }

        yield return Wait.Seconds(0.2f);
        if (doublePlayType >= 0 || nCatchIndex < 0)
        {
            bOverRunHappen = false;
            yield break;
        }

        var holder = nCatchIndex;
        bThrowing = false;
        if (fielder[holder] is { actState: FielderAction._COLLISION, aStep: ActionStep._DOUBLEPLAY_STOP })
            yield break;
        if (Mode.bPvpModeOrvane && !manager.bMyTurn && manager.Pvp_OverrunTarget[holder] == FieldParm.NoLink)
        {
            // The holder's entry stays at NoLink until a choice arrives. If none comes in time,
            // the response ends rather than guess a target that could differ between the two
            // players.
            yield return Wait.Until(() => manager.Pvp_OverrunTarget[holder] != FieldParm.NoLink, 5);
            if (manager.Pvp_OverrunTarget[holder] == FieldParm.NoLink)
            {
                Hud.Event.ShowNetworkError();
                bOverRunHappen = false;
                yield break;
            }
        }

        var target = ChooseOverrunTarget(holder);
        // No throw is needed if the holder himself is covering the target base.
        if (target < 0 || (fielder[holder].bBaseCovering && fielder[holder].nCoveringIndex == target))
        {
            bOverRunHappen = false;
            yield break;
        }

        yield return Run(RunDown(holder, target));
    }

    /// <summary>How far a runner is on his way to a base; below 0 when a throw would beat him.</summary>
    public float getPositionRate(int nextPos, int posIndex)
    {
        if (run.getDestMovingRunner(nextPos) is not { } runner)
            return 100;
        if (runner.state is < RunState.STANDBY or > RunState.GOODBYEHIT)
            return 98;
        // The minus sign marks a runner who can be thrown out, and the size still tells how far he
        // is.
        return checkRecheckOutPossible(posIndex, nextPos) ? -runner.basePositionRate() : runner.basePositionRate();
    }

    /// <summary>
    /// The two steps are one pattern, so the test for a throw already started applies to both.
    /// </summary>
    private bool IsBallHeld() => ball.step is BallStep.BALL_CARRY or BallStep.BALL_THROW_CATCH && !fielderThrowingStart;

    private int ChooseOverrunTarget(int holder)
    {
        if (Mode.bPvpModeOrvane && !manager.bMyTurn)
            return manager.Pvp_OverrunTarget[holder] is var told and <= FieldParm.HOMEBASE_INDEX ? told : -1;
        var target = FindOverrunTarget(holder);
        // The choice is sent even when it is −1.
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendOverrunThrowingSyncInfo(holder, target);
        return target;
    }

    private int FindOverrunTarget(int holder)
    {
        // Here home is chosen without looking at where the runners are.
        if (manager.nOutCount <= 1 && !manager.bTopInning && manager.getScoreGab(0) == 0)
            return FieldParm.HOMEBASE_INDEX;
        var (target, lowest) = (-1, NoRunnerThere);
        for (var index = FieldParm.HOMEBASE_INDEX; index >= 0; index--)
        {
            var rate = getPositionRate(index, holder);
            // Going down from home, the first runner who can be beaten ends the search. Failing
            // that, the one least far along wins: rates of 0.7 at home and 0.4 at second give
            // second.
            if (rate <= 0)
                return index;
            if (rate < lowest)
                (target, lowest) = (index, rate);
        }

        return target;
    }

    private IEnumerator<Wait> RunDown(int holder, int target)
    {
        fielder[holder].setStop(false);
        overrunResponseChecking = true;
        var gap = checkRecheckOutPossibleTimeGab(holder, target);
        // An outfielder, a target without a moving runner, or a covered base with 0.8 or less to
        // spare calls for the throw at once.
        var isUrgent = holder > LastInfielder || run.getDestMovingRunner(target) is null || (bBaseCoverd[target] && gap <= 0.8f);
        if (!isUrgent)
        {
            ball.setFielderFocus(holder);
            fielder[holder].setBackupPosition(Park.getBasePosX(target), Park.getBaseOriginY(target), false);
            var end = Clock.Now + 3;
            // Not being urgent with the base covered means gap is above 0.8, so the wait is
            // positive: a gap of 1.5 gives 0.7 seconds of running with the ball.
            if (bBaseCoverd[target])
                yield return Wait.Seconds(gap - 0.8f);
            else
                yield return Wait.Until(() => bBaseCoverd[target] || Clock.Now > end);
        }

        nTargetIndex = target;
        // The cover is looked up after the wait, since he may have been assigned meanwhile.
        if (getBaseCoverIndex(target) is var cover and >= 0)
            fielder[holder].setThrow(cover, false);
        else
            returnCheck(0);
        yield return Wait.Step;
        // From here checkOverrunResponse accepts new calls, though bOverRunHappen stays up for two
        // more seconds.
        overrunResponseChecking = false;
        yield return Wait.Seconds(2);
        bOverRunHappen = false;
    }
}
