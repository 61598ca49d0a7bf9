namespace LateInnings.Services;

/// <summary>
/// What a player had earned when his game broke off or a season ended before he got it: goods come by letter, and the ticket of
/// an event game that never began comes back.
/// </summary>
internal static class Leftovers
{
    /// <summary>What linking an account is worth.</summary>
    public const int LinkGems = 50;

    private const string LinkMail = "Mail.Link";
    private static readonly TimeSpan s_lifetime = TimeSpan.FromDays(14);

    /// <summary>To be called when he logs in: nothing can be under way then.</summary>
    public static void Return(Account account, DateTime now)
    {
        account.Events.Entries.ForEach(game => game.GiveBack(account.Purse));
        ReturnPrizes(account, now);
        ReturnLinkReward(account, now);
    }

    /// <summary>Whoever is asked for the reward after all takes it out of the letter, if that is still there.</summary>
    public static bool TakeBackLinkReward(Account account) =>
        account.Mails.RemoveAll(static mail => mail.Subject == LinkMail) > 0;

    /// <summary>Sends what was left, one letter for each kind of thing.</summary>
    public static void Send(Account account, string subject, IEnumerable<GachaRewardEntry> things, DateTime now)
    {
        foreach (var kind in things.GroupBy(static thing => (thing.ItemType, thing.BaseDataId)))
        {
            var (type, row) = kind.Key;
            var amount = kind.Sum(static thing => thing.QuantityOrAmount);
            var gift = new GachaRewardEntry { ItemType = type, BaseDataId = row, QuantityOrAmount = amount };
            Inbox.Send(account, subject, gift, now + s_lifetime);
        }
    }

    /// <summary>Sends the chests of ads. A game fetches them at once, so one that is still here was not handed out.</summary>
    public static void ReturnChests(Account account, DateTime now)
    {
        foreach (var ad in account.Ads.Rewards.FindAll(static ad => ad.Chest > 0))
        {
            var kind = (int)GameDefine.GachaRewardEntryItemType.BagByBase;
            var chest = new GachaRewardEntry { ItemType = kind, BaseDataId = ad.Chest, QuantityOrAmount = 1 };
            ad.Chest = 0;
            Inbox.Send(account, "Mail.Chest", chest, now + s_lifetime);
        }
    }

    /// <summary>A login tells of a link before the game asks for its reward, and perhaps it never does.</summary>
    private static void ReturnLinkReward(Account account, DateTime now)
    {
        if (account.WasLinkRewarded || account.Providers.Length == 0)
        {
            return;
        }

        account.WasLinkRewarded = true;
        var gems = new GachaRewardEntry { ItemType = (int)GameDefine.GachaRewardEntryItemType.Gem, QuantityOrAmount = LinkGems };
        Inbox.Send(account, LinkMail, gems, now + s_lifetime);
    }

    /// <summary>Ends a card game that was left without collecting.</summary>
    public static void ReturnPrizes(Account account, DateTime now)
    {
        if (account.StrikeOut is { IsStruck: false, Prizes.Count: > 0 } run)
        {
            run.Prizes.ForEach(prize => Inbox.Send(account, "Mail.Prize", prize, now + s_lifetime));
            run.End();
        }
    }
}
