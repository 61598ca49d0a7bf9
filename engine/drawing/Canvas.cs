using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// The root of a part of the interface. What lies below it is drawn in the order of the tree, above all cameras. Its
/// object is given the phone's screen as its rectangle, scaled so that the screen is 10 units of the world high.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>Higher ones lie above lower ones.</summary>
    public int Order { get; set; }

    /// <summary>The screen that the layouts are made for.</summary>
    public Vector2 ReferenceSize
    {
        get;
        set => Fit(ref field, value);
    } = new(750, 1625);

    /// <summary>On screens of another shape: 0 keeps the reference's width, 1 its height, anything between mixes them.</summary>
    public float HeightWeight
    {
        get;
        set => Fit(ref field, value);
    }

    /// <summary>Pixels of the phone that one unit of this canvas takes.</summary>
    public float PixelsPerUnit
    {
        get
        {
            var width = MathF.Log2(Phone.Width / ReferenceSize.X);
            var height = MathF.Log2(Phone.Height / ReferenceSize.Y);
            return MathF.Pow(2, width + ((height - width) * HeightWeight));
        }
    }

    protected internal override void Created()
    {
        Fit();
        Phone.Changed.Add(Fit);
    }

    /// <summary>Switching a canvas off and on arranges everything on it afresh.</summary>
    protected internal override void SwitchedOn() =>
        Node.FindAll<LayoutGroup>().ForEach(static group => group.Node.ArrangeLater());

    protected internal override void Destroyed() => Phone.Changed.Remove(Fit);

    private void Fit<T>(ref T field, T value)
    {
        field = value;
        if (WasCreated)
        {
            Fit();
        }
    }

    private void Fit()
    {
        var scale = PixelsPerUnit;
        var box = Node.Box;
        box.AnchorMin = box.AnchorMax = box.Pivot = new Vector2(0.5f);
        box.Size = new Vector2(Phone.Width, Phone.Height) / scale;
        Node.LocalScale = new Vector3(scale / Phone.PixelsPerUnit);
        Node.LocalPosition = Vector3.Zero;
    }
}
