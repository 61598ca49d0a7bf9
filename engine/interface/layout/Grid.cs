/*
 * Lays children out in equal cells, widths before heights. Measuring tells the groups around it
 * how large the block of cells is; placing puts child i into column i % columns and row i /
 * columns. With Columns at 0 the row length comes from the object's own width, so heights need
 * that settled first.
 */
using System.Numerics;

namespace LateInnings.Engine;

/// <summary>Children in cells of one size, row by row from the top.</summary>
public sealed class Grid : LayoutGroup
{
    public Vector2 CellSize
    {
        get;
        set => Set(ref field, value);
    } = new(100);

    public Vector2 Spacing
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Cells in a row; 0 is as many as fit.</summary>
    public int Columns
    {
        get;
        set => Set(ref field, value);
    }

    private protected override WantedSize MeasureMembers(Direction direction)
    {
        foreach (var member in Members)
        {
            // The cells ignore the answer, but a stale group on a child collects its members here,
            // before it is placed.
            LayoutPhase.Measure(member, direction, fits: false);
        }

        if (direction == Direction.Up)
        {
            var height = LengthOf(Rows(CountColumns()), direction);
            return new WantedSize(height, height);
        }

        return Columns > 0
            ? new WantedSize(LengthOf(Columns, direction), LengthOf(Columns, direction))
            : new WantedSize(LengthOf(Math.Min(1, Members.Count), direction), LengthOf(Members.Count, direction));
    }

    private protected override void PlaceMembers(Direction direction, float room)
    {
        var columns = CountColumns();
        var cells = direction == Direction.Across ? Math.Min(columns, Members.Count) : Rows(columns);
        var start = (room - LengthOf(cells, direction)) * ShareBefore(direction);
        var size = CellSize.Along(direction);
        for (var i = 0; i < Members.Count; i++)
        {
            var cell = direction == Direction.Across ? i % columns : i / columns;
            PlaceMember(Members[i], direction, start + (cell * (size + Spacing.Along(direction))), size);
        }
    }

    private int Rows(int columns) => (Members.Count + columns - 1) / columns;

    private int CountColumns()
    {
        if (Columns > 0)
        {
            return Columns;
        }

        var step = CellSize.X + Spacing.X;
        // The last cell needs no gap, so one is added: 320 wide without padding, cells of 100 and
        // gaps of 10 give 330 / 110 = 3. The result is at least 1, since others divide by it.
        var room = Node.Box.Size.X - Padding.Across + Spacing.X;
        return step > 0 ? Math.Max(1, (int)((room / step) + 0.001f)) : Math.Max(1, Members.Count);
    }

    private float LengthOf(int cells, Direction direction) =>
        cells == 0 ? 0 : (cells * (CellSize.Along(direction) + Spacing.Along(direction))) - Spacing.Along(direction);
}
