using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>
/// An egg to draw on: features are given by their bearing (0 in front, 90 to the figure's left) and height
/// in degrees and land on its surface. What lies beyond the horizon is pulled back to it, so that a feature
/// slides around the edge and vanishes.
/// </summary>
internal readonly struct Orb
{
    private readonly View _view;
    private readonly Frame _frame;
    private readonly Vector3 _radii;
    private readonly Vector3 _toward;

    public Orb(in View view, in Frame frame, float left, float up, float forward)
    {
        _view = view;
        _frame = frame;
        _radii = new Vector3(left, up, forward);
        _toward = Vector3.Normalize(frame.Measure(view.Toward) / _radii);
    }

    public Disc Whole => _view.Egg(_frame, _radii.X, _radii.Y, _radii.Z);

    /// <summary>How far the viewer stands aside of the back, in degrees: more on the figure's left.</summary>
    public float Aside => float.RadiansToDegrees(MathF.Atan2(-_toward.X, -_toward.Z));

    /// <summary>How squarely a point faces the viewer: 1 in the middle, 0 on the horizon, less behind it.</summary>
    public float Faces(float bearing, float height) => Vector3.Dot(Way(bearing, height), _toward);

    public Vector2 At(float bearing, float height)
    {
        var way = Way(bearing, height);
        var facing = Vector3.Dot(way, _toward);
        if (facing < 0)
        {
            way = Vector3.Normalize(way - (_toward * (facing - 1e-4f)));
        }

        return _view.Place(_frame.At(way * _radii));
    }

    /// <summary>The upper half of the orb, as rings for a hull.</summary>
    public void Dome(Span<Disc> rings)
    {
        for (var i = 0; i < rings.Length; i++)
        {
            var (up, flat) = MathF.SinCos(MathF.PI / 2 * i / (rings.Length - 1));
            rings[i] = _view.Egg(_frame.Moved(0, up * _radii.Y, 0), flat * _radii.X, 0, flat * _radii.Z);
        }
    }

    private static Vector3 Way(float bearing, float height)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(bearing));
        var (up, flat) = MathF.SinCos(float.DegreesToRadians(height));
        return new Vector3(sin * flat, up, cos * flat);
    }
}
