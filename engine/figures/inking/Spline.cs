using System.Numerics;

namespace LateInnings.Engine.Figures;

internal static class Spline
{
    /// <summary>A point of the smooth curve through four others, between the second and the third.</summary>
    public static Vector3 At(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float share)
    {
        var bend = (3 * (b - c)) + d - a;
        var curve = (2 * a) - (5 * b) + (4 * c) - d + (share * bend);
        return b + (0.5f * share * (c - a + (share * curve)));
    }

    /// <inheritdoc cref="At(Vector3, Vector3, Vector3, Vector3, float)"/>
    public static Vector2 At(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float share)
    {
        var point = At(new Vector3(a, 0), new Vector3(b, 0), new Vector3(c, 0), new Vector3(d, 0), share);
        return new Vector2(point.X, point.Y);
    }
}
