namespace LateInnings.Tests;

public sealed class ShopTests : IClassFixture<ServicesStand>, IDisposable
{
    private const int Rookie = 11, Secret = 20, MothersDay = 31, SecretPopup = 10;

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
        var shop = await player.Post<UpdateShopResult>("/shop/update");
        var slot = shop.shopDailyCard!.SlotList![5];
        Assert.DoesNotContain(shop.shopDailyCard.SlotList, one => one.cardIdx == shop.userFreeDailyCardItem!.CardBaseDataId);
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
        _stand.Try("""{"Offer":13}""");
        await player.Post<object>("/shop/popupClick", new { PopupIdx = SecretPopup });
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
    public async Task A_purchase_can_be_paid_however_many_were_begun_since()
    {
        var player = await Player.Enter(_stand, "window shopper");
        var gems = Rows.LoadShopCashPurchasableItemDatas()!.First(static row => row.StoreProductId.Contains("gem"));
        var first = await Begin(player, gems);
        for (var i = 0; i < 60; i++)
        {
            await Begin(player, gems);
        }

        Assert.NotNull((await player.Post<PurchaseEndResponse>("/purchase/end", Pay(gems, first))).Result);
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

    [Fact]
    public async Task A_pass_bought_before_the_last_season_is_settled_holds_for_the_running_one()
    {
        var player = await Player.Enter(_stand, "early bird");
        await player.Post<object>("/dev/redeemFreeCash");
        for (var tier = 1; tier <= _stand.Desk.Tables.Own<NotPassRewardDataDto>().Length; tier++)
        {
            await player.Post<SeasonPassFinishTierResponse>("/seasonpass/finishTier", new { Tier = tier });
        }

        var roomName = (await player.StartMatch(1)).Room;
        for (var hit = 0; hit < 10; hit++)
        {
            var report = new { roomName, FieldBonusUpdateItems = new[] { new { fieldBonusBaseDataId = 1 } } };
            await player.Post<MissionUpdateResult>("/mission/update", report);
        }

        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        var pass = Rows.LoadShopCashPurchasableItemDatas()!.Single(static row => row.StoreProductId.Contains("season_pass"));
        await player.Post<PurchaseEndResponse>("/purchase/end", Pay(pass, await Begin(player, pass)));
        var begin = new { ShopCashPurchasableItemDataId = pass.Idx, ProductID = pass.StoreProductId };
        Assert.Equal("HAS_PASS", await player.Refused("/purchase/begin", begin));
        var settled = await player.Post<SeasonPassTakeComplateRewardResponse>("/seasonpass/takeComplateReward");
        Assert.True(settled.Result!.UserSeasonPass!.buyPass);
    }

    [Fact]
    public async Task Daily_cards_that_the_game_was_not_told_of_are_not_sold()
    {
        var player = await Player.Enter(_stand, "nightowl");
        await player.Post<UpdateShopResult>("/shop/update");

        _stand.Try("""{"ClockShift":"1.00:00:00","DailyCards":[2001,0]}""");
        foreach (var path in new[] { "/shop/buyDailyCard", "/shop/TakeFreeDailyCard", "/shop/resetDailyCard" })
        {
            Assert.Equal("NEW_DAY", await player.Refused(path, new { SlotIdx = 1 }));
        }

        await player.Post<UpdateShopResult>("/shop/update");
        Assert.Equal(
            2001, (await player.Post<BuyDailyCardResult>("/shop/buyDailyCard", new { SlotIdx = 1 })).cardItem!.CardDataIndex);
        Assert.Equal("SOLD_OUT", await player.Refused("/shop/buyDailyCard", new { SlotIdx = 2 }));
    }

    [Fact]
    public async Task The_secret_deal_sells_for_a_day_after_its_popup_and_returns_in_another_week()
    {
        var player = await Player.Enter(_stand, "insider");
        var deal = Product(Secret);
        var request = new { ProductID = deal.StoreProductId, ShopCashPurchasableItemDataId = Secret };
        Assert.Equal((true, false), await Shown(player, Secret));
        Assert.Equal("NOT_ON_SALE", await player.Refused("/purchase/begin", request));

        await player.Post<object>("/shop/popupClick", new { PopupIdx = SecretPopup });
        var payment = Pay(deal, await Begin(player, deal));
        _stand.Try("""{"ClockShift":"1.00:00:01"}""");
        Assert.Equal((false, false), await Shown(player, Secret));
        Assert.Equal("NOT_ON_SALE", await player.Refused("/purchase/begin", request));

        _stand.Try("""{"ClockShift":"8.00:01:00"}""");
        Assert.Equal((true, false), await Shown(player, Secret));
        Assert.Empty((await player.Post<UpdateShopResult>("/shop/update")).userTimeoutPackageDtos!);

        // What was paid in time is delivered, however late it is told.
        var chest = (await player.Post<PurchaseEndResponse>("/purchase/end", payment)).Result!.BagRewards!.Single();
        Assert.Equal((12, 3), (Cards(chest.GachaRewardEntries!, 3).Sum(Copies), Cards(chest.GachaRewardEntries!, 4).Sum(Copies)));
    }

    [Fact]
    public async Task What_is_sold_out_or_out_of_season_has_neither_package_nor_banner()
    {
        var player = await Player.Enter(_stand, "collector");
        Assert.Equal((true, true), await Shown(player, Rookie));
        await player.Post<PurchaseEndResponse>("/purchase/end", Pay(Product(Rookie), await Begin(player, Product(Rookie))));
        Assert.Equal((false, false), await Shown(player, Rookie));

        foreach (var (day, isOnSale) in new[] { (10, true), (20, false) })
        {
            var shift = new DateTime(DateTime.UtcNow.Year + 1, 5, day) - DateTime.UtcNow;
            _stand.Try($$"""{"ClockShift":"{{shift.Days}}.00:00:00"}""");
            Assert.Equal((isOnSale, isOnSale), await Shown(await Player.Enter(_stand, "collector"), MothersDay));
        }
    }

    [Fact]
    public async Task A_pick_up_has_its_featured_card_as_its_only_Legendary()
    {
        var player = await Player.Enter(_stand, "scout");
        await player.Post<object>("/dev/redeemFreeCash");
        await player.Post<object>("/shop/exchangeCoin", new { shopExchangeItemDataId = 6 });

        foreach (var pickUp in new[] { Product(24), Product(26) })
        {
            var chest = await player.Post<BuyChestResponse>(
                "/shop/buyChest", new { ShopChestItemDataId = pickUp.ChargeCashAmount });
            var legendary = Assert.Single(Cards(chest.reward!, rarity: 4));
            Assert.Equal((pickUp.BonusCashAmount, 1), (legendary.BaseDataId, legendary.QuantityOrAmount));
        }
    }

    private static int Copies(GachaRewardEntry entry) => entry.QuantityOrAmount;

    private static async Task<(bool IsListed, bool HasBanner)> Shown(Player player, int package)
    {
        var shop = await player.Post<UpdateShopResult>("/shop/update");
        return (shop.PackageItems!.Any(one => one.shopPurchasableItemBaseDataId == package),
            shop.shopPackageBanner!.Any(one => one.PackageBaseRefid == package));
    }

    private ShopCashPurchasableItemData Product(int index) =>
        Rows.LoadShopCashPurchasableItemDatas()!.Single(row => row.Idx == index);

    private IEnumerable<GachaRewardEntry> Cards(GachaRewardEntry[] chest, int rarity) => chest.Where(entry =>
        entry.ItemType == (int)GameDefine.GachaRewardEntryItemType.Card
            && Rows.LoadPlayerData(entry.BaseDataId)?.Rarity == rarity);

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
