/*
 * Turns whole-number totals into printed baseball figures. The private helpers compute in
 * thousandths or hundredths with integer division, which drops the remainder, and only the last
 * step makes a decimal text: 2 hits in 3 at-bats give 666 and print as "0.666".
 */
using System.Globalization;

namespace LateInnings;

// A player's figures as they are printed. Nothing is rounded up.
public static partial class Util
{
    /// <summary>
    /// Printed as 99.99, for a pitcher who let runs in without getting an out.
    /// </summary>
    private const int NoOuts = 9999; // hundredths

    public static string GetAvgString(int atBats, int hits) => Thousandths(PerThousand(hits, atBats));

    public static string GetSlugString(int atBats, int hits, int doubles, int triples, int homeRuns) =>
        Thousandths(Slugging(atBats, hits, doubles, triples, homeRuns));

    /// <summary>
    /// Both parts are cut to thousandths before they are added, so the sum matches the two printed
    /// figures.
    /// </summary>
    public static string GetOpsString(
        int appearances, int atBats, int hits, int doubles, int triples, int homeRuns, int walks, int hitByPitches) =>
        Thousandths(Slugging(atBats, hits, doubles, triples, homeRuns) + PerThousand(hits + walks + hitByPitches, appearances));

    /// <summary>Earned runs in nine innings.</summary>
    public static string GetErrString(int outs, int runs) => Hundredths(outs > 0 ? runs * 2700 / outs : runs > 0 ? NoOuts : 0);

    /// <summary>
    /// Three outs make an inning, times 100 for hundredths: 7 hits and walks in 15 outs give 140,
    /// "1.40".
    /// </summary>
    public static string GetWHIPString(int outs, int hitsAndWalks) => Hundredths(outs > 0 ? hitsAndWalks * 300 / outs : NoOuts);

    // Players earn no honours, levels add no experience, and all ratings are written alike.
    public static string? pitcherAchieve(CPlayer player) => null;

    public static int getPlayerTotalExp(int level, int grade, int experience) => experience;

    public static Font? GetOverallFont(int overall) => null;

    /// <summary>
    /// Hits already count one base for each hit, so a double adds one more, a triple two and a home
    /// run three.
    /// </summary>
    private static int Slugging(int atBats, int hits, int doubles, int triples, int homeRuns) =>
        PerThousand(hits + doubles + (2 * triples) + (3 * homeRuns), atBats);

    private static int PerThousand(int part, int whole) => whole > 0 ? part * 1000 / whole : 0;

    private static string Thousandths(int value) => (value / 1000m).ToString("0.000", CultureInfo.InvariantCulture);

    private static string Hundredths(int value) => (value / 100m).ToString("0.00", CultureInfo.InvariantCulture);
}
