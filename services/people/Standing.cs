namespace LateInnings.Services;

/// <summary>What has to be known of every account at once, without reading it whole.</summary>
/// <param name="Id">The account.</param>
/// <param name="Wins">Matches he ever won, those in the arena too.</param>
/// <param name="Battles">Matches he ever finished.</param>
/// <param name="Arena">His points in each season of the arena that he played.</param>
/// <param name="LeavesAt">When the account is erased, if its owner wants that.</param>
public sealed record Standing(long Id, int Wins, int Battles, IReadOnlyDictionary<int, int> Arena, DateTime? LeavesAt)
{
    public static Standing Of(Account account)
    {
        var (progress, arena) = (account.Progress, account.Arena);
        return new Standing(
            account.Id, progress.Status.TotalWin + arena.AllWins, progress.Battles + arena.AllBattles,
            arena.CollectPoints(), account.LeavesAt);
    }

    /// <summary>None when he didn't play in that season.</summary>
    public int? PointsOf(int season) => Arena.TryGetValue(season, out var points) ? points : null;
}
