/*
 * Scales a node between two sizes along a curve, first on creation and again after StartDirection.
 * Animate adds up time until it reaches 1, then resets it; a loop goes on with the ends swapped, a
 * single run stops.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Takes its object from one size to another, once or to and fro.</summary>
public class ScaleDirection : Component
{
    public Vector3 From;
    public Vector3 To = Vector3.One;
    /// <summary>Ways in a second.</summary>
    public float speed = 1;
    public bool isLoop;
    public Curve scale = Curve.Linear;

    private float CalcDirectionTime;
    private bool isReverse;
    private bool startDirection;

    public void StartDirection() => startDirection = true;

    protected override void Created() => StartDirection();

    protected override void Animate()
    {
        if (!startDirection)
            return;
        // At speed 2 a way takes half a second.
        CalcDirectionTime += Clock.Step * speed;
        var share = Math.Clamp(scale.At(CalcDirectionTime), 0, 1);
        Node.LocalScale = isLoop && isReverse ? Vector3.Lerp(To, From, share) : Vector3.Lerp(From, To, share);
        if (CalcDirectionTime < 1)
            return;
        CalcDirectionTime = 0;
        isReverse = !isReverse;
        // Without a loop this waits for the next StartDirection.
        startDirection = isLoop;
    }
}
