namespace LateInnings;

/// <summary>A mark of the way that a pitch took. It fades and can then be used again.</summary>
public class ballTrace : Component
{
    private const float Fading = 8.333334f; // a second

    private SpriteView mark = null!;

    public void Show(Node ball)
    {
        (Node.LocalPosition, Node.LocalScale) = (ball.LocalPosition, ball.LocalScale);
        mark.Alpha = 1;
        Node.IsOn = true;
    }

    protected override void Created() => mark = Node.GetOrAdd<SpriteView>();

    protected override void Step()
    {
        mark.Alpha -= Fading * Clock.Step;
        if (mark.Alpha <= 0)
            Node.IsOn = false;
    }
}
