namespace LateInnings.Services;

/// <summary>What has to be known of every account at once, without reading it whole.</summary>
/// <param name="Id">The account.</param>
/// <param name="Wins">Matches he ever won, those in the arena too.</param>
/// <param name="Battles">Matches he ever finished.</param>
/// <param name="Season">The season of the arena that he is in.</param>
/// <param name="Points">What he has there; none when he hasn't played.</param>
/// <param name="LastSeason">The one before it.</param>
/// <param name="LastPoints">What he had at its end.</param>
/// <param name="LeavesAt">When the account is erased, if its owner wants that.</param>
public sealed record Standing(
    long Id, int Wins, int Battles, int Season, int? Points, int LastSeason, int? LastPoints, DateTime? LeavesAt)
{
    public static Standing Of(Account account)
    {
        var (progress, arena) = (account.Progress, account.Arena);
        return new Standing(
            account.Id, progress.Status.TotalWin + arena.AllWins, progress.Battles + arena.AllBattles,
            arena.Season, arena.PointsOf(arena.Season), arena.LastSeason, arena.PointsOf(arena.LastSeason), account.LeavesAt);
    }

    /// <summary>None when he didn't play in that season.</summary>
    public int? PointsOf(int season) => season == Season ? Points : season == LastSeason ? LastPoints : null;
}
