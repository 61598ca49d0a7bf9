namespace LateInnings;

/// <summary>The strike zone as the player sees it, in zone units.</summary>
public class Ui_Zone : Component
{
    public float batterCursorX, batterCursorY, pitcherCursorX, pitcherCursorY;
    public bool bPowerMode;

    public void initBatingControl(bool bNewBatter) => updateBatterCursor(0, 0);

    /// <summary>Each pitch begins with an ordinary bat, whatever the last batter swung.</summary>
    public void setBattingCursorInit(bool bNewBatter) => SetPowerMode(false);

    public void initBattingCursor() { }
    public void initPitchControl() { }
    public void setZoneActive(bool bActive) { }
    public void zoneSettingByGetSign() { }
    public void zoneSettingByFinishPitch(COUNT_TYPE type) { }
    public void updateBatterCursor(float x, float y) => (batterCursorX, batterCursorY) = (x, y);
    public void battingcursorActive(bool bActive) { }
    public void SetSign(bool bLeft) { }

    /// <summary>A bat that is made small enough is one for power.</summary>
    public void batSizeUpdate(float rate1, bool immediate)
    {
        if (bPowerMode ? rate1 > BattingMechanism.PowerBattingSize : rate1 < BattingMechanism.PowerBattingSize)
            SetPowerMode(!bPowerMode);
    }

    public void CursorSettingComplete() { }
    public void InitBatPower(bool bAddValue) { }
    public void updateLastPower() { }
    public void BatPowerEffect(bool immediate, int power) { }
    public void BatContanctEffect(bool immediate, int contact) { }
    public void ChangeTutorialBat() { }
    public void HIdeBatPower() { }

    public void updatePitcherCursor(float x, float y) { }
    public void zoneControlState(PitchingArsenal pitch, int sign) { }
    public void setPitchValue(UserControlValue value, float x, float y) { }
    public void gaugeTextDeactive() { }
    public void ChangeBall(string tag) { }
    public void SetCatcherModeButton() { }
    public void catcherModeStop() { }

    public void SetBallTraceActive(bool bActive, float x, float y, bool bWildPitch) { }
    public void SetBallTraceActive_P(bool bActive, float x, float y, bool bWildPitch) { }
    public void SetBallTraceShow() { }
    public void SetBallTraceMove(bool bStraight, float timeLeft) { }
    public void SetBallTraceMove_P(bool bStraight, float timeLeft) { }
    public void SetBallTraceAlpha_P(float arriveTime) { }
    public void SetBallTraceOff() { }
    public void zoneSetTrace(float x, float y, COUNT_TYPE type) { }
    public void SetBallType(string type, int speed) { }
    public void BallMemoryAdd(int x, int y, bool bStrike) { }
    public void BallMemoryInit() { }
    public void BallMemoryShow(bool bMyTurn) { }
    public void BallMemoryHide() { }
    public void hitEffectOn(bool bHomerun, bool bLeft) { }
    public void tutoDragGuide(bool bActive, string key) { }
    public void tutoFingerGuide(bool bActive) { }

    private void SetPowerMode(bool isOn)
    {
        bPowerMode = isOn;
        BallPlayManager.GetInstance!.batter.setPowerBatting(isOn);
    }
}
