/*
 * Checks how throws are planned and flown, and the decisions that fielders base on them. The
 * helper Throw hits a ball, places a fielder on the base with index 0, plans the flight with
 * setThrowingVector and starts it with setBallThrow. The tests then compare the ball with the
 * plan, which is held in throwingTime, angle and nBallDZ. The remaining tests ask Field directly,
 * with only the fields set that the answer depends on.
 */
using System.Numerics;

namespace LateInnings.Tests.Match.Play;

public class ThrowTests
{
    private readonly Ballpark park = new();

    private Field Field => park.Field;

    private FBall Ball => park.Ball;

    [Theory]
    [InlineData(610, 610, 1125, false)]
    [InlineData(-300, 900, 1000, false)]
    [InlineData(0, 1500, 1400, false)]
    [InlineData(100, 100, 900, true)]
    public void A_throw_arrives_at_a_glove_when_planned(float x, float y, float speed, bool isToss)
    {
        Throw(0, 0, x, y, speed, isToss);
        // The ball is followed for exactly the time that was planned, so a flight that is too slow
        // or too fast shows as a distance from the target.
        while (Ball.curTime < Ball.throwingTime)
            World.Current.Run(1);

        Assert.InRange(Vector2.Distance(new(Ball.nBallX, Ball.nBallY), new(x, y)), 0, 30);
        Assert.InRange(Ball.nBallZ, 0, 30);
    }

    /// <summary>
    /// With no distance to cover, both values must be plain zeros; in floating point a division of
    /// zero by zero would give NaN and spoil everything computed from it.
    /// </summary>
    [Fact]
    public void A_throw_to_where_the_ball_is_arrives_at_once()
    {
        Throw(500, 500, 500, 500, 1000, false);
        Assert.Equal((0f, 0f), (Ball.throwingTime, Ball.nBallDZ));
    }

    /// <summary>
    /// The fourth argument is a fixed part that remains when there is nothing to fly. For 600 at
    /// speed 1000 steady flight would take 0.6, with 0.3 added 0.9; the expected 0.93 includes the
    /// loss of speed. At speed 150 the ball dies before it has covered 100, and only the fixed 0.3
    /// is returned. Two decimals are compared.
    /// </summary>
    [Theory]
    [InlineData(0, 1125, 0.3)] // he stands on the base
    [InlineData(600, 1000, 0.93)]
    [InlineData(100, 150, 0.3)] // never gets there
    public void A_throw_slows_down_on_its_way(float away, float speed, float expected) =>
        Assert.Equal(expected, Field.getTimeLeftforThrow(3, away, 0, 0.3f, speed), 2);

    [Fact]
    public void A_bad_throw_goes_to_one_side_of_its_target()
    {
        Field.curThrowIndex = 5;
        Field.nTargetIndex = 0;
        // The error is drawn anew for each throw, so one try would prove little.
        for (var tries = 0; tries < 50; tries++)
        {
            Throw(-300, 1300, 610, 610, 1125, false, isWild: true);
            // Subtracting 90 turns an angle measured from the x axis into one measured from the y
            // axis, as Ball.angle is.
            var straight = MyMath.GetAtan_Degree(610 - 1300, 910) - 90;
            // From (-300, 1300) to (610, 610) it is 910 across and 690 down, about 1142 in all.
            // That length times the sine of the deviation is how far the ball passes beside the
            // target, on either side.
            var miss = 1142 * MathF.Abs(MathF.Sin((Ball.angle - straight) * MathF.PI / 180));
            Assert.InRange(miss, 49, 100);
            Assert.True(Field.errorType is FieldParm.ErrorType.WildThrow or FieldParm.ErrorType.WildThrowUp);
        }
    }

    /// <summary>
    /// The runner towards the target is set in each row, so the two answers of -1 come from the
    /// pairing of thrower and target and not from a missing runner.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 50)] // short to second to first
    [InlineData(4, 3, -1)] // nobody forced home
    [InlineData(7, 1, -1)]
    public void Double_plays_are_named_by_their_first_throw(int thrower, int target, int code)
    {
        (Field.nFirstThrowIndex, Field.nTargetIndex) = (thrower, target);
        Field.run.bOnRunning[target] = true;
        Assert.Equal(code, Field.checkDoublePlayType(thrower));
    }

    /// <summary>
    /// With one runner on the way to the waiting fielder's base nothing changes and the answer is
    /// false. Once another runs for the base after it, the target moves from 1 to 2 and the answer
    /// is true.
    /// </summary>
    [Fact]
    public void A_waiting_tag_follows_the_lead_runner()
    {
        Field.nTargetIndex = 1;
        Field.run.bOnRunning[1] = true;
        Assert.False(Field.checkTagWaitEnd());
        Field.run.bOnRunning[2] = true;
        Assert.Equal((true, 2), (Field.checkTagWaitEnd(), Field.nTargetIndex));
    }

    /// <summary>
    /// The fifteen rows hold 100 to 1500. A rating of 50 gives 150, halfway between the first two
    /// rows, and 750 falls between the seventh and eighth. Below the curve the first row counts,
    /// and beyond it the last: 1550 and 99999 both give 1500.
    /// </summary>
    [Theory]
    [InlineData(0, 100)]
    [InlineData(50, 150)]
    [InlineData(750, 750)]
    [InlineData(1550, 1500)]
    [InlineData(99999, 1500)]
    public void Ratings_lie_between_the_rows_of_the_curve(int rating, int expected)
    {
        Field.statusValueThrowing =
            [.. Enumerable.Range(1, 15).Select(row => new StatusValueThrowing { ThrowingVelocity = row * 100 })];
        Assert.Equal(expected, Field.GetThrowingValue(rating)!.ThrowingVelocity);
        // Only the throwing rows were filled, and a curve without rows answers null.
        Assert.Null(Field.GetFielderValue(rating));
    }

    /// <summary>
    /// The ball must be in play and the receiver on his base before the throw is planned, and the
    /// plan must be complete before setBallThrow starts the flight.
    /// </summary>
    private void Throw(float x, float y, float toX, float toY, float speed, bool isToss, bool isWild = false)
    {
        park.Hit(20, 10, 0);
        (Field.fielder[2].bBaseCovering, Field.fielder[2].nCoveringIndex) = (true, 0);
        Field.bTossThrow = isToss;
        Field.setThrowingVector(x, y, 50, toX, toY, speed, 0, 0, isWild);
        Ball.setBallThrow();
    }
}
