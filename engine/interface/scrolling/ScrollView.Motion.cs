using System.Numerics;

namespace LateInnings.Engine;

/// <summary>How the content moves by itself. All ways are ways of the content, seen from the window.</summary>
public partial class ScrollView
{
    /// <summary>What is left of the speed after a second of gliding.</summary>
    private const float Glide = 0.135f;

    /// <summary>How hard the spring at the ends pulls; it brakes just enough to stop at them without swinging.</summary>
    private const float Spring = 200;

    /// <summary>How far a notch of the wheel goes.</summary>
    private const float Notch = 120;

    private Vector2 _rollWay;
    private Vector2 _placeBefore;

    /// <summary>Decides where the content may come to rest.</summary>
    internal SnapPager? Pager { get; set; }

    internal Vector2 ContentPlace => Content?.Box.Place ?? Vector2.Zero;

    internal Node WindowNode => Window ?? Node;

    internal void MoveContent(Vector2 way)
    {
        if (way != Vector2.Zero && Content is { } content)
        {
            content.Box.Place += way;
        }
    }

    /// <summary>The way that brings an item into the window's middle.</summary>
    internal Vector2 WayTo(Node item)
    {
        var middle = item.Box.LocalMin + (item.Box.Size / 2);
        for (var node = item; node is not null && !ReferenceEquals(node, WindowNode); node = node.Parent)
        {
            var (place, scale) = (node.LocalPosition, node.LocalScale);
            middle = new Vector2(place.X + (middle.X * scale.X), place.Y + (middle.Y * scale.Y));
        }

        var window = WindowNode.Box;
        return OwnWay(window.LocalMin + (window.Size / 2) - middle);
    }

    /// <summary>The way back from beyond the ends, after having gone this way.</summary>
    internal Vector2 WayBack(Vector2 way)
    {
        if (Pager is { } pager)
        {
            return OwnWay(pager.WayBack(way));
        }

        var (room, before) = Measure();
        before -= way;
        var pivot = Content?.Box.Pivot ?? Vector2.Zero;
        return OwnWay(new Vector2(WayBack(room.X, before.X, pivot.X), WayBack(room.Y, before.Y, pivot.Y)));
    }

    /// <summary>What is smaller than the window rests where its pivot says.</summary>
    private static float WayBack(float room, float before, float pivot) =>
        before - (room > 0 ? Math.Clamp(before, 0, room) : room * pivot);

    /// <summary>How much larger than the window the content is, and how much of that lies before the window.</summary>
    private (Vector2 Room, Vector2 Before) Measure()
    {
        if (Content is not { } content)
        {
            return default;
        }

        var window = WindowNode.Box;
        var scale = new Vector2(content.LocalScale.X, content.LocalScale.Y);
        var place = new Vector2(content.LocalPosition.X, content.LocalPosition.Y);
        return ((content.Box.Size * scale) - window.Size, window.LocalMin - place - (content.Box.LocalMin * scale));
    }

    private Vector2 OwnWay(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>The farther it is pulled beyond an end, the less it follows, and never by more than the window's size.</summary>
    private Vector2 Resist(Vector2 pull)
    {
        var size = WindowNode.Box.Size;
        return new Vector2(Resist(pull.X, size.X), Resist(pull.Y, size.Y));

        static float Resist(float pull, float size) => pull * size / (size + MathF.Abs(pull)) / 2;
    }

    /// <summary>The content's way after these turns. Where it only goes sideways, down means on.</summary>
    private Vector2 WheelWay(Vector2 notches) =>
        -OwnWay(Vertical ? notches : new Vector2(notches.X - notches.Y, 0)) * Notch;

    private void GoOn()
    {
        if (IsDragging)
        {
            Velocity = Vector2.Lerp(Velocity, (ContentPlace - _placeBefore) / Clock.StepLength, 0.25f);
        }
        else
        {
            MoveContent(_rollWay / 4);
            _rollWay = _rollWay.LengthSquared() < 1 ? Vector2.Zero : _rollWay * 0.75f;
            if (Pager is null)
            {
                Swing();
            }
        }

        _placeBefore = ContentPlace;
    }

    private void Swing()
    {
        var back = WayBack(Vector2.Zero);
        if (!Elastic || (back.LengthSquared() < 0.25f && Velocity.LengthSquared() < 100))
        {
            MoveContent(back);
            back = Vector2.Zero;
        }

        Velocity = new Vector2(Slow(Velocity.X, back.X), Slow(Velocity.Y, back.Y));
        MoveContent(OwnWay(Velocity) * Clock.StepLength);
    }

    private float Slow(float speed, float back)
    {
        if (back != 0)
        {
            return speed + (((back * Spring) - (2 * MathF.Sqrt(Spring) * speed)) * Clock.StepLength);
        }

        return Inertia && MathF.Abs(speed) > 5 ? speed * MathF.Pow(Glide, Clock.StepLength) : 0;
    }
}
