namespace LateInnings.Engine;

/// <summary>A component that has a say in the sizes and places of its object or the children.</summary>
public abstract class LayoutPart : Component
{
    protected internal override void SwitchedOn() => Changed();

    protected internal override void SwitchedOff() => Changed();

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            if (IsRunning)
            {
                Changed();
            }
        }
    }

    private void Changed() => World.Current.Layouts.SizeChanged(Node);
}
