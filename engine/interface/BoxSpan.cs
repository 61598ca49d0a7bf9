namespace LateInnings.Engine;

/// <summary>Places that follow a share of the parent's size, whatever that becomes.</summary>
internal static class BoxSpan
{
    /// <summary>Lets a box reach from one share of its parent to another, held there by its own pivot.</summary>
    public static void Span(this Box box, Direction direction, float from, float to, float pivot)
    {
        box.AnchorMin = box.AnchorMin.With(direction, from);
        box.AnchorMax = box.AnchorMax.With(direction, to);
        box.Pivot = box.Pivot.With(direction, pivot);
        box.Place = box.Place.With(direction, 0);
    }
}
