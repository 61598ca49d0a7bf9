using System.Numerics;

namespace LateInnings;

/// <summary>Lets a light glow: brighter than it was painted, growing and fading.</summary>
public class GlowDirection : Component
{
    public float spped = 1;
    public float multiply = 2;
    /// <summary>What is added to its size.</summary>
    public Curve? scale;
    public Curve? alpha;

    private Vector3 localScale;
    private Image? image;

    protected override void Created()
    {
        localScale = Node.LocalScale;
        image = Get<Image>();
        image?.GetOwnMaterial()?.SetNumber("_Multiply", multiply);
    }

    protected override void Animate()
    {
        var time = (float)Clock.Now * spped;
        if (alpha is not null)
            image?.Alpha = alpha.At(time);
        if (scale is not null)
            Node.LocalScale = localScale + new Vector3(scale.At(time));
    }
}
