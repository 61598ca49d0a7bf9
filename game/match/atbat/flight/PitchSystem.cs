namespace LateInnings;

/// <summary>The cameras of a pitch, and what flies between them.</summary>
public class PitchSystem : Component
{
    public Camera _camera = null!, cutSceneCamera = null!;
    public Node origin = null!;
    public PitchOrigin pitchOrigin = null!;
    public BattingSystem battingSystem = null!;
    public const float _PHONE_CAMERA_Y = -0.8f;

    public void PitchingCameraSetting() { }
    public void setInit(bool bActive) { }
    public void camearaInit() { }
    public void startPitch() { }
}
