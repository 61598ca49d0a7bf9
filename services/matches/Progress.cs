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

    /// <summary>Adds what a match showed of him.</summary>
    public void Add(BattleProfileDto match)
    {
        Status.TotalBat += Possible(match.Bat);
        Status.TotalHit += Possible(match.Hit);
        Status.Total2BaseHit += Possible(match.Base2Hit);
        Status.Total3BaseHit += Possible(match.Base3Hit);
        Status.TotalHomeRun += Possible(match.HomeRun);
        Status.RBI += Possible(match.RBI);
        Status.TotalScore += Possible(match.Score);
        Status.TotalStrikeOut += Possible(match.StrikeOut);
        Status.TotalBaseOnBall += Possible(match.BaseOnBall);
        Status.TotalHitBypitch += Possible(match.HitByPitch);
        Status.TotalSacrificeFly += Possible(match.SacrificeFly);
        Status.TotalHomeRunPitcher += Possible(match.HomeRunPitcher);
        Status.TotalHitPitcher += Possible(match.HitPitcher);
        Status.TotalEarnedRun += Possible(match.EarnedRun);
        Status.TotalBaseOnBallPitcher += Possible(match.BaseOnBallPitcher);
        Status.TotalStrikeOutPitcher += Possible(match.StrikeOutPitcher);
    }

    /// <summary>No match brings more of anything than this, or less than nothing.</summary>
    private static int Possible(int count) => Math.Clamp(count, 0, 200);

    /// <summary>Counts a victory or a defeat of the day, in the arena too, and tells whether it is the first victory.</summary>
    public bool CountToday(bool isWon, DateTime now)
    {
        var status = StatusOn(now);
        if (isWon)
        {
            return ++status.TodayWin == 1;
        }

        status.TodayLose++;
        return false;
    }

    /// <summary>Counts a victory or a defeat, and tells whether it is his first victory, ever and of the day.</summary>
    public (bool IsFirst, bool IsFirstOfDay) Count(bool isWon, DateTime now)
    {
        var (status, isFirstOfDay) = (Status, CountToday(isWon, now));
        if (!isWon)
        {
            status.TotalLose++;
            status.WinStreak = 0;
            status.HighestLoseStreak = Math.Max(status.HighestLoseStreak, ++status.LoseStreak);
            return (false, false);
        }

        status.TotalWin++;
        status.LoseStreak = 0;
        status.HighestWinStreak = Math.Max(status.HighestWinStreak, ++status.WinStreak);
        return (status.TotalWin == 1, isFirstOfDay);
    }

    /// <summary>Adds or takes trophies, and tells whether they opened a stadium.</summary>
    public bool AddTrophies(int trophies, DatabaseManager rows)
    {
        Trophies += trophies;
        Status.MaxTrophy = Math.Max(Status.MaxTrophy, Trophies);
        var before = Stadium;
        Stadium = Math.Max(Stadium, TrophyRoad.StadiumAt(rows, Trophies));
        return Stadium > before;
    }
}
