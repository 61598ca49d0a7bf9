namespace LateInnings.Engine;

/// <summary>What an element asks of the groups around it. A value below 0 leaves the answer to its content.</summary>
public sealed class LayoutSize : LayoutPart
{
    public float MinWidth
    {
        get;
        set => Set(ref field, value);
    } = -1;

    public float MinHeight
    {
        get;
        set => Set(ref field, value);
    } = -1;

    public float Width
    {
        get;
        set => Set(ref field, value);
    } = -1;

    public float Height
    {
        get;
        set => Set(ref field, value);
    } = -1;

    /// <summary>Its share of the room that is left in a row.</summary>
    public float StretchWidth
    {
        get;
        set => Set(ref field, value);
    } = -1;

    /// <summary>Its share of the room that is left in a column.</summary>
    public float StretchHeight
    {
        get;
        set => Set(ref field, value);
    } = -1;

    /// <summary>Groups leave the element where it is.</summary>
    public bool Ignored
    {
        get;
        set => Set(ref field, value);
    }

    internal WantedSize Correct(WantedSize content, Direction direction)
    {
        var (least, preferred, stretch) = direction == Direction.Across
            ? (MinWidth, Width, StretchWidth)
            : (MinHeight, Height, StretchHeight);
        least = least < 0 ? content.Least : least;
        preferred = preferred < 0 ? content.Preferred : preferred;
        return new WantedSize(least, MathF.Max(least, preferred), stretch < 0 ? content.Stretch : stretch);
    }
}
