/*
 * Turns a finished plan into live objects, in two passes over the same tree. The first makes each
 * node with its components and children and files them in the arrays of Work under the indexes
 * from the plan; the second sets values, references and calls, looking the partners up by those
 * indexes. A reference may point anywhere in the tree, so the second pass can't start before the
 * first has ended. The arrays are new for each build, so one plan can be built repeatedly.
 */
using System.Numerics;

namespace LateInnings.Engine;

/// <summary>The plan of a whole layout.</summary>
internal sealed class LayoutPlan(NodePlan root, int nodeCount, int componentCount)
{
    /// <summary>Makes the objects, outside of the world: nothing in them has woken.</summary>
    public Node Build()
    {
        var work = new Work(new Node[nodeCount], new Component[componentCount]);
        var node = BuildNode(root, work);
        Connect(root, work);
        return node;
    }

    private static Node BuildNode(NodePlan plan, Work work)
    {
        var node = Node.MakeDetached(plan.Name, plan.IsOn);
        work.Nodes[plan.Index] = node;
        (node.Tag, node.Layer) = (plan.Tag, plan.Layer);
        if (plan.Placement is { } place)
        {
            node.Box.Set(place.AnchorMin, place.AnchorMax, place.Pivot, place.Place, place.ExtraSize);
        }

        if (plan.Position != Vector3.Zero)
        {
            // Added to the position the node has by now, so this must stay after the placement.
            node.LocalPosition += plan.Position;
        }

        (node.LocalAngles, node.LocalScale) = (plan.Angles, plan.Scale);
        foreach (var component in plan.Components)
        {
            work.Components[component.Index] = node.Add((Component)Activator.CreateInstance(component.Type)!);
        }

        foreach (var child in plan.Children)
        {
            node.AppendDetached(BuildNode(child, work));
        }

        foreach (var file in plan.Source.Layouts)
        {
            // Children are complete here and have been announced already, but fields and calls are
            // still unconnected.
            Layout.Made?.Invoke(file, node);
        }

        return node;
    }

    /// <summary>Values come when all objects exist, in the order in which classes declare them.</summary>
    private static void Connect(NodePlan plan, Work work)
    {
        foreach (var component in plan.Components)
        {
            var made = work.Components[component.Index];
            foreach (var (setting, value) in component.Values)
            {
                // A text key is looked up at each build, not once for the plan.
                setting.Set(made, value is TextKey key ? key.Text : value);
            }

            foreach (var (setting, targets) in component.References)
            {
                setting.Set(made, work.Collect(setting, targets));
            }

            foreach (var (signal, target, method, arguments) in component.Calls)
            {
                signal.Get(made)?.Add(new BoundCall(work.Components[target.Index], method, arguments));
            }
        }

        plan.Children.ForEach(child => Connect(child, work));
    }

    private sealed record Work(Node[] Nodes, Component[] Components)
    {
        /// <summary>One object for a plain setting, all of them for a list.</summary>
        public object? Collect(Setting setting, object[] targets)
        {
            if (setting.ItemType is not { } itemType)
            {
                // "none" has no targets and sets null; of several, the first counts.
                return targets.Length == 0 ? null : Made(targets[0]);
            }

            var items = Array.CreateInstance(itemType, targets.Length);
            Array.ConvertAll(targets, Made).CopyTo(items, 0);
            // As the variable is typed Array, not object[], it reaches the constructor as one
            // argument instead of being spread out.
            return setting.Type.IsArray ? items : Activator.CreateInstance(setting.Type, items);
        }

        private object Made(object plan) => plan is NodePlan node ? Nodes[node.Index] : Components[((ComponentPlan)plan).Index];
    }
}
