/*
 * Lets players in by the uid of their identity, links further identities, and lets an account be
 * given up and taken back. LogIn finds the account or has Newcomer make one, and answers with the
 * token by which Accounts finds it again. Leave only sets a date; the erasing is done by
 * EraseEnded at the next login of anybody. Whatever a client sends for keeping goes through Short,
 * which refuses long texts instead of cutting them.
 */
namespace LateInnings.Services;

/// <summary>Coming in, linking other identities, and leaving for good.</summary>
internal static class Logins
{
    private const int LongestCode = 32, LongestText = 1024, MostProviders = 8;
    private const int FreeChest = 1;
    private static readonly TimeSpan s_timeToReturn = TimeSpan.FromDays(7);

    /// <summary>
    /// Login and logout are open to callers without an account, so LogIn works with the Desk; the
    /// other handlers get a Visit that already has its account. Logout changes nothing: the token
    /// stays as it is.
    /// </summary>
    public static void Map(Routes routes)
    {
        routes.PostByAnybody<AuthLogInRequest>("/auth/login", LogIn);
        routes.PostByAnybody<object>("/auth/logout", static (_, _) => new AuthLogOutResult());
        routes.Post<AuthLinkRequest>("/auth/link", Link);
        routes.Post("/auth/leaveAccount", Leave);
        routes.Post("/auth/cancelLeaveAccount", Return);
        routes.Post<UpdatePushTokenRequest>("/auth/updatePushToken", UpdatePushToken);
    }

    /// <summary>A refused login is an ordinary answer: the game would send it again after any other.</summary>
    private static AuthLogInResult LogIn(Desk desk, AuthLogInRequest login)
    {
        // A missing record counts as a missing uid.
        if (string.IsNullOrEmpty(login.authUserRecord?.uid))
        {
            return new AuthLogInResult { errorCode = "NO_IDENTITY" };
        }

        // Comes before the search by identity: an account whose time is over must not be found
        // again, so its player starts anew.
        EraseEnded(desk);
        var accounts = desk.Records.Accounts;
        // Short also protects Newcomer, which stores the uid as it came: a longer one has thrown
        // before Enter is called.
        var account = accounts.FindByIdentity(Short(login.authUserRecord.uid)) ?? Newcomer.Enter(desk, login);
        (account.Country, account.Language) = (Short(login.Country, LongestCode), Short(login.Language, LongestCode));
        account.PushToken = Short(login.PushToken);
        // Identities that belong to another account are left out silently here, whereas Link
        // refuses the request. The array is complete before Accounts.Link removes the old keys.
        accounts.Link(account, [.. OwnProviders(accounts, account, login.authUserRecord.providerData)]);
        Leftovers.Return(account, desk.Clock.Now);
        accounts.Save(account);
        return Welcome(account);
    }

    /// <summary>Erases the accounts whose time to return is over, whoever logs in: their own players have no way back to them.</summary>
    private static void EraseEnded(Desk desk)
    {
        // Players who aren't leaving have no date, and a comparison with null is false, so they
        // stay. ToArray fixes the list first, because Accounts changes the dictionary behind
        // Standings when it saves or erases.
        var ended = desk.Records.Accounts.Standings.Where(player => player.LeavesAt <= desk.Clock.Now).ToArray();
        foreach (var account in ended.Select(player => desk.Records.Accounts.Find(player.Id)).OfType<Account>())
        {
            ClanOffice.Depart(desk, account);
            desk.Records.Erase(account);
        }
    }

    private static AuthLogInResult Welcome(Account account) =>
        new() { accessToken = account.Token, unregisteredAt = WireTime.Text(account.LeavesAt) };

    /// <summary>
    /// Passes identities that nobody has (owner 0) or that this account has already. For account
    /// 1001, owners 0, 1001 and 1002 give yes, yes and no. Only the first eight are looked at.
    /// </summary>
    private static IEnumerable<DvrnAuthProviderUserInfo> OwnProviders(
        Accounts accounts, Account account, DvrnAuthProviderUserInfo[]? providers) =>
        from provider in (providers ?? []).Take(MostProviders).Select(Short)
        let owner = accounts.FindByProvider(Accounts.KeyOf(provider))
        where owner == 0 || owner == account.Id
        select provider;

    /// <summary>An account is read and written at each of its calls: nothing in it may grow as its owner likes.</summary>
    private static string Short(string text, int longest = LongestText) =>
        text.Length <= longest ? text : throw new Refusal("TOO_LONG");

    private static DvrnAuthProviderUserInfo Short(DvrnAuthProviderUserInfo provider)
    {
        // Checks each text for its length alone; the provider itself is returned unchanged.
        Array.ForEach([provider.uid, provider.displayName, provider.photoUrl, provider.providerId], static text => Short(text));
        return provider;
    }

    private static AuthLinkResponse Link(Visit visit, AuthLinkRequest request)
    {
        var accounts = visit.Records.Accounts;
        DvrnAuthProviderUserInfo[] providers = [.. OwnProviders(accounts, visit.Account, request.providerData)];
        // Fewer identities left than were sent means that one belongs to somebody else, or that
        // there were more than eight: of nine, at most eight come back. A missing list counts as 0
        // and passes, which unlinks everything.
        Visit.Expect(providers.Length == (request.providerData?.Length ?? 0), "LINKED_TO_ANOTHER_ACCOUNT");
        accounts.Link(visit.Account, providers);
        var answer = new AuthLinkResponse { Result = new LinkProviderResult() };
        // The reward needs at least one identity. TakeBackLinkReward is asked only if the account
        // was rewarded before; for the first reward it isn't called.
        if (providers.Length > 0 && (!visit.Account.WasLinkRewarded || Leftovers.TakeBackLinkReward(visit.Account)))
        {
            visit.Account.WasLinkRewarded = answer.Result.LinkRewardClaimed = true;
            var grant = new Grant(visit);
            grant.Give(GameDefine.GachaRewardEntryItemType.Gem, 0, Leftovers.LinkGems);
            answer.Result.LinkReward = new FacebookLinkedRewardDto
            {
                UpdatedItems = new BagRewardDto { User = grant.User },
                RewardInfo = new GachaRewardResult { BaseDataId = FreeChest, GachaRewardEntries = grant.Entries },
            };
        }

        return answer;
    }

    private static LeaveAccountResponse Leave(Visit visit)
    {
        // The account still works until then, as FindByToken turns it away only once the date has
        // come. Another call starts the seven days again.
        visit.Account.LeavesAt = visit.Now + s_timeToReturn;
        return new LeaveAccountResponse { unregisteredAt = WireTime.Text(visit.Account.LeavesAt) };
    }

    private static AuthLogInResult Return(Visit visit)
    {
        visit.Account.LeavesAt = null;
        return Welcome(visit.Account);
    }

    private static UpdatePushTokenResponse UpdatePushToken(Visit visit, UpdatePushTokenRequest request)
    {
        visit.Account.PushToken = Short(request.PushToken);
        return new UpdatePushTokenResponse();
    }
}
