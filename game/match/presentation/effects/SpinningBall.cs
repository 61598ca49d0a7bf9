namespace LateInnings;

/// <summary>Turns a ball by showing its pictures one after the other.</summary>
public class SpinningBall : Component
{
    public Sprite[] frames = [];

    /// <summary>Pictures a second; below 0 it turns backwards.</summary>
    public float rate = 30;

    private SpriteView view = null!;
    private float frame;

    protected override void Created() => view = Get<SpriteView>()!;

    protected override void Step()
    {
        if (!view.IsVisible || frames.Length == 0)
            return;
        frame = (frame + frames.Length + (rate * Clock.Step)) % frames.Length;
        view.Sprite = frames[(int)frame];
    }
}
