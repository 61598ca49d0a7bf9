using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>
/// A place and an orientation: X points to the figure's left, Y up, Z forward.
/// Lengths are in body heights, angles in degrees.
/// </summary>
internal readonly record struct Frame(Vector3 Origin, Vector3 X, Vector3 Y, Vector3 Z)
{
    public Vector3 At(float left, float up, float forward) => Origin + (X * left) + (Y * up) + (Z * forward);

    public Vector3 At(Vector3 local) => At(local.X, local.Y, local.Z);

    public Vector3 Turn(Vector3 local) => (X * local.X) + (Y * local.Y) + (Z * local.Z);

    /// <summary>The point in this frame's own coordinates.</summary>
    public Vector3 Find(Vector3 point) => Measure(point - Origin);

    /// <summary>The direction in this frame's own coordinates.</summary>
    public Vector3 Measure(Vector3 direction) =>
        new(Vector3.Dot(direction, X), Vector3.Dot(direction, Y), Vector3.Dot(direction, Z));

    public Frame Moved(float left, float up, float forward) => this with { Origin = At(left, up, forward) };

    /// <summary>
    /// Leans forward (x) and to the left (z) as seen by the whole figure, and twists (y) about the leaning axis.
    /// </summary>
    public static Frame Leaning(Vector3 origin, Vector3 lean) =>
        Build(origin, Twist(lean.Y) * Roll(lean.Z) * Nod(lean.X));

    /// <summary>Turns to the left (y) first, then nods (x) and tilts (z) in the new direction.</summary>
    public static Frame Facing(Vector3 origin, Vector3 turn) =>
        Build(origin, Roll(turn.Z) * Nod(turn.X) * Twist(turn.Y));

    /// <summary>A frame whose Y follows a direction and whose Z lies as near as possible to another.</summary>
    public static Frame Along(Vector3 origin, Vector3 up, Vector3 forward)
    {
        var y = Vector3.Normalize(up);
        var z = forward - (y * Vector3.Dot(forward, y));
        if (z.LengthSquared() < 1e-6f)
        {
            z = MathF.Abs(y.Z) < 0.9f ? Vector3.UnitZ - (y * y.Z) : Vector3.UnitX - (y * y.X);
        }

        z = Vector3.Normalize(z);
        return new Frame(origin, Vector3.Cross(y, z), y, z);
    }

    private static Frame Build(Vector3 origin, Matrix4x4 turn) => new(
        origin,
        Vector3.TransformNormal(Vector3.UnitX, turn),
        Vector3.TransformNormal(Vector3.UnitY, turn),
        Vector3.TransformNormal(Vector3.UnitZ, turn));

    private static Matrix4x4 Nod(float degrees) => Matrix4x4.CreateRotationX(float.DegreesToRadians(degrees));

    private static Matrix4x4 Twist(float degrees) => Matrix4x4.CreateRotationY(float.DegreesToRadians(degrees));

    private static Matrix4x4 Roll(float degrees) => Matrix4x4.CreateRotationZ(-float.DegreesToRadians(degrees));
}
