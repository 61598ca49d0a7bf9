namespace baseballplay;

// The first real match, and the guides that come up once within a match.
public partial class BallPlayManager
{
    private const int TalkTime = 3;

    public void SetGuideStep(GuideMathStep step)
    {
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            guideStep = step;
    }

    /// <summary>Starts the guide that is due, if it is for the side that the player is on.</summary>
    public IEnumerator<Wait> controlTuto1()
    {
        var guide = (Mode.instantTutoMode, bMyTurn) switch
        {
            (Mode.InstanceTutorial.Pitching, false) => pitchingGuide(),
            (Mode.InstanceTutorial.Pitching2, false) => pitchingGuide2(),
            (Mode.InstanceTutorial.BaseRunning, true) => baseRunningGuide(),
            _ => null,
        };
        if (guide == null)
            yield break;
        if (!bMyTurn)
            Hud.Control.SetScoreboardActive(false, false);
        yield return Run(guide);
    }

    /// <summary>The controls take over from here, and guide the first pitch themselves.</summary>
    public IEnumerator<Wait> pitchingGuide()
    {
        Hud.TutorialActive(true);
        tutoStep = TutorialStep.PitchingGuide;
        yield return Run(Explain("Tutorial_FirstMatch_Title", "Tutorial_FirstMatch_Body"));
        yield return Run(Explain("PopupTitle.PitchingTutorial", "PopupBody.PitchingTutorial"));
        Ui_PitchControl.TellLearnt(GuideMathStep.TutorialPopup, Switches.PitchingRead);
        yield return Wait.Step;
    }

    public IEnumerator<Wait> pitchingGuide2()
    {
        const int Seconds = 4;
        Hud.Field.SetBorderLineTuto(Seconds, batter.bLeft);
        Overlay.set_tuto_zone(true, batter.bLeft ? -42 : 42, -163);
        yield return Wait.Seconds(Seconds);
        Overlay.set_tuto_zone(false, 0, 0);
        Mode.instantTutoMode = Mode.InstanceTutorial.None;
    }

    public IEnumerator<Wait> baseRunningGuide()
    {
        yield return Run(Explain("PopupTitle.OffenseOptions", "PopupBody.OffenseOptions"));
        pitcher.bStartPitch = false;
        Hud.Control.initStealPickoffControl();
        Hud.Control.SetStealTuto(TalkTime);
        yield return Wait.Seconds(TalkTime);
        yield return Wait.Step;
        Hud.BatUI.SetBatUseTuto(TalkTime);
        yield return Wait.Seconds(TalkTime);
        yield return Wait.Step;
        Mode.instantTutoMode = Mode.InstanceTutorial.BaseRunning2;
    }

    public void tutoBaseRunningCheck(int baseIndex)
    {
        if (Mode.tutoMatch && Mode.instantTutoMode == Mode.InstanceTutorial.BaseRunning2 && baseIndex == 2 && bMyTurn)
            Run(baseRunningGuide2());
    }

    /// <summary>The play all but stands still while the player reads.</summary>
    public IEnumerator<Wait> baseRunningGuide2()
    {
        Mode.instantTutoMode = Mode.InstanceTutorial.None;
        field.setTimeScale(0.01f, false);
        Hud.Field.SetBaseRunningTuto(TalkTime);
        yield return Wait.Seconds(TalkTime);
        field.setTimeScale(1, false);
    }

    /// <summary>The lesson is about the bar, whatever the player has chosen in the options.</summary>
    private void SetGuideMatch()
    {
        PlayerOptions.PitchingBar.IsOn = true;
        PlayerOptions.CatcherMode.IsOn = false;
        (Mode.pitchGaugeType, Mode.NoPitchGauge, Mode.bCatcherMode) = (Mode.PitchGauge.Normal, false, false);
        (Mode.CurrentStadium, Mode.guideBatting, Mode.tutoMatch) = (1, true, true);
        (Mode.tutoMode, Mode.instantTutoMode) = (Mode.Tutorial.GuideMatch, Mode.InstanceTutorial.Pitching);
        SetGuideStep(GuideMathStep.Start);
    }
}
