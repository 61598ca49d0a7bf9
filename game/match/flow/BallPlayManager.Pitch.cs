/*
 * Takes one pitch from readying both sides to the throw and the display of the call.
 * Event_PitchReady starts the routine for the mode; the normal one syncs with the other player or
 * prepares the bot, sets up batter, pitcher and zone, and starts the clock. The throw then comes
 * from startMyPitch or startOtherPitch, and both ways end in GoIntoPitch, which lets the frame
 * loop run. Against a player, flags such as bPvpBatterReadyCheck and bPvpPitchReadyCheck carry the
 * answers, and a missing one leads to MissAnswer and stops the set-up.
 */
namespace baseballplay;

// One pitch, from its set-up to the umpire's call.
public partial class BallPlayManager
{
    /// <summary>Seconds that a pitch waits for the other player's client.</summary>
    private const float AnswerTime = 6;

    public void Event_PitchReady(bool bNewBatter)
    {
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
        {
            Run(tutoPitchReadyProcess(bNewBatter));
            return;
        }

        if (Mode.gameMode == Mode.GameMode.NormalGame && !bNewBatter)
            Hud.Emoji.BotEmoji(Ui_InGame_Emoji.EmojiState.WaitBatting);
        Run(Mode.gameMode switch
        {
            Mode.GameMode.EventGame1 => EventGame1_PitchReadyProcess(bNewBatter),
            Mode.GameMode.EventGame2 => EventGame2_PitchReadyProcess(bNewBatter),
            Mode.GameMode.EventGame3 => EventGame4_PitchReadyProcess(bNewBatter),
            Mode.GameMode.Practice => Practice_PitchReadyProcess(bNewBatter),
            _ => pitchReadyProcess(bNewBatter),
        });
    }

    public void askAgain_PitchReady()
    {
        // At step 3 one request is swallowed and the step reset; at any other the set-up runs
        // again with the batter flag that ClearForPitchReady kept.
        if (pvpSyncAskPitchReadySkipStep == 3)
            pvpSyncAskPitchReadySkipStep = 0;
        else
            Event_PitchReady(reservedNewBatter);
    }

    public IEnumerator<Wait> pitchReadyProcess(bool bNewBatter)
    {
        if (checkBattleRealStartFail())
        {
            setInvalidGame();
            yield break;
        }

        ClearForPitchReady(bNewBatter);
        // Gives a connection notice time to finish, since pvpgame_coverFocus raises this flag at
        // its end, but waits no longer than TotalOffTime.
        yield return Wait.Until(() => bGameFocusOn, TotalOffTime);
        bPitchProcessReady = true;
        if (Mode.bPvpModeOrvane)
        {
            yield return Run(AskBatterReady());
            if (!bPvpBatterReadyCheck)
            {
                MissAnswer();
                yield break;
            }

            yield return Run(SyncBatter());
        }
        else
        {
            yield return Run(PrepareBot(bNewBatter));
        }

        yield return Run(SetUpPitch());
        yield return Run(SetUpZone(bNewBatter));
        if (Mode.bPvpModeOrvane)
        {
            // A bot that has stepped in counts as an answer, so the wait ends early and the pitch
            // goes on without the rival's flag.
            yield return Wait.Until(() => bPvpPitchReadyCheck || Mode.bPvpNullBotActivate, AnswerTime);
            if (!bPvpPitchReadyCheck && !Mode.bPvpNullBotActivate)
            {
                MissAnswer();
                yield break;
            }

            OpenPitchingAgainstPlayer();
        }
        else
        {
            yield return Wait.Step;
        }

        StartPitchClock();
    }

    /// <summary>
    /// Commits the player's or the bot's pitch. Against a player it sends the pitch and leaves the
    /// wind-up to be started elsewhere; against a bot it throws at once when the player bats and
    /// after about a second when he pitches.
    /// </summary>
    public void startMyPitch()
    {
        eventProcess = EventProcessType.Pitched;
        batter.buntMotionCheck();
        Hud.Control.StopTimer();
        Hud.Control.SetScoreboardActive(false, false);
        checkBeanBall();
        if (Mode.bPvpModeOrvane)
        {
            // The speed has to be fixed before the break is worked out, and both before the pitch
            // is sent.
            pitcher.setCurBallSpeed2();
            pitcher.ForeseeBreak(); // the other side works its aim out with this speed
            pvpmanager.Instance.SendPitchInfo(pitcher);
            bPvpPitchInfoSendCheck = true;
        }
        else if (bMyTurn)
        {
            startMyPitchAction();
        }
        else
        {
            // This stays pending as a delayed call, so whoever ends the half or the match has to
            // cancel it by name.
            After(RandomSource.Looks.Range(0.9f, 1.1f), startMyPitchAction);
        }
    }

    public void startMyPitchAction()
    {
        cameraZoomCheck();
        Hud.Control.steal_pickoff_active(false);
        pitcher.startPitchingAnim();
        GoIntoPitch();
    }

    public void startOtherPitch() => BeginOtherPitch(pitcher.startPichingAnim3);

    /// <summary>
    /// Starts a pitch with the given wind-up. Controls are closed first, so the player cannot
    /// change anything once the ball is on its way.
    /// </summary>
    private void BeginOtherPitch(Func<IEnumerator<Wait>> windUp)
    {
        eventProcess = EventProcessType.Pitched;
        batter.buntMotionCheck();
        if (bMyTurn)
        {
            cameraZoomCheck();
            Hud.Control.battingControl.setAdjustFinishReady();
        }

        CloseControls();
        Hud.Control.SetScoreboardActive(false, false);
        pitcher.Run(windUp());
        GoIntoPitch();
    }

    /// <summary>Pitches for a player who let the clock run out.</summary>
    public void ai_RandomPitch()
    {
        CloseControls();
        if (!bMyTurn)
            battingview.zoneUI.setZoneActive(true);
        // A pitch type already chosen is kept, and the aim is the cursor less the pitcher's
        // preHenka offset: a cursor at 30 with an offset of 8 gives 22. With no choice made, the
        // type is picked for him and the aim is 0, 0.
        if (pitchTypeSelected)
        {
            Hud.Control.pitchingControl.TakeChosenPitch();
            var zone = Hud.Control.zone;
            pitcher.timeOutCourseSelect(zone.pitcherCursorX - pitcher.preHenkaX, zone.pitcherCursorY - pitcher.preHenkaY);
        }
        else
        {
            pitcher.aiBallSelect();
            pitcher.timeOutCourseSelect(0, 0);
        }
    }

    public void pitchout_Pitch()
    {
        CloseControls();
        pitcher.pitchOutBallSelect();
        pitcher.pitchOutCourseSelect();
    }

    public void countEvnetShow(COUNT_TYPE type)
    {
        // Relies on the order of COUNT_TYPE: StrikeOut and the values after it end the batter's
        // turn and reset the count. A new value has to be placed with that in mind.
        if (type >= COUNT_TYPE.StrikeOut)
            resetBallCount();
        Hud.Control.SetPitchCallInfo(type);
        Hud.Control.SetPitchInfo(pitcher.selectedBallIndex, (int)pitcher.curBallSpeed);
        Hud.Control.TimingBarActive();
        if (bMyTurn)
            Hud.Control.hideBattingControl();
        Hud.Control.zone.zoneSettingByFinishPitch(type);
        // Without a steal, or when the half is over anyway, the call stays on screen.
        if (!field.run.bStealBase || bThreeOutChange)
            return;

        // The view turns to the steal before anybody could read this.
        Hud.Control.etcUIInit();
        Hud.Control.zoneImageActive(false);
    }

    private void ClearForPitchReady(bool bNewBatter)
    {
        pvp_fieldCancel = noStopCoroutine = tutoForcedBatting = false;
        // A catcher mode asked for during the last pitch takes effect now; the request is then
        // cleared, so it is applied once.
        Mode.bCatcherMode |= Mode.bCatcherModeActiveReady;
        Mode.bCatcherModeActiveReady = false;
        CameraManager.SetBatterCamera(true);
        CameraManager.BattingCameraPos(CameraSide, 0);
        Hud.InitBatUI();
        Hud.InitBallUI();
        eventProcess = EventProcessType.PitchReady;
        currentRunnerNum = field.run.getHowManyRunners2();
        field.ball.ballPositionInit();
        bPVPBattingInfoCheck = bPvpPickOffCheck = pitchingActionDone = bPvpPitchInfoSendCheck = bBatFlipSet = false;
        // askAgain_PitchReady repeats the set-up with this value.
        reservedNewBatter = bNewBatter;
    }

    private IEnumerator<Wait> AskBatterReady()
    {
        // The rival may still be watching his bonus, so he gets two seconds before he is asked.
        if (bOppFieldBonusEvent)
            yield return Wait.Seconds(2);
        bOppFieldBonusEvent = false;
        Hud.NetwokrPopup.SetNetwork(false);
        pvpmanager.Instance.SendBatterReady(this);
        yield return Wait.Until(() => bPvpBatterReadyCheck || Mode.bPvpNullBotActivate, AnswerTime);
        // A bot in the rival's place sends no answer, so it is counted as ready and the caller
        // does not treat it as a drop.
        bPvpBatterReadyCheck |= Mode.bPvpNullBotActivate;
    }

    private IEnumerator<Wait> SyncBatter()
    {
        Hud.NetwokrPopup.PopupDeActive();
        Mode.bPvpFieldDisconnect = bPVPHitInfoCheck = false;
        if (bMyTurn)
        {
            // The side at bat knows its batter, so it is the one that sends him.
            pvpmanager.Instance.SendBatterSync(this);
            yield return Wait.Step;
        }

        // Cleared so that the next pitch waits for a new answer instead of taking this one.
        bPvpBatterReadyCheck = false;
    }

    /// <summary>
    /// Reports a missing answer and hands over to the connection check. Callers leave their routine
    /// right after it, so no clock starts for this pitch.
    /// </summary>
    private void MissAnswer()
    {
        Hud.Event.ShowNetworkError();
        disconectionCheck();
    }

    private IEnumerator<Wait> PrepareBot(bool bNewBatter)
    {
        setJJPitchState();
        var delay = bNewBatter ? getGaraNetworkDelay(NetworkGaraState.NewBatter) : 0;
        // Delays of up to one second are skipped, and a batter who stays in gets none.
        if (delay > 1)
            yield return Wait.Seconds(delay);
        // The bot is set by the pitches counted so far: two strikes and one ball give 3.
        batBotSetting(nStrikeCount + nBallCount);
        field.run.setAiStealControl();
        yield return Wait.Step;
    }

    private IEnumerator<Wait> SetUpPitch()
    {
        // With bUpdate off, the frame loop does not move pitcher or batter during the set-up;
        // GoIntoPitch turns it on again.
        batter.bLastBuntTry = bUpdate = pitchTypeSelected = false;
        playState = PlayState.PLAY_BATTING_VIEW_PRE;
        pitcher.setPitch();
        if (Mode.instantTutoMode == Mode.InstanceTutorial.PowerBatting && !Mode.bPvpModeOrvane && !Mode.bTutoAlt)
        {
            Hud.Control.zone.InitBatPower(false);
            yield return Run(controlTuto2());
        }

        ShowCounts();
        if (bPowerBattingSetting)
        {
            batter.setPowerBatting(true);
            batter.powerWaitAnim(1);
        }
        else
        {
            batter.waitAnim();
        }

        pitcher.setReadyAnim();
    }

    /// <summary>Skills are shown before the pitcher aims, and once the batter sees the zone.</summary>
    private IEnumerator<Wait> SetUpZone(bool bNewBatter)
    {
        if (!bMyTurn)
            yield return Run(battingviewSkillProcess());
        Hud.Control.initZone(bNewBatter, batter.bLastBuntTry, bPowerBattingSetting);
        yield return Wait.Step;
        if (bMyTurn)
            yield return Run(battingviewSkillProcess());
        // The wish for a power swing is used up here. SetUpPitch and initZone both read it, so it
        // cannot be cleared sooner.
        bPowerBattingSetting = false;
        if (!Mode.bPvpModeOrvane)
            Hud.Control.ApplyPitcherSkill(true);
        if (bMyTurn)
            Hud.Control.zone.BallMemoryShow(bMyTurn);
    }

    private void OpenPitchingAgainstPlayer()
    {
        Hud.NetwokrPopup.PopupDeActive();
        bPvpPitchReadyCheck = bPvpBatterReadyCheck = false;
        lastPitchedHalf = HalfOf(nInningCount, bTopInning);
        // The batting side has no pitching controls to open; for the pitcher they wait until the
        // rival has answered.
        if (bMyTurn)
            return;
        Hud.Control.initStealPickoffControl();
        Hud.Control.initPitchingCotrol();
        Hud.Control.ApplyPitcherSkill(true);
    }

    /// <summary>
    /// Ends the set-up and opens the time in which the pitch is chosen. Resetting the skip step
    /// lets the next repeat request through.
    /// </summary>
    private void StartPitchClock()
    {
        Hud.NetwokrPopup.SetNetwork(false);
        Hud.Control.BallCountUpdate();
        Hud.Control.InitTimer();
        bPitchProcessReady = false;
        eventProcess = EventProcessType.PitchTimer;
        pvpSyncAskPitchReadySkipStep = 0;
        if (bMyTurn)
            Hud.Control.JoyStickActive(true);
    }

    /// <summary>Takes back what the player was about to do.</summary>
    private void CloseControls()
    {
        if (bMyTurn)
        {
            Hud.Control.battingControlHide();
            return;
        }

        Hud.Control.pitchControlCancel();
        pitch.pitchOrigin.releaseIndicator();
    }

    private void ClearFieldForPitch()
    {
        field.initPitcher(true);
        field.run.initRunnerEveryPitch();
    }

    private void GoIntoPitch()
    {
        // Pitcher and runners are put in order first, because from the next lines on each frame
        // moves the pitch.
        ClearFieldForPitch();
        bUpdate = true;
        playState = PlayState.PLAY_BATTING_VIEW;
    }
}
