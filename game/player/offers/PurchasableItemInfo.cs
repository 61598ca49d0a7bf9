namespace LateInnings;

/// <summary>A store product as it is on sale now: the server's limits and times beside the rows and the store's price.</summary>
public class PurchasableItemInfo : ProductRows
{
    private const int LongestOrdinarySale = 27;

    public long BeginSaleUtcMs;
    public long EndSaleUtcMs;
    public int UserTotalSoldCount;
    /// <summary>How many a player can buy; below 1 there is no limit.</summary>
    public int TotalSoldCount;
    public int UserDailySoldCount;
    /// <summary>The same for one day.</summary>
    public int DailySoldCount;

    public PurchasableItemInfo(PurchasableItemDto? item)
    {
        if (item == null)
            return;
        (BeginSaleUtcMs, EndSaleUtcMs) = (item.BeginSaleUtcMs, item.EndSaleUtcMs);
        (UserTotalSoldCount, TotalSoldCount) = (item.UserTotalSoldCount, item.TotalSoldLimit);
        (UserDailySoldCount, DailySoldCount) = (item.UserDailySoldCount, item.DailySoldLimit);
        FindRows(item.ShopCashPurchasableItemDataId);
        if (purchasableItemData is { } row)
        {
            row.ChargeCashType = item.ChargeCashType;
            row.ChargeCashAmount = item.ChargeCashAmount;
            row.BonusCashAmount = item.BonusCashAmount;
            row.ProductSlot = item.ProductSlot;
        }
    }

    public PurchasableItemInfo(PurchasablePackageDto? package)
    {
        if (package == null)
            return;
        (BeginSaleUtcMs, EndSaleUtcMs) = (package.BeginSaleUtcMs, package.EndSaleUtcMs);
        (UserTotalSoldCount, TotalSoldCount) = (package.UserTotalSoldCount, package.TotalSoldLimit);
        (UserDailySoldCount, DailySoldCount) = (package.UserDailySoldCount, package.DailySoldLimit);
        FindRows(package.ShopCashPurchasableItemDataId);
    }

    public static bool isSeasonPass(string? productId) => productId == "pnr_aos_season_pass_01";

    public bool IsSalePeriodExpired() => GetEndTimebyLongType() <= 0;

    /// <summary>It is on sale for a whole season.</summary>
    public bool IsSalePeriodSeason() => TimeSpan.FromMilliseconds(EndSaleUtcMs - BeginSaleUtcMs).Days > LongestOrdinarySale;

    public bool IsDailySoldOut() => DailySoldCount >= 1 && UserDailySoldCount >= DailySoldCount;

    /// <param name="underWay">So many more are paid and not delivered.</param>
    public bool IsTotalSoldOut(int underWay = 0) => TotalSoldCount >= 1 && UserTotalSoldCount + underWay >= TotalSoldCount;

    public bool IsValueEmpty() => purchasableItemBaseData is not { EfficiencyValue10000: not 0 };

    public long GetBeginTimeByLongType() => BeginSaleUtcMs;

    /// <summary>Seconds until the sale ends, below 0 when it has.</summary>
    public double GetEndTimebyLongType() => (DateTime.UnixEpoch.AddMilliseconds(EndSaleUtcMs) - Clock.Utc).TotalSeconds;

    public string GetEndTImebyStringType() => GameConfig.GetChangeTimeToString((long)GetEndTimebyLongType(), ignoreSecond: false);

    public string GetBeginTimebyStringType() => GameConfig.GetChangeTimeToString(BeginSaleUtcMs / 1000, ignoreSecond: false);

    public int GetUserTotalSoldCount() => UserTotalSoldCount;

    public int GetTotalSoldCount() => TotalSoldCount;

    public int GetUserDailySoldCount() => UserDailySoldCount;

    public int GetDailySoldCount() => DailySoldCount;

    /// <summary>How much more than usual one gets, in per cent with at most one decimal.</summary>
    public string GetValueText() => WritePercent(purchasableItemBaseData?.EfficiencyValue10000 ?? 0);

    /// <param name="value">10000 is one per cent.</param>
    public static string WritePercent(int value)
    {
        var tenths = value / 1000;
        return tenths % 10 < 1 ? $"{tenths / 10}%" : $"{tenths / 10}.{tenths % 10}%";
    }

    public string GetExtendText(Label? text) =>
        MainManager.Localization.GetUILocalizedValue(purchasableItemBaseData?.TitleTextColor1 ?? "", text);

    public Color GetTitleColor1() => GameConfig.GetColor(purchasableItemBaseData?.TitleTextColor1 ?? "");

    public Color GetTitleColor2() => GameConfig.GetColor(purchasableItemBaseData?.TitleTextColor2 ?? "");

    public Color GetBackgroundColor1() => GameConfig.GetColor(purchasableItemBaseData?.BgColor1 ?? "");

    public Color GetBackgroundColor2() => GameConfig.GetColor(purchasableItemBaseData?.BgColor2 ?? "");

    private void FindRows(int index)
    {
        purchasableItemData = MainManager.Database.LoadShopCashPurchasableItemDatas(index);
        if (purchasableItemData is { } row)
            purchasableItemBaseData = MainManager.Database.LoadShopCashPurchaseableItemBaseData(row.BaseDataIdx);
        TakeStorePrice();
    }
}
