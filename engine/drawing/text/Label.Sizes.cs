namespace LateInnings.Engine;

public partial class Label : IHasSize
{
    /// <summary>Whole units, so that no line breaks for a rounding error.</summary>
    public WantedSize GetWantedSize(Direction direction)
    {
        if (direction == Direction.Up)
        {
            var height = MathF.Ceiling(PreferredHeight);
            return new WantedSize(height, height);
        }

        var width = MathF.Ceiling(PreferredSize.X);
        var smallest = SmallestSize > 0 ? SmallestSize / Size : 1;
        return new WantedSize(Wraps ? 0 : width * smallest, width);
    }
}
