/*
 * Builds CardInfo objects on a small set of tables and checks deck places, ratings, sorting,
 * rewards and team power. The constructor loads the tables and an empty UserInfo before each test,
 * because ratings come from the row that matches a card's index and level. The single-card tests
 * work on CardInfo alone; the others go through MyInfoManager, which owns the card and gear lists
 * and adds up the team.
 */
namespace LateInnings.Tests;

/// <summary>Cards and gear: their places, their worth, and how rewards change them.</summary>
public sealed class CollectionTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public CollectionTests()
    {
        // Hitters 101 and 205 have equal abilities, which forces ties, and 300 is a pitcher. Only
        // level 1 has rows, so a card of another level has no abilities.
        PlayerStand.SetTables(
            ("CardBaseData", """
                {"cardBaseData":[{"Idx":101,"CardType":1},{"Idx":205,"CardType":1},{"Idx":300,"CardType":2}]}
                """),
            ("CardLevelBalanceData", """
                {"cardLevelBalanceData":[
                {"Idx":101,"Level":1,"AbilContact":50,"AbilPower":60,"AbilVision":40,
                 "AbilFielding":70,"AbilThrowing":30,"AbilSpeed":80},
                {"Idx":205,"Level":1,"AbilContact":50,"AbilPower":60,"AbilVision":40,
                 "AbilFielding":70,"AbilThrowing":30,"AbilSpeed":80},
                {"Idx":300,"Level":1,"AbilControl":60,"AbilFastball":70,"AbilCurve":50,
                 "AbilSlider":60,"AbilSinker":40,"AbilChangeup":30}]}
                """));
        Player.MyUserInfo = new UserInfo();
    }

    public void Dispose() => stand.Dispose();

    /// <summary>
    /// The code is read digit by digit: 2135 gives preset 2, batting order 3 and, from the final 5,
    /// third base. 1202 gives preset 1 and second starter, with no batting order. MAX marks a
    /// position or turn that the code does not name.
    /// </summary>
    [Theory]
    [InlineData(101, 2135, 2, 3, GameDefine.ePlayerPosition.B3, GameDefine.eStartingPitcherOrder.MAX)]
    [InlineData(101, 3191, 3, 9, GameDefine.ePlayerPosition.MAX, GameDefine.eStartingPitcherOrder.MAX)]
    [InlineData(300, 1202, 1, 0, GameDefine.ePlayerPosition.SP, GameDefine.eStartingPitcherOrder.SP2)]
    public void A_place_in_the_deck_is_read_from_its_code(
        int index, int code, int preset, int order, GameDefine.ePlayerPosition position, GameDefine.eStartingPitcherOrder turn)
    {
        var card = new CardInfo(1, index, 1, 0);
        card.SetPlayerDeckData(77, code);
        // No preset 9 exists, so this second entry must leave the first one untouched.
        card.SetPlayerDeckData(78, 9000);

        Assert.Equal((77, preset, order), (card.GetDeckItemID(preset), card.GetDeckPreset(preset), card.GetBattingOrder(preset)));
        Assert.Equal((position, turn), (card.GetPlayerPosition(preset), card.GetPitcherOrder(preset)));
        // The first expression picks the next preset in the circle, 3 going back to 1. That empty
        // preset and the nonexistent 4 both answer 0.
        Assert.Equal((0, 0), (card.GetDeckItemID((preset % 3) + 1), card.GetDeckItemID(4)));
    }

    [Fact]
    public void Ratings_weigh_the_abilities_of_the_cards_level()
    {
        CardInfo hitter = new(1, 101, 1, 0), twin = new(2, 205, 1, 0), pitcher = new(3, 300, 1, 0), unknown = new(4, 101, 9, 0);

        // The plain mean of the six abilities is 330 / 6 = 55, so 56.2 shows that they are
        // weighted.
        Assert.Equal(56.2f, hitter.GetHitterOverall(), 3);
        Assert.Equal((51f, 55f), (hitter.GetPlayerOffenseRating(), hitter.GetPlayerDefenseRating()));
        Assert.Equal((60f, 55f), (pitcher.GetPitcherOverall(), pitcher.GetPitcherBreakingBallRating()));
        // Level 9 has no row: the rating is 0, and CompareByStat calls the two cards equal.
        Assert.Equal((0f, 0), (unknown.GetHitterOverall(), CardInfo.CompareByStat(unknown, hitter)));

        var cards = new List<CardInfo> { unknown, hitter, twin };
        // List.Sort does not keep the order of equal elements, so the comparison itself has to
        // settle the tie between hitter and twin. The twin, with the higher id and index, goes
        // first.
        cards.Sort(static (left, right) => left.CompareByHitting(right));
        Assert.Equal([twin, hitter, unknown], cards);
    }

    [Fact]
    public void A_reward_adds_copies_or_a_new_card_with_a_mark()
    {
        // The counter belongs to a shared instance and may not start at zero, so only its growth
        // is checked.
        var before = ClientCheckValues.Instance.NewCardCount;
        Player.UpdateCardInfo(new CardItemDto { cardItemId = 5, CardDataIndex = 101, level = 2, exp = 1 });
        // A known cardItemId updates the card it finds: exp becomes 4, while level stays 2 despite
        // the 9 sent here.
        Player.UpdateCardInfo(new CardItemDto { cardItemId = 5, CardDataIndex = 101, level = 9, exp = 4 });
        // Index 900 has no card row, so this item ends up with the gear and does not raise the
        // count of new cards.
        Player.UpdateCardInfo(new CardItemDto { cardItemId = 6, CardDataIndex = 900 });

        var card = Assert.Single(Player.GetUserCardList());
        Assert.Equal((2, 4, true), (card.Level, card.Exp, card.isNew));
        Assert.Single(Player.GetUserGearList());
        Assert.Equal(before + 1, ClientCheckValues.Instance.NewCardCount);
    }

    [Fact]
    public void Only_the_players_of_the_chosen_preset_count_for_the_teams_power()
    {
        CardInfo starter = new(1, 101, 1, 0), bench = new(2, 205, 1, 0), pitcher = new(3, 300, 1, 0);
        // The first digits put the starter in preset 2, the bench in 3 and the pitcher in 1.
        // Choosing hitter preset 2 leaves the bench out but not the pitcher, whose preset is
        // chosen separately.
        starter.SetPlayerDeckData(1, 2112);
        bench.SetPlayerDeckData(2, 3112);
        pitcher.SetPlayerDeckData(3, 1201);
        Player.SetUserHaveCard([starter, bench, pitcher]);
        Player.SetUseHitterDeckPresetNo(2);
        // Works out the totals that the getters below read, so it has to follow the cards and the
        // preset.
        Player.SetUserTeamPower();

        Assert.Equal(80, Player.GetTeamPowerAbilityPoints(GameDefine.TeamAbility.BASE_RUNNING));
        Assert.Equal(480, Player.GetTeamPowerAbilityPoints(GameDefine.TeamAbility.PITCHING));
        // The starter's 56.2 plus the pitcher's 60.
        Assert.Equal(116.2f, Player.GetTotalTeamPower(), 3);
    }

    private static MyInfoManager Player => MainManager.MyInfo;
}
