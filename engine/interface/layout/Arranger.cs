using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A component that sets sizes or places: a group for its children, a fitter for its own object.</summary>
public abstract class Arranger : LayoutPart
{
    /// <summary>Something that it decides by changed. What is hidden or disabled isn't told, so it counts as stale.</summary>
    internal bool IsStale { get; set; } = true;

    /// <summary>The object's size when it was arranged last.</summary>
    internal Vector2 ArrangedSize { get; set; }

    protected internal override void SwitchedOn()
    {
        World.Current.Layouts.Add(this);
        base.SwitchedOn();
    }

    protected internal override void SwitchedOff()
    {
        World.Current.Layouts.Remove(this);
        base.SwitchedOff();
        IsStale = true;
    }
}
