using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>An element of a layout when templates, styles and values have been put in.</summary>
/// <param name="Kind">Its component's class, or "Node".</param>
/// <param name="Place">Where it is written.</param>
/// <param name="Scope">The template or file whose names it shares.</param>
/// <param name="Attributes">By name, in the order in which they are written.</param>
/// <param name="Children">Elements inside it.</param>
/// <param name="Animations">The animations that it plays, if there are any.</param>
internal sealed record Element(
    string Kind,
    Place Place,
    Scope Scope,
    OrderedDictionary<string, string> Attributes,
    List<Element> Children,
    XElement? Animations)
{
    /// <summary>The files of the layouts whose outermost element it is.</summary>
    public string[] Layouts { get; init; } = [];

    /// <summary>What stands for a layout that can't be read.</summary>
    public static Element Empty(Place place) => new("Node", place, new Scope(null, []), [], [], null);
}

/// <summary>A stretch of a layout in which names and values are the same: a file, or one use of a template.</summary>
/// <param name="parent">Where the template is used; null for the file itself.</param>
/// <param name="values">What stands for its parameters.</param>
/// <param name="content">Elements for the template's slot.</param>
internal sealed class Scope(Scope? parent, Dictionary<string, string> values, List<Element>? content = null)
{
    private List<Element>? _content = content;

    /// <summary>Which of its copies a repeated element is.</summary>
    public string? Number { get; set; }

    private Scope? Outer { get; } = parent;

    public string? Find(string name) => values.GetValueOrDefault(name) ?? (name == "n" ? Number : null);

    /// <summary>The elements written inside the template's element, for the first who asks.</summary>
    public List<Element> TakeContent()
    {
        var content = _content ?? [];
        _content = null;
        return content;
    }

    /// <summary>How many steps names lie apart: 0 in one scope, 1 between a template and its user.</summary>
    public int DistanceTo(Scope other)
    {
        var steps = 0;
        for (Scope? scope = this; scope is not null; scope = scope.Outer, steps++)
        {
            var back = 0;
            for (Scope? candidate = other; candidate is not null; candidate = candidate.Outer, back++)
            {
                if (ReferenceEquals(scope, candidate))
                {
                    return steps + back;
                }
            }
        }

        return int.MaxValue;
    }
}
