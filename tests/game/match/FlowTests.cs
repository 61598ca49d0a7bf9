/*
 * Plays matches without a screen and checks their turning points: the start, the change of sides,
 * the end, giving up and time away. xUnit builds a new object, and so a new MatchTable, for each
 * test case, but Mode and World.Current are static and outlive it. A test usually sets Mode and
 * the tables first, calls Open to reach the first batter, then sets scores or flags on the
 * manager, and lets the world run until a state is reached. Sixty steps of World.Current make one
 * second, as Leave counts them. In the score arrays, index 0 is the player and 1 the opponent.
 */
namespace LateInnings.Tests.Match;

public class FlowTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    /// <summary>
    /// The last inning is not simply the table's EndInning: 15 comes out as 12, and 9 as 10.
    /// </summary>
    [Theory]
    [InlineData(false, 15, 12)]
    [InlineData(true, 9, 10)]
    public void A_match_begins_as_the_stadium_says(bool home, int endInning, int lastInning)
    {
        // The row has to be in place before Open, which sets up the first half from it.
        table["StadiumBaseData"] = $$"""
            {"stadiumBaseData": [
                {"Idx": 1, "StartInning": 8, "EndInning": {{endInning}}, "OutCount": 2, "SecondBase": 1, "StartBattingIdx": 4}]}
            """;
        Mode.bHomeTeam = home;
        table.Open();

        // The home team takes the field first, so the player bats in the top half just when he is
        // the visitor.
        Assert.Equal((8, lastInning, true, !home), (Manager.nInningCount, Mode.maxInning, Manager.bTopInning, Manager.bMyTurn));
        // StartBattingIdx counts from one and the lineup from zero, so 4 becomes 3. At home the
        // opponent bats first, which makes offenseIndex 1.
        Assert.Equal((2, 3, home ? 1 : 0), (Manager.nOutCount, BallPlayManager.Teams.GetLineupCount(), Manager.offenseIndex));
        Manager.setErrorCount(false);
        Assert.True(Manager.outCountIF > 2); // without the error the half were over: no run is earned any more
        Assert.Equal([false, true, false, false], Manager.field.run.bOnBase);
    }

    [Theory]
    [InlineData(9, true, 2, 3, true, -99)] // the home team leads after the top: no bottom half
    [InlineData(9, true, 3, 2, false, 1)]
    [InlineData(9, false, 3, 2, true, -1)]
    [InlineData(9, false, 3, 3, false, 1)]
    [InlineData(12, false, 3, 3, true, -1)]
    [InlineData(8, true, 13, 3, false, 1)] // ten runs ahead: the bottom half is still played
    [InlineData(8, false, 3, 13, true, -1)]
    [InlineData(8, false, 3, 12, false, 1)]
    public void A_half_ends_the_match(int inning, bool top, int away, int home, bool isOver, int mark)
    {
        // Twelve innings leave room after the ninth, so a draw there goes on, while a draw in the
        // twelfth is final.
        Mode.maxInning = 12;
        (Manager.nInningCount, Manager.bTopInning, Manager.bMyHome) = (inning, top, false);
        (Manager.nGameScore[0], Manager.nGameScore[1]) = (away, home);
        // bMyHome is false, so row 1 is the home team's line. The 1 shows whether the call keeps
        // this inning's entry or replaces it with a mark.
        Manager.nInningScore[1, inning - 1] = 1;

        Assert.Equal(isOver, Manager.checkEndGame());
        // A bottom half that is not needed is marked -99. A match that ends in the bottom half
        // turns the 1 into -1, and a match that goes on keeps it.
        Assert.Equal(mark, Manager.nInningScore[1, inning - 1]);
        // Innings count from one and columns from zero, so index 9 after a ninth is the tenth
        // inning. It gets -100 if the match is over and stays 0 otherwise. After the twelfth,
        // Math.Min leads back to the column just checked, hence -1.
        Assert.Equal(inning < 12 && isOver ? -100 : inning < 12 ? 0 : -1, Manager.nInningScore[1, Math.Min(inning, 11)]);
    }

    [Fact]
    public void The_run_that_wins_in_the_last_bottom_half_ends_the_match_at_once()
    {
        // Open begins in the ninth, so column 8 is the inning being played. The player is then
        // made the home team, batting and one run ahead.
        table.Open();
        (Manager.bTopInning, Manager.bMyTurn, Manager.offenseIndex, Manager.bMyHome) = (false, true, 0, true);
        (Manager.nGameScore[0], Manager.nInningScore[0, 8]) = (1, 1);

        Assert.True(Manager.checkGoodByeGame());
        // Asking again must give the same answer and leave the mark alone; a second change of sign
        // would show up as 1 in the last assert.
        Assert.True(Manager.checkGoodByeGame());
        Assert.False(Manager.checkBattingViewReturn());
        Assert.Equal((true, -1), (Manager.bGameOver, Manager.nInningScore[0, 8]));
    }

    [Fact]
    public void Three_outs_turn_the_sides_over()
    {
        table.Open();
        // Counting starts at nOutCount because a half may begin with outs already on the board,
        // here one.
        for (var outs = Manager.nOutCount; outs < 3; outs++)
            Manager.addOutCount();
        Assert.False(Manager.checkBattingViewReturn());
        MatchTable.RunUntil(() => Manager.playState == PlayState.PLAY_BATTER_LOADING);

        // The inning stays 9 because only its top half is done. The opponent is now at bat, so
        // offenseIndex goes from 0 to 1.
        Assert.Equal((9, false, false, 1), (Manager.nInningCount, Manager.bTopInning, Manager.bMyTurn, Manager.offenseIndex));
        Assert.Equal((1, 0), (Manager.nOutCount, Manager.nStrikeCount));
    }

    [Fact]
    public void Giving_up_keeps_a_thrown_pitch_from_starting_and_loses()
    {
        table.Open();
        // With the opponent at bat the player is the one who pitches, which startMyPitch needs.
        table.Bat(myTurn: false);
        (Manager.nGameScore[0], Manager.nGameScore[1]) = (3, 1);
        // The pitch begins about a second after this call, so giving up in the next line falls
        // into that gap.
        Manager.startMyPitch();
        Manager.AbandonGame();
        Manager.changeFieldView(0); // for a ball that was hit just before
        // Two seconds are longer than the delay of the pitch, so a pitch still pending would have
        // changed playState by now.
        World.Current.Run(120);

        Assert.Equal((PlayState.PLAY_GAME_RESULT, false), (Manager.playState, Manager.bUpdate));
        var report = Manager.MakeEndRequestResult();
        // Result 0 is a loss although the player led 3 to 1. Whoever retires hands the other side
        // his own score plus five: 3 + 5 = 8.
        Assert.Equal((0, true, 8), (report.BattleResultType, report.IsRetired, Manager.nGameScore[1]));
    }

    [Fact]
    public void Who_has_won_by_the_others_leaving_cannot_give_up_any_more()
    {
        table.Open();
        Manager.photonDisconnectWin();
        World.Current.Run(60);
        // The win is already settled, so this call must neither set bRetired nor turn the result
        // into a loss.
        Manager.AbandonGame();
        MatchTable.RunUntil(() => Manager.bGameOver, 10);

        Assert.Equal((Mode.MatchResultTypes.GiveUpWin, false), (Mode.MatchResultType, Manager.bRetired));
    }

    [Fact]
    public void The_players_pitch_follows_his_release_by_about_a_second()
    {
        table.Open();
        table.Bat(myTurn: false);
        Manager.startMyPitch();
        // 53 steps are just under 0.9 seconds and the 15 below bring them to 68, about 1.13
        // seconds. The pitch has to begin between the two.
        World.Current.Run(53);
        Assert.False(Manager.bUpdate);
        World.Current.Run(15);
        Assert.Equal((PlayState.PLAY_BATTING_VIEW, true), (Manager.playState, Manager.bUpdate));
    }

    [Fact]
    public void Catching_chosen_in_a_match_begins_with_the_next_pitch_and_stays()
    {
        table.Open();
        (Mode.bCatcherMode, Mode.bCatcherModeActiveReady) = (false, true);
        // The first round turns the waiting request into catcher mode. The second shows that the
        // mode outlasts the request.
        for (var pitch = 0; pitch < 2; pitch++)
        {
            table.Bat(myTurn: false);
            Assert.True(Mode.bCatcherMode);
        }
    }

    [Fact]
    public void A_start_that_the_server_never_confirms_is_void_at_the_fifth_pitch()
    {
        // Each call counts as one pitch without confirmation: four are let pass and the fifth
        // answers true.
        Assert.Equal([false, false, false, false, true], Enumerable.Range(0, 5).Select(_ => Manager.checkBattleRealStartFail()));
        Mode.bFriendMatch = true;
        // The count already stands at five here, so the answer can come only from the friend match
        // being exempt.
        Assert.False(Manager.checkBattleRealStartFail());
    }

    [Fact]
    public void A_pitch_waits_until_the_bats_are_put_away()
    {
        table.Open();
        table.Duel();
        Manager.bBatChangeUI = true;
        Manager.Event_BattingReady();
        // Ten seconds would be ample for the pitch clock to start, so staying in BattingReady
        // shows that the open bat panel holds it back.
        World.Current.Run(600);
        Assert.Equal(EventProcessType.BattingReady, Manager.eventProcess);
        Manager.bBatChangeUI = false;
        // Half a second is enough to go on once the flag falls; Event_BattingReady need not be
        // called again.
        World.Current.Run(30);
        Assert.Equal(EventProcessType.PitchTimer, Manager.eventProcess);
    }

    [Fact]
    public void A_batter_who_is_walked_on_purpose_takes_first_and_the_next_one_comes_up()
    {
        table.Open();
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.PitchTimer);
        var order = BallPlayManager.Teams.GetLineupCount();
        Manager.Event_IntentionalWalk();
        // Field has to be seen first. PitchTimer was reached before the walk, so waiting for it
        // alone could be met by the old at-bat.
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.Field);
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.PitchTimer);

        Assert.Equal([true, true, true, false], Manager.field.run.bOnBase); // first and third were taken
        // The lineup moves on by one batter, and the walk adds no out to the one that the half
        // began with.
        Assert.Equal((order + 1, 1), (BallPlayManager.Teams.GetLineupCount(), Manager.nOutCount));
    }

    [Fact]
    public void Only_the_at_bat_after_a_flipped_bat_can_be_answered()
    {
        Manager.Event_BatterFlip();
        // The flip gets a little over three seconds to play out before the next at-bat is
        // announced by updateBeanballState.
        World.Current.Run(200);
        Manager.updateBeanballState();
        Manager.batter.sign = 1;
        // This is the edge for a batter whose sign is 1: at -280 the chance stays open, and one
        // unit further, at -281, it is used up.
        Manager.pitcher.courseX = -280;
        Manager.checkBeanBall();
        Assert.Equal(BeanBallMode.Active, Manager.beanBallMode);
        Manager.pitcher.courseX = -281;
        Manager.checkBeanBall();
        Assert.Equal(BeanBallMode.Expired, Manager.beanBallMode);

        Manager.beanBallMode = BeanBallMode.Active;
        // A chance that was not taken ends with the at-bat, so the next update clears Active to
        // None.
        Manager.updateBeanballState();
        Assert.Equal(BeanBallMode.None, Manager.beanBallMode);
    }

    [Fact]
    public void Only_failures_of_the_report_itself_give_it_up_and_others_let_it_pass()
    {
        table.Open();
        Manager.Event_GameOver();
        var network = MainManager.Network;
        // This packet has no ResponseFunc, so it is not the report, and even twenty failures of it
        // must not count against the report.
        network.SendPacket = new NetworkManager.DVRNPacket();
        for (var failure = 0; failure < 20; failure++)
            Assert.False(Manager.battleEndErrorCheck(500));

        // The report is recognized by its ResponseFunc, RES_BattleEnd. It waits here behind
        // another packet while a third is being sent.
        var (other, report) = (network.SendPacket, new NetworkManager.DVRNPacket { ResponseFunc = network.RES_BattleEnd });
        network.packetQueue = new([new(), report]);
        Assert.True(Manager.battleEndErrorCheck(0));
        // The report has moved to the head of the queue and the interrupted packet comes right
        // behind it, so nothing is lost.
        Assert.Equal([report, other], network.packetQueue.Take(2));

        network.SendPacket = report;
        // With the report itself in flight, five failures are borne and the sixth gives it up and
        // clears SendPacket.
        for (var failure = 0; failure < 6; failure++)
            Assert.Equal(failure == 5, Manager.battleEndErrorCheck(500));
        Assert.Null(network.SendPacket);
    }

    [Theory]
    [InlineData(2, 1, 1)]
    [InlineData(1, 2, 0)]
    [InlineData(2, 2, 2)]
    public void The_report_knows_wins_losses_and_draws(int mine, int theirs, int result)
    {
        (Manager.nGameScore[0], Manager.nGameScore[1]) = (mine, theirs);
        // The report uses 0 for a loss, 1 for a win and 2 for a draw, while bWin has two values
        // and so counts a draw as no win.
        Assert.Equal((result, result == 1), (Manager.MakeEndRequestResult().BattleResultType, Manager.MakeResultInfo().bWin));
    }

    [Fact]
    public void A_match_is_taken_apart_after_its_result()
    {
        table.Open();
        Manager.Event_GameOver();
        // The end may be announced twice, and the second call must not disturb the closing that is
        // under way.
        Manager.Event_GameOver();
        // No server answers in this test, so the flag for a received result is set by hand before
        // the match is taken apart.
        Manager.bResultReceive = true;
        MatchTable.RunUntil(() => Manager.field.IsDestroyed, 15);

        Assert.Null(PlayerManager.GetInstance);
        Assert.Equal((PlayState.NONE, false), (Manager.playState, Mode.bIngamePlaying));
    }

    [Fact]
    public void Time_away_counts_from_the_first_half_on()
    {
        // This second away lies before the match, so Open must leave totalOffTime at zero.
        World.Current.SetFocus(false);
        World.Current.Run(60);
        World.Current.SetFocus(true);
        table.Open();
        Assert.Equal(0, Manager.totalOffTime);

        Leave(10);
        // The last argument is a precision of one decimal place, which leaves room for the length
        // of a step.
        Assert.Equal(10, Manager.totalOffTime, 1);
        table.Bat(myTurn: true);
        Assert.True(Manager.bGameFocusOn);
    }

    [Fact]
    public void No_pitch_begins_for_a_player_who_only_looked_in()
    {
        table.Open();
        Leave(10);
        // A third of a second back is too short to count as a return, so bGameFocusOn stays false
        // through the next absence.
        World.Current.Run(20);
        World.Current.SetFocus(false);
        World.Current.Run(240);
        Assert.False(Manager.bGameFocusOn);
        World.Current.SetFocus(true);
        // The flag does not rise at the moment of return but some time within four seconds.
        MatchTable.RunUntil(() => Manager.bGameFocusOn, 4);
    }

    /// <summary>
    /// One absence of 16 seconds is too long by itself. Of 14, 14 and 13, none reaches that, but
    /// earlier absences are remembered and the third loses the match.
    /// </summary>
    [Theory]
    [InlineData(16)]
    [InlineData(14, 14, 13)]
    public void Who_stays_away_too_long_loses(params int[] absences)
    {
        table.Open();
        foreach (var seconds in absences)
        {
            // Checked before each absence, this shows that the earlier ones had not yet decided
            // the match.
            Assert.False(Manager.bFoceceGameOver);
            Leave(seconds);
        }

        MatchTable.RunUntil(() => Manager.bGameOver, 10);
        var mine = Manager.nGameScore[0]; // the bot's pitches may have let in a run meanwhile
        Assert.Equal(mine + 5, Manager.nGameScore[1]);
        Assert.Equal(Mode.MatchResultTypes.GiveUpLose, Mode.MatchResultType);
    }

    /// <summary>
    /// The player is the home team. Level at 5 in the bottom half, one run still to come makes it 6
    /// to 5 and decides the match. From 4 to 5 the same run only draws level, so leaving still
    /// loses.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 0, 1, true)] // the winning run is in
    [InlineData(false, 0, -1, 1, false)]
    [InlineData(false, 3, -2, 0, true)] // the last out
    [InlineData(false, 3, 0, 0, false)]
    [InlineData(true, 3, 2, 0, true)]
    [InlineData(true, 3, -2, 0, false)]
    public void Who_leaves_after_the_last_play_loses_nothing(bool isTop, int outs, int homeLead, int runsToCome, bool isDecided)
    {
        table.Open();
        (Manager.bTopInning, Manager.offenseIndex, Manager.bMyHome, Manager.nOutCount) = (isTop, isTop ? 1 : 0, true, outs);
        (Manager.nGameScore[0], Manager.nGameScore[1]) = (5 + homeLead, 5);
        (Manager.field.bFieldViewActive, Manager.field.getAddScore) = (true, runsToCome);
        // Sixteen seconds would normally lose the match. No step of the world follows before the
        // assert, so the verdict has to fall as soon as the routine starts.
        BallPlayManager.Hud.Run(Manager.botgame_coverFocus(16));
        Assert.Equal((isDecided, !isDecided), (Manager.IsDecided && !Manager.bFoceceGameOver, Manager.bFoceceGameOver));
        Manager.AbandonGame();
        // Once the match is decided, giving up is ignored as well; otherwise the state is the
        // result screen.
        Assert.Equal(isDecided, Manager.playState != PlayState.PLAY_GAME_RESULT);
    }

    [Fact]
    public void A_bot_far_behind_may_leave_before_the_bottom_half()
    {
        table.Open();
        Manager.botGiveupType = BotGiveUp.GiveUp_80;
        Manager.nGameScore[0] = 5;
        // A lead of five is too small for the bot to leave.
        Assert.False(Manager.botGiveupCheck());
        Manager.nGameScore[0] = 100;
        // The answer can differ from call to call, so a single true among twenty is enough.
        Assert.Contains(true, Enumerable.Range(0, 20).Select(_ => Manager.botGiveupCheck()));
        Leave(5);
        Manager.botGaraGiveup(); // while the player's own notice is still open
        World.Current.Run(240);
        // Four seconds later a notice still has to be open: the bot's leaving must not be lost
        // because the player's own came first.
        Assert.True(BallPlayManager.Hud.NetwokrPopup.bPopupActive);
        Leave(5);
        Leave(16); // longer than the match would wait for him
        MatchTable.RunUntil(() => Manager.bGameOver, 20);
        // The bot left first, so the long absence no longer costs the player the match, and his
        // 100 runs stay as they were.
        Assert.Equal((Mode.MatchResultTypes.GiveUpWin, 100), (Mode.MatchResultType, Manager.nGameScore[0]));
        Manager.bTopInning = false;
        Assert.DoesNotContain(true, Enumerable.Range(0, 20).Select(_ => Manager.botGiveupCheck()));
    }

    /// <summary>
    /// The first number is a set of flags for what is open. An emoji panel takes the key even in
    /// the fielding view, but a popup open with it or with the bat panel leaves the key unused.
    /// </summary>
    [Theory]
    [InlineData(0, PlayState.PLAY_BATTING_VIEW, true)]
    [InlineData(0, PlayState.PLAY_FIELDING_VIEW, false)]
    [InlineData(BallPlayManager.GAME_POPUP, PlayState.PLAY_BATTING_VIEW, false)]
    [InlineData(BallPlayManager.QUIT_EMOJI_UI, PlayState.PLAY_FIELDING_VIEW, true)]
    [InlineData(BallPlayManager.QUIT_EMOJI_UI | BallPlayManager.GAME_POPUP, PlayState.PLAY_BATTING_VIEW, false)]
    [InlineData(BallPlayManager.QUIT_BAT_UI | BallPlayManager.GAME_POPUP, PlayState.PLAY_BATTING_VIEW, false)]
    public void The_back_key_is_used_up_only_when_it_does_something(int open, PlayState state, bool isUsed)
    {
        (Mode.backeyState, Mode.backeyAvailble, Manager.playState) = (open, true, state);
        World.Current.Input.Press(Key.Back);
        World.Current.Run(1);

        // A key that was not used stays waiting in the input, where something else can still take
        // it.
        Assert.Equal(!isUsed, World.Current.Input.IsBackWaiting);
    }

    /// <summary>
    /// Takes the focus away for the given seconds of game time, at 60 steps each, and gives it
    /// back. No step runs after the return, so a test that needs the match to react has to run the
    /// world itself.
    /// </summary>
    private static void Leave(int seconds)
    {
        World.Current.SetFocus(false);
        World.Current.Run(seconds * 60);
        World.Current.SetFocus(true);
    }
}
