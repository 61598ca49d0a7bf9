using System.Numerics;

namespace LateInnings;

/// <summary>What was just bought swells once, in front of rays.</summary>
public class PurchasePulse : Component
{
    public Node? pulsing;
    public Node directionEffect = null!;
    public Curve directionCurve = Curve.Parse("0:1 0.3:1.18:out 1:1:in-out");
    public float directionDuration = 0.75f;

    public void ScaleUpDown()
    {
        StopRoutines();
        if (Node.IsActive)
            Run(Pulse());
    }

    protected override void SwitchedOff() => Rest();

    private IEnumerator<Wait> Pulse()
    {
        // Switched on anew, the effect plays from its beginning.
        directionEffect.IsOn = false;
        directionEffect.IsOn = true;
        for (var time = 0f; time < directionDuration; time += Clock.Step)
        {
            pulsing?.LocalScale = new Vector3(directionCurve.At(time / directionDuration));
            yield return Wait.Step;
        }
        Rest();
    }

    private void Rest()
    {
        pulsing?.LocalScale = Vector3.One;
        directionEffect.IsOn = false;
    }
}
