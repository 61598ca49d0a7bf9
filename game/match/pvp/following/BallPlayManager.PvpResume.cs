namespace baseballplay;

// Stopping a match between two people, and taking it up again where the one who stayed has it.
public partial class BallPlayManager
{
    private const int NoRunner = -1;

    private Stop stop;

    /// <summary>Where a match stands while one player waits for the other.</summary>
    private enum Stop { Plate, BatterComing, BallHit, HalfOver, WalkOff }

    public bool IsHalfOver => bGameSet || (bReconnectFlow && stop == Stop.HalfOver);

    /// <summary>At the plate, and nothing has come of the pitch yet: it can be called off and thrown again.</summary>
    private bool IsAtRest => playState is PlayState.PLAY_BATTING_VIEW or PlayState.PLAY_BATTING_VIEW_PRE && eventProcess switch
    {
        EventProcessType.BattingReady or EventProcessType.PitchReady => true,
        EventProcessType.PitchTimer or EventProcessType.PitchSelected or EventProcessType.Pitched =>
            !pitcher.checkCountDone && !batter.bHitted && !batter.bPreHitCheck,
        _ => false,
    };

    /// <summary>The other player asks how the match stands, or (with a record) tells this one, who was away.</summary>
    public void reconectionComplete(bool bDisconnected, PvpBatterSync_Diconnect? r)
    {
        if (!bDisconnected)
        {
            AnswerReturn();
            return;
        }

        if (!IsAsking || r == null || IsEnding)
            return;
        SendGameLog(BaseballPlayLog.PvpPhotonMyReconnect, "");
        EndFlow();
        bReconnectionComplte = true;
        disconnectUpdate(r);
    }

    /// <summary>Takes over the match as the other player has it, and goes on from there.</summary>
    public void disconnectUpdate(PvpBatterSync_Diconnect r)
    {
        TakeScore(r.nMyScore, r.nOppScore);
        var halvesBehind = HalfOf(r.nInning, r.bTopInning) + (r.nOut == 3 ? 1 : 0) - HalfOf(nInningCount, bTopInning);
        int[] orders = [r.firstRunnerOrder, r.secondRunnerOrder, r.thirdRunnerOrder];
        var onBase = Array.ConvertAll(orders, static order => order != NoRunner);
        bGoodByeHitCall = bThreeOutChange = bGameSet = false;
        if (halvesBehind > 0)
            stop = Stop.HalfOver;
        if (halvesBehind > 0 || r.nOut == 3)
            GoOn();
        else
            Run(TakeAtBat(halvesBehind < 0, r.batterOrder, (r.nBall, r.nStrike, r.nOut), onBase, orders));
    }

    private static int HalfOf(int inning, bool isTop) => (2 * inning) + (isTop ? 0 : 1);

    private void AnswerReturn()
    {
        if (IsEnding)
        {
            if (bGameOver)
                TellState();
            return;
        }

        // When both were away, the one in the first seat answers. Who is in the middle of a play will be asked again.
        var rooms = MainManager.Photon;
        if (IsAsking ? rooms.Relay.Room?.Me.Number > rooms.OppoentID : !bReconnectFlow && (!IsAtRest || IsOpponentAway))
            return;
        TellState();
        if (!bReconnectFlow)
            return;
        SendGameLog(BaseballPlayLog.PvpPhotonOppReconnect, "");
        EndFlow();
        bReconnectionComplte = true;
        GoOn();
    }

    private void TellState()
    {
        var (onBase, orders) = field.DescribeRunners();
        pvpmanager.Instance.SendReconnectionAllowInfo(this, Teams.GetLineupCount(), On(0), On(1), On(2));

        int On(int index) => onBase[index] ? orders[index] : NoRunner;
    }

    private Stop StopAtPlate() =>
        batter.bHitted ? Stop.BallHit : eventProcess == EventProcessType.BattingReady ? Stop.BatterComing : Stop.Plate;

    /// <summary>Calls the pitch off, wherever it is, and forgets what the two sides had agreed on for it.</summary>
    private void HaltPitch()
    {
        stopAllBattinviewEvent();
        readySync?.Stop();
        earlyOrders.Clear();
        bUpdate = bPitchProcessReady = bPvpBatterReadyCheck = bPvpPitchReadyCheck = bPvpPitchInfoSending = false;
        bPvpIBBFlag = bPVPStealCheck = false;
        Hud.Control.StopTimer();
        Hud.Control.DisableTimer();
        if (playState is not (PlayState.PLAY_BATTING_VIEW or PlayState.PLAY_BATTING_VIEW_PRE))
            return;
        CloseControls();
        Hud.Control.hideBattingControl();
        Hud.Control.hidePitchingControl();
        Hud.Control.JoyStickActive(false);
        Hud.Control.steal_pickoff_active(false);
        Hud.RemoveBatUI();
        Hud.RemoveBallUI();
        foreach (var actor in (Component[])[pitcher, batter, pitch.battingSystem, field.run, Hud.Control.pitchingControl])
        {
            actor.StopRoutines();
            actor.CancelCalls();
        }

        pitch.battingSystem.setSystemDraw(false);
        pitcher.pState = PitcherState._NONE;
        pitcher.bRelease &= pitcher.checkCountDone; // what wasn't counted is thrown again
        ReplayReadyAnim();
        field.run.stealCancel();
        field.run.setStealInvalid();
        field.run.setRunnerInitPos();
        field.run.checkUpdateOnBaseAfterSteal(); // who had broken for the next base has his own again
    }

    /// <summary>Takes the match up where it was stopped.</summary>
    private void GoOn()
    {
        var place = stop;
        stop = Stop.Plate;
        switch (place)
        {
            case Stop.Plate:
                askAgain_PitchReady();
                break;
            case Stop.BatterComing:
                Event_BattingReady();
                break;
            case Stop.BallHit:
                BringBatterAnew();
                break;
            case Stop.HalfOver:
                Event_ChangeInning();
                break;
            default:
                Event_GameOver();
                break;
        }
    }

    /// <param name="isHalfBefore">This side has ended a half that goes on over there.</param>
    private IEnumerator<Wait> TakeAtBat(
        bool isHalfBefore, int order, (int Balls, int Strikes, int Outs) count, bool[] onBase, int[] orders)
    {
        var isSameBatter = !isHalfBefore && stop <= Stop.BatterComing && Teams.GetLineupCount() == order;
        if (isHalfBefore)
            yield return Run(ReturnToHalfBefore());
        TakeCount(count.Balls, count.Strikes, count.Outs);
        Hud.Control.BallCountUpdate();
        if (!isSameBatter)
            field.run.DestroyAllRunner();
        field.TakeRunners(onBase, orders);
        Teams.SetOrder(order);
        checkGoodByeGame();
        stop = bGoodByeHitCall ? Stop.WalkOff : isSameBatter ? stop : Stop.BallHit;
        GoOn();
    }

    private IEnumerator<Wait> ReturnToHalfBefore()
    {
        eventProcess = EventProcessType.StartInning;
        PutControlsAway();
        field.run.initRunner_ChangeInning();
        nInningCount -= bTopInning ? 1 : 0;
        (bTopInning, bMyTurn) = (!bTopInning, !bMyTurn);
        Teams.SetTeam(bMyTurn ? 0 : 1);
        field.setBenchPosition();
        battingview.setBoardInit(false);
        Hud.Control.InningUpdate();
        bRunnerSettingCount -= 2;
        yield return Run(SetUpHalf());
        field.setReadyField();
        Hud.Emoji.emojiUIActive(true);
    }

    /// <summary>Whoever is next in the order comes up as the first batter of a half does.</summary>
    private void BringBatterAnew()
    {
        eventProcess = EventProcessType.StartInning;
        field.run.bHitterRunnerSafe = batter.bHitted = batter.bHitChecked = bStrike = bStrikeOut = bBall = bBaseOnBalls = false;
        field.run.updateRunner();
        field.updateFielder();
        bBatterForceLoad = true;
        returnBattingView();
    }

    private bool TakeScore(int mine, int other)
    {
        if ((nGameScore[0], nGameScore[1]) == (mine, other))
            return false;
        (nGameScore[0], nGameScore[1]) = (mine, other);
        Hud.Control.SetScoreUpdate();
        battingview.updateBoard();
        return true;
    }
}
