using System.Globalization;

namespace LateInnings.Services;

/// <summary>What the relay has to know of the game server.</summary>
public interface IRelayDoor
{
    /// <summary>The account of an access token; 0 when there is none.</summary>
    long Identify(string token);

    /// <summary>The only accounts that a room is for; none when it is for anybody.</summary>
    IReadOnlyList<long> GuestsOf(string room);
}

internal sealed class RelayDoor(Desk desk) : IRelayDoor
{
    public long Identify(string token) =>
        desk.Store.InTurn(() => desk.Records.Accounts.FindByToken(token, desk.Clock.Now)?.Id ?? 0);

    public IReadOnlyList<long> GuestsOf(string room) => long.TryParse(room, CultureInfo.InvariantCulture, out var name)
        ? desk.Store.InTurn(() => desk.Records.Rooms.Find(name)?.Guests ?? [])
        : [];
}
