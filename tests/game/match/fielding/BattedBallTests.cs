/*
 * Hits balls at a nine-man defence and checks who held the ball, in what order, and how outs, runs
 * and bases stand afterwards. A test builds a Defense, may set skills, error flags or counts on
 * it, starts the ball with Hit or Bunt and runs the play with Until or Finish. Until is what
 * records the holders, so Hands fills up while the play runs. Finish also asserts that the play
 * did not have to be ended by force, so it is a check as well as a wait.
 */
namespace LateInnings.Tests.Match.Fielding;

public class BattedBallTests
{
    /// <summary>
    /// The three numbers are power, angleZ and angle, in the order that Hit takes them. In the row
    /// "110" the ball goes from short to second to first for a single out: the runner from first is
    /// forced, so 101 is the batter on first and the runner from second on third. A man who holds
    /// the ball twice running is listed once.
    /// </summary>
    [Theory]
    [InlineData("000", 20, -10, 0, "0-2", "1 out, 0 in, 000")]
    [InlineData("000", 20, -10, 30, "4-2", "1 out, 0 in, 000")]
    [InlineData("000", 20, -10, 15, "5-2", "1 out, 0 in, 000")]
    [InlineData("000", 20, -10, -15, "3-2", "1 out, 0 in, 000")]
    [InlineData("000", 20, -10, -30, "2", "1 out, 0 in, 000")]
    [InlineData("000", 32, 3, -22, "8-3", "0 out, 0 in, 100")] // through the infield
    [InlineData("000", 25, 65, 22, "5", "1 out, 0 in, 000")]
    [InlineData("110", 20, -10, 15, "5-3-2", "1 out, 0 in, 101")] // too slow for two
    [InlineData("100", 22, -10, 6, "5-2", "1 out, 0 in, 100")] // he steps on second himself and throws on
    [InlineData("111", 25, -10, 0, "0-1-2", "2 out, 0 in, 011")]
    [InlineData("001", 30, 50, -22, "8-3-1", "1 out, 1 in, 000")] // he tags up
    [InlineData("100", 35, 50, -8, "7-3-1", "0 out, 1 in, 010")] // off the fence
    public void Balls_go_from_hand_to_hand(string onBase, float power, float angleZ, float angle, string hands, string result)
    {
        var play = new Defense(onBase).Hit(power, angleZ, angle).Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }

    [Fact]
    public void A_run_before_the_third_out_counts_only_when_that_was_a_tag()
    {
        var forced = new Defense("111");
        forced.Manager.nOutCount = forced.Manager.newOutCount = 2;
        // Hit returns the Defense with the play begun but not yet run, so the pending run is in
        // place before Finish decides whether it reaches nGameScore.
        forced.Hit(25, -10, 15).Field.getAddScore = 1;
        Assert.Equal(0, forced.Finish().Manager.nGameScore[0]);

        var tagged = new Defense("010");
        tagged.Manager.nOutCount = tagged.Manager.newOutCount = 2;
        tagged.Hit(25, -10, 15).Field.getAddScore = 1;
        tagged.Run.getRunner(1)!.runnerGroundOut();
        Assert.Equal(1, tagged.Finish().Manager.nGameScore[0]);
    }

    [Fact]
    public void Infielders_who_know_each_other_turn_two_though_their_figures_cant_show_it()
    {
        var play = new Defense("100");
        foreach (var (index, skill) in new[] { (3, SkillIndex.Compatibility2), (5, SkillIndex.Compatibility) })
        {
            // The buffer counts its skills from DivingCatch, so that value has to be subtracted to
            // get the slot. Second base (3) and short (5) get different halves of the pair.
            play[index].skillBuffer[skill - SkillIndex.DivingCatch] = 1;
            play[index].anim.Data = null;
        }

        play.Hit(30, -10, -12).Finish();
        Assert.Equal(("3-5-2", "2 out, 0 in, 000"), (play.Hands, play.Result));
    }

    [Theory]
    [InlineData(-38, true, "2-3", "1 out, 0 in, 010")]
    [InlineData(38, true, "4-2", "1 out, 0 in, 010")]
    [InlineData(0, false, "0-5-2", "1 out, 0 in, 100")]
    public void The_corners_come_in_for_a_bunt(float angle, bool succeeds, string hands, string result)
    {
        var play = new Defense("100").Bunt(SimulBuntType.SACRIFY, succeeds, angle).Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }

    [Fact]
    public void A_master_bunts_past_the_pitcher_and_is_at_first_before_the_ball()
    {
        var play = new Defense();
        // Set before Bunt, because Bunt launches the ball and opens the field before it returns.
        play.Manager.afterHitBattterSkill = SkillIndex.BuntMaster;
        play.Bunt(SimulBuntType.DRAG, succeeds: false, angle: 0).Finish();
        Assert.Equal(("4-2", "0 out, 0 in, 100"), (play.Hands, play.Result));
    }

    [Fact]
    public void One_of_two_who_go_for_a_fly_gives_way()
    {
        var play = new Defense().Hit(32.5f, 56, 15);
        // Waiting for the flag shows that the two really met, which the outs and hands alone would
        // not prove.
        play.Until(() => play.Field.bFielderCrushEffect).Finish();
        Assert.Equal(("6-5-3", "1 out, 0 in, 000"), (play.Hands, play.Result));
    }

    [Fact]
    public void Nobody_runs_through_the_fence()
    {
        var play = new Defense(opening: 4);
        play.Field.bHomerunStealTry = true; // somebody leapt for the ball before
        play.Hit(37.5f, 62, 22.5f);
        play.Until(() => play[6].actState == FielderAction._COLLISION).Finish();
        Assert.Equal("0 out, 0 in, 001", play.Result);
    }

    /// <summary>Whatever is hit, whoever errs and whatever skill shows, somebody ends the play.</summary>
    [Fact]
    public void No_play_hangs()
    {
        var random = new Random(3);
        for (var tries = 0; tries < 40; tries++)
        {
            var play = new Defense(Convert.ToString(random.Next(8), 2).PadLeft(3, '0'), random.Next(300, 1100));
            foreach (var fielder in play.Field.fielder)
            {
                // One value in six drops the ball and another throws it wild, so a fielder gets at
                // most one of the two flags.
                var luck = random.Next(6);
                (fielder.bCatchErrorFlag, fielder.bThrowErrorFlag) = (luck == 0, luck == 1);
                // The integer division gives 1 for a 3 and 0 for 0, 1 and 2, so a skill shows one
                // time in four.
                for (var skill = 0; skill < fielder.skillBuffer.Length; skill++)
                    fielder.skillBuffer[skill] = (byte)(random.Next(4) / 3);
            }

            // Finish carries the real check here: it fails if the play had to be ended by force.
            play.Hit(random.Next(12, 38), random.Next(-35, 70), random.Next(-44, 45)).Finish();
            Assert.InRange(play.Manager.nOutCount, 0, 3);
        }
    }

    /// <summary>A match that is steered picks who gets the ball, and hits it so that he does.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    public void A_ball_that_is_made_for_a_fielder_finds_him(int index)
    {
        for (var tries = 0; tries < 2; tries++)
        {
            var play = new Defense();
            // Outfielders (above 5) get a fly, once for each direction; infielders get a grounder
            // aimed 2 beside their default angle. X, Y and Z come back as power, angleZ and angle.
            var ball = index > 5
                ? play.Ball.getFlyCatchCountSimulator_FlyballCatch(index, tries % 2 == 0 ? 1 : -1, true)
                : play.Ball.getGrounderCatch_NormalGrounder(index, 24, -10, play.Manager.defenseDefaultAngle(index) + 2);
            play.Hit(ball.X, ball.Y, ball.Z).Finish();
            Assert.StartsWith($"{index}", play.Hands);
        }
    }

    [Fact]
    public void No_home_run_is_signalled_while_somebody_may_still_catch_it()
    {
        var play = new Defense();
        play[6].skillBuffer[SkillIndex.HomerunSteal - SkillIndex.DivingCatch] = 1;
        play.Hit(32.75f, 45, 28).Until(() => play.Ball.bBallCatched);
        Assert.DoesNotContain(play.Field.judge.judge, umpire => umpire.maxTime == 20); // as long as that sign
    }
}
