/*
 * Runs the weekly arena on the account's ArenaEntry, which holds the season, its points and the
 * matches left. Whatever changes the entry gets it through Enter, which first brings day and
 * season up to date. Around a match, CheckEntry tests for admission, UsePlay takes one match off
 * and Count books the result. A season that has passed stays in the entry until GetInfo hands it
 * to Settle, and CheckEntry refuses until then, so the information route must be asked before a
 * new week can be played.
 */
namespace LateInnings.Services;

/// <summary>The survival arena: a week of matches for points, with a ranking and rewards.</summary>
internal static class Arena
{
    /// <summary>
    /// Stands for the arena wherever a stadium number is passed: Bots compares with it to choose
    /// the match type and the kind of opponent.
    /// </summary>
    public const int Stadium = 101;

    /// <summary>
    /// Compared with the stadium reached in Progress: 4 gets in, 3 is answered with STADIUM_CLOSED.
    /// </summary>
    private const int OpensAt = 4;

    public static void Map(Routes routes)
    {
        routes.Post("/user/ultimateArenaInfo", static visit =>
            Answer<UltimateArenaInformationResponse, UltimateArenaInformationResult>(GetInfo(visit)));
        routes.Post<UltimateArenaPlayRewardRequest>("/user/takeUltimateArenaPlayReward", static (visit, request) =>
            Answer<UltimateArenaPlayRewardResponse, UltimateArenaPlayRewardResult>(TakeReward(visit, request.count)));
        routes.Post("/user/chargeUltimateArenaPlayCount", static visit =>
            Answer<UltimateArenaPlayCountResponse, UltimateArenaPlayCountResult>(BuyPlays(visit)));
        routes.Post<UltimateArenaRankingRequest>("/ranking/ultimateArena", static (visit, request) =>
            Answer<UltimateArenaRankingResponse, UltimateArenaRankingResult>(GetRanking(visit, request.page)));
    }

    /// <summary>The player's matches as they count now: the season's and the day's.</summary>
    public static ArenaEntry Enter(Visit visit)
    {
        var (entry, season) = (visit.Account.Arena, ArenaSeason.At(visit.Now));
        // Changes nothing twice on one date, so Enter can be called repeatedly within a request.
        // Without a base row the day still begins, but only with bought matches carried over.
        entry.BeginDay(visit.Now, visit.Rows.LoadUltimateArenaBaseData()?.ChargeCount ?? 0);
        if (entry.Season == 0)
        {
            // A newcomer joins the running season at once. Left at 0, he would look like somebody
            // whose season has ended, and GetInfo would settle it.
            entry.BeginSeason(season.Number);
        }

        // Moves only a season that is ahead of the clock. One that lies behind is kept, because
        // Settle still needs its number and its matches.
        entry.ComeBackTo(season.Number);
        return entry;
    }

    /// <summary>Lets in who has come far enough and has a match left, while the season is played.</summary>
    public static void CheckEntry(Visit visit)
    {
        Visit.Expect(visit.Account.Progress.Stadium >= OpensAt, "STADIUM_CLOSED");
        var (entry, season) = (Enter(visit), ArenaSeason.At(visit.Now));
        // The old season must be settled, and nobody starts in the week's last twenty minutes: if
        // the week ends at midnight, entry closes at 23:40.
        Visit.Expect(
            entry.Season >= season.Number && visit.Now < season.PlayEnds, "SEASON_ENDS", "This season is being settled.");
        Visit.Expect(entry.Plays > 0, "NO_PLAYS_LEFT");
    }

    /// <summary>Takes a match from those that are left. Somebody may have a seat in more rooms than that.</summary>
    public static void UsePlay(Visit visit)
    {
        var entry = Enter(visit);
        Visit.Expect(entry.Plays > 0, "NO_PLAYS_LEFT");
        // Bought matches aren't told apart here; BeginDay works that out later. With 5 of the day
        // and 2 bought earlier, playing 6 leaves 1, and Math.Min(1, 2) carries that one over.
        entry.Plays--;
    }

    /// <summary>Counts a finished match, unless its season was settled meanwhile.</summary>
    public static void Count(Visit visit, bool isWon, bool isDrawn)
    {
        var (entry, season) = (Enter(visit), ArenaSeason.At(visit.Now));
        // The lifetime totals grow even when the season takes no more results.
        entry.AllBattles++;
        entry.AllWins += isWon ? 1 : 0;
        entry.PlayedAt = visit.Now;
        // Measured against SettledAt, not PlayEnds: a match begun just in time has ten more
        // minutes to finish and still count.
        if (entry.Season >= season.Number && visit.Now < season.SettledAt)
        {
            var row = Visit.Expect(visit.Rows.LoadUltimateArenaBaseData(), "NO_ARENA");
            entry.Battles++;
            entry.Wins += isWon ? 1 : 0;
            // The draw is tested first, so isWon has no influence on the points of a drawn match.
            var points = isDrawn ? row.DrawPoints : isWon ? row.WinPoints : -row.LosePoints;
            // Points never fall below zero: with 3 points, a defeat that costs 5 leaves 0.
            entry.Points = Math.Max(0, entry.Points + points);
        }
    }

    /// <summary>
    /// TReply occurs only in the return type and can't be inferred, which is why the routes name
    /// both types.
    /// </summary>
    private static TReply Answer<TReply, TResult>(TResult result)
        where TReply : ArenaReply<TResult>, new() => new() { result = result, success = true, erroCode = Routes.Success };

    private static UltimateArenaInformationResult GetInfo(Visit visit)
    {
        var (entry, season) = (Enter(visit), ArenaSeason.At(visit.Now));
        // Settling must come before the answer is put together: Describe then shows the new season
        // with its counts at zero, while the old one is reported in seasonReward. It stays null
        // when there was nothing to settle.
        var last = entry.Season >= season.Number ? null : Settle(visit, entry, season);
        return new UltimateArenaInformationResult
        {
            userUltimateArenaDto = entry.Describe(visit.Account.Id),
            ultimateArenaRankInfo = ArenaRankings.Describe(visit, ArenaRankings.Make(visit, season.Number), season.Number),
            currentUltimateArenaSeason = season.Describe(visit.Now),
            seasonReward = last,
        };
    }

    /// <summary>Ends the season that the player was in, and begins the running one.</summary>
    private static UltimateArenaSeasonRewardResult Settle(Visit visit, ArenaEntry entry, ArenaSeason running)
    {
        // The old number is kept aside because BeginSeason overwrites it, and the ranking calls
        // below need it.
        var (last, profile, grant) = (entry.Season, visit.Account.Profile, new Grant(visit));
        var ranking = ArenaRankings.Make(visit, last);
        var rank = ranking.RankOf(visit.Account);
        var row = ArenaRankings.RowOf(visit, rank, ranking.Count);
        // Built before the profile changes, so that lastTier is the tier held until now and not
        // the one just earned.
        var answer = new UltimateArenaSeasonRewardResult
        {
            isRewarded = row is { RewardType: > 0 },
            lastTier = profile.Tier,
            lastUltimateArenaRankInfo = ArenaRankings.Describe(visit, ranking, last),
            lastUltimateArenaTopRanker = ArenaRankings.DescribePage(visit, ranking, 1, last)[0],
            ultimateArenaRankingData = row,
        };
        if (row is { RewardType: > 0 })
        {
            grant.Give((GameDefine.GachaRewardEntryItemType)row.RewardType, row.RewardValue, row.Amount);
            answer.claimRewardDto = DescribeGains(grant);
        }

        // Has to run before BeginSeason, which sets Battles to zero and clears Rewards; the query
        // reads both, and only while it is being enumerated.
        Leftovers.Send(visit.Account, "Mail.Season", RewardsLeft(visit.Rows, entry), visit.Now);
        entry.BestRank = Ranking.Better(entry.BestRank, rank);
        (profile.Tier, profile.TierEndsAt) = (row?.Idx ?? 0, running.Week.End);
        // Files the points under Past and moves the entry to the running season, so the next
        // GetInfo finds nothing to settle and pays nothing again.
        entry.BeginSeason(running.Number);
        return answer;
    }

    /// <summary>For numbers of matches that were reached and not collected.</summary>
    private static IEnumerable<GachaRewardEntry> RewardsLeft(DatabaseManager rows, ArenaEntry entry) =>
        from row in rows.LoadUltimateArenaPlayRewardData() ?? []
        where row.RewardType > 0 && row.PlayCount <= entry.Battles && !entry.Rewards.Contains(row.PlayCount)
        select new GachaRewardEntry { ItemType = row.RewardType, BaseDataId = row.RewardValue, QuantityOrAmount = row.Amount };

    /// <summary>The arena's screens add bats and balls to those there are.</summary>
    private static ClaimRewardDto DescribeGains(Grant grant) => new()
    {
        User = grant.User,
        Cards = grant.Cards,
        ConsumableItems = grant.BatGains,
        BallItems = grant.BallGains,
        UpdatedTikcets = grant.Tickets,
        GachaRewardResults = grant.Chests,
    };

    private static UltimateArenaPlayRewardResult TakeReward(Visit visit, int count)
    {
        var row = Visit.Expect(visit.Rows.LoadUltimateArenaPlayRewardDataByCount(count), "NO_REWARD");
        var entry = Enter(visit);
        // Checked before the set is touched, so a refused number isn't marked as taken. Lost and
        // drawn matches count as well: 10 needs ten battles, not ten wins.
        Visit.Expect(row.RewardType > 0 && entry.Battles >= count, "NOT_REACHED");
        // Add both tests and marks: it returns false if the number is already in the set.
        Visit.Expect(entry.Rewards.Add(count), "ALREADY_TAKEN");
        var grant = new Grant(visit);
        grant.Give((GameDefine.GachaRewardEntryItemType)row.RewardType, row.RewardValue, row.Amount);
        return new UltimateArenaPlayRewardResult { claimRewardDto = DescribeGains(grant) };
    }

    private static UltimateArenaPlayCountResult BuyPlays(Visit visit)
    {
        var entry = Enter(visit);
        // Since the count is empty, the offer's matches can simply be assigned below instead of
        // added.
        Visit.Expect(entry.Plays == 0, "PLAYS_LEFT");
        // Offers are numbered by the day's purchases: after two, the third is looked up, and where
        // no row exists buying ends. BeginDay starts again at the first.
        var offer = Visit.Expect(visit.Rows.LoadUltimateArenaChargeData(entry.Purchases + 1), "NO_OFFER");
        var grant = new Grant(visit);
        grant.Pay((Currency)offer.CashType, offer.Price);
        (entry.Plays, entry.Purchases) = (offer.ChargeCount, entry.Purchases + 1);
        return new UltimateArenaPlayCountResult { UserDto = grant.User, userUltimateArenaDto = entry.Describe(visit.Account.Id) };
    }

    private static UltimateArenaRankingResult GetRanking(Visit visit, int page)
    {
        // Reads the running season without Enter, so looking at the ranking neither begins a day
        // nor settles a season.
        var season = ArenaSeason.At(visit.Now).Number;
        var ranking = ArenaRankings.Make(visit, season);
        return new UltimateArenaRankingResult
        {
            ultimateArenaRankInfo = ArenaRankings.Describe(visit, ranking, season),
            rankingEntryList = ArenaRankings.DescribePage(visit, ranking, page, season),
        };
    }
}
