/*
 * Adds up Clock.Step until 0.2 is reached, then starts again from 0 and shows the next picture;
 * after network5, (5 % 5) + 1 leads back to network1.
 */
namespace LateInnings;

/// <summary>Counts through five pictures while the player waits.</summary>
public class networkWait : Component
{
    private const float PictureTime = 0.2f;
    private const int Pictures = 5;

    public Image spr = null!;
    public float curTime;
    public int index = 1;

    protected override void Step()
    {
        if ((curTime += Clock.Step) < PictureTime)
            return;
        (curTime, index) = (0, (index % Pictures) + 1);
        spr.Sprite = Bundle.Find<Sprite>($"network{index}");
    }
}
