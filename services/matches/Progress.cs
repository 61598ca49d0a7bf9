namespace LateInnings.Services;

/// <summary>How far matches have brought a player.</summary>
public sealed class Progress
{
    /// <summary>The highest stadium that is open to him. It never falls.</summary>
    public int Stadium { get; set; } = 1;

    public int Trophies { get; set; }

    /// <summary>Matches he finished, and when he did so last.</summary>
    public int Battles { get; set; }

    public DateTime PlayedAt { get; set; }

    /// <summary>The best rank he ever had among all players; 0 for none.</summary>
    public int BestRank { get; set; }

    public UserStatusDto Status { get; set; } = new();

    /// <summary>The day to which today's wins and losses belong.</summary>
    public DateTime Today { get; set; }

    /// <summary>Thresholds of the trophy road whose rewards he took.</summary>
    public SortedSet<int> RoadTaken { get; set; } = [];

    /// <summary>Stadiums whose cards he took.</summary>
    public SortedSet<int> UnlocksTaken { get; set; } = [];

    /// <summary>Today's counts begin anew each day.</summary>
    public UserStatusDto StatusOn(DateTime now)
    {
        if (Today != now.Date)
        {
            Today = now.Date;
            Status.TodayWin = Status.TodayLose = 0;
        }

        return Status;
    }
}
