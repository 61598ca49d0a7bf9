using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Arranges the children that are on, in their order, once a step and only after a change. Disabled it leaves all where
/// it is; enabled again it arranges afresh.
/// </summary>
public abstract class LayoutGroup : Component
{
    public float PadLeft { get; set; }

    public float PadTop { get; set; }

    public float PadRight { get; set; }

    public float PadBottom { get; set; }

    /// <summary>Where the children lie in a group larger than they: 0, 0 is the lower left, 1, 1 the upper right corner.</summary>
    public Vector2 Align { get; set; } = new(0, 1);
}

/// <summary>What a row or column does with its children's size in one direction.</summary>
public enum ChildSize
{
    /// <summary>They keep their own.</summary>
    Own,

    /// <summary>They get the size that their content or <see cref="LayoutSize"/> asks for, and their share of what is left.</summary>
    Wanted,

    /// <summary>They fill the group.</summary>
    Fill,
}
