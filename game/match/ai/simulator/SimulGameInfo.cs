/*
 * Keeps the score and the count of a simulated game. init starts a game, and initCount clears the
 * count for each batter, along with the outs for a new half-inning. The check methods advance the
 * count and report when the at-bat or the side is finished, while the add methods only raise
 * totals for the team given by index. Calling both where an event needs both is up to the caller.
 */
namespace LateInnings;

/// <summary>Counts and totals of a simulated game. Of two entries the first is the player's.</summary>
public class SimulGameInfo
{
    public const int ColdGame = 10, MAX_INNING = 12;

    public int ballCount, strikeCount, outCount, conHit, conHR, conRun, allowChulu, currentInning, debug_grounder, debug_liner,
        debug_fly;
    /// <summary>
    /// One row for each team and one column for each inning, with inning 1 in column 0.
    /// </summary>
    public int[,] inningScore = new int[2, MAX_INNING];
    public int[] run = new int[2], hit = new int[2], error = new int[2], homerun = new int[2], steal = new int[2],
        strikeout = new int[2], doubleplay = new int[2], pickOffOut = new int[2], fourBall = new int[2], pitchNum = new int[2];
    public int[] debugValue = new int[5];

    public void init()
    {
        // The score table is replaced while the totals are cleared in place, so a reference to the
        // old table keeps the old scores, but one to a total sees it drop to zero.
        inningScore = new int[2, MAX_INNING];
        foreach (var total in (int[][])[run, hit, error, homerun, steal, strikeout, doubleplay, pickOffOut, fourBall, pitchNum])
            Array.Clear(total);
        currentInning = 1;
        DEBUG_COUNTER_INIT();
    }

    public void initCount(bool bInning)
    {
        ballCount = strikeCount = 0;
        if (bInning)
            outCount = 0;
    }

    public void setCurrentInning(int inning) => currentInning = inning;

    /// <summary>
    /// A foul can't be the last strike: with a limit of 3, a foul at two strikes counts to 3, is
    /// set back to 2 and gives NONE. Any other strike there is a strike-out.
    /// </summary>
    public SimulResultState checkStrike(CPlayer pitcher, bool bFoul)
    {
        strikeCount++;
        if (strikeCount < SimulParm.MAX_STRIKECOUNT)
            return SimulResultState.NONE;
        if (!bFoul)
            return SimulResultState.StrikeOut;
        strikeCount = SimulParm.MAX_STRIKECOUNT - 1;
        return SimulResultState.NONE;
    }

    public SimulResultState checkBall() =>
        ++ballCount < SimulParm.MAX_BALLCOUNT ? SimulResultState.NONE : SimulResultState.FourBall;

    /// <summary>
    /// An out ends the run of batters who reached base, so that goes back to zero. outCount stays
    /// at its limit after the last out until initCount(true) is called.
    /// </summary>
    public bool checkOut(CPlayer pitcher)
    {
        conHit = conHR = 0;
        return ++outCount >= SimulParm.MAX_OUTCOUNT;
    }

    public void addRun(
        int index, int inning, CPlayer runner, CPlayer batter, CPlayer pitcher, bool bErrorFlag, bool bRbiFlag)
    {
        conRun++;
        run[index]++;
        // inning must lie between 1 and MAX_INNING, or the index falls outside the table.
        inningScore[index, inning - 1]++;
    }

    /// <summary>
    /// The parameter run hides the array of that name; runs are counted only by addRun.
    /// </summary>
    public void addHit(int index, SimulResultState type, SimulHitType hitType, CPlayer batter, CPlayer pitcher, int run)
    {
        Reach();
        hit[index]++;
    }

    /// <summary>
    /// The batter is on base, so allowChulu rises, but conHit doesn't: an error adds nothing to the
    /// streak, unlike a walk.
    /// </summary>
    public void addError(int index, SimulHitType hitType, CPlayer batter, CPlayer pitcher, CPlayer fielder)
    {
        allowChulu++;
        error[index]++;
    }

    public void addSteal(int index, bool bSuccess, CPlayer runner, CPlayer catcher) => steal[index]++;

    /// <summary>
    /// Counts the strike-out for the team but not the out itself, which is left to checkOut.
    /// </summary>
    public void addStrkeOutCount(int index, CPlayer batter, CPlayer pitcher, CPlayer catcher)
    {
        conHit = conHR = 0;
        strikeout[index]++;
    }

    public void addFourBall(int index, CPlayer batter, CPlayer pitcher, bool bHitbyPitch)
    {
        Reach();
        fourBall[index]++;
    }

    public void addDoublePlayCount(int index, CPlayer batter) => doubleplay[index]++;

    // Nothing is kept of single pitches, balls and outs.
    public void addPitch() { }
    public void setHitType() { }
    public void setFieldOut() { }
    public void setRunnerOut() { }
    public void DEBUG_COUNTER_RESULT() { }
    public void DEBUG_CONTROL_RESULT() { }

    public void DEBUG_COUNTER_INIT()
    {
        debug_grounder = debug_liner = debug_fly = 0;
        Array.Clear(debugValue);
    }

    public void DEBUG_GROUNDER_COUNT() => debug_grounder++;

    public void DEBUG_LINER_COUNT() => debug_liner++;

    public void DEBUG_FLY_COUNT() => debug_fly++;

    /// <summary>
    /// Control, contact and timing share the same five slots, so their counts mix if more than one
    /// kind is recorded. The value must lie between 0 and 4.
    /// </summary>
    public void DEBUG_CONTROLINFO(ControlValue value) => debugValue[(int)value]++;

    public void DEBUG_CONTACTINFO(BattingContact value)
    {
        // Values between BAD and HUT_SWING are not counted; the cap at 4 puts a large value into
        // the last slot.
        if (value is <= BattingContact.BAD or BattingContact.HUT_SWING)
            debugValue[Math.Min((int)value, 4)]++;
    }

    public void DEBUG_TIMINGINFO(BattingTiming value) => debugValue[value switch
    {
        BattingTiming.PERFECT => 0,
        BattingTiming.JUST_EARLY or BattingTiming.JUST_LATE => 1,
        BattingTiming.EARLY or BattingTiming.LATE => 2,
        _ => 3,
    }]++;

    private void Reach()
    {
        allowChulu++;
        conHit++;
    }
}
