using System.Globalization;

namespace LateInnings.Tests;

public sealed class ShopTests : IDisposable
{
    private readonly Ui.ScreenStand stand = new();
    private readonly ScriptedServer server = new();

    public ShopTests() => MainManager.MyInfo.SetMyToken("t");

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
        var inAnHour = Clock.Utc.AddHours(1);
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

        Assert.Equal(
            [(10, 1), (20, 0), (0, 0), (30, 1)],
            Network.bannerDatas.Select(static x => (x.PackageBaseRefid, x.CheckPopupCondition)));
        Assert.Equal((true, 7), (Network.IsFreeDailyCard, Network.FreeDailyCardIndex));
        var ends = MainManager.MyInfo.PackageProductList!.Select(static package => package.EndSaleUtcMs);
        Assert.Equal([new DateTimeOffset(inAnHour).ToUnixTimeSeconds() * 1000, 5], ends);
        Assert.Equal([false, false, true], new[] { 5, 6, 7 }.Select(Network.CheckTimeoutCreateProduct));
        Assert.Equal((null, 2), (Network.FindConditionOpenBanner(10), Network.FindConditionOpenBanner(20)?.Idx));

        Network.REQ_ShopSetConditionBanners(20);
        Network.REQ_ShopSetConditionBanners(10);
        Network.REQ_ShopSetConditionBanners(20);
        ScriptedServer.RunUntil(() => server.Asked.Count == 3);
        World.Current.Run(60);
        Assert.Equal([0, 10, 20], Network.conditionBanner.banners);
        Assert.Equal(3, server.Asked.Count);
    }

    private static string Text(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
