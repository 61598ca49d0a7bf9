/*
 * Drives the shop, purchase and reward handling of NetworkManager against a ScriptedServer whose
 * answers are set per path. Some tests send a request and run the world until a flag or count
 * shows that the answer was handled; others call a RES_ handler directly with the answer's text
 * and the values that go with it. Results are read from state shared through MainManager,
 * PaidPurchases and Mode, so the constructor and Dispose frame each test with a fresh stand and
 * server.
 */
using System.Globalization;

namespace LateInnings.Tests;

public sealed class ShopTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so the stand and the server are there
    /// when the content is connected. Dispose takes them down in reverse order.
    /// </summary>
    private readonly PlayerStand stand = new();
    private readonly ScriptedServer server = new();

    public ShopTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        MainManager.MyInfo.SetMyToken("t");
    }

    private static NetworkManager Network => MainManager.Network;

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void The_catalogue_sells_started_packages_for_their_time_and_shows_opened_banners()
    {
        PlayerStand.SetTables();
        // Kept in a variable because the same moment is sent as text and later expected as the end
        // of a sale.
        var inAnHour = Clock.Utc.AddHours(1);
        // The banner list is stored as JSON inside a JSON string, hence the escaped quotes. Of its
        // entries, 10 has a banner in the catalogue below and 99 has none.
        server.Answers["/user/GetKeyValue"] = (200, """{"Key":"user_conditionbanner","Value":"{\"banners\":[0,10,99]}"}""");
        server.Answers["/user/saveKeyValue"] = (200, "{}");
        server.Answers["/shop/update"] = (200, $$"""
            {
              "PackageItems": [
                { "ProductId": "own", "shopPurchasableItemBaseDataId": 30, "EndSaleUtcMs": 5 },
                { "ProductId": "late", "shopPurchasableItemBaseDataId": 40, "EndSaleUtcMs": 5 }
              ],
              "shopPackageBanner": [{ "Idx": 1, "PackageBaseRefid": 10 }, { "Idx": 2, "PackageBaseRefid": 20 }, { "Idx": 3 }],
              "userFreeDailyCardItem": { "CardBaseDataId": 7, "Quantity": 2 },
              "shopPackageTimeOutDatas": [
                { "Idx": 100, "PackageBaseRefid": 30, "CheckType": 9, "CheckTypeValue": 5 },
                { "Idx": 101, "PackageBaseRefid": 40, "CheckType": 9, "CheckTypeValue": 6 },
                { "Idx": 102, "PackageBaseRefid": 50, "CheckType": 9, "CheckTypeValue": 7 }
              ],
              "userTimeoutPackageDtos": [
                { "ShopPackageTimeOutDataIdx": 100, "TimeoutAt": "{{Text(inAnHour)}}" },
                { "ShopPackageTimeOutDataIdx": 101, "TimeoutAt": "{{Text(Clock.Utc.AddHours(-1))}}" }
              ]
            }
            """);
        Network.ShopUpdate();
        ScriptedServer.RunUntil(static () => Network.bShopUpdateFinished);

        // Package 10 is in the saved list and gets 1, and 20 is not and gets 0. Package 30 gains a
        // banner because its time is still running, while 40 ran out an hour ago and 50 was never
        // started, so neither appears.
        Assert.Equal(
            [(10, 1), (20, 0), (0, 0), (30, 1)],
            Network.bannerDatas.Select(static x => (x.PackageBaseRefid, x.CheckPopupCondition)));
        Assert.Equal((true, 7), (Network.IsFreeDailyCard, Network.FreeDailyCardIndex));
        var ends = MainManager.MyInfo.PackageProductList!.Select(static package => package.EndSaleUtcMs);
        // The running package takes its end from TimeoutAt, in whole seconds turned into
        // milliseconds, and the expired one keeps the 5 it was sent with.
        Assert.Equal([new DateTimeOffset(inAnHour).ToUnixTimeSeconds() * 1000, 5], ends);
        // Only value 7 may still start a package: 5 and 6 already have a user entry, and an
        // expired entry counts as much as a running one.
        Assert.Equal([false, false, true], new[] { 5, 6, 7 }.Select(Network.CheckTimeoutCreateProduct));
        Assert.Equal((null, 2), (Network.FindConditionOpenBanner(10), Network.FindConditionOpenBanner(20)?.Idx));

        // Only the first call brings something new, since 10 is saved already and 20 is repeated.
        // One save therefore follows the two requests of the update, which makes three.
        Network.REQ_ShopSetConditionBanners(20);
        Network.REQ_ShopSetConditionBanners(10);
        Network.REQ_ShopSetConditionBanners(20);
        ScriptedServer.RunUntil(() => server.Asked.Count == 3);
        // Gives a surplus save time to show up before the requests are counted again.
        World.Current.Run(60);
        // 99 has left the list, as no banner carries it, while 0 stays.
        Assert.Equal([0, 10, 20], Network.conditionBanner.banners);
        Assert.Equal(3, server.Asked.Count);
    }

    [Fact]
    public void Countdowns_get_one_catalogue_and_then_rest_although_the_banner_list_fails()
    {
        server.Answers["/user/GetKeyValue"] = (500, "");
        server.Answers["/shop/update"] = (200, "{}");

        // Asks again on every check, as a countdown would. The total of two requests below, banner
        // list and catalogue, shows that the repeated calls are absorbed and that the 500 does not
        // hold up the catalogue.
        ScriptedServer.RunUntil(static () =>
        {
            Network.ShopUpdateWhenRested();
            return Network.bShopUpdateFinished;
        });
        // The rest is bracketed from both sides: after 29 * 60 steps a call still does nothing,
        // and after 2 * 60 more it starts an update.
        World.Current.Run(29 * 60);
        Network.ShopUpdateWhenRested();
        Assert.Equal((2, false), (server.Asked.Count, Network.IsShopUpdating));

        World.Current.Run(2 * 60);
        Network.ShopUpdateWhenRested();
        Assert.True(Network.IsShopUpdating);
    }

    [Fact]
    public void A_payment_that_is_told_twice_is_shown_once()
    {
        const string Pass = "pnr_aos_season_pass_01";
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        PaidPurchases.Add(new PaidPurchase(Pass, new PurchaseEndRequset { PurchaseId = 7 }));
        // The handler takes the answer's text, the product and the purchase id. Id 7 matches the
        // remembered purchase, which is then removed.
        Network.RES_PurchaseEnd(["""{"Success":true,"Result":{"User":{"paidCash":80}}}""", Pass, 7L]);
        var celebration = MainManager.Popup.GetPopup<UI_StarPassPurchaseDirectionPopup>()!;
        celebration.CloseUI();
        // The popup is still on although CloseUI was just called: it can't be closed at once, only
        // after the run below.
        Assert.Equal((true, 0), (celebration.Node.IsOn, PaidPurchases.All.Count));

        World.Current.Run(70);
        celebration.CloseUI();
        // The purchase is no longer remembered, so the celebration stays off, but the newer
        // balance of 95 is still taken over.
        Network.RES_PurchaseEnd(["""{"Success":true,"Result":{"User":{"paidCash":95}}}""", Pass, 7L]);
        Assert.Equal((false, 95), (celebration.Node.IsOn, MainManager.MyInfo.GetUserCash()));
    }

    [Fact]
    public void A_reward_that_comes_late_waits_until_no_match_is_under_way()
    {
        Mode.bIngamePlaying = true;
        Network.RES_LinkAuthToGameServer([
            """{"Success":true,"Result":{"LinkRewardClaimed":true,"LinkReward":{"RewardInfo":{"GachaRewardEntries":[]}}}}""",
        ]);
        // The answer has been handled by now, so the missing window shows that the reward is held
        // back and not lost. It opens once the flag is cleared, even with no entries in it.
        World.Current.Run(5);
        Assert.Null(MainManager.UI.GetUIWindow<Ui_BagOpenDirection>());
        Mode.bIngamePlaying = false;
        World.Current.Run(130);
        Assert.True(MainManager.UI.GetUIWindow<Ui_BagOpenDirection>()!.Node.IsOn);
    }

    [Theory]
    [InlineData("pnr_aos_season_pass_01")]
    [InlineData("the last one")]
    public void What_can_be_had_once_and_is_paid_is_told_again_and_not_paid_again(string product)
    {
        // The counts 2 and 3 leave one to be had, which brings this product under the same rule as
        // the season pass, a product that has no package in the list.
        var package = new PurchasableItemInfo((PurchasablePackageDto?)null) { UserTotalSoldCount = 2, TotalSoldCount = 3 };
        package.purchasableItemData = new ShopCashPurchasableItemData { StoreProductId = "the last one" };
        MainManager.MyInfo.PackageProductList = [package];
        PaidPurchases.Add(new PaidPurchase(product, new PurchaseEndRequset { PurchaseId = 7 }));
        server.Answers["/purchase/end"] = (400, "");
        // The remembered purchase turns this call into a repeat of /purchase/end. A new purchase
        // would have asked /purchase/begin first, and the single request below rules that out.
        Network.IAPProcess(null, product, 1);
        ScriptedServer.RunUntil(static () => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>() != null);
        Assert.Equal("/purchase/end", Assert.Single(server.Asked).Path);

        // What the server refuses was perhaps paid for a club elsewhere, and is no reason to sell nothing here.
        Assert.False(MainManager.IAP.TellAgain(product));
    }

    [Theory]
    [InlineData("/purchase/begin", 400, "", true)]
    [InlineData("/purchase/begin", 200, """{"Success":false}""", true)]
    [InlineData("/purchase/begin", 200, """{"Success":true,"Result":{"PurchaseId":7}}""", false)]
    [InlineData("/purchase/end", 400, "", false)]
    [InlineData("/purchase/end", 500, "", true)]
    public void A_purchase_that_comes_to_nothing_is_over(string path, int status, string text, bool isTold)
    {
        server.Answers[path] = (status, text);
        // An older purchase that must survive each case, including a refused or failed
        // /purchase/end for its own id 6.
        PaidPurchases.Add(new PaidPurchase("gems", new PurchaseEndRequset { PurchaseId = 6 }));
        // With the store not ready, even a successful begin can't go on to a payment, so that case
        // has to end by itself as well.
        Assert.False(MainManager.IAP.isIAPInitComplete);
        // Set by hand because the REQ_ methods are called directly; the wait below ends when the
        // flag is cleared.
        Network.isInAppProcess = true;
        if (path == "/purchase/begin")
            Network.REQ_PurchaseBegin(2, 12, "unknown to the store", 1, "USD", 1, 0);
        else
            Network.REQ_PurchaseEnd(6, "", "", "", "gems");

        ScriptedServer.RunUntil(static () => !Network.isInAppProcess);

        Assert.Equal(isTold, MainManager.Popup.GetPopup<Ui_MessagePopup>() != null);
        Assert.Single(PaidPurchases.All);
    }

    [Fact]
    public void A_chest_is_taken_whole_when_nothing_can_show_it()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo();

        Network.RES_BuyChest(["""{"user":{"freeCash":40},"consumableItems":[{"baseDataId":1,"quantity":9}]}""", 11, 24]);

        Assert.Equal((40, 9), (MainManager.MyInfo.GetUserCash(), MainManager.MyInfo.GetMyBatInfo(1)!.BatHaveCount));
        // A request under way is recognised by the handler that will take its answer. Here it
        // shows that the purchase count is asked for after the chest.
        Assert.True(Network.IsAsking(Network.RES_PurchaseAddCount));
    }

    /// <summary>
    /// Leaves out fractions of a second, so an end time read back from this text is a whole number
    /// of seconds. The invariant culture keeps the machine's own calendar and separators out of it.
    /// </summary>
    private static string Text(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
