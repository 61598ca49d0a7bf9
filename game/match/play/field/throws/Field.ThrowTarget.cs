/*
 * Answers whether the fielder holding the ball should throw, and leaves the base in nTargetIndex.
 * checkThrowAvailable is the entry: it goes through the special plays in order of priority, then
 * hands over to the relay, outfield or infield rule. Those rules walk through Destinations from
 * the most advanced base down and take the first that passes their test, mostly the timing in
 * checkThrowFrameOffset. Flags such as bFirstThrow and bStealThrow make some choices available
 * just once, so the order of tests and assignments matters.
 */
namespace LateInnings;

// Whether a fielder with the ball throws, and to which base; −1 is the relay man.
public partial class Field
{
    /// <summary>
    /// NoBase shares its value with the relay man, so a target left at NoBase together with true
    /// means a throw to him. Beyond is one past home, so that a search below it includes home.
    /// </summary>
    private const int MostCandidates = 11, NoBase = FieldParm.RELAY_INDEX, Beyond = 4;

    public bool checkThrowAvailable(int posIndex)
    {
        bBaseCoverAfterLiner = false;
        // The flag is used up here, so the next call goes on to the ordinary rules.
        if (bThrowErrorCoverState)
        {
            bThrowErrorCoverState = false;
            return checkThrowErrorCoverTarget(posIndex);
        }

        // During a pickoff nothing further down is tried, even when ChasePickOff says no.
        if (bFieldPickOffFlag)
            return ChasePickOff();
        if (bStealThrow)
        {
            bStealThrow = false;
            nTargetIndex = run.getStealDest();
            return true;
        }

        if (checkLinerOutAndRunnerBack(posIndex))
            return bNoCheckReThrow = true;
        if (checkBuntFieldTarget(posIndex))
        {
            // This must come before bFirstThrow is set, since PreferWinningRun does nothing after
            // the first throw; firstThrowTarget then records the final choice.
            PreferWinningRun(posIndex);
            manager.checkBuntPerfectDefense(nTargetIndex);
            bFirstThrow = true;
            firstThrowTarget = nTargetIndex;
            return true;
        }

        if (run.bWildPitchRunning)
            return wildPitchTarget(posIndex);
        if (manager.nOutCount > 2 || manager.bThreeOutChange)
            return false;
        if (!IsAnybodyRunning())
            return ReturnBall(posIndex);
        // The relay man is tested by his role first, so he follows the relay rule whatever his
        // position.
        if (posIndex == nRelayFielderIndex)
            return checkRelayTarget(posIndex);
        if (posIndex > LastInfielder)
            return checkOutfielderTarget(posIndex);
        var isThrow = checkInfielderTarget(posIndex);
        if (isThrow)
            PreferWinningRun(posIndex);
        manager.checkBuntPerfectDefense(nTargetIndex);
        return isThrow;
    }

    public bool checkThrowErrorCoverTarget(int posIndex)
    {
        if (posIndex > LastInfielder)
        {
            nTargetIndex = NoBase;
            return true;
        }

        if (checkInfielderTarget(posIndex))
            PreferWinningRun(posIndex);
        else if (LeadBase(FieldParm.FIRSTBASE_INDEX) is var lead and >= 0)
            nTargetIndex = lead;
        // A base needs somebody there to catch the ball; the relay target is exempt from that
        // test.
        return nTargetIndex < 0 || bBaseCoverd[nTargetIndex];
    }

    /// <summary>A runner who went with the pitch has to get back when the ball is caught.</summary>
    public bool checkLinerOutAndRunnerBack(int posIndex)
    {
        // Applies when the runners went with the pitch and the ball was caught in the air.
        if (!run.bHitAndRun || !bOutByFlyball)
            return false;
        var (nearest, target) = (float.MaxValue, NoBase);
        foreach (var runner in run.Active)
        {
            if (runner.state != RunState.REVERSE_DELAY && !runner.bForcedOutBackMove)
                continue;
            // Of the bases that runners must return to, the one nearest to the fielder is chosen,
            // not the most advanced.
            var distance = DistanceToBase(fielder[posIndex], runner.currentPos);
            if (distance < nearest)
                (nearest, target) = (distance, runner.currentPos);
        }

        // If he already covers that base, there is nothing to throw.
        if (target < 0 || (fielder[posIndex].nCoveringIndex == target && fielder[posIndex].bBaseCovering))
            return false;
        nTargetIndex = target;
        // After the test above this is true just when the base is his by nCoveringIndex but he is
        // not marked as covering it.
        bBaseCoverAfterLiner = fielder[posIndex].nCoveringIndex == target;
        return true;
    }

    public bool wildPitchTarget(int posIndex)
    {
        nTargetIndex = NoBase;
        // The first call uses up the chance even if no throw comes of it; later calls just settle
        // what the fielder does next.
        if (!bFirstThrow)
        {
            bFirstThrow = true;
            if (wildPitchCase != FieldParm.WildPitchCase.BaseOnBall)
            {
                if (!bWildPitchCatcherBlock)
                    return ThrowAheadOfRunner(LeadBase(FieldParm.FIRSTBASE_INDEX));
                // When the catcher has blocked the ball, the remaining play is on a batter running
                // to first.
                if (wildPitchCase == FieldParm.WildPitchCase.NotOut && run.bNotOutRunning)
                {
                    nTargetIndex = FieldParm.FIRSTBASE_INDEX;
                    return true;
                }
            }
        }

        fielder[posIndex].throwAgainState =
            posIndex == Catcher ? FieldParm.ThrowAgain.BackToPosition : FieldParm.ThrowAgain.NoThrow;
        fielder[posIndex].bForcedThrow = false;
        return false;
    }

    public bool checkRelayTarget(int posIndex)
    {
        if (checkGoodbyeRunner(posIndex, false))
        {
            nTargetIndex = FieldParm.HOMEBASE_INDEX;
            return true;
        }

        foreach (var candidate in Destinations(posIndex, false))
        {
            if (run.getDestRunner(candidate) is null || !IsContested(candidate))
                continue;
            nTargetIndex = candidate;
            // When first is the leading contested base, it is stored as the target but the answer
            // is no, so the relay man keeps the ball.
            return candidate != FieldParm.FIRSTBASE_INDEX;
        }

        return false;
    }

    /// <summary>
    /// Takes the most advanced base where an out is possible. On false nTargetIndex is left as it
    /// was, so the caller must go by the result.
    /// </summary>
    public bool checkInfielderTarget(int posIndex)
    {
        if (checkGoodbyeRunner(posIndex, true))
        {
            nTargetIndex = FieldParm.HOMEBASE_INDEX;
            return true;
        }

        foreach (var candidate in Destinations(posIndex, true))
        {
            // The batter is worth a throw to first whatever the odds, but on a steal he stays at the plate.
            if (candidate == FieldParm.FIRSTBASE_INDEX ? run.bStealBase : !checkGrounderOutPossible(posIndex, candidate))
                continue;
            nTargetIndex = candidate;
            return true;
        }

        return false;
    }

    /// <summary>
    /// Every path returns true: an outfielder gets rid of the ball, and the relay man is the choice
    /// when no base qualifies.
    /// </summary>
    public bool checkOutfielderTarget(int posIndex)
    {
        var isFar = bMoreDouble || ball.bFenceCol;
        nTargetIndex = NoBase;
        if (checkGoodbyeRunner(posIndex, false))
        {
            nTargetIndex = isFar ? NoBase : FieldParm.HOMEBASE_INDEX;
            return true;
        }

        foreach (var candidate in Destinations(posIndex, false))
        {
            if (checkGrounderOutPossible(posIndex, candidate))
            {
                nTargetIndex = ChooseDirectThrow(posIndex, candidate, isFar);
                return true;
            }

            // First is the last candidate worth looking at; without an out there, the target stays
            // NoBase.
            if (candidate == FieldParm.FIRSTBASE_INDEX)
                return true;
            // Without a likely out, a base is still thrown to if checkClosePlayBase gives 0 or
            // more.
            if (run.checkClosePlayBase(candidate) < 0)
                continue;
            nTargetIndex = candidate;
            return true;
        }

        return true;
    }

    /// <summary>The winning run of the last inning matters more than any out.</summary>
    public bool checkGoodbyeRunner(int posIndex, bool bInfielder)
    {
        // Holds from the ninth inning on, in the bottom half, with at most one out, and if
        // offenseWinningGab, given tempAddScore, is not negative.
        if (manager.nOutCount > 1 || manager.nInningCount < 9 || manager.bTopInning ||
            manager.offenseWinningGab(tempAddScore) < 0)
            return false;
        // With one out, an infielder who can get the runner going to second takes that out instead
        // of going home.
        if (bInfielder && manager.nOutCount == 1 && run.bOnRunning[FieldParm.SECONDBASE_INDEX] &&
            checkGrounderOutPossible(posIndex, FieldParm.SECONDBASE_INDEX))
            return false;
        return tempAddScore > 0 || run.getDestRunner(FieldParm.HOMEBASE_INDEX) is { state: RunState.MOVE };
    }

    public bool checkGrounderOutPossible(int posIndex, int thisBase)
    {
        var isOutfielder = posIndex > LastInfielder;
        if (isOutfielder && thisBase < 0)
            return true;
        // First skips the timing test here.
        if (!isOutfielder && thisBase == FieldParm.FIRSTBASE_INDEX)
            return !run.bBallOnBase[thisBase];
        // An infielder also leaves alone a hit-and-run runner and a base that is not worth it for
        // his position and the number of outs.
        if (!isOutfielder && (run.checkHit_and_RunRunner(thisBase) ||
            !run.checkOutWeightWithPositionAndOutcount(posIndex, thisBase, manager.nOutCount)))
            return false;
        return run.getDestRunner(thisBase) is not null && IsContested(thisBase) &&
            checkThrowFrameOffset(posIndex, thisBase, isOutfielder);
    }

    /// <summary>Whether a throw beats the runner.</summary>
    public bool checkThrowFrameOffset(int posIndex, int baseIndex, bool bOutFielder)
    {
        var thrower = fielder[posIndex];
        // The relay man and an infielder's throw to first pass without timing, unless that
        // infielder is placed as a relay.
        if (baseIndex < 0 ||
            (posIndex <= LastInfielder && baseIndex == FieldParm.FIRSTBASE_INDEX && !thrower.bRelayPositioning))
            return true;
        var index = run.getRunnerDestIndex(baseIndex);
        if (index < 0)
            return false;
        var runner = run.runner[index];
        // The runner is given a quarter more time than he needs, so slightly late throws are still
        // tried. With 2 seconds left he counts as 2.5, or 3 against an outfielder; a throw taking
        // 2.7 in all, delays included, is then made by the outfielder but not by an infielder. Off
        // the fence the extra half second is dropped.
        var runnerTime = RunnerTime(runner, baseIndex) / 0.8f;
        if (bOutFielder && !ball.bFenceCol)
            runnerTime += 0.5f;
        return thrower.getThrowingDelay(baseIndex, true, runner.getRunnerSpeed()) + thrower.fielder_infield_out_delay +
            (DistanceToBase(thrower, baseIndex) / thrower.THROW_SPEED) < runnerTime;
    }

    /// <summary>
    /// With a runner on his way, it takes either the Assist skill or a runner whose state is not
    /// Safe.
    /// </summary>
    public bool checkDirectThrowPossible(int target, Fielder fielder, Runner? runner) =>
        runner is null || (run.bOnRunning[target] &&
        (fielder.pFielder.skillAvailable(SkillIndex.Assist) || runner.runningState != RunningState.Safe));

    /// <summary>Names a double play by who threw first, and to which force out.</summary>
    public int checkDoublePlayType(int posIndex)
    {
        if (posIndex > LastInfielder || nTargetIndex <= FieldParm.FIRSTBASE_INDEX || !run.bOnRunning[nTargetIndex] ||
            (nTargetIndex > FieldParm.SECONDBASE_INDEX && !run.bForceOutFlag[nTargetIndex]))
            return FieldParm.NO_DOUBLEPLAY;
        // The tens give the first thrower and the units the base counted from second: thrower 5
        // gives 50 for second and 51 for third.
        return (nFirstThrowIndex * 10) + nTargetIndex - FieldParm.SECONDBASE_INDEX;
    }

    /// <summary>Whether the lead runner has gone on to a further base, which is the target from now on.</summary>
    public bool checkTagWaitEnd()
    {
        // The highest base being run to, or −1. A target that nobody runs to any more counts as
        // −1, so with the target at second a runner now heading for third moves it to third, while
        // a lead at first changes nothing.
        var lead = Array.LastIndexOf(run.bOnRunning, true);
        var current = nTargetIndex >= 0 && run.bOnRunning[nTargetIndex] ? nTargetIndex : -1;
        if (lead < FieldParm.SECONDBASE_INDEX || lead <= current)
            return false;
        nTargetIndex = lead;
        return true;
    }

    /// <summary>Where the runners are heading, the most advanced base first.</summary>
    private IEnumerable<int> Destinations(int posIndex, bool bInfieldCase)
    {
        // Each base found becomes the upper limit of the next search. The count ends the loop even
        // if the search does not move down. Later bases are looked up just when the caller asks
        // for more.
        var next = run.getFirstRunnerDest(posIndex, Beyond, bInfieldCase);
        for (var found = 0; next >= 0 && found < MostCandidates; found++)
        {
            yield return next;
            next = run.getFirstRunnerDest(posIndex, next, bInfieldCase);
        }
    }

    /// <summary>
    /// A runner going back to the base counts as much as one coming to it.
    /// </summary>
    private bool IsContested(int baseIndex) => run.bOnRunning[baseIndex] || run.bOnBackRunning[baseIndex];

    /// <summary>The most advanced base at which a runner stands or soon will, −1 if there is none.</summary>
    private int LeadBase(int lowest)
    {
        for (var index = FieldParm.HOMEBASE_INDEX; index >= lowest; index--)
        {
            if (run.bOnBase[index] || run.bOnRunning[index])
                return index;
        }

        return -1;
    }

    private bool ChasePickOff()
    {
        // Needs an infielder's wild throw, no earlier throw, and a runner at or heading for second
        // or beyond.
        if (bFirstThrow || errorType is not (FieldParm.ErrorType.WildThrow or FieldParm.ErrorType.WildThrowUp) ||
            LeadBase(FieldParm.SECONDBASE_INDEX) is not (var lead and >= 0))
            return false;
        nTargetIndex = lead;
        return bFirstThrow = true;
    }

    private void PreferWinningRun(int posIndex)
    {
        // Replaces a throw to first alone. Passing false leaves out the exception for an out at
        // second.
        if (nTargetIndex == FieldParm.FIRSTBASE_INDEX && !bFirstThrow && checkGoodbyeRunner(posIndex, false))
            nTargetIndex = FieldParm.HOMEBASE_INDEX;
    }

    private bool ThrowAheadOfRunner(int lead)
    {
        if (lead < 0)
            return false;
        // An arm below 700 goes home. Otherwise the throw goes one base past the lead: a lead at
        // first gives second, and a lead at home stays home.
        nTargetIndex = fielder[Catcher].throwingAblil < 700 ? FieldParm.HOMEBASE_INDEX :
            Math.Min(lead + 1, FieldParm.HOMEBASE_INDEX);
        return true;
    }

    private bool IsAnybodyRunning()
    {
        foreach (var runner in run.Active)
        {
            // Compares by position in the enum, so the order of the RunState members matters.
            if (runner.state is >= RunState.MOVE and <= RunState.DO_NOTHING)
                return true;
        }

        return false;
    }

    /// <summary>With nobody to play on the ball only comes back to the infield.</summary>
    private bool ReturnBall(int posIndex)
    {
        if (posIndex > LastInfielder)
        {
            nTargetIndex = NoBase;
            return true;
        }

        // An infielder keeps the ball unless he is the relay man and more than 450 from second.
        if (posIndex != nRelayFielderIndex || DistanceToBase(fielder[posIndex], FieldParm.SECONDBASE_INDEX) <= 450)
            return false;
        nTargetIndex = FieldParm.SECONDBASE_INDEX;
        return true;
    }

    private int ChooseDirectThrow(int posIndex, int target, bool isFar)
    {
        // Throws to first or second go direct without a further test.
        if (target <= FieldParm.SECONDBASE_INDEX)
            return target;
        // After a far hit the relay man gets throws meant for home, and those for third too if the
        // ball went below −12 degrees: at −20 third is relayed, at 5 it goes on to the test below.
        if (isFar && (target == FieldParm.HOMEBASE_INDEX || ball.firstAngle < -12))
            return NoBase;
        return checkDirectThrowPossible(target, fielder[posIndex], run.getDestRunner(target)) ? target : NoBase;
    }
}
