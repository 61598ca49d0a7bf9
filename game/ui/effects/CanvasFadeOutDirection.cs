namespace LateInnings;

/// <summary>Lets a group vanish some time after its object came up.</summary>
public class CanvasFadeOutDirection : Component
{
    public Group canvasGroup = null!;
    /// <summary>How much is gone, over the fade.</summary>
    public Curve curve = Curve.Linear;
    public float delay = 2;
    public float fadeOut = 1;

    private double start;

    protected override void SwitchedOn()
    {
        start = Clock.Now;
        canvasGroup.Alpha = 1;
    }

    protected override void Animate()
    {
        var age = (float)(Clock.Now - start) - delay;
        if (age >= fadeOut)
            Node.IsOn = false;
        else if (age > 0)
            canvasGroup.Alpha = 1 - curve.At(age / fadeOut);
    }
}
