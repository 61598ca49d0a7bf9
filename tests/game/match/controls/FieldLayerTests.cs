/*
 * Checks the layers that lie over the field: the minimap with its markers, the umpires, the score
 * and the fade between two views. Begin opens the match, and the tests then set the state of
 * runners and layers directly instead of playing up to it. Marker finds the minimap's marker for a
 * runner, while Look draws the world into a small picture and Changed compares two of these.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Tests.Match;

public sealed class FieldLayerTests : ControlStand
{
    private static Ui_Field_Minimap Map => BallPlayManager.Hud.MiniMap;

    [Theory]
    [InlineData(1, true, -49, 49)]
    [InlineData(0, false, -49, 49)]
    [InlineData(0, true, -49, -49)]
    public void A_marker_half_way_between_two_bases_is_half_way_on_the_map(int to, bool isForward, float x, float y)
    {
        Begin(myTurn: true, 0);
        var (runner, park) = (Manager.field.run.getRunner(0)!, FieldInfoManager.GetInstance!);
        BallPlayManager.Hud.Field.RunnerMinimap(true);
        (Manager.playState, runner.Enabled, Manager.field.Enabled) = (PlayState.PLAY_FIELDING_VIEW, false, false);
        (runner.state, runner.destPos, runner.bMoveForward) = (RunState.MOVE, to, isForward);
        // The sign of y picks the other end of the way: second base for 49, home for -49. The
        // runner and the field are disabled above, so nothing moves him off the middle before the
        // map is read.
        runner.posX = (park.firstX + (y > 0 ? park.secondX : park.homeX)) / 2f;
        World.Current.Step();
        Assert.True(Vector3.Distance(new Vector3(x, y, 0), Marker(runner).LocalPosition - Map.basePos[0].LocalPosition) < 0.5f);
    }

    [Fact]
    public void The_batters_marker_comes_late_although_another_was_made_since()
    {
        Begin(myTurn: true, 0);
        var runner = Manager.field.run.getRunner(0)!;
        Map.DestroyAllMinimapRunner();
        Map.makeMinimapRunner(Manager, runner, 0, true);
        // Has to be fetched before the second marker is made: both belong to the same runner, and
        // Marker could then no longer tell which is the older.
        var first = Marker(runner);
        Map.makeMinimapRunner(Manager, runner, 0, true);
        Map.DestroyHitterRunner();
        Assert.False(first.IsOn);
        Wait(3.1f);
        Assert.True(first.IsOn);
    }

    [Fact]
    public void An_umpire_covers_the_minimap_until_it_offers_something_and_never_brings_it_back_over_a_show()
    {
        Begin(myTurn: true, 0);
        var (field, umpires) = (BallPlayManager.Hud.Field, BallPlayManager.Hud.Emoji);
        umpires.Node.IsOn = true;
        field.RunnerMinimap(true);
        umpires.SetRefreeOn(1, false);
        Wait(0.2f);
        Assert.False(Map.Node.IsOn);
        field.Minimap_ButtonActive(1, static () => { }, false);
        Wait(0.1f);
        Assert.Equal((true, true), (Map.Node.IsOn, Map.ControlButtonOn()));

        field.RunnerMinimap(true);
        umpires.SetRefreeOn(1, true);
        // The map is switched off while the umpire covers it. When his call is over within the
        // next two seconds, he must not switch it on again.
        field.RunnerMinimap(false);
        Wait(2);
        Assert.False(Map.Node.IsOn);
    }

    [Fact]
    public void An_umpire_steps_aside_when_the_score_comes_during_his_call()
    {
        Begin(myTurn: true, 0);
        var (hud, umpire) = (BallPlayManager.Hud, BallPlayManager.Hud.Emoji.refree[2].Node);
        hud.Emoji.Node.IsOn = true;
        hud.Emoji.SetRefreeOn(0, true);
        Wait(0.5f);
        var place = umpire.LocalPosition.Y;
        hud.showScore(BallPlayManager.GetInstance!);
        Wait(0.5f);
        Assert.True(umpire.IsActive);
        Assert.InRange(umpire.LocalPosition.Y, place - 250, place - 200);
    }

    [Fact]
    public void A_change_of_view_begins_with_all_that_was_seen_and_ends_without_it()
    {
        Begin(myTurn: true);
        var hud = BallPlayManager.Hud;
        Control.Node.IsOn = false;
        var before = Look();
        hud.crossFade.SetChangeView(0);
        // With the cameras off, whatever still looks as before can only come from the fade. So at
        // first at most a tenth of the pixels may differ, and after it at least half of them must.
        foreach (var camera in World.Current.FindAll<Camera>())
            camera.Enabled = false;
        Assert.InRange(Changed(before, Look()), 0, 0.1);
        Wait(0.7f);
        Assert.InRange(Changed(before, Look()), 0.5, 1);
        Assert.False(hud.crossFade.changeView.Node.IsOn);
    }

    private static Node Marker(Runner runner) =>
        Map.runners.FindAll<Minimap_Runner_P>().First(marker => marker.runner == runner).Node;

    /// <summary>The share of the pixels that are clearly others.</summary>
    private static double Changed(SKColor[] before, SKColor[] after) =>
        before.Zip(after).Average(static pair => Math.Abs(pair.First.Green - pair.Second.Green) > 40 ? 1 : 0);

    /// <summary>
    /// Draws onto black, so that places no camera fills are the same in each picture. The size is
    /// fixed because Changed pairs the pixels by their index.
    /// </summary>
    private static SKColor[] Look()
    {
        using var picture = new SKBitmap(150, 325);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Black);
        new Renderer().Draw(World.Current, canvas, SKRect.Create(150, 325));
        return picture.Pixels;
    }
}
