/*
 * Fills the shop page with made-up catalogues and checks its stalls, banner carousel and daily
 * card slots. The constructor prepares content, tables and purchase flags and takes the page from
 * the lobby window. Tests then hand over a catalogue through Fill, which also lets the world run
 * until the page has taken it in. Calling Fill again is the refresh that several tests are about:
 * what the player was looking at must survive it, while old offers must not.
 */
using static LateInnings.Ui_Shop;

namespace LateInnings.Tests.Shop;

public sealed class ShopPageTests : IDisposable
{
    private readonly PlayerStand stand = new();
    private readonly Ui_Shop shop;

    public ShopPageTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        GameConfig.IapEnable = MainManager.IAP.isIAPInitComplete = true;
        MainManager.Database.LoadShopCashPurchasableItemDatas();
        // These base rows carry the product tags for the package numbers that the tests pass to
        // Catalogue; a number missing here would have no tag from this table.
        MainManager.Database.UpdateShopPurchasableItemBaseData(
        [
            .. new[] { (11, "Package_Rookie"), (12, "Package_RisingStar"), (15, "package_bat"),
                (18, "Package_Goods"), (24, "PACKAGE_PICKUP") }
                .Select(static row => new ShopPurchasableItemBaseDataDto
                {
                    ShopPurchasableItemBaseDataId = row.Item1,
                    ProductTag = row.Item2,
                    NameId = "Shop.Gems",
                    TitleTextColor1 = "FFD84A",
                }),
        ]);
        shop = MainManager.UI.CreateUI<UI_LobbyWindow>()!.shopUI;
    }

    public void Dispose() => stand.Dispose();

    [Fact]
    public void Stalls_stand_in_the_servers_order_and_a_jump_holds_over_a_refresh()
    {
        (GameConfig.Shop_Category_Coin, GameConfig.Shop_Category_Bag, GameConfig.Shop_Category_Item) = (1, 0, 3);
        GameConfig.Shop_Category_Focus = 1;

        Fill(Catalogue(11));

        // Stalls that are off are filtered out, so the list checks both which ones show and how
        // they are ordered.
        Assert.Equal(
            ["front", "CoinProduct", "SpecialProduct", "DailyCardProduct", "BatProduct", "BallProduct"],
            shop.ScrollContent.Children.Where(static stall => stall.IsOn).Select(static stall => stall.Name));
        // Jumps to the last stall in the order, whose place is 0 to three decimals.
        shop.SetAutoMoveForTargetProduct(ShopProductPosition.BallProduct);
        World.Current.Run(16);
        Assert.Equal(0, shop.ShopScroll.Place.Y, 3);

        // One package more changes the content above the target, and the place reached by the jump
        // still has to hold.
        Fill(Catalogue(11, 12));
        World.Current.Run(16);
        Assert.Equal(0, shop.ShopScroll.Place.Y, 3);
    }

    [Fact]
    public void The_carousel_keeps_its_banners_and_its_page_over_a_refresh_while_the_page_is_off()
    {
        // Four packages give three banners, as row 15 gets none in the carousel.
        Fill(Catalogue(11, 12, 15, 18));
        Assert.Equal(["01", "02", "08"], Banners());
        shop.SetBannerProduct("pnr_aos_package_08");
        // Stops the turning, so the page found after the refresh comes from the kept banner and
        // not from the timer.
        shop.BannerScrollStop();

        shop.Node.IsOn = false;
        // Banner 08 moves from third to second place when 02 leaves, so the page must become 1 to
        // keep showing it. The banners read 01, 08, 14 although the catalogue lists them the other
        // way round.
        Fill(Catalogue(24, 18, 11));
        shop.Node.IsOn = true;
        // 400 steps pass without a turn, because the stop has to outlast the refresh and the
        // switching off and on.
        World.Current.Run(400);
        Assert.Equal(["01", "08", "14"], Banners());
        Assert.Equal(1, shop.SpecialProduct.ScrollSnap.CurrentPage);

        shop.BannerScrollResume();
        World.Current.Run(610);
        Assert.Equal(0, shop.SpecialProduct.ScrollSnap.CurrentPage);

        Fill(Catalogue());
        Assert.False(shop.SpecialProduct.Node.IsOn);
    }

    [Fact]
    public void A_slot_keeps_nothing_of_its_last_offer_and_its_popup_does_not_outlast_it()
    {
        var tile = shop.DailyCardProduct.CardProductItems[0];
        Fill(Catalogue());
        // Card 0 stands for an empty slot, which shows the lock.
        shop.UpdateShopDailyCard(Day(card: 0, amount: 0));
        Assert.True(tile.UnlockObject.IsActive);

        // The same tile now gets a real card, so the lock must go and the buy button appear.
        shop.UpdateShopDailyCard(Day(card: 2, amount: 3));
        Assert.Equal(
            (false, false, true), (tile.UnlockObject.IsActive, tile.SoldOutTextObject.IsActive, tile.Buybutton.Node.IsActive));
        tile.OnClickCardProduct();
        var popup = MainManager.Popup.GetPopup<Ui_ShopCardProductPopup>()!;
        // Selling out the same card leaves its popup open; a different card in the slot closes it,
        // since the popup would offer something no longer there.
        shop.UpdateShopDailyCard(Day(card: 2, amount: 0));
        Assert.True(popup.Node.IsOn);
        shop.UpdateShopDailyCard(Day(card: 3, amount: 3));
        Assert.False(popup.Node.IsOn);
    }

    /// <summary>
    /// Letters, digits, underscore and hyphen pass. Dots, slashes and question marks would change
    /// the meaning of an address, and an empty name leads nowhere.
    /// </summary>
    [Theory]
    [InlineData("Shop_Rookie-2", true)]
    [InlineData("", false)]
    [InlineData("Package.AllStars.none", false)]
    [InlineData("../uiwindow", false)]
    [InlineData("view?x=1", false)]
    public void Only_plain_names_of_views_go_into_addresses(string name, bool isFetched) =>
        Assert.Equal(isFetched, ShopMainProduct.IsViewName(name));

    private static DailyCardItemDto Day(int card, int amount) =>
        new() { SlotList = [new DailyCardSlotDto { cardIdx = card, amount = amount, priceType = 2, price = 200 }] };

    /// <summary>
    /// Uses one number for both the package and its banner, so the two belong together. The sale
    /// ends two days from the test clock's now, which keeps the offers from running out while the
    /// world runs.
    /// </summary>
    private static UpdateShopResult Catalogue(params int[] packages) => new()
    {
        shopDailyCard = Day(card: 2, amount: 10),
        PackageItems =
        [
            .. packages.Select(static row => new PurchasablePackageDto
            {
                ShopCashPurchasableItemDataId = row,
                EndSaleUtcMs = new DateTimeOffset(Clock.Utc.AddDays(2)).ToUnixTimeMilliseconds(),
            }),
        ],
        shopPackageBanner =
            [.. packages.Select(static row => new ShopPackageBannerDto { PackageBaseRefid = row, CheckPopupCondition = 1 })],
    };

    /// <summary>
    /// Tells banners apart by the last two characters of their product id, in the order in which
    /// they hang in the page.
    /// </summary>
    private IEnumerable<string> Banners() =>
        shop.Node.FindAll<Ui_ShopSpecialPackageBanner>().Select(static banner => banner.StoreProductID![^2..]);

    private void Fill(UpdateShopResult catalogue)
    {
        // SetShopProduct is a routine spread over several steps; without the run after it, tests
        // would look at a half-filled page.
        MainManager.Network.Run(shop.SetShopProduct(catalogue));
        World.Current.Run(20);
    }
}
