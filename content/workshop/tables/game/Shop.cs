/*
 * Builds the shop's tables: chests, bats and balls, coins for gems, a lucky draw and products for
 * money. Consumables takes its goods from Items, and private helpers fill in what rows of a kind
 * have in common. Gem purses and packages both go through Product, and PickUp then changes a
 * finished package. Rows refer to others by number, so chests, bats and balls can't be renumbered
 * elsewhere without changing the numbers here.
 */
namespace LateInnings.Workshop;

/// <summary>What the shop sells for gems, coins and money.</summary>
internal static class Shop
{
    /// <summary>
    /// Price types as written into the rows; Coins also marks what an exchange pays out.
    /// </summary>
    private const short Gems = 1, Coins = 2;
    private const short Bat = (short)GameDefine.GachaRewardEntryItemType.Bat, Ball = (short)GameDefine.GachaRewardEntryItemType.Ball;

    // Those on the shop's own shelves; the deck offers all of them.
    private static readonly int[] batsOnShelf = [1, 8, 12, 14, 19, 26];
    /// <summary>
    /// Numbers are places in the lists of Items, two from each tier: balls 1 and 3, then 6 and 8,
    /// then 9 and 12.
    /// </summary>
    private static readonly int[] ballsOnShelf = [1, 3, 6, 8, 9, 12];

    /// <summary>
    /// The first number is the row's own, the second the chest's in Chests. Pick-ups name the
    /// first, so 101 there leads to chest 9001.
    /// </summary>
    public static IEnumerable<ShopChestItemData> ChestsForSale() =>
    [
        Chest(1, 11, Gems, 60), Chest(2, 12, Gems, 140), Chest(3, 13, Gems, 320),
        Chest(101, 9001, Gems, 200), Chest(102, 9002, Gems, 400), Chest(103, 9003, Coins, 30000),
    ];

    /// <summary>
    /// Balls are moved up by 100 to keep clear of the bats, which works for up to 100 bats. The
    /// item's own number is passed separately, for DataIdx and the shelf.
    /// </summary>
    public static IEnumerable<ShopConsumableItemData> Consumables() =>
    [
        .. Items.Bats().Select(bat => Consumable(bat.Idx, Bat, bat.Idx, bat.AbilityTypeALevel, batsOnShelf)),
        .. Items.Balls().Select(ball => Consumable(100 + ball.Idx, Ball, ball.Idx, ball.AbilityTypeALevel, ballsOnShelf)),
    ];

    public static IEnumerable<ShopExchangeItemData> Exchanges()
    {
        (int Gems, int BonusPercent)[] offers = [(20, 0), (50, 0), (100, 5), (250, 10), (500, 15), (1000, 25)];
        // A gem buys 40 coins: 250 gems give 10000 and a bonus of 10000 * 10 / 100 = 1000. The
        // BonusPercent column is scaled by 10000, so 10 becomes 100000.
        return offers.Select((offer, i) => new ShopExchangeItemData
        {
            Idx = i + 1,
            NameId = Rows.Name("ShopExchangeItemData", i + 1),
            ChargeSecondaryCashType = Coins,
            ChargeSecondaryCashAmount = 40 * offer.Gems,
            BonusSecondaryCashAmount = 40 * offer.Gems * offer.BonusPercent / 100,
            ConsumePrimaryCashAmount = offer.Gems,
            BonusPercent = 10000 * offer.BonusPercent,
            IconTag = $"Ui_Shop_Coin{i + 1:D3}",
        });
    }

    public static IEnumerable<ShopLuckyDrawBaseDataData> LuckyDraw() =>
        [new() { Idx = 1, BatGroup = 1, BatCount = 1, SlotCount = 8, PriceType = Gems, Price = 7, InStock = 1 }];

    /// <summary>
    /// Products for money. A package has the number of its store id plus 10; its contents group is the number itself. None
    /// costs more than the same goods on the shelves, paid with gems from the purses.
    /// </summary>
    public static IEnumerable<ShopCashPurchasableItemData> Products() =>
    [
        GemPurse(1, 80, 1200), GemPurse(2, 250, 3300), GemPurse(3, 550, 6600),
        GemPurse(4, 1200, 14000), GemPurse(5, 3200, 33000), GemPurse(6, 7000, 65000),
        Product(7, "pnr_aos_season_pass_01", GameDefine.ChargeCashType.Package, 0, 12000, "Ui_Shop_Pass"),
        Product(8, "pnr_aos_event_ticket_01", GameDefine.ChargeCashType.Package, 0, 1200, "Ui_Shop_Ticket"),
        Product(9, "pnr_aos_event_premium_ticket_01", GameDefine.ChargeCashType.Package, 0, 3300, "Ui_Shop_PremiumTicket"),
        Package(1, 1200), Package(2, 3300), Package(3, 5500), Package(4, 5500), Package(5, 3300), Package(6, 3300),
        Package(7, 2400), Package(8, 6600), Package(9, 4400), Package(10, 5500), Package(11, 1200), Package(12, 2400),
        Package(13, 3300), PickUp(14, chestForSale: 101, card: 5), Package(15, 1200),
        PickUp(16, chestForSale: 103, card: 34), Package(21, 4400),
    ];

    private static ShopChestItemData Chest(int idx, int kind, short priceType, int price) =>
        new() { Idx = idx, DataIdx = kind, PriceType = priceType, Price = price };

    /// <summary>
    /// Larger bundles cost less apiece: at tier 2, 3 items cost 20 gems, 10 cost 60 and 30 cost
    /// 160. InStock is 1 for each item, and ShopStock alone marks those on the shelf.
    /// </summary>
    private static ShopConsumableItemData Consumable(int idx, short type, int item, int tier, int[] shelf) => new()
    {
        Idx = idx,
        ConsumableItemType = type,
        DataIdx = item,
        P1BundleQuantity = 3,
        P1PriceType = Gems,
        P1Price = 10 * tier,
        P2BundleQuantity = 10,
        P2PriceType = Gems,
        P2Price = 30 * tier,
        P3BundleQuantity = 30,
        P3PriceType = Gems,
        P3Price = 80 * tier,
        InStock = 1,
        ShopStock = (byte)(shelf.Contains(item) ? 1 : 0),
    };

    /// <summary>
    /// The number is padded to two digits in the store id and to three in the picture, so purse 3
    /// ends in 03 and 003.
    /// </summary>
    private static ShopCashPurchasableItemData GemPurse(int idx, int gems, int won) =>
        Product(idx, $"pnr_aos_gem_{idx:D2}", GameDefine.ChargeCashType.Gem, gems, won, $"Ui_Shop_Gem{idx:D3}");

    /// <summary>It has no picture: its banner and its offer show what it holds.</summary>
    private static ShopCashPurchasableItemData Package(int number, int won) =>
        Product(10 + number, $"pnr_aos_package_{number:D2}", GameDefine.ChargeCashType.Package, number, won, icon: "");

    private static ShopCashPurchasableItemData PickUp(int number, int chestForSale, int card)
    {
        // Starts as a package priced 0 to get its numbers and store id. The amount, until then the
        // contents group, is replaced by a row number of ChestsForSale, and the bonus field holds
        // the card.
        var pickUp = Package(number, 0);
        pickUp.ChargeCashType = (short)GameDefine.ChargeCashType.Pickup;
        pickUp.ChargeCashAmount = chestForSale;
        pickUp.BonusCashAmount = card;
        return pickUp;
    }

    /// <summary>
    /// What amount means depends on grants: gems for a purse, the contents group for a numbered
    /// package. Idx is also the slot and has to be unique; purses, pass and tickets take 1 to 9,
    /// packages start at 11. Both price fields come from won, and the invariant culture writes
    /// 14000 as ₩14,000 on any machine.
    /// </summary>
    private static ShopCashPurchasableItemData Product(
        int idx, string storeId, GameDefine.ChargeCashType grants, int amount, int won, string icon) => new()
        {
            Idx = idx,
            BaseDataIdx = idx,
            MarketType = 12,
            StoreProductId = storeId,
            ChargeCashType = (short)grants,
            ChargeCashAmount = amount,
            ProductPrice = FormattableString.Invariant($"₩{won:n0}"),
            PriceKrw = won,
            IconTag = icon,
            ProductSlot = idx,
            InStock = 1,
        };
}
