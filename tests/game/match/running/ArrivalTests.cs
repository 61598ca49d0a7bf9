/*
 * Puts runners, a hit and the ball where a test wants them, and checks the outs, hits, runs and
 * taken bases that follow. All tests but the last build a Diamond, whose fielders stand still, so
 * the ball is on a base only once HoldBallOn puts it there. Wait lets time pass without closing
 * the play, and Settle runs on until nobody moves. Bases count from 0 for first to 3 for home,
 * while the Bases string shows just the first three, so "010" is a man on second.
 */
using LateInnings.Tests.Match.Fielding;

namespace LateInnings.Tests.Match.Running;

public class ArrivalTests
{
    [Fact]
    public void A_forced_runner_is_out_as_soon_as_the_ball_is_there()
    {
        var play = new Diamond(0, 0);
        play.Hit(15, -10, 20, groundCatcher: 5);
        play.Wait(2);
        // Index 1 is second base. HoldBallOn calls setForceOutRunner itself, so the out is there
        // before any further step; the batter is still running and isn't in Bases yet.
        play.HoldBallOn(1);
        Assert.Equal((1, 0, "000"), (play.Manager.nOutCount, play.Manager.nHitCount[0], play.Bases));
        Assert.Equal([true, false], BallPlayManager.Hud.Control.outObj.Select(static lamp => lamp.IsOn)); // while the play goes on

        // The batter hasn't reached first, so the ball there makes the second out of one play,
        // which counts as a double play.
        play.HoldBallOn(0);
        play.Settle();
        Assert.Equal((2, "000", 1), (play.Manager.nOutCount, play.Bases, play.Manager.nDPCount[0]));
    }

    [Fact]
    public void Who_is_out_is_seen_walking_off_until_the_view_changes()
    {
        var play = new Diamond(0, 0);
        CameraManager.ChangeCamera(BallPlayManager._FIELDVIEW, 0, 0);
        play.Hit(15, -10, 20, groundCatcher: 5);
        play.Wait(2);
        var runner = play.Run.getRunner(0)!;
        play.HoldBallOn(1);
        // The variable is never assigned again, so this can turn true only through Runner's own
        // equality operator. The object behind it still answers, which is why its Node can be read
        // below.
        MatchTable.RunUntil(() => runner == null, 10);
        var place = runner.Node.LocalPosition;
        play.Wait(0.5f);
        Assert.True(runner.Node.IsActive);
        Assert.NotEqual(place, runner.Node.LocalPosition);

        CameraManager.ChangeCamera(BallPlayManager._BATTINGVIEW, 0, 0);
        play.Wait(0.1f);
        Assert.True(runner.Node.IsDestroyed);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(6, 0)] // the ball comes too late
    public void Without_force_he_is_out_only_when_he_comes_to_the_ball(float seconds, int outs)
    {
        // The man is on second and first is empty, so the batter forces nobody. With the ball on
        // third after 2 s he runs into it, one out; after 6 s he is already there, none.
        var play = new Diamond(0, 1);
        play.Hit(15, -10, -20, groundCatcher: 3);
        play.Wait(seconds);
        play.HoldBallOn(2);
        Assert.Equal(0, play.Manager.nOutCount);
        play.Settle();
        Assert.Equal((outs, outs == 0), (play.Manager.nOutCount, play.Run.getRunner(2) is { state: not RunState.GO_BENCH }));
    }

    [Fact]
    public void A_tag_at_the_plate_leaves_the_runner_on_third_alone()
    {
        var play = new Diamond(0, 2);
        var catcher = play.Field.fielder[1];
        // Destination 3 is home, so the batter is the one the catcher's tag concerns, though
        // another man stands on third.
        play.Batter.destPos = 3;
        play.Batter.setRunnerBench(false, true, false, false);
        catcher.tagState = 200; // he blocked the plate
        catcher.afterTagMotion();
        Assert.Equal((RunState.STANDBY, RunState.BLOCKED), (play.Run.getRunner(2)!.state, play.Batter.state));
    }

    [Fact]
    public void A_tag_waits_for_the_runner_also_after_a_second_throw()
    {
        var play = new Diamond(0, 1);
        play.Hit(25, 10, -20);
        var (runner, fielder) = (play.Run.getRunner(1)!, play.Field.fielder[4]);
        play.Field.nTargetIndex = 2;
        play.Wait(1);
        // Both passes put the runner back at his start before the catch is checked, so the second
        // throw finds him far away again.
        for (var throws = 0; throws < 2; throws++)
        {
            (runner.posX, runner.posY) = (runner.startX, runner.startY);
            fielder.throwCatchCheck();
            play.Wait(1);
        }

        MatchTable.RunUntil(() => fielder.aStep == ActionStep._TAGGING, 5);
        Assert.InRange(runner.basePositionRate(), 0.5f, 1);
    }

    [Fact]
    public void A_batter_thrown_out_at_third_has_doubled_and_is_gone()
    {
        var play = new Diamond();
        play.Hit(30, 15, 10, extraBases: true);
        // He has to have touched second and be on his way to third before the ball gets there; an
        // earlier out would cost him the double.
        MatchTable.RunUntil(() => play.Batter is { currentPos: 1, destPos: 2 });
        play.HoldBallOn(2);
        MatchTable.RunUntil(() => play.Manager.nOutCount == 1);
        Assert.Equal((1, " double"), (play.Manager.nHitCount[0], play.Manager.strBatterResult[^7..]));

        play.Run.updateRunner();
        Assert.DoesNotContain(true, play.Run.bOnBase);
        Assert.DoesNotContain(true, play.Run.runnerActive);
    }

    [Fact]
    public void Who_turns_round_a_step_from_his_base_is_soon_back()
    {
        var play = new Diamond(0, 2);
        play.Hit(25, 10, 10);
        var runner = play.Run.getRunner(2)!;
        // Home lies at a greater x than third, so he is 80 units off the base when he is called
        // back.
        MatchTable.RunUntil(() => runner.posX > BallPlayManager.Park.thirdX + 80);
        runner.reserveRunnerBack();
        play.HoldBallOn(2);
        play.Wait(1.5f);
        Assert.Equal(1, play.Manager.nOutCount); // the ball waits for him there
    }

    [Fact]
    public void Runners_arrive_when_they_run_after_a_caught_foul_fly()
    {
        var play = new Diamond(0, 0);
        play.Hit(20, 60, 60, flyCatcher: 2);
        play.Wait(1);
        play.Catch(2);
        play.Settle();
        play.Run.getRunner(0)!.setMoveOnBaseAfterCheckState();
        // Settle ends as soon as nobody runs, so he first gets a second to leave the base.
        play.Wait(1);
        play.Settle();
        Assert.Equal("010", play.Bases);
    }

    [Fact]
    public void Whatever_happens_nobody_is_lost_and_no_base_holds_two()
    {
        // The fixed seed gives the same 60 plays on each run, so a failure can be repeated.
        var draw = new Random(5);
        for (var turn = 0; turn < 60; turn++)
        {
            int[] taken = [.. Enumerable.Range(0, 3).Where(_ => draw.Next(2) == 0)];
            var play = new Diamond(draw.Next(2), taken);
            var outs = play.Manager.nOutCount;
            var isGrounder = draw.Next(2) == 0;
            play.Hit(
                draw.Next(12, 32), isGrounder ? -8 : draw.Next(10, 40), draw.Next(-40, 40),
                groundCatcher: isGrounder ? draw.Next(-1, 6) : -1, extraBases: true);
            // Another throw follows with a chance of 5 in 6, until three are out.
            while (draw.Next(6) > 0 && play.Manager.nOutCount < 3)
            {
                play.Wait((float)draw.NextDouble() * 2);
                play.HoldBallOn(draw.Next(4));
                play.Wait((float)draw.NextDouble());
                // Without this the ball would still lie on the base during the next wait and catch
                // whoever came there.
                Array.Clear(play.Run.bBallOnBase);
            }

            play.Settle();
            var standing = play.Run.runner.Where((runner, slot) => play.Run.runnerActive[slot] && runner.checkActive()).ToArray();
            Assert.Distinct(standing.Select(runner => runner.currentPos));
            // Who was there before, plus the batter, must be standing, in or newly out: with two
            // on base, 3 = 1 standing + 1 run + 1 out. Outs from before the play are taken off.
            Assert.Equal(taken.Length + 1, standing.Length + play.Field.getAddScore + play.Manager.nOutCount - outs);
        }
    }

    [Fact]
    public void Whom_an_error_put_on_base_scores_no_earned_run_in_a_later_play()
    {
        var play = new Diamond(0, 2);
        play.Run.getRunner(2)!.bErrorRunner = true;
        play.Run.updateRunner();
        play.Hit(30, 15, 10);
        play.Settle();
        Assert.Equal((1, 0), (play.Field.getAddScore, play.Field.getAddErrScore));
    }

    [Fact]
    public void However_long_a_play_has_lasted_who_is_on_his_way_home_may_score()
    {
        var play = new Defense("001").Hit(20, 15, 5);
        play.Until(() => play.Run.getRunner(2) is { bMoveForward: true } runner && runner.basePositionRate() > 0.1f);
        // Diamond keeps this clock at 0 to hold a play open; a high value stands for a play that
        // has gone on for long.
        play.Field.returnCheckTime2 = 15;
        Assert.Equal("1 out, 1 in, 000", play.Finish().Result);
    }
}
