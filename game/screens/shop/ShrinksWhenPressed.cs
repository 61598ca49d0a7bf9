namespace LateInnings;

/// <summary>A tile that is a button gives way under the finger.</summary>
public class ShrinksWhenPressed : Component
{
    private const float Pressed = 0.96f, Seconds = 0.08f;

    protected override void Created()
    {
        Get<Button>()?.Pressed.Add(() => Node.ScaleTo(Pressed, Seconds), this);
        Get<Button>()?.Released.Add(() => Node.ScaleTo(1, Seconds), this);
    }

    protected override void SwitchedOff()
    {
        Node.StopTweens();
        Node.LocalScale = System.Numerics.Vector3.One;
    }
}
