using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>
/// How a figure is looked at. A facing of 0 degrees looks at the viewer, 90 to the right of the screen,
/// 180 away from the viewer. A mirrored view turns a right-handed motion into a left-handed one.
/// </summary>
internal readonly struct View
{
    private readonly Vector3 _right;
    private readonly Vector3 _up;
    private readonly Vector2 _ground;

    /// <param name="ground">The pixel of the point on the ground below the figure.</param>
    /// <param name="size">Pixels of one body height.</param>
    /// <param name="facing">Where the figure looks.</param>
    /// <param name="cameraPitch">How steeply the viewer looks down.</param>
    /// <param name="mirrored">Left and right are exchanged.</param>
    public View(Vector2 ground, float size, float facing, float cameraPitch, bool mirrored)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(facing));
        var (lift, flat) = MathF.SinCos(float.DegreesToRadians(cameraPitch));
        var flip = mirrored ? -1f : 1f;
        _ground = ground;
        Size = size;
        Mirrored = mirrored;
        _right = new Vector3(cos * flip, 0, sin);
        _up = new Vector3(sin * lift * flip, flat, -cos * lift);
        Toward = new Vector3(-sin * flat * flip, lift, cos * flat);
    }

    private View(in View view, Vector2 ground)
    {
        this = view;
        _ground = ground;
    }

    /// <inheritdoc cref="View(Vector2, float, float, float, bool)"/>
    public float Size { get; }

    /// <inheritdoc cref="View(Vector2, float, float, float, bool)"/>
    public bool Mirrored { get; }

    /// <summary>The direction from the figure to the viewer, in the figure's own coordinates.</summary>
    public Vector3 Toward { get; }

    /// <summary>The same view on a picture that begins elsewhere.</summary>
    public View Moved(Vector2 by) => new(this, _ground + by);

    public Vector2 Place(Vector3 point) => _ground + Flatten(point);

    public Vector2 Place(in Frame frame, float left, float up, float forward) => Place(frame.At(left, up, forward));

    public Vector2 Flatten(Vector3 direction) => new Vector2(Vector3.Dot(direction, _right), -Vector3.Dot(direction, _up)) * Size;

    public float Nearness(Vector3 point) => Vector3.Dot(point, Toward);

    public bool Shows(Vector3 normal, float margin = 0) => Vector3.Dot(normal, Toward) > margin;

    public Disc Ball(Vector3 at, float radius)
    {
        var p = Place(at);
        var r = radius * Size;
        return new Disc(p.X, p.Y, r * r, 0, r * r);
    }

    public Disc Ball(in Frame frame, float left, float up, float forward, float radius) =>
        Ball(frame.At(left, up, forward), radius);

    /// <summary>An ellipsoid with half axes along the frame. A flat one (a zero radius) is a ring or plate.</summary>
    public Disc Egg(in Frame frame, float left, float up, float forward)
    {
        var p = Place(frame.Origin);
        var x = Flatten(frame.X * left);
        var y = Flatten(frame.Y * up);
        var z = Flatten(frame.Z * forward);
        return new Disc(
            p.X,
            p.Y,
            (x.X * x.X) + (y.X * y.X) + (z.X * z.X),
            (x.X * x.Y) + (y.X * y.Y) + (z.X * z.Y),
            (x.Y * x.Y) + (y.Y * y.Y) + (z.Y * z.Y));
    }
}
