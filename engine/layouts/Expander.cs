using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>Puts templates, styles, values and other layouts into a layout.</summary>
/// <param name="report">Takes what is wrong.</param>
internal sealed partial class Expander(Action<LayoutProblem> report)
{
    /// <summary>
    /// Names of the templates and layouts that are open at present. Inside itself a name means the class that is called so:
    /// "Ui_Gift" is a class, and everywhere else that class with its whole layout.
    /// </summary>
    private readonly Stack<Template> _open = [];

    /// <summary>What can be used where the present element is written.</summary>
    private Vocabulary Words => _open.Peek().Words;

    /// <summary>Expands a template, or a layout, as if used without any attributes.</summary>
    public Element? Expand(Template template) => Expand(template, new Scope(null, new(template.Parameters)), null);

    [GeneratedRegex(@"\{([A-Za-z_][\w.]*)\}")]
    private static partial Regex ValuePattern();

    private Element? Expand(Template template, Scope scope, OrderedDictionary<string, string>? given)
    {
        _open.Push(template);
        var element = Expand(template.Body, template.File, scope, given);
        _open.Pop();
        var isLayout = template.Body.Parent is null;
        return isLayout && element is not null ? element with { Layouts = [.. element.Layouts, template.File] } : element;
    }

    /// <param name="source">The element as written.</param>
    /// <param name="file">Its file.</param>
    /// <param name="scope">Gives the values of parameters.</param>
    /// <param name="given">For a template's own element: what its user says beside the parameters.</param>
    /// <returns>Null for an element whose condition doesn't hold.</returns>
    private Element? Expand(XElement source, string file, Scope scope, OrderedDictionary<string, string>? given)
    {
        var place = Place.Of(source, file);
        var attributes = ReadAttributes(source, scope, given, place);
        if (attributes.Remove("if", out var condition) && condition is "" or "false")
        {
            return null;
        }

        var kind = source.Name.LocalName;
        var template = _open.Any(open => open.Name.Equals(kind, StringComparison.OrdinalIgnoreCase)) ? null : Words.Find(kind);
        if (template is null || !template.Parameters.ContainsKey("style"))
        {
            AddStyle(attributes, place);
        }

        var children = source.Elements().Where(static child => !Vocabulary.IsDefinition(child) && child.Name != "animations")
            .SelectMany(child => child.Name == "slot" ? scope.TakeContent() : ExpandChild(child, file, scope)).ToList();
        if (given is not null)
        {
            children.AddRange(scope.TakeContent());
        }

        var element = template is null
            ? new Element(kind, place, scope, attributes, children, null)
            : Use(template, attributes, children, scope);

        // What is wrong with a template's element is most often what its user wrote.
        element = element is null ? null : element with { Place = place };
        return element is not null && source.Element("animations") is { } animations
            ? element with { Animations = FillAnimations(animations, scope, place) }
            : element;
    }

    /// <summary>Animations may name parameters too. Those that don't stay the file's own, with their line numbers.</summary>
    private XElement FillAnimations(XElement animations, Scope scope, Place place)
    {
        if (!animations.Descendants().Attributes().Any(static attribute => attribute.Value.Contains('{')))
        {
            return animations;
        }

        var filled = new XElement(animations);
        foreach (var attribute in filled.Descendants().Attributes())
        {
            attribute.Value = Fill(attribute.Value, scope, place);
        }

        return filled;
    }

    private OrderedDictionary<string, string> ReadAttributes(
        XElement source, Scope scope, OrderedDictionary<string, string>? given, Place place)
    {
        var attributes = new OrderedDictionary<string, string>();
        foreach (var attribute in source.Attributes().Where(static attribute => attribute.Name != "repeat"))
        {
            attributes[attribute.Name.LocalName] = Fill(attribute.Value, scope, place);
        }

        if (given is not null)
        {
            Placement.MakeWay(attributes, given);
            foreach (var (name, value) in given)
            {
                attributes[name] = value;
            }
        }

        return attributes;
    }

    /// <summary>An element with "repeat" stands for so many, which the value "n" numbers from 1.</summary>
    private List<Element> ExpandChild(XElement source, string file, Scope scope)
    {
        var repeat = source.Attribute("repeat") is { } attribute ? Fill(attribute.Value, scope, Place.Of(source, file)) : "1";
        if (!int.TryParse(repeat, CultureInfo.InvariantCulture, out var count))
        {
            report(Place.Of(source, file).Problem($"repeat=\"{repeat}\" is no whole number"));
        }

        var elements = new List<Element>();
        var outer = scope.Number;
        for (var n = 1; n <= count; n++)
        {
            scope.Number = source.Attribute("repeat") is null ? outer : n.ToString(CultureInfo.InvariantCulture);
            if (Expand(source, file, scope, null) is { } element)
            {
                elements.Add(element);
            }
        }

        scope.Number = outer;
        return elements;
    }

    private Element? Use(Template template, OrderedDictionary<string, string> attributes, List<Element> children, Scope scope)
    {
        var values = new Dictionary<string, string>(template.Parameters);
        var rest = new OrderedDictionary<string, string>();
        foreach (var (name, value) in attributes)
        {
            if (values.ContainsKey(name))
            {
                values[name] = value;
            }
            else
            {
                rest[name] = value;
            }
        }

        return Expand(template, new Scope(scope, values, children), rest);
    }

    private void AddStyle(OrderedDictionary<string, string> attributes, Place place)
    {
        while (attributes.Remove("style", out var name))
        {
            if (Words.FindStyle(name) is not { } style)
            {
                report(place.Problem($"there is no style \"{name}\""));
                return;
            }

            foreach (var attribute in style.Attributes().Where(static attribute => attribute.Name != "name"))
            {
                attributes.TryAdd(attribute.Name.LocalName, Fill(attribute.Value, null, place));
            }
        }
    }

    /// <summary>Replaces names in braces, from the innermost outwards: "{ink_{color}}" works.</summary>
    private string Fill(string text, Scope? scope, Place place)
    {
        const int MostValues = 100;
        for (var i = 0; text.Contains('{') && ValuePattern().Match(text) is { Success: true } match; i++)
        {
            var name = match.Groups[1].Value;
            var value = scope?.Find(name) ?? Words.FindValue(name);
            if (value is null || i == MostValues)
            {
                report(place.Problem(value is null ? $"there is no value \"{name}\"" : $"the value \"{name}\" contains itself"));
                return "";
            }

            text = text[..match.Index] + value + text[(match.Index + match.Length)..];
        }

        return text;
    }
}
