using System.Numerics;

namespace LateInnings;

/// <summary>No two people of the field view are drawn in one body: one makes room for the other, and only his looks move.</summary>
public static class Elbowroom
{
    /// <summary>How tall a body is, in field units.</summary>
    public const float Height = 110;

    private const float Width = 64, Pace = 9, Fastest = 300;

    /// <summary>How far somebody at this place is drawn beside it to stand clear of another, on the side where he is already.</summary>
    public static float From(Vector3 other, float x, float y)
    {
        var (across, up) = (x - other.X, (y - other.Y) / Height);
        var room = Width * MathF.Sqrt(MathF.Max(0, 1 - (up * up)));
        if (MathF.Abs(across) >= room)
            return 0;
        var side = MathF.Abs(across) > 4 ? MathF.Sign(across) : x > BallPlayManager.Park.homeX ? -1 : 1;
        return (room * side) - across;
    }

    public static float Ease(float aside, float to) => aside + Math.Clamp(
        (to - aside) * MathF.Min(1, Pace * Clock.Step), -Fastest * Clock.Step, Fastest * Clock.Step);
}
