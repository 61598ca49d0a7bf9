/*
 * Answers the shop's two catalogue requests and is where the other shop classes look up store
 * products, their limits and their contents. Describe first brings the day's cards and the short
 * offers up to date, then builds the answer from the product rows, the game tables and the
 * account's ShopBook. StartTimeOut writes an end time into that book, which Sales later reads to
 * decide whether a package is listed or may be bought.
 */
namespace LateInnings.Services;

/// <summary>What the shop has on its shelves, as the game is told at every visit.</summary>
internal static class Catalogue
{
    private const int PopupOpened = 9;

    public static void Map(Routes routes)
    {
        routes.Post<ShopUpdateRequest>("/shop/update", static (visit, _) => Describe(visit));
        routes.Post<ShopPopupCreateRequest>("/shop/popupClick", StartTimeOut);
    }

    /// <summary>A store product, if it is on sale.</summary>
    public static ShopCashPurchasableItemData FindProduct(Visit visit, int product) =>
        Visit.Expect(Products(visit.Rows).FirstOrDefault(row => row.Idx == product && row.InStock == 1), "NO_PRODUCT");

    /// <summary>
    /// A package product carries its group in ChargeCashAmount, which is what Purchases passes in.
    /// An unknown group yields an empty sequence, not a refusal.
    /// </summary>
    public static IEnumerable<PackageContainItemDto> ContentsOf(GameTables tables, int group) =>
        tables.Own<PackageContainItemDto>().Where(item => item.PackageGroupId == group);

    /// <summary>The card on which a chest is centred that is sold as a pick-up; 0 for all others.</summary>
    public static int FeaturedCard(DatabaseManager rows, int chestOnSale) => Products(rows)
        .Where(static row => row.ChargeCashType == (short)GameDefine.ChargeCashType.Pickup)
        .FirstOrDefault(row => row.ChargeCashAmount == chestOnSale)?.BonusCashAmount ?? 0;

    /// <summary>
    /// Compares the counts in the ShopBook with two limits of the base row, one for good and one
    /// for the day. With a daily limit of 3 the product is still to be had after 2 purchases today
    /// and sold out after the third.
    /// </summary>
    public static bool IsSoldOut(Visit visit, ShopCashPurchasableItemData product)
    {
        var row = BaseOf(visit.Tables, product);
        // The book is taken from Today because that clears SoldToday when the date has changed;
        // yesterday's counts would otherwise block today's sale.
        var shop = DailyCards.Today(visit);
        return IsReached(row?.TotalSoldCount, shop.Sold) || IsReached(row?.DailySoldCount, shop.SoldToday);

        // A limit that is null or 0 means no limit: both fail the first comparison, so a product
        // without a base row is never sold out.
        bool IsReached(short? limit, SortedDictionary<int, int> sold) =>
            limit > 0 && sold.GetValueOrDefault(product.Idx) >= limit;
    }

    private static ShopPurchasableItemBaseData? BaseOf(GameTables tables, ShopCashPurchasableItemData product) =>
        Array.Find(tables.Own<ShopPurchasableItemBaseData>(), row => row.Idx == product.BaseDataIdx);

    private static ShopCashPurchasableItemData[] Products(DatabaseManager rows) =>
        rows.GameDataLoad<ShopCashPurchasableItemDataRecord>("ShopCashPurchasableItemData")?.ShopCashPurchasableItemData ?? [];

    private static UpdateShopResult Describe(Visit visit)
    {
        // Has to run before IsFreeCardSent is set below, because on a new day it draws another
        // free card and clears that mark. TakeFree refuses the card while the mark is missing.
        var shop = DailyCards.Today(visit);
        // Comes before the packages are filtered: an end left over from an earlier week would
        // count as past in Sales.IsListed and hide the deal.
        Sales.DropOldTimeOuts(visit);
        shop.IsFreeCardSent = true;
        var team = visit.Account.Team;
        // True holds the gems, false whatever else is in the rows, pick-ups included. A missing
        // key gives an empty sequence.
        var products = Products(visit.Rows).ToLookup(static row => row.ChargeCashType == (short)GameDefine.ChargeCashType.Gem);
        // Kept as a list because it is read again below, to pick the banners whose package is
        // listed.
        var packages = products[false].Where(product => Sales.IsListed(visit, product)).ToList();
        return new UpdateShopResult
        {
            ServerNowUtcMs = WireTime.Milliseconds(visit.Now),
            PurchasableItems = [.. products[true].Select(product => DescribeGems(visit, product))],
            PackageItems = [.. packages.Select(product => DescribePackage(visit, product))],
            PackageContainItems = visit.Tables.Own<PackageContainItemDto>(),
            consumableItems = [.. team.Bats.Select(static bat => Items.Bat(bat.Key, bat.Value))],
            ballItems = [.. team.Balls.Select(static ball => Items.Ball(ball.Key, ball.Value))],
            shopDailyCard = DailyCards.Send(visit),
            shopPackageBanner = Array.FindAll(
                visit.Tables.Own<ShopPackageBannerDto>(),
                banner => packages.Exists(package => package.BaseDataIdx == banner.PackageBaseRefid)),
            shopPurchasableItemBaseDatas = [.. visit.Tables.Own<ShopPurchasableItemBaseData>().Select(ShopRows.Describe)],
            shopCashPurchasableItemDatas = [.. Products(visit.Rows).Select(ShopRows.Describe)],
            userFreeDailyCardItem = new UserFreeDailyCardItem
            {
                CardBaseDataId = shop.FreeCard.CardBaseDataId,
                Quantity = shop.FreeCard.Quantity,
                RemainResetSec = WireTime.SecondsUntil(WireTime.Midnight(visit.Now), visit.Now),
            },
            shopPackageTimeOutDatas = visit.Tables.Own<ShopPackageTimeOutData>(),
            userTimeoutPackageDtos =
            [
                .. shop.TimeOuts.Select(static offer =>
                    new UserTimeoutPackageDto { ShopPackageTimeOutDataIdx = offer.Key, TimeoutAt = WireTime.Text(offer.Value) }),
            ],
        };
    }

    private static PurchasableItemDto DescribeGems(Visit visit, ShopCashPurchasableItemData product) => Offer(
        visit, product, new PurchasableItemDto
        {
            ChargeCashType = product.ChargeCashType,
            ChargeCashAmount = product.ChargeCashAmount,
            BonusCashAmount = product.BonusCashAmount,
        });

    private static PurchasablePackageDto DescribePackage(Visit visit, ShopCashPurchasableItemData product) =>
        Offer(visit, product, new PurchasablePackageDto { shopPurchasableItemBaseDataId = product.BaseDataIdx });

    /// <summary>Adds when and how often a product can be had. Sales run by the week, so that their end is always ahead.</summary>
    private static T Offer<T>(Visit visit, ShopCashPurchasableItemData product, T offer)
        where T : StoreOffer
    {
        // The counts come straight from the account, so Today must have run before, as it has in
        // Describe. A missing base row gives limits of 0, which IsSoldOut takes as no limit.
        var (row, week, shop) = (BaseOf(visit.Tables, product), Week.At(visit.Now, DayOfWeek.Monday), visit.Account.Shop);
        offer.ShopCashPurchasableItemDataId = product.Idx;
        offer.ProductId = product.StoreProductId;
        offer.ProductSlot = product.ProductSlot;
        offer.BeginSaleUtcMs = WireTime.Milliseconds(week.Start);
        offer.EndSaleUtcMs = WireTime.Milliseconds(week.End);
        offer.UserTotalSoldCount = shop.Sold.GetValueOrDefault(product.Idx);
        offer.TotalSoldLimit = row?.TotalSoldCount ?? 0;
        offer.UserDailySoldCount = shop.SoldToday.GetValueOrDefault(product.Idx);
        offer.DailySoldLimit = row?.DailySoldCount ?? 0;
        return offer;
    }

    /// <summary>An offer begins to run when its popup is opened.</summary>
    private static ShopPopupCreateResponse StartTimeOut(Visit visit, ShopPopupCreateRequest request)
    {
        var offers = visit.Tables.Own<ShopPackageTimeOutData>().Where(static row => row.IsActive && row.CheckType == PopupOpened);
        var offer = Visit.Expect(offers.FirstOrDefault(row => row.CheckTypeValue == request.PopupIdx), "NO_OFFER");
        // Clears ends from before this week, so that TryAdd can succeed again for such a deal. A
        // deal of 86400 seconds opened on Tuesday ends on Wednesday, but stays in the book and is
        // refused as ALREADY_RUNNING until the next week begins.
        Sales.DropOldTimeOuts(visit);
        Visit.Expect(visit.Account.Shop.TimeOuts.TryAdd(offer.Idx, visit.Now.AddSeconds(offer.TimeOutSec)), "ALREADY_RUNNING");
        return new ShopPopupCreateResponse();
    }
}
