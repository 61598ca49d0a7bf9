namespace baseballplay;

// What his ratings make of a pitch.
public partial class Pitcher
{
    public float GetBreakLevel() => 0;
    public float GetPreBreakRate() => 0;
    public int GetControlLevel() => 0;
    public int getLevelGab() => 0;
    public int getRarityGab() => 0;
    public void setBatterEyeAdv(CPlayer pBatter) { }
    public void setBatterVisionAppearValue(StatusValueVision[] value, int visionIndex) { }
    public bool checkFastballPitcher() => false;

    public void setControlValue(float x, float y) { }
    public int getBallSpeedValue(int selectBall) => 0;
    public void setWildParm() { }
    public void setMissControl_EventGame2() { }
    public void setReleasePosPvp() { }
}
