/*
 * Checks the steps between bat and flight: the limits on power, the lift a bat gives and the
 * spread of directions. Each test sets field, ball or batter values by hand and calls just the
 * steps concerned.
 */
namespace LateInnings.Tests.Match.Play;

public class LaunchTests
{
    /// <summary>
    /// xUnit creates the class anew for each row, so no row sees another's park.
    /// </summary>
    private readonly Ballpark park = new();

    private Field Field => park.Field;

    [Theory]
    [InlineData(5, 20, 12, 14, false)]
    [InlineData(5, 40, 15, 18, false)]
    [InlineData(14, 60, 15, 18, true)] // a pop-up, on which those nearby react at once
    [InlineData(25, 60, 25, 25, false)]
    [InlineData(35, -45, 30, 30, false)]
    [InlineData(35, -40, 35, 35, false)]
    public void Powers_keep_within_what_a_ball_can_do(float power, float angleZ, float weakest, float strongest, bool isPopUp)
    {
        (Field.ballPower, park.Ball.angleZ) = (power, angleZ);
        Field.setAdjustHitType();
        // Weak balls are raised and steep drives cut: 5 at 20 degrees becomes 12 to 14, and 35 at
        // -45 becomes 30, while at -40 it stays 35.
        Field.setPowerLimit();
        Assert.InRange(Field.ballPower, weakest, strongest);
        Assert.Equal(isPopUp, Field.fielder[4].FIELD_DELAY == 0.05f);
    }

    [Theory]
    [InlineData(20, 1, 21.7, -880)]
    [InlineData(28, 2, 29.6, -880)]
    [InlineData(31, 3, 31, -880)]
    [InlineData(9, 0, 9, -800)]
    [InlineData(9, 1, 10.7, -880)] // it flies as it leaves the bat
    public void A_bat_lifts_flat_balls(float angleZ, int level, float expected, float gravity)
    {
        (Field.ballPower, park.Ball.angleZ, park.Ball.angle, park.Manager.launchAngleLevel) = (25, angleZ, 0, level);
        // Must precede Launch, which fixes first angle and gravity: 9 degrees lifted to 10.7 gets
        // -880, unlifted -800.
        Field.setBatEffect();
        Field.Launch();
        Assert.Equal((expected, gravity), (park.Ball.firstAngleZ, park.Ball.curGravityAccel));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void After_three_fouls_a_batter_finds_the_field(int fouls, bool isWild)
    {
        var batter = park.Manager.batter;
        (batter.sign, batter.timing, Field.curBatterFoulNum) = (1, BattingTiming.VERY_LATE, fouls);
        batter.setDirection();
        // Directions vary, hence 300 draws; after three fouls none may pass 40 degrees.
        Assert.Equal(isWild, Enumerable.Range(0, 300).Any(_ => MathF.Abs(Field.getBallDirection()) > 40));
    }
}
