/*
 * Moves both ends of a gradient through a looping colour list by the game clock, one entry per
 * tick, with m_color1 one entry ahead.
 */
namespace LateInnings;

/// <summary>Lets the colours of a gradient wander through a list, each ahead of the next.</summary>
public class ColorGradationDirection : Component
{
    private const float tick = 0.5f;

    public Color[] colors = [];

    private UIGradient? gradient;

    protected override void Created() => gradient = Get<UIGradient>();

    protected override void Animate()
    {
        if (colors.Length == 0 || gradient is null)
            return;
        var ticks = Clock.Now / tick;
        // With 3 colours at 1.25 seconds, ticks is 2.5: index 2, share 0.5. So m_color2 is halfway
        // from the last colour to the first.
        var index = (int)(ticks % colors.Length);
        var share = (float)(ticks % 1);
        gradient.m_color1 = Between(index + 1, share);
        gradient.m_color2 = Between(index, share);
    }

    private Color Between(int index, float share) =>
        Color.Lerp(colors[index % colors.Length], colors[(index + 1) % colors.Length], share);
}
