/*
 * Runs the lessons of the tutorial as a small state machine: tutoStep is the lesson, tutoPhaseStep
 * the place within it, and nextStep the signal that a waiting routine looks for.
 * tutorialStateSetting chooses the mode, Tuto_gameOpening resets the match and starts the half,
 * and tutoBattingReadyProcess prepares the next ball. That routine calls PassLesson, which may
 * move to another lesson, and so leads to a pitch, the offer of an extra lesson or the end.
 * bFromOption, set at the opening, tells a repeat from a first time.
 */
namespace baseballplay;

// The tutorial match: how it is set up, how it goes from play to play, and how it ends.
public partial class BallPlayManager
{
    /// <summary>
    /// Inclusive: with a totalBattlecount of 4 the hints still come, with 5 they don't.
    /// </summary>
    private const int LastCoachedBattle = 4;

    private static Ui_Tutorial_new Overlay => Hud.Tutorial;

    /// <summary>Decides whether this is the tutorial, the guide match, or one of the first matches with their hints.</summary>
    public void tutorialStateSetting()
    {
        // Read before tutorialStateInit runs, so the choice below rests on the mode that the match
        // was entered with.
        var isGuideMatch = Mode.tutoMatch;
        Mode.bCatcherModeActiveReady = false;
        tutorialStateInit();
        if (Mode.firstStart)
        {
            eventGameStateInit();
            (Mode.CurrentStadium, Mode.guideBatting, Mode.tutoMode) = (1, true, Mode.Tutorial.ControlGuide);
        }
        else if (isGuideMatch)
        {
            SetGuideMatch();
        }

        if (Mode.CurrentStadium == 1 && Mode.totalBattlecount <= LastCoachedBattle)
        {
            Mode.textGuide = Mode.tutoNoMissPitch = true;
            botPitchType = BotPitch.TutorPitcher;
        }

        Hud.TutorialSetting();
    }

    /// <summary>
    /// False leaves everything untouched; true means that bots, names and uniforms have been filled
    /// in for the control guide.
    /// </summary>
    public bool check_and_control_tutorialSetting()
    {
        if (Mode.tutoMode != Mode.Tutorial.ControlGuide)
            return false;
        Mode.bReverseJUJAK = Mode.bJUJAK = Mode.bUserBotOn = false;
        (botLevel, botPitchType, botPitchSpeedType) = (BotLevel.Easy, BotPitch.Normal, BotPitchSpeed.Random);
        (botBallThrowType, botRunnerType) = (BallThrow.Ball_10, BotRunner.Never);
        (botBattingType, botBattingApproch) = (BotBattingType.ContactType, BotBattingAproch.FirstBallHitter);
        (strMyTeam, strCPUTeam) = ("YOU", "TUTOR");
        (myUserInfo, oppUserInfo) = (new BattleUserDto { nickname = strMyTeam }, new BattleUserDto { nickname = strCPUTeam });
        setTeamInfo_Tutorial();
        return true;
    }

    public void setTeamInfo_Tutorial()
    {
        const int Blue = 0x153ca7, Red = 0xff0000, White = 0xffffff;
        myUniform = oppUniform = 1;
        (myColor1, myColor1_dash) = Shades(Blue);
        (oppColor1, oppColor1_dash) = Shades(Red);
        (myColor2, myColor2_dash) = (oppColor2, oppColor2_dash) = Shades(White);
        (myLogoIndex, oppLogoIndex) = (25, 20);
    }

    public void Tuto_gameOpening()
    {
        (tutoStep, tutoPhaseStep, tutoBatterNumber) = (TutorialStep.SwingGuide, 0, 0);
        eventProcess = EventProcessType.GameOpening;
        bGameStarted = bHitBallFail = bBatPositionSuccess = Mode.textGuide = false;
        // Must be known before LogLesson below, which stays silent for a player who has completed
        // the tutorial before.
        bFromOption = MainManager.MyInfo.GetMyTutorialComplete();
        initRule();
        setFieldBack(FieldBackPosition.Center);
        Tuto_startInning();
        LogLesson(1, "318207");
    }

    public void Tuto_startInning() => Run(tutoStartProcess());

    public IEnumerator<Wait> tutoStartProcess()
    {
        Hud.Field.RunnerMinimap(false);
        eventProcess = EventProcessType.StartInning;
        Hud.Emoji.emojiUIActive(false);
        Hud.RemoveBatUI();
        yield return Run(SetUpHalf());

        // bTopInning is read once SetUpHalf has ended, so the bench fits the half that was set up.
        setFieldBack(bTopInning ? FieldBackPosition.HomeBench : FieldBackPosition.AwayBench);
        field.setReadyField();
        field.ball.setBorderValue();
        inningChangeNum++;
        returnBattingView();
    }

    /// <summary>At the start and after every ball in play, which is what passes a lesson with a ball.</summary>
    public IEnumerator<Wait> tutoBattingReadyProcess()
    {
        ClearForLessonBatter();
        yield return Wait.Step;
        // Kept in a local because batter.bNewBatter is cleared below, while Event_PitchReady still
        // needs the old answer.
        var bNewBatter = batter.bNewBatter;
        setBattingviewBack();
        CameraManager.SetBatterCamera(true);
        AimBattingCamera(bats: true, bNewBatter);
        // Comes before the tests of tutoStep, so that the ball just played can lead straight to
        // the end or the offer.
        PassLesson();
        if (tutoStep == TutorialStep.Finish)
        {
            // Not waited for: this routine ends here and readies no further pitch.
            Run(finishProcess());
            yield break;
        }

        if (tutoStep == TutorialStep.Option)
            yield return Run(optionProcess());
        ShowBoardEvent();
        Hud.Control.SetScoreboardActive(false, false);
        Hud.Control.steal_pickoff_active(false);
        if (bNewBatter)
        {
            ClearForNewBatter();
            Hud.Control.NewBatterStealPickoffControl();
            battingview.batterUpdate();
            batter.bNewBatter = false;
            yield return Wait.Seconds(0.5f);
        }

        Event_PitchReady(bNewBatter);
    }

    /// <summary>Who takes the lessons again is offered a fifth.</summary>
    public IEnumerator<Wait> optionProcess()
    {
        Overlay.SetAskPopup();
        // Cleared before the wait, or a signal left from an earlier phase would end it at once.
        // tutoNextStep with Option and phase 0 sets it again.
        nextStep = false;
        yield return Wait.Until(() => nextStep);
        GoToLesson(TutorialStep.PowerGuide);
        tutoRetry = 0;
    }

    public IEnumerator<Wait> finishProcess()
    {
        yield return Run(Explain("PopupTitle.Finish", "PopupBody.Finish"));
        finishTutorial();
    }

    public void SetFinishTutorial()
    {
        GoToLesson(TutorialStep.Finish);
        finishTutorial();
    }

    public void finishTutorial()
    {
        // Comes before the unloading routine is started at the end, so that one isn't stopped with
        // the others.
        StopRoutines();
        if (MainManager.MyInfo.GetMyTutorialComplete())
        {
            GameConfig.TitleBGMStart = true;
        }
        else
        {
            PlayerOptions.PitchingBar.IsOn = true;
            Preferences.Save();
            MainManager.Network.REQ_TutorialComplete();
        }

        pvpmanager.Renew();
        Hud.Control.hideBattingControl();
        Hud.Control.zoneImageActive(false);
        (playState, Mode.bIngamePlaying) = (PlayState.NONE, false);
        Run(unloadGameResourcesProcess(false, SceneNames.Lobby));
    }

    /// <summary>The player has done what this phase of this step waits for. Word of any other comes too late.</summary>
    public void tutoNextStep(int step, int phase)
    {
        // With phase 2 awaited, a call with 2 moves on to 3 and releases the waiter; a second call
        // with 2 then changes nothing.
        if (step == (int)tutoStep && phase == tutoPhaseStep)
            (tutoPhaseStep, nextStep) = (phase + 1, true);
    }

    public void SetScreenTouched(bool touched) => bScreenTouched = touched;

    /// <summary>Only a player's first time through the lessons is counted.</summary>
    private void LogLesson(int number, string? token = null)
    {
        if (bFromOption)
            return;
        MainManager.Platform.FirebaseLogEvent($"Tutorial_a_{number:D2}");
        if (token != null)
            MainManager.Platform.SendAdJustTrackEvent(token);
    }

    /// <summary>
    /// The phase goes back to 0 because tutoNextStep compares against it; nextStep and tutoRetry
    /// stay as they are.
    /// </summary>
    private void GoToLesson(TutorialStep step) => (tutoStep, tutoPhaseStep, bHitPopupShow) = (step, 0, false);

    /// <summary>
    /// A step without a case, such as SwingGuide, stays as it is, so a ball in play doesn't pass
    /// it.
    /// </summary>
    private void PassLesson()
    {
        switch (tutoStep)
        {
            case TutorialStep.HittingGuide:
                LogLesson(6);
                GoToLesson(TutorialStep.HittingFree);
                break;
            case TutorialStep.HittingFree:
                LogLesson(9);
                tutoBatterNumber = 2;
                // Who completed the tutorial before gets the offer of the extra lesson; a first
                // time ends here.
                GoToLesson(bFromOption ? TutorialStep.Option : TutorialStep.Finish);
                break;
            case TutorialStep.PowerBatting:
                GoToLesson(TutorialStep.Finish);
                break;
        }
    }

    private void ClearForLessonBatter()
    {
        tutoRetry = 0;
        ClearForPractisingBatter();
        field.run.bStealSignOn = field.run.bPickOffSignOn = false;
        Util.ChangeLayersRecursively(pitcher.Node, "BATTINGVIEW_LAYER");
        battingview.zoneUI.setZoneActive(false);
        Hud.Control.hideBattingControl();
    }
}
