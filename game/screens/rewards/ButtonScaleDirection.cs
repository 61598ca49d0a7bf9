namespace LateInnings;

/// <summary>Lets a button breathe.</summary>
public class ButtonScaleDirection : Component
{
    public void Play() { }

    public void Stop() { }
}
