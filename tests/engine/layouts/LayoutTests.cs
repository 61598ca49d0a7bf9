/*
 * Checks how layouts written as XML become nodes and components. Read puts a text into a bundle in
 * memory and loads it as a Layout; a test then creates its nodes, fills a scene with them or asks
 * for its problems. Screen and Item at the end are the components that the layouts name: their
 * members are filled from attributes and from elements with matching names, and Created then notes
 * in Diary what it found. Clicks and copies add to that diary, so one string shows what ran and in
 * which order.
 */
using System.Numerics;
using LateInnings.Tests.Content;

namespace LateInnings.Tests.Layouts;

public sealed class LayoutTests : IDisposable
{
    private readonly World _world = new();
    private Bundle? _bundle;

    /// <summary>
    /// The test framework makes a new object for each test and disposes it afterwards, so no bundle
    /// stays open for the next one.
    /// </summary>
    public void Dispose() => _bundle?.Close(withAssets: true);

    [Fact]
    public void A_screen_finds_everything_in_its_fields_when_it_is_created()
    {
        // Elements go to members by name, ignoring case: both "row" items land in the list Row.
        // The button is called "last" and reaches Button through its field attribute, while exit
        // finds the same node by its path. The label inside the first Item belongs to that Item,
        // so Text is the one that says "hello".
        var screen = Read("""
            <Screen title="spring" prices="3, 4" names="Ann|Bo" offset="1 -2" ink="#FF0000" kind="Second" exit="rows/last">
              <Node name="rows">
                <Item name="row"><Label name="text" text="first"/></Item>
                <Item name="row"/>
                <Button name="last" field="button" clicked="Close"/>
              </Node>
              <Label name="text" text="@greeting"/>
              <Button name="more" clicked="Select(7)"/>
            </Screen>
            """).Create<Screen>()!;

        Assert.Equal("created with text hello, 2 rows, title spring", screen.Diary);
        Assert.Equal([3, 4], screen.Prices);
        Assert.Equal(["Ann", "Bo"], screen.Names);
        Assert.Equal((new Vector2(1, -2), new Color(1, 0, 0), Kind.Second), (screen.Offset, screen.Ink, screen.Kind));
        Assert.Same(screen.Button!.Node, screen.Exit);
        screen.Button.Click();
        screen.Node.Find("more")!.Get<Button>()!.Click();
        Assert.EndsWith("closed selected 7", screen.Diary, StringComparison.Ordinal);
    }

    [Fact]
    public void Templates_and_styles_are_written_once()
    {
        var screen = Read("""
            <Node>
              <value name="ink_red" is="#FF0000"/>
              <style name="small" size="20" weight="500"/>
              <style name="loud" style="small" weight="900"/>
              <template name="Choice" text="" color="red" badge="">
                <Button width="200" height="80">
                  <Label name="text" text="{text}" style="loud" color="{ink_{color}}"/>
                  <Node name="badge" if="{badge}"/>
                  <Node name="inside"><slot/></Node>
                </Button>
              </template>
              <template name="Danger"><Choice text="Delete" height="90"/></template>
              <Danger name="first" width="300"><Node name="mine"/></Danger>
              <Choice text="Page {n} of {0}" badge="new" name="page{n}" repeat="3"/>
            </Node>
            """).Create();

        // Danger hands its attributes on to Choice, and Choice to its Button, so 300 × 90 replaces
        // 200 × 80. The style "loud" keeps size 20 from "small" but sets its own weight. In the
        // colour the inner braces go first: {ink_{color}} becomes {ink_red}, then #FF0000.
        var first = screen.Child("first")!;
        var label = first.Child("text")!.Get<Label>()!;
        Assert.Equal(("Delete", 20f, 900, new Color(1, 0, 0)), (label.Text, label.Size, label.Weight, label.Color));
        Assert.Equal(new Vector2(300, 90), first.Box.Size);
        Assert.NotNull(first.Child("inside/mine"));
        Assert.Null(first.Child("badge"));
        // The repeat counts n from 1 to 3, and {0} names no value but stays as written.
        Assert.Equal("Page 3 of {0}", screen.Child("page3/text")?.Get<Label>()?.Text);
        Assert.NotNull(screen.Child("page3/badge"));
    }

    [Fact]
    public void A_template_keeps_its_names_to_itself()
    {
        // The entry comes first and has a label called "text" as well, but that one belongs to the
        // template. The Screen has to pass it by and find its own two levels down.
        var screen = Read("""
            <Screen>
              <template name="Entry"><Item><Label name="text" text="of the row"/></Item></template>
              <Entry name="row"/>
              <Node name="deeper"><Node name="still"><Label name="text" text="of the screen"/></Node></Node>
            </Screen>
            """).Create<Screen>()!;

        Assert.Equal("of the screen", screen.Text.Text);
        Assert.Equal("of the row", Assert.Single(screen.Row).Text?.Text);
    }

    [Fact]
    public void A_layout_is_an_element_for_others()
    {
        // The file rows/item.xml provides the element Item, with a style of its own. What the user
        // of the element writes, here the name and on="false", is added to it, and the row's Text
        // is found although the row is off.
        _bundle = MemoryBundle.Open(
            ("screen.xml", """<Screen><Item name="row" on="false"/><Label name="text"/></Screen>"""),
            ("rows/item.xml", """<Item><style name="own" size="7"/><Label name="text" style="own" text="inside"/></Item>"""));
        var row = _bundle.Load<Layout>("screen")!.Create<Screen>()!.Row.Single();

        Assert.Equal(("inside", 7f, false), (row.Text!.Text, row.Text.Size, row.Node.IsOn));
    }

    [Theory]
    [InlineData("", 0, 0, 400, 300)]
    [InlineData("at='20 30' width='100' height='50'", 20, 30, 100, 50)]
    [InlineData("left='20' right='30' top='10' height='50'", 20, 10, 350, 50)]
    [InlineData("right='20' width='100' bottom='10' height='50'", 280, 240, 100, 50)]
    [InlineData("width='50%' height='50%-10'", 100, 80, 200, 140)]
    [InlineData("center='100' width='60' middle='25%' height='20'", 70, 65, 60, 20)]
    [InlineData("left='50%+10' top='50%'", 210, 150, 190, 150)]
    [InlineData("left='10' width='40' top='5' height='40' pivot='0 1'", 10, 5, 40, 40)]
    public void Places_are_measured_as_on_the_drawing(string attributes, float left, float top, float width, float height)
    {
        // Attributes count from the parent's edges, with y downwards. A size without a place is
        // centred: 50% and 50%-10 give 200 × 140, at (400 - 200) / 2 = 100 and (300 - 140) / 2 =
        // 80. A place without a size reaches to the far edge: from 210 on, 190 are left.
        var node = Read($"<Node width='400' height='300'><Node name='it' {attributes}/></Node>").Create().Child("it")!;

        var corners = new Vector3[4];
        node.Box.GetCorners(corners);
        // Corner 1 is the upper left one. Corners count from the parent's middle with y upwards,
        // so left 20 and top 30 become -180 and 120.
        Assert.Equal(new Vector3(left - 200, 150 - top, 0), corners[1]);
        Assert.Equal(new Vector2(width, height), node.Box.Size);
    }

    [Theory]
    [InlineData("<Nothing/>", "no template or class \"Nothing\"")]
    [InlineData("<Label colour='#FFFFFF'/>", "has no \"colour\"")]
    [InlineData("<Label color='blue'/>", "\"blue\" is no Color")]
    [InlineData("<Image sprite='lost'/>", "no sprite \"lost\"")]
    [InlineData("<Label text='@lost'/>", "no text \"lost\"")]
    [InlineData("<Label style='lost'/>", "no style \"lost\"")]
    [InlineData("<Label text='{lost}'/>", "no value \"lost\"")]
    [InlineData("<Label text='{loop}'/>", "\"loop\" contains itself")]
    [InlineData("<Button face='lost'/>", "no Node \"lost\"")]
    [InlineData("<Button clicked='Lost'/>", "no method \"Lost\"")]
    [InlineData("<Button clicked='Select(x)'/>", "\"x\" is no Int32")]
    [InlineData("<Node left='far'/>", "\"far\" is no length")]
    [InlineData("<Node at='' left='0'/>", "top=\"\" is no length")]
    [InlineData("<Screen/>", "no Label \"Text\" for the Screen")]
    public void What_finds_no_partner_is_named_with_its_line(string element, string problem)
    {
        // The element stands on the third line, which the message must name. The doubled braces
        // make the value contain {loop}, itself; that is a problem only where it is used, so each
        // case finds exactly one.
        var layout = Read($"<Screen><value name='loop' is='more {{loop}}'/>\n<Label name='text'/>\n{element}\n</Screen>");

        var found = Assert.Single(layout.FindProblems()).ToString();
        Assert.StartsWith("test.dvrn/screen.xml(3): <", found, StringComparison.Ordinal);
        Assert.Contains(problem, found, StringComparison.Ordinal);
    }

    [Fact]
    public void A_missing_picture_shows_nothing_and_one_not_named_a_plain_area()
    {
        var node = Read("<Node><Image sprite='lost'/><Image/></Node>").Create();

        // A lost sprite does not stop Create. It leaves null, which differs from an image without
        // the attribute.
        Assert.Null(node.Child(0)!.Get<Image>()!.Sprite);
        Assert.Same(Sprite.Plain, node.Child(1)!.Get<Image>()!.Sprite);
    }

    [Fact]
    public void A_copy_is_like_the_original_and_leads_its_own_life()
    {
        var original = Read("""
            <Screen><Label name="text" text="as made"/><Button name="button" clicked="Close"/><Item name="row"/></Screen>
            """).Create<Screen>()!;
        original.Text.Text = "changed";
        original.Text.Node.IsOn = false;
        original.Exit = _world.Scene.Root;
        original.Button!.Clicked.Add(() => original.Diary += " code");

        // Copy runs Created again, on the text as it is now. References to nodes inside the copied
        // part lead to their copies, while Exit, which lies outside it, stays the same node.
        var copy = original.Node.Copy().Get<Screen>()!;

        Assert.Equal("created with text changed, 1 rows, title ", copy.Diary);
        Assert.Same(original.Node.Parent, copy.Node.Parent);
        Assert.Same(copy.Node, copy.Text.Node.Parent);
        Assert.Same(copy.Node, copy.Row[0].Node.Parent);
        Assert.Same(_world.Scene.Root, copy.Exit);
        Assert.False(copy.Text.Node.IsOn);
        copy.Button!.Click();
        Assert.EndsWith("closed", copy.Diary, StringComparison.Ordinal);
        Assert.DoesNotContain("closed", original.Diary, StringComparison.Ordinal);
        // Clear takes away listeners added in code; the Close that the layout names is still
        // called.
        copy.Button.Clicked.Clear();
        copy.Button.Click();
        Assert.EndsWith("closed closed", copy.Diary, StringComparison.Ordinal);
        original.Button.Click();
        Assert.EndsWith("closed code", original.Diary, StringComparison.Ordinal);
    }

    [Fact]
    public void A_copied_list_shows_the_same_part()
    {
        var list = Read("""
            <Node width="200" height="400">
              <ScrollView name="list"><Node name="content" top="0" height="1000"/></ScrollView>
            </Node>
            """).Create().Child("list")!.Get<ScrollView>()!;
        // 1000 units in a window of 400 leave 600 to scroll, so this is 450 below the top, and the
        // copy must start there too.
        list.Place = new Vector2(0, 0.25f);

        var copy = list.Node.Copy().Get<ScrollView>()!;

        Assert.Equal(0.25f, copy.Place.Y, 4);
        Assert.Equal(list.Content!.LocalPosition, copy.Content!.LocalPosition);
    }

    [Fact]
    public void A_scene_is_complete_when_its_first_object_is_created()
    {
        var layout = Read("""
            <Scene><Screen><Label name="text"/></Screen><Camera position="1 2 3"/><Canvas><Node name="page"/></Canvas></Scene>
            """);
        // Fill is handed over as the function that fills the scene's root. "beside 3" in the diary
        // proves that Screen, Camera and Canvas were all there before Created ran on the first of
        // them.
        _world.Scenes.Source = name => name == "title" ? layout.Fill : null;

        _world.Scenes.Load("title");
        _world.Step();

        Assert.Equal("created with text , 0 rows, title  beside 3", _world.Find<Screen>()!.Diary);
        Assert.Equal(new Vector3(1, 2, 3), _world.Find<Camera>()!.Node.Position);
        Assert.Equal(new Vector2(750, 1625), _world.Find("page")!.Box.Size);
    }

    /// <summary>
    /// Call this once in a test, as Dispose closes only the bundle kept last. FindText is static
    /// and answers for texts that begin with @; null makes "no text" a problem.
    /// </summary>
    private Layout Read(string text)
    {
        Layout.FindText = static key => key == "greeting" ? "hello" : null;
        _bundle = MemoryBundle.Open(("screen.xml", text));
        return _bundle.Load<Layout>("screen")!;
    }

    public enum Kind
    {
        First,
        /// <summary>
        /// The test asks for this value because First is the default and would also be there if the
        /// attribute were ignored.
        /// </summary>
        Second,
    }

    public sealed class Screen : Component
    {
        /// <summary>
        /// Declared as never null, so a Screen without such a label is reported as a problem;
        /// Button and Exit may be missing.
        /// </summary>
        public Label Text = null!;
        public string Title = "";
        public int[] Prices = [];
        public List<string> Names = [];
        public List<Item> Row = [];
        public Button? Button;
        public Node? Exit;

        public Vector2 Offset { get; set; }

        public Color Ink { get; set; }

        public Kind Kind { get; set; }

        public string Diary { get; set; } = "";

        protected override void Created()
        {
            Diary = $"created with text {Text?.Text}, {Row.Count} rows, title {Title}";
            // Limited to the scene "title", so that the diaries of the other tests stay as they
            // expect them.
            if (Node.Parent?.ChildCount > 1 && World.Current.Scene.Name == "title")
            {
                Diary += $" beside {World.Current.Scene.Root.ChildCount}";
            }
        }

        /// <summary>
        /// Layouts call this and Select by name from "clicked", private or not, so renaming them
        /// breaks the layouts and not the build. The text in the brackets is converted to the type
        /// of the parameter.
        /// </summary>
        private void Close() => Diary += " closed";

        private void Select(int choice) => Diary += $" selected {choice}";
    }

    public sealed class Item : Component
    {
        /// <summary>
        /// May be null, as a row without a label is allowed.
        /// </summary>
        public Label? Text;
    }
}
