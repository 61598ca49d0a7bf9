namespace LateInnings;

/// <summary>The controls of a match: who may touch what, and when.</summary>
public partial class Ui_InGameControl : UIWindow
{
    public Ui_Zone zone = null!;
    public Ui_Batting_New battingControl = null!;
    public Ui_Pitch pitchingControl = null!;
    public Ui_FielderInfo fieldInfo = null!;
    public Ui_Timer pitchTimer = null!;
    public bool bScoreBoardActive;

    public BallPlayManager manager => BallPlayManager.GetInstance!;

    public void initUI() { }

    public void initZone(bool bNewBatter, bool bLastBuntTry, bool batterPowerDefualt)
    {
        if (!BallPlayManager.GetInstance!.bMyTurn)
            return;
        zone.initBatingControl(bNewBatter);
        if (!batterPowerDefualt)
            zone.setBattingCursorInit(bNewBatter);
    }

    public void initTutoZone(bool bNewBatter, BallPlayManager.TutorialStep tutoStep) { }
    public void initZone_EventGame2(int pitchNum) { }
    public void zonePosition() { }
    public void zoneImageActive(bool bActive) { }
    public void initBattingControlTuto(bool bNewBatter, BallPlayManager.TutorialStep tutoStep) { }
    public void hideBattingControl() { }
    public void initPitchingCotrol() { }
    public void initPitchingCotrol_EventGame2(int pitchNum) { }
    public void hidePitchingControl() { }
    public void pitchControlCancel() { }
    public void battingControlHide() { }
    public void pitchingControlHide() { }
    public void hidePitchGauge() { }
    public void onlyBattingCursor() { }
    public void catcherControlStart(PitchingArsenal selected, float x, float y) { }
    public void setCatcherModeGaugeActive(float x, float y) { }
    public void ZoneEffectActive(bool active) { }
    public void JoyStickActive(bool active) { }
    public float ZoneDistance => 0;

    public void InitTimer()
    {
        pitchTimer.Node.IsOn = true;
        pitchTimer.initTimer();
    }

    public void InitTimerEventGame2()
    {
        pitchTimer.Node.IsOn = true;
        pitchTimer.initTimer_EventGame2();
    }

    public void StopTimer()
    {
        if (Mode.tutoMode != Mode.Tutorial.ControlGuide && pitchTimer.Node.IsActive)
            pitchTimer.stopTimer();
    }

    public void DisableTimer()
    {
        if (Mode.tutoMode != Mode.Tutorial.ControlGuide)
            pitchTimer.disableTimer();
    }

    public void TimingBarActive() { }
    public void TimingBarInit() { }
    public void TimingBarDisable() { }
}
