namespace LateInnings.Services;

/// <summary>An invented player. Everything about him follows from his place among all of them.</summary>
public sealed record Person(int Place, Profile Profile, int Trophies, int Stadium, int Clan)
{
    public const long FirstId = 1_000_000;

    public long Id => FirstId + Place;

    /// <summary>Victories grow faster than trophies: the best have played for long.</summary>
    public int Wins => WinsAt(Trophies);

    public int Battles => Wins * 20 / (11 + (Trophies / 1500));

    public static int WinsAt(int trophies) => (trophies / 20) + (trophies * trophies / 30_000);

    /// <summary>Draws that are the same each time.</summary>
    /// <param name="purpose">Sets apart what is drawn for different things.</param>
    public Random Fate(int purpose) => new((Place * 31) + purpose);

    /// <summary>Statistics as such a career brings them.</summary>
    public UserStatusDto DescribeStatus()
    {
        var (fate, skill) = (Fate(1), 20 + (Trophies / 400));
        var batters = Battles * 9;
        var hits = batters * (skill + fate.Next(6)) / 100;
        return new UserStatusDto
        {
            TotalEarnedCoins = 300L * Battles,
            MaxTrophy = Trophies + fate.Next(40),
            WinStreak = fate.Next(3),
            HighestWinStreak = 2 + (skill / 4) + fate.Next(4),
            HighestLoseStreak = 2 + fate.Next(4),
            TotalWin = Wins,
            TotalLose = Battles - Wins,
            TotalBat = batters,
            TotalHit = hits,
            Total2BaseHit = hits / 5,
            Total3BaseHit = hits / 40,
            TotalHomeRun = hits / (5 + fate.Next(4)),
            RBI = hits / 3,
            TotalStrikeOut = batters / (4 + fate.Next(2)),
            TotalBaseOnBall = batters / (14 + fate.Next(8)),
            TotalHitBypitch = batters / 120,
            TotalSacrificeFly = batters / 90,
            TotalHomeRunPitcher = batters / (22 + fate.Next(8)),
            TotalHitPitcher = batters / (4 + fate.Next(2)),
            TotalBaseOnBallPitcher = batters / (15 + fate.Next(8)),
            TotalStrikeOutPitcher = batters * skill / 110,
        };
    }
}
