namespace LateInnings.Engine;

/// <summary>Gives its object the size that the content on it asks for: a text, a row, a column.</summary>
public sealed class FitContent : Arranger
{
    public bool Width
    {
        get;
        set => Set(ref field, value);
    }

    public bool Height
    {
        get;
        set => Set(ref field, value);
    }

    internal void Fit(Direction direction)
    {
        if (direction == Direction.Across ? Width : Height)
        {
            var box = Node.Box;
            box.Size = box.Size.With(direction, WantedSize.Of(Node, direction).Preferred);
        }
    }
}
