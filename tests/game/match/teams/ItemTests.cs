/*
 * Checks how special balls and bats change the figures of a match. Each test writes small JSON
 * tables with abilities and levels into its MatchTable, then drives the BallPlayManager that the
 * table holds and reads back gauge, weight and bonus values. The tables have to be filled before a
 * ball or bat is set, since the settings are looked up there.
 */
namespace LateInnings.Tests.Match;

public class ItemTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Fact]
    public void A_ball_with_two_abilities_has_the_slower_gauge_and_the_summed_weight()
    {
        table["BallBaseData"] = """
            {"BallBaseData":[
                {"Idx":1,"AbilityTypeA":1,"AbilityTypeALevel":3,"AbilityTypeC":1,"AbilityTypeCLevel":2},
                {"Idx":2,"AbilityTypeA":2,"AbilityTypeALevel":1,"AbilityTypeB":2,"AbilityTypeBLevel":2}]}
            """;
        table["BallAbilityBaseData"] = """{"BallAbilityBaseData":[{"Idx":1},{"Idx":2}]}""";
        table["BallAbilityLevelData"] = """
            {"BallAbilityLevelData":[
                {"Idx":1,"Level":3,"Effect1Id":1,"Effect1Value":3},{"Idx":1,"Level":2,"Effect1Id":1,"Effect1Value":2},
                {"Idx":2,"Level":1,"Effect1Id":2,"Effect1Value":300},{"Idx":2,"Level":2,"Effect1Id":2,"Effect1Value":200}]}
            """;

        // Ball 1 has type 1 twice, with values 3 and 2, and the smaller becomes the gauge. Ball 2
        // has type 2 twice, and 300 + 200 gives the weight of 500. Its gauge of 0 shows that a new
        // ball wipes out what the last one set.
        Manager.pitcherBallSetting(new BallInfo(1));
        Assert.Equal((2, 0), (Manager.pitcher_ball_gauge, Manager.pitcher_ball_heavy));
        Manager.pitcherBallSetting(new BallInfo(2));
        Assert.Equal((0, 500), (Manager.pitcher_ball_gauge, Manager.pitcher_ball_heavy));
    }

    [Fact]
    public void A_bat_helps_until_the_next_batter()
    {
        table["BatBaseData"] = """
            {"BatBaseData":[{"Idx":5,"AbilityTypeA":5,"AbilityTypeALevel":2,"AbilityTypeB":7,"AbilityTypeBLevel":3,
                "AbilityTypeC":2,"AbilityTypeCLevel":6}]}
            """;
        table["BatAbilityBaseData"] = """{"BatAbilityBaseData":[{"Idx":2},{"Idx":5},{"Idx":7}]}""";
        Manager.batter.sign = -1;

        Manager.batSetting(new BatInfo(5));

        Assert.Equal([3.4f, 1.6f, 0], new float[] { 24, 27, 30 }.Select(Manager.addLaunchAngle));
        // With the batter's sign at -1 the pull side is negative: -24 earns nothing, -25 earns 3.
        Assert.Equal([0, 3], new float[] { -24, -25 }.Select(Manager.addPullHit));
        Assert.Equal(
            (300, 0, 1f), (Manager.addContactUpValue_byBat(), Manager.addPowerUpValue_byBat(), Manager.sweetSpotValue()));
        // The angle of -30 lies beyond the -25 that was rewarded above, so a 0 here means that the
        // bat's effect is really gone.
        Manager.batInit();
        Assert.Equal((0, 0), (Manager.GetMyBatTotalLevel(), Manager.addPullHit(-30)));
    }

    /// <summary>
    /// The score gap of 5 still allows a bat and 6 doesn't. The fly-out state is set in all rows,
    /// so it takes bJUJAK as well to keep the bot from using one.
    /// </summary>
    [Theory]
    [InlineData(BotBatUse.Always, 5, false, 700)]
    [InlineData(BotBatUse.Often, 0, false, 350)]
    [InlineData(BotBatUse.Always, 6, false, 0)]
    [InlineData(BotBatUse.Always, 0, true, 0)]
    public void A_bot_takes_a_bat_when_it_may_still_matter(BotBatUse use, int gap, bool outIsDue, int expected)
    {
        Manager.bMyTurn = false;
        Manager.botBatUseType = use;
        Manager.nGameScore[1] = gap;
        Mode.bJUJAK = outIsDue;
        Manager.jjspecificState = BallPlayManager.JJ_SpecificState.JJ_Must_Fly_Out;
        MyMath.Source.Seed(7);

        var taken = Enumerable.Range(0, 1000).Count(_ =>
        {
            Manager.batBotInit();
            return Manager.bot_bat_use;
        });
        // A tenth either way is allowed, so 700 means 630 to 770, while an expected 0 leaves no
        // room at all.
        Assert.InRange(taken, expected * 0.9, expected * 1.1);
    }
}
