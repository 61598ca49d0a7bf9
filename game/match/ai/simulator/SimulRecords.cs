namespace LateInnings;

/// <summary>A plate appearance of a simulated game, with the four runners after it.</summary>
public class SimulBattingData
{
    public int index, curBallCount, curStrikeCount, pitchNum, fIndex;
    public SimulHitType hitType;
    public SpecificBuntType buntResultType;
    public SimulResultState result;
    public BattingTiming bTimingResult;
    public BattingContact bContactResult;
    public string[] runnerName = ["", "", "", ""];
    public bool[] bRunnerActive = new bool[4];
    public int[] runnerCurPos = new int[4], runnerLineup = new int[4], runnerValue = new int[4];
    public StealResultState stealState;
}

/// <summary>What both teams came to. The first entry is the player's.</summary>
public class TeamStat
{
    public int[] score = new int[2], hitCount = new int[2], hrCount = new int[2], stealCount = new int[2], kCount = new int[2],
        dpCount = new int[2], errorCount = new int[2], bbCount = new int[2];
    public int[,] inningScore = new int[2, SimulGameInfo.MAX_INNING];
}

/// <summary>A season's pitchers of record.</summary>
public class SeasonPitcherResult
{
    public string winPitcher = "", losePitcher = "";
    public int winPitcherOverall, losePitcherOverall;
}

/// <summary>Who was on the field, by the numbers of their cards.</summary>
public class SimulCurrentPlayerData
{
    public int index;
    public long curBatterSeq, curPitcherSeq;
    public long[] fielderSeq = new long[9];
    public int curRunnerIndex;
}

/// <summary>The way back through a simulated game.</summary>
public class RewindData
{
    public List<SimulBattingData> rewindData = [];
    public List<SimulCurrentPlayerData> rewindPlayerData = [];
}
