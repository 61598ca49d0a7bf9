namespace LateInnings.Services;

/// <summary>
/// Goods as packages and the season's pass name them. They differ from other rewards in their tickets, which are two kinds
/// of goods and name their type only here and there.
/// </summary>
internal static class Goods
{
    public static void Give(Grant grant, int type, int row, int amount)
    {
        switch ((GameDefine.PurchasedItemType)type)
        {
            case GameDefine.PurchasedItemType.EventGameTicket:
                GiveTickets(grant, row > 0 ? row : (int)EventTicketTypes.EventGameTicket, amount);
                break;
            case GameDefine.PurchasedItemType.EventGamePremiumTicket:
                GiveTickets(grant, (int)EventTicketTypes.EventGamePremiumTicket, amount);
                break;
            default:
                grant.Give((GameDefine.GachaRewardEntryItemType)type, row, amount);
                break;
        }
    }

    private static void GiveTickets(Grant grant, int type, int amount) =>
        grant.Give(GameDefine.GachaRewardEntryItemType.UserTicket, type, amount);
}
