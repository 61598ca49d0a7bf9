/*
 * Gives the rest of SimulMain fixed answers about runners and bases: the actions have empty
 * bodies, and the questions return false, 0 or null. getBattingResult ends by asking setRun, so
 * once an at-bat is booked its answer is false unless BookOut has already reported the last out.
 */
namespace LateInnings;

// Runners, throws, steals and bunts.
public partial class SimulMain
{
    public void initRunnerBase() { }
    public void initFielder(bool bChangeCheck) { }
    public void addScore(int slot) { }
    public void removeRunner(int slot, RunnerState state, int baseIndex) { }
    public void setErrorCase(SimulResultState state) { }
    public bool setRun(SimulResultState state) => false;
    public bool setSteal(StealResultState state) => false;
    public bool checkStealBase() => false;
    public int getAvailableIndex() => 0;
    public int getAddBase(SimulResultState state) => 0;
    public int moveRunner(int baseIndex, int bases, int slot) => 0;
    public int getRunnerIndex(int baseIndex) => 0;
    public int getRunnerDestIndex(int baseIndex) => 0;
    public int getThrowBaseIndex(int fielderIndex) => 0;
    public int resetCatchFielder(int index) => 0;
    public int getPutOutIndex(int throwBase, int fielderIndex) => 0;
    public int checkBuntTry() => 0;
    public SimulRunner? getRunner(int baseIndex) => null;
    public void tiebreakSetting() { }
    public void twoOutBaseLoadSetting() { }
}
