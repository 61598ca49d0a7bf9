using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// The rectangle of an interface object: two anchors, given as shares of the parent's rectangle (0 left or bottom, 1
/// right or top), an offset and an extra size. Equal anchors make a fixed size, different ones stretch with the parent.
/// </summary>
public sealed class Box
{
    private static readonly Vector2 s_middle = new(0.5f);
    private readonly Node _node;
    private Vector2 _anchorMin = s_middle;
    private Vector2 _anchorMax = s_middle;
    private Vector2 _pivot = s_middle;
    private Vector2 _place;
    private Vector2 _extraSize = new(100);
    private Vector2 _size;

    internal Box(Node node)
    {
        _node = node;
        var place = node.LocalPosition;
        _place = new Vector2(place.X, place.Y);
        node.MarkMoved();
    }

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>The point, as shares of the own rectangle, that <see cref="Place"/> moves and turns go around.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>From the anchors' point to the pivot: the anchored place.</summary>
    public Vector2 Place
    {
        get => _place;
        set
        {
            if (_place != value)
            {
                _place = value;
                _node.MarkMoved();
                Moved?.Invoke();
            }
        }
    }

    /// <summary>What the rectangle has on top of the space between its anchors.</summary>
    public Vector2 ExtraSize
    {
        get => _extraSize;
        set => Set(ref _extraSize, value);
    }

    /// <summary>The real size, whatever the anchors. Setting it changes the extra size.</summary>
    public Vector2 Size
    {
        get
        {
            _ = _node.LocalPosition;
            return _size;
        }

        set => ExtraSize += value - Size;
    }

    public float Width
    {
        get => Size.X;
        set => Size = Size with { X = value };
    }

    public float Height
    {
        get => Size.Y;
        set => Size = Size with { Y = value };
    }

    /// <summary>From the lower left anchor to the lower left corner. The other corner stays when it is set.</summary>
    public Vector2 LowerLeft
    {
        get => _place - (_extraSize * _pivot);
        set
        {
            var change = value - LowerLeft;
            ExtraSize -= change;
            Place += change * (Vector2.One - _pivot);
        }
    }

    /// <summary>From the upper right anchor to the upper right corner. The other corner stays when it is set.</summary>
    public Vector2 UpperRight
    {
        get => _place + (_extraSize * (Vector2.One - _pivot));
        set
        {
            var change = value - UpperRight;
            ExtraSize += change;
            Place += change * _pivot;
        }
    }

    /// <summary>Told at once when the box is moved within its parent, whoever does it.</summary>
    internal Action? Moved { get; set; }

    /// <summary>The lower left corner in the object's own coordinates.</summary>
    public Vector2 LocalMin => -Size * _pivot;

    /// <summary>Whether a point, in the object's own coordinates, lies inside.</summary>
    public bool Contains(Vector2 local)
    {
        var fromCorner = local - LocalMin;
        return fromCorner.X >= 0 && fromCorner.Y >= 0 && fromCorner.X < _size.X && fromCorner.Y < _size.Y;
    }

    /// <summary>Lets the box fill its parent.</summary>
    public void Fill()
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        Place = ExtraSize = Vector2.Zero;
    }

    /// <summary>The corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetCorners(Span<Vector3> corners)
    {
        var min = LocalMin;
        var max = min + _size;
        corners[0] = _node.ToWorldPoint(new Vector3(min, 0));
        corners[1] = _node.ToWorldPoint(new Vector3(min.X, max.Y, 0));
        corners[2] = _node.ToWorldPoint(new Vector3(max, 0));
        corners[3] = _node.ToWorldPoint(new Vector3(max.X, min.Y, 0));
    }

    internal void Set(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 place, Vector2 extraSize)
    {
        (_anchorMin, _anchorMax, _pivot, _place, _extraSize) = (anchorMin, anchorMax, pivot, place, extraSize);
        _node.MarkMoved();
    }

    internal void TakeOver(Box other) => Set(other._anchorMin, other._anchorMax, other._pivot, other._place, other._extraSize);

    internal void LocalPositionSet(Vector2 change)
    {
        _place += change;
        Moved?.Invoke();
    }

    /// <summary>Works out the size and returns the place relative to the parent.</summary>
    internal Vector2 Settle(Box? parent)
    {
        var parentSize = parent?._size ?? Vector2.Zero;
        var parentMin = parent is null ? Vector2.Zero : -parentSize * parent._pivot;
        var from = parentMin + (parentSize * _anchorMin);
        var to = parentMin + (parentSize * _anchorMax);
        _size = to - from + _extraSize;
        return from + ((to - from) * _pivot) + _place;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            _node.MarkMoved();
            World.Current.Layouts.SizeChanged(_node);
        }
    }
}
