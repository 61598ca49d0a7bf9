/*
 * Pins down how ratings and skills turn into reaction time, running speed and arm strength, for
 * fielders as well as runners. The first tests call the formulas directly; the later ones build a
 * Defense, whose men have 600 in everything, give a man a skill and read his figures afterwards.
 * Since those figures are worked out from player and skills together, they must be set anew after
 * a skill is added.
 */
namespace LateInnings.Tests.Match.Fielding;

public class RatingTests
{
    [Theory]
    [InlineData(0, 0.55f, 162.15f, 812.5f)]
    [InlineData(500, 0.45f, 178.9f, 937.5f)]
    [InlineData(1000, 0.35f, 237.7f, 1375f)]
    [InlineData(3000, 0.2f, 288.1f, 1750f)]
    public void Ratings_make_reactions_legs_and_arms(int rating, float delay, float speed, float throwSpeed)
    {
        Assert.Equal(delay, FieldingMechanism.getFieldDelay(rating), 2);
        Assert.Equal(speed, FieldingMechanism.getFieldSpeed(rating, rating), 1);
        Assert.Equal(throwSpeed, FieldingMechanism.getThrowSpeed(rating, false), 1);
    }

    /// <summary>
    /// The pairs of rows mark the border: at 700 against 900 a roll of 51 is an out and 52 is not.
    /// Type 0 means that the roll decided. Type 1 is a fielder so far ahead that even 99 is an out,
    /// type 2 a runner so far ahead that even 0 leaves him safe.
    /// </summary>
    [Theory]
    [InlineData(700, 1.15f, 900, 51, 0, true)]
    [InlineData(700, 1.15f, 900, 52, 0, false)]
    [InlineData(1000, 1, 1150, 67, 0, true)] // a lead of 150 is worth 15 of a hundred
    [InlineData(1000, 1, 1150, 68, 0, false)]
    [InlineData(1000, 1, 1200, 99, 1, true)]
    [InlineData(1200, 1, 1000, 0, 2, false)]
    public void A_duel_is_decided_by_a_roll_unless_one_is_far_better(
        float runner, float weight, float fielder, int roll, int type, bool isOut)
    {
        Assert.Equal(isOut, SkillParm.VsResult(runner, weight, fielder, 1, roll, 0));
        // VsResultType is left behind by the call above, so it has to be read after it.
        Assert.Equal(type, SkillParm.VsResultType);
    }

    [Theory]
    [InlineData(7, SkillIndex.NaturalBornOF, "000", 600, 700)]
    [InlineData(4, SkillIndex.NaturalBornOF, "000", 600, 600)]
    [InlineData(4, SkillIndex.NaturalBornIF, "000", 700, 600)]
    [InlineData(1, SkillIndex.CatcherDefender, "000", 600, 700)]
    [InlineData(0, SkillIndex.NaturlaBornC, "000", 700, 600)]
    [InlineData(7, SkillIndex.StableFielding, "000", 700, 600)]
    [InlineData(7, SkillIndex.StableFielding, "010", 600, 600)] // only with nobody on base
    public void What_a_fielder_is_known_for_makes_him_faster_and_stronger(
        int index, SkillIndex skill, string onBase, int fielding, int throwing)
    {
        var fielder = Learn(new Defense(onBase)[index], skill);
        Assert.Equal((fielding, throwing), (fielder.fieldingAbil, fielder.throwingAblil));
        // The speed takes the plain 600 as well as the raised figure; the throw below needs to
        // know whether he is an outfielder (above 5).
        Assert.Equal(FieldingMechanism.getFieldSpeed(600, fielding), fielder.FIELDER_SPEED);
        Assert.Equal(FieldingMechanism.getThrowSpeed(throwing, index > 5), fielder.THROW_SPEED);
        // The pitcher's delay is a flat 0.5, whatever his fielding.
        Assert.Equal(index == 0 ? 0.5f : FieldingMechanism.getFieldDelay(fielding), fielder.FIELD_DELAY);
    }

    [Fact]
    public void A_pitcher_with_quick_reactions_is_there_at_once_and_never_errs()
    {
        var pitcher = new Defense()[0];
        // Raised before the skill is learnt, so that the test sees setAbility take it back.
        pitcher.bCatchErrorFlag = true;
        Learn(pitcher, SkillIndex.PitcherReaction);
        Assert.Equal((0, false), (pitcher.FIELD_DELAY, pitcher.bCatchErrorFlag));
    }

    [Fact]
    public void A_long_throw_by_skill_counts_as_one()
    {
        var play = new Defense();
        var thrower = Learn(play[CPlayer._CENTERFIELDER], SkillIndex.Assist);
        thrower.initSkillActivate();
        thrower.getThrowSpeedUpBySkill(100, bSkillEffect: true);
        Assert.True(play.Field.bFieldingSkillActive);
    }

    [Theory]
    [InlineData(SkillIndex.None, 284, 284)]
    [InlineData(SkillIndex.RunnerSprinter, 293, 293)]
    [InlineData(SkillIndex.RunnerOneMoreBase, 284, 293)] // for the batter alone
    public void Ratings_and_skills_make_a_runners_pace(SkillIndex skill, float onBase, float atBat)
    {
        var run = new Defense("100").Run;
        // The batter is among the active runners, so he and the man on first get the same skill
        // and differ by their role alone.
        foreach (var runner in run.Active)
        {
            runner.pRunner.skillAdd2(skill, 100, TenPoints, -1);
            runner.setStandby(BaseArriveMotion._NORMAL, false, true);
        }

        Assert.Equal((onBase, atBat), (run.getRunner(0)!.RUNNER_SPEED, run.getHitterRunner()!.RUNNER_SPEED));
    }

    private static int[] TenPoints => [.. Enumerable.Repeat(10, 8)];

    private static Fielder Learn(Fielder fielder, SkillIndex skill)
    {
        fielder.pFielder.skillAdd2(skill, 100, TenPoints, -1);
        fielder.setAbility();
        return fielder;
    }
}
