namespace LateInnings.Services;

/// <summary>One match, from the name of its room until all who play have reported how it ended.</summary>
public sealed class Room
{
    public static readonly TimeSpan Kept = TimeSpan.FromDays(30);

    /// <summary>Below 0 for a match against a bot.</summary>
    public long Name { get; set; }

    public int Stadium { get; set; }

    public List<Seat> Seats { get; set; } = [];

    /// <summary>Whom an invitation or a rematch is for. Without any the room is for whoever comes.</summary>
    public List<long> Guests { get; set; } = [];

    /// <summary>The invented opponent; 0 between two players.</summary>
    public long Bot { get; set; }

    /// <summary>Whether the first seat bats last.</summary>
    public bool IsFirstHome { get; set; }

    /// <summary>Where an arena match is played; 0 leaves it to the game.</summary>
    public int Ground { get; set; }

    public DateTime? StartedAt { get; set; }

    /// <summary>The room of the match that the players want after this one; 0 until somebody asks.</summary>
    public long Rematch { get; set; }

    public Seat? SeatOf(long account) => Seats.Find(seat => seat.Account == account);

    public Seat? OpponentOf(long account) => Seats.Find(seat => seat.Account != account);

    public bool IsHome(long account) => Seats.FindIndex(seat => seat.Account == account) == 0 == IsFirstHome;
}

/// <summary>A player's part in a match.</summary>
public sealed class Seat
{
    public long Account { get; set; }

    /// <summary>For each stadium whether his game has its content; null when nobody asked.</summary>
    public int[]? Grounds { get; set; }

    public bool HasPaid { get; set; }

    /// <summary>Whether he wants a rematch: 0 hasn't said, 1 yes, 2 no.</summary>
    public int Opinion { get; set; }

    /// <summary>None until he reported the end.</summary>
    public Settlement? Settlement { get; set; }
}
