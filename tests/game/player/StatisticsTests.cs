/*
 * Checks the texts computed from a card's counters and the loading of saved records. Counters go
 * through AddRecord into the static RecordUtil.userRecord, and the getters format them for the
 * week or the career. The constructor replaces that shared record, so no test sees the counters of
 * another.
 */
namespace LateInnings.Tests;

/// <summary>Statistics of a card, and the week that ends with the arena's season.</summary>
public sealed class StatisticsTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public StatisticsTests() => RecordUtil.userRecord = new UserRecord();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void Averages_drop_what_is_behind_the_third_place()
    {
        // On base is (2 hits + 1 walk) / 5 = 0.600. Slugging is (2 hits + 1 extra base for the
        // double) / 4 = 0.750, and both add up to 1.350.
        Add(1, (Param.ST_PA, 5), (Param.ST_AB, 4), (Param.ST_H, 2), (Param.ST_BB, 1), (Param.ST_2B, 1));
        Add(1, (Param.ST_SBS, 3), (Param.ST_SBF, 1));
        // 2 / 3 is cut to 0.666. Ten outs are 3.1 innings, and 3 runs over them give 3 * 27 / 10 =
        // 8.10.
        Add(2, (Param.ST_AB, 3), (Param.ST_H, 2), (Param.ST_IP, 10), (Param.ST_PER, 3));
        // Runs without an out give 99.99 instead of a division by zero. Without an at-bat OPS
        // stays 0.000, although the walk alone would reach base.
        Add(3, (Param.ST_PER, 2), (Param.ST_PA, 1), (Param.ST_BB, 1));

        Check(1, ("0.600", RecordUtil.GetObp), ("0.750", RecordUtil.GetSlg), ("1.350", RecordUtil.GetOps));
        Check(1, ("75%", RecordUtil.GetSbPercent));
        Check(2, ("0.666", RecordUtil.GetAvg), ("8.10", RecordUtil.GetEra), ("3.1", RecordUtil.GetIP));
        Check(3, ("99.99", RecordUtil.GetEra), ("0.000", RecordUtil.GetOps), ("0%", RecordUtil.GetWinPer));
    }

    [Theory]
    [InlineData(null, 1)]
    [InlineData(11, 1)]
    [InlineData(12, 0)]
    public void A_new_season_begins_a_new_week_and_old_texts_get_their_missing_slots(int? season, int hits)
    {
        MainManager.MyInfo.Arena = season is { } id
            ? new UltimateArenaInformationResult { currentUltimateArenaSeason = new UltimateArenaSeason { seasonId = id } }
            : null;
        // The saved season is 11: the same season or no arena keeps the week's one hit, while
        // season 12 empties the week and leaves the career's 9.
        RecordUtil.Setting("""
            {"SeasonNum":11,"recordData":{"5":{"WeeklyRecord":[0,0,0,0,0,0,1],"CareerRecord":[0,0,0,0,0,0,9]}}}
            """);

        Assert.Equal((hits.ToString(), "9"), (RecordUtil.GetH(5, true), RecordUtil.GetH(5, false)));
        // The text holds seven slots, so this write needs the lists to have been lengthened on
        // loading. The empty and the unreadable text after it must leave the loaded card in place.
        RecordUtil.AddRecord(5, Param.ST_SHO, 1);
        RecordUtil.Setting("");
        RecordUtil.Setting("<html>");
        Assert.Single(RecordUtil.userRecord.recordData);
    }

    private static void Check(int card, params (string Expected, Func<int, bool, string> Text)[] texts)
    {
        foreach (var (expected, text) in texts)
            Assert.Equal(expected, text(card, true));
    }

    private static void Add(int card, params (int Slot, int Count)[] counts)
    {
        foreach (var (slot, count) in counts)
            RecordUtil.AddRecord(card, slot, count);
    }
}
