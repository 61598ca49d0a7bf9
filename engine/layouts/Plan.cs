using System.Numerics;
using System.Reflection;

namespace LateInnings.Engine;

/// <summary>An object that a layout makes. All names have been looked up.</summary>
/// <param name="index">Its number in the layout.</param>
/// <param name="source">The element that describes it.</param>
/// <param name="parent">Null for the outermost one.</param>
internal sealed class NodePlan(int index, Element source, NodePlan? parent)
{
    public int Index { get; } = index;

    public Element Source { get; } = source;

    public NodePlan? Parent { get; } = parent;

    public string Name { get; set; } = "";

    /// <summary>Fields of classes above it that it fills, beside those of its own name.</summary>
    public string[] Fields { get; set; } = [];

    public string Tag { get; set; } = "";

    public Layer Layer { get; set; }

    public bool IsOn { get; set; } = true;

    /// <summary>Null for objects that aren't part of the interface.</summary>
    public Placement? Placement { get; set; }

    public Vector3 Position { get; set; }

    public Vector3 Angles { get; set; }

    public Vector3 Scale { get; set; } = Vector3.One;

    public List<ComponentPlan> Components { get; } = [];

    public List<NodePlan> Children { get; } = [];
}

/// <summary>A component with what the layout says about it.</summary>
/// <param name="index">Its number in the layout.</param>
/// <param name="type">Its class.</param>
/// <param name="node">The object that it belongs to.</param>
internal sealed class ComponentPlan(int index, Type type, NodePlan node)
{
    public int Index { get; } = index;

    public Type Type { get; } = type;

    public NodePlan Node { get; } = node;

    public Settings Settings { get; } = Settings.Of(type);

    public List<(Setting Setting, object? Value)> Values { get; } = [];

    /// <summary>Objects and components that it points to, as plans.</summary>
    public List<(Setting Setting, object[] Targets)> References { get; } = [];

    public List<(SignalMember Signal, ComponentPlan Target, MethodInfo Method, object?[] Arguments)> Calls { get; } = [];
}
