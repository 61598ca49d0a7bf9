/*
 * Finds runners by where they stand or where they are heading, and derives counts and fielding
 * choices from that. Most lookups go through Find, which scans the slots in order and gives a slot
 * number or -1, and At, which turns that into a runner or null. Other answers come from the
 * manager's flags bOnBase, bOnRunning and bBallOnBase, which must be up to date before the call.
 * Nothing here changes any state.
 */
namespace LateInnings;

// Who stands where, and who runs where. The first slot that fits answers.
public partial class runnerManager
{
    /// <summary>
    /// A runner under way still carries the base he left, and one who is out may still hold his
    /// slot, so the man found needn't be standing there. Callers who need that test his state.
    /// </summary>
    public Runner? getRunner(int baseIndex) => At(Find(baseIndex, static (runner, at) => runner.currentPos == at));

    public Runner? getDestRunner(int dest) => At(Find(dest, static (runner, to) => runner.destPos == to));

    /// <summary>Who has been put out on his way to a base.</summary>
    public Runner? GetOutRunner(int dest) =>
        At(Find(dest, static (runner, to) => runner.destPos == to && runner.state == RunState.GO_BENCH));

    public Runner? getDestForwardRunner(int dest) =>
        At(Find(dest, static (runner, to) => runner.bMoveForward && runner.destPos == to));

    /// <summary>
    /// The range leans on the order of RunState: it takes in WAIT, CHECK and BLOCKED as well, and a
    /// state added between its ends would count as moving too.
    /// </summary>
    public Runner? getDestMovingRunner(int dest) => At(Find(
        dest, static (runner, to) => runner.destPos == to && runner.state is >= RunState.MOVE and <= RunState.GOODBYEHIT));

    /// <summary>Of those who are on their way to a base the one who has least of it behind him.</summary>
    public Runner? getDestRunnerNearBase(int dest)
    {
        // Starting from the largest float lets any ordinary rate win. As only a smaller one
        // replaces it, the lower slot keeps a tie.
        var (found, least) = ((Runner?)null, float.MaxValue);
        foreach (var runner in Active)
        {
            // The pattern with var always matches and only names the rate, which is worked out
            // just for runners with the right destination.
            if (runner.destPos == dest && runner.basePositionRate_ForwadOnly() is var rate && rate < least)
                (found, least) = (runner, rate);
        }

        return found;
    }

    /// <summary>
    /// Unlike getRunner this passes over a man who is out or disabled. The result is a slot in the
    /// array, not his runnerIndex.
    /// </summary>
    public int getRunnerIndex(int basePos) =>
        Find(basePos, static (runner, at) => runner.checkActive() && runner.currentPos == at);

    public int getRunnerDestIndex(int destPos) =>
        Find(destPos, static (runner, to) => runner.checkActive() && runner.destPos == to);

    public int getHitterRunnerArrayIndex() =>
        Find(nHitterRunnerIndex, static (runner, serial) => runner.runnerIndex == serial);

    public Runner? getHitterRunner() => At(getHitterRunnerArrayIndex());

    /// <summary>
    /// The batter-runner is left out, so he alone on the field gives false.
    /// </summary>
    public bool checkActiveRunnerOnBase() =>
        Find(nHitterRunnerIndex, static (runner, serial) => runner.runnerIndex != serial && runner.checkActive()) >= 0;

    /// <summary>
    /// Gives the lowest base whose flag is set, or -1 when no base has the ball.
    /// </summary>
    public int getCurBallBase() => Array.IndexOf(bBallOnBase, true);

    /// <summary>The most advanced base that somebody is heading for, below a given one.</summary>
    public int getFirstRunnerDest(int posIndex, int notThisBase, bool bInfieldCase)
    {
        var lead = -1;
        foreach (var runner in Active)
        {
            if (!runner.checkActive())
                continue;
            // Outside the infield case a risked extra base counts as his target. A man bound for
            // second who goes on to third is then dropped altogether when third is the limit, and
            // doesn't count for second instead.
            var target = bInfieldCase ? runner.destPos : Math.Max(runner.destPos, runner.runnerOverrunDest);
            if (target < notThisBase)
                lead = Math.Max(lead, target);
        }

        return lead;
    }

    public int getForeRunnerStandbyStateIndex(int cur, int curIndex)
    {
        // The remainder wraps the highest base index round to 0. Only the position is compared, so
        // the man ahead may be in any state.
        var slot = Find((cur + 1) % _NUM_BASE, static (runner, at) => runner.currentPos == at);
        // When the first match is the asker himself the answer is -1, without a look at later
        // slots.
        return slot >= 0 && runner[slot].runnerIndex != curIndex ? slot : -1;
    }

    public int getBackRunnerRunningStateIndex(int cur, int curIndex) => Find(
        cur - 1, static (runner, from) => runner.currentPos == from && runner is { state: RunState.MOVE, bMoveForward: true });

    /// <summary>
    /// Hands the base back only if an active runner risks an extra base towards it. First and
    /// second give -1 without a search.
    /// </summary>
    public int checkClosePlayBase(int throwBase) => throwBase is Third or Home && Find(
        throwBase, static (runner, to) => runner.checkActive() && runner.runnerOverrunDest == to) >= 0 ? throwBase : -1;

    public int getHowManyRunners()
    {
        var count = 0;
        foreach (var runner in Active)
        {
            if (runner.arrayIndex != nHitterRunnerIndex && runner.checkActive())
                count++;
        }

        return count;
    }

    /// <summary>
    /// The second argument of AsSpan is a length, not an end: with First at 0 the span stops just
    /// before Home.
    /// </summary>
    public int getHowManyRunners2() => bOnBase.AsSpan(First, Home).Count(true);

    /// <summary>The occupied bases as digits: 101 with runners on first and third.</summary>
    public int getRunnerOnGround()
    {
        var digits = 0;
        // Each runner adds his digit, so second and third give 110, while two men with the same
        // currentPos would make a 2.
        foreach (var runner in Active)
            digits += runner.currentPos switch { First => 1, Second => 10, Third => 100, _ => 0 };
        return digits;
    }

    public bool checkBaseOnRunner(int baseIndex) => getRunner(baseIndex) is not null;

    public bool check2ndBaseForceOut() => checkBaseOnRunner(First);

    /// <summary>
    /// A runner on second is forced only if first is taken as well, so both must be there.
    /// </summary>
    public bool check3rdBaseForceOut() => checkBaseOnRunner(First) && checkBaseOnRunner(Second);

    public bool checkRunnerOnBase()
    {
        // Starts at second, so a batter who is still running to first doesn't count.
        for (var index = Second; index <= Home; index++)
        {
            if (bOnBase[index] || bOnRunning[index])
                return true;
        }

        return false;
    }

    /// <summary>Whether a fielder with a grounder may go for the out at a base, rather than for the sure one.</summary>
    public bool checkOutWeightWithPositionAndOutcount(int posIndex, int throwbaseIndex, int outCount)
    {
        // Fielders numbered above the shortstop may try for any base.
        if (posIndex > CPlayer._SHORTSTOP)
            return true;
        // With two out, these positions throw to first as long as somebody runs there, and may
        // choose freely otherwise.
        if (outCount >= 2 && posIndex <= CPlayer._SECONDBASEMAN)
            return throwbaseIndex == First || !bOnRunning[First];
        // A base nobody runs to fails its guard and falls through to true. With a runner coming,
        // third and home are refused at two out, and third also while another man runs to second.
        return throwbaseIndex switch
        {
            Third when bOnRunning[Third] => outCount < 2 && !bOnRunning[Second] &&
                posIndex is CPlayer._PITCHER or CPlayer._CATCHER or CPlayer._SHORTSTOP,
            Home when bOnRunning[Home] => outCount < 2 && posIndex is not (CPlayer._SECONDBASEMAN or CPlayer._SHORTSTOP),
            _ => true,
        };
    }

    /// <summary>Whether both players' machines could see an arrival apart, so that one of them has to decide.</summary>
    public bool checkPvpBaseCheckNeed(bool bMoveForward, int destPos, bool bBackCheck)
    {
        if (field.ball.bHomeRunCall || field.ball.bFoulCall || bWildPitchRunning || bRunnerWalk)
            return false;
        var isTagComing = bBackCheck && field.nTargetIndex == destPos && field.bTagDelayOn;
        // Going forward, it is enough that a throw is on its way, the ball is there already or a
        // tag is pending. Going back, only the flag for a return counts, and only when the caller
        // asks for that check.
        return bMoveForward
            ? field.ball.checkThrowingToThisBase(destPos) || bBallOnBase[destPos] || isTagComing
            : bBackCheck && field.bRunnerBackHappen;
    }

    private Runner? At(int slot) => slot < 0 ? null : runner[slot];

    /// <summary>
    /// The value is handed to the test as an argument so that the lambdas can be static and a
    /// search allocates no closure. The active flag is read first, which keeps the test away from
    /// vacated slots.
    /// </summary>
    private int Find(int value, Func<Runner, int, bool> fits)
    {
        for (var slot = 0; slot < runner.Length; slot++)
        {
            if (runnerActive[slot] && fits(runner[slot], value))
                return slot;
        }

        return -1;
    }
}
