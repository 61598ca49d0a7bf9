namespace LateInnings.Engine;

/// <summary>A value that the player chooses by dragging a knob, or by a press anywhere on the way.</summary>
public class Slider : ProgressBar, IPressable, IDraggable
{
    public bool Interactable { get; set; } = true;

    /// <summary>Its middle stands at the value. Its parent is the way that it can go.</summary>
    public Node? Knob
    {
        get;
        set => Set(ref field, value);
    }

    bool IDraggable.DragsAtOnce => true;

    void IPressable.OnPress(Pointer pointer) => Follow(pointer);

    void IDraggable.OnDrag(Pointer pointer) => Follow(pointer);

    protected override void Show(float share)
    {
        base.Show(share);
        Knob?.Box.Span(Direction.Across, share, share, pivot: 0.5f);
    }

    private void Follow(Pointer pointer)
    {
        if (!Interactable || !Group.Allows(Node))
        {
            return;
        }

        var way = Knob?.Parent ?? Node;
        var share = (way.PixelToLocal(pointer.Position).X - way.Box.LocalMin.X) / way.Box.Width;
        Value = Min + (Math.Clamp(share, 0, 1) * (Max - Min));
    }
}
