using System.Numerics;

namespace LateInnings;

// What the match asks of them.
public partial class CameraManager
{
    public static int GetCameraState() => 0;
    public static void ChangeCamera(int state, float x, float y) { }
    public static float GetZoomFactor() => 1;
    public static void SetZoomFactor(float zoom) { }
    public static void SetZoomTo(float zoom, float seconds) { }
    public static void SetBatterCameraZoomFactor(float zoom) { }
    public static void SetFieldZoomFactor(float zoom) { }
    public static void SetPositionTo(float x, float y, float z, float seconds) { }
    public static void BattingPositionTo(float x, float y, float seconds) { }
    public static void BattingCameraPos(float x, float y) { }
    public static void SetCameraPos(float x, float y, float z, bool bLocal) { }
    public static Vector3 GetCameraPos(bool bLocal) => default;
    /// <summary>The line of sight through the top right corner, 0, or the top left one, 1.</summary>
    public static Ray FieldCameray(int bTopLeft) => default;
    public static void FieldCameraPos(float x, float y) { }
    public static void FieldCameraPosTo(float x, float y, float seconds) { }
    public static void SetCameraInitPos(float x, float y, float z) { }
    public static void CameraPositionInit() { }
    public static void CameraShake(float seconds, float gab) { }
    public static void CameraShakeStop() { }
    public static void FieldCameraShake(float seconds, float strength) { }
    public static void SetActiveCameraInitAngle(float angle, bool bFieldAngle) { }
    public static void SetActiveCameraDstAngle(float angle, float seconds) { }
    public static void AngleChangeDeactive() { }
    public static void CameraDistanceDeactive() { }
    public static void InitCameraOffset() { }
    public static void SetCameraLayer(string layer) { }
    public static void SetBatterCamera(bool bActive) { }
    public static void SetCameraBackColor(int r, int g, int b) { }
}
