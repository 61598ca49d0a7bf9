namespace LateInnings.Engine;

/// <summary>Fades an object with all below it, and decides whether touches meet them. Disabled it has no effect.</summary>
public sealed class Group : Component
{
    /// <summary>Multiplies the alpha of everything below.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Off: touches pass through everything below, however visible.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Controls below react to touches.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Groups further up don't count for this one and what lies below it.</summary>
    public bool IgnoresParents { get; set; }

    /// <summary>Whether the groups around an object let it react to touches.</summary>
    public static bool Allows(Node node)
    {
        for (var above = node; above is not null; above = above.Parent)
        {
            if (above.Get<Group>() is { IsRunning: true } group && (!group.IsInteractable || group.IgnoresParents))
            {
                return group.IsInteractable;
            }
        }

        return true;
    }
}
