namespace LateInnings;

/// <summary>Choosing, aiming and throwing a pitch with a finger.</summary>
public class Ui_Pitch : Component
{
    public void initPitchControl() { }
    public void initPitchControl_EventGame2(int pitchNum) { }
    public void pitchControlCancel() { }
    public void PitchControlActive(bool bActive) { }
    public void hidepitchGague() { }
}
