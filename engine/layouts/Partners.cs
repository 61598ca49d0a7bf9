using System.Reflection;
using System.Text.RegularExpressions;

namespace LateInnings.Engine;

/// <summary>
/// Finds the objects, components and methods that a layout names. Of several with one name the nearest counts: one in the
/// same file or template before those outside and inside it, and one that no other class on the way has a field for.
/// </summary>
internal sealed partial class Partners
{
    public const string NoMethod = "there is no method";

    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Dictionary<string, List<NodePlan>> _named = new(StringComparer.OrdinalIgnoreCase);
    private readonly Bundle _home;
    private readonly Action<LayoutProblem> _report;

    public Partners(NodePlan root, Bundle home, Action<LayoutProblem> report)
    {
        (_home, _report) = (home, report);
        Register(root);
    }

    /// <summary>An attribute that names an object ("next", "list/row", "none"), several, or a handler.</summary>
    public void Connect(ComponentPlan component, string name, string text)
    {
        if (component.Settings.Find(name) is not { } setting)
        {
            ConnectCall(component, name, text);
            return;
        }

        var targets = new List<object>();
        foreach (var path in text == "none" ? [] : text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = path.Split('/');
            var node = Nearest(component.Node, parts[0]).FirstOrDefault();
            foreach (var part in parts.Skip(1))
            {
                node = node?.Children.Find(child => child.Name.Equals(part, StringComparison.OrdinalIgnoreCase));
            }

            if (node is not null && Fitting(node, setting) is { } target)
            {
                targets.Add(target);
            }
            else
            {
                Report(component, $"{name}: there is no {(setting.ItemType ?? setting.Type).Name} \"{path}\"");
            }
        }

        component.References.Add((setting, [.. targets]));
    }

    /// <summary>Fills the fields that no attribute mentions with the elements below that are called like them.</summary>
    /// <param name="component">Whose fields.</param>
    /// <param name="isThorough">Tells of fields that stay empty against their class's will.</param>
    public void FillByName(ComponentPlan component, bool isThorough)
    {
        foreach (var setting in component.Settings.All)
        {
            if (!setting.IsReference || component.References.Exists(reference => reference.Setting == setting))
            {
                continue;
            }

            var targets = Nearest(component.Node, setting.Name)
                .Where(node => IsBelow(node, component.Node) && !IsClaimed(node, component, setting.Name))
                .Select(node => Fitting(node, setting)).OfType<object>().ToArray();
            if (targets.Length > 0)
            {
                component.References.Add((setting, setting.ItemType is null ? [targets[0]] : targets));
            }
            else if (isThorough && setting.ItemType is null && !setting.IsOptional)
            {
                Report(component, $"there is no {setting.Type.Name} \"{setting.Name}\" for the {component.Type.Name}");
            }
        }
    }

    [GeneratedRegex(@"^\s*(?:(?<object>[^.()]+)\.)?(?<method>\w+)\s*(?:\((?<arguments>.*)\))?\s*$")]
    private static partial Regex CallPattern();

    private static bool IsBelow(NodePlan node, NodePlan above)
    {
        for (var parent = node; parent is not null; parent = parent.Parent)
        {
            if (parent == above)
            {
                return true;
            }
        }

        return false;
    }

    private static object? Fitting(NodePlan node, Setting setting)
    {
        var wanted = setting.ItemType ?? setting.Type;
        return wanted == typeof(Node) ? node : node.Components.Find(component => wanted.IsAssignableFrom(component.Type));
    }

    private static MethodInfo? FindMethod(Type type, string name, int arguments, Type? told)
    {
        for (var declaring = type; declaring != typeof(Component); declaring = declaring.BaseType!)
        {
            foreach (var method in declaring.GetMethods(Declared).Where(method => method.Name == name))
            {
                var parameters = method.GetParameters();
                if ((parameters.Length >= arguments && parameters.Skip(arguments).All(static parameter => parameter.IsOptional))
                    || (arguments == 0 && parameters is [var only] && only.ParameterType == told))
                {
                    return method;
                }
            }
        }

        return null;
    }

    private void Register(NodePlan node)
    {
        foreach (var name in node.Fields.Append(node.Name).Distinct(StringComparer.OrdinalIgnoreCase))
        {
            if (!_named.TryGetValue(name, out var nodes))
            {
                _named.Add(name, nodes = []);
            }

            nodes.Add(node);
        }

        node.Children.ForEach(Register);
    }

    /// <summary>A widget of the engine leaves alone what belongs to one inside it: a list's bar isn't its pager's.</summary>
    private static bool IsClaimed(NodePlan node, ComponentPlan asking, string name) =>
        asking.Type.Assembly == typeof(Partners).Assembly && node != asking.Node && CountClaims(node, asking.Node, name) > 0;

    /// <summary>How many classes between the two have a field of this name themselves.</summary>
    private static int CountClaims(NodePlan node, NodePlan above, string name)
    {
        var claims = 0;
        for (var parent = node.Parent; parent is not null && parent != above; parent = parent.Parent)
        {
            claims += parent.Components.Exists(component => component.Settings.Find(name) is { IsReference: true }) ? 1 : 0;
        }

        return claims;
    }

    /// <summary>All elements of this name that are equally near, those below the asking one before others.</summary>
    private IEnumerable<NodePlan> Nearest(NodePlan from, string name) => _named.GetValueOrDefault(name, [])
        .GroupBy(node => (!IsBelow(node, from), from.Source.Scope.DistanceTo(node.Source.Scope), CountClaims(node, from, name)))
        .OrderBy(static group => group.Key)
        .FirstOrDefault() ?? Enumerable.Empty<NodePlan>();

    /// <summary>
    /// "Close", "SelectTab(2)" or "list.Refresh": a method of the nearest class above that has it, or of the object named.
    /// </summary>
    private void ConnectCall(ComponentPlan component, string name, string text)
    {
        var signal = component.Settings.FindSignal(name)!;
        var parts = CallPattern().Match(text).Groups;
        var method = parts["method"].Value;
        var words = parts["arguments"].Value is { Length: > 0 } list ? list.Split(',', StringSplitOptions.TrimEntries) : [];
        var node = parts["object"].Success ? Nearest(component.Node, parts["object"].Value).FirstOrDefault() : component.Node;
        for (; node is not null; node = node.Parent)
        {
            foreach (var target in node.Components)
            {
                if (target != component && FindMethod(target.Type, method, words.Length, signal.Told) is { } found)
                {
                    component.Calls.Add((signal, target, found, ReadArguments(component, found, words)));
                    return;
                }
            }
        }

        Report(component, $"{name}: {NoMethod} \"{text}\" above it");
    }

    private object?[] ReadArguments(ComponentPlan component, MethodInfo method, string[] words)
    {
        var parameters = method.GetParameters();
        var arguments = Array.ConvertAll(words.Length == 0 ? [] : parameters, static parameter => parameter.DefaultValue);
        for (var i = 0; i < words.Length; i++)
        {
            if (TextValue.Read(words[i], parameters[i].ParameterType, _home, out arguments[i]) is { } problem)
            {
                Report(component, $"{method.Name}: {problem}");
            }
        }

        return arguments;
    }

    private void Report(ComponentPlan component, string message) => _report(component.Node.Source.Place.Problem(message));
}
