/*
 * Turns a player's totals into the text of one statistics line, either a shortened count or a rate
 * with three decimals. The line numbers have to agree with Idx in the statistics table, from which
 * CareerSheet takes the names. CareerSheet drops the hidden line with IsShown before it calls
 * Write.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>The values of a profile's statistics, by the number of their line.</summary>
public static class CareerFigures
{
    /// <summary>
    /// Write has no case for this line and would give it an empty text.
    /// </summary>
    private const int HiddenLine = 2;

    public static bool IsShown(ProfileStatsData line) => line.Idx != HiddenLine;

    public static string Write(int line, UserStatusDto status, long coins) => line switch
    {
        1 => Count(coins),
        3 => Count(status.MaxTrophy),
        4 => Count(status.TotalWin + status.TotalLose),
        5 => Count(status.TotalWin),
        6 => Rate(Share(status.TotalWin, status.TotalWin + status.TotalLose)),
        7 => Count(status.WinStreak),
        8 => Rate(Share(status.TotalHit, status.TotalBat)),
        9 => Count(status.TotalHomeRun),
        10 => Count(status.TotalHit),
        11 => Count(status.RBI),
        12 => Count(status.TotalScore),
        13 => Count(status.TotalBaseOnBall),
        14 => Count(status.TotalStrikeOut),
        15 => Rate(OnBase(status)),
        16 => Rate(Slugging(status)),
        17 => Rate(OnBase(status) + Slugging(status)),
        18 => Count(status.TotalHomeRunPitcher),
        19 => Count(status.TotalHitPitcher),
        20 => Count(status.TotalEarnedRun),
        21 => Count(status.TotalBaseOnBallPitcher),
        22 => Count(status.TotalStrikeOutPitcher),
        _ => "",
    };

    /// <summary>
    /// Free passes count on both sides, sacrifice flies only below: 30 hits, 10 walks and 100
    /// at-bats give 40 / 110, written "0.364".
    /// </summary>
    private static double OnBase(UserStatusDto status)
    {
        var freePasses = status.TotalBaseOnBall + status.TotalHitBypitch;
        return Share(status.TotalHit + freePasses, status.TotalBat + freePasses + status.TotalSacrificeFly);
    }

    /// <summary>Every hit is a base, and the longer ones add theirs.</summary>
    private static double Slugging(UserStatusDto status) =>
        Share(status.TotalHit + status.Total2BaseHit + (2L * status.Total3BaseHit) + (3L * status.TotalHomeRun), status.TotalBat);

    /// <summary>
    /// A player without games gets 0 instead of NaN. The cast comes before the division, as whole
    /// numbers would turn 3 / 4 into 0.
    /// </summary>
    private static double Share(long part, long whole) => whole == 0 ? 0 : (double)part / whole;

    private static string Count(long value) => GameConfig.ChangeNumbertoKNumber(value);

    private static string Rate(double value) => value.ToString("0.000", CultureInfo.InvariantCulture);
}
