namespace LateInnings;

// The end of a play: its runs, its outcome for the batter, and the way back to the plate.
public partial class Field
{
    private const float LongestShow = 5;

    /// <summary>Closes the play. Several actors may ask for it; the first one does it.</summary>
    public IEnumerator<Wait> updateFieldScene(float delay, bool bSetBattingView)
    {
        // In the batting games and the practice the first bounce has ended it.
        if (Mode.gameMode != Mode.GameMode.NormalGame || manager.playState == PlayState.PLAY_GAME_RESULT || !TakePlayEnd())
            yield break;
        if (manager.pvpSyncAskPitchReadySkipStep == 1)
            manager.pvpSyncAskPitchReadySkipStep = 2;
        checkNoReceiveState();
        batter.changePosition(0, 0.1f);
        batter.bReadyAnim = bUpdateStealOrPickOff = false;
        yield return Run(manager.ShowDelayedBonus());
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            realAddScore = getAddScore = 0;
        yield return Run(setAddScore());
        var rest = bAddScore ? delay + 0.5f : delay;
        fireWorkObj.Get<fireWork>()!.BurnOutIn(rest);
        yield return Wait.Seconds(rest);
        if (!bFieldViewActive)
            yield break;

        returnCheckTime2 = 0; // from here on nobody may close this play a second time
        var isBuntDue = SettleAtBat();
        ClearPitch();
        run.updateRunner();
        if (Mode.bPvpModeOrvane)
            yield return Run(SyncResult());
        updateFielder();
        if (isBuntDue)
            batter.buntResult = batter.getBuntDynamicResult();
        ball.bStunBall = false;
        if (batter.bNewBatter)
            yield return Run(BringBatter());
        Hud.Control.BallCountUpdate();
        if (bSetBattingView)
            returnBattigView();
        manager.bThreeOutChange = manager.Pvp_FiendResultSync = false;
    }

    /// <summary>A pitch got away with nobody on base: the same batter goes on.</summary>
    public IEnumerator<Wait> updateFieldScene_WildPitch(float delay)
    {
        if (!TakePlayEnd())
            yield break;
        batter.changePosition(0, 0.1f);
        yield return Wait.Seconds(delay);
        batter.bReadyAnim = false;
        ClearPitch();
        run.updateRunner();
        judge.InitPosition();
        updateFielder();
        ball.bStunBall = false;
        manager.bFromFoulCase = true;
        returnBattigView();
        manager.bThreeOutChange = manager.Pvp_FiendResultSync = false;
    }

    /// <summary>Closes a play whose ball lies where a bad throw left it, unless somebody fetches it.</summary>
    public IEnumerator<Wait> CloseForgottenPlay()
    {
        yield return Wait.Seconds(3);
        yield return Wait.Until(noRunnerMove, LongestShow);
        if (bFieldViewActive && ball is { bBallStop: true, step: BallStep.BALL_THROW or BallStep.BALL_ERROR_STATE })
            yield return Run(updateFieldScene(0, true));
    }

    public void returnBattigView()
    {
        // A special ball waits while the pitcher throws to a base.
        if (pitcher.bStartPitch)
            manager.pitcherBallInit();
        if (bFieldingSkillActive)
            manager.checkDefenseSkillMission();
        if (bRunningSkillActive)
            manager.checkRunningSkillMission();
        bFieldingSkillActive = bRunningSkillActive = false;
        doublePlayCheckCount = 0;
        EndCeremony();
        returnCheckInit();
        if (!manager.checkBattingViewReturn())
            return;
        foreach (var player in fielder)
            player.bObjectInit = false;
        if (!manager.checkChanceModeEnd((int)chanceResult))
            manager.returnBattingView();
    }

    /// <summary>Leaves a play during which this player's own connection broke.</summary>
    public IEnumerator<Wait> fieldCancelProcess(bool bFair)
    {
        if (!TakePlayEnd())
            yield break;
        bFieldViewActive = false;
        setOnlyRunnerMove_Stop(false);
        setFielderDeactive();
        yield return Wait.Until(() => !manager.bReconnectFlow && manager.pvpReconnectCompleteType == 0, 15);
        yield return Wait.Step;
        if (!bFair)
        {
            returnBattigView();
            batter.animInit();
            batter.waitAnim();
            yield break;
        }

        if (manager.pvpSyncAskPitchReadySkipStep > 0)
            manager.pvpSyncAskPitchReadySkipStep = 3;
        batter.nextBatter();
        yield return Run(BringBatter());
        returnBattigView();
    }

    /// <summary>Takes over how the side at bat saw the play end.</summary>
    public void FieldResultSync()
    {
        var told = (manager.Pvp_myScore, manager.Pvp_otherScore, manager.Pvp_outCount, manager.Pvp_bThreeOut,
            manager.Pvp_bGoodBye);
        var seen = (manager.nGameScore[0], manager.nGameScore[1], manager.nOutCount, manager.bThreeOutChange,
            manager.bGoodByeHitCall);
        var goesOn = !manager.Pvp_bThreeOut && !manager.Pvp_bGoodBye;
        if (goesOn && (manager.bThreeOutChange || manager.bGoodByeHitCall))
        {
            // The half was taken for over, so nobody has come up.
            (manager.bThreeOutChange, manager.bGoodByeHitCall) = (false, false);
            (manager.nGameScore[0], manager.nGameScore[1]) = (told.Pvp_myScore, told.Pvp_otherScore);
            batter.nextBatter();
        }

        if ((goesOn && TakeRunners(manager.Pvp_bOnBase, manager.Pvp_OnBaseRunnerOrder)) | (seen != told))
            manager.Corrections++;
        (manager.nGameScore[0], manager.nGameScore[1], manager.nOutCount, manager.bThreeOutChange,
            manager.bGoodByeHitCall) = told;
        if (seen != told)
            Hud.Control.SetScoreUpdate();
    }

    /// <summary>Which of the three bases are taken, and by whom of the batting order; 0 stands for nobody too.</summary>
    public (bool[] OnBase, int[] Orders) DescribeRunners() =>
    (
        run.bOnBase[..3],
        [.. Enumerable.Range(0, 3)
            .Select(index => run.getRunnerIndex(index) is >= 0 and var slot ? run.runner[slot].runnerOrder : 0)]
    );

    /// <summary>Puts these batters on the bases, unless they stand there already. Answers whether it had to.</summary>
    public bool TakeRunners(bool[] onBase, int[] orders)
    {
        if (Enumerable.Range(0, onBase.Length).All(index => IsThere(index) && run.bOnBase[index] == onBase[index]))
            return false;
        run.DestroyRunnerExceptHitterRunner();
        for (var index = onBase.Length - 1; index >= 0; index--)
        {
            run.bOnBase[index] = false;
            if (onBase[index])
                run.makeChanceRunner(BallPlayManager.Teams.GetBatter(orders[index]), index, orders[index]);
        }

        return true;

        bool IsThere(int index) =>
            !onBase[index] || (run.getRunnerIndex(index) is >= 0 and var slot && run.runner[slot].runnerOrder == orders[index]);
    }

    public void syncRunner() { } // both machines have played the same play

    public void setFireWorkDeActive() => fireWorkObj.IsOn = false;

    private bool TakePlayEnd()
    {
        if (bPlayEndTaken)
            return false;
        returnCheckTime2 = 0;
        isOpened = false;
        return bPlayEndTaken = true;
    }

    /// <summary>Who bats next. Answers whether the bunt that the batter plans has to be thought over.</summary>
    private bool SettleAtBat()
    {
        if (run.bWildPitchRunning)
            SettleWildPitch();
        else if (run.bPickOff || run.bStealBase)
            return SettleSteal();
        else if (ball.bFairBall || ball.bHomeRunCall)
            SettleHit();
        else
            return SettleFoul();
        return false;
    }

    private void SettleWildPitch()
    {
        switch (wildPitchCase)
        {
            case FieldParm.WildPitchCase.NoRunner:
                manager.bFromFoulCase = true;
                break;
            case FieldParm.WildPitchCase.RunnerOnBase:
                manager.bFromFoulCase = true;
                SettleRunners();
                break;
            default:
                batter.nextBatter();
                break;
        }
    }

    private bool SettleSteal()
    {
        bUpdateStealOrPickOff = true;
        if (manager.bStealStrikeOut)
        {
            run.bHitterRunnerSafe = manager.bStealStrikeOut = false;
            batter.nextBatter();
            return false;
        }

        batter.readyAnim();
        manager.bFromFoulCase = true;
        var isBuntDue = false;
        if (!manager.bMyTurn)
        {
            isBuntDue = !run.bStealBase && !run.bPickOffResultOut;
            if (run.bPickOffResultOut)
                run.stealCancel();
            if (!isBuntDue)
                (batter.botBunt, batter.buntType, batter.buntResult) = (false, SimulBuntType.NONE, SpecificBuntType.NONE);
            batter.bNewBatter = run.bPickOffResultOut = false;
        }

        SettleRunners();
        return isBuntDue;
    }

    /// <summary>Runners alone have moved. They may have ended the half or the match before the batter was done.</summary>
    private void SettleRunners()
    {
        run.checkUpdateOnBaseAfterSteal();
        if (manager.checkGoodByeGame() || manager.bThreeOutChange)
            manager.TakeBackAppearance();
    }

    private void SettleHit()
    {
        if (batter.bBuntHit && manager.bMyTurn)
            manager.AddCompleteMission(MissionType.Bunt, 1);
        batter.nextBatter();
        if (manager.pvpSyncAskPitchReadySkipStep == 2)
            manager.pvpSyncAskPitchReadySkipStep = 3;
    }

    private bool SettleFoul()
    {
        manager.bFromFoulCase = true;
        run.bHitterRunnerSafe = false;
        if (!manager.bMyTurn && batter.buntType is SimulBuntType.DRAG or SimulBuntType.SQUEEZE)
            batter.buntType = SimulBuntType.NONE;
        run.checkUpdateOnBaseAfterSteal();
        return manager.bMyTurn;
    }

    private void ClearPitch()
    {
        manager.bStrike = manager.bStrikeOut = manager.bBall = manager.bBaseOnBalls = false;
        batter.bHitted = batter.bHitChecked = false;
        getAddScore = realAddScore = 0;
    }

    private IEnumerator<Wait> SyncResult()
    {
        if (manager.bMyTurn)
        {
            pvpmanager.Instance.SendFieldResultSync(manager);
            yield break;
        }

        if (manager.bOppFieldBonusEvent)
            yield return Wait.Seconds(2);
        manager.bOppFieldBonusEvent = false;
        yield return Wait.Until(() => manager.Pvp_FiendResultSync, 2);
        if (manager.Pvp_FiendResultSync)
            FieldResultSync();
    }

    /// <summary>Makes the next batter. One whose looks don't come plays in those at hand.</summary>
    private IEnumerator<Wait> BringBatter()
    {
        battingview.Node.IsOn = batter.Node.IsOn = true;
        var loading = batter.Run(batter.LoadBatter2(1));
        yield return Wait.Until(() => loading.IsOver, LongestShow);
    }

    private void EndCeremony()
    {
        if (!bHomerunCeremony)
            return;
        (bHomerunCeremony, bSkyShown) = (false, true);
        if (fireWorkObj.IsOn)
            fireWorkObj.Get<fireWork>()!.setBattingview();
        setFireWorkDeActive();
        if (fireWorkView == CameraView.PitcherCenter)
            battingview.settingView(CameraView.PitcherCenter, false);
        manager.boardEvent = CenterBoard.BoardEvent.NONE;
    }
}
