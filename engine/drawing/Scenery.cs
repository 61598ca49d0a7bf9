/*
 * Walks the world's tree and sorts what it finds into the three lists that Renderer reads. Visit
 * goes down from each root into InWorld, but stops at a node with a running canvas and queues it
 * in _canvases; the queue is then sorted and each entry walked into InInterface. Alpha and mask
 * travel down as arguments. The lists are refilled in place, so their contents hold only until the
 * next Collect, and KeepSeen thins out what the last one found.
 */
namespace LateInnings.Engine;

/// <summary>Finds everything that is to be drawn, in the order of the tree, with what groups and masks above do to it.</summary>
internal sealed class Scenery
{
    private readonly List<(Canvas Canvas, float Alpha, Mask? Mask)> _canvases = [];

    /// <summary>From low to high.</summary>
    public List<Camera> Cameras { get; } = [];

    public List<DrawItem> InWorld { get; } = [];

    /// <summary>In drawing order.</summary>
    public List<DrawItem> InInterface { get; } = [];

    public void Collect(World world)
    {
        Clear();
        foreach (var root in world.Roots)
        {
            Visit(root, 1, null, InWorld);
        }

        SortStably(_canvases, static entry => entry.Canvas.Order);
        // This pass may not add to the list it loops over: a canvas met below another is walked in
        // place, and its own order doesn't count.
        foreach (var (canvas, alpha, mask) in _canvases)
        {
            Visit(canvas.Node, alpha, mask, InInterface);
        }

        // Comes last, since cameras are found below canvases too.
        SortStably(Cameras, static camera => camera.Depth);
    }

    /// <summary>Keeps no more of the interface than one part shows on screen.</summary>
    public void KeepSeen(Node part) =>
        InInterface.RemoveAll(item => !item.Visual.IsOnScreen || !item.Visual.Node.LiesIn(part));

    /// <summary>Few entries, nearly always sorted already.</summary>
    private static void SortStably<T>(List<T> list, Func<T, int> order)
    {
        for (var i = 1; i < list.Count; i++)
        {
            var entry = list[i];
            var at = i;
            // Strictly greater, so equal entries keep their order: 1, 0, 1 becomes 0, 1, 1 with
            // the former first entry in the middle.
            for (; at > 0 && order(list[at - 1]) > order(entry); at--)
            {
                list[at] = list[at - 1];
            }

            list[at] = entry;
        }
    }

    private void Clear()
    {
        Cameras.Clear();
        _canvases.Clear();
        InWorld.Clear();
        InInterface.Clear();
    }

    private void Visit(Node node, float alphaAbove, Mask? mask, List<DrawItem> into)
    {
        var components = node.Components;
        var alpha = alphaAbove;
        var ownMask = mask;
        Gradient? gradient = null;
        var visuals = 0;
        // Gathers what the node's components do before any visual is added, so their order among
        // each other doesn't matter.
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsRunning)
            {
                continue;
            }

            switch (component)
            {
                case Visual:
                    visuals++;
                    break;
                case Group group:
                    alpha = group.IgnoresParents ? group.Alpha : alphaAbove * group.Alpha;
                    break;
                case Mask found:
                    found.Above = mask;
                    ownMask = found;
                    break;
                case Gradient found:
                    gradient = found;
                    break;
                // A canvas's node is visited twice, and a camera listed before the canvas comes up
                // both times.
                case Camera camera when !Cameras.Contains(camera):
                    Cameras.Add(camera);
                    break;
                case Canvas canvas when !ReferenceEquals(into, InInterface):
                    // Takes the alpha from above, as the second visit applies the node's own
                    // group: 0.8 above and 0.5 here give 0.4, not 0.2.
                    _canvases.Add((canvas, alphaAbove, mask));
                    return;
            }
        }

        for (var i = 0; visuals > 0 && i < components.Count; i++)
        {
            if (components[i] is Visual { IsRunning: true } visual)
            {
                visuals--;
                if (visual.IsVisible && visual.ShownColor.A * alpha > 0 && !HidesShape(ownMask, node))
                {
                    // The mask is the one from above: a node's own mask cuts off its children, not
                    // its own visuals. Renderer fills in the distance later for each camera.
                    into.Add(new DrawItem(visual, alpha, mask, gradient, 0, into.Count));
                }
            }
        }

        // Children are visited even at alpha 0, because a group below may ignore its parents.
        foreach (var child in node.Children)
        {
            if (child.IsOn)
            {
                Visit(child, alpha, ownMask, into);
            }
        }
    }

    private static bool HidesShape(Mask? mask, Node node) =>
        mask is { ByShape: true, ShowsShape: false } && ReferenceEquals(mask.Node, node);
}

/// <summary>A visual on its way to the screen.</summary>
internal readonly record struct DrawItem(Visual Visual, float Alpha, Mask? Mask, Gradient? Gradient, float Distance, int Index)
{
    /// <summary>By order, then from far to near, then as in the tree.</summary>
    public static Comparison<DrawItem> FarFirst { get; } = static (a, b) =>
    {
        // The index settles ties, as List.Sort doesn't keep equal entries in order.
        var order = a.Visual.Order.CompareTo(b.Visual.Order);
        order = order != 0 ? order : b.Distance.CompareTo(a.Distance);
        return order != 0 ? order : a.Index.CompareTo(b.Index);
    };
}
