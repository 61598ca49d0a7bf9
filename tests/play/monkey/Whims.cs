using LateInnings.Services;

namespace LateInnings.Play;

/// <summary>What the services do only on rare days. A monkey meets it far more often.</summary>
internal sealed class Whims(Trials trials, Random luck)
{
    private const int Offers = 18, Maintenance = 1, RefundWarning = 1;

    private static readonly int[] s_bots = [0, 2, 3, 4], s_dailyCards = [0, 5, 40, 90, 2001, 2012, 2024];

    public void Change()
    {
        trials.Offer = luck.OneIn(4) ? luck.Next(Offers + 1) : null;
        trials.Bot = luck.OneIn(2) ? luck.Pick(s_bots) : null;
        trials.Keywords = luck.OneIn(2) ? [luck.Next(4, 12), luck.Next(12, 19)] : null;
        trials.DailyCards = luck.OneIn(3) ? luck.GetItems(s_dailyCards, 3) : [];
        trials.ServiceCode = luck.OneIn(60) ? Maintenance : 0;
        trials.AccountStatus = luck.OneIn(30) ? RefundWarning : 0;
        trials.Settings = luck.OneIn(30) ? new() { ["Equip_Return_Time"] = $"{Clock.Utc.AddMinutes(luck.Next(-5, 5)):s}" } : null;
    }

    /// <summary>Takes back what would keep a player from his lobby.</summary>
    public void Calm() => (trials.ServiceCode, trials.AccountStatus, trials.Offer) = (0, 0, null);
}
