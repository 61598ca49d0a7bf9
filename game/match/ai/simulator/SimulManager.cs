/*
 * Forwards static calls to the SimulMain held by the live component, so callers need no reference
 * of their own. Created puts the component in Instance and builds the SimulMain; FirstStep then
 * empties the summaries and hands over the player data, so it relies on Created having run.
 * Destroyed clears both references, and a forwarding call outside that span fails on a null
 * reference. The end flag is static and outlives the component, while the two summary strings
 * belong to it.
 */
namespace LateInnings;

/// <summary>Where others reach the simulated game.</summary>
public class SimulManager : Component
{
    /// <summary>
    /// Really null until Created runs and again after Destroyed; the null! only quiets the
    /// compiler. A second component would take the place of the first here.
    /// </summary>
    public static SimulManager Instance { get; private set; } = null!;

    public static bool SimulEnd;
    public SimulMain sMain = null!;
    public string strGameSummury = "", strGameSummury2 = "";

    public static void InitGame(bool bHome) => Instance.sMain.InitGame(bHome);
    public static void SimulateOneGame(bool bHome, int homeStartOrd, int awayStartOrd)
    {
        // Lowered before the run, so that the end of an earlier game is not taken for the end of
        // this one.
        SimulEnd = false;
        try
        {
            Instance.sMain.SimulateOneGame(bHome, homeStartOrd, awayStartOrd);
        }
        finally
        {
            // Raised in finally, so it goes up even when the run throws, and the exception still
            // reaches the caller. True therefore means that the run is over, not that it
            // succeeded.
            SimulEnd = true;
        }
    }

    public static void GameSimulate() => Instance.sMain.GameSimulate();
    public static void SimulateGameToInning(int inning) => Instance.sMain.SimulateGameToInning(inning);
    public static void SimulNextInning(bool bChangeInningProcess) => Instance.sMain.SimulNextInning(bChangeInningProcess);
    public static void SimulationBatting(bool bPitchCount) => Instance.sMain.SimulationBatting(bPitchCount);
    public static void SimulationBattingOnly() => Instance.sMain.SimulationBattingOnly();
    public static void SimulInitBatter() => Instance.sMain.SimulInitBatter();
    public static bool SimulNextBatter(bool bChangeCheck) => Instance.sMain.SimulNextBatter(bChangeCheck);
    public static void SimulChangeInning(bool bChangeCheck) => Instance.sMain.SimulChangeInning(bChangeCheck);
    public static SimulGameInfo GetGameInfo() => Instance.sMain.GetGameInfo();
    public static SimulBattingData GetBattingResult() => Instance.sMain.GetBattingResult();
    public static bool GetHitterRunnerSafe() => Instance.sMain.GetHitterRunnerSafe();
    public static bool CheckChangeBatter() => Instance.sMain.CheckChangeBatter();
    public static bool CheckChangeRunner() => Instance.sMain.CheckChangeRunner();
    public static bool isEndGame() => Instance.sMain.isEndGame();
    public static void SyncGameRecord(BallPlayManager manager) => Instance.sMain.SyncGameRecord(manager);
    public static void SyncData(BallPlayManager manager, bool bFromSimulation, bool fastInningSimul, bool changeFlag) =>
        Instance.sMain.SyncData(manager, bFromSimulation, fastInningSimul, changeFlag);
    public static void SimulResultSetting(BallPlayManager? manager, bool bPitcherRecordSet) =>
        Instance.sMain.SimulResultSetting(manager, bPitcherRecordSet);
    public static void SyncRunner(runnerManager run) => Instance.sMain.SyncRunner(run);
    public static int GetChangerIndex(int index) => Instance.sMain.GetChangerIndex(index);
    public static void SetChangerIndex(int index, int value) => Instance.sMain.SetChangerIndex(index, value);
    public static CPlayer? GetChangePlayer(int index) => Instance.sMain.GetChangePlayer(index);
    public static CPlayer? getWinPitcher() => Instance.sMain.getWinPitcher();
    public static CPlayer? getLosePitcher() => Instance.sMain.getLosePitcher();
    public static SimulRunner? GetRunner(int index) => Instance.sMain.GetRunner(index);
    public static void SetRunner(CPlayer player, int index, int curPos) => Instance.sMain.SetRunner(player, index, curPos);
    public static bool IsGoodByeCondition(bool[] onBase) => Instance.sMain.IsGoodByeCondition(onBase);
    public static void SetGoodBye(bool bGoodBye) => Instance.sMain.SetGoodBye(bGoodBye);

    /// <summary>
    /// Type 1 picks the first summary; any other number, 0 and 2 alike, picks the second.
    /// </summary>
    public static string GetGameSummury(int type) => type == 1 ? Instance.strGameSummury : Instance.strGameSummury2;
    public static void AddGameSummuryInfo(string info, int type) { } // the summaries stay empty

    protected override void Created() => (Instance, sMain) = (this, new SimulMain());

    protected override void FirstStep()
    {
        strGameSummury = strGameSummury2 = "";
        sMain.initPlayerData(SimulPlayerManager.GetPlayer());
    }

    protected override void Destroyed() => (Instance, sMain) = (null!, null!);
}
