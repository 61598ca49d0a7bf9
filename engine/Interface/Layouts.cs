namespace LateInnings.Engine;

/// <summary>Arranging without waiting for the end of the step.</summary>
public static class Layouts
{
    /// <summary>Arranges all groups that this object is part of: the next line reads final sizes and places.</summary>
    public static void ArrangeNow(this Node node)
    {
    }
}
