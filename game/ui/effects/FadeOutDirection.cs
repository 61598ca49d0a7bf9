/*
 * Fades a label along a curve and then switches its node off. The colour read at creation is put
 * back on every switch-on, so the fade can run again.
 */
namespace LateInnings;

/// <summary>Lets a text vanish after its object came up.</summary>
public class FadeOutDirection : Component
{
    /// <summary>Its alpha over the time.</summary>
    public Curve curve = Curve.Parse("0:1 1:0");
    public float duration = 1;

    private Label? text;
    private Color color;
    private double start;

    protected override void Created()
    {
        text = Get<Label>();
        color = text?.Color ?? Color.White;
    }

    protected override void SwitchedOn()
    {
        start = Clock.Now;
        text?.Color = color;
    }

    protected override void Animate()
    {
        var age = (float)(Clock.Now - start);
        // A duration of 0 fails this test at once, so nothing is divided by it.
        text?.Color = age < duration ? color.WithAlpha(curve.At(age / duration)) : color;
        if (age >= duration)
            Node.IsOn = false;
    }
}
