using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// A window onto something larger, which fingers and the wheel move. Of the drags that begin in it, only those that go
/// mainly its way move it; one that code hands to it always does.
/// </summary>
public partial class ScrollView : Component, IDraggable, IWheelable
{
    private const string ShowMove = "scroll";

    private Vector2 _grabbed;
    private Vector2 _placeAtGrab;
    private Vector2 _told;

    /// <summary>What is moved: a child of the window.</summary>
    public Node? Content
    {
        get;
        set
        {
            Listen(field, null);
            field = value;
            if (IsPlaced)
            {
                Listen(field, TellPlace);
            }
        }
    }

    /// <summary>The window, where that isn't the whole object.</summary>
    public Node? Window { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Whether it can be pulled beyond its ends, from where it springs back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Whether it glides on when a finger leaves it moving.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Hands drags that don't go its way to whatever it lies in.</summary>
    public bool PassesOn { get; set; }

    public ScrollBar? HorizontalBar { get; set; }

    public ScrollBar? VerticalBar { get; set; }

    /// <summary>
    /// Which part is shown: x from 0, left, to 1, right; y from 1, top, to 0, bottom. Set beyond them, the content springs
    /// back.
    /// </summary>
    public Vector2 Place
    {
        get
        {
            var (room, before) = Measure();
            return new Vector2(room.X > 0 ? before.X / room.X : 0, room.Y > 0 ? before.Y / room.Y : 1);
        }

        set
        {
            // A copy's content stands where it should already, and has no window around it yet to measure by.
            if (!IsPlaced)
            {
                return;
            }

            var (room, before) = Measure();
            var way = before - (room * value);
            MoveContent(new Vector2(room.X > 0 ? way.X : 0, room.Y > 0 ? way.Y : 0));
        }
    }

    /// <summary>How fast the content moves, in units a second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragging { get; private set; }

    /// <summary>The new place, at once, whoever moved the content.</summary>
    public Signal<Vector2> Moved { get; } = new();

    /// <summary>Brings an item into the middle, as far as the ends allow.</summary>
    public void ShowItem(Node item, float seconds = 0.3f)
    {
        Rest();
        var way = WayTo(item);
        way += WayBack(way);
        var done = 0f;
        this.Change(ShowMove, seconds, share =>
        {
            MoveContent(way * (share - done));
            done = share;
        }).With(Ease.InOut).InRealTime();
    }

    /// <summary>Whether a drag that begins here is meant for this view.</summary>
    public bool Takes(Pointer pointer) =>
        !ReferenceEquals(pointer.Dragged, Node) || (pointer.IsUpright ? Vertical : Horizontal);

    public void OnGrab(Pointer pointer) => Rest();

    public void OnBeginDrag(Pointer pointer)
    {
        if (Takes(pointer))
        {
            Rest();
            IsDragging = true;
            _grabbed = WindowNode.PixelToLocal(pointer.Position);
            _placeAtGrab = ContentPlace;
            Pager?.BeginDrag();
        }
        else if (PassesOn)
        {
            pointer.PassOn();
        }
    }

    public void OnDrag(Pointer pointer)
    {
        if (IsDragging)
        {
            var way = _placeAtGrab + OwnWay(WindowNode.PixelToLocal(pointer.Position) - _grabbed) - ContentPlace;
            var back = WayBack(way);
            MoveContent(way + back - (Elastic ? Resist(back) : Vector2.Zero));
        }
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (IsDragging)
        {
            IsDragging = false;
            var way = WindowNode.PixelToLocal(pointer.Position) - WindowNode.PixelToLocal(pointer.PressPosition);
            Pager?.EndDrag(OwnWay(way));
        }
    }

    /// <summary>What turns mainly up or down over a view that only goes sideways means the list around that one.</summary>
    public void OnWheel(Pointer pointer)
    {
        if (!Vertical && MathF.Abs(pointer.WheelWay.X) <= MathF.Abs(pointer.WheelWay.Y)
            && Node.Parent?.FindAbove<ScrollView>() is { Vertical: true, IsRunning: true } outer)
        {
            outer.OnWheel(pointer);
            return;
        }

        this.FindTween(ShowMove)?.Stop();
        if (Pager is { } pager)
        {
            pager.Turn(pointer, WheelWay(pointer.WheelWay));
        }
        else
        {
            _rollWay += WheelWay(pointer.Wheel);
            _rollWay += WayBack(_rollWay);
        }
    }

    protected internal override void Created()
    {
        Listen(Content, TellPlace);
        _told = Place;
    }

    protected internal override void SwitchedOff()
    {
        Rest();
        IsDragging = false;
    }

    protected internal override void LateStep()
    {
        if (Content == null)
        {
            return;
        }

        GoOn();
        TellPlace();
        var (room, _) = Measure();
        var (size, place) = (WindowNode.Box.Size, Place);
        HorizontalBar?.Show(this, Direction.Across, size.X / (size.X + MathF.Max(0, room.X)), place.X);
        VerticalBar?.Show(this, Direction.Up, size.Y / (size.Y + MathF.Max(0, room.Y)), place.Y);
    }

    private static void Listen(Node? content, Action? handler)
    {
        if (content is not null)
        {
            content.Box.Moved = handler;
        }
    }

    private void TellPlace()
    {
        if (!World.Current.Layouts.IsArranging && IsRunning && Place is var place && place != _told)
        {
            _told = place;
            Moved.Send(place);
        }
    }

    private void Rest()
    {
        Velocity = _rollWay = Vector2.Zero;
        this.FindTween(ShowMove)?.Stop();
    }
}
