namespace LateInnings.Workshop;

/// <summary>
/// Offers and news that open by themselves, each once a day at most. A visit counts once for each row that is looked at, so
/// only a row that has its page for itself can ask for a number of visits.
/// </summary>
internal static class Popups
{
    private const int Day = 86400;

    /// <summary>Nothing is offered to a player who still learns his way around.</summary>
    private const int MatchesBeforeOffers = 5;

    // When a row is looked at.
    private const int Home = 101, Deck = 201, CardLevel = 202, BatterLevel = 203, PitcherLevel = 204, ShopPage = 301, News = 402;

    // What has to be true; values below 1 make visits and victories always so.
    private const int Visits = 1, Victories = 3, Defeats = 4, WinsInARow = 7, LossesInARow = 8, GemsMore = 10, CoinsBelow = 11,
        RoadReached = 17;

    public static IEnumerable<PopUpManagerBaseDataDto> All()
    {
        (string Tag, int Package, int Time, int Check, int Value)[] rows =
        [
            ("Package_Rookie", 11, Home, LossesInARow, 3),
            ("Package_Goods", 18, Home, CoinsBelow, 200),
            ("Package_Free", 25, Home, Visits, 0),
            ("Package_Conqueror", 19, Home, RoadReached, StepThatOpens(4)),
            ("Package_AllStars", 13, Home, WinsInARow, 5),
            ("Package_Bat", 15, Deck, Visits, 2),
            ("Package_Card", 14, BatterLevel, Victories, 0),
            ("Package_BallBundle", 16, PitcherLevel, Victories, 0),
            ("package_pickup", 24, CardLevel, WinsInARow, 2),
            ("Package_SecretDeal", 20, ShopPage, GemsMore, 500),
            ("Package_RisingStar", 12, ShopPage, Visits, 0),
            ("PopUp_DiscordOpen", 0, News, Visits, 1),
            ("PopUp_MothersDay", 0, Home, Victories, 0),
            ("PopUp_SeasonOpen", 0, Home, Victories, 0),
            ("Package_BallSingle", 17, Home, Defeats, 2),
            ("package_bag", 21, ShopPage, Victories, 2),
            ("package_bag", 22, ShopPage, Victories, 4),
            ("package_bag", 23, ShopPage, Victories, 6),
        ];
        return rows.Select((row, i) => new PopUpManagerBaseDataDto
        {
            Idx = i + 1,
            PrefabTag = row.Tag,
            PopupType = row.Package > 0 ? 1 : 0,
            PopupTypeRefid = row.Package,
            CheckTime = row.Time,
            CheckType = row.Check,
            CheckTypeValue = row.Value,
            MinPlayNum = row.Package > 0 || row.Tag == "PopUp_MothersDay" ? MatchesBeforeOffers : 0,
            PopupRate10000 = 5000,
            CoolTime = Day,
            DailyLimitNum = 1,
        });
    }

    private static int StepThatOpens(int stadium) =>
        Progress.TrophyRoad().First(step => step.RewardType == 0 && step.Amount == stadium).Idx;
}
