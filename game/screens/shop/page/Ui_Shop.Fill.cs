/*
 * Turns a shop reply and the local tables into filled stalls in the server's order. TakeProducts
 * first sorts the reply into lists, from which the carousel, the pass and the gems are filled
 * later. SetShopProduct then passes on the carousel's steps, fills one stall per step and ends
 * with PutInOrder, which needs to know the stalls that are on. The page counts as filled only when
 * the enumerator has run to its end. In the category numbers of GameConfig, 0 closes a stall and
 * the others give its place.
 */
namespace LateInnings;

// From a catalogue to the stalls.
public partial class Ui_Shop
{
    /// <summary>
    /// Read afresh at each use, so the answer can change between two steps of the same filling.
    /// </summary>
    private static bool SellsForMoney => GameConfig.IapEnable && MainManager.IAP.isIAPInitComplete;

    /// <summary>Fills one stall in each step. The caller runs it: the page may be switched off meanwhile.</summary>
    public IEnumerator<Wait> SetShopProduct(UpdateShopResult reply)
    {
        TakeProducts(reply);
        // The carousel's enumerator is driven by hand so that each of its waits reaches the
        // caller. Disposing this run early disposes that one as well.
        using var banners = SpecialProduct.SetProduct([.. BannerPackageList]);
        while (banners.MoveNext())
            yield return banners.Current;

        var tables = MainManager.Database;
        // Each table is loaded inside its own action, when its turn comes, which spreads the
        // loading over the steps too. Balls have no number from the server: their fixed 1 keeps
        // them open whenever there are rows.
        Action[] stalls =
        [
            ShowPass,
            () => Fill(DailyCardProduct, GameConfig.Shop_Category_DailyCard, reply.shopDailyCard, UpdateShopDailyCard),
            () => Fill(
                ChestProduct, GameConfig.Shop_Category_Bag, tables.LoadShopChestItemDatas(), ChestProduct.SetBagProductionItem),
            () => Fill(
                BatProduct, GameConfig.Shop_Category_Item, tables.LoadShopConsumableBatItemDatas(), BatProduct.SetBatProductItem),
            () => Fill(BallProduct, category: 1, tables.LoadShopConsumableBallItemDatas(), BallProduct.SetBallProductItem),
            ShowGems,
            () => Fill(
                CoinProduct, GameConfig.Shop_Category_Coin, tables.LoadShopExchangeItemDatas(),
                CoinProduct.SetExhcangeProductitem),
        ];
        foreach (var fill in stalls)
        {
            fill();
            yield return Wait.Step;
        }

        (isFilled, ClosedObject.IsOn) = (true, false);
        PutInOrder();
    }

    /// <summary>A stall shows when it has goods and the server gives it a place.</summary>
    private static void Fill<T>(Component stall, int category, T? goods, Action<T> fill)
        where T : class
    {
        // Missing goods close the stall and leave its old slots untouched. Category 0 closes it as
        // well, but its goods are still filled in.
        stall.Node.IsOn = goods != null && category != 0;
        if (goods != null)
            fill(goods);
    }

    private void TakeProducts(UpdateShopResult reply)
    {
        List<PurchasableItemInfo> packages = [.. (reply.PackageItems ?? []).Select(static one => new PurchasableItemInfo(one))];
        EventTicketList = packages.FindAll(static package => package.IsTicket());
        SeasonPass = packages.Find(static package => PurchasableItemInfo.isSeasonPass(package.GetStoreProductID()));
        // Empty while nothing can be sold for money, which empties the banners below too. Tickets
        // and the pass are picked from the full list and don't depend on that.
        SpecialPackageList =
            packages.FindAll(static package => SellsForMoney && !package.IsTicket() && !package.IsSalePeriodExpired());
        // Describe searches SpecialPackageList, so that list must be ready. A banner whose package
        // isn't in it yields null, which OfType drops.
        BannerPackageList =
        [
            .. (reply.shopPackageBanner ?? []).Where(static banner => banner.CheckPopupCondition != 0)
                .Select(Describe).OfType<PurchasableBannerInfo>(),
        ];
        // A reply without gems keeps the former list, whereas missing packages or banners count as
        // none.
        if (reply.PurchasableItems is { } gems)
            GemProductList = [.. gems.Select(static one => new PurchasableItemInfo(one))];
        SpecialProduct.Node.IsOn = BannerPackageList.Count > 0 && GameConfig.Shop_Category_Package != 0;
    }

    private PurchasableBannerInfo? Describe(ShopPackageBannerDto banner) =>
        SpecialPackageList.Find(package => package.GetBaseDataIndex() == banner.PackageBaseRefid) is { } sold
            ? new PurchasableBannerInfo(banner, sold)
            : null;

    private void ShowPass()
    {
        var player = MainManager.MyInfo;
        // SetPassProduct stands last because it also writes the labels: it runs only if all other
        // conditions hold, and its result decides whether the ticket shows.
        PassAndSpecilProduct.Node.IsOn = SellsForMoney && GameConfig.Shop_Category_StarPass != 0
            && !player.NoRecievePassBonusReward() && !player.GetPassPurchased()
            && PassAndSpecilProduct.SetPassProduct(SeasonPass);
    }

    /// <summary>
    /// An empty list is passed as null, since Fill would open the stall for a list without entries.
    /// </summary>
    private void ShowGems() => Fill(
        GemProduct, GameConfig.Shop_Category_Gem, SellsForMoney && GemProductList.Count > 0 ? GemProductList : null,
        GemProduct.SetPurchaseProductItem);

    /// <summary>The server numbers the stalls, and names the one at which the page opens. Balls come last.</summary>
    private void PutInOrder()
    {
        (ShopProductPosition Position, int Category)[] stalls =
        [
            (ShopProductPosition.PassAndSpecialProduct, GameConfig.Shop_Category_StarPass),
            (ShopProductPosition.BannerProduct, GameConfig.Shop_Category_Package),
            (ShopProductPosition.DailyCardProduct, GameConfig.Shop_Category_DailyCard),
            (ShopProductPosition.ChestProduct, GameConfig.Shop_Category_Bag),
            (ShopProductPosition.BatProduct, GameConfig.Shop_Category_Item),
            (ShopProductPosition.GemProduct, GameConfig.Shop_Category_Gem),
            (ShopProductPosition.CoinProduct, GameConfig.Shop_Category_Coin),
        ];
        // Each stall moved goes behind those moved before, so ascending numbers give the order
        // from the top: 3, 1, 2 end up as 1, 2, 3. Equal numbers keep the order of the array. Each
        // position listed above needs a case in StallAt, or this fails on null.
        foreach (var (position, _) in stalls.OrderBy(static stall => stall.Category))
            StallAt(position)!.MoveToFront();
        BallProduct.Node.MoveToFront();
        LegalLinks.MoveToFront();

        // Closed stalls are skipped, so a focus of 0 finds nothing and the position becomes MAX,
        // which stands for no stall.
        var focused = Array.FindIndex(
            stalls, static stall => stall.Category != 0 && stall.Category == GameConfig.Shop_Category_Focus);
        FocusedProductPosition = focused < 0 ? ShopProductPosition.MAX : stalls[focused].Position;
        // A stall to which the player was already led goes before the one named by the server.
        if (CurrentProductPosition != ShopProductPosition.MAX)
            StayAtStall();
        else if (focused >= 0)
            SetTargetProduct(FocusedProductPosition);
    }
}
