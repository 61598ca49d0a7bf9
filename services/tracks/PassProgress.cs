namespace LateInnings.Services;

/// <summary>How far a player is on the season's pass.</summary>
public sealed class PassProgress
{
    public int Season { get; set; }

    /// <summary>Fine moments of his matches.</summary>
    public int Points { get; set; }

    public int FreeTaken { get; set; }

    public int PassTaken { get; set; }

    public bool IsBought { get; set; }

    /// <summary>The season whose pass he bought while this one still waited to be settled.</summary>
    public int BoughtAhead { get; set; }

    /// <summary>What was played or bought while the clock ran ahead counts for the running season.</summary>
    public void ComeBackTo(int running) =>
        (Season, BoughtAhead) = (Math.Min(Season, running), Math.Min(BoughtAhead, running));
}
