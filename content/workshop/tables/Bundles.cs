/*
 * Gathers the generated content as pairs of a relative path and its finished text, and leaves the
 * writing to the caller. Build lists the game tables with their rows, turns each into text through
 * Rows.Write, then adds the pairs from ServiceTables and two localization texts. A table's file
 * name and its key are kept apart, because a few tables spell them differently; the Table helper
 * covers those where they are the same. To add a game table, add an entry to the list, and its
 * path follows from the name.
 */
namespace LateInnings.Workshop;

/// <summary>Every file that the workshop writes, by its path in the content folder.</summary>
public static class Bundles
{
    /// <summary>
    /// The content folder serves only to find the workshop folder; the returned paths don't contain
    /// it, so the caller has to join them to a folder. The result is a filled collection and not a
    /// lazy query: all the texts are made and held in memory before this returns. If one table
    /// throws, the call fails as a whole and the caller gets no pairs, not even those already made.
    /// </summary>
    public static IEnumerable<(string Path, string Text)> Build(string content)
    {
        // The flags, the prohibited words and the localization texts take this folder; the other
        // tables are built without it. In the list below, the first name becomes the file name and
        // the second is the key handed to Rows.Write. Five entries spell the two differently, and
        // only in their capitals, as in TooltipData and ToolTipData, so they can't go through
        // Table without changing a path or a key. File names must be unique, since each makes one
        // path.
        var workshop = Path.Combine(content, "workshop");
        (string Table, string Key, IEnumerable<object> Rows)[] tables =
        [
            ("CardBaseData", "cardBaseData", Cards.Base()),
            ("CardLevelBalanceData", "cardLevelBalanceData", Cards.Levelled()),
            Table("SkillBaseData", Skills.Base()),
            Table("SkillLevelData", Skills.Levelled()),
            ("StatBAseData", "StatBaseData", Statistics.Effects()),
            Table("CardStatsBaseData", Statistics.Names()),
            Table("CardStatsData", Statistics.Slots()),
            Table("StatusValueLaunchAngle", Cards.LaunchAngles()),

            Table("BatBaseData", Items.Bats()),
            Table("BatAbilityBaseData", Items.BatAbilityBase()),
            Table("BallBaseData", Items.Balls()),
            Table("BallAbilityBaseData", Items.BallAbilityBase()),
            Table("BallAbilityLevelData", Items.BallAbilityLevels()),
            Table("GearBaseData", Items.Gear()),
            Table("GearLevelBalanceData", Items.GearLevels()),
            Table("GearQuantityRefundData", Items.GearQuantityRefunds()),
            Table("GearUpgradeRefundData", Items.GearUpgradeRefunds()),

            Table("ShopCashPurchasableItemData", Shop.Products()),
            Table("ShopChestItemData", Shop.ChestsForSale()),
            Table("ShopConsumableItemData", Shop.Consumables()),
            Table("ShopExchangeItemData", Shop.Exchanges()),
            Table("ShopLuckyDrawBaseData", Shop.LuckyDraw()),

            Table("GachaBagBaseData", Chests.Base()),
            Table("GachaBagRewardData", Chests.Rewards()),
            Table("GachaBagPvpDropRate", Chests.Drops()),

            Table("MissionBaseData", Progress.Missions()),
            Table("MissionLevelData", Progress.MissionLevels()),
            Table("MissionRewardLevelData", Progress.MissionRewards()),
            Table("TrophyRoadRewardData", Progress.TrophyRoad()),
            Table("TrophyRoadStadiumData", Progress.TrophyRoadCards()),
            Table("FieldBonusBaseData", Progress.FieldBonuses()),
            Table("FieldBonusTierData", Progress.FieldBonusTiers()),
            Table("PassPerksData", Progress.PassPerks()),
            Table("PassPerksDescData", Progress.PassPerkTexts()),

            Table("StadiumBaseData", Stadiums.Base()),
            Table("InningSelectData", Stadiums.Innings()),
            ("ModeSettingData", "modeSettingData", Stadiums.Modes()),
            Table("EventGameStandardData", Stadiums.EventGames()),
            Table("EventGameBaseData", Stadiums.EventGamePrizes()),
            Table("ClientEventGameRewardData", Stadiums.EventGamePreviews()),

            Table("UltimateArenaBaseData", Arena.Base()),
            Table("UltimateArenaChargeData", Arena.Charges()),
            Table("UltimateArenaPlayRewardData", Arena.PlayRewards()),
            Table("UltimateArenaRankingData", Arena.Rankings()),
            Table("UltimateArenaTierData", Arena.Tiers()),
            Table("WeeklyLeagueBaseData", Arena.Divisions()),

            Table("TooltipBaseData", Tips.Base()),
            ("TooltipData", "ToolTipData", Tips.Appearances()),
            Table("FlagBaseData", Social.Flags(workshop)),
            Table("ProfilePortraitData", Social.ProfilePortraits()),
            Table("ProfileStatsData", Social.ProfileStats()),
            Table("ProhibitedBaseData", Social.Words<ProhibitedBaseData>(workshop, asTyped: true)),
            Table("ProhibitedClanData", Social.Words<ProhibitedClanData>(workshop)),
            Table("ProhibitedClanDescData", Social.Words<ProhibitedClanDescData>(workshop)),
            Table("ProhibitedChatData", Social.Words<ProhibitedChatData>(workshop)),
            Table("ClanConfigData", Social.ClanConfig()),
            Table("ClanEmblemBaseData", Social.ClanEmblems()),
            Table("ClanEmblemColorData", Social.ClanEmblemColors()),
            Table("ClanLeagueBaseData", Social.ClanLeagues()),
            Table("TeamColorData", Social.TeamColors()),
            Table("StatsColorData", Social.StatsColors()),

            Table("AdsRewardBaseData", Ads.Placements()),
            Table("AdsStrikeOutPoolData", Ads.StrikeOutPrizes()),
            Table("AdsStrikeOutGachaData", Ads.StrikeOutRoundOdds()),
        ];
        // The entry for StatBAseData becomes bundles/gamedatabase/StatBAseData.json, written with
        // the key StatBaseData. The two localization files share a file name but not a folder or a
        // source: Texts.All goes into bundles, Texts.OfStart into built-in. The pairs come in the
        // order written here, tables first.
        return
        [
            .. tables.Select(table => ($"bundles/gamedatabase/{table.Table}.json", Workshop.Rows.Write(table.Key, table.Rows))),
            .. ServiceTables.Build(),
            ("bundles/localization/LocalizationItem.json", Texts.All(workshop)),
            ("built-in/Localization/LocalizationItem.json", Texts.OfStart(workshop)),
        ];
    }

    /// <summary>A table whose rows stand under its own name, as most do.</summary>
    private static (string, string, IEnumerable<object>) Table(string name, IEnumerable<object> rows) => (name, name, rows);
}
