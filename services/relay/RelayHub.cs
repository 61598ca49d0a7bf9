using LateInnings.Engine;
using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>
/// The relay between two games: rooms of two, messages copied unread to the other seat, in order, nothing stored.
/// </summary>
public sealed class RelayHub(RelayRooms rooms, TrialFile trials) : Hub
{
    public Task Enter(int region, string version)
    {
        Context.Items["version"] = version;
        return Clients.Caller.SendAsync("Ready", rooms.Enter(Context.ConnectionId));
    }

    public Task Create(string name, string property, int value) =>
        Answer("Create", rooms.Create(Context.ConnectionId, Version, name, property, value));

    public Task JoinRandom(string property, int value) =>
        Answer("JoinRandom", rooms.JoinRandom(Context.ConnectionId, Version, property, value));

    public Task Join(string name) => Answer("Join", rooms.Join(Context.ConnectionId, Version, name));

    public Task Rejoin(string name, string key) =>
        Answer("Rejoin", rooms.Rejoin(Context.ConnectionId, Version, name, key), "Active");

    public Task Leave() => Drop();

    public void CloseRoom() => rooms.Close(Context.ConnectionId);

    public async Task Send(byte code, string kind, string value)
    {
        if (rooms.Find(Context.ConnectionId) is not { } place)
        {
            return;
        }

        var (sender, others) = (Context, Clients.Clients(place.OtherConnections));
        if (trials.Now.Relay is { } trial && trial.Seat == place.Number)
        {
            // Nobody waits for this: the next message is late by the same time, not by that of both.
            sender.Items["late"] = DeliverLate(sender.Items["late"] as Task ?? Task.CompletedTask, trial);
            return;
        }

        await Deliver();

        Task Deliver() => others.SendAsync("Event", place.Number, code, (string[])[kind, value]);

        async Task DeliverLate(Task before, RelayTrial trial)
        {
            await Task.WhenAll(before, Task.Delay(TimeSpan.FromSeconds(trial.Delay), sender.ConnectionAborted));
            if (trial.IsCut)
            {
                sender.Abort();
                return;
            }

            await Deliver();
        }
    }

    public override async Task OnDisconnectedAsync(Exception? exception)
    {
        await Drop();
        rooms.Forget(Context.ConnectionId);
    }

    private string Version => Context.Items["version"] as string ?? "";

    private async Task Answer(string what, RelaySeat? seat, string notice = "Entered")
    {
        if (seat is null || rooms.Find(Context.ConnectionId) is not { } place)
        {
            await Clients.Caller.SendAsync("Failed", what);
            return;
        }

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
