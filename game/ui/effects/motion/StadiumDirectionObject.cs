/*
 * Pulses a node's scale along a repeating curve. Play enables the component and notes the starting
 * time, Stop disables it and restores the scale to one.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Lets a stadium breathe while it plays.</summary>
public class StadiumDirectionObject : Component
{
    private const float Duration = 2;

    /// <summary>Its size over a breath.</summary>
    public Curve scale = Curve.Linear;

    private double time;

    public void Play()
    {
        Enabled = true;
        time = Clock.Now;
    }

    public void Stop()
    {
        Enabled = false;
        Node.LocalScale = Vector3.One;
    }

    protected override void Created() => Enabled = false;

    /// <summary>
    /// Three seconds after Play, 3 % 2 / 2 reads the curve at 0.5.
    /// </summary>
    protected override void Animate() =>
        Node.LocalScale = new Vector3(scale.At((float)((Clock.Now - time) % Duration / Duration)));
}
