namespace LateInnings;

/// <summary>The title of a lesson, fading in and out.</summary>
public class Ui_Tutorial_step : Component
{
    public Node step = null!, title = null!;
    public Curve curve = null!;
    public float fadeInDuration = 0.3f, delayDuration = 1, fadeOutDuration = 0.7f, leftPosition, rightPosition, start;
    public States state;

    public void Play() { }
    public void Stop() { }

    public enum States { FadeIn, Delay, FadeOut, Finish }
}
