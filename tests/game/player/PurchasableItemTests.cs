/*
 * Checks how a shop offer gets its texts, sums and limits, and how the length of a sale is judged.
 * The first test fills the static tables and then builds items from server data, so the rows must
 * be in place before the item reads them. The second sets the calendar and changes the dates of
 * one sale. xUnit makes a new instance for each test, so each gets its own stand.
 */
namespace LateInnings.Tests;

public sealed class PurchasableItemTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_product_joins_the_offer_to_its_rows_and_a_banner_reads_the_same()
    {
        // 125999 ten-thousandths are 12.5999, shown as 12.5%: the rest is cut off, as rounding
        // would give 12.6%.
        MainManager.Database.UpdateShopPurchasableItemBaseData(
            [new() { ShopPurchasableItemBaseDataId = 5, NameId = "Big", EfficiencyValue10000 = 125999, BgColor1 = "FF0000" }]);
        MainManager.Database.UpdateShopCashPurchasableItemData(
            [new() { ShopCashPurchasableItemDataId = 9, ShopPurchasableItemBaseDataId = 5, ChargeCashAmount = 1 }]);
        // The item names row 9 alone; name, colour and percentage come over its link to base row
        // 5. The total is 10 + 2 = 12 from the server's amounts, not the 1 in the table.
        var item = new PurchasableItemInfo(new PurchasableItemDto
        {
            ShopCashPurchasableItemDataId = 9,
            ChargeCashType = 6,
            ChargeCashAmount = 10,
            BonusCashAmount = 2,
            DailySoldLimit = 1,
        });

        Assert.Equal(("Big", "12.5%", 12), (item.GetItemNameiD(), item.GetValueText(), item.GetTotalCashAmount()));
        Assert.Equal((GameDefine.ChargeCashType.MAX, new Color(1, 0, 0)), (item.GetChargeCashType(), item.GetBackgroundColor1()));
        Assert.Equal((false, false), (item.IsDailySoldOut(), item.IsTotalSoldOut()));
        item.UserDailySoldCount = 1;
        Assert.True(item.IsDailySoldOut());
        Assert.Equal(12, new PurchasableBannerInfo(new ShopPackageBannerDto { PackageBaseRefid = 5 }, item).GetTotalCashAmount());

        var unknown = new PurchasableItemInfo(new PurchasablePackageDto());
        Assert.Equal(("", "0%", true), (unknown.GetStoreProductID(), unknown.GetValueText(), unknown.IsValueEmpty()));
    }

    [Fact]
    public void A_sale_of_28_days_is_a_seasons()
    {
        // Ten seconds past the end, so the sale has expired and its remaining time reads as empty
        // text.
        Clock.SetCalendar(() => DateTime.UnixEpoch.AddDays(28).AddSeconds(10));
        var end = (long)TimeSpan.FromDays(28).TotalMilliseconds;
        var sale = new PurchasableItemInfo(new PurchasablePackageDto { EndSaleUtcMs = end });

        Assert.Equal((true, true, ""), (sale.IsSalePeriodSeason(), sale.IsSalePeriodExpired(), sale.GetEndTImebyStringType()));
        // With no beginning set, the sale lasts exactly 28 days; one millisecond less and it no
        // longer counts as a season.
        sale.BeginSaleUtcMs = 1;
        Assert.False(sale.IsSalePeriodSeason());
    }
}
