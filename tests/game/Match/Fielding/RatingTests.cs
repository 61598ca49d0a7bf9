/*
 * Pins the numbers that turn player ratings into fielding times, speeds and duel results. The
 * methods under test are static and need no match, so each row is a plain table entry.
 */
namespace LateInnings.Tests.Match.Fielding;

public class RatingTests
{
    /// <summary>
    /// The steps are uneven: a throw gains 125 over the first 500 points, 437.5 over the next 500,
    /// and 375 over the last 2000.
    /// </summary>
    [Theory]
    [InlineData(0, 0.55f, 162.15f, 812.5f)]
    [InlineData(500, 0.45f, 178.9f, 937.5f)]
    [InlineData(1000, 0.35f, 237.7f, 1375f)]
    [InlineData(3000, 0.2f, 288.1f, 1750f)]
    public void Ratings_make_reactions_legs_and_arms(int rating, float delay, float speed, float throwSpeed)
    {
        Assert.Equal(delay, FieldingMechanism.getFieldDelay(rating), 2);
        Assert.Equal(speed, FieldingMechanism.getFieldSpeed(rating, rating), 1);
        Assert.Equal(throwSpeed, FieldingMechanism.getThrowSpeed(rating, false), 1);
    }

    /// <summary>
    /// The runner counts with his weight: 700 times 1.15 is 805 against 900. With a lead of 200
    /// either way the roll no longer matters, and the type becomes 1 for the fielder or 2 for the
    /// runner.
    /// </summary>
    [Theory]
    [InlineData(700, 1.15f, 900, 51, 0, true)]
    [InlineData(700, 1.15f, 900, 52, 0, false)]
    [InlineData(1000, 1, 1150, 67, 0, true)] // a lead of 150 is worth 15 of a hundred
    [InlineData(1000, 1, 1150, 68, 0, false)]
    [InlineData(1000, 1, 1200, 99, 1, true)]
    [InlineData(1200, 1, 1000, 0, 2, false)]
    public void A_duel_is_decided_by_a_roll_unless_one_is_far_better(
        float runner, float weight, float fielder, int roll, int type, bool isOut)
    {
        Assert.Equal(isOut, SkillParm.VsResult(runner, weight, fielder, 1, roll, 0));
        // VsResult leaves the type in a static member, so it is read after the call.
        Assert.Equal(type, SkillParm.VsResultType);
    }
}
