namespace LateInnings.Services;

/// <summary>The weekly league: a division for every step of the way, by the most trophies a player ever had.</summary>
internal static class Division
{
    public static int Of(Account account, DatabaseManager rows) => Of(account.Progress.Status.MaxTrophy, rows);

    public static int Of(int mostTrophies, DatabaseManager rows)
    {
        var divisions = rows.LoadWeeklyLeagueBaseDatas() ?? [];
        var end = Math.Max(1, rows.LoadTrophyRoadRewardData()?.Max(static step => step.TrophyValue) ?? 1);
        var position = (int)Math.Min(divisions.Length - 1L, (long)mostTrophies * divisions.Length / end);
        return position >= 0 ? divisions[position].Idx : 0;
    }
}
