/*
 * Serves the chests that matches bring: shows them, starts their wait and opens them. Unlock and
 * Claim look a chest up through Find, which goes through Shelf so that waits are capped before
 * they are read. Unlock sets the time a chest becomes ready; Claim clears its place and opens it
 * through a Grant, for gems if that time has not come. Drop and Add fill the shelf.
 */
namespace LateInnings.Services;

/// <summary>Opening the chests of matches.</summary>
internal static class MatchChests
{
    private const int BonusCards = 10;

    public static void Map(Routes routes)
    {
        routes.Get("/user/pvpChest", static visit => new UserPvpChestResult { chestSlot = Describe(visit) });
        routes.Post<PvpChestUnlockRequest>("/pvpChest/unlock", Unlock);
        routes.Post<PvpChestClaimRewardRequest>("/pvpChest/claimReward", Claim);
    }

    public static ChestSlotDto Describe(Visit visit) => Shelf(visit).Describe(visit.Rows, visit.Now);

    /// <summary>Puts a chest of the stadium into a free place; none when there is no such place.</summary>
    public static MatchChest? Drop(Visit visit, int stadium)
    {
        var kinds = visit.Rows.LoadGachaBagPvpDropRate(stadium) ?? [];
        // A draw by weight: with rates 70 and 30, a hit of 80 falls to 10 and then to -20, so the
        // second kind is drawn. Without rows, or with rates of 0 only, nothing gets below zero and
        // no chest comes.
        var hit = Random.Shared.Next(Math.Max(1, kinds.Sum(static kind => kind.DropRate)));
        return kinds.Find(kind => (hit -= kind.DropRate) < 0) is { } drawn ? Add(visit, drawn.BagIdx, stadium) : null;
    }

    public static MatchChest? Add(Visit visit, int kind, int stadium)
    {
        var chest = new MatchChest { Id = visit.Account.NextNumber(), Kind = kind, Stadium = stadium };
        return visit.Account.Chests.Add(chest) ? chest : null;
    }

    private static ChestShelf Shelf(Visit visit)
    {
        visit.Account.Chests.LimitWaits(visit.Rows, visit.Now);
        return visit.Account.Chests;
    }

    private static MatchChest Find(Visit visit, long id) =>
        Visit.Expect(Shelf(visit).All.FirstOrDefault(chest => chest.Id == id), "NO_CHEST");

    private static PvpChestUnlockResult Unlock(Visit visit, PvpChestUnlockRequest request)
    {
        var chest = Find(visit, request.chestItemId);
        // Chests that are ready no longer count, so one left on the shelf does not block the next.
        var atOnce = visit.Desk.Seasons.ProgressOf(visit.Account, visit.Now).IsBought ? 2 : 1;
        Visit.Expect(
            chest.ReadyAt is null && visit.Account.Chests.All.Count(other => other.IsUnlocking(visit.Now)) < atOnce,
            "ANOTHER_CHEST_UNLOCKS", "PopupBody.Refused.ChestBusy");
        chest.ReadyAt = visit.Now.AddSeconds(Visit.Expect(visit.Rows.LoadGachaBagBaseData(chest.Kind), "NO_CHEST").RewardTtlSecs);
        return new PvpChestUnlockResult { chestSlot = Describe(visit) };
    }

    private static PvpChestClaimRewardResponse Claim(Visit visit, PvpChestClaimRewardRequest request)
    {
        var chest = Find(visit, request.chestItemId);
        var grant = new Grant(visit);
        // A locked chest is not ready either, so it can be opened for gems without Unlock, at the
        // price of its full wait.
        if (!chest.IsReady(visit.Now))
        {
            Visit.Expect(request.openNow, "CHEST_NOT_READY");
            grant.Pay(Currency.Gems, chest.PriceNow(visit.Rows, visit.Now));
        }

        var shelf = visit.Account.Chests.Chests;
        // Cleared before Describe runs below, so that the answer shows the place as free.
        shelf[Array.IndexOf(shelf, chest)] = null;
        var contents = grant.Open(chest.Kind, chest.Stadium, moreCards: chest.HasBonus ? BonusCards : 0);
        return new PvpChestClaimRewardResponse
        {
            leagueBonuspercent = contents.LeagueBonusPercent,
            Reward = contents.GachaRewardEntries,
            cardItems = grant.Cards,
            consumableItems = grant.Bats,
            ballItems = grant.Balls,
            user = grant.User,
            chestSlot = Describe(visit),
        };
    }
}
