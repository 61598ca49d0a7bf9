namespace LateInnings;

/// <summary>
/// A line across the outfield in ten pieces, from the left pole over centre to the right one, in screen units: the fence,
/// or a border of the batting games.
/// </summary>
public sealed class Border
{
    /// <summary>Where each piece begins in the table of heights, which runs from the left pole and again from centre.</summary>
    private static readonly int[] heights = [0, 1, 2, 4, 5, 0, 1, 3, 4, 5];

    /// <summary>Numbers of the markers from left to right.</summary>
    private static readonly int[] order = [0, 1, 2, 3, 4, 10, 5, 6, 7, 8, 9];

    private const int Centre = 5, RightPole = 10;

    private readonly (int X, int Y)[] places;

    /// <summary>Reads markers in their order: from the left pole to the right one, centre last.</summary>
    public Border(Node[] markers) => places = [.. order.Select(index => FieldInfoManager.Place(markers[index]))];

    /// <summary>A place, counted from the left pole, 0, to the right one, 10.</summary>
    public (int X, int Y) this[int index] => places[index];

    /// <summary>Whether a point lies beyond the line; with heights it has to clear them too.</summary>
    public bool IsBeyond(float x, float y, int[]? raised = null)
    {
        if (x < places[0].X)
            return y > places[0].Y;
        if (x > places[RightPole].X)
            return y > places[RightPole].Y;

        // A marker belongs to the piece on the side of centre.
        var piece = x < places[Centre].X ? 0 : Centre;
        while (piece < Centre ? x >= places[piece + 1].X : x > places[piece + 1].X)
            piece++;
        var (from, to) = (places[piece], places[piece + 1]);
        var (start, end) = raised is null ? (0, 0) : (raised[heights[piece]], raised[heights[piece] + 1]);
        var way = (x - from.X) / (to.X - from.X);
        return y > from.Y + start + ((to.Y + end - from.Y - start) * way);
    }
}
