namespace LateInnings.Services;

/// <summary>When a package is on sale: some for a holiday, some for a day after their popup, the others until sold out.</summary>
internal static class Sales
{
    private const string MothersDayGift = "pnr_aos_package_21", MothersDayPopup = "PopUp_MothersDay";
    private const int ShopEntrance = 301, Visits = 1, Certain = 10000;

    /// <summary>The game is told of it. A deal that waits for its popup is among them: the popup has to show it.</summary>
    public static bool IsListed(Visit visit, ShopCashPurchasableItemData product) =>
        !Catalogue.IsSoldOut(visit, product) && IsItsDay(visit, product) && !(EndOf(visit, product) <= visit.Now);

    /// <summary>A purchase of it may begin now.</summary>
    public static bool IsOpen(Visit visit, ShopCashPurchasableItemData product) =>
        IsItsDay(visit, product) && (TimeOutOf(visit, product) is null || EndOf(visit, product) > visit.Now);

    /// <summary>A deal that ran out can be offered again in the next week.</summary>
    public static void DropOldTimeOuts(Visit visit)
    {
        var (ends, week) = (visit.Account.Shop.TimeOuts, Week.At(visit.Now, DayOfWeek.Monday));
        foreach (var old in ends.Where(deal => deal.Value < week.Start).ToArray())
        {
            ends.Remove(old.Key);
        }
    }

    /// <summary>The popup that a trial asks for, without anything that could keep it away.</summary>
    public static PopUpManagerBaseDataDto? TriedPopup(Visit visit) =>
        Array.Find(visit.Tables.Own<PopUpManagerBaseDataDto>(), row => row.Idx == visit.Desk.Trials.Now.Offer) is not { } popup
            ? null
            : new PopUpManagerBaseDataDto
            {
                Idx = popup.Idx,
                PrefabTag = popup.PrefabTag,
                PopupType = popup.PopupType,
                PopupTypeRefid = popup.PopupTypeRefid,
                TodayNoMore = popup.TodayNoMore,
                CheckTime = ShopEntrance,
                CheckType = Visits,
                PopupRate10000 = Certain,
            };

    private static bool IsItsDay(Visit visit, ShopCashPurchasableItemData product) =>
        product.StoreProductId != MothersDayGift || HomeUpdate.IsMothersDay(visit.Now)
        || TriedPopup(visit)?.PrefabTag == MothersDayPopup;

    private static ShopPackageTimeOutData? TimeOutOf(Visit visit, ShopCashPurchasableItemData product) =>
        Array.Find(visit.Tables.Own<ShopPackageTimeOutData>(), row => row.PackageBaseRefid == product.BaseDataIdx);

    /// <summary>When the player's deal ends; none when it hasn't begun.</summary>
    private static DateTime? EndOf(Visit visit, ShopCashPurchasableItemData product) =>
        TimeOutOf(visit, product) is { } deal && visit.Account.Shop.TimeOuts.TryGetValue(deal.Idx, out var end) ? end : null;
}
