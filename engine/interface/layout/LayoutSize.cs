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

    /// <summary>The most that it gets, however much its content asks for.</summary>
    public float MaxWidth
    {
        get;
        set => Set(ref field, value);
    } = -1;

    public float MaxHeight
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
        var (least, preferred, most, stretch) = direction == Direction.Across
            ? (MinWidth, Width, MaxWidth, StretchWidth)
            : (MinHeight, Height, MaxHeight, StretchHeight);
        most = most < 0 ? float.PositiveInfinity : most;
        least = MathF.Min(least < 0 ? content.Least : least, most);
        preferred = Math.Clamp(preferred < 0 ? content.Preferred : preferred, least, most);
        return new WantedSize(least, preferred, stretch < 0 ? content.Stretch : stretch);
    }
}
