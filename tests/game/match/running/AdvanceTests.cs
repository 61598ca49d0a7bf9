/*
 * Checks who runs, waits, returns or scores on a Diamond, which is given the outs and the indices
 * of the taken bases. Bases are written as strings with one character for each index from 0, first
 * base, to 2, so "101" means first and third. A test hits the ball, lets time pass with Wait, may
 * report a catch, and calls Settle to let the running finish before bases and runs are read.
 * Checks made before Settle look at decisions while the ball is still in play.
 */
namespace LateInnings.Tests.Match.Running;

public class AdvanceTests
{
    /// <summary>
    /// The result has four flags, the last being home. With "111" the batter pushes everyone and
    /// all four are set; with "101" the empty second base breaks the chain, so the runner on third
    /// need not go.
    /// </summary>
    [Theory]
    [InlineData("100", "1100")] // the batter drives him to second
    [InlineData("110", "1110")]
    [InlineData("111", "1111")]
    [InlineData("101", "1100")]
    [InlineData("001", "1100")]
    public void A_runner_is_forced_as_far_as_the_bases_behind_him_are_taken(string taken, string forced)
    {
        var run = new Diamond().Run;
        run.bOnRunning[0] = true;
        for (var index = 0; index < 3; index++)
            run.bOnBase[index] = taken[index] == '1';
        run.checkForcedOut();
        Assert.Equal(forced, string.Concat(run.bForceOutFlag.Select(flag => flag ? '1' : '0')));

        // During a pick-off the batter is not running, so nobody is pushed and even flags that
        // were set before must be cleared.
        run.bPickOff = true;
        run.checkForcedOut();
        Assert.DoesNotContain(true, run.bForceOutFlag);
    }

    /// <summary>
    /// Forced runners go whoever fields the ball, as the last two rows show. An unforced one goes
    /// or stays by who has it: from second he stays against fielder 5 and runs against fielder 3.
    /// </summary>
    [Theory]
    [InlineData("010", 5, "000")] // nobody forces him, and the shortstop has the ball before him
    [InlineData("010", 3, "010")]
    [InlineData("001", 4, "000")]
    [InlineData("001", 5, "001")]
    [InlineData("011", 2, "000")]
    [InlineData("110", 5, "110")]
    [InlineData("111", 4, "111")]
    public void On_a_grounder_those_run_who_must_or_who_can(string taken, int fielder, string running)
    {
        var play = new Diamond(0, Bases(taken));
        play.Hit(15, -10, 0, groundCatcher: fielder);
        play.Wait(0.8f);
        // Forward gives 1 only to a runner who is under way or ready to go on; one who is turning
        // back counts as 0, and so does an empty base.
        Assert.Equal(running, Forward(play));
    }

    /// <summary>
    /// The first look finds him still on third, because the ball could yet be fielded near him. He
    /// scores only after it has passed, so the run appears after Settle.
    /// </summary>
    [Fact]
    public void A_runner_on_third_goes_home_once_the_ball_is_through()
    {
        var play = new Diamond(0, 2);
        play.Hit(25, 3, 20, groundCatcher: 4);
        play.Wait(0.8f);
        Assert.Equal("000", Forward(play));
        play.Settle();
        Assert.Equal(1, play.Field.getAddScore);
    }

    /// <summary>
    /// Before the catch the runner from first has gone part of the way and waits, while the one on
    /// third stands ready on his base. After it third scores, second moves up to third and first
    /// returns, which makes "111" into "101" with one run and one out.
    /// </summary>
    [Fact]
    public void On_a_fly_the_runners_wait_for_the_catch()
    {
        var play = new Diamond(0, 0, 1, 2);
        play.Hit(33, 45, 1, flyCatcher: 7);
        play.Wait(2);
        Assert.Equal((RunState.WAIT, RunState.STANDBY), (play.Run.getRunner(0)!.state, play.Run.getRunner(2)!.state));
        play.Catch(7);
        play.Settle();
        Assert.Equal((1, 1, "101"), (play.Field.getAddScore, play.Manager.nOutCount, play.Bases));
    }

    [Theory]
    [InlineData(1, "010")]
    [InlineData(2, "001")]
    public void Who_left_before_the_catch_has_to_go_back(int onBase, string after)
    {
        var play = new Diamond(0, onBase);
        play.Hit(33, 45, 1, flyCatcher: 7);
        play.Wait(2);
        // Sends him off by hand before the catch, which he would not do himself. The catch must
        // then bring him back to the base he left, with no run scored.
        play.Run.getRunner(onBase)!.setMove();
        play.Wait(0.5f);
        play.Catch(7);
        play.Settle();
        Assert.Equal((0, 1, after), (play.Field.getAddScore, play.Manager.nOutCount, play.Bases));
    }

    /// <summary>
    /// The ball goes up so steeply that the batter reaches first while it is still in the air. His
    /// arrival must not push the runner on second, who has to wait for the catch.
    /// </summary>
    [Fact]
    public void A_batter_who_is_at_first_before_the_catch_sends_nobody_off()
    {
        var play = new Diamond(0, 1);
        play.Hit(34, 75, 1, flyCatcher: 5, extraBases: true);
        MatchTable.RunUntil(() => play.Batter.currentPos == 0, 6);
        play.Wait(0.2f);
        // Makes sure that the ball is still up; after a bounce the runner would be free to go and
        // the check below would mean nothing.
        Assert.False(play.Ball.bBound);
        Assert.Equal((RunState.STANDBY, 0), (play.Run.getRunner(1)!.state, play.Batter.currentPos));
    }

    /// <summary>
    /// The runner is already on his way back to first when the ball drops. He has to turn once more
    /// to make room for the batter, so both first and second are taken at the end.
    /// </summary>
    [Fact]
    public void A_runner_who_turned_back_runs_again_when_the_ball_drops()
    {
        var play = new Diamond(0, 0);
        play.Hit(12, 10, 0, flyCatcher: 0);
        var runner = play.Run.getRunner(0)!;
        runner.setMoveBack(false);
        play.Wait(0.1f);
        play.Run.setRunnerMoveAfterBound();
        play.Settle();
        Assert.Equal("110", play.Bases);
    }

    /// <summary>
    /// A catch would end the half anyway, so waiting gains nothing and all three are running after
    /// two seconds. The catch then makes the third out and clears the bases at once, without
    /// Settle.
    /// </summary>
    [Fact]
    public void With_two_outs_nobody_waits()
    {
        var play = new Diamond(2, 0, 1, 2);
        play.Hit(28, 45, 1, flyCatcher: 7);
        play.Wait(2);
        Assert.Equal("111", Forward(play));
        play.Catch(7);
        Assert.Equal((3, "000"), (play.Manager.nOutCount, play.Bases));
    }

    [Fact]
    public void A_home_run_brings_everybody_home()
    {
        var play = new Diamond(0, 0, 1, 2);
        play.Hit(45, 38, 1);
        play.Settle();
        Assert.Equal((4, "000", 1), (play.Field.getAddScore, play.Bases, play.Manager.nHitCount[0]));
    }

    /// <summary>
    /// A runner moves only if each base behind him is taken: from "010" nobody does and the batter
    /// fills first, while from "111" everyone does and one run comes in.
    /// </summary>
    [Theory]
    [InlineData("000", "100", 0)]
    [InlineData("010", "110", 0)]
    [InlineData("101", "111", 0)]
    [InlineData("111", "111", 1)]
    public void A_walk_moves_only_those_who_have_to_make_room(string before, string after, int runs)
    {
        var play = new Diamond(0, Bases(before));
        play.Field.setFourBallCall();
        play.Settle();
        Assert.Equal((after, runs), (play.Bases, play.Field.getAddScore));
    }

    /// <summary>
    /// A runner starts on first. A far ball gives him second, a near one holds him unless the
    /// batter walks. After a third strike that was not held, the near ball lets the batter run only
    /// with two outs.
    /// </summary>
    [Theory]
    [InlineData(FieldParm.WildPitchCase.RunnerOnBase, false, 0, "010")]
    [InlineData(FieldParm.WildPitchCase.RunnerOnBase, true, 0, "100")]
    [InlineData(FieldParm.WildPitchCase.BaseOnBall, true, 0, "110")]
    [InlineData(FieldParm.WildPitchCase.NotOut, false, 0, "110")]
    [InlineData(FieldParm.WildPitchCase.NotOut, true, 2, "110")]
    [InlineData(FieldParm.WildPitchCase.NotOut, true, 0, "100")] // first base is taken: he is out
    public void A_pitch_that_gets_away_is_worth_a_base(
        FieldParm.WildPitchCase wildCase, bool isBlocked, int outs, string after)
    {
        var play = new Diamond(outs, 0);
        play.Manager.pitcher.wildPitchType = isBlocked ? WildPitchType.Near : WildPitchType.Far;
        play.Field.setWildPitchState(wildCase);
        play.Field.setFielderDeactive();
        play.Wait(0.5f);
        var isOut = after == "100" && wildCase == FieldParm.WildPitchCase.NotOut;
        // Lamp 0 shows the first out. With two outs to begin with it may be lit already, so it is
        // checked only when the play started with none.
        Assert.Equal(isOut, BallPlayManager.Hud.Control.outObj[0].IsOn && outs == 0); // while the play goes on
        play.Settle();
        Assert.Equal((after, outs + (isOut ? 1 : 0)), (play.Bases, play.Manager.nOutCount));
    }

    /// <summary>
    /// Turns the string into the indices that Diamond takes: "101" becomes 0 and 2.
    /// </summary>
    private static int[] Bases(string taken) => [.. Enumerable.Range(0, 3).Where(index => taken[index] == '1')];

    /// <summary>Who has left which base for the next one.</summary>
    private static string Forward(Diamond play) => string.Concat(Enumerable.Range(0, 3)
        .Select(play.Run.getRunner)
        .Select(runner => runner is { bMoveForward: true, state: RunState.MOVE or RunState.WAIT or RunState.CHECK } ? '1' : '0'));
}
