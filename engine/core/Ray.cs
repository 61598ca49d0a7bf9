using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A straight line that begins somewhere and never ends.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + (Direction * distance);
}
