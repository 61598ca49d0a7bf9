/*
 * Moves the runners after an at-bat and applies throws, steals and the marks for unearned runs.
 * Runners live in slots that are independent of bases, so a base is looked up through the runner's
 * position, and the batter counts as standing on Home. setRun translates a result into bases,
 * notes who stood where, moves everybody from third back to the batter, and scores only when there
 * are fewer than three outs. bOnBase is cleared at the start of a play and filled again as each
 * runner settles, so a runner behind can see which bases ahead are taken.
 */
using static LateInnings.SimulResultState;

namespace LateInnings;

// Runners, throws, steals and bunts.
public partial class SimulMain
{
    private const int First = SimulParm.FIRSTBASE_INDEX, Second = SimulParm.SECONDBASE_INDEX, Third = SimulParm.THIRDBASE_INDEX,
        Home = SimulParm.HOMEBASE_INDEX;

    /// <summary>Who stood on each base when the play began.</summary>
    private readonly int[] slotsBefore = new int[4];

    public void initRunnerBase()
    {
        // Freeing the slots is enough here. The runner objects stay and are set up again when a
        // slot is next used.
        Array.Clear(runnerActive);
        Array.Clear(bOnBase);
        Array.Clear(runnerValue);
        Array.Fill(runnerCurPos, -1);
    }

    public void initFielder(bool bChangeCheck)
    {
        for (var index = 0; index < SimulPlayer.NUM_LINEUP; index++)
        {
            // A man whose position number lies outside the fielder array is skipped. The pitcher
            // comes from the pitcher field and not from the lineup, so it must already be up to
            // date.
            if (sPlayer.GetCurPosition(Fielding, index) is var position && position < fielder.Length)
                fielder[position].setFielder(position == CPlayer._PITCHER ? pitcher : sPlayer.GetFielder(Fielding, index, false));
        }
    }

    /// <summary>
    /// Gives -1 when every slot is taken.
    /// </summary>
    public int getAvailableIndex() => Array.IndexOf(runnerActive, false);

    public int getRunnerIndex(int baseIndex) => ActiveSlots.FirstOrDefault(slot => runner[slot].curPos == baseIndex, -1);

    public int getRunnerDestIndex(int baseIndex) => ActiveSlots.FirstOrDefault(slot => runner[slot].dstPos == baseIndex, -1);

    /// <summary>
    /// An empty base gives index -1, for which ElementAtOrDefault returns null instead of throwing.
    /// </summary>
    public SimulRunner? getRunner(int baseIndex) => runner.ElementAtOrDefault(getRunnerIndex(baseIndex));

    /// <summary>Moves everybody after an at-bat, the foremost first; true when that makes the third out.</summary>
    public bool setRun(SimulResultState state)
    {
        var bases = getAddBase(state);
        if (bases < 0)
            return false;
        // The slots are noted before anybody moves, because a runner who has just reached a base
        // would otherwise be found there and moved again.
        for (var baseIndex = First; baseIndex <= Home; baseIndex++)
            (slotsBefore[baseIndex], bOnBase[baseIndex], runnerRunningOut[baseIndex]) = (getRunnerIndex(baseIndex), false, -1);
        bRunnerOutFlag = false;
        var outs = gameInfo.outCount;
        // The foremost goes first, so the base ahead is settled before the next man needs it. Home
        // stands for the batter, who comes last.
        foreach (var baseIndex in (int[])[Third, Second, First, Home])
            outs += moveRunner(baseIndex, bases, slotsBefore[baseIndex]);
        gameInfo.outCount = Math.Min(outs, SimulParm.MAX_OUTCOUNT);
        // Runners who reached home are only marked during the moves. If a later out in the same
        // play is the third, none of those runs counts.
        if (outs < SimulParm.MAX_OUTCOUNT)
            ScoreRuns();
        return outs >= SimulParm.MAX_OUTCOUNT;
    }

    /// <summary>The bases that a result gives, −1 when nobody moves. Notes in which way the runners may take more.</summary>
    public int getAddBase(SimulResultState state)
    {
        var bases = state switch
        {
            FourBall or Grounder or FlyOut or LineOut => 0,
            SimulResultState.Single or InfieldSingle or InfieldTurboSingle or BuntSingle or CatchError or BoundError
                or FielderChoice => 1,
            SimulResultState.Double or ThrowError or SingleOneError => 2,
            Triple or DoubleOneError => 3,
            HomeRun or TripleOneError => 4,
            _ => -1,
        };
        (bFourballFlag, bGrounderFlag) = (state == FourBall, state == Grounder);
        bBaseTagFlag = state == FlyOut && flyType is SpecificFlyType.OutfieldHighFly or SpecificFlyType.OutfieldOverHead;
        // Only hits and errors worth one or two bases let a runner try for another one. A
        // fielder's choice gives one base but no such chance.
        bOneMoreBaseFlag = bases is 1 or 2 && state != FielderChoice;
        return bases;
    }

    /// <summary>Moves the runner of one base, and answers how many outs he adds.</summary>
    public int moveRunner(int baseIndex, int bases, int slot)
    {
        if (slot < 0)
            return 0;
        if (bGrounderFlag && runner[slot].dstPos == grounderThrowBase)
            return ForceOut(slot);
        // A fly that allows tagging up decides for each runner separately. On a grounder the
        // runners who are not forced out go one base, on a walk only those who are pushed, and the
        // rest use the number passed in.
        if (bBaseTagFlag)
            bases = TagUp(baseIndex, slot);
        else if (bGrounderFlag || (bFourballFlag && IsPushedByWalk(baseIndex)))
            bases = 1;

        if (bases < 0)
            removeRunner(slot, RunnerState.AssistOutHB, baseIndex + 1);
        else if (bases == 0)
            bOnBase[baseIndex] = true;
        else
            Advance(slot, (baseIndex == Home ? -1 : baseIndex) + bases);
        return bases < 0 ? 1 : 0;
    }

    public void addScore(int slot)
    {
        // An error adds to outCountIF as if it had been an out. Once that reaches three, the runs
        // of the rest of the half are unearned, whoever scores them.
        var isUnearned = outCountIF > 2 || runner[slot].bErrorRunner || bErrorHappen;
        allowRun[Fielding]++;
        gameInfo.addRun(curIndex, currentInning, runner[slot].runner, batter, pitcher, isUnearned, !bErrorHappen);
        // The runner must be recorded before this call empties his slot, and the winner and loser
        // are worked out only after the run is in the score.
        removeRunner(slot, RunnerState.Score, Home);
        checkWinLoseIndex();
    }

    /// <summary>Takes a runner off the field at a base; −1 means the one that he was running to.</summary>
    public void removeRunner(int slot, RunnerState state, int baseIndex)
    {
        if (slot < 0)
            return;
        (runnerValue[slot], runnerActive[slot]) = ((int)state, false);
        // The destination has to be read before setEmpty is called on the runner below.
        runnerCurPos[slot] = baseIndex < 0 ? runner[slot].dstPos : baseIndex;
        runner[slot].setEmpty(state == RunnerState.Score);
    }

    /// <summary>Where a grounder is thrown: to the foremost runner who is forced and can be beaten.</summary>
    public int getThrowBaseIndex(int fielderIndex)
    {
        if (buntType != SimulBuntType.NONE && buntResultType is SpecificBuntType.SAC_FAIL or SpecificBuntType.SAC_DOUBLE_PLAY)
            return bOnBase[Second] ? Third : Second;
        if (buntType != SimulBuntType.NONE && buntResultType == SpecificBuntType.SQUEEZ_FAIL)
            return Home;
        if (bOnBase is [true, true, true, _] &&
            fielderIndex is CPlayer._PITCHER or CPlayer._FIRSTBASEMAN or CPlayer._THIRDBASEMAN && IsBeatenTo(Home))
        {
            // The choice of base also sets how many steps a double play has left, so this is more
            // than a question. With the bases loaded, a ball to another fielder, or a runner who
            // can't be beaten home, falls through to the test for second.
            doublePlayStep = 2;
            return Home;
        }

        if (!bOnBase[First] || !IsBeatenTo(Second))
            return First;
        doublePlayStep = 1;
        return Second;
    }

    /// <summary>Marks those whose runs the pitcher won't have earned.</summary>
    public void setErrorCase(SimulResultState state)
    {
        outCountIF++;
        HitterRunner.bErrorRunner = true;
        bErrorHappen |= state is CatchError or ThrowError or BoundError;
        // The more bases the hit itself was worth, the fewer runners owe their advance to the
        // error. A triple marks only the batter, a double also the man on first, and a single the
        // man on second as well. Empty bases are passed over.
        if (state != TripleOneError)
            getRunner(First)?.bErrorRunner = true;
        if (state == SingleOneError)
            getRunner(Second)?.bErrorRunner = true;
    }

    /// <summary>The outfielder who picks up what got past a fielder.</summary>
    public int resetCatchFielder(int index) => index switch
    {
        >= CPlayer._LEFTFIELDER => index,
        CPlayer._FIRSTBASEMAN => CPlayer._RIGHTFIELDER,
        CPlayer._THIRDBASEMAN => CPlayer._LEFTFIELDER,
        _ => CPlayer._CENTERFIELDER,
    };

    /// <summary>
    /// At second, the fielder who did not pick up the ball takes the throw: the second baseman for
    /// a ball to third or short, the shortstop otherwise.
    /// </summary>
    public int getPutOutIndex(int throwBase, int fielderIndex) => throwBase switch
    {
        First => CPlayer._FIRSTBASEMAN,
        Third => CPlayer._THIRDBASEMAN,
        Home => CPlayer._CATCHER,
        _ => fielderIndex is CPlayer._THIRDBASEMAN or CPlayer._SHORTSTOP ? CPlayer._SECONDBASEMAN : CPlayer._SHORTSTOP,
    };

    /// <summary>Each batter thinks of a bunt, and none lays one down. Answers how often that has happened.</summary>
    public int checkBuntTry()
    {
        (buntType, buntSuccessType, buntResultType) = (SimulBuntType.NONE, SimulBuntType.NONE, SpecificBuntType.NONE);
        return ++buntTryCount;
    }

    public bool checkStealBase() => false; // nobody goes by himself

    /// <summary>Applies a steal or a pick-off to the runner on first; true when it makes the third out.</summary>
    public bool setSteal(StealResultState state)
    {
        var slot = getRunnerIndex(First);
        // With nobody on first, any state is treated as NONE and nothing happens. Only second base
        // is ever stolen here, and the caller must know that it is free.
        switch (slot < 0 ? StealResultState.NONE : state)
        {
            case StealResultState.Success or StealResultState.Success_Skill or StealResultState.VsSkill_RunnerWin:
                bStealTry = bStealSuccess = true;
                gameInfo.addSteal(curIndex, true, runner[slot].runner, fielder[CPlayer._CATCHER].fielder);
                Arrive(slot, runner[slot].lastPos = Second);
                return bOnBase[First] = false;
            case StealResultState.Fail or StealResultState.Fail_Skill or StealResultState.VsSkill_CatcherWin:
                (bStealTry, bStealSuccess) = (true, false);
                break;
            case StealResultState.PickOffOut or StealResultState.PickOffLaserOut or StealResultState.PickOffVsOut:
                pickoffCount++;
                break;
            default:
                return false;
        }

        bOnBase[First] = false;
        // A failed steal and a pick-off both end here: the runner is taken off at second and the
        // out is counted by checkOut.
        removeRunner(slot, RunnerState.RunningOut, Second);
        return gameInfo.checkOut(pitcher);
    }

    /// <summary>An extra inning that begins with the first two of the order on second and first.</summary>
    public void tiebreakSetting()
    {
        const int Runners = 2;
        // The men at 0 and 1 in the order are put on second and first, so both teams go on with
        // the man at 2.
        sPlayer.SetLineUp(MYTEAM, Runners);
        sPlayer.SetLineUp(CPUTEAM, Runners);
        for (var slot = 0; slot < Runners; slot++)
        {
            runner[slot].makeRunnerOnBase(sPlayer.GetFielder(curIndex, slot, false), slot, Second - slot);
            Occupy(slot);
            bOnBase[Second - slot] = true;
        }

        hitterRunnerIndex = 1;
    }

    public void twoOutBaseLoadSetting() { } // no game begins so

    private void Occupy(int slot) =>
        (runnerActive[slot], runnerValue[slot], runnerCurPos[slot]) = (true, (int)RunnerState.OnBase, runner[slot].curPos);

    private bool IsBeatenTo(int baseIndex) =>
        getRunnerDestIndex(baseIndex) is >= 0 and var slot && runner[slot].checkDoublePlay(grounderFiedingValue);

    /// <summary>
    /// A runner is pushed only when each base behind him was taken. With men on first and third,
    /// second is -1, so the man on third stays, while the one on first moves up and the batter
    /// takes first.
    /// </summary>
    private bool IsPushedByWalk(int baseIndex) => baseIndex == Home || !slotsBefore.AsSpan(First, baseIndex).Contains(-1);

    /// <summary>The bases that he gains, −1 when he is thrown out. Behind a runner who stays, he stays too.</summary>
    private int TagUp(int baseIndex, int slot) => baseIndex == Third || (baseIndex == Second && !bOnBase[Third])
        ? runner[slot].checkBaseTag(fielder[fIndex].fielder, flyCatchType)
        : 0;

    /// <summary>His out is the at-bat's own. Only the batter's, by a second throw, is one more.</summary>
    private int ForceOut(int slot)
    {
        const int TimeOfRelay = 1000;
        removeRunner(slot, RunnerState.FourceOut, grounderThrowBase);
        // The batter himself is out at first, so there is no second throw to make.
        if (grounderThrowBase == First)
            return 0;
        if (buntType != SimulBuntType.NONE && buntResultType != SpecificBuntType.SAC_DOUBLE_PLAY)
            grounderFiedingValue = 0;
        // The time of the relay is taken off the fielder's value before the batter is tested. For
        // a bunt that is not a double play the value was set to 0, so he is tested with -1000.
        if (!HitterRunner.checkDoublePlay(grounderFiedingValue - TimeOfRelay))
            return 0;
        gameInfo.addDoublePlayCount(curIndex, batter);
        (doublePlaySuccess, grounderThrowBase, strBatterResult) = (true, First, "double play");
        // The 1 is the batter's out. The throw now goes to First, so when his turn comes with that
        // as his destination, moveRunner sends him here again and he is taken off for 0 more.
        return 1;
    }

    private void Advance(int slot, int target)
    {
        var one = runner[slot];
        if (bOneMoreBaseFlag && !one.bHitterRunner &&
            SimulBaseRunning.checkGetOneMoreBaseSimul(one.runner, fielder[fIndex].fielder,
                flyCatchType) == SimulBaseRunning.OneMoreBase)
            target++;
        // Anything past third is home. If the man ahead has already settled on the target, the
        // runner stops one base short: a man on first who tries for third on a single stays at
        // second when third is taken.
        Arrive(slot, target > Third ? Home : bOnBase[target] ? target - 1 : target);
    }

    private void Arrive(int slot, int baseIndex)
    {
        // A runner who comes home is only marked, since a later out in the play may cancel the
        // run. He doesn't fill a base in bOnBase.
        if (runner[slot].setArriveBase(baseIndex))
            runner[slot].bAddScore = true;
        else
            (bOnBase[baseIndex], runnerCurPos[slot]) = (true, baseIndex);
    }

    private void ScoreRuns()
    {
        // The list is fixed before the loop because addScore makes slots inactive while it runs.
        // Its count also gives the runs batted in, which are not shown when an error happened.
        var scorers = ActiveSlots.Where(slot => runner[slot].bAddScore).ToList();
        foreach (var slot in scorers)
        {
            runner[slot].bAddScore = false;
            addScore(slot);
        }

        if (scorers.Count > 0 && !bErrorHappen)
            strBatterResult += $" (RBI {scorers.Count})";
    }
}
