namespace baseballplay;

// His ratings, the size of the bat, and batting with power.
public partial class Batter
{
    public void setBatterFinalSetting(int contactBonus, int powerBonus) { }
    public void resetCursor() { }
    public float adjust_Batting_Power_Angle(float rX, float rY) => 0;
    public void battingAdjustFinish(bool bAngleCheck) { }
    public void setPowerBatting(bool bActive) { }
    public void setBatRealSize() { }
    public void setTutorialBatRealSize() { }
    public void powerChangeAnim(float fProgress) { }
    public void powerWaitAnim(float fProgress) { }
    public void oppPowerChangeMode(float fProgress) { }

    public void setMaxPowerLimit() { }
    public void setTimingCoefRange(int eyeValue) { }
    public void setDirection() { }
    public void setContactBasicSetting() { }
    public void setContactSkillSetting(int contactValue) { }
    public void setVisionBasicValue(bool origin) { }
    public IEnumerator<Wait> oppPowerchangeProcess(float fProgress) { yield break; }
}
