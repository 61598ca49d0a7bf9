namespace LateInnings.Workshop;

/// <summary>How the store's products are presented, what is in packages, and which popups offer them.</summary>
internal static class Packages
{
    // Nothing is loaded for a name with "none" in it; the one here is a text as well.
    private const string NoArtwork = "none", AllStarsTitle = "Package.AllStars.none";
    private const string Title = "FFD84A", Light = "FFFFFF";

    private sealed record Offer(int Number, string Tag, string Back1, string Back2, int Limit, int Value, Item[] Contents);

    private sealed record Item(GameDefine.PurchasedItemType Type, int Param1, int Param2 = 0);

    private static readonly Offer[] offers =
    [
        new(1, "Package_Rookie", "1E8FD0", "14264A", 1, 0, [.. Best(2, 1, 3).Select(card => Card(card, 10))]),
        new(2, "Package_RisingStar", "6A35B8", "2A1A4A", 1, 0, [.. Best(3, 1, 3).Select(card => Card(card, 3))]),
        new(3, "Package_AllStars", "D97A08", "3D1F05", 1, 0, [.. Best(4, 1, 3).Select(card => Card(card, 1))]),
        new(4, "Package_Card", "2E9E4F", "0F3B2A", 3, 0, [Card(Best(3, 2, 1)[0], 5), Gems(300)]),
        new(5, "Package_Bat", "8A5029", "2E1A0C", 3, 0, [Bat(10, 20), Bat(11, 20), Bat(12, 20)]),
        new(6, "Package_BallBundle", "13806E", "0B2F2A", 3, 0, [Ball(1, 20), Ball(2, 20), Ball(3, 20), Ball(4, 20)]),
        new(7, "Package_BallSingle", "2B6CC8", "10274A", 3, 0, [Ball(8, 30), Coins(1000)]),
        new(8, "Package_Goods", "F07A1C", "4A220B", 3, 1000000, [Gems(600), Coins(10000)]),
        new(9, "Package_Conqueror", "A8222C", "3A0D12", 1, 0, [Bat(19, 10), Chest(13)]),
        new(10, "Package_SecretDeal", "4A2A7A", "180D2E", 1, 0, [Chest(Chests.LuxuryUltimate)]),
        new(11, "package_bag", "1E8FD0", "14264A", 3, 0, [Chest(Chests.LuxuryBig)]),
        new(12, "package_bag", "F5B52E", "4A3408", 3, 0, [Chest(Chests.LuxuryGiant)]),
        new(13, "package_bag", "A64BF0", "2E1248", 3, 0, [Chest(Chests.LuxuryUltimate)]),
        new(14, "package_pickup", "D8334A", "3A0D16", 0, 0, []),
        new(15, "Package_Free", "6FB7E0", "14264A", 1, 0, [Chest(Chests.Free)]),
        new(21, "Package_Goods", "D94FA0", "4A1636", 1, 0, [Gems(300), Chest(22)]),
    ];

    public static IEnumerable<ShopPurchasableItemBaseData> Bases() => Shop.Products().Select(product =>
    {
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
            IconTag = offer is null ? product.IconTag : offer.Tag == "Package_AllStars" ? AllStarsTitle : NoArtwork,
            TitleTextColor1 = Title,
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
            PackageGroupId = offer.Number,
            GroupContentsId = place.Number,
            ItemType = (short)place.Item.Type,
            ItemParam1 = place.Item.Param1,
            ItemParam2 = place.Item.Param2,
            SpriteTag = PictureOf(place.Item),
            ViewOrder = place.Number,
        };

    /// <summary>Banners in the shop. The last ones stay hidden until their popup was shown.</summary>
    public static IEnumerable<ShopPackageBannerDto> Banners() => offers.Select((offer, i) => new ShopPackageBannerDto
    {
        Idx = i + 1,
        PrefabTag = offer.Tag,
        PackageBaseRefid = offer.Number + 10,
        CheckPopupCondition = offer.Number is 9 or 10 ? 0 : 1,
    });

    /// <summary>A deal for one day, once its popup was opened.</summary>
    public static IEnumerable<ShopPackageTimeOutData> TimeOuts() =>
    [
        new()
        {
            Idx = 1,
            PrefabTag = "Package_SecretDeal",
            PackageBaseRefid = 20,
            TimeOutSec = 86400,
            IsActive = true,
            StartDate = "2026-01-01T00:00:00",
            EndDate = "2099-01-01T00:00:00",
            CheckType = 9,
            CheckTypeValue = 10,
        },
    ];

    private static Item Card(int row, int copies) => new(GameDefine.PurchasedItemType.Card, row, copies);

    private static Item Bat(int row, int count) => new(GameDefine.PurchasedItemType.Bat, row, count);

    private static Item Ball(int row, int count) => new(GameDefine.PurchasedItemType.Ball, row, count);

    private static Item Chest(int kind) => new(GameDefine.PurchasedItemType.GachaBagByBase, kind, 1);

    private static Item Gems(int amount) => new(GameDefine.PurchasedItemType.Gem, amount);

    private static Item Coins(int amount) => new(GameDefine.PurchasedItemType.Coin, amount);

    /// <summary>The first cards of a rarity from some stadium on.</summary>
    private static int[] Best(int rarity, int stadium, int count) => [.. Cards.Base()
        .Where(card => card.Rarity == rarity && card.Stadium >= stadium).OrderBy(card => card.Stadium)
        .Take(count).Select(card => card.Idx)];

    private static string PictureOf(Item item) => item.Type switch
    {
        GameDefine.PurchasedItemType.Coin => "Ui_Shop_Coin003",
        GameDefine.PurchasedItemType.Gem => "Ui_Shop_Gem003",
        GameDefine.PurchasedItemType.Card => Rows.Picture("Player", item.Param1),
        GameDefine.PurchasedItemType.Bat => Rows.Picture("Bat", item.Param1),
        GameDefine.PurchasedItemType.Ball => Rows.Picture("Ball", item.Param1),
        _ => Rows.Picture("Bag", item.Param1),
    };
}
