/*
 * Checks when the skills of batters and pitchers wake up and what they add. Most tests call Duel
 * on the MatchTable to put skills into play, set the state of the match on the BallPlayManager,
 * and run checkBatterSkill or checkPitcherSkill, whose answer says whether there is a new skill to
 * show. Only then do the Add methods, or setAfterHitBatterSkill for a hit, give the values under
 * test. Skill values are often scaled on the way, so the expected numbers differ from those in the
 * skill.
 */
namespace LateInnings.Tests.Match;

public class SkillTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Fact]
    public void Concentration_grows_with_each_pitch()
    {
        table.Duel(MatchTable.Skill(SkillIndex.Concentration, (SkillStatType.CONTACT_VAL, 50), (SkillStatType.POWER_PER, 500)));

        var bonus = new List<(int, int)>();
        // The loop counts with the manager's own pitchCount, because the skill reads it. The first
        // pitch brings nothing, and each later one adds 500 contact and 25 power. The skill is
        // reported as new on the first pitch alone.
        for (Manager.pitchCount = 1; Manager.pitchCount <= 3; Manager.pitchCount++)
        {
            Assert.Equal(Manager.pitchCount == 1, Manager.checkBatterSkill());
            bonus.Add((Manager.AddSkillContact(), Manager.AddSkillPower()));
        }

        Assert.Equal([(0, 0), (500, 25), (1000, 50)], bonus);
    }

    [Fact]
    public void Skills_for_the_hit_show_one_by_one_and_the_last_one_acts()
    {
        table.Duel(
            MatchTable.Skill(SkillIndex.BuntMaster),
            MatchTable.Skill(SkillIndex.LineDrive, (SkillStatType.EXITVELOCITY_PER, 1000)));

        var waiting = new List<(bool, SkillIndex)>();
        for (var pitch = 0; pitch < 3; pitch++)
            waiting.Add((Manager.checkBatterSkill(), Manager.afterHitBattterSkill));
        // Each check brings up one skill for the hit and replaces the one before. The third finds
        // nothing new, but LineDrive stays in place and is the one that will act.
        Assert.Equal([(true, SkillIndex.BuntMaster), (true, SkillIndex.LineDrive), (false, SkillIndex.LineDrive)], waiting);

        Manager.field.ballPower = 32;
        Manager.field.ball.angleZ = 16;
        Manager.setAfterHitBatterSkill();
        // The value of 1000 means ten percent, so 32 becomes 35.2. The angle of 16 is just enough,
        // as the 15 below shows.
        Assert.Equal(35.2f, Manager.field.ballPower, 3);

        // Just as hard but flatter is no good hit, and forfeits the skill.
        (Manager.field.ballPower, Manager.field.ball.angleZ) = (32, 15);
        Manager.setAfterHitBatterSkill();
        Assert.Equal((32, SkillIndex.None), (Manager.field.ballPower, Manager.afterHitBattterSkill));
    }

    [Fact]
    public void Pressure_unsettles_all_fielders_or_none()
    {
        table.Open();
        table.Duel(MatchTable.Skill(SkillIndex.Pressure, (SkillStatType.OPPONENTERROR_PER, 3000)));
        MyMath.Source.Seed(7);
        var unsettled = 0;
        for (var hit = 0; hit < 1000; hit++)
        {
            // The flags would otherwise stay from the hit before, and the count of marked fielders
            // would say nothing about this one.
            Array.ForEach(Manager.field.fielder, fielder => fielder.bCatchErrorFlag = false);
            // The skill has to be waiting again before each hit, or setAfterHitBatterSkill would
            // have nothing to roll for.
            Manager.checkBatterSkill();
            (Manager.field.ballPower, Manager.field.ball.angleZ, Manager.field.ball.angle) = (32, 20, 0);
            Manager.setAfterHitBatterSkill();
            var marked = Manager.field.fielder.Count(fielder => fielder.bCatchErrorFlag);
            // One roll decides for the whole team. A roll for each fielder would soon give a count
            // between 0 and 9.
            Assert.True(marked is 0 or 9);
            unsettled += marked / 9;
        }

        // 3000 stands for 30 percent, so about 300 of the 1000 hits should unsettle the team; a
        // tenth either way is allowed.
        Assert.InRange(unsettled, 270, 330);
    }

    [Fact]
    public void A_pitchers_control_adds_up_and_the_last_pitch_bonus_counts()
    {
        table.Duel(
            MatchTable.Skill(SkillIndex.RisingFast, (SkillStatType.FASTBALL_VAL, 20), (SkillStatType.CONTROL_VAL, 1)),
            MatchTable.Skill(SkillIndex.StrikeCount, (SkillStatType.FASTBALL_VAL, 30), (SkillStatType.CONTROL_PER, 1000)));

        Assert.True(Manager.checkPitcherSkill());
        Assert.Equal((0, 10), (Manager.AddPitchValue(PitchingArsenal.FASTBALL), Manager.AddPitchControl()));
        Manager.hitAllowed = true;
        Assert.False(Manager.checkPitcherSkill());
        // Nothing new shows, yet the bonus holds: 20 in the skill counts as 200 here.
        Assert.Equal(200, Manager.AddPitchValue(PitchingArsenal.RISING));
        Manager.pitchCount = 1;
        Assert.True(Manager.checkPitcherSkill());
        // The pitch bonus of 300 replaces the 200 instead of making 500, while control grows from
        // 10 to 60 because both skills count.
        Assert.Equal((300, 60), (Manager.AddPitchValue(PitchingArsenal.FASTBALL), Manager.AddPitchControl()));
    }

    [Theory]
    [InlineData(PitchingArsenal.FASTBALL, 0, 100)]
    [InlineData(PitchingArsenal.CURVE, 200, 0)]
    public void Who_mixes_his_pitches_gains_on_the_other_kind(PitchingArsenal last, int fastball, int curve)
    {
        table.Duel(MatchTable.Skill(SkillIndex.BallMixing, (SkillStatType.FASTBALL_VAL, 20), (SkillStatType.CURVE_VAL, 10)));
        // The pitch before has to be noted first, since the skill rewards a change from it. After
        // a fastball the curve gains 10 x 10 = 100, and after a curve the fastball gains 20 x 10 =
        // 200.
        Manager.checkGuessBreakingballSkill(last);
        Manager.pitchCount = 2;
        Manager.checkPitcherSkill();
        Manager.checkDynamicChangeSkill();

        // Place 0 holds the bonus for fastballs and place 2 the one for curves.
        Assert.Equal((fastball, curve), (Manager.addPitchValue[0], Manager.addPitchValue[2]));
    }

    [Fact]
    public void Who_guesses_a_breaking_ball_meets_it_better()
    {
        table.Open();
        // Bat size and early point rise with each of the 15 rows, so a better contact or vision
        // value shows as a larger number when it reaches a higher row.
        Manager.SetIngameValue(new StatusValueData
        {
            statusValueContact =
                [.. Enumerable.Range(1, 15).Select(static row => new StatusValueContact { BatSizeX = 60 + row, BatSizeY = 30 })],
            statusValueVision = [.. Enumerable.Range(1, 15).Select(static row => new StatusValueVision { EarlyPoint = 90 + row })],
        });
        table.Duel(MatchTable.Skill(
            SkillIndex.GuessBreakingBall, (SkillStatType.CONTACT_PER, 5000), (SkillStatType.VISION_PER, 5000)));
        var (fast, curve) = (Face(PitchingArsenal.FASTBALL), Face(PitchingArsenal.CURVE));
        Assert.True(curve.Bat > fast.Bat && curve.Early > fast.Early);

        (float Bat, float Early) Face(PitchingArsenal pitch)
        {
            // Setting the batter anew takes away what the last call added, so that the two pitches
            // can be compared. The pitch comes last, because the skill can only answer to a kind
            // of pitch that is known.
            Manager.batter.setBatter();
            Manager.checkBatterSkill();
            Manager.batter.battingAdjustFinish(false);
            Manager.pitcher.setBallAndGuwee(pitch);
            return (Manager.batter.batRealSizeX, Manager.batter.eGab);
        }
    }

    [Fact]
    public void Skills_show_themselves_before_the_pitch()
    {
        table.Duel(MatchTable.Skill(SkillIndex.RightPitcher));
        Manager.pitcher.pitchHand = CPlayer._RIGHTHAND;

        var showing = Manager.Run(Manager.battingviewSkillProcess());
        // The show lasts about 120 steps: it still runs after 119 and is over after 121.
        World.Current.Run(119);
        Assert.False(showing.IsOver);
        World.Current.Run(2);
        Assert.True(showing.IsOver);

        // The skill has been shown by now, so the second run has nothing to wait for and ends
        // within one step.
        showing = Manager.Run(Manager.battingviewSkillProcess());
        World.Current.Run(1);
        Assert.True(showing.IsOver);
    }
}
