/*
 * Steers the one CameraManager of a match through static calls. Most hand a value straight to a
 * camera or an instance method, and moves of the rig that take time run on as tweens. Timed zooms
 * and turns set a goal, a speed and a flag instead, which LateStep then carries out frame by
 * frame, as it does the distance and tilt that follow the depth.
 */
using System.Numerics;
using static baseballplay.BallPlayManager;

namespace LateInnings;

// What the match asks of them.
public partial class CameraManager
{
    private static CameraManager Rig => GetInstance!;

    public static int GetCameraState() => Rig.cameraState;

    public static Camera GetMainCamera() => Rig._camera;

    public static Camera GetFieldCamera() => Rig.fieldActiveCamera;

    public static Camera GetCutsceneCamera() => Rig.cutSceneCamera;

    public static void ChangeCamera(int state, float x, float y) => Rig.Show(state, x, y);

    public static float GetZoomFactor() => Rig._camera.Zoom;

    /// <summary>
    /// Keeps the two flat cameras at one zoom. It leaves bZoomChange alone, so a glide still under
    /// way writes its own value again at the next LateStep.
    /// </summary>
    public static void SetZoomFactor(float zoom) => Rig._camera.Zoom = Rig.batterCamera.Zoom = zoom;

    public static void SetZoomTo(float zoom, float seconds) => Rig.setZoomTo(zoom, seconds);

    public static void SetBatterCameraZoomFactor(float zoom) => Rig.batterCamera.Zoom = zoom;

    public static void SetFieldZoomFactor(float zoom) => Rig.fieldActiveCamera.Zoom = zoom;

    public static void SetPositionTo(float x, float y, float z, float seconds) => Rig.setPositionTo(x, y, z, seconds);

    public static void BattingPositionTo(float x, float y, float seconds) => SetPositionTo(x, y, 0, seconds);

    public static void BattingCameraPos(float x, float y) => Rig.PutRig(new Vector3(x, y, 0));

    /// <summary>
    /// PutRig wants a world place, so a local one goes through the parent first; the rig must then
    /// have one.
    /// </summary>
    public static void SetCameraPos(float x, float y, float z, bool bLocal) =>
        Rig.PutRig(bLocal ? Rig.Node.Parent!.ToWorldPoint(new Vector3(x, y, z)) : new Vector3(x, y, z));

    public static Vector3 GetCameraPos(bool bLocal) => bLocal ? Rig.Node.LocalPosition : Rig.Node.Position;

    /// <summary>The line of sight through an upper corner of the screen.</summary>
    public static Ray FieldCameray(bool bTopLeft) => Rig.gaze.PlainRay(new Vector2(bTopLeft ? 0 : Phone.Width, Phone.Height));

    /// <summary>The line of sight a fifth in from a corner: 0 and 1 on the left, the even ones below.</summary>
    public static Ray FieldCameray(int corner) => Rig.gaze.PlainRay(
        new Vector2(corner is 0 or 1 ? 0.2f : 0.8f, corner is 0 or 2 ? 0.2f : 0.8f) * Rig.fieldActiveCamera.PixelSize);

    public static Vector3 fieldWorldToScreenPoint(Vector3 place) => Rig.fieldActiveCamera.ToScreen(place);

    public static void CameraOff() => Rig._camera.Node.IsOn = Rig.fieldActiveCamera.Node.IsOn = false;

    public static IEnumerator<Wait> SetMotionBlurDelay(float seconds) => Rig.setMotionBlurDelay(seconds);

    public static void FieldCameraPos(float x, float y)
    {
        // FollowDepth reads this depth in LateStep, which makes the view flatter and farther as
        // the rig moves out.
        Rig.FieldPositionY = y;
        Rig.PutRig(new Vector3(x + FIELDVIEW_CAMERA_INITX, y, 0));
    }

    /// <summary>
    /// FieldPositionY stays as it was, so tilt and distance don't follow the depth of this glide.
    /// </summary>
    public static void FieldCameraPosTo(float x, float y, float seconds) =>
        SetPositionTo(x + FIELDVIEW_CAMERA_INITX, y, 0, seconds);

    public static void SetCameraInitPos(float x, float y, float z)
    {
        Rig.cameraInitPos = new Vector3(x, y, z);
        CameraPositionInit();
    }

    public static void CameraPositionInit() => Rig._camera.Node.MoveLocalTo(Rig.cameraInitPos, 0.01f);

    /// <summary>
    /// The swing is doubled on the way: a gab of 3 moves the camera 6 units to a side.
    /// </summary>
    public static void CameraShake(float seconds, float gab) => Rig.Run(Rig.Shake(seconds, 2 * gab));

    public static void CameraShakeStop() => Rig.shakeStop();

    public static void FieldCameraShake(float seconds, float strength) => Rig.setFieldShake(seconds, strength);

    /// <summary>Begins a view of the field. From now on the distance follows its depth, and if wanted the tilt.</summary>
    public static void SetActiveCameraInitAngle(float angle, bool bFieldAngle)
    {
        (Rig.FieldActiveAngleX, Rig.cameraDistance) = (angle, initCamDistance);
        (Rig.bCameraDistaceChange, Rig.bFieldCameraAngle, Rig.bCameraAngleChange) = (true, bFieldAngle, false);
        // Shows angle and starting distance at once. The next LateStep already works out the
        // distance anew from FieldPositionY: at a depth of 400 it goes from 700 to 1000.
        Rig.PlaceFieldCamera();
    }

    public static void SetActiveCameraDstAngle(float angle, float seconds)
    {
        // The flags stay as they are too, so a tilt that follows the depth goes on doing so.
        if (angle == Rig.FieldActiveAngleX)
            return;
        (Rig.destAngle, Rig.bCameraAngleChange, Rig.bFieldCameraAngle) = (angle, seconds > 0, false);
        // Degrees a second: from -35 to -15 in 2 seconds gives 10. Without a time nothing is
        // divided, and the angle is there at once. Either way the tilt stops following the depth,
        // or FollowDepth would overwrite it.
        if (seconds > 0)
            Rig.dTheta = (angle - Rig.FieldActiveAngleX) / seconds;
        else
            Rig.FieldActiveAngleX = angle;
        Rig.PlaceFieldCamera();
    }

    public static void AngleChangeDeactive() => Rig.angleChangeDeactive();

    public static void CameraDistanceDeactive() => Rig.distanceChangeDeactive();

    public static void InitCameraOffset() => Rig.initCameraOffset();

    /// <summary>
    /// Replaces the whole mask; changing to the batting view brings back its two layers.
    /// </summary>
    public static void SetCameraLayer(string layer) => Rig._camera.Sees = Layer.MaskOf(layer);

    public static void SetBatterCamera(bool bActive) => Rig.batterCamera.Node.IsOn = bActive;

    public static void SetCameraBackColor(int r, int g, int b) =>
        Rig._camera.Background = new Color(r / 255f, g / 255f, b / 255f);

    public static void SetCutSceneCamera(bool bActive)
    {
        if (bActive)
            Rig.cutSceneCamera.Node.LocalPosition = Vector3.Zero;
        Rig.cutSceneCamera.Node.IsOn = bActive;
    }

    public static Node? getCutsceneGauge() => Rig.cutSceneCamera.Node.Child("guage");

    public static Node? getCutsceneText() => Rig.cutSceneCamera.Node.Child("text");
}
