/*
 * Settles every question about substitutions and pitchers of record with a fixed answer, so
 * pitchers, batters, runners and fielders stay as they are. Searches for a player give -1,
 * conditions give false and values give 0, while the methods that would carry out a change do
 * nothing. No state is read or written.
 */
namespace LateInnings;

// Relief pitchers, pitchers of record and men from the bench.
public partial class SimulMain
{
    public void initPitcher(bool changed) { }
    public void setChangeFlagInit(int team) { }
    public void checkWinLoseIndex() { }
    public void SetWinLoseIndex(int[] win, int[] lose) { }
    /// <summary>
    /// No position in a list can be -1, so callers must test for it before they use the answer as
    /// an index.
    /// </summary>
    public int getReiefIndex(int team, ChangeType type) => -1;
    public int getChangePitcher(int team, ChangeType type) => -1;
    public int getPitcherValue(CPlayer player) => 0;
    public int getPitchedInning() => 0;
    public int potentialScoreLoss() => 0;
    /// <summary>
    /// Gives 0, not the -1 of the searches above, so a test for a negative number won't reveal that
    /// no loser was determined.
    /// </summary>
    public int getLosePitcherIndex() => 0;
    public bool checkPitcherChanged() => false;
    public bool checkChangePitcher() => false;
    public bool pitcherChanging() => false;
    public bool checkSaveCondition(bool starter, int gap) => false;
    public bool checkLongReliefCondition(bool starter, int gap, int runs, ChangeType type) => false;
    public bool checkChaseCondition(bool starter, int gap, int runs, ChangeType type) => false;
    public bool checkSetupCondition(bool starter, int gap, int runs, ChangeType type) => false;
    public bool checkFatigueCase() => false;
    /// <summary>
    /// False for any team and index, as with the loss and the save below, so these checks credit
    /// nobody.
    /// </summary>
    public bool checkWinPitcher(int team, int index) => false;
    public bool checkLosePitcher(int team, int index) => false;
    public bool checkSavePitcher(int team) => false;

    public bool changeBatterCase(int team) => false;
    public bool changeRunnerCase(int team, int slot) => false;
    public bool checkSimilarPosition(int pos1, int pos2) => false;
    public bool checkSimilarPositionOnBench(int team, int position) => false;
    public bool checkChangeBatter() => false;
    public bool checkChangeRunner() => false;
    public bool checkBatterChanged() => false;
    public bool runnerChangeNeedCheck() => false;
    /// <summary>
    /// The searches on the bench follow the same rule as those for relief pitchers: -1 means that
    /// nobody comes in.
    /// </summary>
    public int getChangeBatterIndex(int team, CPlayer batter) => -1;
    public int getChangeRunnerIndex(int team, CPlayer runner) => -1;
    public int getChangeFielderIndex(int team, int position, bool same) => -1;
    public void changeFielder(int team, int position, int order) { }
    public void changePlayer() { }
    public void checkChangeFielder() { }
    public void fielderChangeNeedCheck() { }
}
