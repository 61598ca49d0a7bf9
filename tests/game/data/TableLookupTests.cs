/*
 * Checks how DatabaseManager finds rows: which duplicate wins, what a missing row falls back to,
 * and how lists from the server change a table. Each test puts JSON into texts, which serves the
 * manager as its table source, and then calls the lookups. Tables are kept after the first read,
 * so a text must be in place before its table is first asked for, or ClearGameData must be called.
 */
namespace LateInnings.Tests;

/// <summary>The rules by which rows are found, on tables small enough to see.</summary>
public class TableLookupTests
{
    private readonly Texts texts = new();
    private readonly DatabaseManager database;

    public TableLookupTests() => database = new DatabaseManager(texts);

    [Fact]
    public void The_later_card_wins_and_the_earlier_skill()
    {
        // The root name begins with a small letter here, and the unknown member must be skipped
        // without harm. Hand 2 of the later row is the one read as Right.
        texts["CardBaseData"] = """{"cardBaseData":[{"Idx":7,"Hand":1},{"Idx":7,"Hand":2,"Unknown":"skipped"}]}""";
        texts["SkillBaseData"] = """{"SkillBaseData":[{"Idx":7,"SkillType":1},{"Idx":7,"SkillType":2}]}""";

        Assert.Equal(GameDefine.eHand.Right, database.LoadPlayerData(7)!.GetPlayerHand());
        Assert.Equal(1, database.LoadSkillBaseData(7)!.SkillType);
        Assert.Same(database.LoadPlayerData(), database.LoadPlayerData());
        // Four lookups on two tables make two reads, so a table is read once and then kept.
        Assert.Equal(2, texts.Reads);
    }

    [Fact]
    public void A_missing_or_broken_table_has_no_rows_until_tables_are_read_anew()
    {
        // A broken text and an absent one behave alike: single lookups give null, lists are empty
        // and the index lookups return fixed numbers.
        texts["CardStatsData"] = "{ not a table";
        Assert.Null(database.LoadCardStatsDatas(1, 1));
        Assert.Null(database.LoadPlayerData(1));
        Assert.Empty(database.LoadStatsColorDatas(StatsColors.Types.Batter));
        Assert.Empty(database.LoadTooltipData("WhenStadiumWin"));
        Assert.Equal(1, database.GetWeeklyLeagueBaseDataIndex(61));
        Assert.Equal((0, 0), (database.LoadTeamColor1DefalutIndex(1), database.LoadTeamColor2DefalutIndex(1)));

        texts["CardBaseData"] = """{"cardBaseData":[{"Idx":1}]}""";
        // The miss above has been remembered, so the table added since stays unseen until
        // ClearGameData.
        Assert.Null(database.LoadPlayerData(1));
        database.ClearGameData();
        Assert.NotNull(database.LoadPlayerData(1));
    }

    [Fact]
    public void What_is_not_listed_falls_back()
    {
        texts["FlagBaseData"] = """{"FlagBaseData":[{"Idx":1,"Code2":"pn"},{"Idx":2,"Code2":"kr"}]}""";
        texts["UltimateArenaChargeData"] =
            """{"UltimateArenaChargeData":[{"BuyCount":1,"Price":30},{"BuyCount":2,"Price":60}]}""";
        texts["WeeklyLeagueBaseData"] = """{"WeeklyLeagueBaseData":[{"Idx":1},{"Idx":11},{"Idx":12}]}""";
        texts["TeamColorData"] = """
            {"TeamColorData":[{"Idx":102,"Default":1},{"Idx":104,"Default":1},{"Idx":113,"Default":1},{"Idx":201,"Default":1}]}
            """;
        texts["GearQuantityRefundData"] =
            """{"GearQuantityRefundData":[{"Rarity":1,"RefundGemCost":1},{"Rarity":2,"RefundGemCost":3}]}""";

        // Codes are compared with case: KR does not match kr and falls back to the pn row, the
        // first in the table.
        Assert.Equal("pn", database.LoadFlagBaseData("KR")!.Code2);
        Assert.Equal("kr", database.LoadFlagBaseData("kr")!.Code2);
        // A ninth purchase lies beyond the list and costs as much as the last one listed.
        Assert.Equal(60, database.LoadUltimateArenaChargeData(9)!.Price);
        Assert.Equal((2, 1), (database.GetWeeklyLeagueBaseDataIndex(12), database.GetWeeklyLeagueBaseDataIndex(99)));
        // Uniform 1 has two defaults in its first set, 102 and 104, and the later one wins, giving
        // 4. In its second set 113 gives 3, counted from 110.
        Assert.Equal((4, 3), (database.LoadTeamColor1DefalutIndex(1), database.LoadTeamColor2DefalutIndex(1)));
        // Uniform 2 has no default in its second set and gets -10, whereas a missing table gives
        // 0.
        Assert.Equal((1, -10), (database.LoadTeamColor1DefalutIndex(2), database.LoadTeamColor2DefalutIndex(2)));
        Assert.Equal(3, database.LoadGearQuantityRefundData(GameDefine.eCardRarity.Rare)!.RefundGemCost);
    }

    [Fact]
    public void Tips_fit_everywhere_or_the_stadium_in_hand()
    {
        texts["TooltipData"] = """
            {"ToolTipData":[{"Idx":1,"TooltipCondition":"WhenStadiumWin","ConditionValue":0},
            {"Idx":2,"TooltipCondition":"WhenStadiumWin","ConditionValue":3},
            {"Idx":3,"TooltipCondition":"WhenStadiumWin","ConditionValue":4},
            {"Idx":4,"TooltipCondition":"WhenStadiumLose","ConditionValue":3}]}
            """;
        // The lookup without a number takes its stadium from this static setting. It returns rows
        // for stadium 3 and those with value 0, which fit everywhere.
        GameConfig.TooltipConditionValue = 3;

        Assert.Equal([1, 2], database.LoadTooltipData("WhenStadiumWin").Select(row => row.Idx));
        // With the stadium given outright only exact matches count, so row 1 with its value 0 is
        // left out.
        Assert.Equal([3], database.LoadTooltipData(4, "WhenStadiumWin").Select(row => row.Idx));
    }

    [Fact]
    public void A_forbidden_word_counts_inside_others_and_a_row_without_one_forbids_nothing()
    {
        // An empty text is contained in any name, so rows with an empty or missing text must be
        // passed over; Wolves would be forbidden otherwise. Sinbads and BAD show that case is
        // ignored and that a part of a word is enough.
        texts["ProhibitedClanData"] = """
            {"ProhibitedClanData":[{"Idx":1,"ProhibitedText":""},{"Idx":2},{"Idx":3,"ProhibitedText":"bad"}]}
            """;
        var words = database.LoadProhibitedClanData();
        Assert.Equal([false, true, true], new[] { "Wolves", "Sinbads", "BAD" }.Select(name => ProhibitedWord.IsIn(name, words)));
    }

    [Fact]
    public void The_servers_products_replace_and_extend_those_of_the_table()
    {
        texts["ShopCashPurchasableItemData"] = """
            {"ShopCashPurchasableItemData":[{"Idx":1,"StoreProductId":"gems","ChargeCashType":1,"ProductPrice":"1 200"}]}
            """;
        // Before the server's list arrives, the lookup by number gives null even though the table
        // has a row 1; the whole list does show it.
        Assert.Null(database.LoadShopCashPurchasableItemDatas(1));
        Assert.Single(database.LoadShopCashPurchasableItemDatas()!);

        database.UpdateShopCashPurchasableItemData(
        [
            new() { ShopCashPurchasableItemDataId = 1, ProductId = "gems", ChargeCashType = 9, MarketType = 268 },
            new() { ShopCashPurchasableItemDataId = 2, ProductId = "coins", ChargeCashType = 2 },
        ]);

        Assert.Equal(2, database.LoadShopCashPurchasableItemDatas()!.Length);
        var gems = database.LoadShopCashPurchasableItemDatas(1)!;
        // The market type is cut to its low byte, 268 - 256 = 12. The price is missing from the
        // server's row and is kept from the table.
        Assert.Equal((12, "1 200"), (gems.MarketType, gems.ProductPrice));
        // Type 9 comes out as MAX, just as an unknown product does.
        Assert.Equal(
            [GameDefine.ChargeCashType.MAX, GameDefine.ChargeCashType.Coin, GameDefine.ChargeCashType.MAX],
            new[] { "gems", "coins", "unknown" }.Select(database.LoadShopCashPurchasableChargeCashType));

        Assert.True(database.UpdateShopPurchasableItemBaseData([new() { ShopPurchasableItemBaseDataId = 5, NameId = "old" }]));
        // The result is false the second time, yet the new row still replaces the old one of the
        // same number.
        Assert.False(database.UpdateShopPurchasableItemBaseData([new() { ShopPurchasableItemBaseDataId = 5, NameId = "new" }]));
        Assert.Equal("new", database.LoadShopCashPurchaseableItemBaseData(5)!.NameId);
    }

    [Fact]
    public void A_package_lists_its_contents_in_either_order()
    {
        database.UpdateShopCashPurchasablePackageData(
        [
            new() { PackageGroupId = 1, GroupContentsId = 2, ItemType = 5, ItemParam1 = 7, ViewOrder = 1 },
            new() { PackageGroupId = 1, GroupContentsId = 1, ItemType = 2, ItemParam1 = 300, ViewOrder = 2 },
            new() { PackageGroupId = 1, GroupContentsId = 3, ItemType = 1, ViewOrder = 3 },
            new() { PackageGroupId = 2, GroupContentsId = 1, ItemType = 1, ItemParam1 = 50 },
        ]);
        // A null list changes nothing: the contents set just before are still found below.
        database.UpdateShopCashPurchasablePackageData(null);

        Assert.True(database.Updated);
        // By ViewOrder type 5 comes first; by GroupContentsId, below, type 2 does. The third row
        // of the group has no ItemParam1 and appears in neither list.
        Assert.Equal([5, 2], database.LoadShopCashPurchasablePackageData(1, viewOrder: true).Select(item => (int)item.ItemType));
        Assert.Equal([2, 5], database.LoadShopCashPurchasablePackageData(1, viewOrder: false).Select(item => (int)item.ItemType));
    }

    [Fact]
    public void The_deck_level_chooses_the_rule_of_matchmaking()
    {
        database.UpdateAdvancedMatchingRuleData(
        [
            new() { Idx = 1, StadiumGroupIdx = 2, DeckLvCondition = 0 },
            new() { Idx = 2, StadiumGroupIdx = 2, DeckLvCondition = 5 },
            new() { Idx = 3, StadiumGroupIdx = 3, DeckLvCondition = 0 },
        ]);

        // The rule with the highest DeckLvCondition that the level reaches is chosen: level 4 gets
        // the rule for 0, level 5 the one for 5. A group without rules gives null.
        Assert.Equal([1, 2], new[] { 4, 5 }.Select(level => database.GetAdvancedMatchingRule(2, level)!.Idx));
        Assert.Null(database.GetAdvancedMatchingRule(4, 9));
        Assert.Equal(3, database.GetAdvancedMatchingRule(3)!.StadiumGroupIdx);
    }

    /// <summary>
    /// A table source in memory. It looks at the table name alone, gives null for a missing table
    /// and counts each request, misses included, so that tests can tell whether a table was kept.
    /// </summary>
    private sealed class Texts : Dictionary<string, string>, ITableSource
    {
        public int Reads { get; private set; }

        public string? ReadTable(string bundleName, string tableName)
        {
            Reads++;
            return this.GetValueOrDefault(tableName);
        }
    }
}
