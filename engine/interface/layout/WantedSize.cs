using System.Numerics;

namespace LateInnings.Engine;

/// <summary>The two directions of a screen. They are arranged one after the other, since heights may depend on widths.</summary>
public enum Direction
{
    Across,
    Up,
}

/// <summary>Content with a size of its own: a text, a picture, a group.</summary>
public interface IHasSize
{
    /// <summary>What it asks for. When it is asked for its height, its width is settled.</summary>
    WantedSize GetWantedSize(Direction direction);
}

/// <summary>What an element asks for in one direction.</summary>
/// <param name="Least">It is never made smaller than this.</param>
/// <param name="Preferred">What it gets when there is room.</param>
/// <param name="Stretch">Its share of the room that is left after that.</param>
public readonly record struct WantedSize(float Least, float Preferred, float Stretch = 0)
{
    /// <summary>What an object asks for: its content's answer, corrected by its <see cref="LayoutSize"/>.</summary>
    public static WantedSize Of(Node node, Direction direction)
    {
        var wanted = default(WantedSize);
        LayoutSize? corrections = null;
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (!component.Enabled || component.IsDestroyed)
            {
                continue;
            }

            if (component is IHasSize content)
            {
                wanted = wanted.Cover(content.GetWantedSize(direction));
            }
            else if (component is LayoutSize size)
            {
                corrections = size;
            }
        }

        return corrections?.Correct(wanted, direction) ?? wanted;
    }

    internal WantedSize Cover(WantedSize other) => new(
        MathF.Max(Least, other.Least), MathF.Max(Preferred, other.Preferred), MathF.Max(Stretch, other.Stretch));
}

internal static class DirectionExtensions
{
    public static float Along(this Vector2 size, Direction direction) => direction == Direction.Across ? size.X : size.Y;

    public static Vector2 With(this Vector2 size, Direction direction, float value) =>
        direction == Direction.Across ? size with { X = value } : size with { Y = value };
}
