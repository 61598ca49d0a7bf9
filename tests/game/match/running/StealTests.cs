/*
 * Checks steals and pick-offs, from the order to the call. set_Steal_Pickoff orders a steal when
 * its second argument is false and a throw to the base when it is true. Break gives the first
 * order, starts runnerCheckSteal and waits until the runner is off; a test then adds a throw, a
 * hit or a catch and reads the bases, outs and steals. The pick-off tests start from a plain
 * Diamond, because the runner must still be at his base.
 */
namespace LateInnings.Tests.Match.Running;

public class StealTests
{
    /// <summary>
    /// A man goes along only if those behind him need his base: with "110" the one on second has to
    /// leave, with "101" the one on third may stay, because second is free.
    /// </summary>
    [Theory]
    [InlineData("100", 0, "100")]
    [InlineData("110", 0, "110")]
    [InlineData("111", 0, "111")]
    [InlineData("101", 0, "100")]
    [InlineData("011", 1, "011")]
    [InlineData("100", 1, "000")] // nobody there
    public void Who_stands_in_the_way_of_a_steal_goes_too(string taken, int from, string going)
    {
        var play = Break(taken, from);
        Assert.Equal(going, string.Concat(Enumerable.Range(0, 3).Select(
            index => play.Run.getRunner(index)?.state == RunState.MOVE ? '1' : '0')));
        // The third digit is the man on third, and his only next base is home.
        Assert.Equal((going != "000", going[2] == '1'), (play.Run.bStealBase, play.Run.bHomeSteal));
    }

    [Theory]
    [InlineData(false, "010", 0, 1)]
    [InlineData(true, "000", 1, 0)]
    public void A_steal_is_a_race_with_the_catchers_throw(bool isBallFirst, string after, int outs, int steals)
    {
        var play = Break("100", 0);
        play.Field.setStealState();
        play.Field.setFielderDeactive();
        play.Wait(1);
        // After a second the runner is still short of second, so a ball there beats him; otherwise
        // he arrives and the steal is counted.
        if (isBallFirst)
            play.HoldBallOn(1);
        play.Settle();
        Assert.Equal((after, outs, steals), (play.Bases, play.Manager.nOutCount, play.Manager.nStealCount[0]));
    }

    [Fact]
    public void A_hit_finds_the_stealing_runner_on_his_way()
    {
        var play = Break("100", 0);
        var way = play.Run.getRunner(0)!.basePositionRate();
        play.Hit(20, -5, -15, groundCatcher: 3);
        play.Wait(0.1f);
        // The hit must not put him back to his start: what he has already run is the lower bound.
        Assert.InRange(play.Run.getRunner(0)!.basePositionRate(), way, 1);
        Assert.False(play.Run.bStealBase);
        play.Settle();
        Assert.Equal("110", play.Bases);
    }

    [Fact]
    public void A_stolen_base_is_his_only_once_the_hit_has_been_fielded()
    {
        var play = Break("100", 0);
        play.Wait(4);
        // 4 s are enough to run the distance, yet he still belongs to first. That is why the
        // caught fly can send him back there.
        Assert.Equal(0, play.Run.getRunner(0)?.currentPos);
        play.Hit(33, 45, 1, flyCatcher: 7);
        play.Wait(0.1f);
        play.Catch(7);
        play.Settle();
        Assert.Equal("100", play.Bases);
    }

    [Theory]
    [InlineData(0, true, PickOffState.Out, 1)]
    [InlineData(0, true, PickOffState.None, 0)]
    [InlineData(0, false, PickOffState.None, 0)] // he never left for good
    [InlineData(1, true, PickOffState.Out, 1)]
    [InlineData(1, false, PickOffState.None, 0)]
    [InlineData(2, true, PickOffState.None, 0)]
    public void A_throw_to_his_base_catches_only_who_meant_to_steal(int onBase, bool isStealing, PickOffState verdict, int outs)
    {
        var play = new Diamond(0, onBase);
        var run = play.Run;
        if (isStealing)
            run.set_Steal_Pickoff(onBase, false);
        run.set_Steal_Pickoff(onBase, true);
        (run.bPickOff, run.pickOffState) = (true, verdict);
        run.bBallOnBase[onBase] = true; // from the play before
        play.Field.setCharActive();
        run.runnerCheckPickOff();
        // The mark left on the base is there all this time, and only the ball held afterwards may
        // make the out.
        play.Wait(1.1f);
        play.HoldBallOn(onBase);
        play.Wait(3);
        Assert.Equal((outs, outs == 0), (play.Manager.nOutCount, run.getRunnerIndex(onBase) >= 0));
        Assert.Equal(outs == 1, run.bPickOffResultOut);
    }

    [Theory]
    [InlineData(0, true, SkillIndex.None, PickOffState.Out)]
    [InlineData(0, true, SkillIndex.RunnerPickoffDefense, PickOffState.None)]
    [InlineData(0, false, SkillIndex.None, PickOffState.None)]
    [InlineData(2, true, SkillIndex.None, PickOffState.None)]
    public void The_pitcher_catches_only_who_meant_to_steal(int onBase, bool isStealing, SkillIndex skill, PickOffState verdict)
    {
        var play = new Diamond(0, onBase);
        var run = play.Run;
        if (isStealing)
            run.set_Steal_Pickoff(onBase, false);
        GiveSkill(run.getRunner(onBase)!, skill);
        // The skill has to be given before this call, so that it is in place when the pitcher's
        // throw is judged.
        run.stealCheckerBuffer();
        play.Field.fielder[0].setPickOffState(onBase);
        Assert.Equal((verdict, false), (run.pickOffState, run.getRunner(onBase)!.bStealFlag));
    }

    /// <summary>
    /// The first three rows go against the speeds: a pitch-out catches even a fast man, a stray
    /// pitch or the skill saves even a slow one. Only in the last two does speed against throw
    /// decide.
    /// </summary>
    [Theory]
    [InlineData(1500, 100, true, false, SkillIndex.None, true)] // nobody outruns a pitch-out
    [InlineData(100, 1500, false, true, SkillIndex.None, false)] // nor catches a pitch that went astray
    [InlineData(100, 1500, false, false, SkillIndex.RunnerTheSteal, false)]
    [InlineData(100, 1500, false, false, SkillIndex.None, true)]
    [InlineData(1500, 100, false, false, SkillIndex.None, false)]
    public void The_catcher_beats_slow_thieves(
        int speed, int throwing, bool isPitchOut, bool isAstray, SkillIndex skill, bool isOut)
    {
        var play = Break("100", 0);
        var (runner, catcher, pitcher) = (play.Run.getRunner(0)!, play.Field.fielder[1], play.Manager.pitcher);
        runner.pRunner.runningValue = speed;
        GiveSkill(runner, skill);
        catcher.pFielder = new CPlayer { throwValue = throwing };
        pitcher.bPitchOut = isPitchOut;
        pitcher.missControlType = isAstray ? MissControlType.Up : MissControlType.None;
        // Kept because checkStealResult changes the runner too: a pace above the 1000 passed in
        // means out and no gain in speed, while a man who is to be safe is made faster.
        var before = runner.curSpeed;
        var pace = catcher.checkStealResult(1000, 1);
        Assert.Equal((isOut, isOut), (pace > 1000, runner.curSpeed <= before));
        Assert.False(pitcher.bPitchOut);
    }

    [Theory]
    [InlineData(BotRunner.Never, 1500, 0)]
    [InlineData(BotRunner.Soso, 600, 35)]
    [InlineData(BotRunner.LoveSteal, 600, 50)]
    [InlineData(BotRunner.LoveSteal, 100, 0)]
    public void A_bot_plans_steals_by_its_character_and_the_runners_speed(BotRunner type, int speed, int percent)
    {
        var play = new Diamond(0, 0);
        play.Manager.bMyTurn = false;
        play.Manager.botRunnerType = type;
        play.Run.getRunner(0)!.pRunner.runningValue = speed;
        play.Field.fielder[1].pFielder = new CPlayer { throwValue = 480 };
        var plans = Enumerable.Range(0, 2000).Count(_ =>
        {
            play.Run.setStealCount();
            return play.Run.stealCount < 2;
        });
        // 2000 plans divided by 20 give percent. At 50% chance alone shifts the share by about 1.1
        // points, so a margin of 4 rarely fails without cause.
        Assert.InRange(plans / 20f, percent - 4, percent + 4);
    }

    private static void GiveSkill(Runner runner, SkillIndex skill)
    {
        // The buffer starts at RunnerTheSteal, so a skill that comes before it would give a
        // negative index.
        if (skill > 0)
            runner.skillBuffer[skill - SkillIndex.RunnerTheSteal] = 1;
    }

    /// <summary>A pitch is thrown after an order to steal.</summary>
    private static Diamond Break(string taken, int from)
    {
        // The digits become base indices, so "101" puts men on 0 and 2.
        var play = new Diamond(0, [.. Enumerable.Range(0, 3).Where(index => taken[index] == '1')]);
        play.Manager.playState = PlayState.PLAY_BATTING_VIEW;
        // The order has to stand before runnerCheckSteal starts, since that is what sends the
        // runner off.
        play.Run.set_Steal_Pickoff(from, false);
        play.Run.Run(play.Run.runnerCheckSteal(0.2f));
        play.Wait(0.6f);
        return play;
    }
}
