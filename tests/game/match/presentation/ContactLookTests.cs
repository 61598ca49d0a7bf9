/*
 * Swings at nine places of the strike zone for each body and side and checks that the drawn bat
 * meets the drawn ball there. The place is written to the pitcher's predicted arrival,
 * getBatPosition works out the batter's step from it, and the swing is then frozen to be measured.
 */
using System.Numerics;

namespace LateInnings.Tests.Match;

public sealed class ContactLookTests
{
    [Theory]
    [InlineData(PlayerBody.Normal, 1)]
    [InlineData(PlayerBody.Fat, -1)]
    [InlineData(PlayerBody.Thin, 1)]
    [InlineData(PlayerBody.Small, -1)]
    public void The_bat_is_on_the_ball_all_over_the_zone(PlayerBody body, int side)
    {
        var mound = new Mound(myTurn: true);
        var (batter, zone) = (mound.Batter, mound.Manager.battingview.zoneUI.Node);
        (batter.bodyType, batter.sign) = (body, side);
        Dresser.Batter(batter.anim, body, 1, 7, Uniform.Of(mound.Manager, isBatting: true));
        // Misses are gathered instead of asserted one by one, so that a failure lists each bad
        // place together with the step that led to it.
        var misses = new List<string>();
        foreach (var place in from x in new[] { -75, 0, 75 } from y in new[] { -100, 0, 100 } select new Vector2(x, y))
        {
            // Back to the waiting pose first, or the step made for the former place would be
            // carried into this one.
            batter.animInit();
            batter.waitAnim();
            (mound.Pitcher.preArriveX, mound.Pitcher.preArriveY) = (place.X, place.Y);
            batter.getBatPosition();
            batter.onTimingSwingAnim();
            // Stopping the routines keeps the swing from running on, and the few steps after it
            // let the pose reach the nodes.
            batter.StopRoutines();
            World.Current.Run(3);

            var bat = batter.anim.PlaceOf("bat")!.Value.AsVector2();
            // The bat may be up to 20 off, whereas the ball image below has to be exactly on the
            // place.
            if (Vector2.Distance(bat, zone.Position.AsVector2() + place) > 20)
                misses.Add($"{place}: {bat - zone.Position.AsVector2():0} after a step to {batter.anim.Node.LocalPosition:0}");
            Assert.Equal(zone.Position.AsVector2() + place, batter.ballImage.Node.Position.AsVector2());
        }

        Assert.True(misses.Count == 0, string.Join('\n', misses));
    }
}
