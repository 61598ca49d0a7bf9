namespace LateInnings.Engine;

/// <summary>A width for each side of a rectangle: margins, paddings, the borders of a nine-slice picture.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all)
        : this(all, all, all, all)
    {
    }

    public float Across => Left + Right;

    public float Down => Top + Bottom;
}
