namespace LateInnings;

/// <summary>
/// For what comes up by itself and sells something or leads elsewhere: who clicks it within a moment meant what stood there
/// before, so that it takes no touches yet.
/// </summary>
public class DeafAtFirst : Component
{
    private const float Seconds = 0.8f;

    private double until;

    /// <summary>It shows something else now.</summary>
    public void BeginAnew() => (Get<Group>()!.TakesTouches, until) = (false, Clock.Now + Seconds);

    protected override void SwitchedOn() => BeginAnew();

    protected override void Step() => Get<Group>()!.TakesTouches = Clock.Now >= until;
}
