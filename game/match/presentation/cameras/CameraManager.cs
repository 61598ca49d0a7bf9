namespace LateInnings;

/// <summary>The cameras of a match.</summary>
public partial class CameraManager : Singleton<CameraManager>
{
    public int cameraState; // 0 batting view
    public float FieldActiveAngleX, FieldPositionY;
}
