namespace LateInnings.Engine;

/// <summary>Children one after the other.</summary>
public abstract class Line : LayoutGroup
{
    public float Spacing { get; set; }

    public ChildSize ChildWidth { get; set; }

    public ChildSize ChildHeight { get; set; }

    /// <summary>The first child comes last: a column then grows from the bottom up.</summary>
    public bool Reversed { get; set; }
}

/// <summary>Children side by side, from the left.</summary>
public sealed class Row : Line;

/// <summary>Children one below the other, from the top.</summary>
public sealed class Column : Line;
