/*
 * Pins the exact results of the number helpers, including the edges where rounding, a missing root
 * or a division by zero would matter.
 */
namespace LateInnings.Tests.Match;

public class MyMathTests
{
    [Fact]
    public void Numbers_come_out_as_both_players_expect_them()
    {
        // The 5 lands halfway between the two numbers, whichever comes first. Halfway from 100 to
        // 105 is 102.5, which is cut to 102.
        Assert.Equal([150, 150, 102], [
            MyMath.GetAddRemainderValue(100, 200, 5), MyMath.GetAddRemainderValue(200, 100, 5),
            MyMath.GetAddRemainderValue(100, 105, 5),
        ]);
        // Two equal x values give 99999 instead of a division by zero. x² + 1 has no real root and
        // gives 0, while x² - x - 6 below gives its larger root, 3.
        Assert.Equal(
            (99999f, 0f, 0f), (MyMath.getSlope(3, 3, 0, 7), MyMath.getSlope(0, 4, 2, 2), MyMath.getEquation(1, 0, 1, true)));
        // Halves go to the even neighbour: 12.5 hundredths become 12, and 37.5 become 38.
        Assert.Equal((0.12f, 0.38f, 3f), (MyMath.Round2(0.125f), MyMath.Round2(0.375f), MyMath.getEquation(1, -1, -6, true)));
        // Sines come as whole thousandths, and 30 degrees gives 499, not 500.
        Assert.Equal((499, 500, 0, 1000), (MyMath.SINAll(30), MyMath.COSAll(60), MyMath.SINAll(180), MyMath.SINAll(90)));
        // The root is rounded down: 8² is 64, so 63 gives 7.
        Assert.Equal((7, 65535, 6), (MyMath.mathiSqrt(63), MyMath.mathiSqrt(uint.MaxValue), MyMath.Factorial(3)));
        Assert.Equal((0.25f, -0.13f, float.PositiveInfinity),
            (Util.DecimalRound(0.2451f, 2), Util.DecimalRound(-0.13001f, 2), Util.DecimalRound(float.PositiveInfinity, 2)));
    }
}
