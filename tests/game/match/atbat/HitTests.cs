/*
 * Checks the numbers that turn a swing into a hit: power, angle, direction, bat size and the
 * reading of rating tables. The tests set the fields of Batter, Field and Pitcher by hand and call
 * one step of the calculation. No pitch is thrown, so the values a real swing would leave behind
 * have to be set first.
 */
namespace LateInnings.Tests.Match;

public class HitTests
{
    private readonly Mound mound = new(myTurn: true);

    private Batter Batter => mound.Batter;

    private Field Field => mound.Manager.field;

    /// <summary>
    /// The same gap of 50 gives 31 for PinPoint and 39 for Normal, so an easier place adds power.
    /// At a gap of 1400 the result for Bad stops at maxPowerLimit, 45.
    /// </summary>
    [Theory]
    [InlineData(650, 600, ControlValue.PinPoint, 31)]
    [InlineData(650, 600, ControlValue.Normal, 39)]
    [InlineData(100, 900, ControlValue.PinPoint, 25)]
    [InlineData(1500, 100, ControlValue.PinPoint, 40)]
    [InlineData(1500, 100, ControlValue.Bad, 45)] // no more than he can
    public void Power_follows_the_gap_between_batter_and_pitch(int power, int pitch, ControlValue control, float expected)
    {
        (Batter.bPower, Batter.maxPowerLimit, mound.Pitcher.pGuwee) = (power, 45, pitch);
        Batter.setBattingValue(control);
        Assert.Equal(expected, Batter.maxPower, 0.01f);
    }

    [Theory]
    [InlineData(50, 50)]
    [InlineData(100, 80)]
    [InlineData(130, 89)]
    [InlineData(-60, -40)]
    [InlineData(-80, -45)]
    public void No_ball_goes_straight_up_or_down(float drawn, float angle)
    {
        (Batter.battingOffsetY, Batter.high_fly_offsetY, Batter.high_fly_angle) = (20, 18, drawn);
        // The power starts below 20 so that the last line can tell whether a steep ball was given
        // more. Angles of 80 and 89 raise it to at least 20, while 50 and the downward ones don't.
        Field.ballPower = 18;
        Assert.Equal(angle, Batter.getAngleZ(), 0.01f);
        Assert.Equal(angle > 60, Field.ballPower >= 20);
    }

    /// <summary>
    /// Row n holds 10 times n. A rating of 437 falls between rows 4 and 5, and 40 plus 0.37 of the
    /// 10 between them is cut to 43. With two rows the same rating gets the last one, 20.
    /// </summary>
    [Theory]
    [InlineData(15, 50, 15)]
    [InlineData(15, 437, 43)]
    [InlineData(15, 1570, 150)]
    [InlineData(2, 437, 20)] // a table that came too short
    public void A_rating_lies_between_two_rows_of_its_table(int rows, int rating, int value)
    {
        int[] table = [.. Enumerable.Range(1, rows).Select(static row => row * 10)];
        Assert.Equal(value, new RatingPlace<int>(table, rating)[static row => row]);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Early_swings_pull_the_ball_and_late_ones_push_it(int side)
    {
        Batter.sign = side;
        Batter.setDirection();
        float Mean(BattingTiming timing)
        {
            Batter.timing = timing;
            // Single directions vary, so 500 are averaged. Multiplying by the side makes pulling
            // positive for batters on both sides.
            return Enumerable.Range(0, 500).Average(_ => Batter.getBatterBasicDirection()) * side;
        }

        Assert.True(Mean(BattingTiming.EARLY) > 10);
        Assert.True(Mean(BattingTiming.LATE) < -10);
    }

    /// <summary>
    /// At power 33 three catchers don't matter, while at 30 a single one spoils the hit. A
    /// direction of 46 is just past the foul line at 45.
    /// </summary>
    [Theory]
    [InlineData(33, 20, 0, 3, true)]
    [InlineData(30, 20, 0, 0, true)]
    [InlineData(30, 20, 0, 1, false)] // somebody will catch it
    [InlineData(33, 20, 46, 0, false)] // foul
    public void A_hard_ball_that_falls_in_is_well_hit(float power, float angle, float direction, int catchers, bool isGood)
    {
        (Field.ballPower, Field.normalflyCatchCount) = (power, catchers);
        (Field.ball.firstAngleZ, Field.ball.firstAngle) = (angle, direction);
        Assert.Equal(isGood, Batter.checkHitGood());
    }

    /// <summary>
    /// Each tenth of size moves contact and strength by 2 in opposite directions, so half a bat
    /// gives 90 and 110. Power batting shifts them by 20 at full size.
    /// </summary>
    [Theory]
    [InlineData(1, false, 100, 100)]
    [InlineData(0.5f, false, 90, 110)]
    [InlineData(1.1f, false, 102, 98)]
    [InlineData(0.9f, false, 98, 102)]
    [InlineData(1, true, 80, 120)]
    public void A_smaller_bat_hits_harder(float size, bool power, int contact, int strength)
    {
        (Batter.battingSizeRate, Batter.bPowerBatting) = (size, power);
        Batter.setBatRealSize();
        Assert.Equal((contact, strength), (Batter.lastContactBonus, Batter.lastPowerBonus));
    }
}
