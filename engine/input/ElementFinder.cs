using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Finds the elements of the interface under a pixel, from the topmost down. The interface is seen straight from the
/// front, so depth doesn't count: an object whose scale has no depth is met like any other.
/// </summary>
internal sealed class ElementFinder
{
    private readonly List<Canvas> _canvases = [];
    private readonly List<Node> _found = [];
    private Vector2 _pixel;
    private bool _findsAll;

    /// <summary>The topmost element that takes touches there; none when there is none.</summary>
    public Node? FindTop(Vector2 pixel)
    {
        Search(pixel, all: false);
        return _found.Count > 0 ? _found[0] : null;
    }

    /// <summary>All elements that would take a touch there if nothing lay above them.</summary>
    public List<Node> FindAll(Vector2 pixel)
    {
        Search(pixel, all: true);
        return [.. _found];
    }

    private void Search(Vector2 pixel, bool all)
    {
        (_pixel, _findsAll) = (pixel, all);
        _found.Clear();
        _canvases.Clear();
        foreach (var root in World.Current.Roots)
        {
            CollectCanvases(root);
        }

        for (var i = _canvases.Count - 1; i >= 0 && (all || _found.Count == 0); i--)
        {
            Visit(_canvases[i].Node, reachable: true, inMask: true);
        }
    }

    /// <summary>Canvases in drawing order: by their order, equal ones as they stand in the tree.</summary>
    private void CollectCanvases(Node node)
    {
        if (node.Get<Canvas>() is { } canvas)
        {
            if (canvas.IsRunning)
            {
                var at = _canvases.Count;
                while (at > 0 && _canvases[at - 1].Order > canvas.Order)
                {
                    at--;
                }

                _canvases.Insert(at, canvas);
            }

            return;
        }

        foreach (var child in node.Children)
        {
            if (child.IsOn)
            {
                CollectCanvases(child);
            }
        }
    }

    /// <summary>What is drawn last lies on top: the last child first, the object itself after all children.</summary>
    private void Visit(Node node, bool reachable, bool inMask)
    {
        var inMaskBelow = inMask;
        for (var i = 0; i < node.Components.Count; i++)
        {
            switch (node.Components[i])
            {
                case Group { IsRunning: true } group:
                    reachable = group.TakesTouches && (reachable || group.IgnoresParents);
                    break;
                case Mask { IsRunning: true } mask:
                    inMaskBelow &= mask.Shows(node.PixelToLocal(_pixel));
                    break;
            }
        }

        var children = node.Children;
        for (var i = children.Length - 1; i >= 0; i--)
        {
            if (children[i].IsOn)
            {
                Visit(children[i], reachable, inMaskBelow);
                if (_found.Count > 0 && !_findsAll)
                {
                    return;
                }
            }
        }

        if (reachable && node.HasBox && IsMet(node, inMask))
        {
            _found.Add(node);
        }
    }

    private bool IsMet(Node node, bool inMask)
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is Visual { IsRunning: true, TakesTouches: true } visual
                && (visual.MaskRule == MaskRule.Ignore || inMask == (visual.MaskRule == MaskRule.Inside)))
            {
                var local = node.PixelToLocal(_pixel);
                return node.Box.Contains(local) && visual.IsSolidAt(local);
            }
        }

        return false;
    }
}
