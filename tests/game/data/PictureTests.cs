/*
 * Compares the picture names in the game's JSON tables with the picture files in the content
 * folders. Each case gives a table, one of its columns and the folders, parted by spaces, where
 * its pictures may lie. The test gathers file names without extension, collects the column's
 * values and expects none that lacks a file.
 */
using LateInnings.Workshop;
using Newtonsoft.Json.Linq;

namespace LateInnings.Tests;

/// <summary>The pictures that the tables name.</summary>
public class PictureTests
{
    private static readonly string content = Folders.FindContent();

    [Theory]
    [InlineData("AdsRewardBaseData", "Slot01IconTag",
        "bundles/atlas/Shop bundles/atlas/RandomBag bundles/atlas/Bat built-in/PlayerPortrait")]
    [InlineData("BallAbilityBaseData", "IconTag", "bundles/atlas/Skill")]
    [InlineData("BallBaseData", "IconTag", "bundles/atlas/Ball")]
    [InlineData("BatAbilityBaseData", "IconTag", "bundles/atlas/Skill")]
    [InlineData("BatBaseData", "IconTag", "bundles/atlas/Bat")]
    [InlineData("CardBaseData", "PortraitTag", "built-in/PlayerPortrait")]
    [InlineData("ClanEmblemBaseData", "IconTag", "bundles/atlas/Emblem")]
    [InlineData("ClanLeagueBaseData", "LeagueEmblemTag", "bundles/atlas/Clan")]
    [InlineData("ClanLeagueBaseData", "PopupLineTag", "bundles/atlas/Clan")]
    [InlineData("ClanLeagueBaseData", "PopupTag", "built-in/Clan")]
    [InlineData("GachaBagBaseData", "PortraitTag", "bundles/atlas/RandomBag")]
    [InlineData("GearBaseData", "PortraitTag", "bundles/atlas/Gear")]
    [InlineData("PassPerksData", "IconTag", "bundles/atlas/SeasonPass")]
    [InlineData("ProfilePortraitData", "NameId", "bundles/bottexture")]
    [InlineData("ShopCashPurchasableItemData", "IconTag", "bundles/atlas/Shop")]
    [InlineData("ShopExchangeItemData", "IconTag", "bundles/atlas/Shop")]
    [InlineData("SkillBaseData", "IconTag", "bundles/atlas/Skill")]
    [InlineData("StatBAseData", "IconTag", "bundles/atlas/Skill")]
    [InlineData("TooltipBaseData", "Imagetag", "host/PNRTexture")]
    [InlineData("UltimateArenaTierData", "ProfileName", "bundles/atlas/Tier")]
    [InlineData("UltimateArenaTierData", "TierIconName", "bundles/atlas/Tier")]
    [InlineData("WeeklyLeagueBaseData", "PortraitTag", "bundles/atlas/Lobby")]
    public void Every_picture_that_a_row_names_is_drawn(string table, string column, string folders)
    {
        // Subfolders are searched too, and both .svg and .same files count as drawn. A folder that
        // does not exist makes GetFiles throw.
        var drawn = folders.Split(' ')
            .SelectMany(folder => Directory.GetFiles(Path.Combine(content, folder), "*", SearchOption.AllDirectories))
            .Where(file => Path.GetExtension(file) is ".svg" or ".same")
            .Select(Path.GetFileNameWithoutExtension).ToHashSet();
        // The path $.. finds the column at any depth, so the name of the table's root array does
        // not matter. Empty names mean no picture and are dropped.
        var named = JObject.Parse(File.ReadAllText(Path.Combine(content, "bundles", "gamedatabase", table + ".json")))
            .SelectTokens($"$..{column}").Select(name => (string)name!).Where(name => name != "").ToList();

        // A misspelt column would select nothing, and the comparison below would then pass without
        // testing anything.
        Assert.NotEmpty(named);
        Assert.Empty(named.Except(drawn));
    }
}
