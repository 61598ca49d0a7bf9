using System.Numerics;

namespace LateInnings;

/// <summary>Lets a button breathe. All of them breathe together, by the game's clock.</summary>
public class ButtonScaleDirection : Component
{
    public Curve curve = Curve.Parse("pingpong 0:1 0.45:1.08");

    public void Play() => Enabled = true;

    public void Stop()
    {
        Enabled = false;
        Node.LocalScale = Vector3.One;
    }

    protected override void Step() => Node.LocalScale = new Vector3(curve.At((float)Clock.Now));
}
