/*
 * Keeps the seats of the relay in memory and decides who may take, leave or regain one. RelayHub
 * calls it and sends the news itself, except for "Left", which goes out from FreeLater. Create and
 * Join seat a player through Sit, Drop empties the seat and starts FreeLater, and Rejoin fills it
 * again if the key comes in time. One lock guards all this state, and the private helpers that
 * don't take it expect their caller to hold it.
 */
using System.Security.Cryptography;
using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>Where somebody sits, and whom he can reach.</summary>
public sealed record RelayPlace(int Number, IReadOnlyList<string> OtherConnections);

/// <summary>All rooms of the relay. A dropped seat is kept for its owner for a while.</summary>
public sealed class RelayRooms(IHubContext<RelayHub> hub)
{
    private readonly Lock _lock = new();
    private readonly List<Room> _rooms = [];
    /// <summary>
    /// Connections that entered, seated or not; they serve only for the counts in Enter.
    /// </summary>
    private readonly HashSet<string> _connections = [];

    /// <summary>
    /// The property of rooms for an invitation or a rematch: they aren't listed, and nobody comes upon them by chance.
    /// </summary>
    public const string Private = "Friend";

    /// <summary>How long a dropped seat is kept.</summary>
    public TimeSpan SeatKept { get; set; } = TimeSpan.FromSeconds(20);

    public RelayCounts Enter(string connection)
    {
        lock (_lock)
        {
            _connections.Add(connection);
            // Kept seats without a connection don't count: of 5 connections with 3 seated, the
            // answer is 3 and 2.
            var seated = _rooms.Sum(static room => room.Seats.Count(static seat => seat.Connection is not null));
            var listed = _rooms.Where(static room => room.Property != Private).Select(static room => room.Name);
            return new RelayCounts(seated, _connections.Count - seated, [.. listed]);
        }
    }

    public void Forget(string connection)
    {
        lock (_lock)
        {
            _connections.Remove(connection);
        }
    }

    public RelaySeat? Create(string connection, long account, string version, string name, string property, int value)
    {
        lock (_lock)
        {
            // A connection has one seat at most, which SeatOf relies on. Names are unique within a
            // version, so two versions may each have a room of the same name.
            if (string.IsNullOrEmpty(name) || SeatOf(connection) is not null || _rooms.Exists(room => room.Is(version, name)))
            {
                return null;
            }

            // Of two who found no room in the same moment, the second is sent back to look again.
            if (property != Private && _rooms.Exists(room => room.IsFor(version, property, value) && room.Awaits(account)))
            {
                return null;
            }

            var room = new Room(version, name, property, value);
            _rooms.Add(room);
            return Sit(room, connection, account) with { IsNew = true };
        }
    }

    public RelaySeat? JoinRandom(string connection, long account, string version, string property, int value) =>
        property == Private ? null : Join(connection, account, room => room.IsFor(version, property, value));

    public RelaySeat? Join(string connection, long account, string version, string name) =>
        Join(connection, account, room => room.Is(version, name));

    public bool Has(string version, string name)
    {
        lock (_lock)
        {
            return _rooms.Exists(room => room.Is(version, name));
        }
    }

    public RelaySeat? Rejoin(string connection, string version, string name, string key)
    {
        lock (_lock)
        {
            var room = _rooms.Find(room => room.Is(version, name));
            var seat = room?.Seats.Find(seat => seat.Key == key);
            if (room is null || seat is null || SeatOf(connection) is not null)
            {
                return null;
            }

            // This also replaces a connection that hasn't dropped yet; that one then finds no
            // seat, so its later Drop can't empty this one. A waiting FreeLater sees the new
            // connection and leaves the seat alone.
            seat.Connection = connection;
            return Describe(room, seat);
        }
    }

    public RelayPlace? Find(string connection)
    {
        lock (_lock)
        {
            return SeatOf(connection) is var (room, seat) ? PlaceOf(room, seat) : null;
        }
    }

    public void Close(string connection)
    {
        lock (_lock)
        {
            if (SeatOf(connection) is var (room, _))
            {
                // Nobody new gets in from now on. With two seats either player can still rejoin;
                // with one, Drop removes the room at once.
                room.IsOpen = false;
            }
        }
    }

    /// <summary>Empties a seat but keeps it for its owner; after a while it is free and the others are told.</summary>
    public RelayPlace? Drop(string connection)
    {
        lock (_lock)
        {
            if (SeatOf(connection) is not var (room, seat))
            {
                return null;
            }

            // Nobody comes back to a room that its only player has given up.
            if (!room.IsOpen && room.Seats.Count == 1)
            {
                _rooms.Remove(room);
                return null;
            }

            seat.Connection = null;
            seat.Drops++;
            // Not awaited, so the lock isn't held while SeatKept runs; the count passed here marks
            // the drop that this timer belongs to.
            _ = FreeLater(room, seat, seat.Drops);
            return PlaceOf(room, seat);
        }
    }

    /// <summary>
    /// Seats without a connection are left out, as nobody can be reached there. It also works for a
    /// seat already taken out of the room, as in FreeLater.
    /// </summary>
    private static RelayPlace PlaceOf(Room room, Seat seat) =>
        new(seat.Number, [.. OthersOf(room, seat).Select(static other => other.Connection).OfType<string>()]);

    private static IEnumerable<Seat> OthersOf(Room room, Seat seat) => room.Seats.Where(other => other != seat);

    /// <summary>
    /// Unlike PlaceOf, this lists dropped players too, marked inactive. It holds the key of this
    /// seat but not those of the others.
    /// </summary>
    private static RelaySeat Describe(Room room, Seat seat) =>
        new(room.Name, seat.Number, seat.Key, false, [.. OthersOf(room, seat).Select(static other => other.Player)]);

    /// <summary>
    /// Numbers count up and aren't given again: the first player gets 1, the second 2. The key, 32
    /// hex digits, is what Rejoin asks for.
    /// </summary>
    private static RelaySeat Sit(Room room, string connection, long account)
    {
        var key = Convert.ToHexString(RandomNumberGenerator.GetBytes(16));
        var seat = new Seat(++room.LastNumber, key, account) { Connection = connection };
        room.Seats.Add(seat);
        return Describe(room, seat);
    }

    /// <summary>
    /// Takes the oldest room that fits and awaits somebody. Search and seating share one lock, so
    /// two players can't get the same seat.
    /// </summary>
    private RelaySeat? Join(string connection, long account, Predicate<Room> wanted)
    {
        lock (_lock)
        {
            var room = _rooms.Find(room => wanted(room) && room.Awaits(account));
            return room is null || SeatOf(connection) is not null ? null : Sit(room, connection, account);
        }
    }

    private (Room Room, Seat Seat)? SeatOf(string connection)
    {
        foreach (var room in _rooms)
        {
            if (room.Seats.Find(seat => seat.Connection == connection) is { } seat)
            {
                return (room, seat);
            }
        }

        return null;
    }

    private async Task FreeLater(Room room, Seat seat, int drops)
    {
        await Task.Delay(SeatKept);
        RelayPlace place;
        lock (_lock)
        {
            // With 20 seconds, a player who drops at 0, rejoins at 5 and drops again at 10 has
            // Drops 2 when the first timer ends at 20, so that one gives up and the second frees
            // the seat at 30.
            if (seat.Connection is not null || seat.Drops != drops)
            {
                return;
            }

            // If the other seat remains, so does the room, but LastNumber is 2 by then and Awaits
            // lets nobody new in.
            room.Seats.Remove(seat);
            if (room.Seats.Count == 0)
            {
                _rooms.Remove(room);
            }

            place = PlaceOf(room, seat);
        }

        // Sent through the hub context, as no hub call is running by now, and after the lock,
        // which can't be held across an await.
        await hub.Clients.Clients(place.OtherConnections).SendAsync("Player", "Left", seat.Number);
    }

    private sealed class Room(string version, string name, string property, int value)
    {
        public string Version { get; } = version;

        public string Name { get; } = name;

        public string Property { get; } = property;

        public int Value { get; } = value;

        public List<Seat> Seats { get; } = [];

        public bool IsOpen { get; set; } = true;

        /// <summary>
        /// Never falls, so Awaits can tell a host who still waits for his first partner, 1, from
        /// one whose partner has left, 2.
        /// </summary>
        public int LastNumber { get; set; }

        /// <summary>
        /// Whether somebody may take the second seat. Once two have met the room is theirs, also when one has gone for good,
        /// and nobody sits beside himself.
        /// </summary>
        public bool Awaits(long account) =>
            IsOpen && LastNumber == 1 && Seats is [{ Connection: not null } host] && host.Account != account;

        public bool IsFor(string version, string property, int value) => (Version, Property, Value) == (version, property, value);

        public bool Is(string version, string name) => Version == version && Name == name;
    }

    private sealed class Seat(int number, string key, long account)
    {
        public long Account { get; } = account;

        public int Number { get; } = number;

        public string Key { get; } = key;

        /// <summary>
        /// Null while the seat is dropped but kept.
        /// </summary>
        public string? Connection { get; set; }

        public RelayPlayer Player => new(Number, IsInactive: Connection is null);

        public int Drops { get; set; }
    }
}
