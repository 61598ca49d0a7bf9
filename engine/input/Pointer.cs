using System.Numerics;

namespace LateInnings.Engine;

/// <summary>One finger's way from its press to its release, as controls hear of it. Places are pixels of the screen.</summary>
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

    /// <summary>How far the wheel turned in this step: notches to the right and up.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>How far it turned in all. A notch is one turn; two fingers on a trackpad send many bits of theirs.</summary>
    public Vector2 WheelWay { get; internal set; }

    /// <summary>The element that the press met.</summary>
    public Node? Target { get; internal set; }

    /// <summary>The object that was told of the press and will be told of the release.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The object that a drag from here moves.</summary>
    public Node? Dragged { get; internal set; }

    /// <summary>The finger went beyond the threshold and moves <see cref="Dragged"/>.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>Whether it lies in the rectangle of <see cref="Pressed"/>, where letting go is a click.</summary>
    public bool IsInside { get; internal set; } = true;

    /// <summary>It went farther up or down than sideways; equal ways count as sideways.</summary>
    public bool IsUpright
    {
        get
        {
            var way = Vector2.Abs(Position - PressPosition);
            return way.Y > way.X;
        }
    }

    /// <summary>The object that a click is meant for.</summary>
    internal Node? Clicked { get; set; }

    /// <summary>The finger left the screen in this step.</summary>
    internal bool HasEnded { get; set; }

    /// <summary>Leaves the drag to what the dragged object lies in; that one is told of its beginning now.</summary>
    public void PassOn() => Pointers.PassOn(this);
}
