/*
 * Answers two calls about the visiting account. One gathers its profile, purse, progress, clan
 * badge and season passes into a single record; the other marks the tutorial as done and may add a
 * chest. Map ties both handlers to their paths, and both take the account from the visit they are
 * given.
 */
namespace LateInnings.Services;

/// <summary>Who the player is, and the end of his first steps.</summary>
internal static class MyInfo
{
    private const int TutorialBag = 6;

    public static void Map(Routes routes)
    {
        routes.Get("/user/myinfo", Describe);
        routes.Post("/user/completeTutorial", CompleteTutorial);
    }

    private static UserMyInfoResponse Describe(Visit visit)
    {
        var (account, purse) = (visit.Account, visit.Account.Purse);
        return new UserMyInfoResponse
        {
            userId = account.Id,
            userProfileBaseDto = account.Profile.Describe(account.Id),
            RemainProfileUpdateCount = account.Profile.FreeEdits,
            stadium = account.Progress.Stadium,
            paidCash = purse.PaidGems,
            freeCash = purse.FreeGems,
            gameMoney = purse.Coins,
            paidGameMoney = purse.PaidCoins,
            tutorialCompleted = account.IsTutorialDone,
            weeklyLeagueDivision = Division.Of(account, visit.Rows),
            UserTag = account.Profile.Tag,
            UserTrophyCount = account.Progress.Trophies,
            Status = account.Progress.StatusOn(visit.Now),
            ClanBadge = visit.Desk.Clans.FindOf(account)?.DescribeBadge(),
            SeasonPass = visit.Desk.Seasons.DescribeAll(account, visit.Now),
            success = true,
            erroCode = Routes.Success,
        };
    }

    /// <summary>The first time it brings a chest.</summary>
    private static UserCompleteTutorialResponse CompleteTutorial(Visit visit)
    {
        // The flag has to be read before the next line sets it, or chest would be null for
        // everybody. On a repeated call no second chest is added: chestItem is null, while
        // chestSlot still describes the slots.
        var chest = visit.Account.IsTutorialDone ? null : MatchChests.Add(visit, TutorialBag, stadium: 1);
        visit.Account.IsTutorialDone = true;
        return new UserCompleteTutorialResponse
        {
            chestSlot = MatchChests.Describe(visit),
            chestItem = chest?.Describe(visit.Rows, visit.Now),
        };
    }
}
