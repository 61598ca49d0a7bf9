/*
 * Checks the pure calculations of GameConfig: team power, the price of ending a wait, arena tiers,
 * scroll positions and country flags. Where a rule reads game tables, the test first sets small
 * ones through PlayerStand.SetTables, which also clears the data read before, and then calls the
 * rule directly. Expected values sit on the borders, where a changed comparison or rounding shows
 * first.
 */
namespace LateInnings.Tests;

/// <summary>Rules that screens and server compute alike.</summary>
public sealed class GameRulesTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_teams_power_counts_hitters_and_pitchers_apart_and_rare_ones_more()
    {
        PlayerStand.SetTables(
            ("CardBaseData", """
                {"cardBaseData":[{"Idx":1,"CardType":1,"Rarity":2},{"Idx":2,"CardType":1,"Rarity":2},
                 {"Idx":3,"CardType":2,"Rarity":1}]}
                """),
            ("CardLevelBalanceData", """
                {"cardLevelBalanceData":[{"Idx":1,"Level":1,"AbilPower":50},{"Idx":2,"Level":1,"AbilPower":51},
                 {"Idx":3,"Level":1,"AbilPower":99,"AbilControl":50,"AbilFastball":60,"AbilCurve":80,"AbilSlider":70,
                  "AbilSinker":20,"AbilChangeup":90}]}
                """));
        // The last card's 4 matches no row in either table, so the sums also have to get by with a
        // card they can't look up.
        CardInfo[] cards = [new(0, 1, 1, 0), new(0, 2, 1, 0), new(0, 3, 1, 0), new(0, 4, 1, 0)];

        Assert.Equal((242f, 580f), (GameConfig.CalcHittingPower(cards), GameConfig.CalcPitching(cards)));
        // Without cards the results are plain zeros, not an exception or NaN.
        Assert.Equal((0, 0f), (GameConfig.CalcHittingAccuracy([]), GameConfig.CalcBaseRunning([])));
    }

    /// <summary>
    /// 3601 of 7200 seconds at 10 gems come to 5.001, and any started gem is charged, hence 6. With
    /// nothing left, no whole time or no price the cost is 0, which also covers a division by zero.
    /// </summary>
    [Theory]
    [InlineData(3601, 7200, 10, 6)]
    [InlineData(0, 7200, 10, 0)]
    [InlineData(60, 0, 10, 0)]
    [InlineData(60, 7200, 0, 0)]
    public void Ending_a_wait_costs_by_the_time_that_is_left(long left, long whole, long gems, int cost) =>
        Assert.Equal(cost, GameConfig.OpenNowCostCalc(left, whole, gems));

    [Fact]
    public void An_arena_tier_goes_by_rank_or_by_share_of_all_players()
    {
        PlayerStand.SetTables(("UltimateArenaRankingData", """
            {"UltimateArenaRankingData":[{"Idx":1,"RankMin":1,"RankMax":3,"RankType":1},
             {"Idx":5,"RankMin":0,"RankMax":10,"RankType":2},{"Idx":12,"RankMin":10,"RankMax":100,"RankType":2}]}
            """));
        MainManager.MyInfo.Arena = new UltimateArenaInformationResult { ultimateArenaRankInfo = new() { userCount = 1000 } };

        // RankType 1 compares the rank itself, RankType 2 its percentage of the 1000 players. Rank
        // 4 is 0.4 % and 99 is 9.9 %, both in the band 0 to 10; rank 100 is exactly 10 % and
        // belongs to the next band, whose own end at 100 % is included. Ranks 0 and 1001 fit no
        // row and fall to Tier_D4.
        foreach (var (rank, tier) in ((int, GameDefine.Tier)[])
        [
            (3, GameDefine.Tier.Tier_A1), (4, GameDefine.Tier.Tier_B2), (99, GameDefine.Tier.Tier_B2),
            (100, GameDefine.Tier.Tier_D3),
            (1000, GameDefine.Tier.Tier_D3), (1001, GameDefine.Tier.Tier_D4), (0, GameDefine.Tier.Tier_D4),
        ])
            Assert.Equal(tier, GameConfig.GetRealTimeTier(rank, none: false));
        Assert.Equal(GameDefine.Tier.None, GameConfig.GetRealTimeTier(0, none: true));
    }

    [Fact]
    public void A_list_moves_so_that_an_item_lies_in_its_middle()
    {
        var (list, item) = (new Node("list").Add<ScrollView>(), new Node("item"));
        list.Node.Box.Size = new(400, 400);
        item.Box.Size = new(100, 100);

        float Across(int total, int index) => GameConfig.GetScrollRectHorizontalNormalizedPosition(list, item, total, index, 0);
        float Down(int total, int index) => GameConfig.GetScrollRectVerticalNormalizedPosition(list, item, total, index);

        // Ten items of 100 in a view of 400 leave 600 to scroll. Index 5 lies at 500, less half a
        // view makes 300, so 0.5; indexes 1 and 9 are clamped to the ends. Four items just fill
        // the view and leave nothing to divide by.
        Assert.Equal((0, 0.5f, 1, 0), (Across(10, 1), Across(10, 5), Across(10, 9), Across(4, 2)));
        // Downwards the scale is reversed: 1 is the top.
        Assert.Equal((1, 0.5f, 0, 1), (Down(10, 1), Down(10, 5), Down(10, 9), Down(4, 2)));
    }

    [Fact]
    public void A_flag_can_be_kept_for_its_own_country_or_from_one()
    {
        // Lower case on purpose: the comparison with "KR" has to ignore case.
        GameConfig.UserCountryCode = "kr";
        Assert.False(GameConfig.CheckCountryFlagCondition(1, "KR", ""));
        Assert.True(GameConfig.CheckCountryFlagCondition(1, "US", ""));
        Assert.True(GameConfig.CheckCountryFlagCondition(2, "JP", "KR"));
        Assert.False(GameConfig.CheckCountryFlagCondition(0, "JP", "KR"));
        GameConfig.UserCountryCode = "";
    }
}
