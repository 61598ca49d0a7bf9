/*
 * Turns a player's stored ratings into the numbers a play uses. The body getters multiply a field
 * by a static weight of the batting, fielding or running code and cut off the fraction, at each
 * call. The pitch getters read arrays of five families, either by slot or by a pitch that Slot
 * first reduces to its family.
 */
namespace baseballplay;

// His ratings as a play uses them.
public partial class CPlayer
{
    public int getEye() => (int)(eyeValue * BattingMechanism.EYE_VALUE);

    public int getContact() => (int)(contactValue * BattingMechanism.CONTACT_VALUE);

    public int getPower() => (int)(powerValue * BattingMechanism.POWER_VALUE);

    public int getThrowing() => (int)(throwValue * FieldingMechanism.Fielder_ThrowingPower_Weight);

    public int getSpeed() => (int)(runningValue * RunningMechnism.Runner_Speed_Weight);

    public int getSpeed_fielding() => (int)(runningValue * FieldingMechanism.Fielder_Speed_Weight);

    public int getBallRawValue(PitchingArsenal pitch) => ballRawValue[Slot(pitch)];

    public int getBallDisplayValue(PitchingArsenal pitch) => ballRawValue2[Slot(pitch)];

    public int getBallValue(PitchingArsenal pitch) => ballValue[Slot(pitch)];

    public int getBallRealValue(PitchingArsenal pitch) => ballRealValue[Slot(pitch)];

    /// <summary>A fastball's speed is its own; every other pitch leans on it.</summary>
    public int getBallSpeedValue(PitchingArsenal pitch)
    {
        // With a fastball of 700 and a slider of 650, the fastball gives 70 and the slider 19.5 +
        // 49, cut to 68.
        var slot = Slot(pitch);
        return slot == 0 ? (int)(0.1f * ballValue[0]) : (int)((0.03f * ballValue[slot]) + (0.07f * ballValue[0]));
    }

    public int getBallRawValue2(int slot) => ballRawValue[slot];

    public int getBallDisplayValue(int slot) => ballRawValue2[slot];

    public int getBallValue2(int slot) => ballValue[slot];

    public int getBallRealValue2(int slot) => ballRealValue[slot];

    /// <summary>
    /// Both values come from makePowerValue and are zero until it has run.
    /// </summary>
    public int getBatterPowerValue(bool bLeftPitcher) => bLeftPitcher ? vsLeftPowerValue : vsRightPowerValue;

    private static int Slot(PitchingArsenal pitch) => (int)PitchingMechanism.getBallType((int)pitch);
}
