namespace LateInnings;

/// <summary>Passes the named moments of its object's animations on to whoever listens.</summary>
public class AnimationCue : Component
{
    public Signal<string> Reached { get; } = new();

    private void Cue(string name) => Reached.Send(name);
}
