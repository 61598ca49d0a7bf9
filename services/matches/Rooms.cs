using System.Globalization;
using System.Security.Cryptography;

namespace LateInnings.Services;

/// <summary>Rooms for matches: those of bots have names below 0, all others lead to a room of the relay.</summary>
internal static class Rooms
{
    private const int Seats = 2, NameLength = 15;

    public static void Map(Routes routes)
    {
        routes.Post<BattleGenerateRoomNameRequest>("/battle/generateRoomName", static (visit, request) =>
            new BattleGenerateRoomNameResult { roomName = Text(Make(visit, request.isAlternative).Name) });
        routes.Post<BattleRegisterRoomRequest>("/battle/registerRoom", Register);
        routes.Post<BattleRegisterRoomRequest>("/battle/unregisterRoom", Unregister);
    }

    /// <summary>A room by its name. What is no name means the player's last match.</summary>
    public static Room? Find(Visit visit, string name) => visit.Records.Rooms.Find(
        long.TryParse(name, CultureInfo.InvariantCulture, out var number) && number != 0 ? number : visit.Account.Search.Room);

    /// <summary>Makes a room whose name nobody can guess. With guests it is for these accounts alone.</summary>
    public static Room Make(Visit visit, bool isForBot, params List<long> guests)
    {
        var name = long.Parse(RandomNumberGenerator.GetString("123456789", NameLength), CultureInfo.InvariantCulture);
        var room = new Room { Name = isForBot ? -name : name, IsFirstHome = Random.Shared.Next(2) == 0, Guests = guests };
        Keep(visit, room);
        return room;
    }

    public static void Keep(Visit visit, Room room) => visit.Records.Rooms.Put(room.Name, room, visit.Now + Room.Kept);

    /// <summary>Gives the player a seat for a match at a stadium that is open to him.</summary>
    public static void Sit(Visit visit, Room room, int stadium, int[]? grounds)
    {
        Matchmaking.CheckStadium(visit, stadium);
        Visit.Expect(room.Guests.Count == 0 || room.Guests.Contains(visit.Account.Id), "NOT_INVITED");
        Visit.Expect(room.Seats.Count == 0 || room.Stadium == stadium, "OTHER_STADIUM");
        room.Stadium = stadium;
        room.Seats.Add(new Seat { Account = visit.Account.Id, Grounds = grounds });
    }

    public static string Text(long name) => name.ToString(CultureInfo.InvariantCulture);

    private static BattleRegisterRoomResponse Register(Visit visit, BattleRegisterRoomRequest request)
    {
        var room = Visit.Expect(Find(visit, request.RoomName), "ROOM_NOT_FOUND");
        if (room.SeatOf(visit.Account.Id) is null)
        {
            Visit.Expect(room.StartedAt is null, "ALREADY_STARTED_GAME");
            Visit.Expect(room.Seats.Count < (room.Name < 0 ? 1 : Seats), "ALREADY_JOINED_ROOM");
            Sit(visit, room, request.Stadium, request.StadiumResChk);
            Keep(visit, room);
        }

        return new BattleRegisterRoomResponse
        {
            // The game only takes this bot when it has waited for a person in vain.
            result = new BattleRegisterRoomResult
            {
                reallocationUserBot = room.Name > 0
                    ? null
                    : new ReallocationUserBot { botLevel = Bots.LevelAt(room.Stadium), userPatternDto = Patterns.Draw(visit) },
            },
        };
    }

    private static object Unregister(Visit visit, BattleRegisterRoomRequest request)
    {
        if (Find(visit, request.RoomName) is { StartedAt: null } room
            && room.Seats.RemoveAll(seat => seat.Account == visit.Account.Id) > 0)
        {
            Keep(visit, room);
        }

        return new BattleRegisterRoomResponse();
    }
}
