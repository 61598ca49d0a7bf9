/*
 * Step copies the runner's local position to the mark, while setOnemore starts or stops the Blink
 * routine that swaps its two pictures.
 */
namespace LateInnings;

/// <summary>A mark that follows a runner on a small map, and blinks while he goes for an extra base.</summary>
public class miniRunner : Component
{
    private const string Plain = "minimap_team10", Bright = "minimap_team8";
    private const float BlinkTime = 0.05f;

    public Runner runner = null!;

    private SpriteView mark = null!;
    private Routine? blinking;

    public void set(BallPlayManager manager, Runner runner, int team)
    {
        this.runner = runner;
        setOnemore(false);
    }

    public void setOnemore(bool bActive)
    {
        // The old routine must stop first, or two would switch the picture at once. Show then
        // restores the plain picture, since blinking may have stopped on the bright one.
        blinking?.Stop();
        blinking = bActive ? Run(Blink()) : null;
        Show(Plain);
    }

    protected override void Created() => mark = Node.Add<SpriteView>();

    protected override void Step()
    {
        if (runner is { IsDestroyed: false })
            Node.LocalPosition = runner.Node.LocalPosition;
    }

    private IEnumerator<Wait> Blink()
    {
        // Odd steps are bright: bright at 0.05 seconds, plain at 0.1.
        for (var step = 1; ; step++)
        {
            yield return Wait.Seconds(BlinkTime);
            Show(step % 2 == 0 ? Plain : Bright);
        }
    }

    private void Show(string picture) => mark.Sprite = MainManager.UI.GetIncludeSprite(picture);
}
