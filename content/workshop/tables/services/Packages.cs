/*
 * Describes the store's packages in one table, offers, and derives the shop's tables from it.
 * Bases starts from the products of Shop and adds the look of an offer where one belongs to it;
 * Contents lists the items of each offer, and Banners and TimeOuts point to the products. An offer
 * and its product are tied by number alone: the product's Idx is the offer's number plus 10. Cards
 * in packages are picked from Cards by rarity and stadium, so changes there can change what a
 * package holds.
 */
namespace LateInnings.Workshop;

/// <summary>How the store's products are presented, what is in packages, and which popups offer them.</summary>
internal static class Packages
{
    // Its title is read from the name of its artwork, and nothing is loaded for a name with "none" in it.
    private const string AllStarsTitle = "Package.AllStars.none";

    // The first colour of a title is also the key of the line below it.
    private const string Title = "FFD84A", PickUpTitle = "FFDE5C", Light = "FFFFFF";
    /// <summary>
    /// Several offers share a tag, and code below tells the kinds apart by it. They must stay
    /// constants, since Banners uses two of them in a pattern.
    /// </summary>
    private const string PickUp = "package_pickup", Luxury = "package_bag", SecretDeal = "Package_SecretDeal";

    /// <param name="View">Its artwork in the folder ShopData.</param>
    private sealed record Offer(
        int Number, string Tag, string View, string Back1, string Back2, int Limit, int Value, Item[] Contents);

    /// <summary>
    /// For cards, bats, balls and chests Param1 is a row or kind and Param2 the count; for gems and
    /// coins Param1 is the amount and Param2 stays 0.
    /// </summary>
    private sealed record Item(GameDefine.PurchasedItemType Type, int Param1, int Param2 = 0);

    /// <summary>
    /// Filled once, when the class is first used, and that already reads the cards. Offer 4 takes
    /// the first result of Best, so without a card of rarity 3 from stadium 2 on, the whole class
    /// would fail to load. Contents are shown in the order written, so chests must be put last by
    /// hand. Numbers need not be consecutive, but must be unique.
    /// </summary>
    private static readonly Offer[] offers =
    [
        new(1, "Package_Rookie", "Shop_Rookie", "1E8FD0", "14264A", 1, 0, BestThree(rarity: 2, copies: 10)),
        new(2, "Package_RisingStar", "Shop_Rising", "6A35B8", "2A1A4A", 1, 0, BestThree(rarity: 3, copies: 3)),
        new(3, "Package_AllStars", AllStarsTitle, "D97A08", "3D1F05", 1, 0, BestThree(rarity: 4, copies: 1)),
        new(4, "Package_Card", "Shop_Signing", "2E9E4F", "0F3B2A", 3, 0, [Card(Best(3, 2, 1)[0], 5), Gems(300)]),
        new(5, "Package_Bat", "Shop_Bats", "8A5029", "2E1A0C", 3, 0, [Bat(10, 20), Bat(11, 20), Bat(12, 20)]),
        new(6, "Package_BallBundle", "Shop_Balls", "13806E", "0B2F2A", 3, 0,
            [Ball(1, 30), Ball(2, 30), Ball(3, 30), Ball(4, 30)]),
        new(7, "Package_BallSingle", "Shop_Bucket", "2B6CC8", "10274A", 3, 0, [Ball(8, 30), Coins(1000)]),
        new(8, "Package_Goods", "Shop_Goods", "F07A1C", "4A220B", 3, 1500000, [Gems(600), Coins(10000)]),
        new(9, "Package_Conqueror", "Shop_Conqueror", "A8222C", "3A0D12", 1, 0, [Bat(19, 10), Chest(13)]),
        new(10, SecretDeal, "Shop_Secret", "2E2260", "0C0820", 1, 0, [Chest(Chests.Secret)]),
        new(11, Luxury, "Shop_Luxury", "1E8FD0", "14264A", 3, 0, [Chest(Chests.LuxuryBig)]),
        new(12, Luxury, "Shop_Luxury", "F5B52E", "4A3408", 3, 0, [Chest(Chests.LuxuryGiant)]),
        new(13, Luxury, "Shop_Luxury", "A64BF0", "2E1248", 3, 0, [Chest(Chests.LuxuryUltimate)]),
        new(14, PickUp, "Shop_Pickup", "D8308A", "3A0A3A", 0, 0, []),
        new(15, "Package_Free", "Shop_Party", "3CCFD0", "1C7FA6", 1, 0, [Chest(Chests.Giant)]),
        new(16, PickUp, "Shop_Pickup", "2F7BEA", "0C1646", 0, 0, []),
        new(21, "Package_Goods", "Shop_Flowers", "D94FA0", "4A1636", 1, 0, [Gems(300), Chest(22)]),
    ];

    /// <summary>
    /// One row for each product, whether or not it is a package. Those without an offer keep their
    /// own icon and get an empty tag, the usual colours and zeros.
    /// </summary>
    public static IEnumerable<ShopPurchasableItemBaseData> Bases() => Shop.Products().Select(product =>
    {
        // Offer 10 belongs to product 20, for example. No match gives null, which the fallbacks
        // below rely on.
        var offer = offers.FirstOrDefault(offer => offer.Number + 10 == product.Idx);
        return new ShopPurchasableItemBaseData
        {
            Idx = product.Idx,
            NameId = Rows.Name("ShopPurchasableItemBaseData", product.Idx),
            ProductTag = offer?.Tag ?? "",
            ChargeCashType = product.ChargeCashType,
            ChargeCashAmount = product.ChargeCashAmount,
            BonusCashAmount = product.BonusCashAmount,
            PriceKrw = product.PriceKrw,
            IconTag = offer?.View ?? product.IconTag,
            TitleTextColor1 = offer?.Tag == PickUp ? PickUpTitle : Title,
            TitleTextColor2 = Light,
            BgColor1 = offer?.Back1 ?? "1E8FD0",
            BgColor2 = offer?.Back2 ?? "14264A",
            EfficiencyValue10000 = offer?.Value ?? 0,
            TotalSoldCount = (short)(offer?.Limit ?? 0),
        };
    });

    /// <summary>A package's group has its own number; chests stand last, so that they open last.</summary>
    public static IEnumerable<PackageContainItemDto> Contents() =>
        from offer in offers
        from place in offer.Contents.Select((item, i) => (Item: item, Number: (short)(i + 1)))
        select new PackageContainItemDto
        {
            // Group and place together identify a row: offer 8 gives 8/1 with 600 gems and 8/2
            // with 10000 coins. The two pick-up offers have no contents and so give no rows.
            PackageGroupId = offer.Number,
            GroupContentsId = place.Number,
            ItemType = (short)place.Item.Type,
            ItemParam1 = place.Item.Param1,
            ItemParam2 = place.Item.Param2,
            SpriteTag = PictureOf(place.Item),
            ViewOrder = place.Number,
        };

    /// <summary>
    /// Banners in the shop; the conqueror's stays hidden until its popup was shown. Luxury chests are offered by popups alone,
    /// and the game makes the secret deal's banner itself while that runs.
    /// </summary>
    public static IEnumerable<ShopPackageBannerDto> Banners() =>
        offers.Where(offer => offer.Tag is not (Luxury or SecretDeal)).Select((offer, i) => new ShopPackageBannerDto
        {
            Idx = i + 1,
            PrefabTag = offer.Tag,
            PackageBaseRefid = offer.Number + 10,
            CheckPopupCondition = offer.Tag == "Package_Conqueror" ? 0 : 1,
        });

    /// <summary>A deal for one day, once its popup was opened.</summary>
    public static IEnumerable<ShopPackageTimeOutData> TimeOuts() =>
    [
        new()
        {
            // The reference 20 is offer 10, the secret deal, plus 10; it is written out here and
            // must follow if that number changes. The 86400 seconds are the one day.
            Idx = 1,
            PrefabTag = SecretDeal,
            PackageBaseRefid = 20,
            TimeOutSec = 86400,
            IsActive = true,
            StartDate = "2026-01-01T00:00:00",
            EndDate = "2099-01-01T00:00:00",
            CheckType = 9,
            CheckTypeValue = 10,
        },
    ];

    /// <summary>
    /// The row is a card's Idx, as Best returns it; PictureOf uses the same number for the picture.
    /// </summary>
    private static Item Card(int row, int copies) => new(GameDefine.PurchasedItemType.Card, row, copies);

    private static Item Bat(int row, int count) => new(GameDefine.PurchasedItemType.Bat, row, count);

    private static Item Ball(int row, int count) => new(GameDefine.PurchasedItemType.Ball, row, count);

    /// <summary>
    /// One chest for each item, so two chests in a package need two entries.
    /// </summary>
    private static Item Chest(int kind) => new(GameDefine.PurchasedItemType.GachaBagByBase, kind, 1);

    /// <summary>
    /// No count is passed, so Param2 keeps its default of 0.
    /// </summary>
    private static Item Gems(int amount) => new(GameDefine.PurchasedItemType.Gem, amount);

    private static Item Coins(int amount) => new(GameDefine.PurchasedItemType.Coin, amount);

    /// <summary>
    /// Searches from stadium 1, so the earliest cards of the rarity come first. With fewer than
    /// three such cards the package just gets smaller, without an error; cards of the same stadium
    /// keep the order of Cards.Base.
    /// </summary>
    private static Item[] BestThree(int rarity, int copies) => [.. Best(rarity, 1, 3).Select(card => Card(card, copies))];

    /// <summary>The first cards of a rarity from some stadium on.</summary>
    private static int[] Best(int rarity, int stadium, int count) => [.. Cards.Base()
        .Where(card => card.Rarity == rarity && card.Stadium >= stadium).OrderBy(card => card.Stadium)
        .Take(count).Select(card => card.Idx)];

    /// <summary>
    /// Coins and gems have one picture whatever the amount. Whatever is not named here is taken for
    /// a chest and Param1 for its kind, so a new type of item needs a line of its own before the
    /// last.
    /// </summary>
    private static string PictureOf(Item item) => item.Type switch
    {
        GameDefine.PurchasedItemType.Coin => "Ui_Shop_Coin003",
        GameDefine.PurchasedItemType.Gem => "Ui_Shop_Gem003",
        GameDefine.PurchasedItemType.Card => Rows.Picture("Player", item.Param1),
        GameDefine.PurchasedItemType.Bat => Rows.Picture("Bat", item.Param1),
        GameDefine.PurchasedItemType.Ball => Rows.Picture("Ball", item.Param1),
        _ => Chests.PictureOf(item.Param1),
    };
}
