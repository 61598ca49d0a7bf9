namespace baseballplay;

// His ratings as a play uses them.
public partial class CPlayer
{
    public int getEye() => 0;
    public int getContact() => 0;
    public int getPower() => 0;
    public int getThrowing() => 0;
    public int getSpeed() => 0;
    public int getSpeed_fielding() => 0;
    public int getBallRawValue(PitchingArsenal pitch) => 0;
    public int getBallDisplayValue(PitchingArsenal pitch) => 0;
    public int getBallValue(PitchingArsenal pitch) => 0;
    public int getBallRealValue(PitchingArsenal pitch) => 0;
    public int getBallSpeedValue(PitchingArsenal pitch) => 0;
    public int getBallRawValue2(int slot) => 0;
    public int getBallDisplayValue(int slot) => 0;
    public int getBallValue2(int slot) => 0;
    public int getBallRealValue2(int slot) => 0;
    public int getBatterPowerValue(bool bLeftPitcher) => 0;
}
