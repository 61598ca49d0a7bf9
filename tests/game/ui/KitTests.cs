/*
 * Checks that kit templates written as layout XML turn into working nodes, and that mistakes in
 * them are reported with file and line. Read packs the XML into a bundle in memory and loads it
 * back as a Layout, which the tests create below a canvas in a new World or search for problems.
 */
using System.IO.Compression;

namespace LateInnings.Tests.Ui;

/// <summary>The templates of the kit, put together as screens do it.</summary>
public sealed class KitTests
{
    private readonly Node screen = new Node("canvas", new World().Scene.Root).Add<Canvas>().Node;

    [Fact]
    public void A_pager_leaves_the_parts_of_its_lists_alone()
    {
        var pager = Read("""<ScrollView with="SnapPager Mask"><Row name="content"><ScrollList repeat="4"/></Row></ScrollView>""")
            .Create<ScrollView>(screen)!;
        // The outer view must find its own Row as content and end up with no window or bar,
        // instead of taking such parts from one of the lists inside it.
        Assert.Equal((pager.Node, null, null), (pager.Content!.Parent, pager.Window, pager.VerticalBar));

        var pages = Read("""
            <ScrollView with="SnapPager" horizontal="true" vertical="false" width="750">
              <Row name="content" FitContent.width="true" left="0" pivot="0 0.5"><ScrollList width="750" repeat="2"/></Row>
            </ScrollView>
            """).Create<SnapPager>(screen)!;
        pages.MoveTo(1);
        World.Current.Run(120);
        // Pages are 750 wide, so page 1 shows when the content has moved by -750.
        Assert.Equal(-750, pages.Get<ScrollView>()!.Content!.Box.Place.X, 0);
    }

    [Fact]
    public void Segments_exclude_each_other()
    {
        var segments = Read("""<Segments><Segment isOn="true"/><Segment/></Segments>""").Create(screen).FindAll<Toggle>();
        segments[1].IsOn = true;
        Assert.False(segments[0].IsOn);
    }

    [Fact]
    public void A_person_stands_in_his_box()
    {
        var layout = Read("""<Figure data="fielder" facing="90" width="300" height="340" top="0"/>""");
        var figure = layout.Create<Engine.Figures.Figure>(screen)!;
        World.Current.Run(2);
        // The subtraction turns the height into a distance from the top edge, where the box of the
        // figure begins.
        Assert.InRange(Phone.Height - Phone.ToPixel(figure.PlaceOf("head")!.Value).Y, 0, 140);
        Assert.Equal(90, figure.State.Facing);
    }

    [Theory]
    [InlineData("""<TextButton colour="red"/>""", "colour")]
    [InlineData("""<Figure data="batter" startMotion="nope"/>""", "nope")]
    public void A_mistake_is_told_where_it_was_made(string element, string word)
    {
        var problem = Assert.Single(Read($"<Node>\n{element}</Node>").FindProblems());
        Assert.Equal(("trial/trial.xml", 2, true), (problem.File, problem.Line, problem.Message.Contains(word)));
    }

    [Fact]
    public void What_is_made_below_a_destroyed_parent_is_destroyed_too()
    {
        screen.Destroy();
        Assert.True(Read("<Label/>").Create(screen).IsDestroyed);
        Assert.Equal(0, World.Current.Scene.Root.ChildCount);
    }

    private static Layout Read(string xml)
    {
        var content = new MemoryStream();
        // Both usings must end before the bytes are read, because the archive writes its directory
        // when it is disposed. That also closes the stream, but ToArray still works on a closed
        // MemoryStream.
        using (var archive = new ZipArchive(content, ZipArchiveMode.Create))
        using (var writer = new StreamWriter(archive.CreateEntry("trial.xml").Open()))
            writer.Write(xml);
        var bundle = Bundle.Open("trial", content.ToArray());
        var layout = bundle.Load<Layout>("trial")!;
        // The layout is used after this, so its bundle closes without taking the assets along.
        bundle.Close(withAssets: false);
        return layout;
    }
}
