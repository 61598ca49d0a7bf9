/*
 * Keeps the state of one simulated game in public fields of a partial class: the count, the pitch
 * in play, the runners, the fielders and the change of pitchers. The squads come from sPlayer,
 * which has to be assigned before it is used. The private properties at the end work out the other
 * team, the home team, the hitter's runner and the occupied slots from that state on each read, so
 * they follow a change of the fields at once.
 */
namespace LateInnings;

/// <summary>Plays games by the players' values alone, without a field. Of two entries the first is the player's.</summary>
public partial class SimulMain
{
    public const int MYTEAM = 0, CPUTEAM = 1;

    // Game
    public SimulPlayer sPlayer = null!;
    public SimulGameInfo gameInfo = new();
    public int curBallCount, curStrikeCount, curIndex, currentInning, outCountIF;
    public bool bTopInning, bMyHome, bGameEnd, bInningEnd, bBattingEnd, bGoodbyeFlag, bErrorHappen, bFromGame, bStealThreeOut,
        MeaNoonShow, HeosimShow, MeahogShow, bMeahogSkillInvalidity, bAutoMode, vsSkillType;
    public SimulResultState resultState;
    public int[] changerIndex = new int[7], vsSkillBuffer = new int[4];
    public SimulStep step;
    public string strBatterResult = "";

    // Pitch
    public SimulResultByPitch pitchedResult;
    public SimulHitType hitType;
    public SpecificGrounderType grounderType;
    public SpecificLinerType linerType;
    public SpecificFlyType flyType;
    public BattingTiming bTimingResult;
    public BattingContact bContactResult;
    public float batterMaxPower;
    public CPlayer pitcher = null!, batter = null!;
    public int pitchedNum, pControl, pGuwee, pFinalGuwee, pSpeed, pitcherPower, bEye, bContact, bPower, bTando, bBonus, fIndex,
        fIndex2, grounderFiedingValue;
    public PitchType pGujong;
    public bool bStrike, bLastFastBall, bCheckSwing;
    public ControlValue controlValue;
    public FatigueStep fatigueStep;
    public PinchStep pinchStep;
    public GrounderCatchType grounderCatchType;
    public FlyCatchType flyCatchType;
    public ErrorType errorType;

    // Runners and fielders
    public SimulRunner[] runner = Fill<SimulRunner>(4);
    /// <summary>
    /// runnerActive runs parallel to runner, with the same slot number in both. A slot that is not
    /// active still holds a SimulRunner object, so the flag and not a null check tells whether he
    /// counts.
    /// </summary>
    public bool[] runnerActive = new bool[4], bOnBase = new bool[4];
    public int[] runnerValue = new int[4], runnerCurPos = new int[4], runnerRunningOut = new int[4];
    public int hitterRunnerIndex, curRunnerIndex, grounderThrowBase, doublePlayStep, shiftBonus, stealPitchNum, pickoffCount,
        buntFIndex, buntTryCount;
    public bool bGrounderFlag, bBaseTagFlag, bOneMoreBaseFlag, bFourballFlag, bRunnerOutFlag, doublePlaySuccess, bStealTry,
        bStealSuccess;
    public SimulFielder[] fielder = Fill<SimulFielder>(9);
    public StealResultState runnerStealState;
    public SimulRunner? stealRunner;
    public float stealSuccessRate;
    public SimulBuntType buntType, buntSuccessType;
    public SpecificBuntType buntResultType;

    // Change of pitchers
    public CPlayer? lastPitcher;
    public int curStamina, defense, offense, inPitcher;
    public ChangeType pitcherChangeType;
    public bool bPitcherChangeFlag;
    public bool[] bLongReliefOn = new bool[2], bChaseOn = new bool[2], bSetupOn = new bool[2], bSaveOn = new bool[2];
    public int[] allowRun = new int[2], startInning = new int[2], winPitcherIndex = new int[2], losePitcherIndex = new int[2];

    /// <summary>
    /// Works because the two team indexes are 0 and 1: a curIndex of 0 gives 1, and 1 gives 0.
    /// </summary>
    private int Fielding => 1 - curIndex;

    private int HomeTeam => bMyHome ? MYTEAM : CPUTEAM;

    private SimulRunner HitterRunner => runner[hitterRunnerIndex];

    /// <summary>
    /// The query is lazy: each flag is tested when the loop reaches its slot, so a runner switched
    /// off during the loop is skipped if his slot is still ahead.
    /// </summary>
    private IEnumerable<int> ActiveSlots => Enumerable.Range(0, runner.Length).Where(slot => runnerActive[slot]);

    /// <summary>
    /// Makes a separate object for each entry; a plain new T[count] would leave the entries null.
    /// </summary>
    private static T[] Fill<T>(int count)
        where T : new() => [.. Enumerable.Range(0, count).Select(static _ => new T())];
}
