using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>What every answer of the game server is made with.</summary>
public sealed class Desk : IDisposable
{
    public Desk(
        Store store, GameTables tables, ServiceClock clock, TrialFile trials, Addresses addresses, IHubContext<ClanChatHub> chat)
    {
        (Store, Tables, Clock, Trials, Addresses) = (store, tables, clock, trials, addresses);
        Records = new Records(store);
        Seasons = new PassSeasons(store);
        People = new People(tables);
        Clans = new Clans(store, People, tables);
        Leagues = new ClanLeagues(this);
        Recruits = new ClanRecruits(this);
        Chat = new ClanChat(this, chat);
    }

    public Store Store { get; }

    public GameTables Tables { get; }

    public ServiceClock Clock { get; }

    public TrialFile Trials { get; }

    public Addresses Addresses { get; }

    public Records Records { get; }

    /// <summary>Who has asked for anything.</summary>
    public Presence Presence { get; } = new();

    /// <summary>Who looks at his result, and asks each second whether the other wants a rematch.</summary>
    public Presence AtResults { get; } = new();

    public PassSeasons Seasons { get; }

    public People People { get; }

    public Clans Clans { get; }

    public ClanLeagues Leagues { get; }

    public ClanRecruits Recruits { get; }

    public ClanChat Chat { get; }

    public void Dispose() => Chat.Dispose();

    /// <summary>Anybody, real or invented.</summary>
    public Somebody? Find(long player) => People.Find(player) is { } person
        ? new Somebody(player, person.Profile, person.Trophies, Clans.FindOf(person))
        : Records.Accounts.Find(player) is { } account
            ? new Somebody(player, account.Profile, account.Progress.Status.MaxTrophy, Clans.FindOf(account))
            : null;
}

/// <summary>A player as all others see him.</summary>
public sealed record Somebody(long Id, Profile Profile, int MostTrophies, Clan? Clan);
