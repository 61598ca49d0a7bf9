/*
 * Takes a chosen pitch through the aim to the throw. setControlObject gives the aim the callbacks
 * that suit the gauge mode, and setGuageObject opens it a moment later. From there the verdict
 * comes from a draw (pitching2_nogauge), the bar (pitching2) or the ring (pitching), and is kept
 * in controlValue. The three ways meet in pitchingProcess, which closes the aim, waits, hands
 * verdict and cursor to the pitcher and starts the pitch. In catcher mode the aim is skipped and
 * setCatcherModeGaugeActive starts the gauge directly.
 */
namespace LateInnings;

// From the chosen pitch to the throw: the aim, and the three ways to a verdict.
public partial class Ui_Pitch
{
    private const float ThrowDelay = 0.4f, CircleStay = 0.7f;

    /// <summary>A tap for the catcher was in the gold: he needn't be told of it again in this match.</summary>
    private bool knowsCatcherTap;

    private static bool HasBar => Mode.pitchGaugeType == Mode.PitchGauge.Normal;

    /// <summary>
    /// The bar mode alone passes a press callback: its marker starts running when the finger comes
    /// down and is judged on release. The ring starts on release and is judged later through its
    /// own callback.
    /// </summary>
    public void setControlObject()
    {
        pitchControl.Node.IsOn = true;
        // The flag may still be set from the last pitch. Clearing it makes the aim ignore touches
        // until setGuageObject runs after AimDelay.
        pitchControl.bPitchControlPossible = false;
        util_alpha.Leave(Zone.catcher_mode_button);
        if (Mode.NoPitchGauge)
            pitchControl.init(null, pitching2_nogauge);
        else if (HasBar)
            pitchControl.init(normalPitchGauge, pitching2);
        else
            pitchControl.init(null, pitchGuage);
        Zone.zoneControlState(selectedPitch, manager.pitcher.nSign);
        After(AimDelay, setGuageObject);
    }

    /// <summary>The pitcher takes the pitch, its way is drawn, and the aim opens.</summary>
    public void setGuageObject()
    {
        manager.pitcher.pitchSelectFinish(selectedPitch);
        manager.pitch.pitchOrigin.setIndicator(manager.pitcher);
        manager.pitch.pitchOrigin.setIndicatorColor(Player.getBallDisplayValue(selectedPitch));
        pitchControl.bPitchControlPossible = true;
    }

    /// <summary>The clock ran out between the choice and the aim: the pitcher takes the pitch all the same.</summary>
    public void TakeChosenPitch()
    {
        // An open aim means that setGuageObject has already told the pitcher, so he isn't told a
        // second time.
        if (!pitchControl.bPitchControlPossible)
            manager.pitcher.pitchSelectFinish(selectedPitch);
    }

    public void setCatcerModeGuageObject(PitchingArsenal selected, float x, float y)
    {
        selectedPitch = selected;
        Ui_Ingame_Event.OppBatSelect = true;
        setGuageObject();
        Zone.updatePitcherCursor(x, y);
    }

    /// <summary>The catcher has set the target: all that is left to the player is the tap.</summary>
    public void setCatcherModeGaugeActive(float x, float y)
    {
        Zone.tutoDragGuide(!knowsCatcherTap, "Ingame.ControlGuideCatcher");
        // The bar has no callback of its own, so this flag lets Step turn the next tap into
        // pitching2. The ring is given its callback in pitchGuage.
        bCatcherModeGaugeActive = HasBar;
        if (HasBar)
            normalPitchGauge();
        else
            pitchGuage();
    }

    public void pitching2_nogauge()
    {
        var (x, y) = (Zone.pitcherCursorX, Zone.pitcherCursorY);
        controlValue = PitchJudge.Draw(MyMath.Percent10000(), x, y);
        Control.pitchingControlHide();
        Zone.setPitchValue(controlValue, x, y);
        Run(pitchingProcess());
    }

    protected override void Step()
    {
        if (bCatcherModeGaugeActive && FollowedTouch.IsTapped)
            pitching2();
    }

    /// <summary>
    /// In ring mode this runs on release and once more in pitchingProcess; the other ways reach it
    /// in pitchingProcess alone.
    /// </summary>
    private static void CloseAim()
    {
        manager.startPitchEvent = true;
        Control.StopTimer();
        manager.pitch.pitchOrigin.releaseIndicator();
    }

    private void pitchGuage()
    {
        CloseAim();
        Control.battingControlHide();
        Zone.gaugeTextDeactive();
        PitchControlActive(false);
        pitchGague.Node.IsOn = true;
        pitchGague.init(selectedPitch, IsLesson ? tutoPitching : pitching, IsLesson);
    }

    private void normalPitchGauge() => pitchGague2.init(selectedPitch);

    private void pitching()
    {
        controlValue = pitchGague.GetValue();
        Run(pitchingProcess());
    }

    private void pitching2()
    {
        // Cleared before the verdict, so that a later tap can't judge the same pitch again.
        bCatcherModeGaugeActive = false;
        controlValue = pitchGague2.GetValue();
        Control.battingControlHide();
        Run(pitchingProcess());
    }

    /// <summary>In the lesson a miss isn't thrown: the ring comes again.</summary>
    private void tutoPitching()
    {
        // A hit goes on to pitching, which asks the ring for its value a second time.
        if (pitchGague.GetValue() == UserControlValue.Miss)
        {
            Run(Retry());
            return;
        }

        pitching();
        UI_PitchGauge2.EndLesson();
    }

    private IEnumerator<Wait> Retry()
    {
        Play(soundmanager.SoundID.MissSound);
        pitchGague.Node.IsOn = false;
        yield return Wait.Seconds(2);
        // Raised before pitchGuage sets the ring up again. The lesson is still on, so the new ring
        // reports to tutoPitching as well.
        pitchGague.tutoRetry++;
        pitchGuage();
    }

    private IEnumerator<Wait> pitchingProcess()
    {
        var isTargetGame = Mode.gameMode == Mode.GameMode.EventGame2;
        if (isTargetGame)
            manager.stopEvent2Target();
        // Once set it stays set: a later tap outside the gold doesn't bring the hint back.
        knowsCatcherTap |= Mode.bCatcherMode && controlValue == UserControlValue.Perfect;
        Zone.tutoDragGuide(false, "");
        Control.ZoneEffectActive(false);
        Control.JoyStickActive(false);
        CloseAim();
        PitchControlActive(false);
        yield return Wait.Seconds(ThrowDelay);

        var (x, y) = (Zone.pitcherCursorX, Zone.pitcherCursorY);
        manager.pitcher.pitchControlFinish(controlValue, x, y);
        // Without a gauge, pitching2_nogauge has already put the verdict on the zone.
        if (!Mode.NoPitchGauge)
            Zone.setPitchValue(controlValue, x, y);
        else if (pitchGague2.Node.IsOn)
            Zone.gaugeTextDeactive();
        // In bar mode this is called even if the bar is hidden, because finish also ends the
        // pitching lesson.
        if (HasBar || pitchGague2.Node.IsOn)
            pitchGague2.finish();
        if (isTargetGame)
            manager.startEventGame2Pitch();
        else
            manager.startMyPitch();
        util_alpha.ShowFor(pitchGague.center2, CircleStay);
        // The ring's node stays on until its circle has had its time on screen.
        yield return Wait.Seconds(CircleStay);
        pitchGague.Node.IsOn = false;
    }
}
