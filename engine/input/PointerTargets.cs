namespace LateInnings.Engine;

/// <summary>Told when a finger presses the object or something in it, and when that finger leaves the screen.</summary>
public interface IPressable
{
    void OnPress(Pointer pointer);

    /// <summary>Comes to the pressed object even when the finger left it or something covers it by now.</summary>
    void OnRelease(Pointer pointer)
    {
    }

    /// <summary>The finger that pressed it slipped off it or came back: see <see cref="Pointer.IsInside"/>.</summary>
    void OnSlip(Pointer pointer)
    {
    }
}

/// <summary>Told when a finger was pressed and released on the object without dragging anything.</summary>
public interface IClickable
{
    void OnClick(Pointer pointer);
}

/// <summary>Covers others only for a moment. A tap on it is lost, but never the first half of a double click.</summary>
public interface IFleeting;

/// <summary>A whole screen: who opens one looks for what he finds there.</summary>
public interface IScreen;

/// <summary>Told of drags that begin on the object or on something in it. The calls may be passed on to another one.</summary>
public interface IDraggable
{
    /// <summary>Whether the smallest movement is a drag already, as on a slider, which nothing else can be meant by.</summary>
    bool DragsAtOnce => false;

    /// <summary>A finger went down where it may begin a drag.</summary>
    void OnGrab(Pointer pointer)
    {
    }

    // Who only follows the finger needs neither the beginning nor the end.
    void OnBeginDrag(Pointer pointer)
    {
    }

    void OnDrag(Pointer pointer);

    void OnEndDrag(Pointer pointer)
    {
    }
}

/// <summary>Told when the wheel turns over the object or something in it.</summary>
public interface IWheelable
{
    void OnWheel(Pointer pointer);
}
