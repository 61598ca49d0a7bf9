using static LateInnings.ConditionPopupManager;
using static LateInnings.ConditionPopupManager.ConditionPopupCheckType;

namespace LateInnings.Workshop;

/// <summary>
/// Offers and news that open by themselves, each once a week at most. A visit counts once for each row that is looked at, so
/// only a row that has its page for itself can ask for a number of visits.
/// </summary>
internal static class Popups
{
    private const int Week = 7 * 86400;

    /// <summary>Nothing is offered to a player who still learns his way around.</summary>
    private const int MatchesBeforeOffers = 5;

    // When a row is looked at.
    private const int Home = 101, Deck = 201, CardLevel = 202, BatterLevel = 203, PitcherLevel = 204, ShopPage = 301, News = 402;

    public static IEnumerable<PopUpManagerBaseDataDto> All()
    {
        // With a value below 1, visits and victories are always enough.
        (string Tag, int Package, int Time, ConditionPopupCheckType Check, int Value)[] rows =
        [
            ("Package_Rookie", 11, Home, LosingStreakNumMore, 3),
            ("Package_Goods", 18, Home, CoinHoldingBelow, 200),
            ("Package_Free", 25, Home, EntranceCountForDay, 0),
            ("Package_Conqueror", 19, Home, TrophyRoad_Complete, StepThatOpens(4)),
            ("Package_AllStars", 13, Home, WinningStreakNumMore, 5),
            ("Package_Bat", 15, Deck, EntranceCountForDay, 2),
            ("Package_Card", 14, BatterLevel, VictoryCountForDay, 0),
            ("Package_BallBundle", 16, PitcherLevel, VictoryCountForDay, 0),
            ("package_pickup", 24, CardLevel, WinningStreakNumMore, 2),
            ("Package_SecretDeal", 20, ShopPage, GemHoldingMore, 500),
            ("Package_RisingStar", 12, ShopPage, EntranceCountForDay, 0),
            ("PopUp_DiscordOpen", 0, News, EntranceCountForDay, 1),
            ("PopUp_MothersDay", 0, Home, VictoryCountForDay, 0),
            ("PopUp_SeasonOpen", 0, Home, VictoryCountForDay, 0),
            ("Package_BallSingle", 17, Home, DefeatCountForDay, 2),
            ("package_bag", 21, ShopPage, VictoryCountForDay, 2),
            ("package_bag", 22, ShopPage, VictoryCountForDay, 4),
            ("package_bag", 23, ShopPage, VictoryCountForDay, 6),
        ];
        return rows.Select((row, i) => new PopUpManagerBaseDataDto
        {
            Idx = i + 1,
            PrefabTag = row.Tag,
            PopupType = row.Package > 0 ? 1 : 0,
            PopupTypeRefid = row.Package,
            CheckTime = row.Time,
            CheckType = (int)row.Check,
            CheckTypeValue = row.Value,
            MinPlayNum = row.Package > 0 || row.Tag == "PopUp_MothersDay" ? MatchesBeforeOffers : 0,
            PopupRate10000 = 5000,
            CoolTime = Week,
            DailyLimitNum = 1,
        });
    }

    private static int StepThatOpens(int stadium) =>
        Progress.TrophyRoad()
            .First(step => step.RewardType == (short)GameDefine.TrophyRoadItemType.Stadium && step.Amount == stadium).Idx;
}
