/*
 * Rates the bench against the men on the field and returns slot numbers, with −1 for nobody. The
 * case methods look at inning and score, the index methods pick a man through Bench, and
 * BestOfBench first makes sure that somebody there could field for the one leaving. The checks for
 * a due change answer false, so only a direct call to changeFielder or changePlayer sets a change
 * going.
 */
namespace LateInnings;

// Who could come off the bench. A caller may ask; the game itself replaces nobody.
public partial class SimulMain
{
    /// <summary>
    /// A gap of 0 says no in innings 6 and 7 but yes from the 8th on, while a gap of 1 does the
    /// reverse. A negative gap passes from the 6th on.
    /// </summary>
    public bool changeBatterCase(int team) => currentInning switch
    {
        < SimulParm.BATTER_CHANGE_INNING => false,
        < 8 => getScoreGab(team) is <= 2 and not 0,
        _ => getScoreGab(team) <= 0,
    };

    public bool changeRunnerCase(int team, int slot) =>
        currentInning >= SimulParm.RUNNER_CHANGE_INNING && Math.Abs(getScoreGab(team)) < 3;

    /// <summary>The best hitter of the bench against this pitcher, if he is better than the batter; otherwise −1.</summary>
    public int getChangeBatterIndex(int team, CPlayer batter)
    {
        var isLefty = pitcher.getThrowHand() == 0;
        // The same rating is applied to the batter and to the bench, so the two compare fairly
        // against this pitcher's hand. On a tie the lower slot wins, since the sort keeps the
        // order of Bench.
        return BestOfBench(team, batter, player => player.getBatterPowerValue(isLefty), static _ => true);
    }

    /// <summary>A really fast man of the bench, for a runner who is slow or much slower; otherwise −1.</summary>
    public int getChangeRunnerIndex(int team, CPlayer runner)
    {
        // A runner at 25000 gives way to anyone from 50000 up, but one at 35000 only to a man
        // above 65000.
        const int Fast = 50000, Slow = 30000;
        var own = runner.runnerPowerValue;
        return BestOfBench(team, runner, static player => player.runnerPowerValue,
            speed => speed >= Fast && (own < Slow || speed > own + Slow));
    }

    /// <summary>
    /// Takes the first fit by slot number, not the best one. With same set, the position has to
    /// match exactly; otherwise its group is enough.
    /// </summary>
    public int getChangeFielderIndex(int team, int position, bool same) => Bench(team)
        .Where(man => same ? man.Player.pos == position : checkSimilarPosition(position, man.Player.pos))
        .Select(static man => man.Index).FirstOrDefault(-1);

    public void changeFielder(int team, int position, int order)
    {
        var exact = getChangeFielderIndex(team, position, true);
        // Without a man for the position or its group nothing is touched. If only the group fits,
        // exact is −1, and that is what the slot receives.
        if (exact < 0 && !checkSimilarPositionOnBench(team, position))
            return;
        (changerIndex[FielderChanger - 1], changerIndex[FielderChanger]) = (order, exact);
        changePlayer();
    }

    /// <summary>
    /// Pitchers are like nobody, not even each other, so a leaving pitcher never finds a substitute
    /// through this test.
    /// </summary>
    public bool checkSimilarPosition(int pos1, int pos2) => pos1 != CPlayer._PITCHER && GroupOf(pos1) == GroupOf(pos2);

    public bool checkSimilarPositionOnBench(int team, int position) => getChangeFielderIndex(team, position, false) >= 0;

    public void changePlayer() => sPlayer.SetFielderChange();

    // No change is ever due.
    public bool CheckChangeBatter() => false;
    public bool CheckChangeRunner() => false;
    public bool checkChangeBatter() => false;
    public bool checkChangeRunner() => false;
    public bool checkBatterChanged() => false;
    public bool runnerChangeNeedCheck() => false;
    public CPlayer? GetChangePlayer(int index) => null;
    public void checkChangeFielder() { }
    public void fielderChangeNeedCheck() { }

    /// <summary>
    /// The arms are tried from the highest position down: outfielders share one group and
    /// infielders another, while the catcher stands alone.
    /// </summary>
    private static int GroupOf(int position) => position switch
    {
        >= CPlayer._LEFTFIELDER => CPlayer._LEFTFIELDER,
        >= CPlayer._FIRSTBASEMAN => CPlayer._FIRSTBASEMAN,
        _ => position,
    };

    /// <summary>
    /// Bench slots start after the batting order. Empty slots and men already taken out are
    /// skipped, and the query reads sPlayer anew each time it is enumerated.
    /// </summary>
    private IEnumerable<(int Index, CPlayer Player)> Bench(int team) =>
        from index in Enumerable.Range(SimulPlayer.NUM_BATTER, SimulPlayer.NUM_FIELDER - SimulPlayer.NUM_BATTER)
        let player = sPlayer.GetFielder(team, index, false)
        where player != null && !sPlayer.GetFielderOut(team, index, false)
        select (index, player);

    /// <summary>Nobody leaves unless somebody of the bench could field for him.</summary>
    private int BestOfBench(int team, CPlayer leaving, Func<CPlayer, int> valueOf, Func<int, bool> isEnough) =>
        !checkSimilarPositionOnBench(team, leaving.pos) ? -1 : Bench(team)
            .Where(man => valueOf(man.Player) > valueOf(leaving) && isEnough(valueOf(man.Player)))
            .OrderByDescending(man => valueOf(man.Player)).Select(static man => man.Index).FirstOrDefault(-1);
}
