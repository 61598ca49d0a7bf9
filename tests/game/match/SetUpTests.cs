/*
 * Checks what is settled before the first pitch: runners, who bats first, the kind of bot, the
 * hitters' angles and the teams' looks. Some tests go through Open, others call a single step of
 * the set-up on the manager directly. In both cases the tables and the Mode fields have to be set
 * first, because the set-up reads them.
 */
namespace LateInnings.Tests.Match;

public class SetUpTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Theory]
    [InlineData(1, 1, 9, true, false)] // later halves forget the stadium's rule
    [InlineData(3, 1, 9, false, true)]
    [InlineData(3, 1, 8, true, false)]
    [InlineData(0, 0, 9, false, true)] // no rule
    public void Halves_begin_with_runners(int halves, int stadium, int inning, bool second, bool third)
    {
        // The row puts runners on first and second and names no outs, so a half under this rule
        // begins with none.
        table["StadiumBaseData"] = """{"stadiumBaseData": [{"Idx": 1, "FirstBase": 1, "SecondBase": 1, "StartInning": 9}]}""";
        table.Open();
        Manager.curStadiumRule = MainManager.Database.LoadStadiumBaseData(stadium);
        (Manager.bRunnerSettingCount, Manager.nInningCount) = (halves, inning);
        // Open has already set up a first half. The call has to replace those runners, not add to
        // them, or second and third would both be taken.
        Manager.runnerSettingByRule();

        // In the ninth, a count of 3 brings back the usual start, first and third with one out; in
        // the eighth the same count still follows the stadium.
        Assert.Equal([true, second, third, false], Manager.field.run.bOnBase);
        Assert.Equal(second ? 0 : 1, Manager.nOutCount);
    }

    /// <summary>
    /// Rule 0 leaves the choice to bHomeTeam. Rule 1 lets the player bat first although the server
    /// calls him the home team, and rule 2 does the reverse.
    /// </summary>
    [Theory]
    [InlineData(false, 0, true)]
    [InlineData(true, 0, false)]
    [InlineData(true, 1, true)]
    [InlineData(false, 2, false)]
    public void A_bots_rule_comes_before_the_server_when_it_names_the_home_team(bool serverSaysHome, int rule, bool batsFirst)
    {
        (Mode.bHomeTeam, Mode.PVE_TopBottonSetting) = (serverSaysHome, rule);
        table.Open();
        // Mode is static, so the rule is taken back before the assert can end the test.
        Mode.PVE_TopBottonSetting = 0;
        Assert.Equal((batsFirst, !batsFirst), (Manager.bMyTurn, Manager.bMyHome));
    }

    /// <summary>
    /// The user bot is recorded in both stadiums, but the pitching patterns are switched on in
    /// stadium 3 and not in 2.
    /// </summary>
    [Theory]
    [InlineData(Mode.PNR_BotType.PNR_BASIC, 3, false, false, false, false)]
    [InlineData(Mode.PNR_BotType.PNR_JUJACK_BOT, 3, true, false, false, false)]
    [InlineData(Mode.PNR_BotType.PNR_USER_BOT, 2, false, false, true, false)]
    [InlineData(Mode.PNR_BotType.PNR_USER_BOT, 3, false, false, true, true)]
    [InlineData(Mode.PNR_BotType.PNR_YEOGJUJACK_BOT, 3, false, true, false, false)]
    public void The_kind_of_bot_decides_how_a_match_is_steered(
        Mode.PNR_BotType type, int stadium, bool steered, bool reverse, bool recorded, bool patterns)
    {
        (Mode.pnr_botType, Mode.CurrentStadium) = (type, stadium);
        Manager.botTypeSetting();

        Assert.Equal((steered, reverse, recorded), (Mode.bJUJAK, Mode.bReverseJUJAK, Mode.bUserBotOn));
        Assert.Equal((patterns, patterns), (Mode.bUserPitchingPattern, Mode.bUserPatternCollect));
    }

    [Theory]
    [InlineData(7, 13)]
    [InlineData(8, 9)] // a card without a row
    public void Hitters_bring_the_angles_of_their_cards(int card, float flyOffset)
    {
        // The row without a CardRefid serves cards that have none of their own, so card 8 gets 9.
        // In each row the offset equals its minimum, which leaves one possible result.
        table["StatusValueLaunchAngle"] = """
            {"StatusValueLaunchAngle": [{"FlyOffset": 9, "FlyOffsetMin": 9},
                {"CardRefid": 7, "FlyOffset": 13, "FlyOffsetMin": 13}]}
            """;
        // This takes the table in and so has to come before setBatRealSize, which looks up the
        // batter's card.
        Manager.SetIngameValue(new StatusValueData());
        Manager.batter.pBatter = new CPlayer { curCard = new BattleCardItemDto { cardDataIndex = card } };
        Manager.batter.setBatRealSize();
        Assert.Equal(flyOffset, Manager.batter.flylyballOffsetY);
    }

    [Fact]
    public void Two_teams_never_look_alike()
    {
        table["TeamColorData"] = """
            {"teamColorData": [
                {"Idx": 201, "TeamcolorCode": "FF0000"}, {"Idx": 211, "TeamcolorCode": "0000FF"},
                {"Idx": 301, "TeamcolorCode": "00FF00"}, {"Idx": 312, "TeamcolorCode": "000080"}]}
            """;
        // Both sides get the same profile, the case in which they would look alike. Logo type 99
        // comes out as index 26.
        var profile = new BattleUserDto { UniformType = 1, TeamColorAType = 0, TeamColorBType = 1, TeamLogoType = 99 };
        (Manager.myUserInfo, Manager.oppUserInfo) = (profile, profile);
        Manager.setTeamColorInfo();
        Assert.Equal((new Color(1, 0, 0), new Color(0, 0, 0.9f)), (Manager.myColor1, Manager.myColor2_dash));
        Assert.Equal(26, Manager.myLogoIndex);

        (Mode.bSettingBotDeck, Mode.totalBattlecount) = (true, 0);
        // The bot's look can differ from call to call, so it is drawn 200 times. Uniform or
        // colours may agree one by one, but not all three together.
        for (var match = 0; match < 200; match++)
        {
            Manager.teamColorBotInfo();
            Assert.NotEqual(
                (Manager.myUniform, Manager.myColor1, Manager.myColor2), (Manager.oppUniform, Manager.oppColor1,
                Manager.oppColor2));
        }
    }

    [Fact]
    public void The_board_calls_the_guide_by_its_name()
    {
        // Set before Open, because the board is read straight afterwards.
        Mode.tutoMatch = true;
        table.Open();
        Assert.Equal("GUIDE BOT", Manager.battingview.centerView.centerBoard!.awayClub.Text);
    }
}
