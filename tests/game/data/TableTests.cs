/*
 * Reads the game's content tables through DatabaseManager and checks that they agree with each
 * other. The tests share one static manager over the bundles folder and only look things up in it,
 * so their order does not matter. Most walk the rows of a table and follow each number to the row
 * it names; others check that ranges, levels and shares are complete. Rows fetches a whole record
 * by table name, while AssertSkillOrNone and AssertReward hold the rules for references that may
 * be empty or of several kinds.
 */
using LateInnings.Workshop;

namespace LateInnings.Tests;

/// <summary>The game's own tables, read as the game reads them: whatever a row names has to exist.</summary>
public class TableTests
{
    /// <summary>
    /// The last level of cards and gear. A card at this level has no next one to pay for.
    /// </summary>
    private const int TopLevel = 13;

    private static readonly string content = Folders.FindContent();
    private static readonly DatabaseManager database = new(new TableFolder(Path.Combine(content, "bundles")));
    /// <summary>
    /// The numbers of the regular stadiums. The stadium table has one more row, 101, which the
    /// loops over this list leave out.
    /// </summary>
    private static readonly int[] stadiums = [1, 2, 3, 4, 5, 6, 7, 8];

    [Fact]
    public void Files_are_what_the_workshop_writes()
    {
        // Paths are made absolute so that they can be compared with those from Directory.GetFiles.
        // GetFullPath needs content itself to be absolute and throws otherwise.
        var written = Bundles.Build(content).ToDictionary(file => Path.GetFullPath(file.Path, content), file => file.Text);

        Assert.All(written, file => Assert.True(
            File.Exists(file.Key) && File.ReadAllText(file.Key) == file.Value,
            $"{file.Key} is out of date: dotnet run --project content/workshop/tables"));
        // A file in the folder that the workshop does not write counts as a fault too, so a table
        // dropped from the workshop must also be deleted here.
        Assert.Empty(Directory.GetFiles(Path.Combine(content, "bundles", "gamedatabase")).Except(written.Keys));
    }

    [Fact]
    public void Every_card_has_its_levels_and_skills()
    {
        var cards = database.LoadPlayerData()!;
        // The numbers must run from 1 to 108 in the table's own order, without a gap. The counts
        // by rarity below, lowest first, add up to the same 108.
        Assert.Equal(Enumerable.Range(1, 108), cards.Select(card => card.Idx));
        Assert.Equal([36, 32, 24, 16], cards.CountBy(card => card.Rarity).OrderBy(pair => pair.Key).Select(pair => pair.Value));

        foreach (var card in cards)
        {
            var levels = database.LoadCardLevelBalance(card.Idx)!;
            Assert.Equal(Enumerable.Range(1, TopLevel), levels.Select(row => (int)row.Level));
            foreach (var row in levels)
            {
                // Both sides are truth values that must agree. Level 4 needs LvupLevel 5 and a
                // cost in both experience and money; at level 13 these three must not all hold.
                Assert.Equal(row.Level < TopLevel, row.LvupLevel == row.Level + 1 && row.LvupExp > 0 && row.LvupGamemoney > 0);
                Assert.NotNull(database.LoadSkillBaseData(row.Skill1Id));
                Assert.NotNull(database.LoadSkillLevelData(row.Skill1Id, row.Skill1Lv));
                short[] abilities =
                [
                    row.AbilContact, row.AbilPower, row.AbilVision, row.AbilFielding, row.AbilThrowing, row.AbilSpeed,
                    row.AbilControl, row.AbilFastball, row.AbilCurve, row.AbilSlider, row.AbilSinker, row.AbilChangeup,
                ];
                Assert.All(abilities, ability => Assert.InRange(ability, 0, 128));
                // Fastball is above zero for pitchers and for nobody else, at every level.
                Assert.Equal(card.GetPlayerType() == GameDefine.eCardType.Pitcher, row.AbilFastball > 0);
            }
        }
    }

    [Fact]
    public void Each_stadium_opens_a_whole_team()
    {
        foreach (var stadium in stadiums)
        {
            // Cards 51 to 62 are left out, which leaves twelve per stadium: four of DefenseType 1
            // and one each of 2 to 9. Adding a card to a stadium therefore breaks this test.
            var opened = database.LoadPlayerData()!
                .Where(card => card.Stadium == stadium && card.Idx is not (>= 51 and <= 62)).ToArray();
            Assert.Equal([1, 1, 1, 1, 2, 3, 4, 5, 6, 7, 8, 9], opened.Select(card => (int)card.DefenseType).Order());
            // Intersect drops repeats, so five matches mean five different cards, all of them
            // opened at this very stadium.
            var shown = database.LoadTrophyRoadStadiumData(stadium)!.Select(row => (int)row.CardIdx).ToArray();
            Assert.Equal((5, 5), (shown.Length, shown.Intersect(opened.Select(card => card.Idx)).Count()));
        }

        // The first team, whose places the deck counts from 2; the guide levels up the last hitter.
        Assert.All(Enumerable.Range(51, 8).Select(idx => database.LoadPlayerData(idx)!), card =>
            Assert.Equal((card.Idx - 49, 1, 1), (card.DefenseType, card.Rarity, card.Stadium)));
        // Card 58 is the last of the eight above, with DefenseType 58 - 49 = 9. Its first step up
        // has a fixed price.
        var guided = database.LoadCardLevelBalance(58, 1)!;
        Assert.Equal((2, 180), (guided.LvupExp, guided.LvupGamemoney));
    }

    [Fact]
    public void Skills_change_statistics_that_exist_and_counter_each_other()
    {
        var skills = Rows<SkillBaseDataRecord>("SkillBaseData").SkillBaseData;
        Assert.Equal(56, skills.Length);
        foreach (var skill in skills)
        {
            // A counter skill of 0 means that there is none.
            Assert.All(new[] { skill.CounterskillId, skill.CounterskillWeakId }, AssertSkillOrNone);
            for (var level = 1; level <= 5; level++)
            {
                var row = database.LoadSkillLevelData(skill.Idx, level)!;
                // Effect number 0 stands for no effect. For the first effect the value must then
                // be 0 as well, and a real effect must have a value other than 0.
                Assert.True(row.Effect1Id == 0 || database.LoadStatBaseData(row.Effect1Id) != null);
                Assert.True(row.Effect2Id == 0 || database.LoadStatBaseData(row.Effect2Id) != null);
                Assert.Equal(row.Effect1Id == 0, row.Effect1Value == 0);
            }
        }
    }

    [Fact]
    public void Bats_balls_and_gear_are_complete_and_on_sale()
    {
        foreach (var bat in database.LoadAllBatBaseData()!)
        {
            (short Type, short Level)[] abilities =
            [
                (bat.AbilityTypeA, bat.AbilityTypeALevel), (bat.AbilityTypeB, bat.AbilityTypeBLevel),
                (bat.AbilityTypeC, bat.AbilityTypeCLevel),
            ];
            // Type 0 marks an empty slot. A bat may leave slots empty, but it must not carry the
            // same ability twice.
            var filled = abilities.Where(ability => ability.Type > 0).ToArray();
            Assert.Equal(filled.Length, filled.DistinctBy(ability => ability.Type).Count());
            Assert.All(filled, ability => Assert.NotNull(database.LoadBatAbilityBaseData(ability.Type)));
            Assert.All(filled, ability => Assert.InRange(ability.Level, 1, 3));
            Assert.NotNull(database.LoadShopConsumableBatItemData(bat.Idx));
        }
        foreach (var ball in database.LoadAllBallBaseData()!)
        {
            // The first ability of a ball is required, while the second is checked only if its
            // type is above 0.
            Assert.NotNull(database.LoadBallAbilityBaseData(ball.AbilityTypeA));
            Assert.NotNull(database.LoadBallAbilityLevelData(ball.AbilityTypeA, ball.AbilityTypeALevel));
            if (ball.AbilityTypeB > 0)
                Assert.NotNull(database.LoadBallAbilityLevelData(ball.AbilityTypeB, ball.AbilityTypeBLevel));
            Assert.NotNull(database.LoadShopConsumableBallItemData(ball.Idx));
        }
        foreach (var gear in database.LoadAllGearBaseData()!)
        {
            // Gear and cards must not share a number: a gear number that also finds a card fails
            // here.
            Assert.Null(database.LoadPlayerData(gear.Idx));
            Assert.NotNull(database.LoadGearQuantityRefundData(gear.GetGearRarity()));
            // Each piece of gear needs a row for all 13 levels, and its rarity a refund for each
            // of them.
            for (var level = 1; level <= TopLevel; level++)
            {
                var row = database.LoadGearLevelBalanceData(gear.Idx, level)!;
                Assert.NotNull(database.LoadGearUpgradRefundData(gear.GetGearRarity(), level));
                Assert.NotNull(database.LoadStatBaseData(row.Effect1Type));
                Assert.NotNull(database.LoadStatBaseData(row.Effect2Type));
                Assert.InRange(row.Effect1Value, 1, 20);
                Assert.All(new[] { row.Effect3SkillId, row.Effect4SkillId, row.Effect5SkillId }, AssertSkillOrNone);
            }
        }
    }

    [Fact]
    public void Chests_have_contents_at_every_stadium_and_can_be_had()
    {
        var chests = Rows<GachaBagBaseDataRecord>("GachaBagBaseData").GachaBagBaseData;
        // A chest whose SkipCostGem is 0 passes the price check without the division, which would
        // fail on zero.
        foreach (var chest in chests)
        {
            Assert.True(Enum.TryParse<GameDefine.ePvpBagTag>(chest.Tag, out _));
            // Opening at once never costs more than the full price.
            Assert.True(chest.SkipCostGem == 0 || chest.RewardTtlSecs % chest.SkipCostGem == 0);
            // Stadium 0 is tried along with the eight, since the lookup has to find contents for
            // it too.
            foreach (var stadium in stadiums.Prepend(0))
            {
                var reward = database.LoadGachaBagDataByChestIndex(chest.Idx, stadium)!;
                // Looking the reward up by its own number must lead back to the same object, which
                // a second row with that number could spoil.
                Assert.Same(reward, database.LoadGachaBagRewardDataByIndex(reward.Idx));
                int[] cards =
                [
                    reward.CommonCharacterSlotQuantity, reward.RareCharacterQuantity, reward.EpicCharacterQuantity,
                    reward.LegendaryCharacterQuantity,
                ];
                Assert.Equal(reward.CardQuantity, cards.Sum());
            }
        }
        Assert.All(stadiums, stadium => Assert.Equal(10000, database.LoadGachaBagPvpDropRate(stadium)!.Sum(row => row.DropRate)));
        Assert.All(database.LoadShopChestItemDatas()!, row => Assert.NotNull(database.LoadGachaBagBaseData(row.DataIdx)));
    }

    [Fact]
    public void Rewards_name_things_that_exist()
    {
        // Type 0 marks a row without a reward. The ranking rows below are not filtered, so each of
        // them has to name one.
        foreach (var row in database.LoadUltimateArenaPlayRewardData()!.Where(row => row.RewardType != 0))
            AssertReward((GameDefine.GachaRewardEntryItemType)row.RewardType, row.RewardValue);
        foreach (var row in database.LoadUltimateArenaRankingData()!)
            AssertReward((GameDefine.GachaRewardEntryItemType)row.RewardType, row.RewardValue);
        foreach (var row in database.LoadTrophyRoadRewardData()!.Where(row => row.RewardType != 0))
            AssertReward((GameDefine.GachaRewardEntryItemType)row.RewardType, row.RewardValue1);
        foreach (var row in Enumerable.Range(1, 3).Select(level => database.LoadMissionRewardLevelDataByLevel(level)!))
        {
            AssertReward(GameDefine.GachaRewardEntryItemType.BagByBase, row.ChestDataIdx);
            AssertReward(GameDefine.GachaRewardEntryItemType.BagByBase, row.AbandonChestDataIdx);
        }
        // Placement numbers start at 1 and the tags at 0, so placement 1 must bear the name of tag
        // 0. A new tag before MAX needs a new row in the table.
        Assert.All(Enumerable.Range(1, (int)GameDefine.eAdsTag.MAX), idx =>
        {
            var placement = database.LoadAdsBaseData(idx)!;
            Assert.Equal(((GameDefine.eAdsTag)(idx - 1)).ToString(), placement.Tag);
            var reward = Assert.Single(placement.GetRewards()!);
            // Ticket is translated by name, while the other types are carried over by their
            // number.
            AssertReward(reward.Type == AdsRewardData.Types.Ticket ? GameDefine.GachaRewardEntryItemType.UserTicket
                : (GameDefine.GachaRewardEntryItemType)reward.Type, reward.Index);
        });
    }

    [Fact]
    public void The_trophy_road_leads_through_all_stadiums()
    {
        var road = database.LoadTrophyRoadRewardData()!;
        // Sorting and dropping repeats must change nothing, so the trophy values rise strictly: 0,
        // 50, 50 would fail, and so would 50, 0.
        Assert.Equal(road.Select(row => row.TrophyValue).Distinct().Order(), road.Select(row => row.TrophyValue));
        var openings = road.Where(row => row.eRewardType == GameDefine.TrophyRoadItemType.Stadium).ToArray();
        Assert.Equal(stadiums, openings.Select(row => row.Amount));

        var rows = database.LoadStadiumBaseData()!;
        Assert.Equal([.. stadiums, 101], rows.Select(row => row.Idx));
        foreach (var stadium in stadiums)
        {
            // A row's UnlockTrophy is the mark at which the next stadium opens. Stadium 2 is thus
            // compared with row 1, and stadium 1 opens at 0.
            var opens = stadium == 1 ? 0 : database.LoadStadiumBaseData(stadium - 1)!.UnlockTrophy;
            Assert.Equal(opens, openings[stadium - 1].TrophyValue);
        }
        // Row 101 stands last, so the one before it is stadium 8, and the road ends at that row's
        // value.
        Assert.Equal(rows[^2].UnlockTrophy, road[^1].TrophyValue);
        Assert.All(rows, row =>
        {
            Assert.Equal(2, row.FirstBase + row.SecondBase + row.ThirdBase);
            Assert.NotNull(database.LoadInningSelectData(row.Idx, row.StartInning));
            Assert.Contains(row.AirDensity, new short[] { 0, 25, 50, 100 });
        });
    }

    [Fact]
    public void Event_games_promise_what_their_chests_hold()
    {
        for (var game = 1; game <= 3; game++)
        {
            var goals = database.LoadEventGameStandardData(game)!;
            var prizes = database.LoadEventGameBaseData(game)!;
            Assert.NotNull(database.LoadStadiumBaseData(goals.Idx));
            // The first and fifth goals are kept in two tables and have to be changed in both.
            Assert.Equal((goals.Prizegoal1, goals.Prizegoal5), (prizes.Goal1Score, prizes.Goal5Score));
            // The card count shown for the fifth prize has to equal what its chest holds, at each
            // stadium.
            Assert.All(stadiums, stadium => Assert.Equal(
                database.LoadGachaBagDataByChestIndex(prizes.Goal5PrizeBagIdx, stadium)!.CardQuantity,
                database.LoadEventGameRewardData(prizes.Goal5PrizeBagIdx, stadium)!.CardQuantity));
        }
    }

    [Fact]
    public void Every_loading_screen_has_tips()
    {
        var tips = database.LoadTooltipData()!;
        Assert.All(tips, tip => Assert.NotNull(database.LoadToolTIpBaseData(tip.BaseRefid)));
        // One screen is one pair of condition and value. The chances of its tips must add up to
        // 10000, so adding a tip means lowering others, and no tip may come up twice in it.
        Assert.All(tips.GroupBy(tip => (tip.TooltipCondition, tip.ConditionValue)), screen =>
        {
            Assert.Equal(10000, screen.Sum(tip => tip.AppearancePer));
            Assert.Equal(screen.Count(), screen.DistinctBy(tip => tip.BaseRefid).Count());
        });
        var pages = database.LoadToolTIpBaseData()!;
        // The view order must use each number from 1 to the count of pages once; the rows
        // themselves may stand in any order.
        Assert.Equal(Enumerable.Range(1, pages.Length), pages.Select(tip => tip.ViewOrder).Order());
    }

    [Fact]
    public void Ranges_leave_no_gap()
    {
        foreach (var type in Enum.GetValues<StatsColors.Types>())
        {
            var bands = database.LoadStatsColorDatas(type);
            Assert.Equal((0, 9999), (bands[0].StatsMin, bands[^1].StatsMax));
            // Each band starts one above the end of the band before: after one that ends at 99,
            // the next begins at 100.
            Assert.All(bands.Zip(bands.Skip(1)), pair => Assert.Equal(pair.First.StatsMax + 1, pair.Second.StatsMin));
        }
        var colors = Rows<TeamColorDataRecord>("TeamColorData").TeamColorData.CountBy(row => (row.UniformCode, row.ColorSet));
        // Each uniform has two color sets, and each set must hold the full number of colors.
        Assert.Equal(2 * TeamColorData.Uniforms, colors.Count());
        Assert.All(colors, set => Assert.Equal(TeamColorData.Colors, set.Value));
        for (var uniform = 1; uniform <= TeamColorData.Uniforms; uniform++)
        {
            // The default must be a row that exists. For uniform 3 and index 4 the first set is
            // looked up at 304, the second at 314.
            Assert.NotNull(database.LoadTeamColor1Data(100 * uniform + database.LoadTeamColor1DefalutIndex(uniform)));
            Assert.NotNull(database.LoadTeamColor2Data(100 * uniform + 10 + database.LoadTeamColor2DefalutIndex(uniform)));
        }
        var shares = database.LoadUltimateArenaRankingData()!.Where(row => row.RankType == 2).ToArray();
        Assert.Equal((0, 100), (shares[0].RankMin, shares[^1].RankMax));
        // Shares touch at their ends, so the next one starts at the very number where the last one
        // stops, unlike the bands above.
        Assert.All(shares.Zip(shares.Skip(1)), pair => Assert.Equal(pair.First.RankMax, pair.Second.RankMin));
    }

    /// <summary>
    /// Gives the whole record of a table, for tests that need all its rows. A table that cannot be
    /// read fails at the first use of the result.
    /// </summary>
    private static T Rows<T>(string table) where T : BaseDataRecord => database.GameDataLoad<T>(table)!;

    private static void AssertSkillOrNone(int skill) => Assert.True(skill == 0 || database.LoadSkillBaseData(skill) != null);

    /// <summary>
    /// Says which item number fits which type of reward. Coins and gems need none, so it must be 0;
    /// tickets go from 1 to 4; the rest must be found in their table. A type not listed here fails,
    /// so a new kind of reward needs its own line.
    /// </summary>
    private static void AssertReward(GameDefine.GachaRewardEntryItemType type, int item) => Assert.True(type switch
    {
        GameDefine.GachaRewardEntryItemType.Coin or GameDefine.GachaRewardEntryItemType.Gem => item == 0,
        GameDefine.GachaRewardEntryItemType.Card => database.LoadPlayerData(item) != null,
        GameDefine.GachaRewardEntryItemType.Bat => database.LoadBatBaseData(item) != null,
        GameDefine.GachaRewardEntryItemType.Ball => database.LoadBallBaseData(item) != null,
        GameDefine.GachaRewardEntryItemType.BagByBase => database.LoadGachaBagBaseData(item) != null,
        GameDefine.GachaRewardEntryItemType.UserTicket => item is >= 1 and <= 4,
        _ => false,
    }, $"{type} {item}");
}
