/*
 * Checks how two decks become teams and how the sides and their batters take turns. Initialized on
 * the shared PlayerManager builds both teams from user profiles, with batters in places one to
 * eight and the pitcher in the ninth; the tests then read the teams, or change sides and lineup
 * through the manager. MatchTable hands out cards whose cardDataIndex counts up from 1 in the
 * order of their creation, which is what the expected lists are written in.
 */
using Newtonsoft.Json;

namespace LateInnings.Tests.Match;

public class TeamTests
{
    private readonly MatchTable table = new();

    private static PlayerManager Teams => PlayerManager.GetInstance!;

    [Fact]
    public void A_deck_becomes_a_batting_order()
    {
        // The first digits are the places in the order. Created backwards, place 8 gets index 1
        // and place 1 gets index 7, so a lineup that merely kept the order of the deck would fail.
        // ToList creates each card once, and both teams share them.
        var cards = Enumerable.Range(1, 8).Where(order => order != 4).Reverse()
            .Select(order => table.Card(order * 10 + 3)).ToList();
        cards.AddRange([table.Card(1, pitcher: true), table.Card(3, pitcher: true)]);

        Teams.Initialized(Profile(cards, rotation: 2), Profile(cards, rotation: 1), startingTeam: 1);

        // The fourth place is empty, so the third batter fills it; no pitcher has number 2, so the last one starts.
        Assert.Equal([7, 6, 5, 5, 4, 3, 2, 1, 9], Teams.myBatters[0].Select(player => player.curCard!.cardDataIndex));
        Assert.Equal(8, Teams.GetTeamPitcher(1).curCard!.cardDataIndex);
        // Side 1 bats first, so the pitcher on the mound is that of side 0, with index 9.
        Assert.Equal((9, 2), (Teams.GetPitcher().curCard!.cardDataIndex, Teams.GetBatter().getPosition()));
        // As whole numbers this is 7000 / 16 = 437.
        Assert.Equal(500 * 14 / 16, Teams.fieldingPower); // he counts once
    }

    [Fact]
    public void An_empty_deck_still_fields_nine_who_can_play()
    {
        // One side has no cards and the other a single one, so that both a full and a partial
        // filling are covered.
        Teams.Initialized(Profile([], 1), Profile([table.Card(20)], 1), 0);

        Assert.All(Teams.myBatters, players => Assert.Equal(9, players.Count(player => player.getContact() > 0)));
        Assert.All(Teams.myPitchers, pitcher => Assert.Equal(PitchingArsenal.FASTBALL, pitcher.getBallType()[0]));
    }

    [Fact]
    public void Sides_take_turns_where_they_left_off()
    {
        Teams.SetOrder(0, 8);
        Teams.SetOrder(1, 9);
        // There are nine places, 0 to 8, so 9 wraps round to 0.
        Assert.Equal((8, 0), (Teams.GetLineupCount(0), Teams.GetLineupCount(1)));

        Teams.ChangeOffense();
        // The side that leaves the field of bats moves on by one as well: 8 wraps round to 0.
        Assert.Equal((1, 0), (Teams.team, Teams.GetLineupCount(0)));
        // This moves side 1 from 0 to 1, and the change of sides then takes it to 2.
        Teams.SetLineupCount();
        Teams.ChangeOffense();
        Assert.Equal((0, 2), (Teams.team, Teams.GetLineupCount(1)));
    }

    [Fact]
    public void A_legend_lends_his_skill_to_team_mates_of_his_build()
    {
        var hustle = MatchTable.Skill(SkillIndex.HustlePlay, (SkillStatType.RUNNING_VAL, 7));
        (hustle.skillLevel, hustle.activateChance) = (3, 7000);
        // The first card has the build of the second and no skill, so it learns HustlePlay. The
        // third has another build, and the fourth fits but already has a skill of its own.
        Teams.Initialized(
            Profile(
                [
                    table.Card(10, build: PlayerBody.Fat), table.Card(20, build: PlayerBody.Fat, skill: hustle),
                    table.Card(30, build: PlayerBody.Thin),
                    table.Card(40, build: PlayerBody.Fat, skill: MatchTable.Skill(SkillIndex.PowerThrow)),
                ],
                1),
            Profile([], 1), 0);

        Assert.Equal(
            [true, true, false, false],
            Teams.myBatters[0].Take(4).Select(player => player.skillAvailable(SkillIndex.HustlePlay)));
        // The borrower remembers the lender by card index, here 2 for the second card created.
        Assert.Equal(2, Teams.GetMyBatter(0).GetSkillCasterPlayerIndex(SkillIndex.HustlePlay));
        var learnt = Teams.GetMyBatter(0).getSkillValue(SkillIndex.HustlePlay);
        // The level is taken over unchanged, while the chance of 7000 becomes a rate of 70.
        Assert.Equal((3, 70), (learnt.level, learnt.invokeRate));
        Assert.Equal(70, Teams.GetMyBatter(0).addSkillFieldingValue(SkillIndex.HustlePlay, 6));
    }

    [Fact]
    public void A_bots_better_batters_take_the_better_places()
    {
        var cards = Enumerable.Range(1, 8).Select(order => table.Card(order * 10)).ToList();
        // Power equals the card index, so 8 is the best batter and 1 the weakest.
        var ratings = cards.Select(card => new { Idx = card.cardDataIndex, Level = 1, AbilPower = card.cardDataIndex });
        table["CardLevelBalanceData"] = JsonConvert.SerializeObject(new { cardLevelBalanceData = ratings });
        Teams.Initialized(Profile([], 1), Profile(cards, 1), 0);
        var pitcher = Teams.GetTeamPitcher(1);

        Teams.botLineupSetting();
        var order = string.Concat(Teams.myBatters[1].Take(8).Select(player => player.curCard!.cardDataIndex));

        // Any of these four patterns may come out, so the test must accept all of them. Indexes of
        // one digit keep the joined string readable.
        Assert.Contains(order, (string[])["56784321", "45876231", "78654312", "21587643"]);
        // The pitcher has to stay last and be the same object, not a new player made from his
        // card.
        Assert.Same(pitcher, Teams.myBatters[1][^1]);
    }

    private static BattleUserDto Profile(List<BattleCardItemDto> cards, byte rotation) =>
        new() { PitcherRotation = rotation, battleDeck = new BattleDeckDto { cards = [.. cards] } };
}
