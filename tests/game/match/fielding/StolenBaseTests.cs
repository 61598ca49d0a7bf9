/*
 * Plays what happens without a hit: steals, pick-offs, wild pitches and walks with a runner on the
 * move. Break sends a runner off with the pitch, Steal adds the catcher's throw, and PickOff has
 * the pitcher throw to a base. Some tests go on to a second play with NextPitch, and the hands of
 * both plays then stand in one list.
 */
namespace LateInnings.Tests.Match.Fielding;

public class StolenBaseTests
{
    [Fact]
    public void A_runners_skill_counts_for_the_missions()
    {
        var play = new Defense("100");
        var runner = play.Run.getRunner(0)!;
        runner.pRunner.skillAdd2(SkillIndex.RunnerTheSteal, 101, new int[8], -1);
        runner.initSkill();
        // There is no assertion because the wait is the test: it ends when the flag comes up.
        play.Steal(0).Until(() => play.Field.bRunningSkillActive);
    }

    [Theory]
    [InlineData("100", 0, "1-5", "1 out, 0 in, 000")]
    [InlineData("100", 99, "1-5", "0 out, 0 in, 010")]
    [InlineData("010", 0, "1-4", "1 out, 0 in, 000")]
    [InlineData("110", 99, "1-4", "0 out, 0 in, 011")] // nobody runs for first
    [InlineData("001", 99, "1", "1 out, 0 in, 000")] // into the catcher's arms
    public void A_throw_comes_as_the_catchers_roll_wants_it(string onBase, int roll, string hands, string result)
    {
        var play = new Defense(onBase);
        play[1].vsFielderRange = roll;
        // The thief is the man on the lowest base taken. For "110" that is the one on first; the
        // man on second goes too, so the throw is to third and 011 is left.
        play.Steal(onBase.IndexOf('1')).Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }

    [Theory]
    [InlineData("100", true, 300, "1 out, 0 in, 000")] // however slow the pitcher's arm
    [InlineData("010", true, 300, "1 out, 0 in, 000")]
    [InlineData("100", false, 1100, "0 out, 0 in, 100")]
    [InlineData("001", true, 1100, "0 out, 0 in, 001")]
    public void A_runner_who_leans_is_picked_off(string onBase, bool isStealing, int rating, string result) =>
        Assert.Equal(result, new Defense(onBase, rating).PickOff(onBase.IndexOf('1'), isStealing).Finish().Result);

    [Theory]
    [InlineData(WildPitchType.Far, false, "0-2-1-0", "0 out, 0 in, 010")]
    [InlineData(WildPitchType.Near, false, "0-2-1", "0 out, 0 in, 100")] // blocked
    [InlineData(WildPitchType.Far, true, "4-2-1-0", "1 out, 0 in, 001")]
    public void The_catcher_fetches_a_pitch_that_got_away(WildPitchType type, bool isAfterBunt, string hands, string result)
    {
        var play = new Defense("100");
        _ = isAfterBunt ? play.Bunt(SimulBuntType.SACRIFY, true, 38) : play.PickOff(0, false);
        // This play only sets the scene, but its holders stay in Hands. In "4-2-1-0" the bunt
        // gives 4-2 and the wild pitch 1-0; the bunt also leaves one out and the runner on second.
        play.Finish().NextPitch();
        play.Manager.pitcher.wildPitchType = type;
        play.Field.setWildPitchState(FieldParm.WildPitchCase.RunnerOnBase);
        play.Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }

    /// <summary>
    /// Three balls make this pitch a walk, two strikes a strikeout. On strike three a far ball lets
    /// the batter reach first, while a blocked one leaves him out and the runner on first.
    /// </summary>
    [Theory]
    [InlineData("100", 3, 0, WildPitchType.Far, "0 out, 0 in, 110")]
    [InlineData("010", 3, 0, WildPitchType.Near, "0 out, 0 in, 110")] // blocked: he goes back
    [InlineData("100", 0, 2, WildPitchType.Far, "0 out, 0 in, 110")]
    [InlineData("100", 0, 2, WildPitchType.Near, "1 out, 0 in, 100")]
    public void An_at_bat_ends_although_somebody_steals_on_the_wild_pitch(
        string onBase, int balls, int strikes, WildPitchType type, string result)
    {
        var play = new Defense(onBase).Break(onBase.IndexOf('1'));
        var match = play.Manager;
        (match.nBallCount, match.nStrikeCount, match.bStrikeCheck) = (balls, strikes, strikes == 2);
        match.pitcher.wildPitchType = type;
        match.pitcher.checkCount();
        // Finish waits for the field view to close, so it would return at once if the view had not
        // opened yet.
        play.Until(() => play.Field.bFieldViewActive);
        Assert.Equal(result, play.Finish().Result);
    }

    [Theory]
    [InlineData("011", 1, "0 out, 0 in, 111")] // first base was free: nobody has to go home
    [InlineData("111", 0, "0 out, 1 in, 111")]
    public void On_ball_four_a_thief_keeps_only_the_base_that_he_has_to_take(string onBase, int from, string result)
    {
        var play = new Defense(onBase).Break(from);
        play.Field.setFourBallCall();
        Assert.Equal(result, play.Finish().Result);
    }

    [Fact]
    public void After_a_foul_a_thief_has_his_own_pace_again()
    {
        var play = new Defense("100", 300);
        var runner = play.Run.getRunner(0)!;
        play.Run.setRunnerStandBy();
        var pace = (runner.curSpeed, runner.accelRate);
        // Angle 65 makes the ball foul; the pace was read in standby before the break and is
        // compared once the next pitch has begun.
        play.Break(0).Hit(25, 40, 65).Finish().NextPitch();
        Assert.Equal(pace, (runner.curSpeed, runner.accelRate));
    }

    [Fact]
    public void A_pick_off_by_a_weak_arm_lasts_until_the_umpire_has_called()
    {
        var play = new Defense("100", 400).PickOff(0, false);
        play.Until(() => play.Ball.step == BallStep.BALL_THROW_CATCH);
        World.Current.Run(60);
        Assert.True(play.Field.bFieldViewActive);
    }
}
