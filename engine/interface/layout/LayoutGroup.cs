using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Arranges the children that are on, in their order, once a step and only after a change. Disabled it leaves all where
/// it is; enabled again it arranges afresh.
/// </summary>
public abstract class LayoutGroup : Arranger, IHasSize
{
    private WantedSize _width;
    private WantedSize _height;

    /// <summary>Space between the group's edges and its children.</summary>
    public Edges Padding
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the children lie in a larger group: 0, 0 is the lower left, 1, 1 the upper right corner.</summary>
    public Vector2 Align
    {
        get;
        set => Set(ref field, value);
    } = new(0, 1);

    /// <summary>The children that are arranged.</summary>
    private protected List<Node> Members { get; } = [];

    public WantedSize GetWantedSize(Direction direction) => direction == Direction.Across ? _width : _height;

    /// <summary>Asks the children what they need.</summary>
    internal void Measure(Direction direction)
    {
        CollectMembers();
        var inner = MeasureMembers(direction);
        var padding = PaddingAlong(direction);
        var wanted = new WantedSize(inner.Least + padding, inner.Preferred + padding, inner.Stretch);
        if (direction == Direction.Across)
        {
            _width = wanted;
        }
        else
        {
            _height = wanted;
        }
    }

    /// <summary>Gives the children their sizes and places in one direction.</summary>
    internal void PlaceMembers(Direction direction)
    {
        PlaceMembers(direction, Node.Box.Size.Along(direction) - PaddingAlong(direction));
        foreach (var member in Members)
        {
            LayoutPhase.Place(member, direction);
        }
    }

    /// <param name="direction">The direction that is asked for.</param>
    /// <returns>What the members need together, without padding.</returns>
    private protected abstract WantedSize MeasureMembers(Direction direction);

    private protected abstract void PlaceMembers(Direction direction, float room);

    /// <summary>Sets a child's size and its distance from the padding at the left or top.</summary>
    private protected void PlaceMember(Node member, Direction direction, float start, float size)
    {
        var box = member.Box;
        var pivot = box.Pivot.Along(direction);
        var (anchor, place) = direction == Direction.Across
            ? (0, Padding.Left + start + (size * pivot))
            : (1, -Padding.Top - start - (size * (1 - pivot)));
        if (MathF.Abs(place - box.Place.Along(direction)) > Pointers.DoubleClickSlip)
        {
            // For a finger this is another place.
            member.FindAll<Button>(activeOnly: true).ForEach(static button => button.ComeUp());
        }

        box.AnchorMin = box.AnchorMin.With(direction, anchor);
        box.AnchorMax = box.AnchorMax.With(direction, anchor);
        box.ExtraSize = box.ExtraSize.With(direction, size);
        box.Place = box.Place.With(direction, place);
    }

    /// <summary>The alignment as a share of the free room that lies before the children, from the left or top.</summary>
    private protected float ShareBefore(Direction direction) => direction == Direction.Across ? Align.X : 1 - Align.Y;

    private float PaddingAlong(Direction direction) => direction == Direction.Across ? Padding.Across : Padding.Down;

    private void CollectMembers()
    {
        Members.Clear();
        foreach (var child in Node.Children)
        {
            if (child.IsOn && child.Get<LayoutSize>() is not { Enabled: true, Ignored: true })
            {
                Members.Add(child);
            }
        }
    }
}
