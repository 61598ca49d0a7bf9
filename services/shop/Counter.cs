/*
 * Sells coins, chests, bats and balls for what the player already has in the wallet. Each handler
 * follows the same path: find the row on offer, refuse if there is none, open a Grant, pay, give
 * the goods, and answer with what the grant has gathered. Prices and quantities are read from the
 * rows, never from the request, which just names what is wanted.
 */
namespace LateInnings.Services;

/// <summary>What is bought with gems and coins.</summary>
internal static class Counter
{
    public static void Map(Routes routes)
    {
        routes.Post<ShopExchangeCoinRequest>("/shop/exchangeCoin", Exchange);
        routes.Post<ShopBuyChestRequest>("/shop/buyChest", BuyChest);
        routes.Post<ShopBuyConsumableItemRequest>("/shop/buyConsumableItem", BuyBundle);
        routes.Post<ShopBuyLuckyBatRequest>("/shop/buyShopLuckyDraw", DrawBat);
    }

    private static ExchangeCoinResult Exchange(Visit visit, ShopExchangeCoinRequest request)
    {
        var row = Visit.Expect(
            visit.Rows.LoadShopExchangeItemDatas()?.FirstOrDefault(row => row.Idx == request.shopExchangeItemDataId), "NO_OFFER");
        var grant = new Grant(visit);
        grant.Pay(Currency.Gems, row.ConsumePrimaryCashAmount);
        // The bonus comes on top of the base amount: 1000 coins with a bonus of 100 give 1100.
        grant.GiveBought(Currency.Coins, row.ChargeSecondaryCashAmount + row.BonusSecondaryCashAmount);
        return new ExchangeCoinResult { user = grant.User };
    }

    private static BuyChestResponse BuyChest(Visit visit, ShopBuyChestRequest request)
    {
        var offer = Visit.Expect(visit.Rows.LoadShopChestItemData(request.ShopChestItemDataId), "NO_OFFER");
        var grant = new Grant(visit);
        grant.Pay((Currency)offer.PriceType, offer.Price);
        // Two numbers of the same row: DataIdx says which chest is opened, while Idx is the sale
        // that a pick-up product refers to when it puts a card in the centre.
        var chest = grant.Open(offer.DataIdx, featured: Catalogue.FeaturedCard(visit.Rows, offer.Idx));
        return new BuyChestResponse
        {
            leagueBonusPercent = (byte)chest.LeagueBonusPercent,
            reward = chest.GachaRewardEntries,
            cardItems = grant.Cards ?? [],
            consumableItems = grant.Bats,
            ballItems = grant.Balls,
            user = grant.User,
        };
    }

    private static BuyConsumableItemResult BuyBundle(Visit visit, ShopBuyConsumableItemRequest request)
    {
        // Bats are searched first, then balls; a missing table counts as empty.
        var row = Visit.Expect(
            (visit.Rows.LoadShopConsumableBatItemDatas() ?? []).Concat(visit.Rows.LoadShopConsumableBallItemDatas() ?? [])
                .FirstOrDefault(row => row.Idx == request.consumableItemDataId && row.InStock == 1), "NO_OFFER");
        // Picks one of three sizes, each with its own quantity, currency and price. Another number
        // is refused here, before anything is paid.
        var (quantity, currency, price) = request.bundleType switch
        {
            1 => (row.P1BundleQuantity, row.P1PriceType, row.P1Price),
            2 => (row.P2BundleQuantity, row.P2PriceType, row.P2Price),
            3 => (row.P3BundleQuantity, row.P3PriceType, row.P3Price),
            _ => throw new Refusal("NO_BUNDLE"),
        };
        var grant = new Grant(visit);
        grant.Pay((Currency)currency, price);
        grant.Give((GameDefine.GachaRewardEntryItemType)row.ConsumableItemType, row.DataIdx, quantity);
        // Just the kind that was given has an entry; the field of the other kind stays null.
        return new BuyConsumableItemResult { user = grant.User, consumableItem = grant.Bats?[0], ballItem = grant.Balls?[0] };
    }

    private static BuyLuckyBatResult DrawBat(Visit visit, ShopBuyLuckyBatRequest request)
    {
        var draw = Visit.Expect(visit.Rows.LoadShopLuckyDrawBaseData(), "NO_OFFER");
        Visit.Expect(draw.Idx == request.ShopLuckyDrawDataId && draw.InStock == 1, "NO_OFFER");
        var grant = new Grant(visit);
        grant.Pay((Currency)draw.PriceType, draw.Price);
        var bats = (visit.Rows.LoadShopConsumableBatItemDatas() ?? []).Where(static row => row.InStock == 1).ToArray();
        // Each round draws anew from the bats in stock, so the same bat can come up more than
        // once.
        for (var i = 0; i < draw.BatCount; i++)
        {
            grant.Give(GameDefine.GachaRewardEntryItemType.Bat, bats[Random.Shared.Next(bats.Length)].DataIdx, 1);
        }

        return new BuyLuckyBatResult { user = grant.User, consumableItems = grant.Bats };
    }
}
