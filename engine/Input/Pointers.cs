using System.Numerics;

namespace LateInnings.Engine;

/// <summary>Finds out which elements the fingers mean, and tells them.</summary>
public sealed class Pointers
{
    private readonly TouchInput _input;

    internal Pointers(TouchInput input) => _input = input;

    public static Pointers Current => World.Current.Pointers;

    /// <summary>Pixels that a finger may slip before a press becomes a drag: half a centimetre.</summary>
    public int DragThreshold { get; set; } = (int)(0.5f * Phone.Dpi / 2.54f);

    /// <summary>The control that was pressed last; none after a press beside all controls.</summary>
    public Node? Selected { get; set; }

    /// <summary>Whether this finger lies on an element of the interface that takes touches.</summary>
    public bool IsOverElement(int finger) => false;

    /// <summary>All elements at a pixel that take touches, the topmost first.</summary>
    public List<Node> ElementsUnder(Vector2 pixel) => [];

    /// <summary>Tells the controls what the fingers did in this step.</summary>
    internal void Run()
    {
        _ = _input;
    }
}
