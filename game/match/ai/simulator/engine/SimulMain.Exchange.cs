/*
 * Answers questions about the simulated game and copies state between it and a match shown through
 * a BallPlayManager. makeResult turns the last at-bat into a record and then clears marks of that
 * at-bat, so reading a result changes the simulator. To take over a running match, a caller uses
 * SyncData for players, score, outs and sides, and SyncRunner for the bases, which SyncData leaves
 * alone. In the other direction SyncData goes through HandBack. Both directions share CopyRecords,
 * so the paired score arrays are listed once.
 */
namespace LateInnings;

// What a caller gets to know, and the exchange with a match that is shown.
public partial class SimulMain
{
    /// <summary>
    /// This is not a plain read. makeResult zeroes the pitch count and the bunt result once the
    /// record holds them, so a second call for the same at-bat reports 0 pitches and no bunt.
    /// </summary>
    public SimulBattingData GetBattingResult() => makeResult(-1);
    public bool GetHitterRunnerSafe() => getHitterRunnerSafe();
    public int GetChangerIndex(int index) => changerIndex[index];
    /// <summary>
    /// BeginHalf puts the entry at FielderChanger back to -1, so a value stored there does not
    /// outlive the half.
    /// </summary>
    public void SetChangerIndex(int index, int value) => changerIndex[index] = value;
    /// <summary>
    /// The index is a slot, not a base. A slot that is not active gives null, even though its
    /// SimulRunner object still exists.
    /// </summary>
    public SimulRunner? GetRunner(int index) => runnerActive[index] ? runner[index] : null;

    public void SetRunner(CPlayer player, int index, int curPos)
    {
        if (GetRunner(index) is { } one)
            (one.runner, one.curPos) = (player, curPos);
    }

    public bool getHitterRunnerSafe() => resultState is not
        (SimulResultState.StrikeOut or SimulResultState.Grounder or SimulResultState.FlyOut or SimulResultState.LineOut);

    /// <summary>The record of the at-bat. Its pitches go with it, and are no longer added to the team's.</summary>
    public SimulBattingData makeResult(int index)
    {
        // The spread expressions copy the runner arrays, so the record keeps its values when later
        // play changes the simulator's own arrays. A count that has reached its maximum is stored
        // one below it.
        var record = new SimulBattingData
        {
            index = index,
            curBallCount = Math.Clamp(gameInfo.ballCount, 0, SimulParm.MAX_BALLCOUNT - 1),
            curStrikeCount = Math.Clamp(gameInfo.strikeCount, 0, SimulParm.MAX_STRIKECOUNT - 1),
            pitchNum = pitchedNum,
            hitType = hitType,
            buntResultType = buntResultType,
            result = resultState,
            fIndex = fIndex,
            bTimingResult = bTimingResult,
            bContactResult = bContactResult,
            stealState = runnerStealState,
            bRunnerActive = [.. runnerActive],
            runnerValue = [.. runnerValue],
            runnerCurPos = [-1, -1, -1, -1],
        };
        // Slots that are not active keep the -1 set above as their position and get no name.
        foreach (var slot in ActiveSlots)
        {
            record.runnerName[slot] = runner[slot].runner.getName();
            (record.runnerCurPos[slot], record.runnerLineup[slot]) = (runner[slot].curPos, runner[slot].lineup);
        }

        (bStealTry, bStealSuccess, pitchedNum, doublePlayStep) = (false, false, 0, 0);
        (buntType, buntResultType) = (SimulBuntType.NONE, SpecificBuntType.NONE);
        return record;
    }

    public void SimulResultSetting(BallPlayManager? manager, bool bPitcherRecordSet)
    {
        if (manager != null)
            CopyRecords(manager, toMatch: false);
        resultSetting(bPitcherRecordSet);
    }

    public void resultSetting(bool bPitcherRecordSet) => sPlayer.setTeamStat(gameInfo, currentInning, bTopInning);

    public void SyncGameRecord(BallPlayManager manager)
    {
        CopyRecords(manager, toMatch: false);
        gameInfo.initCount(false);
        gameInfo.outCount = manager.nOutCount;
        gameInfo.setCurrentInning(currentInning = manager.nInningCount);
        (bTopInning, bMyHome) = (manager.bTopInning, manager.bMyHome);
        // The visitors bat in the top half. With the player's team at home, a top half gives true
        // == true, so the CPU bats; the bottom half gives false == true, so the player's team
        // does.
        curIndex = bTopInning == bMyHome ? CPUTEAM : MYTEAM;
    }

    /// <summary>Copies the state of the game in one direction.</summary>
    /// <param name="manager">The match that is shown.</param>
    /// <param name="bFromSimulation">Towards the match.</param>
    /// <param name="fastInningSimul">Towards the match: it changes sides by itself.</param>
    /// <param name="changeFlag">Towards the simulator: the half is over.</param>
    public void SyncData(BallPlayManager manager, bool bFromSimulation, bool fastInningSimul, bool changeFlag)
    {
        Log.Info(bFromSimulation ? "SyncData To Game" : "SyncData To Simulation");
        if (bFromSimulation)
        {
            HandBack(manager, fastInningSimul);
            return;
        }

        (batter, pitcher) = (manager.batter.pBatter, manager.pitcher.pPitcher);
        for (var position = 0; position < fielder.Length; position++)
            fielder[position].setFielder(manager.field.fielder[position].pFielder);
        SyncGameRecord(manager);
        bInningEnd = changeFlag;
    }

    public void SyncRunner(runnerManager run)
    {
        for (var slot = 0; slot < runner.Length; slot++)
        {
            (runnerActive[slot], bOnBase[slot]) = (run.runnerActive[slot], run.bOnBase[slot]);
            // A slot is taken over in full only when it is active. Otherwise both positions become
            // -1, so a search by base can't find a runner who has left.
            if (runnerActive[slot])
                TakeRunner(slot, run.runner[slot], run.nHitterRunnerIndex == run.runner[slot].runnerIndex);
            else
                runner[slot].dstPos = runner[slot].curPos = -1;
            runnerValue[slot] = (int)(runnerActive[slot] ? RunnerState.OnBase : RunnerState.None);
            runnerCurPos[slot] = runner[slot].curPos;
        }
    }

    private void TakeRunner(int slot, Runner shown, bool isBatter)
    {
        var one = runner[slot];
        // The runner is set up first and the match's destination and marks are written afterwards,
        // so the setup can't overwrite them.
        one.makeRunnerOnBase(shown.pRunner, shown.arrayIndex, shown.currentPos);
        (one.dstPos, one.bHitterRunner) = (shown.destPos, isBatter);
        (one.bErrorRunner, one.bLastPitcher, one.bChangedRunner) = (shown.bErrorRunner, shown.bLastPitcher, shown.bChangedRunner);
        if (isBatter)
            hitterRunnerIndex = curRunnerIndex = slot;
    }

    private void HandBack(BallPlayManager manager, bool keepsSides)
    {
        CopyRecords(manager, toMatch: true);
        (manager.nInningCount, manager.nOutCount) = (currentInning, gameInfo.outCount);
        manager.nStrikeCount = manager.nBallCount = 0;
        // A match that changes sides by itself must not have them set here as well, so only the
        // inning, outs, count and records reach it.
        if (!keepsSides)
            (manager.bTopInning, manager.offenseIndex, manager.defenseIndex) = (bTopInning, curIndex, Fielding);
    }

    private void CopyRecords(BallPlayManager match, bool toMatch)
    {
        (Array Own, Array Shown)[] records =
        [
            (gameInfo.run, match.nGameScore), (gameInfo.hit, match.nHitCount), (gameInfo.error, match.nErrorCount),
            (gameInfo.homerun, match.nHomerunCount), (gameInfo.steal, match.nStealCount),
            (gameInfo.strikeout, match.nStrikeOutCount), (gameInfo.doubleplay, match.nDPCount),
            (gameInfo.fourBall, match.nFourballCount), (gameInfo.inningScore, match.nInningScore),
            (winPitcherIndex, match.winPitcherIndex), (losePitcherIndex, match.losePitcherIndex),
        ];
        // The length comes from the simulator's array, so the match's array must be at least as
        // long, or Array.Copy throws. Only the destination's strike-outs are reversed afterwards:
        // 7 and 4 on one side become 4 and 7 on the other, and the source stays as it was.
        foreach (var (own, shown) in records)
            Array.Copy(toMatch ? own : shown, toMatch ? shown : own, own.Length);

        // A match counts strike-outs for the team that pitched them, a simulated game for the one at bat.
        Array.Reverse(toMatch ? match.nStrikeOutCount : gameInfo.strikeout);
    }
}
