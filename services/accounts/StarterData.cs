namespace LateInnings.Services;

/// <summary>What a new account begins with.</summary>
public sealed class StarterData
{
    public int Coins { get; set; }

    public int Gems { get; set; }

    public SortedDictionary<int, int> Tickets { get; set; } = [];

    public SortedDictionary<int, int> Bats { get; set; } = [];

    public SortedDictionary<int, int> Balls { get; set; } = [];

    /// <summary>In the batting order, each for his own place in the field.</summary>
    public int[] Hitters { get; set; } = [];

    /// <summary>In the order of the rotation.</summary>
    public int[] Pitchers { get; set; } = [];
}
