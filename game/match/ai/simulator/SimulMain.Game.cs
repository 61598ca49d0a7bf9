/*
 * Offers the controls of a simulated game and a view of its state. Many of the capitalised methods
 * just pass the call to a partner in lower case, sometimes without the arguments. The methods that
 * start or advance play have empty bodies, so a call leaves score, inning and runners as they
 * were. The real answers come from shared fields: gameInfo for the scores, curIndex for the side
 * at bat, bGameEnd and bInningEnd for progress, and the runner and changer arrays.
 */
namespace LateInnings;

// From the first at-bat to the last, and the exchange with a match that is shown.
public partial class SimulMain
{
    public void InitGame(bool bHome) => initGame();
    public void SimulateOneGame(bool bHome, int homeStartOrd, int awayStartOrd) => simulate();
    public void GameSimulate() => gameSimulate();
    public void SimulateGameToInning(int inning) => gameSimulateToInning(inning);
    public void SimulNextInning(bool bChangeInningProcess) => gameSimulateNextInning(bChangeInningProcess);
    public void SimulationBatting(bool bPitchCount) => battingSimulate(bPitchCount);
    public void SimulationBattingOnly() => battingOnlySimulate();
    public void SimulInitBatter() => initBatter();
    public bool SimulNextBatter(bool bChangeCheck) => nextBatter(bChangeCheck);
    public void SimulChangeInning(bool bChangeCheck) => changeInning(bChangeCheck);
    public SimulGameInfo GetGameInfo() => gameInfo;
    /// <summary>
    /// Each call builds a new result whose index is -1; nothing in it comes from an earlier at-bat.
    /// </summary>
    public SimulBattingData GetBattingResult() => makeResult(-1);
    public bool GetHitterRunnerSafe() => getHitterRunnerSafe();
    public bool CheckChangeBatter() => false;
    public bool CheckChangeRunner() => false;
    public bool isEndGame() => bGameEnd;
    /// <summary>
    /// The sync methods copy nothing in either direction, so the manager and the simulation keep
    /// their own values.
    /// </summary>
    public void SyncGameRecord(BallPlayManager manager) { }
    public void SyncData(BallPlayManager manager, bool bFromSimulation, bool fastInningSimul, bool changeFlag) { }
    public void SimulResultSetting(BallPlayManager? manager, bool bPitcherRecordSet) => resultSetting(bPitcherRecordSet);
    public void SyncRunner(runnerManager run) { }
    public int GetChangerIndex(int index) => changerIndex[index];
    public void SetChangerIndex(int index, int value) => changerIndex[index] = value;
    public CPlayer? GetChangePlayer(int index) => null;
    public CPlayer? getWinPitcher() => null;
    public CPlayer? getLosePitcher() => null;
    /// <summary>
    /// Null stands for a base slot that isn't active, even if a runner object is still stored
    /// there, so callers must check for it.
    /// </summary>
    public SimulRunner? GetRunner(int index) => runnerActive[index] ? runner[index] : null;
    public void SetRunner(CPlayer player, int index, int curPos) { }
    public bool IsGoodByeCondition(bool[] onBase) => isGoodByeCondition(onBase);
    public void SetGoodBye(bool bGoodBye) => setGoodByeHit(bGoodBye);

    public void initGame() { }
    public void simulate() { }
    public void gameSimulate() { }
    public void gameSimulateToInning(int inning) { }
    public void gameSimulateNextInning(bool bChangeInningProcess) { }
    public void battingSimulate(bool bPitchCount) { }
    public void battingOnlySimulate() { }
    public void initBatter() { }
    /// <summary>
    /// The answer is the current vsSkillType flag; no batter is advanced, and bChangeCheck has no
    /// influence.
    /// </summary>
    public bool nextBatter(bool bChangeCheck) => vsSkillType;
    public void changeInning(bool bChangeCheck) { }
    public SimulBattingData makeResult(int index) => new() { index = index };
    public bool getHitterRunnerSafe() => false;
    public void resultSetting(bool bPitcherRecordSet) { }
    public bool isGoodByeCondition(bool[] onBase) => false;
    public void setGoodByeHit(bool bGoodBye) { }

    public void initPlayer() { }
    /// <summary>
    /// Only stores the reference, so later changes to that player are seen here too.
    /// </summary>
    public void initPlayerData(SimulPlayer player) => sPlayer = player;
    /// <summary>
    /// Always false and independent of bGameEnd; isEndGame is the one that reads the flag.
    /// </summary>
    public bool checkEndGame() => false;
    public bool checkGoodByeGame() => false;
    public bool CheckBattingviewSkill(BallPlayManager manager) => false;
    public bool setBattingviewSkill() => false;
    public bool SetBattingviewSkill() => false;
    public bool battingPlaying(bool bStealCheck) => false;
    public bool inningPlaying() => !bInningEnd;
    /// <summary>
    /// The exact opposite of isEndGame, from the same flag.
    /// </summary>
    public bool gamePlaying() => !bGameEnd;
    public bool simulateByBatting() => false;
    public void setInningScoreClose(bool topInning) { }
    public void CheckSkillByPitch() { }
    /// <summary>
    /// Hands out the buffer without copying it, so a caller who writes to it changes the
    /// simulation's own data.
    /// </summary>
    public int[] getSkillBuff() => vsSkillBuffer;
    public int getOffeseScore() => gameInfo.run[curIndex];
    /// <summary>
    /// The other team is found as 1 - curIndex, so the index must be 0 or 1. With runs of 3 and 5
    /// and curIndex 1, the offence has 5 and the defence 3.
    /// </summary>
    public int getDefenseScore() => gameInfo.run[1 - curIndex];
    /// <summary>
    /// Positive when the given team leads: with runs of 3 and 5, team 0 gets -2 and team 1 gets 2.
    /// </summary>
    public int getScoreGab(int team) => gameInfo.run[team] - gameInfo.run[1 - team];
}
