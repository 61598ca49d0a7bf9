/*
 * Tests how the match manager turns single plays into counts, result texts and the batter's
 * profile. MatchTable.Duel prepares a fresh manager for each case. The tests set the flags that a
 * play would have left on manager, batter or field, call a counting method directly and read the
 * fields back, so no match has to run.
 */
namespace LateInnings.Tests.Match;

public class CountTests
{
    private readonly MatchTable table = new();

    public CountTests() => table.Duel();

    private BallPlayManager Manager => table.Manager;

    [Fact]
    public void Fouls_stop_at_two_strikes_unless_bunted()
    {
        // The strikes go 1, 2, 2: the third foul adds neither a strike nor an out. With bBunt set,
        // the next foul is a strikeout.
        for (var foul = 0; foul < 3; foul++)
            Manager.foulCall();
        Assert.Equal((2, 0), (Manager.nStrikeCount, Manager.nOutCount));

        Manager.batter.bBunt = true;
        Manager.foulCall();
        Assert.Equal((1, "strike out", 1), (Manager.nOutCount, Manager.strBatterResult, Manager.battleProfileDto.StrikeOut));
        Assert.Equal(PitcherState._GET_STRIKEOUT, Manager.pitcher.pState);
    }

    [Fact]
    public void Outs_of_one_play_make_a_double_play_and_the_fourth_counts_for_nothing()
    {
        Manager.strFieldOutType = "6-4-3";
        var results = new List<(string, int, bool)>();
        for (var outs = 0; outs < 4; outs++)
        {
            // The flag is raised anew before each out, and the last assertion finds it back at 0.
            Manager.setOutFlag(BallPlayManager._PO_FLAG);
            Manager.addOutCount();
            results.Add((Manager.strBatterResult, Manager.nDPCount[0], Manager.bThreeOutChange));
        }

        // The second and third out each add to nDPCount, and the third also sets the change of
        // sides. The fourth leaves the text, the count and the outs, at three, as they were.
        Assert.Equal(
            [
                ("6-4-3 out", 0, false), ("6-4-3 double play", 1, false), ("6-4-3 double play", 2, true),
                ("6-4-3 double play", 2, true),
            ],
            results);
        Assert.Equal((3, 0), (Manager.nOutCount, Manager.outFlag));
    }

    [Theory]
    [InlineData(SimulBuntType.NONE, true, 1, "sac fly")]
    [InlineData(SimulBuntType.SACRIFY, false, 0, "sac bunt")]
    [InlineData(SimulBuntType.SQUEEZE, false, 0, "squeeze")]
    public void Sacrifices_are_no_at_bats(SimulBuntType bunt, bool fly, int flies, string text)
    {
        Manager.batter.buntType = Manager.batter.buntSuccess = bunt;
        Manager.batter.bSacFly = fly;
        Manager.field.firstThrowTarget = FieldParm.FIRSTBASE_INDEX;
        Manager.addOutCount();

        var profile = Manager.battleProfileDto;
        // A sacrifice takes the at-bat back. None was entered beforehand here, so the count shows
        // -1.
        Assert.Equal((-1, flies, text), (profile.Bat, profile.SacrificeFly, Manager.strBatterResult));
    }

    [Fact]
    public void Who_reaches_base_while_another_is_put_out_has_no_hit()
    {
        Manager.nOutCount = 1;
        // With an out on the play, reaching first is refused as a hit: the count stays 0 and the
        // text says why.
        Assert.False(Manager.setHitCount(0, true));
        Assert.Equal((0, " (fielder's choice)"), (Manager.nHitCount[0], Manager.strBatterResult));

        (Manager.strHitType, Manager.strHitType2) = ("infield", "left");
        // 0 to 3 stand for single, double, triple and home run. All four count as hits, and the
        // last three also have their own column.
        foreach (var reached in Enumerable.Range(0, 4))
            Assert.True(Manager.setHitCount(reached, true));
        var profile = Manager.battleProfileDto;
        Assert.Equal((4, 1, 1, 1), (profile.Hit, profile.Base2Hit, profile.Base3Hit, profile.HomeRun));
        Assert.Equal(("left homerun", 4, 1), (Manager.strBatterResult, Manager.consecutiveHit, Manager.pitcher.conHR));
    }

    /// <summary>
    /// The strikeout enters the profile either way; only the out depends on whether the batter may
    /// run.
    /// </summary>
    [Theory]
    [InlineData(true, 0, "")]
    [InlineData(false, 1, "strike out not out")]
    public void A_dropped_third_strike_is_an_out_only_for_who_may_not_run(bool runs, int outs, string text)
    {
        Manager.setNotOutSituation(runs);
        Assert.Equal((outs, 1, text), (Manager.nOutCount, Manager.battleProfileDto.StrikeOut, Manager.strBatterResult));
    }
}
