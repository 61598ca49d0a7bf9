/*
 * Checks the small moving effects of the screens: coins that fly between two numbers, fading
 * groups, a turning clock, a sparkling pattern, a flight along a curve and a figure that rests out
 * of sight. The constructor makes a fresh World, and the tests then drive World.Current by hand.
 * Sixty steps make one second, so the step counts follow from the durations: a fade of one second
 * is half done after Run(30).
 */
using System.Numerics;
using LateInnings.Engine.Figures;
using SkiaSharp;

namespace LateInnings.Tests.Ui;

public sealed class EffectTests
{
    public EffectTests() => _ = new World();

    /// <summary>
    /// Shares are rounded down for display: of 7 in 3 coins, two thirds are 4.67 and show as 4, and
    /// 10 + 2.33 shows as 12. The value 40,000,003 has no exact float, so it catches sums that lose
    /// their last digits.
    /// </summary>
    [Theory]
    [InlineData(1000, 20, true, 0, "950", "+ 50", "0", "+ 1,000")]
    [InlineData(7, 3, false, 10, "4", " 12", "0", " 17")]
    [InlineData(40_000_003, 1, false, 0, "0", " 40,000,003", "0", " 40,000,003")]
    public void Coins_count_one_number_down_and_the_other_up(
        long value, int coins, bool plus, long before, string firstLeft, string firstCame, string left, string came)
    {
        var canvas = new Node("canvas").Add<Canvas>().Node;
        var (from, to) = (MakeNumber(canvas), MakeNumber(canvas));
        var flight = new Node("flight", canvas).Add<CoinDirectionObject>();
        (flight.coin, flight.duration) = (new Node("coin", flight.Node, on: false), 0.5f);

        flight.Play(from, to, value, coins, plus, before);
        Assert.Equal(firstLeft, from.Text);
        // A flight takes 0.5 seconds, which is 30 steps, so after 32 the first coin has arrived.
        World.Current.Run(32);
        Assert.Equal(firstCame, to.Text);
        World.Current.Step();
        Assert.True(to.Node.Parent!.LocalScale.X > 1);
        World.Current.Run(120);
        // The one child left is the switched-off coin that serves as the pattern; the coins that
        // flew are gone.
        Assert.Equal((left, came, 1), (from.Text, to.Text, flight.Node.ChildCount));
        Assert.Equal(Vector3.One, to.Node.Parent!.LocalScale);
    }

    [Fact]
    public void A_group_fades_from_where_it_is_and_takes_touches_while_it_is_seen()
    {
        var node = new Node("group");
        util_alpha.FadeOut(node, 1);
        World.Current.Run(30);
        Assert.Equal(0.5f, node.Get<Group>()!.Alpha, 2);
        // This fade starts at the 0.5 reached above. Unlike FadeOut below, it leaves the node
        // switched on at alpha 0, though it takes no more touches.
        util_alpha.SetAlpha2(node, 0.5f, 0, 0);
        World.Current.Run(32);
        Assert.Equal((0f, false, true), (node.Get<Group>()!.Alpha, node.Get<Group>()!.TakesTouches, node.IsOn));

        util_alpha.FadeOut(node, 0.1f);
        World.Current.Run(10);
        Assert.False(node.IsOn);
        util_alpha.FadeIn(node, 0.1f, 0);
        World.Current.Run(10);
        Assert.Equal((1f, true), (node.Get<Group>()!.Alpha, node.Get<Group>()!.TakesTouches));

        // With the clock's scale at 0 no time passes, so after a step the fade must still stand
        // exactly at 0.3.
        Clock.Scale = 0;
        util_alpha.SetAlpha(node, 2, 0.3f, 1);
        World.Current.Step();
        Assert.Equal(0.3f, node.Get<Group>()!.Alpha);
    }

    [Fact]
    public void What_leaves_can_stay_after_all_and_is_whole_when_it_is_switched_on_again()
    {
        var parent = new Node("parent");
        var node = new Node("group", parent);
        var group = node.Add<Group>();
        util_alpha.ShowFor(node, 1);
        World.Current.Run(50);
        Assert.Equal((1f, true), (group.Alpha, group.TakesTouches));
        // Step 56 of 60 is already in the middle of the fade, so the time given to ShowFor
        // includes the way out.
        World.Current.Run(6);
        Assert.InRange(group.Alpha, 0.1f, 0.9f);
        util_alpha.FadeIn(node, 0, 1);
        World.Current.Run(60);
        Assert.Equal((1f, true), (group.Alpha, node.IsOn));

        util_alpha.Leave(node);
        World.Current.Run(3);
        // Touches end as soon as the group starts to leave, long before it is invisible. The tuple
        // below assigns from left to right, so it switches the node off and then on, which must
        // call off the leaving and restore the group.
        Assert.False(group.TakesTouches);
        (node.IsOn, node.IsOn) = (false, true);
        World.Current.Run(60);
        Assert.Equal((1f, true, true), (group.Alpha, group.TakesTouches, node.IsOn));

        // Switching the parent off ends the leaving at once, so the node is off when the parent
        // returns. Come then has to fade it in again from there.
        util_alpha.Leave(node);
        (parent.IsOn, parent.IsOn) = (false, true);
        Assert.False(node.IsOn);
        util_alpha.Come(node);
        World.Current.Run(3);
        Assert.InRange(group.Alpha, 0.1f, 0.9f);
    }

    /// <summary>
    /// The clock turns back from 360 by 45 degrees a second: 360 - 3.5 * 45 = 202.5. A full turn
    /// takes 8 seconds. With a delay of 2 it rests at 0 from second 8 to 10, and at second 11 it
    /// stands at 315.
    /// </summary>
    [Theory]
    [InlineData(0, 3.5f, 202.5f)]
    [InlineData(0, 8.5f, 337.5f)]
    [InlineData(2, 9, 0)]
    [InlineData(2, 11, 315)]
    public void A_clock_turns_step_by_step_and_rests_after_a_turn(float delay, float seconds, float angle)
    {
        var clock = new Node("clock").Add<Image>();
        clock.Node.Add<ClockDirection>().clock = clock;
        clock.Get<ClockDirection>()!.delay = delay;
        World.Current.Run((int)(seconds * 60));
        Assert.Equal(angle, clock.Node.LocalAngles.Z, 1);
    }

    /// <summary>Sparkles are white on a pattern that has no white of its own. A picture smaller than a tile has none.</summary>
    [Theory]
    [InlineData(150, true, true)]
    [InlineData(150, false, true)]
    [InlineData(60, true, false)]
    public void Tiles_of_a_drifting_pattern_light_up(int size, bool down, bool sparkles)
    {
        var picture = new Node("pattern", new Node("canvas").Add<Canvas>().Node).Add<TexturePicture>();
        picture.Texture = Bundle.BuiltIn.Load<Texture>("icon_star");
        picture.Material = Bundle.BuiltIn.Load<Material>("Twinkle");
        picture.Node.Box.Size = new Vector2(size);
        picture.Node.Add<TwinkleBackground>().down = down;

        using var bitmap = new SKBitmap(750, 1625);
        using var canvas = new SKCanvas(bitmap);
        // A sparkle is brief and one drawing may miss it, so eight drawings, 70 steps apart, are
        // taken together.
        var seen = false;
        for (var second = 0; second < 8; second++)
        {
            World.Current.Run(70);
            canvas.Clear();
            new Renderer().Draw(World.Current, canvas, SKRect.Create(750, 1625));
            seen |= bitmap.Pixels.Any(static pixel => pixel is { Red: > 240, Green: > 240, Blue: > 240 });
        }
        Assert.Equal(sparkles, seen);
    }

    [Fact]
    public void A_flight_along_a_curve_ends_once_where_it_leads()
    {
        var flight = new Node("flight").Add<UIBezierCurve>();
        (flight.BezierPosition_1, flight.BezierPosition_3, flight.MoveDuration) = (new(0, 9, 0), new(30, 0, 0), 0.5f);
        var ends = 0;
        flight.SetEndCallBackFunc(() => ends++, 0.9f);
        for (var round = 1; round <= 2; round++)
        {
            flight.Play(Curve.Linear);
            World.Current.Run(15);
            // After 15 of 30 steps, a cubic curve whose first three points have X 0 has come to 30
            // * 0.5 * 0.5 * 0.5 = 3.75. The second round must give the same, so Play has to begin
            // at the start again, and the callback must still be in place.
            Assert.Equal(3.75f, flight.Node.Position.X, 0.1f);
            World.Current.Run(30);
            Assert.Equal((round, 30f), (ends, flight.Node.Position.X));
        }
    }

    [Fact]
    public void Decoration_that_nobody_sees_rests()
    {
        var figure = new Node("ring", new Node("canvas").Add<Canvas>().Node).Add<Figure>();
        (figure.StartMotion, figure.PausesOffScreen) = ("tap", true);
        figure.Data = Bundle.BuiltIn.Load<FigureData>("guide_hand");
        using var bitmap = new SKBitmap(150, 325);
        using var canvas = new SKCanvas(bitmap);
        // The third place brings the figure back into view and checks that it wakes up after its
        // rest.
        foreach (var (place, moves) in (ReadOnlySpan<(float, bool)>)[(0, true), (5000, false), (100, true)])
        {
            figure.Node.LocalPosition = new Vector3(0, place, 0);
            // Drawing comes before the step because it is what tells the figure whether it was
            // seen.
            new Renderer().Draw(World.Current, canvas, SKRect.Create(150, 325));
            var before = figure.State.Playing(0)!.Time;
            World.Current.Step();
            Assert.Equal(moves, figure.State.Playing(0)!.Time != before);
        }
    }

    /// <summary>
    /// The label sits in a frame of its own because the coin test reads the bump of an arriving
    /// coin from the label's parent.
    /// </summary>
    private static Label MakeNumber(Node parent) => new Node("text", new Node("frame", parent)).Add<Label>();
}
