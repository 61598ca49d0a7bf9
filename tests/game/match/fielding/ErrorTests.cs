/*
 * Makes fielders drop balls, throw wild or get hit by a sliding runner, and checks what the batter
 * gains. The error flags are set on a fielder before Hit, so the outcome does not hang on chance.
 * Finish then plays on, and the tests compare bases, outs, hands and the error count.
 */
namespace LateInnings.Tests.Match.Fielding;

public class ErrorTests
{
    [Theory]
    [InlineData(5, 20, -10, 15, "100")]
    [InlineData(2, 20, -10, -30, "100")]
    [InlineData(7, 35, 65, 0, "010")]
    public void A_dropped_ball_is_picked_up_too_late(int index, float power, float angleZ, float angle, string onBase)
    {
        var play = new Defense();
        play[index].bCatchErrorFlag = true;
        play.Hit(power, angleZ, angle).Finish();
        // The error is counted at index 1, while the runs in Result are read from index 0, the
        // side at bat.
        Assert.Equal(($"0 out, 0 in, {onBase}", 1), (play.Result, play.Manager.nErrorCount[1]));
    }

    [Fact]
    public void A_fly_that_was_bound_to_be_foul_stays_so_when_it_is_dropped()
    {
        var play = new Defense("011");
        play.Manager.nOutCount = 2;
        // The ball leaves at angle -46; the first baseman is then moved near home and made to drop
        // it by hand, and neither bases nor outs may change.
        play.Hit(22, 62, -46);
        (play[2].posX, play[2].posY) = (play.Field.homeX, play.Field.homeY + 300);
        play[2].Run(play[2].setErrorEvent(false, true, false, true));
        play.Finish();
        Assert.Equal("2 out, 0 in, 011", play.Result);
    }

    [Theory]
    [InlineData(5, 15, "5-2-5")]
    [InlineData(4, 30, "4-2-5")]
    public void A_wild_throw_gives_the_batter_another_base(int index, float angle, string hands)
    {
        var play = new Defense();
        play[index].bThrowErrorFlag = true;
        play.Hit(20, -10, angle).Finish();
        Assert.Equal((hands, "0 out, 0 in, 010", 1), (play.Hands, play.Result, play.Manager.nErrorCount[1]));
        Assert.Equal("reached on an error", play.Manager.strBatterResult);
    }

    [Theory]
    [InlineData(0, "0-5-2", "2 out, 0 in, 000")]
    [InlineData(1, "0-5", "1 out, 0 in, 100")] // knocked down
    [InlineData(2, "0-5-2", "2 out, 0 in, 000")] // he jumps over the runner
    public void A_slide_into_the_pivot_may_save_the_batter(int roll, string hands, string result)
    {
        var play = new Defense("100");
        // The slot holds the outcome itself and not a mere yes: 1 knocks the pivot man down before
        // he can throw on.
        play.Run.getRunner(0)!.skillBuffer[SkillIndex.RunnerDoublePlayBreaker - SkillIndex.RunnerTheSteal] = (byte)roll;
        play.Hit(25, -10, 0).Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }
}
