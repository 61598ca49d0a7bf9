namespace LateInnings.Engine;

/// <summary>What an element asks of the groups around it. A value below 0 leaves the answer to its content.</summary>
public sealed class LayoutSize : Component
{
    public float MinWidth { get; set; } = -1;

    public float MinHeight { get; set; } = -1;

    public float Width { get; set; } = -1;

    public float Height { get; set; } = -1;

    /// <summary>Its share of the room that is left in a row.</summary>
    public float StretchWidth { get; set; } = -1;

    /// <summary>Its share of the room that is left in a column.</summary>
    public float StretchHeight { get; set; } = -1;

    /// <summary>Groups leave the element where it is.</summary>
    public bool Ignored { get; set; }
}
