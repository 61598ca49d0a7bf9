/*
 * Gives static entry points for two kinds of ticket: the purchases have empty bodies, the prices
 * are constant text.
 */
namespace LateInnings;

/// <summary>Tickets for event games.</summary>
public class Ui_ShopEventTicketProductPopup : UIPopup
{
    public static void BuyEventNormalTicket() { }

    public static void BuyEventPremiumTicket() { }

    public static string GetEventNormalTicketPrice() => "";

    public static string GetEventPremiumTicketPrice() => "";
}
