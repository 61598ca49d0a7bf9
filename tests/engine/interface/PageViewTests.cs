/*
 * Checks how PageView turns the text of a page into lines, and that it shows Trouble when no page
 * comes. The constructor provides named lines that are off as patterns, so Shown, which reads only
 * lines that are on, lists what the page made.
 */
namespace LateInnings.Tests.Interface;

public sealed class PageViewTests
{
    private readonly Stage _stage = new();
    private readonly PageView _page;

    public PageViewTests()
    {
        var lines = _stage.Area("lines", 0, 0, 400, 800);
        // A name is an element, or an element with its class: "p.day" serves a p of class "day".
        foreach (var name in new[] { "h1", "p", "p.day" })
        {
            _stage.Area(name, 0, 0, 400, 30, lines).Add<Label>();
            lines.Child(name)!.IsOn = false;
        }

        _page = _stage.Canvas.Add<PageView>();
        (_page.Lines, _page.Trouble) = (lines, _stage.Area("trouble", 0, 0, 400, 30));
    }

    [Fact]
    public void A_page_becomes_lines_and_a_new_one_takes_their_place()
    {
        _page.Show("""
            <!DOCTYPE html>
            <html><head><meta charset="utf-8"/><title>Late Innings</title></head><body>
            <h1>Rain &amp; shine</h1><p class="day">2026-05-01</p>
            <div><p>All games
              <b>begin</b> [FF0000] late.</p></div>
            </body></html>
            """);
        Assert.Equal(["h1 Rain & shine", "p.day 2026-05-01", "p All games begin [FF0000] late."], Shown());
        Assert.False(_page.Trouble!.IsOn);

        // The heading equals Title but for its case, so the second page leaves it out, and its one
        // line replaces that of the first.
        _page.Title = "Next Week";
        _page.Show("<p>Next</p>");
        _page.Show("<body><h1>Next week</h1><p>Next</p></body>");
        Assert.Equal(["p Next"], Shown());
    }

    [Fact]
    public void Without_a_page_it_says_so()
    {
        // Log.Writer is static and shared with other tests, so it is put back below.
        var writer = Log.Writer;
        Log.Writer = static _ => { };
        _page.Load("http://127.0.0.1:1/news.html");
        Assert.True(_page.IsLoading && !_page.Trouble!.IsOn);
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                _stage.World.Step();
                return _page.Trouble!.IsOn;
            },
            TimeSpan.FromSeconds(10)));
        Log.Writer = writer;
        Assert.Empty(Shown());
    }

    private IEnumerable<string> Shown() =>
        _page.Lines!.Children.Where(static line => line.IsOn).Select(static line => $"{line.Name} {line.Get<Label>()!.Text}");
}
