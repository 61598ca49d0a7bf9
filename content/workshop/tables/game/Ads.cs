/*
 * Builds the reward row of each ad placement and the two tables of the strike-out game. Placements
 * go through Amount or Item, which choose the icon and the meaning of the two parameters, and then
 * through Placement, which fills the row. The strike-out tables are tied by group number: the odds
 * of a round name the groups, and the prizes list what each group holds, so both have to use the
 * same constants.
 */
namespace LateInnings.Workshop;

/// <summary>What ads pay, and the prizes of the strike-out game.</summary>
internal static class Ads
{
    /// <summary>
    /// One row of odds is made for each round from 1 to this number. The ranges grow by integer
    /// division, so they rise in steps: cards go from 1 to 3 in round 1 up to 4 to 13 in round 30,
    /// and the most bats or balls from 1 to 4. Because round / 3 grows faster than round / 10, the
    /// least number of cards stays below the greatest.
    /// </summary>
    private const int StrikeOutRounds = 30;

    // Groups of the strike-out game's prizes.
    private const int CoinPrizes = 1, GemPrizes = 2, CardPrizes = 3, BatPrizes = 4, BallPrizes = 5;

    /// <summary>
    /// Some placements do something other than pay, such as opening a chest at once. They show a reward all the same:
    /// without one their popup would have no button.
    /// </summary>
    public static IEnumerable<AdsRewardBaseData> Placements() =>
    [
        Amount(GameDefine.eAdsTag.LobbyFreeGems, AdsRewardData.Types.Gem, 5),
        Item(GameDefine.eAdsTag.BagOpenNow, AdsRewardData.Types.Bag, Chests.Mini, 1),
        Amount(GameDefine.eAdsTag.BagCardBonus10, AdsRewardData.Types.Coin, 100),
        Amount(GameDefine.eAdsTag.MailFreeGift, AdsRewardData.Types.Coin, 100),
        Item(GameDefine.eAdsTag.TodaysFirstVictory, AdsRewardData.Types.Bag, Chests.Big, 1),
        Item(GameDefine.eAdsTag.DailyCardCommon, AdsRewardData.Types.Card, 6, 5),
        Item(GameDefine.eAdsTag.DailyCardRare, AdsRewardData.Types.Card, 1, 2),
        Amount(GameDefine.eAdsTag.LowOnCoinPopup, AdsRewardData.Types.Coin, 500),
        Amount(GameDefine.eAdsTag.LobbyFreeCoins, AdsRewardData.Types.Coin, 200),
        Amount(GameDefine.eAdsTag.FG_FreeReward_PopUp1, AdsRewardData.Types.Coin, 300),
        Item(GameDefine.eAdsTag.FG_FreeReward_PopUp2, AdsRewardData.Types.Bat, 1, 2),
        Item(GameDefine.eAdsTag.FG_FreeReward_PopUp3, AdsRewardData.Types.Bag, Chests.Free, 1),
        Item(GameDefine.eAdsTag.EventGameFreeEntrance, AdsRewardData.Types.Ticket, 1, 1),
        Amount(GameDefine.eAdsTag.FG_StrikeOut, AdsRewardData.Types.Coin, 50),
        Amount(GameDefine.eAdsTag.FG_StrikeOut_Continue, AdsRewardData.Types.Coin, 50),
        Amount(GameDefine.eAdsTag.DailyCardReset, AdsRewardData.Types.Coin, 50),
        Amount(GameDefine.eAdsTag.Shop_FreeCoins, AdsRewardData.Types.Coin, 300),
        Item(GameDefine.eAdsTag.Stadium_Free_Bat, AdsRewardData.Types.Bat, 2, 1),
    ];

    /// <summary>Coins are those of the first round; later rounds multiply them.</summary>
    public static IEnumerable<AdsStrikeOutPoolData> StrikeOutPrizes()
    {
        (int Group, AdStrikeOutCardData.Types Type, int[] Amounts)[] groups =
        [
            (CoinPrizes, AdStrikeOutCardData.Types.Gold, [50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150]),
            (GemPrizes, AdStrikeOutCardData.Types.Gem, [2, 3, 4, 5, 6, 7, 8, 9, 10]),
            (CardPrizes, AdStrikeOutCardData.Types.Card, [1, 2, 3, 4, 5, 6, 8, 10]),
            (BatPrizes, AdStrikeOutCardData.Types.Bat, [1, 1, 2, 2, 3, 4]),
            (BallPrizes, AdStrikeOutCardData.Types.Ball, [1, 1, 2, 2, 3, 4]),
        ];
        // Each amount becomes a row of its own with an equal part of 10000, so an amount listed
        // twice counts double: in the bat group 1 has two rows of 1666. The division rounds down,
        // which leaves the eleven coin rows at 909 each with a sum of 9999. Idx runs on across the
        // groups, from 1 to 40, so a new amount renumbers the rows behind it.
        return groups
            .SelectMany(group =>
                group.Amounts.Select(amount => (group.Group, group.Type, Amount: amount, Of: group.Amounts.Length)))
            .Select((prize, i) => new AdsStrikeOutPoolData
            {
                Idx = i + 1,
                GroupId = prize.Group,
                RewardType = (int)prize.Type,
                RewardValue1 = prize.Amount,
                DropRate = 10000 / prize.Of,
            });
    }

    /// <summary>Every fifth round pays double and has no strike among its six cards.</summary>
    public static IEnumerable<AdsStrikeOutGachaData> StrikeOutRoundOdds() =>
        Enumerable.Range(1, StrikeOutRounds).Select(round => new AdsStrikeOutGachaData
        {
            Idx = round,
            RoundGroup = round,
            StrikeCardRate = round % 5 == 0 ? 0 : 10000,
            CoinRate = 5000,
            CoinGroupId = CoinPrizes,
            GemRate = 1000,
            GemGroupId = GemPrizes,
            CardRate = 2000,
            CardMin = 1 + round / 10,
            CardMax = 3 + round / 3,
            CardGroupId = CardPrizes,
            BatRate = 1000,
            BatMin = 1,
            BatMax = 1 + round / 10,
            BatGroupId = BatPrizes,
            ExceptionGroupId = BallPrizes,
            Min1 = 1,
            Max1 = 1 + round / 10,
        });

    /// <summary>
    /// For rewards that are only a quantity: it goes into the first parameter and the second stays
    /// 0. Any type but Coin gets the gem picture, so a further type needs its own case here.
    /// </summary>
    private static AdsRewardBaseData Amount(GameDefine.eAdsTag tag, AdsRewardData.Types type, int amount) =>
        Placement(tag, type, amount, 0, type == AdsRewardData.Types.Coin ? "Ui_Shop_Coin001" : "Ui_Shop_Gem001");

    /// <summary>
    /// For rewards that name a thing: the first parameter is the item's number and the second how
    /// many of it. Types without a case, such as Ticket, get an empty icon tag.
    /// </summary>
    private static AdsRewardBaseData Item(GameDefine.eAdsTag tag, AdsRewardData.Types type, int item, int count) =>
        Placement(tag, type, item, count, type switch
        {
            AdsRewardData.Types.Card => Rows.Picture("Player", item),
            AdsRewardData.Types.Bat => Rows.Picture("Bat", item),
            AdsRewardData.Types.Bag => Chests.PictureOf(item),
            _ => "",
        });

    /// <summary>
    /// Idx follows from the tag's enum value plus one, not from the order of the list in
    /// Placements. Rows there can be moved freely, but renumbering the enum changes them, and a tag
    /// listed twice would give two rows with the same Idx.
    /// </summary>
    private static AdsRewardBaseData Placement(
        GameDefine.eAdsTag tag, AdsRewardData.Types type, int first, int second, string icon) => new()
        {
            Idx = (int)tag + 1,
            Tag = tag.ToString(),
            SlotCount = 1,
            Slot01Reward = (int)type,
            Slot01Param1 = first,
            Slot01Param2 = second,
            Slot01IconTag = icon,
        };
}
