/*
 * Runs a batting demonstration as an endless routine, started on switch-on once everything is
 * hidden. For each ball it brings up the zone and then the score of the same index, with waits
 * between. They stay visible until the round ends, when HideAll clears them for the next.
 */
namespace LateInnings;

/// <summary>Shows over and over how batting works: a ball comes, the zone answers, the score appears.</summary>
public class ControlBattingDiretion : Component
{
    public SoundSource? audioSource;
    public List<Figure> zones = [];
    public List<Figure> balls = [];
    public List<Node> scores = [];

    protected override void SwitchedOn()
    {
        HideAll();
        Run(Demonstrate());
    }

    protected override void SwitchedOff() => HideAll();

    private static void Show(Figure figure)
    {
        figure.Node.IsOn = true;
        figure.Restart();
    }

    private void HideAll()
    {
        foreach (var node in balls.Concat(zones).Select(static figure => figure.Node).Concat(scores))
            node.IsOn = false;
    }

    private IEnumerator<Wait> Demonstrate()
    {
        while (true)
        {
            for (var i = 0; i < balls.Count; i++)
            {
                PlaySound();
                Show(balls[i]);
                yield return Wait.Seconds(1);
                // The balls set the number of steps; a shorter zones or scores list leaves the
                // later steps without that part.
                if (i < zones.Count)
                    Show(zones[i]);
                yield return Wait.Seconds(0.3f);
                if (i < scores.Count)
                    scores[i].IsOn = true;
                yield return Wait.Seconds(1);
            }
            // Three balls make a round of about 3 * 2.3 + 1 = 7.9 seconds. With no balls, these
            // waits still make the endless loop yield.
            yield return Wait.Seconds(0.5f);
            HideAll();
            yield return Wait.Seconds(0.5f);
        }
    }

    private void PlaySound()
    {
        if (audioSource == null || !PlayerOptions.Sounds.IsOn || !MainManager.Sound.isPlayingAudio())
            return;
        audioSource.Volume = MainManager.Sound.GetSoundVolume();
        audioSource.Play();
    }
}
