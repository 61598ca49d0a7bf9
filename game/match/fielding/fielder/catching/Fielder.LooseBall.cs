/*
 * Keeps choosing who chases a loose ball by looking a little ahead on its way, and moves the
 * defence and the runners to suit. Both coroutines loop until the ball's step changes or the field
 * view closes, and act anew when the chosen fielder differs from errorCoverFielder.
 * bErrorFieldingFirstCheck marks the opening round, which acts whoever was chosen before. After a
 * batted ball the bases are dealt out once the loop has ended; after a bad throw this happens with
 * each change of chaser, and runners are sent on in the opening round.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// After an error the nearest fielder goes for the ball, others for the bases, and runners for one base more.
public partial class Fielder
{
    /// <summary>Sends somebody after a ball that was hit, as long as nobody has it.</summary>
    /// <param name="nextTime">How far ahead they look where it rolls.</param>
    public IEnumerator<Wait> setErrorCaseFormation(float nextTime)
    {
        var isFirst = bErrorFieldingFirstCheck;
        int chaser;
        do
        {
            chaser = field.getCloseFielderIndexError(
                isFirst ? posIndex : -1, IsInfielder, BallXIn(nextTime), BallYIn(nextTime));
            if (isFirst || chaser != errorCoverFielder)
            {
                // In the first round both arguments are the chaser, so nobody is called off. Later
                // the old one is passed before Relieve overwrites errorCoverFielder.
                Relieve(isFirst ? chaser : errorCoverFielder, chaser);
                SendAfterBall(chaser);
                field.fielder[chaser].setCollider(GrounderCatch.GROUNDERCATCH_NORMAL);
            }

            yield return Wait.Seconds(isFirst ? 1 : FieldingMechanism.DELAY_ERROR_CHECK);
            bErrorFieldingFirstCheck = isFirst = false;
        }
        while (Ball.step == BallStep.BALL_HIT && field.bFieldViewActive);

        if (field.bFieldViewActive)
            field.setBaseCoverAfterThrowError(chaser);
    }

    /// <summary>The same for a ball that was thrown past somebody.</summary>
    public IEnumerator<Wait> setErrorCaseFormation2(float nextTime)
    {
        var isFirst = bErrorFieldingFirstCheck;
        do
        {
            var chaser = field.getCloseFielderIndexError(-1, false, BallXIn(nextTime), BallYIn(nextTime));
            if (isFirst || chaser != errorCoverFielder)
                Regroup(chaser, isFirst);
            if (isFirst)
                SendRunners(chaser);
            yield return Wait.Seconds(FieldingMechanism.DELAY_ERROR_CHECK);
            bErrorFieldingFirstCheck = isFirst = false;
        }
        while (Ball.step == BallStep.BALL_ERROR_STATE && field.bFieldViewActive);
    }

    /// <summary>
    /// Straight on at the present speed: from 100 with 40 a second, 2 s ahead is 180.
    /// </summary>
    private float BallXIn(float time) => Ball.nBallX + (Ball.nBallDX * time);

    private float BallYIn(float time) => Ball.nBallY + (Ball.nBallDY * time);

    private void Relieve(int before, int chaser)
    {
        errorCoverFielder = chaser;
        if (before == chaser)
            return;
        field.fielder[before].bSecondMove = false;
        field.fielder[before].setSecondMove();
    }

    private void SendAfterBall(int chaser)
    {
        field.fielder[chaser].LeaveBase();
        field.fielder[chaser].setBallChase(false);
    }

    /// <summary>Covers his base no more: somebody else has to.</summary>
    private void LeaveBase()
    {
        // A negative index stands for no base to give back and would not fit the array.
        if (bBaseCovering && nCoveringIndex >= 0)
            field.bBaseCoverd[nCoveringIndex] = false;
        bBaseCovering = false;
    }

    private void Regroup(int chaser, bool isFirst)
    {
        errorCoverFielder = chaser;
        if (isFirst && chaser is _CATCHER or _FIRSTBASEMAN or _THIRDBASEMAN)
            field.setZoomTo(0.7f, 0.5f);
        // Old covers are cleared, the chaser's own included, before setBaseCoverAfterThrowError
        // deals them out again; otherwise a base could count as covered by somebody who has left
        // it.
        field.fielder[_SECONDBASEMAN].bBaseCovering = field.fielder[_SHORTSTOP].bBaseCovering = false;
        field.bBaseCoverd[FieldParm.SECONDBASE_INDEX] = false;
        field.bThrowErrorCoverState = true;
        SendAfterBall(chaser);
        field.setBaseCoverAfterThrowError(chaser);
    }

    private void SendRunners(int chaser)
    {
        foreach (var runner in Runners.Active)
        {
            if (Manager.bMyTurn)
                runner.runnerButtonDeactive();
            // A runner bound for first base gets nothing from a steal or such a wild pitch. The
            // others are judged by where the ball will be in 2 s, whatever nextTime was.
            var staysBehind = runner.destPos == FieldParm.FIRSTBASE_INDEX && (field.bFieldStealFlag ||
                (Runners.bWildPitchRunning && field.wildPitchCase == FieldParm.WildPitchCase.RunnerOnBase));
            if (field.bFieldPickOffFlag || staysBehind || !runner.checkOneMoreBaseAfterError(chaser, BallXIn(2), BallYIn(2)))
                continue;
            SendOn(runner);
            runner.bErrorRunFlag = true;
        }
    }

    private static void SendOn(Runner runner)
    {
        switch (runner.state)
        {
            case RunState.STANDBY or RunState.WAIT or RunState.CHECK or RunState.FIRSTBASE_SAFE:
                runner.bForcedOneMoreBase2 |= runner.bSlidingMotion;
                runner.lastState = RunState.NONE;
                runner.lastStrID = "";
                runner.setMove();
                break;
            case RunState.SECOND_THIRD_SAFE:
                runner.bForcedOneMoreBase2 = true;
                break;
            default:
                // A runner on his way back is turned round. One running forward is marked for the
                // extra base at 0.7 of the way but not at 0.5, where he just runs on.
                if (!runner.bMoveForward)
                {
                    runner.setDestination(true, false);
                    runner.setMove();
                }
                else if (runner.basePositionRate_ForwadOnly() > 0.65f)
                {
                    runner.bForcedOneMoreBase = true;
                }

                break;
        }
    }
}
