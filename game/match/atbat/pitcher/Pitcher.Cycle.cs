namespace baseballplay;

// The cycle of a pitch.
public partial class Pitcher
{
    public void setPitch() { }
    public void getSign() { }
    public void startPitchingAnim() { }
    public IEnumerator<Wait> startPichingAnim3() { yield break; }
    public IEnumerator<Wait> startPichingAnim4() { yield break; }
    public void pitchingFrame() { }
    public void initStateStep() { }
    public void setResume() { }
    public void StopAllEvent() { }
    public void setPitchSystemDraw(bool bDraw) { }
    public void setPitchSystemHit() { }
    public void setPitchSystemHitByPitched() { }
    public void setMiss(bool bMiss) { }
    public void setBattingSystem() { }
    public void setHitBallNextStep() { }
    public void pitchSetZone(float x, float y, float maxX, float maxY) { }
    public float getCurrentZoneX(float maxX) => 0;
    public float getCurrentZoneY(float maxY) => 0;
    public float getHitRate() => 0;
    public float getPerfectTime() => 0;
    public bool checkPitchFinish() => false;
    public bool checkPitchSystemZoneCheck() => false;

    public void HandleEvent(int track, string e) { }
    public void startPitch() { }
    public IEnumerator<Wait> startPitchDelay() { yield break; }
    public void setPitchingAnim() { }
    public IEnumerator<Wait> releaseDelay() { yield break; }
    public void pitchWaitChecker() { }
    public void releaseFrame() { }
    public void finishFrame() { }
    public void checkCountFrame() { }
    public void tipCountFrame() { }
    public void pvpmitSoundCheck() { }
    public void cursorFrame() { }
    public void setCurBallSpeed2() { }
    public void setPitchSystem() { }
    public void showPitcherCursotAtStartPitch() { }
    public void ShowPitchCursor() { }
}
