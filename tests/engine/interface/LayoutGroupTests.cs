/*
 * Checks where layout groups put their children by comparing the resulting rectangles with ones
 * worked out by hand. A test builds a small tree with MakeBox, adds a Row, Column, Grid or
 * FitContent, and lets _world.Step arrange it; ArrangeNow does so without a step. Describe writes
 * the result as text measured from the group's upper left corner downwards, although y points up
 * in the boxes themselves.
 */
using System.Numerics;

namespace LateInnings.Tests.Interface;

public sealed class LayoutGroupTests
{
    private readonly World _world = new();

    /// <summary>Groups of 400 × 200 with children of 100 × 50, 60 × 80 and 40 × 40, and where the children end up.</summary>
    public static TheoryData<string, Action<Node>, string> Groups { get; } = new()
    {
        { "row", node => node.Add<Row>().Spacing = 10, "0,0 100x50 | 110,0 60x80 | 180,0 40x40" },
        { "row in the middle", node => node.Add<Row>().Align = new(0.5f), "100,75 100x50 | 200,60 60x80 | 260,80 40x40" },
        {
            "row that is filled", node =>
            {
                var row = node.Add<Row>();
                (row.ChildWidth, row.ChildHeight, row.Padding) = (ChildSize.Fill, ChildSize.Fill, new Edges(20, 10, 50, 30));
            },
            "20,10 110x160 | 130,10 110x160 | 240,10 110x160"
        },
        { "column", node => node.Add<Column>().Padding = new Edges(5), "5,5 100x50 | 5,55 60x80 | 5,135 40x40" },
        {
            "column from the bottom up", node =>
            {
                // Align puts the stack at the bottom and Reversed makes the first child its
                // lowest, so the top of that child is at 200 - 50 = 150.
                var column = node.Add<Column>();
                (column.Reversed, column.Align) = (true, Vector2.Zero);
            },
            "0,150 100x50 | 0,70 60x80 | 0,30 40x40"
        },
        {
            "grid", node =>
            {
                // 150 + 100 + 150 fills the 400 units, so the third child starts a new row at 70 +
                // 6 = 76.
                var grid = node.Add<Grid>();
                (grid.CellSize, grid.Spacing, grid.Align) = (new Vector2(150, 70), new Vector2(100, 6), new Vector2(1, 1));
            },
            "0,0 150x70 | 250,0 150x70 | 0,76 150x70"
        },
        {
            "what is asked for, and its share of the rest", node =>
            {
                // The wishes take 200; the other 200 are shared 1 to 3, as 50 and 150.
                node.Add<Row>().ChildWidth = ChildSize.Wanted;
                Ask(node.Child(0)!, 100, 0);
                Ask(node.Child(1)!, 50, 1);
                Ask(node.Child(2)!, 50, 3);
            },
            "0,0 100x50 | 100,0 100x80 | 200,0 200x40"
        },
        {
            "no more than the most", node =>
            {
                // MaxWidth beats the least of 200 too. The others have no LayoutSize, want nothing
                // and get a width of 0.
                node.Add<Row>().ChildWidth = ChildSize.Wanted;
                Ask(node.Child(0)!, 300, 0, least: 200);
                node.Child(0)!.Get<LayoutSize>()!.MaxWidth = 150;
            },
            "0,0 150x50 | 150,0 0x80 | 150,0 0x40"
        },
        {
            "too little room", node =>
            {
                // The least sizes take 340 of 400. The last 60 are shared by how far each wish
                // lies above its least, here 80 and 80, so both get 20 + 30 = 50.
                node.Add<Row>().ChildWidth = ChildSize.Wanted;
                Ask(node.Child(0)!, 300, 0, least: 300);
                Ask(node.Child(1)!, 100, 1, least: 20);
                Ask(node.Child(2)!, 100, 0, least: 20);
            },
            "0,0 300x50 | 300,0 50x80 | 350,0 50x40"
        },
    };

    [Theory]
    [MemberData(nameof(Groups))]
    public void Children_lie_where_their_group_puts_them(string name, Action<Node> addGroup, string expected)
    {
        var group = MakeBox("group", null, 400, 200);
        MakeBox("a", group, 100, 50);
        MakeBox("b", group, 60, 80);
        MakeBox("hidden", group, 500, 500).IsOn = false;
        MakeBox("ignored", group, 500, 500).Add<LayoutSize>().Ignored = true;
        MakeBox("c", group, 40, 40);
        // Moving to the front makes a node the last child, so Child(0) to Child(2) are a, b and c,
        // as the calls of Ask need it.
        group.Find("hidden")!.MoveToFront();
        group.Find("ignored")!.MoveToFront();
        addGroup(group);
        _world.Step();
        Assert.True(expected == Describe(group), $"{name}: {Describe(group)}");
    }

    [Fact]
    public void A_new_scene_is_in_its_place_before_it_is_first_seen()
    {
        // The Row comes after its children and a single step follows the loading, so by its end
        // the new scene must be arranged too.
        _world.Scenes.Source = static _ => static root =>
        {
            var row = MakeBox("row", root, 400, 200);
            MakeBox("a", row, 100, 50);
            MakeBox("b", row, 60, 80);
            row.Add<Row>();
        };
        _world.Scenes.Load("lobby");
        _world.Step();
        Assert.Equal("0,0 100x50 | 100,0 60x80", Describe(_world.Find("row")!));
    }

    [Fact]
    public void Rebuilding_now_gives_final_sizes_to_the_next_line()
    {
        var window = MakeBox("window", null, 600, 900);
        window.IsOn = false;
        var list = MakeBox("list", window, 300, 10);
        list.Add<Column>().ChildWidth = ChildSize.Fill;
        list.Add<FitContent>().Height = true;
        var bubble = MakeBox("bubble", list, 10, 10);
        bubble.Add<Column>().Padding = new Edges(10);
        bubble.Get<Column>()!.ChildWidth = ChildSize.Fill;
        bubble.Add<FitContent>().Height = true;
        var text = MakeBox("text", bubble, 10, 10);
        var words = text.Add<Words>();
        text.Add<FitContent>().Height = true;
        words.Area = 280 * 90;

        // The call starts at the innermost node, yet the width comes down from the list: 300 - 2 ×
        // 10 = 280. The heights then go up: 90 for the text, 90 + 20 = 110 for bubble and list.
        // The window being off does not matter.
        text.ArrangeNow();
        Assert.Equal((280, 90, 110, 110), (text.Box.Width, text.Box.Height, bubble.Box.Height, list.Box.Height));

        window.IsOn = true;
        _world.Step();
        // A new Area only asks for arranging later, so the list keeps its 110 until ArrangeNow.
        // Then the bubble is 40 + 20 = 60 and the list 60 + 25 = 85.
        words.Area = 280 * 40;
        MakeBox("second", list, 0, 25);
        Assert.Equal(110, list.Box.Height);
        list.ArrangeNow();
        Assert.Equal((60, 85), (bubble.Box.Height, list.Box.Height));
    }

    [Fact]
    public void A_group_that_is_off_leaves_places_alone_and_arranges_afresh_when_on()
    {
        var group = MakeBox("group", null, 400, 200);
        var child = MakeBox("child", group, 100, 50);
        MakeBox("late", group, 100, 50);
        var row = group.Add<Row>();
        _world.Step();
        // While the Row is off, neither the new place nor the new order is touched. Once on, it
        // places both children again, "late" first.
        row.Enabled = false;
        child.Box.Place += new Vector2(0, -30);
        child.MoveToFront();
        _world.Step();
        Assert.Equal("100,0 100x50 | 0,30 100x50", Describe(group));
        row.Enabled = true;
        _world.Step();
        Assert.Equal("0,0 100x50 | 100,0 100x50", Describe(group));

        var canvas = group.Add<Canvas>();
        _world.Step();
        // A place changed by hand outlives a step, as nothing asks for arranging; switching the
        // canvas off and on does.
        child.Box.Place += new Vector2(0, -30);
        _world.Step();
        Assert.Contains(",30 100x50", Describe(group));
        (canvas.Enabled, canvas.Enabled) = (false, true);
        _world.Step();
        Assert.DoesNotContain(",30 100x50", Describe(group));
    }

    /// <summary>
    /// Panel and group only fill their parents, so the Row has to notice a change of width three
    /// levels above its child.
    /// </summary>
    [Fact]
    public void A_group_follows_a_size_that_comes_from_far_above()
    {
        var window = MakeBox("window", null, 600, 900);
        var panel = new Node("panel", window);
        panel.Box.Fill();
        var group = new Node("group", panel);
        group.Box.Fill();
        group.Add<Row>().ChildWidth = ChildSize.Fill;
        var child = MakeBox("child", group, 1, 1);
        _world.Step();
        Assert.Equal(600, child.Box.Width);
        window.Box.Width = 300;
        _world.Step();
        Assert.Equal(300, child.Box.Width);
    }

    private static void Ask(Node node, float width, float stretch, float least = -1)
    {
        var size = node.Add<LayoutSize>();
        (size.Width, size.StretchWidth, size.MinWidth) = (width, stretch, least);
    }

    private static Node MakeBox(string name, Node? parent, float width, float height)
    {
        var node = new Node(name, parent);
        node.Box.Size = new Vector2(width, height);
        return node;
    }

    /// <summary>The rectangles of the children that are arranged, from the group's upper left corner.</summary>
    private static string Describe(Node group) => string.Join(" | ", group.Children
        .Where(static child => child.IsOn && child.Get<LayoutSize>() is not { Ignored: true })
        .Select(child =>
        {
            // LocalPosition runs from pivot to pivot and LocalMin from a pivot to the lower left
            // corner, so this is measured from the group's lower left corner. A box 50 high at 120
            // in a group of 200 is 200 - 120 - 50 = 30 from the top.
            var corner = new Vector2(child.LocalPosition.X, child.LocalPosition.Y) + child.Box.LocalMin - group.Box.LocalMin;
            var fromTop = group.Box.Height - corner.Y - child.Box.Height;
            return FormattableString.Invariant($"{corner.X:0},{fromTop:0} {child.Box.Width:0}x{child.Box.Height:0}");
        }));

    /// <summary>A text that needs an area: the narrower, the higher.</summary>
    private sealed class Words : Component, IHasSize
    {
        public float Area
        {
            get;
            set
            {
                field = value;
                Node.ArrangeLater();
            }
        }

        /// <summary>
        /// The height follows from the width the box has at that moment, so the width must be
        /// settled first: 280 × 90 over 280 gives 90.
        /// </summary>
        public WantedSize GetWantedSize(Direction direction) =>
            direction == Direction.Across ? new WantedSize(0, Area) : new WantedSize(0, Area / Node.Box.Width);
    }
}
