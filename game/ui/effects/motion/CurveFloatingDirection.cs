/*
 * Swings its object about the place it had at creation, along one axis. The ends are fixed then,
 * and the curve, read by the game clock, picks the point between them.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Moves its object to and fro along a curve, which says how.</summary>
public class CurveFloatingDirection : Component
{
    public Direction MoveDirection;
    public Curve Curve = Curve.Parse("pingpong 0:0 1:1");
    /// <summary>Seconds for one way.</summary>
    public float Duration = 1;
    public float MoveSize;

    private Vector3 startPosition;
    private Vector3 endPosition;

    public enum Direction { Vertical, Horizontal }

    protected override void Created()
    {
        // MoveSize is the whole path: 20 around Y 100 runs from 90 to 110.
        var half = MoveDirection == Direction.Vertical ? new Vector3(0, MoveSize / 2, 0) : new Vector3(MoveSize / 2, 0, 0);
        (startPosition, endPosition) = (Node.LocalPosition - half, Node.LocalPosition + half);
    }

    /// <summary>
    /// The clamp keeps a curve that overshoots 0 to 1 from carrying the object past either end.
    /// </summary>
    protected override void Animate() => Node.LocalPosition =
        Vector3.Lerp(startPosition, endPosition, Math.Clamp(Curve.At((float)Clock.Now / Duration), 0, 1));
}
