using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>
/// A screen, a part of one or a scene as a file: a tree of named elements with their places, pictures, texts and the methods
/// that buttons call. Classes find their fields filled when they are created.
/// </summary>
public sealed class Layout : IAsset<Layout>
{
    private readonly Bundle _bundle;
    private LayoutPlan? _plan;

    private Layout(Bundle bundle, string path, XElement source)
    {
        (_bundle, Source) = (bundle, source);
        File = $"{bundle.Name}/{path}";
        Name = Path.GetFileNameWithoutExtension(path);
    }

    public static IReadOnlyList<string> Extensions { get; } = [".xml"];

    /// <summary>Gives the text of a key in the player's language; null when there is none.</summary>
    public static Func<string, string?> FindText { get; set; } = static _ => null;

    /// <summary>Hears the file and the outermost object of every layout that is made, also as a part of another.</summary>
    public static Action<string, Node>? Made { get; set; }

    public string Name { get; }

    /// <summary>It fills a scene; other layouts are parts of the interface.</summary>
    public bool IsScene => Source.Name == "Scene";

    /// <summary>It only gives templates, styles and values to others.</summary>
    public bool IsVocabulary => Source.Name == "templates";

    /// <summary>The file for messages.</summary>
    internal string File { get; }

    internal XElement Source { get; }

    /// <summary>The layout as a part of others, which use its name as an element.</summary>
    internal Template AsTemplate => field ??= new Template(Name, Source, [], File, Vocabulary.Of(_bundle).With(Source, File));

    internal bool IsClosed => _bundle.IsClosed;

    private LayoutPlan Plan =>
        _plan ??= MakePlan(AsTemplate, static problem => Log.Warn(problem.ToString()), isThorough: false);

    public static Layout Read(AssetFile file) => new(file.Bundle, file.Path, XElement.Load(file.Open(), LoadOptions.SetLineInfo));

    /// <summary>Makes the objects. All of them exist, and know each other, when the first one is created.</summary>
    /// <param name="parent">Where they go, as its last child; the scene when null.</param>
    public Node Create(Node? parent = null)
    {
        var node = Plan.Build();
        node.Release(parent);
        return node;
    }

    /// <summary>Makes the objects and gives the class of the outermost one.</summary>
    public T? Create<T>(Node? parent = null)
        where T : class => Create(parent).Get<T>();

    /// <summary>Puts what lies in the outermost element into a scene.</summary>
    public void Fill(Node scene)
    {
        scene.IsOn = false;
        foreach (var node in Plan.Build().Children)
        {
            node.SetParent(scene, KeepPlace.Local);
        }

        Made?.Invoke(File, scene);
        scene.IsOn = true;
    }

    /// <summary>Everything in the file that finds no partner: classes, fields, sprites, styles, texts, handlers.</summary>
    public IReadOnlyList<LayoutProblem> FindProblems()
    {
        var problems = new List<LayoutProblem>();
        var words = IsVocabulary ? Vocabulary.Of(_bundle) : AsTemplate.Words;
        problems.AddRange(words.Problems.Where(problem => problem.File == File));
        foreach (var part in IsVocabulary ? words.Templates.Where(template => template.File == File) : [AsTemplate])
        {
            MakePlan(part, problems.Add, isThorough: true);
        }

        // A template's handlers are found above the place where it is used, and are checked there.
        problems.RemoveAll(problem => IsVocabulary && problem.Message.Contains(Partners.NoMethod, StringComparison.Ordinal));
        return problems;
    }

    /// <summary>Makes the plan ahead of its use, on any thread, and keeps it if nothing is missing.</summary>
    internal bool TryPlan()
    {
        if (_plan is null && !IsVocabulary)
        {
            var isWhole = true;
            var plan = MakePlan(AsTemplate, _ => isWhole = false, isThorough: false);
            _plan ??= isWhole ? plan : null;
        }

        return _plan is not null;
    }

    private LayoutPlan MakePlan(Template template, Action<LayoutProblem> report, bool isThorough)
    {
        var root = new Expander(report).Expand(template) ?? Element.Empty(Place.Of(Source, File));
        return new Planner(_bundle, report, isThorough).Plan(root, IsScene);
    }
}
