/*
 * Holds the state of the match's cameras and moves them. Requests leave goals and flags, and
 * LateStep works through the flagged ones each frame. PlaceFieldCamera turns FieldActiveAngleX and
 * cameraDistance into the field camera's place, so a change to either shows only after it is
 * called. Show switches between batting and field view and jumps the rig there. Shakes run beside
 * this as coroutines and move the flat camera or fieldOrigin locally, not the rig.
 */
using System.Numerics;
using static baseballplay.BallPlayManager;

namespace LateInnings;

/// <summary>
/// The cameras of a match, on one rig: flat ones for the view from the plate, and one in perspective for the field, which lies
/// far to the side.
/// </summary>
public partial class CameraManager : Singleton<CameraManager>
{
    public const float InitAngleX = -35, angleCoef = 0.0167f, initCamDistance = 700, _ShakeTimeGab = 0.025f;

    /// <summary>
    /// The tilt gets from -35 to its limit at a depth of about 1198, the distance from 700 to its
    /// own at about 1467.
    /// </summary>
    private const float FlattestAngle = -15, DistanceCoef = 0.75f, FarthestDistance = 1800;

    /// <summary>The screen is narrow: near the plate the eye stays back by this share of the way to its farthest place.</summary>
    private const float Backing = 0.45f;

    public static int m_lcdW => Phone.Width;

    public static int m_lcdH => Phone.Height;

    public Camera _camera = null!, batterCamera = null!, fieldActiveCamera = null!, cutSceneCamera = null!;
    public Node fieldOrigin = null!;
    public FieldGaze gaze = null!;
    public Vector3 cameraInitPos = new(0, 0, -200);
    public int cameraState; // 0 batting view
    public float FieldActiveAngleX = InitAngleX, FieldPositionY;
    public float dstZoom, zoomDV, shakeStep, shakeTime, dTheta, destAngle, cameraDistance = initCamDistance;
    public bool bZoomChange, bCameraAngleChange, bFieldCameraAngle, bCameraDistaceChange;

    /// <summary>How many pixels of the phone one unit takes at a place of the field.</summary>
    public float FieldScaleAt(Vector3 place)
    {
        var eye = fieldActiveCamera.Node.ToWorld;
        // Depth along the eye's viewing axis, the third row of its matrix, and not the straight
        // distance: things side by side get the same scale.
        var distance = Vector3.Dot(place - eye.Translation, new Vector3(eye.M31, eye.M32, eye.M33));
        // Half the view's height there; PI / 360 halves the angle and turns degrees into radians.
        // A place beside or behind the eye counts as 1 unit away, which keeps the divisor above
        // zero.
        var halfView = MathF.Tan(fieldActiveCamera.FieldOfView * MathF.PI / 360) * MathF.Max(distance, 1);
        return Phone.Height * fieldActiveCamera.Zoom / (2 * halfView);
    }

    public void setZoomTo(float zoom, float seconds)
    {
        (dstZoom, bZoomChange) = (zoom, seconds > 0);
        if (seconds > 0)
            zoomDV = (zoom - _camera.Zoom) / seconds;
        else
            SetZoomFactor(zoom);
    }

    public void setPositionTo(float x, float y, float z, float seconds) => Node.MoveTo(new Vector3(x, y, z), seconds);

    public void shakeStop()
    {
        // Longer than a shake lasts, so the loop in Shake ends at its next check. ShakeField
        // counts its own steps and goes on.
        shakeTime = 10000;
        CameraPositionInit();
    }

    public void setFieldShake(float seconds, float strength) => Run(ShakeField(seconds, strength));

    public void angleChangeDeactive() => bFieldCameraAngle = false;

    public void distanceChangeDeactive() => bCameraDistaceChange = false;

    public void initCameraOffset()
    {
        bCameraAngleChange = bFieldCameraAngle = bCameraDistaceChange = false;
        cameraDistance = initCamDistance;
        PlaceFieldCamera();
    }

    /// <summary>Takes its time, but the field has no blur to show meanwhile.</summary>
    public IEnumerator<Wait> setMotionBlurDelay(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }

    protected override void Created()
    {
        cutSceneCamera.Node.IsOn = false;
        _camera.Node.LocalPosition = cameraInitPos;
        PlaceFieldCamera();
    }

    // Late, so that tilt and distance belong to where the ball has just taken the rig.
    protected override void LateStep()
    {
        if (bZoomChange)
            StepZoom();
        // A timed turn goes first, since both write FieldActiveAngleX. The distance waits
        // meanwhile and catches up in one step when the turn is over.
        if (bCameraAngleChange)
            StepTurn();
        else if (bFieldCameraAngle || bCameraDistaceChange)
            FollowDepth();
    }

    private static Vector3 ShakeOffset(int step, float gab) => step switch
    {
        0 => new Vector3(-gab, 0, 0),
        1 => new Vector3(gab, 0, 0),
        _ => new Vector3(0, gab, 0),
    };

    private void StepZoom()
    {
        var zoom = _camera.Zoom + (zoomDV * Clock.Step);
        // The sign of the speed tells on which side the goal lies. From 1.49 at 1 a second, a step
        // of 0.02 gives 1.51, past a goal of 1.5: the glide ends, and the zoom becomes exactly
        // 1.5.
        bZoomChange = zoomDV > 0 ? zoom < dstZoom : zoom > dstZoom;
        _camera.Zoom = batterCamera.Zoom = bZoomChange ? zoom : dstZoom;
    }

    private void StepTurn()
    {
        var angle = FieldActiveAngleX + (dTheta * Clock.Step);
        bCameraAngleChange = dTheta > 0 ? angle < destAngle : angle > destAngle;
        FieldActiveAngleX = bCameraAngleChange ? angle : destAngle;
        PlaceFieldCamera();
    }

    /// <summary>The deeper the view goes, the flatter and the farther it is.</summary>
    private void FollowDepth()
    {
        if (bFieldCameraAngle)
        {
            FieldActiveAngleX = MathF.Min(InitAngleX + (angleCoef * FieldPositionY), FlattestAngle);
            // Once at -15 the tilt stays there, even if the depth shrinks again, until
            // SetActiveCameraInitAngle asks for it anew. The distance goes on following both ways.
            bFieldCameraAngle = FieldActiveAngleX < FlattestAngle;
        }

        if (bCameraDistaceChange)
            cameraDistance = MathF.Min(initCamDistance + (DistanceCoef * FieldPositionY), FarthestDistance);
        PlaceFieldCamera();
    }

    private void PlaceFieldCamera()
    {
        var eye = fieldActiveCamera.Node;
        eye.LocalAngles = new Vector3(FieldActiveAngleX, 0, 0);
        // The backing is added for the picture alone: 700 becomes 1195, while cameraDistance keeps
        // its value.
        var distance = float.Lerp(cameraDistance, FarthestDistance, Backing);
        // Back along its own line of sight, so that it looks at its parent's origin whatever the
        // tilt. The angles must be set before LocalRotation is read.
        eye.LocalPosition = Vector3.Transform(new Vector3(0, 0, -distance), eye.LocalRotation);
    }

    /// <summary>A jump ends the way that the rig was on.</summary>
    private void PutRig(Vector3 place)
    {
        Node.StopTweens();
        Node.Position = place;
    }

    private void Show(int state, float x, float y)
    {
        cameraState = state;
        var isField = state != _BATTINGVIEW;
        (_camera.Node.IsOn, fieldActiveCamera.Node.IsOn) = (!isField, isField);
        if (isField)
        {
            PutRig(new Vector3(x + FIELDVIEW_CAMERA_INITX, y, 0));
            return;
        }

        SetActiveCameraInitAngle(InitAngleX, false);
        if (Mode.gameMode != Mode.GameMode.EventGame2)
            batterCamera.Node.IsOn = true;
        _camera.Sees = Layer.MaskOf("BATTINGVIEW_LAYER", "BATTINGFIELD_LAYER");
        // Must come after SetActiveCameraInitAngle, which raises the distance flag; here the
        // distance is to stay at 700.
        bZoomChange = bCameraDistaceChange = false;
        PutRig(new Vector3(x, y, 0));
    }

    private IEnumerator<Wait> Shake(float seconds, float gab)
    {
        shakeStep = shakeTime = 0;
        _camera.Node.LocalPosition = cameraInitPos + ShakeOffset(2, gab);
        while (shakeTime < seconds)
        {
            _camera.Node.MoveLocalTo(cameraInitPos + ShakeOffset((int)shakeStep, gab), _ShakeTimeGab);
            yield return Wait.Seconds(_ShakeTimeGab);
            shakeTime += _ShakeTimeGab;
            shakeStep = (shakeStep + 1) % 3;
        }

        yield return Wait.Seconds(0.02f);
        CameraPositionInit();
    }

    private IEnumerator<Wait> ShakeField(float seconds, float gab)
    {
        for (var step = 0; step * _ShakeTimeGab < seconds; step++)
        {
            fieldOrigin.MoveLocalTo(ShakeOffset(step % 3, gab), _ShakeTimeGab);
            yield return Wait.Seconds(_ShakeTimeGab);
        }

        yield return Wait.Seconds(0.02f);
        // A move still under way would carry the field off its zero again.
        fieldOrigin.StopTweens();
        fieldOrigin.LocalPosition = Vector3.Zero;
    }
}
