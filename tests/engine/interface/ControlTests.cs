/*
 * Checks buttons, toggles, bars, sliders and drop-downs through what a player would see and what
 * their handlers are told. Each test builds its control on a Stage, plays touches or sets values,
 * and compares the picture with the lines in _diary. A recurring rule is that a handler hears of
 * real changes: setting the same value again or using SetSilently leaves the diary as it is. Where
 * a picture moves gradually, the test runs some steps before it looks.
 */
using System.Numerics;

namespace LateInnings.Tests.Interface;

public sealed class ControlTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _diary = [];

    [Fact]
    public void A_button_shows_its_state_over_whatever_sprite_it_was_given()
    {
        var button = _stage.Area("button", 0, 0, 100, 100).Add<Button>();
        button.Face = _stage.Area("face", 0, 0, 50, 50, button.Node);
        var (picture, rest) = (button.Get<Image>()!, button.Face.LocalPosition);
        (button.PressedSprite, button.DisabledSprite) = (Sprite.Of(picture.Sprite!.Texture), Sprite.Of(picture.Sprite.Texture));
        button.Clicked.Add(() => _diary.Add("click"));

        _stage.Press(50, 50);
        // The face needs a few steps to sink by its 4 units.
        _stage.World.Run(5);
        Assert.Same(button.PressedSprite, picture.ShownSprite);
        Assert.Equal(rest.Y - 4, button.Face.LocalPosition.Y, 1e-3f);
        // Sliding off shows the normal sprite, but the press is still held, so sliding back shows
        // the pressed one again.
        _stage.Move(150, 50);
        Assert.Same(picture.Sprite, picture.ShownSprite);
        _stage.Move(50, 50);
        Assert.Same(button.PressedSprite, picture.ShownSprite);
        // Going off in the middle of a press puts the face back at once, with no step in between.
        button.Node.IsOn = false;
        Assert.Equal(rest, button.Face.LocalPosition);
        button.Node.IsOn = true;
        _stage.Release(50, 50);

        button.Interactable = false;
        // The sprite is replaced while the button shows the disabled one. It appears when the
        // button is interactable again, here as null, so the button lays its own sprites over the
        // picture's and does not restore an old one.
        picture.Sprite = null;
        Assert.Same(button.DisabledSprite, picture.ShownSprite);
        _diary.Clear();
        _stage.Click(50, 50);
        Assert.Empty(_diary);
        button.Interactable = true;
        Assert.Null(picture.ShownSprite);
        button.Node.Add<Group>().IsInteractable = false;
        _stage.Click(50, 50);
        Assert.Empty(_diary);
    }

    [Fact]
    public void In_a_group_every_handler_sees_the_final_states_and_the_one_going_off_speaks_first()
    {
        var group = _stage.Canvas.Add<ToggleGroup>();
        var toggles = new List<Toggle>();
        for (var i = 0; i < 3; i++)
        {
            var toggle = _stage.Area($"{i}", i * 100, 0, 100, 100).Add<Toggle>();
            toggle.Group = group;
            // Describe runs inside the handler, so each line records the states of all three
            // toggles at the moment of the call.
            toggle.Changed.Add(on => _diary.Add($"{toggle.Name} {(on ? "on" : "off")}: {Describe()}"));
            toggles.Add(toggle);
        }

        toggles[0].IsOn = true;
        // The toggle is on already, so this tells nothing.
        toggles[0].IsOn = true;
        _stage.Click(250, 50);
        // Toggle 2 is on and the group must keep one, so this second click changes nothing. Toggle
        // 0 spoke first at the click before, and both lines show 001.
        _stage.Click(250, 50);
        toggles[1].SetSilently(true);
        Assert.Equal(["0 on: 100", "0 off: 001", "2 on: 001"], _diary);
        Assert.Equal("010", Describe());
        Assert.Same(toggles[1], group.Selected);

        group.AllowsNone = true;
        _stage.Click(150, 50);
        Assert.Equal("1 off: 000", _diary[^1]);

        string Describe() => string.Concat(toggles.Select(toggle => toggle.IsOn ? '1' : '0'));
    }

    [Fact]
    public void A_toggle_moves_its_knob_and_shows_its_mark()
    {
        var toggle = _stage.Area("toggle", 0, 0, 100, 40).Add<Toggle>();
        toggle.Mark = _stage.Area("mark", 0, 0, 9, 9, toggle.Node);
        toggle.Knob = _stage.Area("knob", 0, 0, 40, 40, toggle.Node);
        Assert.False(toggle.Mark.IsOn);
        _stage.Click(50, 20);
        Assert.True(toggle.Mark.IsOn);
        _stage.World.Run(4);
        // After 4 steps the knob is still on its way between the ends at -50 and 50.
        Assert.InRange(toggle.Knob.LocalPosition.X, -49, 49);
        _stage.World.Run(10);
        // The knob's anchor has moved 50 to the right, half the toggle's width, and its box
        // reaches 40 to the left of it. So the knob ends flush with the toggle's edge instead of
        // hanging over it.
        Assert.Equal((50, -40), (toggle.Knob.LocalPosition.X, toggle.Knob.Box.LocalMin.X));
    }

    /// <summary>What a bar from 0 to 150 answers, and how wide its filled part of 200 units at most becomes.</summary>
    [Theory]
    [InlineData(160, 150, 200)]
    [InlineData(75, 75, 110)]
    [InlineData(1.5f, 1.5f, 21.8f)]
    [InlineData(-3, 0, 0)]
    public void A_bar_keeps_its_value_between_the_ends(float set, float value, float width)
    {
        var bar = AddBar<ProgressBar>();
        (bar.Max, bar.ShortestFill) = (150, 20);
        bar.Changed.Add(to => _diary.Add($"{to}"));
        bar.Value = set;
        // Setting the value twice must be told once, and not at all where the clamped value equals
        // the 0 it started from.
        bar.Value = set;
        Assert.Equal((value, value != 0), (bar.Value, bar.Fill!.IsOn));
        Assert.Equal(value == 0 ? 0 : 1, _diary.Count);
        // The width runs from the shortest fill to the full 200: at 75 of 150 it is 20 + 180 * 0.5
        // = 110, at 1.5 it is 20 + 180 * 0.01 = 21.8. At 0 the fill is switched off, not drawn at
        // 20.
        Assert.Equal(width, bar.Fill.IsOn ? bar.Fill.Box.Width : 0, 0.01f);
        // An empty range pulls the value down to 0, and the share is 0 too, not the result of a
        // division by zero.
        bar.Max = 0;
        Assert.Equal((0, 0), (bar.Value, bar.Share));
    }

    [Fact]
    public void The_picture_of_a_bar_keeps_up_with_a_value_that_runs()
    {
        var bar = AddBar<ProgressBar>();
        bar.FillTime = 0.4f;
        _stage.World.Run(1);
        bar.Node.Change("count", 1, share => bar.Value = share);
        _stage.World.Run(30);
        // Halfway the value calls for about 100 of 200 units. The fill may lag, but a value that
        // changes with each step must not hold it back for good.
        Assert.InRange(bar.Fill!.Box.Width, 60, 100);
    }

    [Fact]
    public void A_slider_follows_the_finger_at_once_and_beyond_its_ends()
    {
        var slider = AddBar<Slider>();
        (slider.Max, slider.WholeNumbers) = (10, true);
        slider.Knob = _stage.Area("knob", 0, 0, 40, 40, slider.Node);
        slider.Changed.Add(to => _diary.Add($"{to}"));
        // On 200 units and a range to 10, 62 means 3.1 and becomes 3, and 78 means 3.9 and becomes
        // 4. The move to 900 lies far outside and is held at 10.
        _stage.Press(62, 20);
        _stage.Move(78, 20);
        _stage.Move(900, 500);
        _stage.Release(900, 500);
        slider.SetSilently(0);
        Assert.Equal(["3", "4", "10"], _diary);
        // No step has run since the value was set, so the knob jumps to the left end and does not
        // glide.
        Assert.Equal(-100, slider.Knob.LocalPosition.X);
        slider.Interactable = false;
        _stage.Click(100, 20);
        Assert.Equal(0, slider.Value);
    }

    [Fact]
    public void A_drop_down_tells_only_what_the_player_chose()
    {
        var down = _stage.Area("down", 100, 700, 300, 80).Add<DropDown>();
        var list = _stage.Area("list", 100, 500, 300, 200, down.Node);
        list.Add<Column>();
        down.List = list.Add<ChoiceList>();
        down.List.Row = _stage.Area("row", 0, 0, 300, 50, list);
        var caption = down.Caption = _stage.Area("caption", 100, 700, 300, 80, down.Node).Add<Label>();
        _stage.Area("text", 0, 0, 300, 50, down.List.Row).Add<Label>();
        list.IsOn = false;
        // The cover is added after the drop-down and lies over the place of its rows. The open
        // list must therefore rise above it, and the tap that closes the list must not reach it:
        // no "cover" may appear in the diary.
        _stage.Area("cover", 0, 0, 750, 650).Add<TouchArea>().Pressed.Add(_ => _diary.Add("cover"));
        down.Changed.Add(choice => _diary.Add($"{choice}"));
        down.Choices = ["level", "rarity", "position"];
        // A choice made by code changes the caption but is not told.
        down.Choice = 1;
        Assert.Equal("rarity", caption.Text);

        _stage.Click(200, 740);
        _stage.World.Run(10);
        // Heights count upwards. The list hangs below the button at 700 with rows of 50, so 580
        // falls into the third row, from 600 down to 550.
        _stage.Click(200, 580);
        Assert.Equal(("position", false), (caption.Text, down.IsOpen));
        _stage.Click(200, 740);
        _stage.Click(600, 600);
        Assert.False(down.IsOpen);
        down.Open();
        _stage.World.Input.Press(Key.Back);
        _stage.World.Step();
        // Closing the list uses the press of Back up, so nobody else can take it.
        Assert.Equal((false, false), (down.IsOpen, _stage.World.Input.TakeBack()));
        Assert.Equal(["2"], _diary);

        // Near the foot of the screen the list opens above the button.
        down.Node.Box.Place -= new Vector2(0, 600);
        down.Open();
        _stage.World.Run(20);
        // The button now reaches from 100 to 180 and the list, 200 high, from there to 380. So 355
        // is the middle of the first row.
        _stage.Click(200, 355);
        Assert.Equal(["2", "0"], _diary);
    }

    [Fact]
    public void A_copy_holds_the_state_of_its_original_and_tells_nobody()
    {
        var bar = AddBar<ProgressBar>();
        (bar.Max, bar.Value) = (150, 90);
        var toggle = bar.Node.Add<Toggle>();
        (toggle.Face, toggle.IsOn) = (_stage.Area("face", 0, 0, 50, 40, bar.Node), true);
        var rest = toggle.Face.LocalPosition;
        _stage.Press(100, 20);
        _stage.World.Run(5);
        Assert.NotEqual(rest, toggle.Face.LocalPosition);
        // The copy is made while a finger holds the toggle and its face is sunk. It takes over
        // value and state, but not the press, so its own face lies at rest.
        var copy = bar.Node.Copy();
        Assert.Equal((90, true), (copy.Get<ProgressBar>()!.Value, copy.Get<Toggle>()!.IsOn));
        Assert.Equal(bar.Fill!.Box.Width, copy.Get<ProgressBar>()!.Fill!.Box.Width);
        Assert.Equal(rest, copy.Get<Toggle>()!.Face!.LocalPosition);
    }

    private T AddBar<T>()
        where T : ProgressBar, new()
    {
        var bar = _stage.Area("bar", 0, 0, 200, 40).Add<T>();
        bar.Fill = new Node("fill", bar.Node);
        // The fill spreads over the whole bar, so its greatest width is the bar's 200.
        bar.Fill.Box.Fill();
        return bar;
    }
}
