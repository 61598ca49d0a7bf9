/*
 * Builds the tables of the survival arena (its points, paid charges, rewards for playing, rankings
 * and tiers) and the divisions of the weekly league. Each method turns a short list into rows and
 * derives numbers from the position in it, so inserting or moving an entry changes the rows after
 * it as well. The rewards for playing and for rank both describe a prize by type, value and
 * amount.
 */
using static LateInnings.GameDefine;
using static LateInnings.GameDefine.GachaRewardEntryItemType;

namespace LateInnings.Workshop;

/// <summary>The survival arena and the weekly league.</summary>
internal static class Arena
{
    private const int PriceInGems = 1;

    private static readonly string[] tiers =
        ["A1", "A2", "A3", "B1", "B2", "B3", "C1", "C2", "C3", "D1", "D2", "D3", "D4"];

    public static IEnumerable<UltimateArenaBaseData> Base() =>
        [new() { Idx = 1, ChargeCount = 5, WinPoints = 20, LosePoints = 10, DrawPoints = 5 }];

    /// <summary>
    /// Each purchase adds three charges and only the price rises, from 30 for the first to 150 for
    /// the fourth. BuyCount is the position in the price list, so a fifth price would add a fifth
    /// purchase.
    /// </summary>
    public static IEnumerable<UltimateArenaChargeData> Charges()
    {
        int[] gems = [30, 60, 90, 150];
        return gems.Select((price, i) => new UltimateArenaChargeData
        {
            Idx = i + 1,
            BuyCount = i + 1,
            ChargeCount = 3,
            CashType = PriceInGems,
            Price = price,
        });
    }

    /// <summary>Even steps from an empty one at 0, which the bar needs to find its places.</summary>
    public static IEnumerable<UltimateArenaPlayRewardData> PlayRewards()
    {
        (GachaRewardEntryItemType Type, int Value, int Amount)[] rewards =
        [
            default, (Coin, 0, 500), (BagByBase, Chests.Mini, 1), (Gem, 0, 10), (Bat, 10, 2), (BagByBase, Chests.Big, 1),
            (Coin, 0, 2000), (Gem, 0, 20), (BagByBase, Chests.Giant, 1), (UserTicket, 1, 1), (BagByBase, Chests.Ultimate, 1),
        ];
        // The default entry at the front becomes the empty step at 0, and the other ten fall on 5,
        // 10 and so on up to 50. Without it each reward would come five plays earlier.
        return rewards.Select((reward, i) => new UltimateArenaPlayRewardData
        {
            Idx = i + 1,
            PlayCount = 5 * i,
            RewardType = (int)reward.Type,
            RewardValue = reward.Value,
            Amount = reward.Amount,
        });
    }

    /// <summary>
    /// The best hundred by place, the others by their share of all players. A share begins where the one before ends, so
    /// that rounding leaves nobody between two of them.
    /// </summary>
    public static IEnumerable<UltimateArenaRankingData> Rankings()
    {
        // The kind decides how From and To are read: places are whole ranks with both ends
        // included, so the next row starts one higher, while shares are percentages whose rows
        // meet at the same number.
        const int place = 1, share = 2;
        (int Kind, int From, int To, GachaRewardEntryItemType Type, int Value, int Amount)[] rows =
        [
            (place, 1, 1, BagByBase, Chests.LuxuryUltimate, 1), (place, 2, 2, BagByBase, Chests.Ultimate, 1),
            (place, 3, 3, BagByBase, Chests.Ultimate, 1), (place, 4, 10, BagByBase, Chests.LuxuryGiant, 1),
            (place, 11, 30, BagByBase, Chests.Giant, 1), (place, 31, 100, BagByBase, Chests.Giant, 1),
            (share, 0, 20, Gem, 0, 60), (share, 20, 30, Gem, 0, 40), (share, 30, 40, Gem, 0, 30),
            (share, 40, 50, BagByBase, Chests.Big, 1), (share, 50, 65, Coin, 0, 2000), (share, 65, 80, Coin, 0, 1000),
            (share, 80, 100, Coin, 0, 500),
        ];
        return rows.Select((row, i) => new UltimateArenaRankingData
        {
            Idx = i + 1,
            RankMin = row.From,
            RankMax = row.To,
            RankType = row.Kind,
            RewardType = (int)row.Type,
            RewardValue = row.Value,
            Amount = row.Amount,
        });
    }

    /// <summary>
    /// Idx and the key of the name both come from the position in the list, while the pictures come
    /// from the code, so a tier inserted in the middle also shifts the names of those after it.
    /// </summary>
    public static IEnumerable<UltimateArenaTierData> Tiers() => tiers.Select((tier, i) => new UltimateArenaTierData
    {
        Idx = i + 1,
        ProfileName = "TierProfile_" + tier,
        TierIconName = "TierIcon_" + tier,
        TierName = Rows.Name("UltimateArenaTierData", i + 1),
    });

    public static IEnumerable<WeeklyLeagueBaseData> Divisions()
    {
        (int Idx, string Name, string Mark)[] divisions =
        [
            (1, "Beginner", "Beginer"),
            (11, "RookieA", "RooikeAAA"), (12, "RookieAA", "RooikeAAA"), (13, "RookieAAA", "RooikeAAA"),
            (21, "MinorA", "MinorAAA"), (22, "MinorAA", "MinorAAA"), (23, "MinorAAA", "MinorAAA"),
            (31, "MajorA", "MAJORAAA"), (32, "MajorAA", "MAJORAAA"), (33, "MajorAAA", "MAJORAAA"),
            (41, "Super", "A"), (51, "Premier", "A"), (61, "Champion", "A"),
        ];
        // The bonus grows by 2 with the position in the list, not with Idx, which leaves gaps
        // between leagues: MinorA has Idx 21 but stands fifth and gets 8. Name and Mark are
        // spelled differently, so neither can be derived from the other.
        return divisions.Select((division, i) => new WeeklyLeagueBaseData
        {
            Idx = division.Idx,
            NameId = "WeeklyLeagueTier." + division.Name,
            LeagueBonus = (short)(2 * i),
            PortraitTag = "Ui_Emblem_League_" + division.Mark,
        });
    }
}
