using System.Numerics;

namespace LateInnings;

/// <summary>A coin that falls slowly down the screen, again and again.</summary>
public class CoinDropDirectionObject : Component
{
    private const float Speed = 30;
    private const float Bottom = -600;
    private const float Top = 1250;
    private const float Size = 0.2f;

    private float start;

    /// <summary>It falls by itself.</summary>
    public void Play() { }

    protected override void Created()
    {
        start = Node.LocalPosition.X;
        Node.LocalScale = new Vector3(Size);
        Get<Figure>()?.State.Speed = 0.2f;
    }

    protected override void Animate()
    {
        var y = Node.LocalPosition.Y;
        Node.LocalPosition = new Vector3(start, y > Bottom ? y - (Speed * Clock.Step) : Top, 0);
    }
}
