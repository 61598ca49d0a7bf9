/*
 * Turns an ad placement into the name of an analytics event and sends it. LogStart and LogWatched
 * both go through Log, which looks the placement up in one table and adds the ending for the
 * stage.
 */
namespace LateInnings;

/// <summary>What the analytics hear of ads: one event when a placement's ad begins, one when it has been watched.</summary>
internal static class AdEvents
{
    /// <summary>
    /// The keys must match both the placement strings given to LogStart and the member names of
    /// eAdsTag, since LogWatched looks up tag.ToString(). Renaming a tag without its key would
    /// silence its event.
    /// </summary>
    private static readonly Dictionary<string, string> names = new()
    {
        ["FG_FreeReward_PopUp1"] = "AdsShopFreeReward_1",
        ["FG_FreeReward_PopUp2"] = "AdsShopFreeReward_2",
        ["FG_FreeReward_PopUp3"] = "AdsShopFreeReward_3",
        ["Shop_FreeCoins"] = "Ads_Shop_FreeCoins",
        ["LowOnCoinPopup"] = "LowOnCoinAds",
        ["FG_StrikeOut"] = "StrikeOutEntry_Ads",
        ["FG_StrikeOut_Continue"] = "StrikeOutContinue_Ads",
        ["DailyCardReset"] = "Ads_DailyCard_Reset",
        ["BagCardBonus10"] = "BagOpen10BonusByAds",
        ["BagOpenNow"] = "BagOpenByAds",
        ["LobbyFreeGems"] = "LeftAdsGem",
        ["LobbyFreeCoins"] = "LeftAdsCoin",
        ["Stadium_Free_Bat"] = "Ads_Stadium_FreeBat",
        ["Stadium_Win_Coin"] = "Ads_Stadium_WinCoin",
        ["Stadium_Lose_Coin"] = "Ads_Stadium_LoseCoin",
        ["EventGameFreeEntrance"] = "AdsEventGame1Plus",
    };

    public static void LogStart(string placement) => Log(placement, "_01");

    public static void LogWatched(GameDefine.eAdsTag tag) => Log(tag.ToString(), "_02");

    private static void Log(string placement, string stage)
    {
        // A placement without an entry is skipped. LobbyFreeGems gives LeftAdsGem_01 at the start
        // and LeftAdsGem_02 once watched.
        if (names.TryGetValue(placement, out var name))
            MainManager.Platform.FirebaseLogEvent(name + stage);
    }
}
