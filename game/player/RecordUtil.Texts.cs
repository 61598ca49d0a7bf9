/*
 * Turns the counts in userRecord into the texts of the statistics screens. Each getter has Find
 * pick the weekly or the career counts of a card, reads slots by the numbers in Param, and formats
 * them with Write, Rate or Share. Rates are computed in whole thousandths and cut off, not
 * rounded. Nothing is cached, so a text reflects the counts at the moment of the call, also after
 * Setting has put another record in place.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>The statistics as the screens show them. A card that never played has zeros.</summary>
public static partial class RecordUtil
{
    /// <summary>
    /// Nine innings of three outs, the span to which GetEra scales the runs.
    /// </summary>
    private const int OutsOfGame = 27;

    /// <summary>
    /// Shared by all cards without a record, so it must only be read: a count written here would
    /// show up for each of them. Taking it from a RecordData gives it the same number of slots as
    /// real counts.
    /// </summary>
    private static readonly int[] none = new RecordData().CareerRecord;

    public static string GetG(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_G);

    public static string GetH(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_H);

    public static string GetHR(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_HR);

    public static string GetRBI(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_RBI);

    public static string GetSteal(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_SBS);

    public static string GetWin(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_PW);

    public static string GetLose(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_PL);

    public static string GetPSO(int cardIndex, bool bWeekly) => Count(cardIndex, bWeekly, Param.ST_PSO);

    public static string GetTotalBase(int cardIndex, bool bWeekly) => Write(TotalBases(Find(cardIndex, bWeekly)));

    public static string GetAvg(int cardIndex, bool bWeekly)
    {
        var counts = Find(cardIndex, bWeekly);
        // One hit in three at-bats is 1000 * 1 / 3 = 333, shown as 0.333; without at-bats it is
        // 0.000.
        return Rate(Thousandths(counts[Param.ST_H], counts[Param.ST_AB]));
    }

    public static string GetObp(int cardIndex, bool bWeekly)
    {
        var counts = Find(cardIndex, bWeekly);
        // Divides by plate appearances, not at-bats, because walks and hits by pitch count as
        // well: 30 + 8 + 2 in 120 appearances gives 0.333.
        return Rate(Thousandths(TimesOnBase(counts), counts[Param.ST_PA]));
    }

    public static string GetSlg(int cardIndex, bool bWeekly)
    {
        var counts = Find(cardIndex, bWeekly);
        return Rate(Thousandths(TotalBases(counts), counts[Param.ST_AB]));
    }

    public static string GetOps(int cardIndex, bool bWeekly)
    {
        var counts = Find(cardIndex, bWeekly);
        var (atBats, appearances) = (counts[Param.ST_AB], counts[Param.ST_PA]);
        // Both parts are cut to thousandths before they are added, so the sum matches the two
        // texts of GetObp and GetSlg: 0.333 and 0.500 give 0.833. If either divisor is 0 the whole
        // is 0, so a batter with nothing but walks shows 0.000 here although his on-base rate is
        // 1.000.
        return Rate(atBats == 0 || appearances == 0
            ? 0
            : Thousandths(TotalBases(counts), atBats) + Thousandths(TimesOnBase(counts), appearances));
    }

    /// <summary>What batters hit against him.</summary>
    public static string GetPAvg(int cardIndex, bool bWeekly)
    {
        var counts = Find(cardIndex, bWeekly);
        // At-bats against a pitcher are derived: batters faced less walks and hit batters. 30
        // faced, 3 walked and 1 hit leave 26, and 6 hits then give 0.230.
        var atBats = counts[Param.ST_TBF] - counts[Param.ST_PBB] - counts[Param.ST_PHBP];
        // A negative difference becomes 0, which Thousandths answers with 0 instead of a negative
        // rate.
        return Rate(Thousandths(counts[Param.ST_PH], Math.Max(0, atBats)));
    }

    public static string GetSbPercent(int cardIndex, bool bWeekly) => Share(cardIndex, bWeekly, Param.ST_SBS, Param.ST_SBF);

    public static string GetWinPer(int cardIndex, bool bWeekly) => Share(cardIndex, bWeekly, Param.ST_PW, Param.ST_PL);

    public static string GetEra(int cardIndex, bool bWeekly)
    {
        const float NoOutYet = 99.99f;
        var counts = Find(cardIndex, bWeekly);
        var (runs, outs) = (counts[Param.ST_PER], counts[Param.ST_IP]);
        // Runs are tested first, so a pitcher without runs has 0.00 even before his first out;
        // runs without an out give the fixed 99.99 where the division would give infinity. The
        // cast keeps the fraction: 2 runs in 18 outs is 2 / 18 * 27 = 3.00, while whole numbers
        // would give 0.
        var average = runs == 0 ? 0 : outs == 0 ? NoOutYet : (float)runs / outs * OutsOfGame;
        // Rounds to two places, unlike the rates, and writes a point whatever the device's
        // language.
        return average.ToString("0.00", CultureInfo.InvariantCulture);
    }

    /// <summary>Whole innings and the outs of the last one.</summary>
    public static string GetIP(int cardIndex, bool bWeekly)
    {
        // The slot counts outs, not innings: 20 outs become 6.2, six innings and two outs. The
        // last digit is never above 2, so the text must not be parsed as a decimal.
        var outs = Find(cardIndex, bWeekly)[Param.ST_IP];
        return $"{outs / 3}.{outs % 3}";
    }

    /// <summary>All about a batter, in the order of the statistics' own table.</summary>
    public static List<string> GetTotalBatterRecord(int cardIndex, bool bWeekly)
    {
        // The 19 texts carry no labels, so a value is known only by its position; inserting or
        // moving one shifts the meaning of those after it.
        return
        [
            Of(Param.ST_G), Of(Param.ST_AB), Of(Param.ST_H), GetAvg(cardIndex, bWeekly), GetObp(cardIndex, bWeekly),
            GetSlg(cardIndex, bWeekly), GetOps(cardIndex, bWeekly), Of(Param.ST_2B), Of(Param.ST_3B), Of(Param.ST_HR),
            GetTotalBase(cardIndex, bWeekly), Of(Param.ST_R), Of(Param.ST_RBI), Of(Param.ST_BB), Of(Param.ST_SO),
            Of(Param.ST_SBS), Of(Param.ST_SBF), GetSbPercent(cardIndex, bWeekly), Of(Param.ST_HBP),
        ];

        string Of(int slot) => Count(cardIndex, bWeekly, slot);
    }

    public static List<string> GetTotalPitcherRecord(int cardIndex, bool bWeekly)
    {
        // 15 texts, again known only by position. The runs listed are all runs (ST_PR), while
        // GetEra works with ST_PER.
        return
        [
            Of(Param.ST_PW), Of(Param.ST_PL), GetEra(cardIndex, bWeekly), Of(Param.ST_G), Of(Param.ST_SV), Of(Param.ST_HLD),
            GetIP(cardIndex, bWeekly), Of(Param.ST_PSO), Of(Param.ST_PH), Of(Param.ST_PHR), Of(Param.ST_PR), Of(Param.ST_PBB),
            Of(Param.ST_PHBP), GetPAvg(cardIndex, bWeekly), GetWinPer(cardIndex, bWeekly),
        ];

        string Of(int slot) => Count(cardIndex, bWeekly, slot);
    }

    /// <summary>
    /// Only looks and never adds a record, unlike UserRecord.Of, so showing a card leaves the data
    /// to be saved unchanged. It hands out the live array, not a copy.
    /// </summary>
    private static int[] Find(int cardIndex, bool bWeekly) =>
        !userRecord.recordData.TryGetValue(cardIndex, out var record) ? none
        : bWeekly ? record.WeeklyRecord
        : record.CareerRecord;

    private static string Count(int cardIndex, bool bWeekly, int slot) => Write(Find(cardIndex, bWeekly)[slot]);

    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// ST_H already counts each hit once, so a double adds one more base, a triple two and a home
    /// run three. 10 hits with 2 doubles, 1 triple and 3 home runs make 10 + 2 + 2 + 9 = 23.
    /// </summary>
    private static int TotalBases(int[] counts) =>
        counts[Param.ST_H] + counts[Param.ST_2B] + (2 * counts[Param.ST_3B]) + (3 * counts[Param.ST_HR]);

    private static int TimesOnBase(int[] counts) => counts[Param.ST_H] + counts[Param.ST_BB] + counts[Param.ST_HBP];

    /// <summary>A share as a whole number, its rest dropped.</summary>
    private static int Thousandths(int part, int whole) => whole == 0 ? 0 : 1000 * part / whole;

    /// <summary>
    /// Three digits keep the zeros after the point: 50 becomes 0.050 and 1250 becomes 1.250.
    /// </summary>
    private static string Rate(int thousandths) => $"{thousandths / 1000}.{thousandths % 1000:D3}";

    private static string Share(int cardIndex, bool bWeekly, int success, int failure)
    {
        var counts = Find(cardIndex, bWeekly);
        var tries = counts[success] + counts[failure];
        // Cut off, not rounded: 2 successes and 1 failure give 66%. Without a try it is 0%, which
        // also avoids dividing by zero.
        return $"{(tries == 0 ? 0 : 100 * counts[success] / tries)}%";
    }
}
