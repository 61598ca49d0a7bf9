/*
 * Lines children up along Way, which Row and Column choose, and sizes them one by one across it.
 * MeasureMembers notes each child's wish and reports the sum along the line or the largest across
 * it. PlaceMembers then turns the same wishes into sizes for the room that the group really got,
 * so it must follow a measuring in the same direction.
 */
namespace LateInnings.Engine;

/// <summary>Children one after the other.</summary>
public abstract class Line : LayoutGroup
{
    /// <summary>
    /// Runs parallel to Members and serves both directions in turn: it holds only the direction
    /// measured last.
    /// </summary>
    private readonly List<WantedSize> _wanted = [];

    public float Spacing
    {
        get;
        set => Set(ref field, value);
    }

    public ChildSize ChildWidth
    {
        get;
        set => Set(ref field, value);
    }

    public ChildSize ChildHeight
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The first child comes last: a column then grows from the bottom up.</summary>
    public bool Reversed
    {
        get;
        set => Set(ref field, value);
    }

    private protected abstract Direction Way { get; }

    private protected override WantedSize MeasureMembers(Direction direction)
    {
        _wanted.Clear();
        var all = default(WantedSize);
        foreach (var member in Members)
        {
            var wanted = MeasureMember(member, direction);
            _wanted.Add(wanted);
            all = direction == Way
                ? new WantedSize(all.Least + wanted.Least, all.Preferred + wanted.Preferred, all.Stretch + wanted.Stretch)
                : all.Cover(wanted);
        }

        var gaps = direction == Way ? Gaps : 0;
        return new WantedSize(all.Least + gaps, all.Preferred + gaps, all.Stretch);
    }

    private protected override void PlaceMembers(Direction direction, float room)
    {
        if (direction == Way)
        {
            PlaceInLine(direction, room);
            return;
        }

        for (var i = 0; i < Members.Count; i++)
        {
            var wanted = _wanted[i];
            // A child that stretches takes the whole room; another stays between its wishes: with
            // 30 and 100, a room of 60 gives 60, one of 200 gives 100.
            var size = wanted.Stretch > 0 ? MathF.Max(wanted.Least, room) : Math.Clamp(room, wanted.Least, wanted.Preferred);
            PlaceMember(Members[i], direction, (room - size) * ShareBefore(direction), size);
        }
    }

    private float Gaps => Spacing * Math.Max(0, Members.Count - 1);

    private WantedSize MeasureMember(Node member, Direction direction)
    {
        var rule = direction == Direction.Across ? ChildWidth : ChildHeight;
        // Only a child that keeps its own size may be fitted to its content, and that must happen
        // before its box is read below.
        LayoutPhase.Measure(member, direction, fits: rule == ChildSize.Own);
        if (rule == ChildSize.Own)
        {
            var size = member.Box.Size.Along(direction);
            return new WantedSize(size, size);
        }

        var wanted = WantedSize.Of(member, direction);
        return rule == ChildSize.Fill ? wanted with { Stretch = MathF.Max(1, wanted.Stretch) } : wanted;
    }

    private void PlaceInLine(Direction direction, float room)
    {
        var all = default(WantedSize);
        foreach (var wanted in _wanted)
        {
            all = new WantedSize(all.Least + wanted.Least, all.Preferred + wanted.Preferred, all.Stretch + wanted.Stretch);
        }

        room -= Gaps;
        var left = room - all.Preferred;
        // The share of their slack that all give up: two children of least 50 and preferred 100 in
        // a room of 150 lack 50 of 100, so each gives up half and gets 75. At 1 all are at their
        // least, and the line runs over.
        var shrink = left < 0 && all.Preferred > all.Least ? Math.Min(1, -left / (all.Preferred - all.Least)) : 0;
        // Room for each unit of stretch: with 80 left and stretches of 1 and 3, the children gain
        // 20 and 60.
        var grow = left > 0 && all.Stretch > 0 ? left / all.Stretch : 0;
        var used = all.Preferred - (shrink * (all.Preferred - all.Least)) + (grow * all.Stretch);
        var start = (room - used) * ShareBefore(direction);
        for (var i = 0; i < Members.Count; i++)
        {
            // The index picks both child and wish, so reversing changes only the order of places.
            var member = Reversed ? Members.Count - 1 - i : i;
            var wanted = _wanted[member];
            var size = wanted.Preferred - (shrink * (wanted.Preferred - wanted.Least)) + (grow * wanted.Stretch);
            PlaceMember(Members[member], direction, start, size);
            start += size + Spacing;
        }
    }
}

/// <summary>Children side by side, from the left.</summary>
public sealed class Row : Line
{
    private protected override Direction Way => Direction.Across;
}

/// <summary>Children one below the other, from the top.</summary>
public sealed class Column : Line
{
    private protected override Direction Way => Direction.Up;
}

/// <summary>What a row or column does with its children's size in one direction.</summary>
public enum ChildSize
{
    /// <summary>They keep their own.</summary>
    Own,

    /// <summary>They get what their content or <see cref="LayoutSize"/> asks for, and their share of what is left.</summary>
    Wanted,

    /// <summary>They fill the group together, whatever they ask for.</summary>
    Fill,
}
