/*
 * Remembers the window that an item belongs to and resets the item to its own parent's origin,
 * unturned and at full size, without moving it under that window.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Something that lies in a window or a list.</summary>
public abstract class UIItem : UIBase
{
    public Node? parentWindow;

    public virtual float GetItemHeight() => Node.Box.ExtraSize.Y;

    public virtual void SetParentWidnow(Node parent_window)
    {
        parentWindow = parent_window;
        Node.LocalScale = Vector3.One;
        Node.LocalAngles = Vector3.Zero;
        Node.LocalPosition = Vector3.Zero;
    }

    public Node? GetParentWindow() => parentWindow == null ? null : parentWindow;
}
