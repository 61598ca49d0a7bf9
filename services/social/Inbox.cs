/*
 * Keeps the letters in the account's list and turns them into rewards. Welcome and Send put
 * letters in, Describe lists them, and Claim takes one out and hands its contents to a Grant.
 * Describe and Claim reach the list through Open, which first removes what has expired, so an
 * expired letter can be neither seen nor claimed.
 */
namespace LateInnings.Services;

/// <summary>Letters to players.</summary>
internal static class Inbox
{
    public static void Map(Routes routes)
    {
        routes.Get("/social/inbox", Describe);
        routes.Post<SocialClaimMailRewardRequest>("/social/claimMailReward", Claim);
    }

    /// <summary>Sends the letters that every new account finds.</summary>
    public static void Welcome(Account account, DateTime now)
    {
        // A letter without a lifetime gets no end, since adding null to a time gives null.
        foreach (var mail in GameTables.Read<Mail>("WelcomeMail"))
        {
            (mail.Id, mail.ExpiresAt) = (account.NextNumber(), now + mail.Lifetime);
            account.Mails.Add(mail);
        }
    }

    /// <summary>Lays a gift on top of the letters. Its text stands under the subject's key.</summary>
    public static void Send(Account account, string subject, GachaRewardEntry gift, DateTime until)
    {
        var mail = new Mail
        {
            Id = account.NextNumber(),
            Type = Mail.Gift,
            Subject = subject,
            Message = subject + ".Text",
            Reward = gift,
            ExpiresAt = until,
        };
        account.Mails.Insert(0, mail);
    }

    private static SocialInboxResponse Describe(Visit visit)
    {
        // Runs before the list is read, so that whatever it does to the letters is already in this
        // answer.
        Leftovers.ReturnChests(visit.Account, visit.Now);
        return new SocialInboxResponse
        {
            Result = new InboxListResult { inBoxEntries = [.. Open(visit).Select(mail => mail.Describe(visit))] },
        };
    }

    private static List<Mail> Open(Visit visit)
    {
        // A letter whose end is exactly now is gone. One without an end stays, because a
        // comparison with null is false.
        visit.Account.Mails.RemoveAll(mail => mail.ExpiresAt <= visit.Now);
        return visit.Account.Mails;
    }

    /// <summary>A letter may hold several chests of one kind, which are opened as one.</summary>
    private static GachaRewardResult? Join(GachaRewardResult[]? chests) => chests is not [var first, ..] ? null : new()
    {
        BaseDataId = first.BaseDataId,
        LeagueBonusPercent = first.LeagueBonusPercent,
        GachaRewardEntries =
        [
            .. chests.SelectMany(static chest => chest.GachaRewardEntries ?? [])
                .GroupBy(static entry => (entry.ItemType, entry.BaseDataId))
                .Select(static kind => new GachaRewardEntry
                {
                    ItemType = kind.Key.ItemType,
                    BaseDataId = kind.Key.BaseDataId,
                    QuantityOrAmount = kind.Sum(static entry => entry.QuantityOrAmount),
                }),
        ],
    };

    private static SocialClaimMailRewardResponse Claim(Visit visit, SocialClaimMailRewardRequest request)
    {
        var mail = Visit.Expect(Open(visit).Find(mail => mail.Id == request.InboxEntryId), "NO_MAIL");
        // A letter that still waits for its ad and one with nothing inside are refused alike, and
        // both stay in the inbox.
        var reward = Visit.Expect(mail.IsOpen ? mail.Reward : null, "NO_REWARD");
        // Taken out before the reward is given, so the same number finds nothing the next time.
        visit.Account.Mails.Remove(mail);
        var grant = new Grant(visit);
        grant.Give(reward);
        // Join adds up equal entries of the chests: 2 copies of a card in one and 3 in another are
        // shown as 5.
        return new SocialClaimMailRewardResponse
        {
            Result = new ClaimMailRewardResult
            {
                InboxEntry = mail.Describe(visit),
                BagReward = Join(grant.Chests),
                User = grant.User,
                CardItems = grant.Cards,
                ConsumableItems = grant.Bats,
                BallItems = grant.Balls,
            },
        };
    }
}
