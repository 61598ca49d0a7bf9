/*
 * Moves a step's number and title across the screen as mirror images. Play starts Cross, which
 * waits for one Slide in, a pause and one Slide out, and keeps state in line with the phase.
 */
namespace LateInnings;

/// <summary>A lesson's number and its title come in from opposite sides, rest, and cross on their way out.</summary>
public class Ui_Tutorial_step : Component
{
    private const float fadeInDuration = 0.3f, delayDuration = 1, fadeOutDuration = 0.7f;

    public Node step = null!, title = null!;
    public Curve curve = Curve.Linear;

    public enum States { FadeIn, Delay, FadeOut, Finish }

    public States state { get; private set; } = States.Finish;

    public void Play()
    {
        // Ends a crossing still under way, since two routines would both move the labels.
        Stop();
        Run(Cross());
    }

    public void Stop()
    {
        StopRoutines();
        Place(0);
    }

    private IEnumerator<Wait> Cross()
    {
        // One and a half screen widths: at a width of 1000 the number starts at -1500 and the
        // title at 1500.
        var aside = 1.5f * Phone.Width;
        state = States.FadeIn;
        yield return Run(Slide(-aside, 0, fadeInDuration));
        state = States.Delay;
        yield return Wait.Seconds(delayDuration);
        state = States.FadeOut;
        yield return Run(Slide(0, aside, fadeOutDuration));
        state = States.Finish;
    }

    private IEnumerator<Wait> Slide(float from, float to, float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.Step)
        {
            Place(float.Lerp(from, to, curve.At(time / seconds)));
            yield return Wait.Step;
        }

        // The loop ends before time reaches seconds, so this puts the labels exactly on the
        // target.
        Place(to);
    }

    /// <summary>Both rest in the middle.</summary>
    private void Place(float x)
    {
        step.LocalPosition = step.LocalPosition with { X = x };
        title.LocalPosition = title.LocalPosition with { X = -x };
    }
}
