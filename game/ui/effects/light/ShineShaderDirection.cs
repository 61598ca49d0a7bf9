namespace LateInnings;

/// <summary>Sweeps a band of light across a picture whose material knows how.</summary>
public class ShineShaderDirection : Component
{
    /// <summary>Seconds between two sweeps.</summary>
    public float delay = 1;
    public float duration = 1;
    public Curve curve = Curve.Linear;

    private Material? material;

    protected override void Created() => material = Get<Image>()?.GetOwnMaterial();

    protected override void Animate()
    {
        var phase = (float)(Clock.Now % (duration + delay)) / duration;
        material?.SetNumber("_ShineLocation", phase < 1 ? curve.At(phase) : 0);
    }
}
