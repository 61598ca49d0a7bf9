using System.Runtime.CompilerServices;
using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>An element written once and used many times under its name: a template, or the whole of another layout.</summary>
/// <param name="Name">What its users write.</param>
/// <param name="Body">The element that stands for it.</param>
/// <param name="Parameters">What its users may say, with what holds when they don't.</param>
/// <param name="File">Where it is written.</param>
/// <param name="Words">What can be used there.</param>
internal sealed record Template(string Name, XElement Body, Dictionary<string, string> Parameters, string File, Vocabulary Words);

/// <summary>
/// The templates, styles and values that a layout can use: those of its own file, of its bundle and of the program, in
/// this order.
/// </summary>
internal sealed class Vocabulary
{
    private static readonly ConditionalWeakTable<Bundle, Vocabulary> s_known = [];

    private readonly Dictionary<string, Template> _templates = [];
    private readonly Dictionary<string, XElement> _styles = [];
    private readonly Dictionary<string, string> _values = [];
    private readonly Bundle _bundle;
    private readonly Vocabulary? _wider;

    private Vocabulary(Bundle bundle, Vocabulary? wider) => (_bundle, _wider) = (bundle, wider);

    public IEnumerable<Template> Templates => _templates.Values;

    /// <summary>A template, or else a layout, of this name.</summary>
    public Template? Find(string name) => FindTemplate(name) ?? Bundle.Find<Layout>(name, _bundle)?.AsTemplate;

    public XElement? FindStyle(string name) => _styles.GetValueOrDefault(name) ?? _wider?.FindStyle(name);

    public string? FindValue(string name) => _values.GetValueOrDefault(name) ?? _wider?.FindValue(name);

    /// <summary>What is wrong with the definitions themselves.</summary>
    public List<LayoutProblem> Problems { get; } = [];

    /// <summary>What the layouts of a bundle have in common: all files in its folder "templates".</summary>
    public static Vocabulary Of(Bundle bundle) => s_known.GetValue(bundle, static bundle =>
    {
        var words = new Vocabulary(bundle, ReferenceEquals(bundle, Bundle.BuiltIn) ? null : Of(Bundle.BuiltIn));
        foreach (var path in bundle.Files.Where(static path => path.StartsWith("templates/", StringComparison.OrdinalIgnoreCase)))
        {
            if (bundle.Load<Layout>(path) is { } file)
            {
                words.Add(file.Source, file.File);
            }
        }

        return words;
    });

    /// <summary>This vocabulary and what a file defines for itself.</summary>
    public Vocabulary With(XElement root, string file)
    {
        if (!root.Elements().Any(IsDefinition))
        {
            return this;
        }

        var words = new Vocabulary(_bundle, this);
        words.Add(root, file);
        return words;
    }

    public static bool IsDefinition(XElement element) => element.Name.LocalName is "template" or "style" or "value";

    private void Add(XElement root, string file)
    {
        foreach (var definition in root.Elements().Where(IsDefinition))
        {
            var place = Place.Of(definition, file);
            if (definition.Attribute("name")?.Value is not { } name)
            {
                Problems.Add(place.Problem("needs a name"));
            }
            else if (!Add(name, definition, file))
            {
                Problems.Add(place.Problem("needs one element inside, or a name that is not taken yet"));
            }
        }
    }

    private bool Add(string name, XElement definition, string file) => definition.Name.LocalName switch
    {
        "style" => _styles.TryAdd(name, definition),
        "value" => _values.TryAdd(name, definition.Attribute("is")?.Value ?? ""),
        _ => definition.Elements().Count() == 1 && _templates.TryAdd(name, new Template(
            name,
            definition.Elements().Single(),
            definition.Attributes().Where(static attribute => attribute.Name != "name")
                .ToDictionary(static attribute => attribute.Name.LocalName, static attribute => attribute.Value),
            file,
            this)),
    };

    private Template? FindTemplate(string name) => _templates.GetValueOrDefault(name) ?? _wider?.FindTemplate(name);
}
