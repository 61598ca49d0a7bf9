namespace LateInnings.Engine;

/// <summary>Something that is drawn, in a match world by cameras or in the interface by its canvas.</summary>
public abstract class Visual : Component
{
    /// <summary>Multiplies what is drawn.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The drawing's own switch, beside those of component and object.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>In a match world: higher ones lie above lower ones, equal ones by their distance from the camera.</summary>
    public int Order { get; set; }

    /// <summary>Whether fingers meet it, in the interface. A clear one takes touches like any other.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Whether a point inside the box, in the object's own coordinates, belongs to it: a picture may have holes.</summary>
    protected internal virtual bool IsSolidAt(System.Numerics.Vector2 point) => true;

    /// <summary>Draws itself. The painter stands at the object's pivot, in its own units, x right and y down.</summary>
    protected internal abstract void Draw(Painter painter);
}
