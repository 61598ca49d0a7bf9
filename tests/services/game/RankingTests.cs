/*
 * Pages through the trophy ranking and the arena ranking and checks that ranks follow each other
 * without gap or repetition, and that a row leads to a profile that agrees with it.
 */
namespace LateInnings.Tests;

public sealed class RankingTests(ServicesStand stand) : IClassFixture<ServicesStand>
{
    [Fact]
    public async Task Rankings_have_every_rank_once_and_end()
    {
        var player = await Player.Enter(stand, "reader");
        var last = int.MaxValue;
        // Every tenth page, from 1 to 251. Page 11 has to hold ranks 101 to 110, and page 251 lies
        // past the end and must be empty.
        for (var page = 1; page <= 251; page += 10)
        {
            var ranking = (await player.Post<GetGlobalRankingResponse>("/ranking/trophy", new { page })).result!;
            var rows = ranking.globalRankingEntryList!;
            Assert.Equal(0, ranking.myRank);
            Assert.Equal(Enumerable.Range(((page - 1) * 10) + 1, page > 250 ? 0 : 10), rows.Select(static row => row.rank));
            Assert.All(rows, row => Assert.InRange(row.totalWinCount, 0, last));
            // Carried to the next page read, where nobody may have more wins than this row.
            last = rows.LastOrDefault()?.totalWinCount ?? 0;
        }

        var arena = (await player.Post<UltimateArenaRankingResponse>("/ranking/ultimateArena", new { page = 2 })).result!;
        Assert.Equal(Enumerable.Range(11, 10), arena.rankingEntryList!.Select(static entry => entry.rank));
        foreach (var entry in arena.rankingEntryList!)
        {
            var profile = await player.Get<UserProfileResult>($"/user/{entry.userId}/profile");
            Assert.Equal(entry.userProfileBaseDto!.Nickname, profile.userProfileBaseDto!.Nickname);
            // A full deck has twelve different cards in twelve different positions.
            Assert.Equal(12, profile.deck!.Select(static card => card.cardDataIndex).Distinct().Count());
            Assert.Equal(12, profile.deck!.Select(static card => card.positionCode).Distinct().Count());
        }
    }
}
