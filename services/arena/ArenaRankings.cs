namespace LateInnings.Services;

/// <summary>Who stands where in a season of the arena.</summary>
internal static class ArenaRankings
{
    /// <summary>Invented players who have come far enough.</summary>
    public const int People = 2208;

    // They stand in groups that change their order from season to season.
    private const int Group = 8, BestScore = 750, Step = 5;

    // Their share of the season's points from its first minute on: nobody leads by a single match.
    private const double HeadStart = 0.05;

    public static Ranking Make(Visit visit, int season)
    {
        var running = ArenaSeason.At(visit.Now);
        var progress = season == running.Number
            ? HeadStart + ((1 - HeadStart) * ((visit.Now - running.Week.Start) / Week.Length))
            : 1;
        return new Ranking(
            (People, place => ScoreAt(place, progress)),
            from player in visit.Players
            let points = player.PointsOf(season)
            where points is not null
            select (player, points.Value));
    }

    /// <summary>The invented player at a place of the season.</summary>
    public static Person At(Visit visit, int place, int season) =>
        visit.Desk.People.At(place - (place % Group) + ((place + season) % Group));

    public static UltimateArenaRankInfo Describe(Visit visit, Ranking ranking, int season)
    {
        var rank = ranking.RankOf(visit.Account);
        return new UltimateArenaRankInfo
        {
            userId = visit.Account.Id,
            score = Standing.Of(visit.Account).PointsOf(season) ?? 0,
            rank = rank,
            rewardIdx = RowOf(visit, rank, ranking.Count)?.Idx ?? 0,
            userCount = ranking.Count,
        };
    }

    public static UltimateArenaRankingData? RowOf(Visit visit, int rank, int players) =>
        rank > 0 ? visit.Rows.LoadUltimateArenaRankingData()?.FirstOrDefault(row => row.Covers(rank, players)) : null;

    public static UltimateArenaRankingEntry[] DescribePage(Visit visit, Ranking ranking, int page, int season) =>
    [
        .. from row in ranking.Page(page)
           let player = visit.Desk.Find(row.Player?.Id ?? At(visit, row.Place, season).Id)
           select new UltimateArenaRankingEntry
           {
               userId = player.Id,
               rank = row.Rank,
               score = row.Score,
               userProfileBaseDto = player.Profile.Describe(player.Id),
               ClanBadge = player.Clan?.DescribeBadge(),
           },
    ];

    /// <summary>Points grow through the week, more for those in front.</summary>
    private static int ScoreAt(int place, double progress)
    {
        var strength = (People - place) / (double)People;
        return (int)(BestScore * strength * strength * progress) / Step * Step;
    }
}
