/*
 * Raises the level of a card or piece of gear for copies and coins, and turns all gear into gems
 * at once. Both handlers change the Team of the visit's account and book coins or gems through a
 * Grant, whose User goes into the answer. CostOf finds the price of a level for cards and gear
 * alike.
 */
namespace LateInnings.Services;

/// <summary>Better cards for copies and coins, and gems for gear that nobody needs any more.</summary>
internal static class Upgrades
{
    public static void Map(Routes routes)
    {
        routes.Post<CardLevelUpRequest>("/card/levelUp", LevelUp);
        routes.Post("/card/gearRefundAll", RefundGear);
    }

    private static CardLevelUpResult LevelUp(Visit visit, CardLevelUpRequest request)
    {
        var item = Visit.Expect(visit.Account.Team.FindRow(request.cardDataIndex), "NO_CARD");
        var (next, copies, coins) = CostOf(visit.Rows, item);
        // CostOf gives zeros when neither table has a row, so an item without a next level ends
        // here as well.
        Visit.Expect(next > item.level, "TOP_LEVEL");
        Visit.Expect(item.exp >= copies, "NOT_ENOUGH_CARDS", "PopupBody.Refused.TooFewCopies");
        var grant = new Grant(visit);
        grant.Pay(Currency.Coins, coins);
        // Copies beyond the price stay: 12 with a price of 10 leave 2 for the next level.
        item.exp -= copies;
        item.level = next;
        return new CardLevelUpResult { cardItem = item, user = grant.User };
    }

    private static (int Next, int Copies, int Coins) CostOf(DatabaseManager rows, CardItemDto item)
    {
        // The player table is asked first, the gear table only when it has no row for this item
        // and level.
        if (rows.LoadCardLevelBalance(item.CardDataIndex, item.level) is { } card)
        {
            return (card.LvupLevel, card.LvupExp, card.LvupGamemoney);
        }

        return rows.LoadGearLevelBalanceData(item.CardDataIndex, item.level) is { } gear
            ? (gear.LvupLevel, gear.LvupExp, gear.LvupGamemoney)
            : default;
    }

    private static GearRefundAllRespons RefundGear(Visit visit)
    {
        var team = visit.Account.Team;
        // Player cards have no gear row and fall out. The list is made at once, so the removals
        // below don't change it.
        var gear = team.Items.Select(item => (Item: item, Row: visit.Rows.LoadGearBaseData(item.CardDataIndex)))
            .Where(static piece => piece.Row is not null).ToList();
        Visit.Expect(gear.Count > 0, "NO_GEAR");
        var gems = gear.Sum(piece => visit.Rows.GetGearRefund(piece.Row!, piece.Item.level, piece.Item.exp));
        // Slots that held gear go entirely, in all presets; they aren't just emptied.
        team.Deck.RemoveAll(slot => gear.Exists(piece => piece.Item.cardItemId == slot.cardItemId));
        team.Items.RemoveAll(item => gear.Exists(piece => piece.Item == item));
        var grant = new Grant(visit);
        grant.Give(GameDefine.GachaRewardEntryItemType.Gem, 0, gems);
        return new GearRefundAllRespons { userDto = grant.User };
    }
}
