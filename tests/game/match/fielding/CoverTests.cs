/*
 * Checks that bases are manned when a throw needs them, where the throw goes, and what happens
 * when it misses its man. The tests stop a play halfway with Until, look at or change the cover,
 * and often let it run on to the end. Bases count from 0 for first to 3 for home, and
 * getBaseCoverIndex answers with a fielder's index or -1 for nobody.
 */
namespace LateInnings.Tests.Match.Fielding;

public class CoverTests
{
    [Theory]
    [InlineData(20, -10, 15)]
    [InlineData(20, -10, -30)]
    [InlineData(32, 3, -22)]
    [InlineData(35, 50, -8)]
    [InlineData(25, 65, 22)]
    public void Every_base_has_its_own_man(float power, float angleZ, float angle)
    {
        var play = new Defense("111").Hit(power, angleZ, angle);
        play.Until(() => !play.Field.bBaseCoverd.Contains(false));
        // A man who covered two bases would shrink the distinct list to three, and a base without
        // one gives -1, which is not counted.
        Assert.Equal(4, Enumerable.Range(0, 4).Select(play.Field.getBaseCoverIndex).Distinct().Count(index => index >= 0));
    }

    [Fact]
    public void A_base_that_its_man_has_left_gets_one_before_the_throw()
    {
        var play = new Defense("100").Hit(20, -10, 15);
        play.Until(() => play.Field.nCatchIndex == 5);
        play[3].setBackupPosition(0, 0, true);
        // The man and the field both keep note of the cover, so both are cleared; otherwise second
        // base would still pass for manned.
        play[3].bBaseCovering = play.Field.bBaseCoverd[1] = play.Field.bBaseCovering[1] = false;
        play.Until(() => play.Ball.step == BallStep.BALL_THROW);
        var cover = play.Field.getBaseCoverIndex(play.Field.nTargetIndex);
        Assert.NotEqual(-1, cover);
        play.Until(() => play.Field.nCatchIndex == cover).Finish();
    }

    [Fact]
    public void A_throw_that_nobody_catches_is_run_down()
    {
        var play = new Defense().Hit(20, -10, 15);
        play.Until(() => play[2].actState == FielderAction._THROWING_CATCH);
        play[2].setNoCatchCollider(true);
        play.Finish();
        Assert.Equal(("5-2", "0 out, 0 in, 100"), (play.Hands, play.Result));
    }

    [Theory]
    [InlineData(800, "8-3-1")]
    [InlineData(850, "8-1")]
    public void Only_strong_arms_reach_the_plate_from_deep(int rating, string hands) =>
        Assert.Equal(hands, new Defense("001", rating).Hit(30, 50, -22).Finish().Hands);

    /// <summary>
    /// The target is a base: in the last of the ninth with nobody out the throw goes home (3),
    /// while with one out and a man on first it goes to second (1) to start two.
    /// </summary>
    [Theory]
    [InlineData("001", 8, false, 0, 0)]
    [InlineData("001", 9, true, 0, 0)]
    [InlineData("001", 9, false, 0, 3)]
    [InlineData("001", 9, false, 2, 0)] // the batter is enough
    [InlineData("101", 9, false, 1, 1)] // two of them are too
    public void The_winning_run_matters_more_than_the_batter(string onBase, int inning, bool isTop, int outs, int target)
    {
        var play = new Defense(onBase);
        (play.Manager.nInningCount, play.Manager.bTopInning, play.Manager.nOutCount) = (inning, isTop, outs);
        play.Hit(25, -10, 15).Until(() => play.Ball.step == BallStep.BALL_THROW);
        Assert.Equal(target, play.Field.nTargetIndex);
    }

    [Fact]
    public void Who_holds_the_ball_makes_room_for_the_runner_on_his_base()
    {
        var play = new Defense("100");
        play[1].vsFielderRange = 99; // the runner wins
        play.Steal(0).Until(() => play[5].bBaseLeave);
        Assert.Equal("0 out, 0 in, 010", play.Finish().Result);
    }
}
