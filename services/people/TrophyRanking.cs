/*
 * Answers a request for one page of the ranking, in which real players stand among the invented
 * ones. Get builds a Ranking anew for each request, takes the player's own rank from it, keeps his
 * best one in his progress, and lets Describe turn each row of the page into an entry.
 */
namespace LateInnings.Services;

/// <summary>The ranking of all players, by the matches they ever won.</summary>
internal static class TrophyRanking
{
    public static void Map(Routes routes) => routes.Post<GetGlobalRankingRequest>("/ranking/trophy", Get);

    private static GetGlobalRankingResponse Get(Visit visit, GetGlobalRankingRequest request)
    {
        // Ranking searches by halves, so scores must not rise with the place: place 0 has 7400
        // trophies and 370 + 1825 = 2195 wins, later ones no more. Real players without a win are
        // left out, which gives them rank 0.
        var ranking = new Ranking(
            (People.Count, static place => Person.WinsAt(People.TrophiesAt(place))),
            visit.Players.Where(static player => player.Wins > 0).Select(static player => (player, player.Wins)));
        var (progress, arena, rank) = (visit.Account.Progress, visit.Account.Arena, ranking.RankOf(visit.Account));
        // Rank 0 counts as none, so it can't replace a best rank of 12, while 7 can.
        progress.BestRank = Ranking.Better(progress.BestRank, rank);
        return new GetGlobalRankingResponse
        {
            userId = visit.Account.Id,
            result = new GlobalRankingResult
            {
                myRank = rank,
                totalUserCount = ranking.Count,
                RankBattleWinCount = progress.Status.TotalWin,
                RankBattleCount = progress.Battles,
                ultimateArenaWinCount = arena.AllWins,
                ultimateArenaBattleCount = arena.AllBattles,
                maxrank = progress.BestRank,
                battleAt = progress.PlayedAt,
                globalRankingEntryList = [.. ranking.Page(request.page).Select(row => Describe(visit, row))],
            },
        };
    }

    private static GlobalRankingEntry Describe(Visit visit, (int Rank, int Score, Standing? Player, int Place) row)
    {
        // A real player's row has place 0, so this is then the best invented one, and row.Player
        // decides instead.
        var person = visit.Desk.People.At(row.Place);
        var player = visit.Desk.Find(row.Player?.Id ?? person.Id)!;
        return new GlobalRankingEntry
        {
            userId = player.Id,
            rank = row.Rank,
            totalWinCount = row.Score,
            totalBattleCount = row.Player?.Battles ?? person.Battles,
            userProfileBaseDto = player.Profile.Describe(player.Id),
            clanBadge = player.Clan?.DescribeBadge(),
        };
    }
}
