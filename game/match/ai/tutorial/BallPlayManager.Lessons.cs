namespace baseballplay;

// The tutorial's lessons, each of which ends in a pitch.
public partial class BallPlayManager
{
    /// <summary>After so many pitches without a hit the ball waits for the swing.</summary>
    private const int FreePitches = 3;
    private const float BannerTime = 2;

    public IEnumerator<Wait> tutoPitchReadyProcess(bool bNewBatter)
    {
        if (tutoStep == TutorialStep.PowerBatting)
            tutoStep = TutorialStep.PowerGuide;
        Hud.Control.zone.InitBatPower(false);
        ClearForPractisedPitch();
        Hud.Control.SetScoreboardActive(false, false);
        yield return Wait.Step;

        batter.waitAnim();
        pitcher.setReadyAnim();
        OfferLessonBat(bNewBatter);
        Hud.Control.steal_pickoff_active(false);
        tutoNoSwingFlag = bTutoFocecedPitchCancle = false;
        if (tutoStep == TutorialStep.SwingGuide)
            yield return Run(TeachSwing());
        if (tutoStep == TutorialStep.PositionGuide)
            yield return Run(TeachAim());

        Hud.Control.hideBattingControl();
        Overlay.RemoveGuideText();
        Overlay.RemoveKeepTouched();
        (tutoNoSwingFlag, bScreenTouched, tutoPhaseStep) = (false, false, 0);
        yield return Run(tutoStep switch
        {
            TutorialStep.HittingGuide => TeachHitting(),
            TutorialStep.HittingFree => TeachTiming(),
            _ => TeachPower(),
        });
        yield return Run(tutoPitchingStart());
        eventProcess = EventProcessType.PitchTimer;
    }

    public IEnumerator<Wait> tutoPitchingStart()
    {
        if (tutoStep == TutorialStep.HittingGuide)
            Overlay.SetKeepTouched();
        Hud.Control.battingControl.setAdjustFinishReady();
        Hud.Control.hidePitchGauge();
        startPitchEvent = true;
        yield return Wait.Step;
        startTutoPitch();
        batter.setTutorialBatRealSize();
        Hud.Control.hidePitchingControl();
        pitch.pitchOrigin.tutoBallStopGuide();
    }

    public void startTutoPitch() => BeginOtherPitch(pitcher.startPichingAnim4);

    /// <summary>Letting go before the ball has left the hand is a swing at nothing, and the pitch begins anew.</summary>
    public IEnumerator<Wait> checkScreenPressed()
    {
        yield return Wait.Until(() => pitcher.bRelease || !IsBatHeld);
        if (pitcher.bRelease)
        {
            tutoNoSwingFlag = tutoStep == TutorialStep.HittingGuide || tutoRetry > FreePitches;
            yield break;
        }

        Overlay.RemoveKeepTouched();
        Overlay.SetGuideText("Operation.Guide3");
        Hud.Control.hideBattingControl();
        bTutoFocecedPitchCancle = true;
        tutoRetry = Math.Max(0, tutoRetry - 1);
        batter.Run(batter.garaSwing2());
    }

    private void OfferLessonBat(bool bNewBatter)
    {
        Hud.Control.initTutoZone(bNewBatter, tutoStep);
        Hud.Control.battingControl.InitTutoBattingCursor();
    }

    private IEnumerator<Wait> Announce(int number, string title)
    {
        Overlay.RemoveSpine();
        Overlay.SetStep("Tutorial.Step", number, title);
        soundmanager.Instance.PlaySound(soundmanager.SoundID.UiSound2);
        yield return Wait.Seconds(BannerTime);
        Overlay.RemoveStep();
    }

    private static IEnumerator<Wait> Praise(string key)
    {
        Overlay.SetGoodJobText(key, true);
        yield return Wait.Seconds(1);
        Overlay.RemoveGoodJobText();
    }

    private IEnumerator<Wait> TeachSwing()
    {
        yield return Wait.Seconds(1);
        CameraManager.SetZoomTo(1, 0.5f);
        After(0.5f, () => battingview.zoneUI.setZoneActive(true));
        yield return Run(Announce(1, "Tutorial.Step1"));
        yield return Run(PassGuides(setSwingGuide_TouchScreen, setSwingGuide_Swing));
        yield return Run(Praise("Tutorial.Feedback1"));
        LogLesson(2);
        GoToLesson(TutorialStep.PositionGuide);
    }

    private IEnumerator<Wait> TeachAim()
    {
        Overlay.DemonstrateDrag(true);
        yield return Run(Announce(2, "Tutorial.Step2"));
        Overlay.DemonstrateDrag(false);
        yield return Run(PassGuides(setSwingGuide_TouchScreen, setSwingGuide_TopRightPosition, setSwingGuide_Swing2));
        yield return Run(Praise("Tutorial.Feedback2"));
        LogLesson(4);
        GoToLesson(TutorialStep.HittingGuide);
    }

    private IEnumerator<Wait> TeachHitting()
    {
        if (!bHitPopupShow)
        {
            yield return Run(Explain("PopupTitle.Step3", "PopupBody.Step3"));
            LogLesson(5);
        }
        else if (!bHitBallFail)
        {
            bHitBallFail = true;
            LogLesson(7);
        }

        yield return Run(AwaitStance(3, "Tutorial.Step3", 0));
        Run(checkScreenPressed());
    }

    private IEnumerator<Wait> TeachTiming()
    {
        if (!bHitPopupShow)
        {
            yield return Run(Explain("PopupTitle.Step4", "Tutorial.Step4"));
            LogLesson(8, "pelvsu");
            tutoBatterNumber = 1;
            field.ball.setFirstBound(false);
        }
        else if (tutoRetry is >= 1 and <= FreePitches)
        {
            LogLesson(9 + tutoRetry);
        }

        yield return Run(AwaitStance(4, "PopupTitle.Step4", 1));
        tutoRetry++;
        Run(checkScreenPressed());
    }

    private IEnumerator<Wait> AwaitStance(int lesson, string title, int type)
    {
        (bHitPopupShow, tutoPhaseStep) = (true, 1);
        pitcher.setPitchPosition();
        yield return Run(Announce(lesson, title));
        yield return Run(setHitGuide_TouchScreen(type));
        Judge(isRight: true);
    }

    private IEnumerator<Wait> TeachPower()
    {
        if (!bHitPopupShow)
            yield return Run(Explain("Tutorial.Step5", "PopupTitle.Step5"));
        (bHitPopupShow, bactToFirst) = (true, false);
        yield return Run(powerGuidePorcess());
        (tutoStep, tutoPhaseStep) = (TutorialStep.PowerBatting, 0);
    }
}
