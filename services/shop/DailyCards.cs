/*
 * Draws the day's cards, sends them, sells them and gives away the free one, with its state in the
 * account's ShopBook. Today is the entry to that state: it draws again when the date has changed
 * and clears both sent marks. Send sets the mark for the offers, Catalogue sets the one for the
 * free card, and Buy, TakeFree and Reset refuse until the matching mark is set. A request made
 * from yesterday's screen therefore costs nothing.
 */
namespace LateInnings.Services;

/// <summary>Six cards on offer each day, and one for nothing.</summary>
internal static class DailyCards
{
    private const int ResetCost = 10, FreeCopies = 3;

    // Rarity, copies, and the price: coins for each stadium that is open, or gems.
    private static readonly (int Rarity, int Copies, Currency Currency, int Price)[] s_offers =
    [
        (1, 10, Currency.Coins, 200), (1, 10, Currency.Coins, 200), (1, 10, Currency.Coins, 200),
        (2, 3, Currency.Coins, 500), (2, 3, Currency.Coins, 500), (3, 1, Currency.Gems, 40),
    ];

    public static void Map(Routes routes)
    {
        routes.Post<ShopBuyDailyCardRequest>("/shop/buyDailyCard", Buy);
        routes.Post("/shop/TakeFreeDailyCard", TakeFree);
        routes.Post("/shop/resetDailyCard", Reset);
        // Entering sends the offers too, and so makes them ready to be bought. Nothing is paid,
        // though the answer has the form of a reset.
        routes.Get("/social/enter", static visit =>
            new ResetDailyCardByGemResponse { DailyCardItem = Send(visit), User = Wallet.Describe(visit.Account) });
    }

    /// <summary>The day's offers; a new day brings others.</summary>
    public static ShopBook Today(Visit visit)
    {
        var shop = visit.Account.Shop;
        if (shop.Day != visit.Now.Date)
        {
            shop.Day = visit.Now.Date;
            shop.SoldToday.Clear();
            // Drawn before the offers, because DrawOffers leaves this card out of its choice.
            shop.FreeCard = new UserFreeDailyCardItem { CardBaseDataId = Draw(visit, 1, []), Quantity = FreeCopies };
            shop.IsFreeCardSent = shop.AreCardsSent = false;
            DrawOffers(visit);
        }

        return shop;
    }

    /// <summary>Other offers for the rest of the day.</summary>
    public static DailyCardItemDto Renew(Visit visit)
    {
        Today(visit);
        DrawOffers(visit);
        return Send(visit);
    }

    /// <summary>The day's offers for an answer. From then on they can be bought.</summary>
    public static DailyCardItemDto Send(Visit visit)
    {
        var shop = Today(visit);
        // A trial can name other cards for the slots. A slot that already shows the named card is
        // left alone, so one that was sold keeps its amount of 0. A row of 0 leaves the slot with
        // nothing to buy.
        foreach (var (slot, row, offer) in shop.Cards.Zip(visit.Desk.Trials.Now.DailyCards, s_offers))
        {
            if (slot.cardIdx != row)
            {
                (slot.cardIdx, slot.amount) = (row, row > 0 ? offer.Copies : 0);
            }
        }

        shop.AreCardsSent = true;
        return new DailyCardItemDto { SlotList = shop.Cards, ResetCost = ResetCost };
    }

    private static void ExpectSent(bool isSent) =>
        Visit.Expect(isSent, "NEW_DAY", "A new day has brought new cards. Nothing was charged.");

    /// <summary>
    /// The list starts with the free card and grows with each draw, so no card comes twice. Coin
    /// prices are fixed at this moment: 500 at stadium 3 makes 1500, while 40 gems stay 40.
    /// </summary>
    private static void DrawOffers(Visit visit)
    {
        var shop = visit.Account.Shop;
        var drawn = new List<int> { shop.FreeCard.CardBaseDataId };
        shop.Cards =
        [
            .. s_offers.Select((offer, i) =>
            {
                drawn.Add(Draw(visit, offer.Rarity, drawn));
                return new DailyCardSlotDto
                {
                    slotIdx = i + 1,
                    cardIdx = drawn[^1],
                    priceType = (int)offer.Currency,
                    price = offer.Price * (offer.Currency == Currency.Coins ? visit.Account.Progress.Stadium : 1),
                    amount = offer.Copies,
                };
            }),
        ];
    }

    /// <summary>
    /// Picks evenly among the cards known at the player's stadium that have this rarity and aren't
    /// drawn yet. At least one must remain: the free card and three offers take four different
    /// cards of rarity 1.
    /// </summary>
    private static int Draw(Visit visit, int rarity, List<int> drawn)
    {
        var known = Cards.KnownAt(visit.Rows, visit.Account.Progress.Stadium)
            .Where(card => card.Rarity == rarity && !drawn.Contains(card.Idx)).ToArray();
        return known[Random.Shared.Next(known.Length)].Idx;
    }

    private static BuyDailyCardResult Buy(Visit visit, ShopBuyDailyCardRequest request)
    {
        // Comes first, so that on a new day the mark checked below is already cleared and the slot
        // is one of today's.
        var shop = Today(visit);
        var slot = Visit.Expect(Array.Find(shop.Cards, slot => slot.slotIdx == request.SlotIdx), "NO_OFFER");
        ExpectSent(shop.AreCardsSent);
        Visit.Expect(slot.amount > 0, "SOLD_OUT", "PopupBody.Refused.BoughtToday");
        var grant = new Grant(visit);
        grant.Pay((Currency)slot.priceType, slot.price);
        grant.Give(GameDefine.GachaRewardEntryItemType.Card, slot.cardIdx, slot.amount);
        // An amount of 0 is what marks the slot as bought. It has to be set before Send puts the
        // slots into the answer.
        slot.amount = 0;
        return new BuyDailyCardResult { user = grant.User, cardItem = grant.Cards![0], DailyCard = Send(visit) };
    }

    private static FreeDailyCardResult TakeFree(Visit visit)
    {
        ExpectSent(Today(visit).IsFreeCardSent);
        var card = visit.Account.Shop.FreeCard;
        Visit.Expect(card.Quantity > 0, "ALREADY_TAKEN");
        var grant = new Grant(visit);
        grant.Give(GameDefine.GachaRewardEntryItemType.Card, card.CardBaseDataId, card.Quantity);
        card.Quantity = 0;
        return new FreeDailyCardResult { cardItem = grant.Cards![0] };
    }

    private static ResetDailyCardByGemResponse Reset(Visit visit)
    {
        ExpectSent(Today(visit).AreCardsSent);
        var grant = new Grant(visit);
        grant.Pay(Currency.Gems, ResetCost);
        return new ResetDailyCardByGemResponse { DailyCardItem = Renew(visit), User = grant.User };
    }
}
