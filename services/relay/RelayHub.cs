/*
 * Turns the calls of a connected game into changes in RelayRooms and tells the games in the room
 * about them. A hub object serves a single call, so what must last is kept elsewhere: the version
 * and late messages in Context.Items, the account and seat number in RelayLine, the seats in
 * RelayRooms. A game calls Enter first, which stores the version, then takes a seat through
 * Create, JoinRandom, Join or Rejoin, which reply through Answer, and only then does Send reach
 * anybody.
 */
using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>
/// The relay between two games: rooms of two, messages copied unread to the other seat, in order, nothing stored.
/// </summary>
public sealed class RelayHub(RelayRooms rooms, IRelayDoor door, TrialFile trials) : Hub
{
    public Task Enter(int region, string version)
    {
        if (Account == 0)
        {
            return Clients.Caller.SendAsync("Refused", "token");
        }

        Context.Items["version"] = version;
        return Clients.Caller.SendAsync("Ready", rooms.Enter(Context.ConnectionId));
    }

    /// <summary>
    /// A room with guests gets the private property whatever the caller asked for, so JoinRandom
    /// can't lead strangers into it.
    /// </summary>
    public Task Create(string name, string property, int value) =>
        Answer("Create", MayEnter(name, out var isPrivate)
            ? rooms.Create(Context.ConnectionId, Account, Version, name, isPrivate ? RelayRooms.Private : property, value)
            : null);

    public Task JoinRandom(string property, int value) =>
        Answer("JoinRandom", Account != 0 ? rooms.JoinRandom(Context.ConnectionId, Account, Version, property, value) : null);

    public Task Join(string name) =>
        Answer("Join", MayEnter(name, out _) ? rooms.Join(Context.ConnectionId, Account, Version, name) : null);

    /// <summary>
    /// On failure "Room" tells the game that the room is gone; "Rejoin" covers a wrong key, a
    /// connection that is already seated and an account that may not enter.
    /// </summary>
    public Task Rejoin(string name, string key)
    {
        var mayEnter = MayEnter(name, out _);
        var failure = mayEnter && !rooms.Has(Version, name) ? "Room" : "Rejoin";
        return Answer(failure, mayEnter ? rooms.Rejoin(Context.ConnectionId, Version, name, key) : null, "Active");
    }

    public Task Leave() => Drop();

    public void CloseRoom() => rooms.Close(Context.ConnectionId);

    public async Task Send(byte code, string kind, string value)
    {
        if (rooms.Find(Context.ConnectionId) is not { } place)
        {
            return;
        }

        // Taken now because DeliverLate goes on after this call has returned, when the hub object
        // can no longer be used.
        var (sender, account, others) = (Context, Account, Clients.Clients(place.OtherConnections));
        if (trials.Now.Relay is { } trial && trial.Seat == place.Number)
        {
            if (trial.Loses(code))
            {
                return;
            }

            // Nobody waits for this: the next message is late by the same time, not by that of both.
            sender.Items["late"] = DeliverLate(sender.Items["late"] as Task ?? Task.CompletedTask, trial);
            return;
        }

        // What a trial still holds up goes first.
        await (sender.Items["late"] as Task ?? Task.CompletedTask).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        await Deliver();

        Task Deliver() => others.SendAsync("Event", place.Number, code, (string[])[kind, value]);

        async Task DeliverLate(Task before, RelayTrial trial)
        {
            // With a delay of 2 seconds, messages sent at 0 and 0.5 go out at about 2 and 2.5.
            // When the connection ends first, the wait throws and the message isn't passed on.
            await Task.WhenAll(before, Task.Delay(TimeSpan.FromSeconds(trial.Delay), sender.ConnectionAborted));
            // A cut drops the connection in place of delivering the message; with a silence set,
            // only if BeginSilence returns true.
            if (trial.IsCut && (trial.Silence == 0 || trial.BeginSilence(account)))
            {
                sender.Abort();
                return;
            }

            await Deliver();
        }
    }

    public override async Task OnDisconnectedAsync(Exception? exception)
    {
        // The seat goes first: Enter subtracts the seated connections from the known ones, and
        // would count one too few if this one were forgotten while still seated.
        await Drop();
        rooms.Forget(Context.ConnectionId);
    }

    private string Version => Context.Items["version"] as string ?? "";

    private long Account => RelayLine.Of(Context)?.Account ?? 0;

    /// <summary>
    /// Where a room has guests, they alone are let in; otherwise any account but 0 will do, also
    /// for a name that the game server doesn't know.
    /// </summary>
    private bool MayEnter(string room, out bool isPrivate)
    {
        var guests = door.GuestsOf(room);
        isPrivate = guests.Count > 0;
        return isPrivate ? guests.Contains(Account) : Account != 0;
    }

    private async Task Answer(string what, RelaySeat? seat, string notice = "Entered")
    {
        if (seat is null || rooms.Find(Context.ConnectionId) is not { } place)
        {
            await Clients.Caller.SendAsync("Failed", what);
            return;
        }

        // AwaitVoice in RelayLine compares this with the seat that a trial is meant for.
        RelayLine.Of(Context)?.Seat = seat.Number;
        await Clients.Caller.SendAsync("Joined", seat);
        await Clients.Clients(place.OtherConnections).SendAsync("Player", notice, place.Number);
    }

    private async Task Drop()
    {
        if (rooms.Drop(Context.ConnectionId) is { } place)
        {
            await Clients.Clients(place.OtherConnections).SendAsync("Player", "Inactive", place.Number);
        }
    }
}
