namespace LateInnings.Services;

/// <summary>What every answer of the game server is made with.</summary>
public sealed class Desk(Store store, GameTables tables, ServiceClock clock, TrialFile trials, Addresses addresses)
{
    public Store Store => store;

    public Records Records { get; } = new(store);

    public GameTables Tables => tables;

    public ServiceClock Clock => clock;

    public TrialFile Trials => trials;

    public Addresses Addresses => addresses;

    public Presence Presence { get; } = new();

    public PassSeasons Seasons { get; } = new(store);

    public People People { get; } = new(tables);
}
