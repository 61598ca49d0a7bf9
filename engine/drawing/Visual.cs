using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Something that is drawn: below a <see cref="Canvas"/> in the order of the tree, anywhere else by the cameras that
/// see its layer.
/// </summary>
public abstract class Visual : Component
{
    /// <summary>Multiplies what is drawn.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The alpha of <see cref="Color"/> alone.</summary>
    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    /// <summary>Shown in place of the colour while set: the look of a disabled control.</summary>
    internal Color? StandInColor
    {
        get;
        set => Set(ref field, value);
    }

    internal Color ShownColor => StandInColor ?? Color;

    /// <summary>The drawing's own switch, beside those of component and object.</summary>
    public bool IsVisible { get; set; } = true;

    /// <summary>In a match world: higher ones lie above lower ones, equal ones by their distance from the camera.</summary>
    public int Order { get; set; }

    /// <summary>How it is drawn beyond plain colours. Shared with all who were given the same one.</summary>
    public Material? Material
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>What the masks above it do to it.</summary>
    public MaskRule MaskRule { get; set; }

    /// <summary>Stops touches from reaching what lies below, in the interface. Its alpha doesn't matter.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>The last picture shows it, wholly or in part.</summary>
    public bool IsOnScreen => LastPicture == Renderer.PictureNumber;

    internal long LastPicture { get; set; } = -1;

    /// <summary>How it lay on the canvas when it was drawn last.</summary>
    internal SKMatrix LastMatrix { get; set; }

    /// <summary>
    /// Counts the changes of its looks, colour and place apart: as long as it rests, what was drawn can be shown again.
    /// </summary>
    internal int LooksVersion { get; private set; }

    /// <summary>What was drawn for a material or gradient.</summary>
    internal EffectPicture? Effect { get; set; }

    /// <summary>How often its texture fits into it, and the place of the texture at its lower left corner.</summary>
    internal virtual Vector4 Tiling => new(1, 1, 0, 0);

    /// <summary>From the painter's units to the world: as a rule its object's own.</summary>
    internal virtual Matrix4x4 ToWorld => Node.ToWorld;

    /// <summary>The part that it draws on, in the painter's units. Nothing is drawn when that lies off the screen.</summary>
    protected internal virtual SKRect Bounds
    {
        get
        {
            if (!Node.HasBox)
            {
                return SKRect.Empty;
            }

            var min = Node.Box.LocalMin;
            var size = Node.Box.Size;
            return new SKRect(min.X, -min.Y - size.Y, min.X + size.X, -min.Y);
        }
    }

    /// <summary>
    /// The material as this visual's own copy, made when first asked for: changes of its properties show here alone.
    /// None without a material.
    /// </summary>
    public Material? GetOwnMaterial()
    {
        if (Material is { } material && !ReferenceEquals(material.Owner, this))
        {
            Material = material.Copy(this);
        }

        return Material;
    }

    /// <summary>Whether a point inside the box, in its own coordinates, belongs to it: a picture may have holes.</summary>
    protected internal virtual bool IsSolidAt(Vector2 point) => true;

    /// <summary>Whether it lies in its object's plane. Others run through places of the world, wherever the object is.</summary>
    protected internal virtual bool IsFlat => true;

    /// <summary>Whether it paints its picture before anything is drawn, and lays it on whole pixels itself.</summary>
    protected internal virtual bool PaintsAhead => false;

    /// <summary>
    /// Begins the picture that <see cref="Draw"/> will show, for the place and size that it will have there. Tells in how
    /// many pieces it is to be painted, 0 when the last one will do.
    /// </summary>
    protected internal virtual int BeginPicture(in SKMatrix place, float pixelsPerUnit) => 0;

    /// <summary>Paints one piece, while other threads paint others: it may change nothing else.</summary>
    protected internal virtual void PaintPiece(int piece)
    {
    }

    /// <summary>Draws itself. The painter stands at the object's pivot, in its own units, x right and y down.</summary>
    protected internal abstract void Draw(Painter painter);

    /// <summary>Tells that <see cref="Draw"/> would draw something else now.</summary>
    protected internal void LooksChanged() => LooksVersion++;

    /// <summary>Tells the groups around it that it needs another size now.</summary>
    protected void SizeChanged()
    {
        if (IsRunning)
        {
            Node.ArrangeLater();
        }
    }

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            LooksChanged();
        }
    }
}

/// <summary>What a mask does to a visual below it.</summary>
public enum MaskRule
{
    /// <summary>Only the part inside the mask is drawn.</summary>
    Inside,

    /// <summary>Only the part outside the mask is drawn.</summary>
    Outside,

    /// <summary>The mask doesn't matter.</summary>
    Ignore,
}
