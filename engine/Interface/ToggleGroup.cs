namespace LateInnings.Engine;

/// <summary>Lets one of its toggles at most be on. All hold their new state before the first is told; the one going off speaks first.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether a click on the one that is on may switch it off.</summary>
    public bool AllowsNone { get; set; }
}
