using System.Numerics;

namespace LateInnings;

/// <summary>How a followed touch stands in this step.</summary>
public enum TouchState
{
    Held,
    Released,

    /// <summary>Cancelled, or lifted while nobody looked: the player asked for nothing by it.</summary>
    Lost,
}

/// <summary>
/// One press from its beginning to its end, for the controls that may be touched anywhere. A press that began on a button,
/// a list or a popup belongs to that, and is never taken.
/// </summary>
public sealed class FollowedTouch
{
    // The mouse is always the same finger, but each of its presses has a pointer of its own.
    private Pointer? pointer;

    /// <summary>A press that belongs to nobody began in this step.</summary>
    public static bool IsTapped => FindFree(mayBeOld: false) is not null;

    public bool IsHeld => pointer is not null;

    /// <summary>The pixel that drags are measured from.</summary>
    public Vector2 Anchor { get; set; }

    /// <summary>The pixel where it was seen last.</summary>
    public Vector2 Position { get; private set; }

    /// <summary>The pixel where it came down.</summary>
    public Vector2 Origin => pointer?.PressPosition ?? Anchor;

    public Vector2 Drag => Position - Anchor;

    /// <summary>Follows a press that begins in this step, if there is one.</summary>
    public bool TakeNew() => Take(FindFree(mayBeOld: false));

    /// <summary>Follows a finger that is down, since whenever. Drags count from where it is now.</summary>
    public bool TakeAny() => Take(FindFree(mayBeOld: true));

    public void Drop() => pointer = null;

    /// <summary>Reads the touch, the place of its release included. After its end none is held.</summary>
    public TouchState Follow()
    {
        var touches = TouchInput.Current.Touches;
        for (var i = 0; i < touches.Count && pointer is not null; i++)
        {
            var touch = touches[i];
            if (!ReferenceEquals(Pointers.Current.Find(touch.Finger), pointer))
                continue;
            Position = touch.Position;
            if (touch.IsDown)
                return TouchState.Held;
            Drop();
            return touch.Phase == TouchPhase.Ended ? TouchState.Released : TouchState.Lost;
        }

        Drop();
        return TouchState.Lost;
    }

    private static Pointer? FindFree(bool mayBeOld)
    {
        var touches = TouchInput.Current.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if ((mayBeOld ? touch.IsDown : touch.Phase == TouchPhase.Began) &&
                Pointers.Current.Find(touch.Finger) is { Target: null } free)
                return free;
        }

        return null;
    }

    /// <summary>Follows this press, also one that a pad was told of.</summary>
    public bool Take(Pointer? press)
    {
        if (press is null)
            return false;
        pointer = press;
        Anchor = Position = press.Position;
        return true;
    }
}
