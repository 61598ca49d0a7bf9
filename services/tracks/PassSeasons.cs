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
}

/// <summary>
/// The seasons of the pass, four weeks each, counted from the first start of these services. Their themes return after the
/// last. Who filled the gauge beyond the last tier stays in his old season until he took what that is worth.
/// </summary>
public sealed class PassSeasons(Store store)
{
    private readonly Dictionary<int, PassSeason> _seasons = [];

    /// <summary>The running season. Before the first start, when the clock was ahead then, it is the first one.</summary>
    public PassSeason At(DateTime now) => Get(Math.Max(1, 1 + (int)((now - FirstStart(now)) / PassSeason.Length)), now);

    /// <summary>
    /// The season in which the player is, after moving him into the running one if nothing holds him back. What he left on the
    /// old track comes by letter.
    /// </summary>
    public PassSeason Of(Account account, DateTime now)
    {
        var running = At(now);
        account.Pass.ComeBackTo(running.Number);
        if (account.Pass.Season is > 0 and var last && last < running.Number)
        {
            Leftovers.Send(account, "Mail.Season", Get(last, now).TakeRest(account.Pass), now);
        }

        if (account.Pass.Season is var own && own < running.Number && (own == 0 || Get(own, now).Overflow(account.Pass) == 0))
        {
            account.Pass = new PassProgress
            {
                Season = running.Number,
                IsBought = account.Pass.OtherBought == running.Number,
                OtherBought = account.Pass.IsBought ? account.Pass.Season : account.Pass.OtherBought,
            };
        }

        return Get(account.Pass.Season, now);
    }

    /// <summary>How far the player is in his season, after the same move.</summary>
    public PassProgress ProgressOf(Account account, DateTime now)
    {
        Of(account, now);
        return account.Pass;
    }

    /// <summary>Gives the running season's pass. Who has yet to settle the last season gets it when he moves on.</summary>
    public void Buy(Account account, DateTime now)
    {
        if (ProgressOf(account, now).Season == At(now).Number)
        {
            account.Pass.IsBought = true;
        }
        else
        {
            account.Pass.OtherBought = At(now).Number;
        }
    }

    public bool HasBought(Account account, DateTime now)
    {
        var (pass, running) = (ProgressOf(account, now), At(now).Number);
        return pass.OtherBought == running || (pass.IsBought && pass.Season == running);
    }

    public UserSeasonPassDto Describe(Account account, DateTime now)
    {
        var season = Of(account, now);
        var pass = account.Pass;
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
        var (running, own) = (At(now), Of(account, now));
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
