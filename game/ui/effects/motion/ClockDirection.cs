namespace LateInnings;

/// <summary>Fills a picture like a clock.</summary>
public class ClockDirection : Component
{
    public void Play() { }

    public void Stop() { }
}
