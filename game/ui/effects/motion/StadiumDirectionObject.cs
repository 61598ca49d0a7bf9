namespace LateInnings;

/// <summary>Lets a stadium pop in.</summary>
public class StadiumDirectionObject : Component
{
    public void Play() { }

    public void Stop() { }
}
