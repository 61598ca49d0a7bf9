/*
 * Keeps a tally of layouts across processes. KeepIn has to run before the layouts are made: it
 * loads the names already in the file and sets Layout.Made, which collects nodes whose layout is
 * not yet known as shown. Look moves those that have become active into s_shown and the file, and
 * TellMissing compares s_shown with the bundles.
 */
namespace LateInnings.Play;

/// <summary>Which layouts were shown, in a file that any number of roads and monkeys add to.</summary>
internal static class OpenedLayouts
{
    private static readonly HashSet<string> s_shown = [];
    private static readonly List<(string File, Node Node)> s_made = [];
    private static string s_file = "";

    public static void KeepIn(string file)
    {
        s_file = file;
        s_shown.UnionWith(File.Exists(file) ? File.ReadAllLines(file) : []);
        Layout.Made = static (layout, node) =>
        {
            if (!s_shown.Contains(layout))
            {
                s_made.Add((layout, node));
            }
        };
    }

    /// <summary>To be called now and then: what was made counts once it is switched on.</summary>
    public static void Look()
    {
        foreach (var (layout, node) in s_made)
        {
            // Add comes last and is true only the first time, so an inactive node isn't counted
            // and a layout made twice is written once.
            if (node is { IsDestroyed: false, IsActive: true } && s_shown.Add(layout))
            {
                Append(layout);
            }
        }
        // A node destroyed before a Look found it active is dropped uncounted.
        s_made.RemoveAll(static made => made.Node.IsDestroyed || s_shown.Contains(made.File));
    }

    public static int TellMissing()
    {
        var all = Bundle.OpenAll(GameContent.HostFolder).Append(Bundle.BuiltIn)
            .SelectMany(static bundle => bundle.Files
                .Where(file => file.EndsWith(".xml") && bundle.Load<Layout>(file) is { IsVocabulary: false })
                .Select(file => $"{bundle.Name}/{file}"))
            .Order(StringComparer.Ordinal).ToList();
        var missing = all.FindAll(static layout => !s_shown.Contains(layout));
        missing.ForEach(Console.WriteLine);
        Console.WriteLine($"{missing.Count} of {all.Count} layouts were never shown");
        return 0;
    }

    private static void Append(string layout)
    {
        // A named mutex is shared between processes, so roads side by side take turns at the file.
        using var turn = new Mutex(false, "LateInningsOpenedLayouts");
        turn.WaitOne();
        File.AppendAllLines(s_file, [layout]);
        turn.ReleaseMutex();
    }
}
