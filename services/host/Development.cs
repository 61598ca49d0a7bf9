/*
 * Adds calls under /dev that change the visiting account at once: chests, gems, the season pass,
 * missions. Each path is paired with a small action, and the local Post wraps that action in a
 * shared check and a shared answer.
 */
using Microsoft.AspNetCore.Http;

namespace LateInnings.Services;

/// <summary>Gifts for those who try things out. They are only there while somebody does.</summary>
internal static class Development
{
    private const int Gems = 10_000;

    public static void Map(Routes routes)
    {
        Post("/dev/addPvpChest", static visit => MatchChests.Drop(visit, visit.Account.Progress.Stadium));
        Post("/dev/redeemFreeCash", static visit => new Grant(visit).Give(GameDefine.GachaRewardEntryItemType.Gem, 0, Gems));
        Post("/dev/redeemPassTicket", static visit => visit.Desk.Seasons.ProgressOf(visit.Account, visit.Now).IsBought = true);
        Post("/dev/revokePassTicket", static visit => visit.Desk.Seasons.ProgressOf(visit.Account, visit.Now).IsBought = false);
        Post("/dev/resetFieldBonusThisSeason", static visit =>
            (visit.Account.Pass, visit.Account.LastPass) = (new PassProgress(), null));
        Post("/dev/finishMissions", Missions.FinishAll);

        void Post(string path, Action<Visit> change) => routes.Post(path, visit =>
        {
            // The paths are mapped in any case, and the trial file is looked for at each call, so
            // they open and close while the services run. A refusal comes before the change, so it
            // leaves the account as it was.
            if (!visit.Desk.Trials.IsThere)
            {
                throw new Refusal("NOT_FOUND", status: StatusCodes.Status404NotFound);
            }

            change(visit);
            return new UserPvpChestResult { chestSlot = MatchChests.Describe(visit) };
        });
    }
}
