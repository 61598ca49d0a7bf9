using System.Numerics;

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
}
