/*
 * Exercises the shop, payments and season pass through HTTP-style calls such as `/shop/update` and
 * `/purchase/end`, asserting on the answers and refusal codes. The tests share one
 * `ServicesStand`, so each enters under a player name that no other test uses. `_stand.Try` takes
 * settings as JSON, and a `ClockShift` in it moves a test through days and seasons. A payment
 * takes two steps: `Begin` obtains a purchase id, then `Pay` builds the signed report that
 * `/purchase/end` accepts. Values are mostly compared with the game tables read through `Rows`.
 */
using LateInnings.Services;

namespace LateInnings.Tests;

public sealed class ShopTests : IClassFixture<ServicesStand>, IDisposable
{
    /// <summary>
    /// The first three are `Idx` values of cash products, as taken by `Product` and `Shown`.
    /// `SecretPopup` belongs to a different numbering: it is sent as `PopupIdx` to
    /// `/shop/popupClick`.
    /// </summary>
    private const int Rookie = 11, Secret = 20, MothersDay = 31, SecretPopup = 10;

    private readonly ServicesStand _stand;

    private DatabaseManager Rows => _stand.Desk.Tables.Game;

    /// <summary>
    /// xUnit builds a new instance for each test case while the fixture lives on, so the settings
    /// are reset here. Without that, a clock shift from one test would carry over into the next.
    /// </summary>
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
        // The exchange turns free cash into coins that the purchases below can spend. The balance
        // was 10,100 after the redeem, so anything lower shows that the exchange was charged.
        var user = (await player.Post<ExchangeCoinResult>("/shop/exchangeCoin", new { shopExchangeItemDataId = 6 })).user!;
        Assert.True(user.paidGameMoney > 0 && user.freeCash < 10_100);

        foreach (var offer in Rows.LoadShopChestItemDatas()!)
        {
            var chest = await player.Post<BuyChestResponse>("/shop/buyChest", new { ShopChestItemDataId = offer.Idx });
            Assert.NotEmpty(chest.reward!);
        }

        // One bat and one ball cover both shapes of the answer: the bat comes back in
        // `consumableItem`, while for a ball that is null and `ballItem` is filled. The check is
        // "at least", since the quantity may include items already owned.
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
        // `SlotIdx` counts from 1 and the list from 0, so index 5 here is the slot bought below as
        // 6.
        var slot = shop.shopDailyCard!.SlotList![5];
        Assert.DoesNotContain(shop.shopDailyCard.SlotList, one => one.cardIdx == shop.userFreeDailyCardItem!.CardBaseDataId);
        var bought = await player.Post<BuyDailyCardResult>("/shop/buyDailyCard", new { SlotIdx = 6 });
        Assert.Equal((slot.cardIdx, 10_100 - slot.price), (bought.cardItem!.CardDataIndex, bought.user!.freeCash));
        Assert.Equal("SOLD_OUT", await player.Refused("/shop/buyDailyCard", new { SlotIdx = 6 }));
        // A reset opens the slot for another purchase, which the next call proves by buying slot 6
        // again. The free card is tested afterwards, and its second taking is refused even though
        // the cards were reset that day.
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
        // The secret deal is only on sale once its popup was clicked. Without this call, `Begin`
        // would be refused if the loop reaches that product.
        await player.Post<object>("/shop/popupClick", new { PopupIdx = SecretPopup });
        foreach (var product in Rows.LoadShopCashPurchasableItemDatas()!.Where(static product => product.InStock == 1))
        {
            var request = Pay(product, await Begin(player, product));
            var signature = request.OrderToken;
            // The token is blanked on an otherwise valid request and then put back, which also
            // shows that a refused report doesn't use up the purchase or the order.
            request.OrderToken = "";
            Assert.Equal("WRONG_SIGNATURE", await player.Refused("/purchase/end", request));
            request.OrderToken = signature;
            var first = await player.Post<PurchaseEndResponse>("/purchase/end", request);
            // Sending the identical request again must give the same answer, so a game that lost
            // the first reply can repeat it. Comparing the serialised text covers the whole answer
            // at once.
            var again = await player.Post<PurchaseEndResponse>("/purchase/end", request);
            Assert.Equal(JsonHelper.SerializeObject(first), JsonHelper.SerializeObject(again));
            // The order is now presented for a different purchase. Gems can be begun again, so
            // they get a real new id; other products may refuse a second begin, as the pass does
            // with HAS_PASS, so they get a made-up one. The signature still holds, because it
            // covers only the receipt and not `PurchaseId`.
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
        // Leaves 60 newer unpaid purchases behind the first one, so a server that kept only a
        // short list of recent ones would fail here.
        for (var i = 0; i < 60; i++)
        {
            await Begin(player, gems);
        }

        Assert.NotNull((await player.Post<PurchaseEndResponse>("/purchase/end", Pay(gems, first))).Result);
    }

    /// <summary>
    /// With no tier finished, the late pass would bring nothing in the old season and counts for
    /// the new one, so no gems are mailed. With tier 1 finished it counts for the old season, and
    /// that tier's 20 gems arrive by letter.
    /// </summary>
    [Theory]
    [InlineData(0, true, 0)]
    [InlineData(1, false, 20)]
    public async Task A_pass_whose_payment_outlasts_the_season_holds_for_that_if_it_brings_anything_there(
        int tiers, bool isForTheNext, int gems)
    {
        var player = await Player.Enter(_stand, $"latecomer {tiers}");
        await player.Post<object>("/dev/redeemFreeCash");
        if (tiers > 0)
        {
            await player.Post<SeasonPassFinishTierResponse>("/seasonpass/finishTier", new { Tier = 1 });
        }

        var payment = Pay(Pass, await Begin(player, Pass));
        // A season lasts 28 days, so this shift puts the payment in the season after the one in
        // which it was begun.
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        var answer = await player.Post<PurchaseEndResponse>("/purchase/end", payment);
        // `buyPass` describes the running season and `IsOfLastSeason` the paid one, so exactly one
        // of them must be true.
        Assert.Equal((isForTheNext, !isForTheNext), ((await GetPass(player)).buyPass, answer.Result!.IsOfLastSeason));
        Assert.Equal(gems, await CountMailed(player, GameDefine.GachaRewardEntryItemType.Gem));
    }

    [Fact]
    public async Task What_is_bought_and_played_before_the_last_season_is_settled_holds_for_the_running_one()
    {
        var player = await Player.Enter(_stand, "early bird");
        await FillTrack(player);
        // Takes back the pass that `FillTrack` redeemed, so the old season is settled without one
        // and the purchase below can only belong to the new season.
        await player.Post<object>("/dev/revokePassTicket");
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        await player.Post<PurchaseEndResponse>("/purchase/end", Pay(Pass, await Begin(player, Pass)));
        var begin = new { ShopCashPurchasableItemDataId = Pass.Idx, ProductID = Pass.StoreProductId };
        Assert.Equal("HAS_PASS", await player.Refused("/purchase/begin", begin));
        await HitHomeRuns(player, 3);
        // Until the old season is settled, its progress is what `/seasonpass/get` shows: 28 tiers
        // of 10 points plus 10 home runs make 290. The three new hits are kept apart and appear
        // only after settling.
        Assert.Equal(290, (await GetPass(player)).fieldBonusCount);

        // Coins are read right before settling, so the difference of 100 is the bonus without a
        // pass alone. The settled answer then shows the running season with its pass and its 3
        // hits.
        var coins = (await player.Get<UserMyInfoResponse>("/user/myinfo")).gameMoney;
        var settled = await player.Post<SeasonPassTakeComplateRewardResponse>("/seasonpass/takeComplateReward");
        Assert.Equal((coins + 100, true, 3),
            (settled.Result!.User!.gameMoney, settled.Result.UserSeasonPass!.buyPass, settled.Result.UserSeasonPass.fieldBonusCount));
    }

    [Fact]
    public async Task A_season_that_an_earlier_version_left_waiting_is_settled_with_the_pass_that_was_bought_ahead()
    {
        var player = await Player.Enter(_stand, "veteran");
        var accounts = _stand.Desk.Records.Accounts;
        var account = accounts.Find((await player.Get<UserMyInfoResponse>("/user/myinfo")).userId)!;
        // Writes the progress straight into the account record: season 1 is full at 300 points
        // without a pass, and `BoughtAhead` names season 2. After the shift the old 300 still
        // show, and settling must move on to season 2 with the pass held and 0 points.
        account.Pass = JsonHelper.DeserializeObject<PassProgress>("""
            {"Season":1,"Points":300,"FreeTaken":28,"PassTaken":0,"IsBought":false,"BoughtAhead":2}
            """)!;
        accounts.Save(account);
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        Assert.Equal(300, (await GetPass(player)).fieldBonusCount);
        await player.Post<SeasonPassTakeComplateRewardResponse>("/seasonpass/takeComplateReward");
        var pass = await GetPass(player);
        Assert.Equal((2, true, 0), (pass.seasonId, pass.buyPass, pass.fieldBonusCount));
    }

    [Fact]
    public async Task Who_never_settles_a_season_gets_everything_by_letter_when_the_next_one_is_over()
    {
        const GameDefine.GachaRewardEntryItemType Coins = GameDefine.GachaRewardEntryItemType.Coin;
        var player = await Player.Enter(_stand, "sleeper");
        await FillTrack(player);
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        // Twelve hits fill one gauge of ten in the second season, which earns its first tier,
        // while the first season is still unsettled.
        await HitHomeRuns(player, 12);
        var before = await CountMailed(player, Coins);
        _stand.Try("{\"ClockShift\":\"56.00:00:00\"}");
        Assert.Equal(0, (await GetPass(player)).fieldBonusCount);
        // The first letters have run out by now. The bonus was earned with the pass, the second season's tier without.
        Assert.Equal((4 * (200 + 300 + 800), 500 + 200), (before, await CountMailed(player, Coins)));
    }

    [Fact]
    public async Task A_pass_outlasts_a_clock_that_ran_ahead_also_when_its_bonus_was_taken()
    {
        var player = await Player.Enter(_stand, "collector of bonuses");
        await FillTrack(player);
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        await player.Post<SeasonPassTakeComplateRewardResponse>("/seasonpass/takeComplateReward");
        _stand.Try("{}");
        var pass = await GetPass(player);
        // Taking the bonus used up the extra gauge, so 290 became 280. The 28 tiers and the pass
        // must survive the clock going back to the first season.
        Assert.Equal((true, 28, 280), (pass.buyPass, pass.notPassRewardedTier, pass.fieldBonusCount));
    }

    [Fact]
    public async Task A_pass_bought_while_the_clock_ran_ahead_holds_at_once_and_when_its_season_comes()
    {
        var player = await Player.Enter(_stand, "night owl");
        _stand.Try("{\"ClockShift\":\"28.00:00:00\"}");
        await player.Post<object>("/dev/redeemPassTicket");
        // Day 0 is earlier than the moment of purchase, day 28 is the season it was bought in, and
        // by day 56 that season is over.
        foreach (var (days, isBought) in ((int, bool)[])[(0, true), (28, true), (56, false)])
        {
            _stand.Try($"{{\"ClockShift\":\"{days}.00:00:00\"}}");
            Assert.Equal(isBought, (await GetPass(player)).buyPass);
        }
    }

    [Fact]
    public async Task Daily_cards_that_the_game_was_not_told_of_are_not_sold()
    {
        var player = await Player.Enter(_stand, "nightowl");
        await player.Post<UpdateShopResult>("/shop/update");

        // Moves to the next day and fixes its cards: slot 1 offers card 2001 and slot 2 holds 0,
        // which is answered as SOLD_OUT. Until `/shop/update` has told the player about the new
        // day, all three card calls answer NEW_DAY.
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
        // Being listed doesn't mean being purchasable: the deal appears among the packages, yet
        // `/purchase/begin` refuses it until the popup is clicked.
        Assert.Equal((true, false), await Shown(player, Secret));
        Assert.Equal("NOT_ON_SALE", await player.Refused("/purchase/begin", request));

        await player.Post<object>("/shop/popupClick", new { PopupIdx = SecretPopup });
        // Begun while the deal is on sale but reported only at the end of the test, after the sale
        // has closed.
        var payment = Pay(deal, await Begin(player, deal));
        // One day and one second is just past the end of the sale. The later shift of eight days
        // always falls in a different calendar week, where the deal is listed again with no timer
        // running.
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
            // Next year's date keeps the shift positive whenever the test runs. Only whole days
            // are used, so the clock usually lands within the day before: 9 May for the first case
            // and 19 May for the second.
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

        // For these two products the cash columns carry references instead of amounts:
        // `ChargeCashAmount` is the chest to buy and `BonusCashAmount` the featured card it must
        // contain.
        foreach (var pickUp in new[] { Product(24), Product(26) })
        {
            var chest = await player.Post<BuyChestResponse>(
                "/shop/buyChest", new { ShopChestItemDataId = pickUp.ChargeCashAmount });
            var legendary = Assert.Single(Cards(chest.reward!, rarity: 4));
            Assert.Equal((pickUp.BonusCashAmount, 1), (legendary.BaseDataId, legendary.QuantityOrAmount));
        }
    }

    /// <summary>
    /// `Single` throws unless exactly one product counts as a season pass, so adding a second one
    /// to the table breaks the tests that use this.
    /// </summary>
    private ShopCashPurchasableItemData Pass =>
        Rows.LoadShopCashPurchasableItemDatas()!.Single(static row => PurchasableItemInfo.isSeasonPass(row.StoreProductId));

    /// <summary>Buys the pass and fills one gauge more than there are tiers.</summary>
    private async Task FillTrack(Player player)
    {
        await player.Post<object>("/dev/redeemFreeCash");
        await player.Post<object>("/dev/redeemPassTicket");
        // Tiers are finished in ascending order from 1, and their number comes from the reward
        // table. The ten hits after the loop fill the extra gauge that the season bonus needs.
        for (var tier = 1; tier <= _stand.Desk.Tables.Own<NotPassRewardDataDto>().Length; tier++)
        {
            await player.Post<SeasonPassFinishTierResponse>("/seasonpass/finishTier", new { Tier = tier });
        }

        await HitHomeRuns(player, 10);
    }

    /// <summary>
    /// Starts one match and reports the hits one by one under its room name. Each adds one point to
    /// the pass progress.
    /// </summary>
    private static async Task HitHomeRuns(Player player, int count)
    {
        var roomName = (await player.StartMatch(1)).Room;
        for (var hit = 0; hit < count; hit++)
        {
            var report = new { roomName, FieldBonusUpdateItems = new[] { new { fieldBonusBaseDataId = 1 } } };
            await player.Post<MissionUpdateResult>("/mission/update", report);
        }
    }

    private static async Task<UserSeasonPassDto> GetPass(Player player) =>
        (await player.Get<SeasonPassGetResponse>("/seasonpass/get")).Result!.UserSeasonPassDto!;

    /// <summary>How much of something letters from the old season hold.</summary>
    private static async Task<int> CountMailed(Player player, GameDefine.GachaRewardEntryItemType kind) =>
        (await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries!
            .Where(static mail => mail.Subject.Contains("locker", StringComparison.Ordinal))
            .Select(static mail => JsonHelper.DeserializeObject<GachaRewardEntry>(mail.RewardJson)!)
            .Where(gift => gift.ItemType == (int)kind).Sum(Copies);

    /// <summary>
    /// Works as a method group for `Sum`, both for mailed gifts and for cards in a chest.
    /// </summary>
    private static int Copies(GachaRewardEntry entry) => entry.QuantityOrAmount;

    /// <summary>
    /// Reads both lists from a single `/shop/update` answer. The call also tells the player about
    /// the day's cards, so it isn't a pure read.
    /// </summary>
    private static async Task<(bool IsListed, bool HasBanner)> Shown(Player player, int package)
    {
        var shop = await player.Post<UpdateShopResult>("/shop/update");
        return (shop.PackageItems!.Any(one => one.shopPurchasableItemBaseDataId == package),
            shop.shopPackageBanner!.Any(one => one.PackageBaseRefid == package));
    }

    private ShopCashPurchasableItemData Product(int index) =>
        Rows.LoadShopCashPurchasableItemDatas()!.Single(row => row.Idx == index);

    /// <summary>
    /// The item type is tested first, so `BaseDataId` is looked up as a player only for card
    /// entries. An id without a player row yields null, which equals no rarity, and is left out.
    /// </summary>
    private IEnumerable<GachaRewardEntry> Cards(GachaRewardEntry[] chest, int rarity) => chest.Where(entry =>
        entry.ItemType == (int)GameDefine.GachaRewardEntryItemType.Card
            && Rows.LoadPlayerData(entry.BaseDataId)?.Rarity == rarity);

    /// <summary>
    /// The returned id ties the later payment report to this purchase.
    /// </summary>
    private static async Task<long> Begin(Player player, ShopCashPurchasableItemData product)
    {
        var request = new { ProductID = product.StoreProductId, ShopCashPurchasableItemDataId = product.Idx };
        return (await player.Post<PurchaseBeginResponse>("/purchase/begin", request)).Result!.PurchaseId;
    }

    /// <summary>What the game reports when the store was paid.</summary>
    private static PurchaseEndRequset Pay(ShopCashPurchasableItemData product, long purchase)
    {
        // Every call makes a new order, so a test that repeats a payment must reuse the returned
        // request. The same id goes into the receipt and `OrderId`, and the receipt must be
        // complete before it is signed, because the token is computed from its exact text.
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
