/*
 * Turns the XML of a layout into a tree of elements in which templates, styles, conditions,
 * repeats and values in braces are worked out. Expand fills an element's attributes and expands
 * its children through ExpandChild, which calls Expand again. Where the name belongs to a
 * template, Use expands that template's body in a new scope, which carries the parameters and the
 * finished children. The depth counter and the scope's number change during this recursion and are
 * set back afterwards. Problems go to the report callback instead of being thrown.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>Puts templates, styles and values into a layout.</summary>
internal sealed partial class Expander(Vocabulary words, Action<LayoutProblem> report)
{
    /// <summary>A template that contains itself would never end.</summary>
    private const int DeepestTemplate = 32;

    /// <summary>
    /// Template bodies being expanded right now, one inside the other; templates used side by side
    /// don't add up.
    /// </summary>
    private int _depth;

    public Element? Expand(XElement root, string file) => Expand(root, file, new Scope(null, []), null);

    /// <summary>Expands a template as if used without any attributes.</summary>
    public Element? Expand(Template template) =>
        Expand(template.Body, template.File, new Scope(null, new(template.Parameters)), null);

    /// <summary>
    /// The name can't contain a brace, so of nested braces only the innermost pair matches.
    /// </summary>
    [GeneratedRegex(@"\{([A-Za-z_][\w.]*)\}")]
    private static partial Regex ValuePattern();

    /// <param name="source">The element as written.</param>
    /// <param name="file">Its file.</param>
    /// <param name="scope">Gives the values of parameters.</param>
    /// <param name="given">For a template's own element: what its user says beside the parameters.</param>
    /// <returns>Null for an element whose condition doesn't hold.</returns>
    private Element? Expand(XElement source, string file, Scope scope, OrderedDictionary<string, string>? given)
    {
        var place = Place.Of(source, file);
        var attributes = new OrderedDictionary<string, string>();
        foreach (var attribute in source.Attributes())
        {
            attributes[attribute.Name.LocalName] = Fill(attribute.Value, scope, place);
        }

        if (given is not null)
        {
            // The user's attributes win over those of the template's own element: a given width of
            // 200 replaces the body's 100. MakeWay gets both sets while they are still apart.
            Placement.MakeWay(attributes, given);
            foreach (var (name, value) in given)
            {
                attributes[name] = value;
            }
        }

        // ExpandChild has already acted on it; left in, it would pass for an ordinary attribute.
        attributes.Remove("repeat");
        // Tested after filling, so a value that comes out empty drops the element, and before its
        // style and children are looked at, so those report nothing.
        if (attributes.Remove("if", out var condition) && condition.ToLowerInvariant() is "" or "false" or "no")
        {
            return null;
        }

        var template = words.FindTemplate(source.Name.LocalName);
        // A template that declares a "style" parameter gets the style's name as that parameter's
        // value; otherwise the style is resolved here.
        if (template is null || !template.Parameters.ContainsKey("style"))
        {
            AddStyle(attributes, place);
        }

        // Children are expanded in the scope they were written in, before the template around
        // them.
        var children = source.Elements().Where(static child => !Vocabulary.IsDefinition(child) && child.Name != "animations")
            .SelectMany(child => child.Name == "slot" ? scope.TakeContent() : ExpandChild(child, file, scope)).ToList();
        // Comes after the slots, which ToList has already served, so a template without a slot can
        // still take content, behind its own children.
        if (given is not null)
        {
            children.AddRange(scope.TakeContent());
        }

        if (template is not null)
        {
            return Use(template, attributes, children, scope, place);
        }

        return new Element(source.Name.LocalName, place, scope, attributes, children, source.Element("animations"));
    }

    /// <summary>An element with "repeat" stands for so many, which the value "n" numbers from 1.</summary>
    private List<Element> ExpandChild(XElement source, string file, Scope scope)
    {
        // Filled before the number changes, so a repeat inside another can use the outer "n".
        var repeat = source.Attribute("repeat") is { } attribute ? Fill(attribute.Value, scope, Place.Of(source, file)) : "1";
        // A failed parse leaves the count at 0, so the element is left out after the report. 0 and
        // negative numbers leave it out silently.
        if (!int.TryParse(repeat, CultureInfo.InvariantCulture, out var count))
        {
            report(Place.Of(source, file).Problem($"repeat=\"{repeat}\" is no whole number"));
        }

        var elements = new List<Element>();
        var outer = scope.Number;
        for (var n = 1; n <= count; n++)
        {
            // A child without "repeat" keeps the number around it: inside a parent repeated 3
            // times it still reads 1, 2 or 3.
            scope.Number = source.Attribute("repeat") is null ? outer : n.ToString(CultureInfo.InvariantCulture);
            if (Expand(source, file, scope, null) is { } element)
            {
                elements.Add(element);
            }
        }

        scope.Number = outer;
        return elements;
    }

    private Element? Use(
        Template template, OrderedDictionary<string, string> attributes, List<Element> children, Scope scope, Place place)
    {
        // With 32 bodies open, the 33rd is refused and its element left out.
        if (_depth == DeepestTemplate)
        {
            report(place.Problem("contains itself"));
            return null;
        }

        // A copy, because the template's own dictionary holds the defaults for later uses.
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
                // No parameter, so it lands on the body's own element as "given".
                rest[name] = value;
            }
        }

        _depth++;
        var element = Expand(template.Body, template.File, new Scope(scope, values, children), rest);
        _depth--;
        return element;
    }

    private void AddStyle(OrderedDictionary<string, string> attributes, Place place)
    {
        // Loops because a style may name another one. TryAdd keeps what is there, so the element
        // wins over its style, and that style over the next.
        while (attributes.Remove("style", out var name))
        {
            if (words.FindStyle(name) is not { } style)
            {
                report(place.Problem($"there is no style \"{name}\""));
                return;
            }

            foreach (var attribute in style.Attributes().Where(static attribute => attribute.Name != "name"))
            {
                // Filled without a scope: a style sees shared values, not the parameters of the
                // template around it.
                attributes.TryAdd(attribute.Name.LocalName, Fill(attribute.Value, null, place));
            }
        }
    }

    /// <summary>Replaces names in braces, from the innermost outwards: "{ink_{color}}" works.</summary>
    private string Fill(string text, Scope? scope, Place place)
    {
        while (text.Contains('{') && ValuePattern().Match(text) is { Success: true } match)
        {
            var name = match.Groups[1].Value;
            var value = scope?.Find(name) ?? words.FindValue(name);
            if (value is null)
            {
                report(place.Problem($"there is no value \"{name}\""));
            }

            // A missing value adds nothing, so its name vanishes and the loop gets on. The new
            // text is searched again, so values may themselves hold names in braces.
            text = text[..match.Index] + value + text[(match.Index + match.Length)..];
        }

        return text;
    }
}
