/*
 * Gives fixed answers about a single pitch: default results, ratings of 0 and false, with setters
 * that do nothing. No call here reads or changes the state of the game, so the order of calls
 * doesn't matter.
 */
namespace LateInnings;

// One pitch, and what becomes of it.
public partial class SimulMain
{
    public SimulResultByPitch getPitchedResult(bool bStealCheck) => default;
    public SimulResultState getBattingState() => default;
    public bool getBattingResult(SimulResultState state) => false;
    public int getGuweeValue(PitchingArsenal selectType) => 0;
    public int getEyeValueSimul() => 0;
    public int getContactValueSimul() => 0;
    public int getPowerValueSimul() => 0;
    public void setPitcherResult() { }
    public void setStaminaChange() { }
    public void setPinchState() { }
    public void setBatter() { }
    public void setPitcher() { }
    public void setField() { }
}
