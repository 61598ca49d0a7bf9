/*
 * Puts the ball in flight, as a short toss or a full throw. StartToss, StartFullThrow and the
 * delayed setThrowAnimationDelay all end in Send, which passes the stored start point, base point,
 * tSpeed and direction to the field, so these must be set beforehand. On a full throw, Duel may
 * first change the speed to settle a race with a runner. AfterThrow then brings the runners and
 * their view up to date.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// The throw begins: with it go the runners who race it.
public partial class Fielder
{
    private const int AnyBase = 10000;

    /// <summary>Holds the throw until somebody is there for it.</summary>
    public IEnumerator<Wait> setThrowAnimationDelay(float delay, bool bToss, int target, int lastDir, float throwSpeed)
    {
        yield return Wait.Seconds(delay);
        bThrowAddDelay = false;
        setThrowMotion(false, bToss, target, lastDir);
        infieldSprintCheckWhenThrowing(throwSpeed);
        // The throw error flag and the stored points are read only after the wait, so changes made
        // during the delay count.
        Send(1, bThrowErrorFlag);
        SetNameActive(false);
    }

    private void StartToss(ThrowPlan plan, bool isInMotion)
    {
        var target = field.nTargetIndex;
        if (!isInMotion)
            setThrowMotion(false, true, target, plan.LastDir);
        // A toss is sent as not wild, whatever bThrowErrorFlag says.
        Send(plan.Wrist, false);
        field.bBallTail = false;
        var cover = field.fielder[plan.Cover];
        if (cover.bTossTaking)
            cover.setNewSpeedByFrame(Ball.throwingTime + THROW_DELAY, dstBaseX, dstBaseY);
        if (posIndex == _SECONDBASEMAN && Shows(SkillIndex.Compatibility2) && posX < originX && grounderCatchType is
            GrounderCatch.GROUNDERCATCH_NORMAL or GrounderCatch.GROUNDERCATCH_MOVING or
            GrounderCatch.GROUNDERCATCH_MOVING_NORMAL or GrounderCatch.GROUNDERCATCH_CATCH_AND_THROW)
            Run(globeTossCombination());
        if (target == FieldParm.SECONDBASE_INDEX && IsInfielder && field.nThrowingTime == 0)
            checkRunnerDPBreakSprint(plan.Pace);
    }

    private void StartFullThrow(ThrowPlan plan, bool isInMotion)
    {
        var target = field.nTargetIndex;
        field.bBallTail = true;
        infieldSprintCheckWhenThrowing(plan.Pace);
        var duelled = target < FieldParm.SECONDBASE_INDEX ? plan.Pace : Duel(plan.Pace, target);
        if (!isInMotion)
            setThrowMotion(false, false, target, plan.LastDir);
        // Duel hands back the very same pace when no race applies, so an exact comparison is
        // enough. A changed pace has settled the race: a wild throw would upset it, hence the
        // cleared flag. Both must be set before Send reads them.
        if (duelled != plan.Pace)
            (tSpeed, bThrowErrorFlag) = (duelled, false);
        Send(1, bThrowErrorFlag);
    }

    /// <summary>A runner and he decide between them who is first, and with that how fast the ball flies.</summary>
    private float Duel(float pace, int target)
    {
        // Has to come first, because the next test accepts every outfielder too.
        if (IsOutfielder && Runners.bUnderbaseCase)
            return checkUnderbaseCase(pace, target);
        if (IsOutfielder || posIndex == field.nRelayFielderIndex)
            return checkRunnerAssitOut(pace, target);
        return IsCatcher && field.bFieldStealFlag && field.nThrowingTime == 0 ? checkStealResult(pace, target) : pace;
    }

    private void Send(float wrist, bool isWild) => field.setThrowingVector(
        tStartX, tStartY, tStartZ, dstBaseX, dstBaseY, tSpeed, wrist, nFielderDir, isWild);

    private void AfterThrow()
    {
        Runners.runnerGrounderDelayGoingCheck(posIndex);
        // Without a target (a negative index) the view follows a runner's destination instead.
        var target = field.nTargetIndex < 0 ? Runners.getFirstRunnerDest(posIndex, AnyBase, false) : field.nTargetIndex;
        Hud.Control.SetTopoUIRunnerView(Manager.bMyTurn, Manager.bMyTurn, target);
        if (!IsOutfielder)
            return;
        for (var index = _LEFTFIELDER; index <= _RIGHTFIELDER; index++)
            field.fielder[index].setNoCatchCollider(true);
    }
}
