namespace LateInnings.Engine;

/// <summary>Shows which part of a scroll view is seen, and can be dragged.</summary>
public sealed class ScrollBar : Component, IDraggable
{
    private ScrollView? _view;
    private Direction _direction;
    private float _place;
    private float _length;
    private float _grabbed;

    /// <summary>Its parent is the way that it can go.</summary>
    public Node? Thumb { get; set; }

    public float ShortestThumb { get; set; } = 60;

    /// <summary>Whether the bar is gone while all is in view.</summary>
    public bool HidesWhenAllIsSeen { get; set; } = true;

    bool IDraggable.DragsAtOnce => true;

    void IDraggable.OnBeginDrag(Pointer pointer) => _grabbed = FingerPlace(pointer) - _place;

    void IDraggable.OnDrag(Pointer pointer)
    {
        if (_view is { } view && _length < 1)
        {
            view.Velocity = default;
            view.Place = view.Place.With(_direction, Math.Clamp(FingerPlace(pointer) - _grabbed, 0, 1));
        }
    }

    /// <param name="view">The view that the bar belongs to.</param>
    /// <param name="direction">The bar's own direction.</param>
    /// <param name="seen">Share of the content that is seen.</param>
    /// <param name="place">Where that lies, from 0 to 1.</param>
    internal void Show(ScrollView view, Direction direction, float seen, float place)
    {
        (_view, _direction, _length, _place) = (view, direction, seen, Math.Clamp(place, 0, 1));
        Node.IsOn = seen < 1 || !HidesWhenAllIsSeen;
        if (Thumb is { } thumb)
        {
            var start = _place * (1 - seen);
            thumb.Box.Span(direction, start, start + seen, pivot: _place);
            thumb.Box.ExtraSize = thumb.Box.ExtraSize.With(direction, ShortestThumb * (1 - seen));
        }
    }

    /// <summary>Where the thumb would stand if the finger held its lower or left end.</summary>
    private float FingerPlace(Pointer pointer)
    {
        if (Thumb?.Parent is not { } track)
        {
            return 0;
        }

        var free = track.Box.Size.Along(_direction) - Thumb.Box.Size.Along(_direction);
        var from = track.PixelToLocal(pointer.Position).Along(_direction) - track.Box.LocalMin.Along(_direction);
        return free > 0 ? from / free : 0;
    }
}
