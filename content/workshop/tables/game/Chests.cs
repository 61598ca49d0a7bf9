/*
 * Builds the rows of the chest tables from one private list of kinds. Base gives a row per kind,
 * Rewards one per kind and stadium by way of RewardAt, and Drops shares out four of the kinds over
 * the wins at each stadium. A chest added to the list shows up in the base and reward rows without
 * further change. Progress and Shop refer to chests by the same numbers, so an existing number
 * can't change here alone.
 */
namespace LateInnings.Workshop;

/// <summary>Chests: what they are called, what they hold at each stadium, and where wins bring them.</summary>
internal static class Chests
{
    /// <summary>
    /// Drops and the mission rewards step through these by adding to Mini or Free, so the five have
    /// to stay consecutive and in this order.
    /// </summary>
    public const int Free = 1, Mini = 2, Big = 3, Giant = 4, Ultimate = 5;
    public const int LuxuryBig = 5001, LuxuryGiant = 5002, LuxuryUltimate = 5003, Secret = 5004;

    /// <summary>
    /// Idx alone identifies a kind. Several kinds can share a Tag, which decides the spine and the
    /// extra bats and balls.
    /// </summary>
    private sealed record Kind(int Idx, GameDefine.ePvpBagTag Tag, int Cards, int Coins, int Seconds = 0, short Gems = 0);

    // Cards and coins are those of the first stadium. A kind with seconds has to be opened, or opened at once for gems.
    private static readonly Kind[] kinds =
    [
        new(Free, GameDefine.ePvpBagTag.FreeBag, 4, 50),
        new(Mini, GameDefine.ePvpBagTag.MiniBag, 8, 100, 900, 3),
        new(Big, GameDefine.ePvpBagTag.BigBag, 16, 250, 3600, 12),
        new(Giant, GameDefine.ePvpBagTag.GiantBag, 32, 600, 10800, 36),
        new(Ultimate, GameDefine.ePvpBagTag.UltimateBag, 64, 1500, 21600, 72),
        new(6, GameDefine.ePvpBagTag.TutorialBag, 10, 300, 60, 1),
        new(11, GameDefine.ePvpBagTag.ShopBag1, 24, 400),
        new(12, GameDefine.ePvpBagTag.ShopBag2, 60, 1000),
        new(13, GameDefine.ePvpBagTag.ShopBag3, 140, 2500),
        new(21, GameDefine.ePvpBagTag.Bag_Chance, 20, 0),
        new(22, GameDefine.ePvpBagTag.MothersDayBag, 32, 600),
        new(LuxuryBig, GameDefine.ePvpBagTag.BigBag, 32, 600),
        new(LuxuryGiant, GameDefine.ePvpBagTag.GiantBag, 72, 1200),
        new(LuxuryUltimate, GameDefine.ePvpBagTag.UltimateBag, 128, 3000),
        new(Secret, GameDefine.ePvpBagTag.ShopBag3, 128, 3000),
        new(9001, GameDefine.ePvpBagTag.ShopBag1, 30, 0),
        new(9002, GameDefine.ePvpBagTag.ShopBag2, 30, 0),
        new(9003, GameDefine.ePvpBagTag.ShopBag3, 30, 0),
    ];

    /// <summary>
    /// Chests that hold one legendary card. Membership goes by number, not by tag: 9001 shares its
    /// tag with 11, yet only 9001 is here. Secret is left out because RewardAt sets its count
    /// itself.
    /// </summary>
    private static readonly int[] withLegend = [Ultimate, 13, LuxuryUltimate, 9001, 9002, 9003];

    /// <summary>The first chest looks like a free one, and the secret one like the finest of the luxury chests.</summary>
    public static string PictureOf(int chest) =>
        Rows.Picture("Bag", chest switch { 6 => 1, Secret => LuxuryUltimate, _ => chest });

    public static IEnumerable<GachaBagBaseData> Base() => kinds.Select(kind => new GachaBagBaseData
    {
        Idx = kind.Idx,
        Tag = kind.Tag.ToString(),
        NameId = Rows.Name("GachaBagBaseData", kind.Idx),
        RewardTtlSecs = kind.Seconds,
        SkipCostGem = kind.Gems,
        PortraitTag = PictureOf(kind.Idx),
        SpineTag = kind.Tag.ToString(),
        ShopNameId = Rows.Name("GachaBagBaseData", kind.Idx),
    });

    /// <summary>A player below the first stadium is shown what the first one holds.</summary>
    public static IEnumerable<GachaBagRewardData> Rewards() =>
        from kind in kinds
        from stadium in Enumerable.Range(0, Rows.Stadiums + 1)
        select RewardAt(kind, stadium);

    /// <summary>The four chests that a win can bring, in ten-thousandths.</summary>
    public static IEnumerable<GachaBagPvpDropRate> Drops()
    {
        // The shares add up to 10000 and stand in the order Mini, Big, Giant, Ultimate; the place
        // in the array picks the kind.
        int[] rates = [5000, 3200, 1400, 400];
        return from stadium in Enumerable.Range(1, Rows.Stadiums)
               from step in Enumerable.Range(0, rates.Length)
               let kind = kinds.First(kind => kind.Idx == Mini + step)
               select new GachaBagPvpDropRate
               {
                   // Numbers run on across stadiums: the first takes 1 to 4, and the second starts
                   // at 5.
                   Idx = rates.Length * (stadium - 1) + step + 1,
                   Stadium = (short)stadium,
                   BagIdx = kind.Idx,
                   DropRate = rates[step],
                   RewardTtlSecs = kind.Seconds,
                   SkipCostGem = kind.Gems,
               };
    }

    private static GachaBagRewardData RewardAt(Kind kind, int stadium)
    {
        // Stadium 0 counts as level 1, so only its Idx and Stadium differ from those of the first
        // stadium.
        var level = Math.Max(stadium, 1);
        // Each further stadium adds 15 per cent of the first one's cards, rounded down: at level 3
        // a Big chest holds 16 * 26 / 20 = 20.
        var cards = kind.Cards * (17 + 3 * level) / 20;
        // Shares are rounded down and the rest becomes common cards, so the four counts add up to
        // CardQuantity. An Ultimate chest at level 1 has 64 cards: 10 rare, 74 / 30 = 2 epic, 1
        // legendary and 51 common.
        var (rare, epic, legend) = (cards / 6, (cards + 10) / 30, withLegend.Contains(kind.Idx) ? 1 : 0);
        // The secret deal promises the same at every stadium.
        if (kind.Idx == Secret)
            (epic, legend) = (12, 3);
        // The number of bats and of balls, with minimum and maximum equal. It goes by tag, so
        // LuxuryBig gets 1 just as Big does; where it is 0, both drop rates are 0 too.
        var extras = kind.Tag switch
        {
            GameDefine.ePvpBagTag.BigBag or GameDefine.ePvpBagTag.ShopBag1 => 1,
            GameDefine.ePvpBagTag.GiantBag or GameDefine.ePvpBagTag.ShopBag2 => 2,
            GameDefine.ePvpBagTag.UltimateBag or GameDefine.ePvpBagTag.ShopBag3 => 4,
            _ => 0,
        };
        // The stadium fills the last digit of Idx, as in 23 for Mini at stadium 3, so numbers stay
        // distinct only while stadiums are below 10. Coins range a fifth either way: 40 to 60 in a
        // Free chest at level 1.
        return new GachaBagRewardData
        {
            Idx = 10 * kind.Idx + stadium,
            ChestDataIdx = kind.Idx,
            Stadium = (short)stadium,
            CoinMin = kind.Coins * level * 8 / 10,
            CoinMax = kind.Coins * level * 12 / 10,
            GemDropRate = 5000,
            GemMin = 2,
            GemMax = 5,
            CardQuantity = (short)cards,
            CommonCharacterSlotQuantity = (short)(cards - rare - epic - legend),
            RareCharacterQuantity = (short)rare,
            EpicCharacterQuantity = (short)epic,
            LegendaryCharacterQuantity = (short)legend,
            LegendCharacterDropRate = (short)(legend > 0 ? 10000 : 0),
            BatDropRate = (short)(extras > 0 ? 10000 : 0),
            BatMin = (short)extras,
            BatMax = (short)extras,
            StadiumTag = $"Stadium {level}",
            BallDropRate = (short)(extras > 0 ? 10000 : 0),
            BallMin = (short)extras,
            BallMax = (short)extras,
        };
    }
}
