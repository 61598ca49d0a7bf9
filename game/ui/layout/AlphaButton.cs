namespace LateInnings;

/// <summary>Lets touches pass where the button's picture has holes.</summary>
public class AlphaButton : Component
{
    public float AlphaThreshold = 0.1f;

    protected override void FirstStep() => Get<Image>()?.TouchThreshold = AlphaThreshold;
}
