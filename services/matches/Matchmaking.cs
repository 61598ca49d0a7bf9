/*
 * Answers a search for an opponent. Search checks that the stadium is open to the player, draws an
 * invented person near his trophies or arena rank, and stores that person's number on the account,
 * where the start of a match against a bot finds it. This happens even when a real player might be
 * met, so a bot is at hand in any case.
 */
namespace LateInnings.Services;

/// <summary>Decides against whom somebody plays: another player who is here too, or a bot.</summary>
internal static class Matchmaking
{
    private const int Range = 60, ArenaRange = 10, BattlesBeforePeople = 5, SearchSeconds = 7;

    public static void Map(Routes routes)
    {
        routes.Post<BattleMatchmakingRequest>("/matchmaking/request", Search);
        // Tickets are only numbers and none is stored here: asking for one returns the id from the
        // path, and deleting one does nothing.
        routes.Post("/mm/createTicket", static visit => new MatchMakingCreateTicketResponse
        {
            ticket = new MatchMakingTicketDto { id = $"{visit.Account.Id}-{visit.Account.NextNumber()}" },
        });
        routes.Post<MatchMakingDeleteTicketRequest>("/mm/deleteTicket", static (_, _) => new object());
        routes.Get("/mm/ticket/{id}", static visit => new MatchMakingCreateTicketResponse
        {
            ticket = new MatchMakingTicketDto { id = visit.FromPath("id") },
        });
    }

    public static void CheckStadium(Visit visit, int stadium)
    {
        Visit.Expect(visit.Rows.LoadStadiumBaseData(stadium), "NO_STADIUM");
        if (stadium == Arena.Stadium)
        {
            Arena.CheckEntry(visit);
        }
        else
        {
            Visit.Expect(stadium <= visit.Account.Progress.Stadium, "STADIUM_CLOSED");
        }
    }

    private static MatchmakingRequestResponse Search(Visit visit, BattleMatchmakingRequest request)
    {
        var (account, stadium) = (visit.Account, request.StadiumDataId);
        CheckStadium(visit, stadium);
        var opponent = stadium == Arena.Stadium ? FindInArena(visit) : Find(visit, stadium);
        (account.Search.Stadium, account.Search.Opponent) = (stadium, opponent.Id);
        var meetsPerson = stadium != Arena.Stadium && account.Progress.Battles >= BattlesBeforePeople
            && visit.Desk.Presence.IsAnybodyHereBeside(account.Id, visit.Now);
        var answer = Bots.Describe(visit, opponent, stadium, meetsPerson);
        answer.waitingSeconds = SearchSeconds;
        // A bot may always stand in: who else is here may not be searching at all.
        answer.UltimateArenaFailPopup = 0;
        return new MatchmakingRequestResponse
        {
            matchmakingResultType = 1,
            isTutorialGame = stadium == 1 && account.Progress.Battles == 0,
            matchmakingInfoDto = answer,
            InGameBalanceBaseDatas = [visit.Tables.BalanceAt(stadium)],
            UserDeckLevel = LineUps.Of(account).Sum(static card => card.cardLevel),
        };
    }

    /// <summary>Somebody of the stadium's trophies, near the player's own where that can be.</summary>
    private static Person Find(Visit visit, int stadium)
    {
        var low = TrophyRoad.Threshold(visit.Rows, stadium);
        // At least 60 above the threshold, so Clamp gets no maximum below its minimum. With low
        // 300, high 600 and 900 trophies, he is treated as having 600 and meets people of 540 to
        // 600.
        var high = Math.Max(low + Range, visit.Rows.LoadStadiumBaseData(stadium)!.UnlockTrophy);
        var trophies = Math.Clamp(visit.Account.Progress.Trophies, low, high);
        // The higher trophies give the first place, the lower ones the last.
        var (first, last) = (People.PlaceOf(Math.Min(high, trophies + Range)), People.PlaceOf(Math.Max(low, trophies - Range)));
        return Draw(visit, first, last, visit.Desk.People.At);
    }

    private static Person FindInArena(Visit visit)
    {
        var season = ArenaSeason.At(visit.Now).Number;
        var rank = ArenaRankings.Make(visit, season).RankOf(visit.Account);
        // Ranks begin at 1 and places at 0: rank 5 is place 4 and draws from 0 to 14. Without a
        // rank, or with one beyond the list, he gets the last place.
        var place = rank > 0 ? Math.Min(rank, ArenaRankings.People) - 1 : ArenaRankings.People - 1;
        return Draw(
            visit, Math.Max(0, place - ArenaRange), Math.Min(ArenaRankings.People - 1, place + ArenaRange),
            drawn => ArenaRankings.At(visit, drawn, season));
    }

    /// <summary>Anybody from these places who wasn't met lately; there are more of them than anybody remembers.</summary>
    private static Person Draw(Visit visit, int first, int last, Func<int, Person> at)
    {
        var fresh = Enumerable.Range(first, Math.Max(1, last - first + 1)).Select(at)
            .Where(person => !visit.Account.Search.Met.Contains(person.Id)).ToArray();
        // This needs at least one person he hasn't met, as an empty array has no element to take.
        // Meet keeps five numbers, while even arena place 0 draws from places 0 to 10.
        return fresh[Random.Shared.Next(fresh.Length)];
    }
}
