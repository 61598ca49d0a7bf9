/*
 * Scales a node along a curve and puts its size back when the curve ends, when another purchase
 * cuts in, or when the component is switched off. ScaleUpDown starts the pulse, and Rest undoes
 * it.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>What was just bought swells once, in a flash of light.</summary>
public class PurchasePulse : Component
{
    public Node directionEffect = null!;
    public Curve directionCurve = Curve.Linear;
    public float directionDuration = 0.75f;

    private Node? pulsing;
    private Vector3 size;

    public void ScaleUpDown(Node bought)
    {
        StopRoutines();
        // Has to run before Pulse reads the size: otherwise a node bought twice in quick
        // succession would keep a swollen one.
        Rest();
        if (Node.IsActive)
            Run(Pulse(bought));
    }

    protected override void SwitchedOff() => Rest();

    private IEnumerator<Wait> Pulse(Node bought)
    {
        (pulsing, size) = (bought, bought.LocalScale);
        directionEffect.IsOn = true;
        MainManager.Sound.PlayOneShotSound("card_reveal_common");
        for (var time = 0f; time < directionDuration; time += Clock.Step)
        {
            bought.LocalScale = size * directionCurve.At(time / directionDuration);
            yield return Wait.Step;
        }
        Rest();
    }

    private void Rest()
    {
        // Without a pulse under way nothing is written, as the size kept from an earlier one may
        // be out of date.
        pulsing?.LocalScale = size;
        pulsing = null;
        directionEffect.IsOn = false;
    }
}
