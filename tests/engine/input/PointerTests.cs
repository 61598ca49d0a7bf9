/*
 * Plays fingers on a Stage and checks which element a touch meets, when press and release make a
 * click, and who receives a drag. AddButton and AddList build controls whose handlers write to
 * _diary, so most checks compare its lines and their order. xUnit creates the class anew for each
 * case, which gives each a fresh stage and an empty diary. Hits and Arrivals are tables of actions
 * that alter a prepared scene before the touch. Much of the rest concerns double clicks: a second
 * tap must not buy something that the player had no time to see.
 */
using System.Numerics;
using LateInnings.Tests.Interface;

namespace LateInnings.Tests.Input;

public sealed class PointerTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _diary = [];

    /// <summary>An element lies over the floor, inside a panel. What is done to them, and whether the element is met.</summary>
    public static TheoryData<string, bool, Action<Node, Node>> Hits { get; } = new()
    {
        { "as it is", true, (_, _) => { } },
        { "clear", true, (element, _) => element.Get<Image>()!.Alpha = 0 },
        { "not drawn", true, (element, _) => element.Get<Image>()!.IsVisible = false },
        { "without depth", true, (element, _) => element.LocalScale = new Vector3(1, 1, 0) },
        { "far behind", true, (element, _) => element.LocalPosition += new Vector3(0, 0, -20) },
        { "mirrored", true, (element, _) => element.LocalScale = new Vector3(-1, 1, 1) },
        { "no touch target", false, (element, _) => element.Get<Image>()!.TakesTouches = false },
        { "off", false, (element, _) => element.IsOn = false },
        { "disabled picture", false, (element, _) => element.Get<Image>()!.Enabled = false },
        { "group that lets touches through", false, (_, panel) => panel.Add<Group>().TakesTouches = false },
        { "clear group", true, (_, panel) => panel.Add<Group>().Alpha = 0 },
        {
            "disabled group", true, (_, panel) =>
            {
                // The group refuses touches but is itself disabled, so its refusal has no effect
                // and the element is met.
                var group = panel.Add<Group>();
                (group.TakesTouches, group.Enabled) = (false, false);
            }
        },
        {
            "free of the group above", true, (element, panel) =>
            {
                // The panel's group refuses touches for all below it. The element's own group
                // breaks that chain, so the refusal does not reach it.
                panel.Add<Group>().TakesTouches = false;
                element.Add<Group>().IgnoresParents = true;
            }
        },
        { "inside a mask", true, (_, panel) => panel.Add<Mask>() },
        { "cut off", false, (_, panel) => panel.Add<Mask>().Padding = new Edges(0, 0, 160, 0) },
        {
            "lifted out of the mask", true, (element, panel) =>
            {
                // The padding takes 160 of the panel's 200 units and leaves a strip of 40 that
                // does not hold the touched point. That cuts the element off in the case before;
                // here MaskRule.Ignore exempts the picture.
                panel.Add<Mask>().Padding = new Edges(0, 0, 160, 0);
                element.Get<Image>()!.MaskRule = MaskRule.Ignore;
            }
        },
        {
            "drawn outside the mask only", false, (element, panel) =>
            {
                // The element lies wholly inside the panel, so a picture shown outside the mask
                // has no place left to be touched.
                panel.Add<Mask>();
                element.Get<Image>()!.MaskRule = MaskRule.Outside;
            }
        },
        { "behind the floor", false, (_, panel) => panel.MoveToBack() },
        {
            "on a lower canvas", false, (_, panel) =>
            {
                // The order of the canvas outranks the order within it: at -1 the panel and its
                // element fall behind the floor, which lies on the stage's canvas.
                var other = new Node("other");
                other.Add<Canvas>().Order = -1;
                panel.SetParent(other);
            }
        },
    };

    /// <summary>What brings a price to where somebody taps half a second later, and whether he pays.</summary>
    public static TheoryData<string, bool, Action<Stage, Node, Button>> Arrivals { get; } = new()
    {
        { "nothing", false, (_, price, _) => price.IsOn = true },
        {
            "its row, as another leaves it", false, (stage, price, door) =>
            {
                // Door and price stand side by side in the row. When the door goes off, the price
                // slides into the first place, under the coming tap. It was visible for 60 steps,
                // but not there, so the tap must not pay.
                price.IsOn = true;
                price.Parent!.Add<Row>();
                stage.World.Run(60);
                door.Node.IsOn = false;
            }
        },
        {
            "a slow click there", false, (stage, price, door) =>
            {
                // The door lies where the price will appear, and the click that brings the price
                // ends on the very spot tapped next. Such a click does not count as calling the
                // price, however long the finger was held.
                door.Node.Position = price.Position;
                door.Clicked.Add(() => price.IsOn = true);
                stage.Press(50, 50);
                stage.World.Run(30);
                stage.Release(50, 50);
            }
        },
        {
            "a click elsewhere", true, (stage, price, door) =>
            {
                // The door is clicked 300 units away from the later tap, so the player has moved
                // over to the price on purpose.
                door.Clicked.Add(() => price.IsOn = true);
                stage.Click(350, 50);
            }
        },
        {
            "a click elsewhere, which puts it into a row", true, (stage, price, door) =>
            {
                // MoveToBack makes the price first in the row, where it takes the door's place
                // from 30 to 130. The click at 100 lies within that place too, yet 50 units from
                // the tap at 50, and that is far enough to count as elsewhere.
                price.Parent!.Add<Row>().Padding = new Edges(30, 0, 0, 0);
                price.MoveToBack();
                door.Clicked.Add(() => price.IsOn = true);
                stage.World.Run(60);
                stage.Click(100, 50);
            }
        },
        {
            "its screen", true, (_, price, _) =>
            {
                // The assignment runs from right to left: the screen comes on first, then the
                // price, with no step between them. What arrives together with its screen may be
                // paid at once.
                price.Parent!.IsOn = false;
                price.IsOn = price.Parent.IsOn = true;
            }
        },
        {
            "it was there, and another comes beside it", false, (stage, price, _) =>
            {
                // The price has stood still for 60 steps, yet the copy that appears 150 units
                // beside it is news enough to hold back the next tap.
                price.IsOn = true;
                stage.World.Run(60);
                price.Copy().Position += new Vector3(150, 0, 0);
            }
        },
        {
            "it was there, and another is gone before it is seen", true, (stage, price, _) =>
            {
                price.IsOn = true;
                stage.World.Run(60);
                // The copy goes off before any step has run, so it never counts as an arrival.
                price.Copy().IsOn = false;
            }
        },
        {
            "he has paid there, and another comes beside it", true, (stage, price, _) =>
            {
                price.IsOn = true;
                stage.World.Run(60);
                // This purchase is what differs from the case with the neighbour above: having
                // paid at this spot, the player may go on paying there although a copy arrives.
                stage.Click(50, 50);
                price.Copy().Position += new Vector3(150, 0, 0);
            }
        },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void The_topmost_element_that_takes_touches_is_met(string name, bool isMet, Action<Node, Node> change)
    {
        var floor = _stage.Area("floor", 0, 0, 750, 1625);
        var panel = _stage.Area("panel", 100, 100, 200, 200);
        // The panel must not take touches itself, or it would be met in place of the floor
        // whenever the element is not.
        panel.Get<Image>()!.TakesTouches = false;
        var element = _stage.Area("element", 150, 150, 100, 100, panel);
        change(element, panel);
        _stage.Press(170, 200);
        var under = _stage.World.Pointers.ElementsUnder(new Vector2(170, 200));
        // The list runs from the topmost element down, so the first entry decides. The name is
        // handed over as the message for a failed case.
        Assert.True(isMet == ReferenceEquals(under[0], element), name);
        Assert.Contains(floor, under);
        Assert.True(_stage.World.Pointers.IsOverElement(0));
        Assert.Empty(_stage.World.Pointers.ElementsUnder(new Vector2(170, 2000)));
    }

    [Fact]
    public void A_picture_with_holes_lets_touches_through_them()
    {
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(100, 100));
        // Only the left half of the image is painted. On the element of 200 units, 150 falls on
        // column 75, which is transparent, and 50 on column 25, which is painted.
        surface.Canvas.DrawRect(0, 0, 50, 100, new SkiaSharp.SKPaint());
        var element = _stage.Area("element", 0, 0, 200, 200);
        element.Get<Image>()!.Sprite = Sprite.Of(Texture.FromImage("half", surface.Snapshot()));
        // Until a threshold is set, the transparent half is hit like the rest.
        Assert.Single(_stage.World.Pointers.ElementsUnder(new Vector2(150, 100)));
        element.Get<Image>()!.TouchThreshold = 0.1f;
        Assert.Empty(_stage.World.Pointers.ElementsUnder(new Vector2(150, 100)));
        Assert.Single(_stage.World.Pointers.ElementsUnder(new Vector2(50, 100)));
    }

    [Fact]
    public void A_click_needs_press_and_release_on_one_control()
    {
        var button = AddButton("a", 0, 0);
        AddButton("b", 200, 0);
        var sound = button.Node.Add<TouchArea>();
        sound.Clicked.Add(_ => _diary.Add("sound"));
        var icon = _stage.Area("icon", 10, 10, 20, 20, button.Node);

        // The press meets the icon and the release the bare button beside it. Both lead up to the
        // same control, so this is a click, and the touch area on the same node hears of it as
        // well.
        _stage.Press(20, 20);
        _stage.Release(60, 60);
        Assert.Equal(["a pressed", "a released", "a clicked", "sound"], _diary);
        Assert.Same(button.Node, _stage.World.Pointers.Selected);

        _diary.Clear();
        _stage.Press(50, 50);
        // The release over b goes to a, which was pressed, and b hears nothing.
        _stage.Release(250, 50);
        Assert.Equal(["a pressed", "a released"], _diary);

        _diary.Clear();
        _stage.Press(50, 50);
        // The finger stays where it is, but the release now meets the popup, so the button is let
        // go without a click.
        _stage.Area("popup", 0, 0, 750, 1625);
        _stage.Release(50, 50);
        Assert.Equal(["a pressed", "a released"], _diary);

        _diary.Clear();
        icon.Destroy();
        // The popup still covers the button and holds no control, so pressing it clears the
        // selection.
        _stage.Press(50, 50);
        Assert.Null(_stage.World.Pointers.Selected);
    }

    [Fact]
    public void The_second_click_of_a_double_click_leaves_what_came_up_alone()
    {
        AddButton("a", 0, 0);
        _stage.Click(50, 50);
        var cover = _stage.Area("cover", 0, 0, 750, 1625);
        _stage.Click(50, 50);
        cover.Destroy();
        _stage.Click(50, 50);
        AddButton("b", 0, 0);
        // Click one and click three reach a, click two meets the cover. This fourth click is the
        // second half of a double click begun on a, so b, which came up in between, must ignore
        // it. The fifth click finds b already there and counts.
        _stage.Click(50, 50);
        Assert.Equal(2, _diary.Count(static line => line == "a clicked"));
        Assert.DoesNotContain("b clicked", _diary);
        _stage.Click(50, 50);
        Assert.Contains("b clicked", _diary);
        AddButton("c", 0, 0);
        // After half a second, 30 steps, the next click stands on its own, so c takes it although
        // it is new.
        _stage.World.Run(30);
        _stage.Click(50, 50);
        Assert.Contains("c clicked", _diary);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tap_counts_as_half_of_a_double_click_unless_it_meets_what_fades_away(bool fades)
    {
        AddButton("a", 0, 0).TakesDoubleClickAsOne = true;
        var cover = _stage.Area("cover", 0, 0, 750, 1625);
        if (fades)
        {
            // A tap on something fleeting is not taken as the first half of a double click, so the
            // next tap clicks the button. Without this mark the two taps make one double click,
            // and the button stays silent.
            cover.Add<Fading>();
        }

        _stage.Click(50, 50);
        cover.Destroy();
        _stage.Click(50, 50);
        Assert.Equal(fades, _diary.Contains("a clicked"));
    }

    [Fact]
    public void Who_pays_with_a_double_click_pays_once_and_can_pay_again_after_it()
    {
        AddButton("a", 0, 0).TakesDoubleClickAsOne = true;
        // Each pair holds the steps to wait and the purchases made in all by then. A tap 6 steps
        // after the last is swallowed as the second half, one after 24 steps pays again.
        foreach (var (pause, paid) in ((int, int)[])[(0, 1), (6, 1), (24, 2), (6, 2)])
        {
            _stage.World.Run(pause);
            _stage.Click(50, 50);
            Assert.Equal(paid, _diary.Count(static line => line == "a clicked"));
        }
    }

    [Theory]
    [InlineData(TouchInput.Mouse, 2)]
    [InlineData(TouchInput.Mouse + 1, 1)]
    public void A_fingers_double_tap_may_lie_further_apart_than_a_mouses(int finger, int paid)
    {
        AddButton("a", 0, 0).TakesDoubleClickAsOne = true;
        // The two taps lie 40 units apart. For the mouse that makes two separate clicks, for a
        // finger still one double tap.
        _stage.Click(20, 50, finger);
        _stage.Click(60, 50, finger);
        Assert.Equal(paid, _diary.Count(static line => line == "a clicked"));
    }

    /// <summary>He may have bought it once and come to the scene by that. Times are steps, a click takes two.</summary>
    [Theory]
    [InlineData(false, 19, 3)]
    [InlineData(true, 19, 6)]
    [InlineData(true, 24, 1)]
    public void Who_taps_his_way_through_a_scene_pays_after_a_pause_or_when_he_goes_on(bool hasPaid, int pause, int tapsUntilPaid)
    {
        AddButton("a", 0, 0).TakesDoubleClickAsOne = true;
        if (hasPaid)
        {
            _stage.Click(50, 50);
            _diary.Clear();
        }

        var scene = _stage.Area("scene", 0, 0, 750, 1625);
        scene.Add<TouchArea>();
        _stage.Click(50, 50);
        scene.IsOn = false;
        // The check before each tap proves that exactly the last one pays. With pauses of 19 steps
        // the taps form one series, and the button gives way at the third tap, or at the sixth if
        // it was paid before. A pause of 24 steps ends the series, so the first tap pays.
        for (var tap = 1; tap <= tapsUntilPaid; tap++)
        {
            Assert.DoesNotContain("a clicked", _diary);
            _stage.World.Run(pause);
            _stage.Click(50, 50);
        }

        Assert.Contains("a clicked", _diary);
    }

    [Theory]
    [MemberData(nameof(Arrivals))]
    public void Who_taps_where_a_price_has_just_come_pays_if_he_called_it(string what, bool pays, Action<Stage, Node, Button> bring)
    {
        var screen = _stage.Area("screen", 0, 0, 750, 100);
        screen.Add<Sheet>();
        var door = AddButton("door", 300, 0, screen);
        var price = AddButton("price", 0, 0, screen);
        (price.TakesDoubleClickAsOne, price.Node.IsOn) = (true, false);
        // Lets the screen and the door grow old, so that what bring does afterwards is the only
        // thing new.
        _stage.World.Run(60);
        bring(_stage, price.Node, door);
        // Some arrivals click or pay themselves, and those lines must not count as the tap's
        // result.
        _diary.Clear();
        // With the two steps of the click this makes 30, half a second.
        _stage.World.Run(28);
        _stage.Click(50, 50);
        Assert.True(pays == _diary.Contains("price clicked"), what);
        // Whoever was refused waits 24 steps and taps again: the price was held back for a moment,
        // not blocked.
        _stage.World.Run(24);
        _stage.Click(50, 50);
        Assert.Contains("price clicked", _diary);
    }

    [Fact]
    public void A_drag_never_clicks_the_button_it_began_on_yet_that_button_gets_its_release()
    {
        var list = AddList("list", 0, 0, 400, 800);
        AddButton("a", 0, 0, list.Node);
        _stage.Press(50, 50);
        // A move of exactly the threshold does not yet begin a drag.
        _stage.Move(50, 50 + _stage.World.Pointers.DragThreshold);
        Assert.Equal(["a pressed"], _diary);
        _stage.Move(50, 150);
        _stage.Move(50, 50);
        // The finger is back on the button where it was pressed, but the button got its release
        // when the drag began, so there is no click.
        _stage.Release(50, 50);
        Assert.Equal(
            ["a pressed", "a released", "list begins 0,100", "list moves 0,100", "list moves 0,0", "list ends 0,0"], _diary);
    }

    [Fact]
    public void What_is_disabled_in_the_middle_of_a_drag_hands_the_rest_on()
    {
        var page = AddList("page", 0, 0, 750, 1625);
        var list = AddList("list", 0, 0, 400, 800, page.Node);
        _stage.Press(50, 50);
        _stage.Move(50, 150);
        list.Enabled = false;
        // The list drops out without an end, and the page begins with 0,110: the way still counts
        // from the press, not from the takeover. Enabling the list again does not bring the drag
        // back to it.
        _stage.Move(50, 160);
        list.Enabled = true;
        _stage.Release(50, 160);
        Assert.Equal(
            ["list begins 0,100", "list moves 0,100", "page begins 0,110", "page moves 0,110", "page ends 0,110"], _diary);
    }

    [Fact]
    public void Two_fingers_press_two_buttons_and_a_lost_window_clicks_neither()
    {
        AddButton("a", 0, 0);
        AddButton("b", 200, 0);
        _stage.Press(50, 50, finger: 1);
        _stage.Press(250, 50, finger: 2);
        _stage.Release(50, 50, finger: 1);
        // Finger 2 is still down. Losing the window gives its button the release, so it does not
        // stay pressed, but no click.
        _stage.World.SetFocus(false);
        _stage.World.Step();
        Assert.Equal(["a pressed", "b pressed", "a released", "a clicked", "b released"], _diary);
    }

    private Button AddButton(string name, float x, float y, Node? parent = null)
    {
        var button = _stage.Area(name, x, y, 100, 100, parent).Add<Button>();
        button.Pressed.Add(() => _diary.Add($"{name} pressed"));
        button.Released.Add(() => _diary.Add($"{name} released"));
        button.Clicked.Add(() => _diary.Add($"{name} clicked"));
        return button;
    }

    private DragArea AddList(string name, float x, float y, float width, float height, Node? parent = null)
    {
        var area = _stage.Area(name, x, y, width, height, parent).Add<DragArea>();
        area.Began.Add(pointer => Note("begins", pointer));
        area.Moved.Add(pointer => Note("moves", pointer));
        area.Ended.Add(pointer => Note("ends", pointer));
        return area;

        void Note(string what, Pointer pointer)
        {
            // The way since the press, not since the last move, so a finger that returns to its
            // start notes 0,0.
            var way = pointer.Position - pointer.PressPosition;
            _diary.Add($"{name} {what} {way.X},{way.Y}");
        }
    }

    /// <summary>
    /// Marks an element as one that is fading away, for the tap that should not count as half of a
    /// double click.
    /// </summary>
    private sealed class Fading : Component, IFleeting;

    /// <summary>
    /// Marks the area as a screen, so that its content can arrive together with it.
    /// </summary>
    private sealed class Sheet : Component, IScreen;
}
