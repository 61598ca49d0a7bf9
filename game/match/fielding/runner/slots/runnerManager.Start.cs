/*
 * Decides, after a hit, a wild pitch or a walk, which runners go, wait or turn back. For a hit,
 * checkRunning chooses the first orders; setRunnerMoveAfterBound or setRunnerAfterFlyCatch changes
 * them when the ball lands or is caught. For a wild pitch, runnerWildPitch handles the men on base
 * and setHitterRunnerWildPitchSetting the batter-runner, who is told apart by nHitterRunnerIndex.
 * Much hangs on manager.nOutCount, since with two outs nobody gains by waiting for a catch.
 */
namespace LateInnings;

// How the runners start when the field view opens, and what the first bounce or a catch changes.
public partial class runnerManager
{
    /// <summary>A ball was hit, and the fielders know who goes for it.</summary>
    public void checkRunning()
    {
        setRunnerTransform();
        // checkForcedOut marks no base while bStealBase or bPickOff is set, so a flag left over
        // from the pitch would hide the force-outs of this hit.
        bRunDownCase = bStealBase = bHomeSteal = bPickOff = bWildPitchRunning = false;
        bUnderbaseCase = bThirdBaseTag = bHitAndRun = bOnlyOneBaseFlag = false;
        StartLateSteals();
        var mayBeCaught = field.flyCatchAvaiableCount > 0 || field.linerOutPossible;
        if (manager.nOutCount >= 2 || batter.bBuntHit)
        {
            // On a ball guessed foul nobody gets an order here. Otherwise a bunt that may be
            // caught holds the runners with one out, but with two outs they all run, as a catch
            // ends the half anyway.
            if (!field.ball.bFairBallGuess || field.ball.bFoulHomerunGuess)
                return;
            if (manager.nOutCount < 2 && field.bBuntFlyOut)
                setRunnerMoveWhenFlyBall(true);
            else
                setRunnerMoveOnBase();
        }
        else if (!mayBeCaught && (field.earlygrounder || field.grounder))
        {
            setRunnerMoveWhenGrounder();
        }
        else
        {
            setRunnerMoveWhenFlyBall(mayBeCaught);
        }
    }

    /// <summary>The ball touched the ground: nobody has to wait for a catch any more.</summary>
    public void setRunnerMoveAfterBound()
    {
        foreach (var runner in Active)
        {
            if (runner.runnerIndex != nHitterRunnerIndex && !runner.bGrounderWaitFlag)
                runner.setMove();
        }
    }

    /// <summary>The ball was caught in the air. Its out is not counted yet.</summary>
    public void setRunnerAfterFlyCatch()
    {
        if (getHitterRunner() is not { } hitter)
            return;
        foreach (var runner in Active)
        {
            // This out is not in nOutCount yet, so 2 means the catch was the third out and all
            // leave; at 0 or 1 just the batter does.
            if (runner == hitter || manager.nOutCount > 1)
                runner.setRunnerBench(false, false, false, false);
            else
                runner.SeeCatch();
        }
    }

    /// <summary>Everybody who has to make room for the batter goes one base further.</summary>
    public void setRunnerWalkMove()
    {
        field.ball.bFairBall = true;
        var (first, second, third) = (getRunnerIndex(First), getRunnerIndex(Second), getRunnerIndex(Third));
        // The man on third has to go only if first and second are both taken. With men on first
        // and third, he stays, and the other one and the batter move.
        if (first >= 0 && second >= 0)
        {
            At(third)?.setMove();
            runner[second].setMove();
        }

        At(first)?.setMove();
        getHitterRunner()?.setMove();
    }

    /// <summary>Runners who went with ball four and need not make room for the batter come back.</summary>
    public void baseOnBall_StealCancel()
    {
        foreach (var runner in Active)
        {
            if (runner is not { state: RunState.MOVE, currentPos: Second or Third } ||
                (runner.currentPos == Second ? check2ndBaseForceOut() : check3rdBaseForceOut()))
                continue;
            runner.setInitPos(runner.currentPos, false, false);
            runner.setStandby(BaseArriveMotion._NORMAL, false, true);
        }
    }

    public void runnerWildPitch(FieldParm.WildPitchCase wildCase, bool bBlock)
    {
        // A blocked ball lets the men on base run only after a third strike with two outs. With
        // one out they are sent back instead.
        var isRunning = !bBlock || (wildCase == FieldParm.WildPitchCase.NotOut && manager.nOutCount >= 2);
        if (!isRunning && wildCase == FieldParm.WildPitchCase.BaseOnBall)
        {
            baseOnBall_StealCancel();
            setRunnerWalkMove();
            return;
        }

        foreach (var runner in Active)
        {
            if (runner.runnerIndex == nHitterRunnerIndex)
                continue;
            if (isRunning)
                runner.setMoveOnBaseAfterCheckState();
            else
                runner.setMoveBack(false);
        }
    }

    public void setHitterRunnerWildPitchSetting(FieldParm.WildPitchCase wildCase, bool bBlock)
    {
        bNotOutRunning = false;
        if (wildCase is FieldParm.WildPitchCase.NoRunner or FieldParm.WildPitchCase.RunnerOnBase)
        {
            setHitterRunnerStealPickOffSetting(100);
            return;
        }

        if (wildCase == FieldParm.WildPitchCase.BaseOnBall)
        {
            bRunnerWalk = true;
            getHitterRunner()?.StartLate(-1);
            manager.setFourballCount(false);
            return;
        }

        // After a third strike the batter may run if the ball got away, first base is empty or two
        // are out. Blocked, with a man on first and one out, he is out and goes to the bench.
        bNotOutRunning = !bBlock || !checkBaseOnRunner(First) || manager.nOutCount >= 2;
        if (bNotOutRunning)
        {
            getHitterRunner()?.StartLate(MyMath.GetRand(0.5f, 2.5f));
        }
        else
        {
            getHitterRunner()?.setBench(RunState.GO_BENCH, RunnerOutMotion._NORMAL, 1);
            field.judge.setCall(Home, CallType._OUT);
        }

        manager.setNotOutSituation(bNotOutRunning);
        Hud.Control.BallCountUpdate();
    }

    /// <summary>The batter steps aside and watches.</summary>
    public void setHitterRunnerStealPickOffSetting(float gab)
    {
        if (getHitterRunner() is not { } hitter)
            return;
        hitter.setStandby(BaseArriveMotion._NORMAL, false, true);
        hitter.state = RunState.STANDBY;
        bOnRunning[First] = false;
        hitter.posX += batter.batterHand == CPlayer._LEFTHAND ? gab : -gab;
    }

    public void setRunnerMoveWhenFlyBall(bool bFlyOut)
    {
        foreach (var runner in Active)
        {
            if (runner.runnerIndex != nHitterRunnerIndex)
            {
                // While a catch is possible, a runner who broke from third goes straight back; the
                // others on base wait to see what becomes of the ball.
                if (runner is { bStealFlag: true, currentPos: Third } && bFlyOut)
                    runner.setMoveBack(false);
                else
                    runner.setFlyBallWait();
            }
            else if (field.bFoulFlyOut)
            {
                runner.posX += field.ball.firstAngle > 0 ? 140 : -140;
            }
            else if (!field.ball.bFairBallGuess)
            {
                runner.setFlyBallWait();
            }
            else
            {
                runner.setMoveOnBaseAfterCheckState();
            }
        }
    }

    public void setRunnerMoveWhenGrounder()
    {
        foreach (var runner in Active)
        {
            if (runner.runnerIndex == nHitterRunnerIndex)
                runner.setMoveOnBaseAfterCheckState();
            else
                runner.setMoveWhenGrounder();
        }

        // Looked at after the loop, when the man on third has his orders. If he holds, the one on
        // second has no free base ahead; the flag also keeps setRunnerMoveAfterBound from sending
        // him.
        if (getRunner(Third) is { bGrounderWaitFlag: true } && getRunner(Second) is { } follower)
        {
            follower.bGrounderWaitFlag = true;
            follower.setMoveBack(false);
        }
    }

    public void setRunnerMoveOnBase()
    {
        foreach (var runner in Active)
            runner.setMoveOnBaseAfterCheckState();
    }

    /// <summary>Between two players a runner may still wait for the sign to steal when the ball is hit.</summary>
    private void StartLateSteals()
    {
        foreach (var runner in Active)
        {
            // runnerCheckSteal gives up once the field view is open, so a runner still standing by
            // then gets his chance to break here.
            if (runner.state == RunState.STANDBY)
                runner.checkSteal();
            if (Mode.bPvpModeOrvane)
                runner.ShareSteal();
        }
    }
}
