/*
 * Computes the rows of the season pass's three tables. Themes turns the hand-written looks into
 * one row for each season, numbered from 1, while FreeTiers and PassTiers each build 28 rows whose
 * rewards repeat in a cycle of seven, picked by tier % 7. Within a cycle's place, tier / 7 counts
 * the finished cycles and moves on to the next bat, ball or card. Both reward methods ask CardsOf
 * for their cards at the call; the rows themselves are made only when they are enumerated.
 */
namespace LateInnings.Workshop;

/// <summary>What the seasons of the pass look like and give. Their themes return after the last.</summary>
internal static class SeasonPass
{
    /// <summary>
    /// Four whole cycles of seven, so the last tier falls on the default case of both switches; a
    /// count that isn't a multiple of seven would end the pass on another reward.
    /// </summary>
    private const int Tiers = 28, GaugePerTier = 10;

    /// <summary>Gems that finish a tier: for a small reward alone, and for a chest or the rewards of both rows.</summary>
    private const int SmallPrice = 5, FullPrice = 30;

    /// <summary>
    /// The place in this list gives the season's number and its picture tag: moving an entry
    /// changes both.
    /// </summary>
    private static readonly (string Name, string Back, string Bar)[] themes =
    [
        ("NightGame", "14264A", "F5B52E"), ("SeaBreeze", "0F4C5C", "6FD0FF"),
        ("RoadTrip", "3D2A4F", "E5712E"), ("FullHouse", "1B4332", "A8F58A"),
    ];

    public static IEnumerable<PassBaseDataDto> Themes() => themes.Select((theme, i) => new PassBaseDataDto
    {
        Season = i + 1,
        FieldbonusMaxCount = GaugePerTier,
        PBonusType = (int)GameDefine.PurchasedItemType.Coin,
        PBonusValue2 = 500,
        PMaxCount = 10000,
        NpBonusType = (int)GameDefine.PurchasedItemType.Coin,
        NpBonusValue2 = 100,
        NpMaxCount = 2000,
        TopImageTag = $"SeasonPass_Top_{i + 1}",
        ButtonImageTag = "SeasonPass_Button",
        ClaimBtnImageTag = "SeasonPass_Claim",
        SeasonTitle = "SeasonPass.Title." + theme.Name,
        BonusRewardDesc = "SeasonPass.Bonus",
        BgColorCode = theme.Back,
        BarColorCode = theme.Bar,
    });

    /// <summary>Free rewards: a cycle of seven, each tier open a day after the one before.</summary>
    public static IEnumerable<NotPassRewardDataDto> FreeTiers()
    {
        // Needs at least one card: with none, tier 6 fails with a division by zero once the rows
        // are enumerated. With fewer than four, cards repeat.
        var rare = CardsOf(2);
        return Enumerable.Range(1, Tiers).Select(tier =>
        {
            // Tier 9 gives 9 % 7 = 2 and 9 / 7 = 1, so bat row 2, amount 2.
            var (type, row, amount) = (tier % 7) switch
            {
                1 => (GameDefine.PurchasedItemType.Coin, 0, 200),
                2 => (GameDefine.PurchasedItemType.Bat, 1 + tier / 7, 2),
                3 => (GameDefine.PurchasedItemType.Coin, 0, 300),
                4 => (GameDefine.PurchasedItemType.Ball, 1 + tier / 7, 2),
                5 => (GameDefine.PurchasedItemType.Gem, 0, 10),
                6 => (GameDefine.PurchasedItemType.Card, rare[tier / 7 % rare.Length], 2),
                _ => (GameDefine.PurchasedItemType.GachaBagByBase, Chests.Big, 1),
            };
            return new NotPassRewardDataDto
            {
                Tier = tier,
                FreeRewardType = (int)type,
                FreeRewardValue1 = row,
                FreeRewardValue2 = amount,
                FinishCostType = 1,
                FisnishCostValue = type == GameDefine.PurchasedItemType.GachaBagByBase ? FullPrice : SmallPrice,
                OpenDate = tier - 1,
            };
        });
    }

    public static IEnumerable<PassRewardDataDto> PassTiers()
    {
        var epic = CardsOf(3);
        return Enumerable.Range(1, Tiers).Select(tier =>
        {
            // Bats run from row 10 at tier 5 to row 13 at tier 26. Tier 28 gets LuxuryUltimate,
            // while 7, 14 and 21 get Giant.
            var (type, row, amount) = (tier % 7) switch
            {
                1 => (GameDefine.PurchasedItemType.Gem, 0, 20),
                2 => (GameDefine.PurchasedItemType.GachaBagByBase, Chests.Big, 1),
                3 => (GameDefine.PurchasedItemType.Coin, 0, 800),
                4 => (GameDefine.PurchasedItemType.Card, epic[tier / 7 % epic.Length], 1),
                5 => (GameDefine.PurchasedItemType.Bat, 10 + tier / 7, 5),
                6 => (GameDefine.PurchasedItemType.EventGameTicket, 2, 1),
                _ => (GameDefine.PurchasedItemType.GachaBagByBase, tier == Tiers ? Chests.LuxuryUltimate : Chests.Giant, 1),
            };
            return new PassRewardDataDto
            {
                Tier = tier,
                PassRewardType = (int)type,
                PassRewardValue1 = row,
                PassRewardValue2 = amount,
                FinishCostType = 1,
                FinishCostValue = FullPrice,
            };
        });
    }

    /// <summary>Only cards that everybody can already know.</summary>
    private static int[] CardsOf(int rarity) => [.. Cards.NewAt(1).Where(card => card.Rarity == rarity).Select(card => card.Idx)];
}
