namespace LateInnings.Services;

/// <summary>
/// Goods as packages and the season's pass name them. They differ from other rewards in their tickets, which are two kinds
/// of goods and name their type only here and there.
/// </summary>
internal static class Goods
{
    public static void Give(Grant grant, int type, int row, int amount) => grant.Give(Read(type, row, amount));

    /// <summary>The goods as all other rewards are named.</summary>
    public static GachaRewardEntry Read(int type, int row, int amount) => (GameDefine.PurchasedItemType)type switch
    {
        GameDefine.PurchasedItemType.EventGameTicket =>
            Name(GameDefine.GachaRewardEntryItemType.UserTicket, row > 0 ? row : (int)EventTicketTypes.EventGameTicket, amount),
        GameDefine.PurchasedItemType.EventGamePremiumTicket =>
            Name(GameDefine.GachaRewardEntryItemType.UserTicket, (int)EventTicketTypes.EventGamePremiumTicket, amount),
        _ => Name((GameDefine.GachaRewardEntryItemType)type, row, amount),
    };

    private static GachaRewardEntry Name(GameDefine.GachaRewardEntryItemType type, int row, int amount) =>
        new() { ItemType = (int)type, BaseDataId = row, QuantityOrAmount = amount };
}
