namespace LateInnings.Engine;

/// <summary>When groups arrange their children: by themselves in the layout phase of a step, or as asked here.</summary>
public static class Layouts
{
    /// <summary>
    /// Arranges the groups that this object is part of and all below it, hidden or not: the next line reads final sizes
    /// and places.
    /// </summary>
    public static void ArrangeNow(this Node node) => World.Current.Layouts.ArrangeNow(node);

    /// <summary>Tells that what the object's content asks for has changed. Boxes, texts and pictures do so themselves.</summary>
    public static void ArrangeLater(this Node node) => World.Current.Layouts.SizeChanged(node);
}
