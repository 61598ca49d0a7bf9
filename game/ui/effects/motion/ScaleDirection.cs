namespace LateInnings;

/// <summary>Grows or shrinks its object.</summary>
public class ScaleDirection : Component
{
    public void StartDirection() { }
}
