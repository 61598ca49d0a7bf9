namespace LateInnings;

/// <summary>Fades a screen, or what comes to one later, in over what it covers.</summary>
public class WindowEntrance : Component
{
    private const float Length = 0.16f;

    protected override void SwitchedOn()
    {
        var group = Node.GetOrAdd<Group>();
        group.Alpha = 0;
        this.Change("enter", Length, share => group.Alpha = share).With(Ease.Out);
    }

    /// <summary>The screen is there at once, as another one fades away over it.</summary>
    public void Skip() => this.FindTween("enter")?.Stop(atTarget: true);
}
