/*
 * Drives the simulated game through its nested steps: halves, at-bats and pitches. PlayHalves
 * repeats PlayHalf and changeInning, PlayHalf repeats PlayAtBat and nextBatter, and PlayAtBat
 * pitches until there is a result and then applies it. Callers may enter at any of these levels,
 * but whoever plays single at-bats must call nextBatter, and changeInning after a finished half,
 * unless simulateByBatting does it for them. The flags bBattingEnd, bInningEnd and bGameEnd end
 * the loops, and BeginHalf clears all three. The rosters must be filled and initGame must have run
 * before play starts.
 */
namespace LateInnings;

// From the first at-bat to the last.
public partial class SimulMain
{
    private const int FullStamina = 100, ShiftForRunner = 50, FielderChanger = 5;

    public void InitGame(bool bHome)
    {
        RequireRosters();
        (bMyHome, curIndex) = (bHome, bHome ? CPUTEAM : MYTEAM);
        initGame();
    }

    /// <summary>A whole game with the squads as they are.</summary>
    /// <param name="bHome">The player's team bats last.</param>
    /// <param name="homeStartOrd">Who of the home team's order bats first.</param>
    /// <param name="awayStartOrd">The same for the visitors.</param>
    public void SimulateOneGame(bool bHome, int homeStartOrd, int awayStartOrd)
    {
        RequireRosters();
        initPlayer(bHome, homeStartOrd, awayStartOrd);
        simulate();
    }

    public void GameSimulate() => gameSimulate();
    public void SimulateGameToInning(int inning) => gameSimulateToInning(inning);
    public void SimulNextInning(bool bChangeInningProcess) => gameSimulateNextInning(bChangeInningProcess);
    public void SimulationBatting(bool bPitchCount) => battingSimulate(bPitchCount);
    public void SimulationBattingOnly() => battingOnlySimulate();

    public void SimulInitBatter()
    {
        RequireRosters();
        initBatter();
    }

    public bool SimulNextBatter(bool bChangeCheck)
    {
        RequireRosters();
        return nextBatter(bChangeCheck);
    }

    public void SimulChangeInning(bool bChangeCheck)
    {
        RequireRosters();
        changeInning(bChangeCheck);
    }

    public SimulGameInfo GetGameInfo() => gameInfo;
    public bool isEndGame() => bGameEnd;
    public bool inningPlaying() => !bInningEnd;
    public bool gamePlaying() => !bGameEnd;
    public bool IsGoodByeCondition(bool[] onBase) => isGoodByeCondition(onBase);
    public void SetGoodBye(bool bGoodBye) => setGoodByeHit(bGoodBye);
    public int getOffeseScore() => gameInfo.run[curIndex];
    public int getDefenseScore() => gameInfo.run[Fielding];
    /// <summary>
    /// Positive when the given team leads. At 5 to 3 the answer is 2 for one team and -2 for the
    /// other; 1 - team works because the two teams are numbered 0 and 1.
    /// </summary>
    public int getScoreGab(int team) => gameInfo.run[team] - gameInfo.run[1 - team];

    // No skills show in a simulated game.
    public bool CheckBattingviewSkill(BallPlayManager manager) => false;
    public bool setBattingviewSkill() => false;
    public void CheckSkillByPitch() { }
    public int[] getSkillBuff() => vsSkillBuffer;

    public bool SetBattingviewSkill()
    {
        bAutoMode = true;
        return setBattingviewSkill();
    }

    public void initPlayerData(SimulPlayer player) => sPlayer = player;

    public void initPlayer(bool bHome, int homeStartOrd, int awayStartOrd)
    {
        sPlayer.Restart();
        bMyHome = bHome;
        sPlayer.SetLineUp(HomeTeam, InOrder(homeStartOrd));
        sPlayer.SetLineUp(1 - HomeTeam, InOrder(awayStartOrd));
        InitGame(bHome);

        // Wraps any number into the order, negative ones too. With nine batters 9 becomes 0, and
        // -1 becomes 8, because C# keeps the sign in the first remainder and the addition lifts
        // it.
        static int InOrder(int slot) => ((slot % SimulPlayer.NUM_BATTER) + SimulPlayer.NUM_BATTER) % SimulPlayer.NUM_BATTER;
    }

    public void initGame()
    {
        buntTryCount = pickoffCount = pitchedNum = doublePlayStep = 0;
        bStealThreeOut = bGoodbyeFlag = doublePlaySuccess = bStealTry = false;
        (strBatterResult, bTopInning, currentInning) = ("", true, 1);
        gameInfo = new SimulGameInfo();
        gameInfo.init();
        (runner, fielder) = (Fill<SimulRunner>(runner.Length), Fill<SimulFielder>(fielder.Length));
        (allowRun, startInning, winPitcherIndex, losePitcherIndex) = (new int[2], new int[2], [-1, -1], [-1, -1]);
        setChangeFlagInit(MYTEAM);
        setChangeFlagInit(CPUTEAM);
        // This has to come last. It reads the inning, the game record and the runner slots
        // prepared above, and inning 1 makes initPitcher note where the pitcher began.
        BeginHalf(false);
    }

    public void simulate()
    {
        (bAutoMode, step) = (false, SimulStep.Simulate);
        gameSimulate();
        step = SimulStep.Result;
        resultSetting(true);
    }

    public void gameSimulate() => PlayHalves(int.MaxValue);

    /// <summary>Stops after the bottom half of that inning, before the sides change.</summary>
    public void gameSimulateToInning(int inning)
    {
        // PlayHalves returns here without asking whether the game is over, since changeInning does
        // that. A caller who goes on must change sides first, because the next call starts
        // straight away with a half.
        PlayHalves(inning);
        bAutoMode = false;
    }

    public void gameSimulateNextInning(bool bChangeInningProcess)
    {
        // Plays one half, or what is left of it, and not a whole inning.
        PlayHalf();
        bAutoMode = false;
        if (bChangeInningProcess)
            changeInning(true);
    }

    /// <summary>One at-bat with all that follows from it. The caller lets the next batter come up.</summary>
    public void battingSimulate(bool bPitchCount)
    {
        RequireRosters();
        (bAutoMode, bFromGame) = (true, false);
        PlayAtBat();
    }

    /// <summary>One at-bat whose result is only told.</summary>
    public void battingOnlySimulate()
    {
        RequireRosters();
        bFromGame = true;
        // getBattingResult is not called here, so the result is left in resultState for the caller
        // and not applied to the game by this method.
        PitchToResult(bStealCheck: false);
        bBattingEnd = true;
    }

    /// <summary>One pitch, unless the at-bat is over.</summary>
    public bool battingPlaying(bool bStealCheck)
    {
        if (!bBattingEnd)
            pitchedResult = getPitchedResult(bStealCheck);
        return !bBattingEnd;
    }

    /// <summary>One at-bat and the way to the next; true when the game is over.</summary>
    public bool simulateByBatting()
    {
        RequireRosters();
        PlayAtBat();
        nextBatter(true);
        // A game-ending hit sets bInningEnd and bGameEnd together, so both are tested. When
        // changeInning finds the game decided it sets bGameEnd, and the return value shows that
        // too.
        if (bInningEnd && !bGameEnd)
            changeInning(true);
        return bGameEnd;
    }

    public void initBatter()
    {
        gameInfo.initCount(false);
        batter = sPlayer.GetBatter(curIndex);
        // The lowest free slot is taken, which need not match any base. Without a free slot the
        // runner indices stay as they were and no new batter-runner is made.
        if (getAvailableIndex() is >= 0 and var slot)
        {
            hitterRunnerIndex = curRunnerIndex = slot;
            HitterRunner.makeHitterRunner(batter, slot);
            HitterRunner.lineup = sPlayer.GetLineupCount(curIndex);
            Occupy(slot);
        }

        (stealPitchNum, runnerStealState) = (0, StealResultState.NONE);
        checkBuntTry();
        (bPitcherChangeFlag, bErrorHappen, bMeahogSkillInvalidity) = (true, false, false);
    }

    public bool nextBatter(bool bChangeCheck)
    {
        strBatterResult = "";
        if (checkGoodByeGame())
        {
            setGoodByeHit(true);
            return vsSkillType;
        }

        // When a steal made the third out, the man at the plate has not finished his turn. The
        // order stays where it is, and he comes up again in his team's next half.
        if (!bStealThreeOut)
            sPlayer.SetLineupCount(curIndex);
        bStealThreeOut = false;
        if (!bInningEnd)
        {
            SettleRunners();
            initBatter();
        }

        // The pitches are booked before the sides change, while Fielding still means the team that
        // threw them.
        gameInfo.pitchNum[Fielding] += pitchedNum;
        pitchedNum = 0;
        gameInfo.initCount(false);
        return vsSkillType = false;
    }

    public void changeInning(bool bChangeCheck)
    {
        // Asked before anything moves, because the answer depends on the half that has just ended.
        // Otherwise the top of the 3rd leads to the bottom of the 3rd, and the bottom of the 3rd
        // to the top of the 4th.
        if (checkEndGame())
        {
            bGameEnd = true;
            return;
        }

        currentInning += bTopInning ? 0 : 1;
        (bTopInning, curIndex) = (!bTopInning, Fielding);
        BeginHalf(bChangeCheck);
    }

    /// <summary>Whether the half that has ended was the last.</summary>
    public bool checkEndGame()
    {
        var homeLead = getScoreGab(HomeTeam);
        var isRout = !bTopInning && Math.Abs(homeLead) >= SimulGameInfo.ColdGame;
        // A game-ending hit has already closed the score line, so this returns before closing it
        // again. The bottom half of maxInning ends the game even when the score is level.
        if (bGoodbyeFlag || (!isRout && !bTopInning && currentInning >= Mode.maxInning))
            return true;
        // From finalInning on, a home lead after the top half makes the bottom half needless,
        // while after the bottom half any lead will do. A big enough lead counts only after a
        // bottom half.
        var isDecided = isRout || (currentInning >= Mode.finalInning && (bTopInning ? homeLead > 0 : homeLead != 0));
        if (isDecided)
            setInningScoreClose(bTopInning);
        return isDecided;
    }

    public bool checkGoodByeGame()
    {
        if (bTopInning || currentInning < Mode.finalInning || getScoreGab(curIndex) <= 0)
            return false;
        setInningScoreClose(false);
        return bGoodbyeFlag = true;
    }

    /// <summary>Marks the innings that aren't played, and the home team's last half.</summary>
    public void setInningScoreClose(bool topInning)
    {
        var line = gameInfo.inningScore;
        for (var column = currentInning; column < SimulGameInfo.MAX_INNING; column++)
            line[MYTEAM, column] = line[CPUTEAM, column] = SimulParm.NOPLAY_INNING;
        // The column of the current inning is currentInning - 1, so the loop above starts with the
        // inning after it. A home half that was played is stored as a negative number, 2 runs as
        // -2 and none as 0. A second call would turn the sign back, so this may run only once per
        // game.
        line[HomeTeam, currentInning - 1] = topInning ? SimulParm.GAMEEND_INNING : -line[HomeTeam, currentInning - 1];
    }

    /// <summary>Whether the batter and these runners would turn a deficit into the end of the game.</summary>
    public bool isGoodByeCondition(bool[] onBase) => !bTopInning && currentInning >= Mode.finalInning &&
        getScoreGab(curIndex) is < 0 and var gap && gap + 1 + onBase.Count(static isTaken => isTaken) > 0;

    public void setGoodByeHit(bool bGoodBye)
    {
        bGoodbyeFlag = bGoodBye;
        if (bGoodBye)
            bBattingEnd = bInningEnd = bGameEnd = true;
    }

    private void RequireRosters()
    {
        // A missing sPlayer fails here as well, since null is not equal to true.
        if (sPlayer?.IsFilled() != true)
            throw new InvalidOperationException("the rosters are empty: each team needs nine batters and a pitcher");
    }

    private void BeginHalf(bool bChangeCheck)
    {
        gameInfo.setCurrentInning(currentInning);
        gameInfo.initCount(true);
        bGameEnd = bInningEnd = bBattingEnd = false;
        (outCountIF, shiftBonus, changerIndex[FielderChanger]) = (0, 0, -1);
        // The order matters. The bases are emptied first so that initBatter finds a free slot, and
        // the pitcher is fetched before initFielder puts him on the field.
        initRunnerBase();
        initPitcher(false);
        initBatter();
        initFielder(bChangeCheck);
    }

    private void PlayHalves(int lastInning)
    {
        RequireRosters();
        // changeInning also runs after a half that ended the game. In that case checkEndGame sees
        // bGoodbyeFlag and returns at once, and the loop stops.
        for (bGameEnd = bFromGame = false; !bGameEnd; changeInning(true))
        {
            PlayHalf();
            if (!bTopInning && currentInning >= lastInning)
                return;
        }
    }

    private void PlayHalf()
    {
        RequireRosters();
        // Outs and runners are not reset, so a half already under way is played to its end.
        // nextBatter runs after the last at-bat too, which moves the order on and books the
        // pitches.
        for (bInningEnd = false; !bInningEnd; nextBatter(true))
            PlayAtBat();
    }

    private void PlayAtBat()
    {
        checkChangePitcher();
        PitchToResult(bStealCheck: true);
        // A third out made during the pitches may already have set the flag, so the result is
        // added to it. The operator still calls getBattingResult in that case.
        bInningEnd |= getBattingResult(resultState);
    }

    private void PitchToResult(bool bStealCheck)
    {
        bBattingEnd = false;
        do
        {
            battingPlaying(bStealCheck);
            pitchedNum++;
            resultState = getBattingState();
        }
        while (resultState == SimulResultState.NONE);
        (curBallCount, curStrikeCount) = (gameInfo.ballCount, gameInfo.strikeCount);
    }

    private void SettleRunners()
    {
        Array.Clear(bOnBase);
        shiftBonus = 0;
        foreach (var one in ActiveSlots.Select(slot => runner[slot]))
        {
            // The bases are rebuilt from the runners' positions, so an active runner must have a
            // valid one; -1 would throw. Each runner who is not marked as the batter adds 50, so
            // two of them give 100.
            bOnBase[one.lastPos = one.curPos] = true;
            shiftBonus += one.bHitterRunner ? 0 : ShiftForRunner;
        }

        // Being at home does not count as holding a base.
        bOnBase[SimulParm.HOMEBASE_INDEX] = false;
    }
}
