namespace LateInnings.Services;

/// <summary>
/// What a player had earned when his game broke off before he got it. The next login brings it: goods by letter, and the view
/// of an ad that he watched for nothing.
/// </summary>
internal static class Leftovers
{
    private static readonly TimeSpan s_lifetime = TimeSpan.FromDays(14);

    public static void Return(Account account, DateTime now)
    {
        foreach (var ad in account.Ads.Rewards)
        {
            if (ad.Chest > 0)
            {
                var chest = (int)GameDefine.GachaRewardEntryItemType.BagByBase;
                var gift = new GachaRewardEntry { ItemType = chest, BaseDataId = ad.Chest, QuantityOrAmount = 1 };
                Inbox.Send(account, "Mail.Chest", gift, now + s_lifetime);
            }

            if (ad.IsOwed)
            {
                account.Ads.Uncount(ad.Ad);
            }

            (ad.Chest, ad.IsOwed) = (0, false);
        }

        ReturnPrizes(account, now);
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
