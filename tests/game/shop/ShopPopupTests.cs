/*
 * Checks the popups that sell things and the lobby shortcut that shows one gift or banner at a
 * time. Popups are opened through MainManager.Popup, given an offer or a callback, and then
 * examined after a purchase, a refresh or a closing. The shortcut first gets its list, from the
 * ads of the player or from server rows, and then runs its selection routine, which Watch samples
 * as the world goes on. Player data has to be filled in before the list is built.
 */
namespace LateInnings.Tests.Shop;

public sealed class ShopPopupTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public ShopPopupTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        MainManager.MyInfo.MyUserInfo = new UserInfo();
    }

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_purchase_that_was_given_up_is_not_begun_by_a_later_choice_of_age()
    {
        var begun = 0;
        var popup = MainManager.Popup.OpenPopup<UI_JapanPurchaseAgreePopup>()!;
        popup.SetSelectTypeObject(() => begun++);
        // Closing gives the purchase up, so the callback handed over before must be forgotten
        // here.
        popup.CloseUI();

        // The popup comes back without a purchase behind it. The choice made next must still be
        // noted, but must not run the earlier callback.
        MainManager.Popup.OpenPopup<UI_JapanPurchaseAgreePopup>()!.SetSelectTypeObject(null);
        popup.OnClickType2();

        // Reads the marks back from storage, so the limit of 20000 is shown to have been saved and
        // not merely held in memory.
        ClientCheckValues.Read();
        var marks = ClientCheckValues.Instance;
        Assert.Equal((0, false, 20000, false), (begun, popup.Node.IsOn, marks.JapanPurchaseLimitValue, marks.HasMonthTurned()));
    }

    /// <summary>
    /// Limit 0 means no limit. With 2 of 3 bought the offer survives a refresh, but the report of a
    /// sale counts one more, 2 + 1 = 3, and closes it. With 1 of 3 the same report leaves it open.
    /// </summary>
    [Theory]
    [InlineData(0, 5, true, true)]
    [InlineData(3, 1, true, true)]
    [InlineData(3, 2, true, false)]
    [InlineData(3, 3, false, false)]
    public void An_offer_closes_only_when_its_limit_is_reached(int limit, int bought, bool staysAtRefresh, bool staysWhenBought)
    {
        var tables = MainManager.Database;
        tables.LoadShopCashPurchasableItemDatas();
        tables.UpdateShopPurchasableItemBaseData([new() { ShopPurchasableItemBaseDataId = 18, NameId = "Shop.Gems" }]);
        var end = new DateTimeOffset(Clock.Utc.AddDays(2)).ToUnixTimeMilliseconds();
        var sale = new PurchasablePackageDto { ShopCashPurchasableItemDataId = 18, TotalSoldLimit = limit, EndSaleUtcMs = end };
        var popup = MainManager.Popup.OpenPopup<Ui_SpecialPackage_Goods_Popup>()!;
        popup.SetPurchasableItemInfo(1, new PurchasableItemInfo(sale));
        // Read while the popup still shows the offer, as the refresh below may close it.
        var product = popup.StoreProductID!;

        // The popup's item was built from this same object, which now goes into the player's list
        // with its new count.
        sale.UserTotalSoldCount = bought;
        MainManager.MyInfo.SetPackageList([sale]);
        MainManager.ConditionPopup.UpdatePackagePopups();

        Assert.Equal(staysAtRefresh, MainManager.ConditionPopup.CheckPackagePopups());

        // A sale of some other product must not touch this offer.
        MainManager.ConditionPopup.CloseSoldOffer("another");
        Assert.Equal(staysAtRefresh, MainManager.ConditionPopup.CheckPackagePopups());
        MainManager.ConditionPopup.CloseSoldOffer(product);
        Assert.Equal(staysWhenBought, MainManager.ConditionPopup.CheckPackagePopups());
    }

    [Fact]
    public void The_shortcut_shows_ready_gifts_in_their_order()
    {
        var shortcut = MainManager.UI.NewUIItem<BannerController>(MainManager.UI.SafeArea!)!;
        // With no ad entered yet, the camera banner fills in and may repeat.
        shortcut.SetLobbyADBannerDatas();
        Assert.Equal(["Camera_Banner", "Camera_Banner"], Watch(shortcut, 2));

        (GameDefine.eAdsTag Tag, int Left, int Wait)[] ads =
        [
            (GameDefine.eAdsTag.FG_FreeReward_PopUp3, 1, 0), (GameDefine.eAdsTag.FG_FreeReward_PopUp2, 1, 60),
            (GameDefine.eAdsTag.FG_FreeReward_PopUp1, 0, 0), (GameDefine.eAdsTag.FG_StrikeOut, 2, 0),
        ];
        // An ad is ready when uses are left and no wait remains. That rules out the one waiting 60
        // and the one with 0 left, so the other two take turns.
        foreach (var (tag, left, wait) in ads)
        {
            // Looks the row up by its tag, so the test does not depend on row numbers; First
            // throws if none of the thirty ids has it.
            var row = Enumerable.Range(1, 30).First(row => MainManager.Database.LoadAdsBaseData(row)?.Tag == tag.ToString());
            MainManager.MyInfo.MyUserInfo!.AdsInfoDic[tag] = new AdsInfo(row, row, 0, left, wait);
        }
        // The list is built from the ads as they are at this call, so it has to be made again
        // after the changes.
        shortcut.SetLobbyADBannerDatas();
        Assert.Equal(["Banner_FreeBat", "Banner_FreeGift_Card", "Banner_FreeBat"], Watch(shortcut, 3));
    }

    [Fact]
    public void The_shortcut_never_shows_one_of_the_servers_banners_twice_in_a_row()
    {
        var shortcut = MainManager.UI.NewUIItem<BannerController>(MainManager.UI.SafeArea!)!;

        // Rows with IsActive 0 are shown and the one with 1 is left out, whatever the name
        // suggests.
        shortcut.SetBannerDatas([Row("Gem", 0), Row("Camera_Banner", 1), Row("Banner_FreeBag", 0)]);

        // The first pick is random, so both orders are accepted; with two banners, not repeating
        // means strict alternation.
        Assert.Contains(string.Join(' ', Watch(shortcut, 4)),
            (string[])["Gem Banner_FreeBag Gem Banner_FreeBag", "Banner_FreeBag Gem Banner_FreeBag Gem"]);

        static BannerData Row(string icon, int isActive) =>
            new() { IconTag = icon, IsActive = isActive, HoldingTime = 3, BgTag = "Ui_Lobby_Btn_Ad_Right" };
    }

    [Theory]
    [InlineData(false, false, "/ads/startWatch")]
    [InlineData(false, true, "/strikeout/startafterAds")]
    [InlineData(true, true, null)]
    public void A_tap_on_the_shortcut_begins_its_gift_unless_the_stalls_offer_it(bool hasStalls, bool hasPass, string? path)
    {
        using var server = new ScriptedServer();
        var (player, tag) = (MainManager.MyInfo, GameDefine.eAdsTag.FG_StrikeOut);
        var row = Enumerable.Range(1, 30).First(row => MainManager.Database.LoadAdsBaseData(row)?.Tag == tag.ToString());
        player.SetMyToken("t");
        // One use left and no wait make this gift the ready one.
        player.MyUserInfo!.AdsInfoDic[tag] = new AdsInfo(row, row, 0, 1, 0);
        player.UpdateSeasonPassInfo(new UserSeasonPassDto { buyPass = hasPass });
        GameConfig.Enable_AdsShopPopUp = hasStalls;
        var shortcut = MainManager.UI.NewUIItem<BannerController>(MainManager.UI.SafeArea!)!;
        shortcut.SetLobbyADBannerDatas();
        // Runs the selection once, so that a banner is showing when the tap comes.
        Watch(shortcut, 1);

        shortcut.OnClickBanner();

        // With the stalls on, the tap opens the popup and the test expects no request. Otherwise
        // the gift begins at once: through an ad without the pass, directly with it.
        Assert.Equal(hasStalls, MainManager.Popup.GetPopup<Ui_AdRewardPopup>() != null);
        if (path != null)
            ScriptedServer.RunUntil(() => server.Asked.Any(asked => asked.Path == path));
    }

    /// <summary>The icon that is on, every three seconds.</summary>
    private static List<string> Watch(BannerController shortcut, int times)
    {
        shortcut.Run(shortcut.SelectRandomBanner());
        // Half a second of lead puts each look into the middle of a banner's three seconds, away
        // from the moment of change; 180 steps are those three seconds.
        World.Current.Run(30);
        var icons = new List<string>();
        while (icons.Count < times)
        {
            // Single throws when no icon or more than one is on, so each look also checks that
            // exactly one shows.
            icons.Add(shortcut.BannerAnimIcon.Children.Single(static icon => icon.IsOn).Name);
            World.Current.Run(180);
        }
        return icons;
    }
}
