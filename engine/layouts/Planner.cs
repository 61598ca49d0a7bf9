/*
 * Planning runs in two passes. PlanNode first walks the elements from the root down, numbering
 * objects and components and turning attributes into values, while names of other objects and
 * signals are only noted. When the whole tree stands, Plan hands those names to Partners, fills
 * fields by name, sorts the values and, in thorough mode, tries components out on a sample.
 * Problems go to the report callback and planning continues, so one run can tell of several. Lists
 * and counters are never reset, so each layout needs a planner of its own.
 */
using System.Numerics;
using System.Xml;

namespace LateInnings.Engine;

/// <summary>
/// Turns elements into plans for objects: finds classes, reads values and looks up every name. Making the objects is quick
/// then, and what has no partner is known beforehand.
/// </summary>
/// <param name="home">The bundle of the layout.</param>
/// <param name="report">Takes what is wrong.</param>
/// <param name="isThorough">Also looks for missing texts and for fields that stay empty though their class needs them.</param>
internal sealed class Planner(Bundle home, Action<LayoutProblem> report, bool isThorough)
{
    /// <summary>
    /// A component's Index is its position in this list, so nothing may be removed or moved.
    /// </summary>
    private readonly List<ComponentPlan> _components = [];
    /// <summary>
    /// References and signals wait here because their target may stand further down in the tree and
    /// have no plan yet.
    /// </summary>
    private readonly List<(ComponentPlan Component, string Name, string Text)> _names = [];
    private int _nodeCount;

    /// <param name="root">The outermost element.</param>
    /// <param name="inWorld">It is the root of a scene, not a part of the interface.</param>
    public LayoutPlan Plan(Element root, bool inWorld)
    {
        var plan = PlanNode(root, null, inWorld);
        var partners = new Partners(plan, home, report);
        foreach (var (component, name, text) in _names)
        {
            partners.Connect(component, name, text);
        }

        foreach (var component in _components)
        {
            partners.FillByName(component, isThorough);
            // Until here the values stand in the order in which they were written. Sorting makes
            // the order of setting depend on the class, and must come before the sample below is
            // filled.
            component.Values.Sort((a, b) => a.Setting.Order.CompareTo(b.Setting.Order));
            if (isThorough && component.Type.IsAssignableTo(typeof(IKnowsProblems)))
            {
                AskForProblems(component);
            }
        }

        return new LayoutPlan(plan, _nodeCount, _components.Count);
    }

    /// <summary>
    /// The sample gets the plain values only, not References or Calls, so FindProblems sees those
    /// as the class leaves them.
    /// </summary>
    private void AskForProblems(ComponentPlan component)
    {
        var sample = Node.MakeDetached("sample").Add((Component)Activator.CreateInstance(component.Type)!);
        component.Values.ForEach(value => value.Setting.Set(sample, value.Value));
        foreach (var problem in ((IKnowsProblems)sample).FindProblems())
        {
            Report(component.Node, problem);
        }
    }

    private NodePlan PlanNode(Element element, NodePlan? parent, bool inWorld)
    {
        // The number is taken before the children are planned, so parents come before their
        // children: the root is 0, its first child 1, that one's child 2, and the root's second
        // child 3.
        var plan = new NodePlan(_nodeCount++, element, parent);
        // A copy, since each Take removes what it reads. What is left over belongs to components
        // or to the placement.
        var attributes = new OrderedDictionary<string, string>(element.Attributes);
        plan.Name = Take("name") ?? element.Kind;
        plan.Fields = Take("field")?.Split(' ') ?? [];
        plan.Tag = Take("tag") ?? "";
        plan.Layer = Take("layer") is { } layer ? Layer.Named(layer) : parent?.Layer ?? default;
        plan.IsOn = Take("on") is not "false";
        // This must be asked before TakeVector removes "position". The answer also goes down to
        // the children.
        inWorld |= attributes.ContainsKey("position");
        plan.Position = TakeVector(plan, attributes, "position", Vector3.Zero);
        plan.Angles = TakeVector(plan, attributes, "angle", Vector3.Zero);
        plan.Scale = TakeVector(plan, attributes, "scale", Vector3.One);
        // Components come before the other attributes, because Set searches them for one that
        // knows the name.
        AddComponents(plan, Take("with"));
        foreach (var (name, text) in attributes.Where(static attribute => !Placement.Words.Contains(attribute.Key)))
        {
            Set(plan, name, text);
        }

        // A placement word or a Canvas outweighs a position and brings this object and those below
        // it back into the interface. It is checked after Set, as an attribute like
        // "Canvas.something" may have added the Canvas just then.
        inWorld &= !attributes.Keys.Any(Placement.Words.Contains)
            && !plan.Components.Exists(static component => component.Type == typeof(Canvas));
        if (!inWorld)
        {
            var hasSize = attributes.ContainsKey("width") || attributes.ContainsKey("height");
            // SizeOfPicture looks through the values, so the attributes must have been read by
            // now.
            plan.Placement = Placement.Read(attributes, SizeOfPicture(plan), message => Report(plan, message));
            AskForSize(plan, hasSize);
        }

        // Children come last: they take over the layer, and AskForSize reads the finished values
        // of their parent.
        plan.Children.AddRange(element.Children.Select(child => PlanNode(child, plan, inWorld)));
        return plan;

        string? Take(string name) => attributes.Remove(name, out var value) ? value : null;
    }

    /// <summary>One number means all directions, or for angles a turn in the plane of the screen.</summary>
    private Vector3 TakeVector(NodePlan plan, OrderedDictionary<string, string> attributes, string name, Vector3 otherwise)
    {
        if (!attributes.Remove(name, out var text))
        {
            return otherwise;
        }

        _ = TextValue.TryNumbers(text, out var numbers);
        switch (numbers)
        {
            case [var x, var y, var z]:
                return new Vector3(x, y, z);
            case [var x, var y]:
                return new Vector3(x, y, otherwise.Z);
            case [var all]:
                return name == "angle" ? new Vector3(0, 0, all) : new Vector3(all);
            default:
                Report(plan, $"{name}=\"{text}\" should be one to three numbers");
                return otherwise;
        }
    }

    private void AddComponents(NodePlan plan, string? more)
    {
        // The element's own class comes first, so it has precedence over those in "with" when both
        // know an attribute.
        if (plan.Source.Kind is not ("Node" or "Scene"))
        {
            FindOrAdd(plan, plan.Source.Kind);
        }

        foreach (var name in more?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [])
        {
            FindOrAdd(plan, name);
        }

        if (plan.Source.Animations is { } animations && FindOrAdd(plan, nameof(AnimationPlayer)) is { } player)
        {
            try
            {
                player.Values.Add((player.Settings.Find(nameof(AnimationPlayer.Animations))!, AnimationSet.Parse(animations)));
            }
            catch (XmlException error)
            {
                // Faulty animations leave the player in place without a set, and the rest of the
                // layout is still planned.
                Report(plan, error.Message);
            }
        }
    }

    /// <summary>
    /// Naming a class twice on one object gives the same plan, so an object has at most one
    /// component per class name here. Null means that the problem is already reported.
    /// </summary>
    private ComponentPlan? FindOrAdd(NodePlan plan, string className)
    {
        if (plan.Components.Find(component => component.Type.Name == className) is { } known)
        {
            return known;
        }

        if (ComponentTypes.Find(className) is not { } type)
        {
            Report(plan, $"there is no template or class \"{className}\"");
            return null;
        }

        var component = new ComponentPlan(_components.Count, type, plan);
        _components.Add(component);
        plan.Components.Add(component);
        return component;
    }

    /// <summary>
    /// An attribute belongs to the first component that knows it, or to the one it names ("Mask.padding"), which is added
    /// if need be.
    /// </summary>
    private void Set(NodePlan plan, string name, string text)
    {
        IEnumerable<ComponentPlan> candidates = plan.Components;
        if (name.Split('.') is [var className, var member])
        {
            if (FindOrAdd(plan, className) is not { } named)
            {
                return;
            }

            (name, candidates) = (member, [named]);
        }

        foreach (var component in candidates)
        {
            var setting = component.Settings.Find(name);
            // Within one component a setting hides a signal of the same name.
            if (setting is { IsReference: true } || (setting is null && component.Settings.FindSignal(name) is not null))
            {
                _names.Add((component, name, text));
                return;
            }

            if (setting is not null)
            {
                // The search ends here even if the text turns out to be unreadable; later
                // components aren't tried.
                SetValue(component, setting, text);
                return;
            }
        }

        Report(plan, $"has no \"{name}\"");
    }

    private void SetValue(ComponentPlan component, Setting setting, string text)
    {
        if (TextValue.Read(text, setting.Type, home, out var value) is { } problem)
        {
            Report(component.Node, $"{setting.Name}: {problem}");
            if (!TextValue.IsAsset(setting.Type))
            {
                return;
            }

            // A missing asset is set to none: otherwise the image would be a plain white area.
        }

        component.Values.Add((setting, value));
        if (isThorough && value is TextKey { IsMissing: true } key)
        {
            Report(component.Node, $"{setting.Name}: there is no text \"{key.Key}\"");
        }
    }

    /// <summary>In a row or column that asks its children for their sizes, the written one is the answer.</summary>
    private void AskForSize(NodePlan plan, bool hasSize)
    {
        if (hasSize && plan.Parent?.Components.Find(static component => component.Type.IsSubclassOf(typeof(Line))) is { } line)
        {
            Ask(nameof(Line.ChildWidth), Direction.Across, nameof(LayoutSize.Width));
            Ask(nameof(Line.ChildHeight), Direction.Up, nameof(LayoutSize.Height));

            void Ask(string rule, Direction direction, string size)
            {
                if (line.Values.Exists(value => value.Setting.Name == rule && value.Value is ChildSize.Wanted)
                    && plan.Placement?.FixedSize(direction) is { } length && FindOrAdd(plan, nameof(LayoutSize)) is { } asked)
                {
                    asked.Values.Add((asked.Settings.Find(size)!, length));
                }
            }
        }
    }

    /// <summary>
    /// The first sprite without a slice gives the size; sliced ones are passed over, and zero means
    /// there is none.
    /// </summary>
    private static Vector2 SizeOfPicture(NodePlan plan)
    {
        foreach (var (_, value) in plan.Components.SelectMany(static component => component.Values))
        {
            if (value is Sprite { Slice: var slice } sprite && slice == default)
            {
                return sprite.Size;
            }
        }

        return Vector2.Zero;
    }

    private void Report(NodePlan plan, string message) => report(plan.Source.Place.Problem(message));
}
