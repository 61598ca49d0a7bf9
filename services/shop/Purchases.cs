/*
 * Takes a store payment from the first question to the delivery. Begin checks that the product may
 * be sold and notes a Purchase without an answer; End checks the store's receipt, delivers the
 * goods and keeps the answer in that Purchase. When End is called again for the same number, it
 * finds the answer and sends it with fresh totals instead of delivering twice. The account's
 * ShopBook holds the purchases, and the order records tie a store order to one of them. AddCount
 * stands apart and counts pick-ups.
 */
using Newtonsoft.Json;

namespace LateInnings.Services;

/// <summary>What is paid for with money, by way of the store. Each payment is honoured once, however often it is told.</summary>
internal static class Purchases
{
    private const string SeasonPass = "pnr_aos_season_pass_01";
    private const int KeptPurchases = 50;

    public static void Map(Routes routes)
    {
        routes.Post<PurchaseBeginRequest>("/purchase/begin", Begin);
        routes.Post<PurchaseEndRequset>("/purchase/end", End);
        routes.Post<PurchaseAddCountRequset>("/purchase/addPurchaseCount", AddCount);
    }

    private static PurchaseBeginResponse Begin(Visit visit, PurchaseBeginRequest request)
    {
        var product = Catalogue.FindProduct(visit, request.ShopCashPurchasableItemDataId);
        Visit.Expect(product.StoreProductId == request.ProductID, "NO_PRODUCT");
        Visit.Expect(!Catalogue.IsSoldOut(visit, product), "SOLD_OUT", "PopupBody.Refused.BoughtOut");
        Visit.Expect(Sales.IsOpen(visit, product), "NOT_ON_SALE", "PopupBody.Refused.OfferOver");
        Visit.Expect(
            product.StoreProductId != SeasonPass || !visit.Desk.Seasons.ProgressOf(visit.Account, visit.Now).IsBought,
            "HAS_PASS", "PopupBody.Refused.HasPass");
        var purchases = visit.Account.Shop.Purchases;
        // The number is what the game has to send to End. The season is noted now because the
        // payment may be completed after the next season has begun.
        purchases.Add(new Purchase
        {
            Id = visit.Account.NextNumber(),
            Product = product.Idx,
            Season = visit.Desk.Seasons.At(visit.Now).Number,
        });

        // What isn't delivered may still be paid: the game tells an old number if its first payment was declined.
        var delivered = purchases.FindAll(static purchase => purchase.Answer is not null);
        // Purchases stand in the order in which they began, so the first delivered one is the
        // oldest; with 51 delivered, it is dropped. The new purchase has no answer yet and so
        // stays last in the list.
        if (delivered.Count > KeptPurchases)
        {
            purchases.Remove(delivered[0]);
        }

        return new PurchaseBeginResponse { Result = new PurchaseBeginResult { PurchaseId = purchases[^1].Id } };
    }

    private static PurchaseEndResponse End(Visit visit, PurchaseEndRequset request)
    {
        var purchases = visit.Account.Shop.Purchases;
        var purchase = Visit.Expect(purchases.Find(purchase => purchase.Id == request.PurchaseId), "NO_PURCHASE");
        // An answer means that the goods were given. Limits and sale times aren't checked again
        // here, so a purchase that began in time is delivered even after its offer has ended, as
        // long as the product is in stock.
        if (purchase.Answer is null)
        {
            var product = Catalogue.FindProduct(visit, purchase.Product);
            var receipt = ReadReceipt(request);
            // Ties the receipt to this purchase and to the order in the request; a receipt for
            // another product is refused.
            Visit.Expect(receipt.productId == product.StoreProductId && receipt.orderId == request.OrderId, "WRONG_RECEIPT");
            // One order pays for one purchase: its number is looked up before it is stored, and
            // stored before the goods are given.
            Visit.Expect(visit.Records.Orders.Find(request.OrderId) is null, "ORDER_USED");
            visit.Records.Orders.Put(request.OrderId, new PaidOrder(visit.Account.Id, purchase.Id));
            purchase.Answer = Deliver(visit, product, purchase.Season);
        }

        return new PurchaseEndResponse { Result = Refresh(visit.Account, purchase.Answer) };
    }

    /// <summary>The same goods with the totals of now: a game may ask again much later.</summary>
    private static PurchaseEndResult Refresh(Account account, PurchaseEndResult answer)
    {
        // Works on the kept answer itself. Lists that are null stay null, so the answer still
        // names just what this purchase brought; chests and purchased items stay as they were
        // delivered.
        var team = account.Team;
        answer.User = Wallet.Describe(account);
        answer.CardItems = answer.CardItems?.Select(card => team.FindRow(card.CardDataIndex) ?? card).ToArray();
        Array.ForEach(answer.ConsumableItems ?? [], bat => bat.quantity = team.Bats[bat.baseDataId]);
        Array.ForEach(answer.BallItems ?? [], ball => ball.quantity = team.Balls[ball.baseDataId]);
        answer.UpdatedTickets = answer.UpdatedTickets is null ? null : Wallet.DescribeTickets(account);
        return answer;
    }

    private static StoreReceipt ReadReceipt(PurchaseEndRequset request)
    {
        // Checked on the text as it came, before anything in it is read.
        Visit.Expect(StoreReceipt.IsSigned(request.Receipt, request.OrderToken), "WRONG_SIGNATURE");
        try
        {
            return Visit.Expect(JsonHelper.DeserializeObject<StoreReceipt>(request.Receipt), "WRONG_RECEIPT");
        }
        catch (JsonException)
        {
            throw new Refusal("WRONG_RECEIPT");
        }
    }

    private static PurchaseEndResult Deliver(Visit visit, ShopCashPurchasableItemData product, int season)
    {
        visit.Account.Shop.Count(product.Idx);
        var grant = new Grant(visit);
        var answer = new PurchaseEndResult();
        // The order of the cases matters: products known by their store name come first, then gems
        // by their kind, and whatever is left is taken as a package.
        switch (product.StoreProductId)
        {
            case SeasonPass:
                answer.IsOfLastSeason = visit.Desk.Seasons.Buy(visit.Account, season, visit.Now);
                break;
            case UserTicketDto.NormalTicket:
                grant.Give(GameDefine.GachaRewardEntryItemType.UserTicket, (int)EventTicketTypes.EventGamePaidTicket, 1);
                break;
            case UserTicketDto.PremiumTicket:
                grant.Give(GameDefine.GachaRewardEntryItemType.UserTicket, (int)EventTicketTypes.EventGamePaidPremiumTicket, 1);
                break;
            case var _ when product.ChargeCashType == (short)GameDefine.ChargeCashType.Gem:
                var gems = product.ChargeCashAmount + product.BonusCashAmount;
                grant.GiveBought(Currency.Gems, gems);
                var gemKind = (int)GameDefine.PurchasedItemType.Gem;
                answer.PurchasedItems = [new PurchasedItemEntry { PurchasedItemType = gemKind, PurchasedItemParam1 = gems }];
                break;
            default:
                foreach (var item in Catalogue.ContentsOf(visit.Tables, product.ChargeCashAmount))
                {
                    // Coins and gems name only their amount.
                    var kind = (GameDefine.PurchasedItemType)item.ItemType;
                    // For other kinds ItemParam1 is the row and ItemParam2 the amount, so 12 and 3
                    // give three of row 12. For 500 coins, ItemParam1 is 500 and goes in as the
                    // amount, with row 0.
                    var isMoney = kind is GameDefine.PurchasedItemType.Coin or GameDefine.PurchasedItemType.Gem;
                    Goods.Give(grant, item.ItemType, isMoney ? 0 : item.ItemParam1, isMoney ? item.ItemParam1 : item.ItemParam2);
                }

                break;
        }

        answer.User = grant.User;
        answer.BagRewards = grant.Chests;
        answer.CardItems = grant.Cards;
        answer.ConsumableItems = grant.Bats;
        answer.BallItems = grant.Balls;
        answer.UpdatedTickets = grant.Tickets;
        return answer;
    }

    private static PurchaseAddCountResponse AddCount(Visit visit, PurchaseAddCountRequset request)
    {
        var product = Catalogue.FindProduct(visit, request.ShopCashPurchasableItemDataId);
        // A pick-up is bought as a chest through Counter, which doesn't count it. The game reports
        // it here, and it adds to the same counts as a store product.
        Visit.Expect(product.ChargeCashType == (short)GameDefine.ChargeCashType.Pickup, "NO_PICK_UP");
        visit.Account.Shop.Count(product.Idx);
        return new PurchaseAddCountResponse();
    }
}

/// <summary>A payment that was honoured, and for whom.</summary>
public sealed record PaidOrder(long Account, long Purchase);
