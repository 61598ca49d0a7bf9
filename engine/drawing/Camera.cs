using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Shows a part of the match world on the screen, along the z axis of its object. A flat camera shows one unit as one
/// pixel of the phone at zoom 1; any other one sees in perspective.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Nearer things than this are behind the lens of a camera that sees in perspective.</summary>
    private const float Near = 0.01f;

    public bool IsFlat { get; set; } = true;

    /// <summary>2 shows everything twice as large.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>Angle between the upper and the lower edge in degrees, for perspective.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>The layers it sees, see <see cref="Layer.MaskOf"/>. 0 shows nothing.</summary>
    public uint Sees { get; set; } = uint.MaxValue;

    /// <summary>The same by their names, for layouts.</summary>
    public string[] Layers
    {
        get => Sees == uint.MaxValue ? [] : [.. Layer.NamesIn(Sees)];
        set => Sees = value.Length > 0 ? Layer.MaskOf(value) : Sees;
    }

    /// <summary>Cameras are drawn from low to high.</summary>
    public int Depth { get; set; }

    /// <summary>Fills the viewport first; null leaves what other cameras drew.</summary>
    public Color? Background { get; set; }

    /// <summary>Lower left corner of its part of the screen, as shares of the whole.</summary>
    public Vector2 ViewCorner { get; set; }

    /// <summary>Size of its part of the screen, as shares of the whole. What exceeds the screen is cut off.</summary>
    public Vector2 ViewSize { get; set; } = Vector2.One;

    /// <summary>Takes the picture in place of the screen, again in every frame.</summary>
    public Texture? Target { get; set; }

    /// <summary>Size of its part of the screen in the phone's pixels.</summary>
    public Vector2 PixelSize => ViewSize * new Vector2(Phone.Width, Phone.Height);

    /// <summary>What these cameras see now, one above the other, as a picture of the screen's size.</summary>
    public static Texture Capture(params ReadOnlySpan<Camera> cameras) => new Renderer().Capture(World.Current, cameras);

    /// <summary>
    /// A place of the world on the screen: pixels from the lower left corner, and the distance along the view as z,
    /// which is negative behind the camera.
    /// </summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var clip = Vector4.Transform(world, ToClip());
        var share = new Vector2(clip.X, clip.Y) / (clip.W == 0 ? float.Epsilon : clip.W);
        return new Vector3(ToPixel(share), Vector3.Dot(world - Node.Position, Forward));
    }

    /// <summary>The place of the world that lies behind a pixel, at a distance along the view.</summary>
    public Vector3 ToWorld(Vector2 pixel, float distance = 0) => Node.Position + FromHere(pixel, distance);

    /// <summary>The line of sight through a pixel.</summary>
    public Ray RayThrough(Vector2 pixel) =>
        new(ToWorld(pixel), IsFlat ? Forward : Vector3.Normalize(FromHere(pixel, 1)));

    /// <summary>
    /// From the world to shares of the view, −1 to 1 on both axes, to be divided by w. The third column is unused:
    /// everything drawn is flat and sorted.
    /// </summary>
    internal Matrix4x4 ToClip()
    {
        var half = HalfView(1);
        var view = Matrix4x4.CreateTranslation(-Node.Position) *
            Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.Rotation));
        return view * (IsFlat
            ? new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1)
            : new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, 1, 1, 0, 0, -Near, 0));
    }

    private Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Node.Rotation);

    private Vector3 FromHere(Vector2 pixel, float distance) =>
        Vector3.Transform(new Vector3(HalfView(distance) * ToShare(pixel), distance), Node.Rotation);

    /// <summary>Half of what it sees at this distance.</summary>
    private Vector2 HalfView(float distance)
    {
        if (IsFlat)
        {
            return PixelSize / (2 * Zoom);
        }

        var height = MathF.Tan(FieldOfView * MathF.PI / 360) * distance / Zoom;
        return new Vector2(height * PixelSize.X / PixelSize.Y, height);
    }

    private Vector2 ToPixel(Vector2 share) =>
        (ViewCorner * new Vector2(Phone.Width, Phone.Height)) + ((share + Vector2.One) / 2 * PixelSize);

    private Vector2 ToShare(Vector2 pixel) =>
        ((pixel - (ViewCorner * new Vector2(Phone.Width, Phone.Height))) * 2 / PixelSize) - Vector2.One;
}
