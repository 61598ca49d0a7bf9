namespace LateInnings.Engine;

/// <summary>Shows which part of a scroll view is seen, and can be dragged.</summary>
public sealed class ScrollBar : Component
{
    /// <summary>Its parent is the way it can go.</summary>
    public Node? Thumb { get; set; }

    public float ShortestThumb { get; set; } = 60;

    /// <summary>Whether the bar is gone while there is nothing to scroll.</summary>
    public bool HidesWhenIdle { get; set; } = true;
}
