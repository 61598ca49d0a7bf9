namespace baseballplay;

// Timing and contact of a swing.
public partial class Batter
{
    public void setPreTimingAndContact() { }
    public void setDuplicatePitchCheck(PitchingArsenal select) { }
    public void batterSameBallCheck(PitchingArsenal select) { }
    public BattingTiming timingCheckPVP() => default;

    public bool hitCheck() => false;
    public void checkNormalHit() { }
    public void calculateBattingOffset() { }
    public bool contactCheck() => false;
    public bool timingCheck(float hitRate) => false;
    public void adjustContact() { }
    public void setBattingMissOffset(float px, float py) { }
    public void adjustTiming() { }
    public void setCotactCoefValue() { }
    public int getAiControlValue() => 2;
}
