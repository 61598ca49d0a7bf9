using System.Numerics;

namespace LateInnings.Engine;

/// <summary>One finger's way from its press to its release, as controls are told of it. Places are pixels of the screen.</summary>
public sealed class Pointer
{
    internal Pointer(int finger, Vector2 position)
    {
        Finger = finger;
        PressPosition = Position = position;
    }

    public int Finger { get; }

    public Vector2 PressPosition { get; }

    public Vector2 Position { get; internal set; }

    /// <summary>How far it moved since the last step.</summary>
    public Vector2 Change { get; internal set; }

    /// <summary>How far the wheel turned: notches to the right and up.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>The element that the press met.</summary>
    public Node? Target { get; internal set; }

    /// <summary>The element under the finger now.</summary>
    public Node? Over { get; internal set; }

    /// <summary>The object that was told of the press.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The object that a drag from here belongs to.</summary>
    public Node? Dragged { get; internal set; }

    /// <summary>The finger moved beyond the threshold and takes <see cref="Dragged"/> along.</summary>
    public bool IsDragging { get; internal set; }
}
