namespace LateInnings.Services;

/// <summary>One season of the pass, as the game is told about it.</summary>
public sealed record PassSeason(
    DateTime Start, DateTime End, PassBaseDataDto Theme, NotPassRewardDataDto[] FreeTiers, PassRewardDataDto[] PassTiers)
{
    public static readonly TimeSpan Length = TimeSpan.FromDays(28);

    public int Number => Theme.Season;

    /// <summary>Gauges that were filled beyond the last tier.</summary>
    public int Overflow(PassProgress pass) => Math.Max(0, FullGauges(pass) - FreeTiers.Length);

    public int FullGauges(PassProgress pass) => pass.Points / Theme.FieldbonusMaxCount;

    /// <summary>Without the pass a tier opens on its day.</summary>
    public bool IsOpen(PassProgress pass, int tier, DateTime now) =>
        pass.IsBought || now >= Start.AddDays(FreeTiers[tier - 1].OpenDate);

    /// <summary>Gems that finish a tier: who has the pass gets both rewards for them.</summary>
    public int PriceOf(PassProgress pass, int tier) =>
        pass.IsBought ? PassTiers[tier - 1].FinishCostValue : FreeTiers[tier - 1].FisnishCostValue;

    /// <summary>Takes everything that was earned and not collected: when the season is over, all days have come.</summary>
    public List<GachaRewardEntry> TakeRest(PassProgress pass)
    {
        var full = Math.Min(FullGauges(pass), FreeTiers.Length);
        var rest = FreeTiers.Take(full).Skip(pass.FreeTaken)
            .Select(static tier => Goods.Read(tier.FreeRewardType, tier.FreeRewardValue1, tier.FreeRewardValue2)).ToList();
        pass.FreeTaken = full;
        if (pass.IsBought)
        {
            rest.AddRange(PassTiers.Take(full).Skip(pass.PassTaken)
                .Select(static tier => Goods.Read(tier.PassRewardType, tier.PassRewardValue1, tier.PassRewardValue2)));
            pass.PassTaken = full;
        }

        return rest;
    }

    /// <summary>Takes what the gauges beyond the last tier are worth.</summary>
    public GachaRewardEntry TakeBonus(PassProgress pass)
    {
        var (type, row, value, most) = pass.IsBought
            ? (Theme.PBonusType, Theme.PBonusValue1, Theme.PBonusValue2, Theme.PMaxCount)
            : (Theme.NpBonusType, Theme.NpBonusValue1, Theme.NpBonusValue2, Theme.NpMaxCount);
        var bonus = Goods.Read(type, row, Math.Min(Overflow(pass) * value, most));
        pass.Points = FreeTiers.Length * Theme.FieldbonusMaxCount;
        return bonus;
    }
}

/// <summary>
/// The seasons of the pass, four weeks each, counted from the first start of these services. Their themes return after the
/// last. Who filled the gauge beyond the last tier is shown his old season until he took what that is worth; the new one counts
/// already.
/// </summary>
public sealed class PassSeasons(Store store)
{
    private readonly Dictionary<int, PassSeason> _seasons = [];

    /// <summary>The running season. Before the first start, when the clock was ahead then, it is the first one.</summary>
    public PassSeason At(DateTime now) => Get(Math.Max(1, 1 + (int)((now - FirstStart(now)) / PassSeason.Length)), now);

    /// <summary>
    /// How far the player is in the running season, after moving him into it. What he left on the old track comes by letter.
    /// </summary>
    public PassProgress ProgressOf(Account account, DateTime now)
    {
        var running = At(now).Number;
        account.Pass.ComeBackTo(running);
        if (account.LastPass is { } last && last.Season >= running)
        {
            account.Pass.Add(last);
            account.LastPass = null;
        }

        if (account.Pass.Season < running)
        {
            End(account, now);
            account.Pass = account.Pass.MoveTo(running);
        }

        return account.Pass;
    }

    /// <summary>The season that the player is shown, after the same move: the last one until he has taken its bonus.</summary>
    public (PassSeason Season, PassProgress Progress) Of(Account account, DateTime now)
    {
        var running = ProgressOf(account, now);
        var shown = WaitingOf(account, now) ?? running;
        return (Get(shown.Season, now), shown);
    }

    /// <summary>
    /// Gives the pass of the season in which its purchase began. When that is over, its rewards come by letter; who earned none
    /// there gets the running one.
    /// </summary>
    /// <returns>Whether it was the last season's.</returns>
    public bool Buy(Account account, int season, DateTime now)
    {
        var progress = ProgressOf(account, now);
        if (account.LastPass is not { IsBought: false } last || last.Season != season || Get(season, now).FullGauges(last) == 0)
        {
            progress.IsBought = true;
            return false;
        }

        last.IsBought = true;
        Leftovers.Send(account, "Mail.Season", Get(season, now).TakeRest(last), now);
        return true;
    }

    public UserSeasonPassDto Describe(Account account, DateTime now)
    {
        var (season, pass) = Of(account, now);
        var tier = Math.Min(season.FullGauges(pass), season.FreeTiers.Length);
        while (tier > 0 && !season.IsOpen(pass, tier, now))
        {
            tier--;
        }

        return new UserSeasonPassDto
        {
            seasonId = pass.Season,
            fieldBonusCount = pass.Points,
            notPassRewardedTier = pass.FreeTaken,
            passRewardedTier = pass.PassTaken,
            buyPass = pass.IsBought,
            rewardAbleTier = tier,
        };
    }

    public GetUserSeasonPassResult DescribeAll(Account account, DateTime now)
    {
        var (running, own) = (At(now), Of(account, now).Season);
        return new GetUserSeasonPassResult
        {
            UserSeasonPassDto = Describe(account, now),
            NowPassBaseDataDto = running.Theme,
            NowNotPassRewardDataDtos = running.FreeTiers,
            NowPassRewardDataDtos = running.PassTiers,
            UserSeasonPassBaseDataDto = own.Theme,
            UserNotPassRewardDataDtos = own.FreeTiers,
            UserPassRewardDataDtos = own.PassTiers,
        };
    }

    /// <summary>Puts the season aside that is over. A bonus that has waited for a whole one comes by letter, too.</summary>
    private void End(Account account, DateTime now)
    {
        if (account.Pass.Season == 0)
        {
            return;
        }

        var left = Get(account.Pass.Season, now).TakeRest(account.Pass);
        if (WaitingOf(account, now) is { } last)
        {
            left.Add(Get(last.Season, now).TakeBonus(last));
        }

        Leftovers.Send(account, "Mail.Season", left, now);
        account.LastPass = account.Pass;
    }

    /// <summary>The last season while its bonus waits to be collected.</summary>
    private PassProgress? WaitingOf(Account account, DateTime now) =>
        account.LastPass is { } last && Get(last.Season, now).Overflow(last) > 0 ? last : null;

    private DateTime FirstStart(DateTime now) => ServerState.Read(store, now).FirstStart.Date;

    private PassSeason Get(int number, DateTime now)
    {
        if (!_seasons.TryGetValue(number, out var season))
        {
            var end = FirstStart(now) + (number * PassSeason.Length);

            // The first may last longer, when the clock was ahead at the first start. Its tiers are all open then.
            var start = number == 1 && now < end - PassSeason.Length ? now.Date - PassSeason.Length : end - PassSeason.Length;
            _seasons.Add(number, season = Make(number, start, end));
        }

        return season;
    }

    /// <summary>Reads the rows anew, since each season writes its number into them.</summary>
    private PassSeason Make(int number, DateTime start, DateTime end)
    {
        var themes = GameTables.Read<PassBaseDataDto>();
        var season = new PassSeason(
            start, end, themes[(number - 1) % themes.Length],
            GameTables.Read<NotPassRewardDataDto>(), GameTables.Read<PassRewardDataDto>());
        (season.Theme.Season, season.Theme.ViewSeasonNum) = (number, number);
        season.Theme.PassStartDate = WireTime.Text(start);
        season.Theme.PassEndDate = WireTime.Text(season.End);
        Array.ForEach(season.FreeTiers, tier => tier.Season = number);
        Array.ForEach(season.PassTiers, tier => tier.Season = number);
        return season;
    }
}
