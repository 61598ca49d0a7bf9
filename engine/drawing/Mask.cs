using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Cuts off everything below the object that lies outside its rectangle or outside the shape of its picture.</summary>
public sealed class Mask : Component
{
    /// <summary>Cuts by the alpha of the object's own picture instead of its rectangle.</summary>
    public bool ByShape { get; set; }

    /// <summary>Draws the object's own picture as well, when it gives the shape.</summary>
    public bool ShowsShape { get; set; } = true;

    /// <summary>Moves the rectangle's sides inwards, or outwards when negative.</summary>
    public Edges Padding { get; set; }

    /// <summary>Width and height over which the rectangle's edges fade.</summary>
    public Vector2 Softness { get; set; }

    /// <summary>The next mask up the tree, as the last frame found it.</summary>
    internal Mask? Above { get; set; }

    /// <summary>What its rectangle leaves, in the painter's units.</summary>
    internal SKRect Area
    {
        get
        {
            var (min, size) = (Node.Box.LocalMin, Node.Box.Size);
            return new SKRect(
                min.X + Padding.Left, -min.Y - size.Y + Padding.Top, min.X + size.X - Padding.Right, -min.Y - Padding.Bottom);
        }
    }

    /// <summary>Whether a point, in the object's own coordinates, is left over.</summary>
    internal bool Shows(Vector2 point) =>
        Area.Contains(point.X, -point.Y) && (!ByShape || Get<Image>() is not { } shape || shape.AlphaAt(point) > 0.5f);
}
