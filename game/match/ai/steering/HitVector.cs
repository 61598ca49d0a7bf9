using System.Numerics;

namespace baseballplay;

/// <summary>How a ball leaves the bat.</summary>
/// <param name="Power">Its exit value.</param>
/// <param name="AngleZ">Degrees above the ground.</param>
/// <param name="Angle">Degrees from the line through second base, towards left field.</param>
public readonly record struct HitVector(float Power, float AngleZ, float Angle)
{
    private const int MostTrials = 10;

    public static implicit operator HitVector(Vector3 values) => new(values.X, values.Y, values.Z);

    /// <summary>Changes a ball until the simulation agrees with it, ten times at most; false when it never does.</summary>
    public static bool TryUntil(ref HitVector hit, Func<HitVector, bool> agrees, Func<HitVector, HitVector> change)
    {
        for (var trial = 1; !agrees(hit); trial++)
        {
            if (trial == MostTrials)
                return false;
            hit = change(hit);
        }

        return true;
    }
}
