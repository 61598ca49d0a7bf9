/*
 * Checks how a card turns into a player on the field: his pitches, their strength, and the skills
 * he carries. The tests fill a card from the MatchTable and pass it through the set methods of
 * CPlayer, then read the results from the player. InGameValue translates between the server's
 * skill numbers and SkillIndex, and the tests cover both directions.
 */
namespace LateInnings.Tests.Match;

public class PlayerTests
{
    private readonly MatchTable table = new();

    [Fact]
    public void A_pitcher_throws_what_his_card_and_skills_say()
    {
        var card = table.Card(1, pitcher: true);
        (card.abilControl, card.abilFastball, card.abilCurve) = (60, 80, 60);
        // The skill alone puts the Frisbee into the arsenal, since the card has no ability for it
        // here; it comes second, between fastball and curve.
        card.battleSkill1 = MatchTable.Skill(SkillIndex.Frisbee);
        var player = new CPlayer();
        player.setIdentity(card, true, 8);
        player.setPitcherAbility(card, 0);
        player.setSkillInit(card);
        player.setPitcherValueSetting();

        Assert.Equal(
            [
                PitchingArsenal.FASTBALL, PitchingArsenal.FRISBEE, PitchingArsenal.CURVE, PitchingArsenal.NONE,
                PitchingArsenal.NONE,
            ],
            player.getBallType());
        Assert.Equal([740, 180, 600, 180, 180], player.ballRealValue);
        Assert.Equal(
            (80, 74), (player.getBallSpeedValue(PitchingArsenal.RISING), player.getBallSpeedValue(PitchingArsenal.SLOW_CURVE)));
        // Integer division counts twice here: 140 / 3 is 46, and (1500 + 3450) / 100 is 49.
        // Rounding at another point could change the rating.
        Assert.Equal(((25 * 60) + (75 * (140 / 3))) / 100, player.getPitcherRating());
    }

    [Theory]
    [InlineData(10101, SkillIndex.Concentration)]
    [InlineData(10212, SkillIndex.DesireToWin)]
    [InlineData(10318, SkillIndex.CatcherDefender)]
    [InlineData(10509, SkillIndex.HardSinker)]
    public void The_server_numbers_skills_in_its_own_way(int id, SkillIndex skill)
    {
        Assert.Equal(skill, InGameValue.changeSkillIndex(id));
        Assert.Equal(id, InGameValue.changeSkillIndex(skill));
    }

    [Fact]
    public void Unknown_and_doubled_skills_do_no_harm()
    {
        // A server number without a skill becomes None, and LeadOff, which has no number of its
        // own here, becomes 1.
        Assert.Equal(
            (SkillIndex.None, 1), (InGameValue.changeSkillIndex(10111), InGameValue.changeSkillIndex(SkillIndex.LeadOff)));

        var card = table.Card(10, skill: MatchTable.Skill(SkillIndex.QuickThrow));
        card.battleSkill2 = MatchTable.Skill(SkillIndex.QuickThrow);
        // The same skill comes twice, so the player must keep one entry, at level 3. The third
        // skill has an id that isn't known and must not be counted.
        card.battleSkill2.skillLevel = 3;
        card.battleSkill3 = new BattleSkillData { skillBaseDataId = 99 };
        var player = new CPlayer();
        player.setSkillInit(card);

        Assert.Equal((3, 1), (player.skillLevel(SkillIndex.QuickThrow), player.playerSkills.Count));
        Assert.Equal(
            (0, 1f), (player.addSkillFieldingValue(SkillIndex.QuickThrow, 5), player.getSkillUpRate(SkillIndex.QuickThrow, 5)));
        // The result array starts at DivingCatch, so a skill's place is its distance from there.
        // IndexOf finds the first 1, which also proves that no earlier skill is marked.
        Assert.Equal(SkillIndex.QuickThrow - SkillIndex.DivingCatch, Array.IndexOf(player.getFielderSkillResult(5), (byte)1));
    }
}
