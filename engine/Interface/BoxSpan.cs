namespace LateInnings.Engine;

/// <summary>Places that follow a share of the parent's width, whatever that width becomes.</summary>
internal static class BoxSpan
{
    /// <summary>Lets a box reach from one share of its parent's width to another, held there by its own pivot.</summary>
    public static void Span(this Box box, float from, float to, float pivot)
    {
        box.AnchorMin = box.AnchorMin with { X = from };
        box.AnchorMax = box.AnchorMax with { X = to };
        box.Pivot = box.Pivot with { X = pivot };
        box.Place = box.Place with { X = 0 };
    }
}
