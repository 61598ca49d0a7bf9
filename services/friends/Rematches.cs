/*
 * Collects the opinions of both players of a finished match on playing again, and hands them a
 * common new room. Opinions and the new room's number are kept in the old room, which is found
 * through the account's last search. Players answer by register or reply and ask for the state
 * meanwhile; asking also notes that they are still at their results, which decides whether a late
 * yes is accepted.
 */
namespace LateInnings.Services;

/// <summary>Two players who met by chance agree to play once more.</summary>
internal static class Rematches
{
    /// <summary>
    /// These go to the game as they are; 0 stands for no answer yet.
    /// </summary>
    private const int Yes = 1, No = 2;
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(60);

    public static void Map(Routes routes)
    {
        routes.Post<RematchRegisterRequest>("/rematch/register", static (visit, request) =>
        {
            Answer(visit, request.Accept);
            return new RematchRegisterResponse();
        });
        routes.Post<RematchReplayRequest>("/rematch/reply", static (visit, request) =>
            new RematchReplyResponse { State = Describe(Answer(visit, request.Accept), request.OwnerUserId) });
        routes.Get("/rematch/getState", static visit =>
            new RematchStateResponse { State = Describe(LookAt(visit), visit.Account.Id) });
        routes.Get("/rematch/{id}/getOpponentState", static visit =>
            new RematchOpponentStateResponse { State = Describe(LookAt(visit), visit.NumberFromPath("id")) });
    }

    private static Room Find(Visit visit)
    {
        var room = Visit.Expect(visit.Records.Rooms.Find(visit.Account.Search.Room), "NO_BATTLE");
        Visit.Expect(room.Name > 0 && room.Stadium != Arena.Stadium, "NO_REMATCH");
        return room;
    }

    /// <summary>
    /// The note is what CanBeAsked looks for when the opponent says yes.
    /// </summary>
    private static Room LookAt(Visit visit)
    {
        visit.Desk.AtResults.Note(visit.Account.Id, visit.Now);
        return Find(visit);
    }

    private static Room Answer(Visit visit, bool isWanted)
    {
        var room = Find(visit);
        var seat = Visit.Expect(room.SeatOf(visit.Account.Id), "NO_BATTLE");
        var since = visit.Now - s_patience;
        // A no always passes. A yes passes within 60 seconds of the player's own settlement:
        // settled at 12:00:00, it does at 12:00:59, but from 12:01:00 on, or without a settlement,
        // it depends on the opponent.
        Visit.Expect(
            !isWanted || seat.Settlement?.At > since || CanBeAsked(visit, room.OpponentOf(seat.Account), since),
            "TOO_LATE",
            "PopupBody.Refused.OpponentLeft");
        seat.Opinion = isWanted ? Yes : No;
        // The first yes makes the room and the second finds it, so both get the same number. A
        // later no changes only the opinion and leaves the room's number in place.
        if (isWanted && room.Rematch == 0)
        {
            room.Rematch = Rooms.Make(visit, isForBot: false, room.Seats.ConvertAll(static one => one.Account)).Name;
        }

        Rooms.Keep(visit, room);
        return room;
    }

    /// <summary>Who leaves his result says no, but whose game was closed says nothing: he would be asked in vain.</summary>
    private static bool CanBeAsked(Visit visit, Seat? other, DateTime since)
    {
        // After a draw nobody looks for the other's word before he asks himself.
        var isUnseen = other is { Opinion: 0, Settlement.IsWon: false };
        // Without an opponent isUnseen is false, and the search for a note is made with account 0.
        return isUnseen || visit.Desk.AtResults.WasSeen(other?.Account ?? 0, since);
    }

    /// <summary>Seen from the one who asked.</summary>
    private static RematchStateDto Describe(Room room, long owner) => new()
    {
        OwnerOpinion = room.SeatOf(owner)?.Opinion ?? 0,
        OpponentOpinion = room.OpponentOf(owner)?.Opinion ?? 0,
        RoomId = room.Rematch > 0 ? Rooms.Text(room.Rematch) : "",
    };
}
