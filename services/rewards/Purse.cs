namespace LateInnings.Services;

/// <summary>Gems, coins and tickets. What was bought is kept apart from what was earned, and spent last.</summary>
public sealed class Purse
{
    public int FreeGems { get; set; }

    public int PaidGems { get; set; }

    public long Coins { get; set; }

    public long PaidCoins { get; set; }

    /// <summary>By <see cref="EventTicketTypes"/>.</summary>
    public SortedDictionary<int, int> Tickets { get; set; } = [];

    public int AllGems => FreeGems + PaidGems;

    public long AllCoins => Coins + PaidCoins;

    internal void TakeGems(int amount)
    {
        var free = Math.Min(amount, FreeGems);
        FreeGems -= free;
        PaidGems -= amount - free;
    }

    internal void TakeCoins(long amount)
    {
        var earned = Math.Min(amount, Coins);
        Coins -= earned;
        PaidCoins -= amount - earned;
    }
}
