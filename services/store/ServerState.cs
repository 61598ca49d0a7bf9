namespace LateInnings.Services;

/// <summary>What the services know of themselves.</summary>
public sealed class ServerState
{
    private const string Key = "services";

    /// <summary>The game server's port. It stays the same where it can, so that games go on after a change of hosts.</summary>
    public int Port { get; set; }

    /// <summary>The last number given to an account.</summary>
    public long LastAccount { get; set; }

    /// <summary>Seasons are counted from here.</summary>
    public DateTime FirstStart { get; set; }

    public static ServerState Read(Store store, DateTime now)
    {
        var shelf = Shelf(store);
        if (shelf.Find(Key) is { } known)
        {
            return known;
        }

        var state = new ServerState { FirstStart = now };
        shelf.Put(Key, state);
        return state;
    }

    public void Save(Store store) => Shelf(store).Put(Key, this);

    private static Shelf<ServerState> Shelf(Store store) => new(store, "state");
}
