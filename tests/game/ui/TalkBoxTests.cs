/*
 * Checks where a talk box opens beside its target and what closes it again. The first test opens
 * one box above and then below a target and measures it through Sides. The second plays a row of
 * taps and then a turn of the wheel, and looks after each whether the box is on. Both drive the
 * real UI items on a screen stand, and the second runs the world by hand so that input takes
 * effect.
 */
using System.Numerics;
using static LateInnings.Ui_TalkBox.TalkBoxPivot;

namespace LateInnings.Tests.Ui;

public sealed class TalkBoxTests : IDisposable
{
    private const string LongText = "A line that goes on from the first base to the last, and takes all the room that there is.";

    /// <summary>
    /// xUnit makes a new instance for each case and disposes of it after, so no case sees another's
    /// stand.
    /// </summary>
    private readonly ScreenStand stand = new();

    public void Dispose() => stand.Dispose();

    /// <summary>Where a box stands for a target of 60 × 60 on a screen whose middle is 0.</summary>
    [Theory]
    [InlineData(-300, Left, "Hm.", -360, 40)]
    [InlineData(0, Center, "Hm.", -200, 200)]
    [InlineData(300, Right, "Hm.", -40, 360)]
    [InlineData(300, Right, LongText, -317.5f, 317.5f)]
    public void A_box_stays_on_the_screen_and_above_what_it_points_at(
        float x, Ui_TalkBox.TalkBoxPivot pivot, string text, float left, float right)
    {
        PlayerStand.OpenBundle(
            "localization.dvrn", ("LocalizationItem", $$"""{"LocalizationItem":[{"key":"it","Eng":"{{text}}"}]}"""));
        var screen = MainManager.UI.SafeArea!;
        var target = new Node("target", screen);
        target.Box.Size = new Vector2(60);
        target.LocalPosition = new Vector3(x, 0, 0);
        var talk = MainManager.UI.CreateUIItem<Ui_TalkBox>(screen)!;

        talk.OpenTalkbox(target, "it", pivot);

        // The short box is 400 wide: Left at -300 puts its left edge 60 beyond the target's
        // middle, at -360, and Right mirrors that. The long one is 635 wide and lies centred on 0
        // though Right is asked for.
        Assert.Equal((left, right), Sides(talk.TalkBoxRectTrs));
        Assert.True(talk.TalkBoxRectTrs.minY() > target.maxY());
        Assert.False(talk.TalkboxReverseObj.IsOn);

        talk.OpenReverseTalkbox(target, "it", pivot);
        Assert.True(talk.TalkBoxReverseRectTrs.maxY() < target.minY());
        Assert.False(talk.TalkboxOriginalObj.IsOn);
        var (from, to) = Sides(talk.TalkBoxReverseRectTrs);
        Assert.True(from >= -360 && to <= 360, $"{from} to {to}");
    }

    [Fact]
    public void A_tap_or_the_wheel_takes_a_box_away_and_a_tap_on_another_thing_moves_it_there()
    {
        var screen = MainManager.UI.SafeArea!;
        var talk = MainManager.UI.CreateUIItem<Ui_TalkBox>(screen)!;
        foreach (var y in new[] { 100, 200 })
        {
            var thing = new Node("thing", screen);
            thing.Box.Size = new Vector2(60);
            thing.LocalPosition = new Vector3(0, y, 0);
            thing.Add<Image>();
            thing.Add<Button>().Clicked.Add(() => talk.OpenTalkbox(thing, "it", Center), talk);
        }
        const int pause = 30, doubleClick = 3;
        // Things 60 high at 100 and 200 leave 0 and 300 empty. A second tap on the same thing
        // closes the box after the pause, but one that follows after 3 steps leaves it open.
        foreach (var (y, steps, isOpen) in ((int, int, bool)[])
        [
            (100, pause, true), (300, pause, false), (100, pause, true), (100, doubleClick, true), (100, pause, false),
            (100, pause, true), (200, pause, true), (0, pause, false),
        ])
        {
            World.Current.Run(steps);
            var pixel = Phone.ToPixel(screen.ToWorldPoint(new Vector3(0, y, 0)));
            TouchInput.Current.Press(0, pixel);
            World.Current.Run(3);
            TouchInput.Current.Release(0, pixel);
            World.Current.Run(3);
            // y stands on both sides so that a failure tells which tap it was.
            Assert.Equal((y, isOpen), (y, talk.Node.IsOn));
        }

        talk.OpenTalkbox(screen, "it", Center);
        TouchInput.Current.Wheel(Vector2.Zero, -Vector2.UnitY);
        World.Current.Run(2);
        Assert.False(talk.Node.IsOn);
    }

    private static (float Left, float Right) Sides(Node box)
    {
        var left = box.LocalPosition.X + box.Box.LocalMin.X;
        return (left, left + box.Box.Width);
    }
}
