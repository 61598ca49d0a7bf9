/*
 * Carries a match from half to half. Event_gameOpening resets the state and starts
 * startInningProcess, which on the first run also finds the opponent, settles the first inning and
 * lifts the loading screen, then sets up the field, announces the half and hands over to batting.
 * Event_ChangeInning runs changeProcess, which either ends the game or turns the sides over and
 * starts the next half. bGameStarted separates the opening from later halves, while bTopInning,
 * bMyTurn and nInningCount say whose half it is.
 */
using System.Globalization;

namespace baseballplay;

// Half innings, from the opening of the match to the last change of sides.
public partial class BallPlayManager
{
    private const float PlaySpeed = 1;

    public void Event_gameOpening()
    {
        if (checkNormalMode())
        {
            MainManager.Platform.FirebaseLogEvent(
                Mode.NoPitchGauge ? "PITCHER_UI_AUTO_01" :
                Mode.pitchGaugeType == Mode.PitchGauge.Normal ? "PITCHER_UI_NORMAL_01" : "PITCHER_UI_CIRCLE_01");
        }

        // bGameStarted has to be false here, since startInningProcess takes that as the sign of an
        // opening.
        bGameStarted = bPitchingProcessDoubleFlag = bFromFoulCase = pvpmanager.bWaitPopupCheck = false;
        eventProcess = EventProcessType.GameOpening;
        // The camera choice below reads bMyTurn, which is worked out in here.
        initRule();
        if (bMyTurn)
            setRunnerFieldBack([false, false, true]);
        else
            setFieldBack(FieldBackPosition.HomeBench);
        battingview.zoneUI.setZoneActive(false);
        Event_startInning();
    }

    /// <summary>
    /// Puts the state of a match back to its beginning. Sides come first, because the indices
    /// depend on them, and the stadium's rule is read before the start inning is applied.
    /// </summary>
    public void initRule()
    {
        bGameOver = bGoodByeHitCall = bWalkOffSound = bTopInningFinish = bGameSet = bInvalid = bRetired = isOpponentLeaving = false;
        bStrike = bStrikeOut = bThreeOutChange = false;
        bTopInning = true;
        inningChangeNum = 0;
        // The visitors bat first, so a player who is not at home starts on offence. Offence is
        // then index 0, the player's own side, and defence is index 1.
        bMyTurn = !bMyHome;
        offenseIndex = bMyTurn ? 0 : 1;
        defenseIndex = 1 - offenseIndex;
        resetCount();
        ClearBoxScore();
        field.setBenchPosition();
        ClearRewards();
        ClearConnection();
        if (curStadiumRule is { } rule)
        {
            pvpStartInning = rule.StartInning;
            // The last inning is held between 10 and 12: a rule that says 9 gives 10, and one that
            // says 15 gives 12.
            Mode.maxInning = Math.Clamp(rule.EndInning, 10, 12);
        }

        SetStartInning(pvpStartInning);
        boardEvent = CenterBoard.BoardEvent.NONE;
    }

    public void Event_startInning() => Run(startInningProcess());

    /// <summary>Two people end a half together: when one of them is away, this waits for him.</summary>
    public void Event_ChangeInning()
    {
        if (!NoticeDrop(Stop.HalfOver))
            Run(changeProcess());
    }

    /// <summary>
    /// Prepares the counters for a half. With fieldInitSetting false, runners, umpires and ball
    /// flags stay as they are and just the counters and pitching flags are reset.
    /// </summary>
    public void initInningParameter(bool fieldInitSetting)
    {
        offenseIndex = bMyTurn ? 0 : 1;
        defenseIndex = 1 - offenseIndex;
        resetCount();
        if (fieldInitSetting)
        {
            field.run.initRunner_StartInning();
            foreach (var umpire in field.judge.judge)
                umpire.setStartGame();
            // Runners that the rule puts on base come after the bases are initialised for the
            // half, or that step would work on them too.
            runnerSettingByRule();
            field.bUpdateStealOrPickOff = field.ball.bHomeRunCall = field.ball.bFoulCall = false;
            field.fieldShift = 0;
        }

        nBatterCount = leadOff = 0;
        outCountIF = nOutCount; // an error may cost the last out of those that the stadium leaves
        pitcher.bSetPosReady = bThreeOutChange = false;
        beanBallMode = BeanBallMode.None;
        initFieldBonusParmWhenInitInning();
    }

    /// <summary>
    /// Runs the start of a half in a fixed order: opponent, set-up, curtain, announcement, then
    /// play. The steps are awaited one after another, so a later one can rely on the field being
    /// ready.
    /// </summary>
    public IEnumerator<Wait> startInningProcess()
    {
        FindOpponent();
        yield return Wait.Seconds(0.3f);
        Hud.Field.RunnerMinimap(false);
        eventProcess = EventProcessType.StartInning;
        // Taken now, because bGameStarted is set further down while the opening still has steps to
        // run.
        var isOpening = !bGameStarted;
        var isDeserted = false;
        var loadingDelay = 0f;
        if (isOpening && Mode.bPvpModeOrvane)
        {
            yield return Run(MeetPlayer());
            // Kept in a local, since MeetPlayer may already have switched the match to a bot. In a
            // friend match BeginHalf turns this into a loss.
            isDeserted = Mode.bFriendMatch && pvpmanager.bMeLeftRoom;
        }
        else if (isOpening)
        {
            if (Mode.bSurvival && pvpmanager.Instance.SelectedInning > 0)
                SetStartInning(Math.Clamp(pvpmanager.Instance.SelectedInning, 7, 9));
            teamColorBotInfo();
            loadingDelay = getGaraNetworkDelay(NetworkGaraState.FirstLoading);
            if (loadingDelay > 0)
                yield return Wait.Seconds(loadingDelay);
        }

        if (isOpening)
            ReportStart();
        bGameStarted = bPvpGameStarted = true;
        yield return Run(SetUpHalf());
        if (isOpening)
            yield return Run(LiftCurtain(loadingDelay > 0));
        yield return Run(AnnounceHalf());
        BeginHalf(isDeserted);
    }

    /// <summary>
    /// Closes a half. The end of the game is judged first and acted on after the players have left
    /// and any late bonus has been shown.
    /// </summary>
    public IEnumerator<Wait> changeProcess()
    {
        NoteProgress();
        // A pitch still waiting in a delayed call would otherwise be thrown during the change.
        CancelCalls(startMyPitchAction);
        eventProcess = EventProcessType.ChangeInning;
        checkMissionPitchCount();
        PutControlsAway();
        playState = PlayState.PLAY_CHANGE_INNING;
        ParkBall();
        field.run.initRunner_ChangeInning();
        // Judged before changeInningParm, while the inning and the side at bat still describe the
        // half just played.
        bGameSet = bGoodByeHitCall || checkEndGame();
        resetCount();
        yield return Wait.Step;

        if (field._ZOOM_SIZE >= 1)
            field.setZoomTo(1, 0.5f);
        GoToBenches();
        yield return Run(ShowDelayedBonus());
        yield return Wait.Seconds(1);
        if (bGameSet)
        {
            // The connection is checked again, as the walk to the benches took time. If the drop
            // is noticed, the end is not raised from here.
            if (!NoticeDrop(Stop.HalfOver))
                Event_GameOver();
            yield break;
        }

        SendGameLog(BaseballPlayLog.InningChange, "");
        changeInningParm();
        Event_startInning();
    }

    /// <summary>Turns the sides over.</summary>
    public void changeInningParm()
    {
        field.run.checkDestroyRunner();
        // Has to be read before bTopInning is turned. The number grows after a bottom half: top of
        // 9, bottom of 9, then top of 10.
        if (!bTopInning)
            nInningCount++;
        Teams.ChangeOffense();
        bTopInning = !bTopInning;
        bMyTurn = !bMyTurn;
        field.setBenchPosition();
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            SetGuideStep(bMyTurn ? GuideMathStep.OffenseTurn : GuideMathStep.DefenseTurn);
        JJ_consectiveHitCount = 0;
        battingview.setBoardInit(false);
    }

    /// <summary>Whether to go on without the server's word that the match has begun: it is asked a few times more.</summary>
    public bool checkBattleRealStartFail()
    {
        if (!checkNormalMode() || Mode.bFriendMatch)
            return false;
        battleRealStartSuccess = MainManager.Network.BattleStarted;
        if (battleRealStartSuccess)
            return false;
        // The count starts at 0 in ReportStart and is compared before it grows, so four calls ask
        // again and the fifth gives up, upon which pitchReadyProcess declares the match invalid.
        // Against a player the count is not touched and asking goes on.
        if (!Mode.bPvpModeOrvane && battleRealStartCount++ > 3)
            return true;
        MainManager.Network.REQ_BattleStartInGame();
        return false;
    }

    /// <summary>
    /// Empties the totals, innings and pitching records of both sides, so that nothing from a
    /// previous match reaches the scoreboard or the result.
    /// </summary>
    private void ClearBoxScore()
    {
        int[][] totals =
        [
            nGameScore, nCurScore, nHitCount, nErrorCount, nFourballCount, nStrikeOutCount, nHomerunCount, nDPCount, nStealCount,
        ];
        foreach (var total in totals)
            Array.Clear(total);
        Array.Clear(nInningScore);
        Array.Clear(bTurnAroundFlag);
        Array.Fill(winPitcherIndex, -1);
        Array.Fill(losePitcherIndex, -1);
        fTotalPitchTry = fTotalPitchMiss = fTotalPitchTimeOver = fTotalSwingTry = fTotalSwingMiss = 0;
    }

    private void ClearRewards()
    {
        setAvailbleMission();
        initFieldBonusParmWhenUpdateScene();
        initFieldBonusParmWhenInitInning();
        Array.Clear(bFieldBonusAcquired);
        bDelayFieldBonus = bFieldBounsShow = false;
        fieldBonusAcquiredNum = batUseCount = pitchCount = ballUseCount = 0;
    }

    private void ClearConnection()
    {
        bPvpFinishGameCheck = bPVPHitInfoCheck = bPVPStealCheck = bPvpIBBFlag = bPvpBatterReadyCheck = false;
        bPvpPitchReadyCheck = bPvpPitchInfoSending = bPvpPitchInfoRecieve = RJ_reverseJujackOn = false;
        reconnectTryTime = reconnectWaitTime = disconnectCheckTime = 0;
    }

    private void SetStartInning(int inning)
    {
        // Both numbers move together, so code that looks at the start inning later sees the one
        // really played.
        nInningCount = pvpStartInning = inning;
        battingview.setBoardInit(true);
        Hud.Control.SetInningInfo(inning, true);
    }

    /// <summary>Rooms of two people have a number; a bot's is below zero.</summary>
    private void FindOpponent()
    {
        // Called at every half but decided once. A second look at the room name would undo a
        // switch to a bot made in the meantime.
        if (bFirstConnectCheck || !checkNormalMode())
            return;
        bFirstConnectCheck = true;
        // Room "12" means a player and "-5" a bot. A name that is missing or is not a number also
        // means a bot.
        Mode.bPvpModeOrvane = long.TryParse(
            MainManager.Photon.CurrentRoomName, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var room) &&
            room >= 0;
    }

    /// <summary>
    /// Waits for the other player, then brings both clients to the same lineup and start inning
    /// before the field is set up.
    /// </summary>
    private IEnumerator<Wait> MeetPlayer()
    {
        yield return Run(AwaitGameReady());
        if (!bPvpGameReadyCheck)
            Hud.Event.ShowNetworkError();
        if (pvpmanager.bMeLeftRoom)
        {
            // Passing true keeps convertBotGame from resuming play, since startInningProcess
            // simply continues after this routine.
            convertBotGame(true);
            yield break;
        }

        pvpmanager.Instance.SendGameReadyInfo(Teams.GetLineupCount());
        // While the rival bats, his lineup position counts, so this client takes it over when the
        // two differ.
        if (!bMyTurn && Teams.GetLineupCount() != pvpCheckLineupCount)
            syncLineupCount(pvpCheckLineupCount);
        // The mean of both choices, rounded up and held between 7 and 9: 7 and 8 give 16 / 2 = 8,
        // and 7 and 9 give 17 / 2 = 8. The sum is the same in either order, so both clients reach
        // the same inning.
        if (Mode.bSurvival)
            SetStartInning(Math.Clamp((pvpmanager.Instance.SelectedInning + pvpCheckSelectedInning + 1) / 2, 7, 9));
    }

    private void ReportStart()
    {
        battleRealStartCount = 0;
        battleRealStartSuccess = false;
        if (!Mode.bFriendMatch)
            MainManager.Network.REQ_BattleStartInGame();
    }

    private IEnumerator<Wait> SetUpHalf()
    {
        // Those who walk off fade: their places are needed for the other side.
        if (bLoadingComplete)
            Hud.Event.SetChangeView(_FIELDVIEW);
        karamInit();
        initInningParameter(true);
        playState = PlayState.PLAY_INIT_INNING;
        ParkBall();
        field.ball.setActive(false);
        field.ball.setFirstBound(false);
        bBatterForceLoad = true;
        // Waiting here makes sure the fielders are set before the curtain lifts or the half is
        // announced.
        yield return field.Run(field.fielderInitProcess());
    }

    /// <summary>The stadium appears, and both players with it.</summary>
    private IEnumerator<Wait> LiftCurtain(bool hasNetworkTrouble)
    {
        // From here on, Step acts on a rival who has left, and the back key works in practice.
        bLoadingComplete = true;
        setLoadingGuage(LoadingScreen, 1);
        yield return Wait.Step;
        destroyLoadingObj();
        yield return Wait.Until(() => LoadingScreen == null);
        if (hasNetworkTrouble)
            Hud.Event.ShowNetworkError();
        var profileTime = Hud.ShowProfile(this);
        // The wait is split so that the umpire's call falls in the middle of the profiles: with 4
        // seconds it comes after 2.
        yield return Wait.Seconds(profileTime / 2);
        voiceManager.Instance.PlaySound(SoundType.PlayBallCall, 0);
        yield return Wait.Seconds(profileTime / 2);
        Hud.Event.SetChangeView(_FIELDVIEW);
    }

    private IEnumerator<Wait> AnnounceHalf()
    {
        // Only an offence that starts with runners, as a stadium rule may arrange, gets the view
        // along the bases. Otherwise the bench depends on the half.
        if (bMyTurn && field.run.getHowManyRunners() > 0)
        {
            setRunnerFieldBack(field.run.bOnBase);
            Hud.Event.SetRunnerStateView(field.run.bOnBase, nOutCount);
        }
        else
        {
            setFieldBack(bTopInning ? FieldBackPosition.HomeBench : FieldBackPosition.AwayBench);
        }

        field.setReadyField();
        field.ball.setBorderValue();
        Hud.Event.PlayReady(this);
        yield return Wait.Step;
        yield return Wait.Seconds(0.5f);
        voiceManager.Instance.ruleAnnounce(this);
        yield return Wait.Seconds(1.8f);
    }

    private void BeginHalf(bool isDeserted)
    {
        // The old value is compared, so 0 and 1 pass: the score is made for the first two halves
        // of a match and not again.
        if (inningChangeNum++ <= 1)
            makeJJAiScore();
        pitcher.bReadyAnim = false;
        Hud.Emoji.emojiUIActive(true);
        // A deserted friend match ends here and must not reach the batting view.
        if (isDeserted)
            photonDisconnectLose(true);
        else if (Mode.bSimulationQuickPlay)
            Run(backToSimulation());
        else
            returnBattingView();
    }

    private void NoteProgress()
    {
        if (nInningCount is not (9 or 10))
            return;
        // Numbers the halves 0 to 3 from the top of 9 to the bottom of 10, for example (10 - 9) *
        // 2 + 1 = 3. Each group of switches is moved on by that number. This runs before the sides
        // turn, so it marks the half that has just ended.
        var half = ((nInningCount - 9) * 2) + (bTopInning ? 0 : 1);
        MainManager.Network.PushFirstUnsetSwitch(Array.ConvertAll(Switches.Halves, first => first + half));
        if (half == 0 && Mode.tutoMode == Mode.Tutorial.GuideMatch && Mode.bTutoAlt)
            Mode.instantTutoMode = Mode.InstanceTutorial.BaseRunning;
    }

    /// <summary>
    /// Marks the ball as dead, so that neither the change of sides nor the set-up of a half starts
    /// with a live ball from the last play.
    /// </summary>
    private void ParkBall()
    {
        field.ball.bFairBall = true;
        field.ball.state = BallState.BALL_DEAD;
        field.ball.step = BallStep.None;
    }

    /// <summary>Between halves and at the end the player has nothing to touch, and sees the whole field.</summary>
    private void PutControlsAway()
    {
        Hud.RemoveBatUI();
        Hud.RemoveBallUI();
        Hud.MiniMap.DestroyAllMinimapRunner();
        Hud.Field.RunnerMinimap(false);
        Hud.Emoji.emojiUIActive(false);
        Hud.Control.SetScoreboardActive(false, false);
        Hud.Control.zoneImageActive(false);
        Hud.Control.JoyStickActive(false);
        // The view moves only if the camera is still behind the batter; a camera already elsewhere
        // is left alone.
        if (CameraManager.GetCameraState() != _BATTINGVIEW)
            return;
        Hud.Event.SetChangeView(_BATTINGVIEW);
        setFieldBack(FieldBackPosition.Center);
    }

    private void GoToBenches()
    {
        field.setTimeScale(PlaySpeed, false);
        field.setBenchFielding();
    }

    /// <summary>Catches up on a bonus that was earned in the middle of a play.</summary>
    public IEnumerator<Wait> ShowDelayedBonus()
    {
        // Returns at once when nothing is owed. Otherwise the half waits until the bonus has been
        // shown, but no longer than five seconds.
        if (!bDelayFieldBonus)
            yield break;
        delayFieldBonus();
        yield return Wait.Until(() => !bFieldBounsShow, 5);
    }
}
