namespace LateInnings;

// Making and removing runners, and settling them between plays.
public partial class runnerManager
{
    public void initInstance(Field field) { } // the scene has given it all it needs

    public void initRunner_StartInning()
    {
        runnerRegenIndex = nLastRunnerPos = nHitterRunnerIndex = arrayIndex = 0;
        bHitterRunnerSafe = bNotOutRunning = false;
        Array.Clear(runnerActive);
        ClearBases();
        Util.RemoveChild(Node);
    }

    public void initRunner_ChangeInning()
    {
        runnerRegenIndex = 0;
        ClearBases();
        Array.Clear(bBallOnBase);
        foreach (var runner in Active)
            runner.WalkAway();
    }

    public void checkDestroyRunner() => DestroyAllRunner();

    public void initRunnerEveryPitch()
    {
        foreach (var marks in (bool[][])[bBallOnBase, bOnRunning, bOneMoreBaseFlag, runnerRunScore])
            Array.Clear(marks);
        foreach (var runner in Active)
            runner.bOneBaseMore = false;
    }

    /// <summary>Makes the runner that a new batter will be. The last one goes, unless he reached a base.</summary>
    public void makeHitterRunner(CPlayer player, int order)
    {
        if (!bHitterRunnerSafe)
            getHitterRunner()?.WalkAway();
        nHitterRunnerIndex = runnerRegenIndex;
        if (Make(player, Home, order) is not { } made)
        {
            Log.Warn("no room for the batter-runner");
            Run(MakeHitterLater(player, order));
            return;
        }

        made.lineupCount = batter.curLineupCount;
        bHitterRunnerSafe = bOnBase[Home] = false;
        bForceOutFlag[First] = true;
        made.posX += batter.batterHand == CPlayer._LEFTHAND ? 120 : -50;
        made.posY += 20;
    }

    /// <summary>Puts a runner on a base; none when four are there already.</summary>
    public Runner? makeChanceRunner(CPlayer player, int basePosIndex, int order)
    {
        if (Make(player, basePosIndex, order) is not { } made)
            return null;
        made.bLastPitcher = bOnBase[basePosIndex] = true;
        return made;
    }

    /// <summary>Another player takes over for the runner on a base.</summary>
    public void changeRunner(CPlayer player, int baseIndex) => getRunner(baseIndex)?.setRunnerChange(player);

    public void disableRunner()
    {
        foreach (var runner in Active)
            runner.bRunnerActive = false;
    }

    /// <summary>A new pitcher isn't charged with those who are on base already.</summary>
    public void setLastPitcher()
    {
        foreach (var runner in Active)
            runner.bLastPitcher |= runner.runnerIndex != nHitterRunnerIndex;
    }

    public void destroyRunner(int index) =>
        At(Find(index, static (runner, serial) => runner.runnerIndex == serial))?.destroyRunner();

    public void DestroyRunnerExceptHitterRunner()
    {
        foreach (var runner in Active)
        {
            if (runner.runnerIndex != nHitterRunnerIndex)
                runner.destroyRunner();
        }
    }

    public void DestroyRunnerHitterRunner() => destroyRunner(nHitterRunnerIndex);

    public void DestroyAllRunner()
    {
        foreach (var runner in Active)
            runner.destroyRunner();
    }

    /// <summary>After a play: who is out or home goes, everybody else waits on his base for the next pitch.</summary>
    public void updateRunner()
    {
        Array.Clear(bOnBase);
        Array.Clear(runnerRunScore);
        foreach (var runner in Active)
        {
            runner.setUpdate();
            if (runner.currentPos is >= First and < Home)
                bOnBase[runner.currentPos] = true;
        }

        Array.Clear(bOnRunning);
        Array.Clear(bOnBackRunning);
        bRunnerWalk = bRunDownCase = bRunnerHomeRun = bWildPitchRunning = bNotOutRunning = bPickOff = false;
        homeShobu = HomeShobu._NONE;
    }

    /// <summary>Marks the bases at which a runner has no way back, from first base on.</summary>
    public void checkForcedOut()
    {
        Array.Clear(bForceOutFlag);
        if (bStealBase || bPickOff || !IsTaken(First))
            return;
        bForceOutFlag[First] = bForceOutFlag[Second] = true;
        bForceOutFlag[Third] = IsTaken(Second);
        bForceOutFlag[Home] = bForceOutFlag[Third] && IsTaken(Third);
    }

    public void chekcOnRunning()
    {
        Array.Clear(bOnRunning);
        foreach (var runner in Active)
        {
            if (runner is { bMoving: true, bMoveForward: true })
                bOnRunning[runner.destPos] = true;
        }
    }

    /// <summary>A throw was caught on this base.</summary>
    public void setForceOutRunner(int curBase)
    {
        foreach (var runner in Active)
        {
            if (curBase >= 0 && runner.destPos == curBase && runner.checkActive())
                runner.setForceOut();
        }
    }

    public void setRunnerTransform()
    {
        foreach (var runner in Active)
            runner.init_WhenFieldView();
    }

    public void setRunnerInitPos()
    {
        foreach (var runner in Active)
            runner.setRunnerInitPos();
    }

    public void setRunnerStandBy()
    {
        foreach (var runner in Active)
        {
            if (runner.runnerIndex == nHitterRunnerIndex || !runner.checkActive())
                continue;
            runner.basetagDecision = BaseTagDecision.None;
            runner.setStandby(BaseArriveMotion._NORMAL, false, true);
        }
    }

    public void setRunnerLead()
    {
        foreach (var runner in Active)
            runner.setLead();
    }

    public void setRunnerCamera(bool battingView)
    {
        foreach (var runner in Active)
            runner.setBvCamera(battingView);
    }

    public void RunnerCameraOff()
    {
        foreach (var runner in Active)
            runner.setCamera(false);
    }

    /// <summary>He sees that nobody will catch the ball, and runs as fast as he can.</summary>
    public void runnerFullAccell(int dstBase)
    {
        if (getDestRunner(dstBase) is { } runner)
            runner.curSpeed = runner.RUNNER_SPEED;
    }

    /// <summary>Adds the runs of this play to the statistics, which are kept of the player's own cards.</summary>
    public void addRunnerRunStat()
    {
        for (var slot = 0; slot < runnerRunScore.Length; slot++)
        {
            if (Mode.bRecordPossible && manager.bMyTurn && runnerRunScore[slot] && runnerData[slot]?.curCard is { } card)
                RecordUtil.AddRecord(card.cardDataIndex, Param.ST_R, 1);
            runnerRunScore[slot] = false;
        }
    }

    private void ClearBases()
    {
        foreach (var marks in (bool[][])[bOnBase, bForceOutFlag, bOnRunning, bOnBackRunning])
            Array.Clear(marks);
    }

    private bool IsTaken(int index) => bOnBase[index] || bOnRunning[index];

    private Runner? Make(CPlayer player, int onBase, int order)
    {
        arrayIndex = FreeSlot();
        if (arrayIndex < 0)
            return null;
        var made = runner[arrayIndex] = Util.LoadRunner(Node, runnerRegenIndex).GetOrAdd<Runner>();
        runnerActive[arrayIndex] = true;
        made.loadRunner(player);
        made.initSetting(player, field, runnerRegenIndex, !manager.bMyTurn, arrayIndex);
        made.initSpecialFlag();
        made.currentPos = made.lastPos = onBase;
        made.setStandby(BaseArriveMotion._NORMAL, false, true);
        made.setRunnerChange(player);
        made.runnerOrder = order;
        Hud.MiniMap.makeMinimapRunner(manager, made, 0, onBase == Home);
        runnerRegenIndex++;
        return made;
    }

    /// <summary>Whoever is only walking off makes room.</summary>
    private int FreeSlot()
    {
        var slot = Array.IndexOf(runnerActive, false);
        if (slot >= 0)
            return slot;
        slot = Array.FindIndex(runner, static runner => !runner.checkActive());
        if (slot >= 0)
            runner[slot].destroyRunner();
        return slot;
    }

    private IEnumerator<Wait> MakeHitterLater(CPlayer player, int order)
    {
        yield return Wait.Seconds(0.5f);
        if (batter.pBatter == player && getHitterRunner() is null)
            makeHitterRunner(player, order);
    }
}
