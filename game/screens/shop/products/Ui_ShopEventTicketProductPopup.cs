/*
 * Looks up prices of event tickets and starts their purchase through the store; the popup itself
 * offers the premium one. The static methods need no open popup, but they do rely on the shop
 * page, whose ticket list says what is on sale.
 */
namespace LateInnings;

/// <summary>The premium ticket of the event games. Their lobby buys both kinds of tickets through this class.</summary>
public class Ui_ShopEventTicketProductPopup : UIPopup
{
    public Label priceText = null!;
    public Node WiderrufsrechtObject = null!;

    public static void BuyEventNormalTicket() => Buy(UserTicketDto.NormalTicket);

    public static void BuyEventPremiumTicket() => Buy(UserTicketDto.PremiumTicket);

    public static string GetEventNormalTicketPrice() => PriceOf(UserTicketDto.NormalTicket);

    public static string GetEventPremiumTicketPrice() => PriceOf(UserTicketDto.PremiumTicket);

    public override void Open()
    {
        base.Open();
        WiderrufsrechtObject.IsOn = GameConfig.isKorean;
        priceText.Text = GetEventPremiumTicketPrice();
    }

    public void OnClickBuy() => BuyEventPremiumTicket();

    public void OnClickWiderrufsrecht() => Ui_WebViewPopup.OpenWithdrawalofSubscription();

    /// <summary>
    /// Prefers the price in the page's ticket list, then the one in the game's own table, and falls
    /// back to a fixed word if neither has the ticket.
    /// </summary>
    private static string PriceOf(string ticket) =>
        Ui_Shop.Page?.GetEventTicketPurchasableItemInfo(ticket)?.GetProductPrice()
        ?? MainManager.Database.LoadShopCashPurchasableItemDatas(ticket)?.ProductPrice ?? "Stop";

    private static void Buy(string ticket)
    {
        // Only a ticket in the page's list can be bought; a price from the table alone is not
        // enough, and the call then does nothing.
        if (Ui_Shop.Page?.GetEventTicketPurchasableItemInfo(ticket) is { } sale)
            MainManager.Network.InAppProcess(null, ticket, sale.GetItemDataIndex());
    }
}
