namespace baseballplay;

// Both players ready for a pitch.
public partial class BallPlayManager
{
    private const float LongestPlayWait = 15, StealPatience = 6;

    private Routine? readySync;

    /// <summary>The half in which the two sides last got as far as a pitch.</summary>
    private int lastPitchedHalf;

    /// <summary>
    /// How often the side at bat had to put this one right about a play. Each time is a fault, or a lost message.
    /// </summary>
    public int Corrections { get; set; }

    public void GetBatterReady(PvpBattingReadyInfo r)
    {
        readySync?.Stop();
        readySync = Hud.Run(processBatterReadySync(r)); // outlives what the match stops
    }

    /// <summary>Takes over the match as the side at bat has it, once the play here is over too.</summary>
    public IEnumerator<Wait> processBatterReadySync(PvpBattingReadyInfo r)
    {
        yield return Wait.Until(IsSettled, LongestPlayWait);
        readySync = null;
        if (!IsSettled())
            yield break;
        bPvpBatterReadyCheck = true;
        if (r.bTopInning != bTopInning)
            AgreeOnHalf(r);
        else if (!bMyTurn)
            syncBatterReady(r);

        bool IsSettled() => IsAtRest && eventProcess != EventProcessType.BattingReady && !IsBallOnItsWay;
    }

    public void syncBatterReady(PvpBattingReadyInfo r)
    {
        Park.SetParkFactor(r.windSpeed, r.windDir, r.density);
        var isNews = field.TakeRunners(r.bOnBase, r.onBaseRunnerOrder) | TakeScore(r);
        var isOtherCount = (r.ballCount, r.strikeCount, r.outCount) != (nBallCount, nStrikeCount, nOutCount);
        if (isOtherCount)
        {
            TakeCount(r.ballCount, r.strikeCount, r.outCount);
            Hud.Control.BallCountUpdate();
            battingview.updateBoard();
        }

        var isOtherBatter = Teams.GetLineupCount(1) != r.otherOrder;
        Teams.SetOrder(0, r.myOrder);
        Teams.SetOrder(1, r.otherOrder);
        if (isOtherBatter)
        {
            HaltPitch();
            (bPvpBatterReadyCheck, eventProcess) = (true, EventProcessType.StartInning);
            Hud.NetwokrPopup.SetNetwork(true);
            batter.Run(batter.nextBatterMissOrder(0.1f));
        }

        if (isNews || isOtherBatter)
            Hud.Event.ShowNetworkError();
        if (isNews || isOtherBatter || isOtherCount)
            Corrections++;
    }

    /// <summary>The pitch waits until it is known whether somebody steals with it.</summary>
    public IEnumerator<Wait> pitchWaitDealy()
    {
        yield return Wait.Until(() => bPVPStealCheck, StealPatience);
        if (!bPVPStealCheck)
            Hud.Event.ShowNetworkError();
        batter.buntMotionCheck();
        startMyPitchAction();
        bPVPStealCheck = false;
    }

    public void pitchInfoSending()
    {
        (pvpTimerChecker, bPvpPitchInfoSending) = (0, true);
        if (Mode.bPvpNullBotActivate)
            PitchToNullBot();
    }

    public void pitchInfoRecieving() => bPvpPitchInfoRecieve = true;

    /// <summary>Throws the pitch as if the other side had answered it.</summary>
    public void PitchToNullBot()
    {
        bPVPStealCheck = bPvpPitchInfoRecieve = pitchingActionDone = true;
        pitchdealy?.Stop();
        pitchdealy = Run(pitchWaitDealy());
    }

    /// <summary>Puts a bot who does nothing of his own accord in the other player's place.</summary>
    public void nullBotSetting()
    {
        (Mode.bPvpNullBotActivate, Mode.bPvpModeOrvane) = (true, false);
        (botLevel, botPitchType, botPitchSpeedType) = (BotLevel.Easy, BotPitch.Normal, BotPitchSpeed.Slow_Gesei);
        (botBallThrowType, botRunnerType, botOneMoreBaseType) = (BallThrow.Ball_0, BotRunner.Never, BotOneMoreBase.Never);
        (botBuntType, botBatUseType, botEmojiType) = (BotBunt.Never, BotBatUse.Never, BotEmoji.Mute);
        PitchToNullBot_Type2();
    }

    /// <summary>Starts the pitch that the match has been waiting for.</summary>
    public void PitchToNullBot_Type2()
    {
        if (pitcher.bStartPitch || pitcher.bRelease)
            return;
        if (bMyTurn && IsClockRunning)
            startOtherPitch();
        else if (!bMyTurn && bPvpPitchInfoSendCheck)
            startMyPitchAction();
    }

    private bool IsClockRunning => eventProcess is EventProcessType.PitchTimer or EventProcessType.PitchSelected;

    private bool IsBallOnItsWay => eventProcess != EventProcessType.PitchReady &&
        pitcher.pState is PitcherState._PITCHING or PitcherState._RELEASE or PitcherState._FINISH;

    private bool TakeScore(PvpBattingReadyInfo r) =>
        bMyHome ? TakeScore(r.homeScore, r.awayScore) : TakeScore(r.awayScore, r.homeScore);

    /// <summary>Only one side has ended the half. The one that batted in it is right; the other follows.</summary>
    private void AgreeOnHalf(PvpBattingReadyInfo r)
    {
        var isAhead = HalfOf(nInningCount, bTopInning) > lastPitchedHalf;
        bPvpBatterReadyCheck = false;
        if (isAhead != bMyTurn || lastPitchedHalf == 0)
            return;
        HaltPitch();
        TakeScore(r);
        Hud.Event.ShowNetworkError();
        Corrections++;
        if (isAhead)
            Run(TakeAtBat(true, r.otherOrder, (r.ballCount, r.strikeCount, r.outCount), r.bOnBase, r.onBaseRunnerOrder));
        else
            Event_ChangeInning();
    }

    private void ShowOpponentsPower()
    {
        if (!bMyTurn && pvpPowerProcess != 0 && pitcher.pState == PitcherState._GET_SIGN)
            batter.oppPowerChangeMode(pvpPowerProcess);
        pvpPowerProcess = 0;
    }

    /// <summary>The first pitch is watched for its answer, and every pitch for not coming at all.</summary>
    private void WatchPitch()
    {
        if (bPvpIBBFlag && IsClockRunning)
        {
            bPvpIBBFlag = false;
            Event_IntentionalWalk();
        }

        if (bPvpPitchInfoSending && bPvpPitchInfoRecieve)
        {
            bPvpPitchInfoSending = false;
            Hud.NetwokrPopup.SetNetwork(false);
        }

        pvpTimerChecker += Clock.StepLength;
        lullTime = eventProcess < EventProcessType.PitchTimer ? 0 : lullTime + Clock.StepLength;
        if (bPvpDisconnectionBattingviewSync || (bPvpPitchInfoSending && pvpTimerChecker > AnswerTime) || lullTime > LongestLull)
        {
            (bPvpDisconnectionBattingviewSync, lullTime) = (false, 0);
            MissAnswer();
        }
    }
}
