/*
 * Checks this machine's side of a match in which the other player bats. Words from over there come
 * in through OnPlay as a code with JSON text, through HearTold, or straight into the Pvp fields,
 * and the play takes them up while it runs, hence the short waits before the assertions. Begin
 * gives a Diamond with the line up and the other side at bat; AtPlate adds the moment before or
 * after a pitch. The Mode flags are static, so Begin sets them anew for its tests.
 */
namespace LateInnings.Tests.Match.Running;

/// <summary>The other player bats: his machine decides at the bases, and this one waits for its word.</summary>
public class PeerTests
{
    [Theory]
    [InlineData(BaseState.None, 1)] // after 6 s what this machine saw counts
    [InlineData(BaseState.Safe, 0)]
    [InlineData(BaseState.Out, 1)]
    public void A_call_that_never_comes_holds_nobody_up(BaseState told, int outs)
    {
        var play = Begin();
        play.Hit(15, -10, 20, groundCatcher: 5);
        play.Wait(3);
        play.HoldBallOn(0);
        play.Wait(0.5f);
        // The ball is on first, but without a call the batter is neither out nor safe, so he is
        // held.
        Assert.False(play.Batter.bRunnerActive);
        play.Manager.Pvp_BaseForceOut[0] = told;
        play.Wait(0.5f);
        Assert.Equal(told != BaseState.None, play.Batter.bRunnerActive);

        play.Manager.Pvp_BaseTagOut1[0] = told;
        // Together with the two half seconds before, this makes 6.1 s since the ball came to
        // first, just beyond the limit of 6 s.
        play.Wait(5.1f);
        play.Settle();
        Assert.Equal(outs, play.Manager.nOutCount);
    }

    [Fact]
    public void The_copy_of_a_call_doesnt_decide_about_the_next_runner()
    {
        var match = Begin().Manager;
        match.HearTold(match.Pvp_BaseTagOut1, 2, BaseState.Out);
        Assert.Equal(BaseState.Out, match.TakeTold(match.Pvp_BaseTagOut1, 2));
        // The same word again within a second is taken for a copy, so it leaves nothing to take,
        // though the first one has already been used up.
        match.HearTold(match.Pvp_BaseTagOut1, 2, BaseState.Out);
        Assert.Equal(BaseState.None, match.TakeTold(match.Pvp_BaseTagOut1, 2));

        // At 60 frames a second this is just over one second, after which an equal call is news
        // again.
        World.Current.Run(61);
        match.HearTold(match.Pvp_BaseTagOut1, 2, BaseState.Out);
        // There is no base 7; this call must neither throw nor disturb the one waiting for base 2.
        match.HearTold(match.Pvp_BaseTagOut1, 7, BaseState.Out);
        Assert.Equal(BaseState.Out, match.TakeTold(match.Pvp_BaseTagOut1, 2));
    }

    [Fact]
    public void A_late_word_still_sends_him_on()
    {
        var play = Begin();
        play.Hit(20, 10, 20);
        MatchTable.RunUntil(() => play.Batter.state == RunState.FIRSTBASE_SAFE);
        play.Manager.HearTold(play.Manager.Pvp_OneMore, 0, true);
        play.Wait(0.1f);
        Assert.Equal((RunState.MOVE, 1), (play.Batter.state, play.Batter.destPos));
    }

    [Theory]
    [InlineData(false, RunState.FIRSTBASE_SAFE)]
    [InlineData(true, RunState.MOVE)]
    public void Without_a_line_he_goes_on_by_himself(bool isCut, RunState state)
    {
        var play = Begin();
        // extraBases lifts the limit of one base, so in the first row only the missing word keeps
        // him on first.
        play.Hit(30, 15, 10, extraBases: true);
        Mode.bPvpFieldDisconnect = isCut;
        MatchTable.RunUntil(() => play.Batter.currentPos == 0);
        play.Wait(0.1f);
        Assert.Equal(state, play.Batter.state);
    }

    [Fact]
    public void An_order_that_comes_early_waits_for_its_step_of_the_play()
    {
        var play = Begin();
        play.Hit(20, 10, 20);
        play.Manager.Pvp_FiendSync = true;
        MatchTable.RunUntil(() => play.Batter.state == RunState.FIRSTBASE_SAFE);
        play.Manager.HearTold(play.Manager.Pvp_OneMore, 0, true);
        play.Wait(0.1f);
        // 90 steps are 1.5 s. After 0.1 s and then 1.4 s... he still runs forward at about step 84
        // from here, and 0.2 s later, at about step 96, the order has been carried out.
        var order = new PvpRunnerRunnerMoveInfo { pos = 1, bBackMove = true, playStep = play.Field.PlaySteps + 90 };
        play.Manager.OnPlay(pvpmanager.RESERVE_RUNNER_MOVE_INFO, JsonUtils.Serialize(order));
        play.Wait(1.4f);
        Assert.True(play.Batter.bMoveForward);
        play.Wait(0.2f);
        Assert.False(play.Batter.bMoveForward);
    }

    [Fact]
    public void During_one_throw_two_runners_may_be_sent()
    {
        var play = Begin(0, 1);
        play.Hit(15, -10, 22);
        // Everybody moves up one base on the grounder, so the two men from first and second are
        // now found on second and third.
        play.Settle();
        Runner[] runners = [play.Run.getRunner(2)!, play.Run.getRunner(1)!];
        play.Run.runnerGrounderDelayGoingCheck(5);
        foreach (var runner in runners)
            runner.GetPvpInfieldRushInfo(0.2f, true);
        play.Wait(0.3f);
        Assert.All(runners, static runner => Assert.Equal((RunState.MOVE, true), (runner.state, runner.bMoveForward)));
    }

    [Fact]
    public void A_fielder_who_decides_more_than_once_does_as_he_was_told_each_time()
    {
        var match = Begin().Manager;
        match.pvpFlagInit();
        // The last entry goes back to order 0 after order 2 has been heard, so it comes out of
        // turn.
        foreach (var (order, target) in new[] { (0, 1), (0, 0), (2, 3), (0, 1) })
            match.GetThrowSyncInfo(new() { index = 4, order = order, target = target, available = 1 });
        // The third question about order 0 still gets target 0: neither the 1 that came out of
        // turn nor the 3 that belongs to order 2 may show up early.
        foreach (var (order, target) in new[] { (0, 1), (0, 0), (0, 0), (2, 3) })
        {
            // Seeking brings the fitting word into Pvp_throwTarget, so it comes before the read;
            // taking uses it up, so that the next round can find the one after it.
            match.SeekToldThrow(4, order);
            Assert.Equal(target, match.Pvp_throwTarget[4]);
            match.TakeToldThrow(4, order);
        }
    }

    [Fact]
    public void A_call_may_come_later_than_the_throw()
    {
        var play = Begin();
        (play.Run.bOnBase[0], play.Run.bForceOutFlag[0], play.Field.nTargetIndex) = (true, true, 0);
        play.Field.fielder[2].throwCatchCheck();
        // This stays below the 6 s after which the machine would decide by itself, so the count is
        // still 0.
        play.Wait(4);
        Assert.Equal(0, play.Manager.nOutCount);
        play.Manager.HearTold(play.Manager.Pvp_BaseForceOut, 0, BaseState.Out);
        play.Wait(0.1f);
        Assert.Equal(1, play.Manager.nOutCount);
    }

    [Theory]
    [InlineData(true, 0.1f)]
    [InlineData(false, 2.1f)]
    public void The_field_opens_with_the_seed_of_its_play_or_after_a_while(bool isTold, float seconds)
    {
        var play = Begin();
        var match = play.Manager;
        match.eventProcess = EventProcessType.Pitched;
        match.OnPlay(pvpmanager.FIELDING_SYNC, JsonUtils.Serialize(new PvpFieldingSyncInfo()));
        match.pitch.battingSystem.Run(match.pitch.battingSystem.changeFieldView(0));
        // One second without a seed isn't enough to open the field. With the seed it opens within
        // 0.1 s; without it, 2.1 s more have to pass, about three in all.
        play.Wait(1);
        Assert.Equal(EventProcessType.Pitched, match.eventProcess);
        if (isTold)
            match.OnPlay(pvpmanager.RANDOMSEED_INFO, "5");
        play.Wait(seconds);
        Assert.Equal(EventProcessType.Field, match.eventProcess);
    }

    [Fact]
    public void A_result_that_comes_too_late_doesnt_end_the_next_play()
    {
        var play = Begin();
        // The result comes in before the fields of the next play are set up, and its 9 runs must
        // not survive that.
        play.Manager.OnPlay(pvpmanager.FIELD_RESULT_SYNC, JsonUtils.Serialize(new PvpFieldResultSync { myScore = 9 }));
        play.Field.initPitcher(true);
        play.Field.setFieldFlagInit();
        play.Field.bFieldViewActive = true;
        play.Field.Run(play.Field.updateFieldScene(0, true));
        play.Wait(5);
        Assert.Equal(0, play.Manager.nGameScore[0]);
    }

    [Fact]
    public void Messages_that_dont_hold_are_dropped()
    {
        var play = Begin();
        var match = play.Manager;
        match.pvpFlagInit();
        // The rows hold a power that isn't a number, indices beyond their range, lists of the
        // wrong length, values no step knows and text that isn't JSON. They share one match, so a
        // single one that got through would spoil the assertions at the end.
        foreach (var (code, text) in new (byte, string)[]
        {
            (14, """{"ballPower": "NaN", "angle": 10, "angleZ": 10}"""),
            (14, """{"ballPower": 30, "buntFielder": 9}"""),
            (14, """{"ballPower": 30, "possibleDis": [1, 2]}"""),
            (14, """{"ballPower": 30, "buntResult": 77}"""),
            (20, """{"groundTimeH": [1, 2, 3]}"""),
            (21, """{"index": 9, "available": 1}"""),
            (98, """{"index": 0, "target": 4}"""),
            (23, """{"pos": -1, "baseRate": 1}"""),
            (24, """{"curPos": 4}"""),
            (28, """{"dst": 0, "state": 3}"""),
            (30, """{"stealTarget": 40}"""),
            (50, """{"bOnBase": [true], "outCount": 1}"""),
            (50, """{"onBaseRunnerOrder": [0, 0, 9]}"""),
            (50, "[not a record"),
            (99, "third"),
        })
            match.OnPlay(code, text);
        // Here the content is a number where the other messages bring text.
        match.OnPlay(14, 5);
        Assert.False(match.bPVPBattingInfoCheck || match.bPVPStealCheck || match.Pvp_FiendSync || match.Pvp_FiendResultSync);
        // pvpFlagInit leaves -100 in these targets. Distinct folds them into one value, so any
        // target that was set would show as a second one.
        Assert.Equal([-100], [.. match.Pvp_throwAvail.Concat(match.Pvp_OverrunTarget).Append(match.Pvp_RelayTarget).Distinct()]);
        Assert.All(match.Pvp_BaseTagOut2, told => Assert.Equal(BaseState.None, told));
    }

    [Fact]
    public void A_ball_that_was_hit_over_there_flies_alike_here()
    {
        var play = AtPlate(EventProcessType.Pitched);
        play.Manager.bPvpPitchInfoSendCheck = play.Manager.pitchingActionDone = true;
        var hit = new PvpBattingInfo { ballPower = 31, angleZ = 24, angle = -12, bHookorSlice = true, angleHookSlice = 2 };
        play.Manager.OnPlay(14, JsonUtils.Serialize(hit));
        // The first message is already text and keeps its 31. The second carries 12, and the 31
        // expected below shows that it was ignored.
        hit.ballPower = 12;
        play.Manager.OnPlay(15, JsonUtils.Serialize(hit)); // only for those who missed the first
        play.Field.setHitVector(false);
        Assert.Equal((31, 24), (play.Field.ballPower, play.Ball.firstAngleZ));
        Assert.Equal((-12, 2), (play.Ball.firstAngle, play.Ball.angleHookSlice));
        Assert.True(play.Manager.Pvp_bContact && play.Ball.nBallDX > 0);
    }

    [Theory]
    [InlineData(24.6f, -11.7f)]
    [InlineData(23.3f, 12.7f)]
    public void The_fielders_run_where_they_run_over_there(float power, float angle)
    {
        // The places are made into a string before the second match opens, so nothing that happens
        // there can change them.
        var there = Hit(null);
        var places = PlacesOf(there);
        Assert.Equal(places, PlacesOf(Hit(there.Manager)));

        Fielding.Defense Hit(BallPlayManager? told)
        {
            var play = new Fielding.Defense();
            // The first play is this side's own and works out its times and distances; the second
            // is handed those of the first before the hit, and must send the fielders to the same
            // spots.
            var match = play.Manager;
            (Mode.bPvpModeOrvane, match.bMyTurn) = (true, told == null);
            if (told != null)
            {
                (match.Pvp_GroundTimeH, match.Pvp_GroundTimeF) = (told.Pvp_GroundTimeH, told.Pvp_GroundTimeF);
                (match.Pvp_possibleDis, match.Pvp_distanceToBall) = (told.Pvp_possibleDis, told.Pvp_distanceToBall);
            }

            return play.Hit(power, 38, angle);
        }

        // Rounding to whole units keeps tiny differences in the floats from failing the test.
        static string PlacesOf(Fielding.Defense play) =>
            string.Join(' ', play.Field.fielder.Select(static one => $"{one.dstX:0},{one.dstY:0}"));
    }

    [Fact]
    public void Before_a_pitch_the_side_at_bat_says_how_things_stand()
    {
        var play = AtPlate(EventProcessType.PitchReady);
        var match = play.Manager;
        match.OnPlay(101, JsonUtils.Serialize(new PvpBattingReadyInfo
        {
            bOnBase = [false, true, false],
            onBaseRunnerOrder = [0, 3, 0],
            awayScore = 2,
            outCount = 1,
            bTopInning = match.bTopInning,
        }));
        // One cell of each table is marked, so the 77 must arrive at fielder 4 and the 2 at
        // fielder 8 in place 29; mixed up rows or columns would show.
        var chances = new PvpBatterSync { outCount = 1, randSeed = 5 };
        (chances.randomVector[4, 3], chances.fielder_skillBuffer[8, 29]) = (77, 2);
        match.OnPlay(10, JsonUtils.Serialize(chances));
        play.Wait(0.1f);
        // Max finds the 2 runs whichever side's place they are stored in.
        Assert.Equal(("010", 1, 2), (play.Bases, match.nOutCount, match.nGameScore.Max()));
        Assert.Equal((77, 2), (play.Field.fielder[4].vsFielderRange, play.Field.fielder[8].skillBuffer[29]));
    }

    [Fact]
    public void A_steal_that_is_called_off_leaves_the_runner_his_base()
    {
        var play = AtPlate(EventProcessType.Pitched, 0);
        play.Run.set_Steal_Pickoff(0, false);
        play.Run.Run(play.Run.runnerCheckSteal(0.1f));
        play.Wait(0.3f);
        // Once he has broken for second his base counts as free, which is what the message has to
        // undo.
        Assert.False(play.Run.bOnBase[0]);
        play.Manager.OnPlay(113, "disconnectState");
        Assert.True(play.Run.bOnBase[0]);
    }

    private static Diamond Begin(params int[] onBase)
    {
        // The Diamond comes first because its constructor sets bMyTurn to true, which would undo
        // the value given below.
        var play = new Diamond(0, onBase);
        (Mode.bPvpModeOrvane, Mode.bPvpFieldDisconnect) = (true, false);
        (play.Manager.bMyTurn, play.Manager.bLoadingComplete) = (false, true);
        return play;
    }

    private static Diamond AtPlate(EventProcessType moment, params int[] onBase)
    {
        var play = Begin(onBase);
        (play.Manager.playState, play.Manager.eventProcess) = (PlayState.PLAY_BATTING_VIEW_PRE, moment);
        return play;
    }
}
