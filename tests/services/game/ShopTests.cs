using LateInnings.Services;

namespace LateInnings.Tests;

public sealed class ShopTests : IClassFixture<ServicesStand>, IDisposable
{
    private readonly ServicesStand _stand;

    private DatabaseManager Rows => _stand.Desk.Tables.Game;

    public ShopTests(ServicesStand stand)
    {
        _stand = stand;
        stand.Try("{}");
    }

    public void Dispose() => _stand.Try(null);

    [Fact]
    public async Task Everything_on_the_counter_can_be_bought_for_its_price()
    {
        var player = await Player.Enter(_stand, "customer");
        await player.Post<object>("/dev/redeemFreeCash");
        var user = (await player.Post<ExchangeCoinResult>("/shop/exchangeCoin", new { shopExchangeItemDataId = 6 })).user!;
        Assert.True(user.paidGameMoney > 0 && user.freeCash < 10_100);

        foreach (var offer in Rows.LoadShopChestItemDatas()!)
        {
            var chest = await player.Post<BuyChestResponse>("/shop/buyChest", new { ShopChestItemDataId = offer.Idx });
            Assert.NotEmpty(chest.reward!);
        }

        foreach (var row in new[] { Rows.LoadShopConsumableBatItemDatas()![0], Rows.LoadShopConsumableBallItemDatas()![0] })
        {
            var item = await player.Post<BuyConsumableItemResult>(
                "/shop/buyConsumableItem", new { consumableItemDataId = row.Idx, bundleType = 2 });
            Assert.True((item.consumableItem?.quantity ?? item.ballItem!.quantity) >= row.P2BundleQuantity);
        }

        var draw = await player.Post<BuyLuckyBatResult>("/shop/buyShopLuckyDraw", new { ShopLuckyDrawDataId = 1 });
        Assert.Single(draw.consumableItems!);
    }

    [Fact]
    public async Task Each_daily_card_is_sold_once_a_day()
    {
        var player = await Player.Enter(_stand, "bargainer");
        await player.Post<object>("/dev/redeemFreeCash");
        var slot = (await player.Post<UpdateShopResult>("/shop/update")).shopDailyCard!.SlotList![5];
        var bought = await player.Post<BuyDailyCardResult>("/shop/buyDailyCard", new { SlotIdx = 6 });
        Assert.Equal((slot.cardIdx, 10_100 - slot.price), (bought.cardItem!.CardDataIndex, bought.user!.freeCash));
        Assert.Equal("SOLD_OUT", await player.Refused("/shop/buyDailyCard", new { SlotIdx = 6 }));
        await player.Post<ResetDailyCardByGemResponse>("/shop/resetDailyCard");
        await player.Post<BuyDailyCardResult>("/shop/buyDailyCard", new { SlotIdx = 6 });
        await player.Post<FreeDailyCardResult>("/shop/TakeFreeDailyCard");
        Assert.Equal("ALREADY_TAKEN", await player.Refused("/shop/TakeFreeDailyCard"));
    }

    [Fact]
    public async Task A_payment_is_honoured_once_and_only_when_the_store_signed_it()
    {
        var player = await Player.Enter(_stand, "payer");
        foreach (var product in Rows.LoadShopCashPurchasableItemDatas()!.Where(static product => product.InStock == 1))
        {
            var request = Pay(product, await Begin(player, product));
            var signature = request.OrderToken;
            request.OrderToken = "";
            Assert.Equal("WRONG_SIGNATURE", await player.Refused("/purchase/end", request));
            request.OrderToken = signature;
            var first = await player.Post<PurchaseEndResponse>("/purchase/end", request);
            var again = await player.Post<PurchaseEndResponse>("/purchase/end", request);
            Assert.Equal(JsonHelper.SerializeObject(first), JsonHelper.SerializeObject(again));
            request.PurchaseId = product.StoreProductId.Contains("gem") ? await Begin(player, product) : 4711;
            Assert.Contains(await player.Refused("/purchase/end", request), new[] { "ORDER_USED", "NO_PURCHASE" });
        }
    }

    [Fact]
    public async Task A_pass_whose_payment_outlasts_the_season_holds_for_the_next()
    {
        var player = await Player.Enter(_stand, "latecomer");
        var pass = Rows.LoadShopCashPurchasableItemDatas()!.Single(static row => row.StoreProductId.Contains("season_pass"));
        await player.Get<SeasonPassGetResponse>("/seasonpass/get");
        var payment = Pay(pass, await Begin(player, pass));
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        await player.Post<PurchaseEndResponse>("/purchase/end", payment);
        Assert.True((await player.Get<SeasonPassGetResponse>("/seasonpass/get")).Result!.UserSeasonPassDto!.buyPass);
    }

    private static async Task<long> Begin(Player player, ShopCashPurchasableItemData product)
    {
        var request = new { ProductID = product.StoreProductId, ShopCashPurchasableItemDataId = product.Idx };
        return (await player.Post<PurchaseBeginResponse>("/purchase/begin", request)).Result!.PurchaseId;
    }

    /// <summary>What the game reports when the store was paid.</summary>
    private static PurchaseEndRequset Pay(ShopCashPurchasableItemData product, long purchase)
    {
        var order = Guid.NewGuid().ToString();
        var receipt = JsonHelper.SerializeObject(new StoreReceipt { orderId = order, productId = product.StoreProductId });
        return new PurchaseEndRequset
        {
            PurchaseId = purchase,
            OrderId = order,
            Receipt = receipt,
            OrderToken = StoreReceipt.Sign(receipt),
        };
    }
}
