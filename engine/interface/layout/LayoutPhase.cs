namespace LateInnings.Engine;

/// <summary>
/// Knows which groups have to arrange their children anew, and lets them do it once a step. Widths are settled before
/// heights, each from the innermost groups outwards and back, so that a text may decide how high its row becomes.
/// </summary>
internal sealed class LayoutPhase
{
    /// <summary>Groups that size each other in a circle would otherwise never come to rest.</summary>
    private const int MostRounds = 8;

    private readonly List<Arranger> _arrangers = [];
    private bool _changed;

    /// <summary>Sizes and places are changing and not final.</summary>
    public bool IsArranging { get; private set; }

    public void Add(Arranger arranger) => _arrangers.Add(arranger);

    public void Remove(Arranger arranger) => _arrangers.Remove(arranger);

    /// <summary>A child came, went, moved among its siblings or was switched on or off.</summary>
    public void ChildrenChanged(Node node) => SizeChanged(node);

    /// <summary>The object's size changed, or the size that its content asks for.</summary>
    public void SizeChanged(Node node)
    {
        _changed = true;
        if (IsArranging)
        {
            return;
        }

        MarkStale(node);
    }

    public void Arrange()
    {
        for (var round = 0; _changed && round < MostRounds; round++)
        {
            _changed = false;
            for (var i = 0; i < _arrangers.Count; i++)
            {
                ArrangeIfNeeded(_arrangers[i]);
            }
        }
    }

    /// <summary>Arranges the groups around this object, its own and all below it, hidden or not.</summary>
    public void ArrangeNow(Node node)
    {
        SizeChanged(node);
        ArrangeGroups(TopOf(node));
        ArrangeAll(node);
    }

    internal static void Measure(Node node, Direction direction, bool fits)
    {
        if (node.Get<LayoutGroup>() is { IsStale: true, Enabled: true } group)
        {
            group.Measure(direction);
        }

        if (fits && node.Get<FitContent>() is { Enabled: true } fitter)
        {
            fitter.Fit(direction);
        }
    }

    internal static void Place(Node node, Direction direction)
    {
        if (node.Get<LayoutGroup>() is { Enabled: true } group)
        {
            if (!group.IsStale && group.ArrangedSize.Along(direction) != node.Box.Size.Along(direction))
            {
                group.IsStale = true;
                group.Measure(direction);
            }

            if (group.IsStale)
            {
                group.PlaceMembers(direction);
            }
        }

        if (direction == Direction.Up)
        {
            SetStale(node, false);
        }
    }

    /// <summary>An object that changed concerns its own arrangers and all groups that lie directly around it.</summary>
    private static void MarkStale(Node node)
    {
        SetStale(node, true);
        while (GroupAround(node) is { } group)
        {
            node = group.Node;
            SetStale(node, true);
        }
    }

    private static void SetStale(Node node, bool stale)
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is Arranger { Enabled: true } arranger)
            {
                arranger.IsStale = stale;
                arranger.ArrangedSize = stale ? default : node.Box.Size;
            }
        }
    }

    private static LayoutGroup? GroupAround(Node node) =>
        node.Parent?.Get<LayoutGroup>() is { Enabled: true } group ? group : null;

    private static Node TopOf(Node node)
    {
        while (GroupAround(node) is { } group)
        {
            node = group.Node;
        }

        return node;
    }

    private void ArrangeIfNeeded(Arranger arranger)
    {
        if (arranger.IsStale || arranger.ArrangedSize != arranger.Node.Box.Size)
        {
            MarkStale(arranger.Node);
            ArrangeGroups(TopOf(arranger.Node));
        }
    }

    private void ArrangeAll(Node node)
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is Arranger { Enabled: true } arranger)
            {
                ArrangeIfNeeded(arranger);
            }
        }

        foreach (var child in node.Children)
        {
            ArrangeAll(child);
        }
    }

    private void ArrangeGroups(Node top)
    {
        IsArranging = true;
        try
        {
            Measure(top, Direction.Across, fits: true);
            Place(top, Direction.Across);
            Measure(top, Direction.Up, fits: true);
            Place(top, Direction.Up);
        }
        catch (Exception error)
        {
            Log.Error($"arranging {top}", error);
        }

        IsArranging = false;
    }
}
