/*
 * Holds the squads in arrays whose first index is the team, along with each team's place in the
 * batting order, its current pitcher and the lists of men who have come into the game. The caller
 * fills pFielder and pPithcer first; IsFilled tells whether a game can be played with them.
 * Restart then resets the counters and lists and puts the starters in. During play, setLineupCount
 * moves the order on and SetCurrentPitcherIndex changes the pitcher, and GetBatter and GetPitcher
 * read through those indexes.
 */
namespace LateInnings;

/// <summary>
/// Both squads of a simulated game, the player's first: nine batters in their order, then five on the bench, and eleven
/// pitchers.
/// </summary>
public class SimulPlayer
{
    /// <summary>
    /// The 25 players are 14 fielders and 11 pitchers. NUM_LINEUP is one more than NUM_BATTER, as
    /// the tenth entry of currentPosition belongs to the pitcher.
    /// </summary>
    public const int PLAYING_PLAYER = 25, NUM_FIELDER = 14, NUM_PITCHER = 11, NUM_LINEUP = 10, NUM_BATTER = 9, PLAYING_TEAM = 2;

    public bool bMyHome;
    public int myStaterIndex, otherStarterIndex;
    public CPlayer[,] pFielder = new CPlayer[PLAYING_TEAM, NUM_FIELDER], pSavedFielder = new CPlayer[PLAYING_TEAM, NUM_FIELDER],
        pPithcer = new CPlayer[PLAYING_TEAM, NUM_PITCHER], pSavedPithcer = new CPlayer[PLAYING_TEAM, NUM_PITCHER];
    /// <summary>
    /// Despite the name, setPlayerIndex sets fielderOut to true for the nine who start and to false
    /// for the bench, so there true marks a man already used.
    /// </summary>
    public bool[,] fielderOut = new bool[PLAYING_TEAM, NUM_FIELDER], savedFielderOut = new bool[PLAYING_TEAM, NUM_FIELDER],
        pitcherOut = new bool[PLAYING_TEAM, NUM_PITCHER];
    public int[] lineupCount = new int[PLAYING_TEAM], battingCycle = new int[PLAYING_TEAM], starterIndex = new int[PLAYING_TEAM],
        pitcherIndex = new int[PLAYING_TEAM];
    public int[,] currentPosition = new int[PLAYING_TEAM, NUM_LINEUP];
    public List<int>[] pitcherList = [[], []];
    public List<CPlayer>[] batterList = [[], []];
    public TeamStat gameStat = new();

    /// <summary>
    /// Leaves both squads empty, so IsFilled is false until the caller fills them again. The saved
    /// copies, gameStat and bMyHome are not touched.
    /// </summary>
    public void init()
    {
        pFielder = new CPlayer[PLAYING_TEAM, NUM_FIELDER];
        pPithcer = new CPlayer[PLAYING_TEAM, NUM_PITCHER];
        fielderOut = new bool[PLAYING_TEAM, NUM_FIELDER];
        pitcherOut = new bool[PLAYING_TEAM, NUM_PITCHER];
        currentPosition = new int[PLAYING_TEAM, NUM_LINEUP];
        foreach (var counts in (int[][])[lineupCount, battingCycle, starterIndex, pitcherIndex])
            Array.Clear(counts);
        pitcherList = [[], []];
        batterList = [[], []];
    }

    /// <summary>The same squads for a new game: the starters pitch, and everybody is fresh.</summary>
    public void Restart()
    {
        Array.Clear(lineupCount);
        Array.Clear(battingCycle);
        (pitcherList, batterList) = ([[], []], [[], []]);
        // Has to come after the lists are emptied, because it enters the nine batters of each team
        // in batterList. The loop below does the same for the starter in pitcherList.
        setPlayerIndex();
        for (var team = 0; team < PLAYING_TEAM; team++)
            SetCurrentPitcherIndex(team, starterIndex[team], starter: true);
    }

    /// <summary>Both teams have nine batters and a pitcher.</summary>
    public bool IsFilled() => Enumerable.Range(0, PLAYING_TEAM).All(team =>
        GetPitcher(team) != null && Enumerable.Range(0, NUM_BATTER).All(index => pFielder[team, index] != null));

    public CPlayer GetBatter(int team) => pFielder[team, lineupCount[team]];

    /// <summary>
    /// Wraps around the order without moving it: from place 7, a next of 3 gives 10 % 9 = 1. A next
    /// of 0 is the man GetBatter returns.
    /// </summary>
    public CPlayer GetNextBatter(int team, int next) => pFielder[team, (lineupCount[team] + next) % NUM_BATTER];

    public void SetLineupCount(int team) => setLineupCount(team);

    public void SetLineUp(int team, int count) => lineupCount[team] = count;

    public int GetLineupCount(int team) => lineupCount[team];

    public int GetCycle(int team) => battingCycle[team];

    public int GetCurPosition(int team, int index) => currentPosition[team, index];

    public void SetCurPosition(int team, int index, int pos) => currentPosition[team, index] = pos;

    /// <summary>
    /// The saved array holds nulls until savePlayerData has run.
    /// </summary>
    public CPlayer GetFielder(int team, int index, bool saved) => (saved ? pSavedFielder : pFielder)[team, index];

    public void SetFielderOut(int team, int index, bool isOut) => fielderOut[team, index] = isOut;

    public bool GetFielderOut(int team, int index, bool saved) => (saved ? savedFielderOut : fielderOut)[team, index];

    public CPlayer GetPitcher(int team) => pPithcer[team, pitcherIndex[team]];

    public CPlayer GetPitcher(int team, int index, bool saved) => (saved ? pSavedPithcer : pPithcer)[team, index];

    public int GetPitcherIndex(int team) => pitcherIndex[team];

    public int GetStarterIndex(int team) => starterIndex[team];

    public bool IsStartPitcher(int team) => starterIndex[team] == pitcherIndex[team];

    /// <summary>
    /// Changes the position on the player object itself and puts him in the slot, but does not
    /// bring him in; that takes SetCurrentPitcherIndex.
    /// </summary>
    public void SetPitcher(CPlayer player, int team, int index)
    {
        player.setPosition(CPlayer._PITCHER);
        pPithcer[team, index] = player;
    }

    /// <summary>
    /// starterIndex changes only for a starter, so IsStartPitcher turns false once a reliever from
    /// another slot comes in. Each call adds an entry to pitcherList, even when the index is the
    /// same as before.
    /// </summary>
    public void SetCurrentPitcherIndex(int team, int index, bool starter)
    {
        if (starter)
            starterIndex[team] = index;
        pitcherIndex[team] = index;
        addPitcherChange(index, team);
    }

    public void SetPitcherOut(int team, int index, bool isOut) => pitcherOut[team, index] = isOut;

    public bool GetPitcherOut(int team, int index) => pitcherOut[team, index];

    /// <summary>
    /// Copies the arrays but not the players: a later swap of a slot leaves the saved squad as it
    /// was, while a change to a CPlayer shows in both.
    /// </summary>
    public void savePlayerData()
    {
        pSavedFielder = (CPlayer[,])pFielder.Clone();
        savedFielderOut = (bool[,])fielderOut.Clone();
        pSavedPithcer = (CPlayer[,])pPithcer.Clone();
    }

    /// <summary>
    /// Hands out the live list, which grows with later changes. Restart and init put a new list in
    /// its place, so one fetched earlier stops following the game.
    /// </summary>
    public List<int> getPitcherChangeList(int team) => pitcherList[team];

    public List<CPlayer> getBatterChangeList(int team) => batterList[team];

    public bool isMyHome() => bMyHome;

    // The caller fills the squads himself, and they stay as they are.
    public int GetFielderIndexFromCard() => -1;
    public int GetPitcherIndexFromCard() => -1;
    public void MakePlayerLocal(int step) { }
    public void makePlayerLocal() { }
    public void SetFielderChange() { }
    public void setFielderChange() { }
    public void SetBatter() { }
    public void setBatter() { }

    /// <summary>The nine of the order are in the game; bench and pitchers wait.</summary>
    public void setPlayerIndex()
    {
        // Adds to batterList without emptying it, so a second call would enter the nine twice;
        // Restart empties the lists first.
        for (var team = 0; team < PLAYING_TEAM; team++)
        {
            currentPosition[team, NUM_BATTER] = CPlayer._PITCHER;
            for (var index = 0; index < NUM_FIELDER; index++)
            {
                fielderOut[team, index] = index < NUM_BATTER;
                if (index < NUM_BATTER)
                    addBatterChange(pFielder[team, index], team);
            }

            for (var index = 0; index < NUM_PITCHER; index++)
                pitcherOut[team, index] = false;
        }
    }

    /// <summary>
    /// Moves on to the next batter. From place 7 the count goes to 8 and the method returns; from 8
    /// it reaches 9, goes back to 0 and one more cycle is counted.
    /// </summary>
    public void setLineupCount(int team)
    {
        if (++lineupCount[team] < NUM_BATTER)
            return;
        lineupCount[team] = 0;
        battingCycle[team]++;
    }

    public void addPitcherChange(int index, int team) => pitcherList[team].Add(index);

    public void addBatterChange(CPlayer player, int team) => batterList[team].Add(player);

    /// <summary>
    /// Copies the figures into new arrays, so gameStat stays as it was at this call while info goes
    /// on changing.
    /// </summary>
    public void setTeamStat(SimulGameInfo info, int inning, bool top) => gameStat = new TeamStat
    {
        score = [.. info.run],
        hitCount = [.. info.hit],
        hrCount = [.. info.homerun],
        stealCount = [.. info.steal],
        kCount = [.. info.strikeout],
        dpCount = [.. info.doubleplay],
        errorCount = [.. info.error],
        bbCount = [.. info.fourBall],
        inningScore = (int[,])info.inningScore.Clone(),
    };

    public TeamStat getTeamStat() => gameStat;
}
