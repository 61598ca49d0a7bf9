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
                Send("Mail.Chest", new GachaRewardEntry { ItemType = chest, BaseDataId = ad.Chest, QuantityOrAmount = 1 });
            }

            if (ad.IsOwed)
            {
                account.Ads.Uncount(ad.Ad);
            }

            (ad.Chest, ad.IsOwed) = (0, false);
        }

        if (account.StrikeOut is { IsStruck: false, Prizes.Count: > 0 } run)
        {
            run.Prizes.ForEach(prize => Send("Mail.Prize", prize));
            run.End();
        }

        void Send(string subject, GachaRewardEntry gift) => Inbox.Send(account, subject, gift, now + s_lifetime);
    }
}
