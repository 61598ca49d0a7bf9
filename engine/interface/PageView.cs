using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>
/// Shows a page of a web server as text. Among its lines the layout hides a template for each element of the page that can be
/// seen, called like it: "h1", "p", "li", or "p.day" for paragraphs of that class. Pages must be well-formed.
/// </summary>
public sealed class PageView : Component
{
    private static readonly XmlReaderSettings s_reading = new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null };

    private readonly List<Node> _shown = [];
    private WebCall? _call;

    /// <summary>Holds the templates and gets the page: a column, usually in a scroll view.</summary>
    public Node? Lines { get; set; }

    /// <summary>Shown when there is nothing to read: the page didn't come, or isn't one.</summary>
    public Node? Trouble { get; set; }

    /// <summary>The language that servers are asked for, by its code; empty leaves it to them.</summary>
    public string Language { get; set; } = "";

    /// <summary>What stands above the page already: a heading that only repeats it is left out.</summary>
    public string Title { get; set; } = "";

    public bool IsLoading => _call is { IsOver: false };

    /// <summary>Fetches a page in place of the present one.</summary>
    public void Load(string address)
    {
        _call?.Cancel();
        Clear();
        _call = WebCall.Get(address).Header("Accept-Language", Language)
            .Send(this, call => Show(call.Outcome == WebOutcome.Success ? call.Text : ""));
    }

    /// <summary>Shows a page that is here already.</summary>
    public void Show(string page)
    {
        Clear();
        try
        {
            using var reader = XmlReader.Create(new StringReader(page), s_reading);
            Add(XElement.Load(reader));
        }
        catch (XmlException error)
        {
            Log.Warn($"the page {_call?.Address} can't be shown: {error.Message}");
        }

        Trouble?.IsOn = _shown.Count == 0;
    }

    private void Clear()
    {
        _shown.ForEach(static line => line.Destroy());
        _shown.Clear();
        Trouble?.IsOn = false;
        Lines?.FindAbove<ScrollView>()?.Place = Vector2.UnitY;
    }

    private void Add(XElement parent)
    {
        foreach (var element in parent.Elements())
        {
            var name = element.Name.LocalName;
            if ((Lines?.Child($"{name}.{element.Attribute("class")?.Value}") ?? Lines?.Child(name)) is not { } template)
            {
                Add(element);
                continue;
            }

            var text = string.Join(' ', element.Value.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
            if (name == "h1" && text.Equals(Title, StringComparison.OrdinalIgnoreCase))
            {
                continue;
            }

            var line = template.Copy();
            if (line.Find<Label>() is { } label)
            {
                (label.ReadsTags, label.Text) = (false, text);
            }

            line.IsOn = true;
            _shown.Add(line);
        }
    }
}
