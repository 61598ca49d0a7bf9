/*
 * Exercises the match's bot modes, mostly by writing fields of the manager and calling its
 * decision methods one at a time. Shape puts a ball's numbers into the shared play, runs the given
 * steps on it and reads the numbers back; Swing goes on to hit that ball and play it to its end.
 * The Script overloads set up either a list of match keywords or one scripted ball. xUnit makes a
 * new instance, and so a new Defense, for each case, while Mode and pvpmanager.Instance are
 * reached statically, outside of that instance.
 */
using LateInnings.Tests.Match.Fielding;
using static baseballplay.BallPlayManager;
using static baseballplay.BallPlayManager.JJ_SpecificState;

namespace LateInnings.Tests.Match;

/// <summary>Bots that help, hinder, stage scenes, or play by somebody's records.</summary>
public sealed class BotCharacterTests
{
    private readonly Defense play = new();

    /// <summary>
    /// A batter and a pitcher have to stand ready before any case runs, since the tests read and
    /// steer both through the manager.
    /// </summary>
    public BotCharacterTests() => (Match.batter.pBatter, Match.pitcher.pPitcher) = (Teams.GetBatter(), Teams.GetPitcher());

    private BallPlayManager Match => play.Manager;

    [Theory]
    [InlineData(JJ_Must_Grounder_Signle, 0)]
    [InlineData(JJ_Must_Fly_Double, 0)]
    [InlineData(JJ_Must_Grounder_Out, 1)]
    [InlineData(JJ_Must_Fly_Out, 1)]
    [InlineData(JJ_Must_Short_Fly_Out, 1)]
    public void A_steered_ball_becomes_what_was_decided(JJ_SpecificState state, int outs)
    {
        (Match.bOffense_JJ_Going, Match.jjspecificState) = (true, state);
        // The same ball goes in for all five cases, so only the state can explain the different
        // outs. StartsWith leaves the bases unchecked, which lets a single and a double share one
        // expectation.
        Assert.StartsWith($"{outs} out, 0 in", Swing(27, 8, 20, Match.checkJJState).Result);
    }

    [Theory]
    [InlineData(36, 30, 10)] // a home run off the bat
    [InlineData(25, 10, 60)] // far foul
    public void Some_balls_of_the_player_are_never_touched(float power, float angleZ, float angle)
    {
        Mode.pnr_botType = Mode.PNR_BotType.PNR_YEOGJUJACK_BOT;
        Match.setRJ_BadState();
        // The bot is armed by setRJ_BadState first. The numbers are then compared exactly, so even
        // a slight steering of either ball would fail.
        Assert.Equal((power, angleZ, angle), Shape(power, angleZ, angle, Match.checkRJState));
    }

    /// <summary>
    /// The score is built as 1 + lead against 1, so a lead of -1 means 0 to 1 and never goes below
    /// zero. In the second row the ball is steered, but not to a hit.
    /// </summary>
    [Theory]
    [InlineData(true, 2, 0, true, true)]
    [InlineData(true, 1, 0, true, false)] // before two outs he is only kept from a double play
    [InlineData(true, 2, 1, false, false)]
    [InlineData(false, 2, -1, false, false)]
    public void The_helping_bot_gives_hits_only_when_they_are_needed(bool isHome, int outs, int lead, bool isSteered, bool isHit)
    {
        (Mode.bJUJAK, Match.bMyHome, Match.nOutCount) = (true, isHome, outs);
        (Match.nGameScore[0], Match.nGameScore[1]) = (1 + lead, 1);
        Match.checkVariousJujack();
        // Hits are recognised by the order of the enum: each state up to JJ_Must_Fly_Double counts
        // as one. A state inserted before it would count as a hit here too.
        Assert.Equal((isSteered, isHit), (Match.bOffense_JJ_Going, Match.jjspecificState <= JJ_Must_Fly_Double));
    }

    [Fact]
    public void An_odd_record_keeps_the_defaults_and_the_seventh_inning_has_a_chance_too()
    {
        (Mode.bReverseJUJAK, Match.botLevel, Match.nInningCount) = (true, BotLevel.Level2, 7);
        // The settings are laid down before the record is read, so that whatever the record spoils
        // still has a value to fall back on.
        Match.initRJSetting(1);
        Match.gameRJTableSetting(new AIPlayerData
        {
            botLevel = "Superb",
            botPitch = "OnlyBreak",
            bReverseJujack = "perhaps",
            offenseRjPer = "1,2",
            defenseRjPer = "1,2,3,4,5",
        });
        Match.setRJState();
        // "Superb" names no level, so the Level2 set above survives, while "OnlyBreak" is a real
        // pitch type and is taken over. One bad text doesn't spoil the rest of the record.
        Assert.Equal((BotLevel.Level2, BotPitch.OnlyBreak), (Match.botLevel, Match.botPitchType));
        Assert.Equal((80, 5), (Match.myBadPer, Match.rJ_bogGoodPer_0[4]));
    }

    [Fact]
    public void A_scene_comes_once_and_its_batter_inherits_nothing()
    {
        // The same keyword stands in the list twice, so the last assertion shows that the second
        // entry doesn't bring the scene back.
        Script(GameFlowKeyword.Clutch_Homerun_Player, GameFlowKeyword.No_Error_Bot, GameFlowKeyword.Clutch_Homerun_Player);
        (Match.nInningCount, Match.NotHomeRun, Match.jjspecificState) = (9, true, JJ_Must_Grounder_Out);
        Match.checkVariousJujack();
        // NotHomeRun and the grounder state were planted as leftovers of an earlier batter.
        // Starting the scene has to clear both, or they would work against the home run.
        Assert.Equal((true, true, false, None),
            (Match.bGameFlowCurrentOn, Match.bNoBotError, Match.NotHomeRun, Match.jjspecificState));
        // A ball at 60 keeps its angle and doesn't use the scene up: the next one, at angle 5,
        // still becomes a home run, though its own angleZ is only -10.
        Assert.Equal(60, Shape(20, 40, 60, Match.checkGameFlowJJState).Angle);
        Assert.Equal("0 out, 1 in, 000", Swing(20, -10, 5, Match.checkGameFlowJJState).Result);
        Assert.False(Match.checkGameFlowManager());
    }

    [Theory]
    [InlineData(GameFlowKeyword.Defenceskill_Active_Player, SkillIndex.DivingCatch)]
    [InlineData(GameFlowKeyword.Runningskill_Active_Player, SkillIndex.RunnerSprintTo1B)]
    public void A_skill_gets_its_scene_only_when_it_shows(GameFlowKeyword keyword, SkillIndex skill)
    {
        var isFielding = keyword == GameFlowKeyword.Defenceskill_Active_Player;
        var (player, position) = (Teams.GetTeamPlayer(0, 3), Teams.GetTeamPlayer(0, 3).pos);
        player.skillAdd2(skill, 100, new int[10], -1);
        Script(keyword);
        (Match.bMyTurn, Match.nInningCount, Match.nOutCount) = (!isFielding, 9, 1);
        // Owning the skill is not enough. The scene has to wait until the skill is also marked in
        // the buffer of the man who would show it.
        Assert.False(Match.checkGameFlowManager());

        // A fielding skill is looked up on the fielder at the player's own position, a running
        // skill on the man who runs from the plate.
        var drawn = isFielding ? play[position].skillBuffer : play.Run.getHitterRunner()!.skillBuffer;
        // The buffer is indexed by the skill's number modulo 1000, so a skill numbered 2005, for
        // example, would use slot 5.
        drawn[(int)skill % 1000] = 1;
        Assert.Equal((true, keyword), (Match.checkGameFlowManager(), Match.activeKeyword));
    }

    [Theory]
    [InlineData(GameFlowKeyword.No_Homerun_Player, "0 out, 0 in")]
    [InlineData(GameFlowKeyword.No_Hit_Player, "1 out, 0 in")]
    public void What_a_match_denies_does_not_happen(GameFlowKeyword keyword, string result)
    {
        Script(keyword);
        // A denial is no scene to wait for, so a list with nothing else in it leaves the game flow
        // unavailable. The denial itself still acts on the swing below.
        Assert.False(Match.bGameFlowAvailable);
        Assert.StartsWith(result, Swing(42, 30, 16, Match.checkGameFlow_Pre_JJState).Result);
    }

    [Theory]
    [InlineData(Mode.PNR_BotType.PNR_INHIBITOR, true)]
    [InlineData(Mode.PNR_BotType.PNR_EASY_BOT, false)]
    public void A_dormant_bot_still_gets_its_out(Mode.PNR_BotType type, bool isMyTurn)
    {
        (Mode.pnr_botType, Match.nInningCount, Match.bMyTurn) = (type, 8, isMyTurn);
        // Innings are stored from zero, so index 7 is the eighth. One run in it leaves either bot
        // asleep, and the second wakes it.
        Match.nInningScore[Match.offenseIndex, 7] = 1;
        Assert.False(Match.checkEasyBot() || Match.checkInhibitor());
        Match.nInningScore[Match.offenseIndex, 7] = 2;
        Assert.True(Match.checkEasyBot() || Match.checkInhibitor());
        // The steps draw at random, so the seed fixes the outcome. checkAdvanceJJState has to run
        // first because it chooses the state that checkJJState then carries out.
        MyMath.Source.Seed(2);
        Assert.StartsWith("1 out", Swing(24, 30, 25, Match.checkAdvanceJJState, Match.checkJJState).Result);
    }

    /// <summary>
    /// Both scores start from 5, so a lead of -5 gives 0 to 5 without a negative score. The two
    /// bots read the same lead from opposite sides: the easy bot turns to outs at -5, where the
    /// inhibitor also needs runs in the inning.
    /// </summary>
    [Theory]
    [InlineData(Mode.PNR_BotType.PNR_EASY_BOT, true, 2, 0, 0, true, false)]
    [InlineData(Mode.PNR_BotType.PNR_EASY_BOT, true, 1, 0, 0, false, false)]
    [InlineData(Mode.PNR_BotType.PNR_EASY_BOT, false, 0, -5, 0, true, true)]
    [InlineData(Mode.PNR_BotType.PNR_INHIBITOR, false, 2, 0, 0, true, false)]
    [InlineData(Mode.PNR_BotType.PNR_INHIBITOR, false, 0, 5, 0, true, false)]
    [InlineData(Mode.PNR_BotType.PNR_INHIBITOR, true, 0, -5, 0, false, false)]
    [InlineData(Mode.PNR_BotType.PNR_INHIBITOR, true, 0, -5, 3, true, true)]
    public void In_the_ninth_a_dormant_bot_looks_at_outs_lead_and_runs(
        Mode.PNR_BotType type, bool isMyTurn, int outs, int lead, int runs, bool acts, bool forOuts)
    {
        (Mode.pnr_botType, Match.nInningCount, Match.bMyTurn, Match.nOutCount) = (type, 9, isMyTurn, outs);
        (Match.nGameScore[0], Match.nGameScore[1]) = (5 + lead, 5);
        Match.nInningScore[Match.offenseIndex, 8] = runs;
        Assert.Equal(acts, Match.checkEasyBot() || Match.checkInhibitor());
        // Each bot keeps a flag of its own for working towards outs. Only one bot is switched on,
        // so joining the two flags with "or" is unambiguous.
        Assert.Equal(forOuts, Match.easybotReverse || Match.inhibitorReverse);
    }

    [Theory]
    [InlineData(true, 40, 30, ControlValue.Normal, "11 13")]
    [InlineData(true, 30, 20, ControlValue.Normal, "6 10 11 13")]
    [InlineData(true, 25, 20, ControlValue.Normal, "6 7 10 11")]
    [InlineData(true, 32, 5, ControlValue.Normal, "5 9 10")]
    [InlineData(false, 40, 30, ControlValue.Normal, "15")] // what flies out needs no help
    [InlineData(false, 30, 20, ControlValue.PinPoint, "0 2")]
    [InlineData(false, 30, 20, ControlValue.BoarderLine, "0 1 2 3")]
    [InlineData(false, 30, 20, ControlValue.Bad, "1 3")]
    public void What_a_dormant_bot_wants_depends_on_ball_and_pitch(
        bool forOuts, float power, float angleZ, ControlValue control, string states)
    {
        (Mode.pnr_botType, Match.pitcher.controlValue) = (Mode.PNR_BotType.PNR_EASY_BOT, control);
        Match.easyBotOn(forOuts);
        // One draw shows one state, so 2000 are taken to bring out every state the ball can get.
        // The query is lazy and runs when the string is joined below, which is why bMyTurn may
        // only change after that.
        var seen = Enumerable.Range(0, 2000).Select(_ =>
        {
            // The state outlives a draw, so without this reset a draw that chose nothing would
            // report the one before it.
            Match.jjspecificState = None;
            Shape(power, angleZ, 20, Match.checkAdvanceJJState);
            return (int)Match.jjspecificState;
        });
        Assert.Equal(states, string.Join(' ', seen.Distinct().Order()));

        Match.bMyTurn = true;
        // On the player's own turn a ball at 60 comes back with a negative angleZ, although each
        // case puts in a positive one.
        Assert.InRange(Shape(power, angleZ, 60, Match.checkAdvanceJJState).AngleZ, -30, -1);
    }

    [Theory]
    [InlineData(s_jujack_batting.Grounder, "1 out, 0 in")]
    [InlineData(s_jujack_batting.Hit_Long, "0 out, 0 in")]
    public void A_scripted_ball_becomes_what_its_scene_needs(s_jujack_batting ball, string result)
    {
        Script(new s_value(true, 0, 0, 0, ball));
        Assert.StartsWith(result, Swing(24, 30, 25, Match.checkAdvanceJJState, Match.checkJJState).Result);
    }

    [Fact]
    public void Scripted_numbers_replace_those_of_the_swing_unless_they_are_missing()
    {
        // The zero in third place counts as missing, so the swing keeps its angle of 25. Power and
        // angleZ come back within 2 of the scripted 40 and 12, which leaves room for some scatter.
        Script(new s_value(true, 40, 0, 12, s_jujack_batting.None));
        var (power, angleZ, angle) = Shape(24, 30, 25, Match.checkAdvanceJJState);
        Assert.InRange(power, 38, 42);
        Assert.InRange(angleZ, 10, 14);
        Assert.Equal(25, angle);
    }

    [Fact]
    public void A_recorded_bot_replays_its_pitches_with_those_that_it_has()
    {
        var record = new UserPitchingPatternDto();
        record.collectInit();
        record.pitchList.Add(new UserBotPitchType { xPos = 12, yPos = -30, selected = (int)PitchType.CURVE });
        pvpmanager.Instance.SetUserPattern(new UserPatternDto { Pitching = record });
        Match.SetUserPitchingDataInit();
        var arsenal = Match.pitcher.pPitcher.getBallType();
        // Slots 1 to 4 are emptied and only the slider is put back. The recorded curve is thus a
        // pitch he doesn't have, and the slider must stand in for it. This relies on getBallType
        // handing out the pitcher's own array.
        Array.Fill(arsenal, PitchingArsenal.NONE, 1, 4);
        arsenal[(int)PitchType.SLIDER] = PitchingArsenal.SLIDER;
        Assert.Equal(PitchingArsenal.SLIDER, Match.userBotBallSelect());
        // The record holds a single pitch, so its course is given once and the second call has to
        // find another.
        Assert.Equal(new(12, -30), Match.userBotCourseSelect());
        Assert.NotEqual(new(12, -30), Match.userBotCourseSelect());

        // A table with one blank entry is not enough to play by, and the pattern must then be off.
        record.pitchValue_normal = [new()];
        Match.SetUserPitchingDataInit();
        Assert.False(Mode.bUserPitchingPattern);
    }

    [Fact]
    public void A_recorded_bot_still_finds_the_zone_when_its_pitches_are_used_up()
    {
        var pitcher = Match.pitcher;
        (Match.userbot_pitch_count, Match.total_saved_count, Mode.userBotLevel) = (30, 30, 10);
        // With 0 for perfect and 100 for good, each pitch comes out Good, except at three balls,
        // where the count alone asks for Perfect.
        Array.Fill(Match.userbot_perfect_range, 0);
        Array.Fill(Match.userbot_good_range, 100);
        (pitcher.preHenkaX, pitcher.preHenkaY) = (60, -40);
        for (var pitch = 0; pitch < 50; pitch++)
        {
            Match.nBallCount = pitch % 4;
            pitcher.userPatternCourseSelect();
            Assert.Equal(Match.nBallCount == 3 ? UserControlValue.Perfect : UserControlValue.Good, pitcher.userControlValue);
            // The course is chosen with the break already taken off, so the two are added before
            // the check. With a break of 60, a pitch that ends in the middle has a courseX of -60.
            Assert.InRange(pitcher.courseX + pitcher.preHenkaX, -Zone.UI_ZONE_WIDTH - 10, Zone.UI_ZONE_WIDTH + 10);
            Assert.InRange(pitcher.courseY + pitcher.preHenkaY, -Zone.UI_ZONE_HEIGHT - 10, Zone.UI_ZONE_HEIGHT + 10);
        }
    }

    [Fact]
    public void Habits_are_counted_once_for_each_chance()
    {
        Mode.bUserPatternCollect = true;
        var habit = Match.collectUserHabbit;
        Match.CollectEmojiCase(Ui_InGame_Emoji.EmojiState.Score);
        // The strikeout comes while the chance from the score is still open, so bad_emoji stays at
        // 0. Of the two uses that follow, good_emoji and respond_emoji count one each, and
        // repeat_emoji counts both.
        Match.CollectEmojiCase(Ui_InGame_Emoji.EmojiState.StrikeOut);
        Match.ConvertEmojiState(EmojiUseType.Respond);
        Match.CollectEmojiUse();
        Match.CollectEmojiUse();
        Assert.Equal((1, 1, 0, 1),
            (habit.good_emoji.count, habit.good_emoji.use, habit.bad_emoji.count, habit.respond_emoji.use));
        Assert.Equal((1, 2), (habit.repeat_emoji.count, habit.repeat_emoji.use));

        (Match.pitcher.controlPositionValue, Match.pitcher.controlValue) = (ControlValue.PinPoint, ControlValue.BoarderLine);
        Match.collectBattingData_checkCount(bStrike: false, bSwing: false);
        Match.nBallCount = 1;
        Match.collectBattingData_checkCount(bStrike: false, bSwing: true);
        // PinPoint as controlPositionValue with BoarderLine as controlValue picks this table. Both
        // pitches were balls, one watched and one missed, hence 2, 1 and 1.
        var seen = Match.collectUserBatting.pinpoint_good_vision[Match.userbot_batter_level];
        Assert.Equal((2, 1, 1, 2), (seen.ball, seen.ball_look, seen.swing_miss, habit.batting_start_count.use));
    }

    private void Script(params GameFlowKeyword[] keywords)
    {
        pvpmanager.Instance.playAspectSettings =
            [.. keywords.Select(static keyword => new PlayAspectSettings { Keyword = keyword })];
        // InitGameFlow has to come after the settings are assigned, because it builds the flow
        // from them.
        Match.InitGameFlow();
    }

    /// <summary>
    /// The steps take no arguments and find the ball in the shared play. Its numbers are therefore
    /// written there first and read back afterwards; without steps they return as given.
    /// </summary>
    private (float Power, float AngleZ, float Angle) Shape(float power, float angleZ, float angle, params Action[] steps)
    {
        (play.Field.ballPower, play.Ball.angleZ, play.Ball.angle) = (power, angleZ, angle);
        Array.ForEach(steps, static step => step());
        return (play.Field.ballPower, play.Ball.angleZ, play.Ball.angle);
    }

    private void Script(s_value ball) => (Mode.pnr_botType, Match.ScenarioJujackOn, Match.curScenaroiValue) =
        (Mode.PNR_BotType.PNR_SCENARIOBOT, true, ball);

    /// <summary>
    /// The hit uses the numbers as the steps left them. Whatever else the steps set in the manager
    /// stays in force while the ball is played out.
    /// </summary>
    private Defense Swing(float power, float angleZ, float angle, params Action[] steps)
    {
        (power, angleZ, angle) = Shape(power, angleZ, angle, steps);
        return play.Hit(power, angleZ, angle).Finish();
    }
}
