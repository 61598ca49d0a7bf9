using System.Numerics;

namespace baseballplay;

/// <summary>A pad that drags a cursor. The cursor can't be seen while the finger is off the pad.</summary>
public abstract class DragPad : EarlierPart
{
    public Node _active = null!, cursor = null!;
    public Image spr = null!;
    public bool bCursorMove;

    private readonly FollowedTouch touch = new();
    private Vector2 init;

    /// <summary>Where the middle of the pad lies in the control.</summary>
    protected virtual Vector2 PadCentre => default;

    public virtual void setDown(Pointer finger)
    {
        touch.Take(finger);
        (bCursorMove, init) = (true, Node.PixelToLocal(finger.Position) - PadCentre);
    }

    protected void CentreCursor()
    {
        touch.Drop();
        Place(cursor, 0, 0, -1);
        (spr.IsVisible, bCursorMove, init) = (true, false, default);
    }

    protected override void Step()
    {
        if (bCursorMove)
            cursorFrame();
    }

    private void cursorFrame()
    {
        if (touch.IsHeld && touch.Follow() == TouchState.Held)
            cursor.LocalPosition = new Vector3(Node.PixelToLocal(touch.Position) - Node.PixelToLocal(touch.Anchor), -1);
        spr.IsVisible = MathF.Abs(cursor.LocalPosition.X + init.X) < 85 && MathF.Abs(cursor.LocalPosition.Y + init.Y) < 95;
    }
}
