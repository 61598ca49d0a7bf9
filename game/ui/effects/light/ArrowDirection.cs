/*
 * Shows its image during the first half of each period of the game clock and hides it during the
 * second.
 */
namespace LateInnings;

/// <summary>Lets a picture blink.</summary>
public class ArrowDirection : Component
{
    public float duration = 1;

    private Image? image;

    protected override void Created() => image = Get<Image>();

    protected override void Animate() => image?.IsVisible = Clock.Now % duration < duration / 2;
}
