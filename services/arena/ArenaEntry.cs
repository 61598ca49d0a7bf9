namespace LateInnings.Services;

/// <summary>A player's matches in the arena.</summary>
public sealed class ArenaEntry
{
    /// <summary>The season to which the points belong; 0 before his first.</summary>
    public int Season { get; set; }

    public int Points { get; set; }

    public int Wins { get; set; }

    public int Battles { get; set; }

    /// <summary>His last season and what he had at its end, as long as others may be ranked in it.</summary>
    public int LastSeason { get; set; }

    public int LastPoints { get; set; }

    public int AllWins { get; set; }

    public int AllBattles { get; set; }

    /// <summary>The best rank at the end of a season; 0 for none.</summary>
    public int BestRank { get; set; }

    /// <summary>Numbers of matches that were rewarded this season.</summary>
    public SortedSet<int> Rewards { get; set; } = [];

    public DateTime Day { get; set; }

    /// <summary>Matches he may still play, the day's own and those he bought.</summary>
    public int Plays { get; set; }

    /// <summary>How often he bought some today. That takes an empty count, so all that are left then are bought ones.</summary>
    public int Purchases { get; set; }

    /// <summary>Those bought on earlier days. They are played last.</summary>
    public int BoughtEarlier { get; set; }

    public DateTime PlayedAt { get; set; }

    /// <summary>None when he didn't play in that season.</summary>
    public int? PointsOf(int season) =>
        season == Season && Battles > 0 ? Points : season == LastSeason && season > 0 ? LastPoints : null;

    public void BeginDay(DateTime now, int plays)
    {
        if (Day != now.Date)
        {
            BoughtEarlier = Purchases > 0 ? Plays : Math.Min(Plays, BoughtEarlier);
            (Day, Plays, Purchases) = (now.Date, BoughtEarlier + plays, 0);
        }
    }

    public void BeginSeason(int season)
    {
        (LastSeason, LastPoints) = Battles > 0 ? (Season, Points) : (0, 0);
        (Season, Points, Wins, Battles) = (season, 0, 0, 0);
        Rewards.Clear();
    }

    public UserUltimateArenaDto Describe(long id) => new()
    {
        userId = id,
        seasonId = Season,
        point = Points,
        winCount = Wins,
        battleCount = Battles,
        totalWinCount = AllWins,
        totalBattleCount = AllBattles,
        maxRank = BestRank,
        playRewardList = [.. Rewards],
        freePlayCount = Plays,
        freePlayCountChargeAt = Day.AddDays(1),
        buyPlayCount = Purchases,
        battleAt = PlayedAt,
    };
}
