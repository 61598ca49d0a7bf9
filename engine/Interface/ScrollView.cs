using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A window onto something larger, which fingers and the wheel move.</summary>
public class ScrollView : Component
{
    /// <summary>What is moved.</summary>
    public Node? Content { get; set; }

    /// <summary>The window itself when it isn't the whole object.</summary>
    public Node? Window { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Whether it can be pulled beyond its ends, from where it springs back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Whether it goes on by itself when a finger leaves it moving.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Hands drags across its own direction on to whatever it lies in.</summary>
    public bool PassesOn { get; set; }

    public ScrollBar? HorizontalBar { get; set; }

    public ScrollBar? VerticalBar { get; set; }

    /// <summary>Which part is shown: x from 0, left, to 1, right; y from 1, top, to 0, bottom.</summary>
    public Vector2 Place { get; set; }

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragging { get; private set; }

    /// <summary>The new place, at once, whoever moved it.</summary>
    public Signal<Vector2> Moved { get; } = new();

    /// <summary>Brings an item into the middle, as far as the ends allow.</summary>
    public void ShowItem(Node item, float seconds = 0.3f)
    {
    }
}
