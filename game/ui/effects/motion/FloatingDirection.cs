/*
 * Drifts a node up and down and tilts it around Z, in two independent interpolations around the
 * rest pose that Created stores. Animate advances each one until its second is over; then
 * ChooseMove or ChooseSway draws a new random target and starts from the present pose.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Lets its object float up and down and sway, never the same way twice.</summary>
public class FloatingDirection : Component
{
    private const float MoveRange = 10;
    private const float MoveDuration = 1;
    private const float RotateRange = 3;
    private const float RotateDuration = 1;

    private Vector3 position;
    private float rotation;
    private (Vector3 From, Vector3 To, double Time) move;
    private (float From, float To, double Time) sway;

    protected override void Created()
    {
        position = Node.LocalPosition;
        rotation = Signed(Node.LocalAngles.Z);
        ChooseMove();
        ChooseSway();
    }

    protected override void Animate()
    {
        if (Clock.Now - move.Time < MoveDuration)
            Node.LocalPosition = Vector3.Lerp(move.From, move.To, (float)(Clock.Now - move.Time) / MoveDuration);
        else
            ChooseMove();
        if (Clock.Now - sway.Time < RotateDuration)
            Turn(sway.From + ((sway.To - sway.From) * (float)(Clock.Now - sway.Time) / RotateDuration));
        else
            ChooseSway();
    }

    /// <summary>A small tilt to the left reads back as almost a full turn.</summary>
    private static float Signed(float degrees) => degrees > 180 ? degrees - 360 : degrees;

    /// <summary>
    /// The target is measured from the stored rest position, not from the present one, so offsets
    /// can't add up over time.
    /// </summary>
    private void ChooseMove() => move =
        (Node.LocalPosition, position + new Vector3(0, RandomSource.Looks.Range(-MoveRange, MoveRange), 0), Clock.Now);

    /// <summary>
    /// Both ends are signed: from 358 degrees, read as -2, a sway to 1 turns 3 degrees and not 357
    /// the other way.
    /// </summary>
    private void ChooseSway() => sway =
        (Signed(Node.LocalAngles.Z), rotation + RandomSource.Looks.Range(-RotateRange, RotateRange), Clock.Now);

    private void Turn(float degrees) => Node.LocalAngles = Node.LocalAngles with { Z = degrees };
}
