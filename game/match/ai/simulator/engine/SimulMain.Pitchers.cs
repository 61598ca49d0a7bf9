/*
 * Judges before an at-bat whether the fielding side's pitcher should be relieved, and tracks who
 * stands to win or lose. checkChangePitcher is the entry: pitcherChanging picks a kind of change
 * from the score, the inning, the runs allowed and the role of the present pitcher, and
 * getChangePitcher looks for a man. Runs allowed and the starting point are kept per team and
 * reset by initPitcher. The win and loss indices follow the score, because addScore calls
 * checkWinLoseIndex after each run.
 */
namespace LateInnings;

// When a pitcher should be relieved, and who wins and loses.
public partial class SimulMain
{
    /// <summary>Spans are counted in tens for an inning and ones for an out.</summary>
    private const int WholeInning = 10;

    private const int ReliefInning = 6;

    public void initPitcher(bool changed)
    {
        pitcher = sPlayer.GetPitcher(Fielding);
        // Later halves keep these values, so they cover a pitcher's whole stay. A man who comes in
        // with one out in the 7th starts at 71.
        if (changed || currentInning == 1)
            (allowRun[Fielding], startInning[Fielding]) = (0, (currentInning * WholeInning) + (changed ? gameInfo.outCount : 0));
        gameInfo.allowChulu = gameInfo.conHR = gameInfo.conRun = gameInfo.conHit = 0;
    }

    public void setChangeFlagInit(int team) => bLongReliefOn[team] = bChaseOn[team] = bSetupOn[team] = bSaveOn[team] = false;

    /// <summary>
    /// For a start at 71, two outs in the 8th give 2 + 80 - 71 = 11, one inning and one out. The
    /// value reaches 10 when the next inning has as many outs as there were when he came in.
    /// </summary>
    public int getPitchedInning() => gameInfo.outCount + (currentInning * WholeInning) - startInning[Fielding];

    /// <summary>
    /// Counts the runners on first, second and third. The span starts at First and has the length
    /// Home, so it stops short of home itself.
    /// </summary>
    public int potentialScoreLoss() => bOnBase.AsSpan(First, Home).Count(true);

    public int getPitcherValue(CPlayer player) =>
        player.getBallType().Where(static pitch => pitch != PitchingArsenal.NONE).Sum(player.getBallValue);

    /// <summary>Looks for a change if one is due before this at-bat.</summary>
    public bool checkChangePitcher()
    {
        // With full stamina set before each check, the tests made from here turn on runs, score
        // and inning. initBatter raises the flag again, so the question is asked once per batter.
        curStamina = FullStamina;
        var isChanged = bPitcherChangeFlag && checkPitcherChanged();
        bPitcherChangeFlag = false;
        return isChanged;
    }

    public bool checkPitcherChanged()
    {
        (defense, offense) = (Fielding, curIndex);
        // pitcherChangeType, defense and offense are set even when this returns false, so they
        // don't prove that a change took place.
        if (!pitcherChanging() || getChangePitcher(defense, pitcherChangeType) < 0)
            return false;
        (bSetupOn[defense], bChaseOn[defense]) =
            (pitcherChangeType == ChangeType.MUST_WIN, pitcherChangeType == ChangeType.CHASE);
        (bSaveOn[defense], bLongReliefOn[defense]) =
            (pitcherChangeType == ChangeType.SAVE, pitcherChangeType == ChangeType.LONGRIELEF);
        lastPitcher = pitcher;
        foreach (var slot in ActiveSlots)
            runner[slot].bLastPitcher |= !runner[slot].bHitterRunner;
        sPlayer.SetCurrentPitcherIndex(defense, inPitcher, false);
        sPlayer.SetPitcherOut(defense, inPitcher, true);
        initPitcher(true);
        return true;
    }

    /// <summary>Whether the situation asks for another pitcher; <see cref="pitcherChangeType"/> tells of which kind.</summary>
    public bool pitcherChanging()
    {
        var (team, gap, runs) = (Fielding, getScoreGab(Fielding), allowRun[Fielding]);
        pitcherChangeType = sPlayer.IsStartPitcher(team) ? RelieveStarter(gap, runs, mayNeedLongRelief: true)
            : bSaveOn[team] ? RelieveShortMan(gap, runs, ChangeType.SAVE)
            : bChaseOn[team] ? RelieveShortMan(gap, runs, ChangeType.CHASE)
            : bSetupOn[team] ? RelieveShortMan(gap, runs, ChangeType.MUST_WIN)
            : bLongReliefOn[team] ? RelieveStarter(gap, runs, mayNeedLongRelief: false)
            : ChangeType.NA;
        return pitcherChangeType != ChangeType.NA;
    }

    public int getChangePitcher(int team, ChangeType type) =>
        getReiefIndex(team, type) is >= 0 and var pick ? inPitcher = pick : -1;

    public int getReiefIndex(int team, ChangeType type) => -1; // the bullpen has no order of rank, so nobody is ever called

    public bool checkFatigueCase() => false; // nobody tires

    /// <summary>
    /// For a starter, or in the 8th, the runners on base must be able to level the score: a lead of
    /// 2 with two on gives 0, which is below 1. For a reliever from the 9th on, a lead of 3 with
    /// empty bases is enough. A starter who has allowed the other team no run is left in.
    /// </summary>
    public bool checkSaveCondition(bool starter, int gap) =>
        gap > 0 && currentInning >= 8 && (!starter || getOffeseScore() > 0) &&
        gap - potentialScoreLoss() < (starter || currentInning == 8 ? 1 : 4);

    public bool checkLongReliefCondition(bool starter, int gap, int runs, ChangeType type) => starter && currentInning switch
    {
        <= 2 => runs > 6,
        < ReliefInning => gap < -4 || (runs >= 5 && curStamina < 50) || (runs >= 3 && curStamina < 20),
        _ => false,
    };

    public bool checkChaseCondition(bool starter, int gap, int runs, ChangeType type)
    {
        if (currentInning < ReliefInning)
            return false;
        // A man in for a save passes at once, and the other roles need runs allowed or low
        // stamina.
        if (!starter)
            return type == ChangeType.SAVE
                || (type == ChangeType.MUST_WIN ? runs > 1 || curStamina < 50 : runs > 2 || curStamina < 30);
        var (atWorst, isTired, hasScored) = (gap - potentialScoreLoss(), IsTired(runs, 24), getOffeseScore() > 0);
        // The runners on base are counted as runs, so a level score with the bases loaded gives -3
        // and is enough without tiredness. A tired starter also passes with a lead of five or
        // more, so this is not only about being behind.
        return atWorst < -2
            || (isTired && (gap < 0 || (hasScored && (gap >= 5 || (atWorst < 0 && currentInning == ReliefInning)))));
    }

    public bool checkSetupCondition(bool starter, int gap, int runs, ChangeType type)
    {
        if (gap is < 0 or > 4 || currentInning < ReliefInning)
            return false;
        var (isInDanger, hasScored) = (gap - potentialScoreLoss() <= 0, getOffeseScore() > 0);
        // A reliever passes as soon as the lead is 0 to 4 from the 6th on. A starter in the 6th
        // never does, and in the 9th only a lead of exactly 4 counts.
        return !starter || currentInning switch
        {
            7 => IsTired(runs, isInDanger ? 39 : 24),
            8 => hasScored && IsTired(runs, isInDanger ? 39 : 24),
            >= 9 => hasScored && gap == 4 && IsTired(runs, 9),
            _ => false,
        };
    }

    /// <summary>After each run: who pitched when the present lead was taken wins or loses.</summary>
    public void checkWinLoseIndex()
    {
        for (var team = MYTEAM; team <= CPUTEAM; team++)
        {
            var (gap, present) = (getScoreGab(team), sPlayer.GetPitcherIndex(team));
            // The first pitcher noted stays while his team leads. A level score clears the entry,
            // so if the lead is lost and regained, whoever pitches at that moment is noted
            // instead.
            winPitcherIndex[team] = gap <= 0 ? -1 : winPitcherIndex[team] < 0 ? present : winPitcherIndex[team];
            losePitcherIndex[team] = gap >= 0 ? -1 : losePitcherIndex[team] < 0 ? present : losePitcherIndex[team];
        }
    }

    public void SetWinLoseIndex(int[] win, int[] lose) => (winPitcherIndex, losePitcherIndex) = ([.. win], [.. lose]);

    public CPlayer? getWinPitcher() => PitcherOf(winPitcherIndex);

    public CPlayer? getLosePitcher() => getLosePitcherIndex();

    public CPlayer? getLosePitcherIndex() => PitcherOf(losePitcherIndex);

    /// <summary>A starter needs five innings for a win.</summary>
    public bool checkWinPitcher(int team, int index)
    {
        if (getScoreGab(team) <= 0)
            return false;
        // Asking can change the answer for good: a starter in a game that has not reached the 6th
        // inning loses his entry, and getWinPitcher no longer finds it. The test uses the inning
        // of the game, not the innings he pitched.
        if (index == sPlayer.GetStarterIndex(team) && currentInning < ReliefInning)
            winPitcherIndex[team] = -1;
        return winPitcherIndex[team] == index;
    }

    public bool checkLosePitcher(int team, int index)
    {
        if (getScoreGab(team) >= 0)
            return false;
        // When his team is behind, asking about the starter writes him in as the loser, replacing
        // whoever checkWinLoseIndex had noted. The order in which pitchers are asked about
        // therefore matters.
        if (index == sPlayer.GetStarterIndex(team))
            losePitcherIndex[team] = index;
        return losePitcherIndex[team] == index;
    }

    public bool checkSavePitcher(int team) => currentInning > ReliefInning && getScoreGab(team) is >= 1 and <= 3;

    private bool IsTired(int runs, int stamina) => runs > 2 || curStamina <= stamina;

    /// <summary>
    /// Takes the first team with an entry. A level score leaves both at -1, and the answer is then
    /// null.
    /// </summary>
    private CPlayer? PitcherOf(int[] indices) =>
        Array.FindIndex(indices, static index => index >= 0) is >= 0 and var team
            ? sPlayer.GetPitcher(team, indices[team], false) : null;

    /// <summary>For a starter, and for the long reliever who took his place. That one is chased only when behind.</summary>
    private ChangeType RelieveStarter(int gap, int runs, bool mayNeedLongRelief) =>
        checkSaveCondition(true, gap) ? ChangeType.SAVE
        : checkLongReliefCondition(mayNeedLongRelief, gap, runs, ChangeType.NA) ? ChangeType.LONGRIELEF
        : (mayNeedLongRelief || gap < 0) && checkChaseCondition(true, gap, runs, ChangeType.NA) ? ChangeType.CHASE
        : checkSetupCondition(true, gap, runs, ChangeType.NA) ? ChangeType.MUST_WIN
        : ChangeType.NA;

    /// <summary>For one who came in for a save, a chase or a close game. Each has a whole inning first.</summary>
    private ChangeType RelieveShortMan(int gap, int runs, ChangeType role) =>
        getPitchedInning() < WholeInning ? ChangeType.NA
        : role != ChangeType.SAVE && checkSaveCondition(false, gap) ? ChangeType.SAVE
        : checkSetupCondition(false, gap, runs, role) ? ChangeType.MUST_WIN
        : (gap < 0 || role == ChangeType.MUST_WIN) && checkChaseCondition(false, gap, runs, role) ? ChangeType.CHASE
        : ChangeType.NA;
}
