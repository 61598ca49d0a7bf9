namespace LateInnings;

/// <summary>Lets a picture pulse.</summary>
public class BaseDirection : Component
{
    /// <summary>Alpha over the seconds of the game.</summary>
    public Curve curve = Curve.Linear;

    private Image? image;

    protected override void Created() => image = Get<Image>();

    protected override void Animate() => image?.Color = Color.White.WithAlpha(curve.At((float)Clock.Now));
}
