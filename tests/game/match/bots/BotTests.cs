/*
 * Checks how the manager makes up a bot, how that bot answers a pitch, and how recorded patterns
 * and server balance data are taken in or refused. Random choices are judged over many draws, by
 * what turns up at all or by percentages with a margin. Mode, pvpmanager.Instance and
 * BattingMechanism are static, so their values lie outside the table that each test gets anew.
 */
namespace LateInnings.Tests.Match;

public class BotTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Theory]
    [InlineData(1, false, false, false)]
    [InlineData(2, true, false, false)]
    [InlineData(3, true, true, false)]
    [InlineData(4, true, true, true)]
    public void Bots_learn_from_stadium_to_stadium(int stadium, bool runs, bool changesBats, bool bunts)
    {
        Mode.CurrentStadium = stadium;
        var (ran, changed, bunted, mostBats) = (false, false, false, 0);
        // makeBot draws at random, so one bot without a trait proves nothing. Over 500 bots, a
        // trait that the stadium allows should turn up at least once.
        for (var match = 0; match < 500; match++)
        {
            Manager.makeBot();
            ran |= Manager.botRunnerType != BotRunner.Never || Manager.botOneMoreBaseType != BotOneMoreBase.Never;
            changed |= Manager.botBatUseType != BotBatUse.Never;
            bunted |= Manager.botBuntType != BotBunt.Never;
            mostBats = Math.Max(mostBats, Manager.botBatList.Count);
        }

        Assert.Equal((runs, changesBats, bunts), (ran, changed, bunted));
        // Where bats are never changed the range closes to exactly 0. Elsewhere the longest list
        // must hold 1 to 4 bats.
        Assert.InRange(mostBats, changesBats ? 1 : 0, changesBats ? 4 : 0);
    }

    [Theory]
    [InlineData(ControlValue.PinPoint, true, 20, 30)]
    [InlineData(ControlValue.BoarderLine, true, 25, 20)]
    [InlineData(ControlValue.Miss, true, 10, 3)]
    [InlineData(ControlValue.PinPoint, false, 0, 0)]
    public void Bots_take_and_miss_by_how_good_the_pitch_is(ControlValue control, bool strike, int taken, int missed)
    {
        Manager.botBattingApproch = BotBattingAproch.FirstBallHitter;
        Manager.pitcher.controlValue = control;
        var answers = Enumerable.Range(0, 10000).Select(_ => Manager.botDecideSwing(strike)).ToLookup(answer => answer);

        // Dividing 10000 answers by 100 gives percent: 2000 answers of 1 are 20. The margin of 2
        // points is about five standard deviations there, so chance alone hardly fails it.
        Assert.InRange(answers[1].Count() / 100f, taken - 2, taken + 2);
        Assert.InRange(answers[2].Count() / 100f, missed - 2, missed + 2);
    }

    [Fact]
    public void A_recorded_player_waits_before_he_swings()
    {
        Manager.botBattingApproch = BotBattingAproch.UserPattern;
        Manager.userbot_approach_count = 2;
        (Manager.pitcher.controlValue, Manager.nBallCount) = (ControlValue.Bad, 1);
        // At one ball, below the approach count of 2, a ball is still answered with 1 and only a
        // strike with 3. Once the count reaches 2, a ball gets 3 as well.
        Assert.Equal((3, 1), (Manager.botDecideSwing(true), Manager.botDecideSwing(false)));
        Manager.nBallCount = 2;
        Assert.Equal(3, Manager.botDecideSwing(false));
    }

    [Fact]
    public void A_record_without_all_its_tables_leaves_the_bot_as_it_is()
    {
        Mode.userBotLevel = 3;
        var pattern = new UserPatternDto { Batting = new UserBattingPatternDto { normal_good_batting = null! } };
        pvpmanager.Instance.SetUserPattern(pattern);
        Mode.bUserPitchingPattern = Mode.bUserBattingPattern = true;
        Manager.makeUserBot();
        // A single missing table refuses the whole record: both pattern flags go down and the
        // level becomes Easy.
        Assert.Equal((false, false, BotLevel.Easy), (Mode.bUserPitchingPattern, Mode.bUserBattingPattern, Manager.botLevel));

        (pattern.Batting, pattern.Pitching) = (new UserBattingPatternDto(), new UserPitchingPatternDto());
        pattern.Batting.collectInit();
        pattern.Pitching.collectInit();
        // The refusal above took both flags down, so they are raised again. The pattern isn't
        // handed over anew; the test counts on the singleton holding this same object.
        Mode.bUserPitchingPattern = Mode.bUserBattingPattern = true;
        Manager.makeUserBot();
        Assert.Equal((BotPitch.UserPattern, BotBattingType.UserPattern), (Manager.botPitchType, Manager.botBattingType));
    }

    [Fact]
    public void The_server_weighs_the_match_and_the_next_one_among_friends()
    {
        Manager.igData = new InGameBalanceBaseData { perfectTiming = "9300", timingGab = "?", PowerBattingIncrease = 2050 };
        Manager.SetBalanceData();
        Manager.SetBalance_Friend();
        // Rates arrive as ten-thousandths, so "9300" becomes 0.93, while 2050 is divided by 100
        // and ends as the whole number 20. The unreadable "?" leaves TIMING_GAB at 0.025.
        Assert.Equal((0.93f, 20), (BattingMechanism.PERFECT_TIMING, BattingMechanism.PowerBattingIncrease));
        Assert.Equal(0.025f, BattingMechanism.TIMING_GAB);
        // These numbers are static and outlive the test, so blank data is applied last.
        Manager.igData = new InGameBalanceBaseData();
        Manager.SetBalanceData();
    }
}
