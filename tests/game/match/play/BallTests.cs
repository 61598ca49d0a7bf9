/*
 * Follows a batted ball from launch to landing, fence or standstill and compares it with what was
 * foreseen at the hit. Each test builds a Ballpark, calls Hit, runs the match with Until up to
 * some event and then reads the ball's flags and position. The foreseen values are filled in by
 * the time Hit returns, so a test may read or overwrite them before the ball moves on.
 */
namespace LateInnings.Tests.Match.Play;

public class BallTests
{
    /// <summary>
    /// Field units in a foot. A distance of 3926 units, for example, is 3926 / 9.6, or about 409
    /// feet.
    /// </summary>
    private const float Foot = 9.6f;

    [Theory]
    [MemberData(nameof(ParkTests.Stadiums), MemberType = typeof(ParkTests))]
    public void A_ball_lands_where_and_when_it_was_foreseen(int stadium)
    {
        // With calm off the stadium's own conditions apply, so the forecast has to take them into
        // account too.
        var park = new Ballpark(stadium, calm: false);
        foreach (var (power, angleZ, angle) in ((float, float, float)[])[(24, 35, 20), (30, 15, -30), (33, 25, 3), (20, -12, 5)])
        {
            park.Hit(power, angleZ, angle);
            park.Until(() => park.Ball.bBound);
            Assert.InRange(park.Ball.curTime - park.Ball.firstBoundTime, -0.03, 0.05);
            // The tolerances are in field units: 70 is about 7 feet and 120 is 12.5 feet.
            Assert.InRange(park.Ball.nBallX - park.Ball.nFirstBoundX, -70, 70);
            Assert.InRange(park.Ball.nBallY - park.Ball.nFirstBoundY, -120, 120);
            Assert.Equal((true, false), (park.Ball.bFairBall, park.Ball.bFoulCall));
        }
    }

    [Fact]
    public void A_full_hit_carries_four_hundred_feet()
    {
        var park = new Ballpark();
        park.Hit(36.5f, 35, 0);
        // Precision 0 rounds to whole feet, so about 408.5 to 409.5 passes.
        Assert.Equal(409, park.Ball.firstBoundDistance / Foot, 0);
        Assert.Equal((true, true), (park.Ball.bHomeRunGuess, park.Ball.bFairBallGuess));
    }

    [Theory]
    [InlineData(-60, -1400)]
    [InlineData(-50, -1200)]
    [InlineData(-35, -1000)]
    [InlineData(-20, -800)]
    public void A_ball_hit_into_the_ground_comes_down_faster(float angleZ, float gravity)
    {
        var park = new Ballpark();
        park.Hit(20, angleZ, 5);
        // Has to be read before the ball moves on, since the bounce takes about a quarter of the
        // speed: 72 to 75 percent is left.
        var before = park.Ball.speed;
        park.Until(() => park.Ball.bBound);
        Assert.Equal(gravity, park.Ball.curGravityAccel);
        Assert.InRange(park.Ball.speed / before, 0.72, 0.75);
    }

    [Fact]
    public void A_grounder_rolls_out_and_stops_once()
    {
        var park = new Ballpark();
        park.Hit(15, -15, 0);
        park.Until(() => park.Ball.bBallStop);
        var place = park.Ball.nBallY;
        // Time runs on after the stop to show that the ball neither creeps nor bounces again;
        // place and height are compared exactly.
        World.Current.Run(30);
        Assert.Equal((place, 0f, true), (park.Ball.nBallY, park.Ball.nBallZ, park.Ball.bFairBall));
    }

    /// <summary>
    /// The lines lie at 45 degrees to either side: 44 and -43 are fair, 50 and -46 foul. A foul
    /// also adds a strike, counted from zero because each row has a park of its own.
    /// </summary>
    [Theory]
    [InlineData(30, 30, 50, true)]
    [InlineData(30, 30, -46, true)]
    [InlineData(30, 30, 44, false)]
    [InlineData(15, -30, -43, false)]
    public void The_foul_lines_decide(float power, float angleZ, float angle, bool isFoul)
    {
        var park = new Ballpark();
        park.Hit(power, angleZ, angle);
        park.Until(() => park.Ball.bBound);
        Assert.Equal((isFoul, !isFoul), (park.Ball.bFoulCall, park.Ball.bFairBall));
        Assert.Equal(isFoul ? 1 : 0, park.Manager.nStrikeCount);
    }

    [Theory]
    [MemberData(nameof(ParkTests.Stadiums), MemberType = typeof(ParkTests))]
    public void Every_stadium_has_home_runs_and_balls_off_the_fence(int stadium)
    {
        var park = new Ballpark(stadium);
        foreach (var angle in (float[])[-42, -20, 1, 15, 43])
        {
            // The park is reused, so each hit must clear what the last one left: the flat ball
            // below may not inherit this home run call.
            park.Hit(45, 38, angle);
            park.Until(() => park.Ball.step == BallStep.BALL_DEAD_STATE);
            Assert.Equal((true, false), (park.Ball.bHomeRunCall, park.Ball.bFenceCol));

            // Too flat to clear the fence.
            park.Hit(45, 12, angle);
            park.Until(() => park.Ball.bFenceCol);
            Assert.InRange(park.Ball.speed, 100, 150);
            park.Until(() => park.Ball.bBallStop);
            Assert.Equal((true, false), (park.Ball.bFairBall, park.Ball.bHomeRunCall));
            // False means the spot is inside the fence, so the ball came to rest on the field.
            Assert.False(park.Park.fenceEquation(park.Ball.screenX, park.Ball.screenY, false, false));
        }

        // One home run for each of the five angles; the balls off the fence add none.
        Assert.Equal(5, park.Manager.nHomerunCount[0]);
    }

    [Fact]
    public void What_was_called_at_the_fence_stands()
    {
        var park = new Ballpark();
        park.Hit(40, 20, 20);
        // Lifted so that it meets the fence before the ground. At 20 degrees it would be fair, so
        // the foul call can only come from the changed guess, and the later bounce must not
        // overturn it.
        park.Ball.nBallZ = 500;
        park.Ball.bFairBallGuess = false;
        park.Until(() => park.Ball.bFenceCol);
        Assert.True(park.Ball.bFoulCall);
        park.Until(() => park.Ball.bBound);
        Assert.False(park.Ball.bFairBall);
    }

    [Theory]
    [InlineData(44, false)]
    [InlineData(46, true)]
    public void Fair_is_what_everybody_ran_by(float angle, bool isFair)
    {
        var park = new Ballpark();
        park.Hit(30, 20, angle);
        // Set after Hit, which makes its own guess. Here 44 degrees is declared foul and 46 fair,
        // the reverse of what the lines say, and the call must follow the guess.
        park.Ball.bFairBallGuess = isFair;
        park.Until(() => park.Ball.bBound);
        Assert.Equal((!isFair, isFair), (park.Ball.bFoulCall, park.Ball.bFairBall));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(-60)]
    public void A_foul_grounder_comes_back_from_the_side_wall(float angle)
    {
        var park = new Ballpark();
        park.Hit(40, -5, angle);
        park.Until(() => park.Ball.bSideFenceCol);
        Assert.InRange(park.Ball.firstAngle, -180, 180);
        // The count is read after the rebound, so the wall must not have added a second strike.
        Assert.Equal((true, 1), (park.Ball.bFoulCall, park.Manager.nStrikeCount));
        Assert.InRange(park.Ball.speed, 200, 500);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(30)]
    public void The_fence_is_found_in_any_direction(float angle)
    {
        var park = new Ballpark();
        park.Hit(40, 35, angle);
        var place = park.Ball.getFencePosition();
        // The sum is finite only if both coordinates are, so one check catches infinity and NaN in
        // either.
        Assert.True(float.IsFinite(place.X + place.Y));
        Assert.InRange(place.Length() / Foot, 200, 600);
    }
}
