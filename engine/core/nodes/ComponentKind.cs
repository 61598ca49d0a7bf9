/*
 * Finds by reflection which step and focus methods a component class overrides, and caches the
 * answer per type for Component.Attach.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace LateInnings.Engine;

/// <summary>Which calls a class of components listens to, so that nobody is called for nothing.</summary>
internal sealed class ComponentKind
{
    private static readonly ConcurrentDictionary<Type, ComponentKind> s_kinds = new();

    private ComponentKind(Type type)
    {
        Steps = Overrides(type, nameof(Component.Step));
        LateSteps = Overrides(type, nameof(Component.LateStep));
        Animates = Overrides(type, nameof(Component.Animate));
        HearsFocus = Overrides(type, nameof(Component.FocusChanged));
    }

    public bool Steps { get; }

    public bool LateSteps { get; }

    public bool Animates { get; }

    public bool HearsFocus { get; }

    /// <summary>
    /// Threads racing on a new type may each build a kind, but all get the one that was stored.
    /// </summary>
    public static ComponentKind Of(Type type) => s_kinds.GetOrAdd(type, static type => new ComponentKind(type));

    /// <summary>
    /// An override in a class between Component and the type counts too, since DeclaringType is
    /// then that class. NonPublic is needed because the hooks are protected internal.
    /// </summary>
    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType
            != typeof(Component);
}
