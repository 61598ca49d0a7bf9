/*
 * Keeps turns in degrees within one circle and converts between three angles and a quaternion;
 * FromRotation undoes the order Z, X, Y that ToRotation sets, so the two must change together.
 */
using System.Numerics;

namespace LateInnings.Engine;

/// <summary>Turns in degrees.</summary>
public static class Angle
{
    private const float ToRadians = MathF.PI / 180;

    /// <summary>The same turn from 0 to below 360.</summary>
    public static float Positive(float degrees)
    {
        var rest = degrees % 360;
        // A tiny negative rest plus 360 can round to 360 itself; the second remainder turns that
        // into 0.
        return rest < 0 ? (rest + 360) % 360 : rest;
    }

    /// <summary>The shortest way from one turn to another, from −180 to 180.</summary>
    public static float Between(float from, float to)
    {
        var way = Positive(to - from);
        // From 10 to 350 the way is 340, so −20.
        return way > 180 ? way - 360 : way;
    }

    public static Quaternion ToRotation(Vector3 degrees)
    {
        var turns = degrees * ToRadians;
        return Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turns.Z)
            .Then(Quaternion.CreateFromAxisAngle(Vector3.UnitX, turns.X))
            .Then(Quaternion.CreateFromAxisAngle(Vector3.UnitY, turns.Y));
    }

    public static Vector3 FromRotation(Quaternion turn)
    {
        var m = Matrix4x4.CreateFromQuaternion(turn);
        // Rounding can push the entry past 1, where Asin gives NaN.
        var x = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        // With X near ±90° Y and Z turn about the same axis: Z becomes 0 and Y takes the whole
        // turn.
        var (y, z) = MathF.Abs(m.M32) < 0.99999f
            ? (MathF.Atan2(m.M31, m.M33), MathF.Atan2(m.M12, m.M22))
            : (MathF.Atan2(-m.M13, m.M11), 0f);
        return new Vector3(Positive(x / ToRadians), Positive(y / ToRadians), Positive(z / ToRadians));
    }

    /// <summary>First this turn, then the other.</summary>
    internal static Quaternion Then(this Quaternion first, Quaternion second) => second * first;

    /// <summary>
    /// A zero divisor gives 0, not infinity or NaN.
    /// </summary>
    internal static Vector3 Divide(Vector3 value, Vector3 by) =>
        new(by.X == 0 ? 0 : value.X / by.X, by.Y == 0 ? 0 : value.Y / by.Y, by.Z == 0 ? 0 : value.Z / by.Z);
}
