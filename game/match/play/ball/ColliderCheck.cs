namespace LateInnings;

/// <summary>Tells the ball what it touches.</summary>
public class ColliderCheck : Component
{
    public FBall ball = null!;
}
