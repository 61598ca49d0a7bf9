using System.Numerics;

namespace LateInnings;

/// <summary>
/// Keeps something of the field view easy to see, however near or far the camera is. It scales the picture alone: the object
/// above keeps the size that the rules gave it.
/// </summary>
public class SizeOnScreen : Component
{
    /// <summary>How tall it is at scale 1, and how tall it should be in the world.</summary>
    public float own = 1, units = 170;

    /// <summary>The least and the most pixels that it may take. A close-up allows it more.</summary>
    public Vector2 pixels = new(118, 144);

    /// <summary>Turns it to the camera, where nothing above does.</summary>
    public bool leans;

    protected override void Animate()
    {
        if (CameraManager.GetInstance is not { cameraState: BallPlayManager._FIELDVIEW } cameras)
            return;
        var scale = cameras.FieldScaleAt(Node.Position);
        var closeUp = MathF.Sqrt(MathF.Max(cameras.fieldActiveCamera.Zoom, 1));
        var size = Math.Clamp(units * scale, pixels.X, pixels.Y * closeUp) / scale;
        Node.LocalScale = new Vector3(size / (own * MathF.Max(Node.Parent!.WorldScale.Y, 0.01f)));
        if (leans)
            Node.Rotation = cameras.fieldActiveCamera.Node.LocalRotation;
    }
}
