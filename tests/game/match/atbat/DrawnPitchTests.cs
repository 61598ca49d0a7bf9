/*
 * Checks that the ball on the screen comes down where the umpire's numbers say it does. It starts
 * a flight directly on PitchOrigin, without a pitcher's wind-up, stops it at two depths as z
 * falls, and compares the camera's screen position with the judged place.
 */
using System.Numerics;

namespace LateInnings.Tests.Match;

public sealed class DrawnPitchTests
{
    [Theory]
    [InlineData(1, 80, 100)]
    [InlineData(1, -80, -100)]
    [InlineData(-1, 80, -100)]
    [InlineData(-1, -80, 100)]
    public void The_ball_is_seen_and_arrives_on_its_mark(int side, float x, float y)
    {
        var match = new MatchTable().Manager;
        World.Current.Run(1);
        var (flight, camera) = (match.pitch.pitchOrigin, match.pitch._camera);
        match.batter.sign = side;
        (flight.pHandSign, flight.pBallSpeed, flight.INIT_BALL_GAB) = (1, 140, PitchOrigin.OVER_INIT_BALL_GAB_LONG);
        flight.setZone(x, y, Zone.STRIKE_ZONE_WIDTH, Zone.STRIKE_ZONE_HEIGHT);
        match.pitch.startPitch();
        MatchTable.RunUntil(() => flight.z < PitchOrigin.TUTO_GUIDE);
        var late = camera.ToScreen(flight.ball.Position).AsVector2();
        MatchTable.RunUntil(() => flight.z < PitchOrigin.ZONE_DISTANCE);

        var judged = new Vector2(flight.getArriveZoneX(Zone.STRIKE_ZONE_WIDTH), flight.getArriveZoneY(Zone.STRIKE_ZONE_HEIGHT));
        // The middle of the zone moves 100 across the screen with the batter's side. For side 1, a
        // judged place of (80, 100) belongs at (505, 720).
        var middle = new Vector2(side > 0 ? 425 : 325, 620);
        Assert.InRange(Vector2.Distance(camera.ToScreen(flight.ball.Position).AsVector2(), middle + judged), 0, 8);
        Assert.InRange(Vector2.Distance(late, middle + judged), 20, 190); // where the lesson stops it, it is near but not there
        // Being at the right place isn't enough: the sprite must be on, and the camera must
        // include the ball's layer.
        Assert.True(flight.ballObjSpr.IsVisible && (camera.Sees & flight.ball.Layer.Mask) != 0);
    }
}
