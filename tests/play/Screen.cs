/*
 * Lets code look at the game and touch it as a player would. Find turns a target into nodes by
 * narrowing the tree part by part, and FindSpot asks the game's own pointers what lies at a pixel,
 * so a covered element has no spot. Below passes over inactive nodes with all they hold, which
 * keeps them out of Find and Touchables even when mustBeShown is false. Nothing is kept between
 * calls, so a result holds only until the game moves on.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using LateInnings.Pictures;
using SkiaSharp;

namespace LateInnings.Play;

/// <summary>What a player sees and can touch. Places are pixels from the lower left, as touches have them.</summary>
internal static partial class Screen
{
    /// <summary>
    /// Shares of an element's box from its lower left, tried in this order: middle, above, below,
    /// left, right, and last the upper left corner, which may be free when the rest is covered.
    /// </summary>
    private static readonly Vector2[] s_spots =
        [new(0.5f, 0.5f), new(0.5f, 0.8f), new(0.5f, 0.2f), new(0.2f, 0.5f), new(0.8f, 0.5f), new(0.04f, 0.96f)];

    public static IEnumerable<Label> Texts => World.Current.FindAll<Label>().Where(IsSeen);

    public static IEnumerable<Node> Touchables => Below(World.Current.Persistent).Concat(Below(World.Current.Scene.Root))
        .Where(static node => Listens(node) && IsUsable(node) && FindSpot(node) is not null);

    /// <summary>All that is shown and fits a name, a path of names, a text in quotes or a text's key; "#2" takes one.</summary>
    public static List<Node> Find(string target, bool mustBeShown = true)
    {
        // "Close#2" runs Find for "Close" and takes the second hit, counted among those that
        // passed the shown test.
        if (Numbered().Match(target) is { Success: true } numbered)
        {
            return [.. Find(numbered.Groups[1].Value, mustBeShown).Skip(int.Parse(numbered.Groups[2].Value) - 1).Take(1)];
        }

        List<Node> found = [World.Current.Persistent, World.Current.Scene.Root];
        foreach (var part in PathPart().Matches(target).Select(static match => match.Value))
        {
            // A part matches at any depth below the one before, so "Popup/Close" needs no names in
            // between. Hits may lie inside each other and share descendants, hence Distinct.
            found = Narrow([.. found.SelectMany(Below).Distinct()], part);
        }

        return found.FindAll(node => !mustBeShown || IsShown(node));
    }

    /// <summary>Where a finger reaches the element; none when something else lies on top, or when it has only just come up.</summary>
    public static Vector2? FindSpot(Node node)
    {
        if (node.FindAbove<Button>() is { IsNoticed: false })
        {
            return null;
        }

        foreach (var spot in s_spots)
        {
            var pixel = PlaceOf(node, spot);
            if (IsOnScreen(pixel) && World.Current.Pointers.ElementAt(pixel) is { } top && Reaches(top, node))
            {
                return pixel;
            }
        }
        return null;
    }

    public static Vector2 MiddleOf(Node node) => PlaceOf(node, new Vector2(0.5f));

    public static bool IsSeen(Label label) =>
        label is { IsRunning: true, IsVisible: true, Text.Length: > 0, Alpha: > 0 } && IsShown(label.Node);

    public static bool IsUsable(Node node) =>
        node.FindAbove<Control>() is not { Interactable: false } && Engine.Group.Allows(node);

    public static bool IsOnScreen(Vector2 pixel) =>
        pixel is { X: >= 0, Y: >= 0 } && pixel.X < Phone.Width && pixel.Y < Phone.Height;

    /// <summary>A text as it reads, without its colour marks.</summary>
    public static string Plain(Label label) => (label.ReadsTags ? Tag().Replace(label.Text, "") : label.Text).Replace('\n', ' ');

    /// <summary>A text that a table should have given, shown by its key or as missing.</summary>
    public static bool IsRaw(string text) => text.Contains("Localized text not found") || TextKey().IsMatch(text);

    /// <summary>The last names of an element's path: enough to find it again.</summary>
    public static string NameOf(Node node)
    {
        var screen = node.Parent?.FindAbove<UIBase>()?.Node;
        // Distinct drops the parent when it is the screen itself, and OfType drops what is null.
        return string.Join('/', new[] { screen, node.Parent, node }.OfType<Node>().Distinct().Select(static one => one.Name));
    }

    /// <summary>Draws what is shown into a file, and tells its path.</summary>
    public static string Save(string folder, string name, float scale)
    {
        var file = Path.Combine(Directory.CreateDirectory(folder).FullName, name + ".png");
        using var picture = Photo.Take(World.Current, scale, SKColors.Black);
        using var data = picture.Encode();
        File.WriteAllBytes(file, data.ToArray());
        return file;
    }

    private static List<Node> Narrow(List<Node> nodes, string part)
    {
        if (part[0] is not ('"' or '@'))
        {
            return nodes.FindAll(node => node.Name.Replace(' ', '_').Equals(part, StringComparison.OrdinalIgnoreCase));
        }

        var text = part[0] == '"' ? part.Trim('"') : TextOf(part[1..]);
        var labels = nodes.Select(static node => node.Get<Label>()).OfType<Label>()
            .Where(label =>
                label is { IsRunning: true, IsVisible: true } && Plain(label).Contains(text, StringComparison.OrdinalIgnoreCase));
        // False sorts before true and OrderBy is stable: for "Play", a label "Play" comes ahead of
        // "Play again", and the rest keep their order in the tree.
        return [.. labels.OrderBy(label => Plain(label).Length > text.Length).Select(static label => label.Node)];
    }

    // Of a text with gaps, the longest piece between them.
    private static string TextOf(string key) =>
        Gap().Split(Tag().Replace(MainManager.Localization.FindText(key) ?? throw new RoadFailure($"there is no text {key}"), ""))
            .MaxBy(static piece => piece.Length)!.Replace('\n', ' ').Trim();

    /// <summary>
    /// The walk is lazy, so it goes over a copy of the children in case they change meanwhile. A
    /// node comes before its own descendants.
    /// </summary>
    private static IEnumerable<Node> Below(Node node) =>
        node.Children.ToArray().Where(static child => child.IsActive).SelectMany(static child => Below(child).Prepend(child));

    private static bool Listens(Node node) =>
        node.GetAll<Component>().Any(static one => one is (IClickable or IPressable) and { IsRunning: true });

    private static Node? ListenerOf(Node? node) => node is null || Listens(node) ? node : ListenerOf(node.Parent);

    private static bool Reaches(Node top, Node node)
    {
        for (var above = top; above is not null; above = above.Parent)
        {
            if (above == node)
            {
                // What lies on top is inside the node. A plain node is then reached, but one that
                // listens only if no nearer listener takes the touch, as a button on a clickable
                // panel would.
                return !Listens(node) || ListenerOf(top) == node;
            }
        }
        // A label under its button's picture still counts as reached, because both lead to the
        // same button. Two nodes without a listener don't match by both being null.
        return ListenerOf(node) is { } listener && listener == ListenerOf(top);
    }

    private static bool IsShown(Node node)
    {
        for (var above = node; above is not null; above = above.Parent)
        {
            if (above.Get<Engine.Group>() is { IsRunning: true, Alpha: <= 0.01f } || above.Get<Canvas>() is { IsRunning: false })
            {
                return false;
            }
        }
        // Without a Canvas above, neither scale nor place is checked. With one, the middle
        // decides: an element with its middle off the screen isn't shown, even if an edge still
        // is.
        return node.FindAbove<Canvas>() is null || (node.WorldScale.X != 0 && IsOnScreen(MiddleOf(node)));
    }

    /// <summary>
    /// Without a box, every share gives the same point.
    /// </summary>
    private static Vector2 PlaceOf(Node node, Vector2 share) =>
        Phone.ToPixel(node.HasBox ? node.ToWorldPoint(new Vector3(node.Box.LocalMin + (node.Box.Size * share), 0))
            : node.Position);

    [GeneratedRegex(@"^(.*)#(\d+)$")]
    private static partial Regex Numbered();

    [GeneratedRegex("\"[^\"]*\"|[^/]+")]
    private static partial Regex PathPart();

    /// <summary>
    /// Matches "[ff0000]", "[-]", "&lt;b&gt;" and "&lt;color=red&gt;", but not "[12]", which has
    /// too few digits.
    /// </summary>
    [GeneratedRegex(@"\[(?:[0-9A-Fa-f]{6,8}|-)\]|</?[a-z]+(?:=[^>]*)?>")]
    private static partial Regex Tag();

    /// <summary>
    /// "{0} wins in {1} games" falls into "", " wins in " and " games", so TextOf looks for "wins
    /// in".
    /// </summary>
    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Gap();

    /// <summary>
    /// Three shapes count as raw: a dotted key such as "Mail.Welcome", an "@" before a capitalised
    /// word, and an unfilled gap such as "{0}" anywhere in the text.
    /// </summary>
    [GeneratedRegex(@"^@?(?!VERSION)[A-Z][A-Za-z_]{2,}\d*(\.\w+)*\.[A-Za-z]\w+(\.\w+)*$|^@[A-Z]\w+$|\{\d\}")]
    private static partial Regex TextKey();
}
