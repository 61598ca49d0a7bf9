/*
 * Checks ScrollView and SnapPager with fingers, wheels and calls from code. AddList and AddPages
 * build a window of 400 × 400 over a longer content, both by way of AddView, and Stage sends the
 * touches and steps the world. Place tells how far the content is scrolled, from 0 to 1 on each
 * axis, and callbacks write into _diary what they were told, in order. The content gets its full
 * size only in a step, so a step comes before Place is relied on.
 */
using System.Numerics;

namespace LateInnings.Tests.Interface;

public sealed class ScrollViewTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _diary = [];

    [Fact]
    public void Place_runs_from_top_to_bottom_and_every_move_is_told_at_once()
    {
        // Ten rows of 100 in a window of 400 leave 600 units to scroll, with Place.Y 1 at the top
        // and 0 at the bottom. Moving the content up by 150 thus takes 150 / 600 = 0.25 off.
        var view = AddList("list", rows: 10);
        _stage.World.Step();
        Assert.Equal(new Vector2(0, 1), view.Place);

        view.Moved.Add(place => _diary.Add($"{place.Y:0.00}"));
        view.Place = new Vector2(0, 0.5f);
        view.Content!.LocalPosition += new Vector3(0, 150, 0);
        view.Content.Box.Place -= new Vector2(0, 300);
        Assert.Equal(["0.50", "0.25", "0.75"], _diary);

        view.ShowItem(view.Content.Child(9)!);
        _stage.World.Run(19);
        Assert.Equal(0, view.Place.Y, 1e-4f);
        // The middle of row 4 is 450 from the top and comes to the window's middle at 200. That is
        // 250 of 600 units down, so Place.Y is 350 / 600. With 0 it arrives within one step.
        view.ShowItem(view.Content.Child(4)!, 0);
        _stage.World.Step();
        Assert.Equal(350f / 600, view.Place.Y, 1e-4f);
    }

    [Fact]
    public void It_follows_the_finger_glides_on_and_springs_back_from_beyond_its_ends()
    {
        var view = AddList("list", rows: 104);
        // The finger covers 400 of 10000 units, so Place.Y may fall by 0.04 at most before the
        // glide.
        Swipe(from: new Vector2(100, 0), way: new Vector2(0, 100), steps: 4);
        var left = view.Place.Y;
        Assert.InRange(left, 0.96f, 0.97f);
        _stage.World.Run(5);
        Assert.True(view.Place.Y < left);
        _stage.Press(100, 100);
        var caught = view.Place;
        _stage.World.Run(5);
        Assert.Equal(caught, view.Place);
        _stage.Release(100, 100);

        view.Place = new Vector2(0, 1.5f);
        _stage.World.Step();
        Assert.InRange(view.Place.Y, 1.2f, 1.5f);
        _stage.World.Run(90);
        Assert.Equal(1, view.Place.Y);

        // Without Elastic there is no slow way back: one step puts Place at the end.
        view.Elastic = false;
        view.Place = new Vector2(0, -1);
        _stage.World.Step();
        Assert.Equal(0, view.Place.Y);
    }

    [Theory]
    [InlineData(70, 80, false, "list")]
    [InlineData(80, 80, false, "")]
    [InlineData(80, 80, true, "page")]
    [InlineData(120, 80, true, "page")]
    public void Only_a_mainly_vertical_drag_scrolls_a_list(float right, float up, bool passesOn, string expected)
    {
        // The page scrolls sideways, the list up and down. 70 to 80 still counts as vertical, an
        // even 80 to 80 does not; the drag then goes to the page if PassesOn is set, and to
        // neither if not.
        var page = AddPages("page");
        var list = AddList("list", rows: 10, page.Content!.Child(0));
        list.PassesOn = passesOn;
        _stage.World.Step();
        _stage.Press(100, 100);
        _stage.Move(100 + right, 100 + up);
        _stage.Move(100 + (2 * right), 100 + (2 * up));
        Assert.Equal(expected, list.IsDragging ? "list" : page.IsDragging ? "page" : "");
        Assert.Equal(expected == "list", list.Place.Y != 1);
    }

    /// <summary>A page that hands sideways drags of its list to another strip switches the list off meanwhile.</summary>
    [Fact]
    public void A_list_disabled_in_the_middle_of_its_drag_leaves_it_to_another_one()
    {
        var list = AddList("list", rows: 10);
        var strip = AddList("strip", rows: 10);
        // Both lie on the same spot, and the strip, added later, would otherwise be in front and
        // get the touches itself.
        strip.Node.MoveToBack();
        var area = list.Node.Add<DragArea>();
        area.Began.Add(strip.OnBeginDrag);
        area.Moved.Add(pointer =>
        {
            list.Enabled = false;
            strip.OnDrag(pointer);
        });
        area.Ended.Add(pointer =>
        {
            strip.OnEndDrag(pointer);
            list.Enabled = true;
        });

        _stage.Press(100, 100);
        _stage.Move(100, 200);
        var place = list.Place;
        _stage.Move(100, 300);
        Assert.Equal(place, list.Place);
        // The strip follows only the second move of 100; the first one began the drag.
        Assert.Equal(1 - (100f / 600), strip.Place.Y, 1e-4f);
        _stage.Release(100, 300);
        Assert.True(list.Enabled && !list.IsDragging && !strip.IsDragging);
    }

    /// <summary>
    /// Notches of a wheel, and bits of them as a trackpad sends, over a strip of pages in a list: how many, with so many steps after
    /// each. Then the strip's page, and how many notches the list went down.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 1, 1, 0, 1)]
    [InlineData(1, 0, 1, 1, 1, 0)]
    [InlineData(1, 0, 2, 10, 2, 0)]
    [InlineData(0.4f, 0.1f, 60, 1, 1, 0)]
    [InlineData(0.4f, 0.1f, 20, 7, 1, 0)]
    [InlineData(0.6f, 0, 2, 15, 2, 0)]
    [InlineData(0.01f, 0, 5, 1, 0, 0)]
    [InlineData(0.1f, -0.4f, 5, 1, 0, 2)]
    public void One_notch_or_one_swipe_turns_one_page(float right, float up, int turns, int steps, int page, int notches)
    {
        var list = AddList("list", rows: 10);
        var pager = AddPages("strip", list.Content!.Child(0)).Node.Add<SnapPager>();
        _stage.World.Step();
        // The steps between the turns decide what belongs together: bits of 0.4 that come 7 steps
        // apart are one swipe, bits of 0.6 that come 15 apart are two. Whole notches turn a page
        // each, even 10 steps apart.
        for (var i = 0; i < turns; i++)
        {
            _stage.World.Input.Wheel(new Vector2(100, 350), new Vector2(right, up));
            _stage.World.Run(steps);
        }

        _stage.World.Run(20);
        Assert.Equal(page, pager.Page);
        // A notch moves the list by 120 of its 600 units, which is 0.2 of Place.
        Assert.Equal(1 - (notches * 120f / 600), list.Place.Y, 0.01f);
    }

    /// <summary>Swipes over a pager of 400 units: way, steps that it takes, and the page it settles on from page 1.</summary>
    [Theory]
    [InlineData(-150, 10, 2)]
    [InlineData(-150, 60, 1)]
    [InlineData(150, 10, 0)]
    [InlineData(-300, 30, 2)]
    [InlineData(-90, 10, 1)]
    public void A_pager_settles_on_whole_pages(float way, int steps, int page)
    {
        var pager = AddPages("pager").Node.Add<SnapPager>();
        pager.StartPage = 1;
        pager.PageChanged.Add(to => _diary.Add($"page {to}"));
        pager.MoveEnded.Add(() => _diary.Add("end"));
        _stage.World.Step();
        Assert.Equal(0.5f, pager.Get<ScrollView>()!.Place.X);
        // Swipe takes the way of one step, hence the division. 150 units in 10 steps are quick
        // enough to turn the page; spread over 60 steps they are not, and they are less than half
        // a page of 400.
        Swipe(new Vector2(200, 100), new Vector2(way / steps, 0), steps);
        _stage.World.Run(60);
        Assert.Equal(page, pager.Page);
        Assert.Equal(page / 2f, pager.Get<ScrollView>()!.Place.X, 1e-4f);
        Assert.Equal(page == 1 ? ["end"] : [$"page {page}", "end"], _diary);
    }

    [Fact]
    public void Code_turns_pages_within_their_number_and_adds_more()
    {
        var view = AddPages("pager");
        var pager = view.Node.Add<SnapPager>();
        pager.PageChanged.Add(to => _diary.Add($"page {to}"));
        pager.MoveEnded.Add(() => _diary.Add("end"));
        _stage.World.Step();
        // Page 7 becomes the last one, 2, and is told although the move never gets there: the jump
        // to -1, which becomes page 0, cuts it off. So no "end" is written down.
        pager.MoveTo(7);
        _stage.World.Run(2);
        Assert.InRange(view.Place.X, 0.1f, 0.9f);
        pager.JumpTo(-1);
        Assert.Equal(0, view.Place.X);
        _stage.Area("fourth", 0, 0, 400, 400, view.Content);
        // The step lets Row and FitContent widen the content, so that page 3 is there to jump to.
        _stage.World.Step();
        pager.JumpTo(3);
        Assert.Equal((4, 1f), (pager.PageCount, view.Place.X));
        Assert.Equal(["page 2", "page 0", "page 3"], _diary);
    }

    /// <summary>A window of 400 × 400 onto rows of 100 each.</summary>
    private ScrollView AddList(string name, int rows, Node? parent = null)
    {
        var view = AddView(name, parent);
        view.Content!.Add<Column>().ChildWidth = ChildSize.Fill;
        view.Content!.Add<FitContent>().Height = true;
        for (var i = 0; i < rows; i++)
        {
            _stage.Area($"row {i}", 0, 0, 400, 100, view.Content);
        }

        return view;
    }

    /// <summary>A window of 400 × 400 onto three pages of that size, side by side.</summary>
    private ScrollView AddPages(string name, Node? parent = null)
    {
        var view = AddView(name, parent);
        (view.Horizontal, view.Vertical) = (true, false);
        // With the pivot on the left, FitContent widens the content to the right.
        view.Content!.Box.Pivot = Vector2.Zero;
        view.Content.Add<Row>();
        view.Content.Add<FitContent>().Width = true;
        for (var i = 0; i < 3; i++)
        {
            _stage.Area($"page {i}", 0, 0, 400, 400, view.Content);
        }

        return view;
    }

    private ScrollView AddView(string name, Node? parent)
    {
        var window = _stage.Area(name, 0, 0, 400, 400, parent);
        var content = _stage.Area("content", 0, 0, 400, 400, window);
        // With anchors and pivot on the window's top edge, the content grows downwards and takes
        // its width from the window.
        content.Box.Pivot = new Vector2(0.5f, 1);
        content.Box.Place = Vector2.Zero;
        content.Box.AnchorMin = new Vector2(0, 1);
        content.Box.AnchorMax = Vector2.One;
        content.Box.ExtraSize = new Vector2(0, 400);
        var view = window.Add<ScrollView>();
        view.Content = content;
        return view;
    }

    /// <summary>
    /// Each call of Stage steps the world once, so "way" is the speed per step and the whole swipe
    /// is way × steps.
    /// </summary>
    private void Swipe(Vector2 from, Vector2 way, int steps)
    {
        _stage.Press(from.X, from.Y);
        for (var i = 0; i < steps; i++)
        {
            from += way;
            _stage.Move(from.X, from.Y);
        }

        _stage.Release(from.X, from.Y);
    }
}
